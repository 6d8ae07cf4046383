using System.Globalization;
using System.Text;

namespace Game;

/// <summary>The numbers of the design data at a glance: what each menu earns for the work in it, and what each level brings.</summary>
public static class BalanceReport
{
    public static string Of(QVStaticData data)
    {
        var text = new StringBuilder();
        text.AppendLine("level  menu               price    cost  growing  working  a minute  made of");
        foreach (var menu in QVMenuType.GetAllMenuTypes().Select(menu => data.MenuInfo.MenuInfoOf(menu)!).OrderBy(menu => menu.UnlockCondition!.UnlockBusinessLevel).ThenBy(menu => menu.PriceAtSellThisMenu))
        {
            float price = data.MenuPriceOption.MarketPriceOf(menu.MenuType, menu.PriceAtSellThisMenu);
            var (growing, working, cost) = EffortFor(data, menu.MenuType);
            // A bed grows on its own while the player works; a quarter of its time is a fair share.
            float earned = (price - cost) / (growing / 4 + working) * 60;
            text.AppendLine(CultureInfo.InvariantCulture, $"{menu.UnlockCondition!.UnlockBusinessLevel,5}  {menu.MenuType,-18}{price,6:0.0}{cost,8:0.0}{growing,7:0} s{working,7:0} s{earned,10:0.0}  {string.Join(", ", menu.Ingredients!.Select(Name))}");
        }
        text.AppendLine().AppendLine("level  experience  brings");
        for (int level = 0; level <= DesignCheck.LastLevelWithGift; level++)
            text.AppendLine(CultureInfo.InvariantCulture, $"{level,5}{AfxNumberBalancing.StoreLevel_GetExpToStoreUpgrade(level),12}  {string.Join(", ", NewAt(data, level))}");
        return text.ToString();

        static string Name(QVDataTypeIngredientType ingredient) => ingredient.EntityType.ToString().Split(',')[1] + (ingredient.EntityCount > 1 ? $" x{ingredient.EntityCount}" : "");
    }

    /// <summary>Everything that can be had for the first time at a level.</summary>
    public static IEnumerable<string> NewAt(QVStaticData data, int level)
    {
        foreach (var record in data.EntityWrapper.All)
            if (record.UnlockCondition?.UnlockBusinessLevel == level) yield return record.EntityType.ToString().Split(',')[1];
        foreach (var menu in QVMenuType.GetAllMenuTypes())
            if (data.MenuInfo.MenuInfoOf(menu)?.UnlockCondition?.UnlockBusinessLevel == level) yield return $"licence for {menu}";
        foreach (var kind in QVStaffType.GetAllStaffKinds())
            if (data.StaffInfo.UnlockConditionOf(kind)?.UnlockBusinessLevel == level) yield return $"a {kind}";
        foreach (int section in data.StoreSection.GetAllStoreSections())
            if (data.StoreSection.UnlockConditionOf(section)?.UnlockBusinessLevel == level) yield return $"store section {section}";
        var zones = data.UnlockZone;
        if (level == zones.FarmZoneBaseLevel) yield return "farm zones";
        if (level == zones.FishingZoneBaseLevel) yield return "fishing zones";
        int terraces = TypeMembers.Of<QVInteractableType.QVType>().Count(QVInteractableType.IsTypeZoneTable);
        for (int owned = 0; owned < terraces; owned++)
            if (AfxNumberBalancing.TableZone_UnlockLevelWith(owned) == level) yield return $"terrace {owned + 1}";
        if (level == data.TipBox.TipBoxUnlockStoreLevel) yield return "tip boxes";
    }

    /// <summary>World seconds that a portion takes to grow, and to be made by hand and machine; and the dollars in its ingredients.</summary>
    static (float Growing, float Working, float Cost) EffortFor(QVStaticData data, QVEntityTypeContainer thing)
    {
        if (data.Util_AllIngredientFor(thing) is { } recipe)
        {
            var (growing, working, cost) = (0f, data.Util_GetProcessingDurationFor(thing), 0f);
            foreach (var part in recipe)
            {
                var effort = EffortFor(data, part.EntityType);
                growing += effort.Growing * part.EntityCount;
                working += effort.Working * part.EntityCount;
                cost += effort.Cost * part.EntityCount;
            }
            return (growing, working, cost);
        }
        // A fish is on the hook after about a quarter of a minute.
        if (QVFarmProduceType.IsTypeFish(thing.FarmProduceType)) return (0, 15, 0);
        foreach (var source in data.EntityWrapper.All)
        {
            if (source.EntityType.FarmSourceType == 0 || thing.FarmProduceType == 0) continue;
            if (source.FarmProduceTypeOnHarvest == thing.FarmProduceType) return (source.GrowingDurationInWorldTime / source.FarmProduceCountOnHarvest, 1, CostOfOne(source));
            if (source.FarmProduceTypeOnSlaughter == thing.FarmProduceType) return (source.GrowingDurationInWorldTime / source.FarmProduceCountOnSlaughter, 1, CostOfOne(source));
        }
        return default;
    }

    /// <summary>The source's price shared by all that it gives in its life; nothing for a tree, which gives for ever.</summary>
    static float CostOfOne(QVStaticDataEntityType.QVEntityDataInfo source)
    {
        int given = source.FarmProduceTypeOnSlaughter == 0 ? 0 : source.FarmProduceCountOnSlaughter;
        if (source.FarmProduceTypeOnHarvest != 0)
        {
            if (source.MaximumHarvestCount <= 0) return 0;
            // An egg or a pail of milk is a harvest of its own.
            given += source.MaximumHarvestCount * (QVFarmProduceType.IsTypeProducedPeriodically(source.FarmProduceTypeOnHarvest) ? 1 : source.FarmProduceCountOnHarvest);
        }
        return source.PriceCondition!.Price_Money / given;
    }
}
