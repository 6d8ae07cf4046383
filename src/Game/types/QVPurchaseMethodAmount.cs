namespace Game;

/// <summary>A total that is paid in one way.</summary>
public readonly record struct QVPurchaseMethodAmount(QVPurchaseMethodType.QVType PurchaseMethodType, float Amount);
