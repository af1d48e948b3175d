namespace Engine;

/// <summary>Crooked lines of light with thin branches. A darker halo under the light keeps it sharp on any floor.</summary>
internal static class Lightning
{
    private const int MostSteps = 24, WaysPerSecond = 12;
    private const float Step = 0.42f;

    /// <summary>A number for the way that it takes at this moment.</summary>
    public static int Now => (int)(Clock.Game * WaysPerSecond) * 17;

    /// <param name="view">Where it is seen.</param>
    /// <param name="from">Where it begins.</param>
    /// <param name="to">Where it strikes.</param>
    /// <param name="width">Of the light.</param>
    /// <param name="jag">How far it strays.</param>
    /// <param name="way">Another number is another way.</param>
    /// <param name="colour">Of the light.</param>
    /// <param name="halo">Around it.</param>
    public static void Add(FrameView view, Vector3 from, Vector3 to, float width, float jag, int way, Vector4 colour, Vector4 halo)
    {
        var steps = Math.Clamp((int)(Vector3.Distance(from, to) / Step), 2, MostSteps);
        Span<Vector3> path = stackalloc Vector3[steps + 1];
        Span<Vector3> tips = stackalloc Vector3[steps + 1];
        var chance = (uint)way * 2654435761u + 374761393u;
        for (var i = 0; i <= steps; i++)
        {
            path[i] = Vector3.Lerp(from, to, (float)i / steps);
            if (i == 0 || i == steps) continue;
            path[i] += Some(ref chance) * jag;
            tips[i] = path[i] + Some(ref chance) * (jag * 2);
        }

        if (halo.W > 0)
        {
            Strip.Add(view, path, width * 2.2f, Mark.Band, (halo, halo), false);
            for (var i = 1; i < steps; i += 2) Marks.AddBand(view, Mark.Band, 0, path[i], tips[i], width * 0.9f, Colours.Pack(halo));
        }
        Strip.Add(view, path, width, Mark.Bolt, (colour, colour), false);
        for (var i = 1; i < steps; i += 2) Marks.AddBand(view, Mark.Spark, 0, tips[i], path[i], width * 0.6f, Colours.Pack(colour));
    }

    /// <summary>Rather aside than up.</summary>
    private static Vector3 Some(ref uint chance) => new(Next(ref chance), Next(ref chance) / 2, Next(ref chance));

    private static float Next(ref uint chance)
    {
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        return (int)chance * (1f / 2147483648f);
    }
}
