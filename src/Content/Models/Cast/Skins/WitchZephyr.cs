namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Zephyr on pumpkin night: a witch with a bent hat and a ragged skirt; the fans stay.</summary>
    public static Sculpt WitchZephyr(float detail)
    {
        const string skin = "#E0A277";
        Paint night = Paint.Fade(top: "#6A4FB8", bottom: "#3A2A78"), dark = Paint.Fade(top: "#4A3A8E", bottom: "#2A1F5C"),
            orange = Paint.Fade(top: "#FFA53A", bottom: "#E0662A"),
            silver = Paint.Metal("#DDEBFA");
        var s = new Sculpt(detail)
            .HeroPivots()
            .Legs(trousers: "#C6F2E6", boots: "#3A2A78", cuffs: orange)
            .Arms(sleeve: night, glove: skin, cuff: orange)
            .CopyParts(HeroRecipes.Zephyr(detail), Bone.Tool, Bone.HandL);

        s.On(Bone.Body).Use(night).Lathe([(radius: 0.12f, height: 0.80f), (0.22f, 0.66f), (0.19f, 0.52f), (0.24f, 0.44f)]);
        // A ragged skirt.
        s.Use(dark).Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(u * MathF.PI);
            var radius = 0.18f + 0.26f * MathF.Pow(v, 0.8f);
            return new(sin * radius, 0.52f - 0.36f * v + 0.07f * MathF.Abs(MathF.Sin(u * 15.7f)) * v * v, cos * radius);
        }, 0.02f, 20, 5);
        s.Use(orange).Lathe([(radius: 0.19f, height: 0.49f), (0.225f, 0.50f), (0.225f, 0.55f), (0.18f, 0.56f)], steps: 1)
            .Lathe([(radius: 0.14f, height: 0.72f), (0.27f, 0.73f), (0.25f, 0.80f), (0.18f, 0.85f)]);
        s.Use(silver).Ball(Up(0.74f).Ahead(0.27f), width: 0.11f, height: 0.11f, depth: 0.06f, steps: 4);
        s.Cape(dark, length: 0.58f, spread: 0.44f, cut: 0.12f);

        s.Face(skin, iris: "#2FC7A0", brow: "#1B4A5C", tilt: -8)
            .ClosedEyes(skin)
            .Hair(Paint.Fade(top: "#1F5A6C", bottom: "#123848"))
            .Use(Paint.Grow(root: "#17475A", tip: "#3A97A0"));
        s.Strand(from: Toward(left: 16, up: 56), to: Toward(right: 30, up: 14), width: 0.28f, flick: 0.08f)
            .Strand(from: Toward(left: 24, up: 54), to: Toward(left: 20, up: 12), width: 0.24f, flick: 0.08f)
            .Strand(from: Toward(left: 36, up: 50), to: Toward(left: 54), width: 0.24f, flick: 0.08f)
            .Strand(from: Toward(right: 30, up: 50), to: Toward(right: 58), width: 0.24f, flick: 0.08f);
        s.Use(Paint.Grow(root: "#17475A", tip: "#4FB8A8")).BothSides(() => s.Tube([
            (Left(0.40f).Up(1.18f).Ahead(0.10f), radius: 0.08f),
            (Left(0.50f).Up(0.94f).Ahead(0.16f), 0.12f),
            (Left(0.46f).Up(0.64f).Ahead(0.22f), 0.10f),
            (Left(0.56f).Up(0.42f).Ahead(0.26f), 0.006f),
        ], steps: 3).Strand(from: Toward(left: 110, up: 20), to: Toward(left: 112, down: 50), width: 0.34f,
            flick: 0.16f).Strand(from: Toward(left: 142, up: 20), to: Toward(left: 145, down: 56), width: 0.34f, flick: 0.20f))
            .Strand(from: Toward(left: 180, up: 20), to: Toward(left: 180, down: 58), width: 0.36f, flick: 0.24f);

        // The hat: its brim rises in front, so that the eyes stay free.
        var hat = new Sculpt(detail)
            .Use(dark).Lathe([(radius: 0.25f, height: -0.02f), (0.50f, -0.04f), (0.74f, 0.02f), (0.70f, 0.06f), (0.42f, 0.06f), (0.20f, 0.06f)], sides: 18);
        hat.Use(night).Tube([
            (Down(0.04f), radius: 0.42f),
            (Up(0.30f).Back(0.02f), 0.31f),
            (Left(0.03f).Up(0.62f).Back(0.10f), 0.19f),
            (Left(0.22f).Up(0.86f).Back(0.24f), 0.11f),
            (Left(0.46f).Up(0.80f).Back(0.34f), 0.01f),
        ], sides: 12, steps: 3);
        hat.Use(orange).Lathe([(radius: 0.36f, height: 0.05f), (0.43f, 0.055f), (0.395f, 0.16f), (0.33f, 0.17f)], sides: 16, steps: 1)
            .Use(silver).Ball(Up(0.11f).Ahead(0.41f), width: 0.20f, height: 0.17f, depth: 0.07f, box: 0.6f);
        hat.Use(Paint.Light("#7CF0CF", glow: 0.7f)).Ball(Left(0.48f).Up(0.74f).Back(0.35f), width: 0.12f, height: 0.17f, depth: 0.12f, steps: 3);
        return s.AddCopy(hat, new(0, 1.47f, -0.12f), Compass.RotationMatrix(new(-20, 0, -5)), Bone.Hair, 0.92f);
    }
}
