using static Content.Masonry;

namespace Content;

public static partial class TownRecipes
{
    /// <summary>The camp, where companions wait for the heroes to come back: a fire with a tent behind it.</summary>
    public static Sculpt Camp(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        // The tent: two walls of cloth over a ridge, open in front.
        s.Use(Paint.Fade("#6FD0E8", "#2F7FC0")).ForEachSide(side => s.Cloth((u, v) =>
            new(side * (0.02f + 0.98f * v), 1.55f - 1.5f * v + 0.10f * MathF.Sin(v * 3.1f), -0.55f + u * 0.75f * (1 - 0.1f * v)), 0.05f, 6, 6));
        s.Use(Cream).ForEachSide(side => s.Tube([new(0, 1.58f, 0.22f), new(side * 0.52f, 0.80f, 0.26f), new(side * 1.02f, 0.04f, 0.20f)],
            [0.055f, 0.06f, 0.055f], steps: 2));
        s.Use(Timber).Tube([new(0, 0, -0.5f), new(0, 1.78f, -0.5f)], [0.05f, 0.045f])
            .Tube([new(0, 1.50f, 0.34f), new(0, 1.62f, -1.35f)], [0.05f, 0.05f]);
        s.Line(0).Use(Dark).Add(Solid.Prism([new(-0.80f, 0.02f), new(0.80f, 0.02f), new(0, 1.34f)], 0.02f, 0.01f), new(0, 0, -1.1f),
            Vector3.One).Line(Ink);

        // The fire: stones, crossed logs, and a flame with a bright heart.
        Vector3 fire = new(0.10f, 0, 1.05f);
        foreach (var spoke in Compass.Spokes(9, 12))
            s.Use(Stone).Ball(fire + spoke.At(0.46f, 0.07f), new(0.13f, 0.10f, 0.11f), new(0, spoke.Yaw, 0), box: 0.3f, steps: 3);
        foreach (var spoke in Compass.Spokes(3))
            s.Use(Timber).Tube([fire + spoke.At(0.34f, 0.07f), fire + spoke.At(-0.12f, 0.30f)], [0.07f, 0.06f]);
        s.Use(Paint.Fade("#FF8A2A", "#F0461E", glow: 0.9f))
            .Tube([fire + new Vector3(0, 0.10f, 0), fire + new Vector3(0.05f, 0.42f, 0), fire + new Vector3(-0.05f, 0.86f, 0)], [0.24f, 0.20f, 0.01f])
            .Line(0).Use(Paint.Light("#FFE36B"))
            .Tube([fire + new Vector3(0, 0.10f, 0.14f), fire + new Vector3(0.02f, 0.34f, 0.15f), fire + new Vector3(0, 0.58f, 0.06f)],
                [0.13f, 0.11f, 0.01f]).Line(Ink);

        // Two logs to sit on.
        s.Use(Paint.Fade("#D9A066", "#9C6440")).Tube([new(-1.15f, 0.15f, 0.85f), new(-0.80f, 0.15f, 1.60f)], [0.15f, 0.15f])
            .Tube([new(1.30f, 0.15f, 0.75f), new(1.05f, 0.15f, 1.55f)], [0.15f, 0.15f]);
        return s.Barrel(1.45f, -0.1f, 0.24f).Crate(-1.35f, 0.05f, 0.42f).Shrub(-1.45f, -0.75f, 0.26f);
    }

    /// <summary>The vault: a thick round building with a huge door.</summary>
    public static Sculpt Vault(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Use(Stone).Lathe([new(0.2f, 0), new(1.45f, 0), new(1.42f, 0.30f), new(1.24f, 0.42f), new(1.18f, 1.55f), new(0.2f, 1.55f)], sides: 18);
        s.Use(Slab).Lathe([new(1.08f, 1.48f), new(1.34f, 1.50f), new(1.34f, 1.72f), new(1.08f, 1.74f)], sides: 18, steps: 1);
        s.Use(Paint.Fade("#B58CF5", "#6A48C0")).Lathe([new(1.16f, 1.66f), new(1.10f, 2.00f), new(0.72f, 2.34f), new(0.001f, 2.48f)], sides: 18);
        s.Use(Gold);
        foreach (var spoke in Compass.Spokes(6, 30))
            s.Tube([spoke.At(1.16f, 1.70f), spoke.At(1.10f, 2.02f), spoke.At(0.72f, 2.37f), spoke.At(0.08f, 2.50f)], [0.06f, 0.06f, 0.055f, 0.04f],
                steps: 2);
        s.Ball(new(0, 2.58f, 0), new(0.15f)).Line(0).Use(Paint.Light("#7FE8FF", 0.8f)).Ball(new(0, 2.62f, 0.10f), new(0.07f), steps: 3).Line(Ink);

        // The door: a ring of steel, a golden wheel with five handles.
        Vector3 door = new(0, 0.86f, 1.16f);
        s.Use(Paint.Metal("#8E88B8")).Disc(door, 0.74f, 0.14f, Vector3.UnitZ, 20).Use(Paint.Metal("#D9D4F0")).Disc(door + Vector3.UnitZ * 0.10f,
            0.58f, 0.10f, Vector3.UnitZ, 20);
        s.Use(Gold).Ring(door + Vector3.UnitZ * 0.25f, 0.30f, 0.05f, Vector3.UnitZ).Ball(door + Vector3.UnitZ * 0.27f, new(0.11f, 0.11f, 0.07f));
        for (var i = 0; i < 5; i++)
        {
            var direction = Compass.ClockDirection(i * 72);
            s.Tube([door + Vector3.UnitZ * 0.25f, door + direction * 0.44f + Vector3.UnitZ * 0.25f], [0.035f, 0.045f])
                .Ball(door + direction * 0.46f + Vector3.UnitZ * 0.25f, new(0.07f), steps: 3);
        }
        s.AddCopy(ThingRecipes.GoldHeap(0.6f), new(1.25f, 0, 1.05f), Matrix4x4.Identity, size: 0.42f);
        return s.Crate(-1.35f, 0.95f, 0.44f).Crate(-1.30f, 0.92f, 0.32f, 30, 0.44f);
    }
}
