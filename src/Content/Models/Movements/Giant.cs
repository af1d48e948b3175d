namespace Content;

/// <summary>Movements of Bolt, a boy in armour that is much too large. He fights like a guardian, but with a hammer and his fist instead of a shield.</summary>
public sealed class Giant : Guardian
{
    protected override Pose Idle(Pose p, float t)
    {
        base.Idle(p, t);
        var sway = Sin(t * 0.45f);
        p[Bone.Body].Angles = new(0, 8, 2 * sway);
        p[Bone.Head].Angles = new(-27 + sway * 2, -6 + Sin(t * 0.22f) * 16, 0); // only the boy looks about, not the armour
        p[Bone.ArmL].Angles = new(-14, 0, -6 + sway * 4);
        p[Bone.HandL].Angles = new(-24, 0, 0);
        p[Bone.Hair].Angles = new(6 * Sin(t * 1.3f), 0, 6 * Sin(t * 1.1f));
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        base.AdjustPortrait(p, t);
        p[Bone.ArmL].Angles = new(-10, 0, 8);
    }

    protected override Pose Run(Pose p, float t)
    {
        base.Run(p, t);
        p[Bone.Head].Angles = new(-30, 0, 8 * Sin(t * 1.9f));
        p[Bone.ArmL].Angles = new(42 * Sin(t * 1.9f), 0, 12);
        p[Bone.Hair].Angles = new(14 * Sin(t * 3.8f), 0, 0);
        return p;
    }

    /// <summary>The third blow is like the first one, but with a leap and both fists.</summary>
    protected override Pose Strike(Pose p, float progress, int step)
    {
        base.Strike(p, progress, step == 2 ? 0 : step);
        p[Bone.Head].Angles.X -= 6;
        if (step < 2) return p;
        float jump = Peak(progress, 0.16f, 0.38f, 0.52f), hit = Plateau(progress, 0.40f, 0.52f, 0.76f, 1);
        p[Bone.Root].Offset += new Vector3(0, 0.60f * jump, 0.25f * hit);
        p[Bone.LegL].Angles = p[Bone.LegR].Angles = new(-50 * jump, 0, 0);
        p[Bone.ArmL].Angles = p[Bone.ArmR].Angles * new Vector3(1, -1, -1); // both fists
        return p;
    }
}
