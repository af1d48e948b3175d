namespace Content;

/// <summary>Movements of the crystal heart, chests, artifacts and the drops that players collect.</summary>
public static class ThingMoves
{
    /// <summary>The crystal heart beats twice, then rests; the ring around it turns all the time.</summary>
    public static Pose HeartIdle(Pose p, float t)
    {
        float beat = t * 0.9f % 1, pulse = MathF.Exp(-beat * 14) + 0.7f * MathF.Exp(-MathF.Abs(beat - 0.24f) * 18);
        p[Bone.Body].Offset = Up(Sin(t * 0.25f) * 0.05f);
        p[Bone.Body].Scale = new(1 + 0.09f * pulse);
        p[Bone.Body].Angles = Turned(left: Sin(t * 0.12f) * 24);
        p[Bone.Extra].Angles = Turned(left: t * 40 % 360);
        p[Bone.Extra].Offset = Up(Sin(t * 0.25f - 0.15f) * 0.07f);
        return p;
    }

    /// <summary>The heart is hit: it swings away, and the ring wobbles.</summary>
    public static Pose HeartHurt(Pose p, float progress)
    {
        HeartIdle(p, 0.4f);
        var swing = MathF.Exp(-progress * 3.5f) * MathF.Cos(progress * 22);
        p[Bone.Body].Angles += Turned(back: 18 * swing, leanRight: 26 * swing);
        p[Bone.Body].Offset += Left(0.10f * swing).Down(0.05f * swing);
        p[Bone.Extra].Angles += Turned(forward: 14 * swing);
        return p;
    }

    /// <summary>The heart is destroyed: it sinks into its shrine, and the ring falls around it.</summary>
    public static Pose HeartDeath(Pose p, float progress)
    {
        var fall = Ease(progress, from: 0.1f, to: 0.7f);
        p[Bone.Body].Offset = Up(-0.62f * fall + 0.10f * MathF.Sin(fall * MathF.PI));
        p[Bone.Body].Angles = Turned(leanRight: 22 * fall);
        p[Bone.Body].Scale = new(1 - 0.25f * fall);
        p[Bone.Extra].Offset = Down(0.62f * fall);
        p[Bone.Extra].Angles = Turned(forward: 10 * fall, leanLeft: 14 * fall);
        return p;
    }

    /// <summary>A closed chest shakes now and then.</summary>
    public static Pose ChestIdle(Pose p, float t)
    {
        var shake = MathF.Max(0, Sin(t * 0.5f) - 0.6f) * 2.5f;
        p[Bone.Body].Angles = Turned(leanRight: Sin(t * 5) * 5 * shake);
        p[Bone.Body].Scale = Squash(MathF.Abs(Sin(t * 5)) * -0.05f * shake);
        p[Bone.Head].Angles = Turned(back: MathF.Abs(Sin(t * 5)) * 10 * shake);
        p[Bone.Tail].Scale = new(0.8f, 0.2f, 0.8f);
        p[Bone.WingL].Angles = Turned(leanRight: Sin(t * 1.1f) * 10);
        p[Bone.WingR].Angles = Turned(leanLeft: Sin(t * 1.1f) * 10);
        return p;
    }

    /// <summary>A chest opens: it ducks and jumps, the lid swings back, and the treasure (Tail) grows. The chest stays open at the end.</summary>
    public static Pose ChestOpen(Pose p, float progress)
    {
        float squat = Ease(progress, from: 0, to: 0.22f) - Ease(progress, from: 0.24f, to: 0.36f), jump = Arc(progress, from: 0.26f, to: 0.56f),
            lid = Ease(progress, from: 0.28f, to: 0.46f),
            nod = MathF.Exp(-MathF.Max(0, progress - 0.46f) * 9) * MathF.Cos((progress - 0.46f) * 30) * lid;
        p[Bone.Root].Offset = Up(0.34f * jump);
        p[Bone.Body].Scale = Squash(0.24f * squat - 0.12f * jump);
        p[Bone.Head].Angles = Turned(forward: -104 * lid - 16 * nod);
        p[Bone.Tail].Scale = Vector3.Lerp(new(0.8f, 0.2f, 0.8f), Vector3.One, lid) * (1 + 0.15f * nod);
        p[Bone.WingL].Angles = Turned(leanRight: -24 * squat + 30 * lid);
        p[Bone.WingR].Angles = Turned(leanRight: 24 * squat - 30 * lid);
        return p;
    }

    /// <summary>Artifacts float, and each of their moving parts turns at its own speed.</summary>
    public static Pose ArtifactIdle(Pose p, float t)
    {
        p[Bone.Root].Offset = Up(0.14f + Sin(t * 0.4f) * 0.05f);
        p[Bone.Root].Angles = Turned(back: 14, left: Sin(t * 0.2f) * 22);
        p[Bone.Cape].Angles = Turned(leanLeft: t * 40 % 360);
        p[Bone.Tail].Angles = Turned(leanRight: -MathF.Floor(t) * 30 - Ease(t % 1, from: 0.8f, to: 1) * 30);
        return p;
    }

    /// <summary>The hourglass turns over every three seconds.</summary>
    public static Pose HourglassIdle(Pose p, float t)
    {
        ArtifactIdle(p, t);
        p[Bone.Body].Angles = Turned(leanRight: (MathF.Floor(t / 3) + Ease(t % 3, from: 2.4f, to: 3)) * 180);
        return p;
    }

    /// <summary>The music box plays: the swan turns about its own foot, the crank about its axle.</summary>
    public static Pose MusicBoxIdle(Pose p, float t)
    {
        ArtifactIdle(p, t);
        p[Bone.Cape].Angles = Turned(left: t * 70 % 360);
        p[Bone.Tool].Angles = Turned(forward: t * 160 % 360);
        p[Bone.Head].Angles = Turned(forward: Sin(t * 0.5f) * 3);
        return p;
    }

    /// <summary>Drops lean back and swing from side to side. They never turn so far that only their thin side shows.</summary>
    public static Pose DropIdle(Pose p, float t)
    {
        p[Bone.Root].Offset = Up(0.10f + MathF.Abs(Sin(t * 0.6f)) * 0.12f);
        p[Bone.Body].Angles = Turned(back: 34, left: Sin(t * 0.45f) * 26);
        p[Bone.Body].Scale = Squash(-0.06f * MathF.Abs(Sin(t * 0.6f)) + 0.03f);
        return p;
    }
}
