using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Hands out copies of templates and takes them back for the next time. Free objects sleep below the pool, which
/// survives scene loads; one in use belongs to the parent it was handed out under.
/// </summary>
public sealed partial class ObjectPoolManager : Component, IGameManager
{
    // The front is the object that was returned longest ago.
    readonly Dictionary<QVObjectPoolItemType, Queue<QVObjectPoolItemBase>> _objects = [];
    readonly HashSet<QVObjectPoolItemBase> _objectsValidator = [];

    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    /// <summary>A free object of the key, else a new one; none when its template is missing or lacks the component.</summary>
    public T? PopupObject<T>(QVObjectPoolItemType type, SceneObject? parent) where T : class
    {
        while (_objects.TryGetValue(type, out var free) && free.TryDequeue(out var item))
        {
            _objectsValidator.Remove(item);
            // Its scene may have taken it along while it waited.
            if (!item.IsAlive()) continue;
            item.SetObjectActive(true);
            _Hang(item, parent);
            _PutAtStart(item, parent);
            item.InitializeObjectPool();
            return item.Object.Get<T>();
        }
        return _CreateForPool<T>(type, parent);
    }

    T? _CreateForPool<T>(QVObjectPoolItemType type, SceneObject? parent) where T : class
    {
        if (PrefabCreator.CreatePrefab<QVObjectPoolItemBase>(_PathOf(type), parent) is not { } item) return null;
        item._objectItemType = type;
        item.InitializeObjectPool();
        _PutAtStart(item, parent);
        var found = item.Object.Get<T>();
        if (found is null) item.Object.Destroy();
        return found;
    }

    static void _PutAtStart(QVObjectPoolItemBase item, SceneObject? parent)
    {
        if (item.Object.Rectangle is { } element && parent?.Get<Layout>() is not null) element.Offset = default;
        else item.Position = Vector3.Zero;
    }

    /// <summary>It keeps its own size and turn, as a new one has them: who had it or takes it may be shrinking or tilted, and the window may have changed.</summary>
    static void _Hang(QVObjectPoolItemBase item, SceneObject? parent)
    {
        var (size, turn) = (item.LocalScale, item.LocalRotation);
        item.SetObjectParent(parent);
        (item.LocalScale, item.LocalRotation) = (size, turn);
    }

    /// <summary>Takes an object back; a second return of the same one does nothing.</summary>
    public void ReturnObject(QVObjectPoolItemBase? o)
    {
        if (!o.IsAlive() || !_objectsValidator.Add(o)) return;
        o.CleanupObjectPool();
        o.SetObjectActive(false);
        _Hang(o, Object);
        o.Position = Vector3.Zero;
        if (!_objects.TryGetValue(o._objectItemType, out var free)) _objects[o._objectItemType] = free = new();
        free.Enqueue(o);
    }

    /// <summary>A new object that the pool does not know; no hook of the pool runs.</summary>
    public T? CreateObject<T>(QVObjectPoolItemType type, SceneObject? parent) where T : class =>
        PrefabCreator.CreatePrefab<T>(_PathOf(type), parent);

    /// <summary>Registers what a template consists of under the path of its key.</summary>
    public static void RegisterTemplate(QVObjectPoolItemType type, Action<SceneObject> build) => Templates.Register(_PathOf(type), root =>
    {
        build(root);
        if (root.Get<QVObjectPoolItemBase>() is { } item) item._objectItemType = type;
    });

    public static string _PathOf(QVObjectPoolItemType type)
    {
        string folder = type switch
        {
            >= QVObjectPoolItemType.ElementBegin and <= QVObjectPoolItemType.ElementEnd => "Element/",
            >= QVObjectPoolItemType.EffectBegin and <= QVObjectPoolItemType.EffectEnd => "Effect/",
            >= QVObjectPoolItemType.UIBegin and <= QVObjectPoolItemType.UIEnd => "UI/",
            >= QVObjectPoolItemType.TutorialBegin and <= QVObjectPoolItemType.TutorialEnd => "Tutorial/",
            _ => "",
        };
        return $"Prefabs/{folder}{type}";
    }
}
