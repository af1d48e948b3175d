/*
 * Builds four bird pets from painted balls, tubes and plates, hung on bones that can move
 * separately. Kindle, Jolt and Hoo start from BirdBody and add their own face, crest and tail,
 * while Chick models its whole body itself. The Sculpt remembers the bone and paint selected last,
 * so a shape belongs to whatever On and Use chose before it, and moving a call can put a shape on
 * the wrong bone or in the wrong colour.
 */
namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 BirdHead = Up(0.57f).Ahead(0.03f), BirdHeadSize = Size(width: 0.53f, height: 0.48f, depth: 0.49f);

    /// <summary>
    /// Returns with the head bone and the coat paint still selected. Callers add the face straight
    /// away without another On, so the head has to stay the last part built here.
    /// </summary>
    private static Sculpt BirdBody(float detail, Paint coat, Paint belly, Paint feet, Paint wing)
    {
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.20f, legOffset: 0.10f)
            .Pivot(Bone.WingL, Left(0.21f).Up(0.36f))
            .Pivot(Bone.WingR, Right(0.21f).Up(0.36f))
            .Pivot(Bone.Tail, Up(0.22f).Back(0.18f));
        // The belly is smaller than the body but sits 0.055 further ahead. Its front reaches 0.235
        // against 0.22 for the coat, so it shows there and stays hidden at the sides and back.
        s.On(Bone.Body).Use(coat).Ball(Up(0.27f), width: 0.47f, height: 0.46f, depth: 0.44f)
            .Use(belly).Ball(Up(0.25f).Ahead(0.055f), width: 0.37f, height: 0.37f, depth: 0.36f);
        s.BothSides(() =>
        {
            // Three feathers, one on top of the other.
            s.On(Bone.WingL).Use(wing);
            // Each step makes a shorter feather that points further back and down. The tip goes
            // from 0.44 out, 0.20 up and 0.06 back at i = 0 to 0.34, 0.12 and 0.26 at i = 2.
            for (var i = 0; i < 3; i++)
                s.Tube([
                    (Left(0.20f).Up(0.36f).Ahead(0.02f - i * 0.03f), radius: 0.07f),
                    (Left(0.33f - i * 0.02f).Up(0.30f - i * 0.02f).Ahead(-0.02f - i * 0.07f), 0.085f),
                    (Left(0.44f - i * 0.05f).Up(0.20f - i * 0.04f).Ahead(-0.06f - i * 0.10f), 0.012f),
                ], thickness: 0.45f, up: Ahead(1), sides: 6, steps: 2);
            s.On(Bone.LegL).Use(feet).Ball(Left(0.10f).Up(0.03f).Ahead(0.08f), width: 0.15f, height: 0.07f, depth: 0.21f);
        });
        return s.On(Bone.Head).Use(coat).Ball(BirdHead, BirdHeadSize, steps: 6);
    }

    /// <summary>Ice: a penguin chick with a scarf.</summary>
    public static Sculpt Chick(float detail)
    {
        Paint blue = Paint.Fade(top: "#7FC4FF", bottom: "#3D7BD8"), white = "#FFFFFF", beak = "#FFB03A";
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.20f, legOffset: 0.10f);
        Vector3 head = Up(0.56f).Ahead(0.02f), headSize = Size(width: 0.52f, height: 0.48f, depth: 0.48f);
        s.On(Bone.Body).Use(blue).Ball(Up(0.26f), width: 0.48f, height: 0.48f, depth: 0.44f)
            .Use(white).Ball(Up(0.24f).Ahead(0.06f), width: 0.38f, height: 0.40f, depth: 0.36f);
        // The white balls are 0.26 wide with centres 0.18 apart, so they overlap in the middle and
        // read as one face patch, leaving blue around it.
        s.On(Bone.Head).Use(blue).Ball(head, headSize, steps: 6)
            .Use(white).BothSides(() => s.Ball(head.Left(0.09f).Down(0.03f).Ahead(0.075f), width: 0.26f, height: 0.28f, depth: 0.34f));
        s.Use(beak).Ball(head.Down(0.04f).Ahead(0.25f), width: 0.11f, height: 0.07f, depth: 0.14f);
        s.Use(Paint.Fade(top: "#DDF6FF", bottom: "#7FC4FF")).Tube([
            (head.Up(0.20f), radius: 0.06f),
            (head.Up(0.34f).Back(0.03f), 0.05f),
            (head.Up(0.38f).Back(0.16f), 0.01f),
        ]);
        s.Eyes(head, headSize, yaw: 25, pitch: 3, eyeSize: 0.052f);
        // Goes back to the body bone, so that the scarf does not turn with the head.
        s.On(Bone.Body).Use("#FF5D5D").Lathe([(radius: 0.16f, height: 0.36f), (0.25f, 0.38f), (0.25f, 0.44f), (0.17f, 0.45f)])
            .Tube([
                (Left(0.14f).Up(0.40f).Ahead(0.18f), radius: 0.05f),
                (Left(0.18f).Up(0.26f).Ahead(0.25f), 0.06f),
                (Left(0.20f).Up(0.16f).Ahead(0.27f), 0.05f),
            ], thickness: 0.5f);
        s.BothSides(() => s.On(Bone.WingL).Use(blue).Ball(Left(0.27f).Up(0.27f), width: 0.10f, height: 0.30f, depth: 0.20f, Turned(leanRight: 28), steps: 4));
        // The pivots lie 0.09 above the centres of the flippers, so these swing from the shoulder
        // and not around their middle.
        s.Pivot(Bone.WingL, Left(0.22f).Up(0.36f)).Pivot(Bone.WingR, Right(0.22f).Up(0.36f));
        return s.BothSides(() => s.On(Bone.LegL).Use(beak).Ball(Left(0.11f).Up(0.03f).Ahead(0.08f), width: 0.16f, height: 0.07f, depth: 0.22f));
    }

    /// <summary>Fire: a phoenix chick, three long ribbons of tail.</summary>
    public static Sculpt Kindle(float detail)
    {
        var s = BirdBody(detail, Paint.Fade(top: "#FF7A44", bottom: "#D8342E"), "#FFD27A", "#FFB03A", Flame);
        s.Use("#FFE3B0").BothSides(() => s.Ball(BirdHead.Left(0.095f).Down(0.02f).Ahead(0.08f), width: 0.26f, height: 0.26f, depth: 0.33f))
            .Smile(BirdHead, BirdHeadSize, eyes: Toward(left: 25, up: 2), mouthDown: 0);
        // The last Use paints no beak: it selects Flame for the crest below.
        s.Use("#FFB03A").Ball(BirdHead.Down(0.055f).Ahead(0.25f), width: 0.10f, height: 0.076f, depth: 0.14f).Use(Flame);
        // x spreads the plumes and height sets their length. The factors 2.0 and 3.2 fan them
        // outwards: for x = 0.09 the root is 0.09 to the left, the middle 0.21 and the tip 0.268.
        foreach (var (x, height) in new[] { (0f, 0.46f), (0.09f, 0.36f), (-0.09f, 0.34f) })
            s.Tube([
                (BirdHead.Left(x).Up(0.17f).Ahead(0.03f), radius: 0.05f),
                (BirdHead.Left(x * 2.0f + 0.03f).Up(0.17f + height * 0.5f).Back(0.04f), 0.075f),
                (BirdHead.Left(x * 3.2f - 0.02f).Up(0.15f + height).Back(0.20f), 0.008f),
            ], steps: 3);
        s.On(Bone.Tail);
        // Flame must be selected again for each ribbon, because the two balls at the end of the
        // previous one leave their own paint behind. With x = 0 the ribbon runs straight back.
        foreach (var x in new[] { -1f, 1f, 0f })
            s.Use(Flame).Tube([
                (Left(x * 0.05f).Up(0.24f).Back(0.18f), radius: 0.05f),
                (Left(x * 0.15f).Up(0.34f).Back(0.44f), 0.06f),
                (Left(x * 0.26f).Up(0.24f).Back(0.72f), 0.05f),
                (Left(x * 0.32f).Up(0.34f).Back(0.98f), 0.03f),
            ], thickness: 0.5f, up: Up(1), steps: 3)
                .Use(Paint.Light("#FFD94A", glow: 0.8f)).Ball(Left(x * 0.33f).Up(0.35f).Back(1.02f), width: 0.19f, height: 0.10f, depth: 0.23f)
                .Use("#E0341E").Ball(Left(x * 0.33f).Up(0.385f).Back(1.01f), width: 0.10f, height: 0.06f, depth: 0.12f, steps: 3);
        return s;
    }

    /// <summary>Lightning: a cockatoo with a raised crest.</summary>
    public static Sculpt Jolt(float detail)
    {
        Paint yellow = Paint.Fade(top: "#FFE45A", bottom: "#F7A92A"), violet = Paint.Grow(root: "#43379E", tip: "#8A7BF5");
        var s = BirdBody(detail, yellow, "#FFF8D8", "#5A4AA8", violet);
        s.Use("#FFF8D8").BothSides(() => s.Ball(BirdHead.Left(0.10f).Down(0.02f).Ahead(0.08f), width: 0.25f, height: 0.24f, depth: 0.32f))
            .Smile(BirdHead, BirdHeadSize, eyes: Toward(left: 27, up: 3), mouthDown: 0);
        s.Use("#5A4AA8").Tube([
            (BirdHead.Ahead(0.21f), radius: 0.07f),
            (BirdHead.Down(0.01f).Ahead(0.32f), 0.06f),
            (BirdHead.Down(0.11f).Ahead(0.34f), 0.01f),
        ]);
        for (var i = 0; i < 5; i++)
        {
            // Radians from straight up, positive towards the back: -0.35 leans the first pair of
            // feathers about 20 degrees forward, and 1.33 lays the last one about 76 degrees back.
            var angle = i * 0.42f - 0.35f;
            // The direction has length 1, so roots lie 0.17 from the centre of the head, deep
            // enough to be hidden inside it.
            Vector3 direction = Up(MathF.Cos(angle)).Back(MathF.Sin(angle)), root = BirdHead + direction * 0.17f;
            // Even steps are violet, odd ones yellow. Both feathers of a pair share a root and
            // part towards their tips, which get 0.03 shorter with each step.
            s.Use(i % 2 == 0 ? violet : Paint.Grow(root: "#F7A92A", tip: "#FFF27A")).ForEachSide(side => s.Tube([
                (root, radius: 0.055f),
                (root + direction * 0.20f + new Vector3(side * 0.06f, 0, 0), 0.055f),
                (root + direction * (0.42f - 0.03f * i) + new Vector3(side * 0.17f, 0.05f, -0.03f), 0.006f),
            ], thickness: 0.6f, up: Left(1), sides: 6, steps: 2));
        }
        return s.On(Bone.Tail)
            .Use(Paint.Light("#FFF07A", glow: 0.85f)).Plate([new(-0.05f, 0), new(-0.16f, 0.24f), new(-0.03f, 0.21f), new(-0.11f, 0.52f), new(0.16f, 0.16f),
                new(0.05f, 0.17f), new(0.09f, 0)], halfThickness: 0.035f, Up(0.24f).Back(0.20f), Turned(back: 62));
    }

    /// <summary>Wind: an owlet with huge eyes and a leaf on its head.</summary>
    public static Sculpt Hoo(float detail)
    {
        Paint mint = Paint.Fade(top: "#7CF0CF", bottom: "#2BA88F"), white = "#FFFDF4";
        var s = BirdBody(detail, mint, white, "#FF9F6A", Paint.Grow(root: "#2FA693", tip: "#F2FFF8"));
        Vector3 headSize = Size(width: 0.64f, height: 0.48f, depth: 0.50f);
        // Covers the head from BirdBody with one of the same height and centre, but 0.64 wide
        // instead of 0.53.
        s.Use(mint).Ball(BirdHead, headSize, steps: 6);
        // Uses the side as a number because the eyes are not pure mirror images: the constant
        // 0.025 puts the glint to the right of the pupil in both.
        s.ForEachSide(side =>
        {
            Vector3 eye = BirdHead.Left(side * 0.125f).Ahead(0.20f), rotation = Turned(back: 10, left: side * 20);
            // White, pupil and glint must each stand out further than the layer below to be seen:
            // before rotation, their fronts lie 0.065, 0.078 and 0.086 ahead of the eye's centre.
            s.Use(white).Ball(eye, width: 0.31f, height: 0.31f, depth: 0.13f, rotation)
                .Use(Night, outline: 0).Ball(eye.Left(side * 0.008f).Up(0.008f).Ahead(0.048f), width: 0.18f, height: 0.192f, depth: 0.06f, rotation)
                .Use(Paint.Light("#FFFFFF"), outline: 0).Ball(eye.Left(side * 0.008f - 0.025f).Up(0.045f).Ahead(0.074f), width: 0.06f, height: 0.066f,
                    depth: 0.024f, rotation);
            s.Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8")).Tube([
                (BirdHead.Left(side * 0.17f).Up(0.14f).Ahead(0.02f), radius: 0.08f),
                (BirdHead.Left(side * 0.32f).Up(0.30f), 0.09f),
                (BirdHead.Left(side * 0.44f).Up(0.50f).Back(0.10f), 0.008f),
            ], thickness: 0.7f);
        });
        s.Use("#FF9F6A").Ball(BirdHead.Down(0.06f).Ahead(0.275f), width: 0.08f, height: 0.12f, depth: 0.09f);
        s.Use(Paint.Grow(root: "#5FB84A", tip: "#C8F07A")).Tube([
            (BirdHead.Up(0.22f), radius: 0.02f),
            (BirdHead.Left(0.03f).Up(0.34f).Back(0.02f), 0.018f),
        ], sides: 5)
            .Tube([
                (BirdHead.Left(0.02f).Up(0.33f).Back(0.02f), radius: 0.02f),
                (BirdHead.Left(0.13f).Up(0.42f).Back(0.05f), 0.09f),
                (BirdHead.Left(0.28f).Up(0.40f).Back(0.10f), 0.008f),
            ], thickness: 0.3f, up: Up(1));
        return s.On(Bone.Tail).Use(Paint.Grow(root: "#2FA693", tip: "#F2FFF8")).BothSides(() => s.Tube([
            (Left(0.03f).Up(0.22f).Back(0.18f), radius: 0.06f),
            (Left(0.08f).Up(0.20f).Back(0.32f), 0.08f),
            (Left(0.13f).Up(0.22f).Back(0.44f), 0.012f),
        ], thickness: 0.4f, up: Up(1)));
    }
}
