using Engine;

namespace Game;

/// <summary>
/// The registry through which everything reaches the framework's services. They sit beside it on one object that
/// survives all scene loads.
/// </summary>
public sealed partial class Managers : Component
{
    static Managers? _instance;

    static Managers() => Run.OnEnd(() => _instance = null);

    public LevelManager Level { get; private set; } = null!;
    public LevelDataAssetManager LevelDataAsset { get; private set; } = null!;
    public ArchiveManager Archive { get; private set; } = null!;
    public MaterialManager Materials { get; private set; } = null!;
    public SpriteManager Sprites { get; private set; } = null!;
    public PrefabManager Prefabs { get; private set; } = null!;
    public AnimationCurveManager AnimCurves { get; private set; } = null!;
    public ADManagerBase AD { get; private set; } = null!;
    public AudioManager Audio { get; private set; } = null!;
    public HapticManager Haptic { get; private set; } = null!;
    public ObjectPoolManager ObjectPool { get; private set; } = null!;

    /// <summary>The object that carries them all. The first scene brings it.</summary>
    public static SceneObject Build() => SceneObject.Build("Managers", null, static root =>
    {
        root.Add<Managers>();
        root.Add<LevelManager>();
        root.Add<LevelDataAssetManager>();
        root.Add<ArchiveManager>();
        root.Add<MaterialManager>();
        root.Add<SpriteManager>();
        root.Add<PrefabManager>();
        root.Add<AnimationCurveManager>();
        root.Add<ADManagerVTL>();
        root.Add<AudioManager>();
        root.Add<HapticManager>();
        root.Add<ObjectPoolManager>();
        new SceneObject("_soundSouceObject", root);
    });

    /// <summary>None while no scene with the registry has been loaded.</summary>
    public static Managers? Instance => HasInstance() ? _instance : null;

    /// <summary>May be asked before the registry's own creation: it is then registered and started at once.</summary>
    public static bool HasInstance()
    {
        if (_instance is null && Scenes.Find<Managers>() is { } found) found._Register();
        return _instance is not null;
    }

    protected override void OnCreate()
    {
        if (_instance is null) _Register();
        else if (_instance != this) Object.Destroy();
    }

    void _Register()
    {
        _instance = this;
        _Initialize();
    }

    void _Initialize()
    {
        Level = Object.Get<LevelManager>()!;
        LevelDataAsset = Object.Get<LevelDataAssetManager>()!;
        Archive = Object.Get<ArchiveManager>()!;
        Materials = Object.Get<MaterialManager>()!;
        Sprites = Object.Get<SpriteManager>()!;
        Prefabs = Object.Get<PrefabManager>()!;
        AnimCurves = Object.Get<AnimationCurveManager>()!;
        AD = Object.Get<ADManagerBase>()!;
        Audio = Object.Get<AudioManager>()!;
        Haptic = Object.Get<HapticManager>()!;
        ObjectPool = Object.Get<ObjectPoolManager>()!;
        Object.Keep();
        Level.InitializeFileName(LevelManager.QVVirtualLevelType.MainPlay, new(
            Define.FileNameArchiveVirtualLevelOrder, Define.FileNameArchiveVirtualLevelStatus,
            Define.LevelFileFolderName, Define.LevelBonusFolderName, Define.LevelFileFileName));

        // The order matters: the sounds ask the saved options whether they may play.
        foreach (var manager in (ReadOnlySpan<IGameManager>)[Level, LevelDataAsset, Archive, Materials, Sprites, Prefabs, AnimCurves, AD, Audio, Haptic, ObjectPool])
        {
            // One that fails must not cost the player the others.
            try { manager.Initialize(); }
            catch (Exception error) { Log.Caught(error, manager.GetType().Name); }
        }
    }
}
