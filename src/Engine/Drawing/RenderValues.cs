namespace Engine;

/// <summary>Values that a renderer or material passes to its shader. Their keys are names as numbers, see <see cref="NameHash"/>.</summary>
public sealed class RenderValues
{
    public static readonly int Tint = NameHash.Of("tint"), Flash = NameHash.Of("flash"), Rim = NameHash.Of("rim"), Leaves = NameHash.Of("leaves"), Colour = NameHash.Of("colour"),
        TexScale = NameHash.Of("texScale"), TexOffset = NameHash.Of("texOffset"), Fade = NameHash.Of("fade"), Radius = NameHash.Of("radius"),
        Centre = NameHash.Of("centre"), WipeA = NameHash.Of("wipeA"), WipeB = NameHash.Of("wipeB"), Shine = NameHash.Of("shine");

    private int[] names = [];
    private Vector4[] values = [];

    public int Count { get; private set; }

    public Vector4 this[int name]
    {
        get => TryGet(name, out var value) ? value : default;
        set => Set(name, value);
    }

    public bool TryGet(int name, out Vector4 value)
    {
        var index = Array.IndexOf(names, name, 0, Count);
        value = index < 0 ? default : values[index];
        return index >= 0;
    }

    public void Set(int name, Vector4 value)
    {
        var index = Array.IndexOf(names, name, 0, Count);
        if (index < 0)
        {
            if (Count == names.Length)
            {
                Array.Resize(ref names, Count + 4);
                Array.Resize(ref values, Count + 4);
            }
            index = Count++;
            names[index] = name;
        }
        values[index] = value;
    }

    public void Clear() => Count = 0;

    public void CopyFrom(RenderValues other)
    {
        Clear();
        for (var i = 0; i < other.Count; i++) Set(other.names[i], other.values[i]);
    }
}
