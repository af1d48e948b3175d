namespace Content;

/// <summary>Gale at the spring festival, in the mouth of a dancing lion. Its body is a cape of scales, and lanterns hang from the bow.</summary>
public static class LionGaleRecipe
{
    private const string Skin = "#F6C9A0";

    private static readonly Paint Jade = Paint.Fade(top: "#5FE3B4", bottom: "#1F9A84"), White = Paint.Fade(top: "#FFFFFF", bottom: "#E2F3E9"),
        Red = Paint.Fade(top: "#F0453A", bottom: "#B0243A"), Gold = Paint.Metal("#FFC64B");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Red, boots: Red, cuffs: White)
            .Arms(sleeve: Jade, glove: Skin, cuff: White)
            .CopyParts(GaleRecipe.Build(detail), Bone.HandL); // the bow

        Robe(s.On(Bone.Body));
        ScalyCape(s);
        LionTail(s);

        s.Face(Skin, iris: "#2FAF98", brow: "#6B3A2C", tilt: -2);
        Hair(s);
        LionMouth(s);
        WoolFringe(s);
        s.ForEachSide(side =>
        {
            RollingEye(s, side);
            BrowAndEar(s, side);
        });
        MirrorAndHorn(s);
        Mane(s);

        s.On(Bone.HandL);
        Lantern(s, Body.GripL.Left(0.03f).Ahead(0.74f));
        Lantern(s, Body.GripL.Left(0.03f).Back(0.74f));
        return s;
    }

    /// <summary>A red robe with a hem of white wool and a golden belt.</summary>
    private static void Robe(Sculpt s) => s
        .Use(Red).Lathe([(radius: 0.12f, height: 0.80f), (0.23f, 0.68f), (0.22f, 0.50f), (0.30f, 0.34f), (0.25f, 0.33f)])
        .Use(White).Lathe([(radius: 0.25f, height: 0.29f), (0.325f, 0.28f), (0.33f, 0.35f), (0.25f, 0.37f)])
        .Use(Gold).Lathe([(radius: 0.20f, height: 0.46f), (0.25f, 0.47f), (0.245f, 0.53f), (0.20f, 0.54f)], steps: 1);

    /// <summary>The body of the lion: four rows of scales in four colours. Each row hangs over the one below.</summary>
    private static void ScalyCape(Sculpt s)
    {
        s.On(Bone.Cape, Bend.Down(from: 0.75f, length: 0.5f));
        Scales(row: 3, White);
        Scales(row: 2, Red);
        Scales(row: 1, Jade);
        Scales(row: 0, Paint.Fade(top: "#FFD05A", bottom: "#E8922E")); // at the neck

        void Scales(int row, Paint paint) => s.Use(paint).Cloth((across, down) =>
        {
            var drop = 0.10f + 0.16f * row + down * 0.20f; // distance below the neck
            var halfWidth = 0.25f + 0.26f * drop;
            var scales = 0.045f * MathF.Abs(MathF.Cos(across * MathF.PI * 2)) * down; // length of the scales at the lower edge
            var bulge = 0.06f * (1 - across * across);
            var underneath = 0.02f * row; // each row lies under the one above it
            return new(across * halfWidth, 0.82f - drop - scales, -0.16f - 0.38f * drop - bulge + underneath);
        }, halfThickness: 0.028f, columns: 12, rows: 3);
    }

    /// <summary>A tail that curves up and ends in a white tassel.</summary>
    private static void LionTail(Sculpt s) => s.On(Bone.Tail, Bend.Back(from: 0.45f, length: 0.2f))
        .Use(Jade).Tube([
            (Up(0.42f).Back(0.30f), radius: 0.05f),
            (Left(0.04f).Up(0.46f).Back(0.56f), 0.055f),
            (Up(0.66f).Back(0.70f), 0.05f),
        ], steps: 2)
        .Use(White).Ball(Up(0.74f).Back(0.71f), width: 0.24f, height: 0.26f, depth: 0.24f);

    /// <summary>Four brown locks under the edge of the mouth.</summary>
    private static void Hair(Sculpt s) => s.Use(Paint.Grow(root: "#8A4A36", tip: "#B86E48"))
        .Strand(from: Toward(right: 20, up: 44), to: Toward(left: 22, up: 14), width: 0.24f)
        .Strand(from: Toward(left: 15, up: 44), to: Toward(right: 20, up: 12), width: 0.24f, flick: 0.12f)
        .Strand(from: Toward(left: 35, up: 42), to: Toward(left: 56, down: 8), width: 0.22f)
        .Strand(from: Toward(right: 35, up: 42), to: Toward(right: 56, down: 8), width: 0.22f);

    /// <summary>The head of the lion is a jade ball around that of Gale. Its red lip frames the face.</summary>
    private static void LionMouth(Sculpt s)
    {
        var mouth = Up(1.14f).Ahead(0.10f); // its middle
        s.Use(Jade).Ball(Up(1.24f).Back(0.10f), width: 1.12f, height: 0.96f, depth: 0.92f, steps: 7);
        s.Use(Red).Tube([
            (mouth.Right(0.43f).Down(0.24f), radius: 0.06f), // right cheek
            (mouth.Right(0.53f).Ahead(0.03f), 0.065f),
            (mouth.Right(0.40f).Up(0.28f).Ahead(0.12f), 0.075f),
            (mouth.Up(0.37f).Ahead(0.20f), 0.08f), // above the forehead
            (mouth.Left(0.40f).Up(0.28f).Ahead(0.12f), 0.075f),
            (mouth.Left(0.53f).Ahead(0.03f), 0.065f),
            (mouth.Left(0.43f).Down(0.24f), 0.06f), // left cheek
        ], steps: 2);
    }

    /// <summary>Seven balls of white wool in an arc behind the lip.</summary>
    private static void WoolFringe(Sculpt s)
    {
        s.Use(White);
        for (var i = -3; i <= 3; i++)
        {
            var direction = Compass.ClockDirection(i * 33);
            var bentBack = 0.10f * direction.X * direction.X; // the arc bends back at both sides of the head
            s.Ball(Left(direction.X * 0.60f).Up(1.14f + direction.Y * 0.46f).Ahead(0.14f - bentBack), width: 0.25f, height: 0.23f, depth: 0.24f, steps: 3);
        }
    }

    /// <summary>A large white eye in a golden socket, with a pupil that looks a little inwards, and a highlight on its right.</summary>
    private static void RollingEye(Sculpt s, float side)
    {
        Oval eye = new(Left(side * 0.26f).Up(1.70f).Ahead(0.12f), width: 0.31f, height: 0.31f, depth: 0.26f);
        s.Use(Gold).Ball(eye.Scaled(1.18f) with { Centre = eye.Down(0.01f).Back(0.03f) }, steps: 3)
            .Use("#FFFFFF").Ball(eye, steps: 4)
            .Use("#2A1636", outline: 0).Spot(eye, Toward(right: side * 6, up: 8), width: 0.15f, height: 0.17f, thickness: 0.06f)
            .Use(Paint.Light("#FFFFFF"), outline: 0)
            .Spot(eye, Toward(right: side * 6 + 10, up: 18), width: 0.052f, height: 0.06f, thickness: 0.04f, lift: 0.02f, steps: 2);
    }

    /// <summary>A red brow above the eye, and a pointed jade ear that hangs to the side.</summary>
    private static void BrowAndEar(Sculpt s, float side) => s
        .Use(Red).Tube([
            (Left(side * 0.14f).Up(1.86f).Ahead(0.10f), radius: 0.035f),
            (Left(side * 0.30f).Up(1.92f).Ahead(0.09f), 0.05f),
            (Left(side * 0.48f).Up(1.82f).Ahead(0.04f), 0.008f),
        ], steps: 2)
        .Use(Jade).Plate([new(-0.11f, 0), new(-0.12f, 0.14f), new(0, 0.30f), new(0.12f, 0.14f), new(0.11f, 0)], halfThickness: 0.05f,
            Left(side * 0.50f).Up(1.46f).Back(0.14f), Turned(back: 10, left: side * 10, leanLeft: side * 62));

    /// <summary>A round mirror between the eyes, and behind it a golden horn that grows out of a red ring.</summary>
    private static void MirrorAndHorn(Sculpt s)
    {
        s.Use(Gold).Ball(Up(1.61f).Ahead(0.33f), width: 0.20f, height: 0.20f, depth: 0.08f, Turned(back: 30))
            .Use(Paint.Light("#DFFFF2", glow: 0.6f)).Ball(Up(1.625f).Ahead(0.355f), width: 0.13f, height: 0.13f, depth: 0.06f, Turned(back: 30), steps: 3);
        s.On(Bone.Hair)
            .Use(Gold).Tube([(Up(1.68f).Back(0.02f), radius: 0.10f), (Up(1.90f).Back(0.06f), 0.075f), (Up(2.06f).Back(0.18f), 0.010f)], steps: 2)
            .Use(Red).Ball(Up(1.72f).Back(0.02f), width: 0.26f, height: 0.10f, depth: 0.26f);
    }

    /// <summary>Red, white and golden tufts down the back of the head.</summary>
    private static void Mane(Sculpt s)
    {
        Paint red = Paint.Grow(root: "#9A1F34", tip: "#FF6A4A"), white = Paint.Grow(root: "#BFE6D6", tip: "#FFFFFF"),
            gold = Paint.Grow(root: "#D98A2A", tip: "#FFE07A");
        Tuft(red, Toward(left: 180, up: 54));
        s.BothSides(() => Tuft(white, Toward(left: 150, up: 34)));
        Tuft(red, Toward(left: 180, up: 14));
        s.BothSides(() => Tuft(gold, Toward(left: 122, up: 14)));
        s.BothSides(() => Tuft(white, Toward(left: 152, down: 8)));

        void Tuft(Paint paint, Bearing middle) => s.Use(paint).Strand(from: middle with { Pitch = middle.Pitch + 24 },
            to: middle with { Pitch = middle.Pitch - 24 }, width: 0.34f, flick: 0.16f, lift: 1.12f);
    }

    /// <summary>A red lantern with a golden lid and a tassel. It hangs from this end of the bow.</summary>
    private static void Lantern(Sculpt s, Vector3 bowEnd) => s
        .Use(Red).Ball(bowEnd.Down(0.14f), width: 0.20f, height: 0.20f, depth: 0.20f)
        .Use(Gold).Ball(bowEnd.Down(0.03f), width: 0.10f, height: 0.06f, depth: 0.10f)
        .Tube([(bowEnd.Down(0.22f), radius: 0.04f), (bowEnd.Down(0.36f), 0.02f)], sides: 6);
}
