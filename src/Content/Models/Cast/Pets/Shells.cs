namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 ShellHead = new(0, 0.36f, 0.36f), ShellHeadSize = new(0.225f, 0.20f, 0.20f);

    private static Sculpt ShellBody(float detail, Paint skin, Paint belly)
    {
        var s = PetPivots(new Sculpt(detail), 0.16f, 0.20f).Pivot(Bone.Head, 0, 0.22f, 0.20f).Pivot(Bone.Tail, 0, 0.16f, -0.30f)
            .Pivot(Bone.Cape, 0, 0.20f, 0);
        s.On(Bone.Body).Use(belly).Ball(new(0, 0.18f, 0), new(0.30f, 0.11f, 0.32f), box: 0.1f);
        return s.BothSides(side =>
        {
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR).Use(skin).Ball(new(side * 0.25f, 0.09f, 0.20f), new(0.095f, 0.10f, 0.11f), steps: 4);
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(skin).Ball(new(side * 0.25f, 0.09f, -0.20f), new(0.095f, 0.10f, 0.11f), steps: 4);
        });
    }

    /// <summary>Fire: a tortoise with a volcano for a shell.</summary>
    public static Sculpt Magma(float detail)
    {
        Paint skin = Paint.Fade("#FFB45A", "#E8702E"), rock = Paint.Fade("#A8505A", "#5A2440"), lava = Paint.Light("#FF8A2A"),
            heart = Paint.Light("#FFE06A");
        var s = ShellBody(detail, skin, "#FFE3B0");
        s.On(Bone.Cape)
            .Use(rock).Lathe([new(0.30f, 0.15f), new(0.39f, 0.18f), new(0.37f, 0.27f), new(0.26f, 0.42f), new(0.16f, 0.62f), new(0.12f, 0.62f),
                new(0.08f, 0.54f)], new(0, 0, -0.03f), sides: 14);
        s.Use(lava).Lathe([new(0, 0.585f), new(0.13f, 0.58f)], new(0, 0, -0.03f), sides: 10, steps: 1)
            .Use(heart).Ball(new(0, 0.585f, -0.03f), new(0.08f, 0.03f, 0.08f), steps: 3).Use(lava);
        foreach (var (yaw, endHeight) in new[] { (20f, 0.32f), (110f, 0.40f), (-70f, 0.36f), (190f, 0.28f), (-130f, 0.42f) })
        {
            Vector3 At(float radius, float height) => new Spoke(0, yaw).At(radius, height) - Vector3.UnitZ * 0.03f;
            s.Tube([At(0.13f, 0.62f), At(0.20f, 0.54f), At(0.20f + (0.60f - endHeight) * 0.32f, endHeight + 0.05f), At(0.24f + (0.60f - endHeight) * 0.34f, endHeight)],
                [0.04f, 0.045f, 0.045f, 0.055f], 0.7f, steps: 2);
        }
        s.On(Bone.Head).Use(skin).Ball(ShellHead, ShellHeadSize, steps: 6).Smile(ShellHead, ShellHeadSize, 27, 8, 0.056f, -16)
            .Use("#C9502E").BothSides(side => s.Spot(ShellHead, ShellHeadSize, side * 27, 36, new(0.065f, 0.02f, 0.03f), roll: side * 14));
        s.On(Bone.Cape)
            .Use(Flame).Tube([new(0, 0.57f, -0.03f), new(0.03f, 0.72f, -0.04f), new(-0.03f, 0.90f, -0.08f)], [0.075f, 0.10f, 0.006f], steps: 3)
            .BothSides(side => s.Tube([new(side * 0.06f, 0.58f, -0.03f), new(side * 0.13f, 0.70f, -0.04f), new(side * 0.15f, 0.80f, -0.08f)],
                [0.045f, 0.055f, 0.006f], steps: 2));
        return s.On(Bone.Tail).Use(skin).Tube([new(0, 0.16f, -0.30f), new(0, 0.18f, -0.42f), new(0, 0.26f, -0.50f)], [0.06f, 0.045f, 0.008f]);
    }

    /// <summary>Poison: a snail with a toadstool for a shell.</summary>
    public static Sculpt Truffle(float detail)
    {
        Paint skin = Paint.Fade("#C8F56A", "#6FB030"), cap = Paint.Fade("#B26AF0", "#5E2CA8"), stalk = Paint.Fade("#FFF8E0", "#E8C9A0");
        var s = PetPivots(new Sculpt(detail), 0.10f, 0.16f).Pivot(Bone.Head, 0, 0.20f, 0.22f).Pivot(Bone.Cape, 0, 0.16f, -0.04f);
        s.On(Bone.Body)
            .Use(skin).Tube([new(0, 0.09f, -0.48f), new(0, 0.10f, -0.20f), new(0, 0.12f, 0.14f), new(0, 0.30f, 0.30f)], [0.03f, 0.17f, 0.18f, 0.15f],
                sides: 9).Use("#F4FBC9").Ball(new(0, 0.05f, 0.02f), new(0.20f, 0.05f, 0.30f), steps: 4);
        Vector3 head = new(0, 0.42f, 0.34f), headSize = new(0.205f, 0.185f, 0.18f);
        s.On(Bone.Head).Use(skin).Ball(head, headSize, steps: 5).Smile(head, headSize, 34, -8, 0.0f, -12, -4);
        s.BothSides(side =>
        {
            Vector3 eye = head + new Vector3(side * 0.25f, 0.27f, 0.08f), ball = new(0.096f, 0.096f, 0.088f);
            s.Use(skin).Tube([head + new Vector3(side * 0.09f, 0.12f, 0.02f), eye], [0.04f, 0.04f], sides: 6, steps: 1)
                .Use("#FFFFFF").Ball(eye, ball, steps: 4).Line(0).Use(Night).Spot(eye, ball, side * -4, 12, new(0.042f, 0.052f, 0.02f))
                .Use(Paint.Light("#FFFFFF")).Spot(eye, ball, side * -4 - 10, 26, new(0.017f, 0.018f, 0.01f), lift: 0.014f).Line(1);
        });
        Vector3 house = new(0, 0.30f, -0.10f);
        s.On(Bone.Cape).Use(stalk).Ball(house, new(0.20f, 0.19f, 0.20f), taper: 0.08f)
            .Use("#8A4A36").Spot(house, new(0.20f, 0.19f, 0.20f), 100, 0, new(0.06f, 0.085f, 0.03f), steps: 4)
            .Use(cap).Lathe([new(0, 0.34f), new(0.18f, 0.30f), new(0.35f, 0.14f), new(0.39f, 0), new(0.32f, -0.05f), new(0.12f, 0)],
                house + new Vector3(0, 0.16f, 0), new(-8, 0, 0), sides: 16);
        s.Line(0).Use("#DFFF8A");
        foreach (var (yaw, pitch, radius) in new[]
        {
            (0f, 62f, 0.085f),
            (70f, 34f, 0.075f),
            (-60f, 36f, 0.08f),
            (140f, 38f, 0.08f),
            (-140f, 34f, 0.07f),
            (10f, 24f, 0.06f),
            (180f, 70f, 0.05f),
        })
            s.Spot(house + new Vector3(0, 0.16f, 0), new(0.385f, 0.335f, 0.385f), yaw, pitch, new(radius, radius, 0.02f), lift: -0.004f);
        return s.Line(1);
    }

    /// <summary>Lightning: a hedgehog with spines like bolts of lightning.</summary>
    public static Sculpt Static(float detail)
    {
        Paint fur = Paint.Fade("#FFF0C0", "#F0B860"), violet = Paint.Fade("#6A5AD8", "#3A2E8A");
        var s = ShellBody(detail, "#F0B860", "#FFF8E0");
        Vector3 shell = new(0, 0.31f, -0.06f), shellSize = new(0.32f, 0.25f, 0.33f);
        s.On(Bone.Cape).Use(violet).Ball(shell, shellSize, steps: 5);
        foreach (var (pitch, count, length, shift) in new[] { (8f, 9, 0.24f, 0f), (36f, 7, 0.30f, 0.5f), (64f, 4, 0.32f, 0.2f) })
            for (var i = 0; i < count; i++)
            {
                // Spines all around, except over the face.
                var yaw = 60 + (i + shift * 0.5f) * 240f / (count - 1 + shift);
                Vector3 direction = Compass.Direction(yaw, pitch), root = shell + direction * shellSize * 0.9f, fall = new(0, 0.02f, -0.10f);
                s.Use((i + (int)pitch) % 2 == 0 ? Paint.Grow("#F7A92A", "#FFF27A") : Paint.Grow("#43379E", "#9A8BFF"))
                    .Tube([root, root + direction * (length * 0.55f) + fall * 0.3f, root + direction * length + fall], [0.075f, 0.06f, 0.006f], sides: 6,
                        steps: 1);
            }
        s.On(Bone.Head).Use(fur).Ball(ShellHead + new Vector3(0, -0.01f, -0.03f), ShellHeadSize * 1.06f, steps: 6)
            .Smile(ShellHead + new Vector3(0, -0.01f, -0.03f), ShellHeadSize * 1.06f, 30, 10, 0.058f, 0);
        s.Use(fur).Tube([ShellHead + new Vector3(0, -0.05f, 0.12f), ShellHead + new Vector3(0, -0.03f, 0.27f)], [0.09f, 0.04f], steps: 2)
            .Use(Night).Ball(ShellHead + new Vector3(0, -0.015f, 0.30f), new(0.045f, 0.04f, 0.04f), steps: 4);
        s.Use(fur).BothSides(side => s.Ball(ShellHead + new Vector3(side * 0.17f, 0.15f, -0.06f), new(0.07f, 0.075f, 0.04f), steps: 4));
        return s.Use(Paint.Light("#FFF07A", 0.85f))
            .Plate([new(0.05f, 0.16f), new(-0.08f, 0), new(-0.01f, 0), new(-0.03f, -0.12f), new(0.09f, 0.04f), new(0.02f, 0.04f)], 0.025f,
                ShellHead + new Vector3(0, 0.25f, -0.02f), new(-30, 0, 0));
    }
}
