using Engine;

namespace Game;

/// <summary>A list for the staff of a branch. Nobody is in it yet.</summary>
public sealed class QVPfUIOrderAppStaff_StaffRole : Component
{
    public RecyclingList? _listScrollView;
    public Label? _textTitle;
    public Image? _iconTitle;

    public int BranchType { get; private set; }
    public void SetBranchType(int branchType) => BranchType = branchType;

    public void SetTitleText(string text) => _textTitle?.Text = text;
    public void SetTitleIcon(Sprite? sprite) => _iconTitle?.Show(sprite);

    /// <summary>Who asks for it opens it.</summary>
    public static QVPfUIQueryHireStaff? _TryToShowDialogQueryPurchaseStaff() => Pool.PopupObject<QVPfUIQueryHireStaff>(QVObjectPoolItemType.QVPfUIQueryHireStaff, null);
}
