namespace Content;

/// <summary>Movements of Frost and Viper, who fight with a long staff: a swing from above, a thrust ahead, then a whole turn with the staff held out.</summary>
public sealed class Mage : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p[Bone.HandR].Angles = new(-25, 0, 0);
        p[Bone.Tool].Angles = new(38, 0, 18);
        if (isRunning) p[Bone.Hair].Angles.X += 14; // long hair streams behind
    }

    protected override void AdjustPortrait(Pose p, float t) => p[Bone.Tool].Angles = new(48, 0, 14);

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.3f, 0.38f, 0.55f), hit = Plateau(progress, 0.38f, 0.55f, 0.75f, 1);
        p[Bone.LegL].Angles = new(-28 * hit, 0, 8);
        p[Bone.LegR].Angles = new(26 * hit, 0, -8);
        p[Bone.Cape].Angles = new(20 + 25 * hit, 0, 0);
        p[Bone.Hair].Angles = new(windUp * -10 + hit * 14, 0, 0);
        switch (step)
        {
            case 0: // raised high, then swung at the enemy
                p[Bone.Body].Angles = new(-12 * windUp + 14 * hit, 28 * hit, 0);
                p[Bone.Head].Angles = new(-24, -20 * hit, 0);
                p[Bone.ArmR].Angles = new(-120 * windUp - 70 * hit, -20, -25 * hit);
                p[Bone.ArmL].Angles = new(-40 * hit - 30 * windUp, 0, 30);
                p[Bone.Tool].Angles = new(70 * windUp + 100 * hit, 0, 25);
                return p;
            case 1: // drawn back beside the body, then thrust with a long step
                p[Bone.Root].Offset.Z += 0.16f * hit - 0.06f * windUp;
                p.Twist(-4, -34, 0, windUp).Twist(14, 32, 0, hit).Reach(Bone.ArmR, -0.75f, 0.05f, -0.6f, windUp).Reach(Bone.ArmR, -0.15f, 0.05f, 1, hit);
                p.Reach(Bone.ArmL, 0.35f, 0.1f, 0.95f, windUp).Reach(Bone.ArmL, 0.85f, 0.2f, -0.5f, hit);
                return p.Aim(Bone.Tool, 62, 0, 0, windUp).Aim(Bone.Tool, 84, 0, 0, hit);
            default: return Whirl(p, Ease(progress, 0.14f, 0.60f), 0.22f * Arc(progress, 0.14f, 0.58f));
        }
    }

    /// <summary>Turns around once on the toes, with the staff held far out, while the share of the turn goes from 0 to 1.</summary>
    private static Pose Whirl(Pose p, float share, float height)
    {
        var open = MathF.Sin(share * MathF.PI);
        p[Bone.Root].Angles.Y += 360 * share;
        p[Bone.Root].Offset.Y += height;
        p.Reach(Bone.ArmR, -0.95f, 0.15f, 0.2f, open).Reach(Bone.ArmL, 0.95f, 0.25f, 0, open).Aim(Bone.Tool, 40, 0, 62, open);
        return p.RotateTo(Bone.LegL, -46, 0, 10, open).RotateTo(Bone.FootL, 60, 0, 0, open).RotateTo(Bone.Cape, 48, 0, 0, open).RotateTo(Bone.Hair, 22, 0, 0, open);
    }

    /// <summary>Turns with the staff over her head while the cold gathers, then drives it into the floor, where ice breaks out.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float call = Plateau(progress, 0, 0.16f, 0.50f, 0.60f), hit = Plateau(progress, 0.50f, 0.60f, 0.84f, 1);
        p[Bone.Root].Angles.Y += 360 * Ease(progress, 0.10f, 0.52f);
        p[Bone.Root].Offset.Y += 0.20f * call - 0.05f * hit;
        p.Twist(-10, 0, 0, call).Twist(20, 0, 0, hit);
        p.Reach(Bone.ArmR, -0.45f, 0.9f, 0.1f, call).Reach(Bone.ArmR, -0.35f, -0.1f, 0.9f, hit).Aim(Bone.Tool, 0, 0, 12, call)
            .Aim(Bone.Tool, 10, 0, 6, hit);
        p.Reach(Bone.ArmL, 0.45f, 0.9f, 0.1f, call).Reach(Bone.ArmL, 0.85f, 0.25f, 0.35f, hit);
        p.RotateTo(Bone.LegL, -40, 0, 10, call).RotateTo(Bone.FootL, 56, 0, 0, call).RotateTo(Bone.LegL, -30, 0, 12, hit).RotateTo(Bone.LegR, 28, 0, -12, hit);
        return p.RotateTo(Bone.Cape, 50, 0, 0, hit).RotateTo(Bone.Hair, 20, 0, 0, call).RotateTo(Bone.Hair, -12, 0, 0, hit);
    }
}
