namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 SnakeHead = new(0, 0.66f, 0.12f), SnakeHeadSize = new(0.25f, 0.205f, 0.23f);

    /// <summary>The coiled body, raised neck and tail of a snake. Each pet adds its own head.</summary>
    private static Sculpt SnakeBody(float detail, Paint skin, Paint belly)
    {
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.10f, 0).Pivot(Bone.Head, 0, 0.46f, 0.02f).Pivot(Bone.Tail, 0.26f, 0.10f, -0.06f)
            .Pivot(Bone.WingL, 0.12f, 0.42f, -0.08f).Pivot(Bone.WingR, -0.12f, 0.42f, -0.08f);
        s.On(Bone.Body).Use(skin).Ring(new(0, 0.09f, 0), 0.22f, 0.105f, default, 16).Ring(new(0, 0.21f, -0.01f), 0.14f, 0.10f, new(0.12f, 1, 0), 14)
            .Tube([new(0, 0.22f, -0.10f), new(0, 0.36f, -0.06f), new(0, 0.52f, 0.04f)], [0.12f, 0.115f, 0.11f])
            .Use(belly).Tube([new(0, 0.24f, 0.00f), new(0, 0.37f, 0.035f), new(0, 0.50f, 0.10f)], [0.07f, 0.08f, 0.075f], steps: 2);
        return s.On(Bone.Tail)
            .Use(skin).Tube([new(0.20f, 0.09f, -0.08f), new(0.36f, 0.09f, -0.20f), new(0.40f, 0.16f, -0.38f), new(0.34f, 0.30f, -0.46f)],
                [0.095f, 0.075f, 0.055f, 0.02f]);
    }

    /// <summary>Poison: a cobra with its hood spread.</summary>
    public static Sculpt Hiss(float detail)
    {
        Paint skin = Paint.Fade("#B6F04E", "#5FA030"), violet = "#8E4FD0";
        var s = SnakeBody(detail, skin, "#F4FBC9");
        s.On(Bone.Head)
            .Use(skin).Cloth((u, v) => new(u * (0.10f + 0.40f * MathF.Sin(v * 2.75f + 0.18f)), 0.86f - 0.62f * v,
                -0.02f - 0.05f * v + 0.10f * u * u), 0.05f, 8, 7);
        // Two painted eyes on the back of the hood.
        s.Line(0).ForEachSide(side => s.Use(violet).Ball(new(side * 0.22f, 0.62f, -0.055f), new(0.115f, 0.13f, 0.03f), new(0, side * -22, 0))
            .Use("#F4FBC9").Ball(new(side * 0.22f, 0.62f, -0.075f), new(0.07f, 0.08f, 0.03f), new(0, side * -22, 0))
            .Use(violet).Ball(new(side * 0.22f, 0.62f, -0.092f), new(0.035f, 0.042f, 0.025f), new(0, side * -22, 0))
            .Use(violet).Ball(new(side * 0.30f, 0.60f, 0.055f), new(0.045f, 0.13f, 0.03f), new(0, side * -26, side * 14))).Line(1);
        s.Use(skin).Ball(SnakeHead, SnakeHeadSize, taper: 0.06f, steps: 6).Smile(SnakeHead, SnakeHeadSize, 32, 12, 0.062f, 0, -10);
        s.Line(0).Use("#3F6F2A").Spot(SnakeHead, SnakeHeadSize, 0, -12, new(0.09f, 0.012f, 0.02f))
            .Line(0.6f).Use("#FF5D7A").Tube([SnakeHead + new Vector3(0, -0.06f, 0.21f), SnakeHead + new Vector3(0, -0.08f, 0.32f)], [0.02f, 0.018f],
                sides: 5)
            .ForEachSide(side => s.Tube([SnakeHead + new Vector3(0, -0.08f, 0.31f), SnakeHead + new Vector3(side * 0.045f, -0.05f, 0.38f)], [0.018f, 0.006f],
                sides: 5)).Line(1);
        s.Use(violet).Line(0).ForEachSide(side => s.Spot(SnakeHead, SnakeHeadSize, side * 150, 50, new(0.045f, 0.045f, 0.012f)))
            .Spot(SnakeHead, SnakeHeadSize, 0, 62, new(0.05f, 0.06f, 0.012f)).Line(1);
        return s.On(Bone.Tail).Use(violet).Ball(new(0.33f, 0.33f, -0.47f), new(0.07f, 0.09f, 0.07f));
    }

    /// <summary>Wind: a tiny cloud dragon.</summary>
    public static Sculpt Wisp(float detail)
    {
        Paint skin = Paint.Fade("#7CF0CF", "#2BA88F"), white = Paint.Fade("#FFFFFF", "#CDEEE4"), gold = Paint.Grow("#E89A4A", "#FFE9A0"),
            mane = Paint.Grow("#CFF5E8", "#FFFFFF");
        var s = SnakeBody(detail, skin, "#FFFBEA");
        s.On(Bone.Body).Use(white);
        foreach (var (x, z, radius) in new[]
        {
            (0.27f, 0.16f, 0.13f),
            (-0.27f, 0.14f, 0.14f),
            (0.05f, 0.30f, 0.13f),
            (-0.16f, -0.26f, 0.13f),
            (-0.36f, -0.05f, 0.10f),
        })
            s.Ball(new(x, 0.07f, z), new(radius, radius * 0.75f, radius), steps: 4);
        s.On(Bone.Head).Use(skin).Ball(SnakeHead, SnakeHeadSize, steps: 6)
            .Use(white).Ball(SnakeHead + new Vector3(0, -0.06f, 0.20f), new(0.135f, 0.085f, 0.115f), steps: 5)
            .Smile(SnakeHead, SnakeHeadSize, 33, 14, 0.060f, 0, -4);
        s.Line(0).Use("#1F7F74").ForEachSide(side => s.Ball(SnakeHead + new Vector3(side * 0.045f, -0.025f, 0.305f), new(0.016f, 0.018f, 0.012f)))
            .Line(1);
        s.ForEachSide(side =>
        {
            Vector3 At(float x, float y, float z) => SnakeHead + new Vector3(side * x, y, z);
            s.Use(gold).Tube([At(0.10f, 0.15f, -0.02f), At(0.17f, 0.32f, -0.06f), At(0.30f, 0.44f, -0.12f)], [0.04f, 0.04f, 0.008f], sides: 6,
                steps: 2).Tube([At(0.16f, 0.29f, -0.05f), At(0.10f, 0.42f, -0.10f)], [0.032f, 0.008f], sides: 6);
            s.Use(mane).Tube([At(0.20f, 0.02f, -0.04f), At(0.36f, 0.02f, -0.12f), At(0.46f, 0.14f, -0.24f)], [0.07f, 0.08f, 0.008f], 0.7f)
                .Tube([At(0.18f, -0.08f, -0.04f), At(0.30f, -0.12f, -0.12f), At(0.40f, -0.06f, -0.22f)], [0.06f, 0.065f, 0.008f], 0.7f);
            s.Line(0.6f)
                .Use(gold).Tube([At(0.09f, -0.05f, 0.28f), At(0.24f, -0.02f, 0.32f), At(0.36f, 0.08f, 0.26f)], [0.018f, 0.016f, 0.005f], sides: 5,
                    steps: 3).Line(1);
        });
        foreach (var (y, z, radius) in new[] { (0.20f, -0.08f, 0.10f), (0.10f, -0.20f, 0.09f), (-0.06f, -0.22f, 0.08f) })
            s.Use(mane).Tube([SnakeHead + new Vector3(0, y - 0.03f, z), SnakeHead + new Vector3(0, y + 0.09f, z - 0.10f),
                SnakeHead + new Vector3(0, y + 0.10f, z - 0.26f)], [radius, radius * 0.9f, 0.008f], sides: 7, steps: 2);
        s.On(Bone.Tail).Use(mane);
        foreach (var x in new[] { -0.10f, 0.02f, 0.13f })
            s.Tube([new(0.34f, 0.28f, -0.45f), new(0.34f + x, 0.40f, -0.50f), new(0.30f + x * 1.6f, 0.54f, -0.56f)], [0.05f, 0.06f, 0.008f],
                steps: 2);
        return s.ForEachSide(side => s.On(side > 0 ? Bone.WingL : Bone.WingR)
            .Use(Paint.Grow("#2FA693", "#F2FFF8"))
            .Tube([new(side * 0.10f, 0.42f, -0.10f), new(side * 0.26f, 0.54f, -0.20f), new(side * 0.44f, 0.50f, -0.34f)], [0.05f, 0.10f, 0.01f],
                0.35f, Vector3.UnitY));
    }
}
