/*
 * Gives access to the fail title, asks for an interstitial before leading to the main menu, and
 * formats accuracy.
 */
using System.Globalization;
using Engine;

namespace Game;

public sealed partial class QVPfUIMenuPlayResultFail
{
    public Label? _txtTitle;
    public string FailTitle { get => _txtTitle?.Text ?? ""; set => _txtTitle?.Text = value; }

    public void _OnButtonGotoMainMenu()
    {
        Managers.Instance!.AD.ShowInterstitial(GameState.CurrentVirtualLevelIndex);
        _controller?.OnButtonMainMenu();
    }

    /// <summary>
    /// Takes a fraction: 0.876 gives 87.6% and 0.5 gives 50%.
    /// </summary>
    public static string _AccuracyPercentToString(float accuracy) => string.Create(CultureInfo.InvariantCulture, $"{accuracy * 100:0.#}%");
}
