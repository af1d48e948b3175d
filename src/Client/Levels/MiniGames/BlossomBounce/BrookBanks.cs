namespace Client;

/// <summary>
/// Makes the brook endless: pieces of its banks that are out of sight move to the far end, where haze covers them. Everything on the banks moves to the song.
/// </summary>
public sealed class BrookBanks : Component
{
    /// <summary>Speed of the water in units a second, and length of its texture in units.</summary>
    private const float WaterSpeed = 1.3f, WaterTileLength = 12;

    /// <summary>Units by which the water and the haze are ahead of the camera's target.</summary>
    private const float WaterAhead = 66, HazeAhead = 60;

    /// <summary>Length of each piece of the banks, and distance behind the camera's target beyond which a piece moves ahead, in units.</summary>
    private const float StretchLength = 16, DistanceBehind = 12;

    /// <summary>Units behind the camera's target beyond which figures are out of sight.</summary>
    private const float HiddenBehind = 9;

    /// <summary>Number of copies of each piece, the original included.</summary>
    private const int Copies = 2;

    /// <summary>Units ahead of the camera's target at which plants and spectators begin to fade into the haze, and beyond which they are hidden.</summary>
    private const float HazeStart = 18, HazeEnd = 40;

    private static readonly Vector4 Haze = Colours.Hex("#EAF6E4");

    public Transform Water = null!, HazeOver = null!;

    private readonly List<Transform> stretches = [];
    private readonly List<(ModelRenderer Figure, bool Hops)> figures = [];
    private readonly RenderValues renderValues = new();

    /// <param name="z">Position of the camera's target along the brook.</param>
    /// <param name="beat">Current beat of the song.</param>
    /// <param name="joy">Joy of the spectators, from 0 to 1: the greater, the higher they hop.</param>
    public void Pass(float z, float beat, float joy)
    {
        Water.Position = new Vector3(0, 0, MathF.Floor(z / WaterTileLength) * WaterTileLength + WaterAhead - Clock.Game * WaterSpeed % WaterTileLength);
        HazeOver.Position = new Vector3(0, 0, z + HazeAhead);
        foreach (var stretch in stretches)
        {
            if (stretch.Position.Z + StretchLength / 2 < z - DistanceBehind) stretch.Position += new Vector3(0, 0, stretches.Count * StretchLength);
        }
        var sway = new Vector3(1, 1 + 0.035f * MathF.Exp(-5 * (beat - MathF.Floor(beat))), 1);
        var hop = (0.3f + 0.8f * joy) * MathF.Abs(MathF.Sin(beat * MathF.PI));
        foreach (var (figure, hops) in figures)
        {
            var distance = figure.Transform.Position.Z - z;
            figure.Enabled = distance is > -HiddenBehind and < HazeEnd;
            if (!figure.Enabled) continue;
            if (hops) figure.Transform.LocalPosition = figure.Transform.LocalPosition with { Y = hop };
            else figure.Transform.LocalScale = sway;
            Fade(figure, Num.Clamp01((distance - HazeStart) / (HazeEnd - HazeStart)));
        }
    }

    protected override void WhenStarted()
    {
        stretches.AddRange(Transform.Children.Where(transform => transform.Object.Name == "Stretch"));
        var kinds = stretches.Count;
        for (var i = kinds; i < kinds * Copies; i++) stretches.Add(Templates.Copy(stretches[i % kinds].Object, Transform).Transform);
        for (var i = 0; i < stretches.Count; i++) stretches[i].LocalPosition = new Vector3(0, 0, (i - 1) * StretchLength);
        foreach (var figure in Object.GetAll<ModelRenderer>()) figures.Add((figure, figure.Object.Name == "Fan"));
    }

    private void Fade(ModelRenderer figure, float share)
    {
        figure.Fill(renderValues);
        // The renderer cubes the strength of a flash.
        renderValues[RenderValues.Flash] = Haze * MathF.Cbrt(share);
        figure.Apply(renderValues);
    }
}
