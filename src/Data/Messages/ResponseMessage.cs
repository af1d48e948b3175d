using Engine;

namespace Data;

/// <summary>What came with an answer of the server.</summary>
public sealed class ResponseMessage(IReadOnlyDictionary<byte, object> parameters)
{
    /// <summary>For answers that never came.</summary>
    public static readonly ResponseMessage Empty = new(new Dictionary<byte, object>());

    /// <summary>The server had followed the request before, so the player already has what came of it.</summary>
    public bool IsKnown => parameters.ContainsKey((byte)EOpCodeKey.Again);

    /// <summary>The server has another player now than before the request.</summary>
    public bool HasChanged => parameters.ContainsKey((byte)EOpCodeKey.Changed);

    /// <summary>The record that it carries, or none. A record of defaults is there, though it has no bytes.</summary>
    public T? Get<T>() => (T?)Get(typeof(T));

    /// <summary>The same for a record whose kind its operation tells.</summary>
    public object? Get(Type record)
    {
        try
        {
            return parameters.GetValueOrDefault((byte)EOpCodeKey.Data) is byte[] bytes ? SerializeHelper.Deserialize(record, bytes) : null;
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"{record.Name} from the server");
            return null;
        }
    }
}
