/*
 * Lets a dictionary pass through serialisers that handle only arrays. OnBeforeSerialize writes the
 * pairs into StoredKeys and StoredValues, matched by index, and OnAfterDeserialize rebuilds the
 * dictionary from them and then drops them. The base class does the copying, while the derived
 * classes decide through SetValue and GetValue whether a value is stored as it is or inside a
 * Storage object.
 */
using System.Runtime.Serialization;

namespace Core;

/// <summary>A dictionary for serialisers that only support arrays: keys and values are copied into two arrays before, and back afterwards.</summary>
public abstract class SerializableDictionaryBase<TKey, TValue, TValueStorage> : Dictionary<TKey, TValue> where TKey : notnull
{
    protected SerializableDictionaryBase() { }

    protected SerializableDictionaryBase(IDictionary<TKey, TValue> dict) : base(dict) { }

    protected SerializableDictionaryBase(SerializationInfo info, StreamingContext context) : base(info, context) { }

    public TKey[]? StoredKeys { get; set; }

    public TValueStorage[]? StoredValues { get; set; }

    public void CopyFrom(IDictionary<TKey, TValue> dict)
    {
        Clear();
        foreach (var (key, value) in dict) this[key] = value;
    }

    public void OnBeforeSerialize()
    {
        StoredKeys = [.. Keys];
        StoredValues = new TValueStorage[Count];
        // Keys and Values enumerate in the same order while the dictionary is unchanged, so index
        // i means the same pair in both arrays.
        foreach (var (i, value) in Values.Index()) SetValue(StoredValues, i, value);
    }

    /// <summary>Fills the dictionary from the two arrays. Does nothing when their lengths differ.</summary>
    public void OnAfterDeserialize()
    {
        // A null StoredValues gives a null length, which equals no number, so that case returns
        // here too. The current pairs and both arrays then stay as they are.
        if (StoredKeys is null || StoredValues?.Length != StoredKeys.Length) return;
        Clear();
        // Of duplicate keys the last one wins, where Add would throw: keys [a, a] with values [1,
        // 2] leave a = 2.
        foreach (var (i, key) in StoredKeys.Index()) this[key] = GetValue(StoredValues, i);
        StoredKeys = null;
        StoredValues = null;
    }

    protected abstract void SetValue(TValueStorage[] storage, int index, TValue value);

    protected abstract TValue GetValue(TValueStorage[] storage, int index);
}

public sealed class SerializableDictionary<TKey, TValue> : SerializableDictionaryBase<TKey, TValue, TValue> where TKey : notnull
{
    public SerializableDictionary() { }

    public SerializableDictionary(IDictionary<TKey, TValue> dict) : base(dict) { }

    public SerializableDictionary(SerializationInfo info, StreamingContext context) : base(info, context) { }

    protected override void SetValue(TValue[] storage, int index, TValue value) => storage[index] = value;

    protected override TValue GetValue(TValue[] storage, int index) => storage[index];
}

/// <summary>Wraps each value in an object, for values that are arrays themselves.</summary>
public sealed class SerializableDictionary<TKey, TValue, TValueStorage> : SerializableDictionaryBase<TKey, TValue, TValueStorage>
    where TKey : notnull
    where TValueStorage : SerializableDictionary.Storage<TValue>, new()
{
    public SerializableDictionary() { }

    public SerializableDictionary(IDictionary<TKey, TValue> dict) : base(dict) { }

    public SerializableDictionary(SerializationInfo info, StreamingContext context) : base(info, context) { }

    protected override void SetValue(TValueStorage[] storage, int index, TValue value) => storage[index] = new() { Data = value };

    protected override TValue GetValue(TValueStorage[] storage, int index) => storage[index].Data;
}

public static class SerializableDictionary
{
    public class Storage<T>
    {
        public T Data = default!;
    }
}
