using System.Text;

namespace Server;

/// <summary>The operations that clients can request, by the code of the request.</summary>
internal sealed class OperationTable
{
    /// <summary>Limits of a request: its size in bytes, the numbers of entries in a list and in a map, and the bytes of a text.</summary>
    private const int MaxBodySize = 64 << 10, MaxListLength = 10_000, MaxMapLength = 200, MaxTextLength = 256;

    private static readonly ILookup<Type?, EOpCode> Codes = Protocol.Operations.ToLookup(operation => operation.Value.Request, operation => operation.Key);

    private readonly Dictionary<EOpCode, Operation> operations = [];

    public Operation? Find(EOpCode code) => operations.GetValueOrDefault(code);

    /// <summary>Adds an operation that only reads.</summary>
    public void AddQuery<TRequest>(Func<Session, TRequest, Answer> rule) where TRequest : RequestMessage => Add(rule, code: 0, isChange: false);

    /// <summary>Adds an operation that changes the player. The changes are saved only if the rule does not refuse.</summary>
    /// <param name="rule">Handles one type of request, or all types with the same base class.</param>
    /// <param name="code">Code of the request. Only needed when the type does not determine it.</param>
    public void AddChange<TRequest>(Func<Session, TRequest, Answer> rule, EOpCode code = 0) where TRequest : RequestMessage => Add(rule, code, isChange: true);

    private void Add<TRequest>(Func<Session, TRequest, Answer> rule, EOpCode code, bool isChange) where TRequest : RequestMessage
    {
        if (code == 0) code = Codes[typeof(TRequest)].Single();
        var type = Protocol.Operations[code].Request!;
        operations.Add(code, new Operation(isChange, Run));

        Answer Run(Session session, byte[] body) => Read(type, body) is TRequest request ? rule(session, request) : Refusal.BadRequest;
    }

    public static TRequest? Read<TRequest>(byte[] body) where TRequest : RequestMessage => Read(typeof(TRequest), body) as TRequest;

    /// <summary>Returns the request, or null when it is damaged or larger than any that the game sends.</summary>
    private static object? Read(Type type, byte[] body)
    {
        if (body.Length > MaxBodySize) return null;
        try
        {
            var request = SerializeHelper.Deserialize(type, body);
            return type.GetProperties().All(field => IsWithinLimits(field.GetValue(request))) ? request : null;
        }
        catch (Exception)
        {
            // Broken bytes end in exceptions of several unrelated types.
            return null;
        }
    }

    private static bool IsWithinLimits(object? value) => value switch
    {
        string text => Encoding.UTF8.GetByteCount(text) <= MaxTextLength,
        List<int> list => list.Count <= MaxListLength,
        OrderedDictionary<int, int> map => map.Count <= MaxMapLength,
        _ => true,
    };
}

/// <summary>An operation that takes its request as bytes.</summary>
internal sealed record Operation(bool IsChange, Func<Session, byte[], Answer> Run);
