namespace Content;

public static partial class ThingRecipes
{
    /// <summary>Starts the model of a drop. All drops are half a unit large, turn their flat side to the player and have a colour of their own.</summary>
    private static Sculpt Drop(float detail) => new Sculpt(detail).Pivot(Bone.Body, 0, 0.30f, 0).On(Bone.Body);

    private static readonly Vector3 DropCentre = new(0, 0.30f, 0);

    public static Sculpt Coin(float detail) => Drop(detail)
        .Use(Gold).Disc(DropCentre, 0.24f, 0.05f, Vector3.UnitZ, 20).Ring(DropCentre, 0.225f, 0.042f, Vector3.UnitZ, 20)
        .Use(Pale).Plate(Parts.Star(5, 0.135f, 0.065f), 0.05f, DropCentre + new Vector3(0, -0.005f, 0.04f))
        .Plate(Parts.Star(5, 0.135f, 0.065f), 0.05f, DropCentre - new Vector3(0, 0.005f, 0.04f));

    public static Sculpt Gem(float detail)
    {
        var s = Drop(detail)
            .Use("#8A4AF0").Add(Solid.Lathe([new(0, -0.265f), new(0.245f, 0.06f), new(0.147f, 0.175f), new(0, 0.18f)], 8, 1), DropCentre, Vector3.One,
                new(0, 22.5f, 0)).Line(0);
        foreach (var (paint, a, b) in new[]
        {
            (Paint.Metal("#8A4AF0"), new Vector2(0, -0.27f), new Vector2(0.25f, 0.06f)),
            (Paint.Metal("#C99AFF"), new(0.25f, 0.06f), new(0.15f, 0.18f)),
            (Paint.Metal("#F4E6FF"), new(0.15f, 0.18f), new(0, 0.185f)),
        })
            s.Use(paint).Add(Solid.Lathe([a, b], 8, 1), DropCentre, Vector3.One, new(0, 22.5f, 0), flatShade: true);
        return s.Line(1);
    }

    /// <summary>Experience: a plump blue star with a light inside.</summary>
    public static Sculpt Star(float detail) => Drop(detail)
        .Use(Paint.Fade("#7FD6FF", "#2C92F5", glow: 0.35f)).Plate(Parts.Star(5, 0.29f, 0.155f), 0.11f, DropCentre)
        .Line(0).Use(Paint.Light("#E4F6FF", 0.9f)).Plate(Parts.Star(5, 0.15f, 0.08f), 0.06f, DropCentre + new Vector3(0, 0, 0.075f))
        .Plate(Parts.Star(5, 0.15f, 0.08f), 0.06f, DropCentre - new Vector3(0, 0, 0.075f)).Line(1);

    public static Sculpt Life(float detail) => Drop(detail)
        .Use(Paint.Fade("#FF8A9E", "#E8385E", shine: 1)).Plate(Parts.Heart(0.27f), 0.13f, DropCentre + new Vector3(0, 0.02f, 0))
        .Line(0).Use("#FFFFFF").Ball(DropCentre + new Vector3(0, 0.02f, 0.125f), new(0.035f, 0.105f, 0.025f), box: 0.6f, steps: 3)
        .Ball(DropCentre + new Vector3(0, 0.02f, 0.125f), new(0.105f, 0.035f, 0.025f), box: 0.6f, steps: 3).Line(1);

    public static Sculpt Magnet(float detail)
    {
        var s = Drop(detail)
            .Use(Paint.Fade("#F0504E", "#B02A4E", shine: 0.7f))
            .Tube([new(-0.17f, 0.38f, 0), new(-0.18f, 0.24f, 0), new(-0.10f, 0.11f, 0), new(0.10f, 0.11f, 0), new(0.18f, 0.24f, 0),
                new(0.17f, 0.38f, 0)], [0.085f, 0.085f, 0.085f, 0.085f, 0.085f, 0.085f], steps: 3);
        s.ForEachSide(side => s.Use(Paint.Metal("#F4F0FF")).Tube([new(side * 0.17f, 0.38f, 0), new(side * 0.165f, 0.48f, 0)], [0.092f, 0.092f]));
        return s.Use(Paint.Light("#FFE65A", 0.9f))
            .ForEachSide(side => s.Add(Solid.Plate([new(-0.02f, 0), new(0.05f, 0.06f), new(0.01f, 0.07f), new(0.07f, 0.17f), new(-0.03f, 0.08f),
                new(0.01f, 0.07f), new(-0.05f, 0.02f)], 0.02f), new(side * 0.17f, 0.57f, 0), new(side, 1, 1), default));
    }

    public static Sculpt Bomb(float detail) => Drop(detail)
        .Use(Paint.Fade("#5A6AC8", "#262C6E", shine: 1)).Ball(DropCentre - new Vector3(0, 0.03f, 0), new(0.235f), steps: 6)
        .Use(Gold).Lathe([new(0.03f, 0.07f), new(0.085f, 0.06f), new(0.09f, -0.02f)], DropCentre + new Vector3(0.07f, 0.20f, 0), new(0, 0, -20), sides: 10,
            steps: 1).Use(Paint.Light("#FFE27A", 0.5f))
        .Plate(Parts.Star(5, 0.125f, 0.06f), 0.05f, DropCentre + new Vector3(-0.02f, -0.03f, 0.205f), new(0, -6, 0))
        .Use("#FFF3DC").Tube([DropCentre + new Vector3(0.09f, 0.25f, 0), DropCentre + new Vector3(0.14f, 0.36f, 0), DropCentre + new Vector3(0.25f, 0.36f, 0)],
            [0.022f, 0.022f, 0.022f], sides: 6, steps: 3)
        .Use(Paint.Light("#FF8A3A")).Plate(Parts.Star(6, 0.095f, 0.05f), 0.04f, DropCentre + new Vector3(0.27f, 0.36f, 0));

    /// <summary>Fury: a round flask with a glowing brew.</summary>
    public static Sculpt Flask(float detail) => Drop(detail)
        .Use(Paint.Fade("#FFB03A", "#F0402E", glow: 0.45f)).Ball(DropCentre - new Vector3(0, 0.06f, 0), new(0.225f, 0.21f, 0.20f), steps: 6)
        .Use(Paint.Fade("#FFF6E4", "#FFD0B0", shine: 1))
        .Lathe([new(0.17f, 0.06f), new(0.10f, 0.13f), new(0.075f, 0.20f), new(0.085f, 0.25f), new(0.02f, 0.25f)], DropCentre, sides: 14)
        .Use(Gold).Ring(DropCentre + new Vector3(0, 0.135f, 0), 0.10f, 0.026f, default, 12)
        .Use("#A8603A").Tube([DropCentre + new Vector3(0, 0.24f, 0), DropCentre + new Vector3(0, 0.31f, 0)], [0.06f, 0.07f], sides: 8)
        .Line(0).Use(Paint.Light("#FFF3A0"))
        .Plate([new(0.01f, 0.14f), new(0.03f, 0.07f), new(0.075f, 0.015f), new(0.065f, -0.06f), new(0, -0.09f), new(-0.065f, -0.06f),
            new(-0.07f, 0.03f), new(-0.03f, 0.05f)], 0.05f, DropCentre + new Vector3(0, -0.055f, 0.19f), new(-10, 0, 0)).Line(1);
}
