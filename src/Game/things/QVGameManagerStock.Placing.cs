/*
 * Shows where furniture may stand, tells sprinklers about fields that move, and measures which
 * fields lie within a radius. InstallArea_ShowFor and InstallArea_Hide work as a pair around
 * _installAreaShowingType, which remembers what the guides are showing so that repeated calls cost
 * nothing. The sprinkler methods pass each event on to all living sprinklers in the cache. The
 * radius test stands alone in FarmField_IsInRadius, and the list search applies it to each field.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The ground that takes furniture, and the sprinklers that must know where the fields are.</summary>
public sealed partial class QVGameManagerStock
{
    /// <summary>
    /// A set, so an area that is handed in twice is kept once.
    /// </summary>
    readonly HashSet<QVPfInstallableArea> _installAreas = [];
    readonly Dictionary<ulong, QVPfFarmSprinklerBase> _sprinklerCache = [];
    /// <summary>
    /// None while no guide is shown.
    /// </summary>
    QVInteractableType.QVType _installAreaShowingType;

    public void InstallableArea_TryToAdd(List<QVPfInstallableArea>? areas)
    {
        // A null list adds nothing, and an area that is switched off at this moment is not taken
        // in.
        foreach (var area in areas ?? [])
            if (area.IsAlive() && area.Object.IsSwitchedOn) _installAreas.Add(area);
    }

    public void InstallableArea_RemoveAll() => _installAreas.Clear();

    /// <summary>Shows where such a thing may stand, and which room the others need.</summary>
    public void InstallArea_ShowFor(QVInteractableType.QVType type)
    {
        // With no areas it returns before the type is noted, so the same call works once areas
        // have been added.
        if (type == _installAreaShowingType || _installAreas.Count == 0) return;
        _installAreaShowingType = type;
        foreach (var area in _installAreas)
            if (area.IsAlive()) area.ShowGuide(area.CanInteractableTypeBeInstalled(type));
        // A thing that is being moved does not show the room it keeps; the others do.
        foreach (var thing in _interactables.Values) thing.ShowRoomToKeep(!thing.IsRelocating);
    }

    public void InstallArea_Hide()
    {
        if (_installAreaShowingType == QVInteractableType.QVType.None) return;
        _installAreaShowingType = QVInteractableType.QVType.None;
        foreach (var area in _installAreas)
            if (area.IsAlive()) area.ShowGuide(false);
        foreach (var thing in _interactables.Values) thing.ShowRoomToKeep(false);
    }

    public void Sprinkler_NotifyFarmFieldRelocatingStart(QVPfFarmFieldBase? farmField)
    {
        // A field that is null or not alive is not passed on to the sprinklers.
        if (!farmField.IsAlive()) return;
        foreach (var sprinkler in _sprinklerCache.Values)
            if (sprinkler.IsAlive()) sprinkler.OnFarmFieldRelocatingStart(farmField);
    }

    public void Sprinkler_NotifyFarmFieldRelocatingComplete(QVPfFarmFieldBase? farmField)
    {
        if (!farmField.IsAlive()) return;
        foreach (var sprinkler in _sprinklerCache.Values)
            if (sprinkler.IsAlive()) sprinkler.OnFarmFieldRelocatingComplete(farmField);
    }

    public void Sprinkler_RebuildAllWateringCache()
    {
        foreach (var sprinkler in _sprinklerCache.Values)
            if (sprinkler.IsAlive()) sprinkler.RebuildWateringCacheByExternalRequest();
    }

    public List<QVPfFarmFieldBase> Util_Find_FarmFieldsInRadius(Vector3 center, float radius, bool includeRelocating, float margin)
    {
        List<QVPfFarmFieldBase> found = [];
        foreach (var field in _farmFieldRefCache.Values)
            if (FarmField_IsInRadius(field, center, radius, includeRelocating, margin)) found.Add(field);
        return found;
    }

    /// <summary>Measured along the ground to the nearest edge of the field.</summary>
    public bool FarmField_IsInRadius(QVPfFarmFieldBase? farmField, Vector3 center, float radius, bool includeRelocating, float margin)
    {
        // A radius of zero or less reaches nothing, whatever the margin.
        if (radius <= 0 || !farmField.IsAlive() || farmField.IsRelocating && !includeRelocating) return false;
        var bounds = farmField.GetFarmFieldBounds();
        // Clamping gives the point of the field nearest to the centre. For a field from X 0 to 4
        // and a centre at 7 that is 4, so they are 3 apart; a centre inside gives 0. Dropping Y
        // keeps a difference in height out of it.
        var apart = (Vector3.Clamp(center, bounds.Low, bounds.High) - center) with { Y = 0 };
        // A negative margin may shrink the reach to zero, but not below: radius 2 with margin -3
        // gives 0, and then only a centre over the field itself counts. Without the floor,
        // squaring -1 would give a reach of 1.
        float reach = MathF.Max(radius + margin, 0);
        return apart.LengthSquared() <= reach * reach;
    }
}
