namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: a hunter under a polar bear's pelt, a snow cannon on the shoulder. The cannon hangs on WingL.</summary>
    public static Sculpt Boreal(float detail)
    {
        Paint fur = Paint.Fade("#FFFFFF", "#C3DCF2"), coat = Paint.Fade("#3F7FB8", "#234A84"), dark = "#2A2B52", leather = "#8A5638",
            steel = Paint.Metal("#8FB4D6"), gold = Paint.Metal("#F2B45A"), beard = Paint.Grow("#8A4A2E", "#C77A46"),
            ice = Paint.Light("#9FF0FF", 0.7f);
        var s = new Sculpt(detail).HeroPivots().Legs("#2F3F74", leather, fur).Arms(coat, leather, fur).Pivot(Bone.WingL, -0.40f, 0.86f, 0);

        s.On(Bone.Body).Use(coat).Lathe([new(0.13f, 0.82f), new(0.27f, 0.70f), new(0.28f, 0.50f), new(0.33f, 0.34f), new(0.26f, 0.33f)]);
        s.Use(fur).Lathe([new(0.28f, 0.29f), new(0.355f, 0.28f), new(0.365f, 0.35f), new(0.28f, 0.37f)]);
        s.Use(leather).Lathe([new(0.25f, 0.46f), new(0.305f, 0.47f), new(0.30f, 0.53f), new(0.25f, 0.54f)], steps: 1);
        s.Use(gold).Ball(new(0, 0.50f, 0.295f), new(0.065f, 0.055f, 0.03f), box: 0.5f);

        // The pelt: hood with ears and a snout, a cape with two paws and a stub of a tail.
        s.Cape(fur, 0.56f, 0.44f, cut: 0.05f)
            .On(Bone.Cape).ForEachSide(side => s.Use(fur).Ball(new(side * 0.40f, 0.26f, -0.36f), new(0.12f, 0.10f, 0.13f))
                .Use(dark).Ball(new(side * 0.47f, 0.20f, -0.30f), new(0.03f, 0.05f, 0.03f), steps: 2)
                .Ball(new(side * 0.40f, 0.18f, -0.28f), new(0.03f, 0.05f, 0.03f), steps: 2));
        s.Use(fur).Ball(new(0, 0.44f, -0.46f), new(0.10f, 0.10f, 0.10f));

        s.Face("#D99A6C", "#3FA4F0", "#6B3A2C", tilt: -8).ClosedEyes("#D99A6C");
        s.Use(beard).ForEachSide(side => s.Strand(side * 80, -8, side * 62, -52, 0.10f, 0.10f).Strand(side * 62, -30, side * 34, -62, 0.11f, 0.12f)
            .Strand(side * 30, -44, side * 8, -70, 0.11f, 0.14f));
        Vector3 hood = Body.Head + new Vector3(0, 0.09f, -0.10f), hoodSize = new(0.53f, 0.47f, 0.46f);
        s.Use(fur).Ball(hood, hoodSize, steps: 7);
        s.Tube([new(-0.38f, 0.86f, 0.10f), new(-0.49f, 1.00f, 0.12f), new(-0.49f, 1.18f, 0.15f), new(-0.42f, 1.34f, 0.19f),
            new(-0.24f, 1.47f, 0.24f), new(0, 1.51f, 0.27f), new(0.24f, 1.47f, 0.24f), new(0.42f, 1.34f, 0.19f), new(0.49f, 1.18f, 0.15f),
            new(0.49f, 1.00f, 0.12f), new(0.38f, 0.86f, 0.10f)], [0.05f, 0.085f, 0.06f, 0.09f, 0.065f, 0.09f, 0.065f, 0.09f, 0.06f, 0.085f, 0.05f],
            steps: 2);
        s.Use(fur).Ball(new(0, 1.56f, 0.27f), new(0.20f, 0.125f, 0.20f), new(-8, 0, 0), box: 0.1f)
            .Use(dark).Ball(new(0, 1.625f, 0.435f), new(0.075f, 0.045f, 0.045f));
        s.ForEachSide(side => s.Use(fur).Ball(new(side * 0.40f, 1.62f, -0.10f), new(0.165f, 0.175f, 0.09f), new(-8, side * 16, side * -28), steps: 4)
            .Line(0).Use("#E3B6B0").Ball(new(side * 0.405f, 1.615f, -0.045f), new(0.095f, 0.105f, 0.055f), new(-8, side * 16, side * -28))
            .Use(dark).Spot(hood, hoodSize, side * 47, 52, new(0.045f, 0.055f, 0.03f))
            .Line(1).Use("#FFF3DC").Tube([new(side * 0.13f, 1.45f, 0.38f), new(side * 0.12f, 1.35f, 0.405f)], [0.04f, 0.006f], sides: 6));
        s.Use(Paint.Grow("#F4FAFF", "#9CC3E6")).Strand(180, 6, 180, -46, 0.19f, 0.20f, 1.06f)
            .ForEachSide(side => s.Strand(side * 146, 8, side * 148, -44, 0.18f, 0.20f, 1.06f).Strand(side * 114, 8, side * 114, -42, 0.16f, 0.16f, 1.05f));

        // The cannon.
        Vector3 cannon = new(-0.68f, 0.98f, 0);
        s.On(Bone.WingL)
            .Use(steel).Lathe([new(0, -0.52f), new(0.13f, -0.48f), new(0.17f, -0.34f), new(0.165f, 0.30f), new(0.20f, 0.46f), new(0.25f, 0.60f),
                new(0.21f, 0.62f), new(0.16f, 0.50f), new(0, 0.48f)], cannon, new(90, 0, 0));
        s.Use(gold);
        foreach (var (z, r) in new[] { (-0.36f, 0.185f), (0.26f, 0.185f), (0.57f, 0.25f) })
            s.Lathe([new(r - 0.05f, z - 0.03f), new(r + 0.01f, z - 0.035f), new(r + 0.01f, z + 0.035f), new(r - 0.05f, z + 0.03f)], cannon,
                new(90, 0, 0), steps: 1);
        s.Use(fur).Ball(cannon + new Vector3(0, 0, 0.56f), new(0.19f, 0.19f, 0.15f), steps: 4);
        s.Use(leather).Lathe([new(0, 0), new(0.12f, 0), new(0.18f, 0.13f), new(0.14f, 0.14f), new(0, 0.08f)], cannon + new Vector3(0, 0.13f, -0.08f),
            sides: 12, steps: 1);
        s.Use(fur).Ball(cannon + new Vector3(0.05f, 0.29f, -0.03f), new(0.095f), steps: 3)
            .Ball(cannon + new Vector3(-0.07f, 0.28f, -0.05f), new(0.09f), steps: 3).Ball(cannon + new Vector3(0.01f, 0.28f, -0.15f), new(0.09f), steps: 3)
            .Ball(cannon + new Vector3(-0.01f, 0.38f, -0.07f), new(0.085f), steps: 3);
        return s;
    }
}
