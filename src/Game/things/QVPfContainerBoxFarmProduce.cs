namespace Game;

/// <summary>The crate for what is harvested. It has no lid.</summary>
public sealed class QVPfContainerBoxFarmProduce : QVPfContainerBoxBase
{
    public override bool HasCover() => false;
    public override bool IsBoxOpened() => true;
    public override void OpenBox(bool withAnimation) { }
    public override void CloseBox(bool withAnimation) { }
}
