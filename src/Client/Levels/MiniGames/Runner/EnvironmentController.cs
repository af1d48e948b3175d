namespace Client;

/// <summary>
/// Makes the avenue endless: when the runner has passed one <see cref="Length"/> of it, the rows of trees move ahead by that length. The player does not
/// notice, because the rows repeat.
/// </summary>
public sealed class EnvironmentController : Component
{
    /// <summary>Units ahead of the runner at which objects begin to fade into the haze, and beyond which they are hidden.</summary>
    private const float HazeStart = 24, ViewDistance = 68;

    /// <summary>Light on edges, weaker than usual: because the camera is so low, the usual light would turn every upper side white.</summary>
    private static readonly Vector4 Rim = new(1, 0.93f, 0.86f, 0.1f);

    private readonly RenderValues renderValues = new();
    private List<ModelRenderer> models = [];

    /// <summary>Units after which the avenue repeats itself.</summary>
    public float Length = 48;

    /// <summary>Colour into which distant objects fade. Its greatest component is 1.</summary>
    public Vector4 Haze = Vector4.One;

    /// <summary>Ground, hedges and trees; everything that moves with the runner; and gusts of wind, of which more blow as the obstacles get denser.</summary>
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
        row.Object.Active = distance < ViewDistance;
        var haze = MathF.Pow(Num.Clamp01((distance - HazeStart) / (ViewDistance - HazeStart)), 0.8f);
        renderValues[RenderValues.Rim] = Rim;
        // The renderer cubes the strength of a flash.
        renderValues[RenderValues.Flash] = Haze * MathF.Cbrt(haze);
        row.Apply(renderValues);
    }
}
