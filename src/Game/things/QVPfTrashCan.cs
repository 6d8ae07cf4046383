using Engine;

namespace Game;

/// <summary>Opens its lid for who aims at it and for what is thrown in.</summary>
public sealed class QVPfTrashCan : QVPfTrashCanBase
{
    float _autoCloseDuration, _elapsed;

    QVRotatingDoor? _Lid => field ??= Object.FindOwn("_lid")?.Get<QVRotatingDoor>();

    /// <summary>An open lid stays as it is: whoever opened it first closes it.</summary>
    public override void OpenTrashCan(bool withEffect, float autoClose)
    {
        if (_Lid is not { } lid || lid.IsOpened()) return;
        lid.OpenDoor(withEffect);
        (_autoCloseDuration, _elapsed) = (autoClose, 0);
    }

    public override void CloseTrashCan(bool withEffect)
    {
        _Lid?.CloseDoor(withEffect);
        _autoCloseDuration = 0;
    }

    protected override void OnFrame()
    {
        if (_autoCloseDuration <= 0) return;
        _elapsed += Time.Delta;
        if (_elapsed >= _autoCloseDuration) CloseTrashCan(true);
    }
}
