using System.Numerics;
using Engine;

namespace Game;

/// <summary>The picture under the finger while something is dragged. It leans with its speed, and floats back when nobody takes it.</summary>
public sealed class QVPfUIActionMenusForProcessingDragItem : BehaviourProperty
{
    // Degrees for so many units a second, and how fast it follows.
    const float _lean = -0.012f, _mostLean = 24, _leanFollows = 12, _grown = 1.1f, _floatBackSeconds = 0.22f;

    public Image? _imgIcon;

    Vector3 _before;
    float _leaning;
    bool _isHeld;

    public void SetEntity(QVEntityTypeContainer entityType, Vector2 iconSize)
    {
        Tweens.StopOf(Object);
        _imgIcon!.Sprite = Design.Util_IconOf(entityType) ?? Managers.Instance!.Sprites.IconEntityEmpty;
        Object.Rectangle!.SizeDelta = iconSize;
        (_isHeld, _leaning) = (true, 0);
        ShowObject(true);
        Object.ScaleTo(_grown, 0.1f).From(1);
    }

    /// <summary>A place on the virtual screen.</summary>
    public void SetAnchoredPosition(Vector2 place) => Position = new(place, 0);

    protected override void OnEnable() => _before = Position;

    protected override void OnFrame()
    {
        if (Time.Delta <= 0) return;
        float wanted = _isHeld ? Math.Clamp((Position.X - _before.X) / Time.Delta * _lean, -_mostLean, _mostLean) : 0;
        _leaning += (wanted - _leaning) * Maths.Damp(_leanFollows, Time.Delta);
        (_before, LocalEuler) = (Position, new(0, 0, _leaning));
    }

    /// <summary>Back to where it was taken from; who takes it hides it in the same call.</summary>
    public void FloatBackTo(Vector3 place)
    {
        _isHeld = false;
        Object.ScaleTo(1, _floatBackSeconds);
        Object.MoveTo(place, _floatBackSeconds).Then(() => ShowObject(false));
    }
}
