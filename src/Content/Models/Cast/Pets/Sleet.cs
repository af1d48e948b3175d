/*
 * Sculpts a fawn by adding spots, a face, ears, crystals and a tail to the body that
 * PawsBody.Build returns. On and Use select the bone and the paint for the parts that follow. The
 * helpers choose their own paint but not their bone, so Build has to call On before each group of
 * them.
 */
using static Content.PawsBody;

namespace Content;

/// <summary>Sleet, a pet of ice: a blue fawn with white spots, wide ears, and crystals instead of antlers.</summary>
public static class SleetRecipe
{
    private const string White = "#F6FCFF";

    private static readonly Paint Fur = Paint.Fade(top: "#9AD6FF", bottom: "#4F93E8"), Ice = Paint.Metal("#7FDCFF", shine: 0.8f),
        IceTip = Paint.Metal("#EAFBFF");

    public static Sculpt Build(float detail)
    {
        var s = PawsBody.Build(detail, Fur, belly: White, legs: "#3D5FB0");

        s.On(Bone.Body);
        SpotsOnBack(s);

        s.On(Bone.Head);
        Face(s);
        s.BothSides(() =>
        {
            Ear(s);
            Antler(s);
        });

        s.On(Bone.Tail).Use(White).Ball(Up(0.38f).Back(0.33f), width: 0.12f, height: 0.20f, depth: 0.12f, Turned(back: 30));
        return s;
    }

    private static void SpotsOnBack(Sculpt s)
    {
        s.Use(White, outline: 0);
        Spot(Toward(left: 150, up: 50));
        Spot(Toward(right: 150, up: 50));
        // This spot has no twin, as it sits only 5 degrees from straight back. The others are
        // placed in pairs, left and right.
        Spot(Toward(left: 175, up: 25));
        Spot(Toward(left: 120, up: 25));
        Spot(Toward(right: 120, up: 25));
        Spot(Toward(left: 90, up: 55));
        Spot(Toward(right: 90, up: 55));

        void Spot(Bearing toward) => s.Spot(Trunk, toward, width: 0.072f, height: 0.072f, thickness: 0.024f);
    }

    private static void Face(Sculpt s)
    {
        s.Use(Fur).Ball(Head, taper: 0.08f, steps: 6);
        s.Use(White).Ball(Head.Down(0.09f).Ahead(0.17f), width: 0.24f, height: 0.18f, depth: 0.22f); // muzzle
        // The muzzle ends 0.17 + 0.22 / 2 = 0.28 ahead of the head's centre, and the nose reaches
        // from 0.25 to 0.30, so its back is buried in the muzzle.
        s.Use("#2C4FA8", outline: 0).Ball(Head.Down(0.055f).Ahead(0.275f), width: 0.084f, height: 0.064f, depth: 0.05f); // nose
        s.Smile(Head, eyes: Toward(left: 30, up: 2), eyeSize: 0.066f, mouthDown: 0);
    }

    /// <summary>A flat ear that points to the side.</summary>
    private static void Ear(Sculpt s) => s.Use(Paint.Grow(root: "#4F93E8", tip: "#BDE8FF")).Tube([
        (Head.Left(0.22f).Up(0.10f).Back(0.04f), radius: 0.05f),
        (Head.Left(0.36f).Up(0.14f).Back(0.06f), 0.085f),
        (Head.Left(0.50f).Up(0.06f).Back(0.08f), 0.008f),
    ], thickness: 0.5f);

    /// <summary>A long crystal, from which two short ones branch off: one to the outside, and above it one to the inside.</summary>
    private static void Antler(Sculpt s)
    {
        var root = Head.Left(0.12f).Up(0.18f).Back(0.04f);
        s.Shard(Ice, IceTip, root, direction: Left(0.45f).Up(1).Back(0.15f), length: 0.42f, width: 0.055f);
        // The long crystal leans 0.45 to the left for each 1 up, so 0.14 up it is 0.063 to the
        // left, and 0.22 up it is 0.099. The branches start close to these points, at 0.07 and
        // 0.09, and have to move with it if its direction changes.
        s.Shard(Ice, IceTip, root.Left(0.07f).Up(0.14f), direction: Left(1).Up(0.6f).Ahead(0.1f), length: 0.22f, width: 0.045f);
        s.Shard(Ice, IceTip, root.Left(0.09f).Up(0.22f).Back(0.03f), direction: Right(0.2f).Up(1).Back(0.2f), length: 0.20f, width: 0.04f);
    }
}
