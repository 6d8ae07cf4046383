namespace Game;

/// <summary>Why the way leads elsewhere while a goal has to wait: a few words, with the goods that they are about.</summary>
/// <param name="Field">Has to be built for them first.</param>
public readonly record struct GoalDetour(string? Reason, QVEntityTypeContainer Goods = default, QVEntityTypeContainer Field = default)
{
    public const string StoreNeeds = "Detour_StoreNeeds", Order = "Detour_Order", GetMeat = nameof(QVTaskType.QVType.Task_Slaughter),
        GivesNothingMore = "Detour_GivesNothingMore", StillMissing = "Detour_StillMissing";

    public string? Text => Reason is null ? null : QVLocaleHandler.Instance.GetLocalizedString(Reason, _Names);

    string _Names => QVLocaleHandler.Instance.Listed(new[] { Field, Goods }.Where(static thing => thing.HasValue()).Select(QVLocaleHandler.Instance.NameOfEntityType));
}
