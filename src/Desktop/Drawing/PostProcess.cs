using Engine;

namespace Desktop;

/// <summary>Effects that are added when the 3D picture is drawn into the window.</summary>
[Flags]
internal enum PostEffects
{
    Bloom = 1,
    Dusk = 2,
    Fog = 4,
}

/// <summary>Draws the 3D picture into the window, scaled down and with one combination of effects.</summary>
internal sealed class PostProcess : IDisposable
{
    /// <summary>Texture slot from which the shader reads the blurred picture for bloom.</summary>
    public const int BloomTexture = 1;

    /// <summary>Strength of the vignette at which the dusk is complete and fog begins, and at which the fog is thickest.</summary>
    private const float FullDusk = 0.4f, FullFog = 0.85f;

    private readonly ShaderProgram program;

    /// <summary>Locations of the shader's uniforms.</summary>
    private readonly int bloom, heightRatio, dusk, fog, time;

    public PostProcess(PostEffects effects)
    {
        EnabledEffects = effects;
        var enabled = Enum.GetValues<PostEffects>().Where(effect => effects.HasFlag(effect));
        var defines = enabled.Select(effect => $"#define {effect.ToString().ToUpperInvariant()}\n");
        program = new ShaderProgram(["whole.vs"], ["whole.fs"], string.Concat(defines));
        bloom = program.Slot("bloom");
        heightRatio = program.Slot("heightRatio");
        dusk = program.Slot("dusk");
        fog = program.Slot("fog");
        time = program.Slot("time");
    }

    public PostEffects EnabledEffects { get; }

    public static PostEffects EffectsFor(FrameView view) =>
        (view.Bloom ? PostEffects.Bloom : 0) | (view.Vignette.X > 0 ? PostEffects.Dusk : 0) | (view.Vignette.X > FullDusk ? PostEffects.Fog : 0);

    /// <param name="view">The view that the picture shows.</param>
    /// <param name="heightPerWidth">Height of the picture divided by its width.</param>
    public void Use(FrameView view, float heightPerWidth)
    {
        program.Use();
        var strength = view.Vignette.X;
        var reach = view.Vignette.Y;
        var cornerExponents = new Vector3(MathF.Log2(view.Dusk.X), MathF.Log2(view.Dusk.Y), MathF.Log2(view.Dusk.Z));
        ShaderProgram.Set(bloom, BloomTexture);
        ShaderProgram.Set(heightRatio, heightPerWidth);
        ShaderProgram.Set(dusk, cornerExponents * MathF.Min(strength / FullDusk, 1));
        ShaderProgram.Set(fog, new Vector2(Math.Clamp((strength - FullDusk) / (FullFog - FullDusk), 0, 1), reach));
        ShaderProgram.Set(time, ShaderProgram.Time);
    }

    public void Dispose() => program.Dispose();
}
