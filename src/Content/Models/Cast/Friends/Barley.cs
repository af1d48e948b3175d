namespace Content;

/// <summary>Barley, a gardener of the town: blue dungarees, two red plaits, a wide straw hat with flowers, and a basket of fruit.</summary>
public static class BarleyRecipe
{
    private const string Skin = "#FAD0A8", Red = "#E8504A";

    private static readonly Paint Denim = Paint.Fade(top: "#5E7FD0", bottom: "#3A4F96"), Linen = Paint.Fade(top: "#FFF4DC", bottom: "#E8CFA8"),
        RedHair = Paint.Grow(root: "#A5562E", tip: "#D98A4A");

    /// <summary>Where the hat sits: far back, so that it frames the face from above.</summary>
    private static readonly Vector3 Hat = Body.Head.Up(0.27f).Back(0.16f), HatTilt = Turned(back: 34, leanRight: 5);

    private static readonly Vector3 Basket = Body.GripL.Left(0.04f).Down(0.24f).Ahead(0.06f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: Denim, boots: "#8A4F36", cuffs: Linen)
            .Arms(sleeve: Linen, glove: "#F9CDA6", cuff: Linen);

        s.On(Bone.Body);
        Dungarees(s);
        Neckerchief(s);

        s.Face(Skin, iris: "#6FA04A", brow: "#8A4A2C", tilt: -12);
        s.BothSides(() => Freckles(s));
        Fringe(s);
        s.On(Bone.Hair).BothSides(() => Plait(s));

        s.On(Bone.Head);
        StrawHat(s);
        HatFlower(s, "#FFFFFF", Left(0.30f).Up(0.09f).Ahead(0.26f));
        HatFlower(s, "#FFC64B", Left(0.16f).Up(0.09f).Ahead(0.34f));

        s.On(Bone.HandL);
        WickerBasket(s);
        Fruit(s);
        return s;
    }

    /// <summary>A linen shirt, blue trousers with a bib, and straps with brass buttons.</summary>
    private static void Dungarees(Sculpt s)
    {
        s.Use(Linen).Ball(Up(0.60f), width: 0.49f, height: 0.50f, depth: 0.39f, box: 0.2f, taper: -0.08f);
        s.Use(Denim)
            .Ball(Up(0.50f), width: 0.524f, height: 0.30f, depth: 0.43f, box: 0.35f)
            .Ball(Up(0.62f).Ahead(0.13f), width: 0.30f, height: 0.26f, depth: 0.18f, box: 0.6f);
        s.BothSides(() => s
            .Use(Denim).Tube([
                (Left(0.12f).Up(0.70f).Ahead(0.19f), radius: 0.035f),
                (Left(0.14f).Up(0.82f).Ahead(0.04f), 0.035f),
                (Left(0.12f).Up(0.66f).Back(0.19f), 0.035f),
            ], thickness: 0.6f)
            .Use(Paint.Metal("#FFC64B")).Ball(Left(0.12f).Up(0.70f).Ahead(0.215f), radius: 0.035f));
    }

    /// <summary>A red scarf around the neck. Its corner hangs down behind.</summary>
    private static void Neckerchief(Sculpt s) => s.Use(Red)
        .Ring(Up(0.80f).Ahead(0.01f), radius: 0.155f, tubeRadius: 0.055f, direction: Up(1).Ahead(0.2f), sides: 14)
        .Plate([new(-0.10f, 0), new(0, -0.17f), new(0.10f, 0)], halfThickness: 0.04f, Up(0.80f).Back(0.19f), Turned(forward: 20));

    private static void Freckles(Sculpt s)
    {
        s.Use("#E8966A", outline: 0);
        Freckle(Toward(left: 33, down: 17));
        Freckle(Toward(left: 39, down: 15));
        Freckle(Toward(left: 36, down: 20));

        void Freckle(Bearing toward) => s.Spot(Body.Head, toward, width: 0.024f, height: 0.024f, thickness: 0.016f);
    }

    /// <summary>Red hair that parts above the forehead, and a lock at each temple.</summary>
    private static void Fringe(Sculpt s) => s
        .Hair(Paint.Fade(top: "#B5623A", bottom: "#8A4428"))
        .Use(RedHair)
        .Strand(from: Toward(right: 16, up: 56), to: Toward(left: 26, up: 14), width: 0.26f)
        .Strand(from: Toward(left: 14, up: 56), to: Toward(right: 22, up: 12), width: 0.26f)
        .Strand(from: Toward(left: 36, up: 52), to: Toward(left: 56), width: 0.24f)
        .Strand(from: Toward(right: 36, up: 52), to: Toward(right: 56), width: 0.24f)
        .Strand(from: Toward(left: 64, up: 40), to: Toward(left: 80, down: 34), width: 0.20f)
        .Strand(from: Toward(right: 64, up: 40), to: Toward(right: 80, down: 34), width: 0.20f);

    /// <summary>A short plait, tied with red near its end.</summary>
    private static void Plait(Sculpt s) => s
        .Use(RedHair).Tube([
            (Left(0.38f).Up(0.94f).Back(0.12f), radius: 0.09f),
            (Left(0.50f).Up(0.80f).Back(0.10f), 0.105f),
            (Left(0.52f).Up(0.62f).Back(0.04f), 0.07f),
        ])
        .Use(Red).Ball(Left(0.525f).Up(0.61f).Back(0.035f), width: 0.15f, height: 0.08f, depth: 0.15f)
        .Use(RedHair).Tube([(Left(0.525f).Up(0.60f).Back(0.03f), radius: 0.06f), (Left(0.56f).Up(0.47f), 0.015f)], steps: 2);

    /// <summary>A straw hat with a brim wider than the shoulders, and a red ribbon.</summary>
    private static void StrawHat(Sculpt s) => s
        .Use(Paint.Fade(top: "#FFE08A", bottom: "#E0A046")).Lathe([(radius: 0, height: 0.31f), (0.20f, 0.29f), (0.31f, 0.18f), (0.34f, 0.02f), (0.56f, -0.02f),
            (0.72f, 0.05f), (0.73f, 0.015f), (0.56f, -0.07f), (0.30f, -0.05f)], Hat, HatTilt, sides: 22)
        .Use(Red).Lathe([(radius: 0.32f, height: 0.01f), (0.36f, 0.02f), (0.345f, 0.10f), (0.31f, 0.10f)], Hat, HatTilt, sides: 20, steps: 1);

    /// <summary>A flower with five petals and a red heart, on the ribbon of the hat.</summary>
    /// <param name="place">Its position, seen from the middle of the hat before it is tilted.</param>
    private static void HatFlower(Sculpt s, string petals, Vector3 place)
    {
        var flower = Hat + Vector3.Transform(place, Compass.RotationMatrix(HatTilt));
        s.Use(petals);
        for (var angle = 0; angle < 360; angle += 72) s.Ball(flower + Compass.ClockDirection(angle) * 0.055f, width: 0.084f, height: 0.084f, depth: 0.05f);
        s.Use(Red).Ball(flower.Up(0.01f).Ahead(0.03f), radius: 0.032f);
    }

    /// <summary>A basket with a thick edge. Its handle hangs from the left hand.</summary>
    private static void WickerBasket(Sculpt s) => s
        .Use(Paint.Fade(top: "#D99A5A", bottom: "#9A5A36"))
        .Lathe([(radius: 0.05f, height: -0.08f), (0.15f, -0.08f), (0.21f, 0.07f), (0.17f, 0.07f), (0.05f, 0.03f)], Basket, sides: 14, steps: 1)
        .Ring(Basket.Up(0.07f), radius: 0.195f, tubeRadius: 0.032f, sides: 14)
        .Tube([
            (Basket.Up(0.06f).Back(0.19f), radius: 0.025f),
            (Basket.Up(0.25f).Back(0.10f), 0.025f),
            (Basket.Up(0.25f).Ahead(0.10f), 0.025f),
            (Basket.Up(0.06f).Ahead(0.19f), 0.025f),
        ], sides: 6, steps: 2);

    /// <summary>Two red apples, an orange and a green apple.</summary>
    private static void Fruit(Sculpt s)
    {
        Piece("#F0503E", Left(0.07f).Up(0.11f).Ahead(0.08f));
        Piece("#FFB03A", Right(0.08f).Up(0.11f).Ahead(0.05f));
        Piece("#E8504A", Left(0.02f).Up(0.11f).Back(0.09f));
        Piece("#9ACB3E", Left(0.11f).Up(0.11f).Back(0.04f));

        void Piece(string colour, Vector3 place) => s.Use(Paint.Metal(colour, shine: 0.5f)).Ball(Basket + place, radius: 0.085f);
    }
}
