namespace Game;

/// <summary>Writes no number that <see cref="RecordReader"/> refuses: one bad place must not cost the whole record.</summary>
sealed class RecordWriter(Stream stream) : BinaryWriter(stream)
{
    public override void Write(float value) => base.Write(float.IsNaN(value) ? 0 : Math.Clamp(value, float.MinValue, float.MaxValue));

    public override void Write(double value) => base.Write(double.IsNaN(value) ? 0 : Math.Clamp(value, float.MinValue, float.MaxValue));
}
