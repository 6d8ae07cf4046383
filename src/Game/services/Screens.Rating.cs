/*
 * Builds the rating dialog: a framed panel with a message, five stars and two buttons. The parts
 * are put into the QVPfUIRateMyApp as they are made, and it joins root last, because its OnCreate
 * uses them.
 */
using Engine;

namespace Game;

static partial class Screens
{
    static void RateMyApp(SceneObject root)
    {
        const float Size = 120;
        var dialog = new QVPfUIRateMyApp();
        var (panel, _) = Frame(root, dialog, Look.Tell, "Rating_Title", new(860, 560));
        panel.Write("Message", Look.Top, new(0, -130), new(760, 60), 38, Look.Ink).Key("Rating_Message");
        dialog._stars = new QVPfUIRateMyApp.Star[5];
        for (int i = 0; i < dialog._stars.Length; i++)
        {
            // The third star stands in the middle: with a step of 120 + 16 = 136 they lie at -272,
            // -136, 0, 136 and 272.
            var star = panel.Area($"Star {i + 1}", Look.Middle, new((i - 2) * (Size + 16), 0), new(Size));
            // Both looks lie on the same spot; the dialog switches between them through IsOn of
            // the QVUtilObjectOnOff below.
            var (on, off) = (star.Over("On"), star.Over("Off"));
            on.Add<Image>(image => image.Sprite = Icons.Of(Icons.Sign.Star));
            off.Add<Image>(image => (image.Sprite, image.IsGrey, image.Colour) = (Icons.Of(Icons.Sign.Star), true, Colour.White.WithCover(0.35f)));
            var (normal, disabled) = (star.Over("Normal"), star.Over("Disabled"));
            // Has no colour but takes touches, so the star shows and can still be clicked.
            normal.Fill(Colour.Clear, isTouchable: true);
            star.Add<QVFXScaleUpDown>();
            var button = star.Add<QVPfUISimpleButton>(it => (it._pivot, it._btnNormal, it._btnDisabled) = (star, normal.Add<Button>(), disabled.Add<Button>()));
            dialog._stars[i] = new(button, star.Add<QVUtilObjectOnOff>(it => (it._on, it._off) = (on, off)));
        }
        dialog._btnNotSubmit = panel.Button("_btnNotSubmit", Look.Back, Look.Bottom, new(-200, 44), new(340, 100), "Rating_Later");
        dialog._btnSubmit = panel.Button("_btnSubmit", Look.Go, Look.Bottom, new(200, 44), new(340, 100), "Rating_Submit").ForMainKey();
        root.Add(dialog, null);
    }
}
