namespace Engine;

/// <summary>The shaders that materials can use. Their source files are in src/Desktop/Drawing/Shaders.</summary>
public enum Shader
{
    /// <summary>Models: figures and scenery.</summary>
    Unit,

    Ground,

    /// <summary>Pictures that stand in the world, and particles.</summary>
    Flat,

    /// <summary>Lines, trails and lightning.</summary>
    Ribbon,

    /// <summary>Shapes that are computed instead of read from a picture, see <see cref="Engine.Mark"/>.</summary>
    Mark,

    /// <summary>The interface.</summary>
    Ui,

    /// <summary>Interface elements without colours, for what is locked or dead.</summary>
    UiGrey,

    /// <summary>Icons of items of red quality, through which embers glow.</summary>
    UiRed,

    /// <summary>Icons of items of phantom quality, whose colours drift.</summary>
    UiPhantom,

    /// <summary>Interface elements that dissolve.</summary>
    UiFade,

    /// <summary>A dark layer with a round hole.</summary>
    UiHole,

    /// <summary>Interface elements that are wiped away to one side.</summary>
    UiWipe,

    /// <summary>Interface elements over which a gleam runs.</summary>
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
