/*
 * Builds the two screens that open the game: the story in three pictures, and the greeting that
 * presents the task panel. Both lie at the order of dialogs, need the pointer and dim what is
 * below. Each puts its content under one object, _scaleObject, which its component receives, with
 * the dimming outside it. Introduction lets Add make its component, while TaskIntroduction gets
 * one from its caller, fills it and adds it last.
 */
using Engine;

namespace Game;

static partial class Screens
{
    /// <summary>What the game is about in three pictures: it grows, it is baked, somebody is happy.</summary>
    static void Introduction(SceneObject root)
    {
        root.Screen(Look.Dialogs, needsPointer: true);
        root.Over("Dim").Veil();
        var panel = root.Panel("_scaleObject", Look.Middle, default, new(980, 700), 44);
        panel.Header(Look.Go, "Intro_Title", 100);

        // The order is the order of the story, from left to right. The places and arrows below are
        // worked out for three pictures.
        Sprite?[] story =
        [
            Icons.Of(QVFarmProduceType.QVType.Crops_Wheat), Icons.Of(QVMenuType.QVType.Bread),
            Icons.Of(DescriptorElement.QVNPCEmotionType.Happy),
        ];
        for (int i = 0; i < story.Length; i++)
        {
            // Gives -290, 0 and 290, so the middle picture stands in the centre of the panel.
            float x = (i - 1) * 290;
            var plate = panel.Area("Story", Look.Middle, new(x, 55), new(220));
            plate.Over("Plate").Plate(Look.Card, 110, 5);
            plate.Icon("Picture", Look.Middle, default, 176, story[i]);
            // An arrow belongs to the picture on its right, so the first has none. It stands 145
            // to the left, half the distance: plates of 220 at 290 apart leave a gap of 70 for its
            // 56.
            if (i == 0) continue;
            var arrow = panel.Area("Arrow", Look.Middle, new(x - 145, 55), new(56));
            arrow.Over("Plate").Plate(Look.Buy, 28, 3);
            arrow.Icon("Sign", Look.Middle, default, 44, Icons.ArrowRight).PointsOn = true;
        }
        panel.Write("Text", Look.Bottom, new(0, 112), new(640, 120), 40, Look.Ink).Key("Intro_Welcome").Wrapped();
        var next = panel.Write("Continue", Look.Bottom, new(0, 46), new(600, 50), 32, Look.SoftInk).Key("Common_ClickToContinue");
        // Swings between full cover and 0.35 without end, 0.8 seconds each way.
        next.CoverTo(0.35f, 0.8f).With(Ease.InOutSine).Repeat(-1, swing: true);
        root.Add<QVPfUIInitialIntroductionScreen>(screen => screen._scaleObject = panel);
    }

    /// <summary>Says hello, and shows where the next task will stand from now on.</summary>
    static void TaskIntroduction(SceneObject root, QVPfUIInitialIntroductionTaskScreen screen)
    {
        root.Screen(Look.Dialogs, needsPointer: true);
        // Clear but touchable, so a press anywhere stays on this screen. The dimming is an object
        // of its own, because it gets a Fade below, which the touch area does without.
        root.Over("Touch").Fill(Colour.Clear, isTouchable: true);
        var dim = root.Over("Dim");
        dim.Fill(Look.Dim);
        var scale = root.Over("_scaleObject");
        var words = scale.Over("_words");
        var card = words.Area("Card", Look.Middle, new(0, -60), new(980, 230));
        card.Shadow(34);
        card.Over("Plate").Plate(Look.Paper, 34, 4);
        var text = card.Over("_textEffectDescription", 50, 20, 50, 20)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (44, 26, Look.Middle, Look.Ink)).Wrapped();
        // Hangs on the scaled object and not on the words. The words and the dimming each have a
        // Fade in _words, so they can go while the panel stays in sight.
        var task = TaskPanel(scale, "_rootUINextTask", Look.Middle, new(0, 190));
        task.Write("Text", Look.Left, new(112, 0), new(396, 90), 34, Look.Ink).Wrapped(0.9f).Key("Task_TutorialRotate");
        var next = scale.Write("_rootTextTapToContinue", Look.Middle, new(0, -240), new(800, 60), 36, Look.White).Key("Common_ClickToContinue").Outlined(3, Look.Ink);
        (screen._scaleObject, screen._rootUINextTask, screen._rootTextTapToContinue, screen._words) = (scale, task, next.Object, [dim.Add<Fade>(), words.Add<Fade>()]);
        // The effect sits on the object of the label and is given that label to work on.
        screen._textEffectDescription = text.Object.Add<QVTextEffectShowUp>(effect => effect._text = text);
        // Added last, when the references are set, so the screen finds them from its first call
        // on.
        root.Add(screen, null);
    }
}
