/*
 * Checks the Animator on a body with two joints, using clips that hold a joint at a fixed height,
 * so that a joint's Y shows which clips play and how far they are mixed. The constructor builds a
 * machine with a base layer and an upper layer; the tests set its parameters, let frames pass and
 * read the joints or the state's name. The last test builds its own machine and drives mesh shapes
 * instead of joints.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class AnimatorTests : RunTest
{
    /// <summary>
    /// Two such frames make up the fade of 0.25 s, four the length of the clip Pay.
    /// </summary>
    const float Eighth = 0.125f;

    readonly SceneObject body = new("body");
    readonly SceneObject arm, leg;
    readonly Animator animator;

    // Each clip holds the arm and the leg at its own height, so that a pose tells what plays.
    static AnimationClip Height(string name, float height, float seconds = 1, bool loops = true) =>
        new(name, seconds, loops, (pose, _) => { pose.Move(0, 0, height); pose.Move(1, 0, height); });

    public AnimatorTests()
    {
        (arm, leg) = (new SceneObject("arm", body), new SceneObject("leg", body));
        var machine = new AnimationMachine();
        machine.AddLayer()
            .Play(Height("Idle", 0), fade: 0.25f).When("AnimValue", 1)
            .Play(Height("Walk", 4), fade: 0.25f).When("AnimValue", 2)
            .Play(Height("Pay", 8, 0.5f, loops: false), fade: 0).On("TriggerPay")
            .Blend("Run", "Speed", (0, Height("Stand", 0)), (1, Height("Run", 2))).When("AnimValue", 3);
        // The weights follow the joints: the arm obeys this layer fully, the leg not at all. A
        // null clip leaves the arm to the layer below.
        machine.AddLayer([1, 0])
            .Play(null, fade: 0).When("AnimUpperValue", 0)
            .Play(Height("Hold", 10), fade: 0).When("AnimUpperValue", 1);
        // The body is off while the animator is added, so that joints and machine are set before
        // it starts.
        body.SetActive(false);
        animator = body.Add<Animator>();
        (animator.Joints, animator.Machine) = ([arm, leg], machine);
        body.SetActive(true);
    }

    [Fact]
    public void Loops_last_until_a_number_changes_and_one_shots_return_to_idle()
    {
        animator.SetInteger("AnimValue", 2);
        Frames(1, Eighth);
        // One frame is half of the fade from Idle at 0 to Walk at 4, hence 2.
        Assert.Equal(2, leg.LocalPosition.Y, 3);
        Frames(3, Eighth);
        Assert.Equal(4, leg.LocalPosition.Y, 3);

        // No state asks for 0, so the number calls for no loop while the trigger starts Pay.
        animator.SetInteger("AnimValue", 0);
        animator.SetTrigger("TriggerPay");
        Frames(1, Eighth);
        Assert.Equal("Pay", animator.StateOf());
        Assert.Equal(8, leg.LocalPosition.Y, 3);
        // With the frame before, 0.625 s have passed, more than the 0.5 s of Pay.
        Frames(4, Eighth);
        Assert.Equal("Idle", animator.StateOf());
        // Setting the same number again must not start anything, even over 1.125 s.
        animator.SetInteger("AnimValue", 0);
        Frames(9, Eighth);
        Assert.Equal("Idle", animator.StateOf());
        Assert.Equal(0.5f, animator.SecondsOf("Pay"));
    }

    [Fact]
    public void The_upper_layer_moves_only_its_joints()
    {
        animator.SetInteger("AnimValue", 2);
        animator.SetInteger("AnimUpperValue", 1);
        Frames(4, Eighth);
        Assert.Equal((10, 4), (arm.LocalPosition.Y, leg.LocalPosition.Y));
        animator.SetInteger("AnimUpperValue", 0);
        Frames(1, Eighth);
        Assert.Equal(4, arm.LocalPosition.Y, 3);
    }

    [Fact]
    public void Clips_mix_by_a_number_and_a_switched_off_body_starts_afresh()
    {
        animator.SetInteger("AnimValue", 3);
        animator.SetFloat("Speed", 0.25f);
        Frames(4, Eighth);
        // A quarter of the way from Stand at 0 to Run at 2.
        Assert.Equal(0.5f, leg.LocalPosition.Y, 3);
        body.SetActive(false);
        body.SetActive(true);
        Frames(1, Eighth);
        Assert.Equal("Idle", animator.StateOf());
        // Switching off clears the parameters as well as the state.
        Assert.Equal(0, animator.GetFloat("Speed"));
    }

    [Fact]
    public void Clips_drive_the_shapes_of_a_body_and_leave_the_others_to_the_game()
    {
        var mesh = new MeshBuilder("Hen").Ball(0, 0, 0, 1, 1, 1).Build();
        mesh.Shapes.Add(new("Age", [], []));
        mesh.Shapes.Add(new("Beak", [], []));
        var hen = new SceneObject("Hen");
        hen.SetActive(false);
        var shaped = hen.Add<MeshRenderer>(renderer => renderer.Mesh = mesh);
        var machine = new AnimationMachine();
        // The clip writes shape 1 only: after two frames of 0.25 s it stands at 100 * 0.5 = 50,
        // while shape 0 keeps the 60 set by hand.
        machine.AddLayer().Play(new("Peck", 1, true, static (pose, time) => pose.Shapes[1] = 100 * time), fade: 0);
        hen.Add<Animator>(animator => (animator.Shaped, animator.Machine) = (shaped, machine));
        hen.SetActive(true);
        shaped.SetWeight(0, 60);

        Frames(2, 0.25f);

        Assert.Equal((60, 50), (shaped.WeightOf(0), shaped.WeightOf(1)));
    }
}
