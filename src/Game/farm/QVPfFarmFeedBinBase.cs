using Engine;

namespace Game;

/// <summary>Shows how much water or feed a field has.</summary>
public abstract class QVPfFarmFeedBinBase : QVPfEntityBase
{
    public QVPfFarmFieldBase? ParentFarmFieldRef;
    public virtual void SetRemainedResource(float max, float val, bool withEffect) { }
    public virtual void Visual_SetTransparent(bool transparent) { }
    public SceneObject GetFeedEffectPoint() => Object;
}
