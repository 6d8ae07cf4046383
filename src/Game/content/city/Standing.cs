using System.Numerics;
using Engine;

namespace Game;

/// <summary>Short ways to put points, things and solid shapes into a template.</summary>
static class Standing
{
    /// <summary>A named place on the ground; its heading says where one looks from there.</summary>
    public static SceneObject Point(this SceneObject parent, string name, float x, float z, float heading = 0, float y = 0) =>
        new(name, parent) { LocalPosition = new(x, y, z), LocalEuler = new(0, heading, 0) };

    /// <summary>A part of a thing with its own name, which the game moves or hides.</summary>
    public static SceneObject Show(this SceneObject parent, string name, Mesh mesh)
    {
        var part = new SceneObject(name, parent);
        part.Add<MeshRenderer>().Mesh = mesh;
        return part;
    }

    /// <summary>A thing that never moves.</summary>
    public static SceneObject Still(this SceneObject parent, Mesh mesh, float x = 0, float z = 0, float turn = 0, float scale = 1,
        float y = 0, Material? material = null)
    {
        var thing = new SceneObject(mesh.Name, parent) { LocalPosition = new(x, y, z), LocalEuler = new(0, turn, 0), LocalScale = new(scale) };
        thing.Add<MeshRenderer>(renderer =>
        {
            (renderer.Mesh, renderer.IsStill) = (mesh, true);
            if (material is not null) renderer.Materials.Add(material);
        });
        return thing;
    }

    /// <summary>Lies on the ground or hardly rises from it.</summary>
    public static SceneObject Flat(this SceneObject parent, Mesh mesh, float x = 0, float z = 0, float turn = 0, float scale = 1, Material? material = null)
    {
        var thing = parent.Still(mesh, x, z, turn, scale, material: material);
        thing.Get<MeshRenderer>()!.CastsShadow = false;
        return thing;
    }

    /// <summary>The player can aim at it, within a box that stands on its ground.</summary>
    public static void Touchable(this SceneObject thing, float width, float height, float depth, float z = 0, bool isTrigger = false)
    {
        thing.Layer = TagName.LayerOf(TagName.LayerInteractable);
        thing.Add<BoxCollider>(box => (box.Size, box.Centre, box.IsTrigger) = (new(width, height, depth), new(0, height / 2, z), isTrigger));
    }

    /// <summary>The same for a round tower: a box would have corners where nothing is.</summary>
    public static void RoundTouchable(this SceneObject tower, float radius, float height)
    {
        tower.Layer = TagName.LayerOf(TagName.LayerInteractable);
        // The upper end is its dome, the lower one lies in the ground.
        tower.Add<CapsuleCollider>(body => (body.Radius, body.Height, body.Centre) = (radius, height + radius, new(0, (height - radius) / 2, 0)));
    }

    /// <summary>Closed ground for those who find their way.</summary>
    public static void Blocks(this SceneObject thing, float width, float depth, GroundKind kind = GroundKind.Wall) =>
        thing.Add<WalkObstacle>(obstacle => (obstacle.Size, obstacle.Kind) = (new(width, depth), kind));

    /// <summary>Nobody walks through it: a solid box round the thing's foot, and closed ground for those who find their way.</summary>
    public static SceneObject Solid(this SceneObject thing, float width, float depth, float height = 1, GroundKind kind = GroundKind.Wall)
    {
        float scale = thing.LocalScale.X;
        thing.Layer = TagName.LayerOf(TagName.LayerObstacle);
        thing.Add<BoxCollider>(box => (box.Size, box.Centre) = (new Vector3(width, height, depth) / scale, new Vector3(0, height / 2 / scale, 0)));
        thing.Blocks(width / scale, depth / scale, kind);
        return thing;
    }

    /// <summary>The same for what is round: whoever runs into it slides past.</summary>
    public static void RoundSolid(this SceneObject thing, float radius, float height)
    {
        thing.RoundTouchable(radius, height);
        thing.Layer = TagName.LayerOf(TagName.LayerObstacle);
        thing.Blocks(2 * radius, 2 * radius);
    }

    /// <summary>Solid too, but the aim goes past it to what lies behind.</summary>
    public static SceneObject Railing(this SceneObject thing, float width, float depth, float height = 1, GroundKind kind = GroundKind.Wall)
    {
        thing.Solid(width, depth, height, kind).Layer = TagName.LayerOf("LayerFence");
        return thing;
    }

    /// <summary>Places in rows round the middle of an object, and in layers, each for one thing.</summary>
    public static void Grid(this SceneObject thing, int across, int deep, float stepX, float stepZ, int layers = 1, float stepY = 0.25f) =>
        thing.Add<QVEntityTypePointsByDimension>(grid =>
        {
            (grid._root, grid._maxCapacity) = (thing, across * deep * layers);
            (grid._dimensionGridX, grid._dimensionGridZ) = (across, deep);
            (grid._dimensionWidth, grid._dimensionDepth, grid._dimensionHeight) = (stepX, stepZ, stepY);
        });

    /// <summary>A wall that closes a strip of ground between two corners.</summary>
    public static SceneObject Wall(this SceneObject parent, float west, float east, float south, float north)
    {
        var wall = parent.Point("Wall", (west + east) / 2, (south + north) / 2).Solid(east - west, north - south, 3);
        wall.Tag = TagName.TagWall;
        return wall;
    }

    /// <summary>Stops the player and nothing else: neither the eye nor the aim.</summary>
    public static void Fence(this SceneObject parent, float west, float east, float south, float north)
    {
        const float Thick = 0.3f;
        var fence = parent.Point("Fence", (west + east) / 2, (south + north) / 2, y: 1.5f);
        fence.Layer = TagName.LayerOf("LayerFence");
        // The ends overlap at the corners.
        fence.Add<BoxCollider>().Size = new(east - west + Thick, 3, north - south + Thick);
    }

    public static void Ground(this SceneObject parent, float west, float east, float south, float north) =>
        parent.Point("Ground", (west + east) / 2, (south + north) / 2).Add<WalkGround>().Size = new(east - west, north - south);

    /// <summary>
    /// A thing that the game knows by its kind, and the saves by its number when it stands in the city from the start.
    /// Nobody switches on what is in use always.
    /// </summary>
    public static T Thing<T>(this SceneObject thing, QVEntityTypeContainer type, ulong id = 0, bool isAlwaysInUse = false)
        where T : QVPfEntityBase, new()
    {
        thing.Add<QVOutlineQuickOutline>(line => line._rootRenderers = [thing]);
        return thing.Add<T>(it => (it.EntityType, it.EntityID, it._setInteractableAtAwake) = (type, id, isAlwaysInUse));
    }

    /// <summary>Staff and the player take the places that it has for them, and the player its view.</summary>
    public static void Workable(this SceneObject thing)
    {
        thing.Add<QVPfEntityOccupier>();
        // Only who stands there looks through it.
        thing.FindOwn("_viewCameraForPlayer")?.Add<VirtualCamera>().Priority = -1;
    }

    /// <summary>Doors open for this person. Rays pass the ball, and so does everybody.</summary>
    public static QVPfDoorDetectorCollider OpensDoors(this SceneObject person, QVStoreDoor.QVDoorType doors)
    {
        var detector = person.Point("_doorDetectorCollider", 0, 0, y: 1);
        detector.Layer = TagName.LayerOf("IgnoreRaycast");
        var ball = detector.Add<SphereCollider>(it => (it.Radius, it.IsTrigger) = (0.4f, true));
        return detector.Add<QVPfDoorDetectorCollider>(it => (it._collider, it._detectionDoorType) = (ball, doors));
    }

    /// <summary>A lamp's light above a place.</summary>
    public static void Light(this SceneObject parent, float x, float y, float z, float reach = 7, float strength = 1, float halo = 1.2f) =>
        new SceneObject("Light", parent) { LocalPosition = new(x, y, z) }
            .Add<Lamp>(lamp => (lamp.Reach, lamp.Strength, lamp.HaloSize) = (reach, strength, halo));
}
