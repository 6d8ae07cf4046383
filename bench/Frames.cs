/*
 * Measures whole frames in scenes that differ by one thing at a time, so that the difference
 * between two printed lines is the price of that thing. Run hands each scenario to InARun, which
 * starts the engine anew, registers the content and ends the engine again, so nothing is left over
 * for the next. Street, Store, Farm and Screens build their scenes in code, while LookAbout and
 * Play load one and drive it by script lines. Within a scenario the measurements build on each
 * other and can't be reordered.
 */
using System.Numerics;
using Engine;
using Game;
using static Game.Shortcuts;

/// <summary>What a frame costs while the player looks at a busy street or at a full screen, without the graphics card's part.</summary>
static class Frames
{
    const float Frame = 1 / 60f;
    /// <summary>
    /// With 60 things in a row, the 60 that move are exactly the first row, and 3,000 make 50 rows.
    /// </summary>
    const int Things = 3000, Moving = 60, People = 30;

    /// <summary>
    /// Changes its object's height in each frame, so that the object never counts as unmoved. The
    /// height is replaced, not added to: it swings between -1 and 1 around the parent's level,
    /// whatever it was before.
    /// </summary>
    sealed class Swing : Component
    {
        /// <summary>
        /// Sum of the frame times so far, used as an angle in radians; a full swing takes about 6.3
        /// seconds.
        /// </summary>
        float turned;

        protected override void OnFrame() => Object.LocalPosition = Object.LocalPosition with { Y = MathF.Sin(turned += Time.Delta) };
    }

    public static void Run()
    {
        Console.WriteLine($"Frames: {Things} things of which {Moving} move, {People} people who walk");
        InARun(Street);
        Console.WriteLine("Frames: 120 panels with 240 texts, and a list of 10,000 rows");
        InARun(Screens);
        Console.WriteLine("Frames: 30 tables, 12 full shelves, 60 boxes and two queues of 8");
        InARun(Store);
        Console.WriteLine("Frames: 200 full beds and 20 pens");
        InARun(Farm);
        Console.WriteLine("Frames: the game itself");
        InARun(static () => Play("gallery_life", "the city with fifty people"));
        InARun(static () => Play(HintGallery.Scene, "a yard with three buttons"));
        // The same scene as in the line before, so that the difference is what the four hints
        // cost.
        InARun(static () => Play(HintGallery.Scene, "the same with an arrow, a line and both kinds of hand",
            "0 hint arrow Behind", "0 hint line North", "0 hint tap Sliding", "0 hint click Phone"));
        InARun(LookAbout);
        InARun(static () => Play(WorkbenchGallery.Scene, "a kitchen"));
        InARun(static () => Play(WorkbenchGallery.Scene, "the same with the workbench, where much is finished", "0 work Pan 7", "0 finish"));
        InARun(static () => Play(WorkbenchGallery.Scene, "the same with the panel of a full silo", "0 silo"));
        InARun(static () => Play(GameContent.FirstScene, "the running city behind the greeting"));
        InARun(static () => Play(GameContent.FirstScene, "the same with 20 guests who queue, pay, eat and go", ["0 serve on", .. Enumerable.Repeat("0 visit", 20)]));
    }

    /// <summary>
    /// Scenes, services and pools must not leak from one scenario into the next. The measure
    /// therefore runs between a fresh start and the end, and must build or load all it needs
    /// itself.
    /// </summary>
    static void InARun(Action measure)
    {
        Engine.Run.Start(new RunOptions());
        GameContent.Register();
        measure();
        Engine.Run.End();
    }

    static void Street()
    {
        // All crates share this one mesh; they differ in place and in whether they are still.
        var mesh = new MeshBuilder("Crate").Paint(0xc48b4e).Box(0, 0, 0, 0.5f, 0.5f, 0.5f).Build();
        var street = new SceneObject("street");
        new SceneObject("eye") { Position = new(0, 1.6f, -30) }.Add<Camera>();
        for (int i = 0; i < Things; i++)
        {
            // Things 0 to 59 move and the others are marked as still. Only what never moves may
            // carry that mark, so Swing goes to the others alone.
            bool isStill = i >= Moving;
            var thing = new SceneObject("crate", street) { LocalPosition = new(i % 60 - 30, 0, i / 60) };
            thing.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.IsStill) = (mesh, isStill));
            if (!isStill) thing.Add<Swing>();
        }
        // This comes before the people are made; the second measurement minus this one is what 30
        // people cost.
        Measure.Median("a frame of the street without people", 900, static () => Engine.Run.Step(Frame));
        for (int i = 0; i < People; i++)
        {
            // Adding i % 6 to the first customer's key relies on the six customer keys following
            // each other in the enum. A key put between them would bring in a wrong template.
            var person = Templates.Copy(ObjectPoolManager._PathOf(QVObjectPoolItemType.QVPfNPCCustomer1 + i % 6), street)!;
            person.LocalPosition = new(i * 2 - 30, 0, -5);
            person.Get<Animator>()!.SetInteger("AnimValue", 2);
            // The people swing up and down on the spot while their animation plays, so both their
            // place and their pose change in each frame.
            person.Add<Swing>();
        }
        Measure.Median("a frame of the street", 900, static () => Engine.Run.Step(Frame));
    }

    static void Store()
    {
        new SceneObject("eye") { Position = new(0, 1.6f, -12) }.Add<Camera>();
        var store = Furnish();
        Measure.Median("a furnished store at rest", 900, static () => Engine.Run.Step(Frame));
        // Things that are switched off have no part in the frame.
        foreach (var thing in store.GetAllBelow<QVPfEntityBase>()) thing.Enabled = false;
        // The objects remain and only their QVPfEntityBase components are off, so the difference
        // to the line above is what those components do per frame.
        Measure.Median("the same as mere scenery", 900, static () => Engine.Run.Step(Frame));
    }

    static void LookAbout()
    {
        Scenes.Load("gallery_hands");
        // One second for the scene to start, before furniture is added to it and the player is
        // looked up.
        for (int i = 0; i < 60; i++) Engine.Run.Step(Frame);
        Furnish();
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        Script.Parse(["0 face Table_TableAnd2Chair_1 2"]).Play();
        Look("the player looks at a thing in a furnished store", 0);
        Look("the player looks about in it", 3);
        Script.Parse(["0 hold Crops_Wheat"]).Play();
        Look("the same with a box in his hands", 3);
        Script.Parse(["0 hold Table_TableAnd2Chair_1"]).Play();
        Look("the same while a table floats before him", 3);
        // From here on the player takes no part through his hands; this is the last measurement
        // because nothing switches them on again.
        player.EnableInputSimulator(false);
        Look("the same while he has no hands", 0);

        static void Look(string what, float push)
        {
            // 50 seconds without input, so that what the script has just set going is over. Then
            // each timed frame is preceded by a pointer move of push to the side; with 0 the event
            // is still sent, so that the lines stay comparable.
            for (int i = 0; i < 3000; i++) Engine.Run.Step(Frame);
            Measure.Median(what, 900, static () => Engine.Run.Step(Frame), before: () => Input.Send(InputEvent.Move(0, new(push, 0))));
        }
    }

    /// <summary>Everything from the templates, without records.</summary>
    static SceneObject Furnish()
    {
        var store = new SceneObject("store");
        // Three rows of ten tables: i % 10 gives the place in the row and i / 10 the row.
        for (int i = 0; i < 30; i++) Put(QVObjectPoolItemType.QVPfTableTableAnd2Chair_1, store, new(i % 10 * 2.2f - 10, 0, i / 10 * 1.5f));
        for (int i = 0; i < 12; i++)
        {
            var shelf = Put(QVObjectPoolItemType.QVPfBoxShelf, store, new(i * 2.2f - 12, 0, 6));
            // Fills the six places of the shelf, 72 boxes in all. The names must match the
            // children of the shelf's template, as a place that isn't found ends the run with an
            // exception.
            for (int k = 0; k < 6; k++) Put(QVObjectPoolItemType.QVPfContainerBoxCropWheat, shelf.Find($"_storages_{k}")!.Find("_parentBox")!, default);
        }
        for (int i = 0; i < 60; i++) Put(QVObjectPoolItemType.QVPfContainerBoxFurniture, store, new(i % 20 - 10, 0, 8 + i / 20));
        // Odd and even numbers form two queues, at x = 3 and x = 0, each with eight guests 0.8
        // apart. Guest 5, for example, stands at x = 3 and z = -2.6.
        for (int i = 0; i < 16; i++) Put(QVObjectPoolItemType.QVPfNPCCustomer1 + i % 6, store, new(i % 2 * 3, 0, -1 - i / 2 * 0.8f));
        return store;

        // The place is set after the parent and is relative to it. With default a thing sits at
        // its parent's origin, which is how boxes get onto their shelf places.
        static SceneObject Put(QVObjectPoolItemType key, SceneObject parent, Vector3 at)
        {
            var thing = Exhibit.Of(key, parent);
            thing.LocalPosition = at;
            return thing;
        }
    }

    static void Farm()
    {
        const int Beds = 200, Pens = 20;
        // The order counts: services first, then a frame of no length, and only then is the game
        // manager's Instance used to start the game.
        SceneStart.BuildServices();
        Engine.Run.Step(0);
        QVGameManager.Instance!.StartGame();
        new SceneObject("eye") { Position = new(0, 1.6f, -12) }.Add<Camera>();
        List<QVPfFarmFieldBase> fields = [];
        // Beds come before pens in the list, which the selection of the plants below relies on.
        // They start with neither growth nor water, so the first measurement shows a farm at rest.
        for (int i = 0; i < Beds; i++)
            fields.Add(FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, new(i % 20 * 1.5f, 0, i / 20 * 1.5f), QVFarmSourceType.QVType.Crops_Wheat, 4, growth: 0, water: 0));
        // The beds end at z = 13.5, so pens from z = 18 on don't overlap them.
        for (int i = 0; i < Pens; i++)
            fields.Add(FarmGallery.Bed(QVInteractableType.QVType.FarmField_CageCow, new(i % 5 * 5, 0, 18 + i / 5 * 5), QVFarmSourceType.QVType.Animal_Cow, 3, growth: 0, water: 0));
        for (int i = 0; i < 600; i++) Engine.Run.Step(Frame);
        Measure.Median("a frame of the farm at rest", 900, static () => Engine.Run.Step(Frame));
        // So slowly that nothing ripens meanwhile.
        foreach (var type in (ReadOnlySpan<QVFarmSourceType.QVType>)[QVFarmSourceType.QVType.Crops_Wheat, QVFarmSourceType.QVType.Animal_Cow])
            Design.EntityWrapper.EntityInfoItemOf(type)!.GrowingDurationInWorldTime = 1e6f;
        // The durations are changed before the fields get their resource, so growth starts at the
        // slow pace.
        foreach (var field in fields) CityRecord.StockFarmProduce.FarmField_SafelyAddResourceAmount(field.EntityID, 250, false);
        Measure.Median("the same while everything grows", 900, static () => Engine.Run.Step(Frame));
        // Take(Beds) leaves out the animals. The list is made beforehand, so that looking up
        // records and plants is not part of the timed work.
        var plants = fields.Take(Beds).SelectMany(static bed => CityRecord.StockFarmProduce.FarmSource_GetAll(bed.EntityID)!.Keys.Select(id => bed.FarmSource_Get(id)!)).ToList();
        float seconds = 0;
        Measure.Median($"{plants.Count} plants that take another size", 900, () =>
        {
            // The value rises with each call, also during the warm-up, so no plant is ever given
            // the size it already has.
            seconds += 0.01f;
            foreach (var plant in plants) plant.SetGrowingProcessInSeconds(seconds);
        });
    }

    static void Screens()
    {
        var screen = new SceneObject("screen").Screen(order: 1, needsPointer: true);
        for (int i = 0; i < 120; i++)
        {
            // Twelve cards in a row and ten rows. The last card starts at 1715 and -955, so with
            // 150 x 100 all of them fit on 1920 x 1080.
            var card = screen.Card($"card {i}", Look.TopLeft, new(10 + i % 12 * 155, -10 - i / 12 * 105), new(150, 100));
            card.Write("name", Look.Top, new(0, -8), new(140, 30), 22, Look.SoftInk).Text = $"Table {i} with four chairs";
            card.Write("price", Look.Bottom, new(0, 8), new(140, 40), 30, Look.Ink).Text = $"${i * 3}.50";
        }
        var drawing = new InterfaceDrawing();
        var canvas = screen.Get<Canvas>()!;
        Measure.Median("a frame of a full screen", 900, () => Show(canvas, drawing));
        // One label out of 240 changes before each frame, which shows how much of the screen is
        // made anew for a single text.
        Measure.Median("the same while one text counts", 900, () => Show(canvas, drawing), before: Count(screen.Find("price")!.Get<Label>()!));

        var window = screen.Area("window", Look.Middle, default, new(600, 900));
        var content = window.Area("content", Look.Top, default, new(600, 0));
        var view = window.Add<ScrollView>(scroll => scroll.Content = content);
        // The template must be registered before SetUp, whose callback names it for each entry.
        Templates.Register("row", static root =>
        {
            root.Add<Rectangle>();
            root.Write("text", Look.Left, new(20, 0), new(500, 60), 30, Look.Ink);
        });
        // Ten ready strings serve all entries, entry 27 getting number 7, so that filling a row
        // makes no new string and the bytes shown come from the list itself.
        string[] names = [.. Enumerable.Range(0, 10).Select(static i => $"Row of the kind {i}")];
        window.Add<RecyclingList>(list => list.View = view).SetUp(10_000, static _ => ("row", 80), (entry, row) => row.Find("text")!.Get<Label>()!.Text = names[entry % names.Length]);
        float way = 0;
        // The list moves on by 37 per frame at a row height of 80, so a new row comes into view
        // about every second frame and rows are reused all the time.
        Measure.Median("a frame while the list runs by", 900, () => Show(canvas, drawing), before: () => view.Moved = new(0, way += 37));
    }

    /// <summary>
    /// Loads the scene, gives it 5 seconds, plays the script lines and waits another 30 seconds
    /// before it measures. Without script lines the same waiting applies, so that variants of one
    /// scene can be compared.
    /// </summary>
    static void Play(string scene, string what, params string[] script)
    {
        Scenes.Load(scene);
        for (int i = 0; i < 300; i++) Engine.Run.Step(Frame);
        Script.Parse(script).Play();
        // Until everything has been made and said.
        for (int i = 0; i < 1800; i++) Engine.Run.Step(Frame);
        Measure.Median(what, 900, static () => Engine.Run.Step(Frame));
    }

    /// <summary>
    /// Returns an action that keeps its own number and writes a different text on each call, since
    /// an equal text might count as no change.
    /// </summary>
    static Action Count(Label label)
    {
        int number = 0;
        return () => label.Text = $"${number++}";
    }

    /// <summary>
    /// The step comes first, so that the drawing is filled from the state of this very frame. Both
    /// together are the timed work.
    /// </summary>
    static void Show(Canvas canvas, InterfaceDrawing drawing)
    {
        Engine.Run.Step(Frame);
        drawing.Fill(canvas);
    }
}
