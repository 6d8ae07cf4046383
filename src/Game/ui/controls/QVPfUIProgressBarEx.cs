using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bar from 0 to 1 that goes to a new value at once or softly. A second value may be drawn with the first.</summary>
public sealed class QVPfUIProgressBarEx : BehaviourProperty
{
    // A second, and how near counts as arrived.
    const float Damping = 12, Arrived = 0.01f;

    public SceneObject? _pivot;
    public Image? _imageFill, _imageFillSecond, _customIcon;
    public Label? _textCustom;
    public bool _updateWithNotScaledTime;

    float _value, _valueSecond;
    bool _flag, _flagSecond;
    Colour _originalFillerColor = Colour.White;

    protected override void OnCreate()
    {
        if (_imageFill is not null) _originalFillerColor = _imageFill.Colour;
    }

    public float GetValue() => _value;
    public float GetSecondValue() => _valueSecond;

    public void SetValue(float val, bool progressively) => _Set(_imageFill, ref _value, ref _flag, val, progressively);

    public void SetSecondValue(float val, bool progressively)
    {
        if (_imageFillSecond is not null) _Set(_imageFillSecond, ref _valueSecond, ref _flagSecond, val, progressively);
    }

    static void _Set(Image? fill, ref float value, ref bool flag, float wanted, bool progressively)
    {
        value = Math.Clamp(wanted, 0, 1);
        flag = progressively;
        if (!progressively && fill is not null) fill.Fill = value;
    }

    protected override void OnFrame()
    {
        if (!_flag && !_flagSecond) return;
        float part = Maths.Damp(Damping, _updateWithNotScaledTime ? Time.UnscaledDelta : Time.Delta);
        if (_flag) _flag = _Approach(_imageFill, _value, part);
        if (_flagSecond) _flagSecond = _Approach(_imageFillSecond, _valueSecond, part);
    }

    /// <summary>False when it has arrived.</summary>
    static bool _Approach(Image? fill, float value, float part)
    {
        if (fill is null) return false;
        fill.Fill += (value - fill.Fill) * part;
        if (MathF.Abs(fill.Fill - value) > Arrived) return true;
        fill.Fill = value;
        return false;
    }

    public void SetCustomText(string text)
    {
        if (_textCustom is not null) _textCustom.Text = text;
    }

    public void SetColorFiller(Colour colour)
    {
        if (_imageFill is not null) _imageFill.Colour = colour;
    }

    public void SetColorFillerToOriginal() => SetColorFiller(_originalFillerColor);

    public void ShowProgressBar(bool bShow) => Object.SetActive(bShow);
    public override void ShowObject(bool bShow, bool withEffect = false) => _pivot?.SetActive(bShow);

    /// <summary>Lets the icon jump: something has come in.</summary>
    public void ShowChangeEffect()
    {
        if (_customIcon is not { Object: var icon }) return;
        Tweens.StopOf(icon);
        icon.LocalScale = Vector3.One;
        icon.ScaleTo(1.2f, 0.15f).With(Ease.InOutSine).Repeat(2, swing: true);
    }

    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Object.Position;

    public void SetPositionInWorld(Vector3 position)
    {
        if (_pivot is not null) _pivot.Position = MyHelper.WorldToScreenPoint(position);
    }
}
