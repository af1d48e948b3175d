namespace Content;

/// <summary>Zephyr, the dancer of wind: two tall loops of hair, a wide fan in each hand, and a long ribbon that floats in an arch behind the head.</summary>
public static class ZephyrRecipe
{
    private const Bone Ribbon = Bone.Tail, RibbonEnd = Bone.TailEnd;

    private const string Skin = "#E0A277";

    private static readonly Paint Silk = Paint.Fade(top: "#FFFFFF", bottom: "#C6F2E6"), Mint = Paint.Fade(top: "#6FEBC4", bottom: "#1F9C8C"),
        Gold = Paint.Metal("#FFC64B"), TealHair = Paint.Grow(root: "#17475A", tip: "#3A97A0");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Mint, boots: Gold, cuffs: Gold)
            .Arms(sleeve: Skin, glove: Skin, cuff: Gold);

        s.BothSides(() => s.On(Bone.LegL).Use(Silk).Ball(Left(0.14f).Up(0.28f), width: 0.31f, height: 0.25f, depth: 0.31f)); // wide trousers
        TopAndSash(s.On(Bone.Body));

        s.Face(Skin, iris: "#2FC7A0", brow: "#1B4A5C", tilt: -8);
        Fringe(s);
        HairAtTheBack(s);
        HairLoops(s.On(Bone.Hair));

        s.Pivot(Ribbon, Up(0.75f).Back(0.15f)).Pivot(RibbonEnd, Up(0.45f).Back(0.40f));
        RibbonArch(s);
        RibbonEnds(s);

        Fan(s.On(Bone.HandL), Body.GripL);
        Fan(s.On(Bone.Tool), Body.GripR);
        return s;
    }

    /// <summary>A short top that leaves the belly free, and a sash around the hips.</summary>
    private static void TopAndSash(Sculpt s) => s
        .Use(Skin).Ball(Up(0.58f), width: 0.38f, height: 0.40f, depth: 0.32f)
        .Use(Mint).Lathe([(radius: 0.10f, height: 0.83f), (0.225f, 0.74f), (0.235f, 0.62f), (0.18f, 0.61f)])
        .Use(Paint.Fade(top: "#FF9C78", bottom: "#E8623F")).Lathe([(radius: 0.17f, height: 0.52f), (0.235f, 0.50f), (0.27f, 0.40f), (0.20f, 0.38f)]);

    /// <summary>Hair that is parted in the middle: three locks to each side.</summary>
    private static void Fringe(Sculpt s) => s.Hair(Paint.Fade(top: "#1F5A6C", bottom: "#123848"), steps: 5).Use(TealHair)
        .Strand(from: Toward(up: 64), to: Toward(left: 40, up: 22), width: 0.26f)
        .Strand(from: Toward(up: 64), to: Toward(right: 40, up: 22), width: 0.26f)
        .Strand(from: Toward(left: 20, up: 62), to: Toward(left: 66), width: 0.24f)
        .Strand(from: Toward(right: 20, up: 62), to: Toward(right: 66), width: 0.24f)
        .Strand(from: Toward(left: 60, up: 40), to: Toward(left: 82, down: 34), width: 0.18f)
        .Strand(from: Toward(right: 60, up: 40), to: Toward(right: 82, down: 34), width: 0.18f);

    /// <summary>At the back, all hair is combed up from the neck to the loops.</summary>
    private static void HairAtTheBack(Sculpt s) => s.Use(TealHair, outline: 0.6f)
        .Strand(from: Toward(left: 180, down: 36), to: Toward(left: 180, up: 60), width: 0.30f, flick: 0)
        .BothSides(() => s
            .Strand(from: Toward(left: 152, down: 36), to: Toward(left: 166, up: 60), width: 0.30f, flick: 0)
            .Strand(from: Toward(left: 124, down: 30), to: Toward(left: 150, up: 62), width: 0.30f, flick: 0)
            .Strand(from: Toward(left: 98, down: 20), to: Toward(left: 126, up: 62), width: 0.28f, flick: 0));

    /// <summary>Two loops of hair that stand on the head like wings, and a golden clasp with a glowing gem in front of them.</summary>
    private static void HairLoops(Sculpt s) => s
        .Use(TealHair).BothSides(() => s.Tube([
            (Left(0.10f).Up(1.42f).Back(0.10f), radius: 0.08f),
            (Left(0.40f).Up(1.66f).Back(0.12f), 0.085f),
            (Left(0.44f).Up(1.96f).Back(0.20f), 0.08f), // the outer edge of the loop
            (Left(0.20f).Up(1.98f).Back(0.22f), 0.075f),
            (Left(0.10f).Up(1.70f).Back(0.16f), 0.07f), // and back down to the head
            (Left(0.08f).Up(1.44f).Back(0.12f), 0.06f),
        ]))
        .Use(Gold).Ball(Up(1.52f).Back(0.06f), width: 0.32f, height: 0.12f, depth: 0.20f)
        .Use(Paint.Light("#7CF0CF", glow: 0.7f)).Ball(Up(1.56f).Ahead(0.02f), radius: 0.06f, steps: 5);

    /// <summary>The ribbon rises from the left arm, passes behind the head, and comes down to the right arm.</summary>
    private static void RibbonArch(Sculpt s) => s.On(Ribbon).Use(Mint).Tube([
        (Left(0.42f).Up(0.52f).Back(0.14f), radius: 0.04f),
        (Left(0.80f).Up(0.90f).Back(0.44f), 0.065f),
        (Left(0.62f).Up(1.46f).Back(0.70f), 0.075f),
        (Up(1.74f).Back(0.80f), 0.08f), // highest point
        (Right(0.62f).Up(1.46f).Back(0.70f), 0.075f),
        (Right(0.80f).Up(0.90f).Back(0.44f), 0.065f),
        (Right(0.42f).Up(0.52f).Back(0.14f), 0.04f),
    ], thickness: 0.3f, up: Ahead(1), sides: 6);

    /// <summary>From each arm, a loose end of the ribbon streams back.</summary>
    private static void RibbonEnds(Sculpt s) => s.On(Ribbon, Bend.Back(from: 0.2f, length: 0.5f))
        .Use(Paint.Grow(root: "#25A08F", tip: "#D9FFF0")).BothSides(() => s.Tube([
            (Left(0.42f).Up(0.52f).Back(0.14f), radius: 0.06f),
            (Left(0.66f).Up(0.36f).Back(0.36f), 0.09f),
            (Left(0.52f).Up(0.26f).Back(0.66f), 0.10f),
            (Left(0.76f).Up(0.34f).Back(0.98f), 0.01f),
        ], thickness: 0.3f, up: Up(1)));

    /// <summary>A fan of seven folded blades of white silk with green tips. It lies flat, so that its whole half-moon shows from above.</summary>
    private static void Fan(Sculpt s, Vector3 grip)
    {
        // Outlines of a blade that points ahead: x goes across it, y along it.
        Vector2[] blade = [new(-0.02f, 0.05f), new(-0.12f, 0.48f), new(-0.09f, 0.58f), new(0, 0.62f), new(0.09f, 0.58f), new(0.12f, 0.48f), new(0.02f, 0.05f)];
        Vector2[] tip = [new(-0.105f, 0.44f), new(-0.11f, 0.49f), new(-0.08f, 0.57f), new(0, 0.61f), new(0.08f, 0.57f), new(0.11f, 0.49f), new(0.105f, 0.44f)];
        for (var i = -3; i <= 3; i++)
        {
            var rotation = Turned(forward: 90, left: i * 25);
            s.Use(Silk).Plate(blade, halfThickness: 0.025f, position: grip, rotation, ridgeStart: new(0, 0.05f), ridgeEnd: new(0, 0.5f), isSharp: true)
                .Use(i % 2 == 0 ? "#4FD9B2" : "#2FB39C", outline: 0)
                .Plate(tip, halfThickness: 0.05f, position: grip, rotation, ridgeStart: new(0, 0.46f), ridgeEnd: new(0, 0.54f), isSharp: true);
        }
        s.Use(Gold).Ball(grip.Ahead(0.02f), width: 0.12f, height: 0.12f, depth: 0.18f);
        OuterStick(side: 1);
        OuterStick(side: -1);

        // A golden stick along the outer edge of the fan, on the left with 1 and on the right with -1.
        void OuterStick(float side)
        {
            const float yaw = 87, yawInRadians = 1.52f;
            var direction = new Vector3(MathF.Sin(side * yawInRadians), 0, MathF.Cos(side * yawInRadians));
            s.Ball(grip + direction * 0.30f, width: 0.056f, height: 0.056f, depth: 0.60f, Turned(left: side * yaw), box: 0.5f, steps: 3);
        }
    }
}
