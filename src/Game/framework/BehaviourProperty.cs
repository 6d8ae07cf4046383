using System.Numerics;
using Engine;

namespace Game;

/// <summary>Base of most of the game's components: its pose and its being shown can be redirected or animated by those above it.</summary>
public abstract partial class BehaviourProperty : Component
{
    public virtual Vector3 Position { get => Object.Position; set => Object.Position = value; }
    public virtual Vector3 LocalPosition { get => Object.LocalPosition; set => Object.LocalPosition = value; }
    public virtual Quaternion Rotation { get => Object.Rotation; set => Object.Rotation = value; }
    public virtual Quaternion LocalRotation { get => Object.LocalRotation; set => Object.LocalRotation = value; }
    public virtual Vector3 Euler { get => Object.Euler; set => Object.Euler = value; }
    public virtual Vector3 LocalEuler { get => Object.LocalEuler; set => Object.LocalEuler = value; }
    public virtual Vector3 LocalScale { get => Object.LocalScale; set => Object.LocalScale = value; }

    public virtual void ResetLocalTransform(bool includeScale)
    {
        LocalPosition = Vector3.Zero;
        LocalRotation = Quaternion.Identity;
        if (includeScale) LocalScale = Vector3.One;
    }

    public virtual void ShowObject(bool bShow, bool withEffect = false) => Object.SetActive(bShow);

    /// <summary>Calls again and again until the object goes inactive.</summary>
    public void EverySecond(Action call) => StartRoutine(_EverySecond(call));

    static IEnumerator<Wait> _EverySecond(Action call)
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            call();
        }
    }

    public virtual bool IsVisible() => Object.IsSwitchedOn;
}
