/*
 * Checks that the managers' registry comes up when it is first asked for and outlives a change of
 * scene. The run starts without services, so the first scene decides when the registry appears: a
 * component asks for a manager before Build is called.
 */
using Engine;

namespace Game.Tests;

public sealed class ManagersTests : GameTest
{
    public ManagersTests() : base(withServices: false) { }

    sealed class EarlyAsker : Component
    {
        public ManagerStatus Found { get; private set; }

        protected override void OnCreate() => Found = Audio.status;
    }

    [Fact]
    public void One_registry_serves_all_scenes_from_the_first_question_on()
    {
        QVStaticData.Build().Keep();
        EarlyAsker? asker = null;
        Scenes.Register("first", () =>
        {
            asker = new SceneObject("asks before the registry is created").Add<EarlyAsker>();
            Managers.Build();
        });
        Scenes.Register("second", () => Managers.Build());
        Scenes.Load("first");
        Run.Step(0.1f);

        var registry = Managers.Instance;
        Assert.Equal(ManagerStatus.Started, asker!.Found);

        bool isDone = false;
        // Set in the first scene and due after 0.6 s of steps in the second, so the waiting call
        // must survive the change.
        registry!.InvokeDelayFunction(0.5f, () => isDone = true);
        Scenes.Load("second");
        Run.Step(0.1f);
        Run.Step(0.1f);
        Assert.False(isDone);
        Run.Step(0.4f);

        Assert.True(isDone);
        Assert.Same(registry, Managers.Instance);
        // Splitting gives one piece more than there are matches, so this counts the registries in
        // all scenes.
        Assert.Equal(1, Scenes.Describe().Split("Managers at").Length - 1);
    }
}
