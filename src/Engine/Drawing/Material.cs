namespace Engine;

/// <summary>The shaders that materials can use. Their source files in src/Desktop/Drawing/Shaders say what each is for.</summary>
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

/// <summary>A shader and its values. Renderers share a material until one of them asks for a copy.</summary>
public sealed class Material(Shader shader)
{
    public Shader Shader => shader;

    /// <summary>The shape that <see cref="Shader.Mark"/> draws.</summary>
    public Mark Mark { get; init; }

    /// <summary>Whether the material is added as light to what is behind it, instead of covering it.</summary>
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
