namespace Content;

/// <summary>Movements of Morel, a guardian with a flail: HandR carries its stick, Tool its chain with the ball, which follows a little later.</summary>
public sealed class Flail : Guardian
{
    protected override Bone Weapon => Bone.HandR;

    /// <summary>Turns the stick as the guardian turns his weapon, and bends the chain away from it by these degrees. Upwards is negative.</summary>
    private static Pose SwingChain(Pose p, float down, float left = 0)
    {
        p[Bone.HandR].Angles = p[Bone.Tool].Angles; // a guardian's weapon is Tool; here the hand carries the stick, and Tool the chain
        p[Bone.Tool].Angles = Turned(forward: down, left: left);
        return p;
    }

    protected override Pose Idle(Pose p, float t)
    {
        base.Idle(p, t);
        p[Bone.Body].Angles = Turned(forward: 6, left: 8); // bent with age
        p[Bone.Head].Angles += Turned(back: 6);
        p[Bone.ArmR].Angles = Swung(forward: 40, right: 10);
        p[Bone.Tool].Angles = Turned(right: 66);
        return SwingChain(p, down: 62 + 8 * Wave(turns: t * 0.45f), left: 16 * Wave(turns: t * 0.45f - 0.2f));
    }

    /// <summary>In portraits, the ball hangs straight down from the stick.</summary>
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
        p[Bone.Head].Angles += Turned(back: 8);
        return SwingChain(p, down: 20 + 14 * Wave(turns: t * 2 * Pace), left: 20 * Wave(turns: t * Pace));
    }

    /// <summary>The guardian's blows. The chain hangs down before and after them, and lags behind the stick in between.</summary>
    protected override Pose Strike(Pose p, float progress, int step)
    {
        base.Strike(p, progress, step);
        var hang = 1 - Ease(progress, from: 0, to: 0.2f) + Ease(progress, from: 0.80f, to: 1);
        var lag = Peak(progress, from: 0.30f, top: 0.44f, to: 0.54f);
        return step == 1 ? SwingChain(p, down: 30 * hang, left: 80 * lag) : SwingChain(p, down: 60 * hang - 95 * lag);
    }

    /// <summary>He roars behind his shield and holds the stick up. The ball whirls around four times, above the hat, which leans out of its way.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        base.Cast(p, progress);
        var whirl = Plateau(progress, from: 0.15f, full: 0.38f, fall: 0.80f, to: 1);
        p.Blend((StickRaised, whirl)).Add((HatAside, whirl)).Aim(Bone.HandR, Turned(back: 84), whirl);
        return p.Aim(Bone.Tool, Turned(forward: 30 - 70 * whirl, left: 360 * 4 * Ease(progress, from: 0.25f, to: 0.95f)));
    }

    private static readonly KeyPose StickRaised = new() { ReachR = Right(0.4f).Up(1).Ahead(0.5f) };
    /// <summary>The hat has no bone of its own, and leans with body and head.</summary>
    private static readonly KeyPose HatAside = new() { Body = Turned(leanLeft: 10), Head = Turned(leanLeft: 10) };
}
