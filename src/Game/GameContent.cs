using Engine;

namespace Game;

/// <summary>Everything that the game brings: its scenes and templates by name.</summary>
public static class GameContent
{
    public const string FirstScene = "scene_splash";

    public static void Register()
    {
        Scenes.Register(FirstScene, static () => Managers.Build());
        Scenes.Register(ShapeGallery.Scene, ShapeGallery.Build);
    }
}
