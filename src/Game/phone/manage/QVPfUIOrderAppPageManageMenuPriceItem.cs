/*
 * Lets the player choose the price of a dish and shows profit, limits and energy while it changes.
 * SetItemType loads the saved price; from then on drags and step buttons both work through the
 * slider, whose change handler sets CurrentPrice and the figures. A confirmation goes to the page,
 * which calls TryToSetPrice and, if that succeeds, RefreshUI and ResetForConfirmButton. When a
 * goal wants this price, a drag hint comes first and a hand on the confirm button follows.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>The price of a dish. Above the usual price each step costs energy, once.</summary>
public class QVPfUIOrderAppPageManageMenuPriceItem : AppCard
{
    public Image? _iconMenu;
    public QVLocalizeWithParam? _textMenuName;
    public Label? _textCurrentPrice, _textCost, _textMarketPrice, _textProfit, _textMinPrice, _textMaxPrice, _textEnergyPrice;
    public Slider? _sliderPrice;
    public QVPfUISimpleButton? _btnConfirm;
    public QVPfUISimpleContinuousButton? _btnMinus, _btnPlus;
    /// <summary>Shown while the price costs energy.</summary>
    public SceneObject? _rootEnergy;
    /// <summary>Covers the button that confirms while the price is the saved one.</summary>
    public SceneObject? _rootNothingNew;
    /// <summary>Stands on the groove at the usual price.</summary>
    public SceneObject? _markMarketPrice;
    /// <summary>Between them a hand shows how to drag.</summary>
    public SceneObject? _tutorialDragFrom, _tutorialDragTo;

    /// <summary>
    /// Filled by RefreshUI; the slider and step handlers calculate with it, so RefreshUI has to run
    /// before them.
    /// </summary>
    PriceRange _range;
    /// <summary>
    /// The price last loaded or confirmed. The confirm button and the hints compare CurrentPrice
    /// with it to see whether there is something new.
    /// </summary>
    float _previousPrice;
    /// <summary>
    /// The first stays true from the start of the drag hint until the card is given a dish again,
    /// even after the hint has gone. The second lasts until _RemoveHints.
    /// </summary>
    bool _dragTutorialInvoked, _isConfirmHintShown;
    QVPfUITutorialDrag? _tutorialDrag;

    public QVMenuType.QVType MenuType { get; private set; }
    public float CurrentPrice { get; private set; }
    public int CurrentEnergyPrice { get; private set; }
    public Action<QVPfUIOrderAppPageManageMenuPriceItem>? OnButtonConfirmMenuPrice { get; set; }

    /// <summary>Whether the current goal wants the price of this dish.</summary>
    public static bool IsGoal(QVMenuType.QVType menu) =>
        AppGoal.Is(QVTaskType.QVType.Task_SetPriceOfMenuInApp, menu) || AppGoal.Is(QVTaskType.QVType.Task_SetPriceOfMenuInStore, menu);

    protected override void OnCreate()
    {
        _sliderPrice!.OnChanged = _OnSliderValueChanged;
        // On release the handle jumps to the place of the rounded price, so that handle and price
        // agree.
        _sliderPrice.OnLetGo = () => _sliderPrice.Value = _range.PartOf(_range.Round(CurrentPrice));
        _btnMinus!.OnButtonClicked = _ => _Step(-1);
        _btnPlus!.OnButtonClicked = _ => _Step(1);
        _btnConfirm!.OnButtonClicked = _ => _Confirm();
    }

    void _Confirm()
    {
        _RemoveHints();
        OnButtonConfirmMenuPrice?.Invoke(this);
    }

    /// <summary>
    /// The drag hint comes from a pool and is not part of this card, so it has to be removed when
    /// the card is switched off.
    /// </summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        _RemoveHints();
    }

    /// <summary>Shows the saved price of the dish.</summary>
    public void SetItemType(QVMenuType.QVType menu)
    {
        MenuType = menu;
        CurrentPrice = _previousPrice = Saves.MenuPrice.GetPriceOf(menu);
        // Off until the price first differs from the saved one; after that _UpdateUIConfirmButton
        // only changes its look.
        _btnConfirm!.SetEnabled(false);
        RefreshUI();
        // Comes after RefreshUI, which moves the slider: its change handler may still see
        // _dragTutorialInvoked from the last dish and show the confirm hint.
        _RemoveHints();
        _dragTutorialInvoked = false;
        _TryToShowDragHint();
    }

    public void RefreshUI()
    {
        if (MenuType == QVMenuType.QVType.None) return;
        _range = PriceRange.Of(MenuType);
        _WriteName();
        _iconMenu!.Show(Icons.Of(MenuType));
        _textCost!.Text = _Text(_range.Cost);
        _textMarketPrice!.Text = _Text(_range.Usual);
        _textMinPrice!.Text = _Text(_range.Lowest);
        _textMaxPrice!.Text = _Text(_range.Highest);
        var mark = _markMarketPrice!.Rectangle!;
        // With both anchors equal, the mark keeps its own size and sits at a share of the slider's
        // width: a part of 0.4 puts it 40 percent along.
        mark.AnchorLow = mark.AnchorHigh = new(_range.PartOf(_range.Usual), 0.5f);
        _sliderPrice!.Value = _range.PartOf(CurrentPrice);
        _UpdateUIByCurrentPrice();
    }

    static string _Text(float price) => AfxGlobal.PriceToString(price, false, true, true);

    void _UpdateUIByCurrentPrice()
    {
        // A price of 4.50 at a cost of 5 gives -0.50 in the bad colour; a profit of exactly 0
        // counts as good.
        float profit = AfxGlobal.RoundMoney(CurrentPrice - _range.Cost);
        _textCurrentPrice!.Text = _Text(CurrentPrice);
        _textProfit!.Text = _Text(profit);
        _textProfit.Colour = profit < 0 ? Look.Bad : Look.Good;
        int energy = _range.EnergyFor(MenuType, CurrentPrice);
        _rootEnergy!.SetActive(energy > 0);
        _textEnergyPrice!.Text = energy.ToString(CultureInfo.InvariantCulture);
        // Compares with the old value, so it must stand before the assignment below: going from 2
        // to 3 makes the plate jump, going from 3 to 2 does not.
        if (energy > CurrentEnergyPrice) _rootEnergy.Jump(1.15f);
        CurrentEnergyPrice = energy;
    }

    void _OnSliderValueChanged(float part)
    {
        CurrentPrice = _range.PriceAt(part);
        _UpdateUIByCurrentPrice();
        _UpdateUIConfirmButton();
        // The hand has shown how to drag; now it shows what comes next.
        if (_dragTutorialInvoked && _tutorialDrag is not { IsStarted: true } && _WantsHint) _ShowConfirmHint();
    }

    /// <summary>
    /// Only moves the slider and relies on its change handler to update CurrentPrice and the
    /// figures, just as for a drag.
    /// </summary>
    void _Step(int steps) => _sliderPrice!.Value = _range.PartOf(_range.Step(CurrentPrice, steps));

    /// <summary>Saves the price and pays its energy; false when the player has too little.</summary>
    public bool TryToSetPrice(out int paidEnergy)
    {
        // Set on failure too, when nothing has been paid; callers should read it as a payment only
        // after true.
        paidEnergy = CurrentEnergyPrice;
        // Both checks come before anything is saved, so false leaves price and wallet as they
        // were. Having just enough will do: 3 energy pays for a cost of 3.
        if (CurrentPrice <= 0 || paidEnergy > Wallet.Energy) return false;
        // The archive update is left to the next call, so that price and paid energy go into it
        // together.
        Saves.MenuPrice.SetPriceOf(MenuType, CurrentPrice, updateArchive: false);
        Saves.MenuPrice.AddPaidEnergyOf(MenuType, paidEnergy, updateArchive: true);
        // No effect here, because the page plays one for the energy spent.
        if (paidEnergy > 0) Wallet.ChangeEnergy(-paidEnergy, withEffect: false);
        QVGameManager.Instance?.Stock.NotifyMenuPriceChanged(MenuType);
        return true;
    }

    public void ResetForConfirmButton()
    {
        _previousPrice = CurrentPrice;
        _UpdateUIConfirmButton();
    }

    // It stays on: the same price may be confirmed again and costs nothing.
    void _UpdateUIConfirmButton()
    {
        // The tolerance absorbs float noise: 5 against 5.00005 is the same price, 5 against 5.01 a
        // new one.
        bool isNew = MathF.Abs(_previousPrice - CurrentPrice) >= 0.0001f;
        if (isNew) _btnConfirm!.SetEnabled(true);
        _rootNothingNew!.SetActive(!isNew);
        _btnConfirm!.ShowAsOff(!isNew);
    }

    protected virtual void _WriteName() =>
        _textMenuName!.SetParamString(new QVLocalizeWithParam.QVParamValue(QVLocaleHandler.KeyOfMenu(MenuType), NeedTranslate: true));

    protected virtual bool _WantsHint => IsGoal(MenuType);

    protected virtual void _TryToShowDragHint()
    {
        if (!_WantsHint) return;
        _ShowDragHint(0);
        Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.SetPriceDragSlider, 1, true);
    }

    protected void _ShowDragHint(float invisibleTime)
    {
        // Clears an earlier hint, so that the card has one drag hint at most. The flag below is
        // set before the pool is asked: if the pool gives nothing, the next move of the slider
        // leads straight to the confirm hint.
        _RemoveHints();
        _dragTutorialInvoked = true;
        _tutorialDrag = Pool.CreateObject<QVPfUITutorialDrag>(QVObjectPoolItemType.QVPfUITutorialDrag, null);
        if (_tutorialDrag is null) return;
        (_tutorialDrag.IsTargetInWorld, _tutorialDrag.DestroyOnMouseTouch) = (false, true);
        // The hint ends itself at a touch, so the reference is dropped here and the slider handler
        // no longer takes it for a running one.
        _tutorialDrag.OnExit = () =>
        {
            _tutorialDrag = null;
            // The touch that ended it was a step already.
            if (CurrentPrice != _previousPrice) _ShowConfirmHint();
        };
        _tutorialDrag.SetDragTarget(_tutorialDragFrom, _tutorialDragTo);
        _tutorialDrag.SetInitialInvisibleTime(invisibleTime);
        _tutorialDrag.StartTutorial(0);
    }

    void _ShowConfirmHint()
    {
        // The slider handler can call this at each change; the flag keeps the saved show count
        // from rising every time.
        if (_isConfirmHintShown) return;
        _isConfirmHintShown = true;
        _PointAt(_btnConfirm);
        Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.SetPriceConfirmButton, 1, true);
    }

    void _RemoveHints()
    {
        _PointAt(null);
        _isConfirmHintShown = false;
        if (_tutorialDrag.IsAlive()) _tutorialDrag.DestroySelf();
        _tutorialDrag = null;
    }
}
