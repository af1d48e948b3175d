namespace Content;

/// <summary>Movements of Pepper, who throws fire with a pan: from the right, from the left, then during a turn. A pepper mill is in the left hand.</summary>
public sealed class Cook : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override Pose Idle(Pose p, float t)
    {
        float breath = Sin(t * 0.6f), toss = MathF.Max(Sin(t * 0.6f + 0.1f), 0);
        p[Bone.Body].Scale = new(1 + breath * 0.012f, 1 + breath * 0.025f, 1 + breath * 0.012f);
        p[Bone.Body].Angles = new(0, 6, breath * 2);
        p[Bone.Head].Angles = new(-18 + breath * 2, -6 + Sin(t * 0.2f) * 6, 3);
        p[Bone.ArmR].Angles = new(-44 - toss * 8, 0, -6);
        p[Bone.HandR].Angles = new(10, 0, 0);
        p[Bone.Tool].Angles = new(30 + toss * 10, -42, 0);
        p[Bone.ArmL].Angles = new(-30, 0, 4 + breath * 4);
        p[Bone.LegL].Angles = new(0, 0, 6);
        p[Bone.LegR].Angles = new(0, 0, -6);
        p[Bone.Cape].Angles = new(4 + breath * 5, 0, 0);
        p[Bone.Hair].Angles = new(Sin(t * 0.6f - 0.15f) * 3, 0, Sin(t * 0.6f - 0.1f) * 2);
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = new(-2, 4, 5);
        p[Bone.ArmR].Angles = new(-40, 0, -16);
        p[Bone.Tool].Angles = new(30, -14, 0);
        p[Bone.ArmL].Angles = new(-30, 0, 20);
    }

    /// <summary>Runs with light steps and holds the pan high, so that nothing spills.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 56, 0.11f);
        p[Bone.Body].Angles = new(12, step * 8, step * 4);
        p[Bone.Head].Angles = new(-22, step * -6, step * -4);
        p[Bone.ArmR].Angles = new(-70, 0, -52);
        p[Bone.HandR].Angles = new(20, 0, 0);
        p[Bone.Tool].Angles = new(50, -46, 30);
        p[Bone.ArmL].Angles = new(step * 44, 0, 24);
        p[Bone.Cape].Angles = new(20 + step * 10, 0, 0);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.28f, 0.36f, 0.50f), hit = Plateau(progress, 0.36f, 0.50f, 0.74f, 1), side = step == 1 ? -1 : 1;
        p[Bone.Hair].Angles = new(-10 * windUp + 16 * hit, 0, side * 8 * (windUp - hit));
        p[Bone.Cape].Angles = new(4 + 24 * hit, 0, 0);
        p[Bone.LegL].Angles = new(side * -26 * hit, 0, 8);
        p[Bone.LegR].Angles = new(side * 24 * hit, 0, -8);
        if (step == 2)
        {
            var turn = Ease(progress, 0.12f, 0.60f);
            p[Bone.Root].Angles = new(0, 360 * turn, 0);
            p[Bone.Root].Offset = new(0, 0.22f * Peak(progress, 0.1f, 0.35f, 0.58f), 0);
            p[Bone.ArmR].Angles = new(-70, 0, -50 * MathF.Sin(turn * MathF.PI));
            p[Bone.Tool].Angles = new(64, -60 * MathF.Sin(turn * MathF.PI), 0);
            p[Bone.ArmL].Angles = new(-20, 0, 60 * MathF.Sin(turn * MathF.PI));
            return p;
        }
        // The pan goes down low, then up and over: the fire leaves it at the top.
        p[Bone.Body].Angles = new(12 * windUp - 4 * hit, side * (-42 * windUp + 40 * hit), 0);
        p[Bone.Head].Angles = new(-24, side * (34 * windUp - 32 * hit), 0);
        p[Bone.ArmR].Angles = new(-30 * windUp - 62 * hit - 30, side * (-30 * windUp + 12 * hit), -34 * hit);
        p[Bone.Tool].Angles = new(50 * windUp + 36 * hit + 10, side * (-40 * windUp + 10 * hit) - 14 * hit, 0);
        p[Bone.ArmL].Angles = new(20 * hit - 30, 0, 30 * hit);
        return p;
    }

    /// <summary>Grinds pepper into the pan, then leans back from it while the whole dish bursts into flames.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float grind = Plateau(progress, 0.02f, 0.14f, 0.44f, 0.54f), burst = Plateau(progress, 0.54f, 0.62f, 0.88f, 1), turn = Sin(progress * 8) * grind;
        p[Bone.Root].Offset = new(0, 0.16f * Peak(progress, 0.54f, 0.64f, 0.78f), -0.10f * burst);
        p[Bone.Body].Angles = new(10 * grind - 20 * burst, 0, 0);
        p[Bone.Head].Angles = new(-14 - 4 * burst, 0, 6 * turn);
        p[Bone.ArmR].Angles = new(-62 * grind - 120 * burst - 30, 34 * grind, -16 * burst);
        p[Bone.Tool].Angles = new(64 * grind + 110 * burst + 10, 6 * grind, 0);
        p[Bone.ArmL].Angles = new(-96 * grind - 90 * burst - 20, -38 * grind, 40 * burst);
        p[Bone.HandL].Angles = new(40 * grind, 24 * turn, 0);
        p[Bone.Hair].Angles = new(-8 * grind - 18 * burst, 0, 5 * turn);
        return p;
    }
}
