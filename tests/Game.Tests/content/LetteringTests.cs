using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class LetteringTests : GameTest
{
    /// <summary>The front of a letter, in parts of the square of its height: whole, with its holes, and turned to the reader.</summary>
    [Theory]
    [InlineData("I", 0.18f, 0.23f)]
    [InlineData("L", 0.26f, 0.32f)]
    [InlineData("O", 0.48f, 0.58f)]
    [InlineData("B", 0.5f, 0.61f)]
    public void Letters_show_their_board_and_their_holes(string letter, float least, float most)
    {
        var mesh = new MeshBuilder("Sign").Write(letter, 0, 0, 0, 1).Build(0);
        float area = 0;
        var part = mesh.Parts[0];
        for (int i = 0; i < part.Count; i += 3)
            if (mesh.Normals[part[i]].Z < -0.9f)
                area += Vector3.Cross(mesh.Corners[part[i + 1]] - mesh.Corners[part[i]], mesh.Corners[part[i + 2]] - mesh.Corners[part[i]]).Length() / 2;
        Assert.InRange(area, least, most);
    }
}
