namespace Content;

/// <summary>Movements of Kite, who stands low and sideways: a cut across, a cut back, then a whole turn in the air.</summary>
public sealed class Duelist : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.6f);
        p[Bone.Body].Scale = new(1 + breath * 0.01f, 1 + breath * 0.022f, 1 + breath * 0.01f);
        p[Bone.Body].Angles = new(6, -22, 0);
        p[Bone.Head].Angles = new(-21 + breath * 2, 18 + Sin(t * 0.17f) * 6, 0);
        p[Bone.ArmR].Angles = new(-34, 6, -8 - breath * 3);
        p[Bone.HandR].Angles = new(-10, 0, 0);
        p[Bone.Tool].Angles = new(26, -30, 0);
        p[Bone.ArmL].Angles = new(34, 0, 18 + breath * 3);
        p[Bone.LegL].Angles = new(-14, 0, 10);
        p[Bone.LegR].Angles = new(16, 0, -10);
        Flutter(p, t, 0.5f, 6);
        return p;
    }

    /// <summary>Makes both ends of the scarf flutter, one a little later than the other, and the hair with them.</summary>
    private static void Flutter(Pose p, float t, float speed, float degrees)
    {
        p[Bone.Cape].Angles = new(degrees * Sin(t * speed), degrees * Sin(t * speed + 0.3f), 0);
        p[Bone.CapeEnd].Angles = new(2 * degrees * Sin(t * speed - 0.2f), degrees * Sin(t * speed), 0);
        p[Bone.Tail].Angles = new(degrees * Sin(t * speed - 0.15f), degrees * Sin(t * speed + 0.15f), 0);
        p[Bone.TailEnd].Angles = new(2 * degrees * Sin(t * speed - 0.35f), degrees * Sin(t * speed - 0.15f), 0);
        p[Bone.Hair].Angles = new(degrees * 0.6f * Sin(t * speed - 0.1f), 0, degrees * 0.5f * Sin(t * speed + 0.2f));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = new(-2, 20, 4);
        p[Bone.ArmR].Angles = new(-20, 0, -10);
        p[Bone.HandR].Angles = new(-70, 0, 0);
        p[Bone.Tool].Angles = new(0, 0, 24);
    }

    /// <summary>Leans far forward, arms behind, and runs with long, light steps.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 62, 0.12f);
        p[Bone.Body].Angles = new(30, step * 8, 0);
        p[Bone.Head].Angles = new(-36, step * -6, 0);
        p[Bone.ArmL].Angles = new(62, 0, 22 + step * 5);
        p[Bone.ArmR].Angles = new(58, 0, -22 + step * 5);
        p[Bone.HandR].Angles = new(10, 0, 0);
        p[Bone.Tool].Angles = new(20, -172, 0);
        Flutter(p, t, 1.9f, 7);
        p[Bone.Cape].Angles.X -= 22;
        p[Bone.Tail].Angles.X -= 20;
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.26f, 0.34f, 0.48f), hit = Plateau(progress, 0.34f, 0.48f, 0.74f, 1);
        Flutter(p, progress, 1, 16);
        switch (step)
        {
            case 0: // across, with a long step
                p[Bone.Root].Offset = new(0, 0, 0.22f * hit - 0.05f * windUp);
                p[Bone.Body].Angles = new(8 + 12 * hit, -60 * windUp + 48 * hit, 0);
                p[Bone.Head].Angles = new(-28, 50 * windUp - 38 * hit, 0);
                p[Bone.ArmR].Angles = new(-78, -46 * windUp + 38 * hit, 0);
                p[Bone.Tool].Angles = new(78, -80 * windUp + 26 * hit, 0);
                p[Bone.ArmL].Angles = new(46 * hit, 0, 20 + 40 * hit);
                p[Bone.LegL].Angles = new(-44 * hit, 0, 8);
                p[Bone.LegR].Angles = new(40 * hit, 0, -8);
                break;
            case 1: // and back, rising
                p[Bone.Root].Offset = new(0, 0.04f * hit, 0.16f * hit);
                p[Bone.Body].Angles = new(16 * windUp - 6 * hit, 54 * windUp - 58 * hit, 0);
                p[Bone.Head].Angles = new(-28, -42 * windUp + 46 * hit, 0);
                p[Bone.ArmR].Angles = new(-60 * windUp - 96 * hit, 52 * windUp - 50 * hit, 0);
                p[Bone.Tool].Angles = new(70, 60 * windUp - 60 * hit, 0);
                p[Bone.ArmL].Angles = new(-30 * windUp + 30 * hit, 0, 30 + 30 * hit);
                p[Bone.LegL].Angles = new(34 * hit, 0, 8);
                p[Bone.LegR].Angles = new(-40 * hit, 0, -8);
                break;
            default: // up, once around, and down
                Whirl(p, Ease(progress, 0.18f, 0.62f), 360, 0.55f * Peak(progress, 0.12f, 0.36f, 0.60f));
                p[Bone.Root].Scale = Vector3.One - new Vector3(-0.07f, 0.12f, -0.07f) * Peak(progress, 0.58f, 0.64f, 0.80f);
                break;
        }
        return p;
    }

    /// <summary>Turns around by these degrees while the share of the turn goes from 0 to 1. Arms and legs are spread widest halfway.</summary>
    private static void Whirl(Pose p, float share, float degrees, float height)
    {
        var open = MathF.Sin(share * MathF.PI);
        p[Bone.Root].Offset = new(0, height, 0);
        p[Bone.Root].Angles = new(0, -degrees * share, 0);
        p[Bone.Body].Angles = new(6, -22, 10 * open);
        p[Bone.ArmR].Angles = new(-34 - 30 * open, 6, -8 - 64 * open);
        p[Bone.Tool].Angles = new(26 + 40 * open, -30 - 40 * open, 0);
        p[Bone.ArmL].Angles = new(34 - 30 * open, 0, 18 + 60 * open);
        p[Bone.LegL].Angles = new(-50 * open - 14, 0, 10);
        p[Bone.LegR].Angles = new(30 * open + 16, 0, -10);
        p[Bone.Cape].Angles = new(-20 * open, 50 * open, 0);
        p[Bone.Tail].Angles = new(-20 * open, 50 * open, 0);
    }

    /// <summary>Spins three times, arms wide, a little above the ground.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        Whirl(p, Ease(progress, 0.12f, 0.88f), 1080, 0.35f * Plateau(progress, 0.1f, 0.3f, 0.75f, 0.9f));
        return p;
    }
}
