/*
 * Shows a star as lit or unlit by switching between two images; it is unlit from its creation.
 */
using Engine;

namespace Game;

public sealed class QVPfUIAchievementsItemStarCount : BehaviourProperty
{
    public Image? _starOn, _starOff;

    protected override void OnCreate() => SetStarOn(false);

    public void SetStarOn(bool isOn)
    {
        _starOn?.Object.SetActive(isOn);
        _starOff?.Object.SetActive(!isOn);
    }
}
