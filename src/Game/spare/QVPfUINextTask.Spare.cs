/*
 * Gives the panel's centre object and slides the panel from the left.
 */
using Engine;

namespace Game;

public sealed partial class QVPfUINextTask
{
    public SceneObject GetCenterPoint() => _pivot ?? Object;
    public void ShowPanel(bool bShow, bool withEffect) => SlideIn.FromLeft(_pivot!, bShow, withEffect);
}
