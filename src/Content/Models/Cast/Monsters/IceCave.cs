namespace Content;

/// <summary>Monsters of the second chapter, the ice cave: berry red, plum and cream, to stand out from the blue floor there.</summary>
public static partial class MonsterRecipes
{
    /// <summary>Archer: a thick parka, fur around two eyes, and a long blowpipe like a horn.</summary>
    public static Sculpt Huffle(float detail)
    {
        Paint coat = Paint.Fade("#FFA544", "#C9482F"), fur = Paint.Fade("#FFF3DE", "#EDB89C"), wood = Paint.Fade("#B5623F", "#6E2F3A"),
            gold = Paint.Metal("#FFC64B");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.14f, 0).Pivot(Bone.Head, 0, 0.40f, 0).Pivot(Bone.Hair, 0, 0.94f, -0.16f)
            .Boots("#5A2440", 0.12f, 1.1f);
        s.On(Bone.Body).Use(coat).Ball(new(0, 0.31f, -0.02f), new(0.28f, 0.24f, 0.25f), box: 0.1f, taper: -0.12f)
            .Use(fur).Lathe([new(0.24f, 0.11f), new(0.31f, 0.13f), new(0.30f, 0.21f), new(0.24f, 0.21f)], new(0, 0, -0.02f), sides: 14, steps: 1);
        Vector3 head = new(0, 0.66f, 0.04f), size = new(0.30f, 0.27f, 0.27f);
        s.On(Bone.Head).Use(coat).Ball(head + new Vector3(0, 0.03f, -0.12f), new(0.36f, 0.33f, 0.30f), steps: 6);
        s.Use("#7A2A55").Ball(head, size, steps: 5).AngryEyes(head, size, 26, 10, 0.085f, "#3A1530");
        // The fur opens upwards, so that the eyes show from above.
        Vector3[] ring = [.. Enumerable.Range(0, 9).Select(i => Compass.ClockDirection(i * 45 - 180))
            .Select(rim => head + new Vector3(rim.X * 0.30f, rim.Y * 0.27f + 0.01f, 0.15f - rim.Y * 0.07f))];
        s.Use(fur).Tube(ring, [0.075f, 0.085f, 0.095f, 0.10f, 0.105f, 0.10f, 0.095f, 0.085f, 0.075f], sides: 7, steps: 2);
        s.On(Bone.Hair).Use(fur).Ball(new(0, 1.00f, -0.20f), new(0.115f));
        // The blowpipe is on the bone Head, and so are the mittens that hold it.
        s.On(Bone.Head).Use(wood).Tube([new(0, 0.53f, 0.27f), new(0, 0.52f, 0.70f), new(0, 0.56f, 1.08f)], [0.042f, 0.052f, 0.10f], steps: 2);
        s.Use(gold).Tube([new(0, 0.52f, 0.50f), new(0, 0.52f, 0.56f)], [0.065f, 0.065f])
            .Tube([new(0, 0.555f, 1.05f), new(0, 0.57f, 1.14f)], [0.12f, 0.16f])
            .Line(0).Use(Paint.Light("#FF3D7F")).Ball(new(0, 0.58f, 1.25f), new(0.095f, 0.095f, 0.06f), steps: 3).Line(1);
        return s.ForEachSide(side => s.Use(coat)
            .Tube([new(side * 0.22f, 0.40f, 0.04f), new(side * 0.27f, 0.42f, 0.24f), new(side * 0.10f, 0.48f, 0.42f + side * 0.09f)],
                [0.085f, 0.08f, 0.08f], steps: 3).Use(fur).Ball(new(side * 0.06f, 0.50f, 0.44f + side * 0.10f), new(0.085f, 0.08f, 0.08f)));
    }

    /// <summary>Summoner: a shaggy drummer under antlers wider than itself.</summary>
    public static Sculpt Tomtom(float detail)
    {
        Paint fur = Paint.Grow("#C2488E", "#FF9ACB"), skin = Paint.Fade("#FFD9B0", "#E89A8A"), antler = Paint.Grow("#C98A5A", "#FFF0CC"),
            gold = Paint.Metal("#FFC64B");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.12f, 0).Pivot(Bone.Head, 0, 0.62f, 0).Pivot(Bone.ArmL, 0.26f, 0.56f, 0.04f)
            .Pivot(Bone.ArmR, -0.26f, 0.56f, 0.04f).Boots(skin, 0.14f, 1.2f);
        s.On(Bone.Body).Use(Paint.Fade("#F06AAE", "#9A2E74")).Ball(new(0, 0.42f, -0.03f), new(0.31f, 0.34f, 0.27f), taper: -0.14f);
        foreach (var (yaw, y) in new[]
        {
            (95, 0.40f),
            (135, 0.44f),
            (180, 0.40f),
            (225, 0.44f),
            (265, 0.40f),
            (115, 0.66f),
            (160, 0.68f),
            (205, 0.68f),
            (250, 0.66f),
        })
        {
            var spoke = new Spoke(0, yaw);
            s.Use(fur).Tube([spoke.At(0.19f, y + 0.05f), spoke.At(0.335f, y - 0.08f), spoke.At(0.40f, y - 0.30f)], [0.10f, 0.13f, 0.008f], 0.5f,
                spoke.Direction, sides: 6, steps: 2);
        }
        Vector3 head = new(0, 0.84f, 0.06f), size = new(0.28f, 0.24f, 0.25f);
        s.On(Bone.Head).Use(Paint.Fade("#F47AB8", "#A83A80")).Ball(head + new Vector3(0, 0.04f, -0.06f), new(0.325f, 0.29f, 0.28f), steps: 6);
        s.Use(skin).Ball(head, size, steps: 5).AngryEyes(head, size, 25, 4, 0.08f, "#6E1F48");
        s.Line(0).Use("#FFFFFF")
            .ForEachSide(side => s.Tube([head + new Vector3(side * 0.075f, -0.15f, 0.205f), head + new Vector3(side * 0.08f, -0.07f, 0.25f)],
                [0.028f, 0.005f], sides: 5)).Line(1);
        s.Use(fur).Tube([head + new Vector3(0, 0.26f, -0.02f), head + new Vector3(-0.05f, 0.26f, 0.20f), head + new Vector3(-0.10f, 0.12f, 0.30f)],
            [0.10f, 0.10f, 0.008f], 0.6f, steps: 2)
            .Tube([head + new Vector3(0, 0.26f, -0.02f), head + new Vector3(0.12f, 0.25f, 0.16f), head + new Vector3(0.17f, 0.15f, 0.24f)],
                [0.09f, 0.08f, 0.008f], 0.6f, steps: 2);
        s.ForEachSide(side =>
        {
            Vector3 At(float x, float y, float z) => head + new Vector3(side * x, y, z);
            s.On(Bone.Head)
                .Use(antler).Tube([At(0.14f, 0.22f, -0.06f), At(0.38f, 0.30f, -0.10f), At(0.64f, 0.40f, -0.06f), At(0.76f, 0.64f, 0.0f)],
                    [0.06f, 0.062f, 0.055f, 0.008f], steps: 3)
                .Tube([At(0.36f, 0.29f, -0.10f), At(0.40f, 0.46f, -0.10f), At(0.36f, 0.62f, -0.06f)], [0.05f, 0.045f, 0.008f], steps: 2)
                .Tube([At(0.58f, 0.37f, -0.06f), At(0.78f, 0.34f, 0.02f), At(0.92f, 0.42f, 0.08f)], [0.048f, 0.042f, 0.008f], steps: 2);
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR).Use(Paint.Fade("#F06AAE", "#A83A80"))
                .Tube([new(side * 0.25f, 0.58f, 0.02f), new(side * 0.42f, 0.50f, 0.12f), new(side * 0.38f, 0.54f, 0.30f)], [0.10f, 0.095f, 0.085f],
                    steps: 3).Use(skin).Ball(new(side * 0.36f, 0.55f, 0.36f), new(0.08f));
            s.Use("#7A3B32").Tube([new(side * 0.38f, 0.55f, 0.30f), new(side * 0.25f, 0.62f, 0.56f)], [0.022f, 0.022f], sides: 5)
                .Use("#FFC64B").Ball(new(side * 0.24f, 0.63f, 0.59f), new(0.07f), steps: 3);
        });
        // The drum leans forward, so that its skin shows.
        Vector3 drum = new(0, 0.36f, 0.36f), tilt = new(24, 0, 0);
        s.On(Bone.Body).Use(Paint.Fade("#E2384E", "#8E1F44"))
            .Lathe([new(0.16f, -0.15f), new(0.235f, -0.14f), new(0.25f, 0), new(0.235f, 0.12f), new(0.16f, 0.12f)], drum, tilt, sides: 14, steps: 1);
        s.Use(gold).Lathe([new(0.22f, 0.08f), new(0.265f, 0.09f), new(0.265f, 0.14f), new(0.20f, 0.145f)], drum, tilt, sides: 14, steps: 1);
        return s.Line(0).Use("#FFF3DC").Lathe([new(0, 0.15f), new(0.215f, 0.148f), new(0.215f, 0.10f)], drum, tilt, sides: 14, steps: 1).Line(1);
    }

    /// <summary>Bomber: a floating puffer fish with spikes on all sides.</summary>
    public static Sculpt Prickle(float detail)
    {
        Paint skin = Paint.Fade("#A84AD0", "#FFB0A0"), spike = Paint.Grow("#FF7A9C", "#FFF6E6"), fin = Paint.Grow("#D0449A", "#FFC06A");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.72f, 0).Pivot(Bone.ArmL, 0.34f, 0.70f, 0.02f).Pivot(Bone.ArmR, -0.34f, 0.70f, 0.02f)
            .Pivot(Bone.Tail, 0, 0.74f, -0.34f);
        Vector3 body = new(0, 0.72f, 0), size = new(0.38f, 0.35f, 0.37f);
        s.On(Bone.Body).Use(skin).Ball(body, size, steps: 7);
        s.Line(0).ForEachSide(side => s.Use(Dark).Spot(body, size, side * 30, 18, new(0.115f, 0.115f, 0.05f), steps: 4)
            .Use(EyeGlow).Spot(body, size, side * 30, 18, new(0.094f, 0.094f, 0.045f), lift: 0.022f, steps: 4)
            .Use(Dark).Spot(body, size, side * 26, 18, new(0.030f, 0.048f, 0.02f), lift: 0.062f)
            .Use("#6E2C9C").Spot(body, size, side * 31, 35, new(0.125f, 0.042f, 0.06f), roll: side * 22, lift: 0.02f, steps: 4)).Line(1);
        s.Use("#FF6A8C").Add(Solid.Lathe([new(0.035f, -0.03f), new(0.095f, -0.01f), new(0.085f, 0.045f), new(0.03f, 0.03f)], 10, 1),
            body + new Vector3(0, -0.06f, 0.37f), Vector3.One, new(84, 0, 0));
        foreach (var (yaw, pitch) in new[]
        {
            (26, 62),
            (-26, 62),
            (72, 38),
            (-72, 38),
            (122, 34),
            (-122, 34),
            (180, 46),
            (180, 84),
            (84, 2),
            (-84, 2),
            (150, 0),
            (-150, 0),
            (0, -52),
            (80, -42),
            (-80, -42),
            (165, -40),
        })
        {
            var direction = Compass.Direction(yaw, pitch);
            s.Use(spike).Tube([body + direction * size * 0.92f, body + direction * (size + new Vector3(0.20f))], [0.075f, 0.006f], sides: 6);
        }
        s.ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(fin).Tube([new(side * 0.34f, 0.66f, 0.06f), new(side * 0.50f, 0.62f, 0.04f), new(side * 0.62f, 0.70f, 0)], [0.04f, 0.10f, 0.04f],
                0.35f, Vector3.UnitZ));
        return s.On(Bone.Tail).Use(fin)
            .ForEachSide(side => s.Tube([new(0, 0.74f, -0.32f), new(side * 0.06f, 0.78f, -0.52f), new(side * 0.20f, 0.84f, -0.68f)], [0.06f, 0.10f, 0.01f],
                0.5f, Vector3.UnitY));
    }
}
