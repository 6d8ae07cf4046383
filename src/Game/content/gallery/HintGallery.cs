/*
 * Builds a yard with named targets and a screen with named buttons, and lets a script call up
 * hints that point at them. Build sets out the targets and enters Show as the command "hint". Show
 * picks the hint by its first word and finds targets by their names in the scene. Hints come
 * through Pop or Make, which both pass through Noted, so the list of shown hints knows them and
 * "hint off" can take them away.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>A yard with things all round the player and a few buttons, for looking at the hints: "hint tap Chest", "hint off".</summary>
static class HintGallery
{
    public const string Scene = "gallery_hints";

    // What a hint leads to: buttons of the screen and things of the yard.
    static readonly string[] things = ["North", "East", "South", "West"];
    /// <summary>
    /// Static, so it would outlast the scene; it is emptied by "hint off" and at the end of the
    /// run.
    /// </summary>
    static readonly List<Component> shown = [];

    /// <summary>
    /// Runs once, before the first use of Build. Reading the constant Scene does not set it off.
    /// </summary>
    static HintGallery() => Run.OnEnd(shown.Clear);

    public static void Build()
    {
        Thing("Ground", new(0, -0.2f, 0), new(60, 0.4f, 60), Palette.Grass);
        for (int i = 0; i < things.Length; i++)
        {
            // A quarter turn each, starting along z: North at (0, 4), East at (4, 0), South at (0,
            // -4) and West at (-4, 0), in the order of the names above.
            float turn = i * MathF.PI / 2;
            Thing(things[i], new(MathF.Sin(turn) * 4, 1.2f, MathF.Cos(turn) * 4), new(0.5f), Palette.Candy);
        }
        Thing("Behind", new(9, 1.2f, 9), new(0.5f), Palette.Candy);
        // Stands between the player's start and "Hidden": it covers x from -4 to -2 at z = 3, and
        // the line from the origin to (-3.4, 3.6) crosses it at about x = -2.8. Being on the
        // obstacle layer, it counts as something in the way.
        Thing("Wall", new(-3, 1.2f, 3), new(2, 2.4f, 0.2f), Palette.Cream).Layer = TagName.LayerOf(TagName.LayerObstacle);
        Thing("Hidden", new(-3.4f, 1.2f, 3.6f), new(0.4f), Palette.Candy);
        PlayerStart.Build(Vector3.Zero, heading: 0);

        var screen = new SceneObject("Screen").Screen(Look.Hud);
        screen.Button("Phone", Look.Back, Look.TopRight, new(-28, -128), new(84), icon: Icons.Of(Icons.Sign.Phone));
        var slide = screen.Button("Sliding", Look.Go, Look.Bottom, new(0, 60), new(320, 100), "TextOK").Object;
        // Moves the button sideways and keeps its height, which gives the hints a target that does
        // not stay in place.
        Tweens.Value(slide, -400, 400, 4, x => slide.Rectangle!.Offset = slide.Rectangle.Offset with { X = x }).With(Ease.InOutSine).Repeat(-1, swing: true);
        screen.Button("Corner", Look.Buy, Look.BottomLeft, new(60, 60), new(260, 100), "Common_Buy");
        SceneObject.Build("Hand for films", null, Screens.HandForFilms);
        Script.Commands["hint"] = Show;
    }

    /// <summary>
    /// The place is the middle of the thing. The collider is centred there by itself, but the mesh
    /// grows upwards from its base, so it starts half a height lower to cover the same space.
    /// </summary>
    static SceneObject Thing(string name, Vector3 place, Vector3 size, uint colour)
    {
        var thing = new SceneObject(name) { Position = place };
        thing.Add<BoxCollider>().Size = size;
        thing.Add<MeshRenderer>(renderer => renderer.Mesh = new MeshBuilder(name).Paint(colour).Box(0, -size.Y / 2, 0, size.X, size.Y, size.Z).Build(0));
        return thing;
    }

    /// <summary>
    /// The words come without "hint" itself: "hint drag Phone Corner" gives "drag", "Phone" and
    /// "Corner". An unknown hint or target name throws a FormatException that says which.
    /// </summary>
    static void Show(string[] words)
    {
        // Searches the scene at each call, so a hint aims at what bears that name now.
        SceneObject Named(int word) => Scenes.FindNamed(words[word]) ?? throw new FormatException($"nothing is called {words[word]}");
        switch (words[0])
        {
            case "tap":
                var hand = Pop<QVPfUITutorialTap>(Key.QVPfUITutorialTap);
                // What has a rectangle belongs to the screen, anything else to the world. The hint
                // is told before it gets its target.
                hand.IsTargetInWorld = Named(1).Rectangle is null;
                hand.SetTapTarget(Named(1));
                hand.StartTutorial(0);
                break;
            case "drag":
                var drag = Pop<QVPfUITutorialDrag>(Key.QVPfUITutorialDrag);
                // The first target alone decides between screen and world, so both should be of
                // the same sort.
                drag.IsTargetInWorld = Named(1).Rectangle is null;
                drag.SetDuration(1);
                drag.SetDragTarget(Named(1), Named(2));
                drag.StartTutorial(0);
                break;
            case "click":
                // The target is also the parent of the hand, unlike with "tap".
                Pop<QVPfUIHandClick>(Key.QVPfUIHandClick, Named(1)).StartHandClick(Named(1));
                break;
            case "arrow":
                Pop<QVPfUITargetIndicator>(Key.QVPfUITargetIndicator).SetTarget(Named(1));
                break;
            case "line":
                // Starts at the player's waist, so this one needs a player in the scene.
                Pop<QVPfUITutorialDirectionToTarget>(Key.QVPfUITutorialDirectionToTarget)
                    .ShowLineToTarget(null, Scenes.Find<QVPfCharacterPlayer>()!.GetBodyWaistPoint(), Named(1), 5);
                break;
            case "card" or "cash":
                // Both words share one bubble, which hangs on the first thing, North, with a fixed
                // price; the word changes icon, texts and method of payment.
                bool isCash = words[0] == "cash";
                var bubble = Pop<QVPfUITutorialCheckoutChatDialog>(Key.QVPfUITutorialCheckoutChatDialog);
                bubble.SetPaymentIcon(Icons.Of(isCash ? Icons.Sign.Cash : Icons.Sign.Card));
                bubble.SetDescription(QVLocaleHandler.Instance.GetLocalizedString(isCash ? QVLocaleHandler.TextTutorialPaymentCash : QVLocaleHandler.TextTutorialPaymentCard));
                bubble.SetPriceText($"{QVLocaleHandler.Instance.GetLocalizedString(isCash ? QVLocaleHandler.TextChangeColon : QVLocaleHandler.TextTotalPriceColon)} $12.50");
                bubble.ShowDialog(Scenes.FindNamed(things[0]), isCash ? DescriptorElement.QVPaymentType.Cash : DescriptorElement.QVPaymentType.CreditCard);
                break;
            case "look":
                // This hint and "walk" call back when they are done, and here nothing is to
                // follow.
                Make<QVPfUITutorialInputControlRotate>(Key.QVPfUITutorialInputControlRotate).ShowTutorial(true, static () => { });
                break;
            case "walk":
                Make<QVPfUITutorialInputControlMove>(Key.QVPfUITutorialInputControlMove).ShowTutorial(true, static () => { });
                break;
            case "phone":
                var phone = Make<QVPfUITutorialMenuButton>(Key.QVPfUITutorialMenuButton);
                phone.SetDescription(QVLocaleHandler.Instance.GetLocalizedString("TextTutorialMenuButtonOrderApp"));
                // Points at the button named "Phone" that Build has made, so the two names must
                // stay the same.
                phone.StartTutorial(Scenes.FindNamed("Phone")!.Rectangle!.Centre, null);
                break;
            case "bob":
                Pop<QVPfUITutorialArrowIndicator>(Key.QVPfUITutorialArrowIndicator, Named(1)).StartTutorial(QVPfUITutorialArrowIndicator.QVArrowDirection.Bottom);
                break;
            case "mask":
                var mask = Pop<QVPfUITutorialReverseMask>(Key.QVPfUITutorialReverseMask);
                // Works for targets on the screen; one without a rectangle makes the command fail.
                mask.SetUnmaskPositionInCanvas(Named(1).Rectangle!.Centre);
                mask.SetTutorialDescription(QVLocaleHandler.Instance.GetLocalizedString("TextTutorialMenuButtonOrderApp"));
                mask.StartTutorial(0);
                break;
            case "off":
                // A hint may have ended by itself since it was noted, so the living ones alone are
                // destroyed. The list is cleared afterwards, not within the loop, which may not
                // change it.
                foreach (var hint in shown)
                    if (hint.IsAlive()) hint.Object.Destroy();
                shown.Clear();
                break;
            default: throw new FormatException($"no hint is called {words[0]}");
        }
    }

    /// <summary>
    /// Pop and Make differ in the pool's method they call. A new hint should come through one of
    /// them, or "hint off" will not find it.
    /// </summary>
    static T Pop<T>(Key type, SceneObject? parent = null) where T : Component => Noted(Pool.PopupObject<T>(type, parent)!);
    static T Make<T>(Key type) where T : Component => Noted(Pool.CreateObject<T>(type, null)!);

    static T Noted<T>(T hint) where T : Component
    {
        shown.Add(hint);
        return hint;
    }
}
