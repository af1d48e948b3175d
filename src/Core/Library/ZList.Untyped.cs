using System.Collections;

namespace Core;

// For callers who do not know the type of its elements.
public sealed partial class ZList<T> : IList
{
    bool IList.IsFixedSize => false;

    bool ICollection.IsSynchronized => false;

    object ICollection.SyncRoot => this;

    object? IList.this[int index]
    {
        get => this[index];
        set => this[index] = Typed(value);
    }

    /// <summary>Whether it could be one of the elements.</summary>
    public static bool IsCompatibleObject(object? value) => value is T || (value is null && default(T) is null);

    int IList.Add(object? value)
    {
        Add(Typed(value));
        return size - 1;
    }

    void IList.Insert(int index, object? value) => Insert(index, Typed(value));

    void IList.Remove(object? value)
    {
        if (IsCompatibleObject(value)) Remove((T)value!);
    }

    bool IList.Contains(object? value) => IsCompatibleObject(value) && Contains((T)value!);

    int IList.IndexOf(object? value) => IsCompatibleObject(value) ? IndexOf((T)value!) : -1;

    void ICollection.CopyTo(Array array, int index)
    {
        CheckCopy();
        if (array is { Rank: not 1 }) throw new ArgumentException("The target has several dimensions.", nameof(array));
        Array.Copy(items, 0, array, index, size);
    }

    internal static T Typed(object? value) =>
        IsCompatibleObject(value) ? (T)value! : throw new ArrayTypeMismatchException($"{value ?? "Nothing"} is no {typeof(T).Name}.");
}
