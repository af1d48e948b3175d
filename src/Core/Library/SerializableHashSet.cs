namespace Core;

/// <summary>A set for serialisers that know arrays only: around their work it stands in one.</summary>
public sealed class SerializableHashSet<T> : HashSet<T>
{
    public T[]? StoredKeys { get; set; }

    public void CopyFrom(ISet<T> other)
    {
        Clear();
        UnionWith(other);
    }

    public void OnBeforeSerialize() => StoredKeys = [.. this];

    public void OnAfterDeserialize()
    {
        if (StoredKeys is null) return;
        Clear();
        UnionWith(StoredKeys);
        StoredKeys = null;
    }
}
