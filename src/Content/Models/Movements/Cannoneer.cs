namespace Content;

/// <summary>Movements of Boreal, who carries a cannon on the right shoulder (bone WingL). Every shot pushes it back.</summary>
public sealed class Cannoneer : Fighter
{
    protected override Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.5f);
        p[Bone.Body].Scale = new(1 + breath * 0.014f, 1 + breath * 0.022f, 1 + breath * 0.014f);
        p[Bone.Body].Angles = new(0, 4, 3);
        p[Bone.Head].Angles = new(-17 + breath * 2, Sin(t * 0.17f) * 8, 6);
        p[Bone.ArmR].Angles = new(-52, 0, -46);
        p[Bone.HandR].Angles = new(-70, 0, 0);
        p[Bone.WingL].Angles = new(-10 + breath * 2, -16, 0);
        p[Bone.ArmL].Angles = new(-8, 0, -8 + breath * 4);
        p[Bone.LegL].Angles = new(-4, 0, 8);
        p[Bone.LegR].Angles = new(4, 0, -8);
        p[Bone.Cape].Angles = new(10 + breath * 3, 0, 0);
        p[Bone.CapeEnd].Angles = new(6 + Sin(t * 0.5f - 0.2f) * 6, 0, 0);
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = new(-2, 6, 4);
        p[Bone.ArmR].Angles = new(-60, 0, -60);
        p[Bone.WingL].Angles = new(-52, -38, 0);
    }

    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 46, 0.08f);
        p[Bone.Body].Angles = new(14, step * 6, 4 + step * 5);
        p[Bone.Head].Angles = new(-24, step * -5, 4 - step * 4);
        p[Bone.ArmR].Angles = new(-52, 0, -46);
        p[Bone.HandR].Angles = new(-70, 0, 0);
        p[Bone.WingL].Angles = new(-22 + MathF.Abs(step) * 7, 0, 0);
        p[Bone.ArmL].Angles = new(step * 48, 0, -14);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step) => Shoot(p, progress, 1);

    private static Pose Shoot(Pose p, float progress, float force)
    {
        float aim = Plateau(progress, 0, 0.26f, 0.80f, 1), kick = Peak(progress, 0.40f, 0.47f, 0.78f) * force, load = Peak(progress, 0.26f, 0.38f, 0.42f) * force;
        p[Bone.Root].Offset = new(0, 0.05f * kick, -0.14f * kick);
        p[Bone.Body].Angles = new(8 * aim - 22 * kick, 4 - 8 * aim, 3);
        p[Bone.Body].Scale = new(1 + 0.05f * load, 1 - 0.07f * load, 1 + 0.05f * load);
        p[Bone.Head].Angles = new(-22 + 8 * kick, -4, 12 * aim);
        p[Bone.WingL].Angles = new(-4 - 26 * kick, 0, 0);
        p[Bone.WingL].Offset = new(0, 0, -0.20f * kick);
        p[Bone.WingL].Scale = new(1 + 0.14f * load - 0.05f * kick, 1 + 0.14f * load - 0.05f * kick, 1 - 0.12f * load + 0.06f * kick);
        p[Bone.ArmL].Angles = new(-78 * aim, -44 * aim, 8);
        p[Bone.LegL].Angles = new(-30 * aim, 0, 8);
        p[Bone.LegR].Angles = new(28 * aim, 0, -8);
        p[Bone.Cape].Angles = new(10 + 34 * kick, 0, 0);
        return p;
    }

    /// <summary>Points the barrel at the sky and fires: the shot comes down on its target.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        Shoot(p, progress, 1.5f);
        var raise = Plateau(progress, 0.02f, 0.24f, 0.82f, 1);
        p[Bone.WingL].Angles.X -= 46 * raise;
        p[Bone.Body].Angles.X -= 12 * raise;
        return p;
    }
}
