using System.Collections;

namespace Core;

// The non-generic interface.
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

    /// <summary>Whether the value has the type of the elements. Null does if elements can be null.</summary>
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
