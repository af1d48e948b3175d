/*
 * Builds three pets, a hare, a squirrel and a frog, out of balls, tubes, rings and spots. Flurry
 * and Swirl first call HopperBody for the trunk, limbs and bare head, then add face, ears and
 * tail; Frog sets its own pivots and shapes. The Sculpt carries state from call to call: On
 * selects the bone and Use the paint for the shapes that follow, so the order of calls matters.
 * Positions are given in the space of the whole model, not relative to a bone.
 */
namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 HopperHead = Up(0.60f).Ahead(0.07f), HopperHeadSize = Size(width: 0.54f, height: 0.46f, depth: 0.47f);

    /// <summary>
    /// Returns with Bone.Head and the fur paint still selected. Both callers rely on this: they add
    /// the muzzle and nose without a call to On.
    /// </summary>
    private static Sculpt HopperBody(float detail, Paint fur, Paint belly, Paint feet)
    {
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.16f, legOffset: 0.12f)
            .Pivot(Bone.Head, Up(0.42f).Ahead(0.03f))
            .Pivot(Bone.Hair, Up(0.78f))
            .Pivot(Bone.ArmL, Left(0.16f).Up(0.36f).Ahead(0.08f))
            .Pivot(Bone.ArmR, Right(0.16f).Up(0.36f).Ahead(0.08f))
            .Pivot(Bone.Tail, Up(0.16f).Back(0.18f));
        // The belly is narrower than the trunk but reaches further ahead, 0.055 + 0.155 = 0.21
        // against 0.20 - 0.01 = 0.19, so it shows only as a patch in front.
        s.On(Bone.Body).Use(fur).Ball(Up(0.27f).Back(0.01f), width: 0.43f, height: 0.47f, depth: 0.40f, taper: -0.15f)
            .Use(belly).Ball(Up(0.26f).Ahead(0.055f), width: 0.31f, height: 0.35f, depth: 0.31f, steps: 4);
        // Only the left limbs are described here; BothSides supplies the right ones.
        s.BothSides(() =>
        {
            s.On(Bone.LegL).Use(fur).Ball(Left(0.17f).Up(0.14f).Back(0.02f), width: 0.18f, height: 0.24f, depth: 0.26f)
                .Use(feet).Ball(Left(0.15f).Up(0.045f).Ahead(0.11f), width: 0.15f, height: 0.10f, depth: 0.32f, Turned(left: 10), steps: 4);
            s.On(Bone.ArmL).Use(fur).Tube([(Left(0.16f).Up(0.37f).Ahead(0.07f), radius: 0.055f), (Left(0.17f).Up(0.29f).Ahead(0.17f), 0.06f)], steps: 2);
        });
        return s.On(Bone.Head).Use(fur).Ball(HopperHead, HopperHeadSize, steps: 6);
    }

    /// <summary>Ice: a snow hare with frosty ears and a scarf.</summary>
    public static Sculpt Flurry(float detail)
    {
        Paint fur = Paint.Fade(top: "#FFFFFF", bottom: "#BFE0FA"), blue = Paint.Fade(top: "#7FC4FF", bottom: "#3D7BD8");
        var s = HopperBody(detail, fur, "#FFFFFF", "#E8F6FF");
        // Each half is 0.15 wide but only 0.055 off the middle, so the two overlap by 0.04 and
        // read as one muzzle.
        s.Use("#FFFFFF").BothSides(() => s.Ball(HopperHead.Left(0.055f).Down(0.085f).Ahead(0.19f), width: 0.15f, height: 0.12f, depth: 0.12f));
        s.Use("#FF8AA8", outline: 0).Ball(HopperHead.Down(0.045f).Ahead(0.245f), width: 0.072f, height: 0.056f, depth: 0.05f)
            .Smile(HopperHead, HopperHeadSize, eyes: Toward(left: 29, up: 4), eyeSize: 0.064f, mouthDown: 0);
        // The ears start at height 0.60 + 0.17 = 0.77, next to the Hair pivot at 0.78, so they
        // turn about their roots. The pink tube runs ahead of the outer one, or it would be hidden
        // inside.
        s.On(Bone.Hair).BothSides(() => s.Use(Paint.Grow(root: "#E4F3FF", tip: "#59B8FF")).Tube([
            (HopperHead.Left(0.10f).Up(0.17f).Back(0.03f), radius: 0.065f),
            (HopperHead.Left(0.17f).Up(0.42f).Back(0.06f), 0.10f),
            (HopperHead.Left(0.25f).Up(0.64f).Back(0.14f), 0.09f),
            (HopperHead.Left(0.33f).Up(0.80f).Back(0.26f), 0.008f),
        ], thickness: 0.55f, steps: 3).Use("#FFB3C8", outline: 0).Tube([
            (HopperHead.Left(0.125f).Up(0.24f), radius: 0.02f),
            (HopperHead.Left(0.175f).Up(0.42f), 0.045f),
            (HopperHead.Left(0.235f).Up(0.58f).Back(0.055f), 0.006f),
        ], thickness: 0.5f, steps: 2));
        // Selects the body again, since the ears left Hair selected. The ring lies where the head
        // (down to 0.37) and the trunk (up to about 0.50) overlap. The hanging end is outside
        // BothSides, so it stays on the right only.
        s.On(Bone.Body).Use(blue).Ring(Up(0.405f).Ahead(0.03f), radius: 0.165f, tubeRadius: 0.06f, direction: default, sides: 14)
            .Tube([
                (Right(0.13f).Up(0.40f).Ahead(0.16f), radius: 0.05f),
                (Right(0.19f).Up(0.29f).Ahead(0.22f), 0.06f),
                (Right(0.18f).Up(0.17f).Ahead(0.24f), 0.055f),
            ], thickness: 0.5f);
        return s.On(Bone.Tail).Use("#FFFFFF").Ball(Up(0.20f).Back(0.24f), radius: 0.10f);
    }

    /// <summary>Wind: a squirrel with a huge tail that is rolled up at its end.</summary>
    public static Sculpt Swirl(float detail)
    {
        Paint fur = Paint.Fade(top: "#6AE4C0", bottom: "#259A86"), cream = "#FFFBEA";
        var s = HopperBody(detail, fur, cream, "#1F7F74");
        s.Use(cream).BothSides(() => s.Ball(HopperHead.Left(0.10f).Down(0.07f).Ahead(0.09f), width: 0.26f, height: 0.22f, depth: 0.29f, steps: 4))
            .Ball(HopperHead.Down(0.07f).Ahead(0.18f), width: 0.14f, height: 0.11f, depth: 0.14f);
        s.Use("#1F5F5A", outline: 0).Ball(HopperHead.Down(0.045f).Ahead(0.25f), width: 0.072f, height: 0.056f, depth: 0.044f)
            .Smile(HopperHead, HopperHeadSize, eyes: Toward(left: 29, up: 4), eyeSize: 0.062f, mouthDown: 0);
        // These ears stay on Bone.Head, unlike the hare's, so they move with the head.
        s.BothSides(() => s.Use(fur).Tube([
            (HopperHead.Left(0.15f).Up(0.15f).Back(0.02f), radius: 0.075f),
            (HopperHead.Left(0.21f).Up(0.27f).Back(0.04f), 0.065f),
            (HopperHead.Left(0.25f).Up(0.42f).Back(0.08f), 0.008f),
        ], thickness: 0.7f));
        // The tail rises behind the head and rolls up sideways, so that its spiral shows from the front.
        var roll = Enumerable.Range(0, 9)
            .Select(i => Compass.ClockDirection(i * 54.4f - 126) * (0.33f - i * 0.033f) + new Vector3(0.06f, 0.72f, -0.44f - i * 0.004f));
        // Two points lead up from the rump, then nine form the spiral: it turns 8 * 54.4 = 435
        // degrees while its radius shrinks from 0.33 to 0.066. The list of radii needs one entry
        // for each point, 2 + 9 = 11, so change it together with the range.
        s.On(Bone.Tail)
            .Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8")).Tube([new(0, 0.14f, -0.16f), new(-0.14f, 0.24f, -0.36f), .. roll],
                [0.06f, 0.10f, 0.135f, 0.145f, 0.145f, 0.14f, 0.125f, 0.11f, 0.095f, 0.08f, 0.03f], steps: 2);
        // An acorn before its chest.
        return s.On(Bone.Body).Use("#F5A552").Ball(Up(0.29f).Ahead(0.245f), width: 0.13f, height: 0.15f, depth: 0.13f)
            .Use("#8A4A36").Ball(Up(0.345f).Ahead(0.245f), width: 0.16f, height: 0.08f, depth: 0.16f);
    }

    /// <summary>Poison: a spotted frog with eyes on top, so that they show from above.</summary>
    public static Sculpt Frog(float detail)
    {
        Paint green = Paint.Fade(top: "#B6F04E", bottom: "#5FB030"), violet = "#8E4FD0", belly = "#F4FBC9";
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.20f, legOffset: 0.12f);
        // One oval serves as head and trunk. Size turns full measures into radii, and the spots,
        // mouth and cheeks use the same pair to lie on its surface.
        Vector3 body = Up(0.28f), size = Size(width: 0.62f, height: 0.46f, depth: 0.58f);
        s.On(Bone.Body).Use(green).Ball(body, size, steps: 6).Use(belly).Ball(Up(0.22f).Ahead(0.06f), width: 0.53f, height: 0.34f, depth: 0.52f);
        s.Use(violet, outline: 0);
        // Yaw counts to the left from straight ahead, so -125 means 125 to the right and 180 is
        // the back. Spot takes full measures, hence the doubled radius.
        foreach (var (yaw, pitch, radius) in new[]
        {
            (180f, 40f, 0.075f),
            (120f, 35f, 0.055f),
            (-125f, 30f, 0.065f),
            (150f, 8f, 0.05f),
            (-160f, 5f, 0.055f),
            (60f, 62f, 0.04f),
        })
            s.Spot(body, size, Toward(left: yaw, up: pitch), width: 2 * radius, height: 2 * radius, thickness: 0.03f);
        s.On(Bone.Head).BothSides(() =>
        {
            var eye = new Vector3(0.17f, 0.50f, 0.09f);
            s.Use(green).Ball(eye, width: 0.23f, height: 0.22f, depth: 0.22f, steps: 5);
            // The radii are half the measures of the green ball above (0.23 / 2 = 0.115); change
            // both together. The lift brings the thinner pupil out in front of the white.
            s.Use("#FFFFFF", outline: 0).Spot(eye, new(0.115f, 0.11f, 0.11f), Toward(left: 8, down: 4), width: 0.156f, height: 0.156f, thickness: 0.06f)
                .Use("#2A1636", outline: 0).Spot(eye, new(0.115f, 0.11f, 0.11f), Toward(left: 4, down: 3), width: 0.094f, height: 0.116f, thickness: 0.04f,
                    lift: 0.022f);
        });
        // Bone.Head is still selected from the eyes, so mouth and cheeks move with the head
        // although they lie on the trunk's oval.
        s.Use("#3F6F2A", outline: 0).Spot(body, size, Toward(up: 2), width: 0.26f, height: 0.028f, thickness: 0.04f)
            .Use("#F79389", outline: 0).BothSides(() => s.Spot(body, size, Toward(left: 40, up: 4), width: 0.08f, height: 0.05f, thickness: 0.024f));
        return s.BothSides(() =>
        {
            // The foot's centre height equals half its height, 0.035, so its sole rests at height
            // 0; the front foot does the same with 0.04.
            s.On(Bone.LegL).Use(green).Ball(Left(0.27f).Up(0.16f).Back(0.12f), width: 0.22f, height: 0.26f, depth: 0.32f)
                .Use(violet).Ball(Left(0.33f).Up(0.035f), width: 0.18f, height: 0.07f, depth: 0.24f);
            s.On(Bone.ArmL).Use(violet).Ball(Left(0.15f).Up(0.04f).Ahead(0.24f), width: 0.14f, height: 0.08f, depth: 0.16f);
        });
    }
}
