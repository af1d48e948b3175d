namespace Content;

/// <summary>Movements of Cinder: the right hand throws fire, the left hand guides the floating book (Extra). Instead of running, the figure floats.</summary>
public sealed class Sorcerer : Fighter
{
    protected override void HoldWeapons(Pose p, float t, bool isRunning)
    {
        p.Reach(Bone.ArmL, Left(0.75f).Down(0.15f).Ahead(0.65f)).Reach(Bone.ArmR, Right(0.85f).Up(isRunning ? -0.1f : -0.5f).Ahead(isRunning ? -0.45f : 0.4f));
        p[Bone.Extra].Angles = Turned(forward: isRunning ? 10 : 4 * Sin(t * 0.45f), leanRight: 3 * Sin(t * 0.3f));
    }

    protected override void AdjustPortrait(Pose p, float t) => p.Reach(Bone.ArmR, Right(0.8f).Up(0.25f).Ahead(0.5f));

    protected override Pose Run(Pose p, float t)
    {
        base.Run(p, t);
        p[Bone.Root].Offset = Up(0.16f + 0.05f * Sin(t * 0.9f));
        p[Bone.Body].Angles = Turned(forward: 26, left: 6 * Sin(t * 0.9f));
        p[Bone.Head].Angles = Turned(back: 30, right: 5 * Sin(t * 0.9f));
        p.RotateTo(Bone.Hair, Turned(forward: -14 + 5 * Sin(t * 0.9f), leanRight: 24 + 6 * Sin(t * 0.9f + 0.2f)))
            .RotateTo(Bone.LegL, Swung(back: 40 + 8 * Sin(t * 1.8f), left: 4))
            .RotateTo(Bone.LegR, Swung(back: 46 - 8 * Sin(t * 1.8f), right: 4))
            .RotateTo(Bone.FootL, Swung(back: 20))
            .RotateTo(Bone.FootR, Swung(back: 20));
        HoldWeapons(p, t, true);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.26f, fall: 0.40f, to: 0.5f), hit = Plateau(progress, from: 0.30f, full: 0.42f, fall: 0.60f, to: 1);
        p[Bone.Extra].Scale = new(1 + 0.22f * hit);
        switch (step)
        {
            case 0: // the right hand throws a ball of fire
                p.Twist(-4, -26, 0, windUp).Twist(10, 24, 0, hit).Reach(Bone.ArmR, -0.6f, 0.2f, -0.6f, windUp).Reach(Bone.ArmR, -0.1f, 0.15f, 1, hit);
                break;
            case 1: // the left hand throws a page of the book
                p.Twist(-4, 26, 0, windUp).Twist(10, -24, 0, hit).Reach(Bone.ArmL, 0.7f, 0.5f, -0.3f, windUp).Reach(Bone.ArmL, 0.1f, 0.1f, 1, hit);
                p[Bone.Extra].Offset += new Vector3(-0.1f, 0.22f, -0.1f) * windUp + new Vector3(-0.15f, 0.05f, 0.35f) * hit;
                return p.RotateTo(Bone.Extra, Turned(back: 24), windUp).RotateTo(Bone.Extra, Turned(forward: 40), hit);
            default: // both hands throw
                p.Twist(-16, 0, 0, windUp).Twist(18, 0, 0, hit).Reach(Bone.ArmR, -0.6f, 0.9f, 0, windUp).Reach(Bone.ArmR, -0.25f, 0.05f, 1, hit)
                    .Reach(Bone.ArmL, 0.6f, 0.9f, 0, windUp).Reach(Bone.ArmL, 0.25f, 0.05f, 1, hit);
                break;
        }
        p[Bone.Extra].Offset += new Vector3(0, 0.12f, 0) * windUp + new Vector3(0.05f, 0.10f, 0.12f) * hit;
        return p.RotateTo(Bone.Extra, Turned(back: 14), windUp).RotateTo(Bone.Extra, Turned(forward: 18), hit);
    }

    /// <summary>Rises with the book above him, arms spread, then brings arms and book down.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float rise = Plateau(progress, from: 0, full: 0.32f, fall: 0.50f, to: 0.60f), hit = Plateau(progress, from: 0.48f, full: 0.60f, fall: 0.80f, to: 1);
        p[Bone.Root].Offset.Y += 0.40f * rise;
        p[Bone.Extra].Offset += new Vector3(-0.72f, 1.05f, -0.05f) * rise + new Vector3(-0.72f, -0.48f, 0.50f) * hit;
        p[Bone.Extra].Scale = new(1 + 0.35f * rise + 0.5f * hit);
        p.RotateTo(Bone.Extra, Turned(back: 20), rise)
            .RotateTo(Bone.Extra, Turned(forward: 10), hit)
            .Twist(Turned(back: 12), rise)
            .Twist(Turned(forward: 24), hit);
        p.Reach(Bone.ArmR, Right(0.75f).Up(0.75f).Ahead(0.1f), rise)
            .Reach(Bone.ArmR, Right(0.5f).Down(0.35f).Ahead(0.8f), hit)
            .Reach(Bone.ArmL, Left(0.75f).Up(0.75f).Ahead(0.1f), rise)
            .Reach(Bone.ArmL, Left(0.5f).Down(0.35f).Ahead(0.8f), hit);
        return p.RotateTo(Bone.LegL, Swung(back: 24, left: 4), rise).RotateTo(Bone.LegR, Swung(back: 30, right: 4), rise);
    }

    /// <summary>Dies: the robe sinks into a heap, the book drops beside it.</summary>
    protected override Pose Death(Pose p, float progress)
    {
        SitDown(p, progress);
        float drop = Ease(progress, from: 0.25f, to: 0.55f), heap = Ease(progress, from: 0.5f, to: 0.85f);
        p[Bone.Extra].Offset = Left(0.06f * drop).Up(-0.78f * drop * drop + 0.08f * Arc(progress, from: 0.55f, to: 0.70f)).Ahead(0.1f * drop);
        p[Bone.Extra].Scale = Vector3.Lerp(Vector3.One, new(1, 0.45f, 1), heap);
        p[Bone.Body].Scale = Vector3.Lerp(Vector3.One, new(1.12f, 0.78f, 1.12f), heap);
        return p;
    }
}
