using Engine;

namespace Game;

/// <summary>What the player sees round the edges of the screen during a business day.</summary>
public sealed class QVPfUIMenuPlaying : Component
{
    /// <summary>The four edges of the screen; everything hangs on one of them.</summary>
    public SceneObject? _layoutTop, _layoutLeft, _layoutRight, _layoutBottom;
    public QVPfUISimpleButton? _btnSettings;
    public QVPfUIDayAndTime? _uiDayAndTime;
    public QVPfUIMoney? _uiMoney, _uiGem, _uiEnergy;

    public ControllerGame? _controller;

    public QVPfUIDayAndTime? UIDayAndTime => _uiDayAndTime;
    public QVPfUIMoney? UIMoney => _uiMoney;
    public QVPfUIMoney? UIGem => _uiGem;
    public QVPfUIMoney? UIEnergy => _uiEnergy;

    static ArchiveItems? Wallet => Managers.Instance?.Archive.Items;

    protected override void OnCreate() => _btnSettings?.OnButtonClicked = _ => _controller?.OnButtonSettingFromPlay();

    // Empty until the city is there.
    protected override void OnEnable()
    {
        ShowAllUI(false);
        Events.Listen<float>("EVENT_MONEY_CHANGED", _OnMoneyChanged);
        Events.Listen<float>("EVENT_GEM_CHANGED", _OnGemChanged);
        Events.Listen<int>("EVENT_ENERGY_CHANGED", _OnEnergyChanged);
    }

    protected override void OnDisable()
    {
        Events.Leave<float>("EVENT_MONEY_CHANGED", _OnMoneyChanged);
        Events.Leave<float>("EVENT_GEM_CHANGED", _OnGemChanged);
        Events.Leave<int>("EVENT_ENERGY_CHANGED", _OnEnergyChanged);
    }

    public void SetController(ControllerGame? c)
    {
        if (c is null) return;
        _controller = c;
        _OnMoneyChanged(0);
        _OnGemChanged(0);
        _OnEnergyChanged(0);
    }

    void _OnMoneyChanged(float total) => _Show(_uiMoney, Wallet?.Money);
    void _OnGemChanged(float total) => _Show(_uiGem, Wallet?.Gem);
    void _OnEnergyChanged(int total) => _Show(_uiEnergy, Wallet?.Energy);

    static void _Show(QVPfUIMoney? counter, float? amount)
    {
        if (counter is null || amount is not { } now) return;
        counter.Money = now;
        counter.ShowMoneyEarningEffect();
    }

    public void ShowAllUI(bool bShow)
    {
        _layoutTop?.SetActive(bShow);
        _layoutLeft?.SetActive(bShow);
        _layoutRight?.SetActive(bShow);
        _layoutBottom?.SetActive(bShow);
    }

    public System.Numerics.Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Object.Position;
}
