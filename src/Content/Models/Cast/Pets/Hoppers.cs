namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 HopperHead = new(0, 0.60f, 0.07f), HopperHeadSize = new(0.27f, 0.23f, 0.235f);

    private static Sculpt HopperBody(float detail, Paint fur, Paint belly, Paint feet)
    {
        var s = PetPivots(new Sculpt(detail), 0.16f, 0.12f).Pivot(Bone.Head, 0, 0.42f, 0.03f).Pivot(Bone.Hair, 0, 0.78f, 0)
            .Pivot(Bone.ArmL, 0.16f, 0.36f, 0.08f).Pivot(Bone.ArmR, -0.16f, 0.36f, 0.08f).Pivot(Bone.Tail, 0, 0.16f, -0.18f);
        s.On(Bone.Body).Use(fur).Ball(new(0, 0.27f, -0.01f), new(0.215f, 0.235f, 0.20f), taper: -0.15f)
            .Use(belly).Ball(new(0, 0.26f, 0.055f), new(0.155f, 0.175f, 0.155f), steps: 4);
        s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(fur).Ball(new(side * 0.17f, 0.14f, -0.02f), new(0.09f, 0.12f, 0.13f))
                .Use(feet).Ball(new(side * 0.15f, 0.045f, 0.11f), new(0.075f, 0.05f, 0.16f), new(0, side * 10, 0), steps: 4);
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
                .Use(fur).Tube([new(side * 0.16f, 0.37f, 0.07f), new(side * 0.17f, 0.29f, 0.17f)], [0.055f, 0.06f], steps: 2);
        });
        return s.On(Bone.Head).Use(fur).Ball(HopperHead, HopperHeadSize, steps: 6);
    }

    /// <summary>Ice: a snow hare with frosty ears and a scarf.</summary>
    public static Sculpt Flurry(float detail)
    {
        Paint fur = Paint.Fade("#FFFFFF", "#BFE0FA"), blue = Paint.Fade("#7FC4FF", "#3D7BD8");
        var s = HopperBody(detail, fur, "#FFFFFF", "#E8F6FF");
        s.Use("#FFFFFF").ForEachSide(side => s.Ball(HopperHead + new Vector3(side * 0.055f, -0.085f, 0.19f), new(0.075f, 0.06f, 0.06f)));
        s.Line(0).Use("#FF8AA8").Ball(HopperHead + new Vector3(0, -0.045f, 0.245f), new(0.036f, 0.028f, 0.025f))
            .Line(1).Smile(HopperHead, HopperHeadSize, 29, 4, 0.064f, mouth: 0);
        s.On(Bone.Hair)
            .ForEachSide(side => s.Use(Paint.Grow("#E4F3FF", "#59B8FF"))
                .Tube([HopperHead + new Vector3(side * 0.10f, 0.17f, -0.03f), HopperHead + new Vector3(side * 0.17f, 0.42f, -0.06f),
                    HopperHead + new Vector3(side * 0.25f, 0.64f, -0.14f), HopperHead + new Vector3(side * 0.33f, 0.80f, -0.26f)],
                    [0.065f, 0.10f, 0.09f, 0.008f], 0.55f, steps: 3)
                .Line(0).Use("#FFB3C8")
                .Tube([HopperHead + new Vector3(side * 0.125f, 0.24f, 0.0f), HopperHead + new Vector3(side * 0.175f, 0.42f, 0.0f),
                    HopperHead + new Vector3(side * 0.235f, 0.58f, -0.055f)], [0.02f, 0.045f, 0.006f], 0.5f, steps: 2).Line(1));
        s.On(Bone.Body).Use(blue).Ring(new(0, 0.405f, 0.03f), 0.165f, 0.06f, default, 14)
            .Tube([new(-0.13f, 0.40f, 0.16f), new(-0.19f, 0.29f, 0.22f), new(-0.18f, 0.17f, 0.24f)], [0.05f, 0.06f, 0.055f], 0.5f);
        return s.On(Bone.Tail).Use("#FFFFFF").Ball(new(0, 0.20f, -0.24f), new(0.10f));
    }

    /// <summary>Wind: a squirrel with a huge tail that is rolled up at its end.</summary>
    public static Sculpt Swirl(float detail)
    {
        Paint fur = Paint.Fade("#6AE4C0", "#259A86"), cream = "#FFFBEA";
        var s = HopperBody(detail, fur, cream, "#1F7F74");
        s.Use(cream).ForEachSide(side => s.Ball(HopperHead + new Vector3(side * 0.10f, -0.07f, 0.09f), new(0.13f, 0.11f, 0.145f), steps: 4))
            .Ball(HopperHead + new Vector3(0, -0.07f, 0.18f), new(0.07f, 0.055f, 0.07f));
        s.Line(0).Use("#1F5F5A").Ball(HopperHead + new Vector3(0, -0.045f, 0.25f), new(0.036f, 0.028f, 0.022f))
            .Line(1).Smile(HopperHead, HopperHeadSize, 29, 4, 0.062f, mouth: 0);
        s.ForEachSide(side => s.Use(fur)
            .Tube([HopperHead + new Vector3(side * 0.15f, 0.15f, -0.02f), HopperHead + new Vector3(side * 0.21f, 0.27f, -0.04f),
                HopperHead + new Vector3(side * 0.25f, 0.42f, -0.08f)], [0.075f, 0.065f, 0.008f], 0.7f));
        // The tail rises behind the head and rolls up sideways, so that its spiral shows from the front.
        var roll = Enumerable.Range(0, 9)
            .Select(i => Compass.ClockDirection(i * 54.4f - 126) * (0.33f - i * 0.033f) + new Vector3(0.06f, 0.72f, -0.44f - i * 0.004f));
        s.On(Bone.Tail).Use(Paint.Grow("#2FA693", "#F2FFF8"))
            .Tube([new(0, 0.14f, -0.16f), new(-0.14f, 0.24f, -0.36f), .. roll], [0.06f, 0.10f, 0.135f, 0.145f, 0.145f, 0.14f, 0.125f, 0.11f, 0.095f,
                0.08f, 0.03f], steps: 2);
        // An acorn before its chest.
        return s.On(Bone.Body).Use("#F5A552").Ball(new(0, 0.29f, 0.245f), new(0.065f, 0.075f, 0.065f))
            .Use("#8A4A36").Ball(new(0, 0.345f, 0.245f), new(0.08f, 0.04f, 0.08f));
    }

    /// <summary>Poison: a spotted frog with eyes on top, so that they show from above.</summary>
    public static Sculpt Frog(float detail)
    {
        Paint green = Paint.Fade("#B6F04E", "#5FB030"), violet = "#8E4FD0", belly = "#F4FBC9";
        var s = PetPivots(new Sculpt(detail), 0.20f, 0.12f);
        Vector3 body = new(0, 0.28f, 0), size = new(0.31f, 0.23f, 0.29f);
        s.On(Bone.Body).Use(green).Ball(body, size, steps: 6).Use(belly).Ball(new(0, 0.22f, 0.06f), new(0.265f, 0.17f, 0.26f));
        s.Line(0).Use(violet);
        foreach (var (yaw, pitch, radius) in new[]
        {
            (180f, 40f, 0.075f),
            (120f, 35f, 0.055f),
            (-125f, 30f, 0.065f),
            (150f, 8f, 0.05f),
            (-160f, 5f, 0.055f),
            (60f, 62f, 0.04f),
        })
            s.Spot(body, size, yaw, pitch, new(radius, radius, 0.015f));
        s.Line(1).On(Bone.Head).ForEachSide(side =>
        {
            var eye = new Vector3(side * 0.17f, 0.50f, 0.09f);
            s.Use(green).Ball(eye, new(0.115f, 0.11f, 0.11f), steps: 5).Line(0);
            s.Use("#FFFFFF").Spot(eye, new(0.115f, 0.11f, 0.11f), side * 8, -4, new(0.078f, 0.078f, 0.03f))
                .Use("#2A1636").Spot(eye, new(0.115f, 0.11f, 0.11f), side * 4, -3, new(0.047f, 0.058f, 0.02f), lift: 0.022f).Line(1);
        });
        s.Line(0).Use("#3F6F2A").Spot(body, size, 0, 2, new(0.13f, 0.014f, 0.02f))
            .Use("#F79389").ForEachSide(side => s.Spot(body, size, side * 40, 4, new(0.04f, 0.025f, 0.012f))).Line(1);
        return s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(green).Ball(new(side * 0.27f, 0.16f, -0.12f), new(0.11f, 0.13f, 0.16f))
                .Use(violet).Ball(new(side * 0.33f, 0.035f, 0), new(0.09f, 0.035f, 0.12f));
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR).Use(violet).Ball(new(side * 0.15f, 0.04f, 0.24f), new(0.07f, 0.04f, 0.08f));
        });
    }
}
