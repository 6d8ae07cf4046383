/*
 * Slides the panel in or out at the left; needs its pivot.
 */
namespace Game;

public sealed partial class QVPfUIDayAndTime
{
    public void ShowPanel(bool bShow, bool withEffect) => SlideIn.FromLeft(_pivot!, bShow, withEffect);
}
