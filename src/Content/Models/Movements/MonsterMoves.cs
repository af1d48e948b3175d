namespace Content;

/// <summary>Movements of ordinary monsters; those that move or fight alike share them. Bones that a model lacks are ignored.</summary>
public static class MonsterMoves
{
    // For all monsters.

    /// <summary>Hurt: the monster is thrown back and squashed for a moment. This is added to the given pose.</summary>
    public static Pose Hurt(Pose p, float progress)
    {
        var jolt = Arc(progress, 0, 1) * (1 - progress) * 1.7f;
        p[Bone.Root].Angles += new Vector3(-24 * jolt, 0, 10 * jolt);
        p[Bone.Root].Scale *= Squash(0.28f * jolt);
        p[Bone.Head].Angles += new Vector3(-18 * jolt, 0, -14 * jolt);
        return p;
    }

    /// <summary>Dizzy: the body circles over the feet, the head follows a little later. This is added to the given pose.</summary>
    public static Pose Dizzy(Pose p, float t)
    {
        p[Bone.Body].Angles += new Vector3(Sin(t * 0.8f) * 11, Sin(t * 0.4f) * 12, Sin(t * 0.8f + 0.25f) * 13);
        p[Bone.Head].Angles += new Vector3(-14 + Sin(t * 0.8f - 0.2f) * 12, 0, Sin(t * 0.8f) * 16);
        p[Bone.ArmL].Angles = new(20, 0, -18 + Sin(t * 0.8f) * 12);
        p[Bone.ArmR].Angles = new(20, 0, 18 + Sin(t * 0.8f) * 12);
        return p;
    }

    /// <summary>Death: the monster hops, falls on its back, bounces once and shrinks to nothing.</summary>
    public static Pose Death(Pose p, float progress)
    {
        float fall = Ease(progress, 0, 0.42f), bounce = Arc(progress, 0.42f, 0.62f), vanish = Ease(progress, 0.78f, 1);
        p[Bone.Root].Angles = new(-96 * fall, 60 * fall, 0);
        p[Bone.Root].Offset = new(0, MathF.Sin(fall * MathF.PI) * 0.55f + 0.10f * bounce + 0.22f * fall, 0);
        p[Bone.Root].Scale = Squash(0.15f * bounce) * (1 - vanish);
        p[Bone.Head].Angles += new Vector3(-14 * fall, 0, 0);
        p[Bone.ArmL].Angles = new(-60 * fall, 0, 40 * fall);
        p[Bone.ArmR].Angles = new(-60 * fall, 0, -40 * fall);
        p[Bone.LegL].Angles = new(-50 * fall, 0, 0);
        p[Bone.LegR].Angles = new(-20 * fall, 0, 0);
        return p;
    }

    // Standing.

    /// <summary>At rest: the monster breathes, looks around and leans from side to side.</summary>
    public static Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.8f);
        p[Bone.Body].Scale = new(1 + breath * 0.015f, 1 + breath * 0.03f, 1 + breath * 0.015f);
        p[Bone.Body].Angles = new(0, 0, Sin(t * 0.4f) * 3);
        p[Bone.Head].Angles = new(-8, Sin(t * 0.23f) * 14, Sin(t * 0.4f) * -3);
        p[Bone.Hair].Angles = new(breath * 6, 0, 0);
        p[Bone.Tail].Angles = new(0, Sin(t * 0.5f) * 16, 0);
        p[Bone.ArmL].Angles = new(breath * 4, 0, 0);
        p[Bone.ArmR].Angles = new(-breath * 4, 0, 0);
        return p;
    }

    // Moving.

    /// <summary>Mushrooms hop: long in the air, flat on landing. The cap follows a little later.</summary>
    public static Pose Hop(Pose p, float t)
    {
        float jump = MathF.Max(Sin(t * 1.3f), 0), squash = MathF.Max(-Sin(t * 1.3f), 0);
        p[Bone.Root].Offset = new(0, jump * 0.26f, 0);
        p[Bone.Body].Scale = new(1 - jump * 0.10f + squash * 0.14f, 1 + jump * 0.16f - squash * 0.20f, 1 - jump * 0.10f + squash * 0.14f);
        p[Bone.Body].Angles = new(jump * 8, 0, 0);
        p[Bone.Head].Angles = new(Sin(t * 1.3f - 0.15f) * -9, 0, 0);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = new(jump * 35, 0, 0);
        return p;
    }

    /// <summary>Imps waddle, arms up.</summary>
    public static Pose Waddle(Pose p, float t)
    {
        var step = Sin(t * 1.6f);
        p[Bone.Root].Offset = new(0, MathF.Abs(step) * 0.07f, 0);
        p[Bone.Body].Angles = new(4, step * 9, step * 11);
        p[Bone.LegL].Angles = new(step * 45, 0, 0);
        p[Bone.LegR].Angles = new(-step * 45, 0, 0);
        p[Bone.ArmL].Angles = new(-50 - step * 25, 0, 50);
        p[Bone.ArmR].Angles = new(-50 + step * 25, 0, -50);
        p[Bone.Tail].Angles = new(-10, step * 25, 0);
        return p;
    }

    /// <summary>Fliers beat their wings all the time; the body hangs below and swings.</summary>
    public static Pose Flap(Pose p, float t)
    {
        var beat = Sin(t * 2.6f);
        p[Bone.Root].Offset = new(0, -beat * 0.07f, 0);
        p[Bone.Body].Angles = new(8 + beat * 5, 0, Sin(t * 0.7f) * 8);
        p[Bone.WingL].Angles = new(0, 0, 8 + beat * 34);
        p[Bone.WingR].Angles = new(0, 0, -8 - beat * 34);
        return p;
    }

    /// <summary>Walks on two short legs with quick steps; the body rolls from side to side.</summary>
    public static Pose March(Pose p, float t)
    {
        float step = Sin(t * 1.9f), lift = MathF.Abs(step);
        p[Bone.Root].Offset = new(0, lift * 0.08f, 0);
        p[Bone.Body].Angles = new(9, step * 7, step * 7);
        p[Bone.Head].Angles = new(-12, step * -7, step * -5);
        p[Bone.Hair].Angles = new(-14 + lift * 18, 0, 0);
        p[Bone.LegL].Angles = new(step * 50, 0, 0);
        p[Bone.LegR].Angles = new(-step * 50, 0, 0);
        p[Bone.ArmL].Angles = new(step * 8, 0, 0);
        p[Bone.ArmR].Angles = new(step * 8, 0, 0);
        p[Bone.Tail].Angles = new(-12 + lift * 14, step * 18, 0);
        p[Bone.Cape].Angles = new(lift * 9, step * 8, 0);
        return p;
    }

    /// <summary>Runs on four legs at full speed: front and hind legs alternate, and the body rocks.</summary>
    public static Pose Gallop(Pose p, float t)
    {
        float step = Sin(t * 2.1f), lateStep = Sin(t * 2.1f - 0.12f);
        p[Bone.Root].Offset = new(0, 0.05f + step * 0.07f, 0);
        p[Bone.Body].Angles = new(step * 9, 0, 0);
        p[Bone.Head].Angles = new(-lateStep * 12, 0, 0);
        p[Bone.ArmL].Angles = new(-step * 58, 0, 0);
        p[Bone.ArmR].Angles = new(-lateStep * 58, 0, 0);
        p[Bone.LegL].Angles = new(step * 58, 0, 0);
        p[Bone.LegR].Angles = new(lateStep * 58, 0, 0);
        p[Bone.Tail].Angles = new(-20 - step * 20, 0, 0);
        return p;
    }

    /// <summary>Floats up and down, while arms and tail sway.</summary>
    public static Pose Float(Pose p, float t)
    {
        var wave = Sin(t * 0.6f);
        p[Bone.Root].Offset = new(0, 0.10f + wave * 0.05f, 0);
        p[Bone.Body].Angles = new(6 + wave * 3, 0, Sin(t * 0.37f) * 5);
        p[Bone.Head].Angles = new(-8 - wave * 3, Sin(t * 0.3f) * 10, 0);
        p[Bone.Hair].Scale = new(1 + Sin(t * 3.1f) * 0.05f, 1 + Sin(t * 2.3f) * 0.12f, 1);
        p[Bone.ArmL].Angles = new(wave * 6, 0, -8 - wave * 6);
        p[Bone.ArmR].Angles = new(wave * 6, 0, 8 + wave * 6);
        p[Bone.Tail].Angles = new(0, Sin(t * 0.9f) * 20, 0);
        p[Bone.Extra].Angles = new(0, t * 70 % 360, 0);
        return p;
    }

    /// <summary>Crabs hurry along on many legs; the shell on their back sways a little later.</summary>
    public static Pose CrabWalk(Pose p, float t)
    {
        var step = Sin(t * 3.2f);
        p[Bone.Root].Offset = new(0, MathF.Abs(step) * 0.04f, 0);
        p[Bone.Body].Angles = new(0, step * 5, step * 4);
        p[Bone.Cape].Angles = new(0, 0, Sin(t * 3.2f - 0.2f) * 7);
        p[Bone.LegL].Angles = new(0, step * 24, 0);
        p[Bone.LegR].Angles = new(0, step * 24, 0);
        p[Bone.ArmL].Angles = new(-step * 10, 0, 8);
        p[Bone.ArmR].Angles = new(step * 10, 0, -8);
        return p;
    }

    // Fighting.

    /// <summary>Archers: the left hand holds the bow ahead, the right one draws (the string follows it), then the bow kicks back.</summary>
    public static Pose ShootArrow(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = new(-8 * windUp + 6 * hit, 0, 0);
        p[Bone.Body].Scale = Squash(0.08f * windUp - 0.06f * hit);
        p[Bone.Head].Angles = new(-6 - 4 * windUp, 0, 9 * windUp);
        p[Bone.Hair].Angles = new(-10 * windUp + 22 * hit, 0, 0);
        p[Bone.ArmL].Offset = new(0, 0.02f * windUp, 0.05f * windUp - 0.08f * hit);
        p[Bone.ArmR].Offset = new(0, 0.02f * windUp, -0.26f * windUp);
        return p;
    }

    /// <summary>Chargers: lean back, lower the head and scrape the ground with one hoof, then leap far ahead.</summary>
    public static Pose Ram(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.14f * hit, -0.16f * windUp + 0.14f * hit);
        p[Bone.Body].Angles = new(-13 * windUp + 10 * hit, 0, 0);
        p[Bone.Body].Scale = new(1 - 0.05f * hit, 1 - 0.06f * hit, 1 - 0.08f * windUp + 0.14f * hit);
        p[Bone.Head].Angles = new(26 * windUp + 12 * hit, 0, 0);
        p[Bone.ArmL].Angles = new(-70 * hit, 0, 0);
        p[Bone.ArmR].Angles = new((-35 + 30 * Sin(progress * 9)) * windUp - 70 * hit, 0, 0);
        p[Bone.LegL].Angles = new(-16 * windUp + 70 * hit, 0, 0);
        p[Bone.LegR].Angles = new(-16 * windUp + 70 * hit, 0, 0);
        p[Bone.Tail].Angles = new(-40 * windUp, 0, 0);
        return p;
    }

    /// <summary>Summoners: crouch, then throw both arms up; the flame (Hair) flares, and the small flames around them (Extra) spread.</summary>
    public static Pose Summon(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.10f - 0.08f * windUp + 0.20f * hit, 0);
        p[Bone.Body].Scale = Squash(0.12f * windUp - 0.10f * hit);
        p[Bone.Body].Angles = new(6 * windUp - 8 * hit, 0, 0);
        p[Bone.Head].Angles = new(-4 * windUp - 14 * hit, 0, 0);
        p[Bone.Hair].Scale = new(1 - 0.35f * windUp + 0.45f * hit, 1 - 0.45f * windUp + 0.9f * hit, 1 - 0.35f * windUp + 0.45f * hit);
        p[Bone.ArmL].Angles = new(-40 * windUp - 60 * hit, 0, -20 * windUp + 58 * hit);
        p[Bone.ArmR].Angles = new(-40 * windUp - 60 * hit, 0, 20 * windUp - 58 * hit);
        p[Bone.Extra].Angles = new(0, progress * 400, 0);
        p[Bone.Extra].Scale = new(1 - 0.35f * windUp + 0.3f * hit, 1, 1 - 0.35f * windUp + 0.3f * hit);
        return p;
    }

    /// <summary>Bombers: tremble while the bomb (Tool) pulses faster and faster, then leap at the hero with it.</summary>
    public static Pose LeapWithBomb(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        var pulse = 1 + windUp * (0.10f + 0.09f * Sin(progress * progress * 26)) + hit * 0.3f;
        p[Bone.Root].Offset = new(0, 0.05f * windUp + 0.24f * hit, 0.25f * hit);
        p[Bone.Body].Scale = Squash(0.10f * windUp - 0.14f * hit);
        p[Bone.Body].Angles = new(-10 * windUp + 22 * hit, 0, windUp * Sin(progress * 18) * 5);
        p[Bone.Head].Angles = new(-10 * windUp, 0, 0);
        p[Bone.Tool].Scale = new(pulse);
        p[Bone.LegL].Angles = new(-40 * hit, 0, 0);
        p[Bone.LegR].Angles = new(40 * hit, 0, 0);
        return p;
    }

    /// <summary>Thieves: look over the shoulder, then grab quickly.</summary>
    public static Pose Grab(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = new(-8 * windUp + 26 * hit, 20 * windUp, 0);
        p[Bone.Head].Angles = new(-8, -46 * windUp, 0);
        p[Bone.ArmL].Angles = new(-20 * windUp - 80 * hit, 0, 26 * windUp);
        p[Bone.ArmR].Angles = new(-70 * hit, 0, -10 * windUp);
        p[Bone.Cape].Angles = new(-10 * windUp + 16 * hit, 0, 0);
        p[Bone.Tail].Angles = new(-26 * hit, 30 * windUp, 0);
        return p;
    }

    /// <summary>Blowpipes: take a breath so deep that the whole body swells, then shoot.</summary>
    public static Pose ShootBlowpipe(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Vector3.One + new Vector3(0.18f, 0.10f, 0.18f) * windUp - new Vector3(0.08f, 0.10f, 0.08f) * hit;
        p[Bone.Body].Angles = new(-10 * windUp + 10 * hit, 0, 0);
        p[Bone.Head].Angles = new(-16 * windUp + 4 * hit, 0, 0);
        p[Bone.Head].Scale = Vector3.One / p[Bone.Body].Scale * (1 + 0.06f * windUp);
        p[Bone.Head].Offset = new(0, 0.03f * windUp, -0.06f * windUp + 0.05f * hit);
        p[Bone.Hair].Angles = new(-20 * windUp + 30 * hit, 0, 0);
        return p;
    }

    /// <summary>Drummers: both sticks up, then both down.</summary>
    public static Pose BeatDrum(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.10f * windUp, 0);
        p[Bone.Body].Scale = Squash(0.14f * hit - 0.06f * windUp);
        p[Bone.Body].Angles = new(-10 * windUp + 10 * hit, 0, 0);
        p[Bone.Head].Angles = new(-14 * windUp + 8 * hit, 0, 0);
        p[Bone.ArmL].Angles = new(-85 * windUp + 16 * hit, 0, 24 * windUp);
        p[Bone.ArmR].Angles = new(-85 * windUp + 16 * hit, 0, -24 * windUp);
        return p;
    }

    /// <summary>Living bombs: the body itself swells and trembles, then grows at once.</summary>
    public static Pose Explode(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.06f * windUp, 0.10f * hit);
        p[Bone.Body].Scale = new(1 + windUp * (0.16f + 0.07f * Sin(progress * progress * 26)) + hit * 0.42f);
        p[Bone.Body].Angles = new(-8 * windUp, 0, windUp * Sin(progress * 18) * 6);
        p[Bone.Head].Offset = new(0, windUp * (0.08f + 0.05f * Sin(progress * 17)) + hit * 0.22f, 0);
        p[Bone.Head].Angles = new(0, 0, windUp * Sin(progress * 11) * 12 + hit * 24);
        p[Bone.ArmL].Angles = new(0, 0, 30 * windUp);
        p[Bone.ArmR].Angles = new(0, 0, -30 * windUp);
        return p;
    }

    /// <summary>Spinning tops: the brim (Cape) spins, and the whole toy wobbles on its tip.</summary>
    public static Pose Spin(Pose p, float t)
    {
        p[Bone.Body].Angles = new(Sin(t * 0.9f) * 9, 0, Sin(t * 0.9f + 0.25f) * 9);
        p[Bone.Head].Angles = new(-8 - Sin(t * 0.9f) * 7, Sin(t * 0.3f) * 10, -Sin(t * 0.9f + 0.25f) * 7);
        p[Bone.Cape].Angles = new(0, -t * 620 % 360, 0);
        return p;
    }

    /// <summary>Spinning tops: lean back and spin faster, then shoot ahead, saw first.</summary>
    public static Pose SpinAttack(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.05f * hit, -0.12f * windUp + 0.22f * hit);
        p[Bone.Body].Angles = new(-20 * windUp + 30 * hit, 0, 0);
        p[Bone.Head].Angles = new(8 * windUp - 30 * hit, 0, 0);
        p[Bone.Cape].Angles = new(0, -progress * progress * 2400 % 360, 0);
        return p;
    }

    /// <summary>Jack-in-the-box: hops in its box, and the head, which is on a spring, follows a little later.</summary>
    public static Pose Bounce(Pose p, float t)
    {
        float jump = MathF.Max(Sin(t * 1.4f), 0), squash = MathF.Max(-Sin(t * 1.4f), 0), lateSwing = Sin(t * 1.4f - 0.18f);
        p[Bone.Root].Offset = new(0, jump * 0.24f, 0);
        p[Bone.Body].Scale = Squash(squash * 0.12f - jump * 0.05f);
        p[Bone.Body].Angles = new(jump * 6, 0, 0);
        p[Bone.Head].Offset = new(0, -lateSwing * 0.09f, 0);
        p[Bone.Head].Angles = new(-10 - lateSwing * 9, 0, Sin(t * 0.7f) * 10);
        p[Bone.Cape].Angles = new(-lateSwing * 10, 0, 0);
        return p;
    }

    /// <summary>Jack-in-the-box: hides in the box and closes the lid, then jumps up higher than before.</summary>
    public static Pose PopUp(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.10f * windUp - 0.08f * hit);
        p[Bone.Body].Angles = new(0, 0, windUp * Sin(progress * 14) * 5);
        p[Bone.Head].Offset = new(0, -0.44f * windUp + 0.34f * hit, 0.05f * hit);
        p[Bone.Head].Scale = new(1 - 0.15f * windUp);
        p[Bone.Head].Angles = new(-12 * windUp - 12 * hit, 0, 14 * hit);
        p[Bone.Cape].Angles = new(66 * windUp - 30 * hit, 0, 0);
        return p;
    }

    /// <summary>Adds the turning key (Cape) of a clockwork toy to a movement.</summary>
    public static Movement WithKey(Movement movement) => (p, t) =>
    {
        movement(p, t);
        p[Bone.Cape].Angles = new(0, 0, t * 150 % 360);
        return p;
    };

    /// <summary>Fliers: rise backwards with raised wings, then dive at the hero.</summary>
    public static Pose Swoop(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = new(0, 0.30f * windUp - 0.35f * hit, -0.16f * windUp + 0.25f * hit);
        p[Bone.Body].Angles = new(-20 * windUp + 24 * hit, 0, 0);
        p[Bone.WingL].Angles = new(0, 30 * hit, 46 * windUp + 12 * hit);
        p[Bone.WingR].Angles = new(0, -30 * hit, -46 * windUp - 12 * hit);
        return p;
    }
}
