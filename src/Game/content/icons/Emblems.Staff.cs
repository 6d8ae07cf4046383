/*
 * Makes portraits of staff and visitors from the looks listed in People, which PersonModel turns
 * into meshes.
 */
using Engine;
using static Game.QVStaffType;

namespace Game;

static partial class Emblems
{
    /// <summary>The worker's own head and shoulders.</summary>
    public static Mesh? Worker(QVKind kind)
    {
        // Matched by exact text, so a look's name must equal the enum member's; otherwise the
        // result is null.
        foreach (var (_, look, _) in People.Staff)
            if (look.Name == kind.ToString()) return PersonModel.Portrait(look);
        return null;
    }

    public static Mesh Customers()
    {
        var (left, middle, right) = (People.Customers[3][1], People.Customers[0][0], People.Customers[5][0]);
        return New("Visitors")
            .Pose(-0.36f, 0.1f, 0.2f, scale: 0.85f).Add(Dressed(left, Palette.Honey))
            .Pose(0.34f, 0.1f, 0.1f, scale: 0.85f).Add(Dressed(right, Palette.Teal))
            .Pose().Add(Dressed(middle, Palette.Coral))
            .Build(0);

        // The with expression copies the look, so the shared table keeps its own shirt colour.
        static Mesh Dressed(PersonLook look, uint shirt) => PersonModel.Portrait(look with { TopColour = shirt });
    }
}
