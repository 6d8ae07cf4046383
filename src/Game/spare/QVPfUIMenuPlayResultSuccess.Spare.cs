/*
 * Turns results into text, borrowing the fail menu's accuracy format.
 */
using System.Globalization;

namespace Game;

public sealed partial class QVPfUIMenuPlayResultSuccess
{
    public static string _AccuracyPercentToString(float accuracy) => QVPfUIMenuPlayResultFail._AccuracyPercentToString(accuracy);
    /// <summary>
    /// Takes a fraction: 0.256 becomes "25.60%", with a point in any locale.
    /// </summary>
    public static string _ToPercentageText(float percentage) => string.Create(CultureInfo.InvariantCulture, $"{percentage * 100:0.00}%");
}
