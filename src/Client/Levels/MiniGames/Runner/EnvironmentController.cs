namespace Client;

/// <summary>An avenue without an end: as soon as the runner is past a length of it, its rows go on by as much, which nobody sees.</summary>
public sealed class EnvironmentController : Component
{
    private const float ClearAir = 24, LongestView = 68;

    /// <summary>The light on edges: seen from so low, every lid would be white.</summary>
    private static readonly Vector4 Rim = new(1, 0.93f, 0.86f, 0.1f);

    private readonly RenderValues look = new();
    private List<ModelRenderer> models = [];

    /// <summary>After which it looks the same again.</summary>
    public float Length = 48;

    /// <summary>What things far away fade into; its brightest part is 1.</summary>
    public Vector4 Haze = Vector4.One;

    /// <summary>Ground, hedges and trees; what stays with the runner; and gusts that join in as his way becomes denser.</summary>
    public SceneObject Rows = null!, Air = null!, Wind = null!;

    public void OnUpdate(Vector3 runner, float density)
    {
        Rows.Transform.Position = new Vector3(0, 0, MathF.Ceiling(runner.Z / Length) * Length);
        Air.Transform.Position = new Vector3(0, 0, runner.Z);
        var gusts = Wind.Transform;
        for (var i = 0; i < gusts.ChildCount; i++) gusts.Child(i).Object.Active = density > (i + 0.5f) / gusts.ChildCount;
        foreach (var row in models) Fade(row, runner.Z - row.Transform.Position.Z);
    }

    protected override void WhenCreated() => models = Rows.GetAll<ModelRenderer>();

    private void Fade(ModelRenderer row, float distance)
    {
        row.Object.Active = distance < LongestView;
        var haze = MathF.Pow(Num.Clamp01((distance - ClearAir) / (LongestView - ClearAir)), 0.8f);
        look[RenderValues.Rim] = Rim;
        // A flash shows with the cube of its strength.
        look[RenderValues.Flash] = Haze * MathF.Cbrt(haze);
        row.Apply(look);
    }
}
