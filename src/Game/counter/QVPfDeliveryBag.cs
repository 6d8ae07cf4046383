namespace Game;

/// <summary>Stands for a whole order that is taken away.</summary>
public sealed class QVPfDeliveryBag : QVPfMenuServeCustomerTrayOrBag;
