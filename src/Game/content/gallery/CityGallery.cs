using System.Globalization;
using Engine;

namespace Game;

/// <summary>The city by itself, for pictures.</summary>
static class CityGallery
{
    public const string Scene = "gallery_city";

    public static void Build()
    {
        PlayerStart.Build(new(0, 0, -11), heading: 0);
        var city = Exhibit.Of(QVObjectPoolItemType.QVPfCity1);
        Navigation.Add(city);
        // "buy 20" opens the first plots of each kind.
        Script.Commands["buy"] = words =>
        {
            foreach (var root in (string[])["_rootFarmZone", "_rootFarmZoneFishing", "_rootTableZone"])
                foreach (var zone in city.Part(root)!.Children.Take(int.Parse(words[0], CultureInfo.InvariantCulture)))
                {
                    var plot = zone.Get<QVPfZoneBase>()!;
                    plot.SetPurchased(true);
                    if (plot is QVPfZoneFarm) CityRecord.GlobalItems.FarmZone_SetPurchase(plot.EntityType.InteractableType, false);
                }
            city.Get<QVPfCity>()!.FarmZoneFence_OnPurchasedStateChanged();
        };
        // "furnish" puts up what stands there on the first day.
        Script.Commands["furnish"] = _ =>
        {
            foreach (var marker in city.GetAllBelow<QVPfDefaultInstallMarker>())
                Templates.Copy(ObjectPoolManager._PathOf(ObjectPoolManager.KeyOf(marker._installEntityType)), marker.Object);
        };
        // "store 3" shows the store as it is at that level.
        Script.Commands["store"] = words => city.GetBelow<QVPfStore>()!.SetSection(int.Parse(words[0], CultureInfo.InvariantCulture));
    }
}
