/*
 * Offers a video in return for more experience on the current business day. A watched video writes
 * that day to the save and reports true, while leaving reports false. The multiplier is only named
 * in the texts here; nothing is multiplied.
 */
using Engine;

namespace Game;

/// <summary>Offers more experience for a day, for a postcard.</summary>
public sealed class QVPfUIQueryXPBoost : Dialog
{
    public Label? _textMainTitle, _textSimpleDesciptionRV;
    public QVPfUISimpleButton? _btnWatchAD;

    Action<bool, QVPfUIQueryXPBoost>? _onExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        // Watched is watched: the day gets its boost also when the dialog has been closed meanwhile.
        _btnWatchAD?.OnButtonClicked = _ => Managers.Instance!.UtilWatchVideo(QVRewardElement.QVRewardADType.XPBoostForToday, () =>
        {
            // The day is read when the video ends, not when the dialog opened.
            Saves.RVStatus.DayToApplyXPBoost = ArchiveManager.CurrentBusinessDay;
            Saves.RVStatus.Save();
            // Comes after the save, so the opener already finds the boost in place. If the dialog
            // was cleaned up meanwhile, the callback is null and is skipped.
            _ProcessExit(true);
        });
    }

    public void ShowDialogBox(bool withEffect, Action<bool, QVPfUIQueryXPBoost>? onExit)
    {
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        _onExit = onExit;
        _textMainTitle?.Text = _Filled("XPBoost_Title");
        _textSimpleDesciptionRV?.Text = _Filled("TextRVXPBoostDesc");
        _ShowUI(true, withEffect);
    }

    /// <summary>
    /// Takes the number from Define, so title and description follow when the multiplier is
    /// changed.
    /// </summary>
    static string _Filled(string key) => GameTexts.Fill(QVLocaleHandler.Instance.GetLocalizedString(key), Define.XPMultiplierOnBoost);

    protected override void _OnButtonExit() => _ProcessExit(false);

    void _ProcessExit(bool success)
    {
        _onExit?.Invoke(success, this);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _onExit = null;
    }
}
