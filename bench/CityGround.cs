/*
 * Measures walking, collision and path-finding on a bare scene built in code, with no game content
 * registered. Run lays out ground, floor and 1,500 boxes through Add, registers the city with
 * Navigation, and then times one query or frame kind after another. The scene is carried along:
 * the table, crates, people and fence of one measurement are still there for the next, so the
 * order of the steps matters. The counter frame is shared by several measurements and by Stir, and
 * runs on through the warm-up calls too.
 */
using System.Numerics;
using Engine;

/// <summary>A place of the city's size with its walls, furniture, boxes and people, but without any drawing.</summary>
static class CityGround
{
    public static void Run()
    {
        Engine.Run.Start(new RunOptions());
        // The fixed seed gives the same sizes, throws and goals in the same order on each run, so
        // that results can be compared.
        var random = new Random(3);
        var city = new SceneObject("city");
        Add(city, default, new(112, 75)).Add<WalkGround>(ground => ground.Size = new(112, 75));
        // The box is 1 high and its centre lies at -0.5, which puts its upper side at height 0,
        // where people and things stand.
        Add(city, new(0, -0.5f, 0), default).Add<BoxCollider>(floor => floor.Size = new(200, 1, 200));
        // 1,500 things that stand still, every fifth of them in the way of people.
        for (int i = 0; i < 1500; i++)
        {
            var size = new Vector2(0.5f + random.Next(4) * 0.5f, 0.5f + random.Next(3) * 0.5f);
            // Rows of 50: x runs from -54 to 53.8 and z from -35 to 34.6, which keeps the centres
            // on the ground of 112 x 75.
            var thing = Add(city, new(i % 50 * 2.2f - 54, 0.5f, i / 50 * 2.4f - 35), size);
            thing.Add<BoxCollider>(box => box.Size = new(size.X, 1, size.Y));
            if (i % 5 == 0) thing.Add<WalkObstacle>(obstacle => obstacle.Size = size);
        }
        Navigation.Add(city);
        // Ground and floor are children 0 and 1, so child 1002 is thing 1000. As 1000 % 5 is 0 it
        // is an obstacle, and moving it changes the ground for walkers.
        var table = city.Children[1002];
        int frame = 0;

        Console.WriteLine("Ground and bodies: 1,500 still things, 300 obstacles on 112 x 75 m");
        // One ray is too short to time well, so each round casts 20 and the result is divided by
        // 20.
        Measure.Median("a ray over 20 m", 500, () => Physics.Ray(new(-20, 1.6f, 0.3f), new(0.3f, -0.05f, 1), 20, out _), 20);
        var corners = new List<Vector3>();
        Measure.Median("a path over 100 m", 500, () => Navigation.FindPath(new(-50, 0, -30), new(45, 0, 20), corners));
        // The factor is -1 on even and 1 on odd calls, so the table shifts by 0.2 to and fro. The
        // shift is not timed, only the first query after it.
        Measure.Median("a re-cut after moving a table", 500, () => Navigation.Nearest(default, 1, out _), before: () => table.Position += new Vector3(0.2f, 0, 0) * (frame++ % 2 * 2 - 1));
        table.Position = new(0, 50, 0);

        var crates = Enumerable.Range(0, 60).Select(i =>
        {
            var crate = Add(city, new(i % 6 * 0.6f, 3 + i / 6 * 0.7f, i % 5 * 0.3f), default);
            crate.Add<BoxCollider>(box => box.Size = new(0.4f));
            return crate.Add<Body>();
        }).ToList();
        var people = Enumerable.Range(0, 50).Select(i =>
        {
            var person = Add(city, new(i * 2 - 50, 0, i % 5 * 10 - 20), default);
            if (i < 30) person.Add<CapsuleCollider>(capsule => capsule.Centre = new(0, 0.9f, 0));
            return person.Add<WalkAgent>(agent => agent.Speed = 1.4f);
        }).ToList();
        Measure.Median("a frame with a physics step, 60 bodies tumble, 50 people walk", 900, () => Engine.Run.Step(Physics.StepSeconds), before: Stir);
        foreach (var crate in crates) crate.Object.SetActive(false);
        Measure.Median("a frame with a physics step, 50 people walk", 900, () => Engine.Run.Step(Physics.StepSeconds), before: Stir);

        // The fence is as long as the ground is deep, 75, so no gap is left at its ends. It parts
        // the strip from x = 50 to 56, where the goals at x = 54 lie, from the people.
        new SceneObject("fence", city) { Position = new(50, 0, 0) }.Add<WalkObstacle>(fence => (fence.Size, fence.Kind) = (new(0.2f, 75), GroundKind.Fence));
        Measure.Median("a frame in which 20 people ask for a goal that is cut off", 300, () => Engine.Run.Step(Physics.StepSeconds), before: () =>
        {
            for (int i = 0; i < 20; i++) people[i].SetDestination(new(54, 0, i));
        });

        var walker = Add(city, new(-1.2f, 0, 1.2f), default).Add<CharacterController>();
        // Sine and cosine have different periods, so the direction keeps changing and the walker
        // meets furniture from many sides. Each step is at most 0.05 along x and z.
        Measure.Median("a move of the player among furniture", 900, () => walker.Move(new(MathF.Sin(frame * 0.01f) * 0.05f, -0.001f, MathF.Cos(frame * 0.013f) * 0.05f)), before: () => frame++);
        Engine.Run.End();

        void Stir()
        {
            // All crates are thrown up again on each 60th call, before they can lie still for
            // long. One person gets a new goal per call, so each person's turn comes every 50
            // calls.
            if (frame % 60 == 0)
                foreach (var crate in crates) crate.Velocity = new(random.NextSingle() * 4 - 2, 4, random.NextSingle() * 4 - 2);
            // Somebody always sets out for somewhere else.
            people[frame++ % 50].SetDestination(new(random.NextSingle() * 100 - 50, 0, random.NextSingle() * 60 - 30));
        }
    }

    static SceneObject Add(SceneObject city, Vector3 at, Vector2 size) => new($"thing of {size}", city) { Position = at };
}
