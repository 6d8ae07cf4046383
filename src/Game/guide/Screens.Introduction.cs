using Engine;

namespace Game;

static partial class Screens
{
    /// <summary>What the game is about in three pictures: it grows, it is baked, somebody is happy.</summary>
    static void Introduction(SceneObject root)
    {
        root.Screen(Look.Dialogs, needsPointer: true);
        root.Over("Dim").Fill(Look.Dim, isTouchable: true);
        var panel = root.Panel("_scaleObject", Look.Middle, default, new(980, 700), 44);
        panel.Header(Look.Go, "Intro_Title", 100);

        Sprite?[] story =
        [
            Icons.Of(QVFarmProduceType.QVType.Crops_Wheat), Icons.Of(QVMenuType.QVType.Bread),
            Icons.Of(DescriptorElement.QVNPCEmotionType.Happy),
        ];
        for (int i = 0; i < story.Length; i++)
        {
            float x = (i - 1) * 290;
            var plate = panel.Area("Story", Look.Middle, new(x, 55), new(220));
            plate.Over("Plate").Plate(Look.Card, 110, 5);
            plate.Icon("Picture", Look.Middle, default, 176, story[i]);
            if (i == 0) continue;
            var arrow = panel.Area("Arrow", Look.Middle, new(x - 145, 55), new(56));
            arrow.Over("Plate").Plate(Look.Buy, 28, 3);
            arrow.Icon("Sign", Look.Middle, default, 44, Icons.ArrowRight);
        }
        panel.Write("Text", Look.Bottom, new(0, 112), new(640, 120), 40, Look.Ink).Key("Intro_Welcome").Wrapped();
        var next = panel.Write("Continue", Look.Bottom, new(0, 46), new(600, 50), 32, Look.SoftInk).Key("Common_ClickToContinue");
        next.CoverTo(0.35f, 0.8f).With(Ease.InOutSine).Repeat(-1, swing: true);
        root.Add<QVPfUIInitialIntroductionScreen>(screen => screen._scaleObject = panel);
    }
}
