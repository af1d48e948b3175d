namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: an old alchemist in a frosted fur coat and a hat with flaps, icicles in the beard, a crate of bottles on the back.</summary>
    public static Sculpt Rime(float detail)
    {
        Paint coat = Paint.Fade(top: "#4A7CC4", bottom: "#2B4C90"), fur = Paint.Fade(top: "#FFFFFF", bottom: "#BBD8F4"),
            leather = Paint.Fade(top: "#A8683F", bottom: "#744028"),
            wood = Paint.Fade(top: "#C98A55", bottom: "#8A5236"), strap = "#5F3428", brass = Paint.Metal("#FFC64B"), ice = Paint.Light("#8FEBFF", glow: 0.6f);
        var s = new Sculpt(detail)
            .HeroPivots()
            .Pivot(Bone.Tail, Up(0.60f).Back(0.30f))
            .Legs(trousers: "#274484", boots: strap, cuffs: fur)
            .Arms(sleeve: coat, glove: strap, cuff: fur);

        // A coat as wide as it is high: rows of tufts, white with frost at their tips.
        s.On(Bone.Body).Use(coat).Lathe([(radius: 0.12f, height: 0.82f), (0.26f, 0.72f), (0.31f, 0.54f), (0.34f, 0.34f), (0.33f, 0.24f), (0.26f, 0.24f)]);
        s.Use(Paint.Grow(root: "#2F5CA6", tip: "#C4E6FF"));
        foreach (var (y, r, count, firstYaw) in new[] { (0.34f, 0.31f, 10, 0f), (0.50f, 0.295f, 9, 20f), (0.66f, 0.26f, 7, 0f) })
            foreach (var spoke in Compass.Spokes(count, firstYaw))
                s.Tube([
                    (spoke.At(radius: r * 0.96f, height: y + 0.06f), radius: 0.11f),
                    (spoke.At(radius: r * 1.10f, height: y - 0.06f), 0.12f),
                    (spoke.At(radius: r * 1.22f, height: y - 0.20f), 0.008f),
                ], thickness: 0.5f, up: spoke.At(radius: 1, height: 0.2f), sides: 6, steps: 2);
        s.Use(fur).Lathe([(radius: 0.14f, height: 0.70f), (0.33f, 0.69f), (0.36f, 0.78f), (0.22f, 0.87f)]);

        s.Face("#F9CFB6", iris: "#3F8FE0", brow: "#E3F0FB", tilt: -14)
            .ClosedEyes("#F9CFB6")
            .Use("#F2A48E", outline: 0.6f).Spot(Body.Head, Body.HeadSize, Toward(down: 22), width: 0.11f, height: 0.10f, thickness: 0.10f, steps: 4);
        s.Use(Paint.Grow(root: "#FFFFFF", tip: "#8FD4FA"));
        foreach (var (x, length) in new[] { (0f, 0.32f), (0.13f, 0.25f), (-0.13f, 0.25f), (0.25f, 0.17f), (-0.25f, 0.17f) })
            s.Tube([
                (Left(x).Up(0.85f).Ahead(0.30f - x * x), radius: 0.09f),
                (Left(x * 1.1f).Up(0.80f - length * 0.3f).Ahead(0.37f - x * x), 0.085f),
                (Left(x * 1.1f).Up(0.86f - length).Ahead(0.36f - x * x), 0.01f),
            ], sides: 7, steps: 2);
        s.Use(Paint.Grow(root: "#FFFFFF", tip: "#BFE4FA")).BothSides(() => s.Tube([
            (Left(0.01f).Up(0.895f).Ahead(0.385f), radius: 0.045f),
            (Left(0.12f).Up(0.85f).Ahead(0.405f), 0.062f),
            (Left(0.24f).Up(0.84f).Ahead(0.36f), 0.048f),
            (Left(0.34f).Up(0.90f).Ahead(0.33f), 0.01f),
        ]));

        // The hat: leather, a fur brim turned up, two loose flaps, and a magnifying glass.
        s.Use(leather).Ball(Body.Head.Up(0.17f).Back(0.08f), width: 0.95f, height: 0.84f, depth: 0.90f, steps: 6);
        s.Use(fur).Tube([
            (Right(0.44f).Up(1.24f).Ahead(0.08f), radius: 0.09f),
            (Right(0.30f).Up(1.40f).Ahead(0.30f), 0.12f),
            (Up(1.46f).Ahead(0.39f), 0.14f),
            (Left(0.30f).Up(1.40f).Ahead(0.30f), 0.12f),
            (Left(0.44f).Up(1.24f).Ahead(0.08f), 0.09f),
        ], thickness: 0.8f, steps: 3);
        s.Use(brass).Ball(Left(0.20f).Up(1.56f).Ahead(0.36f), width: 0.25f, height: 0.25f, depth: 0.12f, Turned(back: 42, left: 16))
            .Use(ice).Ball(Left(0.205f).Up(1.585f).Ahead(0.385f), width: 0.16f, height: 0.16f, depth: 0.08f, Turned(back: 42, left: 16));
        s.On(Bone.Hair).BothSides(() => s.Use(fur).Ball(Left(0.56f).Up(1.20f).Back(0.06f), width: 0.20f, height: 0.54f, depth: 0.36f, Turned(leanRight: 38),
            box: 0.1f, steps: 4)
            .Use(leather).Ball(Left(0.585f).Up(1.235f).Back(0.07f), width: 0.17f, height: 0.44f, depth: 0.28f, Turned(leanRight: 38), box: 0.1f, steps: 4));

        // The crate of bottles, high on the back.
        s.On(Bone.Tail).Use(wood).Ball(Up(0.80f).Back(0.60f), width: 1.04f, height: 0.54f, depth: 0.44f, box: 1, steps: 4);
        s.Use(strap).Ball(Up(0.66f).Back(0.60f), width: 1.07f, height: 0.08f, depth: 0.47f, box: 1, steps: 3)
            .Ball(Up(0.95f).Back(0.60f), width: 1.07f, height: 0.08f, depth: 0.47f, box: 1, steps: 3);
        foreach (var (x, z, height, colour) in new[]
        {
            (-0.44f, -0.60f, 0.62f, "#7CF0FF"),
            (-0.14f, -0.66f, 0.54f, "#B79BFF"),
            (0.13f, -0.66f, 0.40f, "#F4FBFF"),
            (0.44f, -0.62f, 0.70f, "#4FA8FF"),
        })
        {
            Vector3 position = Left(x).Up(1.04f).Ahead(z), rotation = Turned(back: 10, leanRight: x * -118);
            s.Use(new Paint(Paint.Rgb(colour), Paint.Rgb(colour) * 0.8f, Shine: 1)).Lathe([(radius: 0.12f, height: 0), (0.135f, height * 0.55f),
                (0.05f, height * 0.80f), (0.05f, height), (0.01f, height)], position, rotation, sides: 10)
                .Use("#E0A36A").Ball(position + Vector3.Transform(new(0, height + 0.02f, 0), Compass.RotationMatrix(rotation)), width: 0.11f, height: 0.12f,
                    depth: 0.11f, steps: 3);
        }

        Vector3 grip = Body.GripR;
        s.On(Bone.Tool)
            .Use(ice).Lathe([(radius: 0.01f, height: 0.02f), (0.15f, 0.06f), (0.185f, 0.18f), (0.11f, 0.31f), (0.055f, 0.36f), (0.055f, 0.45f),
                (0.01f, 0.45f)], grip, sides: 12)
            .Use("#E0A36A").Ball(grip.Up(0.48f), width: 0.13f, height: 0.11f, depth: 0.13f, steps: 3);
        return s.Use(Paint.Light("#FFFFFF"), outline: 0).Ball(grip.Left(0.07f).Up(0.22f).Ahead(0.14f), width: 0.06f, height: 0.11f, depth: 0.06f,
            Turned(leanRight: 20));
    }
}
