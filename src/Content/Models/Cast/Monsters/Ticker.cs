using static Content.MonsterParts;

namespace Content;

/// <summary>Ticker, the archer of the clockwork ruin: a round toy on three iron legs, with a crossbow on its head and a key in its back.</summary>
public static class TickerRecipe
{
    private const Bone HindLeg = Bone.Tail, ArrowArm = Bone.ArmR;

    /// <summary>Middle of the head, which is also the body.</summary>
    private static readonly Vector3 Head = Up(0.50f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Pivot(Bone.ArmL, Up(0.83f)); // turns the crossbow, which is on the hand
        s.On(Bone.Body, pivot: Up(0.34f));
        Case(s);
        s.BothSides(() => Eye(s));

        Leg(s.On(Bone.LegL, pivot: Left(0.18f).Up(0.40f).Ahead(0.08f)), yaw: 48);
        Leg(s.On(Bone.LegR, pivot: Right(0.18f).Up(0.40f).Ahead(0.08f)), yaw: -48);
        Leg(s.On(HindLeg, pivot: Up(0.40f).Back(0.18f)), yaw: 180);

        Crossbow(s.On(Bone.HandL, pivot: Up(0.83f).Ahead(0.14f)));
        BowString(s.On(Bone.HandL, p => 1 - MathF.Abs(p.X) / 0.52f)); // its middle follows the next bone, the arrow
        Arrow(s.On(ArrowArm, pivot: Up(0.83f)));
        return s.Key(Up(0.52f).Back(0.24f));
    }

    /// <summary>A violet tin with a brass band.</summary>
    private static void Case(Sculpt s) => s
        .Use(Paint.Fade(top: "#A868B4", bottom: "#54306E", shine: 0.7f))
        .Ball(Head, width: 0.58f, height: 0.44f, depth: 0.52f, box: 0.25f, taper: 0.08f, steps: 6)
        .Use(Brass).Lathe([(radius: 0.27f, height: -0.035f), (0.315f, -0.03f), (0.315f, 0.03f), (0.27f, 0.035f)], Head.Down(0.13f), size: new(1, 1, 0.9f));

    /// <summary>A glowing lens with a pupil, in a brass ring and below a red brow. It faces up a little.</summary>
    private static void Eye(Sculpt s)
    {
        Vector3 eye = Head.Left(0.125f).Up(0.015f).Ahead(0.245f), rotation = Turned(back: 24, left: 8);
        s.Use(Brass).Lathe([(radius: 0.03f, height: -0.04f), (0.105f, -0.04f), (0.115f, 0.04f), (0.08f, 0.045f)], eye, Turned(forward: 66, left: 8), sides: 12);
        s.Use(EyeGlow, outline: 0).Ball(eye.Left(0.005f).Up(0.015f).Ahead(0.03f), width: 0.164f, height: 0.164f, depth: 0.06f, rotation);
        s.Use(Dark, outline: 0).Ball(eye.Right(0.008f).Up(0.022f).Ahead(0.058f), width: 0.052f, height: 0.08f, depth: 0.028f, rotation);
        s.Use(Lacquer).Ball(eye.Left(0.01f).Up(0.085f).Ahead(0.035f), width: 0.23f, height: 0.072f, depth: 0.12f, Turned(back: 24, left: 8, leanRight: 24));
    }

    /// <summary>An iron leg with brass knee and foot.</summary>
    /// <param name="yaw">Degrees to the left in which the leg stands off the body: 0 is ahead, 180 behind.</param>
    private static void Leg(Sculpt s, float yaw)
    {
        s.Use(Iron).Tube([
            (Compass.PointAt(yaw, radius: 0.18f, height: 0.40f), radius: 0.055f),
            (Compass.PointAt(yaw, radius: 0.36f, height: 0.40f), 0.055f), // knee
            (Compass.PointAt(yaw, radius: 0.46f, height: 0.06f), 0.05f),
        ], steps: 2);
        s.Use(Brass)
            .Ball(Compass.PointAt(yaw, radius: 0.36f, height: 0.39f), radius: 0.075f, steps: 3)
            .Ball(Compass.PointAt(yaw, radius: 0.47f, height: 0.04f), width: 0.16f, height: 0.08f, depth: 0.16f);
    }

    /// <summary>An iron stock that points ahead, and a brass bow with red knobs at its ends.</summary>
    private static void Crossbow(Sculpt s)
    {
        s.Use(Iron).Tube([(Up(0.80f).Back(0.20f), radius: 0.075f), (Up(0.80f).Ahead(0.20f), 0.065f)]);
        s.BothSides(() => s
            .Use(Brass).Tube([
                (Up(0.83f).Ahead(0.16f), radius: 0.06f),
                (Left(0.22f).Up(0.85f).Ahead(0.21f), 0.055f),
                (Left(0.44f).Up(0.85f).Ahead(0.12f), 0.045f),
                (Left(0.60f).Up(0.85f).Back(0.04f), 0.03f),
            ])
            .Use(Lacquer).Ball(Left(0.60f).Up(0.85f).Back(0.03f), radius: 0.065f));
    }

    private static void BowString(Sculpt s) => s.Use("#FFF3DC", outline: 0).Tube([
        (Right(0.57f).Up(0.86f).Back(0.02f), radius: 0.014f),
        (Up(0.87f).Back(0.06f), 0.014f),
        (Left(0.57f).Up(0.86f).Back(0.02f), 0.014f),
    ], steps: 1);

    private static void Arrow(Sculpt s) => s
        .Use("#7A3B32").Tube([(Up(0.89f).Back(0.10f), radius: 0.026f), (Up(0.89f).Ahead(0.26f), 0.026f)])
        .ArrowHead(Up(0.89f).Ahead(0.24f), radius: 0.085f, length: 0.22f);
}
