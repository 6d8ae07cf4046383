using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

public sealed class TemplateTests : IDisposable
{
    public TemplateTests()
    {
        Run.Start(new RunOptions());
        Log.Throws = true;
        GameContent.Register();
    }

    public void Dispose()
    {
        string folder = Storage.Folder;
        Run.End();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Everything_that_is_delivered_grown_cooked_or_installed_can_be_seen_and_stands_on_the_ground()
    {
        foreach (var key in Enum.GetValues<Key>())
        {
            if (key is not (> Key.QVPfCity1 and < Key.QVPfCustomerChatDialog or >= Key.QVPfMenuServeTableTray and <= Key.QVPfMenuCoffeeLatte)) continue;
            var thing = Templates.Copy(ObjectPoolManager._PathOf(key));
            Assert.True(thing is not null, $"{key} has no template");
            var meshes = thing.GetAllBelow<MeshRenderer>().Where(renderer => renderer.Mesh is not null).ToList();
            Assert.True(meshes.Count > 0, $"{key} can't be seen");
            // Bodies are posed by their joints.
            if (meshes.Exists(renderer => renderer.Joints.Length > 0)) continue;
            float low = meshes.Min(renderer => renderer.Object.Position.Y + renderer.Mesh!.Low.Y);
            Assert.True(low is > -0.08f and < 0.1f, $"{key} stands {low} m over the ground");
        }
    }

    // What the game's own components look for in the templates.
    [Theory]
    [InlineData(Key.QVPfContainerBoxCropWheat, "_containerBoxSpace _pivot _parentEntity _door_0 _centerPoint")]
    [InlineData(Key.QVPfTableTableAnd4Chair_2, "_allChairs_3 _foodPoint _sittingPoint _enteringTablePoint _cleaningPoint _installArea _areaEdges_3 _pointCenter _rootNavMeshObstacles")]
    [InlineData(Key.QVPfBoxShelf, "_storages_5 _parentBox _rootCanvas _iconContents _textContents _staffPoint _rootRaycastBlocker")]
    [InlineData(Key.QVPfServingStation, "_servingStationPoints_7 _pivot _emptyPlate _staffPoints_Working")]
    [InlineData(Key.QVPfCookerOven, "_scaler_0 _effectProcessing_0 _visualRootForHasCompletedItem _viewCameraForPlayer _staffPoints_Working _staffPoints_Ready")]
    [InlineData(Key.QVPfFarmProcessUnitMill, "_rotator_0 _effectProcessing_0 _pointIndicator _rootVisualRenderer_0")]
    [InlineData(Key.QVPfFarmSprinkler, "_rotator _rootsWateringEffect_2 _rootRadiusPreview")]
    [InlineData(Key.QVPfFarmFieldCrops, "_renderersForWaterTint_0 _pointsFarmSources_3 _pointsFarmProduce _farmFeedBin _farmFieldSourceSign _iconRenderer_0 _farmSpecialFeedQuantity _center")]
    [InlineData(Key.QVPfFarmFieldCageCow, "_pointsFarmSources_2 _farmFeedBin _rootMesh _farmProduceBasket _entityContainer _textName_0")]
    [InlineData(Key.QVPfFarmSourceCropWheat, "_scaleRootForGrowing_0 _visualNormal_0 _visualWithered_0 _wheatVisual_0 _on _off _spawnPointForFarmProduces_0")]
    [InlineData(Key.QVPfMenuServeTableTray, "_objTrayMesh _pointCenter _pointsForMenu_3")]
    [InlineData(Key.QVPfCustomerTrayTrash, "_pivot _trashMainFood _rootCash")]
    [InlineData(Key.QVPfFarmMilkBasket, "_surfaceMilk _surfacePosFrom _surfacePosTo")]
    public void Templates_carry_their_named_parts(Key key, string parts)
    {
        var thing = Templates.Copy(ObjectPoolManager._PathOf(key))!;
        foreach (string part in parts.Split(' ')) Assert.True(thing.Find(part) is not null, $"{key} has no {part}");
    }
}
