using static Content.MonsterParts;

namespace Content;

/// <summary>
/// Tock, the giant of the clockwork ruin: an alarm clock with boxing gloves. The dial is its face, and the hands are its moustache. It is 3 units high.
/// </summary>
public static class TockRecipe
{
    private const Bone BellHammer = Bone.Hair, WindingKey = Bone.Cape;

    private static readonly Paint Lacquer = Paint.Fade(top: "#F0455C", bottom: "#8A1C4C", shine: 0.5f), Brass = Paint.Metal("#FFC04A"),
        Iron = Paint.Metal("#5E3E66", shine: 0.8f), Copper = Paint.Fade(top: "#FF9A62", bottom: "#A83A3E", shine: 0.7f);

    /// <summary>The middle of the clock's case.</summary>
    private static readonly Vector3 Clock = Up(1.55f);

    /// <summary>Where the dial faces: ahead, and a little up to the camera. And the direction from its middle to its twelve o'clock.</summary>
    private static readonly Vector3 Front = Vector3.Normalize(new(0, 0.30f, 1)), TowardTwelve = Vector3.Normalize(Vector3.Cross(Front, Vector3.UnitX));

    /// <summary>Degrees by which the dial leans back.</summary>
    private const float DialLean = 17;

    /// <summary>Rotation of flat parts that lie on the dial.</summary>
    private static readonly Vector3 DialTilt = Turned(back: DialLean);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Pivot(Bone.Head, Up(2.45f));
        s.On(Bone.Body, pivot: Up(0.60f));
        CaseAndDial(s);
        HourMarks(s);
        s.BothSides(() => Eye(s));
        s.Use(Iron).BothSides(() => s.Ball(OnDial(left: 0.30f, up: 0.39f, lift: 0.05f), width: 0.50f, height: 0.13f, depth: 0.18f,
            Turned(back: DialLean, leanRight: 20))); // the brows
        NoseAndMoustache(s);
        Mouth(s);

        s.BothSides(() => Bell(s));
        Hammer(s.On(BellHammer, pivot: Up(2.42f)));
        KeyOnBack(s);

        s.ForEachSide(side =>
        {
            Arm(s, side);
            BoxingGlove(s, side);
            Leg(s, side);
        });
        return s;
    }

    /// <summary>Finds a point on the dial: this far from its middle to the left, towards twelve o'clock, and out of its slightly domed surface.</summary>
    private static Vector3 OnDial(float left, float up, float lift = 0)
    {
        var surface = 0.335f - 0.05f * (left * left + up * up); // its distance in front of the middle of the case
        return Clock + Vector3.UnitX * left + TowardTwelve * up + Front * (surface + lift);
    }

    /// <summary>A red drum with two brass rings, and a cream dial in front.</summary>
    private static void CaseAndDial(Sculpt s)
    {
        var tilt = Compass.RotationTo(Front);
        s.Use(Lacquer)
            .Lathe([(radius: 0, height: -0.52f), (0.62f, -0.50f), (0.92f, -0.32f), (1.00f, 0), (0.98f, 0.26f), (0.80f, 0.30f)], Clock, tilt, sides: 28)
            .Use(Brass).Ring(Clock + Front * 0.27f, radius: 0.92f, tubeRadius: 0.115f, Front, sides: 28)
            .Ring(Clock - Front * 0.12f, radius: 0.985f, tubeRadius: 0.05f, Front, sides: 28, heightScale: 1.6f)
            .Use(Paint.Fade(top: "#FFF8E6", bottom: "#F6D2A8"))
            .Lathe([(radius: 0, height: 0.34f), (0.5f, 0.325f), (0.88f, 0.28f), (0.88f, 0.20f)], Clock, tilt, sides: 28);
    }

    /// <summary>Twelve marks around the dial. Every third one is larger.</summary>
    private static void HourMarks(Sculpt s)
    {
        s.Use(Iron, outline: 0);
        for (var i = 0; i < 12; i++)
        {
            var hour = Compass.ClockDirection(i * 30) * 0.73f;
            var (width, height) = i % 3 == 0 ? (0.09f, 0.17f) : (0.06f, 0.09f);
            s.Ball(OnDial(hour.X, hour.Y), width, height, depth: 0.06f, Turned(back: DialLean, leanLeft: i * 30), steps: 3);
        }
    }

    /// <summary>A yellow eye with a narrow pupil, in a dark socket.</summary>
    private static void Eye(Sculpt s) => s
        .Use(Dark, outline: 0).Ball(OnDial(left: 0.29f, up: 0.20f), width: 0.41f, height: 0.43f, depth: 0.10f, DialTilt)
        .Use(EyeGlow, outline: 0).Ball(OnDial(left: 0.29f, up: 0.19f, lift: 0.03f), width: 0.33f, height: 0.344f, depth: 0.09f, DialTilt)
        .Use(Dark, outline: 0).Ball(OnDial(left: 0.265f, up: 0.18f, lift: 0.06f), width: 0.10f, height: 0.21f, depth: 0.06f, DialTilt);

    /// <summary>A copper nose. The hands of the clock meet under it and curl up like a moustache.</summary>
    private static void NoseAndMoustache(Sculpt s) => s
        .Use(Copper).Ball(OnDial(left: 0, up: -0.08f, lift: 0.09f), width: 0.27f, height: 0.24f, depth: 0.28f, DialTilt)
        .Use(Iron).BothSides(() => s.Tube([
            (OnDial(left: 0.03f, up: -0.21f, lift: 0.08f), radius: 0.05f),
            (OnDial(left: 0.24f, up: -0.25f, lift: 0.10f), 0.095f),
            (OnDial(left: 0.44f, up: -0.20f, lift: 0.09f), 0.07f),
            (OnDial(left: 0.56f, up: -0.05f, lift: 0.08f), 0.01f),
        ], thickness: 0.7f, up: Front));

    /// <summary>A small dark mouth with two upper teeth.</summary>
    private static void Mouth(Sculpt s) => s
        .Use(Dark, outline: 0).Ball(OnDial(left: 0, up: -0.42f), width: 0.38f, height: 0.15f, depth: 0.06f, DialTilt, steps: 4)
        .Use("#FFFFFF", outline: 0)
        .BothSides(() => s.Ball(OnDial(left: 0.075f, up: -0.385f, lift: 0.02f), width: 0.11f, height: 0.09f, depth: 0.04f, DialTilt, box: 0.4f));

    /// <summary>A brass bell on an iron stem, with a red knob on top. It leans outwards.</summary>
    private static void Bell(Sculpt s)
    {
        Vector3 bell = Left(0.56f).Up(2.42f).Back(0.12f), top = Left(0.42f).Up(1).Back(0.12f);
        s.Use(Iron).Tube([(Left(0.44f).Up(2.25f).Back(0.10f), radius: 0.09f), (bell, 0.07f)])
            .Use(Brass).Lathe([(radius: 0, height: 0.36f), (0.20f, 0.33f), (0.37f, 0.16f), (0.42f, -0.02f), (0.34f, -0.02f), (0.1f, 0.1f)], bell,
                Compass.RotationTo(top), sides: 20)
            .Use(Lacquer).Ball(bell + Vector3.Normalize(top) * 0.38f, radius: 0.085f);
    }

    /// <summary>The hammer between the two bells, which swings and rings them.</summary>
    private static void Hammer(Sculpt s) => s
        .Use(Iron).Tube([(Up(2.38f).Back(0.10f), radius: 0.05f), (Up(2.92f).Back(0.12f), 0.045f)])
        .Use(Copper).Ball(Up(2.98f).Back(0.12f), width: 0.40f, height: 0.23f, depth: 0.23f, box: 0.4f);

    /// <summary>The key that winds up the clock: a shaft, and two rings to hold it. A copper gear surrounds it on the case.</summary>
    private static void KeyOnBack(Sculpt s)
    {
        var key = Up(1.50f).Back(0.52f);
        s.On(WindingKey, pivot: key)
            .Use(Brass).Tube([(key, radius: 0.09f), (key.Back(0.46f), 0.08f)])
            .BothSides(() => s.Ring(key.Left(0.30f).Back(0.52f), radius: 0.24f, tubeRadius: 0.085f, direction: Ahead(1), sides: 14));
        s.On(Bone.Body).Use(Copper).Plate(Parts.Gear(teeth: 9, radius: 0.46f, innerRadius: 0.36f), halfThickness: 0.06f, Up(1.50f).Back(0.56f));
    }

    /// <summary>A copper shoulder with a brass gear on its outer side, and an iron arm that bends at the elbow.</summary>
    private static void Arm(Sculpt s, float side)
    {
        var arm = side > 0 ? Bone.ArmL : Bone.ArmR;
        s.On(arm, pivot: Left(side * 0.98f).Up(1.72f))
            .Use(Copper).Ball(Left(side * 1.10f).Up(1.74f), width: 0.60f, height: 0.56f, depth: 0.60f, steps: 6)
            .Use(Brass).Add(Solid.Plate(Parts.Gear(teeth: 8, radius: 0.30f, innerRadius: 0.22f), halfThickness: 0.07f), Left(side * 1.38f).Up(1.76f),
                size: Vector3.One, Turned(left: 90));
        s.On(arm, Bend.Down(from: 1.32f, length: 0.3f)).Use(Iron).Tube([
            (Left(side * 1.18f).Up(1.62f), radius: 0.13f),
            (Left(side * 1.36f).Up(1.20f).Ahead(0.06f), 0.125f),
            (Left(side * 1.38f).Up(0.92f).Ahead(0.16f), 0.13f),
        ]);
    }

    /// <summary>A red boxing glove with its thumb, and two brass rings around the wrist.</summary>
    private static void BoxingGlove(Sculpt s, float side) => s
        .On(side > 0 ? Bone.HandL : Bone.HandR, pivot: Left(side * 1.34f).Up(1.10f).Ahead(0.08f))
        .Use(Brass).Ring(Left(side * 1.38f).Up(1.02f).Ahead(0.12f), radius: 0.17f, tubeRadius: 0.08f, direction: Up(1).Back(0.25f), sides: 14)
        .Use(Lacquer)
        .Ball(Left(side * 1.40f).Up(0.66f).Ahead(0.24f), width: 0.74f, height: 0.72f, depth: 0.80f, Turned(leanRight: side * 6), box: 0.28f, steps: 7)
        .Ball(Left(side * 1.12f).Up(0.74f).Ahead(0.40f), width: 0.29f, height: 0.36f, depth: 0.34f, Turned(leanRight: side * 24), steps: 4)
        .Use(Brass).Ring(Left(side * 1.39f).Up(0.92f).Ahead(0.15f), radius: 0.27f, tubeRadius: 0.06f, direction: Up(1).Back(0.25f));

    /// <summary>A short iron leg with a brass ring, and a large red shoe.</summary>
    private static void Leg(Sculpt s, float side) => s
        .On(side > 0 ? Bone.LegL : Bone.LegR, pivot: Left(side * 0.42f).Up(0.62f))
        .Use(Iron).Tube([(Left(side * 0.42f).Up(0.70f), radius: 0.15f), (Left(side * 0.46f).Up(0.26f).Ahead(0.02f), 0.15f)], steps: 2)
        .Use(Brass).Ring(Left(side * 0.44f).Up(0.46f).Ahead(0.01f), radius: 0.15f, tubeRadius: 0.06f, sides: 12)
        .Use(Lacquer)
        .Ball(Left(side * 0.48f).Up(0.17f).Ahead(0.12f), width: 0.60f, height: 0.36f, depth: 0.84f, Turned(left: side * 8), box: 0.35f, steps: 6);
}
