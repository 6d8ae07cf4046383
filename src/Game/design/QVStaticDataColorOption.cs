using Engine;

namespace Game;

/// <summary>The outline round what is aimed at.</summary>
public sealed class QVStaticDataColorOption : QVStaticDataBase
{
    /// <summary>Against what lies before it: always seen, only where the thing is seen, only where it is hidden.</summary>
    public enum Mode { OutlineAll = 0, OutlineVisible = 1, OutlineHidden = 2, OutlineAndSilhouette = 3, SilhouetteOnly = 4 }

    // Comparisons of depth, as the materials number them.
    const int NearerOrSame = 4, Farther = 5, Always = 8;

    public bool OutlineInteractableColorOverride { get; set; } = true;
    public Colour OutlineInteractableColor { get; set; } = new(0, 1, 0);
    public float OutlineWidth { get; set; } = 3.5f;
    public Mode QuickOutlineMode { get; set; } = Mode.OutlineAll;

    /// <summary>Shared by all outlines, so that they change together.</summary>
    public Material QuickOutlineMaskMaterial { get; } = new("OutlineMask", MaterialKind.OutlineMask);
    public Material QuickOutlineFillMaterial { get; } = new("OutlineFill", MaterialKind.OutlineFill);

    public override void InitializeData()
    {
        if (OutlineInteractableColorOverride) QuickOutlineFillMaterial.Colours["_OutlineColor"] = OutlineInteractableColor;
        (int Mask, int Fill, float Width)? look = QuickOutlineMode switch
        {
            Mode.OutlineAll => (Always, Always, OutlineWidth),
            Mode.OutlineVisible => (Always, NearerOrSame, OutlineWidth),
            Mode.OutlineHidden => (Always, Farther, OutlineWidth),
            Mode.OutlineAndSilhouette => (NearerOrSame, Always, OutlineWidth),
            Mode.SilhouetteOnly => (NearerOrSame, Farther, 0),
            _ => null,
        };
        if (look is not { } set) return;
        QuickOutlineMaskMaterial.Numbers["_ZTest"] = set.Mask;
        QuickOutlineFillMaterial.Numbers["_ZTest"] = set.Fill;
        QuickOutlineFillMaterial.Numbers["_OutlineWidth"] = set.Width;
    }
}
