/*
 * Builds scenes for looking at characters: line-ups, lively moments, and film strips that freeze
 * one movement at ten times. Register ties scene names to builders, which run when a scene is
 * opened. Most builders call Stage for camera and ground; Life stands in the city instead.
 * Characters come either ready-made from Exhibit or bare from Show, and Films gives the bare ones
 * an animator. StandStill holds a pose, while Stroll and Visitor move their characters frame by
 * frame.
 */
using System.Numerics;
using Engine;
using static Game.PersonClips;
using Dish = Game.QVMenuType.QVType;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>All people in rows, and their movements as strips of film, for pictures.</summary>
static class PeopleGallery
{
    const int Moments = 10;

    /// <summary>
    /// The first argument of Films is the heading of the figures. The camera looks along +z, so 90
    /// shows them from the side and values near 180 show them from the front.
    /// </summary>
    public static void Register()
    {
        Scenes.Register("gallery_people", Rows);
        Scenes.Register("gallery_staff", Staff);
        Scenes.Register("gallery_life", Life);
        Scenes.Register("gallery_talk", Talk);
        Scenes.Register("gallery_shift", StaffGallery.Build);
        Scenes.Register("gallery_visit", Visit);
        Scenes.Register("gallery_meal", Meal);
        Scenes.Register("gallery_walk", () => Films(90, [.. Walks.Select(walk => walk.Clip)]));
        Scenes.Register("gallery_waiting", () => Films(200, Idle, Watch, Yawn, Curious, Dance));
        Scenes.Register("gallery_paying", () => Films(200, PassOver, Offered, Kiosk, Pleased, Joy, Annoyed));
        Scenes.Register("gallery_work", () => Films(205, ReadyToHire, Plant, Cook, Cast, Reel, Serve, Water));
        Scenes.Register("gallery_farmwork", () => Films(225, Harvest, Dig, Feed, Milk, Checkout, Wipe));
        Scenes.Register("gallery_eating", () => Films(215, PickUpHigh, PickUpLow, SitDown, Sitting, Eating, Drinking, HoldTray, HoldBox));
    }

    /// <summary>Fifty people in the city: walkers in the street, a line before the store, some who wait for their food.</summary>
    static void Life()
    {
        CityGallery.Build();
        for (int i = 0; i < 50; i++)
        {
            // Adds to the enum value, so the six customer keys have to follow one another without
            // a gap.
            var person = Exhibit.Of(Key.QVPfNPCCustomer1 + i % 6);
            var animator = person.Get<Animator>()!;
            if (i < 10)
            {
                // The first eight make a line at x 2.8, one each 0.8; the remainder starts again
                // at 8, so the last two stand at the head of a second line at x 5.4.
                person.SetPose(new(i < 8 ? 2.8f : 5.4f, 0, -0.9f - 0.8f * (i % 8)), Quaternion.Identity);
                // Persons 0 and 8 head the two lines and get 6, the paying pose that Visitor uses
                // too. Persons 3, 6 and 9 get 32, 33 and 34, and the others get 1.
                animator.SetInteger("AnimValue", i is 0 or 8 ? 6 : i % 3 == 0 ? 31 + i / 3 : 1);
                // The first ones pay, by card and in cash.
                person.Find("_paymentMethod")!.SetActive(i is 0 or 8);
                // Hides the means that is not used: person 0 keeps the card and person 8 the cash.
                // For the others the whole payment object is switched off already.
                person.Find(i == 0 ? "_rootCash" : "_rootCredit")!.SetActive(false);
            }
            else if (i < 20)
            {
                // Four columns and three rows give twelve places. As 4 and 3 share no factor, ten
                // successive numbers never land on the same one.
                person.SetPose(new(-6 + 1.2f * (i % 4), 0, -2.4f - 1.2f * (i % 3)), Maths.Euler(0, i * 40, 0));
                animator.SetInteger("AnimValue", 31 + i % 4);
            }
            else
            {
                bool isEast = i % 2 == 0;
                // Starts thirty walkers 2 apart from x -30 to 28 on five lanes. Stroll follows the
                // direction the body faces, so the heading set here also decides which way they
                // go.
                person.SetPose(new(-30 + 2 * (i - 20), 0, -13 - i % 5 * 1.1f), Maths.Euler(0, isEast ? 90 : -90, 0));
                animator.SetInteger("AnimValue", 2);
                person.Add<Stroll>().Speed = 1.2f + i % 4 * 0.35f;
            }
        }
    }

    /// <summary>Guests order, complain and rejoice.</summary>
    static void Talk()
    {
        // The third bubble reads its text through the locale handler's instance, so the services
        // have to exist before the loop runs.
        SceneStart.BuildServices();
        Stage(new(0, 1.7f, -4.8f), 2, 45);
        Action<QVPfCustomerChatDialog>[] lines =
        [
            static bubble => bubble.ShowChatDialogMenu([Dish.Bread], null, 0),
            static bubble => bubble.ShowChatDialogMenu([Dish.Hamburger, Dish.FrenchFries, Dish.Juice_Orange], null, 0),
            static bubble => bubble.ShowChatDialogTalk(QVLocaleHandler.Instance.GetLocalizedString("Talk_NoStock1"),
                Icons.Of(DescriptorElement.QVCustomerTalkType.NoIngredient1), null, 0),
            static bubble => bubble.ShowChatDialogEmoji(DescriptorElement.QVNPCEmotionType.Happy, null, 0),
        ];
        for (int i = 0; i < lines.Length; i++)
        {
            var guest = Exhibit.Of(Key.QVPfNPCCustomer1 + i);
            guest.SetPose(new(-2.7f + 1.8f * i, 0, 0), Maths.Euler(0, 180, 0));
            // Made as a child of the guest, so its place 1.75 above the feet is relative to that
            // guest.
            var bubble = Exhibit.Of(Key.QVPfCustomerChatDialog, guest);
            bubble.LocalPosition = new(0, 1.75f, 0);
            lines[i](bubble.Get<QVPfCustomerChatDialog>()!);
        }
    }

    /// <summary>One customer's whole visit: comes, pays, waits, takes the tray, eats and leaves.</summary>
    static void Visit()
    {
        Stage(new(0, 1.5f, -4.5f), 8, 45);
        var table = Exhibit.Of(Key.QVPfTableTableAnd2Chair_1);
        table.Position = new(1.9f, 0, 0.4f);
        var guest = Exhibit.Of(Key.QVPfNPCCustomer2);
        guest.SetPose(new(-4, 0, 0), Maths.Euler(0, 90, 0));
        // Chair is set right after Add, ahead of the first frame in which the visitor starts its
        // routine.
        guest.Add<Visitor>().Chair = table.Part("_allChairs_0")!;
    }

    sealed class Visitor : Component
    {
        public SceneObject Chair = null!;

        protected override void OnFirstFrame() => StartRoutine(Steps(Object.Get<Animator>()!));

        IEnumerator<Wait> Steps(Animator animator)
        {
            // Waits for the inner routine to finish, so the steps run strictly one after another.
            // Go ends with AnimValue 1, which is why the pose for paying is set after it.
            yield return Wait.Until(Go(animator, new(-1.2f, 0, 0)));
            Object.LocalEuler = new(0, 180, 0);
            animator.SetInteger("AnimValue", 6);
            yield return Wait.Seconds(2);
            animator.SetInteger("AnimValue", 0);
            animator.SetTrigger("TriggerPaymentSuccessWithJoy");
            yield return Wait.Seconds(3);
            animator.SetInteger("AnimValue", 12);
            yield return Wait.Seconds(1);
            animator.SetInteger("AnimUpperValue", 1);
            // Hung on the waist, the tray travels with the guest to the table without code of its
            // own.
            var tray = new SceneObject("Tray", Object.Part("_waist"));
            tray.Add<MeshRenderer>(renderer => renderer.Mesh = Goods.Tray);
            yield return Wait.Seconds(1.2f);
            yield return Wait.Until(Go(animator, Chair.Part("_sittingPoint")!.Position));
            Object.Rotation = Chair.Rotation;
            // Dropping the world pose makes the tray jump from the waist onto the food point of
            // the chair, where its untouched local pose puts it. It stays there when the guest
            // leaves.
            tray.SetParent(Chair.Part("_foodPoint"), keepWorldPose: false);
            // Both layers go back to 0 before the trigger, so neither the carrying arms nor the
            // standing pose set by Go is still asked for when the guest sits down.
            animator.SetInteger("AnimUpperValue", 0);
            animator.SetInteger("AnimValue", 0);
            animator.SetTrigger("TriggerSitDown");
            yield return Wait.Seconds(1.5f);
            animator.SetInteger("AnimUpperValue", 11);
            yield return Wait.Seconds(4);
            animator.SetInteger("AnimUpperValue", 0);
            animator.SetInteger("AnimValue", 5);
            yield return Wait.Seconds(1);
            yield return Wait.Until(Go(animator, new(5, 0, -1)));
        }

        IEnumerator<Wait> Go(Animator animator, Vector3 goal)
        {
            animator.SetInteger("AnimValue", 2);
            // Measures the distance and keeps it as left in one go. Within the loop it is above
            // 0.03, so Normalize never gets a zero vector.
            while (Vector3.Distance(Object.Position, goal) is > 0.03f and var left)
            {
                var way = Vector3.Normalize(goal - Object.Position);
                Object.Rotation = Maths.Blend(Object.Rotation, Maths.LookRotation(way), 8 * Time.Delta);
                // The step is cut to what is left, so the guest lands on the goal and cannot swing
                // past it: with 0.05 left and a step of 0.06 he moves 0.05, and the loop ends.
                Object.Position += way * MathF.Min(1.9f * Time.Delta, left);
                yield return Wait.Frame;
            }
            animator.SetInteger("AnimValue", 1);
        }
    }

    /// <summary>Guests at the three tables, eating, drinking and looking about.</summary>
    static void Meal()
    {
        Stage(new(0, 1.9f, -4.4f), 14, 55);
        // Counts on across the tables, so looks and poses go on changing instead of starting anew
        // at each table.
        int guest = 0;
        (Key Table, float X)[] tables =
        [
            (Key.QVPfTableTableAnd2Chair_1, -2.6f), (Key.QVPfTableTableAnd4Chair_1, 0), (Key.QVPfTableTableAnd4Chair_2, 3.2f),
        ];
        foreach (var (key, x) in tables)
        {
            var table = Exhibit.Of(key);
            table.Position = new(x, 0, 0);
            foreach (var chair in table.Parts("_allChairs"))
            {
                var person = Exhibit.Of(Key.QVPfNPCCustomer1 + guest % 6);
                person.SetPose(chair.Part("_sittingPoint")!.Position, chair.Rotation);
                var animator = person.Get<Animator>()!;
                animator.SetTrigger("TriggerSitDown");
                // The counter goes up here, after the look was chosen with its old value. Of four
                // guests two get 11, the pose Visitor eats with, one gets 12 and one gets 0.
                animator.SetInteger("AnimUpperValue", new[] { 11, 12, 11, 0 }[guest++ % 4]);
            }
        }
    }

    /// <summary>Walks ahead, and comes back from the other end of the street.</summary>
    sealed class Stroll : Component
    {
        public float Speed;

        protected override void OnFrame()
        {
            var next = Object.Position + Object.Forward * Speed * Time.Delta;
            // Changing the sign works for both directions: who leaves at 34.02 appears at -34.02
            // with the same heading and so walks back into view.
            if (MathF.Abs(next.X) > 34) next.X = -next.X;
            Object.Position = next;
        }
    }

    /// <summary>The staff with their tools in hand, in the middle of their work.</summary>
    static void Staff()
    {
        Stage(new(0, 1.6f, -5.6f), 7, 60);
        for (int i = 0; i < People.Staff.Length; i++)
        {
            var (key, _, tools) = People.Staff[i];
            var person = Exhibit.Of(key);
            (person.Position, person.LocalEuler) = (new((i - 4) * 0.95f, 0, MathF.Abs(i - 4) * -0.15f), new(0, 180 + (i - 4) * 5, 0));
            for (int t = 0; t < tools.Length; t++)
            {
                var worker = Exhibit.Of(key);
                (worker.Position, worker.LocalEuler) = (new((i + t - 1.5f) * 1.5f, 0, 1.6f), new(0, 220, 0));
                worker.Find(tools[t].Name)!.SetActive(true);
                worker.Get<Animator>()!.Play(tools[t].Work.Name);
                // At in the tool list is a share of the clip, so it is multiplied by the clip's
                // length to get seconds. StandStill applies it in the first frame, after Play has
                // chosen the clip.
                worker.Add<StandStill>().At = tools[t].Work.Seconds * tools[t].At;
            }
        }
    }

    static void Rows()
    {
        Stage(new(0, 1.5f, -5.2f), 8, 60);
        for (int kind = 0; kind < 6; kind++)
            for (int face = 0; face < 3; face++)
            {
                // Counts the eighteen looks from 0 to 17, so neighbours get successive shirt
                // colours, and the list starts again if it is shorter.
                uint shirt = People.Shirts[(kind * 3 + face) % People.Shirts.Length];
                Show(People.Customers[kind][face], new(kind - 2.5f, 0, face * 1.3f - 1), 180 + (kind - 2.5f) * 6, shirt);
            }
    }

    /// <summary>Each row shows one movement from its beginning to its end.</summary>
    static void Films(float heading, params AnimationClip[] clips)
    {
        // Rows are 1.7 high, so 0.85 per clip puts the camera at half the height of the stack, and
        // the angle grows with the number of rows. Six clips give a height of 5.1 and an angle of
        // 37.2.
        Stage(new(0, clips.Length * 0.85f, -16f), 0, clips.Length * 6.2f);
        for (int row = 0; row < clips.Length; row++)
            for (int i = 0; i < Moments; i++)
            {
                // Centres the ten figures on x 0, from -4.725 to 4.725, and counts rows from the
                // top, so the first clip is the highest.
                var place = new Vector3((i - (Moments - 1) / 2f) * 1.05f, (clips.Length - 1 - row) * 1.7f, 0);
                // Goes through the six kinds with their first face, then with the next one. With
                // three faces per kind, as Rows uses them, there is room for eighteen clips.
                var person = Show(People.Customers[row % 6][row / 6], place, heading, People.Shirts[row % People.Shirts.Length]);
                // Each figure needs its own machine, since each is stopped at another time. The
                // joints come from the renderer, which Show has added by then.
                var machine = new AnimationMachine();
                machine.AddLayer().Play(clips[row]);
                person.Add<Animator>(animator => (animator.Joints, animator.Machine) = (person.Get<MeshRenderer>()!.Joints, machine));
                // Takes the middle of each tenth: a clip of 2 seconds is stopped at 0.1, 0.3 and
                // so on up to 1.9. The very start and end are left out; in a looping clip they
                // would show the same pose twice.
                person.Add<StandStill>().At = clips[row].Seconds * (i + 0.5f) / Moments;
            }
    }

    /// <summary>Keeps a body in one moment of its movement.</summary>
    internal sealed class StandStill : Component
    {
        public float At;

        protected override void OnFirstFrame()
        {
            var animator = Object.Get<Animator>()!;
            // Sets the pose first and then stops the clock, so later frames leave it unchanged.
            // Expects an Animator with its clip already chosen on the same object.
            animator.Evaluate(At);
            animator.Speed = 0;
        }
    }

    /// <summary>
    /// The ground is 0.4 thick and starts at -0.4, so its top is at y 0, where figures are placed.
    /// Call it once per scene, as each call adds a camera.
    /// </summary>
    internal static void Stage(Vector3 eye, float down, float sight)
    {
        new SceneObject("Camera") { Position = eye, LocalEuler = new(down, 0, 0) }.Add<Camera>(camera => camera.FieldOfView = sight);
        new SceneObject("Ground").Add<MeshRenderer>(renderer => renderer.Mesh = new MeshBuilder("Ground")
            .Paint(0xe8cf9e).Box(0, -0.4f, 0, 60, 0.4f, 60, 0)
            .Build(0));
    }

    /// <summary>
    /// The skeleton is built under the person first, because the renderer needs its joints. No
    /// animator is added, so the figure keeps the pose it was built in unless the caller adds one,
    /// as Films does.
    /// </summary>
    static SceneObject Show(PersonLook look, Vector3 place, float heading, uint shirt)
    {
        var person = new SceneObject(look.Name) { Position = place, LocalEuler = new(0, heading, 0) };
        var joints = PersonSkeleton.Build(person);
        person.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.Joints, renderer.Tint) = (PersonBody.MeshOf(look), joints, Colour.Of(shirt)));
        return person;
    }
}
