namespace Engine;

/// <summary>A value that the tasks of a tree hand to each other, or a property of the character that they read and write.</summary>
public class Shared<T>
{
    readonly Func<T>? read;
    readonly Action<T>? write;
    T value = default!;

    public Shared() { }
    public Shared(T value) => this.value = value;

    /// <summary>Stands for a property. Without a way to write it, tasks only read it.</summary>
    public Shared(Func<T> read, Action<T>? write = null) => (this.read, this.write) = (read, write);

    public T Value
    {
        get => read is null ? value : read();
        set
        {
            if (read is null) this.value = value;
            else write?.Invoke(value);
        }
    }

    public static implicit operator Shared<T>(T value) => new(value);
}
