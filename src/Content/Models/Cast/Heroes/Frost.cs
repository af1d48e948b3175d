namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: a mage in a bell-shaped coat with fur, two thick tails of hair, a staff with a floating crystal.</summary>
    public static Sculpt Frost(float detail)
    {
        Paint blue = Paint.Fade(top: "#2F62C4", bottom: "#6DB4F7"), fur = Paint.Fade(top: "#FFFFFF", bottom: "#D5E6F7"), silver = Paint.Metal("#DDEBFA"),
            ice = Paint.Light("#9FF0FF", glow: 0.75f);
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#3A4C8C", boots: "#E8F1FB", cuffs: fur).Arms(sleeve: "#4B8BE0", glove: "#F3F8FF", cuff: fur);

        s.On(Bone.Body).Use(blue).Lathe([(radius: 0.12f, height: 0.80f), (0.22f, 0.66f), (0.20f, 0.52f), (0.30f, 0.34f), (0.36f, 0.20f), (0.30f, 0.21f)]);
        s.Use(fur).Lathe([(radius: 0.31f, height: 0.17f), (0.39f, 0.15f), (0.405f, 0.21f), (0.375f, 0.255f), (0.31f, 0.26f)]);
        s.Use(silver).Lathe([(radius: 0.19f, height: 0.50f), (0.225f, 0.51f), (0.225f, 0.55f), (0.19f, 0.56f)], steps: 1);
        s.Use("#2C4FA8").Lathe([(radius: 0.12f, height: 0.84f), (0.27f, 0.76f), (0.35f, 0.63f), (0.30f, 0.65f)]);
        s.Use(fur).Lathe([(radius: 0.14f, height: 0.76f), (0.25f, 0.76f), (0.27f, 0.82f), (0.20f, 0.87f)]);
        s.Use(ice).Ball(Up(0.74f).Ahead(0.27f), width: 0.10f, height: 0.12f, depth: 0.06f);

        s.Cape(Paint.Fade(top: "#4F93E8", bottom: "#C9EDFF"), length: 0.60f, spread: 0.42f, cut: 0.06f);

        s.Face("#FCE0CF", iris: "#3FA4F0", brow: "#8FB8DC", tilt: -6).ClosedEyes("#FCE0CF");
        s.Hair(Paint.Fade(top: "#9BD0F8", bottom: "#5FA6E8")).Use(Paint.Grow(root: "#F4FCFF", tip: "#9AD4FB"));
        s.Strand(from: Toward(left: 10, up: 66), to: Toward(left: 16, up: 14), width: 0.26f, flick: 0.06f)
            .Strand(from: Toward(right: 10, up: 66), to: Toward(right: 22, up: 12), width: 0.26f, flick: 0.06f)
            .Strand(from: Toward(left: 30, up: 62), to: Toward(left: 48, up: 4), width: 0.24f, flick: 0.06f)
            .Strand(from: Toward(right: 30, up: 62), to: Toward(right: 54, up: 2), width: 0.24f, flick: 0.06f);
        s.Strand(from: Toward(left: 55, up: 55), to: Toward(left: 76, down: 42), width: 0.20f, flick: 0.08f)
            .Strand(from: Toward(right: 55, up: 55), to: Toward(right: 76, down: 42), width: 0.20f, flick: 0.08f);
        // Strands combed from the parting to the two hair ties.
        s.Use(Paint.Grow(root: "#D6F0FF", tip: "#62B6F6"), outline: 0.6f).BothSides(() => s.Strand(from: Toward(left: 50, up: 84),
            to: Toward(left: 96, up: 22), width: 0.30f, flick: 0.04f)
            .Strand(from: Toward(left: 150, up: 84), to: Toward(left: 112), width: 0.34f, flick: 0.04f)
            .Strand(from: Toward(left: 168, up: 60), to: Toward(left: 130, down: 22), width: 0.34f, flick: 0.04f)
            .Strand(from: Toward(left: 170, up: 26), to: Toward(left: 154, down: 40), width: 0.30f, flick: 0.04f));
        s.On(Bone.Hair).BothSides(() => s.Use(Paint.Grow(root: "#D6F0FF", tip: "#3F9AEE")).Tube([
            (Left(0.36f).Up(1.34f).Back(0.14f), radius: 0.09f),
            (Left(0.60f).Up(1.26f).Back(0.20f), 0.15f),
            (Left(0.72f).Up(0.92f).Back(0.24f), 0.155f),
            (Left(0.66f).Up(0.58f).Back(0.20f), 0.11f),
            (Left(0.74f).Up(0.40f).Back(0.16f), 0.01f),
        ]).Use("#2C4FA8").Ball(Left(0.45f).Up(1.33f).Back(0.17f), width: 0.14f, height: 0.26f, depth: 0.26f, Turned(leanLeft: 20)));
        s.On(Bone.Head).Use(ice);
        foreach (var (x, h) in new[] { (0f, 0.24f), (0.15f, 0.17f), (-0.15f, 0.17f) })
            s.Plate([new(-0.055f, 0), new(-0.07f, h * 0.5f), new(0, h), new(0.07f, h * 0.5f), new(0.055f, 0)], halfThickness: 0.045f,
                Left(x).Up(1.50f - MathF.Abs(x) * 0.25f).Ahead(0.16f), Turned(back: 12, leanRight: x * -100), ridgeStart: new(0, 0.02f),
                ridgeEnd: new(0, h * 0.6f), isSharp: true);

        Vector3 grip = Body.GripR;
        s.On(Bone.Tool).Use(Paint.Fade(top: "#E9F3FF", bottom: "#7D93C8")).Tube([
            (grip - Vector3.UnitY * 0.42f, radius: 0.034f),
            (grip + Vector3.UnitY * 0.62f, 0.034f),
        ]);
        s.Use(silver).Tube([
            (grip.Up(0.60f), radius: 0.04f),
            (grip.Left(0.19f).Up(0.72f), 0.05f),
            (grip.Left(0.19f).Up(0.98f), 0.04f),
            (grip.Left(0.08f).Up(1.10f), 0.008f),
        ]);
        s.Tube([
            (grip.Up(0.60f), radius: 0.04f),
            (grip.Right(0.19f).Up(0.72f), 0.05f),
            (grip.Right(0.19f).Up(0.98f), 0.04f),
            (grip.Right(0.08f).Up(1.10f), 0.008f),
        ]);
        s.Use(ice).Add(Solid.Lathe([new(0, -0.17f), new(0.105f, 0), new(0, 0.20f)], 6, 1), grip.Up(0.87f), size: Vector3.One, flatShade: true);
        return s;
    }
}
