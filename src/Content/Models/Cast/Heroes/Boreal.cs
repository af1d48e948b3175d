namespace Content;

/// <summary>Boreal, the hunter of the north: he wears the pelt of a polar bear as a hood and a cape, and a cannon for snowballs on his shoulder.</summary>
public static class BorealRecipe
{
    private const string Skin = "#D99A6C", Dark = "#2A2B52", Leather = "#8A5638";

    private static readonly Paint Fur = Paint.Fade(top: "#FFFFFF", bottom: "#C3DCF2"), Coat = Paint.Fade(top: "#3F7FB8", bottom: "#234A84"),
        Gold = Paint.Metal("#F2B45A");

    /// <summary>The bear's head.</summary>
    private static readonly Oval Hood = new(Body.Head.Up(0.09f).Back(0.10f), width: 1.06f, height: 0.94f, depth: 0.92f);

    /// <summary>Middle of the cannon.</summary>
    private static readonly Vector3 Cannon = Right(0.68f).Up(0.98f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#2F3F74", boots: Leather, cuffs: Fur)
            .Arms(sleeve: Coat, glove: Leather, cuff: Fur);

        s.On(Bone.Body);
        BlueCoat(s);
        Belt(s);
        s.Cape(Fur, length: 0.56f, spread: 0.44f, cut: 0.05f);
        s.On(Bone.Cape); // paws and tail do not bend like the cape
        s.BothSides(() => Paw(s));
        StubTail(s);

        s.Face(Skin, iris: "#3FA4F0", brow: "#6B3A2C", tilt: -8, hasEars: false);
        Beard(s);
        BearHood(s);
        Snout(s);
        s.BothSides(() =>
        {
            BearEar(s);
            BearEye(s);
            Fang(s);
        });
        Mane(s);

        s.On(Cannoneer.Cannon, pivot: Right(0.40f).Up(0.86f));
        Barrel(s);
        Snowballs(s);
        return s;
    }

    /// <summary>A blue coat with white fur at its hem.</summary>
    private static void BlueCoat(Sculpt s) => s
        .Use(Coat).Lathe([(radius: 0.13f, height: 0.82f), (0.27f, 0.70f), (0.28f, 0.50f), (0.33f, 0.34f), (0.26f, 0.33f)])
        .Use(Fur).Lathe([(radius: 0.28f, height: 0.29f), (0.355f, 0.28f), (0.365f, 0.35f), (0.28f, 0.37f)]);

    private static void Belt(Sculpt s) => s
        .Use(Leather).Lathe([(radius: 0.25f, height: 0.46f), (0.305f, 0.47f), (0.30f, 0.53f), (0.25f, 0.54f)], steps: 1)
        .Use(Gold).Ball(Up(0.50f).Ahead(0.295f), width: 0.13f, height: 0.11f, depth: 0.06f, box: 0.5f);

    /// <summary>A paw with two claws, at a lower corner of the cape.</summary>
    private static void Paw(Sculpt s) => s
        .Use(Fur).Ball(Left(0.40f).Up(0.26f).Back(0.36f), width: 0.24f, height: 0.20f, depth: 0.26f)
        .Use(Dark).Ball(Left(0.47f).Up(0.20f).Back(0.30f), width: 0.06f, height: 0.10f, depth: 0.06f, steps: 2)
        .Ball(Left(0.40f).Up(0.18f).Back(0.28f), width: 0.06f, height: 0.10f, depth: 0.06f, steps: 2);

    private static void StubTail(Sculpt s) => s.Use(Fur).Ball(Up(0.44f).Back(0.46f), width: 0.20f, height: 0.20f, depth: 0.20f);

    /// <summary>A red-brown beard from ear to ear: three strands on each side, which meet under the chin.</summary>
    private static void Beard(Sculpt s) => s.Use(Paint.Grow(root: "#8A4A2E", tip: "#C77A46")).BothSides(() => s
        .Strand(from: Toward(left: 80, down: 8), to: Toward(left: 62, down: 52), width: 0.20f, flick: 0.10f)
        .Strand(from: Toward(left: 62, down: 30), to: Toward(left: 34, down: 62), width: 0.22f, flick: 0.12f)
        .Strand(from: Toward(left: 30, down: 44), to: Toward(left: 8, down: 70), width: 0.22f, flick: 0.14f));

    /// <summary>White fur around the head. Its edge frames the face, thick and thin by turns like tufts.</summary>
    private static void BearHood(Sculpt s) => s.Use(Fur)
        .Ball(Hood, steps: 7)
        .Tube([
            (Body.Head.Right(0.38f).Down(0.26f).Ahead(0.10f), radius: 0.05f), // right cheek
            (Body.Head.Right(0.49f).Down(0.12f).Ahead(0.12f), 0.085f),
            (Body.Head.Right(0.49f).Up(0.06f).Ahead(0.15f), 0.06f),
            (Body.Head.Right(0.42f).Up(0.22f).Ahead(0.19f), 0.09f),
            (Body.Head.Right(0.24f).Up(0.35f).Ahead(0.24f), 0.065f),
            (Body.Head.Up(0.39f).Ahead(0.27f), 0.09f), // above the forehead
            (Body.Head.Left(0.24f).Up(0.35f).Ahead(0.24f), 0.065f),
            (Body.Head.Left(0.42f).Up(0.22f).Ahead(0.19f), 0.09f),
            (Body.Head.Left(0.49f).Up(0.06f).Ahead(0.15f), 0.06f),
            (Body.Head.Left(0.49f).Down(0.12f).Ahead(0.12f), 0.085f),
            (Body.Head.Left(0.38f).Down(0.26f).Ahead(0.10f), 0.05f), // left cheek
        ], steps: 2);

    /// <summary>The bear's snout and nose, above the forehead.</summary>
    private static void Snout(Sculpt s) => s
        .Use(Fur).Ball(Body.Head.Up(0.44f).Ahead(0.27f), width: 0.40f, height: 0.25f, depth: 0.40f, Turned(back: 8), box: 0.1f)
        .Use(Dark).Ball(Body.Head.Up(0.505f).Ahead(0.435f), width: 0.15f, height: 0.09f, depth: 0.09f);

    /// <summary>A round ear, pink inside.</summary>
    private static void BearEar(Sculpt s)
    {
        var rotation = Turned(back: 8, left: 16, leanLeft: 28);
        s.Use(Fur).Ball(Body.Head.Left(0.40f).Up(0.50f).Back(0.10f), width: 0.33f, height: 0.35f, depth: 0.18f, rotation, steps: 4);
        s.Use("#E3B6B0", outline: 0).Ball(Body.Head.Left(0.405f).Up(0.495f).Back(0.045f), width: 0.19f, height: 0.21f, depth: 0.11f, rotation);
    }

    private static void BearEye(Sculpt s) => s.Use(Dark, outline: 0)
        .Spot(Hood, Toward(left: 47, up: 52), width: 0.09f, height: 0.11f, thickness: 0.06f);

    /// <summary>A tooth of the upper jaw, in front of the forehead.</summary>
    private static void Fang(Sculpt s) => s.Use("#FFF3DC")
        .Tube([(Body.Head.Left(0.13f).Up(0.33f).Ahead(0.38f), radius: 0.04f), (Body.Head.Left(0.12f).Up(0.23f).Ahead(0.405f), 0.006f)], sides: 6);

    /// <summary>Five tufts of fur fall from the back of the hood over the neck.</summary>
    private static void Mane(Sculpt s) => s
        .Use(Paint.Grow(root: "#F4FAFF", tip: "#9CC3E6"))
        .Strand(from: Toward(left: 180, up: 6), to: Toward(left: 180, down: 46), width: 0.38f, flick: 0.20f, lift: 1.06f)
        .BothSides(() => s
            .Strand(from: Toward(left: 146, up: 8), to: Toward(left: 148, down: 44), width: 0.36f, flick: 0.20f, lift: 1.06f)
            .Strand(from: Toward(left: 114, up: 8), to: Toward(left: 114, down: 42), width: 0.32f, flick: 0.16f, lift: 1.05f));

    /// <summary>A flared steel barrel that points ahead, with three golden bands and snow in its muzzle.</summary>
    private static void Barrel(Sculpt s)
    {
        // These profiles lie on their side: their height is the distance ahead of the middle of the cannon.
        s.Use(Paint.Metal("#8FB4D6")).Lathe([(radius: 0, height: -0.52f), (0.13f, -0.48f), (0.17f, -0.34f), (0.165f, 0.30f), (0.20f, 0.46f), (0.25f, 0.60f),
            (0.21f, 0.62f), (0.16f, 0.50f), (0, 0.48f)], Cannon, Turned(forward: 90));
        s.Use(Gold);
        Band(height: -0.36f, radius: 0.185f);
        Band(height: 0.26f, radius: 0.185f);
        Band(height: 0.57f, radius: 0.25f);
        s.Use(Fur).Ball(Cannon.Ahead(0.56f), width: 0.38f, height: 0.38f, depth: 0.30f, steps: 4);

        void Band(float height, float radius) => s.Lathe([(radius: radius - 0.05f, height: height - 0.03f), (radius + 0.01f, height - 0.035f),
            (radius + 0.01f, height + 0.035f), (radius - 0.05f, height + 0.03f)], Cannon, Turned(forward: 90), steps: 1);
    }

    /// <summary>Four snowballs in a leather bowl on top of the barrel, ready to be fired.</summary>
    private static void Snowballs(Sculpt s) => s
        .Use(Leather).Lathe([(radius: 0, height: 0), (0.12f, 0), (0.18f, 0.13f), (0.14f, 0.14f), (0, 0.08f)], Cannon.Up(0.13f).Back(0.08f), sides: 12, steps: 1)
        .Use(Fur)
        .Ball(Cannon.Left(0.05f).Up(0.29f).Back(0.03f), radius: 0.095f, steps: 3)
        .Ball(Cannon.Right(0.07f).Up(0.28f).Back(0.05f), radius: 0.09f, steps: 3)
        .Ball(Cannon.Left(0.01f).Up(0.28f).Back(0.15f), radius: 0.09f, steps: 3)
        .Ball(Cannon.Right(0.01f).Up(0.38f).Back(0.07f), radius: 0.085f, steps: 3);
}
