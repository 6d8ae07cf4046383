/*
 * Walks the entities of the design data, the menus, the staff kinds and the work speeds, and notes
 * where a text key is not in GameTexts.All or an icon is null. The local functions Text and Icon
 * add to the one list that is returned, so one row can yield several gaps.
 */
using Engine;

namespace Game;

/// <summary>What the design data names must have a name that players can read, and a picture.</summary>
public static partial class ContentCheck
{
    static List<Gap> MissingTextsAndIcons(QVStaticData data)
    {
        var gaps = new List<Gap>();
        foreach (var record in data.EntityWrapper.All)
        {
            Text(record.EntityType, QVLocaleHandler.KeyOfEntityType(record.EntityType));
            string description = QVLocaleHandler.KeyOfEntityDescription(record.EntityType);
            if (description != "") Text(record.EntityType, description);
            // Only an entity with a PriceCondition is reported for lacking a picture.
            if (record.PriceCondition is not null) Icon(record.EntityType, Icons.Of(record.EntityType));
        }
        foreach (var menu in QVMenuType.GetAllMenuTypes())
        {
            Text(menu, QVLocaleHandler.KeyOfMenu(menu));
            Icon(menu, Icons.Of(menu));
        }
        foreach (var kind in QVStaffType.GetAllStaffKinds())
        {
            Text(kind, QVLocaleHandler.KeyOfStaffRole(kind));
            Text(kind, QVLocaleHandler.KeyOfStaffRoleDescription(kind));
            Icon(kind, Icons.Of(kind));
        }
        foreach (var work in DescriptorElement.GetAllWorkSpeedTypes())
        {
            // These keys are built from the printed form of the value, so a change of that form
            // needs new keys in the texts.
            Text(work, $"WorkSpeed_{work}");
            Text(work, $"WorkSpeedDesc_{work}");
            Icon(work, Icons.Of(work));
        }
        return gaps;

        void Text(object row, string key)
        {
            if (!GameTexts.All.ContainsKey(key)) gaps.Add(new($"{row}", key == "" ? "no name" : $"no text {key}"));
        }

        void Icon(object row, Sprite? icon)
        {
            if (icon is null) gaps.Add(new($"{row}", "no icon"));
        }
    }
}
