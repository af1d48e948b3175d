namespace Content;

/// <summary>Movements of Cinder: the right hand throws fire, the left hand guides the floating book (Extra). Instead of running, the figure floats.</summary>
public sealed class Sorcerer : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmL, 0.75f, -0.15f, 0.65f).Reach(Bone.ArmR, -0.85f, isRunning ? -0.1f : -0.5f, isRunning ? -0.45f : 0.4f);
        p[Bone.Extra].Angles = new(isRunning ? 10 : 4 * Sin(t * 0.45f), 0, 3 * Sin(t * 0.3f));
    }

    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, -0.8f, 0.25f, 0.5f);

    protected override Pose Run(Pose p, float t)
    {
        base.Run(p, t);
        p[Bone.Root].Offset = new(0, 0.16f + 0.05f * Sin(t * 0.9f), 0);
        p[Bone.Body].Angles = new(26, 6 * Sin(t * 0.9f), 0);
        p[Bone.Head].Angles = new(-30, -5 * Sin(t * 0.9f), 0);
        p.RotateTo(Bone.Hair, -14 + 5 * Sin(t * 0.9f), 0, 24 + 6 * Sin(t * 0.9f + 0.2f)).RotateTo(Bone.LegL, 40 + 8 * Sin(t * 1.8f), 0, 4)
            .RotateTo(Bone.LegR, 46 - 8 * Sin(t * 1.8f), 0, -4).RotateTo(Bone.FootL, 20, 0, 0).RotateTo(Bone.FootR, 20, 0, 0);
        HoldWeapons(p, t, true);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.26f, 0.40f, 0.5f), hit = Plateau(progress, 0.30f, 0.42f, 0.60f, 1);
        p[Bone.Extra].Scale = new(1 + 0.22f * hit);
        switch (step)
        {
            case 0: // the right hand throws a ball of fire
                p.Twist(-4, -26, 0, windUp).Twist(10, 24, 0, hit).Reach(Bone.ArmR, -0.6f, 0.2f, -0.6f, windUp).Reach(Bone.ArmR, -0.1f, 0.15f, 1, hit);
                break;
            case 1: // the left hand throws a page of the book
                p.Twist(-4, 26, 0, windUp).Twist(10, -24, 0, hit).Reach(Bone.ArmL, 0.7f, 0.5f, -0.3f, windUp).Reach(Bone.ArmL, 0.1f, 0.1f, 1, hit);
                p[Bone.Extra].Offset += new Vector3(-0.1f, 0.22f, -0.1f) * windUp + new Vector3(-0.15f, 0.05f, 0.35f) * hit;
                return p.RotateTo(Bone.Extra, -24, 0, 0, windUp).RotateTo(Bone.Extra, 40, 0, 0, hit);
            default: // both hands throw
                p.Twist(-16, 0, 0, windUp).Twist(18, 0, 0, hit).Reach(Bone.ArmR, -0.6f, 0.9f, 0, windUp).Reach(Bone.ArmR, -0.25f, 0.05f, 1, hit)
                    .Reach(Bone.ArmL, 0.6f, 0.9f, 0, windUp).Reach(Bone.ArmL, 0.25f, 0.05f, 1, hit);
                break;
        }
        p[Bone.Extra].Offset += new Vector3(0, 0.12f, 0) * windUp + new Vector3(0.05f, 0.10f, 0.12f) * hit;
        return p.RotateTo(Bone.Extra, -14, 0, 0, windUp).RotateTo(Bone.Extra, 18, 0, 0, hit);
    }

    /// <summary>Rises with the book above him, arms spread, then brings arms and book down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float rise = Plateau(progress, 0, 0.32f, 0.50f, 0.60f), hit = Plateau(progress, 0.48f, 0.60f, 0.80f, 1);
        p[Bone.Root].Offset.Y += 0.40f * rise;
        p[Bone.Extra].Offset += new Vector3(-0.72f, 1.05f, -0.05f) * rise + new Vector3(-0.72f, -0.48f, 0.50f) * hit;
        p[Bone.Extra].Scale = new(1 + 0.35f * rise + 0.5f * hit);
        p.RotateTo(Bone.Extra, -20, 0, 0, rise).RotateTo(Bone.Extra, 10, 0, 0, hit).Twist(-12, 0, 0, rise).Twist(24, 0, 0, hit);
        p.Reach(Bone.ArmR, -0.75f, 0.75f, 0.1f, rise).Reach(Bone.ArmR, -0.5f, -0.35f, 0.8f, hit).Reach(Bone.ArmL, 0.75f, 0.75f, 0.1f, rise)
            .Reach(Bone.ArmL, 0.5f, -0.35f, 0.8f, hit);
        return p.RotateTo(Bone.LegL, 24, 0, 4, rise).RotateTo(Bone.LegR, 30, 0, -4, rise);
    }

    /// <summary>Dies: the robe sinks into a heap, the book drops beside it.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        SitDown(p, progress);
        float drop = Ease(progress, 0.25f, 0.55f), heap = Ease(progress, 0.5f, 0.85f);
        p[Bone.Extra].Offset = new(0.06f * drop, -0.78f * drop * drop + 0.08f * Arc(progress, 0.55f, 0.70f), 0.1f * drop);
        p[Bone.Extra].Scale = Vector3.Lerp(Vector3.One, new(1, 0.45f, 1), heap);
        p[Bone.Body].Scale = Vector3.Lerp(Vector3.One, new(1.12f, 0.78f, 1.12f), heap);
        return p;
    }
}
