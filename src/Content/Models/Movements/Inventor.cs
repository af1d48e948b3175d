namespace Content;

/// <summary>Movements of Coil, who aims a rod with both hands: it charges, fires and pushes her back. The generator on her back is the bone Tail.</summary>
public sealed class Inventor : Fighter
{
    public const Bone Generator = Bone.Tail;

    protected override bool HoldsWeaponAhead => true;

    /// <summary>The rod is held out to the right, with its end up.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmR, Right(0.8f).Down(0.45f).Ahead(0.4f));
        p.Aim(Bone.Tool, Turned(back: isRunning ? 10 : 34, right: 52));
    }

    /// <summary>In portraits, the rod points at the viewer, and a little down.</summary>
    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, Right(0.7f).Down(0.5f).Ahead(0.5f))
        .Aim(Bone.Tool, Turned(forward: 18, right: 10));

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var aim = Plateau(progress, from: 0, full: 0.20f, fall: 0.74f, to: 1);
        var charge = Plateau(progress, from: 0.16f, full: 0.36f, fall: 0.38f, to: 0.42f);
        var kick = Plateau(progress, from: 0.38f, full: 0.44f, fall: 0.48f, to: 0.80f);

        // While the rod charges, she trembles, and the generator on her back rattles.
        p[Bone.Root].Offset += Left(0.012f * Wave(turns: progress * 26) * charge);
        p.RotateTo(Generator, Turned(forward: 3 * Wave(turns: progress * 22), leanRight: 3 * Wave(turns: progress * 17)), charge);
        return p.Blend((AimRod with { AimR = Turned(forward: 2 - 22 * kick) }, aim), (Recoil, kick));
    }

    /// <summary>Both hands hold the rod low in front of the body, and the legs are far apart.</summary>
    private static readonly KeyPose AimRod = new()
    {
        Offset = Down(0.04f),
        Body = Turned(forward: 8, left: 34),
        ReachR = Right(0.15f).Down(0.45f).Ahead(0.9f),
        ReachL = Right(0.15f).Down(0.35f).Ahead(0.95f),
        LegL = Swung(forward: 30, left: 14),
        FootL = Swung(back: 20),
        LegR = Swung(back: 26, right: 14),
    };

    private static readonly KeyPose Recoil = new()
    {
        Offset = Back(0.20f),
        Body = Turned(back: 16),
        Tail = Turned(back: 12),
        Hair = Turned(back: 10),
    };

    /// <summary>Raises the rod to call the lightning, then points it at the target.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var call = Plateau(progress, from: 0, full: 0.18f, fall: 0.50f, to: 0.60f);
        var hit = Plateau(progress, from: 0.48f, full: 0.60f, fall: 0.80f, to: 1);
        p[Bone.Root].Offset += Left(0.012f * Wave(turns: progress * 30) * call);
        p.RotateTo(Generator, Turned(forward: 4 * Wave(turns: progress * 24), leanRight: 4 * Wave(turns: progress * 19)), call);
        return p.Blend((RodToSky, call), (RodAhead, hit));
    }

    private static readonly KeyPose RodToSky = new()
    {
        Offset = Up(0.10f),
        Body = Turned(back: 14),
        ReachR = Right(0.3f).Up(0.95f).Ahead(0.1f),
        ReachL = Left(0.8f).Up(0.3f).Ahead(0.2f),
        AimR = Turned(back: 90),
    };

    private static readonly KeyPose RodAhead = new()
    {
        Body = Turned(forward: 22, left: 16),
        ReachR = Right(0.2f).Ahead(1),
        ReachL = Left(0.8f).Back(0.5f),
        AimR = Turned(forward: 24),
        LegL = Swung(forward: 34, left: 12),
        LegR = Swung(back: 26, right: 12),
    };

    protected override Pose Death(Pose p, float progress) => SitDown(p, progress);
}
