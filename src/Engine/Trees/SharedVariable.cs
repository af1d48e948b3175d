namespace Engine;

/// <summary>A value that several tasks of a tree read and write.</summary>
public abstract class SharedVariable
{
    internal abstract object? Boxed { get; set; }
}

public class SharedVariable<T> : SharedVariable
{
    public T Value { get; set; } = default!;

    internal override object? Boxed
    {
        get => Value;
        set => Value = (T)value!;
    }

    public static implicit operator SharedVariable<T>(T value) => new() { Value = value };

    public override string ToString() => $"{Value}";
}
