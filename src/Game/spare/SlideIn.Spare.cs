using Engine;

namespace Game;

public sealed partial class SlideIn
{
    /// <summary>For panels at the left edge that are there from the start.</summary>
    public static void FromLeft(SceneObject panel, bool bShow, bool withEffect)
    {
        var slide = panel.Get<SlideIn>() ?? panel.Add<SlideIn>(it => (it._away, it._comes, it._goes, it.IsShown) = (new(-512, 0), Ease.OutBack, Ease.InBack, !bShow));
        slide.Show(bShow, withEffect);
    }
}
