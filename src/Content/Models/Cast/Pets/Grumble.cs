using static Content.PawsBody;

namespace Content;

/// <summary>Grumble, a pet of lightning: a lamb with a golden face, wool like a thundercloud, and lightning for horns and tail.</summary>
public static class GrumbleRecipe
{
    private static readonly Paint Wool = Paint.Fade(top: "#F6F0FF", bottom: "#8F86D8"), Gold = Paint.Fade(top: "#FFE66A", bottom: "#F5A92A"),
        Lightning = Paint.Light("#FFF07A", glow: 0.85f);

    public static Sculpt Build(float detail)
    {
        var s = PawsBody.Build(detail, Wool, belly: Wool, legs: "#5A4AA8");

        s.On(Bone.Body);
        Fleece(s);

        s.On(Bone.Head);
        Face(s);
        WoolOnHead(s);

        s.On(Bone.Tail);
        Tail(s);
        return s;
    }

    /// <summary>Puffs of wool around the trunk: on the back, at the sides and on the rump.</summary>
    private static void Fleece(Sculpt s)
    {
        s.Use(Wool);
        Puff(Up(0.44f).Back(0.04f), radius: 0.15f);
        Puff(Left(0.14f).Up(0.40f).Back(0.18f), radius: 0.14f);
        Puff(Right(0.14f).Up(0.41f).Back(0.16f), radius: 0.145f);
        Puff(Left(0.19f).Up(0.29f).Back(0.04f), radius: 0.13f);
        Puff(Right(0.19f).Up(0.29f).Back(0.06f), radius: 0.13f);
        Puff(Up(0.38f).Back(0.30f), radius: 0.14f);
        Puff(Left(0.12f).Up(0.26f).Back(0.29f), radius: 0.12f);
        Puff(Right(0.12f).Up(0.26f).Back(0.29f), radius: 0.12f);

        void Puff(Vector3 position, float radius) => s.Ball(position, radius, steps: 4);
    }

    private static void Face(Sculpt s)
    {
        var face = Head.Scaled(0.94f); // the wool around it is larger
        s.Use(Gold).Ball(face, taper: 0.08f, steps: 6).Smile(face, eyes: Toward(left: 27, down: 2), eyeSize: 0.064f);
    }

    /// <summary>A woolly cap, and on both sides of it an ear that hangs down and a horn.</summary>
    private static void WoolOnHead(Sculpt s)
    {
        s.Use(Wool).Ball(Head.Up(0.19f).Back(0.02f), width: 0.38f, height: 0.26f, depth: 0.34f, steps: 4);
        s.BothSides(() =>
        {
            s.Ball(Head.Left(0.15f).Up(0.15f).Back(0.06f), radius: 0.13f);
            s.Use(Gold).Ball(Head.Left(0.30f).Back(0.03f), width: 0.22f, height: 0.11f, depth: 0.12f, Turned(leanLeft: 24));
            Horn(s);
        });
    }

    /// <summary>A bolt of lightning that points up and to the side.</summary>
    private static void Horn(Sculpt s)
    {
        Vector2[] bolt = [new(-0.04f, 0), new(0.07f, 0.13f), new(0.02f, 0.15f), new(0.20f, 0.36f), new(0.13f, 0.14f), new(0.18f, 0.12f), new(0.07f, -0.03f)];
        s.Use(Lightning).Plate(bolt, halfThickness: 0.035f, position: Head.Left(0.10f).Up(0.24f), rotation: Turned(back: 14));
    }

    /// <summary>A larger bolt, which points up and back.</summary>
    private static void Tail(Sculpt s)
    {
        Vector2[] bolt = [new(-0.03f, 0), new(-0.10f, 0.20f), new(-0.01f, 0.18f), new(-0.07f, 0.42f), new(0.12f, 0.13f), new(0.04f, 0.14f), new(0.06f, 0)];
        s.Use(Lightning).Plate(bolt, halfThickness: 0.035f, position: Up(0.36f).Back(0.36f), rotation: Turned(back: 34));
    }
}
