/*
 * Runs a timed offer of a temporary worker and reports the press on its video button through a
 * callback. SetStaffRole fills the slip, EnableRV with a duration opens the offer and sets its
 * clock, and TryToShow of the base class slides it in. From then on OnFrame spends the time, and
 * at zero it hides the slip and ends the offer.
 */
using Engine;

namespace Game;

/// <summary>Offers a free worker for a postcard, for a while.</summary>
public sealed class QVPfUIHireStaffByRV : OfferBanner
{
    public QVLocalizeWithParam? _textStaffRoleNameParam;
    public Image? _iconStaff;
    public Label? _textRemainedTime;
    public QVPfUISimpleButton? _btnFillTrayByRV;

    QVStaffType.QVKind _staffKind;
    float _remained;
    /// <summary>
    /// The whole second last written to the label. No countdown gives -1, so the first call writes.
    /// </summary>
    int _shownSeconds = -1;

    public Action<QVPfUIHireStaffByRV, QVPfUISimpleButton>? OnButtonHireStaffByRV { get; set; }

    protected override void OnCreate()
    {
        _btnFillTrayByRV!.OnButtonClicked = button =>
        {
            if (IsOffering && IsShowing) OnButtonHireStaffByRV?.Invoke(this, button);
        };
    }

    public void SetStaffRole(QVStaffType.QVKind kind)
    {
        _staffKind = kind;
        _textStaffRoleNameParam!.SetParamString(new(QVLocaleHandler.KeyOfStaffRole(kind), NeedTranslate: true), Design.StaffInfo.HiringMinutesForTemporary);
        _iconStaff!.Show(Design.StaffInfo.IconOfStaff(kind));
    }

    public QVStaffType.QVKind GetStaffRole() => _staffKind;

    /// <summary>Opens the offer for so many seconds without showing it; they run only while it shows and can be taken.</summary>
    public void EnableRV(float duration)
    {
        EnableRV();
        _remained = duration;
        _ShowRemainedTime();
    }

    protected override void OnFrame()
    {
        // The clock stands still while the slip is hidden or the load checker is waiting.
        if (!IsOffering || !IsShowing || QVPfUIADLoadChecker.IsWaiting) return;
        _remained -= Time.Delta;
        _ShowRemainedTime();
        if (_remained > 0) return;
        TryToHide(withEffect: true);
        EndOffer();
    }

    void _ShowRemainedTime()
    {
        // Only decides when the text is made anew: 4.2 and 4.1 both round up to 5, at 4.0 it is 4
        // and the label changes.
        int seconds = (int)MathF.Ceiling(MathF.Max(_remained, 0));
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        _textRemainedTime!.Text = AfxGlobal.TimeToString(_remained, false, true);
    }
}
