/*
 * Builds the objects of the play scene and the template of its level. Build makes the game
 * manager, the camera and the empty roots first and the controllers last, because their fields
 * take the menus, the map root and the hand. BuildLevel works from the inside out: the task goes
 * into the stage, and the stage into the level.
 */
using Engine;

namespace Game;

/// <summary>The scene in which the city runs, and the level that fills it.</summary>
static class ScenePlay
{
    public static void Build()
    {
        QVGameManager.Build();
        var view = new SceneObject("Main Camera") { Position = new(0, 1.6f, -11) };
        view.Add<Camera>();
        view.Add<CameraBrain>();
        view.Add<SoundListener>();

        var screens = new SceneObject("Screens");
        var map = new SceneObject("_mapRoot");
        // Hangs from the camera, so it goes along with the view.
        var hand = new SceneObject("_parentHand", view);
        SceneObject.Build("Controllers", null, root =>
        {
            root.Add<ControllerCameraManager>();
            root.Add<ControllerUI>(ui =>
            {
                ui._menuMain = new SceneObject("_menuMain", screens).Add<QVPfUIMenuMain>();
                ui._menuPlaying = new SceneObject("_menuPlaying", screens).Add<QVPfUIMenuPlaying>();
                ui._menuPlayResultSuccess = new SceneObject("_menuPlayResultSuccess", screens).Add<QVPfUIMenuPlayResultSuccess>();
                ui._menuPlayResultFail = new SceneObject("_menuPlayResultFail", screens).Add<QVPfUIMenuPlayResultFail>();
            });
            root.Add<ControllerGame>(game => (game._mapRoot, game._parentHand) = (map, hand));
        });
    }

    /// <summary>The template of the only level.</summary>
    public static void BuildLevel(SceneObject root)
    {
        // The level has a map root of its own, apart from the one of the same name that
        // ControllerGame gets.
        var map = new SceneObject("_mapRoot", root);
        var task = new SceneObject("Task", root).Add<QVTaskMyGameMain>();
        // A further task must go into this list too; being below the root does not put it there.
        var stage = new SceneObject("Stage", root).Add<QVStageMyGame>(it => it._taskList = [task]);
        root.Add<QVLevelMapMyGame>(level => (level._mapRoot, level._stages) = (map, [stage]));
    }
}
