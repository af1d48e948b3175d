namespace Content;

/// <summary>Movements of ordinary monsters; those that move or fight alike share them. Bones that a model lacks are ignored.</summary>
public static class MonsterMoves
{
    // For all monsters.

    /// <summary>Hurt: the monster is thrown back and squashed for a moment. This is added to the given pose.</summary>
    public static Pose Hurt(Pose p, float progress)
    {
        var jolt = Arc(progress, from: 0, to: 1) * (1 - progress) * 1.7f;
        p[Bone.Root].Angles += Turned(back: 24 * jolt, leanRight: 10 * jolt);
        p[Bone.Root].Scale *= Squash(0.28f * jolt);
        p[Bone.Head].Angles += Turned(back: 18 * jolt, leanLeft: 14 * jolt);
        return p;
    }

    /// <summary>Dizzy: the body circles over the feet, the head follows a little later. This is added to the given pose.</summary>
    public static Pose Dizzy(Pose p, float t)
    {
        p[Bone.Body].Angles += Turned(forward: Sin(t * 0.8f) * 11, left: Sin(t * 0.4f) * 12, leanRight: Sin(t * 0.8f + 0.25f) * 13);
        p[Bone.Head].Angles += Turned(forward: -14 + Sin(t * 0.8f - 0.2f) * 12, leanRight: Sin(t * 0.8f) * 16);
        p[Bone.ArmL].Angles = Swung(back: 20, left: -18 + Sin(t * 0.8f) * 12);
        p[Bone.ArmR].Angles = Swung(back: 20, left: 18 + Sin(t * 0.8f) * 12);
        return p;
    }

    /// <summary>Death: the monster hops, falls on its back, bounces once and shrinks to nothing.</summary>
    public static Pose Death(Pose p, float progress)
    {
        float fall = Ease(progress, from: 0, to: 0.42f), bounce = Arc(progress, from: 0.42f, to: 0.62f), vanish = Ease(progress, from: 0.78f, to: 1);
        p[Bone.Root].Angles = Turned(back: 96 * fall, left: 60 * fall);
        p[Bone.Root].Offset = Up(MathF.Sin(fall * MathF.PI) * 0.55f + 0.10f * bounce + 0.22f * fall);
        p[Bone.Root].Scale = Squash(0.15f * bounce) * (1 - vanish);
        p[Bone.Head].Angles += Turned(back: 14 * fall);
        p[Bone.ArmL].Angles = Swung(forward: 60 * fall, left: 40 * fall);
        p[Bone.ArmR].Angles = Swung(forward: 60 * fall, right: 40 * fall);
        p[Bone.LegL].Angles = Swung(forward: 50 * fall);
        p[Bone.LegR].Angles = Swung(forward: 20 * fall);
        return p;
    }

    // Standing.

    /// <summary>At rest: the monster breathes, looks around and leans from side to side.</summary>
    public static Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.8f);
        p[Bone.Body].Scale = new(1 + breath * 0.015f, 1 + breath * 0.03f, 1 + breath * 0.015f);
        p[Bone.Body].Angles = Turned(leanRight: Sin(t * 0.4f) * 3);
        p[Bone.Head].Angles = Turned(back: 8, left: Sin(t * 0.23f) * 14, leanRight: Sin(t * 0.4f) * -3);
        p[Bone.Hair].Angles = Turned(forward: breath * 6);
        p[Bone.Tail].Angles = Turned(left: Sin(t * 0.5f) * 16);
        p[Bone.ArmL].Angles = Swung(back: breath * 4);
        p[Bone.ArmR].Angles = Swung(forward: breath * 4);
        return p;
    }

    // Moving.

    /// <summary>Mushrooms hop: long in the air, flat on landing. The cap follows a little later.</summary>
    public static Pose Hop(Pose p, float t)
    {
        float jump = MathF.Max(Sin(t * 1.3f), 0), squash = MathF.Max(-Sin(t * 1.3f), 0);
        p[Bone.Root].Offset = Up(jump * 0.26f);
        p[Bone.Body].Scale = new(1 - jump * 0.10f + squash * 0.14f, 1 + jump * 0.16f - squash * 0.20f, 1 - jump * 0.10f + squash * 0.14f);
        p[Bone.Body].Angles = Turned(forward: jump * 8);
        p[Bone.Head].Angles = Turned(forward: Sin(t * 1.3f - 0.15f) * -9);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(back: jump * 35);
        return p;
    }

    /// <summary>Imps waddle, arms up.</summary>
    public static Pose Waddle(Pose p, float t)
    {
        var step = Sin(t * 1.6f);
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.07f);
        p[Bone.Body].Angles = Turned(forward: 4, left: step * 9, leanRight: step * 11);
        p[Bone.LegL].Angles = Swung(back: step * 45);
        p[Bone.LegR].Angles = Swung(forward: step * 45);
        p[Bone.ArmL].Angles = Swung(back: -50 - step * 25, left: 50);
        p[Bone.ArmR].Angles = Swung(back: -50 + step * 25, right: 50);
        p[Bone.Tail].Angles = Turned(back: 10, left: step * 25);
        return p;
    }

    /// <summary>Fliers beat their wings all the time; the body hangs below and swings.</summary>
    public static Pose Flap(Pose p, float t)
    {
        var beat = Sin(t * 2.6f);
        p[Bone.Root].Offset = Down(beat * 0.07f);
        p[Bone.Body].Angles = Turned(forward: 8 + beat * 5, leanRight: Sin(t * 0.7f) * 8);
        p[Bone.WingL].Angles = Turned(leanRight: 8 + beat * 34);
        p[Bone.WingR].Angles = Turned(leanRight: -8 - beat * 34);
        return p;
    }

    /// <summary>Walks on two short legs with quick steps; the body rolls from side to side.</summary>
    public static Pose March(Pose p, float t)
    {
        float step = Sin(t * 1.9f), lift = MathF.Abs(step);
        p[Bone.Root].Offset = Up(lift * 0.08f);
        p[Bone.Body].Angles = Turned(forward: 9, left: step * 7, leanRight: step * 7);
        p[Bone.Head].Angles = Turned(back: 12, left: step * -7, leanRight: step * -5);
        p[Bone.Hair].Angles = Turned(forward: -14 + lift * 18);
        p[Bone.LegL].Angles = Swung(back: step * 50);
        p[Bone.LegR].Angles = Swung(forward: step * 50);
        p[Bone.ArmL].Angles = Swung(back: step * 8);
        p[Bone.ArmR].Angles = Swung(back: step * 8);
        p[Bone.Tail].Angles = Turned(forward: -12 + lift * 14, left: step * 18);
        p[Bone.Cape].Angles = Turned(forward: lift * 9, left: step * 8);
        return p;
    }

    /// <summary>Runs on four legs at full speed: front and hind legs alternate, and the body rocks.</summary>
    public static Pose Gallop(Pose p, float t)
    {
        float step = Sin(t * 2.1f), lateStep = Sin(t * 2.1f - 0.12f);
        p[Bone.Root].Offset = Up(0.05f + step * 0.07f);
        p[Bone.Body].Angles = Turned(forward: step * 9);
        p[Bone.Head].Angles = Turned(back: lateStep * 12);
        p[Bone.ArmL].Angles = Swung(forward: step * 58);
        p[Bone.ArmR].Angles = Swung(forward: lateStep * 58);
        p[Bone.LegL].Angles = Swung(back: step * 58);
        p[Bone.LegR].Angles = Swung(back: lateStep * 58);
        p[Bone.Tail].Angles = Turned(forward: -20 - step * 20);
        return p;
    }

    /// <summary>Floats up and down, while arms and tail sway.</summary>
    public static Pose Float(Pose p, float t)
    {
        var wave = Sin(t * 0.6f);
        p[Bone.Root].Offset = Up(0.10f + wave * 0.05f);
        p[Bone.Body].Angles = Turned(forward: 6 + wave * 3, leanRight: Sin(t * 0.37f) * 5);
        p[Bone.Head].Angles = Turned(forward: -8 - wave * 3, left: Sin(t * 0.3f) * 10);
        p[Bone.Hair].Scale = new(1 + Sin(t * 3.1f) * 0.05f, 1 + Sin(t * 2.3f) * 0.12f, 1);
        p[Bone.ArmL].Angles = Swung(back: wave * 6, left: -8 - wave * 6);
        p[Bone.ArmR].Angles = Swung(back: wave * 6, left: 8 + wave * 6);
        p[Bone.Tail].Angles = Turned(left: Sin(t * 0.9f) * 20);
        p[Bone.Extra].Angles = Turned(left: t * 70 % 360);
        return p;
    }

    /// <summary>Crabs hurry along on many legs; the shell on their back sways a little later.</summary>
    public static Pose CrabWalk(Pose p, float t)
    {
        var step = Sin(t * 3.2f);
        p[Bone.Root].Offset = Up(MathF.Abs(step) * 0.04f);
        p[Bone.Body].Angles = Turned(left: step * 5, leanRight: step * 4);
        p[Bone.Cape].Angles = Turned(leanRight: Sin(t * 3.2f - 0.2f) * 7);
        p[Bone.LegL].Angles = Turned(left: step * 24);
        p[Bone.LegR].Angles = Turned(left: step * 24);
        p[Bone.ArmL].Angles = Swung(forward: step * 10, left: 8);
        p[Bone.ArmR].Angles = Swung(back: step * 10, right: 8);
        return p;
    }

    // Fighting.

    /// <summary>Archers: the left hand holds the bow ahead, the right one draws (the string follows it), then the bow kicks back.</summary>
    public static Pose ShootArrow(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = Turned(forward: -8 * windUp + 6 * hit);
        p[Bone.Body].Scale = Squash(0.08f * windUp - 0.06f * hit);
        p[Bone.Head].Angles = Turned(forward: -6 - 4 * windUp, leanRight: 9 * windUp);
        p[Bone.Hair].Angles = Turned(forward: -10 * windUp + 22 * hit);
        p[Bone.ArmL].Offset = Up(0.02f * windUp).Ahead(0.05f * windUp - 0.08f * hit);
        p[Bone.ArmR].Offset = Up(0.02f * windUp).Back(0.26f * windUp);
        return p;
    }

    /// <summary>Chargers: lean back, lower the head and scrape the ground with one hoof, then leap far ahead.</summary>
    public static Pose Ram(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.14f * hit).Ahead(-0.16f * windUp + 0.14f * hit);
        p[Bone.Body].Angles = Turned(forward: -13 * windUp + 10 * hit);
        p[Bone.Body].Scale = new(1 - 0.05f * hit, 1 - 0.06f * hit, 1 - 0.08f * windUp + 0.14f * hit);
        p[Bone.Head].Angles = Turned(forward: 26 * windUp + 12 * hit);
        p[Bone.ArmL].Angles = Swung(forward: 70 * hit);
        p[Bone.ArmR].Angles = Swung(back: (-35 + 30 * Sin(progress * 9)) * windUp - 70 * hit);
        p[Bone.LegL].Angles = Swung(back: -16 * windUp + 70 * hit);
        p[Bone.LegR].Angles = Swung(back: -16 * windUp + 70 * hit);
        p[Bone.Tail].Angles = Turned(back: 40 * windUp);
        return p;
    }

    /// <summary>Summoners: crouch, then throw both arms up; the flame (Hair) flares, and the small flames around them (Extra) spread.</summary>
    public static Pose Summon(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.10f - 0.08f * windUp + 0.20f * hit);
        p[Bone.Body].Scale = Squash(0.12f * windUp - 0.10f * hit);
        p[Bone.Body].Angles = Turned(forward: 6 * windUp - 8 * hit);
        p[Bone.Head].Angles = Turned(forward: -4 * windUp - 14 * hit);
        p[Bone.Hair].Scale = new(1 - 0.35f * windUp + 0.45f * hit, 1 - 0.45f * windUp + 0.9f * hit, 1 - 0.35f * windUp + 0.45f * hit);
        p[Bone.ArmL].Angles = Swung(back: -40 * windUp - 60 * hit, left: -20 * windUp + 58 * hit);
        p[Bone.ArmR].Angles = Swung(back: -40 * windUp - 60 * hit, left: 20 * windUp - 58 * hit);
        p[Bone.Extra].Angles = Turned(left: progress * 400);
        p[Bone.Extra].Scale = new(1 - 0.35f * windUp + 0.3f * hit, 1, 1 - 0.35f * windUp + 0.3f * hit);
        return p;
    }

    /// <summary>Bombers: tremble while the bomb (Tool) pulses faster and faster, then leap at the hero with it.</summary>
    public static Pose LeapWithBomb(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        var pulse = 1 + windUp * (0.10f + 0.09f * Sin(progress * progress * 26)) + hit * 0.3f;
        p[Bone.Root].Offset = Up(0.05f * windUp + 0.24f * hit).Ahead(0.25f * hit);
        p[Bone.Body].Scale = Squash(0.10f * windUp - 0.14f * hit);
        p[Bone.Body].Angles = Turned(forward: -10 * windUp + 22 * hit, leanRight: windUp * Sin(progress * 18) * 5);
        p[Bone.Head].Angles = Turned(back: 10 * windUp);
        p[Bone.Tool].Scale = new(pulse);
        p[Bone.LegL].Angles = Swung(forward: 40 * hit);
        p[Bone.LegR].Angles = Swung(back: 40 * hit);
        return p;
    }

    /// <summary>Thieves: look over the shoulder, then grab quickly.</summary>
    public static Pose Grab(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Angles = Turned(forward: -8 * windUp + 26 * hit, left: 20 * windUp);
        p[Bone.Head].Angles = Turned(back: 8, right: 46 * windUp);
        p[Bone.ArmL].Angles = Swung(back: -20 * windUp - 80 * hit, left: 26 * windUp);
        p[Bone.ArmR].Angles = Swung(forward: 70 * hit, right: 10 * windUp);
        p[Bone.Cape].Angles = Turned(forward: -10 * windUp + 16 * hit);
        p[Bone.Tail].Angles = Turned(back: 26 * hit, left: 30 * windUp);
        return p;
    }

    /// <summary>Blowpipes: take a breath so deep that the whole body swells, then shoot.</summary>
    public static Pose ShootBlowpipe(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Vector3.One + new Vector3(0.18f, 0.10f, 0.18f) * windUp - new Vector3(0.08f, 0.10f, 0.08f) * hit;
        p[Bone.Body].Angles = Turned(forward: -10 * windUp + 10 * hit);
        p[Bone.Head].Angles = Turned(forward: -16 * windUp + 4 * hit);
        p[Bone.Head].Scale = Vector3.One / p[Bone.Body].Scale * (1 + 0.06f * windUp);
        p[Bone.Head].Offset = Up(0.03f * windUp).Ahead(-0.06f * windUp + 0.05f * hit);
        p[Bone.Hair].Angles = Turned(forward: -20 * windUp + 30 * hit);
        return p;
    }

    /// <summary>Drummers: both sticks up, then both down.</summary>
    public static Pose BeatDrum(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.10f * windUp);
        p[Bone.Body].Scale = Squash(0.14f * hit - 0.06f * windUp);
        p[Bone.Body].Angles = Turned(forward: -10 * windUp + 10 * hit);
        p[Bone.Head].Angles = Turned(forward: -14 * windUp + 8 * hit);
        p[Bone.ArmL].Angles = Swung(back: -85 * windUp + 16 * hit, left: 24 * windUp);
        p[Bone.ArmR].Angles = Swung(back: -85 * windUp + 16 * hit, right: 24 * windUp);
        return p;
    }

    /// <summary>Living bombs: the body itself swells and trembles, then grows at once.</summary>
    public static Pose Explode(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.06f * windUp).Ahead(0.10f * hit);
        p[Bone.Body].Scale = new(1 + windUp * (0.16f + 0.07f * Sin(progress * progress * 26)) + hit * 0.42f);
        p[Bone.Body].Angles = Turned(back: 8 * windUp, leanRight: windUp * Sin(progress * 18) * 6);
        p[Bone.Head].Offset = Up(windUp * (0.08f + 0.05f * Sin(progress * 17)) + hit * 0.22f);
        p[Bone.Head].Angles = Turned(leanRight: windUp * Sin(progress * 11) * 12 + hit * 24);
        p[Bone.ArmL].Angles = Swung(left: 30 * windUp);
        p[Bone.ArmR].Angles = Swung(right: 30 * windUp);
        return p;
    }

    /// <summary>Spinning tops: the brim (Cape) spins, and the whole toy wobbles on its tip.</summary>
    public static Pose Spin(Pose p, float t)
    {
        p[Bone.Body].Angles = Turned(forward: Sin(t * 0.9f) * 9, leanRight: Sin(t * 0.9f + 0.25f) * 9);
        p[Bone.Head].Angles = Turned(forward: -8 - Sin(t * 0.9f) * 7, left: Sin(t * 0.3f) * 10, leanLeft: Sin(t * 0.9f + 0.25f) * 7);
        p[Bone.Cape].Angles = Turned(right: t * 620 % 360);
        return p;
    }

    /// <summary>Spinning tops: lean back and spin faster, then shoot ahead, saw first.</summary>
    public static Pose SpinAttack(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.05f * hit).Ahead(-0.12f * windUp + 0.22f * hit);
        p[Bone.Body].Angles = Turned(forward: -20 * windUp + 30 * hit);
        p[Bone.Head].Angles = Turned(forward: 8 * windUp - 30 * hit);
        p[Bone.Cape].Angles = Turned(right: progress * progress * 2400 % 360);
        return p;
    }

    /// <summary>Jack-in-the-box: hops in its box, and the head, which is on a spring, follows a little later.</summary>
    public static Pose Bounce(Pose p, float t)
    {
        float jump = MathF.Max(Sin(t * 1.4f), 0), squash = MathF.Max(-Sin(t * 1.4f), 0), lateSwing = Sin(t * 1.4f - 0.18f);
        p[Bone.Root].Offset = Up(jump * 0.24f);
        p[Bone.Body].Scale = Squash(squash * 0.12f - jump * 0.05f);
        p[Bone.Body].Angles = Turned(forward: jump * 6);
        p[Bone.Head].Offset = Down(lateSwing * 0.09f);
        p[Bone.Head].Angles = Turned(forward: -10 - lateSwing * 9, leanRight: Sin(t * 0.7f) * 10);
        p[Bone.Cape].Angles = Turned(back: lateSwing * 10);
        return p;
    }

    /// <summary>Jack-in-the-box: hides in the box and closes the lid, then jumps up higher than before.</summary>
    public static Pose PopUp(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Body].Scale = Squash(0.10f * windUp - 0.08f * hit);
        p[Bone.Body].Angles = Turned(leanRight: windUp * Sin(progress * 14) * 5);
        p[Bone.Head].Offset = Up(-0.44f * windUp + 0.34f * hit).Ahead(0.05f * hit);
        p[Bone.Head].Scale = new(1 - 0.15f * windUp);
        p[Bone.Head].Angles = Turned(forward: -12 * windUp - 12 * hit, leanRight: 14 * hit);
        p[Bone.Cape].Angles = Turned(forward: 66 * windUp - 30 * hit);
        return p;
    }

    /// <summary>Adds the turning key (Cape) of a clockwork toy to a movement.</summary>
    public static Movement WithKey(Movement movement) => (p, t) =>
    {
        movement(p, t);
        p[Bone.Cape].Angles = Turned(leanRight: t * 150 % 360);
        return p;
    };

    /// <summary>Fliers: rise backwards with raised wings, then dive at the hero.</summary>
    public static Pose Swoop(Pose p, float progress)
    {
        var (windUp, hit) = BlowTiming(progress);
        p[Bone.Root].Offset = Up(0.30f * windUp - 0.35f * hit).Ahead(-0.16f * windUp + 0.25f * hit);
        p[Bone.Body].Angles = Turned(forward: -20 * windUp + 24 * hit);
        p[Bone.WingL].Angles = Turned(left: 30 * hit, leanRight: 46 * windUp + 12 * hit);
        p[Bone.WingR].Angles = Turned(right: 30 * hit, leanRight: -46 * windUp - 12 * hit);
        return p;
    }
}
