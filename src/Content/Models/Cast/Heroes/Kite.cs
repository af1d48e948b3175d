namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Wind: a duelist with a high topknot, wide trousers, a curved blade, and a scarf that flies like the tail of a kite.</summary>
    public static Sculpt Kite(float detail)
    {
        Paint ink = Paint.Fade(top: "#2F6B78", bottom: "#173C50"), white = Paint.Fade(top: "#FFFDF4", bottom: "#C9E2E4"),
            mint = Paint.Fade(top: "#6FF0C8", bottom: "#22A78F"),
            coral = "#FF7A59", trousers = Paint.Fade(top: "#2C6C7E", bottom: "#143A52"), gold = Paint.Metal("#FFD06A"), steel = Paint.Metal("#EAFBF4");
        var s = new Sculpt(detail).HeroPivots().Legs(trousers: "#143A52", boots: white, cuffs: coral).Arms(sleeve: white, glove: "#E3B48C", cuff: ink);

        // Trousers as wide as a skirt, a jacket whose sides cross on the chest, and a sash.
        s.BothSides(() => s.On(Bone.LegL)
            .Use(trousers).Lathe([(radius: 0.08f, height: 0.47f), (0.15f, 0.42f), (0.17f, 0.28f), (0.235f, 0.13f), (0.20f, 0.12f), (0.08f, 0.20f)],
                Left(0.13f).Back(0.01f)));
        s.On(Bone.Body).Use(white).Ball(Up(0.61f), width: 0.49f, height: 0.48f, depth: 0.39f, box: 0.25f, taper: -0.08f);
        s.Use(ink).ForEachSide(side => s.Cloth((u, v) => new(side * (0.20f - 0.27f * v) + u * 0.035f, 0.80f - 0.32f * v, 0.06f + 0.165f * MathF.Sin(v * 2.2f)),
            halfThickness: 0.03f, columns: 2, rows: 6));
        s.Use(coral).Lathe([(radius: 0.20f, height: 0.41f), (0.275f, 0.42f), (0.28f, 0.53f), (0.20f, 0.545f)], steps: 1, size: new(1, 1, 0.9f));

        // The scarf: wound around the neck, with two long ends. A paper diamond hangs on each.
        s.Use(mint).Lathe([(radius: 0.14f, height: 0.70f), (0.29f, 0.70f), (0.33f, 0.77f), (0.28f, 0.84f), (0.18f, 0.88f)],
            rotation: Turned(forward: 6, leanRight: 5));
        foreach (var (bone, side, length) in new[] { (Bone.Cape, 0.95f, 1.10f), (Bone.Tail, 0.30f, 1.05f) })
        {
            Vector3 Path(float v) => new(0.10f * side + side * 0.9f * v + 0.05f * MathF.Sin(v * 7), 0.82f - 0.20f * v + 0.13f * MathF.Sin(v * 6.5f),
                -0.20f - length * v);
            s.On(bone, p => (-p.Z - 0.35f) / 0.6f)
                .Use(Paint.Fade(top: "#8CFFDB", bottom: "#1F9E8A")).Cloth((u, v) => Path(v) + new Vector3(u * (0.10f + 0.07f * v), 0.02f * u, 0),
                    halfThickness: 0.026f, columns: 3, rows: 12);
            s.Use(coral).Plate([new(0, -0.12f), new(0.15f, 0.04f), new(0, 0.26f), new(-0.15f, 0.04f)], halfThickness: 0.04f, position: Path(0.97f),
                Turned(back: 90), isSharp: true);
        }

        s.Face("#F3C7A0", iris: "#2FAF98", brow: "#173C50", tilt: 10).ClosedEyes("#F3C7A0");
        s.Hair(Paint.Fade(top: "#265A6B", bottom: "#143349")).Use(Paint.Grow(root: "#173C50", tip: "#2F8A8E"));
        s.Strand(from: Toward(right: 34, up: 66), to: Toward(left: 34, up: 12), width: 0.28f, flick: 0.14f)
            .Strand(from: Toward(right: 40, up: 60), to: Toward(left: 4, up: 14), width: 0.24f, flick: 0.12f)
            .Strand(from: Toward(right: 46, up: 56), to: Toward(right: 34, up: 10), width: 0.22f, flick: 0.14f)
            .Strand(from: Toward(left: 40, up: 58), to: Toward(left: 62), width: 0.24f, flick: 0.10f)
            .Strand(from: Toward(right: 62, up: 50), to: Toward(right: 70, down: 6), width: 0.22f, flick: 0.08f)
            .Strand(from: Toward(left: 70, up: 45), to: Toward(left: 84, down: 44), width: 0.17f, flick: 0.1f)
            .Strand(from: Toward(right: 74, up: 45), to: Toward(right: 84, down: 44), width: 0.17f, flick: 0.1f);
        // Strands combed up to the topknot.
        s.BothSides(() => s.Strand(from: Toward(left: 95, down: 14), to: Toward(left: 130, up: 70), width: 0.30f, flick: 0.03f)
            .Strand(from: Toward(left: 128, down: 30), to: Toward(left: 150, up: 64), width: 0.30f, flick: 0.03f)
            .Strand(from: Toward(left: 162, down: 36), to: Toward(left: 172, up: 62), width: 0.30f, flick: 0.03f));
        s.On(Bone.Hair).Use(coral).Ball(Up(1.63f).Back(0.20f), width: 0.26f, height: 0.14f, depth: 0.26f, Turned(back: 24));
        s.Use(Paint.Grow(root: "#173C50", tip: "#5FE0C4")).Tube([
            (Up(1.62f).Back(0.20f), radius: 0.09f),
            (Up(1.88f).Back(0.30f), 0.16f),
            (Left(0.06f).Up(2.00f).Back(0.56f), 0.15f),
            (Left(0.02f).Up(1.86f).Back(0.90f), 0.006f),
        ])
            .Tube([
                (Left(0.03f).Up(1.64f).Back(0.20f), radius: 0.07f),
                (Left(0.16f).Up(1.86f).Back(0.30f), 0.11f),
                (Left(0.26f).Up(1.86f).Back(0.52f), 0.10f),
                (Left(0.30f).Up(1.70f).Back(0.74f), 0.006f),
            ])
            .Tube([
                (Right(0.03f).Up(1.64f).Back(0.20f), radius: 0.07f),
                (Right(0.15f).Up(1.84f).Back(0.32f), 0.11f),
                (Right(0.22f).Up(1.80f).Back(0.54f), 0.10f),
                (Right(0.22f).Up(1.60f).Back(0.72f), 0.006f),
            ]);

        // The blade: broad, curved and held flat, so that the camera sees its shape from above.
        Vector3 grip = Body.GripR, forward = Ahead(1);
        s.On(Bone.Tool).Use(ink).Tube([(grip - forward * 0.20f, radius: 0.036f), (grip + forward * 0.12f, 0.036f)]);
        s.Use(gold).Ball(grip + forward * 0.14f, width: 0.22f, height: 0.10f, depth: 0.09f);
        s.Use(steel).Plate([new(-0.05f, 0), new(-0.10f, 0.35f), new(-0.07f, 0.70f), new(0.06f, 1.02f), new(0.30f, 1.26f), new(0.22f, 0.95f), new(0.13f, 0.65f),
            new(0.08f, 0.35f), new(0.06f, 0)], halfThickness: 0.045f, position: grip + forward * 0.16f, Turned(forward: 90), ridgeStart: new(0, 0.05f),
            ridgeEnd: new(0.07f, 0.85f), isSharp: true);
        return s.Use(Paint.Light("#5FE8C0", glow: 0.8f), outline: 0)
            .Plate([new(-0.02f, 0), new(-0.05f, 0.35f), new(-0.02f, 0.66f), new(0.12f, 1.0f), new(0.04f, 0.62f), new(0.02f, 0.35f), new(0.02f, 0)],
            halfThickness: 0.05f, position: grip + forward * 0.2f, Turned(forward: 90), ridgeStart: new(0, 0.05f), ridgeEnd: new(0.03f, 0.7f));
    }
}
