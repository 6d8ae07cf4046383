using Engine;

namespace Game;

/// <summary>The player at the first place to fish, which is his, with casts of the net in his pocket.</summary>
static class FishingGallery
{
    public const string Scene = "gallery_fishing";

    public static void Build()
    {
        var place = CityPlan.FishingZone(1);
        PlayerStart.Build(place + new System.Numerics.Vector3(1, 0, 0), heading: -90);
        PlayerTemplate.AddCommands();
        new SceneObject("Pier").Add<Start>();
    }

    // The services wake with the scene.
    sealed class Start : Component
    {
        protected override void OnFirstFrame()
        {
            const QVInteractableType.QVType First = QVInteractableType.QVType.FishingZone_1;
            var city = Exhibit.Of(QVObjectPoolItemType.QVPfCity1).Get<QVPfCity>()!;
            Hub.City_Register(city);
            CityRecord.GlobalItems.FishingZone_SetPurchased(First, false);
            Saves.Status.BusinessLevel_SetCurrentLevel(10, false);
            Saves.GlobalItems.FishingNet_AddPurchasedCount(new(QVFishingToolType.QVType.FishingNet_Normal), 9, false);
            city.FishingZone_Get(First)!.SetPurchased(true);
        }
    }
}
