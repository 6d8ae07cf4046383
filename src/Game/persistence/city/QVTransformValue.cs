using System.Numerics;
using Engine;

namespace Game;

/// <summary>The pose of a saved thing: it comes back where it lay and turned as it fell.</summary>
public partial struct QVTransformValue
{
    public Vector3 OriginalPosition;
    public Quaternion OriginalRotation;
    public Vector3 OriginalScale;

    /// <summary>Takes the object's pose in the world or beside its parent. The size is always its own.</summary>
    public void GetValueFrom(SceneObject? thing, bool worldSpace)
    {
        if (thing is null) return;
        OriginalPosition = worldSpace ? thing.Position : thing.LocalPosition;
        OriginalRotation = worldSpace ? thing.Rotation : thing.LocalRotation;
        OriginalScale = thing.LocalScale;
    }

    internal static QVTransformValue _OnLoad(BinaryReader reader) => new()
    {
        OriginalPosition = ReadVector(reader),
        OriginalRotation = Maths.Euler(ReadVector(reader)),
        OriginalScale = ReadVector(reader),
    };

    internal readonly void _OnSave(BinaryWriter writer)
    {
        Write(writer, OriginalPosition);
        Write(writer, Maths.ToEuler(OriginalRotation));
        Write(writer, OriginalScale);
    }

    static Vector3 ReadVector(BinaryReader reader) => new(reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle());

    static void Write(BinaryWriter writer, Vector3 vector)
    {
        writer.Write(vector.X);
        writer.Write(vector.Y);
        writer.Write(vector.Z);
    }
}
