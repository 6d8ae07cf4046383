using Engine;

namespace Game;

/// <summary>The line round a thing that the player aims at or places.</summary>
public abstract partial class QVOutlineBase : Component
{
    public virtual void EnableOutline(bool enable) { }
    public virtual bool IsEnabled() => false;
    public virtual void SetOutlineColor(Colour colour) { }
}
