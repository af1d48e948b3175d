namespace Content;

/// <summary>Movements of Thistle, who casts with a short wand: a quick swing to the side, a swing back, then a throw from over the head.</summary>
public sealed class Witch : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        if (isRunning) p.Reach(Bone.ArmR, -0.75f, -0.35f, 0.45f + 0.1f * Sin(t * 1.9f));
        p.Aim(Bone.Tool, isRunning ? 14 : -4, 0, 22);
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, 0.8f, -0.35f, 0.1f).RotateTo(Bone.HandL, 0, 0, -70); // a fist on the hip
        p.Aim(Bone.Tool, 4, 0, 16);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.24f, 0.40f, 0.5f), hit = Plateau(progress, 0.28f, 0.42f, 0.58f, 1);
        switch (step)
        {
            case 0:
                p.Twist(4, 22, 0, windUp).Twist(4, -24, -4, hit).Reach(Bone.ArmR, 0.35f, 0.05f, 0.9f, windUp).Reach(Bone.ArmR, -0.7f, 0.15f, 0.75f, hit);
                return p.Aim(Bone.Tool, 20, 0, -50, windUp).Aim(Bone.Tool, 72, -28, 0, hit).RotateTo(Bone.Hair, 0, 0, -8, windUp).RotateTo(Bone.Hair, 0, 0, 9, hit);
            case 1:
                p.Twist(0, -26, 0, windUp).Twist(6, 24, 4, hit).Reach(Bone.ArmR, -0.95f, 0.25f, -0.15f, windUp).Reach(Bone.ArmR, 0.15f, 0.1f, 0.95f, hit);
                return p.Aim(Bone.Tool, -10, 0, 60, windUp).Aim(Bone.Tool, 76, 24, 0, hit).RotateTo(Bone.Hair, 0, 0, 8, windUp).RotateTo(Bone.Hair, 0, 0, -9, hit);
            default:
                p[Bone.Root].Offset.Y += 0.22f * Arc(progress, 0.12f, 0.46f);
                p.Twist(-16, 0, 0, windUp).Twist(22, 0, 0, hit).Reach(Bone.ArmR, -0.45f, 0.95f, -0.2f, windUp).Reach(Bone.ArmR, -0.25f, -0.05f, 1, hit);
                p.Reach(Bone.ArmL, 0.8f, 0.4f, 0.3f, windUp).Reach(Bone.ArmL, 0.8f, -0.2f, -0.5f, hit).RotateTo(Bone.LegL, 30, 0, 6, windUp)
                    .RotateTo(Bone.LegR, 40, 0, -6, windUp);
                return p.Aim(Bone.Tool, -50, 0, 10, windUp).Aim(Bone.Tool, 92, 0, 0, hit).RotateTo(Bone.Hair, -10, 0, 0, windUp).RotateTo(Bone.Hair, 12, 0, 0, hit);
        }
    }

    /// <summary>Stirs the air over her hat, faster and faster, then throws the brew on the ground.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float stir = Plateau(progress, 0, 0.12f, 0.52f, 0.62f), hit = Plateau(progress, 0.50f, 0.60f, 0.78f, 1), turn = progress * progress * 9;
        p[Bone.Root].Offset.Y += 0.06f * stir + 0.22f * Arc(progress, 0.42f, 0.60f);
        p.Twist(-6 + 7 * Sin(turn), 0, 7 * Sin(turn + 0.25f), stir).Twist(30, 12, 0, hit);
        p.Reach(Bone.ArmR, -0.5f + 0.3f * Sin(turn + 0.25f), 0.9f, 0.3f * Sin(turn) + 0.15f, stir).Reach(Bone.ArmR, -0.25f, -0.6f, 0.8f, hit);
        p.Reach(Bone.ArmL, 0.9f, 0.2f, 0.3f, stir).Reach(Bone.ArmL, 0.8f, 0.3f, -0.5f, hit);
        return p.Aim(Bone.Tool, 16 * Sin(turn), 0, 20 * Sin(turn + 0.25f), stir).Aim(Bone.Tool, 120, 0, 0, hit)
            .RotateTo(Bone.Hair, 8 * Sin(turn), 0, 8 * Sin(turn + 0.25f), stir).RotateTo(Bone.Hair, 14, 0, 0, hit);
    }

    /// <summary>Sits down with a bump, and the hat slips over her face.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        SitDown(p, progress);
        var drop = Ease(progress, 0.55f, 0.78f);
        p[Bone.Hair].Offset = new(0, -0.30f * drop * drop, 0.20f * drop);
        p[Bone.Head].Scale = new(1 - 0.25f * drop);
        p[Bone.Hair].Scale = new(1 / (1 - 0.25f * drop));
        return p.RotateTo(Bone.Hair, 34, 0, 8, drop * drop).CloseEyes(progress > 0.3f);
    }
}
