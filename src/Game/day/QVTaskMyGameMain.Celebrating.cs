using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>
/// The dearest of all that he buys: whoever puts the phone down then sees his store from the street, which has grown or has every recipe now. As soon as
/// he does something he looks out of his own eyes again.
/// </summary>
public sealed partial class QVTaskMyGameMain
{
    // Before counters and pads, which have views of their own.
    const int StreetViewPriority = 100;
    const float SecondsToStreet = 0.7f, SecondsAtStreet = 3.5f;

    // What he reads then.
    string? _toCelebrate;
    SceneObject? _viewFromStreet;

    void _Celebrate()
    {
        if (_toCelebrate is not { } message || _viewFromStreet.IsAlive() || _city?.Store is not { } store) return;
        _toCelebrate = null;
        StartRoutine(_LookFromStreet(store, message));
    }

    IEnumerator<Wait> _LookFromStreet(QVPfStore store, string message)
    {
        // What he works with at a counter would lie over the store.
        if (_mainCharacter.IsAlive()) _mainCharacter.TryToLeaveOccupiedEntity();
        var view = _viewFromStreet = new("View from the street", Object) { Position = new(1, 4, -17), Rotation = Maths.Euler(2, -12, 0) };
        view.Add<VirtualCamera>(camera => camera.Priority = StreetViewPriority);
        yield return Wait.Seconds(SecondsToStreet);
        store.GrowOnceMore();
        Audio.PlaySfxUpgraded();
        Managers.Instance!.UtilShowInformMessageWithLocalizedKey(message, SecondsAtStreet);
        var confetti = Pool.PopupObject<QVPfUIEffectUIParticleAutoDestroy>(Key.QVPfUIEffectConfetti2, null);
        confetti?.SetPositionInCanvas(new(Screen.Width / 2, 0, 0));
        confetti?.StartEffect();
        for (float left = SecondsAtStreet; left > 0 && !_DoesSomething(); left -= Time.Delta) yield return Wait.Frame;
        view.Destroy();
    }

    static bool _DoesSomething() => Input.Walk != default || Input.Primary.WentDown || Input.WasTouched;
}
