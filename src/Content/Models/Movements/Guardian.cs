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
        p[Bone.Body].Angles = Turned(forward: 2, left: 8);
        p[Bone.Head].Angles = Turned(forward: -18 + breath * 2, left: -4 + Sin(t * 0.13f) * 8);
        p[Bone.ArmL].Angles = Turned(forward: -46 + breath * 3, right: 12, leanRight: 6);
        p[Bone.HandL].Angles = Swung(back: 8);
        p[Bone.ArmR].Angles = Swung(forward: 18, left: 4 - breath * 3);
        p[Bone.HandR].Angles = Swung(forward: 20);
        p[Bone.Tool].Angles = Turned(back: 14, right: 34);
        p[Bone.LegL].Angles = Swung(forward: 6, left: 9);
        p[Bone.LegR].Angles = Swung(back: 6, right: 9);
        p[Bone.Cape].Angles = Turned(forward: 8 + breath * 3);
        p[Bone.CapeEnd].Angles = Turned(forward: 8 + Sin(t * 0.45f - 0.2f) * 6);
        p[Bone.Hair].Angles = Turned(forward: Sin(t * 0.45f - 0.15f) * 3);
        return p;
    }

    protected override void AdjustPortrait(Pose p, float t)
    {
        p[Bone.Head].Angles = Turned(back: 2, left: 4, leanRight: 3);
        p[Bone.ArmL].Angles = Turned(back: 22, left: 10, leanRight: 10);
        p[Bone.ArmR].Angles = Swung(forward: 18, right: 8);
        p[Bone.HandR].Angles = Swung(forward: 76);
        p[Bone.Tool].Angles = Turned(right: 26);
    }

    /// <summary>A heavy trot that rolls from side to side.</summary>
    protected override Pose Run(Pose p, float t)
    {
        var step = Stride(p, t, 44, 0.07f);
        p[Bone.Body].Angles = Turned(forward: 14, left: step * 6, leanRight: step * 7);
        p[Bone.Head].Angles = Turned(back: 24, left: step * -5, leanRight: step * -5);
        p[Bone.ArmL].Angles = Turned(forward: -62 + step * 6, right: 14, leanRight: 10);
        p[Bone.ArmR].Angles = Swung(back: step * -30, right: 14);
        p[Bone.Tool].Angles = Turned(forward: 30, right: 140);
        return p;
    }

    protected override Pose Strike(Pose p, float progress, int step)
    {
        float windUp = Plateau(progress, from: 0, full: 0.32f, fall: 0.40f, to: 0.52f), hit = Plateau(progress, from: 0.40f, full: 0.52f, fall: 0.76f, to: 1),
            thud = Peak(progress, from: 0.50f, top: 0.56f, to: 0.72f);
        p[Bone.Cape].Angles = Turned(forward: 10 + 30 * hit);
        switch (step)
        {
            case 0: // from high above, with the whole body
                p[Bone.Root].Offset = new(0, 0.10f * windUp, 0.14f * hit);
                p[Bone.Body].Angles = Turned(forward: -16 * windUp + 24 * hit, left: -10 * windUp + 14 * hit);
                p[Bone.Body].Scale = new(1 + 0.06f * thud, 1 - 0.08f * thud + 0.05f * windUp, 1 + 0.06f * thud);
                p[Bone.Head].Angles = Turned(forward: -14 - 24 * hit, left: 8 * windUp - 10 * hit);
                p[Bone.ArmR].Angles = Turned(forward: -165 * windUp - 62 * hit, left: 10 * hit, leanRight: 14 * windUp);
                p[Bone.HandR].Angles = Swung(forward: 10 * windUp);
                p[Bone.Tool].Angles = Turned(forward: -30 * windUp + 70 * hit, left: 12 * hit);
                p[Bone.ArmL].Angles = Turned(back: 40, right: 10, leanRight: 24 * windUp + 30 * hit);
                p[Bone.LegL].Angles = Swung(forward: 30 * hit, left: 8);
                p[Bone.LegR].Angles = Swung(back: 26 * hit, right: 8);
                break;
            case 1: // back across, from the left
                p[Bone.Body].Angles = new(10 * hit, 44 * windUp - 46 * hit, 0);
                p[Bone.Head].Angles = Turned(back: 24, left: -34 * windUp + 36 * hit);
                p[Bone.ArmR].Angles = Turned(back: 78, left: 52 * windUp - 52 * hit);
                p[Bone.HandR].Angles = default;
                p[Bone.Tool].Angles = Turned(forward: 76, left: 60 * windUp - 34 * hit);
                p[Bone.ArmL].Angles = Swung(back: -30 * windUp + 10 * hit, left: 26);
                p[Bone.LegL].Angles = Swung(back: 20 * hit, left: 8);
                p[Bone.LegR].Angles = Swung(forward: 26 * hit, right: 8);
                break;
            default: // a leap behind the shield
                p[Bone.Root].Offset = new(0, 0.30f * Peak(progress, 0.30f, 0.44f, 0.54f) - 0.04f * windUp, 0.36f * hit - 0.08f * windUp);
                p[Bone.Body].Angles = Turned(forward: 12 * windUp + 10 * hit, left: -40 * windUp + 24 * hit);
                p[Bone.Body].Scale = new(1 + 0.08f * thud, 1 - 0.10f * thud, 1 + 0.08f * thud);
                p[Bone.Head].Angles = Turned(back: 26, left: 30 * windUp - 20 * hit);
                p[Bone.ArmL].Angles = Turned(forward: -50 - 42 * hit, left: -20 - 14 * hit, leanRight: 4);
                p[Bone.HandL].Angles = Swung(back: 8 + 44 * hit);
                p[Bone.ArmR].Angles = Swung(back: 36 * hit - 20 * windUp, right: 30 * hit);
                p[Bone.LegL].Angles = Swung(forward: 46 * hit, left: 8);
                p[Bone.LegR].Angles = Swung(back: 44 * hit, right: 8);
                break;
        }
        return p;
    }

    /// <summary>Plants the shield and roars behind it, to attract all enemies nearby.</summary>
    protected override Pose Cast(Pose p, float progress)
    {
        float windUp = Peak(progress, from: 0, top: 0.26f, to: 0.40f), hold = Plateau(progress, from: 0.30f, full: 0.42f, fall: 0.82f, to: 1),
            shake = Sin(progress * 9) * hold;
        p[Bone.Root].Offset = Up(0.24f * Peak(progress, from: 0.10f, top: 0.28f, to: 0.40f));
        p[Bone.Body].Angles = Turned(forward: -10 * windUp + 6 * hold, left: 8, leanRight: 2 * shake);
        p[Bone.Body].Scale = new(1 + 0.12f * hold, 1 + 0.08f * windUp - 0.04f * hold, 1 + 0.12f * hold);
        p[Bone.Head].Angles = Turned(forward: -14 - 18 * hold, right: 6, leanRight: 3 * shake);
        p[Bone.ArmL].Angles = Turned(forward: -46 - 70 * windUp - 22 * hold, right: 12, leanRight: 6 - 10 * hold);
        p[Bone.HandL].Angles = Swung(back: 8 + 30 * hold);
        p[Bone.ArmR].Angles = Swung(back: -60 * windUp - 120 * hold, right: 24 * hold);
        p[Bone.Tool].Angles = Turned(back: 50 * hold, left: -34 + 34 * hold);
        p[Bone.LegL].Angles = Swung(forward: 24 * windUp, left: 9 + 10 * hold);
        p[Bone.LegR].Angles = Swung(forward: 24 * windUp, left: -9 - 10 * hold);
        p[Bone.Cape].Angles = Turned(forward: 8 + 34 * hold + 4 * shake);
        return p;
    }
}
