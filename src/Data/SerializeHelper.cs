using System.Reflection;
using ProtoBuf.Meta;

namespace Data;

/// <summary>Converts records to Protocol Buffers bytes and back: requests, replies, tables and battle definitions.</summary>
public static class SerializeHelper
{
    private static readonly RuntimeTypeModel Model = CreateModel();
    private static readonly HashSet<Type> RegisteredRequests = [];

    public static byte[] Serialize<T>(T value)
    {
        Registration<T>.Prepare();
        using var stream = new MemoryStream();
        Model.Serialize(stream, value);
        return stream.ToArray();
    }

    /// <summary>Writes a record by its type at runtime, which may be derived from the type of the variable.</summary>
    public static byte[] SerializeRecord(object record)
    {
        if (record is RequestMessage) RegisterRequest(record.GetType());
        using var stream = new MemoryStream();
        Model.Serialize(stream, record);
        return stream.ToArray();
    }

    public static byte[] Serialize(RequestMessage request) => SerializeRecord(request);

    /// <summary>Broken bytes throw exceptions of several unrelated types: callers that read bytes from outside catch all of them.</summary>
    public static T Deserialize<T>(ReadOnlySpan<byte> bytes)
    {
        Registration<T>.Prepare();
        return Model.Deserialize<T>(bytes);
    }

    /// <summary>Reads a record whose type is known only at runtime.</summary>
    public static object Deserialize(Type record, byte[] bytes)
    {
        if (record.IsSubclassOf(typeof(RequestMessage))) RegisterRequest(record);
        return Model.Deserialize(new MemoryStream(bytes), null, record);
    }

    /// <summary>Reads the record of a message, or returns null if it has none. A record with only default values has zero bytes, but is not null.</summary>
    public static T? Deserialize<T>(IReadOnlyDictionary<byte, object> parameters) =>
        parameters.GetValueOrDefault((byte)EOpCodeKey.Data) is { } bytes ? Deserialize<T>((byte[])bytes) : default;

    /// <summary>Returns a copy that can be changed without changing the original, which may be shared.</summary>
    public static T DeepCopy<T>(T value) => Deserialize<T>(Serialize(value));

    /// <summary>Compiles the serializer of a record that is read by the thousand: its first use takes longer, each later one a third of the time.</summary>
    public static void Compile<T>()
    {
        Registration<T>.Prepare();
        Model[typeof(T)].CompileInPlace();
    }

    private static RuntimeTypeModel CreateModel()
    {
        var model = RuntimeTypeModel.Create(nameof(SerializeHelper));
        model.AutoCompile = false;
        // The first use of a record type locks the model. On a busy machine other threads may wait long for it, but must not fail.
        model.MetadataTimeoutMilliseconds = int.MaxValue;
        model.AfterApplyDefaultBehaviour += (_, added) =>
        {
            var record = added.MetaType;
            foreach (var field in record.GetFields())
                if (field.MemberType == typeof(string)) field.DefaultValue = "";
            foreach (var (number, name) in InheritedFields(record.Type)) AddField(record, number, name);
        };
        return model;
    }

    /// <summary>
    /// Returns the fields that protobuf-net does not find by itself: attributes, which each table numbers
    /// differently, and properties of an abstract base class.
    /// </summary>
    private static IEnumerable<(int Number, string Name)> InheritedFields(Type record)
    {
        if (record.GetCustomAttribute<AttributesFromAttribute>() is { } attributes) return attributes.Columns;
        return
            from property in record.GetProperties()
            let field = property.GetCustomAttribute<ProtoMemberAttribute>()
            where field != null && property.DeclaringType != record && property.DeclaringType!.IsAbstract
            select (field.Tag, property.Name);
    }

    private static void AddField(MetaType record, int number, string name)
    {
        var field = record.AddField(number, name);
        if (field.MemberType.IsValueType || field.MemberType == typeof(string)) field.DefaultValue = Empty(field.MemberType);
    }

    /// <summary>Registers the fields of a request on its first use: the parameters of its constructor, numbered from 1.</summary>
    private static void RegisterRequest(Type request)
    {
        if (!RegisteredRequests.Add(request)) return;
        var added = Model.Add(request, applyDefaultBehaviour: false);
        var parameters = request.GetConstructors()[0].GetParameters();
        for (var i = 0; i < parameters.Length; i++) AddField(added, i + 1, parameters[i].Name!);
        // By default an object is created without parameters, which these records do not allow.
        added.SetFactory(typeof(SerializeHelper).GetMethod(nameof(CreateEmpty), BindingFlags.NonPublic | BindingFlags.Static)!.MakeGenericMethod(request));
    }

    private static T CreateEmpty<T>()
    {
        var constructor = typeof(T).GetConstructors()[0];
        return (T)constructor.Invoke([.. constructor.GetParameters().Select(parameter => Empty(parameter.ParameterType))]);
    }

    private static object? Empty(Type type) => type == typeof(string) ? "" : Activator.CreateInstance(type);

    /// <summary>Registers a request type in its static constructor, which runs only once. <see cref="Prepare"/> makes sure that it has run.</summary>
    private static class Registration<T>
    {
        static Registration()
        {
            if (typeof(T).IsSubclassOf(typeof(RequestMessage))) RegisterRequest(typeof(T));
        }

        public static void Prepare() { }
    }
}
