/*
 * Goes through the pool's keys and checks the look of their templates: that they can be seen,
 * stand on the ground and turn wholly into a ghost while being placed. The keys are chosen by
 * their order in the enum, so one added within these ranges is tested without further ado.
 */
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

public sealed class TemplateTests : GameTest
{
    [Fact]
    public void Everything_that_is_delivered_grown_cooked_or_installed_can_be_seen_and_stands_on_the_ground()
    {
        foreach (var key in Enum.GetValues<Key>())
        {
            // The first range leaves out both its ends, the second includes them.
            if (key is not (> Key.QVPfCity1 and < Key.QVPfCustomerChatDialog or >= Key.QVPfMenuServeTableTray and <= Key.QVPfMenuCoffeeLatte)) continue;
            var thing = Templates.Copy(ObjectPoolManager._PathOf(key));
            Assert.True(thing is not null, $"{key} has no template");
            var meshes = thing.GetAllBelow<MeshRenderer>().Where(renderer => renderer.Mesh is not null).ToList();
            Assert.True(meshes.Count > 0, $"{key} can't be seen");
            // Bodies are posed by their joints.
            if (meshes.Exists(renderer => renderer.Joints.Length > 0)) continue;
            // Adds the mesh's lowest point to the height of its object; rotation and scale are not
            // reckoned with.
            float low = meshes.Min(renderer => renderer.Object.Position.Y + renderer.Mesh!.Low.Y);
            Assert.True(low is > -0.08f and < 0.1f, $"{key} stands {low} m over the ground");
        }
    }

    [Fact]
    public void All_that_is_seen_of_a_thing_becomes_one_figure_while_it_is_placed()
    {
        foreach (var key in Enum.GetValues<Key>())
        {
            if (key is not (> Key.QVPfCity1 and < Key.QVPfCustomerChatDialog)) continue;
            if (Templates.Copy(ObjectPoolManager._PathOf(key))?.Get<QVPfInteractableObjectBase>() is not { } thing) continue;
            // What can't be installed has no such figure to show.
            if (!QVInteractableType.CanInstallInteractableTypeAtPlace(thing.EntityType)) continue;
            thing.ShowAllStorages(false);
            thing.SetRenderVisualMode(QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable);
            // The install area is left out, as it is no part of the thing itself. One ghost
            // material is enough for a part to pass.
            var solid = thing.Object.GetAllBelow<MeshRenderer>().Except(thing.Object.Find("_installArea")!.GetAllBelow<MeshRenderer>())
                .Where(part => part.Enabled && part.Mesh is not null && !part.Materials.Any(material => material.Kind == MaterialKind.Ghost));
            Assert.True(!solid.Any(), $"{key} keeps {solid.FirstOrDefault()?.Mesh!.Name} as it is");
        }
    }
}
