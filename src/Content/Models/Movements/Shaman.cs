namespace Content;

/// <summary>Movements of Floe, who calls rain with a drum in the left hand: two beats, then a beat with a leap.</summary>
public sealed class Shaman : Fighter
{
    protected override bool HoldsWeaponAhead => true;
    protected override bool HasTwoWeapons => true;

    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmL, Left(0.75f).Down(0.35f).Ahead(0.55f)).Reach(Bone.ArmR, Right(0.8f).Down(0.4f).Ahead(0.45f));
        p.Aim(Bone.HandL, Turned(forward: 14, leanLeft: 6)).Aim(Bone.Tool, Turned(back: 30, right: 30));
        p[Bone.Root].Scale = new(0.9f); // the smallest hero
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.8f).Down(0.3f).Ahead(0.5f)).Reach(Bone.ArmR, Right(0.8f).Up(0.2f).Ahead(0.5f));
        p.Aim(Bone.HandL, Turned(forward: 64, leanLeft: 10)).Aim(Bone.Tool, Turned(back: 70, leanRight: 10));
    }

    /// <summary>A beat of the drum: the right arm goes up, then down on the drum.</summary>
    private static void Beat(Pose p, float raise, float hit)
    {
        p.Reach(Bone.ArmL, Left(0.35f).Ahead(0.95f), MathF.Max(raise, hit)).Aim(Bone.HandL, Turned(forward: 18 + 8 * hit), MathF.Max(raise, hit));
        p.Reach(Bone.ArmR, Right(0.9f).Up(0.5f).Ahead(0.1f), raise)
            .Reach(Bone.ArmR, Left(0.1f).Up(0.2f).Ahead(0.95f), hit)
            .Aim(Bone.Tool, Turned(back: 60, right: 60), raise)
            .Aim(Bone.Tool, Turned(forward: 24, left: 40), hit);
        p.RotateTo(Bone.Hair, Turned(), raise)
            .RotateTo(Bone.Tail, Turned(forward: 10), raise)
            .RotateTo(Bone.Tail, Turned(back: 12), hit)
            .RotateTo(Bone.TailEnd, Turned(back: 20), hit);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float raise = Plateau(progress, from: 0, full: 0.26f, fall: 0.36f, to: 0.46f), hit = Plateau(progress, from: 0.32f, full: 0.41f, fall: 0.52f, to: 1),
            side = step == 0 ? 1 : -1;
        if (step == 2)
        {
            var jump = Arc(progress, from: 0.10f, to: 0.41f);
            p[Bone.Root].Offset.Y += 0.34f * jump;
            p.RotateTo(Bone.LegL, Swung(forward: 50, left: 22), jump)
                .RotateTo(Bone.LegR, Swung(forward: 50, right: 22), jump)
                .RotateTo(Bone.FootL, Swung(back: 70), jump)
                .RotateTo(Bone.FootR, Swung(back: 70), jump);
            side = 0;
        }
        else p.RotateTo(side > 0 ? Bone.LegL : Bone.LegR, Turned(back: 46, leanRight: side * 10), raise)
            .RotateTo(side > 0 ? Bone.FootL : Bone.FootR, Turned(forward: 50), raise);
        p.Twist(Turned(back: 8, left: 10 * side, leanRight: 8 * side), raise).Twist(Turned(forward: 18, leanLeft: 4 * side), hit);
        Beat(p, raise, hit);
        return p;
    }

    /// <summary>A dance: four quick beats from foot to foot, then the drum goes up and the rain comes down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float dance = Plateau(progress, from: 0, full: 0.06f, fall: 0.46f, to: 0.54f), beat = Sin(progress * 8), foot = Sin(progress * 4),
            call = Plateau(progress, from: 0.48f, full: 0.60f, fall: 0.82f, to: 1);
        p[Bone.Root].Offset.Y += 0.10f * MathF.Abs(foot) * dance + 0.20f * Arc(progress, from: 0.50f, to: 0.70f);
        p.Twist(Turned(forward: 8, leanRight: 12 * foot), dance)
            .RotateTo(foot > 0 ? Bone.LegL : Bone.LegR, Turned(back: 56 * MathF.Abs(foot)), dance)
            .RotateTo(foot > 0 ? Bone.FootL : Bone.FootR, Turned(forward: 60 * MathF.Abs(foot)), dance);
        Beat(p, raise: MathF.Max(0, beat) * dance, hit: MathF.Max(0, -beat) * dance);
        p.Twist(Turned(back: 16), call).Reach(Bone.ArmL, Left(0.5f).Up(0.85f).Ahead(0.3f), call).Reach(Bone.ArmR, Right(0.6f).Up(0.8f).Ahead(0.3f), call);
        return p.Aim(Bone.HandL, Turned(forward: 10), call).Aim(Bone.Tool, Turned(back: 70, right: 20), call).RotateTo(Bone.Tail, Turned(forward: 20), call);
    }
}
