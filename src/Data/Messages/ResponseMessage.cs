using Engine;

namespace Data;

/// <summary>The data of an answer from the server.</summary>
public sealed class ResponseMessage(IReadOnlyDictionary<byte, object> parameters)
{
    /// <summary>Stands for an answer that never came.</summary>
    public static readonly ResponseMessage Empty = new(new Dictionary<byte, object>());

    /// <summary>Whether the server had already carried out the request when it was sent again. The player was loaded since then, and has the change.</summary>
    public bool IsRepeated => parameters.ContainsKey((byte)EOpCodeKey.Again);

    /// <summary>Returns the record in the answer, or null. A record with nothing but default values has no bytes, but is not null.</summary>
    public T? Get<T>() => (T?)Get(typeof(T));

    /// <summary>The same for a type that is only known at run time.</summary>
    public object? Get(Type record)
    {
        try
        {
            return parameters.GetValueOrDefault((byte)EOpCodeKey.Data) is byte[] bytes ? SerializeHelper.Deserialize(record, bytes) : null;
        }
        catch (Exception exception)
        {
            Log.Fault(exception, $"{record.Name} from the server");
            return null;
        }
    }
}
