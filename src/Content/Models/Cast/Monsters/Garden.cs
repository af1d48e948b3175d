namespace Content;

/// <summary>Monsters of the first chapter, the sunken garden: a different outline for each way of fighting, and two thieves.</summary>
public static partial class MonsterRecipes
{
    /// <summary>Adds two short boots, which all monsters on two legs share.</summary>
    private static Sculpt Boots(this Sculpt s, Paint paint, float legOffset = 0.12f, float size = 1) =>
        s.ForEachSide(side => s.On(side > 0 ? Bone.LegL : Bone.LegR)
            .Use(paint).Ball(new(side * legOffset, 0.075f * size, 0.035f), new(0.095f * size, 0.08f * size, 0.135f * size), new(0, side * 10, 0), box: 0.15f,
                steps: 4)).Pivot(Bone.LegL, legOffset, 0.18f * size, 0).Pivot(Bone.LegR, -legOffset, 0.18f * size, 0);

    /// <summary>Archer: a scout with a hood that is too long, wide ears, and a bow of bone that is held flat.</summary>
    public static Sculpt Twang(float detail)
    {
        Paint skin = Paint.Fade("#FFCF9A", "#F79A66"), cloth = Paint.Fade("#C43A78", "#6E1F58"), trim = "#FFC64B";
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.16f, 0).Pivot(Bone.Head, 0, 0.40f, 0).Pivot(Bone.Hair, 0, 0.84f, -0.22f)
            .Pivot(Bone.ArmL, 0.20f, 0.34f, 0.05f).Pivot(Bone.HandL, 0, 0.34f, 0.40f).Pivot(Bone.ArmR, -0.20f, 0.34f, 0.05f).Boots("#5A2440");
        s.On(Bone.Body).Use(cloth).Lathe([new(0.10f, 0.46f), new(0.20f, 0.36f), new(0.27f, 0.14f), new(0.20f, 0.14f)])
            .Use(trim).Lathe([new(0.20f, 0.12f), new(0.285f, 0.13f), new(0.275f, 0.18f), new(0.20f, 0.18f)], steps: 1);
        Vector3 head = new(0, 0.62f, 0.04f), size = new(0.30f, 0.26f, 0.27f);
        s.On(Bone.Head).Use(skin).Ball(head, size, steps: 6).AngryEyes(head, size, 25, 4, 0.08f, "#8E2F3A");
        s.Use("#FFA878").Ball(head + new Vector3(0, -0.05f, 0.28f), new(0.055f, 0.05f, 0.085f));
        s.ForEachSide(side => s.Use(Paint.Grow("#F08A58", "#FFC89A"))
            .Tube([head + new Vector3(side * 0.26f, 0.02f, 0), head + new Vector3(side * 0.46f, 0.08f, -0.02f),
                head + new Vector3(side * 0.70f, 0.02f, -0.10f)], [0.07f, 0.115f, 0.008f], 0.45f));
        s.Use(cloth).Ball(head + new Vector3(0, 0.075f, -0.115f), new(0.335f, 0.285f, 0.275f), steps: 6);
        s.Use(trim).Tube([head + new Vector3(-0.31f, -0.12f, 0.0f), head + new Vector3(-0.29f, 0.16f, 0.05f), head + new Vector3(0, 0.295f, 0.09f),
            head + new Vector3(0.29f, 0.16f, 0.05f), head + new Vector3(0.31f, -0.12f, 0.0f)], [0.035f, 0.042f, 0.045f, 0.042f, 0.035f], steps: 3);
        s.On(Bone.Hair).Use(Paint.Grow("#A82F6C", "#E85A94"))
            .Tube([new(0, 0.80f, -0.12f), new(0, 1.00f, -0.30f), new(0.05f, 0.98f, -0.56f), new(0.12f, 0.78f, -0.74f)], [0.23f, 0.16f, 0.10f, 0.05f])
            .Use(trim).Ball(new(0.13f, 0.73f, -0.77f), new(0.075f));

        // Bow and left hand ahead. The middle of the string follows the right arm, which holds the arrow.
        s.On(Bone.HandL).Use(Horn)
            .ForEachSide(side => s.Tube([new(0, 0.34f, 0.47f), new(side * 0.20f, 0.34f, 0.51f), new(side * 0.40f, 0.34f, 0.40f),
                new(side * 0.60f, 0.36f, 0.30f)], [0.05f, 0.05f, 0.042f, 0.010f]));
        s.Use(cloth).Ball(new(0, 0.34f, 0.46f), new(0.075f, 0.06f, 0.065f));
        s.On(Bone.ArmL)
            .Use(skin).Tube([new(0.19f, 0.36f, 0.06f), new(0.20f, 0.32f, 0.26f), new(0.06f, 0.34f, 0.43f)], [0.06f, 0.055f, 0.065f], steps: 3);
        s.On(Bone.HandL, p => 1 - MathF.Abs(p.X) / 0.52f).Line(0)
            .Use("#FFF3DC").Tube([new(-0.56f, 0.36f, 0.31f), new(0, 0.35f, 0.28f), new(0.56f, 0.36f, 0.31f)], [0.013f, 0.013f, 0.013f], sides: 5,
                steps: 1).Line(1);
        s.On(Bone.ArmR)
            .Use(skin).Tube([new(-0.19f, 0.36f, 0.04f), new(-0.25f, 0.33f, 0.18f), new(-0.06f, 0.35f, 0.26f)], [0.06f, 0.055f, 0.065f], steps: 3);
        return s.Use("#7A3B32").Tube([new(0, 0.37f, 0.22f), new(0, 0.37f, 0.72f)], [0.02f, 0.02f], sides: 5)
            .Use(Paint.Light("#FF3D7F", 0.9f)).Add(Solid.Lathe([new(0, 0), new(0.07f, 0.02f), new(0, 0.20f)], 5, 1), new(0, 0.37f, 0.70f),
                Vector3.One, new(90, 0, 0), flatShade: true);
    }

    /// <summary>Charger: a boar with broad shoulders, large tusks and a burning mane from brow to tail.</summary>
    public static Sculpt Tusker(float detail)
    {
        Paint skin = Paint.Fade("#E0604A", "#8A2844"), snout = Paint.Fade("#FFB08A", "#E06A5A"), hoof = "#3F1830";
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.26f, -0.20f).Pivot(Bone.Head, 0, 0.46f, 0.22f).Pivot(Bone.Tail, 0, 0.46f, -0.52f)
            .Pivot(Bone.ArmL, 0.20f, 0.30f, 0.18f).Pivot(Bone.ArmR, -0.20f, 0.30f, 0.18f).Pivot(Bone.LegL, 0.18f, 0.28f, -0.34f)
            .Pivot(Bone.LegR, -0.18f, 0.28f, -0.34f);
        s.On(Bone.Body).Use(skin).Ball(new(0, 0.47f, 0.02f), new(0.37f, 0.33f, 0.36f), steps: 6).Ball(new(0, 0.42f, -0.28f), new(0.29f, 0.26f, 0.32f));
        Vector3 head = new(0, 0.47f, 0.36f), size = new(0.29f, 0.25f, 0.28f);
        s.On(Bone.Head).Use(skin).Ball(head, size, box: 0.1f, steps: 6).AngryEyes(head, size, 30, 26, 0.075f, "#5A1A30");
        s.Use(snout).Ball(head + new Vector3(0, -0.07f, 0.26f), new(0.17f, 0.13f, 0.16f), new(-8, 0, 0), box: 0.25f);
        s.Line(0).Use(Dark).ForEachSide(side => s.Ball(head + new Vector3(side * 0.065f, -0.03f, 0.415f), new(0.032f, 0.042f, 0.02f))).Line(1);
        s.ForEachSide(side => s.Use(Horn)
            .Tube([head + new Vector3(side * 0.15f, -0.14f, 0.20f), head + new Vector3(side * 0.38f, -0.12f, 0.30f),
                head + new Vector3(side * 0.44f, 0.12f, 0.42f)], [0.07f, 0.065f, 0.008f])
            .Use(skin).Plate([new(-0.09f, 0), new(-0.08f, 0.13f), new(0.02f, 0.26f), new(0.10f, 0.11f), new(0.08f, 0)], 0.045f,
                head + new Vector3(side * 0.20f, 0.15f, -0.06f), new(-20, side * 20, side * -46)));

        // The mane: tongues of fire in a row, the largest on the shoulders.
        s.Use(Paint.Grow("#F0482E", "#FFD24A"));
        foreach (var (bone, y, z, length, radius) in new[]
        {
            (Bone.Head, 0.66f, 0.40f, 0.20f, 0.085f),
            (Bone.Head, 0.68f, 0.22f, 0.30f, 0.12f),
            (Bone.Body, 0.76f, 0.04f, 0.36f, 0.14f),
            (Bone.Body, 0.72f, -0.16f, 0.32f, 0.13f),
            (Bone.Body, 0.64f, -0.36f, 0.24f, 0.10f),
        })
            s.On(bone).Tube([new(0, y - 0.08f, z), new(0, y + length * 0.45f, z - length * 0.25f), new(0, y + length * 0.8f, z - length * 0.9f)],
                [radius, radius * 0.9f, 0.008f], 1.5f, Vector3.UnitZ, steps: 3);
        s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
                .Use(skin).Tube([new(side * 0.21f, 0.32f, 0.16f), new(side * 0.22f, 0.12f, 0.18f)], [0.12f, 0.085f], steps: 2)
                .Use(hoof).Ball(new(side * 0.22f, 0.06f, 0.20f), new(0.09f, 0.065f, 0.105f), box: 0.3f);
            s.On(side > 0 ? Bone.LegL : Bone.LegR)
                .Use(skin).Tube([new(side * 0.19f, 0.32f, -0.36f), new(side * 0.20f, 0.12f, -0.36f)], [0.13f, 0.08f], steps: 2)
                .Use(hoof).Ball(new(side * 0.20f, 0.06f, -0.34f), new(0.085f, 0.065f, 0.10f), box: 0.3f);
        });
        return s.On(Bone.Tail)
            .Use(skin).Tube([new(0, 0.48f, -0.54f), new(0.07f, 0.54f, -0.66f), new(-0.02f, 0.62f, -0.68f), new(0.02f, 0.70f, -0.72f)],
                [0.045f, 0.035f, 0.03f, 0.02f], steps: 3);
    }

    /// <summary>Summoner: a candle in its holder: a wide brass dish for a collar, wax for a head, and three small flames that circle it.</summary>
    public static Sculpt Waxwell(float detail)
    {
        Paint wax = Paint.Fade("#FFF6DF", "#F0B98C"), robe = Paint.Fade("#B2306A", "#571A4C"), brass = Paint.Metal("#FFBE45");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.10f, 0).Pivot(Bone.Head, 0, 0.52f, 0).Pivot(Bone.Hair, 0, 1.12f, -0.02f)
            .Pivot(Bone.ArmL, 0.18f, 0.42f, 0.04f).Pivot(Bone.ArmR, -0.18f, 0.42f, 0.04f);
        s.On(Bone.Body)
            .Use(robe).Lathe([new(0.12f, 0.54f), new(0.20f, 0.42f), new(0.24f, 0.24f), new(0.36f, 0.08f), new(0.28f, 0.04f), new(0.05f, 0.10f)]);
        s.Use(brass).Lathe([new(0.33f, 0.045f), new(0.375f, 0.06f), new(0.345f, 0.12f), new(0.30f, 0.11f)], steps: 1);
        s.On(Bone.Head)
            .Use(brass).Lathe([new(0.05f, 0.50f), new(0.30f, 0.49f), new(0.44f, 0.56f), new(0.46f, 0.61f), new(0.41f, 0.60f), new(0.28f, 0.54f),
                new(0.05f, 0.54f)], sides: 20);
        s.Tube([new(-0.40f, 0.55f, -0.10f), new(-0.58f, 0.60f, -0.12f), new(-0.64f, 0.48f, -0.12f), new(-0.52f, 0.40f, -0.12f),
            new(-0.40f, 0.50f, -0.10f)], [0.035f, 0.04f, 0.04f, 0.04f, 0.035f], steps: 3);
        Vector3 head = new(0, 0.80f, 0.02f), size = new(0.25f, 0.30f, 0.24f);
        s.Use(wax).Ball(head, size, box: 0.45f, taper: 0.06f, steps: 6).AngryEyes(head, size, 27, 2, 0.075f, "#D0603A");
        s.Line(0).Use(Dark).Spot(head, size, 0, -28, new(0.07f, 0.045f, 0.03f), steps: 4).Line(1);
        // Wax that ran over the rim and down.
        s.Use("#FFFBEE").Lathe([new(0, 0.03f), new(0.16f, 0.02f), new(0.24f, 0.06f), new(0.28f, 0.0f), new(0.24f, -0.06f), new(0.1f, -0.05f)],
            new(0, 1.06f, 0.01f), sides: 14);
        foreach (var (x, z, y) in new[]
        {
            (-0.25f, 0.06f, 0.80f),
            (0.27f, 0.02f, 0.70f),
            (0.17f, -0.22f, 0.78f),
            (-0.15f, -0.23f, 0.66f),
            (0.02f, 0.265f, 0.98f),
        })
            s.Tube([new(x * 0.96f, 1.05f, z * 0.96f), new(x * 1.04f, (y + 1.05f) / 2, z * 1.04f), new(x, y, z)], [0.055f, 0.05f, 0.065f], steps: 2);
        s.On(Bone.Hair).Line(0.7f).Use(Paint.Fade("#FFB02E", "#FF6A2A", glow: 0.9f))
            .Tube([new(0, 1.08f, 0), new(0.03f, 1.26f, 0), new(-0.04f, 1.46f, -0.03f), new(0.03f, 1.66f, -0.07f)], [0.09f, 0.145f, 0.09f, 0.006f],
                steps: 3).Line(0)
            .Use(Paint.Light("#FFF6B8")).Tube([new(0.01f, 1.12f, 0.07f), new(0.01f, 1.26f, 0.095f), new(-0.02f, 1.42f, 0.045f)],
                [0.05f, 0.08f, 0.006f], steps: 3).Line(1);
        s.ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(robe).Tube([new(side * 0.17f, 0.44f, 0.02f), new(side * 0.34f, 0.34f, 0.12f), new(side * 0.44f, 0.30f, 0.24f)],
                [0.075f, 0.10f, 0.135f], steps: 3).Use(wax).Ball(new(side * 0.47f, 0.30f, 0.31f), new(0.075f, 0.07f, 0.085f)));
        foreach (var spoke in Compass.Spokes(3, 28.6f))
        {
            Vector3 position = spoke.At(0.72f, 0.42f);
            s.On(Bone.Extra).Line(0.7f).Use(Paint.Fade("#FFD24A", "#FF5E3A", glow: 0.95f))
                .Tube([position, position + new Vector3(0, 0.09f, 0), position + new Vector3(0.02f, 0.26f, 0)], [0.06f, 0.075f, 0.006f], steps: 2).Line(1);
        }
        return s;
    }

    /// <summary>Summoned by Waxwell: the stub of a candle on two feet.</summary>
    public static Sculpt Wick(float detail)
    {
        Paint wax = Paint.Fade("#FFF3D6", "#F2A98A");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.08f, 0).Pivot(Bone.Hair, 0, 0.48f, 0).Boots("#B2306A", 0.09f, 0.8f);
        Vector3 head = new(0, 0.28f, 0), size = new(0.20f, 0.20f, 0.19f);
        s.On(Bone.Body).Use(wax).Ball(head, size, box: 0.35f, taper: -0.1f, steps: 5).AngryEyes(head, size, 27, 16, 0.064f, "#D0603A");
        s.Use("#FFFBEE").Lathe([new(0, 0.02f), new(0.12f, 0.015f), new(0.185f, 0.04f), new(0.20f, -0.02f), new(0.1f, -0.04f)], new(0, 0.455f, 0),
            sides: 12, steps: 1).Tube([new(-0.17f, 0.44f, 0.06f), new(-0.20f, 0.26f, 0.07f)], [0.045f, 0.055f])
            .Tube([new(0.12f, 0.44f, -0.13f), new(0.14f, 0.22f, -0.16f)], [0.045f, 0.055f]);
        return s.On(Bone.Hair).Line(0.7f).Use(Paint.Fade("#FFD24A", "#FF5E3A", glow: 0.95f))
            .Tube([new(0, 0.47f, 0), new(0.02f, 0.58f, 0), new(-0.02f, 0.70f, -0.02f), new(0.02f, 0.84f, -0.05f)], [0.06f, 0.095f, 0.06f, 0.006f],
                steps: 2).Line(0)
            .Use(Paint.Light("#FFF6B8")).Tube([new(0, 0.50f, 0.045f), new(0.01f, 0.58f, 0.06f), new(0, 0.68f, 0.03f)], [0.03f, 0.05f, 0.006f],
                steps: 2).Line(1);
    }

    /// <summary>Bomber: a small mole that looks up in fear at the large bomb it carries.</summary>
    public static Sculpt Fizzle(float detail)
    {
        Paint fur = Paint.Fade("#FF8A6A", "#B5404E"), iron = Paint.Metal("#5A3566", 0.9f), band = "#FFC64B";
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.14f, 0).Pivot(Bone.Tool, 0, 0.52f, -0.10f).Boots("#7A2440", 0.12f, 1.1f);
        Vector3 head = new(0, 0.31f, 0.08f), size = new(0.27f, 0.23f, 0.25f);
        s.On(Bone.Body).Use(fur).Ball(head, size, taper: -0.08f, steps: 6);
        s.Line(0).ForEachSide(side => s.Use(Dark).Spot(head, size, side * 25, 12, new(0.088f, 0.096f, 0.03f), steps: 4)
            .Use(EyeGlow).Spot(head, size, side * 25, 12, new(0.072f, 0.080f, 0.025f), lift: 0.018f, steps: 4)
            .Use(Dark).Spot(head, size, side * 20, 20, new(0.024f, 0.030f, 0.012f), lift: 0.042f)).Line(1);
        s.Use("#FFD0B8").Ball(head + new Vector3(0, -0.07f, 0.23f), new(0.085f, 0.06f, 0.08f))
            .Use("#E8366A").Ball(head + new Vector3(0, -0.045f, 0.31f), new(0.045f, 0.038f, 0.035f), steps: 4);
        s.Line(0).Use("#FFF6E0").Ball(head + new Vector3(0, -0.145f, 0.215f), new(0.04f, 0.035f, 0.02f), box: 0.5f).Line(1);
        s.ForEachSide(side => s.Use(fur).Tube([new(side * 0.22f, 0.30f, 0.02f), new(side * 0.38f, 0.40f, 0.02f), new(side * 0.34f, 0.60f, 0.02f)],
            [0.07f, 0.06f, 0.07f], steps: 3).Use("#FFD0B8").Ball(new(side * 0.335f, 0.64f, 0.03f), new(0.07f, 0.08f, 0.08f)));
        Vector3 bomb = new(0, 0.86f, -0.12f), bombSize = new(0.37f);
        s.On(Bone.Tool).Use(iron).Ball(bomb, bombSize, steps: 7);
        s.Use(band).Lathe([new(0.36f, -0.05f), new(0.385f, -0.03f), new(0.385f, 0.03f), new(0.36f, 0.05f)], bomb, new(18, 0, 16), sides: 18,
            steps: 1);
        // A pale skull on the bomb, which shows from above.
        s.Line(0).Use("#FFF3DC").Spot(bomb, bombSize, -4, 40, new(0.135f, 0.115f, 0.03f), steps: 4)
            .Spot(bomb, bombSize, -4, 21, new(0.08f, 0.07f, 0.03f), steps: 4)
            .Use(Dark).ForEachSide(side => s.Spot(bomb, bombSize, side * 9 - 4, 38, new(0.038f, 0.045f, 0.02f), lift: 0.025f)).Line(1);
        s.Use(iron).Lathe([new(0.02f, 0.08f), new(0.11f, 0.07f), new(0.12f, -0.03f)], bomb + new Vector3(0, 0.36f, -0.10f), new(-16, 0, 0),
            sides: 10, steps: 1);
        return s.Use(Paint.Fade("#FFE2B0", "#C98A5A"))
            .Tube([bomb + new Vector3(0, 0.40f, -0.11f), bomb + new Vector3(0.02f, 0.54f, -0.17f), bomb + new Vector3(0.14f, 0.60f, -0.26f),
                bomb + new Vector3(0.24f, 0.54f, -0.30f)], [0.03f, 0.03f, 0.03f, 0.03f], steps: 2)
            .Use(Paint.Light("#FF6A2A")).Ball(bomb + new Vector3(0.26f, 0.54f, -0.30f), new(0.085f), steps: 3)
            .Line(0).Use(Paint.Light("#FFF6B8")).Ball(bomb + new Vector3(0.26f, 0.56f, -0.27f), new(0.055f)).Line(1);
    }

    /// <summary>Thief of gold: a masked raccoon under a sack that is too full.</summary>
    public static Sculpt Pilfer(float detail)
    {
        Paint fur = Paint.Fade("#C98292", "#74415E"), cream = "#FFEBD6", mask = "#3F1D3C", gold = Paint.Metal("#FFD04F"),
            sack = Paint.Fade("#FFCB5C", "#D9742E");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.14f, 0).Pivot(Bone.Head, 0, 0.42f, 0.04f).Pivot(Bone.Tail, 0, 0.20f, -0.18f)
            .Pivot(Bone.Cape, 0, 0.40f, -0.16f).Pivot(Bone.ArmL, 0.17f, 0.36f, 0.04f).Pivot(Bone.ArmR, -0.17f, 0.36f, 0.04f).Boots(mask, 0.10f);
        s.On(Bone.Body).Use(fur).Ball(new(0, 0.28f, 0), new(0.21f, 0.20f, 0.18f)).Use(cream).Ball(new(0, 0.26f, 0.05f), new(0.15f, 0.16f, 0.15f));
        Vector3 head = new(0, 0.58f, 0.08f), size = new(0.30f, 0.23f, 0.25f);
        s.On(Bone.Head).Use(fur).Ball(head, size, steps: 6);
        s.ForEachSide(side => s.Use(cream).Ball(head + new Vector3(side * 0.19f, -0.05f, 0.05f), new(0.15f, 0.085f, 0.13f), new(0, 0, side * 24)));
        s.Use(mask).ForEachSide(side => s.Line(0).Spot(head, size, side * 27, 5, new(0.135f, 0.085f, 0.05f), roll: side * -14, lift: 0.008f, steps: 5)
            .Line(1));
        s.Line(0).ForEachSide(side => s.Use(EyeGlow).Spot(head, size, side * 26, 5, new(0.070f, 0.060f, 0.03f), lift: 0.048f, steps: 4)
            .Use(mask).Spot(head, size, side * 22, 5, new(0.022f, 0.040f, 0.014f), lift: 0.076f)
            .Use(cream).Spot(head, size, side * 26, 27, new(0.11f, 0.032f, 0.04f), roll: side * 14, lift: 0.006f, steps: 4)).Line(1);
        s.Use(cream).Ball(head + new Vector3(0, -0.08f, 0.22f), new(0.095f, 0.07f, 0.10f))
            .Line(0).Use(mask).Ball(head + new Vector3(0, -0.045f, 0.315f), new(0.045f, 0.035f, 0.03f)).Line(1);
        s.ForEachSide(side => s.Use(fur).Ball(head + new Vector3(side * 0.23f, 0.20f, -0.02f), new(0.105f, 0.12f, 0.05f), new(-14, 0, side * -24))
            .Line(0).Use(mask).Ball(head + new Vector3(side * 0.23f, 0.20f, 0.02f), new(0.062f, 0.075f, 0.03f), new(-14, 0, side * -24), steps: 3)
            .Line(1));

        // The sack is on the bone Cape, so that it sways a little later than the body. Coins stick out at the top.
        s.On(Bone.Cape).Use(sack).Ball(new(0, 0.52f, -0.46f), new(0.37f, 0.35f, 0.32f), taper: -0.12f, steps: 6)
            .Lathe([new(0.15f, -0.04f), new(0.13f, 0.06f), new(0.22f, 0.17f), new(0.17f, 0.17f), new(0.08f, 0.08f)], new(0, 0.86f, -0.44f),
                new(-8, 0, 0), sides: 12);
        s.Use("#B0344A").Lathe([new(0.13f, -0.03f), new(0.165f, 0), new(0.13f, 0.035f)], new(0, 0.90f, -0.44f), new(-8, 0, 0), sides: 10, steps: 1);
        s.Use(gold);
        foreach (var (x, y, z, pitch, roll) in new[]
        {
            (0f, 1.03f, -0.45f, 70f, 12f),
            (-0.10f, 1.05f, -0.40f, 40f, 30f),
            (0.11f, 1.05f, -0.42f, 50f, -35f),
            (0.02f, 1.08f, -0.52f, 20f, 5f),
        })
            s.Add(Solid.Lathe([new(0, 0.022f), new(0.075f, 0.022f), new(0.09f, 0.005f), new(0.09f, -0.005f), new(0.075f, -0.022f), new(0, -0.022f)],
                10, 1), new(x, y, z), Vector3.One, new(pitch, 0, roll));
        s.Line(0).Use("#FFF3C0").Add(Solid.Lathe([new(0, 0.014f), new(0.15f, 0.014f), new(0.15f, -0.02f)], 14, 1), new(0, 0.60f, -0.775f),
            Vector3.One, new(-84, 0, 0)).Line(1);
        s.ForEachSide(side => s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
            .Use(fur).Tube([new(side * 0.17f, 0.36f, 0.05f), new(side * 0.27f, 0.34f, 0.10f), new(side * 0.25f, 0.48f, -0.10f)],
                [0.06f, 0.055f, 0.05f], steps: 3).Use(mask).Ball(new(side * 0.25f, 0.50f, -0.12f), new(0.065f), steps: 3));
        s.On(Bone.Tail);
        for (var i = 0; i < 5; i++)
        {
            float a = i / 5f, b = a + 0.2f;
            Vector3 At(float t) => new(0.30f * t + 0.24f * MathF.Sin(t * 2.2f), 0.18f + 0.16f * t * t, -0.16f - 0.30f * t);
            float Radius(float t) => 0.06f + 0.10f * MathF.Sin(0.5f + t * 2.1f);
            s.Use(i % 2 == 0 ? fur : mask).Tube([At(a), At(b)], [Radius(a), Radius(b)], sides: 7);
        }
        return s;
    }

    /// <summary>Thief of gems: a hermit crab that lives in a cut stone.</summary>
    public static Sculpt Facet(float detail)
    {
        Paint shell = Paint.Fade("#FF7A4F", "#C2344A"), pale = "#FFE0C0";
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0.14f, 0).Pivot(Bone.Cape, 0, 0.24f, -0.10f).Pivot(Bone.ArmL, 0.22f, 0.20f, 0.20f)
            .Pivot(Bone.ArmR, -0.22f, 0.20f, 0.20f).Pivot(Bone.LegL, 0.20f, 0.18f, 0).Pivot(Bone.LegR, -0.20f, 0.18f, 0);
        Vector3 head = new(0, 0.22f, 0.16f), size = new(0.29f, 0.17f, 0.23f);
        s.On(Bone.Body).Use(shell).Ball(head, size, steps: 5);
        s.Line(0).Use(Dark).Spot(head, size, 0, -4, new(0.075f, 0.028f, 0.02f)).Line(1);
        s.ForEachSide(side =>
        {
            Vector3 eye = new(side * 0.13f, 0.47f, 0.32f), eyeSize = new(0.092f, 0.095f, 0.085f);
            s.Use(shell).Tube([new(side * 0.10f, 0.30f, 0.24f), eye], [0.045f, 0.045f]).Use(EyeGlow).Ball(eye, eyeSize, steps: 4);
            s.Line(0).Use(Dark).Spot(eye, eyeSize, side * -6, 26, new(0.036f, 0.060f, 0.02f)).Line(1);
            s.Use("#B0344A").Spot(eye, eyeSize, side * -20, 84, new(0.10f, 0.08f, 0.03f), steps: 3);
        });
        // The stone: a wide girdle, a flat table, facets that catch the light.
        Paint gem = Paint.Fade("#9FF6FF", "#2C9BEA", shine: 1);
        s.On(Bone.Cape)
            .Use(gem).Add(Solid.Lathe([new(0, -0.30f), new(0.44f, 0.10f), new(0.42f, 0.16f), new(0.26f, 0.34f), new(0, 0.34f)], 8, 1),
                new(0, 0.50f, -0.20f), Vector3.One, new(-16, 22, 0), flatShade: true);
        s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.LegL : Bone.LegR).Use(shell);
            foreach (var (z, reach) in new[] { (0.10f, 0.50f), (-0.06f, 0.52f), (-0.22f, 0.46f) })
                s.Tube([new(side * 0.20f, 0.20f, z * 0.7f), new(side * (reach - 0.10f), 0.26f, z), new(side * reach, 0.02f, z * 1.3f)],
                    [0.05f, 0.045f, 0.012f], steps: 2);
            // Claws: a palm and two fingers.
            s.On(side > 0 ? Bone.ArmL : Bone.ArmR)
                .Use(shell).Tube([new(side * 0.22f, 0.20f, 0.22f), new(side * 0.42f, 0.22f, 0.36f)], [0.05f, 0.06f], steps: 2)
                .Ball(new(side * 0.42f, 0.24f, 0.46f), new(0.135f, 0.105f, 0.145f));
            s.Use(Paint.Grow("#E0503E", "#FFE0C0"))
                .Tube([new(side * 0.48f, 0.24f, 0.54f), new(side * 0.50f, 0.25f, 0.68f), new(side * 0.40f, 0.25f, 0.78f)], [0.075f, 0.06f, 0.008f],
                    steps: 3).Tube([new(side * 0.34f, 0.24f, 0.54f), new(side * 0.31f, 0.24f, 0.64f), new(side * 0.35f, 0.24f, 0.71f)],
                        [0.055f, 0.04f, 0.008f], steps: 3);
        });
        return s;
    }
}
