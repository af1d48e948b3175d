namespace Content;

/// <summary>Cinder, the sorcerer of fire: a charred robe, a hood that smoulders along its seams, and a burning book that floats at the left hand.</summary>
public static class CinderRecipe
{
    private const string Skin = "#F3C6A4", Charcoal = "#382644";

    private static readonly Paint Fabric = Paint.Fade(top: "#6A4A5E", bottom: Charcoal), Ember = Paint.Light("#FF7A1E", glow: 0.95f);

    /// <summary>The end of the hood, which burns like a wick.</summary>
    private static readonly Vector3 HoodEnd = Right(0.46f).Up(1.82f).Back(0.52f);

    /// <summary>The middle of the open book.</summary>
    private static readonly Vector3 Book = Left(0.74f).Up(0.84f).Ahead(0.26f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Charcoal, boots: Charcoal, cuffs: Charcoal)
            .Arms(sleeve: Fabric, glove: Skin, cuff: Ember);

        s.On(Bone.Body);
        Robe(s);
        BurningHem(s);
        ShoulderCape(s);

        s.Face(Skin, iris: "#F07A1E", brow: "#8A7080", tilt: 4, hasEars: false);
        Hair(s);
        Hood(s);
        HoodSeams(s);

        s.On(Bone.Hair, pivot: Up(1.45f).Back(0.18f)); // so that the point of the hood swings like hair
        HoodPoint(s);
        WindingSeams(s);
        HoodFlame(s);

        s.On(Sorcerer.Book, pivot: Left(0.62f).Up(0.95f).Ahead(0.20f));
        OpenBook(s);
        BookFlame(s);
        return s;
    }

    /// <summary>The robe reaches from the neck, over the waist (height 0.52), to the knees.</summary>
    private static void Robe(Sculpt s) => s.Use(Fabric)
        .Lathe([(radius: 0.12f, height: 0.82f), (0.22f, 0.68f), (0.21f, 0.52f), (0.27f, 0.40f), (0.30f, 0.35f), (0.25f, 0.35f)]);

    /// <summary>The robe burns away from below: a glowing hem, with charred rags that hang over it.</summary>
    private static void BurningHem(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#FFE25A", bottom: "#FF5A1E", glow: 0.95f))
            .Lathe([(radius: 0.24f, height: 0.42f), (0.30f, 0.32f), (0.37f, 0.16f), (0.30f, 0.17f)]);

        s.Use(Charcoal);
        foreach (var rag in Compass.Spokes(count: 11))
        {
            // Each rag is a strip of cloth that ends in a tip. The tips differ a little, so that the hem looks torn: a sine
            // of degrees, which are no radians, is as good as a random number.
            var tip = new Vector2(0.03f * MathF.Sin(rag.Yaw), -0.13f + 0.04f * MathF.Cos(rag.Yaw));
            Vector2[] outline = [new(-0.10f, 0.07f), new(-0.09f, -0.01f), tip, new(0.09f, -0.01f), new(0.10f, 0.07f)];
            s.Plate(outline, halfThickness: 0.022f, position: rag.At(radius: 0.315f, height: 0.34f), rotation: Turned(back: 18, left: rag.Yaw));
        }
    }

    /// <summary>A short cape with a glowing edge, and a golden clasp on the chest.</summary>
    private static void ShoulderCape(Sculpt s) => s
        .Use(Fabric).Lathe([(radius: 0.14f, height: 0.84f), (0.30f, 0.74f), (0.35f, 0.63f), (0.28f, 0.66f)])
        .Use(Ember).Lathe([(radius: 0.29f, height: 0.60f), (0.37f, 0.59f), (0.375f, 0.64f), (0.30f, 0.66f)], steps: 1)
        .Use(Paint.Metal("#FFB84A")).Ball(Up(0.74f).Ahead(0.29f), width: 0.12f, height: 0.12f, depth: 0.06f);

    /// <summary>Hair as white as ash: three locks over the forehead, and one at each temple.</summary>
    private static void Hair(Sculpt s)
    {
        s.Use("#E6D8DE").Ball(Body.HairMass.Scaled(0.96f));
        s.Use(Paint.Grow(root: "#C9B4BE", tip: "#FFF6EE"))
            .Strand(from: Toward(left: 24, up: 54), to: Toward(left: 28, up: 13), width: 0.28f)
            .Strand(from: Toward(right: 28, up: 54), to: Toward(right: 24, up: 15), width: 0.28f, flick: 0.14f)
            .Strand(from: Toward(right: 4, up: 56), to: Toward(left: 3, up: 19), width: 0.28f, flick: 0.12f)
            .Strand(from: Toward(left: 44, up: 48), to: Toward(left: 47), width: 0.22f)
            .Strand(from: Toward(right: 46, up: 48), to: Toward(right: 46, down: 1), width: 0.22f);
    }

    /// <summary>A ball of cloth around the back of the head. Its glowing edge frames the face.</summary>
    private static void Hood(Sculpt s)
    {
        s.Use(Fabric).Ball(Body.Head.Up(0.085f).Back(0.085f), width: 1.02f, height: 0.94f, depth: 0.92f, steps: 7);
        s.Use(Ember).Tube([
            (Body.Head.Right(0.36f).Down(0.30f).Ahead(0.14f), radius: 0.03f), // right cheek
            (Body.Head.Right(0.455f).Up(0.02f).Ahead(0.19f), 0.045f),
            (Body.Head.Right(0.33f).Up(0.32f).Ahead(0.235f), 0.05f),
            (Body.Head.Up(0.445f).Ahead(0.25f), 0.055f), // above the forehead
            (Body.Head.Left(0.33f).Up(0.32f).Ahead(0.235f), 0.05f),
            (Body.Head.Left(0.455f).Up(0.02f).Ahead(0.19f), 0.045f),
            (Body.Head.Left(0.36f).Down(0.30f).Ahead(0.14f), 0.03f), // left cheek
        ], steps: 3);
    }

    /// <summary>Thin seams that smoulder on the back and the sides of the hood.</summary>
    private static void HoodSeams(Sculpt s)
    {
        s.Use(Ember, outline: 0.5f);
        Seam(from: Toward(left: 150, up: 50), to: Toward(left: 168, down: 14));
        Seam(from: Toward(left: 164, up: 18), to: Toward(left: 128, down: 8));
        Seam(from: Toward(right: 150, up: 52), to: Toward(right: 138, down: 4));
        Seam(from: Toward(right: 143, up: 24), to: Toward(right: 174, down: 18));
        Seam(from: Toward(left: 100, up: 50), to: Toward(left: 112));
        Seam(from: Toward(right: 98, up: 46), to: Toward(right: 112, down: 8));
        Seam(from: Toward(left: 108, up: 20), to: Toward(left: 86, down: 6));
        Seam(from: Toward(right: 106, up: 16), to: Toward(right: 88, down: 12));

        // The seams are lifted from the head, so that they lie on the cloth of the hood.
        void Seam(Bearing from, Bearing to) => s.Strand(from, to, width: 0.076f, flick: 0, lift: 1.115f);
    }

    /// <summary>The long point of the hood bends back and to the right.</summary>
    private static void HoodPoint(Sculpt s) => s.Use(Fabric).Tube([
        (Body.Head.Up(0.28f).Back(0.14f), radius: 0.33f),
        (Body.Head.Right(0.03f).Up(0.51f).Back(0.27f), 0.24f),
        (Body.Head.Right(0.20f).Up(0.69f).Back(0.42f), 0.15f),
        (HoodEnd, 0.08f),
    ]);

    /// <summary>Two glowing seams wind around the point of the hood, on opposite sides.</summary>
    private static void WindingSeams(Sculpt s)
    {
        // Circles around the point of the hood, a little wider than its cloth, and the radius of the seams there: they are thin at both ends.
        (Vector3 Centre, float Radius, float SeamRadius)[] circles =
        [
            (Up(1.46f).Back(0.16f), 0.335f, 0.008f),
            (Right(0.03f).Up(1.63f).Back(0.27f), 0.25f, 0.03f),
            (Right(0.11f).Up(1.74f).Back(0.35f), 0.20f, 0.032f),
            (Right(0.24f).Up(1.82f).Back(0.44f), 0.145f, 0.03f),
            (Right(0.40f).Up(1.83f).Back(0.50f), 0.10f, 0.01f),
        ];
        s.Use(Ember, outline: 0.5f);
        Seam(startAngle: 0.3f);
        Seam(startAngle: 3.3f);

        void Seam(float startAngle) => s.Tube(
            [.. circles.Select((circle, i) => (circle.Centre + Around(startAngle + i * 0.75f) * circle.Radius, circle.SeamRadius))], sides: 6, steps: 3);

        // A direction from the middle of a circle, which leans back like the hood. This angle is in radians.
        static Vector3 Around(float angle) => new(MathF.Cos(angle), 0.72f * MathF.Sin(angle), 0.68f * MathF.Sin(angle));
    }

    private static void HoodFlame(Sculpt s) => Flame(s, [
        (HoodEnd, radius: 0.10f),
        (HoodEnd.Right(0.12f).Up(0.12f).Back(0.02f), 0.17f),
        (HoodEnd.Right(0.06f).Up(0.34f).Back(0.06f), 0.11f),
        (HoodEnd.Right(0.20f).Up(0.60f).Back(0.10f), 0.01f),
    ], core: [
        (HoodEnd.Right(0.05f).Up(0.04f).Ahead(0.09f), radius: 0.07f),
        (HoodEnd.Right(0.12f).Up(0.14f).Ahead(0.14f), 0.095f),
        (HoodEnd.Right(0.08f).Up(0.32f).Ahead(0.05f), 0.01f),
    ]);

    /// <summary>Red covers and glowing pages. The book is almost flat: the outer edges of both halves are raised by 14 degrees.</summary>
    private static void OpenBook(Sculpt s)
    {
        Half(cover: Book.Left(0.18f), pages: Book.Left(0.165f).Up(0.045f), slope: Turned(leanRight: 14));
        Half(cover: Book.Right(0.18f), pages: Book.Right(0.165f).Up(0.045f), slope: Turned(leanLeft: 14));

        void Half(Vector3 cover, Vector3 pages, Vector3 slope) => s
            .Use("#C2381F").Ball(cover, width: 0.40f, height: 0.044f, depth: 0.54f, rotation: slope, box: 1, steps: 3)
            .Use(Paint.Light("#FFE9B0", glow: 0.5f)).Ball(pages, width: 0.35f, height: 0.07f, depth: 0.48f, rotation: slope, box: 0.7f, steps: 3);
    }

    private static void BookFlame(Sculpt s) => Flame(s, [
        (Book.Up(0.04f), radius: 0.14f),
        (Book.Left(0.05f).Up(0.24f), 0.17f),
        (Book.Right(0.06f).Up(0.46f).Back(0.02f), 0.10f),
        (Book.Left(0.06f).Up(0.74f).Back(0.05f), 0.01f),
    ], core: [
        (Book.Up(0.06f).Ahead(0.10f), radius: 0.10f),
        (Book.Left(0.03f).Up(0.24f).Ahead(0.145f), 0.12f),
        (Book.Right(0.04f).Up(0.46f).Ahead(0.05f), 0.01f),
    ]);

    /// <summary>An orange flame, with a yellow core in front of it that is flat and has no ink line.</summary>
    private static void Flame(Sculpt s, (Vector3 at, float radius)[] flame, (Vector3 at, float radius)[] core) => s
        .Use(Ember).Tube(flame)
        .Use(Paint.Light("#FFD84A"), outline: 0).Tube(core, thickness: 0.6f, up: Ahead(1), steps: 5);
}
