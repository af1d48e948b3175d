using static Content.MonsterParts;

namespace Content;

/// <summary>Brute, the elite of the sunken garden: a horned ogre with broad shoulders, iron plates and a stone maul. It is twice as large as an imp.</summary>
public static class BruteRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#C2457E", bottom: "#7A2458"), Iron = Paint.Metal("#4A3A66", shine: 0.8f),
        Gold = Paint.Metal("#FFC64B");

    /// <summary>Face and horns move with the head.</summary>
    private static readonly Oval Head = new(Up(1.20f).Ahead(0.26f), width: 0.66f, height: 0.58f, depth: 0.58f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.45f));
        Belly(s);
        Belt(s);
        BackPlate(s);

        s.On(Bone.Head, pivot: Up(1.05f).Ahead(0.2f));
        Face(s);
        s.BothSides(() =>
        {
            Tusk(s);
            Horn(s);
        });

        // Arms and legs are described for the left side.
        s.BothSides(() =>
        {
            s.Pivot(Bone.ArmL, Left(0.50f).Up(1.05f)).Pivot(Bone.HandL, Left(0.70f).Up(0.72f)).Pivot(Bone.LegL, Left(0.22f).Up(0.45f));
            Arm(s.On(Bone.ArmL, Bend.Down(from: 0.85f, length: 0.2f)));
            ShoulderPlate(s.On(Bone.ArmL));
            Fist(s.On(Bone.HandL));
            Leg(s.On(Bone.LegL));
        });

        Maul(s.On(Bone.Tool, pivot: Right(0.76f).Up(0.42f).Ahead(0.10f)));
        return s;
    }

    /// <summary>A heavy body, paler in front.</summary>
    private static void Belly(Sculpt s) => s
        .Use(Skin).Ball(Up(0.82f), width: 1.04f, height: 0.92f, depth: 0.80f, box: 0.15f, taper: 0.12f, steps: 7)
        .Use(Paint.Fade(top: "#F2A0A8", bottom: "#C46A84")).Ball(Up(0.70f).Ahead(0.12f), width: 0.76f, height: 0.68f, depth: 0.64f);

    /// <summary>A golden belt with a red gem.</summary>
    private static void Belt(Sculpt s) => s
        .Use(Gold).Ball(Up(0.46f), width: 0.92f, height: 0.14f, depth: 0.76f, box: 0.4f)
        .Use(Paint.Light("#FF4F6E", glow: 0.6f)).Ball(Up(0.46f).Ahead(0.39f), width: 0.18f, height: 0.16f, depth: 0.08f, steps: 5);

    /// <summary>A round plate over neck and back.</summary>
    private static void BackPlate(Sculpt s) => s.Use(Iron)
        .Lathe([(radius: 0, height: 0.20f), (0.33f, 0.13f), (0.48f, -0.08f), (0.42f, -0.12f)], Up(1.12f).Back(0.14f), Turned(back: 18));

    /// <summary>Small angry eyes above a broad jaw.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, box: 0.15f, steps: 6).AngryEyes(Head, eyes: Toward(left: 24, up: 8), radius: 0.075f, brow: "#5A1A44");
        s.Use(Paint.Fade(top: "#D85A8C", bottom: "#9A2F64")).Ball(Head.Down(0.12f).Ahead(0.10f), width: 0.54f, height: 0.28f, depth: 0.48f, box: 0.2f);
    }

    /// <summary>A tusk that grows up from the jaw.</summary>
    private static void Tusk(Sculpt s) => s.Use(Ivory).Tube([
        (Head.Left(0.20f).Down(0.16f).Ahead(0.29f), radius: 0.05f),
        (Head.Left(0.25f).Down(0.07f).Ahead(0.35f), 0.045f),
        (Head.Left(0.25f).Up(0.03f).Ahead(0.36f), 0.008f),
    ]);

    /// <summary>A large horn that grows outwards and bends up, with a golden ring.</summary>
    private static void Horn(Sculpt s) => s
        .Use(Ivory).Tube([
            (Head.Left(0.22f).Up(0.16f), radius: 0.115f),
            (Head.Left(0.52f).Up(0.24f), 0.11f),
            (Head.Left(0.66f).Up(0.46f).Ahead(0.10f), 0.075f),
            (Head.Left(0.56f).Up(0.66f).Ahead(0.22f), 0.008f),
        ])
        .Use(Gold).Tube([(Head.Left(0.43f).Up(0.215f), radius: 0.125f), (Head.Left(0.53f).Up(0.26f).Ahead(0.01f), 0.12f)]);

    private static void Arm(Sculpt s) => s.Use(Skin).Tube([
        (Left(0.46f).Up(1.05f), radius: 0.18f), // shoulder
        (Left(0.70f).Up(0.75f), 0.16f), // elbow
        (Left(0.76f).Up(0.50f).Ahead(0.08f), 0.17f),
    ]);

    /// <summary>An iron plate with a golden spike.</summary>
    private static void ShoulderPlate(Sculpt s) => s
        .Use(Iron).Ball(Left(0.56f).Up(1.12f), width: 0.56f, height: 0.38f, depth: 0.54f, Turned(leanLeft: 32), box: 0.1f)
        .Use(Gold).Tube([(Left(0.62f).Up(1.22f), radius: 0.09f), (Left(0.76f).Up(1.46f), 0.008f)]);

    /// <summary>A fist below a golden band.</summary>
    private static void Fist(Sculpt s) => s
        .Use(Gold).Ball(Left(0.745f).Up(0.58f).Ahead(0.05f), width: 0.38f, height: 0.14f, depth: 0.38f, box: 0.3f)
        .Use(Skin).Ball(Left(0.77f).Up(0.42f).Ahead(0.10f), width: 0.34f, height: 0.32f, depth: 0.34f, box: 0.2f);

    /// <summary>A short leg with an iron boot.</summary>
    private static void Leg(Sculpt s) => s
        .Use(Skin).Tube([(Left(0.22f).Up(0.50f), radius: 0.19f), (Left(0.24f).Up(0.15f), 0.16f)])
        .Use(Iron).Ball(Left(0.25f).Up(0.11f).Ahead(0.06f), width: 0.38f, height: 0.24f, depth: 0.50f, box: 0.25f);

    /// <summary>A block of stone at the end of a long shaft, with a golden band around it and a spike on both sides. It points ahead.</summary>
    private static void Maul(Sculpt s)
    {
        Vector3 grip = Right(0.77f).Up(0.42f).Ahead(0.10f), block = grip.Ahead(1.05f);
        s.Use("#6B3B2E").Tube([(grip.Back(0.35f), radius: 0.06f), (grip.Ahead(0.95f), 0.06f)]);
        s.Use(Paint.Fade(top: "#A896B4", bottom: "#6A5878")).Ball(block, width: 0.68f, height: 0.48f, depth: 0.48f, box: 0.55f, steps: 6);
        s.Use(Gold).Ball(block, width: 0.24f, height: 0.53f, depth: 0.53f, box: 0.5f);
        s.Use(Ivory)
            .Tube([(block.Left(0.30f), radius: 0.11f), (block.Left(0.50f), 0.008f)])
            .Tube([(block.Right(0.30f), radius: 0.11f), (block.Right(0.50f), 0.008f)]);
    }
}
