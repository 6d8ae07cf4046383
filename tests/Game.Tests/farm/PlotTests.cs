/*
 * Buys a plot in the gallery city and lays crop beds where the guide path leads, checking after
 * each whether a chicken pen still fits: it does up to nine beds and no longer with ten. Then it
 * checks which of two plots is proposed for beds and for pens.
 */
using Engine;
using static Game.QVInteractableType.QVType;

namespace Game.Tests;

public sealed class PlotTests() : YardTest("gallery_city")
{
    [Fact]
    public void The_way_leads_beds_to_where_a_pen_still_fits_beside_them()
    {
        var city = Scenes.Find<QVPfCity>()!;
        var first = city.FarmZone_Get(FarmZone_1)!;
        first.SetPurchased(true);
        // Along two sides of the plot.
        for (int bed = 1; bed <= 9; bed++)
        {
            AddBed();
            Assert.True(first.HasRoomFor(FarmField_CageChicken), $"bed {bed} takes it");
        }
        AddBed();
        Assert.False(first.HasRoomFor(FarmField_CageChicken));

        // A new plot is kept for pens, though it is emptier.
        city.FarmZone_Get(FarmZone_2)!.SetPurchased(true);
        Assert.Equal(first, city.FarmZone_GetLeastInstalled(FarmField_Crop));
        Assert.Equal(city.FarmZone_Get(FarmZone_2), city.FarmZone_GetLeastInstalled(FarmField_CageChicken));

        // Asks for the place afresh each time, because earlier beds change it. The installed count
        // is raised here by hand, and one frame runs before room is checked.
        void AddBed()
        {
            var place = city.FarmZone_GetLeastInstalled(FarmField_Crop)!.GetTaskGuidePathPointFor(FarmField_Crop, Player.GetPosition()).Position;
            FarmGallery.Bed(FarmField_Crop, place, QVFarmSourceType.QVType.Crops_Wheat, 0, growth: 0, water: 1);
            city.FarmZoneInstalledCountCache_Add(FarmField_Crop, FarmZone_1);
            Frames(1);
        }
    }
}
