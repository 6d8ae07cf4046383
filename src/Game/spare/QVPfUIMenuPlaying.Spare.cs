/*
 * Gives access to parts of the menu shown during play and moves its top, left and right groups
 * together. The groups slide by their rectangles' offsets, each with its own tween.
 */
using System.Numerics;
using Engine;

namespace Game;

public sealed partial class QVPfUIMenuPlaying
{
    public QVPfUISimpleButton? ButtonAchievement => _btnAchievement;
    public QVPfUISimpleButton? ButtonCustomerOrder => _btnCustomerOrder;

    /// <summary>Only a game of several levels has it.</summary>
    public Label? _textLevel;
    public void SetLevelNumber(int level) => _textLevel?.Text = AfxGlobal.LevelNumberToLevelText(level);

    /// <summary>Slides everything out of the screen, or back.</summary>
    public void ShowUIForSpecialItem(bool bShow, float duration)
    {
        const float Away = 512;
        Slide(_layoutTop!, new(0, Away));
        Slide(_layoutLeft!, new(-Away, 0));
        Slide(_layoutRight!, new(Away, 0));

        void Slide(SceneObject group, Vector2 away)
        {
            // True sends the group away by its vector; false brings it back to offset zero.
            var (area, to) = (group.Rectangle!, bShow ? away : default);
            // Starting at the present offset lets a slide turn back midway without a jump, once
            // the running tween is stopped.
            var from = area.Offset;
            Tweens.StopOf(group);
            Tweens.Value(group, 0, 1, duration, part => area.Offset = Vector2.Lerp(from, to, part));
        }
    }

    public void GameTip_RemoveAllTips() => _uiGameTip!.RemoveAllTips();

    public Vector3 OrderApp_GetButtonPos() => _btnPhoneForOrder!.GetCenterPosition();
}
