using static Content.SnakeBody;

namespace Content;

/// <summary>Wisp, a pet of wind: a tiny dragon that rests on clouds. It has golden antlers and whiskers, a white mane, and two small wings.</summary>
public static class WispRecipe
{
    private static readonly Paint Skin = Paint.Fade(top: "#7CF0CF", bottom: "#2BA88F"), White = Paint.Fade(top: "#FFFFFF", bottom: "#CDEEE4"),
        Gold = Paint.Grow(root: "#E89A4A", tip: "#FFE9A0"), Mane = Paint.Grow(root: "#CFF5E8", tip: "#FFFFFF");

    public static Sculpt Build(float detail)
    {
        var s = SnakeBody.Build(detail, Skin, belly: "#FFFBEA");

        s.On(Bone.Body);
        Clouds(s);

        s.On(Bone.Head);
        Face(s);
        s.BothSides(() =>
        {
            Antler(s);
            ManeAtCheek(s);
            Whisker(s);
        });
        ManeOnNeck(s);

        s.On(Bone.Tail);
        TailTuft(s);

        return s.BothSides(() => Wing(s.On(Bone.WingL)));
    }

    /// <summary>Five puffs of cloud around the coils.</summary>
    private static void Clouds(Sculpt s)
    {
        s.Use(White);
        Puff(Left(0.27f).Up(0.07f).Ahead(0.16f), radius: 0.13f);
        Puff(Right(0.27f).Up(0.07f).Ahead(0.14f), radius: 0.14f);
        Puff(Left(0.05f).Up(0.07f).Ahead(0.30f), radius: 0.13f);
        Puff(Right(0.16f).Up(0.07f).Back(0.26f), radius: 0.13f);
        Puff(Right(0.36f).Up(0.07f).Back(0.05f), radius: 0.10f);

        void Puff(Vector3 position, float radius) => s.Ball(position, width: 2 * radius, height: radius * 1.5f, depth: 2 * radius, steps: 4);
    }

    /// <summary>A white snout with two nostrils.</summary>
    private static void Face(Sculpt s)
    {
        s.Use(Skin).Ball(Head, steps: 6);
        s.Use(White).Ball(Head.Down(0.06f).Ahead(0.20f), width: 0.27f, height: 0.17f, depth: 0.23f, steps: 5);
        s.Smile(Head, eyes: Toward(left: 33, up: 14), eyeSize: 0.060f, mouthDown: 0, cheeksDown: 4);
        s.Use("#1F7F74", outline: 0)
            .BothSides(() => s.Ball(Head.Left(0.045f).Down(0.025f).Ahead(0.305f), width: 0.032f, height: 0.036f, depth: 0.024f));
    }

    /// <summary>An antler that points up and outwards, with a short branch to the inside.</summary>
    private static void Antler(Sculpt s) => s.Use(Gold)
        .Tube([
            (Head.Left(0.10f).Up(0.15f).Back(0.02f), radius: 0.04f),
            (Head.Left(0.17f).Up(0.32f).Back(0.06f), 0.04f),
            (Head.Left(0.30f).Up(0.44f).Back(0.12f), 0.008f),
        ], sides: 6, steps: 2)
        .Tube([(Head.Left(0.16f).Up(0.29f).Back(0.05f), radius: 0.032f), (Head.Left(0.10f).Up(0.42f).Back(0.10f), 0.008f)], sides: 6);

    /// <summary>Two flat locks that point to the side, one above the other.</summary>
    private static void ManeAtCheek(Sculpt s) => s.Use(Mane)
        .Tube([
            (Head.Left(0.20f).Up(0.02f).Back(0.04f), radius: 0.07f),
            (Head.Left(0.36f).Up(0.02f).Back(0.12f), 0.08f),
            (Head.Left(0.46f).Up(0.14f).Back(0.24f), 0.008f),
        ], thickness: 0.7f)
        .Tube([
            (Head.Left(0.18f).Down(0.08f).Back(0.04f), radius: 0.06f),
            (Head.Left(0.30f).Down(0.12f).Back(0.12f), 0.065f),
            (Head.Left(0.40f).Down(0.06f).Back(0.22f), 0.008f),
        ], thickness: 0.7f);

    private static void Whisker(Sculpt s) => s.Use(Gold, outline: 0.6f).Tube([
        (Head.Left(0.09f).Down(0.05f).Ahead(0.28f), radius: 0.018f),
        (Head.Left(0.24f).Down(0.02f).Ahead(0.32f), 0.016f),
        (Head.Left(0.36f).Up(0.08f).Ahead(0.26f), 0.005f),
    ], sides: 5, steps: 3);

    /// <summary>Three locks down the back of the head. Each bends up and back.</summary>
    private static void ManeOnNeck(Sculpt s)
    {
        s.Use(Mane);
        Lock(up: 0.20f, back: 0.08f, width: 0.10f);
        Lock(up: 0.10f, back: 0.20f, width: 0.09f);
        Lock(up: -0.06f, back: 0.22f, width: 0.08f);

        void Lock(float up, float back, float width) => s.Tube([
            (Head.Up(up - 0.03f).Back(back), radius: width),
            (Head.Up(up + 0.09f).Back(back + 0.10f), width * 0.9f),
            (Head.Up(up + 0.10f).Back(back + 0.26f), 0.008f),
        ], sides: 7, steps: 2);
    }

    /// <summary>Three locks at the end of the tail, which spread like a fan.</summary>
    private static void TailTuft(Sculpt s)
    {
        s.Use(Mane);
        Lock(left: -0.10f);
        Lock(left: 0.02f);
        Lock(left: 0.13f);

        void Lock(float left) => s.Tube([
            (Left(0.34f).Up(0.28f).Back(0.45f), radius: 0.05f),
            (Left(0.34f + left).Up(0.40f).Back(0.50f), 0.06f),
            (Left(0.30f + left * 1.6f).Up(0.54f).Back(0.56f), 0.008f),
        ], steps: 2);
    }

    private static void Wing(Sculpt s) => s.Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8")).Tube([
        (Left(0.10f).Up(0.42f).Back(0.10f), radius: 0.05f),
        (Left(0.26f).Up(0.54f).Back(0.20f), 0.10f),
        (Left(0.44f).Up(0.50f).Back(0.34f), 0.01f),
    ], thickness: 0.35f, up: Up(1));
}
