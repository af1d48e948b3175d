namespace Engine;

/// <summary>The shaders of the window. What each is for stands with its source.</summary>
public enum Shader
{
    Unit,
    Ground,
    Flat,
    Ribbon,
    Mark,
    Ui,
    UiGrey,
    UiRed,
    UiPhantom,
    UiFade,
    UiHole,
    UiWipe,
    UiShine,
}

/// <summary>A shader and its values, shared by all that use it until somebody asks for a copy.</summary>
public sealed class Material(Shader shader)
{
    public Shader Shader => shader;

    /// <summary>The shape, for the shader of marks.</summary>
    public Mark Mark { get; init; }

    /// <summary>Added to what is behind it instead of covering it.</summary>
    public bool Additive { get; init; }

    public Picture? Picture { get; set; }

    public RenderValues Values { get; } = new();

    public Material Copy()
    {
        var copy = new Material(shader) { Mark = Mark, Additive = Additive, Picture = Picture };
        copy.Values.CopyFrom(Values);
        return copy;
    }
}
