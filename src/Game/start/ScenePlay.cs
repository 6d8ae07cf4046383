/*
 * Puts together the play scene and the template of its level. Build registers commands, then makes
 * the camera, the screens, the curtain, the event system, the map root and the player's hand, and
 * last the controllers, which receive those objects as references. BuildLevel works from the
 * inside out: the task goes into the stage's list, the stage into the level's.
 */
using Engine;

namespace Game;

/// <summary>The scene in which the city runs, and the level that fills it.</summary>
static class ScenePlay
{
    public static void Build()
    {
        QVTaskMyGameMain.RegisterCommands();
        ServesAtOnce.RegisterCommands();
        StaffCommands.Register();
        PlayerTemplate.AddCommands();
        FarmGallery.AddCommands();
        var view = new SceneObject("Main Camera") { Position = new(0, 1.6f, -11) };
        view.Add<Camera>();
        view.Add<CameraBrain>();
        view.Add<SoundListener>();

        var screens = new SceneObject("Screens").Screen(Look.Hud);
        SceneObject.Build("_whatToDo", null, Screens.WhatToDo);
        SceneObject.Build("_paymentErrorMessage", null, Screens.PaymentErrorMessage);
        var curtain = new SceneObject("Curtain").Screen(Look.Curtain);
        // The colour is that of the splash, loading and title scenes, so a closed curtain looks
        // like their paper.
        curtain.Over("Paper").Fill(SceneStart.Paper, isTouchable: true);
        curtain.Get<Canvas>()!.HidesWorld = true;
        // Made switched off and handed to ControllerGame below; nothing in this method turns it
        // on.
        var events = new SceneObject("_eventSystemForLateActive");
        events.Add<EventSystem>();
        events.SetActive(false);
        var map = new SceneObject("_mapRoot");
        var hand = PlayerTemplate.Hand(view);
        // Comes last, because the callbacks use the curtain, screens, map, hand and events made
        // above.
        SceneObject.Build("Controllers", null, root =>
        {
            root.Add<ControllerCameraManager>();
            root.Add<QualityWatch>();
            root.Add<ControllerUI>(ui =>
            {
                ui._curtain = curtain;
                ui._menuMain = Screens.LevelAhead();
                ui._menuPlaying = Screens.Hud(screens);
                ui._menuPlayResultSuccess = Screens.LevelWon();
                ui._menuPlayResultFail = Screens.LevelLost();
            });
            root.Add<ControllerGame>(game => (game._mapRoot, game._parentHand, game._eventSystemForLateActive) = (map, hand, events));
        });
    }

    /// <summary>The template of the only level.</summary>
    public static void BuildLevel(SceneObject root)
    {
        // Has the same name as the map root in Build but is another object, which belongs to the
        // level.
        var map = new SceneObject("_mapRoot", root);
        var task = new SceneObject("Task", root).Add<QVTaskMyGameMain>();
        var stage = new SceneObject("Stage", root).Add<QVStageMyGame>(it => it._taskList = [task]);
        root.Add<QVLevelMapMyGame>(level => (level._mapRoot, level._stages) = (map, [stage]));
    }
}
