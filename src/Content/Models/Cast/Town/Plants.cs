namespace Content;

/// <summary>The small plants of arenas and maps: a bush, a patch of flowers, and toadstools.</summary>
public static class PlantRecipes
{
    private const string Ivory = "#FFF3DC";

    /// <summary>Three leafy balls. The one in the middle has six pink blossoms.</summary>
    public static Sculpt Bush(float detail)
    {
        Oval middle = new(Up(0.30f), width: 0.96f, height: 0.72f, depth: 0.84f);
        var s = new Sculpt(detail)
            .Use(Paint.Fade(top: "#A0D98C", bottom: "#3F8A70")).Ball(middle)
            .Ball(Right(0.34f).Up(0.22f).Ahead(0.10f), width: 0.56f, height: 0.50f, depth: 0.54f)
            .Ball(Left(0.34f).Up(0.24f).Ahead(0.08f), width: 0.60f, height: 0.54f, depth: 0.56f);

        s.Use("#FFD1C4", outline: 0);
        Blossom(Toward(left: 10, up: 50));
        Blossom(Toward(left: 60, up: 35));
        Blossom(Toward(right: 50, up: 40));
        Blossom(Toward(right: 10, up: 18));
        Blossom(Toward(left: 150, up: 50));
        Blossom(Toward(left: 35, up: 12));
        return s;

        void Blossom(Bearing toward) => s.Spot(middle, toward, width: 0.12f, height: 0.12f, thickness: 0.06f);
    }

    /// <summary>Four flowers in a tuft of grass.</summary>
    public static Sculpt Flowers(float detail)
    {
        var s = new Sculpt(detail);
        Grass(s);
        Flower(s, Right(0.22f).Ahead(0.1f), "#FFFFFF");
        Flower(s, Left(0.1f).Ahead(0.24f), "#FFD24A");
        Flower(s, Left(0.28f).Back(0.02f), "#FF9EC4");
        Flower(s, Right(0.02f).Back(0.14f), "#FFFFFF");
        return s;
    }

    /// <summary>Nine blades that lean outwards. Those farther from the middle are longer.</summary>
    private static void Grass(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#A8E060", bottom: "#4F9A5E"));
        for (var i = 0; i < 9; i++)
        {
            var outwards = Compass.Direction(i * 137.5f); // with this angle, the blades spread like the seeds of a sunflower
            var radius = 0.1f + i * 0.035f;
            s.Tube([
                (outwards * radius, radius: 0.05f),
                (outwards * (radius * 1.3f) + Up(0.16f), 0.05f),
                (outwards * (radius * 1.9f) + Up(0.24f), 0.005f),
            ], thickness: 0.5f, up: outwards, sides: 5, steps: 1);
        }
    }

    /// <summary>Five petals around an orange middle.</summary>
    private static void Flower(Sculpt s, Vector3 position, string colour)
    {
        s.Use(colour);
        foreach (var petal in Compass.Spokes(count: 5))
            s.Ball(petal.At(radius: 0.065f, height: 0.27f) + position, width: 0.11f, height: 0.05f, depth: 0.11f);
        s.Use("#FFA82E").Ball(position.Up(0.29f), width: 0.08f, height: 0.06f, depth: 0.08f);
    }

    public static Sculpt Toadstool(float detail) => Mushrooms(detail, Paint.Fade(top: "#FF6F8E", bottom: "#B92F62"));

    public static Sculpt Bluecap(float detail) => Mushrooms(detail, Paint.Fade(top: "#7FD0FF", bottom: "#3C6FD0"));

    /// <summary>A large mushroom between two small ones that lean away from it.</summary>
    private static Sculpt Mushrooms(float detail, Paint cap)
    {
        var s = new Sculpt(detail);
        Mushroom(s, cap, Up(0), size: 1, lean: 0.05f);
        Mushroom(s, cap, Left(0.62f).Ahead(0.3f), size: 0.55f, lean: 0.12f);
        Mushroom(s, cap, Right(0.55f).Ahead(0.32f), size: 0.42f, lean: -0.12f);
        return s;
    }

    /// <summary>A thick stem, and a round cap with seven light spots.</summary>
    /// <param name="size">Scale; with 1 it is 1.4 units high.</param>
    /// <param name="lean">Distance by which its top is farther to the left than its foot, for a mushroom of size 1.</param>
    private static void Mushroom(Sculpt s, Paint capPaint, Vector3 foot, float size, float lean)
    {
        s.Use(Paint.Fade(top: Ivory, bottom: "#E0B89C")).Tube([
            (foot, radius: 0.24f * size),
            (foot + Left(lean * 0.4f).Up(0.55f) * size, 0.16f * size),
            (foot + Left(lean).Up(1) * size, 0.19f * size),
        ], steps: 2);

        var cap = foot + Left(lean).Up(0.92f) * size;
        s.Use(capPaint).Lathe([
            (radius: 0, height: 0.52f),
            (0.34f, 0.44f),
            (0.62f, 0.16f),
            (0.66f, -0.04f), // the edge
            (0.5f, -0.08f),
            (0.1f, 0.02f),
        ], cap, Turned(back: 8, leanLeft: lean * 60), sides: 18, size: new(size));

        s.Use(Ivory, outline: 0);
        Spot(Toward(up: 62), radius: 0.12f);
        Spot(Toward(left: 50, up: 34), radius: 0.10f);
        Spot(Toward(right: 48, up: 36), radius: 0.11f);
        Spot(Toward(left: 5, up: 20), radius: 0.09f);
        Spot(Toward(left: 100, up: 28), radius: 0.08f);
        Spot(Toward(right: 95, up: 26), radius: 0.08f);
        Spot(Toward(left: 180, up: 60), radius: 0.09f);

        void Spot(Bearing toward, float radius) => s.Spot(new(cap, width: 1.33f * size, height: 1.06f * size, depth: 1.33f * size), toward,
            width: 2 * radius * size, height: 2 * radius * size, thickness: 0.06f, lift: -0.004f);
    }
}
