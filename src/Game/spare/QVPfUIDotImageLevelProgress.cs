using Engine;

namespace Game;

/// <summary>A level out of the highest one as a row of dots.</summary>
public sealed class QVPfUIDotImageLevelProgress : Component
{
    /// <summary>Makes a dot in the row.</summary>
    public Func<SceneObject, Image>? _prefabImage;
    public SceneObject? _rootImage;
    public Colour _colorActive = Colour.White, _colorNonactive = new(0.5f, 0.5f, 0.5f, 1);

    readonly List<Image> _allImages = [];

    public void SetLevel(int level, int totalLevel)
    {
        while (_allImages.Count < totalLevel) _allImages.Add(_prefabImage!(_rootImage!));
        for (int i = 0; i < _allImages.Count; i++)
        {
            _allImages[i].Object.SetActive(i < totalLevel);
            _allImages[i].Colour = i < level ? _colorActive : _colorNonactive;
        }
    }
}
