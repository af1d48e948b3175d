namespace Content;

/// <summary>Movements of Volt, who fights with two blades: a lunge with the right blade, a lunge with the left, then both after a turn in the air.</summary>
public sealed class Bladedancer : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    /// <summary>Both blades point ahead and a little up.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning) => p[Bone.HandR].Angles = p[Bone.HandL].Angles = Swung(forward: 30);

    /// <summary>In portraits, both blades point up, one on each side of the face.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.HandR].Angles = Swung(forward: 62, left: 24);
        p[Bone.HandL].Angles = Swung(forward: 62, right: 24);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f);
        var hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1);
        SwingCape(p, windUp, hit); // his scarf
        switch (step)
        {
            case 0:
                return p.Combine((HeadUp, 1), (TurnAway, windUp), (TurnTo, hit)).Blend((LungeWindUp, windUp), (Lunge, hit));
            case 1:
                // The body turns the other way. After that come the arms and legs, whose poses are mirrored as a whole.
                return p.Combine((HeadUp, 1), (TurnAway, windUp), (TurnTo, hit)).TurnOtherWay(Bone.Body, Bone.Head)
                    .Blend((LungeWindUp.Mirrored(), windUp), (Lunge.Mirrored(), hit));
            default:
                var turn = Ease(progress, from: 0.14f, to: 0.50f);
                p[Bone.Root].Angles += Turned(right: 360 * turn);
                p[Bone.Root].Offset += Up(0.45f * Arc(progress, from: 0.14f, to: 0.50f));
                return p.Blend((BladesOut, windUp)).Blend((LegsUp, Arc(turn)), (CrossedBlades, hit));
        }
    }

    // First blow: a lunge with the right blade. The second one mirrors it.

    private static readonly KeyPose HeadUp = new() { Head = Turned(back: 22) };
    private static readonly KeyPose TurnAway = new() { Body = Turned(right: 25), Head = Turned(left: 20) };
    private static readonly KeyPose TurnTo = new() { Body = Turned(forward: 18, left: 40), Head = Turned(right: 36) };

    /// <summary>The right arm is drawn back, the left one points ahead.</summary>
    private static readonly KeyPose LungeWindUp = new()
    {
        ReachR = Right(0.5f).Down(0.1f).Back(0.6f),
        AimR = Turned(forward: 10, right: 20),
        ReachL = Left(0.6f).Up(0.1f).Ahead(0.7f),
        AimL = Turned(left: 30),
    };

    /// <summary>The right arm and its blade point at the enemy, the left ones behind the back.</summary>
    private static readonly KeyPose Lunge = new()
    {
        ReachR = Left(0.1f).Ahead(1),
        AimR = Turned(forward: 4, left: 6),
        ReachL = Left(0.8f).Down(0.2f).Back(0.6f),
        AimL = Turned(forward: 10, left: 130),
        LegL = Swung(forward: 34, left: 8),
        LegR = Swung(back: 32, right: 8),
    };

    // Third blow: a turn in the air, then a cut with both blades.

    private static readonly KeyPose BladesOut = new()
    {
        ReachR = Right(0.9f).Up(0.35f).Ahead(0.1f),
        ReachL = Left(0.9f).Up(0.35f).Ahead(0.1f),
        AimR = Turned(back: 20, right: 70),
        AimL = Turned(back: 20, left: 70),
    };

    private static readonly KeyPose LegsUp = new()
    {
        LegL = Swung(forward: 56, left: 10),
        FootL = Swung(back: 70),
        LegR = Swung(back: 30, right: 8),
    };

    private static readonly KeyPose CrossedBlades = new()
    {
        Offset = Ahead(0.16f),
        Body = Turned(forward: 20),
        ReachR = Left(0.2f).Down(0.1f).Ahead(0.95f),
        ReachL = Right(0.2f).Down(0.1f).Ahead(0.95f),
        AimR = Turned(forward: 10, left: 38),
        AimL = Turned(forward: 10, right: 38),
        LegL = Swung(forward: 30, left: 10),
        LegR = Swung(back: 28, right: 10),
    };

    /// <summary>Crouches, leaps, holds both blades over his head to call the lightning, and brings it down with them.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var crouch = Plateau(progress, from: 0, full: 0.12f, fall: 0.16f, to: 0.26f);
        var call = Plateau(progress, from: 0.16f, full: 0.28f, fall: 0.50f, to: 0.60f);
        var hit = Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.82f, to: 1);
        p[Bone.Root].Offset += Left(0.010f * Wave(turns: progress * 30) * call); // trembles
        return p.Blend((Leap, Arc(progress, from: 0.18f, to: 0.62f)), (Crouch, crouch), (BendBack, call), (BendForward, hit))
            .Blend((CallLightning, call))
            .Blend((BladesDown, hit));
    }

    private static readonly KeyPose Crouch = new() { Offset = Down(0.08f), Body = Turned(forward: 28) };
    private static readonly KeyPose BendBack = new() { Body = Turned(back: 14), Hair = Turned(back: 18) };
    private static readonly KeyPose BendForward = new() { Offset = Down(0.06f), Body = Turned(forward: 28), Hair = Turned(forward: 18) };

    private static readonly KeyPose Leap = new()
    {
        Offset = Up(0.60f),
        LegL = Swung(forward: 60, left: 10),
        FootL = Swung(back: 74),
        LegR = Swung(back: 20, right: 8),
        Cape = Turned(forward: 60),
    };

    private static readonly KeyPose CallLightning = new()
    {
        ReachR = Right(0.25f).Up(0.95f).Ahead(0.1f),
        ReachL = Left(0.25f).Up(0.95f).Ahead(0.1f),
        AimR = Turned(back: 84, leanLeft: 34),
        AimL = Turned(back: 84, leanRight: 34),
    };

    /// <summary>Both blades point at the ground, and the legs are far apart.</summary>
    private static readonly KeyPose BladesDown = new()
    {
        ReachR = Right(0.55f).Down(0.35f).Ahead(0.75f),
        ReachL = Left(0.55f).Down(0.35f).Ahead(0.75f),
        AimR = Turned(forward: 26, right: 22),
        AimL = Turned(forward: 26, left: 22),
        LegL = Swung(forward: 44, left: 16),
        LegR = Swung(back: 36, right: 14),
    };
}
