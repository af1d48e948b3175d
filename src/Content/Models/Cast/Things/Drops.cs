namespace Content;

public static partial class ThingRecipes
{
    /// <summary>Starts the model of a drop. All drops are half a unit large, turn their flat side to the player and have a colour of their own.</summary>
    private static Sculpt Drop(float detail) => new Sculpt(detail).Pivot(Bone.Body, Up(0.30f)).On(Bone.Body);

    private static readonly Vector3 DropCentre = Up(0.30f);

    public static Sculpt Coin(float detail) => Drop(detail)
        .Use(Gold).Disc(DropCentre, radius: 0.24f, halfThickness: 0.05f, Ahead(1), sides: 20)
        .Ring(DropCentre, radius: 0.225f, tubeRadius: 0.042f, Ahead(1), sides: 20)
        .Use(Pale).Plate(Parts.Star(5, 0.135f, 0.065f), halfThickness: 0.05f, position: DropCentre.Down(0.005f).Ahead(0.04f))
        .Plate(Parts.Star(5, 0.135f, 0.065f), halfThickness: 0.05f, position: DropCentre.Down(0.005f).Back(0.04f));

    public static Sculpt Gem(float detail)
    {
        var s = Drop(detail)
            .Use("#8A4AF0").Add(Solid.Lathe([new(0, -0.265f), new(0.245f, 0.06f), new(0.147f, 0.175f), new(0, 0.18f)], 8, 1), DropCentre, size: Vector3.One,
                Turned(left: 22.5f));
        foreach (var (paint, a, b) in new[]
        {
            (Paint.Metal("#8A4AF0"), new Vector2(0, -0.27f), new Vector2(0.25f, 0.06f)),
            (Paint.Metal("#C99AFF"), new(0.25f, 0.06f), new(0.15f, 0.18f)),
            (Paint.Metal("#F4E6FF"), new(0.15f, 0.18f), new(0, 0.185f)),
        })
            s.Use(paint, outline: 0).Add(Solid.Lathe([a, b], 8, 1), DropCentre, size: Vector3.One, Turned(left: 22.5f), flatShade: true);
        return s;
    }

    /// <summary>Experience: a plump blue star with a light inside.</summary>
    public static Sculpt Star(float detail) => Drop(detail)
        .Use(Paint.Fade(top: "#7FD6FF", bottom: "#2C92F5", glow: 0.35f)).Plate(Parts.Star(5, 0.29f, 0.155f), halfThickness: 0.11f, position: DropCentre)
        .Use(Paint.Light("#E4F6FF", glow: 0.9f), outline: 0).Plate(Parts.Star(5, 0.15f, 0.08f), halfThickness: 0.06f, position: DropCentre.Ahead(0.075f))
        .Plate(Parts.Star(5, 0.15f, 0.08f), halfThickness: 0.06f, position: DropCentre.Back(0.075f));

    public static Sculpt Life(float detail) => Drop(detail)
        .Use(Paint.Fade(top: "#FF8A9E", bottom: "#E8385E", shine: 1)).Plate(Parts.Heart(0.27f), halfThickness: 0.13f, position: DropCentre.Up(0.02f))
        .Use("#FFFFFF", outline: 0).Ball(DropCentre.Up(0.02f).Ahead(0.125f), width: 0.07f, height: 0.21f, depth: 0.05f, box: 0.6f, steps: 3)
        .Ball(DropCentre.Up(0.02f).Ahead(0.125f), width: 0.21f, height: 0.07f, depth: 0.05f, box: 0.6f, steps: 3);

    public static Sculpt Magnet(float detail)
    {
        var s = Drop(detail)
            .Use(Paint.Fade(top: "#F0504E", bottom: "#B02A4E", shine: 0.7f)).Tube([
                (Right(0.17f).Up(0.38f), radius: 0.085f),
                (Right(0.18f).Up(0.24f), 0.085f),
                (Right(0.10f).Up(0.11f), 0.085f),
                (Left(0.10f).Up(0.11f), 0.085f),
                (Left(0.18f).Up(0.24f), 0.085f),
                (Left(0.17f).Up(0.38f), 0.085f),
            ], steps: 3);
        s.BothSides(() => s.Use(Paint.Metal("#F4F0FF")).Tube([(Left(0.17f).Up(0.38f), radius: 0.092f), (Left(0.165f).Up(0.48f), 0.092f)]));
        return s.Use(Paint.Light("#FFE65A", glow: 0.9f)).ForEachSide(side =>
            s.Add(Solid.Plate([new(-0.02f, 0), new(0.05f, 0.06f), new(0.01f, 0.07f), new(0.07f, 0.17f), new(-0.03f, 0.08f), new(0.01f, 0.07f),
            new(-0.05f, 0.02f)], 0.02f), Left(side * 0.17f).Up(0.57f), size: new(side, 1, 1), rotation: default));
    }

    public static Sculpt Bomb(float detail) => Drop(detail)
        .Use(Paint.Fade(top: "#5A6AC8", bottom: "#262C6E", shine: 1)).Ball(DropCentre.Down(0.03f), radius: 0.235f, steps: 6)
        .Use(Gold).Lathe([(radius: 0.03f, height: 0.07f), (0.085f, 0.06f), (0.09f, -0.02f)], DropCentre.Left(0.07f).Up(0.20f), Turned(leanLeft: 20), sides: 10,
            steps: 1)
        .Use(Paint.Light("#FFE27A", glow: 0.5f)).Plate(Parts.Star(5, 0.125f, 0.06f), halfThickness: 0.05f,
            position: DropCentre.Right(0.02f).Down(0.03f).Ahead(0.205f), Turned(right: 6))
        .Use("#FFF3DC").Tube([
            (DropCentre.Left(0.09f).Up(0.25f), radius: 0.022f),
            (DropCentre.Left(0.14f).Up(0.36f), 0.022f),
            (DropCentre.Left(0.25f).Up(0.36f), 0.022f),
        ], sides: 6, steps: 3)
        .Use(Paint.Light("#FF8A3A")).Plate(Parts.Star(6, 0.095f, 0.05f), halfThickness: 0.04f, position: DropCentre.Left(0.27f).Up(0.36f));

    /// <summary>Fury: a round flask with a glowing brew.</summary>
    public static Sculpt Flask(float detail) => Drop(detail)
        .Use(Paint.Fade(top: "#FFB03A", bottom: "#F0402E", glow: 0.45f)).Ball(DropCentre.Down(0.06f), width: 0.45f, height: 0.42f, depth: 0.40f, steps: 6)
        .Use(Paint.Fade(top: "#FFF6E4", bottom: "#FFD0B0", shine: 1)).Lathe([(radius: 0.17f, height: 0.06f), (0.10f, 0.13f), (0.075f, 0.20f), (0.085f, 0.25f),
            (0.02f, 0.25f)], DropCentre, sides: 14)
        .Use(Gold).Ring(DropCentre.Up(0.135f), radius: 0.10f, tubeRadius: 0.026f, direction: default, sides: 12)
        .Use("#A8603A").Tube([(DropCentre.Up(0.24f), radius: 0.06f), (DropCentre.Up(0.31f), 0.07f)], sides: 8)
        .Use(Paint.Light("#FFF3A0"), outline: 0).Plate([new(0.01f, 0.14f), new(0.03f, 0.07f), new(0.075f, 0.015f), new(0.065f, -0.06f), new(0, -0.09f),
            new(-0.065f, -0.06f), new(-0.07f, 0.03f), new(-0.03f, 0.05f)], halfThickness: 0.05f, position: DropCentre.Down(0.055f).Ahead(0.19f),
            Turned(back: 10));
}
