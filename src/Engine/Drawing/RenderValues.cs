namespace Engine;

/// <summary>Values that a renderer or material passes to its shader. Their keys are names as numbers, see <see cref="NameHash"/>.</summary>
public sealed class RenderValues
{
    /// <summary>Colour that tints a figure. White changes nothing. The darker its darkest channel and the higher its alpha, the stronger the tint.</summary>
    public static readonly int Tint = NameHash.Of("tint");

    /// <summary>Colour in which a figure flashes. Black is none.</summary>
    public static readonly int Flash = NameHash.Of("flash");

    /// <summary>Colour of the light on a figure's edges, with its strength as alpha.</summary>
    public static readonly int Rim = NameHash.Of("rim");

    /// <summary>Change of all green colours of a piece of scenery, see <see cref="Season.Leaves"/>. Its tint is then the light of the day.</summary>
    public static readonly int Leaves = NameHash.Of("leaves");

    /// <summary>Colour by which a picture in the world is multiplied.</summary>
    public static readonly int Colour = NameHash.Of("colour");

    /// <summary>Size and position of the part of a picture that a ribbon shows, 0 to 1.</summary>
    public static readonly int TexScale = NameHash.Of("texScale"), TexOffset = NameHash.Of("texOffset");

    /// <summary>Share of an interface element that has dissolved.</summary>
    public static readonly int Fade = NameHash.Of("fade");

    /// <summary>Radius and centre of the hole in a dark layer, in canvas units.</summary>
    public static readonly int Radius = NameHash.Of("radius"), Centre = NameHash.Of("centre");

    /// <summary>Share of an interface element that is wiped away, from the left and from the right.</summary>
    public static readonly int WipeA = NameHash.Of("wipeA"), WipeB = NameHash.Of("wipeB");

    /// <summary>Position of the gleam that runs over an interface element: from 1 at its start to 0 at its end.</summary>
    public static readonly int Shine = NameHash.Of("shine");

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
