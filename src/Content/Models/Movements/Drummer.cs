namespace Content;

/// <summary>
/// Movements of Arc, who sits on a cloud (Extra) and beats the ring of drums behind his back (Tail): right, left, both. Each beat turns the ring by a drum.
/// </summary>
public sealed class Drummer : Fighter
{
    public const Bone DrumRing = Bone.Tail, Cloud = Bone.Extra;

    /// <summary>Degrees from one drum of the ring to the next.</summary>
    private const float DrumSpacing = 360f / 7;

    /// <summary>Units between the cloud and the ground.</summary>
    private const float CloudHeight = 0.07f;

    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    /// <summary>Floats up and down. The ring of drums turns slowly.</summary>
    protected override Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.35f);
        p[Bone.Root].Offset = Up(CloudHeight + 0.035f * breath);
        p[Cloud].Scale = Scaled(width: 1 + 0.03f * breath, height: 1 - 0.05f * breath);
        p[Bone.Head].Angles = Turned(back: 24 - breath * 2, left: Wave(turns: t * 0.11f) * 6);
        p[DrumRing].Angles = Turned(leanRight: t * 9);
        p[Bone.ArmL].Angles = Swung(forward: 30, right: 8 - breath * 3);
        p[Bone.ArmR].Angles = Swung(forward: 30, left: 8 - breath * 3);
        p[Bone.HandL].Angles = Turned(back: 14, left: 42);
        p[Bone.HandR].Angles = Turned(back: 14, right: 42);
        return p;
    }

    /// <summary>In portraits, the ring of drums stands still.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 5, leanRight: 3);
        p[DrumRing].Angles = default;
    }

    /// <summary>He stays seated, while the cloud leans forward and carries him.</summary>
    protected override Pose Run(Pose p, float t)
    {
        Idle(p, t);
        float sway = Wave(turns: t * 0.8f), bob = Wave(turns: t * 1.6f);
        p[Bone.Root].Offset = Left(0.03f * sway).Up(0.12f + 0.04f * bob);
        p[Bone.Root].Angles = Turned(forward: 16, leanLeft: 7 * sway);
        p[Cloud].Scale = Scaled(width: 0.94f, height: 0.95f, depth: 1.18f);
        p[Bone.Head].Angles = Turned(back: 26, leanRight: 5 * sway);
        p[DrumRing].Angles = Turned(forward: 10, leanRight: t * 60);
        p[Bone.ArmL].Angles = Swung(back: 14, left: 16 + 5 * bob);
        p[Bone.ArmR].Angles = Swung(back: 14, right: 16 + 5 * bob);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        var windUp = Peak(progress, from: 0, top: 0.30f, to: 0.50f);
        var hit = Plateau(progress, from: 0.36f, full: 0.50f, fall: 0.70f, to: 1);
        var jolt = Peak(progress, from: 0.46f, top: 0.54f, to: 0.78f); // the beat shakes cloud and drums
        float right = step is 0 or 2 ? 1 : 0, left = step is 1 or 2 ? 1 : 0; // weights of the arms: right, left, then both
        var side = left - right;
        p[Bone.Body].Angles = Turned(forward: 4 * hit - 6 * windUp, left: side * (12 * hit - 10 * windUp), leanLeft: side * 9 * hit);
        p[Bone.Head].Angles = Turned(back: 20, left: side * (8 * windUp - 16 * hit));
        p.Add((BeatWindUp, right * windUp), (BeatWindUp.Mirrored(), left * windUp), (Beat, right * hit), (Beat.Mirrored(), left * hit));
        p[Bone.Root].Offset = Up(CloudHeight + 0.10f * windUp - 0.05f * jolt);
        p[Cloud].Scale = Scaled(width: 1 + 0.12f * jolt, height: 1 - 0.20f * jolt);
        var ringSide = step == 1 ? -1 : 1; // a beat with the left arm alone turns the ring the other way
        p[DrumRing].Angles = Turned(back: 8 * jolt, leanRight: ringSide * DrumSpacing * Ease(progress, from: 0.48f, to: 0.75f));
        p[DrumRing].Scale = new(1 + (step == 2 ? 0.22f : 0.10f) * jolt);
        return p;
    }

    /// <summary>The right arm swings in front of the body.</summary>
    private static readonly KeyPose BeatWindUp = new() { ArmR = Swung(forward: 50).Turned(left: 50) };

    /// <summary>The right arm swings out and back to the drum beside the shoulder.</summary>
    private static readonly KeyPose Beat = new() { ArmR = Swung(forward: 4, right: 96), HandR = Turned(right: 70) };

    /// <summary>Rises while the ring of drums grows and whirls, then brings both sticks down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var rise = Plateau(progress, from: 0, full: 0.40f, fall: 0.60f, to: 0.70f);
        var hit = Plateau(progress, from: 0.60f, full: 0.68f, fall: 0.86f, to: 1);
        var jolt = Peak(progress, from: 0.66f, top: 0.72f, to: 0.90f);
        p.Combine((Seated, 1), (SticksUp, rise), (SticksDown, hit));
        p[Bone.Root].Offset = Up(CloudHeight + 0.45f * rise - 0.05f * jolt);
        p[Cloud].Scale = Scaled(width: 1 + 0.25f * jolt, height: 1 - 0.30f * jolt);
        p[DrumRing].Angles = Turned(leanRight: 14 * DrumSpacing * Ease(progress, from: 0.05f, to: 0.80f));
        p[DrumRing].Scale = new(1 + 0.30f * rise + 0.15f * jolt);
        return p;
    }

    private static readonly KeyPose Seated = new()
    {
        Head = Turned(back: 16),
        ArmL = Swung(forward: 30, right: 8),
        ArmR = Swung(forward: 30, left: 8),
    };

    private static readonly KeyPose SticksUp = new()
    {
        Body = Turned(back: 10),
        ArmL = Swung(forward: 120, left: 30),
        ArmR = Swung(forward: 120, right: 30),
    };

    private static readonly KeyPose SticksDown = new()
    {
        Body = Turned(forward: 20),
        Head = Turned(back: 20),
        ArmL = Swung(forward: 30),
        ArmR = Swung(forward: 30),
    };

    /// <summary>Cloud and drums shrink to nothing, and he falls like the other heroes.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        base.Death(p, progress);
        var remaining = 1 - Ease(progress, from: 0.02f, to: 0.22f);
        p[Cloud].Scale = p[DrumRing].Scale = new(MathF.Max(remaining, 0.001f));
        p[DrumRing].Angles = Turned(leanRight: 180 * (1 - remaining));
        return p;
    }
}
