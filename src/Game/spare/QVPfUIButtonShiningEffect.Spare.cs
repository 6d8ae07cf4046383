using Engine;

namespace Game;

/// <summary>For a button that gets another picture.</summary>
public sealed partial class QVPfUIButtonShiningEffect
{
    public void SetSourceImageSprite(Sprite? sprite) => Object.Get<Image>()?.Sprite = sprite;

    /// <summary>The next streak begins at once.</summary>
    public void Reset() => _begun = Time.Seconds;
}
