namespace Content;

/// <summary>Nutmeg the cat, a travelling merchant: white fur with dark and ginger patches, and a whole shop on her back.</summary>
public static class NutmegRecipe
{
    private const Bone Shop = Bone.Cape;

    private const string Dark = "#4A3350", Red = "#E8504A", Cream = "#FFF3DC";

    private static readonly Paint Fur = Paint.Fade(top: "#FFFBF0", bottom: "#E8D2C8"), Ginger = Paint.Fade(top: "#FFB45E", bottom: "#E8843A"),
        Plum = Paint.Fade(top: "#9A5AC8", bottom: "#5A2E8A"), Brass = Paint.Metal("#FFC64B");

    private static readonly Oval Head = new(Up(1.13f).Ahead(0.02f), width: 0.87f, height: 0.72f, depth: 0.74f);

    /// <summary>Middle of the bag on her back. Everything that she sells hangs around it.</summary>
    private static readonly Vector3 Bag = Up(0.74f).Back(0.44f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Fur, boots: Fur, cuffs: Fur)
            .Arms(sleeve: Plum, glove: Fur, cuff: Brass);

        s.On(Bone.Body);
        Dress(s);
        CollarWithBell(s);

        s.On(Bone.Head);
        Patches(s);
        Muzzle(s);
        s.CatEyes(Head, iris: "#F2A92A", yaw: 27, pupilWidth: 0.056f);
        Whiskers(s);
        Ear(s, outwards: Left, Ginger, rotation: Turned(back: 12, leanLeft: 24));
        Ear(s, outwards: Right, Paint.Fade(top: Dark, bottom: "#6A4A6E"), rotation: Turned(back: 12, leanRight: 24));

        s.On(Shop); // so that the shop sways with every step
        BagWithLid(s);
        Bedroll(s);
        Pan(s);
        Potion(s);
        Pennant(s);

        Tail(s);
        return s;
    }

    /// <summary>A plum dress with a brass hem and a red sash.</summary>
    private static void Dress(Sculpt s) => s
        .Use(Plum).Lathe([(radius: 0.12f, height: 0.82f), (0.23f, 0.70f), (0.24f, 0.52f), (0.34f, 0.30f), (0.28f, 0.30f)])
        .Use(Brass).Lathe([(radius: 0.27f, height: 0.27f), (0.36f, 0.28f), (0.345f, 0.34f), (0.28f, 0.34f)], steps: 1)
        .Use(Red).Lathe([(radius: 0.20f, height: 0.48f), (0.265f, 0.49f), (0.26f, 0.56f), (0.20f, 0.57f)], steps: 1);

    private static void CollarWithBell(Sculpt s) => s
        .Use(Red).Ring(Up(0.81f).Ahead(0.01f), radius: 0.17f, tubeRadius: 0.05f, direction: Up(1).Ahead(0.15f), sides: 14)
        .Use(Brass).Ball(Up(0.755f).Ahead(0.20f), width: 0.15f, height: 0.15f, depth: 0.14f)
        .Use(Dark, outline: 0).Ball(Up(0.735f).Ahead(0.265f), width: 0.09f, height: 0.024f, depth: 0.024f); // slot of the bell

    /// <summary>A white head with a ginger patch on the left, a dark one on the right, and a ginger one behind.</summary>
    private static void Patches(Sculpt s)
    {
        s.Use(Fur).Ball(Head, taper: -0.05f, steps: 7);
        Patch(Ginger, Toward(left: 52, up: 42), width: 0.46f, height: 0.42f, roll: 20);
        Patch(Dark, Toward(right: 58, up: 36), width: 0.40f, height: 0.44f, roll: -24);
        Patch(Ginger, Toward(left: 178, up: 30), width: 0.44f, height: 0.40f, roll: 0);

        void Patch(Paint paint, Bearing toward, float width, float height, float roll) => s.Use(paint, outline: 0)
            .Spot(Head, toward, width, height, thickness: 0.07f, roll, lift: -0.014f, steps: 6);
    }

    /// <summary>Two white balls with a pink nose above them.</summary>
    private static void Muzzle(Sculpt s) => s
        .Use("#FFFFFF").BothSides(() => s.Ball(Head.Left(0.075f).Down(0.145f).Ahead(0.315f), width: 0.21f, height: 0.16f, depth: 0.15f, steps: 5))
        .Use("#FF8A9A", outline: 0).Ball(Head.Down(0.10f).Ahead(0.385f), width: 0.084f, height: 0.06f, depth: 0.06f);

    /// <summary>Two long hairs on each side, which spread outwards.</summary>
    private static void Whiskers(Sculpt s)
    {
        s.Use("#6A4A62", outline: 0.5f).BothSides(() =>
        {
            Whisker(height: -0.13f, rise: 0.03f);
            Whisker(height: -0.18f, rise: -0.03f);
        });

        void Whisker(float height, float rise) => s.Tube([
            (Head.Left(0.27f).Up(height).Ahead(0.27f), radius: 0.012f),
            (Head.Left(0.56f).Up(height + rise).Ahead(0.20f), 0.004f),
        ], sides: 5);
    }

    /// <summary>A pointed ear, pink inside.</summary>
    /// <param name="outwards">Left or Right.</param>
    private static void Ear(Sculpt s, Func<float, Vector3> outwards, Paint paint, Vector3 rotation)
    {
        Vector2[] ear = [new(-0.16f, -0.04f), new(-0.13f, 0.14f), new(0.02f, 0.34f), new(0.15f, 0.15f), new(0.16f, -0.04f)];
        Vector2[] inside = [new(-0.08f, 0.02f), new(-0.06f, 0.13f), new(0.02f, 0.23f), new(0.08f, 0.12f), new(0.08f, 0.02f)];
        var root = Head + outwards(0.27f).Up(0.26f);
        s.Use(paint).Plate(ear, halfThickness: 0.08f, root.Back(0.02f), rotation);
        s.Use("#FFB8B0", outline: 0).Plate(inside, halfThickness: 0.04f, root.Ahead(0.045f), rotation);
    }

    /// <summary>A large leather bag with a lighter lid and a brass buckle.</summary>
    private static void BagWithLid(Sculpt s) => s
        .Use(Paint.Fade(top: "#B5743E", bottom: "#7A4430")).Ball(Bag, width: 0.72f, height: 0.72f, depth: 0.48f, box: 0.35f, steps: 6)
        .Use(Paint.Fade(top: "#D9A05A", bottom: "#9A5E36"))
        .Ball(Bag.Up(0.20f).Back(0.02f), width: 0.75f, height: 0.40f, depth: 0.52f, box: 0.35f, steps: 6)
        .Use(Brass).Ball(Bag.Up(0.04f).Back(0.26f), width: 0.14f, height: 0.13f, depth: 0.06f, box: 0.4f);

    /// <summary>A rolled blanket on top of the bag, cream at both ends, with two red straps.</summary>
    private static void Bedroll(Sculpt s)
    {
        var middle = Bag.Up(0.46f);
        s.Use(Paint.Fade(top: "#6AD0C0", bottom: "#2A8A8E")).Tube([(middle.Right(0.44f), radius: 0.135f), (middle.Left(0.44f), 0.135f)], sides: 10, steps: 2);
        s.Use(Cream)
            .Tube([(middle.Right(0.46f), radius: 0.11f), (middle.Right(0.40f), 0.145f)])
            .Tube([(middle.Left(0.40f), radius: 0.145f), (middle.Left(0.46f), 0.11f)]);
        s.Use(Red)
            .Ring(middle.Left(0.20f), radius: 0.135f, tubeRadius: 0.024f, direction: Left(1), sides: 12)
            .Ring(middle.Right(0.20f), radius: 0.135f, tubeRadius: 0.024f, direction: Left(1), sides: 12);
    }

    /// <summary>An iron pan on the right side of the bag, with its handle upwards.</summary>
    private static void Pan(Sculpt s) => s.Use(Paint.Metal("#6A5A80", shine: 0.9f))
        .Disc(Bag.Right(0.40f).Up(0.02f).Back(0.06f), radius: 0.20f, halfThickness: 0.035f, direction: Right(1).Up(0.1f).Back(0.25f), sides: 14)
        .Tube([(Bag.Right(0.41f).Up(0.18f).Back(0.06f), radius: 0.03f), (Bag.Right(0.43f).Up(0.40f).Back(0.05f), 0.03f)], sides: 6);

    /// <summary>A round pink bottle on the left side of the bag.</summary>
    private static void Potion(Sculpt s) => s
        .Use(Paint.Fade(top: "#FFB0D8", bottom: "#F0508C", shine: 1)).Ball(Bag.Left(0.43f).Down(0.06f).Back(0.02f), radius: 0.12f, steps: 5)
        .Use(Cream).Tube([(Bag.Left(0.43f).Up(0.04f).Back(0.02f), radius: 0.05f), (Bag.Left(0.43f).Up(0.13f).Back(0.02f), 0.05f)], sides: 7);

    /// <summary>A red flag with a star, on a pole that rises above her head.</summary>
    private static void Pennant(Sculpt s)
    {
        s.Use("#7A4430").Tube([(Bag.Left(0.26f).Up(0.30f).Back(0.16f), radius: 0.024f), (Bag.Left(0.32f).Up(1.16f).Back(0.22f), 0.02f)], sides: 6);
        s.Use(Brass).Ball(Bag.Left(0.32f).Up(1.18f).Back(0.22f), radius: 0.05f);

        // "Along" goes from 0 at the pole to 1 at the tip, where the flag is narrow; "across" from -1 to 1.
        s.Use(Red).Cloth((across, along) =>
        {
            float narrowing = 1 - 0.75f * along, wave = 0.06f * MathF.Sin(along * 5);
            return Bag + new Vector3(0.31f + 0.44f * along, 1.00f + across * 0.15f * narrowing, -0.22f - wave);
        }, halfThickness: 0.02f, columns: 3, rows: 6);
        s.Use("#FFE9A0", outline: 0)
            .Plate(Parts.Star(points: 5, radius: 0.065f, innerRadius: 0.03f), halfThickness: 0.04f, Bag.Left(0.42f).Up(1.00f).Back(0.245f));
    }

    /// <summary>A white tail with a ginger tip. It curls up on the left, and bends between two bones.</summary>
    private static void Tail(Sculpt s)
    {
        s.Pivot(Bone.Tail, Up(0.46f).Back(0.16f)).Pivot(Bone.TailEnd, Left(0.25f).Up(0.40f).Back(0.50f));
        s.On(Bone.Tail, Bend.Back(from: 0.35f, length: 0.2f)).Use(Fur).Tube([
            (Left(0.04f).Up(0.40f).Back(0.18f), radius: 0.07f),
            (Left(0.30f).Up(0.30f).Back(0.42f), 0.075f),
            (Left(0.56f).Up(0.42f).Back(0.50f), 0.075f),
            (Left(0.62f).Up(0.70f).Back(0.44f), 0.075f),
        ]);
        s.Use(Ginger).Tube([
            (Left(0.62f).Up(0.68f).Back(0.44f), radius: 0.077f),
            (Left(0.60f).Up(0.84f).Back(0.40f), 0.075f),
            (Left(0.50f).Up(0.92f).Back(0.36f), 0.05f), // tip
        ], steps: 3);
    }
}
