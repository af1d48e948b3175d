using static Content.PawsBody;

namespace Content;

/// <summary>Scorch, a pet of fire: a lion cub with a mane of flames, and a flame at the end of its tail.</summary>
public static class ScorchRecipe
{
    private const string Cream = "#FFF1DC";

    private static readonly Paint Fur = Paint.Fade(top: "#FFC766", bottom: "#F08A35");

    public static Sculpt Build(float detail)
    {
        var s = PawsBody.Build(detail, Fur, belly: Cream, legs: "#C9502E");

        s.On(Bone.Head);
        Mane(s);
        Face(s);
        Ears(s);

        s.On(Bone.Tail);
        Tail(s);
        return s;
    }

    /// <summary>Eleven flames around the face, which bend back. There is none below the chin.</summary>
    private static void Mane(Sculpt s)
    {
        s.Use(PetParts.Flame);
        for (var i = 0; i < 11; i++)
        {
            // The flames point like the hours on the dial of a clock. Their lengths differ, so that the mane looks wild.
            var direction = Compass.ClockDirection((i - 5) * 30);
            var length = 0.24f + 0.07f * MathF.Sin(i * 2.3f);
            var root = Head + direction * new Vector3(0.20f, 0.17f, 0) + Back(0.05f);
            s.Tube([
                (root, radius: 0.10f),
                (root + direction * (length * 0.6f) + Left(0.03f).Back(0.04f), 0.095f),
                (root + direction * length + Right(0.03f).Up(0.05f).Back(0.13f), 0.008f),
            ], thickness: 0.8f, up: Ahead(1), sides: 6, steps: 2);
        }
    }

    private static void Face(Sculpt s)
    {
        s.Use(Fur).Ball(Head, steps: 6);
        s.Use(Cream).BothSides(() => s.Ball(Head.Left(0.065f).Down(0.09f).Ahead(0.20f), width: 0.17f, height: 0.13f, depth: 0.12f)); // muzzle
        s.Use("#8E2F2A", outline: 0).Ball(Head.Down(0.045f).Ahead(0.255f), width: 0.09f, height: 0.064f, depth: 0.06f); // nose
        s.Smile(Head, eyes: Toward(left: 28, up: 4), mouthDown: 0);
    }

    private static void Ears(Sculpt s) => s.Use(Fur)
        .BothSides(() => s.Ball(Head.Left(0.21f).Up(0.20f).Ahead(0.02f), width: 0.17f, height: 0.17f, depth: 0.10f));

    /// <summary>A thin tail that points up, with a flame instead of a tuft.</summary>
    private static void Tail(Sculpt s)
    {
        s.Use(Fur).Tube([
            (Up(0.32f).Back(0.28f), radius: 0.045f),
            (Left(0.04f).Up(0.44f).Back(0.46f), 0.04f),
            (Up(0.64f).Back(0.50f), 0.04f),
        ]);
        s.Use(PetParts.Flame).Tube([
            (Up(0.62f).Back(0.50f), radius: 0.07f),
            (Left(0.03f).Up(0.74f).Back(0.51f), 0.10f),
            (Right(0.03f).Up(0.92f).Back(0.54f), 0.008f),
        ], steps: 3);
    }
}
