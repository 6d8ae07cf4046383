/*
 * Lets the player lay out change piece by piece. A press goes through _OnCashItemButtonClicked to
 * _LayOut, which takes a piece from the pool and sends it to the counter. _currentCashItems keeps
 * the pieces in their order and _currentCents their sum, and both must change together.
 * StartCheckout has to bring the two points first, as nothing can be laid out without them.
 */
using System.Numerics;
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>The drawer from which the player gives change.</summary>
public sealed class QVPfUICheckoutCash : QVPfUICheckoutMethodBase
{
    const int MaxCashItemCount = 100;
    const float FlightDuration = 0.75f;

    public List<QVPfUICheckoutCashItem> _cashItems = [];

    readonly List<QVPfCashItem> _currentCashItems = [];
    SceneObject? _cashPointFromInWorld, _cashPointToInWorld;
    Vector2 _cashPointHalfRange;
    int _currentCents;

    /// <summary>
    /// The sum is kept in whole cents, so adding and taking back stays exact; 1235 gives 12.35.
    /// </summary>
    protected override float _Amount => _currentCents / 100f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var item in _cashItems) item.OnCashItemButtonClicked = _OnCashItemButtonClicked;
    }

    public override void StartCheckout(SceneObject? posFromInWorld, SceneObject? posToInWorld, Vector2 cashPositionHalfRange)
    {
        base.StartCheckout(posFromInWorld, posToInWorld, cashPositionHalfRange);
        Audio.PlaySfxStartCashCheckout();
        (_cashPointFromInWorld, _cashPointToInWorld, _cashPointHalfRange) = (posFromInWorld, posToInWorld, cashPositionHalfRange);
    }

    public override void StopCheckout()
    {
        base.StopCheckout();
        // Takes the money off the counter as the slide begins, not only when the pad is cleaned
        // up.
        _Clear();
    }

    void _OnCashItemButtonClicked(QVPfUICheckoutCashItem button)
    {
        if (!_MayPress(button.Button)) return;
        // A tone lower for each larger one.
        float pitch = MathF.Pow(2, (3 - (int)button._cashType % 100) / 6f);
        if (IsCashTypeCent(button._cashType)) Audio.PlaySfxCashCentButtonClick(pitch);
        else Audio.PlaySfxCashBillButtonClick(pitch);
        // The sound has played by now. When the piece is refused, no picture flies and neither the
        // lesson nor the amount moves.
        if (_currentCashItems.Count >= MaxCashItemCount || !_LayOut(button._cashType)) return;
        button.ShowClickMoneyEffect();
        _TellChange(1);
    }

    /// <summary>It lies somewhere on the counter, a little crooked and over the others.</summary>
    bool _LayOut(QVCashType type)
    {
        const float MaxTurn = 25;
        // Both points and the piece are checked before anything is counted, so a failure leaves
        // list and sum as they were.
        if (_cashPointToInWorld is not { } to || _cashPointFromInWorld is not { } from) return false;
        if (Pool.PopupObject<QVPfCashItem>(QVObjectPoolItemType.QVPfCashItem, to) is not { } item) return false;
        item.CashType = type;
        item.Position = from.Position;
        // For random values from 0 to 1, Side gives -1 to 1, so the turn lies between 155 and 205
        // degrees.
        item.LocalEuler = new(0, 180 + MaxTurn * Side(), 0);
        // The count is read before this piece is added: the first lies at height 0, the fourth
        // three thicknesses up.
        item.DoMoveCash(to.Position + new Vector3(_cashPointHalfRange.X * Side(), Goods.CashThickness * _currentCashItems.Count,
            _cashPointHalfRange.Y * Side()), FlightDuration);
        _currentCashItems.Add(item);
        _currentCents += CashAmountOfInCent(type);
        return true;
        static float Side() => 2 * RandomGenerator.Instance.value - 1;
    }

    protected override bool _TryToTakeBack()
    {
        if (_currentCashItems.Count == 0) return false;
        var last = _currentCashItems[^1];
        _currentCashItems.RemoveAt(_currentCashItems.Count - 1);
        // Read from the piece before it is destroyed; _LayOut added the amount of the same type.
        _currentCents -= CashAmountOfInCent(last.CashType);
        last.DestroySelf();
        return true;
    }

    protected override void _Clear()
    {
        // Pieces that are gone already are skipped, and the sum goes back to 0 all the same.
        foreach (var item in _currentCashItems)
            if (item.IsAlive()) item.DestroySelf();
        _currentCashItems.Clear();
        _currentCents = 0;
    }

    protected override bool _TryToFillLesson(List<QVPfUISimpleButton> buttons)
    {
        foreach (var type in Change(SubmittedCash - TotalPrice))
            if (_cashItems.Find(item => item._cashType == type) is { } found) buttons.Add(found.Button);
        // Without change there is nothing to do but to confirm.
        return TotalPrice <= SubmittedCash;
    }

    /// <summary>The fewest notes and coins, the largest first.</summary>
    internal static List<QVCashType> Change(float amount)
    {
        // Rounded, because the product of floats may fall just below a whole number and a plain
        // cast would then lose a cent.
        int left = (int)MathF.Round(amount * 100);
        List<QVCashType> change = [];
        // Takes each type as often as it fits, so the types have to come largest first: 40 cents
        // from 25, 10 and 5 become 25, 10, 5. An amount of 0 or less gives an empty list.
        foreach (var type in GetAllCashTypes())
            for (int cents = CashAmountOfInCent(type); left >= cents; left -= cents) change.Add(type);
        return change;
    }
}
