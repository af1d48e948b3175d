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
        p[Bone.Body].Angles = Turned(forward: 6, left: 8); // bent with age
        p[Bone.Head].Angles.X -= 6;
        p[Bone.ArmR].Angles = Swung(forward: 40, right: 10);
        p[Bone.Tool].Angles = Turned(right: 66);
        return PoseChain(p, Left(62 + 8 * Sin(t * 0.45f)).Up(16 * Sin(t * 0.45f - 0.2f)));
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        base.AdjustPortrait(p, t);
        p[Bone.ArmR].Angles = Swung(forward: 50, right: 22);
        p[Bone.HandR].Angles = Turned(back: 42, right: 24);
        p[Bone.Tool].Angles = Turned(forward: 122);
    }

    protected override Pose Run(Pose p, float t)
    {
        base.Run(p, t);
        p[Bone.Head].Angles.X -= 8;
        return PoseChain(p, Left(20 + 14 * Sin(t * 3.8f)).Up(20 * Sin(t * 1.9f)));
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        base.Strike(p, progress, step);
        float lag = Peak(progress, from: 0.30f, top: 0.44f, to: 0.54f), rest = 1 - Ease(progress, from: 0, to: 0.2f) + Ease(progress, from: 0.80f, to: 1);
        return PoseChain(p, step == 1 ? new(30 * rest, 80 * lag, 0) : new(60 * rest - 95 * lag, 0, 0));
    }

    protected override Pose Cast(Pose p, float progress)
    {
        base.Cast(p, progress);
        return PoseChain(p, Left(40).Up(360 * 4 * Ease(progress, from: 0.25f, to: 0.95f))); // whirls above the hat
    }
}
