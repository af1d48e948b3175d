namespace Content;

/// <summary>Movements of Boreal, who carries a cannon on the right shoulder (bone WingL). Every shot pushes it back.</summary>
public sealed class Cannoneer : Fighter
{
    protected override Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.5f);
        p[Bone.Body].Scale = new(1 + breath * 0.014f, 1 + breath * 0.022f, 1 + breath * 0.014f);
        p[Bone.Body].Angles = Turned(left: 4, leanRight: 3);
        p[Bone.Head].Angles = Turned(forward: -17 + breath * 2, left: Sin(t * 0.17f) * 8, leanRight: 6);
        p[Bone.ArmR].Angles = Swung(forward: 52, right: 46);
        p[Bone.HandR].Angles = Swung(forward: 70);
        p[Bone.WingL].Angles = Turned(forward: -10 + breath * 2, right: 16);
        p[Bone.ArmL].Angles = Swung(forward: 8, left: -8 + breath * 4);
        p[Bone.LegL].Angles = Swung(forward: 4, left: 8);
        p[Bone.LegR].Angles = Swung(back: 4, right: 8);
        p[Bone.Cape].Angles = Turned(forward: 10 + breath * 3);
        p[Bone.CapeEnd].Angles = Turned(forward: 6 + Sin(t * 0.5f - 0.2f) * 6);
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 6, leanRight: 4);
        p[Bone.ArmR].Angles = Swung(forward: 60, right: 60);
        p[Bone.WingL].Angles = Turned(back: 52, right: 38);
    }

    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 46, 0.08f);
        p[Bone.Body].Angles = Turned(forward: 14, left: step * 6, leanRight: 4 + step * 5);
        p[Bone.Head].Angles = Turned(back: 24, left: step * -5, leanRight: 4 - step * 4);
        p[Bone.ArmR].Angles = Swung(forward: 52, right: 46);
        p[Bone.HandR].Angles = Swung(forward: 70);
        p[Bone.WingL].Angles = Turned(forward: -22 + MathF.Abs(step) * 7);
        p[Bone.ArmL].Angles = Swung(back: step * 48, right: 14);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step) => Shoot(p, progress, force: 1);

    private static Pose Shoot(Pose p, float progress, float force)
    {
        float aim = Plateau(progress, from: 0, full: 0.26f, fall: 0.80f, to: 1), kick = Peak(progress, from: 0.40f, top: 0.47f, to: 0.78f) * force,
            load = Peak(progress, from: 0.26f, top: 0.38f, to: 0.42f) * force;
        p[Bone.Root].Offset = Up(0.05f * kick).Back(0.14f * kick);
        p[Bone.Body].Angles = Turned(forward: 8 * aim - 22 * kick, left: 4 - 8 * aim, leanRight: 3);
        p[Bone.Body].Scale = new(1 + 0.05f * load, 1 - 0.07f * load, 1 + 0.05f * load);
        p[Bone.Head].Angles = Turned(forward: -22 + 8 * kick, right: 4, leanRight: 12 * aim);
        p[Bone.WingL].Angles = Turned(forward: -4 - 26 * kick);
        p[Bone.WingL].Offset = Back(0.20f * kick);
        p[Bone.WingL].Scale = new(1 + 0.14f * load - 0.05f * kick, 1 + 0.14f * load - 0.05f * kick, 1 - 0.12f * load + 0.06f * kick);
        p[Bone.ArmL].Angles = Turned(back: 78 * aim, right: 44 * aim, leanRight: 8);
        p[Bone.LegL].Angles = Swung(forward: 30 * aim, left: 8);
        p[Bone.LegR].Angles = Swung(back: 28 * aim, right: 8);
        p[Bone.Cape].Angles = Turned(forward: 10 + 34 * kick);
        return p;
    }

    /// <summary>Points the barrel at the sky and fires: the shot comes down on its target.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        Shoot(p, progress, force: 1.5f);
        var raise = Plateau(progress, from: 0.02f, full: 0.24f, fall: 0.82f, to: 1);
        p[Bone.WingL].Angles.X -= 46 * raise;
        p[Bone.Body].Angles.X -= 12 * raise;
        return p;
    }
}
