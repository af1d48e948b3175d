namespace Content;

/// <summary>Movements of Frost and Viper, who fight with a long staff: a swing from above, a thrust ahead, then a whole turn with the staff held out.</summary>
public sealed class Mage : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p[Bone.HandR].Angles = Swung(forward: 25);
        p[Bone.Tool].Angles = Turned(forward: 38, leanRight: 18);
        if (isRunning) p[Bone.Hair].Angles.X += 14; // long hair streams behind
    }

    protected override void AdjustPortrait(Pose p, float t) => p[Bone.Tool].Angles = Turned(forward: 48, leanRight: 14);

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f), hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1);
        p[Bone.LegL].Angles = Swung(forward: 28 * hit, left: 8);
        p[Bone.LegR].Angles = Swung(back: 26 * hit, right: 8);
        p[Bone.Cape].Angles = Turned(forward: 20 + 25 * hit);
        p[Bone.Hair].Angles = Turned(forward: windUp * -10 + hit * 14);
        switch (step)
        {
            case 0: // raised high, then swung at the enemy
                p[Bone.Body].Angles = new(-12 * windUp + 14 * hit, 28 * hit, 0);
                p[Bone.Head].Angles = Turned(back: 24, right: 20 * hit);
                p[Bone.ArmR].Angles = Turned(forward: -120 * windUp - 70 * hit, right: 20, leanLeft: 25 * hit);
                p[Bone.ArmL].Angles = Swung(back: -40 * hit - 30 * windUp, left: 30);
                p[Bone.Tool].Angles = Turned(forward: 70 * windUp + 100 * hit, leanRight: 25);
                return p;
            case 1: // drawn back beside the body, then thrust with a long step
                p[Bone.Root].Offset.Z += 0.16f * hit - 0.06f * windUp;
                p.Twist(Turned(back: 4, right: 34), windUp)
                    .Twist(Turned(forward: 14, left: 32), hit)
                    .Reach(Bone.ArmR, Right(0.75f).Up(0.05f).Back(0.6f), windUp)
                    .Reach(Bone.ArmR, Right(0.15f).Up(0.05f).Ahead(1), hit);
                p.Reach(Bone.ArmL, Left(0.35f).Up(0.1f).Ahead(0.95f), windUp).Reach(Bone.ArmL, Left(0.85f).Up(0.2f).Back(0.5f), hit);
                return p.Aim(Bone.Tool, Turned(forward: 62), windUp).Aim(Bone.Tool, Turned(forward: 84), hit);
            default: return Whirl(p, share: Ease(progress, from: 0.14f, to: 0.60f), height: 0.22f * Arc(progress, from: 0.14f, to: 0.58f));
        }
    }

    /// <summary>Turns around once on the toes, with the staff held far out, while the share of the turn goes from 0 to 1.</summary>
    private static Pose Whirl(Pose p, float share, float height)
    {
        var open = MathF.Sin(share * MathF.PI);
        p[Bone.Root].Angles.Y += 360 * share;
        p[Bone.Root].Offset.Y += height;
        p.Reach(Bone.ArmR, Right(0.95f).Up(0.15f).Ahead(0.2f), open)
            .Reach(Bone.ArmL, Left(0.95f).Up(0.25f), open)
            .Aim(Bone.Tool, Turned(forward: 40, leanRight: 62), open);
        return p.RotateTo(Bone.LegL, Swung(forward: 46, left: 10), open)
            .RotateTo(Bone.FootL, Swung(back: 60), open)
            .RotateTo(Bone.Cape, Turned(forward: 48), open)
            .RotateTo(Bone.Hair, Turned(forward: 22), open);
    }

    /// <summary>Turns with the staff over her head while the cold gathers, then drives it into the floor, where ice breaks out.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float call = Plateau(progress, from: 0, full: 0.16f, fall: 0.50f, to: 0.60f), hit = Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.84f, to: 1);
        p[Bone.Root].Angles.Y += 360 * Ease(progress, from: 0.10f, to: 0.52f);
        p[Bone.Root].Offset.Y += 0.20f * call - 0.05f * hit;
        p.Twist(Turned(back: 10), call).Twist(Turned(forward: 20), hit);
        p.Reach(Bone.ArmR, Right(0.45f).Up(0.9f).Ahead(0.1f), call)
            .Reach(Bone.ArmR, Right(0.35f).Down(0.1f).Ahead(0.9f), hit)
            .Aim(Bone.Tool, Turned(leanRight: 12), call)
            .Aim(Bone.Tool, Turned(forward: 10, leanRight: 6), hit);
        p.Reach(Bone.ArmL, Left(0.45f).Up(0.9f).Ahead(0.1f), call).Reach(Bone.ArmL, Left(0.85f).Up(0.25f).Ahead(0.35f), hit);
        p.RotateTo(Bone.LegL, Swung(forward: 40, left: 10), call)
            .RotateTo(Bone.FootL, Swung(back: 56), call)
            .RotateTo(Bone.LegL, Swung(forward: 30, left: 12), hit)
            .RotateTo(Bone.LegR, Swung(back: 28, right: 12), hit);
        return p.RotateTo(Bone.Cape, Turned(forward: 50), hit).RotateTo(Bone.Hair, Turned(forward: 20), call).RotateTo(Bone.Hair, Turned(back: 12), hit);
    }
}
