namespace Content;

/// <summary>Things that stand in the town, and things that windows show.</summary>
public static partial class ThingRecipes
{
    private static readonly Paint Wood = Paint.Fade("#F0C48A", "#B87A48"), Iron = Paint.Fade("#5A5490", "#3C3768");

    public static Sculpt Lamp(float detail) => new Sculpt(detail)
        .Use(Paint.Fade("#D9CBD8", "#9C8BA8")).Ball(new(0, 0.1f, 0), new(0.17f, 0.1f, 0.17f), box: 0.9f)
        .Use(Iron).Tube([new(0, 0.15f, 0), new(0, 1.4f, 0)], [0.07f, 0.05f])
        .Lathe([new(0.01f, 0.22f), new(0.13f, 0.08f), new(0.25f, 0), new(0.1f, 0)], new(0, 1.72f, 0), sides: 10)
        .Use(Paint.Light("#FFD765", 0.8f)).Ball(new(0, 1.58f, 0), new(0.17f, 0.2f, 0.17f), box: 0.3f);

    public static Sculpt Signpost(float detail)
    {
        Vector2[] arrow = [new(-0.4f, -0.14f), new(0.38f, -0.14f), new(0.56f, 0), new(0.38f, 0.14f), new(-0.4f, 0.14f)];
        return new Sculpt(detail).Use(Paint.Fade("#A86E48", "#7A4A38")).Tube([new(0, 0, 0), new(0, 1.35f, 0)], [0.09f, 0.07f])
            .Use(Wood).Add(Solid.Prism(arrow, 0.05f, 0.03f), new(0.08f, 1.1f, 0.1f), Vector3.One, new(0, 8, 4))
            .Add(Solid.Prism(arrow, 0.05f, 0.03f), new(-0.06f, 0.74f, 0.1f), new(-0.9f, 0.9f, 1), new(0, -8, -5));
    }

    /// <summary>A round stand for a figure.</summary>
    public static Sculpt Stand(float detail) => new Sculpt(detail)
        .Use(Paint.Fade("#8C9CF5", "#4A55B4")).Lathe([new(0.1f, 0), new(1.0f, 0), new(0.96f, 0.12f), new(0.88f, 0.34f), new(0.1f, 0.34f)],
            sides: 28, steps: 1).Use(Gold).Lathe([new(0.6f, 0.30f), new(0.92f, 0.32f), new(0.92f, 0.42f), new(0.6f, 0.44f)], sides: 28, steps: 1)
        .Line(0).Use("#B9C6FF").Lathe([new(0, 0.47f), new(0.74f, 0.47f), new(0.76f, 0.42f)], sides: 28, steps: 1).Line(1);

    public static Sculpt GoldHeap(float detail)
    {
        var s = new Sculpt(detail)
            .Use(Paint.Metal("#FFB92E")).Lathe([new(0, 0.75f), new(0.45f, 0.55f), new(0.95f, 0.2f), new(1.35f, 0), new(0.1f, 0)], sides: 18);
        var random = new Random(5);
        for (var i = 0; i < 90; i++)
        {
            var radius = MathF.Sqrt(random.NextSingle()) * 1.3f;
            var yaw = random.Next(360);
            var position = Compass.Direction(yaw) * radius + Vector3.UnitY * (0.74f * MathF.Pow(1 - radius / 1.4f, 0.85f));
            s.LooseCoin(position, 0.13f, new(30 + random.Next(-14, 14), yaw, random.Next(-14, 14)), isBright: i % 3 == 0);
        }
        foreach (var (x, z, colour) in new[] { (-0.5f, 0.65f, "#FF5D7E"), (0.62f, 0.5f, "#59C8FF"), (0.1f, 0.85f, "#8DDC4A") })
            s.Use(Paint.Light(colour, 0.4f)).Faceted(Solid.Lathe([new(0, -0.18f), new(0.2f, 0.04f), new(0.1f, 0.16f), new(0, 0.16f)], 6, 1),
                new(x, 0.42f, z), rotation: new(25, 0, -x * 40));
        return s;
    }

    /// <summary>The guide's hand: a white glove with one finger up, three bent ones and a thumb.</summary>
    public static Sculpt Glove(float detail)
    {
        var s = new Sculpt(detail)
            .Line(1.5f).Use(Paint.Fade("#FFFFFF", "#DCE6FF")).Ball(new(0, 0.52f, 0), new(0.30f, 0.30f, 0.17f), box: 0.3f, steps: 7)
            .Tube([new(-0.15f, 0.62f, 0.03f), new(-0.17f, 0.88f, 0.05f), new(-0.16f, 1.06f, 0.04f)], [0.13f, 0.125f, 0.115f], sides: 12)
            .Tube([new(-0.22f, 0.42f, 0.08f), new(-0.20f, 0.54f, 0.20f), new(-0.02f, 0.55f, 0.27f)], [0.10f, 0.10f, 0.085f], sides: 12);
        for (var i = 0; i < 3; i++)
            s.Tube([new(0.02f + i * 0.125f, 0.70f - i * 0.03f, 0.08f), new(0.03f + i * 0.125f, 0.76f - i * 0.04f, 0.20f),
                new(0.03f + i * 0.12f, 0.60f - i * 0.03f, 0.24f)], [0.095f, 0.10f, 0.09f], sides: 12);
        var scale = new Vector3(1, 1, 0.75f);
        return s.Use(Gold).Lathe([new(0.14f, 0.12f), new(0.27f, 0.14f), new(0.28f, 0.24f), new(0.16f, 0.27f)], sides: 18, size: scale)
            .Use(Paint.Fade("#3F7FE8", "#234AA8"))
            .Lathe([new(0.16f, -0.12f), new(0.25f, -0.10f), new(0.22f, 0.15f), new(0.12f, 0.17f)], sides: 18, size: scale);
    }
}
