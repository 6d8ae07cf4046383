using Engine;

namespace Game;

/// <summary>What the player consists of: a body that nobody sees, an eye on a neck, and hands on the screen.</summary>
static class PlayerTemplate
{
    // Metres above the feet.
    const float Height = 1.75f, Eye = 1.6f, Waist = 1;

    public static void Build(SceneObject player)
    {
        player.Tag = TagName.TagPlayer;
        player.Layer = TagName.LayerOf(TagName.LayerPlayer);
        player.Add<CharacterController>(body => (body.Radius, body.Height, body.Centre) = (0.3f, Height, new(0, Height / 2, 0)));

        var eye = new SceneObject("_posEye", player) { LocalPosition = new(0, Eye, 0) };
        var waist = new SceneObject("_posWaist", player) { LocalPosition = new(0, Waist, 0) };
        var view = new SceneObject("_virtualCamera", eye);
        view.Add<PanTilt>();
        var camera = view.Add<VirtualCamera>();

        var screen = new SceneObject("Screen", player);
        var aim = new SceneObject("_aim", screen).Add<QVPfUIAim>();
        var menus = new SceneObject("_uiActionMenusModeHandler", screen).Add<QVActionMenuModeHandler>();
        var stick = new SceneObject("_joystick", screen).Add<Joystick>();
        var swipe = new SceneObject("_interactionInputSwipe", screen).Add<QVPfInputHandlerSwipe>();
        var touch = new SceneObject("_inputSimulator", screen).Add<QVPfUIInputHandlerSimulator>(layer =>
            (layer._pivot, layer._joystick, layer._invokeTapEvent) = (screen, stick, true));

        player.Add<QVPfCharacterPlayer>(character =>
        {
            (character._posEye, character._posWaist, character._virtualCamera) = (eye, waist, camera);
            (character._inputSimulator, character._aim, character._uiActionMenusModeHandler, character._interactionInputSwipe) = (touch, aim, menus, swipe);
            character._moveByNavMesh = false;
            // The ground is looked for before the body steps aside: it must not land on its own head.
            character._characterGroundLayerMask = Physics.DefaultLayers & ~TagName.GetLayerMaskForPlayer();
        });
    }
}
