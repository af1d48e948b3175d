namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Ice: a small shaman dressed as a whale: its upper jaw is the hood, its lower jaw the collar, its tail stands up behind.</summary>
    public static Sculpt Floe(float detail)
    {
        const string skin = "#E3A67C";
        Paint whale = Paint.Fade(top: "#5AA8F2", bottom: "#2A5CB0"), belly = Paint.Fade(top: "#FFFFFF", bottom: "#C4E2F7"),
            teal = Paint.Fade(top: "#2F8FA8", bottom: "#1F5F80"),
            leather = "#B9825F", bone = Paint.Fade(top: "#FFF8E6", bottom: "#DCC8A8"), ice = Paint.Light("#8FEBFF", glow: 0.65f), groove = "#7FB4E0";
        var s = new Sculpt(detail)
            .HeroPivots()
            .Pivot(Bone.Tail, Up(0.95f).Back(0.35f))
            .Pivot(Bone.TailEnd, Up(0.95f).Back(0.90f))
            .Legs(trousers: teal, boots: leather, cuffs: belly)
            .Arms(sleeve: belly, glove: skin, cuff: leather);

        s.On(Bone.Body).Use(teal).Lathe([(radius: 0.12f, height: 0.80f), (0.24f, 0.66f), (0.26f, 0.46f), (0.33f, 0.29f), (0.26f, 0.30f)]);
        s.Use(belly).Lathe([(radius: 0.28f, height: 0.25f), (0.35f, 0.25f), (0.345f, 0.32f), (0.28f, 0.33f)], steps: 1);
        // The lower jaw: white, with grooves.
        s.Lathe([(radius: 0.16f, height: 0.66f), (0.34f, 0.64f), (0.42f, 0.76f), (0.36f, 0.86f), (0.22f, 0.82f)], Down(0.02f).Ahead(0.01f))
            .Use(groove, outline: 0);
        foreach (var spoke in Compass.Spokes(count: 17).Where(k => k.Direction.Z > 0.3f))
            s.Tube([
                (spoke.At(radius: 0.35f, height: 0.63f), radius: 0.008f),
                (spoke.At(radius: 0.425f, height: 0.74f), 0.018f),
                (spoke.At(radius: 0.39f, height: 0.83f), 0.008f),
            ], sides: 5, steps: 2);

        s.Face(skin, iris: "#2F9FE0", brow: "#23385A", tilt: -10).ClosedEyes(skin).LaughingMouth();
        s.Use(Paint.Grow(root: "#1D2F52", tip: "#3F6496")).Strand(from: Toward(left: 4, up: 50), to: Toward(left: 26, up: 21), width: 0.22f)
            .Strand(from: Toward(right: 4, up: 50), to: Toward(right: 26, up: 21), width: 0.22f)
            .Strand(from: Toward(left: 34, up: 46), to: Toward(left: 60, down: 8), width: 0.22f)
            .Strand(from: Toward(right: 34, up: 46), to: Toward(right: 60, down: 8), width: 0.22f);

        // The upper jaw: a broad snout over the forehead, eyes at its sides, a spout.
        Vector3 head = Up(1.50f).Back(0.07f), size = Size(width: 1.14f, height: 0.64f, depth: 1.16f);
        s.Use(whale).Ball(Body.Head.Up(0.08f).Back(0.10f), width: 1.02f, height: 0.94f, depth: 0.90f, steps: 6).Ball(head, size, box: 0.04f, steps: 7);
        s.Use(belly).Lathe([(radius: 0.44f, height: -0.055f), (0.54f, -0.045f), (0.575f, 0.015f), (0.50f, 0.05f)], Up(1.385f).Back(0.07f), Turned(back: 4),
            sides: 20, size: new(1.045f, 1, 1.055f));
        s.BothSides(() => s.Use("#FFFFFF", outline: 0).Spot(head, size, Toward(left: 44, up: 14), width: 0.20f, height: 0.21f, thickness: 0.10f, lift: 0.02f,
            steps: 4)
            .Use("#1D2F52", outline: 0).Spot(head, size, Toward(left: 41, up: 13), width: 0.12f, height: 0.15f, thickness: 0.06f, lift: 0.06f, steps: 4));
        s.On(Bone.Hair).Use(ice).BothSides(() => s.Tube([
            (Up(1.78f).Back(0.10f), radius: 0.045f),
            (Left(0.04f).Up(1.95f).Back(0.10f), 0.055f),
            (Left(0.18f).Up(2.03f).Back(0.10f), 0.055f),
            (Left(0.25f).Up(1.91f).Back(0.10f), 0.01f),
        ]));

        // The whale's back runs down and up again into the tail fin.
        s.On(Bone.Tail, p => (-p.Z - 0.65f) / 0.3f).Use(whale).Tube([
            (Up(1.06f).Back(0.40f), radius: 0.32f),
            (Up(0.90f).Back(0.60f), 0.30f),
            (Up(0.92f).Back(0.88f), 0.20f),
            (Up(1.14f).Back(1.08f), 0.10f),
        ], sides: 10);
        s.On(Bone.TailEnd).ForEachSide(side =>
            s.Plate([new(0, -0.10f), new(0.26f, -0.06f), new(0.64f, -0.04f), new(1.02f, 0.18f), new(0.64f, 0.28f), new(0.24f, 0.28f), new(0, 0.14f)],
            halfThickness: 0.05f, Up(1.18f).Back(1.09f), Turned(back: 24, left: side > 0 ? 0 : 180)));

        Vector3 grip = Body.GripR, left = Body.GripL.Left(0.10f).Up(0.08f).Ahead(0.10f);
        s.On(Bone.Tool).Use(bone).Tube([(grip - Vector3.UnitZ * 0.16f, radius: 0.035f), (grip + Vector3.UnitZ * 0.46f, 0.035f)])
            .Ball(grip + Vector3.UnitZ * 0.50f, radius: 0.10f, steps: 5);
        s.On(Bone.HandL).Use(bone).Lathe([(radius: 0.28f, height: -0.06f), (0.34f, -0.05f), (0.34f, 0.05f), (0.28f, 0.06f)], left, sides: 18, steps: 1);
        s.Use(ice).Lathe([(radius: 0, height: -0.045f), (0.29f, -0.04f), (0.29f, 0.04f), (0, 0.05f)], left, sides: 18, steps: 1).Use("#3F8FE0", outline: 0);
        // A star of frost on the skin of the drum.
        for (var i = 0; i < 3; i++)
            s.Ball(left.Up(0.045f), width: 0.40f, height: 0.024f, depth: 0.048f, Turned(left: i * 60), box: 0.5f, steps: 3);
        return s;
    }
}
