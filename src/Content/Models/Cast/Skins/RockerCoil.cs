namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Coil on stage: one tall crest of hair, headphones, a loudspeaker on the back.</summary>
    public static Sculpt RockerCoil(float detail)
    {
        Paint black = Paint.Fade("#4A4470", "#28234C"), white = Paint.Fade("#F7F2FF", "#B9AEE0"), violet = Paint.Fade("#8577F2", "#4A3DAA"),
            steel = Paint.Metal("#B9B4DC"), gold = Paint.Metal("#FFD84A"), bolt = Paint.Light("#FFF27A", 0.85f);
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Tail, 0, 0.60f, -0.28f).Legs("#4A3DAA", black, steel)
            .Arms("#DDA077", black, steel)
            .CopyParts(HeroRecipes.Coil(detail), Bone.Tool);

        // A black jacket without sleeves over a white shirt, with a raised collar and spikes on the shoulders.
        s.On(Bone.Body).Use(white).Ball(new(0, 0.60f, 0.01f), new(0.23f, 0.25f, 0.19f), box: 0.25f);
        s.Use(black).Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI + u * 2.55f);
            var radius = 0.30f - 0.10f * MathF.Sin(v * 2.4f) + 0.06f * v;
            return new(sin * radius, 0.92f - 0.46f * v, cos * radius * 0.9f);
        }, 0.035f, 16, 6);
        s.Use(gold).Ball(new(0, 0.45f, 0.01f), new(0.25f, 0.045f, 0.215f), box: 0.4f)
            .Use(bolt).Plate(Parts.Bolt, 0.03f, new(0, 0.62f, 0.195f), new(-6, 0, 0));
        s.ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(black).Ball(new(side * 0.26f, 0.74f, 0), new(0.12f, 0.09f, 0.14f), new(0, 0, side * -28), steps: 4)
            .Use(steel).Tube([new(side * 0.28f, 0.80f, 0), new(side * 0.36f, 0.94f, 0)], [0.05f, 0.006f], sides: 6)
            .Tube([new(side * 0.26f, 0.79f, 0.08f), new(side * 0.32f, 0.92f, 0.13f)], [0.045f, 0.006f], sides: 6)
            .Tube([new(side * 0.26f, 0.79f, -0.08f), new(side * 0.32f, 0.92f, -0.13f)], [0.045f, 0.006f], sides: 6));

        // The loudspeaker on her back, with two cones.
        Vector3 box = new(0, 0.66f, -0.38f);
        s.On(Bone.Tail).Use(violet).Ball(box, new(0.30f, 0.34f, 0.15f), box: 0.7f, steps: 6);
        foreach (var (y, size) in new[] { (-0.11f, 1f), (0.16f, 0.62f) })
            s.Use(steel).Lathe([new(0.13f, -0.02f), new(0.19f, 0), new(0.18f, 0.045f), new(0.13f, 0.035f)], box + new Vector3(0, y, -0.145f),
                new(-90, 0, 0), size: new(size), steps: 1)
                .Use(black).Ball(box + new Vector3(0, y, -0.15f), new(0.145f * size, 0.145f * size, 0.02f), steps: 4)
                .Use(bolt).Ball(box + new Vector3(0, y, -0.165f), new(0.065f * size, 0.065f * size, 0.03f), steps: 3);

        // Shaved sides, one crest from the brow to the neck.
        s.Face("#DDA077", "#F5B93A", "#A8683A", tilt: 0).ClosedEyes("#DDA077").LaughingMouth(0.8f)
            .Use(Paint.Fade("#B07A3A", "#7A4A30")).Ball(Body.Head + new Vector3(0, 0.055f, -0.06f), new(0.448f, 0.405f, 0.41f), steps: 7);
        Paint blond = Paint.Grow("#C97A2A", "#FFE9A0"), pink = Paint.Grow("#E8408A", "#FFB0D8");
        foreach (var (yaw, pitch, size, i) in new[]
        {
            (0f, 46f, 0.44f, 0),
            (0f, 68f, 0.56f, 1),
            (180f, 86f, 0.62f, 2),
            (180f, 62f, 0.62f, 3),
            (180f, 38f, 0.56f, 4),
            (180f, 12f, 0.48f, 5),
            (180f, -14f, 0.38f, 6),
        })
            s.Use(i % 2 == 1 ? pink : blond).HairSpike(yaw, pitch, size, 0.19f, new((i % 2 - 0.5f) * 0.75f, 0.36f - 0.09f * i, -0.35f - 0.05f * i), 0.8f);
        s.Use(blond).Strand(16, 54, -18, 18, 0.11f, 0.20f);

        s.Use(black).Tube([new(-0.47f, 1.16f, 0), new(-0.42f, 1.48f, 0.02f), new(0, 1.64f, 0.04f), new(0.42f, 1.48f, 0.02f), new(0.47f, 1.16f, 0)],
            [0.035f, 0.045f, 0.045f, 0.045f, 0.035f], steps: 3);
        return s.ForEachSide(side => s.Use(gold).Ball(new(side * 0.48f, 1.08f, 0), new(0.09f, 0.17f, 0.17f), box: 0.1f)
            .Use(black).Ball(new(side * 0.545f, 1.08f, 0), new(0.05f, 0.13f, 0.13f))
            .Use(bolt).Plate(Parts.Bolt, 0.03f, new(side * 0.585f, 1.08f, 0), new(0, side * 90, 0), size: 0.8f));
    }
}
