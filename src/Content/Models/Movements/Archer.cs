namespace Content;

/// <summary>Movements of Gale, who holds a wide bow flat in the left hand: an arrow, an arrow after a turn, then three arrows in a leap backwards.</summary>
public sealed class Archer : Fighter
{
    protected override bool HasTwoWeapons => true;

    /// <summary>The bow hangs in the left hand.</summary>
    protected override void AdjustStance(Pose p, float t, bool isRunning)
    {
        p[Bone.ArmL].Angles += Swung(forward: 25);
        p[Bone.HandL].Angles = Swung(forward: 10);
    }

    /// <summary>In portraits, the bow stands upright beside the body.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.ArmL].Angles = Swung(forward: 14, left: 4);
        p[Bone.HandL].Angles = Swung(forward: 75);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f);
        var hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1);
        var leap = step == 2 ? Arc(progress, from: 0.10f, to: 0.62f) : 0;
        SwingCape(p, windUp, hit);
        p[Bone.Cape].Angles += Turned(forward: 30 * leap);
        if (step == 1) p[Bone.Root].Angles += Turned(left: 360 * Ease(progress, from: 0.02f, to: 0.34f));
        return Shoot(p, release: hit).Blend((StepAhead, hit), (LeapBack, leap));
    }

    /// <summary>Holds the bow across the body and draws it. While the release goes from 0 to 1, the right arm lets go and swings back.</summary>
    private static Pose Shoot(Pose p, float release, float weight = 1)
    {
        var arm = Swung(forward: 40, right: 30).Turned(left: 70 - 40 * release);
        return p.RotateTo(Bone.Body, Turned(right: 55), weight).Blend((BowAhead with { ArmR = arm }, weight));
    }

    private static readonly KeyPose BowAhead = new() { Head = Turned(back: 18, left: 50), ArmL = Swung(left: 38), HandL = Turned() };
    private static readonly KeyPose StepAhead = new() { LegL = Swung(forward: 28, left: 8), LegR = Swung(back: 26, right: 8) };

    /// <summary>The third blow: a leap away from the enemy, with the left knee up.</summary>
    private static readonly KeyPose LeapBack = new()
    {
        Offset = Up(0.36f).Back(0.24f),
        LegL = Swung(forward: 54, left: 10),
        FootL = Swung(back: 50),
        LegR = Swung(forward: 20, right: 8),
    };

    /// <summary>The wind lifts him up and turns him twice; from there he shoots at everything in reach.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var rise = Plateau(progress, from: 0.04f, full: 0.34f, fall: 0.74f, to: 0.94f);
        var shots = MathF.Max(0, Wave(turns: progress * 9)) * Plateau(progress, from: 0.36f, full: 0.42f, fall: 0.74f, to: 0.80f);
        p[Bone.Root].Angles += Turned(left: 720 * Ease(progress, from: 0.10f, to: 0.86f));
        return Shoot(p, release: shots, weight: rise).Blend((InTheWind, rise));
    }

    private static readonly KeyPose InTheWind = new()
    {
        Offset = Up(0.55f),
        LegL = Swung(forward: 52, left: 10),
        FootL = Swung(back: 64),
        LegR = Swung(back: 18, right: 8),
        FootR = Swung(back: 30),
        Cape = Turned(forward: 64),
        CapeEnd = Turned(forward: 24),
        Hair = Turned(back: 14),
    };
}
