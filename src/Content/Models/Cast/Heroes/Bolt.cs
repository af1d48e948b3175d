namespace Content;

/// <summary>Bolt, a small boy in a brass armour that is much too large: a boiler with two electric coils on its back. He swings a steel hammer.</summary>
public static class BoltRecipe
{
    private const string Skin = "#FAD2B0", Leather = "#7A4A36", DarkRubber = "#3B2F5E";

    private static readonly Paint Brass = Paint.Fade(top: "#F6BE52", bottom: "#B8702E", shine: 0.9f), Copper = Paint.Metal("#C8643C"),
        Glow = Paint.Light("#FFF07A", glow: 0.9f), RedHair = Paint.Grow(root: "#A84A24", tip: "#F08A3C");

    /// <summary>The armour has longer arms than other heroes: here its right hand holds the hammer.</summary>
    private static readonly Vector3 Grip = Right(0.74f).Up(0.40f).Ahead(0.08f), HammerHead = Grip.Ahead(0.88f);

    /// <summary>The boy has the face of all heroes, but smaller and further up.</summary>
    private const float BoySize = 0.80f;
    private static readonly Vector3 BoyPosition = Up(0.335f).Ahead(0.02f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots().Pivot(Bone.Head, Up(0.92f));

        s.On(Bone.Body);
        Boiler(s);
        Window(s);
        s.BothSides(() =>
        {
            Arm(s);
            Leg(s);
            ElectricCoil(s.On(Bone.Body));
        });
        Tank(s.On(Bone.Body));

        s.AddCopy(Boy(detail), BoyPosition, Matrix4x4.Identity, Bone.Head, BoySize).HiddenClosedEyes(Skin, BoySize, BoyPosition);
        LightningRod(s.On(Bone.Hair, pivot: Up(1.55f).Back(0.05f)));

        Hammer(s.On(Bone.Tool, pivot: Grip));
        return s;
    }

    /// <summary>The body of the armour, with a copper collar and a copper band around its lower end.</summary>
    private static void Boiler(Sculpt s) => s
        .Use(Brass).Lathe([(radius: 0.20f, height: 0.27f), (0.36f, 0.34f), (0.47f, 0.58f), (0.44f, 0.82f), (0.34f, 0.93f), (0.28f, 0.90f)], sides: 18,
            size: new(1, 1, 0.86f))
        .Use(Copper).Lathe([(radius: 0.28f, height: 0.86f), (0.40f, 0.86f), (0.42f, 0.93f), (0.33f, 0.95f)], size: new(1, 1, 0.9f))
        .Lathe([(radius: 0.36f, height: 0.38f), (0.425f, 0.39f), (0.445f, 0.46f), (0.38f, 0.47f)], steps: 1, size: new(1, 1, 0.87f));

    /// <summary>A round dark window in the chest. A small bolt of lightning glows in it.</summary>
    private static void Window(Sculpt s) => s
        .Use(Copper).Lathe([(radius: 0.11f, height: 0), (0.18f, 0.005f), (0.17f, 0.05f), (0.12f, 0.055f)], Up(0.65f).Ahead(0.37f), Turned(forward: 90),
            sides: 14, steps: 1)
        .Use(DarkRubber).Ball(Up(0.65f).Ahead(0.385f), width: 0.27f, height: 0.27f, depth: 0.06f)
        .Use(Glow, outline: 0).Plate(Parts.Bolt, halfThickness: 0.03f, Up(0.65f).Ahead(0.41f));

    /// <summary>A rubber sleeve, a round shoulder plate with a copper band, and a large glove.</summary>
    private static void Arm(Sculpt s)
    {
        s.Pivot(Bone.ArmL, Left(0.46f).Up(0.84f)).Pivot(Bone.HandL, Left(0.64f).Up(0.60f));
        s.On(Bone.ArmL, Bend.Outwards(from: 0.58f, length: 0.08f)).Use(DarkRubber).Tube([
            (Left(0.44f).Up(0.84f), radius: 0.11f),
            (Left(0.64f).Up(0.62f), 0.11f),
            (Left(0.72f).Up(0.48f).Ahead(0.06f), 0.11f),
        ], steps: 3);
        s.On(Bone.ArmL)
            .Use(Brass).Ball(Left(0.53f).Up(0.89f), width: 0.50f, height: 0.40f, depth: 0.50f, Turned(leanLeft: 24), steps: 6)
            .Use(Copper).Ball(Left(0.535f).Up(0.81f), width: 0.51f, height: 0.10f, depth: 0.51f, Turned(leanLeft: 24), box: 0.2f);
        s.On(Bone.HandL)
            .Use(Brass).Ball(Left(0.74f).Up(0.39f).Ahead(0.08f), width: 0.34f, height: 0.31f, depth: 0.34f, box: 0.3f)
            .Use(Copper).Lathe([(radius: 0.09f, height: 0), (0.18f, -0.01f), (0.21f, 0.11f), (0.12f, 0.12f)], Left(0.715f).Up(0.47f).Ahead(0.05f),
                Turned(leanRight: 16), sides: 12, steps: 1);
    }

    /// <summary>A short rubber leg, and a brass boot with a copper edge.</summary>
    private static void Leg(Sculpt s)
    {
        s.On(Bone.LegL, pivot: Left(0.18f).Up(0.40f)).Use(DarkRubber).Tube([(Left(0.17f).Up(0.42f), radius: 0.13f), (Left(0.19f).Up(0.20f), 0.12f)], steps: 2);
        s.On(Bone.FootL, pivot: Left(0.19f).Up(0.2f))
            .Use(Brass).Ball(Left(0.20f).Up(0.10f).Ahead(0.05f), width: 0.34f, height: 0.22f, depth: 0.44f, Turned(left: 8), box: 0.3f)
            .Use(Copper).Lathe([(radius: 0.10f, height: 0.15f), (0.18f, 0.15f), (0.19f, 0.23f), (0.10f, 0.24f)], Left(0.19f), sides: 12, steps: 1);
    }

    /// <summary>A rod behind the shoulder, with three copper rings that become smaller, and a glowing ball on top.</summary>
    private static void ElectricCoil(Sculpt s)
    {
        Vector3 root = Left(0.27f).Up(0.86f).Back(0.36f), tip = Left(0.40f).Up(1.42f).Back(0.50f);
        s.Use(DarkRubber).Tube([(root, radius: 0.06f), (tip, 0.035f)]).Use(Copper);
        for (var i = 0; i < 3; i++)
        {
            var radius = 0.115f - i * 0.018f;
            s.Lathe([(radius: 0.03f, height: -0.03f), (radius, -0.025f), (radius, 0.025f), (0.03f, 0.03f)], Vector3.Lerp(root, tip, 0.26f + i * 0.24f),
                Turned(back: 14, leanLeft: 13), sides: 10, steps: 1);
        }
        s.Use(Glow).Ball(tip.Left(0.02f).Up(0.07f).Back(0.02f), radius: 0.125f);
    }

    /// <summary>A tank on the back, with a copper band.</summary>
    private static void Tank(Sculpt s) => s
        .Use(Brass).Ball(Up(0.66f).Back(0.42f), width: 0.54f, height: 0.48f, depth: 0.34f, box: 0.15f)
        .Use(Copper).Ball(Up(0.66f).Back(0.44f), width: 0.57f, height: 0.09f, depth: 0.35f, box: 0.2f);

    /// <summary>The boy's head in the size of other heroes: freckles, red hair, and a leather cap with goggles.</summary>
    private static Sculpt Boy(float detail)
    {
        var boy = new Sculpt(detail).OpenFace(Skin, iris: "#E79A1E", brow: "#C9742E", tilt: -12);
        boy.Use("#E8955F", outline: 0).BothSides(() => boy // freckles
            .Spot(Body.Head, Toward(left: 33, down: 21), width: 0.028f, height: 0.028f, thickness: 0.02f)
            .Spot(Body.Head, Toward(left: 38, down: 17), width: 0.028f, height: 0.028f, thickness: 0.02f));
        Cap(boy);
        Fringe(boy);
        Goggles(boy);
        HairUnderCap(boy);
        return boy;
    }

    /// <summary>A leather cap that covers the ears.</summary>
    private static void Cap(Sculpt boy) => boy
        .Use(Leather).Ball(Body.HairMass.Scaled(1.02f), steps: 7)
        .BothSides(() => boy.Ball(Body.Head.Left(0.43f).Down(0.10f).Back(0.02f), width: 0.16f, height: 0.32f, depth: 0.26f, steps: 4));

    private static void Fringe(Sculpt boy) => boy.Use(RedHair)
        .Strand(from: Toward(right: 30, up: 46), to: Toward(left: 26, up: 17), width: 0.26f, flick: 0.05f)
        .Strand(from: Toward(right: 34, up: 44), to: Toward(right: 8, up: 16), width: 0.22f, flick: 0.05f)
        .Strand(from: Toward(right: 44, up: 40), to: Toward(right: 40, up: 12), width: 0.20f, flick: 0.05f)
        .Strand(from: Toward(left: 26, up: 44), to: Toward(left: 52, up: 10), width: 0.20f, flick: 0.05f);

    /// <summary>The goggles are pushed up on the cap. Their glasses glow.</summary>
    private static void Goggles(Sculpt boy)
    {
        boy.BothSides(() => boy
            .Use(Copper).Lathe([(radius: 0.07f, height: 0), (0.135f, 0), (0.125f, 0.07f), (0.08f, 0.07f)], Body.Head.Left(0.15f).Up(0.38f).Ahead(0.17f),
                Turned(forward: 38, left: 14), sides: 12, steps: 1)
            .Use(Glow).Ball(Body.Head.Left(0.155f).Up(0.415f).Ahead(0.195f), width: 0.19f, height: 0.07f, depth: 0.19f, Turned(forward: 38, left: 14)));
        boy.Use("#4E2F2C").Lathe([(radius: 0.40f, height: 0), (0.472f, -0.01f), (0.468f, 0.05f), (0.39f, 0.055f)], Body.Head.Up(0.28f).Back(0.075f),
            Turned(back: 20), steps: 1, size: new(0.94f, 1, 0.88f)); // strap
    }

    /// <summary>Three strands that stick out of the cap at the neck.</summary>
    private static void HairUnderCap(Sculpt boy) => boy.Use(RedHair)
        .Strand(from: Toward(left: 165, down: 12), to: Toward(left: 158, down: 44), width: 0.26f, flick: 0.20f)
        .Strand(from: Toward(right: 160, down: 12), to: Toward(right: 168, down: 46), width: 0.26f, flick: 0.24f)
        .Strand(from: Toward(left: 180, down: 16), to: Toward(left: 186, down: 42), width: 0.24f, flick: 0.14f);

    /// <summary>A copper rod on the cap, with a glowing ball at its end.</summary>
    private static void LightningRod(Sculpt s) => s
        .Use(Copper).Tube([(Up(1.58f).Back(0.06f), radius: 0.045f), (Up(1.86f).Back(0.12f), 0.022f)])
        .Use(Glow).Ball(Up(1.91f).Back(0.13f), radius: 0.075f);

    /// <summary>A steel hammer, as wide as the boy's head, with two brass bands and a sign of lightning.</summary>
    private static void Hammer(Sculpt s) => s
        .Use(Leather).Tube([(Grip.Back(0.24f), radius: 0.045f), (Grip.Ahead(0.80f), 0.045f)])
        .Use(Brass).Ball(Grip.Back(0.27f), radius: 0.075f)
        .Use(Paint.Fade(top: "#9C94C4", bottom: "#5F588E", shine: 0.9f)).Ball(HammerHead, width: 0.72f, height: 0.40f, depth: 0.42f, box: 0.6f, steps: 6)
        .Use(Brass).Ball(HammerHead.Left(0.30f), width: 0.14f, height: 0.45f, depth: 0.47f, box: 0.6f)
        .Ball(HammerHead.Right(0.30f), width: 0.14f, height: 0.45f, depth: 0.47f, box: 0.6f)
        .Use(Glow, outline: 0).Plate(Parts.Bolt, halfThickness: 0.03f, HammerHead.Up(0.195f), Turned(back: 90), size: 1.3f);
}
