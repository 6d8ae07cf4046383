namespace Game;

/// <summary>Uses a special item of a level, or buys one. Until it is open it names the level that opens it.</summary>
public sealed class QVPfUIItemButton : BehaviourProperty
{
    public DescriptorElement.QVSpecialItemType _specialItemType = DescriptorElement.QVSpecialItemType.MoveVehicleByCrane;
    public QVPfUISimpleButton? _btnNormal, _btnLocked;
    public QVPfUIItemButtonCount? _counter;
    public QVPfUIItemButtonPrice? _price;

    public DescriptorElement.QVSpecialItemType SpecialItemType => _specialItemType;
    public Action<QVPfUIItemButton>? OnButtonClicked { get; set; }

    protected override void OnCreate() => _btnNormal?.OnButtonClicked = _ => OnButtonClicked?.Invoke(this);

    protected override void OnFirstFrame()
    {
        _price?.Price = AfxNumberBalancing.PriceOf(_specialItemType);
        _btnLocked?.MainTitle = AfxGlobal.LevelNumberToShortLevelText(AfxNumberBalancing.UnlockLevelIndexOf(_specialItemType) + 1);
    }

    protected override void OnEnable() => RefreshButtonStatus();

    /// <summary>Who has none left sees what one costs.</summary>
    public void RefreshButtonStatus()
    {
        bool isUnlocked = Saves.BoosterStatus.IsSpecialItemUnlocked(_specialItemType);
        int count = Saves.BoosterStatus.GetSpecialItemCount(_specialItemType);
        _btnNormal?.ShowObject(isUnlocked);
        _btnLocked?.ShowObject(!isUnlocked);
        _counter?.Count = count;
        _counter?.ShowObject(isUnlocked && count > 0);
        _price?.ShowObject(isUnlocked && count <= 0);
    }
}
