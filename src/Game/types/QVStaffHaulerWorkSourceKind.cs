namespace Game;

/// <summary>Where a hauler collects goods.</summary>
public enum QVStaffHaulerWorkSourceKind { None = 0, FarmFieldProduce = 1, FarmFieldBasket = 2, FishingBasket = 3 }
