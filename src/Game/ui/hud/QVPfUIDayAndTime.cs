/*
 * Compares the game clock with the last shown day and minute on each frame, and writes a label
 * only when its value has changed. Level, bar and boost icon are not polled: after the first frame
 * they change only when one of the StoreLevel methods is called.
 */
using System.Globalization;
using Engine;

namespace Game;

/// <summary>The business day, the store's clock and how far the store's level has come.</summary>
public sealed partial class QVPfUIDayAndTime : BehaviourProperty
{
    public SceneObject? _pivot, _rootXPBoostIcon;
    public QVLocalizeWithParam? _textDay, _textStoreLevelParam;
    public Label? _textTime, _textTimeAmPm, _textAdditionalXP;
    public QVPfUIProgressBarEx? _progressCafeLevel;

    /// <summary>
    /// No day or minute of the clock is -1, so the first valid time is written.
    /// </summary>
    int _shownDay = -1, _shownMinute = -1;

    protected override void OnFirstFrame()
    {
        RefreshDayAndTime();
        StoreLevel_Refresh(false, 0);
        StoreLevel_RefreshXPBoostStatus();
    }

    protected override void OnFrame() => RefreshDayAndTime();

    public void RefreshDayAndTime()
    {
        var time = Clock.GetCurrentGameTime();
        if (!time.HasValue()) return;
        if (time.Day != _shownDay) _textDay?.SetParamString((_shownDay = time.Day).ToString("D2", CultureInfo.InvariantCulture));
        int minute = (int)(time.ElapsedSecond / 60);
        // The day is dealt with before this return, as it does not need the two clock labels.
        if (minute == _shownMinute || _textTime is null || _textTimeAmPm is null) return;
        _shownMinute = minute;
        int hour = minute / 60;
        // Turns 24 hours into 12: hour 0 gives 11 % 12 + 1 = 12, and hour 13 gives 24 % 12 + 1 =
        // 1. Minute 785 is thus 01:05 PM.
        _textTime.Text = string.Create(CultureInfo.InvariantCulture, $"{(hour + 11) % 12 + 1:D2}:{minute % 60:D2}");
        _textTimeAmPm.Text = hour < 12 ? "AM" : "PM";
    }

    public void StoreLevel_Refresh(bool showEffect, float additionalExp)
    {
        var status = Saves.Status;
        int level = status.BusinessLevel_GetCurrentLevel();
        float need = AfxNumberBalancing.StoreLevel_GetExpToStoreUpgrade(level + 1);
        _textStoreLevelParam?.SetParamString(level);
        // Where the next level needs no experience the bar is full, which also avoids a division
        // by zero.
        _progressCafeLevel?.SetValue(need > 0 ? status.BusinessLevel_GetCurrentExp() / need : 1, true);
        if (showEffect) _ShowGain(additionalExp);
    }

    public void StoreLevel_SetFull(bool showEffect, float additionalExp)
    {
        _progressCafeLevel?.SetValue(1, true);
        if (showEffect) _ShowGain(additionalExp);
    }

    public void StoreLevel_RefreshXPBoostStatus() => _rootXPBoostIcon?.SetActive(Saves.Util_IsXPBoostActive());

    void _ShowGain(float additionalExp)
    {
        if (additionalExp <= 0 || _textAdditionalXP is not { } text) return;
        // An earlier gain may still be fading; its end would empty the new text. Stopped halfway
        // it leaves scale and cover anywhere, so both are set anew.
        Tweens.StopOf(text.Object);
        (text.Object.LocalScale, text.Colour) = (System.Numerics.Vector3.One, text.Colour.WithCover(1));
        // The fraction is dropped: 12.9 shows as +12.
        text.Text = string.Create(CultureInfo.InvariantCulture, $"+{(int)additionalExp}");
        text.Object.ScaleTo(1.2f, 0.5f).Repeat(4, swing: true).Then(() => text.CoverTo(0, 1).Then(() => text.Text = ""));
    }

    public System.Numerics.Vector3 GetCenterPosition() => (_pivot ?? Object).Rectangle?.Centre ?? Object.Position;
}
