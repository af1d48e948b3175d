namespace Server;

/// <summary>The result of a request: a refusal, which is the key of a text, or success with or without a record.</summary>
internal readonly record struct Answer(string Refusal, byte[]? Body = null, Type? Record = null, bool IsRepeated = false)
{
    public static readonly Answer Done = Data.Refusal.None;

    public bool IsRefused => Refusal.Length > 0;

    public static Answer With<T>(T record) => new(Data.Refusal.None, SerializeHelper.Serialize(record), typeof(T));

    /// <summary>Success with a record whose type is only known at run time.</summary>
    public static Answer WithRecord(object record) => new(Data.Refusal.None, SerializeHelper.SerializeRecord(record), record.GetType());

    public static implicit operator Answer(string refusal) => new(refusal);
}
