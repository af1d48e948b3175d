namespace Data;

/// <summary>A vector in the battle's definitions.</summary>
[ProtoContract]
public sealed class Vec3Record
{
    public Vec3Record() { }

    public Vec3Record(float x, float y, float z) => (X, Y, Z) = (x, y, z);

    [ProtoMember(1)] public float X { get; set; }
    [ProtoMember(2)] public float Y { get; set; }
    [ProtoMember(3)] public float Z { get; set; }

    public static implicit operator Vector3(Vec3Record record) => record.ToVector3();

    public static implicit operator Vec3Record(Vector3 vector) => new(vector.X, vector.Y, vector.Z);

    public Vector3 ToVector3() => new(X, Y, Z);

    /// <summary>Sets zeros before reading. Files leave them out, but the record that holds this vector may have set other defaults.</summary>
    [ProtoBeforeDeserialization]
    private void Clear()
    {
        X = 0;
        Y = 0;
        Z = 0;
    }

    public override string ToString() => $"({X}, {Y}, {Z})";
}
