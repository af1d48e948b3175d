namespace Content;

/// <summary>Movements of the crystal heart, chests, artifacts and the drops that players collect.</summary>
public static class ThingMoves
{
    /// <summary>The crystal heart beats twice, then rests; the ring around it turns all the time.</summary>
    public static Pose HeartIdle(Pose p, float t)
    {
        float beat = t * 0.9f % 1, pulse = MathF.Exp(-beat * 14) + 0.7f * MathF.Exp(-MathF.Abs(beat - 0.24f) * 18);
        p[Bone.Body].Offset = new(0, Sin(t * 0.25f) * 0.05f, 0);
        p[Bone.Body].Scale = new(1 + 0.09f * pulse);
        p[Bone.Body].Angles = new(0, Sin(t * 0.12f) * 24, 0);
        p[Bone.Extra].Angles = new(0, t * 40 % 360, 0);
        p[Bone.Extra].Offset = new(0, Sin(t * 0.25f - 0.15f) * 0.07f, 0);
        return p;
    }

    /// <summary>The heart is hit: it swings away, and the ring wobbles.</summary>
    public static Pose HeartHurt(Pose p, float progress)
    {
        HeartIdle(p, 0.4f);
        var swing = MathF.Exp(-progress * 3.5f) * MathF.Cos(progress * 22);
        p[Bone.Body].Angles += new Vector3(-18 * swing, 0, 26 * swing);
        p[Bone.Body].Offset += new Vector3(0.10f * swing, -0.05f * swing, 0);
        p[Bone.Extra].Angles += new Vector3(14 * swing, 0, 0);
        return p;
    }

    /// <summary>The heart is destroyed: it sinks into its shrine, and the ring falls around it.</summary>
    public static Pose HeartDeath(Pose p, float progress)
    {
        var fall = Ease(progress, 0.1f, 0.7f);
        p[Bone.Body].Offset = new(0, -0.62f * fall + 0.10f * MathF.Sin(fall * MathF.PI), 0);
        p[Bone.Body].Angles = new(0, 0, 22 * fall);
        p[Bone.Body].Scale = new(1 - 0.25f * fall);
        p[Bone.Extra].Offset = new(0, -0.62f * fall, 0);
        p[Bone.Extra].Angles = new(10 * fall, 0, -14 * fall);
        return p;
    }

    /// <summary>A closed chest shakes now and then.</summary>
    public static Pose ChestIdle(Pose p, float t)
    {
        var shake = MathF.Max(0, Sin(t * 0.5f) - 0.6f) * 2.5f;
        p[Bone.Body].Angles = new(0, 0, Sin(t * 5) * 5 * shake);
        p[Bone.Body].Scale = Squash(MathF.Abs(Sin(t * 5)) * -0.05f * shake);
        p[Bone.Head].Angles = new(-MathF.Abs(Sin(t * 5)) * 10 * shake, 0, 0);
        p[Bone.Tail].Scale = new(0.8f, 0.2f, 0.8f);
        p[Bone.WingL].Angles = new(0, 0, Sin(t * 1.1f) * 10);
        p[Bone.WingR].Angles = new(0, 0, -Sin(t * 1.1f) * 10);
        return p;
    }

    /// <summary>A chest opens: it ducks and jumps, the lid swings back, and the treasure (Tail) grows. The chest stays open at the end.</summary>
    public static Pose ChestOpen(Pose p, float progress)
    {
        float squat = Ease(progress, 0, 0.22f) - Ease(progress, 0.24f, 0.36f), jump = Arc(progress, 0.26f, 0.56f), lid = Ease(progress, 0.28f, 0.46f),
            nod = MathF.Exp(-MathF.Max(0, progress - 0.46f) * 9) * MathF.Cos((progress - 0.46f) * 30) * lid;
        p[Bone.Root].Offset = new(0, 0.34f * jump, 0);
        p[Bone.Body].Scale = Squash(0.24f * squat - 0.12f * jump);
        p[Bone.Head].Angles = new(-104 * lid - 16 * nod, 0, 0);
        p[Bone.Tail].Scale = Vector3.Lerp(new(0.8f, 0.2f, 0.8f), Vector3.One, lid) * (1 + 0.15f * nod);
        p[Bone.WingL].Angles = new(0, 0, -24 * squat + 30 * lid);
        p[Bone.WingR].Angles = new(0, 0, 24 * squat - 30 * lid);
        return p;
    }

    /// <summary>Artifacts float, and each of their moving parts turns at its own speed.</summary>
    public static Pose ArtifactIdle(Pose p, float t)
    {
        p[Bone.Root].Offset = new(0, 0.14f + Sin(t * 0.4f) * 0.05f, 0);
        p[Bone.Root].Angles = new(-14, Sin(t * 0.2f) * 22, 0);
        p[Bone.Cape].Angles = new(0, 0, -t * 40 % 360);
        p[Bone.Tail].Angles = new(0, 0, -MathF.Floor(t) * 30 - Ease(t % 1, 0.8f, 1) * 30);
        return p;
    }

    /// <summary>The hourglass turns over every three seconds.</summary>
    public static Pose HourglassIdle(Pose p, float t)
    {
        ArtifactIdle(p, t);
        p[Bone.Body].Angles = new(0, 0, (MathF.Floor(t / 3) + Ease(t % 3, 2.4f, 3)) * 180);
        return p;
    }

    /// <summary>The music box plays: the swan turns about its own foot, the crank about its axle.</summary>
    public static Pose MusicBoxIdle(Pose p, float t)
    {
        ArtifactIdle(p, t);
        p[Bone.Cape].Angles = new(0, t * 70 % 360, 0);
        p[Bone.Tool].Angles = new(t * 160 % 360, 0, 0);
        p[Bone.Head].Angles = new(Sin(t * 0.5f) * 3, 0, 0);
        return p;
    }

    /// <summary>Drops lean back and swing from side to side. They never turn so far that only their thin side shows.</summary>
    public static Pose DropIdle(Pose p, float t)
    {
        p[Bone.Root].Offset = new(0, 0.10f + MathF.Abs(Sin(t * 0.6f)) * 0.12f, 0);
        p[Bone.Body].Angles = new(-34, Sin(t * 0.45f) * 26, 0);
        p[Bone.Body].Scale = Squash(-0.06f * MathF.Abs(Sin(t * 0.6f)) + 0.03f);
        return p;
    }
}
