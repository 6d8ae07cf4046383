/*
 * Shows the result of the day and pays its stars as energy. ShowDialogBox rates the day, prepares
 * the figures and starts _ShowRating, which counts them up, fills the stars, lets the guest speak
 * and only then offers the button. The button starts _PayStars, which sends energy to the counter,
 * changes the wallet, tells the listener and destroys the dialog. The rating fields and the energy
 * counter are shared by all these steps.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>The end of a business day: what it brought, how the guests liked it, and the energy that each star pays.</summary>
public sealed partial class QVPfUIDailyReport : QVObjectPoolItemBase
{
    const float SecondsPerFigure = 0.25f, SecondsPerStar = 0.5f, BetweenStars = 0.2f;
    static readonly Colour _bad = Look.Bad, _plain = Look.Ink;

    public SceneObject? _pivot, _rootScale, _imageCharacterChatDialog;
    public QVPfUIDailyReportReviewItem[] _reviewItems = [];
    public QVPfUIStarProgress? _progressFinalRating;
    public QVLocalizeWithParam? _textTitle;
    public Label? _textTotalCustomer, _textTotalCustomerDetail, _textTotalIncome, _textTotalExpense, _textChangeOverpaidTitle, _textChangeOverpaid, _textProfit, _textCharacterChat;
    public Image? _imageGuest;
    public SceneObject? _imageBubble;
    public QVPfUISimpleButton? _btnStartNextDay;

    /// <summary>What is written in the end, and the part of it on the way there.</summary>
    readonly List<(Label Label, float Amount, Func<float, string> Written)> _figures = [];

    /// <summary>What the guests say, and what is paid.</summary>
    int _WholeStars => (int)_finalStarCount;

    Action<QVPfUIDailyReport>? _onExit;
    QVPfUIMoney? _uiEnergy;
    QVPfUITutorialTap? _hand;

    protected override void OnCreate()
    {
        // The button is wired once at creation, and the dialog stays hidden until ShowDialogBox
        // has filled it.
        _btnStartNextDay!.OnButtonClicked = _ => _OnButtonStartNextDay();
        _pivot!.SetActive(false);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _onExit = null;

    protected override void OnDestroy()
    {
        // Takes back the Raise(true) of ShowDialogBox, also when the dialog is destroyed before
        // the stars are paid. The counter may be gone by then, hence the test.
        if (_uiEnergy.IsAlive()) _uiEnergy.Raise(false);
    }

    /// <summary>Each day gets a new one.</summary>
    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();

    /// <param name="uiEnergy">Counts the paid stars as they come in.</param>
    public void ShowDialogBox(int day, QVPfUIMoney? uiEnergy, Action<QVPfUIDailyReport> onExit)
    {
        (_onExit, _uiEnergy) = (onExit, uiEnergy);
        // Must come first: the figures need the current city, and the guest's words and face need
        // the star count.
        _ReCalculateResult();
        _textTitle!.SetParamString(day);
        _UpdateUIDailyReport();
        if (QVLocaleHandler.HasInstance()) _textCharacterChat!.Text = QVLocaleHandler.Instance.DailyReportCharacterChatOf(_WholeStars);
        _uiEnergy?.Raise(true);
        // The face follows whole stars: 2.9 counts as 2 and looks angry, 3.9 counts as 3 and looks
        // content, and from 4 on it is happy.
        _imageGuest!.Sprite = _WholeStars == 3 ? Icons.ContentFace
            : Icons.Of(_WholeStars < 3 ? DescriptorElement.QVNPCEmotionType.Angry : DescriptorElement.QVNPCEmotionType.Happy);
        _pivot!.SetActive(true);
        _rootScale!.ScaleTo(1, 0.5f).From(0).With(Ease.OutBack).Unscaled();
        StartRoutine(_ShowRating());
    }

    void _UpdateUIDailyReport()
    {
        var day = Saves.DailyReport;
        float income = day.GetTotalIncome(_currentCityType), expense = day.GetTotalExpense(_currentCityType), overpaid = day.GetTotalChangeOverpaidAmount(_currentCityType);
        // Change given in excess is a loss of its own beside the expenses: 500 earned, 120 spent
        // and 30 overpaid leave 350.
        float profit = income - expense - overpaid;
        _figures.Clear();
        int walkedIn = day.GetCustomerCount(_currentCityType), drove = day.GetCustomerCarCount(_currentCityType);
        // The detail names only those who walked in, while the total below it adds those who came
        // by car.
        _textTotalCustomerDetail!.Text = QVLocaleHandler.Instance.NamedValue(QVLocaleHandler.TextFrontDesk, walkedIn);
        _Add(_textTotalCustomer, walkedIn + drove, static count => ((int)count).ToString(CultureInfo.InvariantCulture), _plain);
        _Add(_textTotalIncome, income, _Price, _plain);
        _Add(_textTotalExpense, expense, _Price, expense > 0 ? _bad : _plain);
        _Add(_textChangeOverpaid, overpaid, _Price, overpaid > 0 ? _bad : _plain);
        _Add(_textProfit, profit, _Price, profit >= 0 ? Look.Good : _bad);
        if (QVLocaleHandler.HasInstance())
            _textChangeOverpaidTitle!.Text = QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextChangeOverpaidFormat,
                day.GetTotalChangeOverpaidTimes(_currentCityType));
    }

    static string _Price(float money) => AfxGlobal.PriceToString(money, false, true, true);

    /// <summary>
    /// Empties the label, so that nothing is seen before _CountUp reaches it. The order of the
    /// calls is the order of counting.
    /// </summary>
    void _Add(Label? label, float amount, Func<float, string> written, Colour colour)
    {
        (label!.Text, label.Colour) = ("", colour);
        _figures.Add((label, amount, written));
    }

    /// <summary>One figure after another, the profit last. What is nothing takes no time.</summary>
    IEnumerator<Wait> _CountUp()
    {
        foreach (var (label, amount, written) in _figures)
        {
            // At 0.0625 seconds a frame each step adds a quarter: 200 is shown as 0, 50, 100 and
            // 150 before the full amount follows. An amount of 0 skips the loop.
            for (float part = 0; part < 1 && amount != 0; part += Time.Delta / SecondsPerFigure)
            {
                label.Text = written(amount * part);
                yield return Wait.Frame;
            }
            // Writes the exact amount, as the steps seldom end on it, and also fills the label of
            // an amount of 0.
            label.Text = written(amount);
        }
    }

    IEnumerator<Wait> _ShowRating()
    {
        // Hidden until the end, so that the button cannot start the payment while the rating is
        // still running.
        _btnStartNextDay!.Object.SetActive(false);
        _imageCharacterChatDialog!.SetActive(false);
        // The rows show the current city alone, whereas the stars below are the mean of all rated
        // cities. A current city without a result shows 0 in each row.
        for (int i = 0; i < _reviewItems.Length; i++)
            _reviewItems[i].Progress_SetValue(_reportResults.GetValueOrDefault(_currentCityType)?.Progress[i] ?? 0, true);
        _progressFinalRating!.ShowProgress(0, 0);
        yield return Wait.Until(_CountUp());
        yield return Wait.Until(_progressFinalRating.Fill(_finalStarCount, SecondsPerStar, Audio.PlaySfxStarRating));
        // His face says it before his words.
        _imageBubble!.SetActive(false);
        _PopIn(_imageCharacterChatDialog, 0.3f);
        yield return Wait.Seconds(0.3f);
        _PopIn(_imageBubble, 0.3f);
        yield return Wait.Seconds(0.3f);
        _PopIn(_btnStartNextDay!.Object, 0.25f);
        _hand = QVPfUITutorialTap.TryToShowOnce(
            QVTutorialID.TutorialID.DailyReport_CloseButton, 1, _btnStartNextDay!.GetCenterPoint(), isInWorld: false, endsByTouch: true);
    }

    static void _PopIn(SceneObject? thing, float seconds)
    {
        thing!.SetActive(true);
        thing.ScaleTo(1, seconds).From(0).With(Ease.OutBack);
    }

    void _OnButtonStartNextDay()
    {
        // Disabled before anything else, because a second press would start _PayStars again and
        // pay the stars twice.
        _btnStartNextDay!.SetEnabled(false);
        // A key ends no hint.
        if (_hand.IsAlive()) _hand.DestroySelf();
        StartRoutine(_PayStars());
    }

    IEnumerator<Wait> _PayStars()
    {
        // When no city was rated, the star count still holds its earlier value, which must not be
        // paid.
        int stars = _reportResults.Count > 0 ? _WholeStars : 0;
        for (int i = 0; i < stars; i++)
        {
            Audio.PlaySfxStarRating(i);
            // Null means that there is nothing to show; the star is paid all the same, since the
            // wallet does not depend on the flights.
            var flight = _Fly(i);
            // The last one is waited for.
            if (flight is not null && i == stars - 1) yield return Wait.Until(flight);
            else
            {
                // Earlier flights run side by side, started 0.2 seconds apart. With three stars,
                // two overlap in this way and the third is waited for, so the dialog does not
                // close under it.
                if (flight is not null) StartRoutine(flight);
                yield return Wait.Seconds(BetweenStars);
            }
        }
        yield return Wait.Seconds(0.25f);
        // The wallet gets the whole sum in one change, without an effect of its own, as the
        // flights have already shown the energy arriving.
        if (stars > 0) Wallet.ChangeEnergy(stars, withEffect: false);
        // The listener is called before the dialog is destroyed, so it still receives a living
        // object.
        _onExit?.Invoke(this);
        DestroySelf();
    }

    /// <summary>Energy that flies from a star to its counter.</summary>
    IEnumerator<Wait>? _Fly(int star)
    {
        // The counter is tested first, so that no object is taken from the pool without a place to
        // fly to. As this method is no iterator itself, the energy is taken and placed at the
        // call, before the flight is run.
        if (!_uiEnergy.IsAlive() || Pool.PopupObject<QVPfUIEffectEnergyCollected>(QVObjectPoolItemType.QVPfUIEffectEnergyCollected, null) is not { } energy) return null;
        energy.SetPositionInCanvas(_progressFinalRating!.GetImageItemPosition(star));
        return energy.ShowEffectAndWait(true, _uiEnergy.GetMoneyIconPosition(), false, 1, 1, () =>
        {
            // Runs on arrival, when the counter may have disappeared during the flight. Each
            // landing raises the shown number by one.
            if (!_uiEnergy.IsAlive()) return;
            _uiEnergy.Money++;
            _uiEnergy.ShowMoneyEarningEffect();
        });
    }
}
