namespace Content;

/// <summary>
/// Base of the movements of all figures with the heroes' bones. It contains what they share: standing, running, being hit, being dizzy and dying.
/// Each subclass adds how the weapon is held (HoldWeapons), the blows (Strike) and the main skill (Cast).
/// </summary>
public abstract class Fighter : MovementSet
{
    protected Fighter()
    {
        this["Idle"] = Idle;
        this["Run"] = Run;
        this["Attack1"] = (p, progress) => Strike(Idle(p, 0), progress, 0);
        this["Attack2"] = (p, progress) => Strike(Idle(p, 0), progress, 1);
        this["Attack3"] = (p, progress) => Strike(Idle(p, 0), progress, 2);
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

    /// <summary>Poses arms and weapons while the figure stands or runs. Seen from above, they must not be hidden by the body.</summary>
    protected virtual void HoldWeapons(Pose p, float t, bool isRunning) { }

    /// <summary>Changes the pose for portraits, which show the figure from the front.</summary>
    protected virtual void AdjustPortrait(Pose p, float t) { }

    /// <summary>Poses one of the three blows that follow each other (step 0 to 2). Each hits at a progress of about 0.45.</summary>
    protected abstract Pose Strike(Pose p, float progress, int step);

    /// <summary>Poses the main skill, which takes effect at a progress of about 0.6.</summary>
    protected abstract Pose Cast(Pose p, float progress);

    protected virtual Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.55f);
        p[Bone.Body].Scale = new(1 + breath * 0.012f, 1 + breath * 0.025f, 1 + breath * 0.012f);
        p[Bone.Head].Angles = Turned(forward: -17 + breath * 2, left: Sin(t * 0.17f) * 8); // the chin is up: the camera looks down
        p[Bone.Hair].Angles = Turned(forward: Sin(t * 0.55f - 0.15f) * 3);
        p[Bone.ArmL].Angles = Swung(forward: 12, left: -14 + breath * 4);
        p[Bone.ArmR].Angles = Swung(forward: 16, left: 12 - breath * 4);
        p[Bone.LegL].Angles = Swung(left: 5);
        p[Bone.LegR].Angles = Swung(right: 5);
        p[Bone.Cape].Angles = Turned(forward: 10 + breath * 4);
        p[Bone.CapeEnd].Angles = Turned(forward: 8 + Sin(t * 0.55f - 0.2f) * 7);
        p[Bone.Tail].Angles = Turned(forward: breath * 1.5f);
        p[Bone.TailEnd].Angles = Turned(forward: Sin(t * 0.55f - 0.25f) * 6, left: Sin(t * 0.3f) * 6);
        p[Bone.Extra].Offset = Up(Sin(t * 0.45f) * 0.05f);
        HoldWeapons(p, t, isRunning: false);
        return p;
    }

    protected virtual Pose Run(Pose p, float t)
    {
        float step = Stride(p, t), lift = MathF.Abs(Sin(t * 1.9f + 0.25f));
        p[Bone.Body].Angles = Turned(forward: 16, left: step * 10);
        p[Bone.Head].Angles = Turned(back: 28, left: step * -8);
        p[Bone.ArmL].Angles = Swung(back: step * 48, right: 20);
        p[Bone.ArmR].Angles = Swung(back: step * -36, left: 20);
        p[Bone.HandL].Angles = Swung(forward: 35);
        p[Bone.Hair].Angles = Turned(forward: 6 + lift * 5, leanRight: step * 4);
        p[Bone.Tail].Angles = Turned(forward: lift * 5 - 2, leanRight: step * 3); // backpacks bounce
        p[Bone.TailEnd].Angles = Turned(forward: 10 + lift * 8, left: Sin(t * 1.9f - 0.25f) * 10);
        p[Bone.Extra].Offset = Up(Sin(t * 1.9f - 0.1f) * 0.04f).Back(0.10f);
        HoldWeapons(p, t, isRunning: true);
        return p;
    }

    /// <summary>Poses legs, cape and hair for a run, and makes the body bounce. Returns the swing of the legs, from -1 to 1.</summary>
    protected static float Stride(Pose p, float t, float legAngle = 52, float bounce = 0.09f)
    {
        float step = Sin(t * 1.9f), lift = MathF.Abs(Sin(t * 1.9f + 0.25f));
        p[Bone.Root].Offset = Up(0.02f + lift * bounce);
        p[Bone.LegL].Angles = Swung(back: step * -legAngle);
        p[Bone.LegR].Angles = Swung(back: step * legAngle);
        p[Bone.FootL].Angles = Swung(back: 20 + step * 25);
        p[Bone.FootR].Angles = Swung(back: 20 - step * 25);
        p[Bone.Cape].Angles = Turned(forward: 38 + lift * 8, left: step * 6);
        p[Bone.CapeEnd].Angles = Turned(forward: 14 + Sin(t * 1.9f - 0.2f) * 12);
        p[Bone.Hair].Angles = Turned(forward: 14 + lift * 8, leanRight: step * 4);
        return step;
    }

    /// <summary>Lets the weapons hang outwards, so that they hide neither face nor body. The drop is how much lower they hang, in degrees.</summary>
    private void LowerWeapons(Pose p, float weight, float drop = 0)
    {
        if (HoldsWeaponAhead) p.Aim(Weapon, Turned(forward: 10 + drop, right: 60), weight);
        else p.Aim(Weapon, Turned(leanRight: 58 + drop), weight);
        if (HasTwoWeapons) p.Aim(Bone.HandL, Turned(forward: 10 + drop, left: 60), weight);
    }

    /// <summary>The dash: leans far forward, with arms and weapons stretched behind.</summary>
    protected virtual Pose Rush(Pose p, float progress)
    {
        Idle(p, 0);
        var lunge = Plateau(progress, from: 0, full: 0.22f, fall: 0.72f, to: 1);
        p[Bone.Root].Offset += Down(0.07f * lunge).Ahead(0.10f * lunge);
        p.Twist(Turned(forward: 46), lunge)
            .Reach(Bone.ArmL, Left(0.62f).Up(0.12f).Back(0.80f), lunge)
            .Reach(Bone.ArmR, Right(0.62f).Up(0.12f).Back(0.80f), lunge);
        if (HoldsWeaponAhead) p.Aim(Weapon, Turned(back: 8, right: 152), lunge);
        else p.Aim(Weapon, Turned(back: 74, leanRight: 24), lunge);
        if (HasTwoWeapons) p.Aim(Bone.HandL, Turned(back: 8, left: 152), lunge);
        p.RotateTo(Bone.LegL, Swung(forward: 66, left: 4), lunge)
            .RotateTo(Bone.FootL, Swung(back: 46), lunge)
            .RotateTo(Bone.LegR, Swung(back: 58, right: 4), lunge)
            .RotateTo(Bone.FootR, Swung(back: 26), lunge);
        return p.RotateTo(Bone.Cape, Turned(forward: 52), lunge)
            .RotateTo(Bone.CapeEnd, Turned(forward: 8), lunge)
            .RotateTo(Bone.Hair, Turned(forward: 26), lunge);
    }

    /// <summary>Hit by a blow: the figure is thrown back and squashed, then shakes its head.</summary>
    protected virtual Pose Hurt(Pose p, float progress)
    {
        Idle(p, 0);
        float hit = Peak(progress, from: 0, top: 0.16f, to: 0.75f), shake = Sin(progress * 3) * (1 - progress) * hit;
        p[Bone.Root].Offset += Up(0.10f * Peak(progress, from: 0, top: 0.18f, to: 0.42f)).Back(0.16f * hit);
        p[Bone.Body].Angles += Turned(back: 24 * hit, left: 14 * hit, leanRight: 10 * shake);
        p[Bone.Body].Scale *= new Vector3(1 + 0.10f * hit, 1 - 0.12f * hit, 1 + 0.10f * hit);
        p[Bone.Head].Angles += Turned(back: 18 * hit, left: 24 * shake, leanLeft: 14 * hit); // hats and hoods must not hide the face
        p[Bone.ArmL].Angles += Swung(forward: 40 * hit, left: 48 * hit);
        p[Bone.ArmR].Angles += Swung(forward: 40 * hit, right: 48 * hit);
        p[Bone.LegL].Angles += Swung(forward: 36 * hit);
        p[Bone.LegR].Angles += Swung(back: 24 * hit);
        p[Bone.Hair].Angles += Turned(forward: 20 * hit, leanRight: 12 * shake);
        p[Bone.Cape].Angles += Turned(back: 12 * hit);
        LowerWeapons(p, hit);
        return p.CloseEyes(progress < 0.5f);
    }

    /// <summary>Dizzy: body and head circle, and the arms hang.</summary>
    protected virtual Pose Dizzy(Pose p, float t)
    {
        Idle(p, t);
        float x = Sin(t * 0.6f), z = Sin(t * 0.6f + 0.25f);
        p[Bone.Root].Offset = Left(0.05f * x).Down(0.01f).Ahead(0.03f * z);
        p[Bone.Body].Angles = Turned(forward: 8 + 10 * z, leanLeft: 11 * x);
        p[Bone.Head].Angles = Turned(forward: -24 - 12 * z, left: 8 * x, leanRight: 20 * Sin(t * 0.6f - 0.1f));
        p[Bone.ArmL].Angles = Swung(forward: 14 * z, left: -6 + 12 * x);
        p[Bone.ArmR].Angles = Swung(forward: 14 * z, left: 6 + 12 * x);
        p[Bone.LegL].Angles = Swung(forward: 12 * z, left: 10 + 8 * x);
        p[Bone.LegR].Angles = Swung(back: 12 * z, left: -10 + 8 * x);
        p[Bone.Hair].Angles = Turned(forward: 8 * z, leanRight: 12 * Sin(t * 0.6f - 0.2f));
        LowerWeapons(p, weight: 1, drop: 22 + 10 * x);
        return p.CloseEyes();
    }

    /// <summary>Dies: hops up, falls on the back, bounces once and lies there with the arms spread.</summary>
    protected virtual Pose Death(Pose p, float progress)
    {
        Idle(p, 0);
        float fall = Ease(progress, from: 0.14f, to: 0.42f), hop = Peak(progress, from: 0, top: 0.14f, to: 0.36f),
            bounce = Peak(progress, from: 0.42f, top: 0.52f, to: 0.64f);
        fall *= fall;
        p[Bone.Root].Angles = Turned(forward: -80 * fall + 10 * bounce);
        p[Bone.Root].Offset = Up(0.40f * fall + 0.22f * hop + 0.13f * bounce).Ahead(0.55f * fall);
        p[Bone.Body].Scale = new(1, 1 - 0.10f * Peak(progress, from: 0.40f, top: 0.45f, to: 0.55f), 1);
        p[Bone.Body].Angles = default;
        p[Bone.Head].Angles = Turned(forward: -10 * hop + 6 * fall, leanRight: 10 * fall);
        p[Bone.ArmL].Angles = Swung(back: -30 * hop + 20 * bounce, left: 62 * fall + 20 * hop);
        p[Bone.ArmR].Angles = Swung(back: -30 * hop + 20 * bounce, left: -62 * fall - 20 * hop);
        p[Bone.LegL].Angles = Swung(back: -50 * bounce - 12 * fall, left: 14 * fall);
        p[Bone.LegR].Angles = Swung(back: -70 * bounce - 6 * fall, right: 14 * fall);
        p[Bone.Cape].Angles = p[Bone.CapeEnd].Angles = default;
        LowerWeapons(p, weight: Ease(progress, from: 0, to: 0.3f));
        return p.CloseEyes(progress > 0.3f);
    }

    /// <summary>Another death, for figures that carry something on the back: the figure falls on its seat, leans back and lowers its head.</summary>
    protected Pose SitDown(Pose p, float progress)
    {
        float gasp = Plateau(progress, from: 0, full: 0.16f, fall: 0.22f, to: 0.4f), fall = Ease(progress, from: 0.2f, to: 0.48f),
            bounce = Arc(progress, from: 0.48f, to: 0.68f), nod = Ease(progress, from: 0.62f, to: 0.9f);
        fall *= fall;
        Idle(p, 0);
        p[Bone.Root].Offset = Up(0.08f * gasp - 0.25f * fall + 0.08f * bounce);
        p.RotateTo(Bone.Body, Turned(back: 20), gasp)
            .RotateTo(Bone.Body, Turned(forward: -16 + 8 * nod, leanRight: 5 * nod), fall)
            .RotateTo(Bone.Head, Turned(back: 30), fall)
            .RotateTo(Bone.Head, Turned(back: 4, left: 12, leanRight: 14), nod);
        p.Reach(Bone.ArmL, Left(0.7f).Up(0.6f).Ahead(0.3f), gasp).Reach(Bone.ArmR, Right(0.7f).Up(0.6f).Ahead(0.3f), gasp);
        p.Reach(Bone.ArmL, Left(0.8f).Down(0.6f).Ahead(0.2f), fall).Reach(Bone.ArmR, Right(0.8f).Down(0.6f).Ahead(0.3f), fall);
        p.RotateTo(Bone.LegL, Swung(back: -84 - 16 * bounce, left: 20), fall).RotateTo(Bone.LegR, Swung(back: -84 - 10 * bounce, right: 20), fall);
        LowerWeapons(p, weight: MathF.Max(gasp, fall), drop: 26 * fall);
        return p.CloseEyes(progress > 0.3f);
    }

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
        var jump = MathF.Abs(Sin(t * 0.8f));
        Portrait(p, t);
        p[Bone.Root].Offset.Y += 0.20f * jump;
        p[Bone.Head].Angles = Turned(back: 8, leanRight: 6 * Sin(t * 0.8f));
        p.Reach(Bone.ArmL, Left(0.85f).Up(0.55f).Ahead(0.15f)).Reach(Bone.ArmR, Right(0.85f).Up(0.55f).Ahead(0.15f));
        if (HoldsWeaponAhead) p.Aim(Weapon, Turned(back: 80, leanRight: 12));
        else p.Aim(Weapon, Turned(forward: 8, leanRight: 14));
        if (HasTwoWeapons) p.Aim(Bone.HandL, Turned(back: 80, leanLeft: 12));
        return p.RotateTo(Bone.LegL, Swung(forward: 34, left: 14), jump)
            .RotateTo(Bone.FootL, Swung(back: 40), jump)
            .RotateTo(Bone.LegR, Swung(back: 16, right: 10), jump);
    }

    /// <summary>After a defeat: sits on the ground and looks down.</summary>
    private Pose Mourn(Pose p, float t)
    {
        Idle(p, t);
        p[Bone.Root].Offset.Y = -0.28f;
        p.RotateTo(Bone.Body, Turned(forward: 8, leanRight: 3))
            .RotateTo(Bone.Head, Turned(forward: 10, leanRight: 8))
            .RotateTo(Bone.LegL, Swung(forward: 80, left: 24))
            .RotateTo(Bone.LegR, Swung(forward: 80, right: 24));
        p.Reach(Bone.ArmL, Left(0.7f).Down(0.7f).Ahead(0.35f)).Reach(Bone.ArmR, Right(0.7f).Down(0.7f).Ahead(0.35f));
        LowerWeapons(p, weight: 1, drop: HoldsWeaponAhead ? 6 : 30);
        return p;
    }

    /// <summary>Points to the side with the free arm.</summary>
    private Pose Point(Pose p, float t)
    {
        Portrait(p, t);
        p[Bone.Head].Angles = Turned(back: 2, left: 12, leanLeft: 4);
        return p.Reach(Bone.ArmL, Left(0.95f).Up(0.25f).Ahead(0.25f));
    }
}
