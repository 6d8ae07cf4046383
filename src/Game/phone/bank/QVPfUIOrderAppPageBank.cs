/*
 * Adds nothing to the base, which shows the bank's inner page.
 */
namespace Game;

public sealed class QVPfUIOrderAppPageBank : QVPfUIOrderAppPageBase;
