using Engine;

namespace Game;

/// <summary>Says that energy or money is missing and shows the way to the bank.</summary>
public sealed class QVPfUIGuideNotEnoughEnergy : YesNoDialog
{
    /// <summary>Of the panel, with a reason and without one.</summary>
    public const float Height = 620, LowHeight = 510;

    public Label? _textTitle;
    public Label[] _textReason = [];
    public QVPfUISimpleButton? _btnMoveToBank { get => _btnYes; set => _btnYes = value; }
    public SceneObject? _rootEnergy, _rootMoney;

    /// <summary>Asks whether the player wants to go where he gets more.</summary>
    public static void ShowWayToBank(bool isEnergy, Action goToBank, string reason = "")
    {
        if (Pool.PopupObject<QVPfUIGuideNotEnoughEnergy>(QVObjectPoolItemType.QVPfUIGuideNotEnoughEnergy, null) is not { } guide) return;
        guide.SetReasonText(reason);
        guide.ShowDialogBox(isEnergy, true, isWanted =>
        {
            if (isWanted) goToBank();
        });
    }

    public void SetReasonText(string reason)
    {
        foreach (var text in _textReason) text.Text = reason;
    }

    public void ShowDialogBox(bool isEnergy, bool withEffect, Action<bool>? onExit)
    {
        if (onExit is null)
        {
            DestroySelf();
            return;
        }
        if (_rootScale?.Rectangle is { } panel) panel.SizeDelta = panel.SizeDelta with { Y = _textReason is [{ Text: "" }, ..] ? LowHeight : Height };
        _rootEnergy?.SetActive(isEnergy);
        _rootMoney?.SetActive(!isEnergy);
        if (_textTitle is not null && QVLocaleHandler.HasInstance())
            _textTitle.Text = QVLocaleHandler.Instance.GetLocalizedString(isEnergy ? QVLocaleHandler.MessageNoEnergyTitle : QVLocaleHandler.MessageNoMoneyTitle);
        _Ask(withEffect, onExit);
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        // The next opener may have no reason to give.
        SetReasonText("");
    }
}
