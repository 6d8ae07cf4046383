using Engine;

namespace Game;

/// <summary>Instead of its button the card can show how long it takes until there is another gift.</summary>
public sealed partial class QVPfUIWindowShopButtonRV
{
    Label _RemainedTime => field ??= Object.Area("_textRemainedTime", Look.Bottom, new(0, 34), new(300, 80))
        .Add<Label>(static label => (label.FontSize, label.Side, label.Colour, label.Enabled) = (44, Look.Middle, Look.Ink, false));

    public void ShowModeAD() => _ShowMode(isWaiting: false);
    public void ShowModeRemainedTime() => _ShowMode(isWaiting: true);
    public void SetRemainedTime(string time) => _RemainedTime.Text = time;
    public void SetEnabled(bool enabled) => _button!.SetEnabled(enabled);

    void _ShowMode(bool isWaiting)
    {
        _button!.Object.SetActive(!isWaiting);
        _RemainedTime.Enabled = isWaiting;
    }
}
