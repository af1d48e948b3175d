namespace Content;

public static partial class FriendRecipes
{
    /// <summary>The herbalist of the town: a young witch, her hat full of mushrooms, a skirt of leaves, a staff with a bubbling flask.</summary>
    public static Sculpt Viper(float detail)
    {
        Paint leaf = Paint.Fade("#B7E64A", "#4E9430"), hat = Paint.Fade("#7F56D8", "#43268A"), violet = Paint.Fade("#7A4BC4", "#45287F"),
            lime = Paint.Light("#C6F53C", 0.7f), cream = "#FFF3DC", gold = Paint.Metal("#FFC64B"), wood = Paint.Fade("#A8744E", "#6B3F34");
        var s = new Sculpt(detail).HeroPivots().Legs("#3D2A66", "#6B3F34", leaf).Arms(violet, "#F0E3FF", leaf);

        s.On(Bone.Body)
            .Use(violet).Lathe([new(0.12f, 0.80f), new(0.22f, 0.67f), new(0.20f, 0.52f), new(0.29f, 0.36f), new(0.33f, 0.24f), new(0.28f, 0.25f)]);
        s.Use(leaf);
        foreach (var spoke in Compass.Spokes(8, 22.5f))
            s.Cloth((u, v) => spoke.At(0.215f + 0.17f * v + 0.02f * (1 - u * u), 0.52f - 0.27f * v)
                + Compass.Direction(spoke.Yaw + 90) * (u * 0.135f * MathF.Sin(MathF.PI * (0.28f + 0.70f * v))), 0.02f, 4, 5);
        s.Use(gold).Lathe([new(0.19f, 0.49f), new(0.235f, 0.50f), new(0.235f, 0.55f), new(0.19f, 0.56f)], steps: 1);
        s.Use(leaf).Lathe([new(0.14f, 0.83f), new(0.26f, 0.77f), new(0.33f, 0.66f), new(0.26f, 0.69f)]);
        s.Use(lime).Ball(new(0, 0.72f, 0.28f), new(0.05f, 0.05f, 0.03f), steps: 4);
        s.Cape(Paint.Fade("#5E3AA8", "#B7E64A"), 0.52f, 0.36f, cut: 0.08f);

        s.Face("#F8D3B4", "#7FBF2A", "#6A3CA0", tilt: 2).ClosedEyes("#F8D3B4");
        s.Hair(Paint.Fade("#B57BF0", "#7A45C4")).Use(Paint.Grow("#8E55DC", "#D9B0FF"));
        s.Strand(6, 62, 24, 14, 0.14f, 0.08f).Strand(-6, 62, -28, 14, 0.14f, 0.08f).Strand(34, 56, 54, 2, 0.12f, 0.08f)
            .Strand(-34, 56, -54, 2, 0.12f, 0.08f);
        // Two loose waves that end in a curl.
        s.On(Bone.Hair)
            .ForEachSide(side => s.Use(Paint.Grow("#8E55DC", "#E2C2FF"))
                .Tube([new(side * 0.34f, 1.22f, 0.06f), new(side * 0.47f, 1.00f, 0.10f), new(side * 0.42f, 0.76f, 0.16f),
                    new(side * 0.50f, 0.58f, 0.16f), new(side * 0.62f, 0.62f, 0.14f)], [0.10f, 0.125f, 0.105f, 0.075f, 0.01f]));

        // The hat: a wide brim, a crooked tip, a band, three mushrooms.
        s.On(Bone.Head);
        Vector3 position = new(0, 1.42f, -0.10f), tilt = new(-26, 0, 4);
        s.Use(hat).Lathe([new(0.20f, 0.02f), new(0.50f, -0.05f), new(0.70f, -0.03f), new(0.71f, 0.02f), new(0.52f, 0.05f), new(0.28f, 0.12f)], position,
            tilt, sides: 22);
        s.Add(Solid.Tube([new(0, 0, 0), new(0, 0.22f, 0), new(0.03f, 0.44f, -0.02f), new(0.16f, 0.62f, -0.06f), new(0.34f, 0.66f, -0.10f)],
            [0.41f, 0.33f, 0.20f, 0.115f, 0.012f], 1, default, 14, 4), position, Vector3.One, tilt);
        s.Use(gold).Add(Solid.Lathe([new(0.36f, 0.03f), new(0.425f, 0.04f), new(0.40f, 0.13f), new(0.34f, 0.13f)], 18, 1), position, Vector3.One, tilt);
        s.Use(lime).Add(Solid.Ball(0.3f, 4), position + Vector3.Transform(new(0, 0.09f, 0.40f), Compass.RotationMatrix(tilt)), new(0.07f, 0.06f, 0.035f), tilt);
        foreach (var (yaw, radius) in new[] { (62f, 0.15f), (84f, 0.10f), (-70f, 0.12f) })
        {
            var side = Compass.Direction(yaw).X;
            var foot = position + Vector3.Transform(new Spoke(0, yaw).At(0.53f, 0.04f), Compass.RotationMatrix(tilt));
            s.Use(cream).Tube([foot, foot + new Vector3(side * 0.03f, radius * 0.9f, 0)], [radius * 0.35f, radius * 0.30f]);
            s.Use(Paint.Fade("#FF6F8E", "#C9305E"))
                .Lathe([new(0, radius * 0.75f), new(radius * 0.6f, radius * 0.6f), new(radius, 0), new(radius * 0.5f, -radius * 0.05f)],
                    foot + new Vector3(side * 0.03f, radius * 0.8f, 0), new(0, 0, side * -12), sides: 12);
        }

        Vector3 grip = Body.GripR;
        s.On(Bone.Tool)
            .Use(wood).Tube([grip - Vector3.UnitY * 0.42f, grip + new Vector3(0.02f, 0.1f, 0), grip + Vector3.UnitY * 0.66f], [0.034f, 0.04f, 0.04f],
                steps: 2);
        s.Tube([grip + new Vector3(0, 0.62f, 0), grip + new Vector3(0.20f, 0.72f, 0), grip + new Vector3(0.24f, 0.98f, 0),
            grip + new Vector3(0.06f, 1.16f, 0), grip + new Vector3(-0.10f, 1.10f, 0)], [0.045f, 0.05f, 0.045f, 0.035f, 0.01f]);
        s.Use(lime).Ball(grip + new Vector3(0.02f, 0.86f, 0), new(0.145f, 0.145f, 0.145f), steps: 6)
            .Use(gold).Ball(grip + new Vector3(0.02f, 1.03f, 0), new(0.05f, 0.05f, 0.05f), box: 0.3f, steps: 4);
        return s.Line(0).Use(Paint.Light("#FFFFFF")).Spot(grip + new Vector3(0.02f, 0.86f, 0), new(0.145f), -30, 35, new(0.03f, 0.045f, 0.012f))
            .Line(1);
    }
}
