namespace Content;

/// <summary>Movements of Boreal, who carries a cannon on the right shoulder (bone WingL). Every shot pushes it back.</summary>
public sealed class Cannoneer : Fighter
{
    /// <summary>The cannon is on a bone that is free without wings.</summary>
    public const Bone Cannon = Bone.WingL;

    /// <summary>The right hand holds the cannon on the shoulder, and the left arm hangs.</summary>
    protected override Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.5f);
        p[Bone.Body].Scale = Scaled(width: 1 + breath * 0.014f, height: 1 + breath * 0.022f);
        p[Bone.Body].Angles = Turned(left: 4, leanRight: 3);
        p[Bone.Head].Angles = Turned(back: 17 - breath * 2, left: Wave(turns: t * 0.17f) * 8, leanRight: 6);
        p[Bone.ArmR].Angles = Swung(forward: 52, right: 46);
        p[Bone.HandR].Angles = Swung(forward: 70);
        p[Cannon].Angles = Turned(back: 10 - breath * 2, right: 16);
        p[Bone.ArmL].Angles = Swung(forward: 8, right: 8 - breath * 4);
        p[Bone.LegL].Angles = Swung(forward: 4, left: 8);
        p[Bone.LegR].Angles = Swung(back: 4, right: 8);
        p[Bone.Cape].Angles = Turned(forward: 10 + breath * 3);
        p[Bone.CapeEnd].Angles = Turned(forward: 6 + Wave(turns: t * 0.5f - 0.2f) * 6);
        return p;
    }

    /// <summary>In portraits, the barrel points up, away from the head.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 6, leanRight: 4);
        p[Bone.ArmR].Angles = Swung(forward: 60, right: 60);
        p[Cannon].Angles = Turned(back: 52, right: 38);
    }

    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, legAngle: 46, bounce: 0.08f);
        p[Bone.Body].Angles = Turned(forward: 14, left: step * 6, leanRight: 4 + step * 5);
        p[Bone.Head].Angles = Turned(back: 24, right: step * 5, leanRight: 4 - step * 4);
        p[Bone.ArmR].Angles = Swung(forward: 52, right: 46);
        p[Bone.HandR].Angles = Swung(forward: 70);
        p[Cannon].Angles = Turned(back: 22 - MathF.Abs(step) * 7);
        p[Bone.ArmL].Angles = Swung(back: step * 48, right: 14);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step) => Shoot(p, progress, force: 1);

    /// <summary>Takes aim and shoots. The cannon swells before the shot, then jumps back and pushes him with it.</summary>
    /// <param name="p">The pose to change.</param>
    /// <param name="progress">From 0 to 1. The shot is at 0.42.</param>
    /// <param name="force">How far the shot pushes him back. 1 is a usual shot.</param>
    private static Pose Shoot(Pose p, float progress, float force)
    {
        var aim = Plateau(progress, from: 0, full: 0.26f, fall: 0.80f, to: 1);
        var load = Peak(progress, from: 0.26f, top: 0.38f, to: 0.42f) * force;
        var kick = Peak(progress, from: 0.40f, top: 0.47f, to: 0.78f) * force;
        p[Bone.Body].Scale = Scaled(width: 1 + 0.05f * load, height: 1 - 0.07f * load);
        p[Cannon].Offset = Back(0.20f * kick);
        p[Cannon].Scale = Scaled(1 + 0.14f * load - 0.05f * kick, 1 + 0.14f * load - 0.05f * kick, depth: 1 - 0.12f * load + 0.06f * kick);
        return p.Combine((ShootStance, 1), (TakeAim, aim), (Recoil, kick));
    }

    // Aim and recoil are added to the stance.

    private static readonly KeyPose ShootStance = new()
    {
        Body = Turned(left: 4, leanRight: 3),
        Head = Turned(back: 22, right: 4),
        WingL = Turned(back: 4),
        ArmL = Swung(left: 8),
        LegL = Swung(left: 8),
        LegR = Swung(right: 8),
        Cape = Turned(forward: 10),
    };

    /// <summary>The head leans towards the cannon, the left hand is at the chest, and the left leg steps ahead.</summary>
    private static readonly KeyPose TakeAim = new()
    {
        Body = Turned(forward: 8, right: 8),
        Head = Turned(leanRight: 12),
        ArmL = Swung(forward: 78).Turned(right: 44),
        LegL = Swung(forward: 30),
        LegR = Swung(back: 28),
    };

    private static readonly KeyPose Recoil = new()
    {
        Offset = Up(0.05f).Back(0.14f),
        Body = Turned(back: 22),
        Head = Turned(forward: 8),
        WingL = Turned(back: 26),
        Cape = Turned(forward: 34),
    };

    /// <summary>Points the barrel at the sky and fires: the shot comes down on its target.</summary>
    protected override Pose Cast(Pose p, float progress) =>
        Shoot(p, progress, force: 1.5f).Add((BarrelUp, Plateau(progress, from: 0.02f, full: 0.24f, fall: 0.82f, to: 1)));

    private static readonly KeyPose BarrelUp = new() { Body = Turned(back: 12), WingL = Turned(back: 46) };
}
