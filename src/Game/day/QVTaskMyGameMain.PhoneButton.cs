using Engine;

namespace Game;

/// <summary>The phone's button: it is hidden until the player is told what it is for, and goals that are done there get a hand.</summary>
public sealed partial class QVTaskMyGameMain
{
    /// <summary>It is hidden until the player has been shown what it is for.</summary>
    public bool UIOrderButton_IsVisible() => _Hud?.ButtonPhoneForOrder?.IsVisible() == true;

    void _PointAtPhone()
    {
        if (!Saves.Tutorial.HasShownPhone) TryToShowTutorialForOrderAppButton();
        else _ShowHandAtPhone();
    }

    void _ShowHandAtPhone()
    {
        if (_mainCharacter?.IsOccupyingSomething() == true || _Hud?.ButtonPhoneForOrder is not { } button) return;
        button.ShowObject(true);
        _TryToClearHandClick();
        _handClick = Pool.PopupObject<QVPfUIHandClick>(QVObjectPoolItemType.QVPfUIHandClick, button.Object);
        _handClick?.SetFlip(false);
        _handClick?.StartHandClick(button.GetCenterPoint());
    }

    void _TryToClearHandClick()
    {
        _handClick?.DestroySelf();
        _handClick = null;
    }

    /// <summary>Once ever: no guest comes before the player knows the phone.</summary>
    public void TryToShowTutorialForOrderAppButton()
    {
        if (Saves.Tutorial.HasShownPhone || _mainCharacter?.IsOccupyingSomething() == true) return;
        Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuButton_OrderApp, 1, true);
        if (Pool.CreateObject<QVPfUITutorialMenuButton>(QVObjectPoolItemType.QVPfUITutorialMenuButton, null) is not { } introduction)
        {
            _ShowHandAtPhone();
            return;
        }
        introduction.SetDescription(QVLocaleHandler.Instance.GetLocalizedString("TextTutorialMenuButtonOrderApp"));
        introduction.StartTutorial(_Hud?.ButtonPhoneForOrder?.GetCenterPosition() ?? default, _ShowHandAtPhone);
    }

    /// <summary>Who goes his own way learns of it on the second day.</summary>
    IEnumerator<Wait> _RoutineTryToShowTutorialForOrderAppButton()
    {
        if (Saves.DayAndNight.GetCurrentGameTime().Day <= 1) yield break;
        yield return Wait.Seconds(0.5f);
        TryToShowTutorialForOrderAppButton();
    }
}
