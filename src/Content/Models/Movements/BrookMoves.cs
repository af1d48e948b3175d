namespace Content;

/// <summary>
/// Movements of the bud that leaps over the brook, and of the lilies that float on it. The bud's face uses bones that the bud does not need otherwise:
/// open eyes are on ArmL, laughing eyes on ArmR, and the open mouth on Tail.
/// </summary>
public static class BrookMoves
{
    /// <summary>The bud looks ahead and blinks now and then.</summary>
    public static Pose BudIdle(Pose p, float t)
    {
        p[Bone.ArmL].Scale = new(1, 1 - 0.9f * Peak(t % 2.4f, from: 1.1f, top: 1.18f, to: 1.26f), 1);
        p[Bone.ArmR].Scale = p[Bone.Tail].Scale = default;
        return p;
    }

    public static Pose BudLaugh(Pose p, float t)
    {
        p[Bone.ArmL].Scale = default;
        p[Bone.ArmR].Scale = new(1.1f);
        p[Bone.Tail].Scale = new(1, 0.8f, 1);
        return p;
    }

    /// <summary>The bud falls into the water: eyes and mouth open wide.</summary>
    public static Pose BudFall(Pose p, float progress)
    {
        p[Bone.ArmL].Scale = new(1 + 0.25f * Ease(progress, from: 0, to: 0.1f));
        p[Bone.ArmR].Scale = default;
        p[Bone.Tail].Scale = new(1.2f * Ease(progress, from: 0, to: 0.1f));
        return p;
    }

    /// <summary>A lily at rest: half closed, its petals move slowly.</summary>
    public static Pose LilyIdle(Pose p, float t)
    {
        var breath = 0.03f * Sin(t * 0.5f);
        p[Bone.ArmL].Scale = Closed(share: 0.25f + breath);
        p[Bone.ArmR].Scale = Closed(share: 0.4f + breath);
        p[Bone.Head].Scale = new(0.8f);
        return p;
    }

    /// <summary>The bud lands on a lily, which sinks a little, springs open and stays open.</summary>
    public static Pose LilyOpen(Pose p, float progress)
    {
        float push = Peak(progress, from: 0, top: 0.05f, to: 0.16f), open = Ease(progress, from: 0.02f, to: 0.16f),
            nod = MathF.Exp(-progress * 7) * MathF.Sin(progress * 34) * 0.22f;
        p[Bone.Root].Offset = Down(0.12f * push);
        p[Bone.ArmL].Scale = Closed(share: 0.25f - 0.45f * open - nod);
        p[Bone.ArmR].Scale = Closed(share: 0.4f - 0.6f * open - 1.3f * nod);
        p[Bone.Head].Scale = new Vector3(0.8f + 0.25f * open) * Squash(0.5f * push);
        return p;
    }

    /// <summary>Scale of a ring of petals: 0 is open and flat, 1 is closed and upright.</summary>
    private static Vector3 Closed(float share) => new(1 - 0.45f * share, 1 + 0.7f * share, 1 - 0.45f * share);
}
