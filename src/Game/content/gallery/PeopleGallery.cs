using Engine;

namespace Game;

/// <summary>All people in rows, for pictures.</summary>
static class PeopleGallery
{
    public const string Scene = "gallery_people";

    public static void Build()
    {
        new SceneObject("Camera") { Position = new(0, 1.5f, -5.2f), LocalEuler = new(8, 0, 0) }.Add<Camera>();
        new SceneObject("Ground").Add<MeshRenderer>(renderer => renderer.Mesh = new MeshBuilder("Ground").Paint(0xf3dfb4).Box(0, -0.4f, 0, 60, 0.4f, 60, 0).Build(0));
        for (int kind = 0; kind < 6; kind++)
            for (int face = 0; face < 3; face++)
            {
                var person = new SceneObject("Person") { Position = new(kind * 1.0f - 2.5f, 0, face * 1.3f - 1f), LocalEuler = new(0, 180 + (kind - 2.5f) * 6, 0) };
                var joints = PersonSkeleton.Build(person);
                var look = People.Customers[kind][face];
                person.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.Joints, renderer.Tint) = (PersonModel.Build(look), joints, Colour.Of(shirts[(kind * 3 + face) % shirts.Length])));
                Log.Write($"{look.Name} {person.Get<MeshRenderer>()!.Mesh!.Parts[0].Count / 3}");
            }
    }

    static readonly uint[] shirts = [0xff6f61, 0x4fb7e8, 0xffc845, 0x7fce6b, 0xb48cf2, 0xff9ec4, 0x3fc1a9];
}
