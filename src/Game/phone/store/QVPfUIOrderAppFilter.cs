/*
 * Unfolds a column of filters at a given point and reports the one that is pressed. A choice
 * doesn't close it: the owner marks it with UpdateCheck or calls HideDialogBox. Closing folds the
 * column up and then runs _Exit, which calls the exit callback and gives the popup up.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lets the player choose which goods a list shows. It folds out of its button.</summary>
public sealed class QVPfUIOrderAppFilter : QVObjectPoolItemBase
{
    const float _duration = 0.25f;

    /// <summary>The popup, and what unfolds in it.</summary>
    public SceneObject? _pivot, _rootScale;
    /// <summary>Everything beside it closes it.</summary>
    public QVPfUISimpleButton? _btnEmptyExit;
    /// <summary>
    /// Rows made beforehand and used again. There must be at least as many as the filters passed
    /// in.
    /// </summary>
    public QVPfUIOrderAppFilterItem[] _items = [];
    public float _itemHeight = 34, _framePadding = 16;

    Action<QVPfUIOrderAppFilter>? _onExit;
    /// <summary>
    /// Keeps a second press during the folding from starting it again and running _Exit twice.
    /// </summary>
    bool _isClosing;

    public Action<QVOrderAppFilterType.QVType>? OnButtonOrderAppFilterItemClicked { get; set; }

    protected override void OnCreate()
    {
        _btnEmptyExit!.OnButtonClicked = _ => _Close();
        foreach (var item in _items) item.OnFilterButtonClicked = chosen => OnButtonOrderAppFilterItemClicked?.Invoke(chosen.FilterType);
    }

    /// <summary>Without filters it closes at once.</summary>
    public void ShowDialogBox(Vector3 posAt, List<QVOrderAppFilterType.QVType> filters, Action<QVPfUIOrderAppFilter>? onExit)
    {
        (_onExit, _isClosing) = (onExit, false);
        if (filters.Count == 0)
        {
            _Exit();
            return;
        }
        for (int i = 0; i < _items.Length; i++)
        {
            _items[i].Object.SetActive(i < filters.Count);
            if (i < filters.Count) _items[i].SetFilterType(filters[i]);
        }
        var area = _rootScale!.Rectangle!;
        // The frame fits the rows in use: with the default sizes, 5 filters give 16 + 34 * 5 =
        // 186.
        area.SizeDelta = area.SizeDelta with { Y = _framePadding + _itemHeight * filters.Count };
        _pivot!.Position = posAt;
        // Grows from no height at full width. Unscaled time lets it move while the game's time
        // stands still.
        _rootScale.ScaleTo(1, _duration).From(new Vector3(1, 0, 1)).With(Ease.OutBack).Unscaled();
    }

    public void HideDialogBox(Action<QVPfUIOrderAppFilter>? onExit)
    {
        // Replaces the callback given at the opening. If it is already folding, the new one is
        // called at the end.
        _onExit = onExit;
        _Close();
    }

    void _Close()
    {
        if (_isClosing) return;
        _isClosing = true;
        // An unfolding still under way would pull the scale the other way.
        Tweens.StopOf(_rootScale!);
        _rootScale!.ScaleTo(new Vector3(1, 0, 1), _duration).Unscaled().Then(_Exit);
    }

    void _Exit()
    {
        _onExit?.Invoke(this);
        DestroySelf();
    }

    public void UpdateCheck(QVOrderAppFilterType.QVType filterType)
    {
        foreach (var item in _items) item.SetChecked(item.FilterType == filterType);
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        // A folding still under way would call _Exit on an object already back in the pool.
        Tweens.StopOf(_rootScale!);
        _onExit = null;
    }
}
