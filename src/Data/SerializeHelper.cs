using System.Reflection;
using ProtoBuf.Meta;

namespace Data;

/// <summary>Records as Protocol Buffers bytes and back: every request, reply, table and battle definition.</summary>
public static class SerializeHelper
{
    private static readonly RuntimeTypeModel Model = CreateModel();
    private static readonly HashSet<Type> Requests = [];

    public static byte[] Serialize<T>(T value)
    {
        Known<T>.Prepare();
        using var stream = new MemoryStream();
        Model.Serialize(stream, value);
        return stream.ToArray();
    }

    /// <summary>A record, written as what it really is.</summary>
    public static byte[] SerializeRecord(object record)
    {
        if (record is RequestMessage) Meet(record.GetType());
        using var stream = new MemoryStream();
        Model.Serialize(stream, record);
        return stream.ToArray();
    }

    public static byte[] Serialize(RequestMessage request) => SerializeRecord(request);

    /// <summary>Broken bytes end in exceptions of several unrelated types: who reads foreign bytes catches them all.</summary>
    public static T Deserialize<T>(ReadOnlySpan<byte> bytes)
    {
        Known<T>.Prepare();
        return Model.Deserialize<T>(bytes);
    }

    /// <summary>The same for a kind of record that is known only by then.</summary>
    public static object Deserialize(Type record, byte[] bytes)
    {
        if (record.IsSubclassOf(typeof(RequestMessage))) Meet(record);
        return Model.Deserialize(new MemoryStream(bytes), null, record);
    }

    /// <summary>The record that came with a message, or none. A record of defaults has no bytes but is there.</summary>
    public static T? Deserialize<T>(IReadOnlyDictionary<byte, object> parameters) =>
        parameters.GetValueOrDefault((byte)EOpCodeKey.Data) is { } bytes ? Deserialize<T>((byte[])bytes) : default;

    /// <summary>A private copy of a shared record, free to be changed.</summary>
    public static T DeepCopy<T>(T value) => Deserialize<T>(Serialize(value));

    /// <summary>For records that are read by the thousand: the first use takes longer, each later one a third.</summary>
    public static void Compile<T>()
    {
        Known<T>.Prepare();
        Model[typeof(T)].CompileInPlace();
    }

    private static RuntimeTypeModel CreateModel()
    {
        var model = RuntimeTypeModel.Create(nameof(SerializeHelper));
        model.AutoCompile = false;
        // Threads take turns at getting to know a record; on a busy machine that may take long, but never fails.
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

    /// <summary>Attributes have their own numbers in every row; what an abstract base numbers belongs to each of its members.</summary>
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

    /// <summary>Requests say nothing about their fields; they are taken from the constructor on first use.</summary>
    private static void Meet(Type request)
    {
        if (!Requests.Add(request)) return;
        var added = Model.Add(request, applyDefaultBehaviour: false);
        var parameters = request.GetConstructors()[0].GetParameters();
        for (var i = 0; i < parameters.Length; i++) AddField(added, i + 1, parameters[i].Name!);
        added.SetFactory(new Func<RequestMessage>(CreateEmpty<RequestMessage>).Method.GetGenericMethodDefinition().MakeGenericMethod(request));
    }

    private static T CreateEmpty<T>()
    {
        var constructor = typeof(T).GetConstructors()[0];
        return (T)constructor.Invoke([.. constructor.GetParameters().Select(parameter => Empty(parameter.ParameterType))]);
    }

    private static object? Empty(Type type) => type == typeof(string) ? "" : Activator.CreateInstance(type);

    private static class Known<T>
    {
        static Known()
        {
            if (typeof(T).IsSubclassOf(typeof(RequestMessage))) Meet(typeof(T));
        }

        public static void Prepare() { }
    }
}
