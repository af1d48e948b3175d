namespace Content;

/// <summary>Rime, the old alchemist of ice: a frosted fur coat, a hat with ear flaps, a beard of icicles, and a crate of bottles on the back.</summary>
public static class RimeRecipe
{
    private const Bone Backpack = Bone.Tail;

    private const string Skin = "#F9CFB6", DarkLeather = "#5F3428", Cork = "#E0A36A";

    private static readonly Paint Coat = Paint.Fade(top: "#4A7CC4", bottom: "#2B4C90"), Fur = Paint.Fade(top: "#FFFFFF", bottom: "#BBD8F4"),
        Leather = Paint.Fade(top: "#A8683F", bottom: "#744028"), Ice = Paint.Light("#8FEBFF", glow: 0.6f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#274484", boots: DarkLeather, cuffs: Fur)
            .Arms(sleeve: Coat, glove: DarkLeather, cuff: Fur);

        FurCoat(s.On(Bone.Body));

        s.Face(Skin, iris: "#3F8FE0", brow: "#E3F0FB", tilt: -14);
        s.Use("#F2A48E", outline: 0.6f).Spot(Body.Head, Toward(down: 22), width: 0.11f, height: 0.10f, thickness: 0.10f, steps: 4); // the nose
        IcicleBeard(s);
        Moustache(s);
        Hat(s);
        MagnifyingGlass(s);
        s.On(Bone.Hair).BothSides(() => EarFlap(s));

        s.On(Backpack, pivot: Up(0.60f).Back(0.30f)); // so that the crate swings a little
        Crate(s);
        Bottle(s, "#7CF0FF", left: -0.44f, back: 0.60f, height: 0.62f);
        Bottle(s, "#B79BFF", left: -0.14f, back: 0.66f, height: 0.54f);
        Bottle(s, "#F4FBFF", left: 0.13f, back: 0.66f, height: 0.40f);
        Bottle(s, "#4FA8FF", left: 0.44f, back: 0.62f, height: 0.70f);

        Flask(s.On(Bone.Tool));
        return s;
    }

    /// <summary>Three rows of blue tufts that hang over each other, white with frost at their tips, and a thick white collar.</summary>
    private static void FurCoat(Sculpt s)
    {
        s.Use(Coat).Lathe([(radius: 0.12f, height: 0.82f), (0.26f, 0.72f), (0.31f, 0.54f), (0.34f, 0.34f), (0.33f, 0.24f), (0.26f, 0.24f)]);
        s.Use(Paint.Grow(root: "#2F5CA6", tip: "#C4E6FF"));
        Tufts(height: 0.34f, radius: 0.31f, count: 10);
        Tufts(height: 0.50f, radius: 0.295f, count: 9, firstYaw: 20);
        Tufts(height: 0.66f, radius: 0.26f, count: 7);
        s.Use(Fur).Lathe([(radius: 0.14f, height: 0.70f), (0.33f, 0.69f), (0.36f, 0.78f), (0.22f, 0.87f)]);

        void Tufts(float height, float radius, int count, float firstYaw = 0)
        {
            foreach (var tuft in Compass.Spokes(count, firstYaw))
                s.Tube([
                    (tuft.At(radius: radius * 0.96f, height: height + 0.06f), radius: 0.11f),
                    (tuft.At(radius: radius * 1.10f, height: height - 0.06f), 0.12f),
                    (tuft.At(radius: radius * 1.22f, height: height - 0.20f), 0.008f),
                ], thickness: 0.5f, up: tuft.At(radius: 1, height: 0.2f), sides: 6, steps: 2);
        }
    }

    /// <summary>Five icicles that hang from the chin. The one in the middle is the longest.</summary>
    private static void IcicleBeard(Sculpt s)
    {
        s.Use(Paint.Grow(root: "#FFFFFF", tip: "#8FD4FA"));
        Icicle(left: 0, length: 0.32f);
        s.BothSides(() => Icicle(left: 0.13f, length: 0.25f));
        s.BothSides(() => Icicle(left: 0.25f, length: 0.17f));

        void Icicle(float left, float length)
        {
            var back = left * left; // the outer icicles hang further back, as the chin is round
            s.Tube([
                (Left(left).Up(0.85f).Ahead(0.30f - back), radius: 0.09f),
                (Left(left * 1.1f).Up(0.80f - length * 0.3f).Ahead(0.37f - back), 0.085f),
                (Left(left * 1.1f).Up(0.86f - length).Ahead(0.36f - back), 0.01f),
            ], sides: 7, steps: 2);
        }
    }

    /// <summary>A white moustache that covers the mouth. Its ends curl up.</summary>
    private static void Moustache(Sculpt s) => s.Use(Paint.Grow(root: "#FFFFFF", tip: "#BFE4FA"))
        .BothSides(() => s.Tube([
            (Left(0.01f).Up(0.895f).Ahead(0.385f), radius: 0.045f), // below the nose
            (Left(0.12f).Up(0.85f).Ahead(0.405f), 0.062f),
            (Left(0.24f).Up(0.84f).Ahead(0.36f), 0.048f),
            (Left(0.34f).Up(0.90f).Ahead(0.33f), 0.01f),
        ]));

    /// <summary>A leather cap whose fur brim is turned up over the forehead.</summary>
    private static void Hat(Sculpt s) => s
        .Use(Leather).Ball(Body.Head.Up(0.17f).Back(0.08f), width: 0.95f, height: 0.84f, depth: 0.90f, steps: 6)
        .Use(Fur).Tube([
            (Body.Head.Right(0.44f).Up(0.12f).Ahead(0.08f), radius: 0.09f), // right temple
            (Body.Head.Right(0.30f).Up(0.28f).Ahead(0.30f), 0.12f),
            (Body.Head.Up(0.34f).Ahead(0.39f), 0.14f), // above the forehead
            (Body.Head.Left(0.30f).Up(0.28f).Ahead(0.30f), 0.12f),
            (Body.Head.Left(0.44f).Up(0.12f).Ahead(0.08f), 0.09f), // left temple
        ], thickness: 0.8f, steps: 3);

    /// <summary>A round glass with a brass frame, pushed up on the left side of the brim.</summary>
    private static void MagnifyingGlass(Sculpt s) => s
        .Use(Paint.Metal("#FFC64B")).Ball(Body.Head.Left(0.20f).Up(0.44f).Ahead(0.36f), width: 0.25f, height: 0.25f, depth: 0.12f, Turned(back: 42, left: 16))
        .Use(Ice).Ball(Body.Head.Left(0.205f).Up(0.465f).Ahead(0.385f), width: 0.16f, height: 0.16f, depth: 0.08f, Turned(back: 42, left: 16));

    /// <summary>A loose flap over the ear, which stands out to the side: white fur inside, leather outside.</summary>
    private static void EarFlap(Sculpt s)
    {
        var slope = Turned(leanRight: 38);
        s.Use(Fur).Ball(Body.Head.Left(0.56f).Up(0.08f).Back(0.06f), width: 0.20f, height: 0.54f, depth: 0.36f, slope, box: 0.1f, steps: 4)
            .Use(Leather).Ball(Body.Head.Left(0.585f).Up(0.115f).Back(0.07f), width: 0.17f, height: 0.44f, depth: 0.28f, slope, box: 0.1f, steps: 4);
    }

    /// <summary>A wide wooden crate, high on the back, with two leather straps around it.</summary>
    private static void Crate(Sculpt s) => s
        .Use(Paint.Fade(top: "#C98A55", bottom: "#8A5236")).Ball(Up(0.80f).Back(0.60f), width: 1.04f, height: 0.54f, depth: 0.44f, box: 1, steps: 4)
        .Use(DarkLeather).Ball(Up(0.66f).Back(0.60f), width: 1.07f, height: 0.08f, depth: 0.47f, box: 1, steps: 3)
        .Ball(Up(0.95f).Back(0.60f), width: 1.07f, height: 0.08f, depth: 0.47f, box: 1, steps: 3);

    /// <summary>A corked bottle that stands in the crate. The further it is from the middle, the more it leans outwards.</summary>
    private static void Bottle(Sculpt s, string colour, float left, float back, float height)
    {
        Vector3 bottom = Left(left).Up(1.04f).Back(back), rotation = Turned(back: 10, leanLeft: left * 118);
        var cork = bottom + Vector3.Transform(Up(height + 0.02f), Compass.RotationMatrix(rotation));
        (float radius, float height)[] glass = [(0.12f, 0), (0.135f, height * 0.55f), (0.05f, height * 0.80f), (0.05f, height), (0.01f, height)];
        s.Use(new Paint(Paint.Rgb(colour), Paint.Rgb(colour) * 0.8f, Shine: 1)).Lathe(glass, bottom, rotation, sides: 10)
            .Use(Cork).Ball(cork, width: 0.11f, height: 0.12f, depth: 0.11f, steps: 3);
    }

    /// <summary>A round corked flask of glowing ice. The right hand holds it by its bottom.</summary>
    private static void Flask(Sculpt s) => s
        .Use(Ice).Lathe([(radius: 0.01f, height: 0.02f), (0.15f, 0.06f), (0.185f, 0.18f), (0.11f, 0.31f), (0.055f, 0.36f), (0.055f, 0.45f), (0.01f, 0.45f)],
            Body.GripR, sides: 12)
        .Use(Cork).Ball(Body.GripR.Up(0.48f), width: 0.13f, height: 0.11f, depth: 0.13f, steps: 3)
        .Use(Paint.Light("#FFFFFF"), outline: 0) // a highlight
        .Ball(Body.GripR.Left(0.07f).Up(0.22f).Ahead(0.14f), width: 0.06f, height: 0.11f, depth: 0.06f, Turned(leanRight: 20));
}
