using Engine;

namespace Game;

/// <summary>Shows in somebody's hand what a movement is about: the bite of who eats, the dish of who serves.</summary>
sealed class FoodInHand : Component
{
    Animator? animator;

    public SceneObject? Food { get; set; }
    /// <summary>The movement that needs it, by the number that is set for it.</summary>
    public int Value { get; set; }
    public string Movement { get; set; } = "AnimUpperValue";

    protected override void OnCreate() => animator = Object.Get<Animator>();

    protected override void OnLateFrame()
    {
        if (Food is not null && animator is not null) Food.SetActive(animator.GetInteger(Movement) == Value);
    }
}
