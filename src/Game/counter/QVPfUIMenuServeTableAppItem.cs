using System.Numerics;
using Engine;

namespace Game;

/// <summary>The ticket of one order.</summary>
public sealed class QVPfUIMenuServeTableAppItem : QVObjectPoolItemBase
{
    public SceneObject? _pivot, _posCenter;
    public Label? _textOrderID;
    public QVPfUISimpleButton? _btnServe;

    public ulong OrderID { get; private set; }
    public bool HasAllMenu => false;
    public Action<QVPfUIMenuServeTableAppItem>? OnButtonServeMenu { get; set; }
    public Action<QVPfUIMenuServeTableAppItem>? OnButtonServeMenuDisabled { get; set; }

    /// <summary>How many of each dish.</summary>
    public void SetOrderedMenuType(ulong orderID, Dictionary<QVMenuType.QVType, int> menus) => OrderID = orderID;
    public Dictionary<QVMenuType.QVType, int> GetOrderedMenu() => [];
    public void EnableButton(bool enable) => _btnServe?.SetEnabled(enable);
    public void SetVisibleClickable(bool clickable, bool withEffect) { }
    public void ShowItem(bool bShow) => _pivot?.SetActive(bShow);
    public void RefreshMenuCompleteStatus() { }
    public SceneObject GetCenterPoint() => _posCenter ?? Object;
    public Vector3 GetCenterPosition() => GetCenterPoint().Rectangle?.Centre ?? Vector3.Zero;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
