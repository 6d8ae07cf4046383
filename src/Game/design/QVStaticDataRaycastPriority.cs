namespace Game;

/// <summary>What the aim prefers when several things lie behind one another.</summary>
public sealed class QVStaticDataRaycastPriority : QVStaticDataBase
{
    const int _baseHighPriority = 1000, _baseUndefinedPriority = 10000, _baseLowPriority = 100000;

    // The lower the number, the more it is preferred.
    readonly Dictionary<QVInteractableType.QVKind, int> _priorityCache = [];

    public bool _setAllContainerBoxHighest { get; set; } = true;
    /// <summary>Before every kind that is not listed, the first one before all.</summary>
    public List<QVInteractableType.QVKind> _priorityHighOrders { get; set; } = [];
    /// <summary>After every kind that is not listed.</summary>
    public List<QVInteractableType.QVKind> _priorityLowOrders { get; set; } = [];

    public override void InitializeData()
    {
        _priorityCache.Clear();
        if (_setAllContainerBoxHighest) _priorityCache[QVInteractableType.QVKind.ContainerBox] = 1;
        Number(_priorityLowOrders, _baseLowPriority);
        Number(_priorityHighOrders, _baseHighPriority);

        void Number(List<QVInteractableType.QVKind> kinds, int from)
        {
            foreach (var kind in kinds)
                if (kind != QVInteractableType.QVKind.None) _priorityCache[kind] = from++;
        }
    }

    int _PriorityOf(QVInteractableType.QVType type) => type == 0 ? 0 : _priorityCache.GetValueOrDefault(QVInteractableType.KindOf(type), _baseUndefinedPriority);

    /// <summary>1 when the first is preferred, -1 when the second is.</summary>
    public int ComparePriority(QVInteractableType.QVType type1, QVInteractableType.QVType type2) => _PriorityOf(type2).CompareTo(_PriorityOf(type1));
}
