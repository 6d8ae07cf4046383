/*
 * Switches between a normal and a disabled face and passes the clicks of each to its own callback.
 * OnCreate wires both faces and gathers the effects on the same object; SetEnabled and ShowAsOff
 * store a flag and let _ShowFace bring the faces and the title's outline in line with it. Both
 * kinds of click end in _Answer, which plays effects and sound before it tells the owner.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// The button of all screens. Of its two faces one shows, by whether it is enabled; the disabled one answers too, so that
/// its owner can say why. Owners tell buttons apart by the two free tags.
/// </summary>
public partial class QVPfUISimpleButton : BehaviourProperty
{
    public SceneObject? _pivot, _posCenter;
    public Image? _icon;
    public Button? _btnNormal, _btnDisabled;
    public Label? _textMainTitle, _textDescription1;
    public Colour _titleEdge;
    public QVPfUIBadge? _badge;
    public bool _showEffectOnNormalClick = true, _showEffectOnDisableClick = true, _playDefaultClickSfx = true;

    public object? CustomData { get; set; }
    public int CustomDataInt { get; set; }

    public Action<QVPfUISimpleButton>? OnButtonClicked { get; set; }
    public Action<QVPfUISimpleButton>? OnButtonClickedOnDisable { get; set; }

    /// <summary>
    /// Filled once in OnCreate; effects added to the object later are not started by a click.
    /// </summary>
    readonly List<QVFXBase> _fxes = [];
    string _mainTitle = "", _description1 = "";
    bool _enabled = true, _looksOff;

    protected override void OnCreate()
    {
        // Without the pivot or either face nothing is wired: no clicks, no effects, and the badge
        // stays as it was.
        if (_pivot is null || _btnNormal is null || _btnDisabled is null) return;
        foreach (var component in Object.Components)
            if (component is QVFXBase effect) _fxes.Add(effect);
        _btnNormal.Clicked += _OnButtonNormal;
        _btnDisabled.Clicked += _OnButtonDisabled;
        _ShowFace();
        ShowBadge(false);
    }

    /// <summary>
    /// May come before OnCreate: the flag is kept, and OnCreate draws the face from it.
    /// </summary>
    public void SetEnabled(bool enable)
    {
        if (_enabled == enable) return;
        _enabled = enable;
        _ShowFace();
    }

    public bool GetEnabled() => _enabled;

    /// <summary>The title goes with a face that its owner has covered in grey.</summary>
    public void ShowAsOff(bool isOff)
    {
        if (_looksOff == isOff) return;
        _looksOff = isOff;
        _ShowFace();
    }

    void _ShowFace()
    {
        _btnNormal?.Object.SetActive(_enabled);
        _btnDisabled?.Object.SetActive(!_enabled);
        // The grey outline has two causes, disabled or covered in grey by the owner; ShowAsOff
        // alone leaves the normal face up and GetEnabled true.
        _textMainTitle?.OutlineColour = _enabled && !_looksOff ? _titleEdge : Colour.Of(Look.Off.Edge);
    }

    public string MainTitle { get => _mainTitle; set { _mainTitle = value; _textMainTitle?.Text = value; } }
    public string Description1 { get => _description1; set { _description1 = value; _textDescription1?.Text = value; } }

    public void SetIcon(Sprite? sprite) => _icon?.Show(sprite);

    public void ShowBadge(bool bShow) => _badge?.ShowBadge(bShow);
    public void SetBadgeCount(int count) => _badge?.SetBadgeCount(count);

    public void StartButtonClickFX()
    {
        foreach (var effect in _fxes) effect.StartFX();
    }

    public override void ShowObject(bool bShow, bool withEffect = false)
    {
        // Effects start only on a real change from hidden to shown, so showing a visible button
        // again is silent.
        if (_pivot is null || _pivot.IsSwitchedOn == bShow) return;
        _pivot.SetActive(bShow);
        if (bShow && withEffect) StartButtonClickFX();
    }

    public override bool IsVisible() => _pivot is { IsSwitchedOn: true };

    /// <summary>What hints and flights aim at.</summary>
    public SceneObject GetCenterPoint() => _posCenter ?? Object;
    public Vector3 GetCenterPosition() => GetCenterPoint().Rectangle?.Centre ?? GetCenterPoint().Position;

    protected virtual void _OnButtonNormal() => _Answer(_showEffectOnNormalClick, OnButtonClicked);
    protected void _OnButtonDisabled() => _Answer(_showEffectOnDisableClick, OnButtonClickedOnDisable);

    void _Answer(bool withEffect, Action<QVPfUISimpleButton>? tell)
    {
        if (withEffect) StartButtonClickFX();
        if (_playDefaultClickSfx && Managers.HasInstance()) Audio.PlaySfxButtonClick();
        // The owner comes last, so its handler may hide or disable the button after the effect and
        // sound have been started.
        tell?.Invoke(this);
    }
}
