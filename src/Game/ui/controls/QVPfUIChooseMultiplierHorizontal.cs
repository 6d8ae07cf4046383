/*
 * Slides a picker between two end points over a row of labels. In each frame of a spin the base
 * class hands a factor to _OnSpinFactorChanged, which moves the picker and enlarges the nearest
 * label. GetCurrentMultiplier reads the factor of that same label, so the enlarged one is the one
 * taken.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The factors lie in a row; the one below the marker is larger.</summary>
public sealed class QVPfUIChooseMultiplierHorizontal : QVPfUIChooseMultiplierBase
{
    public readonly record struct QVPickerItem(Label TextMultiplier, float Multiplier);

    public SceneObject? _picker, _pickerPosFrom, _pickerPosTo;
    public QVPickerItem[] _pickerItemInfo = [];
    public float _textScaleMultiplier = 1.3f;

    int _previousPickerItemIndex = -1;

    protected override void OnCreate()
    {
        foreach (var (text, factor) in _pickerItemInfo) text.Text = string.Create(CultureInfo.InvariantCulture, $"x{factor:0.#}");
    }

    public override void StartSpin()
    {
        base.StartSpin();
        _Highlight(-1);
    }

    protected override void _OnSpinFactorChanged(float factor)
    {
        if (_picker is null || _pickerPosFrom is null || _pickerPosTo is null) return;
        factor = Math.Clamp(factor, 0, 1);
        _picker.Position = Vector3.Lerp(_pickerPosFrom.Position, _pickerPosTo.Position, factor);
        // Adding a half rounds to the nearest item: with 5 items, 0.6 gives 2.9 and so index 2.
        _Highlight((int)(factor * (_pickerItemInfo.Length - 1) + 0.5f));
    }

    /// <summary>
    /// An index of -1 only clears the highlight; one past the end, as with no items, changes
    /// nothing.
    /// </summary>
    void _Highlight(int index)
    {
        if (index == _previousPickerItemIndex || index >= _pickerItemInfo.Length) return;
        if (_previousPickerItemIndex >= 0) _pickerItemInfo[_previousPickerItemIndex].TextMultiplier.Object.LocalScale = Vector3.One;
        if (index >= 0) _pickerItemInfo[index].TextMultiplier.Object.LocalScale = new(_textScaleMultiplier);
        _previousPickerItemIndex = index;
    }

    public override float GetCurrentMultiplier() => _pickerItemInfo.Length > 0 ? _pickerItemInfo[Math.Max(_previousPickerItemIndex, 0)].Multiplier : 0;
}
