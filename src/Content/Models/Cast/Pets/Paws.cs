/*
 * Builds five four-legged pets, each as a Sculpt put together from balls, tubes, plates and
 * shards. The Sculpt remembers the bone and the paint chosen last: On and Use set them, and later
 * shapes take them over, so the order of calls matters. Scorch, Sleet, Grumble and Whiff start
 * from PawsBody and place their features relative to PawsHead, while Fox has a slimmer trunk and a
 * head of its own. Pivots and feet come first, then the details of the trunk, the head and, at the
 * end, the tail.
 */
namespace Content;

public static partial class PetRecipes
{
    /// <summary>Centre and radii of the head.</summary>
    private static readonly Vector3 PawsHead = Up(0.52f).Ahead(0.18f), PawsHeadSize = Size(width: 0.56f, height: 0.48f, depth: 0.48f);

    /// <summary>
    /// Feet leaves a leg bone and the paint of the feet selected, so a caller has to choose its own
    /// with On and Use before it adds a shape.
    /// </summary>
    private static Sculpt PawsBody(float detail, Paint fur, Paint belly, Paint feet)
    {
        // The hips pivot at a height of 0.24, which is also where Feet starts its leg tubes.
        // Change both together, or the legs turn around a point away from their tops.
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.24f, legOffset: 0.14f);
        s.On(Bone.Body).Use(fur).Ball(Up(0.29f).Back(0.06f), width: 0.39f, height: 0.35f, depth: 0.52f)
            .Use(belly).Ball(Up(0.25f).Ahead(0.02f), width: 0.31f, height: 0.29f, depth: 0.40f, steps: 4);
        return s.ForEachSide(side => Feet(s, side, legOffset: 0.11f, frontZ: 0.13f, feet, backZ: -0.20f));
    }

    /// <summary>Fire: a fox kit, its tail ending in a flame.</summary>
    public static Sculpt Fox(float detail)
    {
        Paint fur = Paint.Fade(top: "#FF9A48", bottom: "#E8622C"), cream = "#FFF1DC", dark = "#6B2C30";
        // The pivots are the same as in PawsBody, though trunk and head are a little smaller and
        // the feet stand closer together.
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.24f, legOffset: 0.14f);
        Vector3 head = Up(0.50f).Ahead(0.20f), headSize = Size(width: 0.54f, height: 0.46f, depth: 0.46f);
        s.On(Bone.Body).Use(fur).Ball(Up(0.28f).Back(0.06f), width: 0.38f, height: 0.34f, depth: 0.52f);
        s.ForEachSide(side => Feet(s, side, legOffset: 0.10f, frontZ: 0.13f, dark, backZ: -0.20f));
        s.On(Bone.Head).Use(fur).Ball(head, headSize, taper: -0.05f, steps: 6);
        s.Use(cream).BothSides(() => s.Ball(head.Left(0.13f).Down(0.09f).Ahead(0.09f), width: 0.30f, height: 0.20f, depth: 0.26f, Turned(leanRight: 18)))
            .Ball(head.Down(0.08f).Ahead(0.20f), width: 0.16f, height: 0.12f, depth: 0.18f, steps: 5);
        // The muzzle reaches 0.20 + 0.09 = 0.29 ahead of the head's centre and the nose 0.285 +
        // 0.035 = 0.32, so its tip sticks out.
        s.Use(dark, outline: 0).Ball(head.Down(0.03f).Ahead(0.285f), width: 0.11f, height: 0.084f, depth: 0.07f, steps: 4);
        // A positive side is the left one. The sign moves the ear across the head and also turns
        // its lean around, so that both ears tilt outwards.
        s.ForEachSide(side => s.Use(Paint.Fade(top: "#6B2C30", bottom: "#F07A35")).Plate([new(-0.10f, 0), new(-0.07f, 0.16f), new(0.02f, 0.30f),
            new(0.09f, 0.14f), new(0.09f, 0)], halfThickness: 0.05f, position: head.Left(side * 0.16f).Up(0.13f), Turned(back: 12, leanRight: side * -18)));
        // Eyes is called directly instead of Smile, so the fox gets neither cheeks nor a mouth.
        s.Eyes(head, headSize, 27, 4);
        // Behind is negative Z, so the function gives 0 at 0.35 behind the origin and 1 at 0.65.
        // It stays in force for the flame below, as no other On follows.
        s.On(Bone.Tail, p => (-p.Z - 0.35f) / 0.3f).Use(fur).Tube([
            (Up(0.32f).Back(0.28f), radius: 0.07f),
            (Up(0.42f).Back(0.48f), 0.16f),
            (Up(0.60f).Back(0.62f), 0.15f),
        ]);
        // The flame starts just inside the end of the fur tube and is slightly thinner there
        // (0.145 against 0.15), which hides the joint.
        return s.Use(Paint.Light("#FFD24A", glow: 0.8f)).Tube([
            (Up(0.58f).Back(0.60f), radius: 0.145f),
            (Left(0.02f).Up(0.76f).Back(0.66f), 0.12f),
            (Right(0.02f).Up(0.96f).Back(0.62f), 0.01f),
        ]);
    }

    /// <summary>Fire: a lion cub with a mane of fire.</summary>
    public static Sculpt Scorch(float detail)
    {
        Paint fur = Paint.Fade(top: "#FFC766", bottom: "#F08A35"), cream = "#FFF1DC";
        var s = PawsBody(detail, fur, cream, "#C9502E");
        s.On(Bone.Head).Use(Flame);
        // The angles run from -150 to 150 degrees in steps of 30. Only 180 is left out, so no
        // flame hangs below the chin.
        for (var i = 0; i < 11; i++)
        {
            // The sine takes radians and gives uneven but repeatable lengths between 0.17 and
            // 0.31: 0.24 for i = 0, about 0.29 for 1 and 0.17 for 2.
            var length = 0.24f + 0.07f * MathF.Sin(i * 2.3f);
            // The roots lie on an ellipse of 0.20 by 0.17, within the head's radii of 0.28 and
            // 0.24, so the head covers them.
            Vector3 direction = Compass.ClockDirection((i - 5) * 30), root = PawsHead + direction * new Vector3(0.20f, 0.17f, 0) - Vector3.UnitZ * 0.05f;
            s.Tube([
                (root, radius: 0.10f),
                (root + direction * (length * 0.6f) + new Vector3(0.03f, 0, -0.04f), 0.095f),
                (root + direction * length + new Vector3(-0.03f, 0.05f, -0.13f), 0.008f),
            ], thickness: 0.8f, up: Ahead(1), sides: 6, steps: 2);
        }
        s.Use(fur).Ball(PawsHead, PawsHeadSize, steps: 6)
            .Use(cream).BothSides(() => s.Ball(PawsHead.Left(0.065f).Down(0.09f).Ahead(0.20f), width: 0.17f, height: 0.13f, depth: 0.12f));
        s.Use("#8E2F2A", outline: 0).Ball(PawsHead.Down(0.045f).Ahead(0.255f), width: 0.09f, height: 0.064f, depth: 0.06f)
            .Smile(PawsHead, PawsHeadSize, eyes: Toward(left: 28, up: 4), mouthDown: 0);
        // Smile has left the blush paint selected, so the ears need the fur again.
        s.BothSides(() => s.Use(fur).Ball(PawsHead.Left(0.21f).Up(0.20f).Ahead(0.02f), width: 0.17f, height: 0.17f, depth: 0.10f));
        s.On(Bone.Tail).Use(fur).Tube([
            (Up(0.32f).Back(0.28f), radius: 0.045f),
            (Left(0.04f).Up(0.44f).Back(0.46f), 0.04f),
            (Up(0.64f).Back(0.50f), 0.04f),
        ]);
        return s.Use(Flame).Tube([
            (Up(0.62f).Back(0.50f), radius: 0.07f),
            (Left(0.03f).Up(0.74f).Back(0.51f), 0.10f),
            (Right(0.03f).Up(0.92f).Back(0.54f), 0.008f),
        ], steps: 3);
    }

    /// <summary>Ice: a fawn with crystals instead of antlers.</summary>
    public static Sculpt Sleet(float detail)
    {
        Paint fur = Paint.Fade(top: "#9AD6FF", bottom: "#4F93E8"), cream = "#F6FCFF", ice = Paint.Metal("#7FDCFF", shine: 0.8f), tip = Paint.Metal("#EAFBFF");
        var s = PawsBody(detail, fur, cream, "#3D5FB0");
        s.On(Bone.Body).Use(cream, outline: 0);
        // All but the spot near the spine (175) come in mirrored pairs. The radii are half the
        // size of the trunk in PawsBody (0.39 / 2 = 0.195) and must follow it, or the spots float
        // or sink in.
        foreach (var (yaw, pitch) in new[] { (150, 50), (-150, 50), (175, 25), (120, 25), (-120, 25), (90, 55), (-90, 55) })
            s.Spot(Up(0.29f).Back(0.06f), new(0.195f, 0.175f, 0.26f), Toward(left: yaw, up: pitch), width: 0.072f, height: 0.072f, thickness: 0.024f);
        s.On(Bone.Head).Use(fur).Ball(PawsHead, PawsHeadSize, taper: 0.08f, steps: 6)
            .Use(cream).Ball(PawsHead.Down(0.09f).Ahead(0.17f), width: 0.24f, height: 0.18f, depth: 0.22f);
        s.Use("#2C4FA8", outline: 0).Ball(PawsHead.Down(0.055f).Ahead(0.275f), width: 0.084f, height: 0.064f, depth: 0.05f)
            .Smile(PawsHead, PawsHeadSize, eyes: Toward(left: 30, up: 2), eyeSize: 0.066f, mouthDown: 0);
        s.BothSides(() =>
        {
            s.Use(Paint.Grow(root: "#4F93E8", tip: "#BDE8FF")).Tube([
                (PawsHead.Left(0.22f).Up(0.10f).Back(0.04f), radius: 0.05f),
                (PawsHead.Left(0.36f).Up(0.14f).Back(0.06f), 0.085f),
                (PawsHead.Left(0.50f).Up(0.06f).Back(0.08f), 0.008f),
            ], thickness: 0.5f);
            // This point is inside the head, so no gap shows below the antler.
            Vector3 root = PawsHead.Left(0.12f).Up(0.18f).Back(0.04f);
            // The main crystal leans 0.45 to the left for each 1 up. At 0.14 up it is 0.063 to the
            // left, and at 0.22 up 0.099, which is about where the two branches start.
            s.Shard(ice, tip, root, Left(0.45f).Up(1).Back(0.15f), length: 0.42f, width: 0.055f)
                .Shard(ice, tip, root: root.Left(0.07f).Up(0.14f), Left(1).Up(0.6f).Ahead(0.1f), length: 0.22f, width: 0.045f)
                .Shard(ice, tip, root: root.Left(0.09f).Up(0.22f).Back(0.03f), Right(0.2f).Up(1).Back(0.2f), length: 0.20f, width: 0.04f);
        });
        return s.On(Bone.Tail).Use(cream).Ball(Up(0.38f).Back(0.33f), width: 0.12f, height: 0.20f, depth: 0.12f, Turned(back: 30));
    }

    /// <summary>Lightning: a lamb with wool like a thundercloud.</summary>
    public static Sculpt Grumble(float detail)
    {
        Paint wool = Paint.Fade(top: "#F6F0FF", bottom: "#8F86D8"), gold = Paint.Fade(top: "#FFE66A", bottom: "#F5A92A"),
            bolt = Paint.Light("#FFF07A", glow: 0.85f);
        var s = PawsBody(detail, wool, wool, "#5A4AA8");
        s.On(Bone.Body).Use(wool);
        // Each entry is left, up, ahead and radius; negative values mean right and behind.
        foreach (var (x, y, z, radius) in new[]
        {
            (0f, 0.44f, -0.04f, 0.15f),
            (0.14f, 0.40f, -0.18f, 0.14f),
            (-0.14f, 0.41f, -0.16f, 0.145f),
            (0.19f, 0.29f, -0.04f, 0.13f),
            (-0.19f, 0.29f, -0.06f, 0.13f),
            (0f, 0.38f, -0.30f, 0.14f),
            (0.12f, 0.26f, -0.29f, 0.12f),
            (-0.12f, 0.26f, -0.29f, 0.12f),
        })
            s.Ball(Left(x).Up(y).Ahead(z), radius, steps: 4);
        // Ball and Smile need the same factor of 0.94. With the full size, the face would float
        // about 0.014 in front of the head.
        s.On(Bone.Head).Use(gold).Ball(PawsHead, PawsHeadSize * 0.94f, taper: 0.08f, steps: 6)
            .Smile(PawsHead, PawsHeadSize * 0.94f, eyes: Toward(left: 27, down: 2), eyeSize: 0.064f);
        // The last Use gives the second side its wool back after the gold and the bolt. A size of
        // -1 across mirrors the jagged horn on the right, which moving it alone would not do.
        s.Use(wool).Ball(PawsHead.Up(0.19f).Back(0.02f), width: 0.38f, height: 0.26f, depth: 0.34f, steps: 4)
            .ForEachSide(side => s.Ball(PawsHead.Left(side * 0.15f).Up(0.15f).Back(0.06f), radius: 0.13f)
                .Use(gold).Ball(PawsHead.Left(side * 0.30f).Back(0.03f), width: 0.22f, height: 0.11f, depth: 0.12f, Turned(leanRight: side * -24))
                .Use(bolt).Add(Solid.Plate([new(-0.04f, 0), new(0.07f, 0.13f), new(0.02f, 0.15f), new(0.20f, 0.36f), new(0.13f, 0.14f), new(0.18f, 0.12f),
                    new(0.07f, -0.03f)], 0.035f), PawsHead.Left(side * 0.10f).Up(0.24f), size: new(side, 1, 1), Turned(back: 14))
                .Use(wool));
        return s.On(Bone.Tail)
            .Use(bolt).Plate([new(-0.03f, 0), new(-0.10f, 0.20f), new(-0.01f, 0.18f), new(-0.07f, 0.42f), new(0.12f, 0.13f), new(0.04f, 0.14f), new(0.06f, 0)],
                halfThickness: 0.035f, Up(0.36f).Back(0.36f), Turned(back: 34));
    }

    /// <summary>Poison: a skunk with a huge tail and a bright stripe.</summary>
    public static Sculpt Whiff(float detail)
    {
        Paint fur = Paint.Fade(top: "#8A5AD0", bottom: "#46247E"), lime = Paint.Fade(top: "#D8FF7A", bottom: "#8DCB2E"), pale = "#F4FBC9";
        var s = PawsBody(detail, fur, pale, "#3A1F66");
        s.On(Bone.Head).Use(fur).Ball(PawsHead, PawsHeadSize, steps: 6);
        s.Use(pale).BothSides(() => s.Ball(PawsHead.Left(0.13f).Down(0.035f).Ahead(0.09f), width: 0.29f, height: 0.28f, depth: 0.29f, Turned(leanRight: 12)))
            .Ball(PawsHead.Down(0.08f).Ahead(0.19f), width: 0.17f, height: 0.13f, depth: 0.18f);
        // The extra 0.012 of depth moves eyes and cheeks outwards, because the pale patches bulge
        // over the head there.
        s.Use("#E8468C", outline: 0).Ball(PawsHead.Down(0.05f).Ahead(0.275f), width: 0.084f, height: 0.068f, depth: 0.056f)
            .Smile(PawsHead, PawsHeadSize + new Vector3(0, 0, 0.012f), eyes: Toward(left: 28, up: 2), mouthDown: 0);
        s.BothSides(() => s.Use(fur).Ball(PawsHead.Left(0.20f).Up(0.19f).Back(0.02f), width: 0.17f, height: 0.19f, depth: 0.10f, Turned(leanLeft: 20)));
        s.Use(lime).Tube([
            (PawsHead.Up(0.13f).Ahead(0.20f), radius: 0.02f),
            (PawsHead.Up(0.24f).Ahead(0.04f), 0.085f),
            (PawsHead.Up(0.18f).Back(0.17f), 0.07f),
        ], thickness: 0.4f, up: Up(1));
        // The tail rises behind the body and curls ahead again: Z goes from -0.26 to -0.60 and
        // back to -0.22. Both tubes below follow these points, and each needs one radius per
        // point.
        Vector3[] tail = [new(0, 0.30f, -0.26f), new(0.04f, 0.42f, -0.52f), new(0.10f, 0.70f, -0.60f), new(0.16f, 0.92f, -0.46f),
            new(0.24f, 0.94f, -0.22f)];
        s.On(Bone.Tail).Use(fur).Tube(tail, [0.07f, 0.18f, 0.25f, 0.22f, 0.03f], sides: 9);
        // The stripe is a second tail, narrower but a little thicker, so that it comes out of the first one in front and behind.
        return s.Use(lime).Tube(tail, [0.08f, 0.195f, 0.268f, 0.238f, 0.04f], thickness: 0.36f, up: Left(1), sides: 10);
    }
}
