using Engine;

namespace Game;

public sealed partial class Managers
{
    /// <summary>Joins the others on their object when somebody first asks for a colour.</summary>
    public ColorManager Colors => Object.Get<ColorManager>() ?? Object.Add<ColorManager>(static colors => colors.Initialize());

    public static void SetAllImagesToGrayScale(SceneObject? parent, bool includeParent) => _SetAllImages(parent, includeParent, isGrey: true);
    public static void SetAllImagesToDefault(SceneObject? parent, bool includeParent) => _SetAllImages(parent, includeParent, isGrey: false);

    static void _SetAllImages(SceneObject? parent, bool includeParent, bool isGrey)
    {
        if (parent is null) return;
        foreach (var image in parent.GetAllBelow<Image>(inactive: true))
            if (includeParent || image.Object != parent) image.IsGrey = isGrey;
    }

    public void ShowMessageNotEnough(string str) => _ShowBanner(str);
    public void UtilShowInformMessage_FishingZoneLocked(int unlockLevel) => _ShowFilled(QVLocaleHandler.FishingZoneLocked, unlockLevel);

    /// <summary>For rays that may hit anything.</summary>
    public const int LayerMaskAll = Physics.AllLayers;

    /// <summary>After so many scaled seconds, also across a scene load; at once when there is nothing to wait for.</summary>
    public void InvokeDelayFunction(float delay, Action? func)
    {
        if (delay <= 0) func?.Invoke();
        else StartRoutine(_DelayInvokeDelayFunction(delay, func));
    }

    static IEnumerator<Wait> _DelayInvokeDelayFunction(float delay, Action? func)
    {
        yield return Wait.Seconds(delay);
        func?.Invoke();
    }

    public void NextFrame(Action? onComplete) => StartRoutine(_NextFrame(onComplete));

    static IEnumerator<Wait> _NextFrame(Action? onComplete)
    {
        yield return Wait.Frame;
        onComplete?.Invoke();
    }
}
