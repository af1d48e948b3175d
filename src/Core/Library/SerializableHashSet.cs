using System.Runtime.Serialization;

namespace Core;

/// <summary>A set for serialisers that only support arrays: the elements are copied into an array before, and back afterwards.</summary>
public sealed class SerializableHashSet<T> : HashSet<T>
{
    public SerializableHashSet() { }

    public SerializableHashSet(ISet<T> set) : base(set) { }

    public SerializableHashSet(SerializationInfo info, StreamingContext context) : base(info, context) { }

    public T[]? StoredKeys { get; set; }

    public void CopyFrom(ISet<T> set)
    {
        Clear();
        UnionWith(set);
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
