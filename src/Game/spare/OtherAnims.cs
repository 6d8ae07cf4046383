using Engine;

namespace Game;

/// <summary>Somebody who orders from his car.</summary>
public sealed class QVAnimCustomerCarDriver : Component
{
    public void AnimDriveIdle() => _Play(11);
    public void AnimDriveWaitInLine() => _Play(12);
    public void AnimDrivePassOver() => _Play(13);

    void _Play(int value) => Object.Get<Animator>()?.SetInteger("AnimValue", value);
}

/// <summary>Somebody who brings and takes things.</summary>
public class QVAnimDeliveryMan : Component
{
    public void AnimIdleNormal() => _Play(1);
    public void AnimWalk() => _Play(2);
    public void AnimPickup() => _Play(11);

    void _Play(int value) => Object.Get<Animator>()?.SetInteger("AnimValue", value);
}

/// <summary>Somebody who carries an advertisement about.</summary>
public sealed class QVAnimNPCAD : QVAnimDeliveryMan;
