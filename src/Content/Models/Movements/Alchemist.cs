namespace Content;

/// <summary>Movements of Rime, who throws flasks: over the shoulder, from the hip, and a big flask with both hands. A new flask grows in the hand.</summary>
public sealed class Alchemist : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmR, -0.85f, -0.35f, 0.4f);
        p.Aim(Bone.Tool, 8 * Sin(t * 0.55f), 0, 10 + 6 * Sin(t * 0.8f));
    }

    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, -0.8f, 0, 0.5f).Aim(Bone.Tool, 0, 0, 14);

    /// <summary>Hides the flask from the progress <paramref name="thrown"/> on, and lets a new flask grow from <paramref name="next"/> on.</summary>
    private static void ReplaceFlask(Pose p, float progress, float thrown, float next, float size = 1) =>
        p[Bone.Tool].Scale = new(progress < thrown ? size : MathF.Max(0.01f, Ease(progress, next, 1)));

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.28f, 0.40f, 0.5f), hit = Plateau(progress, 0.30f, 0.42f, 0.58f, 0.9f);
        switch (step)
        {
            case 0:
                p.Twist(-14, -30, 0, windUp).Twist(20, 26, 0, hit).Reach(Bone.ArmR, -0.5f, 0.75f, -0.6f, windUp).Reach(Bone.ArmR, 0.05f, -0.1f, 1, hit)
                    .Reach(Bone.ArmL, 0.4f, 0.35f, 0.9f, windUp).Reach(Bone.ArmL, 0.8f, -0.4f, -0.5f, hit);
                p.RotateTo(Bone.LegL, -44, 0, 6, windUp).RotateTo(Bone.LegL, -24, 0, 6, hit).RotateTo(Bone.LegR, 28, 0, -6, hit);
                break;
            case 1:
                p.Twist(10, -24, 0, windUp).Twist(-4, 20, 0, hit).Reach(Bone.ArmR, -0.55f, -0.6f, -0.7f, windUp).Reach(Bone.ArmR, -0.5f, 0.2f, 0.85f, hit)
                    .Reach(Bone.ArmL, 0.7f, 0.1f, 0.6f, windUp);
                p.RotateTo(Bone.LegL, -26, 0, 6, windUp).RotateTo(Bone.LegL, -26, 0, 6, hit).RotateTo(Bone.LegR, 22, 0, -6, hit);
                break;
            default: return ThrowBig(p, progress, 1.5f, 0, 0.28f, 0.40f);
        }
        ReplaceFlask(p, progress, 0.42f, 0.72f);
        return p.Aim(Bone.Tool, -30, 0, 0, windUp).Aim(Bone.Tool, 70, 0, 0, hit).RotateTo(Bone.Tail, -6, 0, 0, windUp).RotateTo(Bone.Tail, 8, 0, 0, hit)
            .RotateTo(Bone.Hair, -8, 0, 0, windUp).RotateTo(Bone.Hair, 10, 0, 0, hit);
    }

    /// <summary>Throws a heavy flask with the whole body, feet off the ground.</summary>
    private static Pose ThrowBig(Pose p, float progress, float size, float from, float lifted, float thrown)
    {
        float lift = Plateau(progress, from, lifted, thrown, thrown + 0.1f), hit = Plateau(progress, thrown - 0.1f, thrown + 0.02f, thrown + 0.2f, 1),
            hop = Arc(progress, thrown - 0.14f, thrown + 0.12f);
        p[Bone.Root].Offset.Y += 0.16f * hop;
        p.Twist(-18, 0, 0, lift).Twist(30, 0, 0, hit).Twist(0, -16, -9, lift).Reach(Bone.ArmR, -0.85f, 0.45f, 0.1f, lift)
            .Reach(Bone.ArmR, -0.12f, 0, 1, hit).Reach(Bone.ArmL, 0.8f, -0.1f, 0.4f, lift).Reach(Bone.ArmL, 0.12f, 0, 1, hit);
        p.RotateTo(Bone.LegL, 20, 0, 8, hop).RotateTo(Bone.LegR, 34, 0, -8, hop).RotateTo(Bone.Tail, -8, 0, 0, lift).RotateTo(Bone.Tail, 14, 0, 0, hop)
            .RotateTo(Bone.Hair, -14, 0, 0, hop);
        ReplaceFlask(p, progress, thrown, 0.8f, float.Lerp(1, size, lift));
        return p.Aim(Bone.Tool, -10, 0, 12, lift);
    }

    /// <summary>Shakes the flask until it is more than twice as large, then throws it.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        var shake = Plateau(progress, 0.08f, 0.16f, 0.40f, 0.48f);
        p.Twist(0, 0, 9 * Sin(progress * 12), shake);
        p[Bone.Root].Offset.X += 0.03f * Sin(progress * 12) * shake;
        return ThrowBig(p, progress, 2.4f, 0, 0.34f, 0.60f);
    }

    protected override Pose Death(Pose p, float progress) => SitDown(p, progress);
}
