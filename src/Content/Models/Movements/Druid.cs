namespace Content;

/// <summary>Movements of Briar, who fights with a long staff that ends in a biting plant. The blows are slow and wide.</summary>
public sealed class Druid : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        if (isRunning) p.Reach(Bone.ArmR, Right(0.8f).Down(0.45f).Ahead(0.35f + 0.12f * Sin(t * 1.9f)));
        p.Aim(Bone.Tool, Turned(forward: isRunning ? 24 : 0, leanRight: 16 + 2 * Sin(t * 0.55f)));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p.Reach(Bone.ArmL, Left(0.7f).Down(0.1f).Ahead(0.6f));
        p.Aim(Bone.Tool, Turned(leanRight: 16));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.28f, fall: 0.42f, to: 0.52f), hit = Plateau(progress, from: 0.28f, full: 0.42f, fall: 0.60f, to: 1),
            snap = Plateau(progress, from: 0.34f, full: 0.42f, fall: 0.42f, to: 0.55f);
        switch (step)
        {
            case 0: // the plant darts at the enemy and bites
                p.Twist(-6, -20, 0, windUp).Twist(14, 26, 0, hit).Reach(Bone.ArmR, -0.8f, 0.2f, -0.45f, windUp).Reach(Bone.ArmR, -0.2f, 0, 1, hit)
                    .Reach(Bone.ArmL, 0.8f, 0.1f, 0.5f, windUp).Reach(Bone.ArmL, 0.9f, 0, -0.4f, hit);
                return p.Aim(Bone.Tool, Turned(back: 24, leanRight: 30), windUp).Aim(Bone.Tool, Turned(forward: 80 + 16 * snap, left: 4), hit);
            case 1: // a wide sweep from the left
                p.Twist(0, 34, -5, windUp).Twist(8, -30, 6, hit).Reach(Bone.ArmR, 0.6f, 0.15f, 0.8f, windUp).Reach(Bone.ArmR, -0.9f, 0, 0.5f, hit)
                    .Reach(Bone.ArmL, 0.6f, 0.1f, 0.8f, windUp).Reach(Bone.ArmL, 0.8f, 0.2f, 0.2f, hit);
                return p.Aim(Bone.Tool, Turned(forward: 50, left: 60), windUp).Aim(Bone.Tool, Turned(forward: 78, right: 58), hit);
            default: // driven into the ground, so that thorns come up
                p[Bone.Root].Offset.Y += 0.10f * windUp;
                p.Twist(Turned(back: 12), windUp)
                    .Twist(Turned(forward: 20), hit)
                    .Reach(Bone.ArmR, Right(0.85f).Up(0.55f).Ahead(0.2f), windUp)
                    .Reach(Bone.ArmR, Right(0.65f).Down(0.35f).Ahead(0.65f), hit)
                    .Reach(Bone.ArmL, Left(0.8f).Up(0.3f).Ahead(0.2f), windUp)
                    .Reach(Bone.ArmL, Left(0.8f).Up(0.1f).Ahead(0.6f), hit);
                p.RotateTo(Bone.LegL, Swung(forward: 40, left: 8), windUp).RotateTo(Bone.FootL, Swung(back: 40), windUp);
                return p.Aim(Bone.Tool, Turned(), windUp).Aim(Bone.Tool, Turned(forward: 8), hit);
        }
    }

    /// <summary>Bows to the ground, then rises with both arms wide to make plants grow.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float bow = Plateau(progress, from: 0, full: 0.25f, fall: 0.42f, to: 0.60f), rise = Plateau(progress, from: 0.42f, full: 0.62f, fall: 0.80f, to: 1),
            sway = Sin(progress * 3) * rise;
        p[Bone.Root].Offset.Y += -0.05f * bow + 0.16f * rise;
        p.Twist(Turned(forward: 34), bow)
            .Twist(Turned(back: 14, leanRight: 6 * sway), rise)
            .Reach(Bone.ArmL, Left(0.3f).Down(0.7f).Ahead(0.7f), bow)
            .Reach(Bone.ArmR, Right(0.3f).Down(0.5f).Ahead(0.8f), bow)
            .Reach(Bone.ArmL, Left(0.8f).Up(0.65f).Ahead(0.2f), rise)
            .Reach(Bone.ArmR, Right(0.8f).Up(0.65f).Ahead(0.2f), rise);
        p.RotateTo(Bone.Cape, Turned(forward: 60), rise).RotateTo(Bone.CapeEnd, Turned(forward: 30), rise);
        return p.Aim(Bone.Tool, Turned(forward: 60, left: 20), bow).Aim(Bone.Tool, Turned(leanRight: 18 + 8 * sway), rise);
    }
}
