namespace Core;

/// <summary>A dictionary for serialisers that know arrays only: around their work it stands in two of them.</summary>
public abstract class SerializableDictionaryBase<TKey, TValue, TValueStorage> : Dictionary<TKey, TValue> where TKey : notnull
{
    public TKey[]? StoredKeys { get; set; }

    public TValueStorage[]? StoredValues { get; set; }

    public void CopyFrom(IDictionary<TKey, TValue> other)
    {
        Clear();
        foreach (var (key, value) in other) this[key] = value;
    }

    public void OnBeforeSerialize()
    {
        StoredKeys = [.. Keys];
        StoredValues = [.. Values.Select(Store)];
    }

    /// <summary>Arrays that do not fit each other are left alone.</summary>
    public void OnAfterDeserialize()
    {
        if (StoredKeys is null || StoredValues?.Length != StoredKeys.Length) return;
        Clear();
        foreach (var (key, value) in StoredKeys.Zip(StoredValues)) this[key] = Read(value);
        (StoredKeys, StoredValues) = (null, null);
    }

    protected abstract TValueStorage Store(TValue value);

    protected abstract TValue Read(TValueStorage stored);
}

public sealed class SerializableDictionary<TKey, TValue> : SerializableDictionaryBase<TKey, TValue, TValue> where TKey : notnull
{
    protected override TValue Store(TValue value) => value;

    protected override TValue Read(TValue stored) => stored;
}

/// <summary>Each value stands in an object of its own: for values that are arrays themselves.</summary>
public sealed class SerializableDictionary<TKey, TValue, TValueStorage> : SerializableDictionaryBase<TKey, TValue, TValueStorage>
    where TKey : notnull
    where TValueStorage : SerializableStorage<TValue>, new()
{
    protected override TValueStorage Store(TValue value) => new() { Data = value };

    protected override TValue Read(TValueStorage stored) => stored.Data;
}

public class SerializableStorage<T>
{
    public T Data = default!;
}
