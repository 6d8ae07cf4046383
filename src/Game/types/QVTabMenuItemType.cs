namespace Game;

/// <summary>The pages of the phone app: the hundreds are its main tabs, the rest their sub-tabs.</summary>
public enum QVTabMenuItemType
{
    None = 0, OrderAppMain = 1, Play_Store = 100, Play_Store_FarmSource = 101, Play_Store_Furniture = 102, Play_Store_Decorator = 103,
    Play_Manage = 200, Play_Manage_License = 201, Play_Manage_MenuPrice = 202, Play_Manage_StoreExpansion = 204,
    Play_Staff = 300, Play_Staff_Staff = 301, Play_Staff_WorkSpeed = 302, Play_Bank = 500, Play_Bank_Bank = 501,
}

static class TabPages
{
    /// <summary>The main tab behind which a page lies.</summary>
    public static QVTabMenuItemType MainPage(this QVTabMenuItemType page) => (QVTabMenuItemType)((int)page / 100 * 100);
}
