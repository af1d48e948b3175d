namespace Content;

/// <summary>Movements of the bud that leaps over the brook, and of the lilies that float on it.</summary>
public static class BrookMoves
{
    /// <summary>Parts of the bud's face. They use bones that the bud does not need otherwise, and are hidden by a scale of 0.</summary>
    public const Bone OpenEyes = Bone.ArmL, LaughingEyes = Bone.ArmR, OpenMouth = Bone.Tail;

    /// <summary>Parts of a lily, from the outside in.</summary>
    public const Bone OuterPetals = Bone.ArmL, InnerPetals = Bone.ArmR, LilyHeart = Bone.Head;

    /// <summary>The bud looks ahead and blinks every 2.4 seconds.</summary>
    public static Pose BudIdle(Pose p, float t)
    {
        var blink = Peak(t % 2.4f, from: 1.1f, top: 1.18f, to: 1.26f);
        p[OpenEyes].Scale = new(1, 1 - 0.9f * blink, 1);
        p[LaughingEyes].Scale = p[OpenMouth].Scale = default;
        return p;
    }

    /// <summary>The bud laughs: its eyes are closed, and its mouth is open.</summary>
    public static Pose BudLaugh(Pose p, float t)
    {
        p[OpenEyes].Scale = default;
        p[LaughingEyes].Scale = new(1.1f);
        p[OpenMouth].Scale = new(1, 0.8f, 1);
        return p;
    }

    /// <summary>The bud falls into the water: eyes and mouth open wide.</summary>
    public static Pose BudFall(Pose p, float progress)
    {
        var shock = Ease(progress, from: 0, to: 0.1f);
        p[OpenEyes].Scale = new(1 + 0.25f * shock);
        p[LaughingEyes].Scale = default;
        p[OpenMouth].Scale = new(1.2f * shock);
        return p;
    }

    /// <summary>A lily at rest: half closed, its petals move slowly.</summary>
    public static Pose LilyIdle(Pose p, float t)
    {
        var breath = 0.03f * Wave(turns: t * 0.5f);
        p[OuterPetals].Scale = Closed(share: 0.25f + breath);
        p[InnerPetals].Scale = Closed(share: 0.4f + breath);
        p[LilyHeart].Scale = new(0.8f);
        return p;
    }

    /// <summary>The bud lands on a lily, which sinks a little, springs open and stays open.</summary>
    public static Pose LilyOpen(Pose p, float progress)
    {
        var push = Peak(progress, from: 0, top: 0.05f, to: 0.16f);
        var open = Ease(progress, from: 0.02f, to: 0.16f);
        var nod = MathF.Exp(-progress * 7) * MathF.Sin(progress * 34) * 0.22f; // the petals swing about five times, less and less
        p[Bone.Root].Offset = Down(0.12f * push);
        p[OuterPetals].Scale = Closed(share: 0.25f - 0.45f * open - nod);
        p[InnerPetals].Scale = Closed(share: 0.4f - 0.6f * open - 1.3f * nod);
        p[LilyHeart].Scale = new Vector3(0.8f + 0.25f * open) * Squash(0.5f * push);
        return p;
    }

    /// <summary>Scale of a ring of petals: 0 is open and flat, 1 is closed and upright. Below 0, it is open still wider.</summary>
    private static Vector3 Closed(float share) => new(1 - 0.45f * share, 1 + 0.7f * share, 1 - 0.45f * share);
}
