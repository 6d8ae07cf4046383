using System.Globalization;
using Engine;

namespace Game;

/// <summary>A number, gone when the field is dry.</summary>
public sealed class QVPfFarmFeedBinWater : QVPfFarmFeedBinBase
{
    const float _dry = 0.01f;

    public Label? _textFeedAmount;
    int _shownAmount = -1;

    public override void SetRemainedResource(float max, float val, bool withEffect)
    {
        _VerifyAwake();
        // The last drop counts as one.
        int amount = (int)(val + 0.99f);
        if (amount != _shownAmount) _textFeedAmount?.Text = (_shownAmount = amount).ToString(CultureInfo.InvariantCulture);
        ShowObject(val > _dry);
    }
}
