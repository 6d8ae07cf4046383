using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// The joints of farm animals by their place in the lists of mesh and animator. A chicken has wings for ears and only the
/// first two legs.
/// </summary>
static class AnimalJoint
{
    public const int Trunk = 0;
    public const int Head = 1;
    public const int FrontLeft = 2;
    public const int FrontRight = 3;
    public const int BackLeft = 4;
    public const int BackRight = 5;
    public const int Tail = 6;
    public const int LeftEar = 7;
    public const int RightEar = 8;
    public const int Lids = 9;
}

/// <summary>A grown animal, where its joints are, and how it looked when it was young. Metres, looking to +z.</summary>
sealed class AnimalModel
{
    public required Mesh Mesh { get; init; }
    /// <summary>Places in the order of <see cref="AnimalJoint"/>.</summary>
    public required Vector3[] Joints { get; init; }
    /// <summary>The right eye; the left one lies opposite.</summary>
    public required Vector3 Eye { get; init; }
    public required float EyeSize { get; init; }
    public required float EyeTurn { get; init; }
    /// <summary>How large the head of a young one is beside its own body.</summary>
    public const float YoungHead = 1.42f;

    /// <summary>The corners of what a young one does not have yet: it grows out of the head.</summary>
    public Range Late { get; init; }

    /// <summary>Ears go with the head, wings with the body.</summary>
    public bool HasWings { get; init; }

    /// <summary>Where a corner of a joint is on a young one, which has a big head and short legs.</summary>
    public Vector3 Young(Vector3 at, int joint)
    {
        const float Legs = 0.72f;
        if (joint is >= AnimalJoint.FrontLeft and <= AnimalJoint.BackRight) return at * new Vector3(0.95f, Legs, 0.84f);
        bool isEar = joint is AnimalJoint.LeftEar or AnimalJoint.RightEar && !HasWings;
        bool isHead = joint is AnimalJoint.Head or AnimalJoint.Lids || isEar;
        var middle = Joints[isHead ? AnimalJoint.Head : AnimalJoint.Trunk];
        var young = isHead ? new Vector3(YoungHead) : new Vector3(0.88f, 0.88f, 0.78f);
        float down = (1 - Legs) * Joints[AnimalJoint.FrontLeft].Y, back = isHead ? 0.15f * Joints[AnimalJoint.Head].Z : 0;
        return middle + (at - middle) * young - new Vector3(0, down, back);
    }

    /// <summary>Adds the young form as the first shape: nothing of it shows on the grown animal.</summary>
    public AnimalModel Grow()
    {
        var moves = new Vector3[Mesh.Corners.Count];
        var (late, lateEnd) = (Late.Start.Value, Late.End.Value);
        for (int i = 0; i < moves.Length; i++)
        {
            var (grown, joint) = (Mesh.Corners[i], Mesh.Joints[i]);
            var at = i >= late && i < lateEnd ? Joints[AnimalJoint.Head] : grown;
            // The neck goes over from the body to the head.
            moves[i] = Vector3.Lerp(Young(at, joint.First), Young(at, joint.Second), joint.SecondShare / 255f) - grown;
        }
        Mesh.Shapes.Insert(0, new MeshShape("Young", moves, []));
        Mesh.Changed();
        return this;
    }
}
