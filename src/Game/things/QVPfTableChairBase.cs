/*
 * Looks up three child points of a chair at creation and hands them out to the table, which passes
 * them on for customers and staff.
 */
using Engine;

namespace Game;

/// <summary>A chair with the places where one comes to it, sits and cleans.</summary>
public class QVPfTableChairBase : Component
{
    SceneObject? _enteringTablePoint, _sittingPoint, _cleaningPoint;

    protected override void OnCreate() =>
        (_enteringTablePoint, _sittingPoint, _cleaningPoint) = (Object.Find("_enteringTablePoint"), Object.Find("_sittingPoint"), Object.Find("_cleaningPoint"));

    /// <summary>
    /// Without a child point of that name the chair itself stands in.
    /// </summary>
    public SceneObject GetEnteringTablePoint() => _enteringTablePoint ?? Object;
    public SceneObject GetSittingPoint() => _sittingPoint ?? Object;
    public SceneObject GetCleaningPoint() => _cleaningPoint ?? Object;
    public void SetInteractable(bool interactable) => Object.Get<Collider>()?.Enabled = interactable;
}
