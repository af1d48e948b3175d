namespace Content;

public static partial class HeroRecipes
{
    /// <summary>Wind: a dancer with two loops of hair, two wide fans, and a long ribbon that floats in an arch behind the head.</summary>
    public static Sculpt Zephyr(float detail)
    {
        const string skin = "#E0A277";
        Paint silk = Paint.Fade(top: "#FFFFFF", bottom: "#C6F2E6"), mint = Paint.Fade(top: "#6FEBC4", bottom: "#1F9C8C"),
            coral = Paint.Fade(top: "#FF9C78", bottom: "#E8623F"),
            gold = Paint.Metal("#FFC64B");
        var s = new Sculpt(detail)
            .HeroPivots()
            .Pivot(Bone.Tail, Up(0.75f).Back(0.15f))
            .Pivot(Bone.TailEnd, Up(0.45f).Back(0.40f))
            .Legs(trousers: mint, boots: gold, cuffs: gold)
            .Arms(sleeve: skin, glove: skin, cuff: gold);

        // Wide trousers, a short top, a sash with two ends.
        s.BothSides(() => s.On(Bone.LegL).Use(silk).Ball(Left(0.14f).Up(0.28f), width: 0.31f, height: 0.25f, depth: 0.31f));
        s.On(Bone.Body).Use(skin).Ball(Up(0.58f), width: 0.38f, height: 0.40f, depth: 0.32f);
        s.Use(mint).Lathe([(radius: 0.10f, height: 0.83f), (0.225f, 0.74f), (0.235f, 0.62f), (0.18f, 0.61f)]);
        s.Use(coral).Lathe([(radius: 0.17f, height: 0.52f), (0.235f, 0.50f), (0.27f, 0.40f), (0.20f, 0.38f)]);

        s.Face(skin, iris: "#2FC7A0", brow: "#1B4A5C", tilt: -8).ClosedEyes(skin);
        s.Hair(Paint.Fade(top: "#1F5A6C", bottom: "#123848"), steps: 5).Use(Paint.Grow(root: "#17475A", tip: "#3A97A0"));
        s.Strand(from: Toward(up: 64), to: Toward(left: 40, up: 22), width: 0.26f)
            .Strand(from: Toward(up: 64), to: Toward(right: 40, up: 22), width: 0.26f)
            .Strand(from: Toward(left: 20, up: 62), to: Toward(left: 66), width: 0.24f)
            .Strand(from: Toward(right: 20, up: 62), to: Toward(right: 66), width: 0.24f)
            .Strand(from: Toward(left: 60, up: 40), to: Toward(left: 82, down: 34), width: 0.18f)
            .Strand(from: Toward(right: 60, up: 40), to: Toward(right: 82, down: 34), width: 0.18f);
        // At the back, all hair is combed up to the loops.
        s.Use(Paint.Grow(root: "#17475A", tip: "#3A97A0"), outline: 0.6f).Strand(from: Toward(left: 180, down: 36), to: Toward(left: 180, up: 60),
            width: 0.30f, flick: 0)
            .BothSides(() => s.Strand(from: Toward(left: 152, down: 36), to: Toward(left: 166, up: 60), width: 0.30f, flick: 0)
                .Strand(from: Toward(left: 124, down: 30), to: Toward(left: 150, up: 62), width: 0.30f, flick: 0)
                .Strand(from: Toward(left: 98, down: 20), to: Toward(left: 126, up: 62), width: 0.28f, flick: 0));
        s.On(Bone.Hair).BothSides(() => s.Use(Paint.Grow(root: "#17475A", tip: "#3A97A0")).Tube([
            (Left(0.10f).Up(1.42f).Back(0.10f), radius: 0.08f),
            (Left(0.40f).Up(1.66f).Back(0.12f), 0.085f),
            (Left(0.44f).Up(1.96f).Back(0.20f), 0.08f),
            (Left(0.20f).Up(1.98f).Back(0.22f), 0.075f),
            (Left(0.10f).Up(1.70f).Back(0.16f), 0.07f),
            (Left(0.08f).Up(1.44f).Back(0.12f), 0.06f),
        ], steps: 4));
        s.Use(gold).Ball(Up(1.52f).Back(0.06f), width: 0.32f, height: 0.12f, depth: 0.20f)
            .Use(Paint.Light("#7CF0CF", glow: 0.7f)).Ball(Up(1.56f).Ahead(0.02f), radius: 0.06f, steps: 5);

        // The ribbon: an arch, then two loose ends.
        s.On(Bone.Tail).Use(mint).Tube([
            (Left(0.42f).Up(0.52f).Back(0.14f), radius: 0.04f),
            (Left(0.80f).Up(0.90f).Back(0.44f), 0.065f),
            (Left(0.62f).Up(1.46f).Back(0.70f), 0.075f),
            (Up(1.74f).Back(0.80f), 0.08f),
            (Right(0.62f).Up(1.46f).Back(0.70f), 0.075f),
            (Right(0.80f).Up(0.90f).Back(0.44f), 0.065f),
            (Right(0.42f).Up(0.52f).Back(0.14f), 0.04f),
        ], thickness: 0.3f, up: Ahead(1), sides: 6, steps: 4);
        s.On(Bone.Tail, p => (-p.Z - 0.2f) / 0.5f).BothSides(() => s.Use(Paint.Grow(root: "#25A08F", tip: "#D9FFF0")).Tube([
            (Left(0.42f).Up(0.52f).Back(0.14f), radius: 0.06f),
            (Left(0.66f).Up(0.36f).Back(0.36f), 0.09f),
            (Left(0.52f).Up(0.26f).Back(0.66f), 0.10f),
            (Left(0.76f).Up(0.34f).Back(0.98f), 0.01f),
        ], thickness: 0.3f, up: Up(1)));

        // A fan lies flat, so that its whole half-moon shows from above. Each blade is folded.
        Vector2[] blade = [new(-0.02f, 0.05f), new(-0.12f, 0.48f), new(-0.09f, 0.58f), new(0, 0.62f), new(0.09f, 0.58f), new(0.12f, 0.48f),
            new(0.02f, 0.05f)];
        Vector2[] tip = [new(-0.105f, 0.44f), new(-0.11f, 0.49f), new(-0.08f, 0.57f), new(0, 0.61f), new(0.08f, 0.57f), new(0.11f, 0.49f),
            new(0.105f, 0.44f)];
        s.ForEachSide(side =>
        {
            var grip = side > 0 ? Body.GripL : Body.GripR;
            s.On(side > 0 ? Bone.HandL : Bone.Tool);
            for (var i = -3; i <= 3; i++)
                s.Use(silk).Plate(blade, halfThickness: 0.025f, position: grip, Turned(forward: 90, left: i * 25), ridgeStart: new(0, 0.05f),
                    ridgeEnd: new(0, 0.5f), isSharp: true)
                    .Use(i % 2 == 0 ? "#4FD9B2" : "#2FB39C", outline: 0).Plate(tip, halfThickness: 0.05f, position: grip, Turned(forward: 90, left: i * 25),
                        ridgeStart: new(0, 0.46f), ridgeEnd: new(0, 0.54f), isSharp: true);
            s.Use(gold).Ball(grip.Ahead(0.02f), width: 0.12f, height: 0.12f, depth: 0.18f)
                .ForEachSide(edge => s.Ball(grip + new Vector3(MathF.Sin(edge * 1.52f), 0, MathF.Cos(edge * 1.52f)) * 0.30f, width: 0.056f, height: 0.056f,
                    depth: 0.60f, Turned(left: edge * 87), box: 0.5f, steps: 3));
        });
        return s;
    }
}
