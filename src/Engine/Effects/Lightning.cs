namespace Engine;

/// <summary>Draws lightning: crooked lines of light with thin branches. A darker halo below them keeps them visible on any floor.</summary>
internal static class Lightning
{
    private const int MaxSteps = 24, PathsPerSecond = 12;

    /// <summary>Length of the straight parts of lightning, in units.</summary>
    private const float StepLength = 0.42f;

    /// <summary>
    /// Number of the path that lightning takes at this moment. It changes several times a second, in steps of 17: a line with several parts adds the
    /// index of each part, and no part may get the path that its neighbour has just had.
    /// </summary>
    public static int CurrentSeed => (int)(Clock.Game * PathsPerSecond) * 17;

    /// <param name="view">View to which the lightning is added.</param>
    /// <param name="from">Start of the lightning.</param>
    /// <param name="to">End of the lightning.</param>
    /// <param name="width">Width of the light.</param>
    /// <param name="jag">Units by which the light strays from the straight line.</param>
    /// <param name="seed">Selects the path: each number gives another one.</param>
    /// <param name="colour">Colour of the light.</param>
    /// <param name="halo">Colour of the halo around the light; none if it is transparent.</param>
    public static void Add(FrameView view, Vector3 from, Vector3 to, float width, float jag, int seed, Vector4 colour, Vector4 halo)
    {
        var steps = Math.Clamp((int)(Vector3.Distance(from, to) / StepLength), 2, MaxSteps);
        Span<Vector3> path = stackalloc Vector3[steps + 1];
        Span<Vector3> branchEnds = stackalloc Vector3[steps + 1];
        var random = (uint)seed * 2654435761u + 374761393u;
        for (var i = 0; i <= steps; i++)
        {
            path[i] = Vector3.Lerp(from, to, (float)i / steps);
            if (i == 0 || i == steps) continue;
            path[i] += RandomOffset(ref random) * jag;
            branchEnds[i] = path[i] + RandomOffset(ref random) * (jag * 2);
        }

        if (halo.W > 0)
        {
            Strip.Add(view, path, width * 2.2f, Mark.Band, (halo, halo), additive: false);
            for (var i = 1; i < steps; i += 2) Marks.AddBand(view, Mark.Band, form: 0, path[i], branchEnds[i], width * 0.9f, Colours.Pack(halo));
        }
        Strip.Add(view, path, width, Mark.Bolt, (colour, colour), additive: false);
        for (var i = 1; i < steps; i += 2) Marks.AddBand(view, Mark.Spark, form: 0, branchEnds[i], path[i], width * 0.6f, Colours.Pack(colour));
    }

    /// <summary>Returns a random offset, which is larger to the sides than up or down.</summary>
    private static Vector3 RandomOffset(ref uint random) => new(Next(ref random), Next(ref random) / 2, Next(ref random));

    private static float Next(ref uint random)
    {
        random ^= random << 13;
        random ^= random >> 17;
        random ^= random << 5;
        return (int)random * (1f / 2147483648f);
    }
}
