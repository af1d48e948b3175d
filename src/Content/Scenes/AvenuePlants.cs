/*
 * Builds the models that line an avenue, each put together from simple shapes around x 0 and z 0
 * with the ground at height 0. A caller makes each model once and then stamps it many times,
 * moved, scaled and turned, so sizes here are those at scale 1. Every method starts its own
 * Sculpt, picks a paint with Use before adding the shapes that wear it, and hands the finished
 * shape to Bake as its last step. The methods share nothing but the constant paints and rose
 * colours. Where chance is involved, the generator is local and has a fixed seed, so a model comes
 * out the same on each call, but an added or reordered draw changes everything drawn after it.
 */
using static Content.AmbientOcclusion;

namespace Content;

/// <summary>The plants of the avenue: hedges with roses, cherry trees in blossom, and an arch with a heart on top.</summary>
internal static class AvenuePlants
{
    private static readonly Paint
        Leaves = Paint.Fade(top: "#8FD49A", bottom: "#2C7C74"),
        SunnyLeaves = Paint.Fade(top: "#ACE49E", bottom: "#3B9079"),
        Bark = Paint.Fade(top: "#9A6068", bottom: "#6E4258");

    private static readonly string[] Roses = ["#FFE3EA", "#FF9EBB", "#F4648F", "#E8487C"];

    /// <summary>A hedge along z, cut square, with balls on top. Roses grow on its right side.</summary>
    public static Sculpt Hedge(float length)
    {
        var s = new Sculpt(detail: 1)
            .Use(Leaves).Panel([(halfWidth: 0.5f, height: 0), (0.46f, 1.06f)], halfDepth: length / 2, bevel: 0.1f, position: default);

        s.Use(SunnyLeaves);
        // The first ball is 1.5 from the end and the step is 3, so hedges laid end to end keep the
        // same spacing across the joint if the length is a multiple of 3. With length 6, the balls
        // are at -1.5 and 1.5, and the next hedge continues at 4.5.
        for (var z = -length / 2 + 1.5f; z < length / 2; z += 3) s.Ball(Up(1.15f).Ahead(z), width: 1.12f, height: 1.04f, depth: 1.12f, steps: 3);

        var random = new SeededRandom(5);
        // Each rose moves by at most 0.1 from its step of 0.42, so neighbours stay at least 0.22
        // apart, which is twice their largest radius of 0.11. A larger shift or a smaller step
        // would let them overlap.
        for (var z = -length / 2 + 0.15f; z < length / 2; z += 0.42f)
        {
            // The height stays below the hedge's top edge at 1.06. The x of 0.5 is the half width
            // at the foot, so the widest part of a rose lies on the leaves or just before them,
            // and its inner half sinks in.
            var position = Right(0.5f).Up(random.Range(0.25f, 0.98f)).Ahead(z + random.Range(-0.1f, 0.1f));
            s.Use(random.Pick(Roses), outline: 0)
                .Lathe([(radius: 0.02f, height: -0.1f), (0.11f, 0), (0.02f, 0.1f)], position, Turned(leanRight: 90), sides: 6, steps: 1);
        }
        return Bake(s);
    }

    /// <summary>Four blades of grass. With a colour, two flowers bloom between them.</summary>
    public static Sculpt Tuft(string? flower)
    {
        var s = new Sculpt(detail: 1, ink: 0).Use(Paint.Fade(top: "#A6DE96", bottom: "#3F9478"));
        foreach (var blade in Compass.Spokes(count: 4))
        {
            // Blades alternate between 0.2 and 0.28 high.
            var height = 0.2f + blade.Index % 2 * 0.08f;
            s.Tube([(blade.At(radius: 0.04f, height: 0), radius: 0.05f), (blade.At(radius: 0.2f, height), 0.004f)], thickness: 0.5f, up: blade.Direction,
                sides: 3);
        }
        if (flower is null) return Bake(s);

        // The turn of 45 degrees puts the flowers between the blades. The yellow centre reaches
        // 0.28 + 0.04 = 0.32, just above the petals, whose top is at 0.24 + 0.045 = 0.285. Lowered
        // by 0.04, it would vanish inside them.
        foreach (var blossom in Compass.Spokes(count: 2, firstYaw: 45))
            s.Use(flower).Ball(blossom.At(radius: 0.13f, height: 0.24f), width: 0.2f, height: 0.09f, depth: 0.2f, steps: 2)
                .Use("#FFC64B").Ball(blossom.At(radius: 0.13f, height: 0.28f), radius: 0.04f, steps: 1);
        return Bake(s);
    }

    /// <summary>A cherry tree in full blossom, 5.8 units high.</summary>
    public static Sculpt CherryTree()
    {
        // The trunk and both branches end inside balls of blossom, so moving a ball can lay bare
        // the end of the wood below it.
        var s = new Sculpt(detail: 1, ink: 1.6f).Use(Bark) // the trunk, then two branches
            .Tube([(Up(0), radius: 0.42f), (Left(0.12f).Up(1.3f), 0.27f), (Right(0.05f).Up(2.9f).Ahead(0.05f), 0.22f)], sides: 7, steps: 1)
            .Tube([(Left(0.08f).Up(1.5f), radius: 0.17f), (Left(1).Up(3).Ahead(0.3f), 0.1f)], sides: 5)
            .Tube([(Up(1.8f), radius: 0.15f), (Right(1).Up(3.1f).Back(0.3f), 0.1f)], sides: 5);

        s.Use(Paint.Fade(top: "#FFC9D4", bottom: "#CB5F92"));
        Blossoms(Up(4.2f), radius: 1.6f); // the middle
        Blossoms(Left(1.35f).Up(3.5f).Ahead(0.3f), radius: 1.15f);
        Blossoms(Right(1.4f).Up(3.5f).Back(0.3f), radius: 1.2f);
        Blossoms(Left(0.2f).Up(3.35f).Ahead(1.3f), radius: 1.1f);
        Blossoms(Right(0.1f).Up(3.4f).Back(1.35f), radius: 1.15f);
        // This ball sets the height of the tree: 5 + 1.68 / 2 = 5.84.
        Blossoms(Left(0.5f).Up(5).Ahead(0.3f), radius: 1); // the top

        s.Use("#FFD6DE", outline: 0);
        // The centres of these lighter balls lie inside the larger ones, so only their outer parts
        // show, as bright patches.
        SunnyBlossoms(Right(0.7f).Up(5.1f).Ahead(0.5f), radius: 0.6f);
        SunnyBlossoms(Right(1.7f).Up(4.1f).Ahead(0.5f), radius: 0.55f);
        SunnyBlossoms(Left(1.6f).Up(4.05f).Ahead(0.8f), radius: 0.55f);
        return Bake(s);

        void Blossoms(Vector3 position, float radius) => s.Ball(position, width: 2 * radius, height: radius * 1.68f, depth: 2 * radius, steps: 3);

        void SunnyBlossoms(Vector3 position, float radius) => s.Ball(position, width: 2 * radius, height: radius * 1.4f, depth: 2 * radius, steps: 2);
    }

    /// <summary>A group for the distance: a tree with three bushes around it.</summary>
    public static Sculpt Wood()
    {
        var s = new Sculpt(detail: 1, ink: 0)
            .Use(Bark).Tube([(Up(0), radius: 0.3f), (Up(2.6f), 0.2f)], sides: 5)
            .Use(Paint.Fade(top: "#FFD0CE", bottom: "#D07A9E"))
            .Ball(Up(3.9f), width: 3, height: 3.2f, depth: 3, steps: 3)
            .Ball(Left(1.1f).Up(3).Ahead(0.6f), width: 2, height: 1.8f, depth: 2, steps: 3)
            .Ball(Right(1.1f).Up(3.1f).Back(0.5f), width: 2.1f, height: 1.9f, depth: 2.1f, steps: 3);
        // The bushes reach from 0.35 - 0.8 = -0.45 to 1.15, so their lower part is in the ground
        // and they look like domes.
        foreach (var bush in Compass.Spokes(count: 3))
            s.Use(bush.Index == 0 ? SunnyLeaves : Leaves).Ball(bush.At(radius: 2.6f, height: 0.35f), width: 1.9f, height: 1.6f, depth: 1.9f, steps: 2);
        return Bake(s);
    }

    /// <summary>An arch of leaves and roses over the avenue, with a heart on top.</summary>
    /// <param name="halfWidth">Distance of its posts from the middle of the road.</param>
    public static Sculpt RoseArch(float halfWidth)
    {
        // PointOnArch gives a quarter of the way to each post and half to the curve. On the right
        // post, part 0.1 is at height 4 * 0.1 * 4 = 1.6, and part 0.25 reaches 4, where the curve
        // takes over. The curve is half an ellipse, halfWidth wide to each side and archHeight
        // high, so the top of the line is at 7.5.
        const float postHeight = 4, archHeight = 3.5f;
        var s = new Sculpt(detail: 1);
        var random = new SeededRandom(3);
        // With 35 balls, those on a post are 16 / 34 = 0.47 apart, close enough to overlap at the
        // smallest radius of 0.42. A wider or higher arch needs more of them to stay closed.
        const int leafyBalls = 35, roses = 46;
        for (var i = 0; i < leafyBalls; i++)
        {
            var offset = new Vector3(random.Range(-0.2f, 0.2f), random.Range(-0.1f, 0.1f), random.Range(-0.25f, 0.25f));
            s.Use(i % 3 == 0 ? SunnyLeaves : Leaves, outline: 1.6f)
                .Ball(PointOnArch(i / (leafyBalls - 1f)) + offset, radius: random.Range(0.42f, 0.64f), steps: 4);
        }
        for (var i = 0; i < roses; i++)
        {
            // The distance of 0.46 from the line of the arch is about the radius of the leafy
            // balls, so roses sit near their surface; much less would bury them.
            var offset = Compass.Direction(yaw: random.Range(0, 360), pitch: random.Range(-50, 50)) * 0.46f;
            s.Use(random.Pick(Roses), outline: 0.8f)
                .Ball(PointOnArch(random.Range(0.02f, 0.98f)) + offset, radius: random.Range(0.14f, 0.24f), steps: 2);
        }
        s.Use(Paint.Fade(top: "#FF86AC", bottom: "#F0387A", shine: 0.8f), outline: 1.8f)
            .Plate(Parts.Heart(size: 0.9f), halfThickness: 0.38f, Up(postHeight + archHeight + 0.1f).Ahead(0.5f));
        return Bake(s);

        // From the foot of the right post (0), over the top (0.5), to the foot of the left post (1).
        Vector3 PointOnArch(float part) => part switch
        {
            < 0.25f => Right(halfWidth).Up(postHeight * part * 4),
            > 0.75f => Left(halfWidth).Up(postHeight * (1 - part) * 4),
            _ => Compass.ClockDirection(-90 + (part - 0.25f) * 360) * new Vector3(halfWidth, archHeight, 0) + Up(postHeight),
        };
    }
}
