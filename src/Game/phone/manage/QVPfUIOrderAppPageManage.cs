namespace Game;

/// <summary>Recipes, prices and the size of the store.</summary>
public sealed class QVPfUIOrderAppPageManage : QVPfUIOrderAppPageBase;
