namespace Content;

/// <summary>Movements of Morel, a guardian with a ball on a chain: the bone HandR carries the stick, Tool the chain, which follows a little later.</summary>
public sealed class Flail : Guardian
{
    protected override Bone Weapon => Bone.HandR;

    /// <summary>Gives the stick the angles that the guardian has set for the weapon, and sets those of the chain.</summary>
    private static Pose PoseChain(Pose p, Vector3 chainAngles)
    {
        p[Bone.HandR].Angles = p[Bone.Tool].Angles;
        p[Bone.Tool].Angles = chainAngles;
        return p;
    }

    protected override Pose Idle(Pose p, float t)
    {
        base.Idle(p, t);
        p[Bone.Body].Angles = new(6, 8, 0); // bent with age
        p[Bone.Head].Angles.X -= 6;
        p[Bone.ArmR].Angles = new(-40, 0, -10);
        p[Bone.Tool].Angles = new(0, -66, 0);
        return PoseChain(p, new(62 + 8 * Sin(t * 0.45f), 16 * Sin(t * 0.45f - 0.2f), 0));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        base.AdjustPortrait(p, t);
        p[Bone.ArmR].Angles = new(-50, 0, -22);
        p[Bone.HandR].Angles = new(-42, -24, 0);
        p[Bone.Tool].Angles = new(122, 0, 0);
    }

    protected override Pose Run(Pose p, float t)
    {
        base.Run(p, t);
        p[Bone.Head].Angles.X -= 8;
        return PoseChain(p, new(20 + 14 * Sin(t * 3.8f), 20 * Sin(t * 1.9f), 0));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        base.Strike(p, progress, step);
        float lag = Peak(progress, 0.30f, 0.44f, 0.54f), rest = 1 - Ease(progress, 0, 0.2f) + Ease(progress, 0.80f, 1);
        return PoseChain(p, step == 1 ? new(30 * rest, 80 * lag, 0) : new(60 * rest - 95 * lag, 0, 0));
    }

    protected override Pose Cast(Pose p, float progress)
    {
        base.Cast(p, progress);
        return PoseChain(p, new(40, 360 * 4 * Ease(progress, 0.25f, 0.95f), 0)); // whirls above the hat
    }
}
