/*
 * Gives the displays of a field's water and feed a common base: the field passes its amount to
 * SetRemainedResource, which does nothing here and is left to subclasses.
 */
using Engine;

namespace Game;

/// <summary>Shows how much water or feed a field has.</summary>
public abstract partial class QVPfFarmFeedBinBase : QVPfEntityBase
{
    /// <summary>What is hidden with it.</summary>
    public SceneObject? _rootMesh;
    public QVPfFarmFieldBase? ParentFarmFieldRef;

    SceneObject? _pointFeedingEffect;

    protected override void _SetUp()
    {
        base._SetUp();
        _pointFeedingEffect = Object.FindOwn("_pointFeedingEffect");
    }

    /// <summary>
    /// Without a field, only the base decides.
    /// </summary>
    public override bool IsOpenToStaff => base.IsOpenToStaff && ParentFarmFieldRef is not { IsRelocating: true };

    public virtual void SetRemainedResource(float max, float val, bool withEffect) { }
    public override void ShowObject(bool bShow, bool withEffect = false) => _rootMesh?.SetActive(bShow);
    /// <summary>
    /// Without a marker the effect plays at the bin itself.
    /// </summary>
    public SceneObject GetFeedEffectPoint() => _pointFeedingEffect ?? Object;
}
