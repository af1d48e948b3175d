namespace Content;

public static partial class ThingRecipes
{
    /// <summary>A large gift box with a golden ribbon.</summary>
    public static Sculpt Present(float detail)
    {
        Paint paper = Paint.Fade("#7B7DF6", "#4638B8"), lid = Paint.Fade("#9AA2FF", "#5A52D6");
        var s = new Sculpt(detail).Line(1.5f)
            .Use(paper).Ball(new(0, 0.42f, 0), new(0.48f, 0.44f, 0.48f), box: 0.95f, steps: 4)
            .Use(lid).Ball(new(0, 0.84f, 0), new(0.56f, 0.14f, 0.56f), box: 0.95f, steps: 4)
            .Use(Gold).Ball(new(0, 0.42f, 0), new(0.13f, 0.46f, 0.50f), box: 0.9f, steps: 3).Ball(new(0, 0.42f, 0), new(0.50f, 0.46f, 0.13f), box: 0.9f, steps: 3)
            .Ball(new(0, 0.85f, 0), new(0.14f, 0.155f, 0.575f), box: 0.9f, steps: 3).Ball(new(0, 0.85f, 0), new(0.575f, 0.155f, 0.14f), box: 0.9f, steps: 3);
        return s.ForEachSide(side => s
            .Tube([new(0, 1.0f, 0), new(side * 0.26f, 1.34f, 0), new(side * 0.46f, 1.22f, 0), new(side * 0.30f, 1.04f, 0), new(0, 1.0f, 0)],
                [0.06f, 0.12f, 0.13f, 0.10f, 0.05f], 0.6f, Vector3.UnitZ, sides: 6, steps: 2)
            .Tube([new(0, 1.0f, 0.06f), new(side * 0.2f, 0.98f, 0.34f), new(side * 0.3f, 0.90f, 0.56f)], [0.06f, 0.09f, 0.02f], 0.4f, Vector3.UnitY, sides: 6,
                steps: 1))
            .Ball(new(0, 1.05f, 0), new(0.13f, 0.12f, 0.13f)).Line(1);
    }

    /// <summary>A bush in a pot, cut into the shape of a heart and full of roses.</summary>
    public static Sculpt Rosebush(float detail)
    {
        var s = new Sculpt(detail).Line(1.5f)
            .Use(Paint.Fade("#FFF6EA", "#E2B8C8"))
            .Lathe([new(0.05f, 0), new(0.30f, 0), new(0.40f, 0.34f), new(0.46f, 0.36f), new(0.46f, 0.46f), new(0.1f, 0.46f)],
                sides: 14, steps: 1)
            .Use(Paint.Fade("#5CBF6E", "#0F6650")).Plate(Parts.Heart(0.62f), 0.36f, new(0, 1.06f, 0)).Line(0);
        foreach (var (x, y) in new[]
        {
            (-0.34f, 1.32f),
            (0.32f, 1.36f),
            (0.02f, 1.08f),
            (-0.22f, 0.92f),
            (0.26f, 0.98f),
            (0.03f, 0.70f),
            (-0.44f, 1.12f),
            (0.46f, 1.14f),
        })
        {
            foreach (var face in new[] { 1, -1 })
                s.Use("#FF5A78").Ball(new(x, y, face * 0.29f), new(0.105f, 0.105f, 0.08f), steps: 2);
        }
        return s.Line(1);
    }
}
