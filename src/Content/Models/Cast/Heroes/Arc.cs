namespace Content;

/// <summary>Arc, a calm monk: he sits on a small storm cloud, and a ring of seven drums floats behind his back.</summary>
public static class ArcRecipe
{
    private const string Skin = "#D79B6B";

    private static readonly Paint Saffron = Paint.Fade(top: "#FFD24A", bottom: "#F08A24"), White = Paint.Fade(top: "#FFFDF0", bottom: "#D9CDEB"),
        Gold = Paint.Metal("#FFC64B"), DarkWood = Paint.Metal("#7A3B32"), Lightning = Paint.Light("#FFE94A", glow: 0.85f);

    /// <summary>Middle of the ring of drums.</summary>
    private static readonly Vector3 Hub = Up(1.14f).Back(0.46f);

    /// <summary>The ring leans back, so that the camera above sees the skins of the drums.</summary>
    private static readonly Matrix4x4 RingTilt = Compass.RotationMatrix(Turned(back: 16));

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots().Arms(sleeve: White, glove: Skin, cuff: Gold);

        s.BothSides(() => CrossedLeg(s.On(Bone.LegL)));
        s.On(Bone.Body);
        Robe(s);
        Sash(s);
        Beads(s);

        s.Face(Skin, iris: "#F5B93A", brow: "#5B3444", tilt: -8);
        Stubble(s);
        s.BothSides(() => LongEarlobe(s));
        PaintedBolts(s);

        DrumRing(s.On(Drummer.DrumRing, pivot: Hub), detail);
        StormCloud(s.On(Drummer.Cloud, pivot: Up(0.15f)));

        Drumstick(s.On(Bone.HandL), Body.GripL);
        Drumstick(s.On(Bone.Tool), Body.GripR);
        return s;
    }

    /// <summary>The knee points outwards, and the bare foot lies in front of the body.</summary>
    private static void CrossedLeg(Sculpt s) => s
        .Use(Saffron).Tube([
            (Left(0.10f).Up(0.42f).Ahead(0.02f), radius: 0.15f),
            (Left(0.36f).Up(0.36f).Ahead(0.16f), 0.14f),
            (Left(0.14f).Up(0.33f).Ahead(0.30f), 0.10f),
        ], steps: 3)
        .Use(Skin).Ball(Left(0.10f).Up(0.30f).Ahead(0.36f), width: 0.19f, height: 0.12f, depth: 0.15f, Turned(left: 24, leanRight: 8));

    /// <summary>A white shirt, and a wide saffron robe from the chest down.</summary>
    private static void Robe(Sculpt s) => s
        .Use(White).Ball(Up(0.60f), width: 0.49f, height: 0.50f, depth: 0.40f, box: 0.2f, taper: -0.08f)
        .Use(Saffron).Lathe([(radius: 0.20f, height: 0.62f), (0.265f, 0.55f), (0.28f, 0.42f), (0.34f, 0.34f), (0.20f, 0.34f)]);

    /// <summary>A strip of cloth from the left shoulder to the right hip, in front and behind.</summary>
    private static void Sash(Sculpt s)
    {
        s.Use(Saffron);
        Half(ahead: 1);
        Half(ahead: -1);

        // "Down" goes from 0 at the shoulder to 1 at the hip, "across" from -1 to 1.
        void Half(float ahead) => s.Cloth((across, down) =>
        {
            float left = 0.27f - 0.52f * down, height = 0.80f - 0.28f * down; // of the middle of the strip
            var fromBody = 0.03f + 0.225f * MathF.Sin(down * MathF.PI); // furthest at the chest
            return new(left + across * 0.03f, height + across * 0.12f, ahead * fromBody);
        }, halfThickness: 0.03f, columns: 3, rows: 8);
    }

    /// <summary>A string of nine beads around the neck. It hangs lower in front, where the bead is larger and golden.</summary>
    private static void Beads(Sculpt s)
    {
        foreach (var bead in Compass.Spokes(count: 9))
        {
            var isFront = bead.Index == 0;
            var direction = bead.Direction;
            s.Use(isFront ? Gold : DarkWood).Ball(Left(direction.X * 0.28f).Up(0.775f - direction.Z * 0.085f).Ahead(direction.Z * 0.26f),
                radius: isFront ? 0.09f : 0.076f, steps: 3);
        }
    }

    /// <summary>The head is shaved.</summary>
    private static void Stubble(Sculpt s) => s.Use(Paint.Fade(top: "#B98478", bottom: "#9A6C70"))
        .Ball(Body.Head.Up(0.085f).Back(0.04f), width: 0.894f, height: 0.76f, depth: 0.81f, steps: 7);

    /// <summary>A long earlobe with a golden ring.</summary>
    private static void LongEarlobe(Sculpt s) => s
        .Use(Skin).Ball(Body.Head.Left(0.455f).Down(0.14f).Back(0.01f), width: 0.10f, height: 0.24f, depth: 0.12f, steps: 3)
        .Use(Gold).Ball(Body.Head.Left(0.465f).Down(0.27f), radius: 0.055f);

    /// <summary>Glowing bolts of lightning on the forehead and on the back of the head.</summary>
    private static void PaintedBolts(Sculpt s) => s.Use(Lightning, outline: 0)
        .Plate(Parts.Bolt, halfThickness: 0.035f, Up(1.445f).Ahead(0.245f), Turned(back: 48), size: 1.25f)
        .Plate(Parts.Bolt, halfThickness: 0.022f, Up(1.41f).Back(0.372f), Turned(back: 143), size: 1.15f);

    /// <summary>Seven drums, with a golden bow between each two of them.</summary>
    private static void DrumRing(Sculpt s, float detail)
    {
        var drum = Drum(detail);
        s.Use(Gold);
        for (var i = 0; i < 7; i++)
        {
            s.Tube([(OnRing(i + 0.2f), radius: 0.02f), (OnRing(i + 0.5f), 0.032f), (OnRing(i + 0.8f), 0.02f)], sides: 5, steps: 1);
            s.AddCopy(drum, OnRing(i), Compass.RotationMatrix(Turned(leanLeft: i * 360f / 7)) * RingTilt, Drummer.DrumRing, size: 1.12f);
        }

        // Drum 0 is at the top, the others follow clockwise, seen from the front. Between two numbers lies the bow.
        static Vector3 OnRing(float number) => Hub + Vector3.Transform(Compass.ClockDirection(number * 360 / 7) * 0.72f, RingTilt);
    }

    /// <summary>A violet drum with a golden edge, a pale skin and a bolt of lightning on both sides.</summary>
    private static Sculpt Drum(float detail)
    {
        var drum = new Sculpt(detail)
            .Use(Paint.Fade(top: "#5A4BB8", bottom: "#372C7C"))
            .Lathe([(radius: 0.14f, height: -0.10f), (0.185f, 0), (0.14f, 0.10f)], rotation: Turned(forward: 90), sides: 12);
        Side(rotation: Turned(forward: 90), bolt: Ahead(0.115f));
        Side(rotation: Turned(back: 90), bolt: Back(0.115f));
        return drum;

        void Side(Vector3 rotation, Vector3 bolt) => drum
            .Use(Gold).Lathe([(radius: 0.13f, height: 0.08f), (0.185f, 0.075f), (0.175f, 0.125f), (0.13f, 0.125f)], rotation: rotation, sides: 12, steps: 1)
            .Use(Paint.Light("#FFF6DC", glow: 0.35f))
            .Lathe([(radius: 0.15f, height: 0.09f), (0.10f, 0.115f), (0, 0.12f)], rotation: rotation, sides: 12, steps: 1)
            .Use(Paint.Light("#FFB52E", glow: 0.7f), outline: 0).Plate(Parts.Bolt, halfThickness: 0.02f, bolt);
    }

    /// <summary>Seven puffs, the largest in the middle. Two small bolts of lightning come out below.</summary>
    private static void StormCloud(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#B9B4EC", bottom: "#5F58A8"));
        Puff(Up(0.17f).Ahead(0.05f), radius: 0.30f);
        Puff(Left(0.33f).Up(0.17f).Ahead(0.08f), radius: 0.21f);
        Puff(Right(0.33f).Up(0.15f).Ahead(0.04f), radius: 0.22f);
        Puff(Left(0.14f).Up(0.14f).Ahead(0.30f), radius: 0.19f);
        Puff(Right(0.16f).Up(0.16f).Ahead(0.29f), radius: 0.20f);
        Puff(Left(0.12f).Up(0.16f).Back(0.26f), radius: 0.22f);
        Puff(Right(0.20f).Up(0.15f).Back(0.24f), radius: 0.20f);

        s.Use(Lightning)
            .Plate(Parts.Bolt, halfThickness: 0.03f, Left(0.22f).Up(0.02f).Ahead(0.30f), Turned(leanRight: 14), size: 1.1f)
            .Plate(Parts.Bolt, halfThickness: 0.03f, Right(0.22f).Up(0.02f).Ahead(0.30f), Turned(leanLeft: 14), size: 1.1f);

        void Puff(Vector3 position, float radius) =>
            s.Ball(position, width: 2 * radius, height: radius * 1.44f, depth: 2 * radius, steps: radius > 0.21f ? 4 : 3);
    }

    /// <summary>A stick of dark wood that points ahead, with a white head.</summary>
    private static void Drumstick(Sculpt s, Vector3 grip) => s
        .Use(DarkWood).Tube([(grip.Back(0.12f), radius: 0.028f), (grip.Ahead(0.36f), 0.028f)])
        .Use(White).Ball(grip.Ahead(0.42f), width: 0.19f, height: 0.19f, depth: 0.22f)
        .Use(Gold).Ball(grip.Ahead(0.33f), radius: 0.05f);
}
