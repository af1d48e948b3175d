namespace Content;

/// <summary>
/// Base of the movements of all figures with the heroes' bones. It contains what they share: standing, running, being hit, being dizzy and dying.
/// Each subclass adds how the figure holds its weapons (AdjustStance), the blows (Strike) and the main skill (Cast).
/// </summary>
public abstract class Fighter : MovementSet
{
    /// <summary>Strides per second while the figure runs. A stride is a step with each leg.</summary>
    protected const float Pace = 1.9f;

    protected Fighter()
    {
        this["Idle"] = Idle;
        this["Run"] = Run;
        this["Attack1"] = (p, progress) => Strike(Idle(p, 0), progress, step: 0);
        this["Attack2"] = (p, progress) => Strike(Idle(p, 0), progress, step: 1);
        this["Attack3"] = (p, progress) => Strike(Idle(p, 0), progress, step: 2);
        this["Skill1"] = (p, progress) => Cast(Idle(p, 0), progress);
        this["Rush"] = Rush;
        this["Hurt"] = Hurt;
        this["Dizzy"] = Dizzy;
        this["Death"] = Death;
        this["Portrait"] = Portrait;
        this["Face"] = Face;
        this["Cheer"] = Cheer;
        this["Mourn"] = Mourn;
        this["Point"] = Point;
    }

    /// <summary>Whether the weapon points ahead. Otherwise it stands upright in the hand.</summary>
    protected virtual bool HoldsWeaponAhead => false;

    /// <summary>Whether the left hand holds a weapon too.</summary>
    protected virtual bool HasTwoWeapons => false;

    /// <summary>The bone that carries the weapon.</summary>
    protected virtual Bone Weapon => Bone.Tool;

    /// <summary>Changes the pose of the standing or running figure, mostly how it holds its weapons. Seen from above, the body must not hide them.</summary>
    protected virtual void AdjustStance(Pose p, float t, bool isRunning) { }

    /// <summary>Changes the pose for portraits, which show the figure from the front.</summary>
    protected virtual void AdjustPortrait(Pose p, float t) { }

    /// <summary>Poses one of the three blows that follow each other (step 0 to 2). Each hits at a progress of about 0.45.</summary>
    protected abstract Pose Strike(Pose p, float progress, int step);

    /// <summary>Poses the main skill, which takes effect at a progress of about 0.6.</summary>
    protected abstract Pose Cast(Pose p, float progress);

    /// <summary>Stands and breathes. Cape and hair follow the breath a little later.</summary>
    protected virtual Pose Idle(Pose p, float t)
    {
        var breath = Wave(turns: t * 0.55f);
        p[Bone.Body].Scale = Scaled(width: 1 + breath * 0.012f, height: 1 + breath * 0.025f);
        p[Bone.Head].Angles = Turned(back: 17 - breath * 2, left: Wave(turns: t * 0.17f) * 8); // the chin is up: the camera looks down
        p[Bone.Hair].Angles = Turned(forward: Wave(turns: t * 0.55f - 0.15f) * 3);
        p[Bone.ArmL].Angles = Swung(forward: 12, right: 14 - breath * 4);
        p[Bone.ArmR].Angles = Swung(forward: 16, left: 12 - breath * 4);
        p[Bone.LegL].Angles = Swung(left: 5);
        p[Bone.LegR].Angles = Swung(right: 5);
        p[Bone.Cape].Angles = Turned(forward: 10 + breath * 4);
        p[Bone.CapeEnd].Angles = Turned(forward: 8 + Wave(turns: t * 0.55f - 0.2f) * 7);
        p[Bone.Tail].Angles = Turned(forward: breath * 1.5f);
        p[Bone.TailEnd].Angles = Turned(forward: Wave(turns: t * 0.55f - 0.25f) * 6, left: Wave(turns: t * 0.3f) * 6);
        p[Bone.Extra].Offset = Up(Wave(turns: t * 0.45f) * 0.05f);
        AdjustStance(p, t, isRunning: false);
        return p;
    }

    /// <summary>Runs, and leans forward. The arms swing against the legs.</summary>
    protected virtual Pose Run(Pose p, float t)
    {
        float step = Stride(p, t), lift = Lift(t);
        p[Bone.Body].Angles = Turned(forward: 16, left: step * 10);
        p[Bone.Head].Angles = Turned(back: 28, right: step * 8);
        p[Bone.ArmL].Angles = Swung(back: step * 48, right: 20);
        p[Bone.ArmR].Angles = Swung(forward: step * 36, left: 20);
        p[Bone.HandL].Angles = Swung(forward: 35);
        p[Bone.Hair].Angles = Turned(forward: 6 + lift * 5, leanRight: step * 4);
        p[Bone.Tail].Angles = Turned(forward: lift * 5 - 2, leanRight: step * 3); // backpacks bounce
        p[Bone.TailEnd].Angles = Turned(forward: 10 + lift * 8, left: Wave(turns: t * Pace - 0.25f) * 10);
        p[Bone.Extra].Offset = Up(Wave(turns: t * Pace - 0.1f) * 0.04f).Back(0.10f);
        AdjustStance(p, t, isRunning: true);
        return p;
    }

    /// <summary>Poses legs, cape and hair for a run, and makes the body bounce. Returns the swing of the legs, from -1 to 1.</summary>
    /// <param name="p">The pose to change.</param>
    /// <param name="t">Seconds.</param>
    /// <param name="legAngle">Degrees by which the legs swing ahead and back.</param>
    /// <param name="bounce">Height by which each step lifts the body, in units.</param>
    protected static float Stride(Pose p, float t, float legAngle = 52, float bounce = 0.09f)
    {
        float step = Wave(turns: t * Pace), lift = Lift(t);
        p[Bone.Root].Offset = Up(0.02f + lift * bounce);
        p[Bone.LegL].Angles = Swung(back: step * -legAngle);
        p[Bone.LegR].Angles = Swung(back: step * legAngle);
        p[Bone.FootL].Angles = Swung(back: 20 + step * 25);
        p[Bone.FootR].Angles = Swung(back: 20 - step * 25);
        p[Bone.Cape].Angles = Turned(forward: 38 + lift * 8, left: step * 6);
        p[Bone.CapeEnd].Angles = Turned(forward: 14 + Wave(turns: t * Pace - 0.2f) * 12);
        p[Bone.Hair].Angles = Turned(forward: 14 + lift * 8, leanRight: step * 4);
        return step;
    }

    /// <summary>How far the body is above its lowest point, from 0 to 1. It is highest when the legs pass each other, twice in a stride.</summary>
    private static float Lift(float t) => MathF.Abs(Wave(turns: t * Pace + 0.25f));

    /// <summary>Lets cape and hair swing with a blow.</summary>
    protected static void SwingCape(Pose p, float windUp, float hit)
    {
        p[Bone.Cape].Angles = Turned(forward: 20 + 25 * hit);
        p[Bone.Hair].Angles = Turned(forward: 14 * hit - 10 * windUp);
    }

    /// <summary>
    /// Turns the weapons, seen from the figure: those that point ahead to <paramref name="ahead"/>, those that stand upright to <paramref name="upright"/>.
    /// The left hand mirrors the right one.
    /// </summary>
    private void AimWeapons(Pose p, Vector3 ahead, Vector3 upright, float weight = 1)
    {
        p.Aim(Weapon, HoldsWeaponAhead ? ahead : upright, weight);
        if (HasTwoWeapons) p.Aim(Bone.HandL, ahead with { Y = -ahead.Y, Z = -ahead.Z }, weight);
    }

    /// <summary>Lets the weapons hang outwards, so that they hide neither face nor body. The drop is how much lower they hang, in degrees.</summary>
    private void LowerWeapons(Pose p, float weight, float drop = 0) =>
        AimWeapons(p, ahead: Turned(forward: 10 + drop, right: 60), upright: Turned(leanRight: 58 + drop), weight);

    protected virtual Pose Rush(Pose p, float progress)
    {
        var dash = Plateau(progress, from: 0, full: 0.22f, fall: 0.72f, to: 1);
        Idle(p, 0).Blend((Dash, dash));
        AimWeapons(p, ahead: Turned(back: 8, right: 152), upright: Turned(back: 74, leanRight: 24), dash);
        return p;
    }

    /// <summary>The dash: the figure leans far forward and takes one long step. Arms and weapons are stretched behind.</summary>
    private static readonly KeyPose Dash = new()
    {
        Offset = Down(0.07f).Ahead(0.10f),
        Body = Turned(forward: 46),
        ReachL = Left(0.62f).Up(0.12f).Back(0.80f),
        ReachR = Right(0.62f).Up(0.12f).Back(0.80f),
        LegL = Swung(forward: 66, left: 4),
        FootL = Swung(back: 46),
        LegR = Swung(back: 58, right: 4),
        FootR = Swung(back: 26),
        Cape = Turned(forward: 52),
        CapeEnd = Turned(forward: 8),
        Hair = Turned(forward: 26),
    };

    /// <summary>Hit by a blow: the figure is thrown back and squashed, then shakes its head.</summary>
    protected virtual Pose Hurt(Pose p, float progress)
    {
        var hit = Peak(progress, from: 0, top: 0.16f, to: 0.75f);
        var shake = Wave(turns: progress * 3) * (1 - progress) * hit;
        Idle(p, 0).Add((ThrownBack, hit), (HeadShake, shake));
        p[Bone.Root].Offset += Up(0.10f * Peak(progress, from: 0, top: 0.18f, to: 0.42f));
        p[Bone.Body].Scale *= Scaled(width: 1 + 0.10f * hit, height: 1 - 0.12f * hit);
        LowerWeapons(p, hit);
        return p.CloseEyes(progress < 0.5f);
    }

    /// <summary>The body bends back, and the arms fly out. The head leans to a side, so that hats and hoods do not hide the face.</summary>
    private static readonly KeyPose ThrownBack = new()
    {
        Offset = Back(0.16f),
        Body = Turned(back: 24, left: 14),
        Head = Turned(back: 18, leanLeft: 14),
        ArmL = Swung(forward: 40, left: 48),
        ArmR = Swung(forward: 40, right: 48),
        LegL = Swung(forward: 36),
        LegR = Swung(back: 24),
        Hair = Turned(forward: 20),
        Cape = Turned(back: 12),
    };

    private static readonly KeyPose HeadShake = new() { Body = Turned(leanRight: 10), Head = Turned(left: 24), Hair = Turned(leanRight: 12) };

    /// <summary>Dizzy: body and head circle, and the arms hang.</summary>
    protected virtual Pose Dizzy(Pose p, float t)
    {
        Idle(p, t);
        float x = Wave(turns: t * 0.6f), z = Wave(turns: t * 0.6f + 0.25f); // together they make a circle
        p[Bone.Root].Offset = Left(0.05f * x).Down(0.01f).Ahead(0.03f * z);
        p[Bone.Body].Angles = Turned(forward: 8 + 10 * z, leanLeft: 11 * x);
        p[Bone.Head].Angles = Turned(back: 24 + 12 * z, left: 8 * x, leanRight: 20 * Wave(turns: t * 0.6f - 0.1f));
        p[Bone.ArmL].Angles = Swung(forward: 14 * z, right: 6 - 12 * x);
        p[Bone.ArmR].Angles = Swung(forward: 14 * z, left: 6 + 12 * x);
        p[Bone.LegL].Angles = Swung(forward: 12 * z, left: 10 + 8 * x);
        p[Bone.LegR].Angles = Swung(back: 12 * z, right: 10 - 8 * x);
        p[Bone.Hair].Angles = Turned(forward: 8 * z, leanRight: 12 * Wave(turns: t * 0.6f - 0.2f));
        LowerWeapons(p, weight: 1, drop: 22 + 10 * x);
        return p.CloseEyes();
    }

    /// <summary>Dies: hops up, falls on the back, bounces once and lies there with the arms spread.</summary>
    protected virtual Pose Death(Pose p, float progress)
    {
        var hop = Peak(progress, from: 0, top: 0.14f, to: 0.36f);
        var fall = Ease(progress, from: 0.14f, to: 0.42f);
        var bounce = Peak(progress, from: 0.42f, top: 0.52f, to: 0.64f);
        fall *= fall; // falls faster and faster
        Idle(p, 0).Combine((OnTheBack, fall), (DeathHop, hop), (Bounce, bounce));
        p[Bone.Root].Angles = Turned(back: 80 * fall - 10 * bounce);
        p[Bone.Body].Scale = Scaled(height: 1 - 0.10f * Peak(progress, from: 0.40f, top: 0.45f, to: 0.55f));
        LowerWeapons(p, weight: Ease(progress, from: 0, to: 0.3f));
        return p.CloseEyes(progress > 0.3f);
    }

    private static readonly KeyPose OnTheBack = new()
    {
        Offset = Up(0.40f).Ahead(0.55f),
        Body = Turned(),
        Head = Turned(forward: 6, leanRight: 10),
        ArmL = Swung(left: 62),
        ArmR = Swung(right: 62),
        LegL = Swung(forward: 12, left: 14),
        LegR = Swung(forward: 6, right: 14),
        Cape = Turned(),
        CapeEnd = Turned(),
    };

    private static readonly KeyPose DeathHop = new()
    {
        Offset = Up(0.22f),
        Head = Turned(back: 10),
        ArmL = Swung(forward: 30, left: 20),
        ArmR = Swung(forward: 30, right: 20),
    };

    /// <summary>The legs fly up once more when the back has hit the ground.</summary>
    private static readonly KeyPose Bounce = new()
    {
        Offset = Up(0.13f),
        ArmL = Swung(back: 20),
        ArmR = Swung(back: 20),
        LegL = Swung(forward: 50),
        LegR = Swung(forward: 70),
    };

    /// <summary>Another death, for figures that carry something on the back: the figure falls on its seat, leans back and lowers its head.</summary>
    protected Pose SitDown(Pose p, float progress)
    {
        var gasp = Plateau(progress, from: 0, full: 0.16f, fall: 0.22f, to: 0.4f);
        var fall = Ease(progress, from: 0.2f, to: 0.48f);
        var bounce = Arc(progress, from: 0.48f, to: 0.68f);
        var nod = Ease(progress, from: 0.62f, to: 0.9f);
        fall *= fall; // falls faster and faster
        Idle(p, 0)
            .RotateTo(Bone.Body, Turned(back: 20), gasp)
            .RotateTo(Bone.Body, Turned(back: 16 - 8 * nod, leanRight: 5 * nod), fall)
            .Blend((Gasp, gasp), (OnTheSeat, fall), (Nod, nod))
            .Add((FeetBounce, bounce));
        p[Bone.Root].Offset = Up(0.08f * gasp - 0.25f * fall + 0.08f * bounce);
        LowerWeapons(p, weight: MathF.Max(gasp, fall), drop: 26 * fall);
        return p.CloseEyes(progress > 0.3f);
    }

    private static readonly KeyPose Gasp = new() { ReachL = Left(0.7f).Up(0.6f).Ahead(0.3f), ReachR = Right(0.7f).Up(0.6f).Ahead(0.3f) };

    /// <summary>Both legs lie on the ground, and the hands beside them.</summary>
    private static readonly KeyPose OnTheSeat = new()
    {
        Head = Turned(back: 30),
        ReachL = Left(0.8f).Down(0.6f).Ahead(0.2f),
        ReachR = Right(0.8f).Down(0.6f).Ahead(0.3f),
        LegL = Swung(forward: 84, left: 20),
        LegR = Swung(forward: 84, right: 20),
    };

    private static readonly KeyPose FeetBounce = new() { LegL = Swung(forward: 16), LegR = Swung(forward: 10) };
    private static readonly KeyPose Nod = new() { Head = Turned(back: 4, left: 12, leanRight: 14) };

    // Poses for windows and pictures, which show the figure from the front.

    private Pose Portrait(Pose p, float t)
    {
        Idle(p, t);
        p[Bone.Head].Angles = Turned(back: 2, left: 6, leanRight: 3);
        AdjustPortrait(p, t);
        return p;
    }

    /// <summary>For small pictures of the head: arms and weapons are out of the way.</summary>
    private Pose Face(Pose p, float t)
    {
        Portrait(p, t);
        p[Bone.Head].Angles = Turned(left: 4, leanRight: 2);
        p[Bone.ArmL].Angles = Swung(back: 30, right: 10);
        p[Bone.ArmR].Angles = Swung(back: 30, left: 10);
        p[Bone.HandL].Angles = p[Bone.HandR].Angles = Swung(back: 70);
        p[Bone.Tool].Angles = default;
        return p;
    }

    /// <summary>After a victory: jumps, both arms in the air.</summary>
    private Pose Cheer(Pose p, float t)
    {
        var jump = MathF.Abs(Wave(turns: t * 0.8f));
        Portrait(p, t);
        p[Bone.Head].Angles = Turned(back: 8, leanRight: 6 * Wave(turns: t * 0.8f));
        p.Blend((ArmsUp, 1), (CheerJump, jump));
        AimWeapons(p, ahead: Turned(back: 80, leanRight: 12), upright: Turned(forward: 8, leanRight: 14));
        return p;
    }

    private static readonly KeyPose ArmsUp = new() { ReachL = Left(0.85f).Up(0.55f).Ahead(0.15f), ReachR = Right(0.85f).Up(0.55f).Ahead(0.15f) };

    private static readonly KeyPose CheerJump = new()
    {
        Offset = Up(0.20f),
        LegL = Swung(forward: 34, left: 14),
        FootL = Swung(back: 40),
        LegR = Swung(back: 16, right: 10),
    };

    /// <summary>After a defeat: sits on the ground and looks down.</summary>
    private Pose Mourn(Pose p, float t)
    {
        Idle(p, t).RotateTo(Bone.Body, Turned(forward: 8, leanRight: 3)).Blend((Sadness, 1));
        p[Bone.Root].Offset = Down(0.28f);
        LowerWeapons(p, weight: 1, drop: HoldsWeaponAhead ? 6 : 30);
        return p;
    }

    /// <summary>The legs lie on the ground, the hands beside them.</summary>
    private static readonly KeyPose Sadness = new()
    {
        Head = Turned(forward: 10, leanRight: 8),
        ReachL = Left(0.7f).Down(0.7f).Ahead(0.35f),
        ReachR = Right(0.7f).Down(0.7f).Ahead(0.35f),
        LegL = Swung(forward: 80, left: 24),
        LegR = Swung(forward: 80, right: 24),
    };

    /// <summary>Points to the side with the free arm.</summary>
    private Pose Point(Pose p, float t)
    {
        Portrait(p, t);
        p[Bone.Head].Angles = Turned(back: 2, left: 12, leanLeft: 4);
        return p.Reach(Bone.ArmL, Left(0.95f).Up(0.25f).Ahead(0.25f));
    }
}
