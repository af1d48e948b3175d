namespace Content;

/// <summary>Movements of Coil, who aims a rod with both hands. The rod charges, fires and pushes her back.</summary>
public sealed class Inventor : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmR, -0.8f, -0.45f, 0.4f);
        p.Aim(Bone.Tool, isRunning ? -10 : -34, -52, 0);
    }

    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, -0.7f, -0.5f, 0.5f).Aim(Bone.Tool, 18, -10, 0);

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float aim = Plateau(progress, 0, 0.20f, 0.74f, 1), gather = Plateau(progress, 0.16f, 0.36f, 0.38f, 0.42f), kick = Plateau(progress, 0.38f, 0.44f, 0.48f, 0.80f);
        p[Bone.Root].Offset += new Vector3(0.012f * Sin(progress * 26) * gather, -0.04f * aim, -0.20f * kick);
        p.Twist(8, 34, 0, aim).Twist(-16, 0, 0, kick).Reach(Bone.ArmR, -0.15f, -0.45f, 0.9f, aim).Reach(Bone.ArmL, -0.15f, -0.35f, 0.95f, aim)
            .Aim(Bone.Tool, 2 - 22 * kick, 0, 0, aim);
        p.RotateTo(Bone.LegL, -30, 0, 14, aim).RotateTo(Bone.LegR, 26, 0, -14, aim).RotateTo(Bone.FootL, 20, 0, 0, aim);
        return p.RotateTo(Bone.Tail, 3 * Sin(progress * 22), 0, 3 * Sin(progress * 17), gather).RotateTo(Bone.Tail, -12, 0, 0, kick).RotateTo(Bone.Hair, -10, 0, 0, kick);
    }

    /// <summary>Raises the rod to call the lightning, then points it at the target.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float call = Plateau(progress, 0, 0.18f, 0.50f, 0.60f), hit = Plateau(progress, 0.48f, 0.60f, 0.80f, 1);
        p[Bone.Root].Offset += new Vector3(0.012f * Sin(progress * 30) * call, 0.10f * call, 0);
        p.Twist(-14, 0, 0, call).Twist(22, 16, 0, hit).Reach(Bone.ArmR, -0.3f, 0.95f, 0.1f, call).Reach(Bone.ArmR, -0.2f, 0, 1, hit)
            .Reach(Bone.ArmL, 0.8f, 0.3f, 0.2f, call).Reach(Bone.ArmL, 0.8f, 0, -0.5f, hit);
        p.RotateTo(Bone.LegL, -34, 0, 12, hit).RotateTo(Bone.LegR, 26, 0, -12, hit).RotateTo(Bone.Tail, 4 * Sin(progress * 24), 0, 4 * Sin(progress * 19), call);
        return p.Aim(Bone.Tool, -90, 0, 0, call).Aim(Bone.Tool, 24, 0, 0, hit);
    }

    protected override Pose Death(Pose p, float progress) => SitDown(p, progress);
}
