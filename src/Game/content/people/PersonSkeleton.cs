using System.Numerics;
using Engine;

namespace Game;

/// <summary>The joints of a person by their place in the lists of the mesh and of the animator.</summary>
static class PersonJoint
{
    public const int Hips = 0, Chest = 1, Head = 2;
    public const int LeftArm = 3, LeftElbow = 4, LeftHand = 5, RightArm = 6, RightElbow = 7, RightHand = 8;
    public const int LeftLeg = 9, LeftKnee = 10, LeftFoot = 11, RightLeg = 12, RightKnee = 13, RightFoot = 14;
    public const int Eyes = 15, LeftBrow = 16, RightBrow = 17, Smile = 18, Frown = 19, OpenMouth = 20;
}

/// <summary>The one skeleton of all people: they share its measures, so that every clip fits everybody. Metres, looking to +z.</summary>
static class PersonSkeleton
{
    public const float HipsHeight = 0.58f, ChestHeight = 0.68f, HeadHeight = 1.0f, EyeHeight = 1.2f, FaceDepth = 0.2f;
    public const float ShoulderHeight = 0.9f, ShoulderWidth = 0.15f, UpperArm = 0.185f, Forearm = 0.17f;
    public const float LegHeight = 0.55f, LegWidth = 0.078f, Thigh = 0.24f, Shin = 0.23f, AnkleHeight = 0.08f;

    /// <summary>How much larger a grown-up stands in the world than the measures say: eye to eye with the player.</summary>
    public const float Size = 1.12f;
    /// <summary>The upper side of a chair in the world; the clips sit on it, in its middle.</summary>
    public const float SeatHeight = 0.42f;

    /// <summary>Joints by their parent and their place beside the feet.</summary>
    static readonly (string Name, int Parent, Vector3 At)[] joints =
    [
        ("Hips", -1, new(0, HipsHeight, 0)),
        ("Chest", PersonJoint.Hips, new(0, ChestHeight, 0)),
        ("Head", PersonJoint.Chest, new(0, HeadHeight, 0)),
        ("LeftArm", PersonJoint.Chest, new(-ShoulderWidth, ShoulderHeight, 0)),
        ("LeftElbow", PersonJoint.LeftArm, new(-ShoulderWidth, ShoulderHeight - UpperArm, 0)),
        ("LeftHand", PersonJoint.LeftElbow, new(-ShoulderWidth, ShoulderHeight - UpperArm - Forearm, 0)),
        ("RightArm", PersonJoint.Chest, new(ShoulderWidth, ShoulderHeight, 0)),
        ("RightElbow", PersonJoint.RightArm, new(ShoulderWidth, ShoulderHeight - UpperArm, 0)),
        ("RightHand", PersonJoint.RightElbow, new(ShoulderWidth, ShoulderHeight - UpperArm - Forearm, 0)),
        ("LeftLeg", PersonJoint.Hips, new(-LegWidth, LegHeight, 0)),
        ("LeftKnee", PersonJoint.LeftLeg, new(-LegWidth, LegHeight - Thigh, 0)),
        ("LeftFoot", PersonJoint.LeftKnee, new(-LegWidth, AnkleHeight, 0)),
        ("RightLeg", PersonJoint.Hips, new(LegWidth, LegHeight, 0)),
        ("RightKnee", PersonJoint.RightLeg, new(LegWidth, LegHeight - Thigh, 0)),
        ("RightFoot", PersonJoint.RightKnee, new(LegWidth, AnkleHeight, 0)),
        ("Eyes", PersonJoint.Head, new(0, EyeHeight, FaceDepth)),
        ("LeftBrow", PersonJoint.Head, new(-0.08f, EyeHeight + 0.07f, FaceDepth)),
        ("RightBrow", PersonJoint.Head, new(0.08f, EyeHeight + 0.07f, FaceDepth)),
        ("Smile", PersonJoint.Head, new(0, EyeHeight - 0.085f, FaceDepth)),
        ("Frown", PersonJoint.Head, new(0, EyeHeight - 0.085f, FaceDepth)),
        ("OpenMouth", PersonJoint.Head, new(0, EyeHeight - 0.09f, FaceDepth)),
    ];

    /// <summary>Puts the joints under a body, in the order of <see cref="PersonJoint"/>.</summary>
    public static SceneObject[] Build(SceneObject body)
    {
        var built = new SceneObject[joints.Length];
        for (int i = 0; i < joints.Length; i++)
        {
            var (name, parent, at) = joints[i];
            built[i] = new SceneObject(name, parent < 0 ? body : built[parent]) { LocalPosition = parent < 0 ? at : at - joints[parent].At };
        }
        return built;
    }

    /// <summary>Puts a pose where the body stands at rest.</summary>
    public static void Rest(BodyPose pose)
    {
        for (int i = 0; i < joints.Length; i++)
        {
            var (_, parent, at) = joints[i];
            (pose.Positions[i], pose.Turns[i], pose.Scales[i]) = (parent < 0 ? at : at - joints[parent].At, Quaternion.Identity, Vector3.One);
        }
    }
}
