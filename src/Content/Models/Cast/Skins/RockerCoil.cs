namespace Content;

public static partial class SkinRecipes
{
    /// <summary>Coil on stage: one tall crest of hair, headphones, a loudspeaker on the back.</summary>
    public static Sculpt RockerCoil(float detail)
    {
        Paint black = Paint.Fade(top: "#4A4470", bottom: "#28234C"), white = Paint.Fade(top: "#F7F2FF", bottom: "#B9AEE0"),
            violet = Paint.Fade(top: "#8577F2", bottom: "#4A3DAA"),
            steel = Paint.Metal("#B9B4DC"), gold = Paint.Metal("#FFD84A"), bolt = Paint.Light("#FFF27A", glow: 0.85f);
        var s = new Sculpt(detail)
            .HeroPivots()
            .Pivot(Bone.Tail, Up(0.60f).Back(0.28f))
            .Legs(trousers: "#4A3DAA", boots: black, cuffs: steel)
            .Arms(sleeve: "#DDA077", glove: black, cuff: steel)
            .CopyParts(HeroRecipes.Coil(detail), Bone.Tool);

        // A black jacket without sleeves over a white shirt, with a raised collar and spikes on the shoulders.
        s.On(Bone.Body).Use(white).Ball(Up(0.60f).Ahead(0.01f), width: 0.46f, height: 0.50f, depth: 0.38f, box: 0.25f);
        s.Use(black).Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI + u * 2.55f);
            var radius = 0.30f - 0.10f * MathF.Sin(v * 2.4f) + 0.06f * v;
            return new(sin * radius, 0.92f - 0.46f * v, cos * radius * 0.9f);
        }, 0.035f, 16, 6);
        s.Use(gold).Ball(Up(0.45f).Ahead(0.01f), width: 0.50f, height: 0.09f, depth: 0.43f, box: 0.4f)
            .Use(bolt).Plate(Parts.Bolt, halfThickness: 0.03f, Up(0.62f).Ahead(0.195f), Turned(back: 6));
        s.BothSides(() => s.On(Bone.ArmL).Use(black).Ball(Left(0.26f).Up(0.74f), width: 0.24f, height: 0.18f, depth: 0.28f, Turned(leanLeft: 28), steps: 4)
            .Use(steel).Tube([(Left(0.28f).Up(0.80f), radius: 0.05f), (Left(0.36f).Up(0.94f), 0.006f)], sides: 6)
            .Tube([(Left(0.26f).Up(0.79f).Ahead(0.08f), radius: 0.045f), (Left(0.32f).Up(0.92f).Ahead(0.13f), 0.006f)], sides: 6)
            .Tube([(Left(0.26f).Up(0.79f).Back(0.08f), radius: 0.045f), (Left(0.32f).Up(0.92f).Back(0.13f), 0.006f)], sides: 6));

        // The loudspeaker on her back, with two cones.
        Vector3 box = Up(0.66f).Back(0.38f);
        s.On(Bone.Tail).Use(violet).Ball(box, width: 0.60f, height: 0.68f, depth: 0.30f, box: 0.7f, steps: 6);
        foreach (var (y, size) in new[] { (-0.11f, 1f), (0.16f, 0.62f) })
            s.Use(steel).Lathe([(radius: 0.13f, height: -0.02f), (0.19f, 0), (0.18f, 0.045f), (0.13f, 0.035f)], box.Up(y).Back(0.145f), Turned(back: 90),
                steps: 1, size: new(size))
                .Use(black).Ball(box.Up(y).Back(0.15f), new(0.145f * size, 0.145f * size, 0.02f), steps: 4)
                .Use(bolt).Ball(box.Up(y).Back(0.165f), new(0.065f * size, 0.065f * size, 0.03f), steps: 3);

        // Shaved sides, one crest from the brow to the neck.
        s.Face("#DDA077", iris: "#F5B93A", brow: "#A8683A", tilt: 0)
            .ClosedEyes("#DDA077")
            .LaughingMouth(0.8f)
            .Use(Paint.Fade(top: "#B07A3A", bottom: "#7A4A30")).Ball(Body.Head.Up(0.055f).Back(0.06f), width: 0.896f, height: 0.81f, depth: 0.82f, steps: 7);
        Paint blond = Paint.Grow(root: "#C97A2A", tip: "#FFE9A0"), pink = Paint.Grow(root: "#E8408A", tip: "#FFB0D8");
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
            s.Use(i % 2 == 1 ? pink : blond).HairSpike(Toward(left: yaw, up: pitch), length: size, width: 0.38f,
                fall: Left((i % 2 - 0.5f) * 0.75f).Up(0.36f - 0.09f * i).Ahead(-0.35f - 0.05f * i), thickness: 0.8f);
        s.Use(blond).Strand(from: Toward(left: 16, up: 54), to: Toward(right: 18, up: 18), width: 0.22f, flick: 0.20f);

        s.Use(black).Tube([
            (Right(0.47f).Up(1.16f), radius: 0.035f),
            (Right(0.42f).Up(1.48f).Ahead(0.02f), 0.045f),
            (Up(1.64f).Ahead(0.04f), 0.045f),
            (Left(0.42f).Up(1.48f).Ahead(0.02f), 0.045f),
            (Left(0.47f).Up(1.16f), 0.035f),
        ], steps: 3);
        return s.ForEachSide(side => s.Use(gold).Ball(Left(side * 0.48f).Up(1.08f), width: 0.18f, height: 0.34f, depth: 0.34f, box: 0.1f)
            .Use(black).Ball(Left(side * 0.545f).Up(1.08f), width: 0.10f, height: 0.26f, depth: 0.26f)
            .Use(bolt).Plate(Parts.Bolt, halfThickness: 0.03f, Left(side * 0.585f).Up(1.08f), Turned(left: side * 90), size: 0.8f));
    }
}
