namespace Content;

/// <summary>Movements of Briar, who fights with a long staff that ends in a biting plant. The blows are slow and wide.</summary>
public sealed class Druid : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        if (isRunning) p.Reach(Bone.ArmR, -0.8f, -0.45f, 0.35f + 0.12f * Sin(t * 1.9f));
        p.Aim(Bone.Tool, isRunning ? 24 : 0, 0, 16 + 2 * Sin(t * 0.55f));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, 0.7f, -0.1f, 0.6f);
        p.Aim(Bone.Tool, 0, 0, 16);
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.28f, 0.42f, 0.52f), hit = Plateau(progress, 0.28f, 0.42f, 0.60f, 1), snap = Plateau(progress, 0.34f, 0.42f, 0.42f, 0.55f);
        switch (step)
        {
            case 0: // the plant darts at the enemy and bites
                p.Twist(-6, -20, 0, windUp).Twist(14, 26, 0, hit).Reach(Bone.ArmR, -0.8f, 0.2f, -0.45f, windUp).Reach(Bone.ArmR, -0.2f, 0, 1, hit)
                    .Reach(Bone.ArmL, 0.8f, 0.1f, 0.5f, windUp).Reach(Bone.ArmL, 0.9f, 0, -0.4f, hit);
                return p.Aim(Bone.Tool, -24, 0, 30, windUp).Aim(Bone.Tool, 80 + 16 * snap, 4, 0, hit);
            case 1: // a wide sweep from the left
                p.Twist(0, 34, -5, windUp).Twist(8, -30, 6, hit).Reach(Bone.ArmR, 0.6f, 0.15f, 0.8f, windUp).Reach(Bone.ArmR, -0.9f, 0, 0.5f, hit)
                    .Reach(Bone.ArmL, 0.6f, 0.1f, 0.8f, windUp).Reach(Bone.ArmL, 0.8f, 0.2f, 0.2f, hit);
                return p.Aim(Bone.Tool, 50, 60, 0, windUp).Aim(Bone.Tool, 78, -58, 0, hit);
            default: // driven into the ground, so that thorns come up
                p[Bone.Root].Offset.Y += 0.10f * windUp;
                p.Twist(-12, 0, 0, windUp).Twist(20, 0, 0, hit).Reach(Bone.ArmR, -0.85f, 0.55f, 0.2f, windUp).Reach(Bone.ArmR, -0.65f, -0.35f, 0.65f, hit)
                    .Reach(Bone.ArmL, 0.8f, 0.3f, 0.2f, windUp).Reach(Bone.ArmL, 0.8f, 0.1f, 0.6f, hit);
                p.RotateTo(Bone.LegL, -40, 0, 8, windUp).RotateTo(Bone.FootL, 40, 0, 0, windUp);
                return p.Aim(Bone.Tool, 0, 0, 0, windUp).Aim(Bone.Tool, 8, 0, 0, hit);
        }
    }

    /// <summary>Bows to the ground, then rises with both arms wide to make plants grow.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float bow = Plateau(progress, 0, 0.25f, 0.42f, 0.60f), rise = Plateau(progress, 0.42f, 0.62f, 0.80f, 1), sway = Sin(progress * 3) * rise;
        p[Bone.Root].Offset.Y += -0.05f * bow + 0.16f * rise;
        p.Twist(34, 0, 0, bow).Twist(-14, 0, 6 * sway, rise).Reach(Bone.ArmL, 0.3f, -0.7f, 0.7f, bow).Reach(Bone.ArmR, -0.3f, -0.5f, 0.8f, bow)
            .Reach(Bone.ArmL, 0.8f, 0.65f, 0.2f, rise).Reach(Bone.ArmR, -0.8f, 0.65f, 0.2f, rise);
        p.RotateTo(Bone.Cape, 60, 0, 0, rise).RotateTo(Bone.CapeEnd, 30, 0, 0, rise);
        return p.Aim(Bone.Tool, 60, 20, 0, bow).Aim(Bone.Tool, 0, 0, 18 + 8 * sway, rise);
    }
}
