using static Content.HopperBody;

namespace Content;

/// <summary>Flurry, a pet of ice: a snow hare whose long ears turn blue like frost towards their tips, with a blue scarf.</summary>
public static class FlurryRecipe
{
    private const string White = "#FFFFFF";

    public static Sculpt Build(float detail)
    {
        var s = HopperBody.Build(detail, fur: Paint.Fade(top: White, bottom: "#BFE0FA"), belly: White, feet: "#E8F6FF");

        Face(s);
        s.On(Bone.Hair).BothSides(() => Ear(s));

        s.On(Bone.Body);
        Scarf(s);

        return s.On(Bone.Tail).Use(White).Ball(Up(0.20f).Back(0.24f), radius: 0.10f);
    }

    private static void Face(Sculpt s)
    {
        s.Use(White).BothSides(() => s.Ball(Head.Left(0.055f).Down(0.085f).Ahead(0.19f), width: 0.15f, height: 0.12f, depth: 0.12f)); // muzzle
        s.Use("#FF8AA8", outline: 0).Ball(Head.Down(0.045f).Ahead(0.245f), width: 0.072f, height: 0.056f, depth: 0.05f); // nose
        s.Smile(Head, eyes: Toward(left: 29, up: 4), eyeSize: 0.064f, mouthDown: 0);
    }

    /// <summary>A long ear, pink inside.</summary>
    private static void Ear(Sculpt s)
    {
        s.Use(Paint.Grow(root: "#E4F3FF", tip: "#59B8FF")).Tube([
            (Head.Left(0.10f).Up(0.17f).Back(0.03f), radius: 0.065f),
            (Head.Left(0.17f).Up(0.42f).Back(0.06f), 0.10f),
            (Head.Left(0.25f).Up(0.64f).Back(0.14f), 0.09f),
            (Head.Left(0.33f).Up(0.80f).Back(0.26f), 0.008f),
        ], thickness: 0.55f, steps: 3);
        s.Use("#FFB3C8", outline: 0).Tube([
            (Head.Left(0.125f).Up(0.24f), radius: 0.02f),
            (Head.Left(0.175f).Up(0.42f), 0.045f),
            (Head.Left(0.235f).Up(0.58f).Back(0.055f), 0.006f),
        ], thickness: 0.5f, steps: 2);
    }

    /// <summary>The scarf is wound around the neck. One end hangs down on the right.</summary>
    private static void Scarf(Sculpt s) => s.Use(Paint.Fade(top: "#7FC4FF", bottom: "#3D7BD8"))
        .Ring(Up(0.405f).Ahead(0.03f), radius: 0.165f, tubeRadius: 0.06f, sides: 14)
        .Tube([
            (Right(0.13f).Up(0.40f).Ahead(0.16f), radius: 0.05f),
            (Right(0.19f).Up(0.29f).Ahead(0.22f), 0.06f),
            (Right(0.18f).Up(0.17f).Ahead(0.24f), 0.055f),
        ], thickness: 0.5f);
}
