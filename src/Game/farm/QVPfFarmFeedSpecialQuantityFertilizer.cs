/*
 * Writes the seconds left as text, only when the whole number changes, and hides the text's parent
 * along with the pivot.
 */
using Engine;

namespace Game;

/// <summary>And for how long.</summary>
public sealed class QVPfFarmFeedSpecialQuantityFertilizer : QVPfFarmFeedSpecialQuantityBase
{
    public Label? _textQuantity;
    int _shownSeconds = -1;

    public override void SetRemainedSecondsInWorldTime(float seconds)
    {
        // Rounds up: 12.3 reads as 13 and 0.5 as 1.
        int whole = (int)(seconds + 0.99f);
        if (whole != _shownSeconds) _textQuantity?.Text = AfxGlobal.TimeToString(_shownSeconds = whole, false, true);
    }

    public override void ShowObject(bool bShow, bool withEffect = false)
    {
        base.ShowObject(bShow, withEffect);
        _textQuantity?.Object.Parent?.SetActive(bShow);
    }
}
