using Engine;
using static Game.QVRewardElement;

namespace Game;

/// <summary>Shows greeting cards from the neighbourhood, each with a gift.</summary>
public class Spots : Component
{
    public enum Kind { Rewarded, Interstitial }

    public const string Template = "UI/Spot";

    /// <summary>Its money is worth more than two breads: nobody would bake in the first days.</summary>
    const float PauseOfBank = 180;

    /// <summary>When the bank has each of its gifts again.</summary>
    readonly Dictionary<QVRewardADType, double> _readyInBank = [];
    float _pause;
    int _seen;

    /// <summary>What the next one pays, such as a cashier; set before it is asked for.</summary>
    public (QVRewardADType Kind, object? Value) Gift { get; set; } = (QVRewardADType.None, null);

    public Action<Kind>? Shown { get; set; }
    public Action<Kind>? Earned { get; set; }
    public Action<Kind>? Closed { get; set; }

    /// <summary>Seconds of play until there is a new one for such a gift. For his own tips the player never waits.</summary>
    public float SecondsUntilReady(QVRewardADType gift) =>
        gift == QVRewardADType.CollectTipBox ? 0 : MathF.Max(MathF.Max(_pause, (float)(_readyInBank.GetValueOrDefault(gift) - Time.Seconds)), 0);

    public virtual bool IsReady(Kind kind) => SecondsUntilReady(Gift.Kind) <= 0 && Templates.Has(Template);

    protected override void OnFrame() => _pause -= Time.Delta;

    public virtual void Show(Kind kind)
    {
        var gift = kind == Kind.Rewarded ? Gift : (QVRewardADType.None, null);
        var card = Templates.Copy(Template)!.Get<SpotCard>()!;
        // Another one to begin with every day, and never the same twice in a row.
        card.Show(Time.UtcNow.Day + _seen++, IconOf(gift), isWatched =>
        {
            if (isWatched)
            {
                if (gift.Kind is QVRewardADType.FreeMoneyInBank or QVRewardADType.FreeEnergyInBank) _readyInBank[gift.Kind] = Time.Seconds + PauseOfBank;
                // One for his tips comes in the middle of it, and does not end it.
                else _pause = MathF.Max(_pause, _PauseAfter(gift.Kind));
                Earned?.Invoke(kind);
            }
            Closed?.Invoke(kind);
        });
        Shown?.Invoke(kind);
    }

    static float _PauseAfter(QVRewardADType gift) => gift switch
    {
        QVRewardADType.HireStaffFromApp or QVRewardADType.BuyFertilizer or QVRewardADType.BuyFishingToolNet
            or QVRewardADType.FarmProcessingFillQueue => 60,
        _ => 0,
    };

    static Sprite? IconOf((QVRewardADType Kind, object? Value) gift) => gift.Kind switch
    {
        QVRewardADType.None => null,
        QVRewardADType.SpeedUpDelivery => Icons.Of(Icons.Sign.Clock),
        QVRewardADType.FreeMoneyInBank or QVRewardADType.IncomeMultiplyFromLevelClear or QVRewardADType.IncomeMultiplyFromSpecialLevel =>
            Icons.Of(QVPurchaseMethodType.QVType.ByMoney),
        QVRewardADType.FreeEnergyInBank => Icons.Of(QVPurchaseMethodType.QVType.ByEnergy),
        QVRewardADType.HireStaffFromApp or QVRewardADType.HireStaffFromBanner => Icons.Of((QVStaffType.QVKind)gift.Value!),
        QVRewardADType.CollectTipBox => Icons.Of(Icons.Sign.TipBox),
        QVRewardADType.XPBoostForToday => Icons.Of(Icons.Sign.Star),
        QVRewardADType.BuyFertilizer => Icons.Of(QVFertilizerType.QVType.SpecialFertilizer),
        QVRewardADType.BuyFishingToolNet => Icons.Of(QVFishingToolType.QVType.FishingNet_Normal),
        QVRewardADType.FarmProcessingBooster => Icons.Of(DescriptorElement.QVWorkSpeedType.CookingSpeed),
        QVRewardADType.FarmProcessingFillQueue => Icons.Of(QVInteractableType.QVType.Cooker_Oven),
        _ => Icons.Of(QVPurchaseMethodType.QVType.Free),
    };
}
