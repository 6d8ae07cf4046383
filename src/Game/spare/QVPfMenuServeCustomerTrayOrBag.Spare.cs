using Engine;

namespace Game;

public abstract partial class QVPfMenuServeCustomerTrayOrBag
{
    MeshRenderer? _RendererTray => field ??= Object.GetBelow<MeshRenderer>(inactive: true);

    /// <summary>Without it the dishes seem to lie on the table itself. Whoever hides it shows it again.</summary>
    public void ShowTrayRenderer(bool show) => _RendererTray?.Enabled = show;
}
