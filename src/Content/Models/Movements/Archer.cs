namespace Content;

/// <summary>Movements of Gale, who holds a wide bow flat in the left hand: an arrow, an arrow after a turn, then three arrows in a leap backwards.</summary>
public sealed class Archer : Fighter
{
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p[Bone.ArmL].Angles.X -= 25;
        p[Bone.HandL].Angles = Swung(forward: 10);
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.ArmL].Angles = Swung(forward: 14, left: 4);
        p[Bone.HandL].Angles = Swung(forward: 75);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.3f, fall: 0.38f, to: 0.55f), hit = Plateau(progress, from: 0.38f, full: 0.55f, fall: 0.75f, to: 1),
            jump = step == 2 ? Arc(progress, from: 0.10f, to: 0.62f) : 0;
        p[Bone.Cape].Angles = Turned(forward: 20 + 25 * hit + 30 * jump);
        p[Bone.Hair].Angles = Turned(forward: windUp * -10 + hit * 14);
        if (step == 1) p[Bone.Root].Angles.Y += 360 * Ease(progress, from: 0.02f, to: 0.34f);
        p[Bone.Root].Offset += Up(0.36f * jump).Back(0.24f * jump);
        Draw(p, hit);
        return p.RotateTo(Bone.LegL, Swung(forward: 28, left: 8), hit)
            .RotateTo(Bone.LegR, Swung(back: 26, right: 8), hit)
            .RotateTo(Bone.LegL, Swung(forward: 54, left: 10), jump)
            .RotateTo(Bone.FootL, Swung(back: 50), jump)
            .RotateTo(Bone.LegR, Swung(forward: 20, right: 8), jump);
    }

    /// <summary>The left arm holds the bow out, the right one draws and lets go.</summary>
    private static void Draw(Pose p, float release, float weight = 1) => p.RotateTo(Bone.Body, Turned(right: 55), weight)
        .RotateTo(Bone.Head, Turned(back: 18, left: 50), weight)
        .RotateTo(Bone.ArmL, Swung(left: 38), weight)
        .RotateTo(Bone.HandL, Turned(), weight)
        .RotateTo(Bone.ArmR, Turned(back: 40, left: 70 - 40 * release, leanLeft: 30), weight);

    /// <summary>The wind lifts him up and turns him; from there he shoots at everything in reach.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float rise = Plateau(progress, from: 0.04f, full: 0.34f, fall: 0.74f, to: 0.94f),
            shots = MathF.Max(0, Sin(progress * 9)) * Plateau(progress, from: 0.36f, full: 0.42f, fall: 0.74f, to: 0.80f);
        p[Bone.Root].Offset.Y += 0.55f * rise;
        p[Bone.Root].Angles.Y += 720 * Ease(progress, from: 0.10f, to: 0.86f);
        Draw(p, shots, rise);
        p.RotateTo(Bone.LegL, Swung(forward: 52, left: 10), rise)
            .RotateTo(Bone.FootL, Swung(back: 64), rise)
            .RotateTo(Bone.LegR, Swung(back: 18, right: 8), rise)
            .RotateTo(Bone.FootR, Swung(back: 30), rise);
        return p.RotateTo(Bone.Cape, Turned(forward: 64), rise).RotateTo(Bone.CapeEnd, Turned(forward: 24), rise).RotateTo(Bone.Hair, Turned(back: 14), rise);
    }
}
