using Engine;

namespace Game;

/// <summary>Shows a greeting card from the neighbourhood for a few seconds. Who watches it to its end has earned the gift.</summary>
public class Spots : Component
{
    public enum Kind { Rewarded, Interstitial }

    /// <summary>What the next one pays; set before it is asked for.</summary>
    public QVRewardElement.QVRewardADType Gift { get; set; } = QVRewardElement.QVRewardADType.None;

    public Action<Kind>? Shown { get; set; }
    public Action<Kind>? Earned { get; set; }
    public Action<Kind>? Closed { get; set; }

    public virtual bool IsReady(Kind kind) => false;
    public virtual void Show(Kind kind) { }
}
