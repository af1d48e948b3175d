namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 BirdHead = new(0, 0.57f, 0.03f), BirdHeadSize = new(0.265f, 0.24f, 0.245f);

    private static Sculpt BirdBody(float detail, Paint coat, Paint belly, Paint feet, Paint wing)
    {
        var s = PetPivots(new Sculpt(detail), 0.20f, 0.10f).Pivot(Bone.WingL, 0.21f, 0.36f, 0).Pivot(Bone.WingR, -0.21f, 0.36f, 0)
            .Pivot(Bone.Tail, 0, 0.22f, -0.18f);
        s.On(Bone.Body).Use(coat).Ball(new(0, 0.27f, 0), new(0.235f, 0.23f, 0.22f))
            .Use(belly).Ball(new(0, 0.25f, 0.055f), new(0.185f, 0.185f, 0.18f));
        s.ForEachSide(side =>
        {
            // Three feathers, one on top of the other.
            s.On(side > 0 ? Bone.WingL : Bone.WingR).Use(wing);
            for (var i = 0; i < 3; i++)
                s.Tube([new(side * 0.20f, 0.36f, 0.02f - i * 0.03f), new(side * (0.33f - i * 0.02f), 0.30f - i * 0.02f, -0.02f - i * 0.07f),
                    new(side * (0.44f - i * 0.05f), 0.20f - i * 0.04f, -0.06f - i * 0.10f)], [0.07f, 0.085f, 0.012f], 0.45f, Vector3.UnitZ, sides: 6,
                    steps: 2);
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(feet).Ball(new(side * 0.10f, 0.03f, 0.08f), new(0.075f, 0.035f, 0.105f));
        });
        return s.On(Bone.Head).Use(coat).Ball(BirdHead, BirdHeadSize, steps: 6);
    }

    /// <summary>Ice: a penguin chick with a scarf.</summary>
    public static Sculpt Chick(float detail)
    {
        Paint blue = Paint.Fade("#7FC4FF", "#3D7BD8"), white = "#FFFFFF", beak = "#FFB03A";
        var s = PetPivots(new Sculpt(detail), 0.20f, 0.10f);
        Vector3 head = new(0, 0.56f, 0.02f), headSize = new(0.26f, 0.24f, 0.24f);
        s.On(Bone.Body).Use(blue).Ball(new(0, 0.26f, 0), new(0.24f, 0.24f, 0.22f)).Use(white).Ball(new(0, 0.24f, 0.06f), new(0.19f, 0.20f, 0.18f));
        s.On(Bone.Head).Use(blue).Ball(head, headSize, steps: 6)
            .Use(white).ForEachSide(side => s.Ball(head + new Vector3(side * 0.09f, -0.03f, 0.075f), new(0.13f, 0.14f, 0.17f)));
        s.Use(beak).Ball(head + new Vector3(0, -0.04f, 0.25f), new(0.055f, 0.035f, 0.07f));
        s.Use(Paint.Fade("#DDF6FF", "#7FC4FF"))
            .Tube([head + new Vector3(0, 0.20f, 0), head + new Vector3(0, 0.34f, -0.03f), head + new Vector3(0, 0.38f, -0.16f)],
                [0.06f, 0.05f, 0.01f]);
        s.Eyes(head, headSize, 25, 3, 0.052f);
        s.On(Bone.Body).Use("#FF5D5D").Lathe([new(0.16f, 0.36f), new(0.25f, 0.38f), new(0.25f, 0.44f), new(0.17f, 0.45f)])
            .Tube([new(0.14f, 0.40f, 0.18f), new(0.18f, 0.26f, 0.25f), new(0.20f, 0.16f, 0.27f)], [0.05f, 0.06f, 0.05f], 0.5f);
        s.ForEachSide(side => s.On(side > 0 ? Bone.WingL : Bone.WingR)
            .Use(blue).Ball(new(side * 0.27f, 0.27f, 0), new(0.05f, 0.15f, 0.10f), new(0, 0, side * 28), steps: 4));
        s.Pivot(Bone.WingL, 0.22f, 0.36f, 0).Pivot(Bone.WingR, -0.22f, 0.36f, 0);
        return s.ForEachSide(side => s.On(side > 0 ? Bone.LegL : Bone.LegR)
            .Use(beak).Ball(new(side * 0.11f, 0.03f, 0.08f), new(0.08f, 0.035f, 0.11f)));
    }

    /// <summary>Fire: a phoenix chick, three long ribbons of tail.</summary>
    public static Sculpt Kindle(float detail)
    {
        var s = BirdBody(detail, Paint.Fade("#FF7A44", "#D8342E"), "#FFD27A", "#FFB03A", Flame);
        s.Use("#FFE3B0").ForEachSide(side => s.Ball(BirdHead + new Vector3(side * 0.095f, -0.02f, 0.08f), new(0.13f, 0.13f, 0.165f)))
            .Smile(BirdHead, BirdHeadSize, 25, 2, mouth: 0);
        s.Use("#FFB03A").Ball(BirdHead + new Vector3(0, -0.055f, 0.25f), new(0.05f, 0.038f, 0.07f)).Use(Flame);
        foreach (var (x, height) in new[] { (0f, 0.46f), (0.09f, 0.36f), (-0.09f, 0.34f) })
            s.Tube([BirdHead + new Vector3(x, 0.17f, 0.03f), BirdHead + new Vector3(x * 2.0f + 0.03f, 0.17f + height * 0.5f, -0.04f),
                BirdHead + new Vector3(x * 3.2f - 0.02f, 0.15f + height, -0.20f)], [0.05f, 0.075f, 0.008f], steps: 3);
        s.On(Bone.Tail);
        foreach (var x in new[] { -1f, 1f, 0f })
            s.Use(Flame)
                .Tube([new(x * 0.05f, 0.24f, -0.18f), new(x * 0.15f, 0.34f, -0.44f), new(x * 0.26f, 0.24f, -0.72f), new(x * 0.32f, 0.34f, -0.98f)],
                    [0.05f, 0.06f, 0.05f, 0.03f], 0.5f, Vector3.UnitY, steps: 3)
                .Use(Paint.Light("#FFD94A", 0.8f)).Ball(new(x * 0.33f, 0.35f, -1.02f), new(0.095f, 0.05f, 0.115f))
                .Use("#E0341E").Ball(new(x * 0.33f, 0.385f, -1.01f), new(0.05f, 0.03f, 0.06f), steps: 3);
        return s;
    }

    /// <summary>Lightning: a cockatoo with a raised crest.</summary>
    public static Sculpt Jolt(float detail)
    {
        Paint yellow = Paint.Fade("#FFE45A", "#F7A92A"), violet = Paint.Grow("#43379E", "#8A7BF5");
        var s = BirdBody(detail, yellow, "#FFF8D8", "#5A4AA8", violet);
        s.Use("#FFF8D8").ForEachSide(side => s.Ball(BirdHead + new Vector3(side * 0.10f, -0.02f, 0.08f), new(0.125f, 0.12f, 0.16f)))
            .Smile(BirdHead, BirdHeadSize, 27, 3, mouth: 0);
        s.Use("#5A4AA8")
            .Tube([BirdHead + new Vector3(0, 0.0f, 0.21f), BirdHead + new Vector3(0, -0.01f, 0.32f), BirdHead + new Vector3(0, -0.11f, 0.34f)],
                [0.07f, 0.06f, 0.01f]);
        for (var i = 0; i < 5; i++)
        {
            var angle = i * 0.42f - 0.35f;
            Vector3 direction = new(0, MathF.Cos(angle), -MathF.Sin(angle)), root = BirdHead + direction * 0.17f;
            s.Use(i % 2 == 0 ? violet : Paint.Grow("#F7A92A", "#FFF27A"))
                .ForEachSide(side => s.Tube([root, root + direction * 0.20f + new Vector3(side * 0.06f, 0, 0),
                    root + direction * (0.42f - 0.03f * i) + new Vector3(side * 0.17f, 0.05f, -0.03f)], [0.055f, 0.055f, 0.006f], 0.6f, Vector3.UnitX,
                    sides: 6, steps: 2));
        }
        return s.On(Bone.Tail)
            .Use(Paint.Light("#FFF07A", 0.85f))
            .Plate([new(-0.05f, 0), new(-0.16f, 0.24f), new(-0.03f, 0.21f), new(-0.11f, 0.52f), new(0.16f, 0.16f), new(0.05f, 0.17f), new(0.09f, 0)],
                0.035f, new(0, 0.24f, -0.20f), new(-62, 0, 0));
    }

    /// <summary>Wind: an owlet with huge eyes and a leaf on its head.</summary>
    public static Sculpt Hoo(float detail)
    {
        Paint mint = Paint.Fade("#7CF0CF", "#2BA88F"), white = "#FFFDF4";
        var s = BirdBody(detail, mint, white, "#FF9F6A", Paint.Grow("#2FA693", "#F2FFF8"));
        Vector3 headSize = new(0.32f, 0.24f, 0.25f);
        s.Use(mint).Ball(BirdHead, headSize, steps: 6);
        s.ForEachSide(side =>
        {
            Vector3 eye = BirdHead + new Vector3(side * 0.125f, 0.0f, 0.20f), rotation = new(-10, side * 20, 0);
            s.Use(white).Ball(eye, new(0.155f, 0.155f, 0.065f), rotation)
                .Line(0).Use(Night).Ball(eye + new Vector3(side * 0.008f, 0.008f, 0.048f), new(0.090f, 0.096f, 0.03f), rotation)
                .Use(Paint.Light("#FFFFFF")).Ball(eye + new Vector3(side * 0.008f - 0.025f, 0.045f, 0.074f), new(0.030f, 0.033f, 0.012f), rotation).Line(1);
            s.Use(Paint.Grow("#2FA693", "#F2FFF8"))
                .Tube([BirdHead + new Vector3(side * 0.17f, 0.14f, 0.02f), BirdHead + new Vector3(side * 0.32f, 0.30f, 0),
                    BirdHead + new Vector3(side * 0.44f, 0.50f, -0.10f)], [0.08f, 0.09f, 0.008f], 0.7f);
        });
        s.Use("#FF9F6A").Ball(BirdHead + new Vector3(0, -0.06f, 0.275f), new(0.04f, 0.06f, 0.045f));
        s.Use(Paint.Grow("#5FB84A", "#C8F07A"))
            .Tube([BirdHead + new Vector3(0, 0.22f, 0), BirdHead + new Vector3(0.03f, 0.34f, -0.02f)], [0.02f, 0.018f], sides: 5)
            .Tube([BirdHead + new Vector3(0.02f, 0.33f, -0.02f), BirdHead + new Vector3(0.13f, 0.42f, -0.05f),
                BirdHead + new Vector3(0.28f, 0.40f, -0.10f)], [0.02f, 0.09f, 0.008f], 0.3f, Vector3.UnitY);
        return s.On(Bone.Tail).Use(Paint.Grow("#2FA693", "#F2FFF8"))
            .ForEachSide(side => s.Tube([new(side * 0.03f, 0.22f, -0.18f), new(side * 0.08f, 0.20f, -0.32f), new(side * 0.13f, 0.22f, -0.44f)],
                [0.06f, 0.08f, 0.012f], 0.4f, Vector3.UnitY));
    }
}
