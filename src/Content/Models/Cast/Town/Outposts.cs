/*
 * Builds two town models, a camp and a vault, as sculptures made of simple solids. Each method
 * creates its own Sculpt, adds parts to it in turn and returns it, so no state is shared between
 * calls. Within a sculpture, a paint chosen with Use stays in force for the shapes after it, so
 * the order of the calls matters.
 */
using static Content.Masonry;

namespace Content;

public static partial class TownRecipes
{
    /// <summary>The camp, where companions wait for the heroes to come back: a fire with a tent behind it.</summary>
    public static Sculpt Camp(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        // The tent: two walls of cloth over a ridge, open in front.
        s.Use(Paint.Fade(top: "#6FD0E8", bottom: "#2F7FC0")).BothSides(() => s.Cloth((u, v) =>
            new(0.02f + 0.98f * v, 1.55f - 1.5f * v + 0.10f * MathF.Sin(v * 3.1f), -0.55f + u * 0.75f * (1 - 0.1f * v)), 0.05f, 6, 6));
        // These poles trace the front edge of the cloth, so they must move with its formula. The
        // first point has no sideways offset, which lets the mirrored halves meet at the ridge.
        s.Use(Cream).BothSides(() => s.Tube([
            (Up(1.58f).Ahead(0.22f), radius: 0.055f),
            (Left(0.52f).Up(0.80f).Ahead(0.26f), 0.06f),
            (Left(1.02f).Up(0.04f).Ahead(0.20f), 0.055f),
        ], steps: 2));
        s.Use(Timber).Tube([(Back(0.5f), radius: 0.05f), (Up(1.78f).Back(0.5f), 0.045f)])
            .Tube([(Up(1.50f).Ahead(0.34f), radius: 0.05f), (Up(1.62f).Back(1.35f), 0.05f)]);
        // A dark triangle inside the tent. Its tip at 1.34 and half width of 0.80 keep it under
        // the cloth, which runs from 1.55 at the ridge to 1.0 sideways at the ground.
        s.Use(Dark, outline: 0).Add(Solid.Prism([new(-0.80f, 0.02f), new(0.80f, 0.02f), new(0, 1.34f)], 0.02f, 0.01f), Back(1.1f), size: Vector3.One);

        // The fire: stones, crossed logs, and a flame with a bright heart.
        Vector3 fire = Left(0.10f).Ahead(1.05f);
        foreach (var spoke in Compass.Spokes(count: 9, firstYaw: 12))
            s.Use(Stone).Ball(fire + spoke.At(radius: 0.46f, height: 0.07f), width: 0.26f, height: 0.20f, depth: 0.22f, Turned(left: spoke.Yaw), box: 0.3f,
                steps: 3);
        // The negative radius puts each upper end 0.12 past the centre, on the far side, so the
        // logs cross.
        foreach (var spoke in Compass.Spokes(count: 3))
            s.Use(Timber).Tube([
                (fire + spoke.At(radius: 0.34f, height: 0.07f), radius: 0.07f),
                (fire + spoke.At(radius: -0.12f, height: 0.30f), 0.06f),
            ]);
        // The heart shows because it reaches further forward than the flame: 0.14 + 0.13 = 0.27
        // against 0.24 at the foot.
        s.Use(Paint.Fade(top: "#FF8A2A", bottom: "#F0461E", glow: 0.9f)).Tube([
            (fire.Up(0.10f), radius: 0.24f),
            (fire.Left(0.05f).Up(0.42f), 0.20f),
            (fire.Right(0.05f).Up(0.86f), 0.01f),
        ])
            .Use(Paint.Light("#FFE36B"), outline: 0).Tube([
                (fire.Up(0.10f).Ahead(0.14f), radius: 0.13f),
                (fire.Left(0.02f).Up(0.34f).Ahead(0.15f), 0.11f),
                (fire.Up(0.58f).Ahead(0.06f), 0.01f),
            ]);

        // Two logs to sit on.
        s.Use(Paint.Fade(top: "#D9A066", bottom: "#9C6440")).Tube([
            (Right(1.15f).Up(0.15f).Ahead(0.85f), radius: 0.15f),
            (Right(0.80f).Up(0.15f).Ahead(1.60f), 0.15f),
        ])
            .Tube([(Left(1.30f).Up(0.15f).Ahead(0.75f), radius: 0.15f), (Left(1.05f).Up(0.15f).Ahead(1.55f), 0.15f)]);
        return s.Barrel(Left(1.45f).Back(0.1f), size: 0.24f).Crate(Right(1.35f).Ahead(0.05f), size: 0.42f).Shrub(Right(1.45f).Back(0.75f), size: 0.26f);
    }

    /// <summary>The vault: a thick round building with a huge door.</summary>
    public static Sculpt Vault(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone).Lathe([(radius: 0.2f, height: 0), (1.45f, 0), (1.42f, 0.30f), (1.24f, 0.42f), (1.18f, 1.55f), (0.2f, 1.55f)], sides: 18);
        // The slab overlaps the top of the wall, and the dome starts inside it at 1.66, so both
        // seams are hidden.
        s.Use(Slab).Lathe([(radius: 1.08f, height: 1.48f), (1.34f, 1.50f), (1.34f, 1.72f), (1.08f, 1.74f)], sides: 18, steps: 1);
        s.Use(Paint.Fade(top: "#B58CF5", bottom: "#6A48C0")).Lathe([(radius: 1.16f, height: 1.66f), (1.10f, 2.00f), (0.72f, 2.34f), (0.001f, 2.48f)],
            sides: 18);
        s.Use(Gold);
        // The ribs follow the dome's profile, up to 0.04 higher. Change both together.
        foreach (var spoke in Compass.Spokes(count: 6, firstYaw: 30))
            s.Tube([
                (spoke.At(radius: 1.16f, height: 1.70f), radius: 0.06f),
                (spoke.At(radius: 1.10f, height: 2.02f), 0.06f),
                (spoke.At(radius: 0.72f, height: 2.37f), 0.055f),
                (spoke.At(radius: 0.08f, height: 2.50f), 0.04f),
            ], steps: 2);
        s.Ball(Up(2.58f), radius: 0.15f).Use(Paint.Light("#7FE8FF", glow: 0.8f), outline: 0).Ball(Up(2.62f).Ahead(0.10f), radius: 0.07f, steps: 3);

        // The door: a ring of steel, a golden wheel with five handles.
        Vector3 door = Up(0.86f).Ahead(1.16f);
        s.Use(Paint.Metal("#8E88B8")).Disc(door, radius: 0.74f, halfThickness: 0.14f, Ahead(1), sides: 20)
            .Use(Paint.Metal("#D9D4F0")).Disc(door + Vector3.UnitZ * 0.10f, radius: 0.58f, halfThickness: 0.10f, Ahead(1), sides: 20);
        // The wheel's back touches the inner disc's front: 0.25 - 0.05 = 0.10 + 0.10.
        s.Use(Gold).Ring(door + Vector3.UnitZ * 0.25f, radius: 0.30f, tubeRadius: 0.05f, Ahead(1))
            .Ball(door + Vector3.UnitZ * 0.27f, width: 0.22f, height: 0.22f, depth: 0.14f);
        for (var i = 0; i < 5; i++)
        {
            // Five steps of 72 degrees close the circle. The knobs end at 0.46 + 0.07 = 0.53,
            // within the inner disc's 0.58.
            var direction = Compass.ClockDirection(i * 72);
            s.Tube([
                (door + Vector3.UnitZ * 0.25f, radius: 0.035f),
                (door + direction * 0.44f + Vector3.UnitZ * 0.25f, 0.045f),
            ])
                .Ball(door + direction * 0.46f + Vector3.UnitZ * 0.25f, radius: 0.07f, steps: 3);
        }
        // The heap gets a fixed 0.6, so it doesn't follow the detail argument. Positive X is left,
        // opposite the crates.
        s.AddCopy(ThingRecipes.GoldHeap(0.6f), new(1.25f, 0, 1.05f), Matrix4x4.Identity, size: 0.42f);
        // The second crate is raised by 0.44, the size of the first, to stand on it.
        return s.Crate(Right(1.35f).Ahead(0.95f), size: 0.44f).Crate(Right(1.30f).Up(0.44f).Ahead(0.92f), size: 0.32f, yaw: 30);
    }
}
