namespace Content;

/// <summary>Truffle, a pet of poison: a green snail with eyes on stalks. A toadstool with a door is its shell.</summary>
public static class TruffleRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#C8F56A", bottom: "#6FB030");

    private static readonly Oval Head = new(Up(0.42f).Ahead(0.34f), width: 0.41f, height: 0.37f, depth: 0.36f);

    /// <summary>Centre of the stalk of the toadstool.</summary>
    private static readonly Vector3 House = Up(0.30f).Back(0.10f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).PetPivots(hipHeight: 0.10f, hipWidth: 0.16f);

        s.On(Bone.Body);
        Foot(s);

        s.On(Bone.Head, pivot: Up(0.20f).Ahead(0.22f));
        Face(s);
        Eye(s, side: 1);
        Eye(s, side: -1);

        s.On(ShellBody.Shell, pivot: Up(0.16f).Back(0.04f));
        Stalk(s);
        Cap(s);
        return s;
    }

    /// <summary>The snail lies on the ground from the tip of its tail to its chest, then rises to the head. Its sole is pale.</summary>
    private static void Foot(Sculpt s) => s
        .Use(Skin).Tube([
            (Up(0.09f).Back(0.48f), radius: 0.03f),
            (Up(0.10f).Back(0.20f), 0.17f),
            (Up(0.12f).Ahead(0.14f), 0.18f),
            (Up(0.30f).Ahead(0.30f), 0.15f),
        ], sides: 9)
        .Use("#F4FBC9").Ball(Up(0.05f).Ahead(0.02f), width: 0.40f, height: 0.10f, depth: 0.60f, steps: 4);

    /// <summary>Cheeks and a mouth, but no eyes (size 0): these are on stalks.</summary>
    private static void Face(Sculpt s) => s.Use(Skin).Ball(Head, steps: 5)
        .Smile(Head, eyes: Toward(left: 34, down: 8), eyeSize: 0, mouthDown: 12, cheeksDown: 4);

    /// <summary>A white ball on a stalk that points up and to the side.</summary>
    /// <param name="side">1 for the left eye, -1 for the right one.</param>
    private static void Eye(Sculpt s, float side)
    {
        Oval eye = new(Head.Left(side * 0.25f).Up(0.27f).Ahead(0.08f), width: 0.192f, height: 0.192f, depth: 0.176f);
        s.Use(Skin).Tube([(Head.Left(side * 0.09f).Up(0.12f).Ahead(0.02f), radius: 0.04f), (eye, 0.04f)], sides: 6);
        s.Use("#FFFFFF").Ball(eye, steps: 4);

        // The pupils look a little inwards. The light falls on both eyes from the same side.
        s.Use(PetParts.Night, outline: 0).Spot(eye, Toward(right: side * 4, up: 12), width: 0.084f, height: 0.104f, thickness: 0.04f);
        s.Use(Paint.Light("#FFFFFF"), outline: 0)
            .Spot(eye, Toward(right: side * 4 + 10, up: 26), width: 0.034f, height: 0.036f, thickness: 0.02f, lift: 0.014f);
    }

    /// <summary>The thick stalk of the toadstool, with a door on its left.</summary>
    private static void Stalk(Sculpt s)
    {
        Oval stalk = new(House, width: 0.40f, height: 0.38f, depth: 0.40f);
        s.Use(Paint.Fade(top: "#FFF8E0", bottom: "#E8C9A0")).Ball(stalk, taper: 0.08f);
        s.Use("#8A4A36").Spot(stalk, Toward(left: 100), width: 0.12f, height: 0.17f, thickness: 0.06f, steps: 4);
    }

    /// <summary>A wide violet cap, which leans back, with seven pale spots.</summary>
    private static void Cap(Sculpt s)
    {
        Oval centre = new(House.Up(0.16f), width: 0.77f, height: 0.67f, depth: 0.77f);
        s.Use(Paint.Fade(top: "#B26AF0", bottom: "#5E2CA8"))
            .Lathe([(radius: 0, height: 0.34f), (0.18f, 0.30f), (0.35f, 0.14f), (0.39f, 0), (0.32f, -0.05f), (0.12f, 0)], centre, Turned(back: 8), sides: 16);

        s.Use("#DFFF8A", outline: 0);
        Spot(Toward(up: 62), diameter: 0.17f);
        Spot(Toward(left: 70, up: 34), diameter: 0.15f);
        Spot(Toward(right: 60, up: 36), diameter: 0.16f);
        Spot(Toward(left: 140, up: 38), diameter: 0.16f);
        Spot(Toward(right: 140, up: 34), diameter: 0.14f);
        Spot(Toward(left: 10, up: 24), diameter: 0.12f);
        Spot(Toward(left: 180, up: 70), diameter: 0.10f);

        void Spot(Bearing toward, float diameter) =>
            s.Spot(centre, toward, width: diameter, height: diameter, thickness: 0.04f, lift: -0.004f);
    }
}
