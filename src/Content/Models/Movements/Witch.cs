namespace Content;

/// <summary>Movements of Thistle, who casts with a short wand: a quick swing to the side, a swing back, then a throw from over the head.</summary>
public sealed class Witch : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        if (isRunning) p.Reach(Bone.ArmR, Right(0.75f).Down(0.35f).Ahead(0.45f + 0.1f * Sin(t * 1.9f)));
        p.Aim(Bone.Tool, Turned(forward: isRunning ? 14 : -4, leanRight: 22));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.8f).Down(0.35f).Ahead(0.1f)).RotateTo(Bone.HandL, Swung(right: 70)); // a fist on the hip
        p.Aim(Bone.Tool, Turned(forward: 4, leanRight: 16));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.24f, fall: 0.40f, to: 0.5f), hit = Plateau(progress, from: 0.28f, full: 0.42f, fall: 0.58f, to: 1);
        switch (step)
        {
            case 0:
                p.Twist(Turned(forward: 4, left: 22), windUp)
                    .Twist(Turned(forward: 4, right: 24, leanLeft: 4), hit)
                    .Reach(Bone.ArmR, Left(0.35f).Up(0.05f).Ahead(0.9f), windUp)
                    .Reach(Bone.ArmR, Right(0.7f).Up(0.15f).Ahead(0.75f), hit);
                return p.Aim(Bone.Tool, Turned(forward: 20, leanLeft: 50), windUp)
                    .Aim(Bone.Tool, Turned(forward: 72, right: 28), hit)
                    .RotateTo(Bone.Hair, Turned(leanLeft: 8), windUp)
                    .RotateTo(Bone.Hair, Turned(leanRight: 9), hit);
            case 1:
                p.Twist(Turned(right: 26), windUp)
                    .Twist(Turned(forward: 6, left: 24, leanRight: 4), hit)
                    .Reach(Bone.ArmR, Right(0.95f).Up(0.25f).Back(0.15f), windUp)
                    .Reach(Bone.ArmR, Left(0.15f).Up(0.1f).Ahead(0.95f), hit);
                return p.Aim(Bone.Tool, Turned(back: 10, leanRight: 60), windUp)
                    .Aim(Bone.Tool, Turned(forward: 76, left: 24), hit)
                    .RotateTo(Bone.Hair, Turned(leanRight: 8), windUp)
                    .RotateTo(Bone.Hair, Turned(leanLeft: 9), hit);
            default:
                p[Bone.Root].Offset.Y += 0.22f * Arc(progress, from: 0.12f, to: 0.46f);
                p.Twist(Turned(back: 16), windUp)
                    .Twist(Turned(forward: 22), hit)
                    .Reach(Bone.ArmR, Right(0.45f).Up(0.95f).Back(0.2f), windUp)
                    .Reach(Bone.ArmR, Right(0.25f).Down(0.05f).Ahead(1), hit);
                p.Reach(Bone.ArmL, Left(0.8f).Up(0.4f).Ahead(0.3f), windUp)
                    .Reach(Bone.ArmL, Left(0.8f).Down(0.2f).Back(0.5f), hit)
                    .RotateTo(Bone.LegL, Swung(back: 30, left: 6), windUp)
                    .RotateTo(Bone.LegR, Swung(back: 40, right: 6), windUp);
                return p.Aim(Bone.Tool, Turned(back: 50, leanRight: 10), windUp)
                    .Aim(Bone.Tool, Turned(forward: 92), hit)
                    .RotateTo(Bone.Hair, Turned(back: 10), windUp)
                    .RotateTo(Bone.Hair, Turned(forward: 12), hit);
        }
    }

    /// <summary>Stirs the air over her hat, faster and faster, then throws the brew on the ground.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float stir = Plateau(progress, from: 0, full: 0.12f, fall: 0.52f, to: 0.62f), hit = Plateau(progress, from: 0.50f, full: 0.60f, fall: 0.78f, to: 1),
            turn = progress * progress * 9;
        p[Bone.Root].Offset.Y += 0.06f * stir + 0.22f * Arc(progress, from: 0.42f, to: 0.60f);
        p.Twist(Turned(forward: -6 + 7 * Sin(turn), leanRight: 7 * Sin(turn + 0.25f)), stir).Twist(Turned(forward: 30, left: 12), hit);
        p.Reach(Bone.ArmR, Left(-0.5f + 0.3f * Sin(turn + 0.25f)).Up(0.9f).Ahead(0.3f * Sin(turn) + 0.15f), stir)
            .Reach(Bone.ArmR, Right(0.25f).Down(0.6f).Ahead(0.8f), hit);
        p.Reach(Bone.ArmL, Left(0.9f).Up(0.2f).Ahead(0.3f), stir).Reach(Bone.ArmL, Left(0.8f).Up(0.3f).Back(0.5f), hit);
        return p.Aim(Bone.Tool, Turned(forward: 16 * Sin(turn), leanRight: 20 * Sin(turn + 0.25f)), stir)
            .Aim(Bone.Tool, Turned(forward: 120), hit)
            .RotateTo(Bone.Hair, Turned(forward: 8 * Sin(turn), leanRight: 8 * Sin(turn + 0.25f)), stir)
            .RotateTo(Bone.Hair, Turned(forward: 14), hit);
    }

    /// <summary>Sits down with a bump, and the hat slips over her face.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        SitDown(p, progress);
        var drop = Ease(progress, from: 0.55f, to: 0.78f);
        p[Bone.Hair].Offset = Down(0.30f * drop * drop).Ahead(0.20f * drop);
        p[Bone.Head].Scale = new(1 - 0.25f * drop);
        p[Bone.Hair].Scale = new(1 / (1 - 0.25f * drop));
        return p.RotateTo(Bone.Hair, Turned(forward: 34, leanRight: 8), drop * drop).CloseEyes(progress > 0.3f);
    }
}
