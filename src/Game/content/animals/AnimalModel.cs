using System.Numerics;
using Engine;

namespace Game;

/// <summary>The joints of farm animals by their place in the lists of mesh and animator. A chicken has wings for ears and only the first two legs.</summary>
static class AnimalJoint
{
    public const int Trunk = 0, Head = 1, FrontLeft = 2, FrontRight = 3, BackLeft = 4, BackRight = 5, Tail = 6, LeftEar = 7, RightEar = 8, Lids = 9;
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
    public const float YoungHead = 1.3f;

    /// <summary>Ears go with the head, wings with the body.</summary>
    public bool HasWings { get; init; }

    /// <summary>Where a corner of a joint is on a young one: it has a big head on a slim body, and its feet on the ground too.</summary>
    public Vector3 Young(Vector3 at, int joint)
    {
        bool isSide = joint is AnimalJoint.LeftEar or AnimalJoint.RightEar;
        if (joint is AnimalJoint.Head or AnimalJoint.Lids || isSide && !HasWings) return Joints[AnimalJoint.Head] + (at - Joints[AnimalJoint.Head]) * YoungHead;
        if (joint is AnimalJoint.Trunk or AnimalJoint.Tail || isSide) return Joints[AnimalJoint.Trunk] + (at - Joints[AnimalJoint.Trunk]) * new Vector3(0.8f, 0.84f, 0.8f);
        return at * new Vector3(0.86f, 1, 0.84f);
    }

    /// <summary>Adds the young form as the first shape: nothing of it shows on the grown animal.</summary>
    public AnimalModel Grow()
    {
        var moves = new Vector3[Mesh.Corners.Count];
        for (int i = 0; i < moves.Length; i++) moves[i] = Young(Mesh.Corners[i], Mesh.Joints[i].First) - Mesh.Corners[i];
        Mesh.Shapes.Insert(0, new MeshShape("Young", moves, []));
        Mesh.Changed();
        return this;
    }
}
