using System.Numerics;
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
        player.Add<CharacterController>(body =>
        {
            (body.Radius, body.Height, body.Centre) = (0.3f, Height, new(0, Height / 2, 0));
            // Animals are slow to make way: hens would hold him in the corner of their coop.
            body.Walls = ~(1 << TagName.LayerOf(TagName.LayerChair) | 1 << TagName.LayerOf(TagName.LayerIgnoreWithPlayer) | 1 << TagName.LayerOf("LayerAnimal"));
            // Over a box: one that lies in a narrow gap must not lock anybody in.
            body.StepHeight = Goods.BoxSize.Y + 0.02f;
            // He gets through wherever one sees the floor between two machines.
            (body.StepsAside, body.Slimmest) = (0.5f, 0.135f);
        });

        var eye = new SceneObject("_posEye", player) { LocalPosition = new(0, Eye, 0) };
        var waist = new SceneObject("_posWaist", player) { LocalPosition = new(0, Waist, 0) };
        var view = new SceneObject("_virtualCamera", eye);
        view.Add<PanTilt>();
        var camera = view.Add<VirtualCamera>();

        var doors = player.OpensDoors(QVStoreDoor.QVDoorType.Everything);

        var screen = new SceneObject("Screen", player).Screen(Look.Hud - 1).KeepsSides();
        var aim = screen.Area("_aim", Look.Middle, default, new(40)).Add<QVPfUIAim>(it =>
        {
            it._pivot = Reticle(it.Object);
            (it._imgAim, it._progressHolding) = (it._pivot.Find("Dot")!.Get<Image>(), Ring(it.Object));
        });
        // Screens of their own: below another one their order would not count.
        var (buttons, fishing, workbench) = (Screens.ActionButtons(player), Screens.FishingButtons(player), Screens.Workbench(player));
        var menus = new SceneObject("_uiActionMenusModeHandler", screen).Add<QVActionMenuModeHandler>(it => (it.Explore, it.Fishing, it.Processing) = (buttons, fishing, workbench));
        var stick = Stick(screen);
        var swipe = new SceneObject("_interactionInputSwipe", screen).Add<QVPfInputHandlerSwipe>();
        var touch = new SceneObject("_inputSimulator", screen).Add<QVPfUIInputHandlerSimulator>(layer =>
        {
            (layer._pivot, layer._joystick, layer._invokeTapEvent) = (screen, stick, true);
            // A press is a tap until it begins to count as holding: none may fall between the two.
            layer._tapShresholdDuration = layer._holdingStartDuration;
        });

        var fading = player.Add<QVOcclusionFadeManager>(it => it._layerForOcclusionFade = 1 << TagName.LayerOf("LayerOccluder"));

        player.Add<QVPfCharacterPlayer>(character =>
        {
            character._occlusionFadeManager = fading;
            (character._posEye, character._posWaist, character._virtualCamera) = (eye, waist, camera);
            (character._inputSimulator, character._aim, character._uiActionMenusModeHandler, character._interactionInputSwipe) = (touch, aim, menus, swipe);
            character._doorDetectorCollider = doors;
            character._moveByNavMesh = false;
            // The ground is looked for before the body steps aside: it must not land on its own head.
            character._characterGroundLayerMask = Physics.DefaultLayers & ~TagName.GetLayerMaskForPlayer();
        });
    }

    static SceneObject Reticle(SceneObject aim)
    {
        var reticle = aim.Area("Reticle", Look.Middle, default, new(12));
        reticle.Area("Shade", Look.Middle, new(0, -1), new(26)).Add<Image>(image => (image.Colour, image.Radius, image.Softness) = (Colour.Of(Palette.Ink, 0.5f), 13, 8));
        reticle.Area("Dot", Look.Middle, default, new(11)).Fill(Colour.White, 5.5f);
        return reticle;
    }

    /// <summary>Fills while a finger holds the thing under the reticle.</summary>
    static QVPfUIProgressBarEx Ring(SceneObject aim)
    {
        var pivot = aim.Area("_progressHolding", Look.Middle, default, new(76));
        pivot.Over("Groove").Add<Image>(ring => (ring.Sprite, ring.Colour) = (Icons.Ring, Colour.Of(Palette.Ink, 0.45f)));
        var fill = pivot.Over("Fill").Add<Image>(ring => (ring.Sprite, ring.FillDirection) = (Icons.Ring, FillDirection.Round));
        pivot.SetActive(false);
        return aim.Add<QVPfUIProgressBarEx>(bar => (bar._pivot, bar._imageFill) = (pivot, fill));
    }

    static QVPfCharacterPlayer Player => Scenes.Find<QVPfCharacterPlayer>() ?? throw new FormatException("there is no player");

    /// <summary>
    /// "face TrashCan_TrashCan 2" puts the player so many metres before the nearest thing of the kind, looking at it; "bite"
    /// lets a fish take the bait, or go into the net, now.
    /// </summary>
    public static void AddCommands()
    {
        Script.Commands["face"] = _Face;
        Script.Commands["bite"] = static _ => Player.Fishing_BiteNow();
    }

    static void _Face(string[] words)
    {
        var player = Player;
        var thing = _Things().Where(thing => thing.EntityType.ToString().EndsWith(words[0], StringComparison.Ordinal)).MinBy(thing => Vector3.Distance(thing.Position, player.GetPosition()))
            ?? throw new FormatException($"there is no {words[0]}");
        // Also before a box that lies on its side.
        var front = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, thing.Object.Euler.Y, 0));
        player.SetPosition(thing.Position - front * (words.Length > 1 ? Script.Number(words[1]) : 1.6f));
        var middle = thing.GetInteractableCollider()?.Bounds.Centre ?? thing.Position;
        player.SetLookAt(middle);
        var way = middle - player.GetBodyEyePoint().Position;
        player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = -Maths.ToDegrees(MathF.Atan2(way.Y, (way with { Y = 0 }).Length()));
    }

    static IEnumerable<QVPfEntityBase> _Things() =>
        Scenes.Current.Roots.Concat(Scenes.Kept.Roots).SelectMany(static root => root.GetAllBelow<QVPfEntityBase>());

    /// <summary>Where held things hang, below the eye.</summary>
    public static SceneObject Hand(SceneObject eye)
    {
        var hand = new SceneObject("_parentHand", eye);
        FishingTools.Box(hand);
        return hand;
    }

    static Joystick Stick(SceneObject screen)
    {
        const float Size = 2 * Joystick.Radius;
        var area = screen.Area("_joystick", Look.BottomLeft, new(140, 120), new(Size));
        var shown = area.Over("_rootVisual");
        shown.SetActive(false);
        // Light and dark, so that it shows on pavement as on grass.
        shown.Shadow(Joystick.Radius, drop: 0, softness: 26, cover: 0.3f);
        shown.Over("Base").Fill(Colour.White.WithCover(0.34f), Joystick.Radius);
        shown.Over("Well", 12, 12, 12, 12).Fill(Colour.Of(Palette.Ink, 0.22f), Joystick.Radius - 12);
        var knob = shown.Area("Knob", Look.Middle, default, new(112));
        knob.Shadow(56);
        knob.Over("Plate").Plate(Look.Paper, 56, 4);
        return area.Add<Joystick>(stick => (stick._rootVisual, stick._knob) = (shown, knob.Rectangle));
    }
}
