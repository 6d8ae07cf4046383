using System.Numerics;
using Engine;

namespace Game;

/// <summary>A gauge that is as long as its value, from the left or from below. Others beside it can show records.</summary>
public sealed class QVPfUIProgressBar : Component
{
    public enum BarType { Horizontal = 0, Vertical = 1 }

    public Image? _imgBackgroundOutline, _imgBackgroundInside, _imgGuage;
    /// <summary>The gauge of each record and the mark at its end.</summary>
    public Image[] _imgRecordGuage = [], _imgRecordIndicator = [];
    public Label? _textCustom;
    public BarType _barType;
    public bool _showCustomText, _showRecordGuage, _useCustomColorGradient, _fitGuageToInside = true;
    public (Colour Empty, Colour Full) _customColorGradient = (new(1, 0, 0), new(0, 1, 0));

    public QVTextureGradientMakerUIImage? _gradientMaker;

    float _value;

    public BarType barType => _barType;

    Vector2 Size => Object.Rectangle!.Size;
    Vector2 Way => _barType == BarType.Horizontal ? Vector2.UnitX : Vector2.UnitY;

    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, 1);
            _Draw();
        }
    }

    public bool ShowCustomText
    {
        get => _showCustomText;
        set
        {
            _showCustomText = value;
            _textCustom?.Object.SetActive(value);
        }
    }

    protected override void OnCreate()
    {
        foreach (var image in (ReadOnlySpan<Image>)[.. _imgRecordGuage, .. _imgRecordIndicator]) image.Object.SetActive(false);
        if (_imgBackgroundOutline is not null) _imgBackgroundOutline.Object.Rectangle!.Size = Size;
        _Draw();
        ShowCustomText = _showCustomText;
    }

    void _Draw()
    {
        if (_imgGuage is null) return;
        // An inside that is smaller than the bar says so by how much.
        _Fill(_imgGuage, _value, _fitGuageToInside && _imgBackgroundInside is { Object.Rectangle: { } inside } ? inside.SizeDelta : default);
        if (_useCustomColorGradient) _imgGuage.Colour = Colour.Blend(_customColorGradient.Empty, _customColorGradient.Full, _value);
    }

    /// <summary>The gauge hangs on anchors: asking for the bar's size would lay out the whole screen once for each bar on it.</summary>
    void _Fill(Image gauge, float value, Vector2 margin)
    {
        var area = gauge.Object.Rectangle!;
        var empty = Way * (1 - value);
        (area.AnchorLow, area.AnchorHigh) = (Vector2.Zero, Vector2.One - empty);
        (area.SizeDelta, area.Offset) = (margin * area.AnchorHigh, -margin * empty / 2);
    }

    /// <summary>Where the gauge ends at a value.</summary>
    public Vector3 GetLocalPositionOfGuage(float val) => new(Size * Way * (val - 0.5f), 0);
    public Vector3 GetLocalPositionOfGuageTop() => GetLocalPositionOfGuage(_value);

    public void SetRecordSlotCount(int count)
    {
        if (count > _imgRecordIndicator.Length) return;
        for (int i = 0; i < count; i++)
        {
            _imgRecordIndicator[i].Object.SetActive(true);
            if (_showRecordGuage) _imgRecordGuage[i].Object.SetActive(true);
        }
    }

    public void SetRecordValue(int record, float val)
    {
        if (record < 0 || record >= _imgRecordGuage.Length) return;
        _Fill(_imgRecordGuage[record], val, default);
        var mark = _imgRecordIndicator[record].Object;
        mark.LocalPosition = mark.LocalPosition * new Vector3(Vector2.One - Way, 1) + GetLocalPositionOfGuage(val);
    }

    public void SetAlphaValue(float alpha)
    {
        foreach (var part in (ReadOnlySpan<Graphic?>)[_imgBackgroundOutline, _imgBackgroundInside, _imgGuage, _textCustom, .. _imgRecordGuage, .. _imgRecordIndicator])
            part?.Colour = part.Colour.WithCover(alpha);
    }

    public void SetCustomText(string text) => _textCustom?.Text = text;

    /// <summary>Paints the ground of the bar in bands.</summary>
    public void MakeBackgroundGradient(IReadOnlyList<QVGradientColorItem> colors) => _gradientMaker?.ApplyGradient(colors, _barType == BarType.Vertical);
    public void RevertBackgroundGradient() => _gradientMaker?.Revert();

    public void SetPosition(float x, float y, float z) => Object.LocalPosition = new(x, y, z);
    public void ShowProgressBar(bool bShow) => Object.SetActive(bShow);
}
