namespace Content;

/// <summary>Movements of Arc, who sits on a cloud and beats the ring of drums behind his back: right, left, both. Each beat turns the ring by a drum.</summary>
public sealed class Drummer : Fighter
{
    /// <summary>Degrees from one drum of the ring to the next.</summary>
    private const float DrumSpacing = 360f / 7;

    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.35f);
        p[Bone.Root].Offset = new(0, 0.07f + 0.035f * breath, 0);
        p[Bone.Extra].Scale = new(1 + 0.03f * breath, 1 - 0.05f * breath, 1 + 0.03f * breath);
        p[Bone.Head].Angles = new(-24 + breath * 2, Sin(t * 0.11f) * 6, 0);
        p[Bone.Tail].Angles = new(0, 0, t * 9);
        p[Bone.ArmL].Angles = new(-30, 0, -8 + breath * 3);
        p[Bone.ArmR].Angles = new(-30, 0, 8 - breath * 3);
        p[Bone.HandL].Angles = new(-14, 42, 0);
        p[Bone.HandR].Angles = new(-14, -42, 0);
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = new(-2, 5, 3);
        p[Bone.Tail].Angles = default;
    }

    /// <summary>He stays seated, while the cloud leans forward and carries him.</summary>
    protected override Pose Run(Pose p, float t)
    {
        Idle(p, t);
        float sway = Sin(t * 0.8f), bob = Sin(t * 1.6f);
        p[Bone.Root].Offset = new(0.03f * sway, 0.12f + 0.04f * bob, 0);
        p[Bone.Root].Angles = new(16, 0, -7 * sway);
        p[Bone.Extra].Scale = new(0.94f, 0.95f, 1.18f);
        p[Bone.Head].Angles = new(-26, 0, 5 * sway);
        p[Bone.Tail].Angles = new(10, 0, t * 60);
        p[Bone.ArmL].Angles = new(14, 0, 16 + 5 * bob);
        p[Bone.ArmR].Angles = new(14, 0, -16 - 5 * bob);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Peak(progress, 0, 0.30f, 0.50f), hit = Plateau(progress, 0.36f, 0.50f, 0.70f, 1), jolt = Peak(progress, 0.46f, 0.54f, 0.78f);
        float left = step == 0 ? 0 : 1, right = step == 1 ? 0 : 1, side = left - right;
        p[Bone.Root].Offset = new(0, 0.07f + 0.10f * windUp - 0.05f * jolt, 0);
        p[Bone.Extra].Scale = new(1 + 0.12f * jolt, 1 - 0.20f * jolt, 1 + 0.12f * jolt);
        p[Bone.Body].Angles = new(-6 * windUp + 4 * hit, side * (12 * hit - 10 * windUp), side * -9 * hit);
        p[Bone.Head].Angles = new(-20, side * (8 * windUp - 16 * hit), 0);
        // The arm swings in front of the body, then out and back to the drum beside the shoulder.
        p[Bone.ArmR].Angles += right * new Vector3(-50 * windUp - 4 * hit, 50 * windUp, -96 * hit);
        p[Bone.HandR].Angles += right * new Vector3(0, -70 * hit, 0);
        p[Bone.ArmL].Angles += left * new Vector3(-50 * windUp - 4 * hit, -50 * windUp, 96 * hit);
        p[Bone.HandL].Angles += left * new Vector3(0, 70 * hit, 0);
        p[Bone.Tail].Angles = new(-8 * jolt, 0, (side <= 0 ? 1 : -1) * DrumSpacing * Ease(progress, 0.48f, 0.75f));
        p[Bone.Tail].Scale = Vector3.One * (1 + (side == 0 ? 0.22f : 0.10f) * jolt);
        return p;
    }

    /// <summary>Rises while the ring of drums grows and whirls, then brings both sticks down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float rise = Plateau(progress, 0, 0.40f, 0.60f, 0.70f), hit = Plateau(progress, 0.60f, 0.68f, 0.86f, 1), jolt = Peak(progress, 0.66f, 0.72f, 0.90f);
        p[Bone.Root].Offset = new(0, 0.07f + 0.45f * rise - 0.05f * jolt, 0);
        p[Bone.Extra].Scale = new(1 + 0.25f * jolt, 1 - 0.30f * jolt, 1 + 0.25f * jolt);
        p[Bone.Body].Angles = new(-10 * rise + 20 * hit, 0, 0);
        p[Bone.Head].Angles = new(-16 - 20 * hit, 0, 0);
        p[Bone.ArmR].Angles = new(-30 - 120 * rise - 30 * hit, 0, 8 - 30 * rise);
        p[Bone.ArmL].Angles = new(-30 - 120 * rise - 30 * hit, 0, -8 + 30 * rise);
        p[Bone.Tail].Angles = new(0, 0, DrumSpacing * 14 * Ease(progress, 0.05f, 0.80f));
        p[Bone.Tail].Scale = Vector3.One * (1 + 0.30f * rise + 0.15f * jolt);
        return p;
    }

    /// <summary>Cloud and drums shrink to nothing, and he falls like the other heroes.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        base.Death(p, progress);
        var remaining = 1 - Ease(progress, 0.02f, 0.22f);
        p[Bone.Extra].Scale = new(MathF.Max(remaining, 0.001f));
        p[Bone.Tail].Scale = new(MathF.Max(remaining, 0.001f));
        p[Bone.Tail].Angles = new(0, 0, 180 * (1 - remaining));
        return p;
    }
}
