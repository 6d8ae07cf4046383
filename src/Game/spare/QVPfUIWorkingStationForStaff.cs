using System.Numerics;
using Engine;

namespace Game;

/// <summary>A place to work at, to be chosen for somebody.</summary>
public sealed class QVPfUIWorkingStationForStaff : Component
{
    public Image? _icon, _imgCheckmark, _imgFull;
    public Label? _textName;
    public QVPfUISimpleButton? _button;

    /// <summary>Free for the owner.</summary>
    public int CurrentBranch { get; set; }
    public Action<QVPfUIWorkingStationForStaff>? OnButtonConfirm { get; set; }

    protected override void OnCreate() => _button!.OnButtonClicked = _ => OnButtonConfirm?.Invoke(this);

    public void SetCheck(bool isChecked) => _imgCheckmark!.Enabled = isChecked;
    public void SetEnabled(bool enabled) => _button!.SetEnabled(enabled);
    public void SetIcon(Sprite? sprite) => _icon!.Show(sprite);
    public void SetName(string text) => _textName!.Text = text;
    public void ShowFullMark(bool isFull) => _imgFull!.Enabled = isFull;
    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Vector3.Zero;
}
