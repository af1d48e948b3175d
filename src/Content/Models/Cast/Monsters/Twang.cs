using static Content.MonsterParts;

namespace Content;

/// <summary>Twang, the archer of the sunken garden: a small scout with wide ears, a hood that is too long, and a bow of bone that it holds flat.</summary>
public static class TwangRecipe
{
    private const string Yellow = "#FFC64B";

    private static readonly Paint Skin = Paint.Fade(top: "#FFCF9A", bottom: "#F79A66"), Fabric = Paint.Fade(top: "#C43A78", bottom: "#6E1F58");

    /// <summary>Face, ears and hood move with the head.</summary>
    private static readonly Oval Head = new(Up(0.62f).Ahead(0.04f), width: 0.60f, height: 0.52f, depth: 0.54f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).Boots("#5A2440");
        Robe(s.On(Bone.Body, pivot: Up(0.16f)));

        s.On(Bone.Head, pivot: Up(0.40f));
        Face(s);
        s.BothSides(() => Ear(s));
        Hood(s);
        HoodPoint(s.On(Bone.Hair, pivot: Up(0.84f).Back(0.22f))); // so that it swings like hair

        Bow(s.On(Bone.HandL, pivot: Up(0.34f).Ahead(0.40f)));
        LeftArm(s.On(Bone.ArmL, pivot: Left(0.20f).Up(0.34f).Ahead(0.05f)));
        BowString(s.On(Bone.HandL, p => 1 - MathF.Abs(p.X) / 0.52f)); // its middle follows the next bone, the right arm, which draws it
        RightArm(s.On(Bone.ArmR, pivot: Right(0.20f).Up(0.34f).Ahead(0.05f)));
        Arrow(s);
        return s;
    }

    /// <summary>A short robe with a yellow hem.</summary>
    private static void Robe(Sculpt s) => s
        .Use(Fabric).Lathe([(radius: 0.10f, height: 0.46f), (0.20f, 0.36f), (0.27f, 0.14f), (0.20f, 0.14f)])
        .Use(Yellow).Lathe([(radius: 0.20f, height: 0.12f), (0.285f, 0.13f), (0.275f, 0.18f), (0.20f, 0.18f)]);

    /// <summary>Angry eyes and a round nose.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, steps: 6).AngryEyes(Head, eyes: Toward(left: 25, up: 4), radius: 0.08f, brow: "#8E2F3A");
        s.Use("#FFA878").Ball(Head.Down(0.05f).Ahead(0.28f), width: 0.11f, height: 0.10f, depth: 0.17f);
    }

    /// <summary>A flat, pointed ear that stands out to the side.</summary>
    private static void Ear(Sculpt s) => s.Use(Paint.Grow(root: "#F08A58", tip: "#FFC89A")).Tube([
        (Head.Left(0.26f).Up(0.02f), radius: 0.07f),
        (Head.Left(0.46f).Up(0.08f).Back(0.02f), 0.115f),
        (Head.Left(0.70f).Up(0.02f).Back(0.10f), 0.008f),
    ], thickness: 0.45f);

    /// <summary>A ball of cloth around the back of the head. Its yellow edge frames the face.</summary>
    private static void Hood(Sculpt s)
    {
        s.Use(Fabric).Ball(Head.Up(0.075f).Back(0.115f), width: 0.67f, height: 0.57f, depth: 0.55f, steps: 6);
        s.Use(Yellow).Tube([
            (Head.Right(0.31f).Down(0.12f), radius: 0.035f), // right cheek
            (Head.Right(0.29f).Up(0.16f).Ahead(0.05f), 0.042f),
            (Head.Up(0.295f).Ahead(0.09f), 0.045f), // above the forehead
            (Head.Left(0.29f).Up(0.16f).Ahead(0.05f), 0.042f),
            (Head.Left(0.31f).Down(0.12f), 0.035f), // left cheek
        ]);
    }

    /// <summary>The long point of the hood hangs down behind, with a yellow bobble at its end.</summary>
    private static void HoodPoint(Sculpt s) => s
        .Use(Paint.Grow(root: "#A82F6C", tip: "#E85A94")).Tube([
            (Up(0.80f).Back(0.12f), radius: 0.23f),
            (Up(1.00f).Back(0.30f), 0.16f),
            (Left(0.05f).Up(0.98f).Back(0.56f), 0.10f),
            (Left(0.12f).Up(0.78f).Back(0.74f), 0.05f),
        ])
        .Use(Yellow).Ball(Left(0.13f).Up(0.73f).Back(0.77f), radius: 0.075f);

    /// <summary>Two curved bones, and cloth around the grip.</summary>
    private static void Bow(Sculpt s)
    {
        s.Use(Ivory).BothSides(() => s.Tube([
            (Up(0.34f).Ahead(0.47f), radius: 0.05f),
            (Left(0.20f).Up(0.34f).Ahead(0.51f), 0.05f),
            (Left(0.40f).Up(0.34f).Ahead(0.40f), 0.042f),
            (Left(0.60f).Up(0.36f).Ahead(0.30f), 0.010f),
        ]));
        s.Use(Fabric).Ball(Up(0.34f).Ahead(0.46f), width: 0.15f, height: 0.12f, depth: 0.13f);
    }

    /// <summary>Holds the bow in front of the body.</summary>
    private static void LeftArm(Sculpt s) => s.Use(Skin).Tube([
        (Left(0.19f).Up(0.36f).Ahead(0.06f), radius: 0.06f),
        (Left(0.20f).Up(0.32f).Ahead(0.26f), 0.055f),
        (Left(0.06f).Up(0.34f).Ahead(0.43f), 0.065f),
    ]);

    private static void BowString(Sculpt s) => s.Use("#FFF3DC", outline: 0).Tube([
        (Right(0.56f).Up(0.36f).Ahead(0.31f), radius: 0.013f),
        (Up(0.35f).Ahead(0.28f), 0.013f),
        (Left(0.56f).Up(0.36f).Ahead(0.31f), 0.013f),
    ], steps: 1);

    /// <summary>Holds arrow and string.</summary>
    private static void RightArm(Sculpt s) => s.Use(Skin).Tube([
        (Right(0.19f).Up(0.36f).Ahead(0.04f), radius: 0.06f),
        (Right(0.25f).Up(0.33f).Ahead(0.18f), 0.055f),
        (Right(0.06f).Up(0.35f).Ahead(0.26f), 0.065f),
    ]);

    private static void Arrow(Sculpt s) => s
        .Use("#7A3B32").Tube([(Up(0.37f).Ahead(0.22f), radius: 0.02f), (Up(0.37f).Ahead(0.72f), 0.02f)])
        .ArrowHead(Up(0.37f).Ahead(0.70f), radius: 0.07f, length: 0.20f);
}
