namespace Content;

/// <summary>
/// How ordinary monsters attack; those that fight alike share a blow. All blows have the same timing (see <see cref="BlowTiming"/>): the monster winds up and
/// hits. For both there is a key pose, which says how far the bones turn until then. Bones that a model lacks are ignored.
/// </summary>
public static class MonsterBlows
{
    /// <summary>Archers: the left hand holds the bow ahead and the right one draws (the string follows it). Then the bow kicks back.</summary>
    public static Pose ShootArrow(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.08f * windUp - 0.06f * hit);
        p[Bone.ArmL].Offset = Up(0.02f * windUp).Ahead(0.05f * windUp - 0.08f * hit);
        p[Bone.ArmR].Offset = Up(0.02f * windUp).Back(0.26f * windUp);
        return p.Combine((ArcherStance, 1), (BowDrawn, windUp), (BowReleased, hit));
    }

    private static readonly KeyPose ArcherStance = new() { Head = Turned(back: 6) };

    /// <summary>The archer leans back, and its head leans to the string.</summary>
    private static readonly KeyPose BowDrawn = new() { Body = Turned(back: 8), Head = Turned(back: 4, leanRight: 9), Hair = Turned(back: 10) };

    /// <summary>Body and hood swing forward.</summary>
    private static readonly KeyPose BowReleased = new() { Body = Turned(forward: 6), Hair = Turned(forward: 22) };

    /// <summary>Chargers: lean back and scrape the ground with one hoof, then leap far ahead. The arm bones move the front legs.</summary>
    public static Pose Ram(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = new(1 - 0.05f * hit, 1 - 0.06f * hit, 1 - 0.08f * windUp + 0.14f * hit);
        p[Bone.ArmR].Angles = Swung(forward: (35 - 30 * Wave(turns: progress * 9)) * windUp + 70 * hit); // the hoof that scrapes
        return p.Combine((HeadLowered, windUp), (LeapAhead, hit));
    }

    /// <summary>The charger leans back on its hind legs and lowers its head.</summary>
    private static readonly KeyPose HeadLowered = new()
    {
        Offset = Back(0.16f),
        Body = Turned(back: 13),
        Head = Turned(forward: 26),
        LegL = Swung(forward: 16),
        LegR = Swung(forward: 16),
        Tail = Turned(back: 40),
    };

    /// <summary>The charger is in the air, front legs ahead and hind legs behind.</summary>
    private static readonly KeyPose LeapAhead = new()
    {
        Offset = Up(0.14f).Ahead(0.14f),
        Body = Turned(forward: 10),
        Head = Turned(forward: 12),
        ArmL = Swung(forward: 70),
        LegL = Swung(back: 70),
        LegR = Swung(back: 70),
    };

    /// <summary>Summoners: crouch, then throw both arms up. The flame on the head (Hair) flares, and the small flames around them (Extra) spread.</summary>
    public static Pose Summon(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.12f * windUp - 0.10f * hit);
        p[Bone.Hair].Scale = new(1 - 0.35f * windUp + 0.45f * hit, 1 - 0.45f * windUp + 0.9f * hit, 1 - 0.35f * windUp + 0.45f * hit);
        p[Bone.Extra].Angles = Turned(left: progress * 400);
        p[Bone.Extra].Scale = new(1 - 0.35f * windUp + 0.3f * hit, 1, 1 - 0.35f * windUp + 0.3f * hit);
        return p.Combine((Floating, 1), (Crouched, windUp), (ArmsThrownUp, hit));
    }

    private static readonly KeyPose Floating = new() { Offset = Up(0.10f) };

    /// <summary>The summoner sinks and bends, and its arms close in front of the body.</summary>
    private static readonly KeyPose Crouched = new()
    {
        Offset = Down(0.08f),
        Body = Turned(forward: 6),
        Head = Turned(back: 4),
        ArmL = Swung(forward: 40, right: 20),
        ArmR = Swung(forward: 40, left: 20),
    };

    /// <summary>The summoner rises, leans back and spreads its arms.</summary>
    private static readonly KeyPose ArmsThrownUp = new()
    {
        Offset = Up(0.20f),
        Body = Turned(back: 8),
        Head = Turned(back: 14),
        ArmL = Swung(forward: 60, left: 58),
        ArmR = Swung(forward: 60, right: 58),
    };

    /// <summary>Bombers: tremble while the bomb (Tool) pulses faster and faster, then leap at the hero with it.</summary>
    public static Pose LeapWithBomb(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.10f * windUp - 0.14f * hit);
        p[Bone.Tool].Scale = new(1 + windUp * (0.10f + 0.09f * Wave(turns: progress * progress * 26)) + hit * 0.3f);
        return p.Combine((BombLifted, windUp), (BombLeap, hit), (BombTremble, windUp * Wave(turns: progress * 18)));
    }

    /// <summary>The bomber stands on its toes and leans back.</summary>
    private static readonly KeyPose BombLifted = new() { Offset = Up(0.05f), Body = Turned(back: 10), Head = Turned(back: 10) };

    /// <summary>The bomber is in the air, legs apart, and bends forward.</summary>
    private static readonly KeyPose BombLeap = new()
    {
        Offset = Up(0.24f).Ahead(0.25f),
        Body = Turned(forward: 22),
        LegL = Swung(forward: 40),
        LegR = Swung(back: 40),
    };

    private static readonly KeyPose BombTremble = new() { Body = Turned(leanRight: 5) };

    /// <summary>Thieves: look over the shoulder, then grab quickly.</summary>
    public static Pose Grab(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        return p.Combine((ThiefStance, 1), (LookBack, windUp), (Snatch, hit));
    }

    private static readonly KeyPose ThiefStance = new() { Head = Turned(back: 8) };

    /// <summary>The thief leans back and looks over its right shoulder.</summary>
    private static readonly KeyPose LookBack = new()
    {
        Body = Turned(back: 8, left: 20),
        Head = Turned(right: 46),
        ArmL = Swung(forward: 20, left: 26),
        ArmR = Swung(right: 10),
        Cape = Turned(back: 10),
        Tail = Turned(left: 30),
    };

    /// <summary>The thief bends far forward and stretches both arms.</summary>
    private static readonly KeyPose Snatch = new()
    {
        Body = Turned(forward: 26),
        ArmL = Swung(forward: 80),
        ArmR = Swung(forward: 70),
        Cape = Turned(forward: 16),
        Tail = Turned(back: 26),
    };

    /// <summary>Blowpipes: take a breath so deep that the whole body swells, then shoot.</summary>
    public static Pose ShootBlowpipe(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Vector3.One + new Vector3(0.18f, 0.10f, 0.18f) * windUp - new Vector3(0.08f, 0.10f, 0.08f) * hit;
        p[Bone.Head].Scale = Vector3.One / p[Bone.Body].Scale * (1 + 0.06f * windUp); // the head does not swell with the body
        p[Bone.Head].Offset = Up(0.03f * windUp).Ahead(0.05f * hit - 0.06f * windUp);
        return p.Combine((DeepBreath, windUp), (Blow, hit));
    }

    private static readonly KeyPose DeepBreath = new() { Body = Turned(back: 10), Head = Turned(back: 16), Hair = Turned(back: 20) };
    private static readonly KeyPose Blow = new() { Body = Turned(forward: 10), Head = Turned(forward: 4), Hair = Turned(forward: 30) };

    /// <summary>Drummers: hop with both sticks up, then beat the drum with both.</summary>
    public static Pose BeatDrum(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.14f * hit - 0.06f * windUp);
        return p.Combine((SticksUp, windUp), (SticksDown, hit));
    }

    private static readonly KeyPose SticksUp = new()
    {
        Offset = Up(0.10f),
        Body = Turned(back: 10),
        Head = Turned(back: 14),
        ArmL = Swung(forward: 85, left: 24),
        ArmR = Swung(forward: 85, right: 24),
    };

    private static readonly KeyPose SticksDown = new()
    {
        Body = Turned(forward: 10),
        Head = Turned(forward: 8),
        ArmL = Swung(back: 16),
        ArmR = Swung(back: 16),
    };

    /// <summary>Living bombs: the body itself swells and trembles, its lid (Head) rattles, then it grows at once.</summary>
    public static Pose Explode(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = new(1 + windUp * (0.16f + 0.07f * Wave(turns: progress * progress * 26)) + hit * 0.42f);
        p[Bone.Head].Offset = Up(windUp * (0.08f + 0.05f * Wave(turns: progress * 17)) + hit * 0.22f);
        float tremble = Wave(turns: progress * 18), rattle = Wave(turns: progress * 11);
        return p.Combine((Swollen, windUp), (SwollenTremble, windUp * tremble), (LidRattle, windUp * rattle), (Burst, hit));
    }

    /// <summary>The bomb rises a little, leans back and lifts its arms or fins.</summary>
    private static readonly KeyPose Swollen = new() { Offset = Up(0.06f), Body = Turned(back: 8), ArmL = Swung(left: 30), ArmR = Swung(right: 30) };

    private static readonly KeyPose SwollenTremble = new() { Body = Turned(leanRight: 6) };
    private static readonly KeyPose LidRattle = new() { Head = Turned(leanRight: 12) };

    /// <summary>The lid flies up askew.</summary>
    private static readonly KeyPose Burst = new() { Offset = Ahead(0.10f), Head = Turned(leanRight: 24) };

    /// <summary>Spinning tops: lean back and spin faster, then shoot ahead, saw first.</summary>
    public static Pose SpinAttack(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[MonsterMoves.Saw].Angles = Turned(right: progress * progress * 2400 % 360);
        return p.Combine((SawBack, windUp), (SawAhead, hit));
    }

    private static readonly KeyPose SawBack = new() { Offset = Back(0.12f), Body = Turned(back: 20), Head = Turned(forward: 8) };
    private static readonly KeyPose SawAhead = new() { Offset = Up(0.05f).Ahead(0.22f), Body = Turned(forward: 30), Head = Turned(back: 30) };

    /// <summary>Jack-in-the-box: hides in the box, which trembles, and closes the lid (Cape). Then it jumps out, higher than before.</summary>
    public static Pose PopUp(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.10f * windUp - 0.08f * hit);
        p[Bone.Head].Offset = Up(0.34f * hit - 0.38f * windUp).Ahead(0.05f * hit + 0.02f * windUp);
        p[Bone.Head].Scale = new(1 - 0.30f * windUp);
        p[MonsterMoves.CapHorns].Scale = new(1 - 0.65f * windUp, 1 - 0.70f * windUp, 1 - 0.20f * windUp); // the horns of the cap fold into it
        return p.Combine((Hidden, windUp), (JumpedOut, hit), (BoxTremble, windUp * Wave(turns: progress * 14)));
    }

    private static readonly KeyPose Hidden = new() { Head = Turned(back: 4), Cape = Turned(forward: 56) };
    private static readonly KeyPose JumpedOut = new() { Head = Turned(back: 12, leanRight: 14), Cape = Turned(back: 30) };
    private static readonly KeyPose BoxTremble = new() { Body = Turned(leanRight: 5) };

    /// <summary>Fliers: rise backwards with raised wings, then dive at the hero.</summary>
    public static Pose Swoop(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        return p.Combine((WingsRaised, windUp), (Dive, hit));
    }

    private static readonly KeyPose WingsRaised = new()
    {
        Offset = Up(0.30f).Back(0.16f),
        Body = Turned(back: 20),
        WingL = Turned(leanRight: 46),
        WingR = Turned(leanLeft: 46),
    };

    /// <summary>The flier dives head first, and its wings trail behind.</summary>
    private static readonly KeyPose Dive = new()
    {
        Offset = Down(0.35f).Ahead(0.25f),
        Body = Turned(forward: 24),
        WingL = Turned(left: 30, leanRight: 12),
        WingR = Turned(right: 30, leanLeft: 12),
    };
}
