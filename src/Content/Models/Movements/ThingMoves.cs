namespace Content;

/// <summary>Movements of things: the crystal heart, chests, artifacts and pick-ups.</summary>
public static class ThingMoves
{
    /// <summary>The crystal heart beats twice, then rests; the ring around it turns all the time.</summary>
    public static Pose Beat(Pose p, float t)
    {
        float beat = t * 0.9f % 1, pulse = MathF.Exp(-beat * 14) + 0.7f * MathF.Exp(-MathF.Abs(beat - 0.24f) * 18);
        p[Bone.Body].Shift = new(0, Sin(t * 0.25f) * 0.05f, 0);
        p[Bone.Body].Size = new(1 + 0.09f * pulse);
        p[Bone.Body].Turn = new(0, Sin(t * 0.12f) * 24, 0);
        p[Bone.Extra].Turn = new(0, t * 40 % 360, 0);
        p[Bone.Extra].Shift = new(0, Sin(t * 0.25f - 0.15f) * 0.07f, 0);
        return p;
    }

    /// <summary>The heart is hit: it swings away, and the ring wobbles.</summary>
    public static Pose Struck(Pose p, float progress)
    {
        Beat(p, 0.4f);
        var swing = MathF.Exp(-progress * 3.5f) * MathF.Cos(progress * 22);
        p[Bone.Body].Turn += new Vector3(-18 * swing, 0, 26 * swing);
        p[Bone.Body].Shift += new Vector3(0.10f * swing, -0.05f * swing, 0);
        p[Bone.Extra].Turn += new Vector3(14 * swing, 0, 0);
        return p;
    }

    /// <summary>The heart is destroyed: it sinks into its shrine, and the ring falls around it.</summary>
    public static Pose Fade(Pose p, float progress)
    {
        var fall = Ease(progress, 0.1f, 0.7f);
        p[Bone.Body].Shift = new(0, -0.62f * fall + 0.10f * MathF.Sin(fall * MathF.PI), 0);
        p[Bone.Body].Turn = new(0, 0, 22 * fall);
        p[Bone.Body].Size = new(1 - 0.25f * fall);
        p[Bone.Extra].Shift = new(0, -0.62f * fall, 0);
        p[Bone.Extra].Turn = new(10 * fall, 0, -14 * fall);
        return p;
    }

    /// <summary>A closed chest shakes now and then.</summary>
    public static Pose Rattle(Pose p, float t)
    {
        var shake = MathF.Max(0, Sin(t * 0.5f) - 0.6f) * 2.5f;
        p[Bone.Body].Turn = new(0, 0, Sin(t * 5) * 5 * shake);
        p[Bone.Body].Size = Squash(MathF.Abs(Sin(t * 5)) * -0.05f * shake);
        p[Bone.Head].Turn = new(-MathF.Abs(Sin(t * 5)) * 10 * shake, 0, 0);
        p[Bone.Tail].Size = new(0.8f, 0.2f, 0.8f);
        p[Bone.WingL].Turn = new(0, 0, Sin(t * 1.1f) * 10);
        p[Bone.WingR].Turn = new(0, 0, -Sin(t * 1.1f) * 10);
        return p;
    }

    /// <summary>A chest opens: it ducks, jumps, the lid flies back and nods, and the treasure grows. It stays open at the end.</summary>
    public static Pose Open(Pose p, float progress)
    {
        float squat = Ease(progress, 0, 0.22f) - Ease(progress, 0.24f, 0.36f), jump = Arc(progress, 0.26f, 0.56f), lid = Ease(progress, 0.28f, 0.46f),
            nod = MathF.Exp(-MathF.Max(0, progress - 0.46f) * 9) * MathF.Cos((progress - 0.46f) * 30) * lid;
        p[Bone.Root].Shift = new(0, 0.34f * jump, 0);
        p[Bone.Body].Size = Squash(0.24f * squat - 0.12f * jump);
        p[Bone.Head].Turn = new(-104 * lid - 16 * nod, 0, 0);
        p[Bone.Tail].Size = Vector3.Lerp(new(0.8f, 0.2f, 0.8f), Vector3.One, lid) * (1 + 0.15f * nod);
        p[Bone.WingL].Turn = new(0, 0, -24 * squat + 30 * lid);
        p[Bone.WingR].Turn = new(0, 0, 24 * squat - 30 * lid);
        return p;
    }

    /// <summary>Artifacts hover, and each of their moving parts turns at its own speed.</summary>
    public static Pose Tick(Pose p, float t)
    {
        p[Bone.Root].Shift = new(0, 0.14f + Sin(t * 0.4f) * 0.05f, 0);
        p[Bone.Root].Turn = new(-14, Sin(t * 0.2f) * 22, 0);
        p[Bone.Cape].Turn = new(0, 0, -t * 40 % 360);
        p[Bone.Tail].Turn = new(0, 0, -MathF.Floor(t) * 30 - Ease(t % 1, 0.8f, 1) * 30);
        return p;
    }

    /// <summary>The hourglass turns over every three seconds.</summary>
    public static Pose Flip(Pose p, float t)
    {
        Tick(p, t);
        p[Bone.Body].Turn = new(0, 0, (MathF.Floor(t / 3) + Ease(t % 3, 2.4f, 3)) * 180);
        return p;
    }

    /// <summary>The music box plays: the swan turns about its own foot, the crank about its axle.</summary>
    public static Pose Play(Pose p, float t)
    {
        Tick(p, t);
        p[Bone.Cape].Turn = new(0, t * 70 % 360, 0);
        p[Bone.Tool].Turn = new(t * 160 % 360, 0, 0);
        p[Bone.Head].Turn = new(Sin(t * 0.5f) * 3, 0, 0);
        return p;
    }

    /// <summary>Pick-ups lean back and rock to and fro. They never turn so far that only their thin side shows.</summary>
    public static Pose Bob(Pose p, float t)
    {
        p[Bone.Root].Shift = new(0, 0.10f + MathF.Abs(Sin(t * 0.6f)) * 0.12f, 0);
        p[Bone.Body].Turn = new(-34, Sin(t * 0.45f) * 26, 0);
        p[Bone.Body].Size = Squash(-0.06f * MathF.Abs(Sin(t * 0.6f)) + 0.03f);
        return p;
    }
}
