/*
 * Presents the bonus of a won level and lets the player take it as it is or multiply it by
 * watching a video. SetResultInformation has to come before the object is enabled, because
 * OnEnable writes the bonus and starts _Offer, which reveals the choices step by step. Both
 * choices end in _CollectAndGoOn, which sends currency signs to the counters, waits for them to
 * land and then asks for the next level. The flights pay nothing; they only let the counters catch
 * up with the wallet.
 */
using Engine;
using Reward = Game.QVRewardElement.QVRewardADType;

namespace Game;

/// <summary>Shown when a level was finished: its bonus flies to the wallet, where it is already. A postcard multiplies it.</summary>
public sealed partial class QVPfUIMenuPlayResultSuccess : Component
{
    const float _offerDelay = 0.5f, _continueDelay = 2, _landed = 0.3f, _betweenFlights = 0.75f;

    public QVPfUIMoney? _uiMoney, _uiGem;
    public Label? _textLevel, _textCollectedMoney;
    public QVPfUISimpleButton? _btnClaimWithADInRV, _btnContinueInRV;
    public QVPfUIChooseMultiplierBase? _chooseMultiplier;
    public ControllerGame? _controller;

    int _levelNumber = 1;
    float _totalBonus, _gemBonus;

    public int levelNumber
    {
        get => _levelNumber;
        set => _textLevel!.Text = AfxGlobal.LevelNumberToLevelText(_levelNumber = value);
    }

    public void SetResultInformation(int clearedRealLevelIndex, GameStateResult result, float previousMoney, float previousGem)
    {
        (_totalBonus, _gemBonus) = (result.GetTotalBonusMoney(), result.GetTotalBonusGem());
        (_uiMoney!.Money, _uiGem!.Money) = (previousMoney, previousGem);
    }

    protected override void OnCreate()
    {
        // The title follows the multiplier while it changes. Fractions are cut off: a bonus of 25
        // at factor 1.5 is 37.5 and is passed on as 37.
        _chooseMultiplier!.OnMultiplierChanged = factor => _btnClaimWithADInRV!.MainTitle = AfxGlobal.MoneyToString(MathF.Truncate(_totalBonus * factor));
        _btnClaimWithADInRV!.OnButtonClicked = _ => _ClaimWithVideo();
        _btnContinueInRV!.OnButtonClicked = _ => _Claim();
    }

    protected override void OnEnable()
    {
        // An _Offer left from an earlier showing would otherwise reveal the buttons too early.
        StopRoutines();
        _textCollectedMoney!.Text = AfxGlobal.MoneyToString(_totalBonus);
        _chooseMultiplier!.ShowObject(false);
        _btnClaimWithADInRV!.ShowObject(false);
        _btnContinueInRV!.ShowObject(false);
        StartRoutine(_Offer());
    }

    IEnumerator<Wait> _Offer()
    {
        yield return Wait.Seconds(_offerDelay);
        _EnableButtons(true);
        _chooseMultiplier!.ShowObject(true, true);
        _chooseMultiplier.StartSpin();
        _btnClaimWithADInRV!.ShowObject(true, true);
        yield return Wait.Seconds(_continueDelay);
        _btnContinueInRV!.ShowObject(true, true);
    }

    void _EnableButtons(bool enable)
    {
        _btnClaimWithADInRV!.SetEnabled(enable);
        _btnContinueInRV!.SetEnabled(enable);
    }

    void _ClaimWithVideo()
    {
        // Both buttons are off while the video runs, so the bonus can't be claimed a second time
        // meanwhile.
        _EnableButtons(false);
        // The factor is taken once, at the click, and the same value is used for the video, the
        // wallet and the flight.
        float factor = _chooseMultiplier!.TakeSnapShot();
        Managers.Instance!.ShowRewardADWrapper(Reward.IncomeMultiplyFromLevelClear, factor, (success, complete, _, _) =>
        {
            // A video that was shown but not completed pays nothing: the factor is recorded as 1
            // and the player may choose again.
            bool isPaid = success && complete;
            GameState.CollectedCoinADMultiplier = isPaid ? factor : 1;
            if (!isPaid)
            {
                _EnableButtons(true);
                _chooseMultiplier.ResumeSpin();
                return;
            }
            // The level has paid the bonus once.
            if (factor > 1) Wallet.ChangeMoney((factor - 1) * _totalBonus, withEffect: false);
            // The flight shows the whole sum though only the rest was added above: with a bonus of
            // 100 and factor 3, 200 go to the wallet and 300 fly.
            StartRoutine(_CollectAndGoOn(1, MathF.Truncate(factor * _totalBonus)));
        });
    }

    void _Claim()
    {
        _EnableButtons(false);
        _chooseMultiplier!.PauseSpin();
        Managers.Instance!.AD.ShowInterstitial(GameState.CurrentVirtualLevelIndex);
        StartRoutine(_CollectAndGoOn(0.5f, _totalBonus));
    }

    IEnumerator<Wait> _CollectAndGoOn(float delay, float money)
    {
        // Counts the signs still in the air. Fly raises it, each landing lowers it, and the
        // routine goes on at 0.
        int flying = 0;
        if (money > 0 || _gemBonus > 0)
        {
            yield return Wait.Seconds(delay);
            Audio.PlaySfxMoneyObtained();
            Haptic.HapticLightImpact();
            if (money > 0) Fly(QVObjectPoolItemType.QVPfUIEffectCoinCollectedCircle, money, _uiMoney!, static () => Wallet.Money);
            if (_gemBonus > 0)
            {
                // Gems keep a distance of 0.75 from the money, but start at once when no money
                // flew.
                if (money > 0) yield return Wait.Seconds(_betweenFlights);
                Fly(QVObjectPoolItemType.QVPfUIEffectGemCollected, _gemBonus, _uiGem!, static () => Wallet.Gem);
            }
            yield return Wait.Until(() => flying == 0);
            yield return Wait.Seconds(_landed);
        }
        _controller?.GoToNextLevel();

        void Fly(QVObjectPoolItemType signs, float amount, QVPfUIMoney counter, Func<float> total)
        {
            // Without a sign from the pool nothing is counted, so the wait for landing can't hang.
            if (Pool.PopupObject<CurrencyFlight>(signs, null) is not { } flight) return;
            flying++;
            flight.SetPositionInCanvas(_textCollectedMoney!.Object.Rectangle!.Centre);
            flight.ShowEffect(true, counter.GetMoneyIconPosition(), true, 0, amount, () =>
            {
                // The counter takes the wallet's total at landing instead of adding the amount, so
                // it ends on the true balance.
                counter.Money = total();
                flying--;
            });
        }
    }
}
