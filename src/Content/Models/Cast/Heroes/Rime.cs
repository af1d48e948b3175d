namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: an old alchemist in a frosted fur coat and a hat with flaps, icicles in the beard, a crate of bottles on the back.</summary>
    public static Sculpt Rime(float detail)
    {
        Paint coat = Paint.Fade("#4A7CC4", "#2B4C90"), fur = Paint.Fade("#FFFFFF", "#BBD8F4"), leather = Paint.Fade("#A8683F", "#744028"),
            wood = Paint.Fade("#C98A55", "#8A5236"), strap = "#5F3428", brass = Paint.Metal("#FFC64B"), ice = Paint.Light("#8FEBFF", 0.6f);
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Tail, 0, 0.60f, -0.30f).Legs("#274484", strap, fur).Arms(coat, strap, fur);

        // A coat as wide as it is high: rows of tufts, white with frost at their tips.
        s.On(Bone.Body)
            .Use(coat).Lathe([new(0.12f, 0.82f), new(0.26f, 0.72f), new(0.31f, 0.54f), new(0.34f, 0.34f), new(0.33f, 0.24f), new(0.26f, 0.24f)]);
        s.Use(Paint.Grow("#2F5CA6", "#C4E6FF"));
        foreach (var (y, r, count, firstYaw) in new[] { (0.34f, 0.31f, 10, 0f), (0.50f, 0.295f, 9, 20f), (0.66f, 0.26f, 7, 0f) })
            foreach (var spoke in Compass.Spokes(count, firstYaw))
                s.Tube([spoke.At(r * 0.96f, y + 0.06f), spoke.At(r * 1.10f, y - 0.06f), spoke.At(r * 1.22f, y - 0.20f)], [0.11f, 0.12f, 0.008f], 0.5f,
                    spoke.At(1, 0.2f), sides: 6, steps: 2);
        s.Use(fur).Lathe([new(0.14f, 0.70f), new(0.33f, 0.69f), new(0.36f, 0.78f), new(0.22f, 0.87f)]);

        s.Face("#F9CFB6", "#3F8FE0", "#E3F0FB", tilt: -14).ClosedEyes("#F9CFB6")
            .Use("#F2A48E").Line(0.6f).Spot(Body.Head, Body.HeadSize, 0, -22, new(0.055f, 0.05f, 0.05f), steps: 4).Line(1);
        s.Use(Paint.Grow("#FFFFFF", "#8FD4FA"));
        foreach (var (x, length) in new[] { (0f, 0.32f), (0.13f, 0.25f), (-0.13f, 0.25f), (0.25f, 0.17f), (-0.25f, 0.17f) })
            s.Tube([new(x, 0.85f, 0.30f - x * x), new(x * 1.1f, 0.80f - length * 0.3f, 0.37f - x * x), new(x * 1.1f, 0.86f - length, 0.36f - x * x)],
                [0.09f, 0.085f, 0.01f], sides: 7, steps: 2);
        s.Use(Paint.Grow("#FFFFFF", "#BFE4FA"))
            .ForEachSide(side => s.Tube([new(side * 0.01f, 0.895f, 0.385f), new(side * 0.12f, 0.85f, 0.405f), new(side * 0.24f, 0.84f, 0.36f),
                new(side * 0.34f, 0.90f, 0.33f)], [0.045f, 0.062f, 0.048f, 0.01f]));

        // The hat: leather, a fur brim turned up, two loose flaps, and a magnifying glass.
        s.Use(leather).Ball(Body.Head + new Vector3(0, 0.17f, -0.08f), new(0.475f, 0.42f, 0.45f), steps: 6);
        s.Use(fur).Tube([new(-0.44f, 1.24f, 0.08f), new(-0.30f, 1.40f, 0.30f), new(0, 1.46f, 0.39f), new(0.30f, 1.40f, 0.30f),
            new(0.44f, 1.24f, 0.08f)], [0.09f, 0.12f, 0.14f, 0.12f, 0.09f], 0.8f, steps: 3);
        s.Use(brass).Ball(new(0.20f, 1.56f, 0.36f), new(0.125f, 0.125f, 0.06f), new(-42, 16, 0))
            .Use(ice).Ball(new(0.205f, 1.585f, 0.385f), new(0.08f, 0.08f, 0.04f), new(-42, 16, 0));
        s.On(Bone.Hair)
            .ForEachSide(side => s.Use(fur).Ball(new(side * 0.56f, 1.20f, -0.06f), new(0.10f, 0.27f, 0.18f), new(0, 0, side * 38), box: 0.1f, steps: 4)
                .Use(leather).Ball(new(side * 0.585f, 1.235f, -0.07f), new(0.085f, 0.22f, 0.14f), new(0, 0, side * 38), box: 0.1f, steps: 4));

        // The crate of bottles, high on the back.
        s.On(Bone.Tail).Use(wood).Ball(new(0, 0.80f, -0.60f), new(0.52f, 0.27f, 0.22f), box: 1, steps: 4);
        s.Use(strap).Ball(new(0, 0.66f, -0.60f), new(0.535f, 0.04f, 0.235f), box: 1, steps: 3)
            .Ball(new(0, 0.95f, -0.60f), new(0.535f, 0.04f, 0.235f), box: 1, steps: 3);
        foreach (var (x, z, height, colour) in new[]
        {
            (-0.44f, -0.60f, 0.62f, "#7CF0FF"),
            (-0.14f, -0.66f, 0.54f, "#B79BFF"),
            (0.13f, -0.66f, 0.40f, "#F4FBFF"),
            (0.44f, -0.62f, 0.70f, "#4FA8FF"),
        })
        {
            Vector3 position = new(x, 1.04f, z), rotation = new(-10, 0, x * -118);
            s.Use(new Paint(Paint.Rgb(colour), Paint.Rgb(colour) * 0.8f, Shine: 1))
                .Lathe([new(0.12f, 0), new(0.135f, height * 0.55f), new(0.05f, height * 0.80f), new(0.05f, height), new(0.01f, height)], position, rotation, sides: 10)
                .Use("#E0A36A").Ball(position + Vector3.Transform(new(0, height + 0.02f, 0), Compass.RotationMatrix(rotation)), new(0.055f, 0.06f, 0.055f), steps: 3);
        }

        Vector3 grip = Body.GripR;
        s.On(Bone.Tool)
            .Use(ice).Lathe([new(0.01f, 0.02f), new(0.15f, 0.06f), new(0.185f, 0.18f), new(0.11f, 0.31f), new(0.055f, 0.36f), new(0.055f, 0.45f),
                new(0.01f, 0.45f)], grip, sides: 12).Use("#E0A36A").Ball(grip + new Vector3(0, 0.48f, 0), new(0.065f, 0.055f, 0.065f), steps: 3);
        return s.Line(0).Use(Paint.Light("#FFFFFF")).Ball(grip + new Vector3(0.07f, 0.22f, 0.14f), new(0.03f, 0.055f, 0.03f), new(0, 0, 20))
            .Line(1);
    }
}
