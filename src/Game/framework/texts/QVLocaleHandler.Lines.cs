/*
 * Chooses the text key for goals, customer talk, reviews and achievements and fetches the text
 * through GetLocalizedString. Goals come back with their placeholders still open, while
 * achievements are filled here. Keys are partly built from enum values, so renumbering the talk
 * types changes which line is found. A review draws one of five lines for its stars from the run's
 * shared random stream, so an additional call shifts later draws.
 */
using static Game.QVTaskType.QVType;

namespace Game;

/// <summary>What the game says: goals, achievements, customers and reviews.</summary>
public sealed partial class QVLocaleHandler
{
    /// <summary>The goal's text with its placeholders; <see cref="QVTaskType.DescriptionOfTask"/> fills them.</summary>
    public string DescriptionOfTask(QVStaticDataTaskInfo.QVStaticTaskInfoData? task) => task is null ? "" : GetLocalizedString(KeyOfTask(task));

    /// <summary>
    /// One kind of goal can have several texts, chosen by what it aims at. Kinds without an arm of
    /// their own, and a checkout goal that names no menu, take the key that MemberKey makes from
    /// the type.
    /// </summary>
    static string KeyOfTask(QVStaticDataTaskInfo.QVStaticTaskInfoData task)
    {
        var target = task.TargetEntityType1.InteractableType;
        // The arms below ask for the pen first, so a pen that also counts as a farm field gets the
        // animal text and not the one for crops.
        bool isField = QVInteractableType.IsTypeFarmField(target), isPen = QVInteractableType.IsTypeFarmFieldAnimal(target);
        return task.TaskType switch
        {
            Task_SetPriceOfMenuInApp or Task_SetPriceOfMenuInStore => "Task_SetPriceOfMenu",
            Task_CheckoutCustomer when task.TargetEntityType2.MenuType != 0 => "Task_CheckoutCustomer_Menu",
            Task_InstallFacility => isPen ? "Task_InstallFacility_AnimalField" : isField ? "Task_InstallFacility_CropOrchardField" : "Task_InstallFacility_Etc",
            Task_PlaceFarmSource => isPen ? "Task_PlaceFarmSource_Animal" : isField ? "Task_PlaceFarmSource_CropFruit" : "",
            Task_Feed => isPen ? "Task_Feed_Feed" : isField ? "Task_Feed_Water" : "",
            Task_ProcessProcessingUnit => QVInteractableType.IsTypeFarmProcessUnit(target) ? "Task_ProcessProcessingUnit_Processor"
                : QVInteractableType.IsTypeCooker(target) ? "Task_ProcessProcessingUnit_Cooker" : "",
            var type => MemberKey("", type),
        };
    }

    /// <summary>Only the numbered lines have a text; the design data turns "any line" into one of them.</summary>
    public string CustomerTalkOf(DescriptorElement.QVCustomerTalkType type) => type switch
    {
        >= DescriptorElement.QVCustomerTalkType.NoAvailableCounter1 and <= DescriptorElement.QVCustomerTalkType.NoAvailableCounter10 =>
            GetLocalizedString($"Talk_NoAvailableCounter{(int)type}"),
        >= DescriptorElement.QVCustomerTalkType.NoIngredient1 and <= DescriptorElement.QVCustomerTalkType.NoIngredient5 =>
            GetLocalizedString($"Talk_NoStock{(int)type - (int)DescriptorElement.QVCustomerTalkType.NoIngredient_Random}"),
        _ => "",
    };

    /// <summary>What a guest says of a day with so many stars.</summary>
    public string DailyReportCharacterChatOf(int scoreStoreReview) =>
        GetLocalizedString($"ReviewNPCChat{Math.Clamp(scoreStoreReview, 1, 5)}_{RandomGenerator.Instance.GetRange(1, 6)}");

    /// <summary>
    /// The target is cut to a whole number, 9.9 to 9, except for earned money, which is formatted
    /// as a price. The menu is read only when the text has a place for it.
    /// </summary>
    public string GetAchievementDescription(QVAchievementType.QVType type, float targetValue, QVMenuType.QVType menuType)
    {
        string format = GetLocalizedString(MemberKey("Achieve_", type));
        // Without a text the type's own name is shown, so the entry does not stay blank.
        if (format == "") return type.ToString();
        // The text itself decides: with {1} in it, {0} is the menu's name and {1} the number. Only
        // this exact spelling counts; {1:N0} would be filled with one value, fail and be shown
        // with its placeholders.
        if (format.Contains("{1}", StringComparison.Ordinal)) return GameTexts.Fill(format, NameOfMenu(menuType), (int)targetValue);
        return type == QVAchievementType.QVType.EarnMoney
            ? GameTexts.Fill(format, AfxGlobal.PriceToString(targetValue, false, true, true))
            : GameTexts.Fill(format, (int)targetValue);
    }
}
