/*
 * Sets up what a lone scene lacks, then brings in the player one step later. Build makes the
 * services, camera, event system and two message screens, and leaves an object "Start" whose pose
 * holds the wanted place and heading. In its first frame that object takes the player from the
 * pool, hands it its own pose and ties it to the main camera.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Puts the player into a scene that is opened by itself, with all that the game would have brought along.</summary>
sealed class PlayerStart : Component
{
    public static void Build(Vector3 place, float heading)
    {
        SceneStart.BuildServices();
        // The touch handler may exist already, so a second one is not made.
        if (!QVPfGlobalTouchHandler.HasInstance()) new SceneObject("Touches").Add<QVPfGlobalTouchHandler>();
        PlayerTemplate.AddCommands();
        var camera = new SceneObject("Camera");
        camera.Add<Camera>();
        camera.Add<CameraBrain>();
        camera.Add<SoundListener>();
        camera.Add<ControllerCameraManager>();
        PlayerTemplate.Hand(camera);
        new SceneObject("Events").Add<EventSystem>();
        SceneObject.Build("_whatToDo", null, Screens.WhatToDo);
        SceneObject.Build("_paymentErrorMessage", null, Screens.PaymentErrorMessage);
        new SceneObject("Start") { Position = place, LocalEuler = new(0, heading, 0) }.Add<PlayerStart>();
    }

    // By now the ground is solid.
    protected override void OnFirstFrame()
    {
        var player = Pool.CreatePlayerCharacter<QVPfCharacterPlayer>(DescriptorElement.QVCharacterType.PlayerCharacter1, null)!;
        player.SetPosition(Object.Position);
        player.SetHorizontalRotateAngle(Object.Euler.Y);
        if (Camera.Main?.Object is { } camera)
        {
            player.CameraManager = camera.Get<ControllerCameraManager>();
            player.CameraManager?.ActivateNewCamera(player.GetCharacterCamera());
            // The tool box is searched for among inactive objects too, so it is found even while
            // it is switched off.
            player.SetParentHand(camera.Find("_parentHand"), camera.GetBelow<QVPfVRToolBox>(inactive: true));
        }
        player.EnableInputSimulator(true);
    }
}
