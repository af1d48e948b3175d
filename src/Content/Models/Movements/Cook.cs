namespace Content;

/// <summary>Movements of Pepper, who throws fire with a pan: from the right, from the left, then during a turn. A pepper mill is in the left hand.</summary>
public sealed class Cook : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override Pose Idle(Pose p, float t)
    {
        float breath = Sin(t * 0.6f), toss = MathF.Max(Sin(t * 0.6f + 0.1f), 0);
        p[Bone.Body].Scale = new(1 + breath * 0.012f, 1 + breath * 0.025f, 1 + breath * 0.012f);
        p[Bone.Body].Angles = Turned(left: 6, leanRight: breath * 2);
        p[Bone.Head].Angles = Turned(forward: -18 + breath * 2, left: -6 + Sin(t * 0.2f) * 6, leanRight: 3);
        p[Bone.ArmR].Angles = Swung(back: -44 - toss * 8, right: 6);
        p[Bone.HandR].Angles = Swung(back: 10);
        p[Bone.Tool].Angles = Turned(forward: 30 + toss * 10, right: 42);
        p[Bone.ArmL].Angles = Swung(forward: 30, left: 4 + breath * 4);
        p[Bone.LegL].Angles = Swung(left: 6);
        p[Bone.LegR].Angles = Swung(right: 6);
        p[Bone.Cape].Angles = Turned(forward: 4 + breath * 5);
        p[Bone.Hair].Angles = Turned(forward: Sin(t * 0.6f - 0.15f) * 3, leanRight: Sin(t * 0.6f - 0.1f) * 2);
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 4, leanRight: 5);
        p[Bone.ArmR].Angles = Swung(forward: 40, right: 16);
        p[Bone.Tool].Angles = Turned(forward: 30, right: 14);
        p[Bone.ArmL].Angles = Swung(forward: 30, left: 20);
    }

    /// <summary>Runs with light steps and holds the pan high, so that nothing spills.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 56, 0.11f);
        p[Bone.Body].Angles = Turned(forward: 12, left: step * 8, leanRight: step * 4);
        p[Bone.Head].Angles = Turned(back: 22, left: step * -6, leanRight: step * -4);
        p[Bone.ArmR].Angles = Swung(forward: 70, right: 52);
        p[Bone.HandR].Angles = Swung(back: 20);
        p[Bone.Tool].Angles = Turned(forward: 50, right: 46, leanRight: 30);
        p[Bone.ArmL].Angles = Swung(back: step * 44, left: 24);
        p[Bone.Cape].Angles = Turned(forward: 20 + step * 10);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.28f, fall: 0.36f, to: 0.50f), hit = Plateau(progress, from: 0.36f, full: 0.50f, fall: 0.74f, to: 1),
            side = step == 1 ? -1 : 1;
        p[Bone.Hair].Angles = Turned(forward: -10 * windUp + 16 * hit, leanRight: side * 8 * (windUp - hit));
        p[Bone.Cape].Angles = Turned(forward: 4 + 24 * hit);
        p[Bone.LegL].Angles = Swung(back: side * -26 * hit, left: 8);
        p[Bone.LegR].Angles = Swung(back: side * 24 * hit, right: 8);
        if (step == 2)
        {
            var turn = Ease(progress, from: 0.12f, to: 0.60f);
            p[Bone.Root].Angles = Turned(left: 360 * turn);
            p[Bone.Root].Offset = Up(0.22f * Peak(progress, from: 0.1f, top: 0.35f, to: 0.58f));
            p[Bone.ArmR].Angles = Swung(forward: 70, right: 50 * MathF.Sin(turn * MathF.PI));
            p[Bone.Tool].Angles = Turned(forward: 64, right: 60 * MathF.Sin(turn * MathF.PI));
            p[Bone.ArmL].Angles = Swung(forward: 20, left: 60 * MathF.Sin(turn * MathF.PI));
            return p;
        }
        // The pan goes down low, then up and over: the fire leaves it at the top.
        p[Bone.Body].Angles = Turned(forward: 12 * windUp - 4 * hit, left: side * (-42 * windUp + 40 * hit));
        p[Bone.Head].Angles = Turned(back: 24, left: side * (34 * windUp - 32 * hit));
        p[Bone.ArmR].Angles = Turned(forward: -30 * windUp - 62 * hit - 30, left: side * (-30 * windUp + 12 * hit), leanLeft: 34 * hit);
        p[Bone.Tool].Angles = Turned(forward: 50 * windUp + 36 * hit + 10, left: side * (-40 * windUp + 10 * hit) - 14 * hit);
        p[Bone.ArmL].Angles = Swung(back: 20 * hit - 30, left: 30 * hit);
        return p;
    }

    /// <summary>Grinds pepper into the pan, then leans back from it while the whole dish bursts into flames.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float grind = Plateau(progress, from: 0.02f, full: 0.14f, fall: 0.44f, to: 0.54f),
            burst = Plateau(progress, from: 0.54f, full: 0.62f, fall: 0.88f, to: 1), turn = Sin(progress * 8) * grind;
        p[Bone.Root].Offset = Up(0.16f * Peak(progress, from: 0.54f, top: 0.64f, to: 0.78f)).Back(0.10f * burst);
        p[Bone.Body].Angles = Turned(forward: 10 * grind - 20 * burst);
        p[Bone.Head].Angles = Turned(forward: -14 - 4 * burst, leanRight: 6 * turn);
        p[Bone.ArmR].Angles = Turned(forward: -62 * grind - 120 * burst - 30, left: 34 * grind, leanLeft: 16 * burst);
        p[Bone.Tool].Angles = Turned(forward: 64 * grind + 110 * burst + 10, left: 6 * grind);
        p[Bone.ArmL].Angles = Turned(forward: -96 * grind - 90 * burst - 20, right: 38 * grind, leanRight: 40 * burst);
        p[Bone.HandL].Angles = Turned(forward: 40 * grind, left: 24 * turn);
        p[Bone.Hair].Angles = Turned(forward: -8 * grind - 18 * burst, leanRight: 5 * turn);
        return p;
    }
}
