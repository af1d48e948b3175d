namespace Engine;

/// <summary>A hue in three steps. Buttons, icons, bars, cells and heroes are all coloured by a tone.</summary>
public sealed class Tone(Vector4 light, Vector4 main, Vector4 deep)
{
    /// <summary>Colour of all outlines. The darkest colour of each tone is mixed with it.</summary>
    internal static readonly Vector4 Ink = Colours.Hex("#140E33");

    internal static readonly Tone None = new(Colours.White, Colours.White, Colours.White);

    public Vector4 Light => light;

    public Vector4 Main => main;

    public Vector4 Deep => deep;

    /// <summary>Nearly black, with a trace of the tone: for outlines of text and of details.</summary>
    public Vector4 Dark { get; } = Vector4.Lerp(deep, Ink, 0.62f);

    /// <summary>Number of gems on the frames of items, which only the best qualities have.</summary>
    public int Gems { get; init; }

    /// <summary>Returns a colour of the tone by its name, such as "deep". "light/main" is halfway between two. Null for an unknown name.</summary>
    public Vector4? Step(string name)
    {
        var slash = name.IndexOf('/');
        if (slash > 0) return Step(name[..slash]) is { } first && Step(name[(slash + 1)..]) is { } second ? (first + second) / 2 : null;
        return name switch
        {
            "light" => Light,
            "pale" => Vector4.Lerp(Colours.White, Light, 0.3f),
            "high" => Vector4.Lerp(Light, Main, 0.45f),
            "main" => Main,
            "low" => Vector4.Lerp(Main, Deep, 0.4f),
            "deep" => Deep,
            "dark" => Dark,
            _ => null,
        };
    }
}
