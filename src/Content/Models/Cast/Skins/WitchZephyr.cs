namespace Content;

/// <summary>Zephyr on pumpkin night: a witch with a wide bent hat, a ragged skirt, and long loose hair.</summary>
public static class WitchZephyrRecipe
{
    private const string Skin = "#E0A277";

    private static readonly Paint Violet = Paint.Fade(top: "#6A4FB8", bottom: "#3A2A78"), DarkViolet = Paint.Fade(top: "#4A3A8E", bottom: "#2A1F5C"),
        Orange = Paint.Fade(top: "#FFA53A", bottom: "#E0662A"), Silver = Paint.Metal("#DDEBFA");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#C6F2E6", boots: "#3A2A78", cuffs: Orange)
            .Arms(sleeve: Violet, glove: Skin, cuff: Orange)
            .CopyParts(ZephyrRecipe.Build(detail), Bone.Tool, Bone.HandL); // the fans

        Dress(s.On(Bone.Body));
        s.Cape(DarkViolet, length: 0.58f, spread: 0.44f, cut: 0.12f);

        s.Face(Skin, iris: "#2FC7A0", brow: "#1B4A5C", tilt: -8);
        Fringe(s);
        LongHair(s);

        // The hat is built upright, then tilted back, so that its brim rises in front and the eyes stay free.
        var hat = new Sculpt(detail);
        BrimAndPoint(hat);
        HatBand(hat);
        return s.AddCopy(hat, position: Body.Head.Up(0.35f).Back(0.12f), Compass.RotationMatrix(Turned(back: 20, leanLeft: 5)), Bone.Hair, size: 0.92f);
    }

    /// <summary>A tight bodice, a skirt with a ragged hem, an orange belt, and an orange collar with a silver brooch.</summary>
    private static void Dress(Sculpt s) => s
        .Use(Violet).Lathe([(radius: 0.12f, height: 0.80f), (0.22f, 0.66f), (0.19f, 0.52f), (0.24f, 0.44f)])
        .Use(DarkViolet).Cloth((around, down) =>
        {
            var (sin, cos) = MathF.SinCos(around * MathF.PI); // once around the body
            var radius = 0.18f + 0.26f * MathF.Pow(down, 0.8f);
            var rags = 0.07f * MathF.Abs(MathF.Sin(around * 15.7f)) * down * down; // ten of them, on 5 * pi to each side
            return new(sin * radius, 0.52f - 0.36f * down + rags, cos * radius);
        }, halfThickness: 0.02f, columns: 20, rows: 5)
        .Use(Orange).Lathe([(radius: 0.19f, height: 0.49f), (0.225f, 0.50f), (0.225f, 0.55f), (0.18f, 0.56f)], steps: 1)
        .Lathe([(radius: 0.14f, height: 0.72f), (0.27f, 0.73f), (0.25f, 0.80f), (0.18f, 0.85f)])
        .Use(Silver).Ball(Up(0.74f).Ahead(0.27f), width: 0.11f, height: 0.11f, depth: 0.06f, steps: 4);

    private static void Fringe(Sculpt s) => s.Hair(Paint.Fade(top: "#1F5A6C", bottom: "#123848")).Use(Paint.Grow(root: "#17475A", tip: "#3A97A0"))
        .Strand(from: Toward(left: 16, up: 56), to: Toward(right: 30, up: 14), width: 0.28f, flick: 0.08f)
        .Strand(from: Toward(left: 24, up: 54), to: Toward(left: 20, up: 12), width: 0.24f, flick: 0.08f)
        .Strand(from: Toward(left: 36, up: 50), to: Toward(left: 54), width: 0.24f, flick: 0.08f)
        .Strand(from: Toward(right: 30, up: 50), to: Toward(right: 58), width: 0.24f, flick: 0.08f);

    /// <summary>A long tress beside each shoulder, and five wide strands down the back.</summary>
    private static void LongHair(Sculpt s) => s.Use(Paint.Grow(root: "#17475A", tip: "#4FB8A8"))
        .BothSides(() => s.Tube([
            (Left(0.41f).Up(1.18f).Ahead(0.06f), radius: 0.08f), // above the ear
            (Left(0.50f).Up(0.94f).Ahead(0.02f), 0.12f),
            (Left(0.48f).Up(0.66f).Back(0.06f), 0.10f),
            (Left(0.56f).Up(0.44f).Back(0.10f), 0.006f), // at the hips
        ], steps: 3)
            .Strand(from: Toward(left: 110, up: 20), to: Toward(left: 112, down: 50), width: 0.34f, flick: 0.16f)
            .Strand(from: Toward(left: 142, up: 20), to: Toward(left: 145, down: 56), width: 0.34f, flick: 0.20f))
        .Strand(from: Toward(left: 180, up: 20), to: Toward(left: 180, down: 58), width: 0.36f, flick: 0.24f);

    /// <summary>A wide brim, and a point that bends to the left and back.</summary>
    private static void BrimAndPoint(Sculpt hat) => hat
        .Use(DarkViolet)
        .Lathe([(radius: 0.25f, height: -0.02f), (0.50f, -0.04f), (0.74f, 0.02f), (0.70f, 0.06f), (0.42f, 0.06f), (0.20f, 0.06f)], sides: 18)
        .Use(Violet).Tube([
            (Down(0.04f), radius: 0.42f),
            (Up(0.30f).Back(0.02f), 0.31f),
            (Left(0.03f).Up(0.62f).Back(0.10f), 0.19f),
            (Left(0.22f).Up(0.86f).Back(0.24f), 0.11f), // highest point
            (Left(0.46f).Up(0.80f).Back(0.34f), 0.01f),
        ], sides: 12, steps: 3);

    /// <summary>An orange band with a silver buckle, and a glowing drop at the end of the point.</summary>
    private static void HatBand(Sculpt hat) => hat
        .Use(Orange).Lathe([(radius: 0.36f, height: 0.05f), (0.43f, 0.055f), (0.395f, 0.16f), (0.33f, 0.17f)], steps: 1)
        .Use(Silver).Ball(Up(0.11f).Ahead(0.41f), width: 0.20f, height: 0.17f, depth: 0.07f, box: 0.6f)
        .Use(Paint.Light("#7CF0CF", glow: 0.7f)).Ball(Left(0.48f).Up(0.74f).Back(0.35f), width: 0.12f, height: 0.17f, depth: 0.12f, steps: 3);
}
