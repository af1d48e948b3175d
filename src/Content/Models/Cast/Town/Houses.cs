using static Content.Masonry;

namespace Content;

/// <summary>The buildings of the town. Each has its own outline, and one large feature that shows what it is for.</summary>
public static partial class TownRecipes
{
    /// <summary>The town hall: a keep between towers, the tallest roof in town.</summary>
    public static Sculpt Hall(float detail)
    {
        const string roof = "#7C68F0";
        var s = new Sculpt(detail).Line(Ink);
        void Tower(float x, float z, float r, float h, float cap)
        {
            s.Use(Cream)
                .Lathe([new(r * 0.2f, 0), new(r * 1.12f, 0), new(r * 1.04f, h * 0.2f), new(r, h * 0.9f), new(r * 1.22f, h * 0.97f),
                    new(r * 1.22f, h + 0.06f), new(0.1f, h + 0.06f)], new(x, 0, z), sides: 16);
            s.RoundRoof(x, h + 0.02f, z, r * 1.32f, cap, roof);
        }
        Tower(-0.95f, -0.75f, 0.34f, 2.15f, 0.95f);
        Tower(0.95f, -0.75f, 0.34f, 2.35f, 0.95f);
        s.Use(Cream).Box(0, 0, -0.25f, 1.5f, 2.05f, 1.2f);
        for (var i = 0; i < 4; i++) s.Use(Slab).Box(-0.6f + i * 0.4f, 2.0f, 0.32f, 0.24f, 0.24f, 0.18f);
        Tower(0, -0.35f, 0.52f, 2.75f, 1.35f);
        s.Window(0, 2.35f, 0.20f, 0.26f, 0, true, Gold);
        s.Use(Cream).Box(0, 0, 0.1f, 2.5f, 1.0f, 1.5f);
        for (var i = 0; i < 6; i++) s.Use(Slab).Box(-1.1f + i * 0.44f, 0.95f, 0.82f, 0.26f, 0.24f, 0.2f);
        for (var i = 0; i < 3; i++) s.Use(Slab).Box(1.22f, 0.95f, 0.36f - i * 0.44f, 0.2f, 0.24f, 0.26f);
        Tower(-1.25f, 0.75f, 0.36f, 1.45f, 0.85f);
        Tower(1.25f, 0.75f, 0.36f, 1.45f, 0.85f);
        s.Use(Gold).Add(Solid.Prism([new(-0.46f, 0), new(0.46f, 0), new(0.46f, 0.62f), new(0.3f, 0.92f), new(0, 1.02f), new(-0.3f, 0.92f),
            new(-0.46f, 0.62f)], 0.10f, 0.04f), new(0, 0, 0.86f), Vector3.One);
        s.Line(0).Use(Paint.Light("#FFC95A", 0.6f))
            .Add(Solid.Prism([new(-0.33f, 0), new(0.33f, 0), new(0.33f, 0.55f), new(0.2f, 0.76f), new(0, 0.84f), new(-0.2f, 0.76f),
                new(-0.33f, 0.55f)], 0.06f, 0.02f), new(0, 0.02f, 0.93f), Vector3.One).Line(Ink);
        s.Window(-0.82f, 0.62f, 0.86f, 0.24f, 0, true, Gold).Window(0.82f, 0.62f, 0.86f, 0.24f, 0, true, Gold);
        s.Use(Slab).Box(0, 0, 1.25f, 1.2f, 0.12f, 0.6f).Box(0, 0, 1.1f, 1.0f, 0.22f, 0.5f);
        return s.Flag(0, 4.05f, -0.35f, 0.75f, "#FF5D5D", 0.6f);
    }

    /// <summary>The inn, where heroes meet: a wide timbered house with a shield on its gable.</summary>
    public static Sculpt Inn(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Use(Stone).Box(0, 0, 0, 2.5f, 0.35f, 1.9f);
        s.Use(Plaster).House(0, 0.28f, 0, 2.3f, 1.05f, 1.7f, 0.95f);
        s.Use(Timber);
        foreach (var x in new[] { -1.08f, -0.42f, 0.42f, 1.08f }) s.Box(x, 0.3f, 0.86f, 0.10f, 1.04f, 0.08f);
        s.Box(0, 1.26f, 0.87f, 2.34f, 0.11f, 0.09f);
        s.Door(0, 0.06f, 0.92f, 0.56f, 0.98f).Window(-0.75f, 0.84f, 0.88f, 0.32f).Window(0.75f, 0.84f, 0.88f, 0.32f);
        s.Window(1.16f, 0.84f, 0.38f, 0.30f, 90).Window(1.16f, 0.84f, -0.38f, 0.30f, 90);
        s.GableRoof(0, 1.33f, 0, 2.3f, 0.95f, 1.7f, "#3E8CF0").Chimney(0.65f, 1.6f, -0.45f, 0.30f, 0.95f);
        Vector2[] shield = [new(-0.27f, 0.22f), new(0, 0.30f), new(0.27f, 0.22f), new(0.25f, -0.08f), new(0, -0.34f), new(-0.25f, -0.08f)];
        s.Use(Gold).Add(Solid.Prism(shield, 0.07f, 0.03f), new(0, 1.72f, 0.95f), Vector3.One)
            .Line(0).Use(Paint.Fade("#FF6B5A", "#C92F45"))
            .Add(Solid.Prism([.. shield.Select(p => p * 0.74f)], 0.05f, 0.02f), new(0, 1.72f, 1.0f), Vector3.One).Line(Ink);
        return s.Barrel(-1.45f, 1.0f, 0.24f).Barrel(-1.05f, 1.25f, 0.2f).Shrub(1.45f, 0.95f, 0.26f);
    }

    /// <summary>The smithy, which makes iron: a stone forge with a large fire, and an anvil before it.</summary>
    public static Sculpt Smithy(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Use(Stone).House(-0.35f, 0, -0.1f, 1.8f, 1.1f, 1.5f, 0.75f);
        s.Door(-0.72f, 0.02f, 0.70f, 0.46f, 0.85f).Window(-0.1f, 0.75f, 0.68f, 0.28f);
        s.GableRoof(-0.35f, 1.12f, -0.1f, 1.8f, 0.75f, 1.5f, "#F2793A");
        s.Use(Stone).Lathe([new(0.1f, 0), new(0.72f, 0), new(0.72f, 0.7f), new(0.46f, 1.25f), new(0.33f, 1.7f), new(0.30f, 2.5f), new(0.1f, 2.5f)],
            new(0.95f, 0, 0), sides: 14);
        s.Use(Slab).Lathe([new(0.22f, 2.42f), new(0.40f, 2.44f), new(0.40f, 2.60f), new(0.22f, 2.62f)], new(0.95f, 0, 0), sides: 14, steps: 1)
            .Line(0).Use(Dark).Ball(new(0.95f, 2.6f, 0), new(0.24f, 0.03f, 0.24f), steps: 4).Line(Ink);
        s.Use(Slab).Add(Solid.Prism([new(-0.38f, 0), new(0.38f, 0), new(0.36f, 0.45f), new(0, 0.70f), new(-0.36f, 0.45f)], 0.12f, 0.04f),
            new(0.95f, 0.06f, 0.66f), Vector3.One);
        s.Line(0).Use(Paint.Light("#FF7A2A", 0.9f))
            .Add(Solid.Prism([new(-0.26f, 0), new(0.26f, 0), new(0.24f, 0.36f), new(0, 0.53f), new(-0.24f, 0.36f)], 0.08f, 0.03f),
                new(0.95f, 0.09f, 0.73f), Vector3.One).Use(Paint.Light("#FFE07A")).Ball(new(0.95f, 0.22f, 0.80f), new(0.17f, 0.14f, 0.04f), steps: 4)
            .Line(Ink);
        s.Use(Paint.Fade("#FFFFFF", "#D9CFEA")).Ball(new(1.02f, 2.92f, 0), new(0.22f, 0.20f, 0.2f))
            .Ball(new(1.22f, 3.18f, 0), new(0.30f, 0.26f, 0.26f)).Ball(new(1.52f, 3.42f, 0), new(0.22f, 0.19f, 0.2f));
        // Anvil on a block, ingots.
        s.Use(Timber).Lathe([new(0.05f, 0), new(0.26f, 0), new(0.24f, 0.30f), new(0.05f, 0.30f)], new(0.0f, 0, 1.25f), sides: 12, steps: 1);
        Paint iron = Paint.Metal("#8E93BE");
        s.Use(iron).Box(0, 0.30f, 1.25f, 0.26f, 0.14f, 0.2f).Box(0, 0.42f, 1.25f, 0.50f, 0.14f, 0.26f)
            .Tube([new(0.2f, 0.49f, 1.25f), new(0.46f, 0.51f, 1.25f)], [0.08f, 0.01f]);
        foreach (var (x, y) in new[] { (-1.35f, 0f), (-1.05f, 0f), (-1.2f, 0.15f) })
            s.Use(Paint.Metal("#B9C2E6")).Box(x, y, 1.05f, 0.27f, 0.15f, 0.5f, 8, taper: -0.12f);
        return s;
    }

    /// <summary>The mill, which makes cloth: a windmill with striped sails, and rolls of cloth before it.</summary>
    public static Sculpt Mill(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Use(Stone).Lathe([new(0.1f, 0), new(1.0f, 0), new(0.97f, 0.42f), new(0.1f, 0.45f)], sides: 18);
        s.Use(Plaster).Lathe([new(0.1f, 0.3f), new(0.92f, 0.36f), new(0.74f, 1.4f), new(0.64f, 2.25f), new(0.1f, 2.3f)], sides: 18);
        s.Use(Timber).Lathe([new(0.6f, 2.16f), new(0.73f, 2.18f), new(0.73f, 2.30f), new(0.6f, 2.32f)], sides: 18, steps: 1);
        s.RoundRoof(0, 2.25f, 0, 0.92f, 1.0f, "#E858A6");
        s.Door(0, 0.02f, 0.92f, 0.48f, 0.88f).Window(0.42f, 1.35f, 0.60f, 0.25f, 34, true);
        // The four sails.
        Vector3 hub = new(0, 2.02f, 0.98f);
        s.Use(Timber).Tube([new(0, 2.02f, 0.5f), hub + new Vector3(0, 0, 0.08f)], [0.08f, 0.08f]);
        for (var i = 0; i < 4; i++)
        {
            Vector3 direction = Compass.ClockDirection(i * 90 + 28), side = Compass.ClockDirection(i * 90 + 118);
            s.Use(Timber).Tube([hub, hub + direction * 1.42f], [0.045f, 0.035f]);
            for (var k = 0; k < 4; k++)
                s.Use(k % 2 == 0 ? Paint.Fade("#FFF6E4", "#F2DCC4") : Paint.Fade("#FF7FB4", "#E0508E"))
                    .Cloth((u, v) => hub + new Vector3(0, 0, 0.03f + 0.05f * MathF.Cos(u * MathF.PI / 2)) + direction * (0.36f + 0.26f * (k + v))
                        + side * (0.24f + 0.20f * u), 0.018f, 4, 2);
        }
        s.Use(Gold).Ball(hub + new Vector3(0, 0, 0.08f), new(0.11f, 0.11f, 0.08f));
        foreach (var (x, y, c) in new[] { (1.0f, 0.13f, "#4FB6F0"), (1.26f, 0.13f, "#FFC23E"), (1.13f, 0.35f, "#E858A6") })
            s.Use(c).Tube([new(x, y, 0.45f), new(x, y, 1.05f)], [0.125f, 0.125f], sides: 12)
                .Line(0).Use("#FFF6E4").Ball(new(x, y, 1.13f), new(0.06f, 0.06f, 0.045f), steps: 3).Line(Ink);
        return s;
    }

    /// <summary>The tannery, which makes leather: a great tent of hides on poles, and a hide stretched on a frame.</summary>
    public static Sculpt Tannery(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        foreach (var spoke in Compass.Spokes(5, 23))
            s.Use(Timber).Tube([spoke.At(0.14f, 1.9f), spoke.At(-0.30f, 2.85f)], [0.05f, 0.035f]);
        s.Use(Paint.Fade("#F0A860", "#A85E3A"))
            .Lathe([new(0.10f, 2.35f), new(0.34f, 1.85f), new(0.72f, 1.1f), new(1.12f, 0.45f), new(1.38f, 0.02f), new(1.2f, 0)], sides: 12,
                steps: 3);
        s.Use(Paint.Fade("#FFD9A0", "#E8A865")).Lathe([new(0.10f, 2.37f), new(0.37f, 1.86f), new(0.50f, 1.62f), new(0.42f, 1.60f)], sides: 12);
        s.Use(Paint.Fade("#C86A3C", "#8A4630")).Lathe([new(1.14f, 0.44f), new(1.28f, 0.22f), new(1.42f, 0.02f), new(1.2f, 0)], sides: 12, steps: 1);
        s.Line(0).Use(Dark).Add(Solid.Prism([new(-0.36f, 0), new(0.36f, 0), new(0, 1.05f)], 0.05f, 0.04f), new(0, 0.02f, 1.18f), Vector3.One,
            new(-27, 0, 0)).Line(Ink);
        s.ForEachSide(side => s.Use(Paint.Fade("#FFD9A0", "#E8A865"))
            .Cloth((u, v) => new(side * (0.04f + v * 0.36f + 0.20f * (u + 1) * v), 1.10f - 1.05f * v, 0.82f + 0.52f * v + 0.10f * (u + 1) * 0.5f),
                0.03f, 3, 6));
        s.Use(Gold).Ball(new(0, 1.22f, 0.80f), new(0.12f, 0.12f, 0.07f), new(-27, 0, 0));
        // A hide on its frame.
        Vector3 position = new(1.55f, 0, 0.75f);
        s.Use(Timber).Tube([position + new Vector3(-0.42f, 0, 0), position + new Vector3(-0.36f, 1.2f, -0.12f)], [0.05f, 0.04f])
            .Tube([position + new Vector3(0.42f, 0, 0), position + new Vector3(0.36f, 1.2f, -0.12f)], [0.05f, 0.04f])
            .Tube([position + new Vector3(-0.48f, 1.08f, -0.1f), position + new Vector3(0.48f, 1.08f, -0.1f)], [0.045f, 0.045f]);
        s.Use(Paint.Fade("#D98E58", "#A05C3A"))
            .Add(Solid.Prism([new(-0.30f, 0.34f), new(-0.10f, 0.28f), new(0.10f, 0.28f), new(0.30f, 0.34f), new(0.22f, 0), new(0.32f, -0.36f),
                new(0.08f, -0.28f), new(0, -0.42f), new(-0.08f, -0.28f), new(-0.32f, -0.36f), new(-0.22f, 0)], 0.03f, 0.02f),
                position + new Vector3(0, 0.66f, -0.02f), Vector3.One, new(-5, 0, 0));
        return s.Barrel(-1.35f, 0.85f, 0.26f).Barrel(-1.0f, 1.2f, 0.2f);
    }

    /// <summary>The workshop: a house with large gears, tools and crates at the door.</summary>
    public static Sculpt Workshop(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        s.Use(Stone).Box(0, 0, 0, 2.3f, 0.34f, 1.9f);
        s.Use(Plaster).House(0, 0.28f, 0, 2.1f, 1.15f, 1.7f, 0.9f);
        s.Use(Timber).Box(-1.0f, 0.3f, 0.86f, 0.12f, 1.12f, 0.08f).Box(1.0f, 0.3f, 0.86f, 0.12f, 1.12f, 0.08f)
            .Box(0, 1.34f, 0.87f, 2.14f, 0.12f, 0.09f);
        s.Line(0).Use(Dark).Box(0.32f, 0.1f, 0.84f, 0.98f, 0.86f, 0.1f).Use(Paint.Light("#FFB347", 0.4f)).Box(0.32f, 0.12f, 0.87f, 0.86f, 0.5f, 0.08f)
            .Line(Ink);
        s.Use(Timber).Box(0.32f, 0.93f, 0.90f, 1.14f, 0.12f, 0.12f);
        s.Window(-0.6f, 0.82f, 0.88f, 0.30f).Window(1.06f, 0.85f, 0, 0.34f, 90);
        s.GableRoof(0, 1.43f, 0, 2.1f, 0.9f, 1.7f, "#25B8A6").Chimney(-0.6f, 1.7f, -0.4f, 0.28f, 0.95f);
        Gear(s, new(0, 1.78f, 1.06f), 0.42f, Gold);
        Gear(s, new(0.58f, 1.46f, 1.10f), 0.25f, Paint.Metal("#B9C2E6"));
        s.Crate(-1.3f, 1.1f, 0.44f).Crate(-0.86f, 1.35f, 0.34f, -20).Crate(-1.28f, 1.08f, 0.30f, 40, 0.46f);
        s.Use(Timber).Box(1.35f, 0.42f, 1.05f, 0.75f, 0.08f, 0.4f, -12).Tube([new(1.1f, 0, 1.1f), new(1.1f, 0.42f, 1.1f)], [0.05f, 0.05f])
            .Tube([new(1.62f, 0, 1.0f), new(1.62f, 0.42f, 1.0f)], [0.05f, 0.05f]);
        return s.Use(Paint.Metal("#B9C2E6")).Box(1.25f, 0.50f, 1.05f, 0.22f, 0.13f, 0.13f, 20)
            .Use(Timber).Tube([new(1.28f, 0.56f, 1.05f), new(1.62f, 0.56f, 1.16f)], [0.03f, 0.03f]);
    }

    private static void Gear(Sculpt s, Vector3 position, float r, Paint paint)
    {
        s.Use(paint).Add(Solid.Prism(Parts.Gear(8, r, r * 0.78f), 0.07f, 0.015f), position, Vector3.One)
            .Line(0).Use(Timber).Ball(position + new Vector3(0, 0, 0.07f), new(r * 0.36f, r * 0.36f, 0.05f), steps: 4).Line(Ink);
    }

    /// <summary>The market: two stalls under striped awnings, heaped with fruit.</summary>
    public static Sculpt Market(float detail)
    {
        var s = new Sculpt(detail).Line(Ink);
        Stall(-0.75f, -0.45f, 1.5f, "#FF6B5A", 0.25f);
        Stall(0.8f, 0.45f, 1.6f, "#3E8CF0", 0);
        return s.Crate(-1.2f, 0.95f, 0.40f).Barrel(-0.75f, 1.15f, 0.2f).Crate(1.85f, 1.05f, 0.34f, -15);

        void Stall(float x, float z, float w, string colour, float extraHeight)
        {
            float height = 1.45f + extraHeight;
            s.Use(Timber);
            foreach (var px in new[] { -0.5f, 0.5f })
                s.Tube([new(x + px * w, 0, z + 0.42f), new(x + px * w, height - 0.2f, z + 0.42f)], [0.055f, 0.05f])
                    .Tube([new(x + px * w, 0, z - 0.45f), new(x + px * w, height + 0.2f, z - 0.45f)], [0.055f, 0.05f]);
            s.Use(Paint.Fade("#D9A066", "#9C6440")).Box(x, 0, z + 0.25f, w * 0.98f, 0.62f, 0.6f)
                .Use(Slab).Box(x, 0.58f, z + 0.27f, w * 1.06f, 0.10f, 0.74f);
            string[] fruit = ["#FF5D5D", "#FFC23E", "#8DD64A", "#B26BF0"];
            for (var i = 0; i < 12; i++)
                s.Use(fruit[i / 3])
                    .Ball(new(x + (i / 3 - 1.5f) * w * 0.235f + (i % 3 - 1) * 0.08f, 0.74f + (i % 3 == 1 ? 0.07f : 0), z + 0.28f + (i % 3) * 0.09f),
                        new(0.085f), steps: 3);
            for (var i = 0; i < 7; i++)
            {
                float left = x - w * 0.6f + i * w * 1.2f / 7, step = w * 1.2f / 7;
                s.Use(i % 2 == 0 ? (Paint)colour : "#FFF8EA")
                    .Cloth((u, v) => new(left + (u + 1) / 2 * step, height + 0.32f - 0.55f * v * v - 0.12f * v - (v > 0.86f ? 0.05f * (1 - u * u) : 0),
                        z - 0.62f + 1.35f * v), 0.035f, 4, 7);
            }
        }
    }
}
