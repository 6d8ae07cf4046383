/*
 * Draws the house icon on first use and keeps it for later reads.
 */
using Engine;

namespace Game;

public static partial class Icons
{
    public static Sprite Home => field ??= Drawn("Home", static pen =>
        pen.Fill("M48 20 L80 48 L72 48 L72 76 L56 76 L56 56 L40 56 L40 76 L24 76 L24 48 L16 48 Z", 6));
}
