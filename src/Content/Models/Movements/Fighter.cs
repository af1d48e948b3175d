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
        p[Bone.Head].Angles = new(-17 + breath * 2, Sin(t * 0.17f) * 8, 0); // the chin is up: the camera looks down
        p[Bone.Hair].Angles = new(Sin(t * 0.55f - 0.15f) * 3, 0, 0);
        p[Bone.ArmL].Angles = new(-12, 0, -14 + breath * 4);
        p[Bone.ArmR].Angles = new(-16, 0, 12 - breath * 4);
        p[Bone.LegL].Angles = new(0, 0, 5);
        p[Bone.LegR].Angles = new(0, 0, -5);
        p[Bone.Cape].Angles = new(10 + breath * 4, 0, 0);
        p[Bone.CapeEnd].Angles = new(8 + Sin(t * 0.55f - 0.2f) * 7, 0, 0);
        p[Bone.Tail].Angles = new(breath * 1.5f, 0, 0);
        p[Bone.TailEnd].Angles = new(Sin(t * 0.55f - 0.25f) * 6, Sin(t * 0.3f) * 6, 0);
        p[Bone.Extra].Offset = new(0, Sin(t * 0.45f) * 0.05f, 0);
        HoldWeapons(p, t, isRunning: false);
        return p;
    }

    protected virtual Pose Run(Pose p, float t)
    {
        float step = Stride(p, t), lift = MathF.Abs(Sin(t * 1.9f + 0.25f));
        p[Bone.Body].Angles = new(16, step * 10, 0);
        p[Bone.Head].Angles = new(-28, step * -8, 0);
        p[Bone.ArmL].Angles = new(step * 48, 0, -20);
        p[Bone.ArmR].Angles = new(step * -36, 0, 20);
        p[Bone.HandL].Angles = new(-35, 0, 0);
        p[Bone.Hair].Angles = new(6 + lift * 5, 0, step * 4);
        p[Bone.Tail].Angles = new(lift * 5 - 2, 0, step * 3); // backpacks bounce
        p[Bone.TailEnd].Angles = new(10 + lift * 8, Sin(t * 1.9f - 0.25f) * 10, 0);
        p[Bone.Extra].Offset = new(0, Sin(t * 1.9f - 0.1f) * 0.04f, -0.10f);
        HoldWeapons(p, t, isRunning: true);
        return p;
    }

    /// <summary>Poses legs, cape and hair for a run, and makes the body bounce. Returns the swing of the legs, from -1 to 1.</summary>
    protected static float Stride(Pose p, float t, float legAngle = 52, float bounce = 0.09f)
    {
        float step = Sin(t * 1.9f), lift = MathF.Abs(Sin(t * 1.9f + 0.25f));
        p[Bone.Root].Offset = new(0, 0.02f + lift * bounce, 0);
        p[Bone.LegL].Angles = new(step * -legAngle, 0, 0);
        p[Bone.LegR].Angles = new(step * legAngle, 0, 0);
        p[Bone.FootL].Angles = new(20 + step * 25, 0, 0);
        p[Bone.FootR].Angles = new(20 - step * 25, 0, 0);
        p[Bone.Cape].Angles = new(38 + lift * 8, step * 6, 0);
        p[Bone.CapeEnd].Angles = new(14 + Sin(t * 1.9f - 0.2f) * 12, 0, 0);
        p[Bone.Hair].Angles = new(14 + lift * 8, 0, step * 4);
        return step;
    }

    /// <summary>Lets the weapons hang outwards, so that they hide neither face nor body. The drop is how much lower they hang, in degrees.</summary>
    private void LowerWeapons(Pose p, float weight, float drop = 0)
    {
        if (HoldsWeaponAhead) p.Aim(Weapon, 10 + drop, -60, 0, weight);
        else p.Aim(Weapon, 0, 0, 58 + drop, weight);
        if (HasTwoWeapons) p.Aim(Bone.HandL, 10 + drop, 60, 0, weight);
    }

    /// <summary>The dash: leans far forward, with arms and weapons stretched behind.</summary>
    protected virtual Pose Rush(Pose p, float progress)
    {
        Idle(p, 0);
        var lunge = Plateau(progress, 0, 0.22f, 0.72f, 1);
        p[Bone.Root].Offset += new Vector3(0, -0.07f * lunge, 0.10f * lunge);
        p.Twist(46, 0, 0, lunge).Reach(Bone.ArmL, 0.62f, 0.12f, -0.80f, lunge).Reach(Bone.ArmR, -0.62f, 0.12f, -0.80f, lunge);
        if (HoldsWeaponAhead) p.Aim(Weapon, -8, -152, 0, lunge);
        else p.Aim(Weapon, -74, 0, 24, lunge);
        if (HasTwoWeapons) p.Aim(Bone.HandL, -8, 152, 0, lunge);
        p.RotateTo(Bone.LegL, -66, 0, 4, lunge).RotateTo(Bone.FootL, 46, 0, 0, lunge).RotateTo(Bone.LegR, 58, 0, -4, lunge).RotateTo(Bone.FootR, 26, 0, 0, lunge);
        return p.RotateTo(Bone.Cape, 52, 0, 0, lunge).RotateTo(Bone.CapeEnd, 8, 0, 0, lunge).RotateTo(Bone.Hair, 26, 0, 0, lunge);
    }

    /// <summary>Hit by a blow: the figure is thrown back and squashed, then shakes its head.</summary>
    protected virtual Pose Hurt(Pose p, float progress)
    {
        Idle(p, 0);
        float hit = Peak(progress, 0, 0.16f, 0.75f), shake = Sin(progress * 3) * (1 - progress) * hit;
        p[Bone.Root].Offset += new Vector3(0, 0.10f * Peak(progress, 0, 0.18f, 0.42f), -0.16f * hit);
        p[Bone.Body].Angles += new Vector3(-24 * hit, 14 * hit, 10 * shake);
        p[Bone.Body].Scale *= new Vector3(1 + 0.10f * hit, 1 - 0.12f * hit, 1 + 0.10f * hit);
        p[Bone.Head].Angles += new Vector3(-18 * hit, 24 * shake, -14 * hit); // hats and hoods must not hide the face
        p[Bone.ArmL].Angles += new Vector3(-40 * hit, 0, 48 * hit);
        p[Bone.ArmR].Angles += new Vector3(-40 * hit, 0, -48 * hit);
        p[Bone.LegL].Angles += new Vector3(-36 * hit, 0, 0);
        p[Bone.LegR].Angles += new Vector3(24 * hit, 0, 0);
        p[Bone.Hair].Angles += new Vector3(20 * hit, 0, 12 * shake);
        p[Bone.Cape].Angles += new Vector3(-12 * hit, 0, 0);
        LowerWeapons(p, hit);
        return p.CloseEyes(progress < 0.5f);
    }

    /// <summary>Dizzy: body and head circle, and the arms hang.</summary>
    protected virtual Pose Dizzy(Pose p, float t)
    {
        Idle(p, t);
        float x = Sin(t * 0.6f), z = Sin(t * 0.6f + 0.25f);
        p[Bone.Root].Offset = new(0.05f * x, -0.01f, 0.03f * z);
        p[Bone.Body].Angles = new(8 + 10 * z, 0, -11 * x);
        p[Bone.Head].Angles = new(-24 - 12 * z, 8 * x, 20 * Sin(t * 0.6f - 0.1f));
        p[Bone.ArmL].Angles = new(-14 * z, 0, -6 + 12 * x);
        p[Bone.ArmR].Angles = new(-14 * z, 0, 6 + 12 * x);
        p[Bone.LegL].Angles = new(-12 * z, 0, 10 + 8 * x);
        p[Bone.LegR].Angles = new(12 * z, 0, -10 + 8 * x);
        p[Bone.Hair].Angles = new(8 * z, 0, 12 * Sin(t * 0.6f - 0.2f));
        LowerWeapons(p, 1, 22 + 10 * x);
        return p.CloseEyes();
    }

    /// <summary>Dies: hops up, falls on the back, bounces once and lies there with the arms spread.</summary>
    protected virtual Pose Death(Pose p, float progress)
    {
        Idle(p, 0);
        float fall = Ease(progress, 0.14f, 0.42f), hop = Peak(progress, 0, 0.14f, 0.36f), bounce = Peak(progress, 0.42f, 0.52f, 0.64f);
        fall *= fall;
        p[Bone.Root].Angles = new(-80 * fall + 10 * bounce, 0, 0);
        p[Bone.Root].Offset = new(0, 0.40f * fall + 0.22f * hop + 0.13f * bounce, 0.55f * fall);
        p[Bone.Body].Scale = new(1, 1 - 0.10f * Peak(progress, 0.40f, 0.45f, 0.55f), 1);
        p[Bone.Body].Angles = default;
        p[Bone.Head].Angles = new(-10 * hop + 6 * fall, 0, 10 * fall);
        p[Bone.ArmL].Angles = new(-30 * hop + 20 * bounce, 0, 62 * fall + 20 * hop);
        p[Bone.ArmR].Angles = new(-30 * hop + 20 * bounce, 0, -62 * fall - 20 * hop);
        p[Bone.LegL].Angles = new(-50 * bounce - 12 * fall, 0, 14 * fall);
        p[Bone.LegR].Angles = new(-70 * bounce - 6 * fall, 0, -14 * fall);
        p[Bone.Cape].Angles = p[Bone.CapeEnd].Angles = default;
        LowerWeapons(p, Ease(progress, 0, 0.3f));
        return p.CloseEyes(progress > 0.3f);
    }

    /// <summary>Another death, for figures that carry something on the back: the figure falls into a sitting position, leans back and lowers its head.</summary>
    protected Pose SitDown(Pose p, float progress)
    {
        float gasp = Plateau(progress, 0, 0.16f, 0.22f, 0.4f), fall = Ease(progress, 0.2f, 0.48f), bounce = Arc(progress, 0.48f, 0.68f), nod = Ease(progress, 0.62f, 0.9f);
        fall *= fall;
        Idle(p, 0);
        p[Bone.Root].Offset = new(0, 0.08f * gasp - 0.25f * fall + 0.08f * bounce, 0);
        p.RotateTo(Bone.Body, -20, 0, 0, gasp).RotateTo(Bone.Body, -16 + 8 * nod, 0, 5 * nod, fall).RotateTo(Bone.Head, -30, 0, 0, fall).RotateTo(Bone.Head, -4, 12, 14, nod);
        p.Reach(Bone.ArmL, 0.7f, 0.6f, 0.3f, gasp).Reach(Bone.ArmR, -0.7f, 0.6f, 0.3f, gasp);
        p.Reach(Bone.ArmL, 0.8f, -0.6f, 0.2f, fall).Reach(Bone.ArmR, -0.8f, -0.6f, 0.3f, fall);
        p.RotateTo(Bone.LegL, -84 - 16 * bounce, 0, 20, fall).RotateTo(Bone.LegR, -84 - 10 * bounce, 0, -20, fall);
        LowerWeapons(p, MathF.Max(gasp, fall), 26 * fall);
        return p.CloseEyes(progress > 0.3f);
    }

    // Poses for windows and pictures, which show the figure from the front.

    private Pose Portrait(Pose p, float t)
    {
        Idle(p, t);
        p[Bone.Head].Angles = new(-2, 6, 3);
        AdjustPortrait(p, t);
        return p;
    }

    /// <summary>For small pictures of the head: arms and weapons are out of the way.</summary>
    private Pose Face(Pose p, float t)
    {
        Portrait(p, t);
        p[Bone.Head].Angles = new(0, 4, 2);
        p[Bone.ArmL].Angles = new(30, 0, -10);
        p[Bone.ArmR].Angles = new(30, 0, 10);
        p[Bone.HandL].Angles = p[Bone.HandR].Angles = new(70, 0, 0);
        p[Bone.Tool].Angles = default;
        return p;
    }

    /// <summary>After a victory: jumps, both arms in the air.</summary>
    private Pose Cheer(Pose p, float t)
    {
        var jump = MathF.Abs(Sin(t * 0.8f));
        Portrait(p, t);
        p[Bone.Root].Offset.Y += 0.20f * jump;
        p[Bone.Head].Angles = new(-8, 0, 6 * Sin(t * 0.8f));
        p.Reach(Bone.ArmL, 0.85f, 0.55f, 0.15f).Reach(Bone.ArmR, -0.85f, 0.55f, 0.15f);
        if (HoldsWeaponAhead) p.Aim(Weapon, -80, 0, 12);
        else p.Aim(Weapon, 8, 0, 14);
        if (HasTwoWeapons) p.Aim(Bone.HandL, -80, 0, -12);
        return p.RotateTo(Bone.LegL, -34, 0, 14, jump).RotateTo(Bone.FootL, 40, 0, 0, jump).RotateTo(Bone.LegR, 16, 0, -10, jump);
    }

    /// <summary>After a defeat: sits on the ground and looks down.</summary>
    private Pose Mourn(Pose p, float t)
    {
        Idle(p, t);
        p[Bone.Root].Offset.Y = -0.28f;
        p.RotateTo(Bone.Body, 8, 0, 3).RotateTo(Bone.Head, 10, 0, 8).RotateTo(Bone.LegL, -80, 0, 24).RotateTo(Bone.LegR, -80, 0, -24);
        p.Reach(Bone.ArmL, 0.7f, -0.7f, 0.35f).Reach(Bone.ArmR, -0.7f, -0.7f, 0.35f);
        LowerWeapons(p, 1, HoldsWeaponAhead ? 6 : 30);
        return p;
    }

    /// <summary>Points to the side with the free arm.</summary>
    private Pose Point(Pose p, float t)
    {
        Portrait(p, t);
        p[Bone.Head].Angles = new(-2, 12, -4);
        return p.Reach(Bone.ArmL, 0.95f, 0.25f, 0.25f);
    }
}
