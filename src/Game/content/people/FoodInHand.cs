using Engine;

namespace Game;

/// <summary>Shows a bite or a cup in the hand of whoever is eating or drinking.</summary>
sealed class FoodInHand : Component
{
    Animator? animator;

    public SceneObject? Food { get; set; }
    /// <summary>The movement of the upper body that needs it.</summary>
    public int Value { get; set; }

    protected override void OnCreate() => animator = Object.Get<Animator>();

    protected override void OnLateFrame()
    {
        if (Food is not null && animator is not null) Food.SetActive(animator.GetInteger("AnimUpperValue") == Value);
    }
}
