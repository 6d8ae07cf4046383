using Engine;

namespace Game;

/// <summary>The end of a business day: what it brought, how the guests liked it, and the energy that each star pays.</summary>
public sealed partial class QVPfUIDailyReport : QVObjectPoolItemBase
{
    const float SecondsPerStar = 0.5f, BetweenStars = 0.2f;
    static readonly Colour _bad = Look.Bad, _plain = Look.Ink;

    public SceneObject? _pivot, _rootScale, _imageCharacterChatDialog;
    public QVPfUIDailyReportReviewItem[] _reviewItems = [];
    public QVPfUIStarProgress? _progressFinalRating;
    public QVLocalizeWithParam? _textTitle;
    public Label? _textTotalCustomer, _textTotalIncome, _textTotalExpense, _textChangeOverpaidTitle, _textChangeOverpaid, _textProfit, _textCharacterChat;
    public Image? _imageGuest;
    public QVPfUISimpleButton? _btnStartNextDay;

    Action<QVPfUIDailyReport>? _onExit;
    QVPfUIMoney? _uiEnergy;
    QVPfUITutorialTap? _hand;

    protected override void OnCreate()
    {
        _btnStartNextDay?.OnButtonClicked = _ => _OnButtonStartNextDay();
        _pivot?.SetActive(false);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _onExit = null;

    protected override void OnDestroy()
    {
        if (_uiEnergy.IsAlive()) _uiEnergy.Raise(false);
    }

    /// <summary>Each day gets a new one.</summary>
    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();

    /// <param name="uiEnergy">Counts the paid stars as they come in.</param>
    public void ShowDialogBox(int day, QVPfUIMoney? uiEnergy, Action<QVPfUIDailyReport> onExit)
    {
        (_onExit, _uiEnergy) = (onExit, uiEnergy);
        _ReCalculateResult();
        _textTitle?.SetParamString(day);
        _UpdateUIDailyReport();
        bool hadGuests = Managers.Instance?.Archive.DailyReport is { } report
            && report.GetCustomerCount(_currentCityType) + report.GetCustomerCarCount(_currentCityType) > 0;
        if (_textCharacterChat is not null && QVLocaleHandler.HasInstance())
            _textCharacterChat.Text = hadGuests
                ? QVLocaleHandler.Instance.DailyReportCharacterChatOf((int)_finalStarCount)
                : QVLocaleHandler.Instance.GetLocalizedString("ReviewNPCChat_QuietDay");
        _uiEnergy?.Raise(true);
        _imageGuest?.Sprite = Icons.Of(hadGuests && _finalStarCount < 3 ? DescriptorElement.QVNPCEmotionType.Angry : DescriptorElement.QVNPCEmotionType.Happy);
        _pivot?.SetActive(true);
        _rootScale?.ScaleTo(1, 0.5f).From(0).With(Ease.OutBack).Unscaled();
        StartRoutine(_ShowRating());
    }

    void _UpdateUIDailyReport()
    {
        var day = Saves.DailyReport;
        float income = day.GetTotalIncome(_currentCityType), expense = day.GetTotalExpense(_currentCityType), overpaid = day.GetTotalChangeOverpaidAmount(_currentCityType);
        float profit = income - expense - overpaid;
        _Write(_textTotalCustomer, (day.GetCustomerCount(_currentCityType) + day.GetCustomerCarCount(_currentCityType)).ToString(System.Globalization.CultureInfo.InvariantCulture), _plain);
        _Write(_textTotalIncome, _Price(income), _plain);
        _Write(_textTotalExpense, _Price(expense), expense > 0 ? _bad : _plain);
        _Write(_textChangeOverpaid, _Price(overpaid), overpaid > 0 ? _bad : _plain);
        _Write(_textProfit, _Price(profit), profit >= 0 ? Look.Good : _bad);
        if (QVLocaleHandler.HasInstance())
            _Write(_textChangeOverpaidTitle, GameTexts.Fill(QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextChangeOverpaidFormat), day.GetTotalChangeOverpaidTimes(_currentCityType)), _plain);
    }

    static string _Price(float money) => AfxGlobal.PriceToString(money, false, true, true);

    static void _Write(Label? label, string text, Colour colour)
    {
        if (label is not null) (label.Text, label.Colour) = (text, colour);
    }

    IEnumerator<Wait> _ShowRating()
    {
        _btnStartNextDay?.Object.SetActive(false);
        _imageCharacterChatDialog?.SetActive(false);
        foreach (var item in _reviewItems)
            item.Progress_SetValue(_reportResults.GetValueOrDefault(_currentCityType)?.Progress.GetValueOrDefault(item.StoreRatingFactorType) ?? 0, true);
        if (_progressFinalRating is not null) yield return Wait.Until(_progressFinalRating.Fill(_finalStarCount, SecondsPerStar));
        _PopIn(_imageCharacterChatDialog, 0.5f);
        yield return Wait.Seconds(0.5f);
        _PopIn(_btnStartNextDay?.Object, 0.25f);
        _hand = QVPfUITutorialTap.TryToShowOnce(
            QVTutorialID.TutorialID.DailyReport_CloseButton, 1, _btnStartNextDay?.GetCenterPoint(), isInWorld: false, endsByTouch: true);
    }

    static void _PopIn(SceneObject? thing, float seconds)
    {
        thing?.SetActive(true);
        thing?.ScaleTo(1, seconds).From(0).With(Ease.OutBack);
    }

    void _OnButtonStartNextDay()
    {
        _btnStartNextDay!.SetEnabled(false);
        // A key ends no hint.
        if (_hand.IsAlive()) _hand.DestroySelf();
        StartRoutine(_PayStars());
    }

    IEnumerator<Wait> _PayStars()
    {
        int stars = _reportResults.Count > 0 ? (int)_finalStarCount : 0;
        for (int i = 0; i < stars; i++)
        {
            Audio.PlaySfxStarRating(i);
            var flight = _Fly(i);
            // The last one is waited for.
            if (flight is not null && i == stars - 1) yield return Wait.Until(flight);
            else
            {
                if (flight is not null) StartRoutine(flight);
                yield return Wait.Seconds(BetweenStars);
            }
        }
        yield return Wait.Seconds(0.25f);
        if (stars > 0) Wallet.ChangeEnergy(stars, withEffect: false);
        _onExit?.Invoke(this);
        DestroySelf();
    }

    /// <summary>Energy that flies from a star to its counter.</summary>
    IEnumerator<Wait>? _Fly(int star)
    {
        if (!_uiEnergy.IsAlive() || _progressFinalRating is null || Pool.PopupObject<QVPfUIEffectEnergyCollected>(QVObjectPoolItemType.QVPfUIEffectEnergyCollected, null) is not { } energy) return null;
        energy.SetPositionInCanvas(_progressFinalRating.GetImageItemPosition(star));
        return energy.ShowEffectAndWait(true, _uiEnergy.GetMoneyIconPosition(), false, 1, 1, () =>
        {
            if (!_uiEnergy.IsAlive()) return;
            _uiEnergy.Money++;
            _uiEnergy.ShowMoneyEarningEffect();
        });
    }
}
