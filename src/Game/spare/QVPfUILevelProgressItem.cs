/*
 * Shows a stage by switching between two images, with an icon that is shown or hidden apart from
 * them. The status is not stored; it lives only in which image is active.
 */
using Engine;

namespace Game;

/// <summary>One stage: done, or still to come.</summary>
public sealed class QVPfUILevelProgressItem : BehaviourProperty
{
    public Image? _imageProgressButtonNormal, _imageProgressButtonDisable, _imageIcon;

    public void SetStatusPassed() => _Show(isPassed: true);
    public void SetStatusNotPassed() => _Show(isPassed: false);

    void _Show(bool isPassed)
    {
        _imageProgressButtonNormal?.Object.SetActive(isPassed);
        _imageProgressButtonDisable?.Object.SetActive(!isPassed);
    }

    public void ShowIcon(bool show) => _imageIcon?.Object.SetActive(show);
    public void SetIcon(Sprite? sprite) => _imageIcon?.Sprite = sprite;
}
