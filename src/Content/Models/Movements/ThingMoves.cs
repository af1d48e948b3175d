namespace Content;

/// <summary>Movements of the crystal heart, chests, artifacts and the drops that players collect.</summary>
public static class ThingMoves
{
    // What the bones of these things carry. Their recipes use the same names.

    public const Bone RingOfLights = Bone.Extra; // of the crystal heart
    public const Bone Lid = Bone.Head, Treasure = Bone.Tail; // of a chest; the lid is also that of the music box
    public const Bone Net = Bone.Cape, Hand = Bone.Tail; // of the astrolabe
    public const Bone Swan = Bone.Cape, Crank = Bone.Tool; // of the music box

    /// <summary>The crystal heart beats twice, then rests; the ring around it turns all the time.</summary>
    public static Pose HeartIdle(Pose p, float t)
    {
        var beat = t * 0.9f % 1;
        var pulse = MathF.Exp(-beat * 14) + 0.7f * MathF.Exp(-MathF.Abs(beat - 0.24f) * 18); // a strong beat and a weaker one
        p[Bone.Body].Offset = Up(Wave(turns: t * 0.25f) * 0.05f);
        p[Bone.Body].Scale = new(1 + 0.09f * pulse);
        p[Bone.Body].Angles = Turned(left: Wave(turns: t * 0.12f) * 24);
        p[RingOfLights].Angles = Turned(left: t * 40 % 360);
        p[RingOfLights].Offset = Up(Wave(turns: t * 0.25f - 0.15f) * 0.07f);
        return p;
    }

    /// <summary>The heart is hit: it swings away, and the ring wobbles.</summary>
    public static Pose HeartHurt(Pose p, float progress)
    {
        HeartIdle(p, 0.4f);
        var swing = MathF.Exp(-progress * 3.5f) * MathF.Cos(progress * 22);
        p[Bone.Body].Angles += Turned(back: 18 * swing, leanRight: 26 * swing);
        p[Bone.Body].Offset += Left(0.10f * swing).Down(0.05f * swing);
        p[RingOfLights].Angles += Turned(forward: 14 * swing);
        return p;
    }

    /// <summary>The heart is destroyed: it sinks into its shrine, and the ring falls around it.</summary>
    public static Pose HeartDeath(Pose p, float progress)
    {
        var fall = Ease(progress, from: 0.1f, to: 0.7f);
        p[Bone.Body].Offset = Up(-0.62f * fall + 0.10f * Arc(fall));
        p[Bone.Body].Angles = Turned(leanRight: 22 * fall);
        p[Bone.Body].Scale = new(1 - 0.25f * fall);
        p[RingOfLights].Offset = Down(0.62f * fall);
        p[RingOfLights].Angles = Turned(forward: 10 * fall, leanLeft: 14 * fall);
        return p;
    }

    /// <summary>Scale of the treasure in a closed chest. It grows when the lid opens.</summary>
    private static readonly Vector3 HiddenTreasure = new(0.8f, 0.2f, 0.8f);

    /// <summary>A closed chest shakes now and then, and its lid rattles.</summary>
    public static Pose ChestIdle(Pose p, float t)
    {
        var shake = MathF.Max(0, Wave(turns: t * 0.5f) - 0.6f) * 2.5f; // above 0 for a moment, every two seconds
        var swing = Wave(turns: t * 5);
        p[Bone.Body].Angles = Turned(leanRight: swing * 5 * shake);
        p[Bone.Body].Scale = Squash(MathF.Abs(swing) * -0.05f * shake);
        p[Lid].Angles = Turned(back: MathF.Abs(swing) * 10 * shake);
        p[Treasure].Scale = HiddenTreasure;
        p[Bone.WingL].Angles = Turned(leanRight: Wave(turns: t * 1.1f) * 10);
        p[Bone.WingR].Angles = Turned(leanLeft: Wave(turns: t * 1.1f) * 10);
        return p;
    }

    /// <summary>A chest opens: it ducks and jumps, the lid swings back, and the treasure grows. The chest stays open at the end.</summary>
    public static Pose ChestOpen(Pose p, float progress)
    {
        var squat = Plateau(progress, from: 0, full: 0.22f, fall: 0.24f, to: 0.36f);
        var jump = Arc(progress, from: 0.26f, to: 0.56f);
        var open = Ease(progress, from: 0.28f, to: 0.46f);

        // Once the lid is open, it swings until it is at rest.
        var sinceOpen = progress - 0.46f;
        var nod = MathF.Exp(-MathF.Max(0, sinceOpen) * 9) * MathF.Cos(sinceOpen * 30) * open;

        p[Bone.Root].Offset = Up(0.34f * jump);
        p[Bone.Body].Scale = Squash(0.24f * squat - 0.12f * jump);
        p[Lid].Angles = Turned(back: 104 * open + 16 * nod);
        p[Treasure].Scale = Vector3.Lerp(HiddenTreasure, Vector3.One, open) * (1 + 0.15f * nod);
        p[Bone.WingL].Angles = Turned(leanRight: -24 * squat + 30 * open);
        p[Bone.WingR].Angles = Turned(leanRight: 24 * squat - 30 * open);
        return p;
    }

    /// <summary>Artifacts float. On the astrolabe, the net turns all the time, and the hand by 30 degrees each second, like that of a clock.</summary>
    public static Pose ArtifactIdle(Pose p, float t)
    {
        p[Bone.Root].Offset = Up(0.14f + Wave(turns: t * 0.4f) * 0.05f);
        p[Bone.Root].Angles = Turned(back: 14, left: Wave(turns: t * 0.2f) * 22);
        p[Net].Angles = Turned(leanLeft: t * 40 % 360);
        p[Hand].Angles = Turned(leanRight: -MathF.Floor(t) * 30 - Ease(t % 1, from: 0.8f, to: 1) * 30);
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
        p[Swan].Angles = Turned(left: t * 70 % 360);
        p[Crank].Angles = Turned(forward: t * 160 % 360);
        p[Lid].Angles = Turned(forward: Wave(turns: t * 0.5f) * 3);
        return p;
    }

    /// <summary>Drops lean back and swing from side to side. They never turn so far that only their thin side shows.</summary>
    public static Pose DropIdle(Pose p, float t)
    {
        var hop = MathF.Abs(Wave(turns: t * 0.6f));
        p[Bone.Root].Offset = Up(0.10f + hop * 0.12f);
        p[Bone.Body].Angles = Turned(back: 34, left: Wave(turns: t * 0.45f) * 26);
        p[Bone.Body].Scale = Squash(-0.06f * hop + 0.03f);
        return p;
    }
}
