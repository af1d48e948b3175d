namespace Content;

/// <summary>Movements of Coil, who aims a rod with both hands. The rod charges, fires and pushes her back.</summary>
public sealed class Inventor : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmR, Right(0.8f).Down(0.45f).Ahead(0.4f));
        p.Aim(Bone.Tool, Turned(forward: isRunning ? -10 : -34, right: 52));
    }

    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, Right(0.7f).Down(0.5f).Ahead(0.5f))
        .Aim(Bone.Tool, Turned(forward: 18, right: 10));

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float aim = Plateau(progress, from: 0, full: 0.20f, fall: 0.74f, to: 1), gather = Plateau(progress, from: 0.16f, full: 0.36f, fall: 0.38f, to: 0.42f),
            kick = Plateau(progress, from: 0.38f, full: 0.44f, fall: 0.48f, to: 0.80f);
        p[Bone.Root].Offset += Left(0.012f * Sin(progress * 26) * gather).Down(0.04f * aim).Back(0.20f * kick);
        p.Twist(Turned(forward: 8, left: 34), aim)
            .Twist(Turned(back: 16), kick)
            .Reach(Bone.ArmR, Right(0.15f).Down(0.45f).Ahead(0.9f), aim)
            .Reach(Bone.ArmL, Right(0.15f).Down(0.35f).Ahead(0.95f), aim)
            .Aim(Bone.Tool, Turned(forward: 2 - 22 * kick), aim);
        p.RotateTo(Bone.LegL, Swung(forward: 30, left: 14), aim)
            .RotateTo(Bone.LegR, Swung(back: 26, right: 14), aim)
            .RotateTo(Bone.FootL, Swung(back: 20), aim);
        return p.RotateTo(Bone.Tail, Turned(forward: 3 * Sin(progress * 22), leanRight: 3 * Sin(progress * 17)), gather)
            .RotateTo(Bone.Tail, Turned(back: 12), kick)
            .RotateTo(Bone.Hair, Turned(back: 10), kick);
    }

    /// <summary>Raises the rod to call the lightning, then points it at the target.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float call = Plateau(progress, from: 0, full: 0.18f, fall: 0.50f, to: 0.60f), hit = Plateau(progress, from: 0.48f, full: 0.60f, fall: 0.80f, to: 1);
        p[Bone.Root].Offset += Left(0.012f * Sin(progress * 30) * call).Up(0.10f * call);
        p.Twist(Turned(back: 14), call)
            .Twist(Turned(forward: 22, left: 16), hit)
            .Reach(Bone.ArmR, Right(0.3f).Up(0.95f).Ahead(0.1f), call)
            .Reach(Bone.ArmR, Right(0.2f).Ahead(1), hit)
            .Reach(Bone.ArmL, Left(0.8f).Up(0.3f).Ahead(0.2f), call)
            .Reach(Bone.ArmL, Left(0.8f).Back(0.5f), hit);
        p.RotateTo(Bone.LegL, Swung(forward: 34, left: 12), hit)
            .RotateTo(Bone.LegR, Swung(back: 26, right: 12), hit)
            .RotateTo(Bone.Tail, Turned(forward: 4 * Sin(progress * 24), leanRight: 4 * Sin(progress * 19)), call);
        return p.Aim(Bone.Tool, Turned(back: 90), call).Aim(Bone.Tool, Turned(forward: 24), hit);
    }

    protected override Pose Death(Pose p, float progress) => SitDown(p, progress);
}
