namespace Content;

/// <summary>
/// Movements of Basil, who is slow and always holds his shield towards the enemy: a blow down, a blow across, then a leap behind the shield.
/// <see cref="Giant"/> and <see cref="Flail"/> are based on them.
/// </summary>
public class Guardian : Fighter
{
    protected override bool HoldsWeaponAhead => true;

    protected override Pose Idle(Pose p, float t)
    {
        var breath = Sin(t * 0.45f);
        p[Bone.Body].Scale = new(1 + breath * 0.015f, 1 + breath * 0.02f, 1 + breath * 0.015f);
        p[Bone.Body].Angles = new(2, 8, 0);
        p[Bone.Head].Angles = new(-18 + breath * 2, -4 + Sin(t * 0.13f) * 8, 0);
        p[Bone.ArmL].Angles = new(-46 + breath * 3, -12, 6);
        p[Bone.HandL].Angles = new(8, 0, 0);
        p[Bone.ArmR].Angles = new(-18, 0, 4 - breath * 3);
        p[Bone.HandR].Angles = new(-20, 0, 0);
        p[Bone.Tool].Angles = new(-14, -34, 0);
        p[Bone.LegL].Angles = new(-6, 0, 9);
        p[Bone.LegR].Angles = new(6, 0, -9);
        p[Bone.Cape].Angles = new(8 + breath * 3, 0, 0);
        p[Bone.CapeEnd].Angles = new(8 + Sin(t * 0.45f - 0.2f) * 6, 0, 0);
        p[Bone.Hair].Angles = new(Sin(t * 0.45f - 0.15f) * 3, 0, 0);
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = new(-2, 4, 3);
        p[Bone.ArmL].Angles = new(-22, 10, 10);
        p[Bone.ArmR].Angles = new(-18, 0, -8);
        p[Bone.HandR].Angles = new(-76, 0, 0);
        p[Bone.Tool].Angles = new(0, -26, 0);
    }

    /// <summary>A heavy trot that rolls from side to side.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 44, 0.07f);
        p[Bone.Body].Angles = new(14, step * 6, step * 7);
        p[Bone.Head].Angles = new(-24, step * -5, step * -5);
        p[Bone.ArmL].Angles = new(-62 + step * 6, -14, 10);
        p[Bone.ArmR].Angles = new(step * -30, 0, -14);
        p[Bone.Tool].Angles = new(30, -140, 0);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, 0, 0.32f, 0.40f, 0.52f), hit = Plateau(progress, 0.40f, 0.52f, 0.76f, 1), thud = Peak(progress, 0.50f, 0.56f, 0.72f);
        p[Bone.Cape].Angles = new(10 + 30 * hit, 0, 0);
        switch (step)
        {
            case 0: // from high above, with the whole body
                p[Bone.Root].Offset = new(0, 0.10f * windUp, 0.14f * hit);
                p[Bone.Body].Angles = new(-16 * windUp + 24 * hit, -10 * windUp + 14 * hit, 0);
                p[Bone.Body].Scale = new(1 + 0.06f * thud, 1 - 0.08f * thud + 0.05f * windUp, 1 + 0.06f * thud);
                p[Bone.Head].Angles = new(-14 - 24 * hit, 8 * windUp - 10 * hit, 0);
                p[Bone.ArmR].Angles = new(-165 * windUp - 62 * hit, 10 * hit, 14 * windUp);
                p[Bone.HandR].Angles = new(-10 * windUp, 0, 0);
                p[Bone.Tool].Angles = new(-30 * windUp + 70 * hit, 12 * hit, 0);
                p[Bone.ArmL].Angles = new(-40, -10, 24 * windUp + 30 * hit);
                p[Bone.LegL].Angles = new(-30 * hit, 0, 8);
                p[Bone.LegR].Angles = new(26 * hit, 0, -8);
                break;
            case 1: // back across, from the left
                p[Bone.Body].Angles = new(10 * hit, 44 * windUp - 46 * hit, 0);
                p[Bone.Head].Angles = new(-24, -34 * windUp + 36 * hit, 0);
                p[Bone.ArmR].Angles = new(-78, 52 * windUp - 52 * hit, 0);
                p[Bone.HandR].Angles = default;
                p[Bone.Tool].Angles = new(76, 60 * windUp - 34 * hit, 0);
                p[Bone.ArmL].Angles = new(-30 * windUp + 10 * hit, 0, 26);
                p[Bone.LegL].Angles = new(20 * hit, 0, 8);
                p[Bone.LegR].Angles = new(-26 * hit, 0, -8);
                break;
            default: // a leap behind the shield
                p[Bone.Root].Offset = new(0, 0.30f * Peak(progress, 0.30f, 0.44f, 0.54f) - 0.04f * windUp, 0.36f * hit - 0.08f * windUp);
                p[Bone.Body].Angles = new(12 * windUp + 10 * hit, -40 * windUp + 24 * hit, 0);
                p[Bone.Body].Scale = new(1 + 0.08f * thud, 1 - 0.10f * thud, 1 + 0.08f * thud);
                p[Bone.Head].Angles = new(-26, 30 * windUp - 20 * hit, 0);
                p[Bone.ArmL].Angles = new(-50 - 42 * hit, -20 - 14 * hit, 4);
                p[Bone.HandL].Angles = new(8 + 44 * hit, 0, 0);
                p[Bone.ArmR].Angles = new(36 * hit - 20 * windUp, 0, -30 * hit);
                p[Bone.LegL].Angles = new(-46 * hit, 0, 8);
                p[Bone.LegR].Angles = new(44 * hit, 0, -8);
                break;
        }
        return p;
    }

    /// <summary>Plants the shield and roars behind it, to attract all enemies nearby.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float windUp = Peak(progress, 0, 0.26f, 0.40f), hold = Plateau(progress, 0.30f, 0.42f, 0.82f, 1), shake = Sin(progress * 9) * hold;
        p[Bone.Root].Offset = new(0, 0.24f * Peak(progress, 0.10f, 0.28f, 0.40f), 0);
        p[Bone.Body].Angles = new(-10 * windUp + 6 * hold, 8, 2 * shake);
        p[Bone.Body].Scale = new(1 + 0.12f * hold, 1 + 0.08f * windUp - 0.04f * hold, 1 + 0.12f * hold);
        p[Bone.Head].Angles = new(-14 - 18 * hold, -6, 3 * shake);
        p[Bone.ArmL].Angles = new(-46 - 70 * windUp - 22 * hold, -12, 6 - 10 * hold);
        p[Bone.HandL].Angles = new(8 + 30 * hold, 0, 0);
        p[Bone.ArmR].Angles = new(-60 * windUp - 120 * hold, 0, -24 * hold);
        p[Bone.Tool].Angles = new(-50 * hold, -34 + 34 * hold, 0);
        p[Bone.LegL].Angles = new(-24 * windUp, 0, 9 + 10 * hold);
        p[Bone.LegR].Angles = new(-24 * windUp, 0, -9 - 10 * hold);
        p[Bone.Cape].Angles = new(8 + 34 * hold + 4 * shake, 0, 0);
        return p;
    }
}
