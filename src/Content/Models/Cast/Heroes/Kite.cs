namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Wind: a duelist with a high topknot, wide trousers, a curved blade, and a scarf that flies like the tail of a kite.</summary>
    public static Sculpt Kite(float detail)
    {
        Paint ink = Paint.Fade("#2F6B78", "#173C50"), white = Paint.Fade("#FFFDF4", "#C9E2E4"), mint = Paint.Fade("#6FF0C8", "#22A78F"),
            coral = "#FF7A59", trousers = Paint.Fade("#2C6C7E", "#143A52"), gold = Paint.Metal("#FFD06A"), steel = Paint.Metal("#EAFBF4");
        var s = new Sculpt(detail).HeroPivots().Legs("#143A52", white, coral).Arms(white, "#E3B48C", ink);

        // Trousers as wide as a skirt, a jacket whose sides cross on the chest, and a sash.
        s.ForEachSide(side => s.On(side > 0 ? Bone.LegL : Bone.LegR)
            .Use(trousers).Lathe([new(0.08f, 0.47f), new(0.15f, 0.42f), new(0.17f, 0.28f), new(0.235f, 0.13f), new(0.20f, 0.12f), new(0.08f, 0.20f)],
                new(side * 0.13f, 0, -0.01f)));
        s.On(Bone.Body).Use(white).Ball(new(0, 0.61f, 0), new(0.245f, 0.24f, 0.195f), box: 0.25f, taper: -0.08f);
        s.Use(ink).ForEachSide(side => s.Cloth((u, v) => new(side * (0.20f - 0.27f * v) + u * 0.035f, 0.80f - 0.32f * v,
            0.06f + 0.165f * MathF.Sin(v * 2.2f)), 0.03f, 2, 6));
        s.Use(coral).Lathe([new(0.20f, 0.41f), new(0.275f, 0.42f), new(0.28f, 0.53f), new(0.20f, 0.545f)], steps: 1, size: new(1, 1, 0.9f));

        // The scarf: wound around the neck, with two long ends. A paper diamond hangs on each.
        s.Use(mint).Lathe([new(0.14f, 0.70f), new(0.29f, 0.70f), new(0.33f, 0.77f), new(0.28f, 0.84f), new(0.18f, 0.88f)], rotation: new(6, 0, 5));
        foreach (var (bone, side, length) in new[] { (Bone.Cape, 0.95f, 1.10f), (Bone.Tail, 0.30f, 1.05f) })
        {
            Vector3 Path(float v) => new(0.10f * side + side * 0.9f * v + 0.05f * MathF.Sin(v * 7), 0.82f - 0.20f * v + 0.13f * MathF.Sin(v * 6.5f),
                -0.20f - length * v);
            s.On(bone, p => (-p.Z - 0.35f) / 0.6f).Use(Paint.Fade("#8CFFDB", "#1F9E8A"))
                .Cloth((u, v) => Path(v) + new Vector3(u * (0.10f + 0.07f * v), 0.02f * u, 0), 0.026f, 3, 12);
            s.Use(coral).Plate([new(0, -0.12f), new(0.15f, 0.04f), new(0, 0.26f), new(-0.15f, 0.04f)], 0.04f, Path(0.97f), new(-90, 0, 0),
                isSharp: true);
        }

        s.Face("#F3C7A0", "#2FAF98", "#173C50", tilt: 10).ClosedEyes("#F3C7A0");
        s.Hair(Paint.Fade("#265A6B", "#143349")).Use(Paint.Grow("#173C50", "#2F8A8E"));
        s.Strand(-34, 66, 34, 12, 0.14f, 0.14f).Strand(-40, 60, 4, 14, 0.12f, 0.12f).Strand(-46, 56, -34, 10, 0.11f, 0.14f)
            .Strand(40, 58, 62, 0, 0.12f, 0.10f).Strand(-62, 50, -70, -6, 0.11f, 0.08f).Strand(70, 45, 84, -44, 0.085f, 0.1f)
            .Strand(-74, 45, -84, -44, 0.085f, 0.1f);
        // Strands combed up to the topknot.
        s.ForEachSide(side => s.Strand(side * 95, -14, side * 130, 70, 0.15f, 0.03f).Strand(side * 128, -30, side * 150, 64, 0.15f, 0.03f)
            .Strand(side * 162, -36, side * 172, 62, 0.15f, 0.03f));
        s.On(Bone.Hair).Use(coral).Ball(new(0, 1.63f, -0.20f), new(0.13f, 0.07f, 0.13f), new(-24, 0, 0));
        s.Use(Paint.Grow("#173C50", "#5FE0C4"))
            .Tube([new(0, 1.62f, -0.20f), new(0, 1.88f, -0.30f), new(0.06f, 2.00f, -0.56f), new(0.02f, 1.86f, -0.90f)], [0.09f, 0.16f, 0.15f, 0.006f])
            .Tube([new(0.03f, 1.64f, -0.20f), new(0.16f, 1.86f, -0.30f), new(0.26f, 1.86f, -0.52f), new(0.30f, 1.70f, -0.74f)],
                [0.07f, 0.11f, 0.10f, 0.006f])
            .Tube([new(-0.03f, 1.64f, -0.20f), new(-0.15f, 1.84f, -0.32f), new(-0.22f, 1.80f, -0.54f), new(-0.22f, 1.60f, -0.72f)],
                [0.07f, 0.11f, 0.10f, 0.006f]);

        // The blade: broad, curved and held flat, so that the camera sees its shape from above.
        Vector3 grip = Body.GripR, forward = Vector3.UnitZ;
        s.On(Bone.Tool).Use(ink).Tube([grip - forward * 0.20f, grip + forward * 0.12f], [0.036f, 0.036f]);
        s.Use(gold).Ball(grip + forward * 0.14f, new(0.11f, 0.05f, 0.045f));
        s.Use(steel)
            .Plate([new(-0.05f, 0), new(-0.10f, 0.35f), new(-0.07f, 0.70f), new(0.06f, 1.02f), new(0.30f, 1.26f), new(0.22f, 0.95f),
                new(0.13f, 0.65f), new(0.08f, 0.35f), new(0.06f, 0)], 0.045f, grip + forward * 0.16f, new(90, 0, 0), new(0, 0.05f), new(0.07f, 0.85f),
                isSharp: true);
        return s.Line(0)
            .Use(Paint.Light("#5FE8C0", 0.8f))
            .Plate([new(-0.02f, 0), new(-0.05f, 0.35f), new(-0.02f, 0.66f), new(0.12f, 1.0f), new(0.04f, 0.62f), new(0.02f, 0.35f), new(0.02f, 0)],
                0.05f, grip + forward * 0.2f, new(90, 0, 0), new(0, 0.05f), new(0.03f, 0.7f)).Line(1);
    }
}
