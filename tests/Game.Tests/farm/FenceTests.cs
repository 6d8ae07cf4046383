/*
 * Turns each drawing into plots 6 metres apart, has QVFarmZoneFenceBuilder fence them, and
 * compares the number of posts and pieces. Then it checks that both ends of each straight piece
 * meet a post.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>Drawn farms: # is bought, . is wild.</summary>
public sealed class FenceTests
{
    // Metres between the middles of the posts that each piece joins.
    static readonly Dictionary<QVFarmZoneFenceType, float> lengths = new()
    {
        [QVFarmZoneFenceType.Straight_TwoCorner] = 5.8f, [QVFarmZoneFenceType.Straight_OneCorner] = 6, [QVFarmZoneFenceType.Straight_NoCorner] = 6.2f,
    };

    /// <summary>
    /// Only an edge between a bought and a wild plot of the drawing is fenced: "#." has one, hence
    /// one piece and two posts, while the outer sides stay open. In "#. .#" the four pieces touch
    /// five grid points but need six posts.
    /// </summary>
    [Theory]
    [InlineData("#.", 2, 1)]
    [InlineData("##", 0, 0)]
    [InlineData("..", 0, 0)]
    [InlineData("... .#. ...", 4, 4)]
    [InlineData("... ##. ##.", 5, 4)]
    [InlineData(".... ##.. .... ...#", 9, 7)]
    [InlineData("#. .#", 6, 4)]
    [InlineData("### #.# ###", 4, 4)]
    public void The_fence_closes_between_bought_and_wild_ground(string farm, int posts, int pieces)
    {
        Dictionary<(int, int), QVFarmZoneFenceBuilder.Plot> plots = [];
        foreach (var (y, row) in farm.Split(' ').Index())
            foreach (var (x, plot) in row.Index()) plots[(x, y)] = new(QVInteractableType.QVType.FarmZone_1, new(6 * x, 0, 6 * y), plot == '#');
        var fence = QVFarmZoneFenceBuilder.BuildFenceInfo(plots, false, false);
        var corners = fence.FindAll(static piece => piece.FenceType == QVFarmZoneFenceType.Corner).ConvertAll(static post => post.FencePosition);
        Assert.Equal((posts, pieces), (corners.Count, fence.Count - corners.Count));
        foreach (var piece in fence)
        {
            if (!lengths.TryGetValue(piece.FenceType, out float length)) continue;
            // Half the piece along X, turned as the piece is: a length of 6 puts the ends 3 metres
            // to either side of its position.
            var half = Vector3.Transform(new(length / 2, 0, 0), QVDirectionType.RotationOf(Quaternion.Identity, piece.RotationType));
            foreach (var end in new[] { piece.FencePosition + half, piece.FencePosition - half })
                Assert.True(corners.Exists(post => Vector3.Distance(post, end) < 0.01f), $"no post at {end} for {piece}");
        }
    }
}
