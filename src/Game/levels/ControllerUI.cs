/*
 * Switches between the four full screens of the play scene and lowers or lifts a curtain over it.
 * SetUIMode and GetCurrentUIMode translate between UIMode and the plain mode numbers of the base
 * class, which gets the object behind a number from _ObjectOfMode. SetController hands the game
 * controller to the screens; until then their buttons reach no controller.
 */
using Engine;

namespace Game;

/// <summary>Which of the play scene's full screens is shown.</summary>
public sealed partial class ControllerUI : ControllerUIBase
{
    public enum UIMode { None = 0, Main = 1, Playing = 2, PlayResultSuccess = 3, PlayResultFail = 4 }

    public QVPfUIMenuMain? _menuMain;
    public QVPfUIMenuPlaying? _menuPlaying;
    public QVPfUIMenuPlayResultSuccess? _menuPlayResultSuccess;
    public QVPfUIMenuPlayResultFail? _menuPlayResultFail;

    /// <summary>Hides the scene until there is something to see.</summary>
    public SceneObject? _curtain;

    public QVPfUIMenuPlaying? MenuPlaying => _menuPlaying;
    public QVPfUIMenuPlayResultSuccess? MenuPlayResultSuccess => _menuPlayResultSuccess;
    public QVPfUIMenuPlayResultFail? MenuPlayResultFail => _menuPlayResultFail;

    protected override void OnCreate()
    {
        // With any screen unassigned nothing is touched, and the screens keep the active state
        // they were built with.
        if (_menuMain is null || _menuPlaying is null || _menuPlayResultSuccess is null || _menuPlayResultFail is null) return;
        _Show(_menuMain.Object);
        _menuPlaying.Object.SetActive(false);
        _menuPlayResultSuccess.Object.SetActive(false);
        _menuPlayResultFail.Object.SetActive(false);
    }

    public void OpenCurtain()
    {
        _curtain?.SetActive(false);
        // When it closes, the world fades away behind it.
        _curtain?.Get<Canvas>()?.HidesWorld = false;
    }

    public IEnumerator<Wait> CloseCurtain()
    {
        const float Closing = 0.4f;
        _curtain?.SetActive(true);
        // Fade and wait share one constant, so a caller waiting for this routine goes on when the
        // 0.4 fade has had its time.
        _curtain?.GetBelow<Image>()?.CoverTo(1, Closing).From(0).Unscaled();
        yield return Wait.Seconds(Closing);
    }

    /// <summary>
    /// A negative number from the base, such as -1, becomes 0 and so None; the bare cast would give
    /// a value outside the enum.
    /// </summary>
    public new UIMode GetCurrentUIMode() => (UIMode)Math.Max(base.GetCurrentUIMode(), 0);

    /// <summary>None hides everything; the mode is then still the one before.</summary>
    public void SetUIMode(UIMode mode) => SetUIMode(mode == UIMode.None ? -1 : (int)mode);

    protected override SceneObject? _ObjectOfMode(int mode) => (UIMode)mode switch
    {
        UIMode.Main => _menuMain?.Object,
        UIMode.Playing => _menuPlaying?.Object,
        UIMode.PlayResultSuccess => _menuPlayResultSuccess?.Object,
        UIMode.PlayResultFail => _menuPlayResultFail?.Object,
        _ => null,
    };

    public void SetController(ControllerGame c)
    {
        _menuMain?._controller = c;
        _menuPlayResultSuccess?._controller = c;
        _menuPlayResultFail?._controller = c;
        _menuPlaying?.SetController(c);
    }
}
