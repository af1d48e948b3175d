namespace Content;

/// <summary>Movements of Bolt, a boy in armour that is much too large. He fights like a guardian, but with a hammer and his fist instead of a shield.</summary>
public sealed class Knight : Guardian
{
    protected override Pose Idle(Pose p, float t)
    {
        base.Idle(p, t);
        var sway = Wave(turns: t * 0.45f);
        p[Bone.Body].Angles = Turned(left: 8, leanRight: 2 * sway);
        p[Bone.Head].Angles = Turned(back: 27 - sway * 2, right: 6 - Wave(turns: t * 0.22f) * 16); // only the boy looks about, not the armour
        p[Bone.ArmL].Angles = Swung(forward: 14, right: 6 - sway * 4);
        p[Bone.HandL].Angles = Swung(forward: 24);
        p[Bone.Hair].Angles = Turned(forward: 6 * Wave(turns: t * 1.3f), leanRight: 6 * Wave(turns: t * 1.1f)); // the aerial on his helmet
        return p;
    }

    /// <summary>In portraits, the left fist hangs beside the body.</summary>
    protected override void AdjustPortrait(Pose p, float t)
    {
        base.AdjustPortrait(p, t);
        p[Bone.ArmL].Angles = Swung(forward: 10, left: 8);
    }

    protected override Pose Run(Pose p, float t)
    {
        base.Run(p, t);
        var step = Wave(turns: t * Pace);
        p[Bone.Head].Angles = Turned(back: 30, leanRight: 8 * step);
        p[Bone.ArmL].Angles = Swung(back: 42 * step, left: 12);
        p[Bone.Hair].Angles = Turned(forward: 14 * Wave(turns: t * 2 * Pace));
        return p;
    }

    /// <summary>The third blow is like the first one, but with a high leap and both fists.</summary>
    protected override Pose Strike(Pose p, float progress, int step)
    {
        base.Strike(p, progress, step: step == 2 ? 0 : step);
        p[Bone.Head].Angles += Turned(back: 6);
        if (step < 2) return p;
        var jump = Peak(progress, from: 0.16f, top: 0.38f, to: 0.52f);
        var hit = Plateau(progress, from: 0.40f, full: 0.52f, fall: 0.76f, to: 1);
        p[Bone.Root].Offset += Up(0.60f * jump).Ahead(0.25f * hit);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = Swung(forward: 50 * jump);
        p[Bone.ArmL].Angles = p[Bone.ArmR].Angles * new Vector3(1, -1, -1); // mirrors the right arm
        return p;
    }
}
