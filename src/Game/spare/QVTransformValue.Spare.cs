/*
 * Writes the stored pose to an object, as world or as local position and rotation; the scale is
 * local either way.
 */
using Engine;

namespace Game;

public partial struct QVTransformValue
{
    public readonly void SetValueTo(SceneObject? thing, bool worldSpace)
    {
        if (thing is null) return;
        if (worldSpace) thing.SetPose(OriginalPosition, OriginalRotation);
        else (thing.LocalPosition, thing.LocalRotation) = (OriginalPosition, OriginalRotation);
        thing.LocalScale = OriginalScale;
    }
}
