/*
 * Implements the untyped dictionary interfaces and serialisation on top of the typed class. Writes
 * and removals go through the typed members, so that owned values return to their pool and running
 * enumerations fail. Members that would copy the values out call CheckCopy first.
 */
using System.Collections;
using System.Runtime.Serialization;

namespace Core;

// The non-generic interfaces, and those for serialisers.
public sealed partial class ZDictionary<TKey, TValue> : IDictionary, ISerializable, IDeserializationCallback
{
    bool IDictionary.IsFixedSize => false;

    bool IDictionary.IsReadOnly => false;

    bool ICollection.IsSynchronized => false;

    object ICollection.SyncRoot => pairs;

    ICollection IDictionary.Keys => Keys;

    ICollection IDictionary.Values => Values;

    object? IDictionary.this[object key]
    {
        // A key that is missing or of another type gives null here, whereas the typed indexer
        // throws for a missing one.
        get => ((IDictionary)pairs)[key];
        set => this[Typed(key)] = ZList<TValue>.Typed(value);
    }

    /// <summary>Whether the object has the type of the keys.</summary>
    public static bool IsCompatibleKey(object key)
    {
        ArgumentNullException.ThrowIfNull(key);
        return key is TKey;
    }

    void IDictionary.Add(object key, object? value) => Add(Typed(key), ZList<TValue>.Typed(value));

    void IDictionary.Remove(object key)
    {
        // A key of another type cannot be in the dictionary, so it is ignored; Add and the setter
        // throw for it.
        if (IsCompatibleKey(key)) Remove((TKey)key);
    }

    bool IDictionary.Contains(object key) => IsCompatibleKey(key) && ContainsKey((TKey)key);

    void ICollection.CopyTo(Array array, int index)
    {
        CheckCopy();
        ((ICollection)pairs).CopyTo(array, index);
    }

    /// <summary>
    /// BeginWalk marks the dictionary as watched, which lets a later removal end this enumeration
    /// too.
    /// </summary>
    IDictionaryEnumerator IDictionary.GetEnumerator() => ((IDictionary)BeginWalk()).GetEnumerator();

    public void GetObjectData(SerializationInfo info, StreamingContext context)
    {
        CheckCopy();
        pairs.GetObjectData(info, context);
    }

    public void OnDeserialization(object? sender) => pairs.OnDeserialization(sender);

    private static TKey Typed(object key) =>
        IsCompatibleKey(key) ? (TKey)key : throw new ArrayTypeMismatchException($"{key} is no {typeof(TKey).Name}.");
}
