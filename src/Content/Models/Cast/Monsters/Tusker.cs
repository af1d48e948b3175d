using static Content.MonsterParts;

namespace Content;

/// <summary>Tusker, the charger of the sunken garden: a boar with broad shoulders, large tusks and a burning mane from brow to tail.</summary>
public static class TuskerRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#E0604A", bottom: "#8A2844"), Hoof = "#3F1830";

    /// <summary>Snout, tusks and ears move with the head.</summary>
    private static readonly Oval Head = new(Up(0.47f).Ahead(0.36f), width: 0.58f, height: 0.50f, depth: 0.56f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        Torso(s.On(Bone.Body, pivot: Up(0.26f).Back(0.20f)));

        s.On(Bone.Head, pivot: Up(0.46f).Ahead(0.22f));
        Face(s);
        Snout(s);
        s.BothSides(() =>
        {
            Tusk(s);
            Ear(s);
        });
        Mane(s);

        // The legs are described for the left side. The arm bones move the front ones.
        s.BothSides(() =>
        {
            FrontLeg(s.On(Bone.ArmL, pivot: Left(0.20f).Up(0.30f).Ahead(0.18f)));
            HindLeg(s.On(Bone.LegL, pivot: Left(0.18f).Up(0.28f).Back(0.34f)));
        });
        Tail(s.On(Bone.Tail, pivot: Up(0.46f).Back(0.52f)));
        return s;
    }

    /// <summary>A large ball for chest and shoulders, a smaller one for the hips.</summary>
    private static void Torso(Sculpt s) => s.Use(Skin)
        .Ball(Up(0.47f).Ahead(0.02f), width: 0.74f, height: 0.66f, depth: 0.72f, steps: 6)
        .Ball(Up(0.42f).Back(0.28f), width: 0.58f, height: 0.52f, depth: 0.64f);

    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, box: 0.1f, steps: 6).AngryEyes(Head, eyes: Toward(left: 30, up: 26), radius: 0.075f, brow: "#5A1A30");
    }

    /// <summary>A pink snout with two nostrils.</summary>
    private static void Snout(Sculpt s)
    {
        s.Use(Paint.Fade(top: "#FFB08A", bottom: "#E06A5A"))
            .Ball(Head.Down(0.07f).Ahead(0.26f), width: 0.34f, height: 0.26f, depth: 0.32f, Turned(back: 8), box: 0.25f);
        s.Use(Dark, outline: 0).BothSides(() => s.Ball(Head.Left(0.065f).Down(0.03f).Ahead(0.415f), width: 0.064f, height: 0.084f, depth: 0.04f));
    }

    /// <summary>A tusk that grows outwards from the jaw and bends up.</summary>
    private static void Tusk(Sculpt s) => s.Use(Ivory).Tube([
        (Head.Left(0.15f).Down(0.14f).Ahead(0.20f), radius: 0.07f),
        (Head.Left(0.38f).Down(0.12f).Ahead(0.30f), 0.065f),
        (Head.Left(0.44f).Up(0.12f).Ahead(0.42f), 0.008f),
    ]);

    /// <summary>A pointed ear that leans outwards.</summary>
    private static void Ear(Sculpt s) => s.Use(Skin)
        .Plate([new(-0.09f, 0), new(-0.08f, 0.13f), new(0.02f, 0.26f), new(0.10f, 0.11f), new(0.08f, 0)], halfThickness: 0.045f,
            Head.Left(0.20f).Up(0.15f).Back(0.06f), Turned(back: 20, left: 20, leanLeft: 46));

    /// <summary>Five tongues of fire in a row, the largest on the shoulders. All of them bend back.</summary>
    private static void Mane(Sculpt s)
    {
        s.Use(Paint.Grow(root: "#F0482E", tip: "#FFD24A"));
        s.On(Bone.Head);
        Flame(Up(0.66f).Ahead(0.40f), length: 0.20f, radius: 0.085f);
        Flame(Up(0.68f).Ahead(0.22f), length: 0.30f, radius: 0.12f);
        s.On(Bone.Body);
        Flame(Up(0.76f).Ahead(0.04f), length: 0.36f, radius: 0.14f);
        Flame(Up(0.72f).Back(0.16f), length: 0.32f, radius: 0.13f);
        Flame(Up(0.64f).Back(0.36f), length: 0.24f, radius: 0.10f);

        void Flame(Vector3 root, float length, float radius) => s.Tube([
            (root.Down(0.08f), radius: radius),
            (root.Up(length * 0.45f).Back(length * 0.25f), radius * 0.9f),
            (root.Up(length * 0.8f).Back(length * 0.9f), 0.008f),
        ], thickness: 1.5f, up: Ahead(1));
    }

    private static void FrontLeg(Sculpt s) => s
        .Use(Skin).Tube([(Left(0.21f).Up(0.32f).Ahead(0.16f), radius: 0.12f), (Left(0.22f).Up(0.12f).Ahead(0.18f), 0.085f)])
        .Use(Hoof).Ball(Left(0.22f).Up(0.06f).Ahead(0.20f), width: 0.18f, height: 0.13f, depth: 0.21f, box: 0.3f);

    private static void HindLeg(Sculpt s) => s
        .Use(Skin).Tube([(Left(0.19f).Up(0.32f).Back(0.36f), radius: 0.13f), (Left(0.20f).Up(0.12f).Back(0.36f), 0.08f)])
        .Use(Hoof).Ball(Left(0.20f).Up(0.06f).Back(0.34f), width: 0.17f, height: 0.13f, depth: 0.20f, box: 0.3f);

    /// <summary>A thin tail that winds up.</summary>
    private static void Tail(Sculpt s) => s.Use(Skin).Tube([
        (Up(0.48f).Back(0.54f), radius: 0.045f),
        (Left(0.07f).Up(0.54f).Back(0.66f), 0.035f),
        (Right(0.02f).Up(0.62f).Back(0.68f), 0.03f),
        (Left(0.02f).Up(0.70f).Back(0.72f), 0.02f),
    ]);
}
