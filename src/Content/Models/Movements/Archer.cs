namespace Content;

/// <summary>Movements of Gale, who holds a wide bow flat in the left hand: an arrow, an arrow after a turn, then three arrows in a leap backwards.</summary>
public sealed class Archer : Fighter
{
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p[Bone.ArmL].Angles.X -= 25;
        p[Bone.HandL].Angles = new(-10, 0, 0);
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.ArmL].Angles = new(-14, 0, 4);
        p[Bone.HandL].Angles = new(-75, 0, 0);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.3f, 0.38f, 0.55f), hit = Plateau(progress, 0.38f, 0.55f, 0.75f, 1), jump = step == 2 ? Arc(progress, 0.10f, 0.62f) : 0;
        p[Bone.Cape].Angles = new(20 + 25 * hit + 30 * jump, 0, 0);
        p[Bone.Hair].Angles = new(windUp * -10 + hit * 14, 0, 0);
        if (step == 1) p[Bone.Root].Angles.Y += 360 * Ease(progress, 0.02f, 0.34f);
        p[Bone.Root].Offset += new Vector3(0, 0.36f * jump, -0.24f * jump);
        Draw(p, hit);
        return p.RotateTo(Bone.LegL, -28, 0, 8, hit).RotateTo(Bone.LegR, 26, 0, -8, hit).RotateTo(Bone.LegL, -54, 0, 10, jump).RotateTo(Bone.FootL, 50, 0, 0, jump)
            .RotateTo(Bone.LegR, -20, 0, -8, jump);
    }

    /// <summary>The left arm holds the bow out, the right one draws and lets go.</summary>
    private static void Draw(Pose p, float release, float weight = 1) => p.RotateTo(Bone.Body, 0, -55, 0, weight).RotateTo(Bone.Head, -18, 50, 0, weight)
        .RotateTo(Bone.ArmL, 0, 0, 38, weight).RotateTo(Bone.HandL, 0, 0, 0, weight).RotateTo(Bone.ArmR, -40, 70 - 40 * release, -30, weight);

    /// <summary>The wind lifts him up and turns him; from there he shoots at everything in reach.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float rise = Plateau(progress, 0.04f, 0.34f, 0.74f, 0.94f), shots = MathF.Max(0, Sin(progress * 9)) * Plateau(progress, 0.36f, 0.42f, 0.74f, 0.80f);
        p[Bone.Root].Offset.Y += 0.55f * rise;
        p[Bone.Root].Angles.Y += 720 * Ease(progress, 0.10f, 0.86f);
        Draw(p, shots, rise);
        p.RotateTo(Bone.LegL, -52, 0, 10, rise).RotateTo(Bone.FootL, 64, 0, 0, rise).RotateTo(Bone.LegR, 18, 0, -8, rise).RotateTo(Bone.FootR, 30, 0, 0, rise);
        return p.RotateTo(Bone.Cape, 64, 0, 0, rise).RotateTo(Bone.CapeEnd, 24, 0, 0, rise).RotateTo(Bone.Hair, -14, 0, 0, rise);
    }
}
