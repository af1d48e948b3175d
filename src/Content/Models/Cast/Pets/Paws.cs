namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 PawsHead = new(0, 0.52f, 0.18f), PawsHeadSize = new(0.28f, 0.24f, 0.24f);

    private static Sculpt PawsBody(float detail, Paint fur, Paint belly, Paint feet)
    {
        var s = PetPivots(new Sculpt(detail), 0.24f, 0.14f);
        s.On(Bone.Body).Use(fur).Ball(new(0, 0.29f, -0.06f), new(0.195f, 0.175f, 0.26f))
            .Use(belly).Ball(new(0, 0.25f, 0.02f), new(0.155f, 0.145f, 0.20f), steps: 4);
        return s.ForEachSide(side => Feet(s, side, 0.11f, 0.13f, feet, -0.20f));
    }

    /// <summary>Fire: a fox kit, its tail ending in a flame.</summary>
    public static Sculpt Fox(float detail)
    {
        Paint fur = Paint.Fade("#FF9A48", "#E8622C"), cream = "#FFF1DC", dark = "#6B2C30";
        var s = PetPivots(new Sculpt(detail), 0.24f, 0.14f);
        Vector3 head = new(0, 0.50f, 0.20f), headSize = new(0.27f, 0.23f, 0.23f);
        s.On(Bone.Body).Use(fur).Ball(new(0, 0.28f, -0.06f), new(0.19f, 0.17f, 0.26f));
        s.ForEachSide(side => Feet(s, side, 0.10f, 0.13f, dark, -0.20f));
        s.On(Bone.Head).Use(fur).Ball(head, headSize, taper: -0.05f, steps: 6);
        s.Use(cream).ForEachSide(side => s.Ball(head + new Vector3(side * 0.13f, -0.09f, 0.09f), new(0.15f, 0.10f, 0.13f), new(0, 0, side * 18)))
            .Ball(head + new Vector3(0, -0.08f, 0.20f), new(0.08f, 0.06f, 0.09f), steps: 5);
        s.Line(0).Use(dark).Ball(head + new Vector3(0, -0.03f, 0.285f), new(0.055f, 0.042f, 0.035f), steps: 4).Line(1);
        s.ForEachSide(side => s.Use(Paint.Fade("#6B2C30", "#F07A35"))
            .Plate([new(-0.10f, 0), new(-0.07f, 0.16f), new(0.02f, 0.30f), new(0.09f, 0.14f), new(0.09f, 0)], 0.05f,
                head + new Vector3(side * 0.16f, 0.13f, 0), new(-12, 0, side * -18)));
        s.Eyes(head, headSize, 27, 4);
        s.On(Bone.Tail, p => (-p.Z - 0.35f) / 0.3f)
            .Use(fur).Tube([new(0, 0.32f, -0.28f), new(0, 0.42f, -0.48f), new(0, 0.60f, -0.62f)], [0.07f, 0.16f, 0.15f]);
        return s.Use(Paint.Light("#FFD24A", 0.8f))
            .Tube([new(0, 0.58f, -0.60f), new(0.02f, 0.76f, -0.66f), new(-0.02f, 0.96f, -0.62f)], [0.145f, 0.12f, 0.01f]);
    }

    /// <summary>Fire: a lion cub with a mane of fire.</summary>
    public static Sculpt Scorch(float detail)
    {
        Paint fur = Paint.Fade("#FFC766", "#F08A35"), cream = "#FFF1DC";
        var s = PawsBody(detail, fur, cream, "#C9502E");
        s.On(Bone.Head).Use(Flame);
        for (var i = 0; i < 11; i++)
        {
            var length = 0.24f + 0.07f * MathF.Sin(i * 2.3f);
            Vector3 direction = Compass.ClockDirection((i - 5) * 30), root = PawsHead + direction * new Vector3(0.20f, 0.17f, 0) - Vector3.UnitZ * 0.05f;
            s.Tube([root, root + direction * (length * 0.6f) + new Vector3(0.03f, 0, -0.04f), root + direction * length + new Vector3(-0.03f, 0.05f, -0.13f)],
                [0.10f, 0.095f, 0.008f], 0.8f, Vector3.UnitZ, sides: 6, steps: 2);
        }
        s.Use(fur).Ball(PawsHead, PawsHeadSize, steps: 6)
            .Use(cream).ForEachSide(side => s.Ball(PawsHead + new Vector3(side * 0.065f, -0.09f, 0.20f), new(0.085f, 0.065f, 0.06f)));
        s.Line(0).Use("#8E2F2A").Ball(PawsHead + new Vector3(0, -0.045f, 0.255f), new(0.045f, 0.032f, 0.03f))
            .Line(1).Smile(PawsHead, PawsHeadSize, 28, 4, mouth: 0);
        s.ForEachSide(side => s.Use(fur).Ball(PawsHead + new Vector3(side * 0.21f, 0.20f, 0.02f), new(0.085f, 0.085f, 0.05f)));
        s.On(Bone.Tail).Use(fur).Tube([new(0, 0.32f, -0.28f), new(0.04f, 0.44f, -0.46f), new(0, 0.64f, -0.50f)], [0.045f, 0.04f, 0.04f]);
        return s.Use(Flame).Tube([new(0, 0.62f, -0.50f), new(0.03f, 0.74f, -0.51f), new(-0.03f, 0.92f, -0.54f)], [0.07f, 0.10f, 0.008f], steps: 3);
    }

    /// <summary>Ice: a fawn with crystals instead of antlers.</summary>
    public static Sculpt Sleet(float detail)
    {
        Paint fur = Paint.Fade("#9AD6FF", "#4F93E8"), cream = "#F6FCFF", ice = Paint.Metal("#7FDCFF", 0.8f), tip = Paint.Metal("#EAFBFF");
        var s = PawsBody(detail, fur, cream, "#3D5FB0");
        s.On(Bone.Body).Line(0).Use(cream);
        foreach (var (yaw, pitch) in new[] { (150, 50), (-150, 50), (175, 25), (120, 25), (-120, 25), (90, 55), (-90, 55) })
            s.Spot(new(0, 0.29f, -0.06f), new(0.195f, 0.175f, 0.26f), yaw, pitch, new(0.036f, 0.036f, 0.012f));
        s.Line(1).On(Bone.Head).Use(fur).Ball(PawsHead, PawsHeadSize, taper: 0.08f, steps: 6)
            .Use(cream).Ball(PawsHead + new Vector3(0, -0.09f, 0.17f), new(0.12f, 0.09f, 0.11f));
        s.Line(0).Use("#2C4FA8").Ball(PawsHead + new Vector3(0, -0.055f, 0.275f), new(0.042f, 0.032f, 0.025f))
            .Line(1).Smile(PawsHead, PawsHeadSize, 30, 2, 0.066f, mouth: 0);
        s.ForEachSide(side =>
        {
            s.Use(Paint.Grow("#4F93E8", "#BDE8FF"))
                .Tube([PawsHead + new Vector3(side * 0.22f, 0.10f, -0.04f), PawsHead + new Vector3(side * 0.36f, 0.14f, -0.06f),
                    PawsHead + new Vector3(side * 0.50f, 0.06f, -0.08f)], [0.05f, 0.085f, 0.008f], 0.5f);
            Vector3 root = PawsHead + new Vector3(side * 0.12f, 0.18f, -0.04f);
            s.Shard(ice, tip, root, new(side * 0.45f, 1, -0.15f), 0.42f, 0.055f)
                .Shard(ice, tip, root + new Vector3(side * 0.07f, 0.14f, 0), new(side * 1, 0.6f, 0.1f), 0.22f, 0.045f)
                .Shard(ice, tip, root + new Vector3(side * 0.09f, 0.22f, -0.03f), new(side * -0.2f, 1, -0.2f), 0.20f, 0.04f);
        });
        return s.On(Bone.Tail).Use(cream).Ball(new(0, 0.38f, -0.33f), new(0.06f, 0.10f, 0.06f), new(-30, 0, 0));
    }

    /// <summary>Lightning: a lamb with wool like a thundercloud.</summary>
    public static Sculpt Grumble(float detail)
    {
        Paint wool = Paint.Fade("#F6F0FF", "#8F86D8"), gold = Paint.Fade("#FFE66A", "#F5A92A"), bolt = Paint.Light("#FFF07A", 0.85f);
        var s = PawsBody(detail, wool, wool, "#5A4AA8");
        s.On(Bone.Body).Use(wool);
        foreach (var (x, y, z, radius) in new[]
        {
            (0f, 0.44f, -0.04f, 0.15f),
            (0.14f, 0.40f, -0.18f, 0.14f),
            (-0.14f, 0.41f, -0.16f, 0.145f),
            (0.19f, 0.29f, -0.04f, 0.13f),
            (-0.19f, 0.29f, -0.06f, 0.13f),
            (0f, 0.38f, -0.30f, 0.14f),
            (0.12f, 0.26f, -0.29f, 0.12f),
            (-0.12f, 0.26f, -0.29f, 0.12f),
        })
            s.Ball(new(x, y, z), new(radius), steps: 4);
        s.On(Bone.Head).Use(gold).Ball(PawsHead, PawsHeadSize * 0.94f, taper: 0.08f, steps: 6).Smile(PawsHead, PawsHeadSize * 0.94f, 27, -2, 0.064f);
        s.Use(wool).Ball(PawsHead + new Vector3(0, 0.19f, -0.02f), new(0.19f, 0.13f, 0.17f), steps: 4)
            .ForEachSide(side => s.Ball(PawsHead + new Vector3(side * 0.15f, 0.15f, -0.06f), new(0.13f))
                .Use(gold).Ball(PawsHead + new Vector3(side * 0.30f, 0.0f, -0.03f), new(0.11f, 0.055f, 0.06f), new(0, 0, side * -24))
                .Use(bolt).Add(Solid.Plate([new(-0.04f, 0), new(0.07f, 0.13f), new(0.02f, 0.15f), new(0.20f, 0.36f), new(0.13f, 0.14f),
                    new(0.18f, 0.12f), new(0.07f, -0.03f)], 0.035f), PawsHead + new Vector3(side * 0.10f, 0.24f, 0), new(side, 1, 1), new(-14, 0, 0))
                .Use(wool));
        return s.On(Bone.Tail)
            .Use(bolt).Plate([new(-0.03f, 0), new(-0.10f, 0.20f), new(-0.01f, 0.18f), new(-0.07f, 0.42f), new(0.12f, 0.13f), new(0.04f, 0.14f),
                new(0.06f, 0)], 0.035f, new(0, 0.36f, -0.36f), new(-34, 0, 0));
    }

    /// <summary>Poison: a skunk with a huge tail and a bright stripe.</summary>
    public static Sculpt Whiff(float detail)
    {
        Paint fur = Paint.Fade("#8A5AD0", "#46247E"), lime = Paint.Fade("#D8FF7A", "#8DCB2E"), pale = "#F4FBC9";
        var s = PawsBody(detail, fur, pale, "#3A1F66");
        s.On(Bone.Head).Use(fur).Ball(PawsHead, PawsHeadSize, steps: 6);
        s.Use(pale).ForEachSide(side => s.Ball(PawsHead + new Vector3(side * 0.13f, -0.035f, 0.09f), new(0.145f, 0.14f, 0.145f), new(0, 0, side * 12))).Ball(PawsHead + new Vector3(0, -0.08f, 0.19f), new(0.085f, 0.065f, 0.09f));
        s.Line(0).Use("#E8468C").Ball(PawsHead + new Vector3(0, -0.05f, 0.275f), new(0.042f, 0.034f, 0.028f))
            .Line(1).Smile(PawsHead, PawsHeadSize + new Vector3(0, 0, 0.012f), 28, 2, mouth: 0);
        s.ForEachSide(side => s.Use(fur).Ball(PawsHead + new Vector3(side * 0.20f, 0.19f, -0.02f), new(0.085f, 0.095f, 0.05f), new(0, 0, side * -20)));
        s.Use(lime).Tube([PawsHead + new Vector3(0, 0.13f, 0.20f), PawsHead + new Vector3(0, 0.24f, 0.04f),
            PawsHead + new Vector3(0, 0.18f, -0.17f)], [0.02f, 0.085f, 0.07f], 0.4f, Vector3.UnitY);
        Vector3[] tail = [new(0, 0.30f, -0.26f), new(0.04f, 0.42f, -0.52f), new(0.10f, 0.70f, -0.60f), new(0.16f, 0.92f, -0.46f),
            new(0.24f, 0.94f, -0.22f)];
        s.On(Bone.Tail).Use(fur).Tube(tail, [0.07f, 0.18f, 0.25f, 0.22f, 0.03f], sides: 9);
        // The stripe is a second tail, narrower but a little thicker, so that it comes out of the first one in front and behind.
        return s.Use(lime).Tube(tail, [0.08f, 0.195f, 0.268f, 0.238f, 0.04f], 0.36f, Vector3.UnitX, sides: 10);
    }
}
