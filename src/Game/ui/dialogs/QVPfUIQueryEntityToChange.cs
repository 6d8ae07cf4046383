/*
 * Opens the choice list with no target to bring into view, or destroys itself when there is
 * nothing to choose or nobody listens.
 */
namespace Game;

/// <summary>Lets the player choose one of several things.</summary>
public sealed class QVPfUIQueryEntityToChange : ChoiceDialog
{
    protected override string ListViewPrefabName => nameof(QVPfUIQueryEntityToChangeItem);

    public void ShowDialogBox(List<QVEntityTypeContainer>? entities, bool withEffect, Action<bool, QVEntityTypeContainer>? onExit)
    {
        if (entities is { Count: > 0 } && onExit is not null) Offer(entities, default, withEffect, onExit);
        else DestroySelf();
    }
}
