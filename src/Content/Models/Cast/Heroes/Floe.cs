namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: a small shaman dressed as a whale: its upper jaw is the hood, its lower jaw the collar, its tail stands up behind.</summary>
    public static Sculpt Floe(float detail)
    {
        const string skin = "#E3A67C";
        Paint whale = Paint.Fade("#5AA8F2", "#2A5CB0"), belly = Paint.Fade("#FFFFFF", "#C4E2F7"), teal = Paint.Fade("#2F8FA8", "#1F5F80"),
            leather = "#B9825F", bone = Paint.Fade("#FFF8E6", "#DCC8A8"), ice = Paint.Light("#8FEBFF", 0.65f), groove = "#7FB4E0";
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Tail, 0, 0.95f, -0.35f).Pivot(Bone.TailEnd, 0, 0.95f, -0.90f).Legs(teal, leather, belly)
            .Arms(belly, skin, leather);

        s.On(Bone.Body).Use(teal).Lathe([new(0.12f, 0.80f), new(0.24f, 0.66f), new(0.26f, 0.46f), new(0.33f, 0.29f), new(0.26f, 0.30f)]);
        s.Use(belly).Lathe([new(0.28f, 0.25f), new(0.35f, 0.25f), new(0.345f, 0.32f), new(0.28f, 0.33f)], steps: 1);
        // The lower jaw: white, with grooves.
        s.Lathe([new(0.16f, 0.66f), new(0.34f, 0.64f), new(0.42f, 0.76f), new(0.36f, 0.86f), new(0.22f, 0.82f)], new(0, -0.02f, 0.01f))
            .Line(0).Use(groove);
        foreach (var spoke in Compass.Spokes(17).Where(k => k.Direction.Z > 0.3f))
            s.Tube([spoke.At(0.35f, 0.63f), spoke.At(0.425f, 0.74f), spoke.At(0.39f, 0.83f)], [0.008f, 0.018f, 0.008f], sides: 5, steps: 2);
        s.Line(1);

        s.Face(skin, "#2F9FE0", "#23385A", tilt: -10).ClosedEyes(skin).LaughingMouth();
        s.Use(Paint.Grow("#1D2F52", "#3F6496")).Strand(4, 50, 26, 21, 0.11f).Strand(-4, 50, -26, 21, 0.11f).Strand(34, 46, 60, -8, 0.11f)
            .Strand(-34, 46, -60, -8, 0.11f);

        // The upper jaw: a broad snout over the forehead, eyes at its sides, a spout.
        Vector3 head = new(0, 1.50f, -0.07f), size = new(0.57f, 0.32f, 0.58f);
        s.Use(whale).Ball(Body.Head + new Vector3(0, 0.08f, -0.10f), new(0.51f, 0.47f, 0.45f), steps: 6).Ball(head, size, box: 0.04f, steps: 7);
        s.Use(belly).Lathe([new(0.44f, -0.055f), new(0.54f, -0.045f), new(0.575f, 0.015f), new(0.50f, 0.05f)], new(0, 1.385f, -0.07f),
            new(-4, 0, 0), sides: 20, size: new(1.045f, 1, 1.055f));
        s.Line(0).ForEachSide(side => s.Use("#FFFFFF").Spot(head, size, side * 44, 14, new(0.10f, 0.105f, 0.05f), lift: 0.02f, steps: 4)
            .Use("#1D2F52").Spot(head, size, side * 41, 13, new(0.06f, 0.075f, 0.03f), lift: 0.06f, steps: 4)).Line(1);
        s.On(Bone.Hair).Use(ice)
            .ForEachSide(side => s.Tube([new(0, 1.78f, -0.10f), new(side * 0.04f, 1.95f, -0.10f), new(side * 0.18f, 2.03f, -0.10f),
                new(side * 0.25f, 1.91f, -0.10f)], [0.045f, 0.055f, 0.055f, 0.01f]));

        // The whale's back runs down and up again into the tail fin.
        s.On(Bone.Tail, p => (-p.Z - 0.65f) / 0.3f)
            .Use(whale).Tube([new(0, 1.06f, -0.40f), new(0, 0.90f, -0.60f), new(0, 0.92f, -0.88f), new(0, 1.14f, -1.08f)],
                [0.32f, 0.30f, 0.20f, 0.10f], sides: 10);
        s.On(Bone.TailEnd)
            .ForEachSide(side => s.Plate([new(0, -0.10f), new(0.26f, -0.06f), new(0.64f, -0.04f), new(1.02f, 0.18f), new(0.64f, 0.28f), new(0.24f, 0.28f),
                new(0, 0.14f)], 0.05f, new(0, 1.18f, -1.09f), new(-24, side > 0 ? 0 : 180, 0)));

        Vector3 grip = Body.GripR, left = Body.GripL + new Vector3(0.10f, 0.08f, 0.10f);
        s.On(Bone.Tool).Use(bone).Tube([grip - Vector3.UnitZ * 0.16f, grip + Vector3.UnitZ * 0.46f], [0.035f, 0.035f])
            .Ball(grip + Vector3.UnitZ * 0.50f, new(0.10f), steps: 5);
        s.On(Bone.HandL).Use(bone).Lathe([new(0.28f, -0.06f), new(0.34f, -0.05f), new(0.34f, 0.05f), new(0.28f, 0.06f)], left, sides: 18, steps: 1);
        s.Use(ice).Lathe([new(0, -0.045f), new(0.29f, -0.04f), new(0.29f, 0.04f), new(0, 0.05f)], left, sides: 18, steps: 1).Line(0).Use("#3F8FE0");
        // A star of frost on the skin of the drum.
        for (var i = 0; i < 3; i++)
            s.Ball(left + new Vector3(0, 0.045f, 0), new(0.20f, 0.012f, 0.024f), new(0, i * 60, 0), box: 0.5f, steps: 3);
        return s.Line(1);
    }
}
