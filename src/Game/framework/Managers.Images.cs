/*
 * Greys or restores the images of an object and those below it through their IsGrey flag; without
 * an object nothing happens.
 */
using Engine;

namespace Game;

/// <summary>Takes the colour out of what can't be had yet.</summary>
public sealed partial class Managers
{
    public static void SetAllImagesToGrayScale(SceneObject? parent, bool includeParent) => _SetAllImages(parent, includeParent, isGrey: true);
    public static void SetAllImagesToDefault(SceneObject? parent, bool includeParent) => _SetAllImages(parent, includeParent, isGrey: false);

    static void _SetAllImages(SceneObject? parent, bool includeParent, bool isGrey)
    {
        if (parent is null) return;
        // Inactive images are included, so one switched on later already looks right.
        foreach (var image in parent.GetAllBelow<Image>(inactive: true))
            if (includeParent || image.Object != parent) image.IsGrey = isGrey;
    }
}
