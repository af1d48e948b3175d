namespace Content;

/// <summary>Ramble, the charger of the ice cave: a woolly ram with two great coiled horns. It is almost 1 unit high.</summary>
public static class RambleRecipe
{
    private const string Orange = "#F0703A", DarkPlum = "#2E1030";

    private static readonly Paint Wool = Paint.Fade(top: "#FFF4EC", bottom: "#E79AB4"), Skin = Paint.Fade(top: "#8E3A6E", bottom: "#4A1A48");

    /// <summary>Face, fringe and horns move with the head.</summary>
    private static readonly Oval Head = new(Up(0.54f).Ahead(0.38f), width: 0.47f, height: 0.46f, depth: 0.50f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        Fleece(s.On(Bone.Body, pivot: Up(0.28f).Back(0.18f)));
        Tail(s.On(Bone.Tail, pivot: Up(0.52f).Back(0.48f)));

        s.On(Bone.Head, pivot: Up(0.50f).Ahead(0.20f));
        Face(s);
        Fringe(s);

        // Horns and legs are described for the left side. The arm bones move the front legs.
        return s.BothSides(() =>
        {
            Horn(s.On(Bone.Head));
            Leg(s.On(Bone.ArmL, pivot: Left(0.18f).Up(0.30f).Ahead(0.14f)), heel: Left(0.18f).Ahead(0.11f));
            Leg(s.On(Bone.LegL, pivot: Left(0.18f).Up(0.30f).Back(0.28f)), heel: Left(0.18f).Back(0.31f));
        });
    }

    /// <summary>A large ball, covered with tufts of wool.</summary>
    private static void Fleece(Sculpt s)
    {
        s.Use(Wool).Ball(Up(0.48f).Back(0.08f), width: 0.68f, height: 0.58f, depth: 0.80f);

        // Tufts along the back, from the neck to the tail.
        Tuft(Up(0.74f).Ahead(0.12f), radius: 0.20f);
        Tuft(Left(0.19f).Up(0.70f).Back(0.08f), radius: 0.19f);
        Tuft(Right(0.20f).Up(0.71f).Back(0.05f), radius: 0.18f);
        Tuft(Left(0.02f).Up(0.76f).Back(0.24f), radius: 0.20f);

        // Tufts on the hips, then on the shoulders.
        Tuft(Left(0.27f).Up(0.52f).Back(0.26f), radius: 0.19f);
        Tuft(Right(0.27f).Up(0.53f).Back(0.24f), radius: 0.20f);
        Tuft(Left(0.29f).Up(0.50f).Ahead(0.08f), radius: 0.16f);
        Tuft(Right(0.29f).Up(0.50f).Ahead(0.08f), radius: 0.16f);

        // Tufts on the rump.
        Tuft(Left(0.13f).Up(0.60f).Back(0.42f), radius: 0.17f);
        Tuft(Right(0.12f).Up(0.58f).Back(0.43f), radius: 0.18f);

        void Tuft(Vector3 position, float radius) => s.Ball(position, radius, steps: 4);
    }

    private static void Tail(Sculpt s) => s.Use(Wool).Ball(Up(0.50f).Back(0.60f), width: 0.20f, height: 0.20f, depth: 0.24f);

    /// <summary>A dark face with angry eyes, and a lighter muzzle with two nostrils.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, box: 0.1f, taper: 0.16f, steps: 6).AngryEyes(Head, eyes: Toward(left: 28, up: 18), radius: 0.078f, brow: DarkPlum);
        s.Use(Paint.Fade(top: "#C56A92", bottom: "#8A3A6A")).Ball(Head.Down(0.10f).Ahead(0.17f), width: 0.28f, height: 0.21f, depth: 0.24f, box: 0.15f);
        s.Use(DarkPlum, outline: 0)
            .BothSides(() => s.Ball(Head.Left(0.05f).Down(0.075f).Ahead(0.285f), width: 0.048f, height: 0.064f, depth: 0.03f));
    }

    /// <summary>Wool on the top of the head and over the forehead.</summary>
    private static void Fringe(Sculpt s) => s.Use(Wool)
        .Ball(Head.Up(0.21f).Back(0.02f), width: 0.38f, height: 0.24f, depth: 0.30f, steps: 4)
        .Ball(Head.Left(0.03f).Up(0.24f).Ahead(0.09f), width: 0.20f, height: 0.16f, depth: 0.16f);

    /// <summary>A horn that grows outwards from the top of the head, and coils down and ahead.</summary>
    private static void Horn(Sculpt s) => s.Use(Paint.Grow(root: Orange, tip: "#FFE08A")).Tube([
        (Head.Left(0.13f).Up(0.16f).Back(0.02f), radius: 0.10f),
        (Head.Left(0.32f).Up(0.25f).Back(0.10f), 0.125f), // highest point
        (Head.Left(0.52f).Up(0.14f).Back(0.16f), 0.12f),
        (Head.Left(0.58f).Down(0.08f).Back(0.06f), 0.10f),
        (Head.Left(0.54f).Down(0.12f).Ahead(0.14f), 0.08f), // lowest point
        (Head.Left(0.60f).Up(0.02f).Ahead(0.24f), 0.055f),
        (Head.Left(0.74f).Up(0.10f).Ahead(0.18f), 0.01f), // the tip points outwards
    ]);

    /// <summary>A short leg with an orange hoof.</summary>
    private static void Leg(Sculpt s, Vector3 heel) => s
        .Use(Skin).Tube([(heel.Right(0.01f).Up(0.32f).Ahead(0.01f), radius: 0.085f), (heel.Up(0.12f).Ahead(0.03f), 0.07f)])
        .Use(Orange).Ball(heel.Up(0.06f).Ahead(0.045f), width: 0.18f, height: 0.13f, depth: 0.21f, box: 0.3f);
}
