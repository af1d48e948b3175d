using static Content.ThingPaints;

namespace Content;

/// <summary>Things that stand in the town, and things that windows show.</summary>
public static class FurnitureRecipes
{
    /// <summary>A street lamp: a stone foot, an iron post, and a lantern with a pointed roof.</summary>
    public static Sculpt Lamp(float detail) => new Sculpt(detail)
        .Use(Paint.Fade(top: "#D9CBD8", bottom: "#9C8BA8")).Ball(Up(0.1f), width: 0.34f, height: 0.2f, depth: 0.34f, box: 0.9f)
        .Use(Paint.Fade(top: "#5A5490", bottom: "#3C3768")).Tube([(Up(0.15f), radius: 0.07f), (Up(1.4f), 0.05f)])
        .Lathe([(radius: 0.01f, height: 0.22f), (0.13f, 0.08f), (0.25f, 0), (0.1f, 0)], Up(1.72f), sides: 10)
        .Use(Paint.Light("#FFD765", glow: 0.8f)).Ball(Up(1.58f), width: 0.34f, height: 0.4f, depth: 0.34f, box: 0.3f);

    /// <summary>Two wooden arrows on a post: the upper one points left, the lower one, a little smaller, right.</summary>
    public static Sculpt Signpost(float detail)
    {
        Vector2[] outline = [new(-0.4f, -0.14f), new(0.38f, -0.14f), new(0.56f, 0), new(0.38f, 0.14f), new(-0.4f, 0.14f)];
        var arrow = Solid.Prism(outline, halfDepth: 0.05f, bevel: 0.03f);
        return new Sculpt(detail)
            .Use(Paint.Fade(top: "#A86E48", bottom: "#7A4A38")).Tube([(Up(0), radius: 0.09f), (Up(1.35f), 0.07f)])
            .Use(Paint.Fade(top: "#F0C48A", bottom: "#B87A48"))
            .Add(arrow, Left(0.08f).Up(1.1f).Ahead(0.1f), size: Vector3.One, Turned(left: 8, leanRight: 4))
            .Add(arrow, Right(0.06f).Up(0.74f).Ahead(0.1f), size: new(-0.9f, 0.9f, 1), Turned(right: 8, leanLeft: 5));
    }

    /// <summary>A round blue stand for a figure, with a golden rim.</summary>
    public static Sculpt Stand(float detail) => new Sculpt(detail)
        .Use(Paint.Fade(top: "#8C9CF5", bottom: "#4A55B4"))
        .Lathe([(radius: 0.1f, height: 0), (1.0f, 0), (0.96f, 0.12f), (0.88f, 0.34f), (0.1f, 0.34f)], sides: 28, steps: 1)
        .Use(Gold).Lathe([(radius: 0.6f, height: 0.30f), (0.92f, 0.32f), (0.92f, 0.42f), (0.6f, 0.44f)], sides: 28, steps: 1)
        .Use("#B9C6FF", outline: 0).Lathe([(radius: 0, height: 0.47f), (0.74f, 0.47f), (0.76f, 0.42f)], sides: 28, steps: 1);

    /// <summary>A hill of gold with 90 loose coins and three gems on it.</summary>
    public static Sculpt GoldHeap(float detail)
    {
        var s = new Sculpt(detail);
        s.Use(Paint.Metal("#FFB92E")).Lathe([(radius: 0, height: 0.75f), (0.45f, 0.55f), (0.95f, 0.2f), (1.35f, 0), (0.1f, 0)], sides: 18);

        var random = new Random(5);
        for (var i = 0; i < 90; i++)
        {
            var radius = MathF.Sqrt(random.NextSingle()) * 1.3f; // with the root, coins are as dense outside as in the middle
            var yaw = random.Next(360);
            var height = 0.74f * MathF.Pow(1 - radius / 1.4f, 0.85f); // on the slope of the hill
            s.LooseCoin(Compass.PointAt(yaw, radius, height), radius: 0.13f, rotation: new(30 + random.Next(-14, 14), yaw, random.Next(-14, 14)),
                isBright: i % 3 == 0);
        }

        Gem("#FF5D7E", left: -0.5f, ahead: 0.65f);
        Gem("#59C8FF", left: 0.62f, ahead: 0.5f);
        Gem("#8DDC4A", left: 0.1f, ahead: 0.85f);
        return s;

        // The further out, the more the gem leans.
        void Gem(string colour, float left, float ahead) => s.Use(Paint.Light(colour, glow: 0.4f))
            .Faceted(Solid.Lathe([new(0, -0.18f), new(0.2f, 0.04f), new(0.1f, 0.16f), new(0, 0.16f)], sides: 6, steps: 1),
                Left(left).Up(0.42f).Ahead(ahead), rotation: Turned(forward: 25, leanLeft: left * 40));
    }

    /// <summary>The guide's hand: a white glove with one finger up, three bent ones and a thumb. Its cuff is blue and gold.</summary>
    public static Sculpt Glove(float detail)
    {
        const float outline = 1.5f;
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#FFFFFF", bottom: "#DCE6FF"), outline).Ball(Up(0.52f), width: 0.60f, height: 0.60f, depth: 0.34f, box: 0.3f, steps: 7);

        // The forefinger, then the thumb, which lies across the palm.
        s.Tube([
            (Right(0.15f).Up(0.62f).Ahead(0.03f), radius: 0.13f),
            (Right(0.17f).Up(0.88f).Ahead(0.05f), 0.125f),
            (Right(0.16f).Up(1.06f).Ahead(0.04f), 0.115f),
        ], sides: 12);
        s.Tube([
            (Right(0.22f).Up(0.42f).Ahead(0.08f), radius: 0.10f),
            (Right(0.20f).Up(0.54f).Ahead(0.20f), 0.10f),
            (Right(0.02f).Up(0.55f).Ahead(0.27f), 0.085f),
        ], sides: 12);

        // The bent fingers. Each is a little lower than the one before it.
        for (var i = 0; i < 3; i++)
        {
            var root = Left(0.02f + i * 0.125f).Up(0.70f - i * 0.03f).Ahead(0.08f);
            var knuckle = Left(0.03f + i * 0.125f).Up(0.76f - i * 0.04f).Ahead(0.20f);
            var tip = Left(0.03f + i * 0.12f).Up(0.60f - i * 0.03f).Ahead(0.24f);
            s.Tube([(root, radius: 0.095f), (knuckle, 0.10f), (tip, 0.09f)], sides: 12);
        }

        var flat = new Vector3(1, 1, 0.75f); // a wrist is wider than deep
        return s.Use(Gold, outline).Lathe([(radius: 0.14f, height: 0.12f), (0.27f, 0.14f), (0.28f, 0.24f), (0.16f, 0.27f)], sides: 18, size: flat)
            .Use(Paint.Fade(top: "#3F7FE8", bottom: "#234AA8"), outline)
            .Lathe([(radius: 0.16f, height: -0.12f), (0.25f, -0.10f), (0.22f, 0.15f), (0.12f, 0.17f)], sides: 18, size: flat);
    }
}
