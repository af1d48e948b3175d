namespace Content;

/// <summary>The models of the effects: small glowing things that particle emitters send out.</summary>
public static class EffectModels
{
    public static readonly Dictionary<string, Func<Sculpt>> All = new()
    {
        ["flame"] = Flame,
        ["shards"] = Shards,
        ["shard"] = () => Shard(new Sculpt(1), default, 0.55f, new(90, 0, 0)),
        ["fireball"] = Fireball,
        ["spark"] = Spark,
        ["drop"] = Drop,
        ["arrow"] = Arrow,
        ["bullet"] = Bullet,
        ["spit"] = Spit,
        ["heart"] = Heart,
        ["petal"] = Petal,
        ["crescent-fire"] = () => Crescent("#FF5A1E", "#FFC23E"),
        ["crescent-lightning"] = () => Crescent("#FFCB2E", "#FFFBE0"),
        ["crescent-wind"] = () => Crescent("#5CF0B8", "#E8FFF6"),
        ["cherry-petal"] = CherryPetal,
    };

    /// <summary>A tongue of flame: red outside, yellow heart towards the camera.</summary>
    private static Sculpt Flame() => new Sculpt(1)
        .Use(Paint.Fade("#F0361C", "#FF7A22", glow: 0.9f))
        .Tube([new(0, 0, 0), new(0.04f, 0.34f, 0), new(-0.07f, 0.72f, 0), new(0.07f, 1.12f, 0)], [0.25f, 0.28f, 0.15f, 0.008f], steps: 3)
        .Use(Paint.Fade("#FFB52E", "#FFF0A0", glow: 1), outline: 0)
        .Tube([new(0, 0.0f, 0.10f), new(0.02f, 0.28f, 0.17f), new(-0.03f, 0.66f, 0.08f)], [0.19f, 0.19f, 0.008f], steps: 3);

    /// <summary>A cluster of ice crystals on the ground, with flat faces that reflect the light.</summary>
    private static Sculpt Shards()
    {
        var s = new Sculpt(1);
        foreach (var (x, z, height, pitch, yaw) in new[]
        {
            (0f, 0f, 1.15f, 6f, 0f),
            (0.22f, 0.08f, 0.75f, 26f, 70f),
            (-0.22f, 0.06f, 0.80f, 24f, -80f),
            (0.05f, 0.24f, 0.60f, 30f, 10f),
            (-0.02f, -0.2f, 0.7f, 22f, 170f),
        })
            Shard(s, new(x, -0.05f, z), height, new(pitch, yaw, 0));
        return s;
    }

    private static Sculpt Shard(Sculpt s, Vector3 position, float height, Vector3 rotation) => s
        .Use(Paint.Fade("#9BE2FF", "#2F86E8", shine: 0.7f))
        .Add(Solid.Lathe([new(0.09f, 0), new(0.155f, height * 0.55f), new(0, height)], 5, 1), position, Vector3.One, rotation, flatShade: true);

    /// <summary>A ball of fire with a tail behind it.</summary>
    private static Sculpt Fireball() => new Sculpt(1)
        .Use(Paint.Light("#FF5A1E", 0.9f)).Ball(default, new(0.24f)).Tube([new(0, 0, 0.05f), new(0.06f, 0, -0.36f), new(-0.04f, 0, -0.72f)],
            [0.225f, 0.13f, 0.006f], steps: 4)
        .Use(Paint.Light("#FFC23E"), outline: 0).Ball(new(0, 0.08f, 0.02f), new(0.19f)).Tube([new(0, 0.09f, 0), new(0.02f, 0.09f, -0.42f)], [0.17f, 0.006f], steps: 3)
        .Use(Paint.Light("#FFF6C8"), outline: 0).Ball(new(0, 0.17f, 0.05f), new(0.12f), steps: 5);

    /// <summary>A star with sharp points.</summary>
    private static Sculpt Spark() => new Sculpt(1)
        .Use(Paint.Light("#FFCB2E", 0.95f)).Plate(Parts.Star(6, 0.27f, 0.11f), 0.10f, default, new(-90, 0, 0))
        .Use(Paint.Light("#FFFBE0"), outline: 0).Plate(Parts.Star(6, 0.17f, 0.08f), 0.06f, new(0, 0.08f, 0), new(-90, 0, 0));

    private static Sculpt Drop() => new Sculpt(1)
        .Use(Paint.Light("#7FC22A", 0.8f)).Ball(default, new(0.22f)).Tube([new(0, 0, 0.02f), new(0, 0, -0.26f), new(0, 0, -0.5f)], [0.2f, 0.1f, 0.006f], steps: 4)
        .Use(Paint.Light("#C4F05A"), outline: 0).Ball(new(0, 0.07f, 0.03f), new(0.175f))
        .Use(Paint.Light("#F8FFDC"), outline: 0).Ball(new(-0.06f, 0.2f, 0.08f), new(0.055f, 0.04f, 0.07f), steps: 5);

    /// <summary>The crescent that flies off a blade: thick in the middle, sharp at both ends, bent forward.</summary>
    private static Sculpt Crescent(string edge, string core) => new Sculpt(1)
        .Use(Paint.Light(edge, 0.9f)).Tube(Arc(0), [0.006f, 0.12f, 0.17f, 0.2f, 0.17f, 0.12f, 0.006f])
        .Use(Paint.Light(core), outline: 0).Tube(Arc(0.12f), [0.004f, 0.06f, 0.1f, 0.12f, 0.1f, 0.06f, 0.004f]);

    private static Vector3[] Arc(float height) =>
        [.. Enumerable.Range(-3, 7).Select(i => new Vector3(MathF.Sin(i * 0.4f) * 0.6f, height, MathF.Cos(i * 0.4f) * 0.6f - 0.4f))];

    /// <summary>The bullet of guns and cannons.</summary>
    private static Sculpt Bullet() => new Sculpt(1)
        .Use(Paint.Light("#FF9420", 0.9f)).Tube([new(0, 0, -0.2f), new(0, 0, 0.1f), new(0, 0, 0.26f)], [0.1f, 0.11f, 0.02f], steps: 3)
        .Use(Paint.Light("#FFF0A0"), outline: 0).Tube([new(0, 0.05f, -0.16f), new(0, 0.06f, 0.1f), new(0, 0.03f, 0.22f)], [0.07f, 0.08f, 0.01f], steps: 3);

    /// <summary>A petal from a tree, bent like a boat.</summary>
    private static Sculpt Petal() => new Sculpt(1, ink: 0.5f).Use(Paint.Fade("#FFE3EC", "#FF9CBD", glow: 0.2f))
        .Cloth((u, v) =>
        {
            var fromMiddle = v - 0.5f;
            return new Vector3(u * 0.13f * MathF.Sin(MathF.PI * (0.08f + 0.84f * v)), 0.07f * u * u + 0.1f * fromMiddle * fromMiddle, 0.36f * fromMiddle);
        }, 0.012f, 2, 4);

    private static Sculpt Arrow() => new Sculpt(1)
        .Use(Paint.Light("#E8FFF6", 0.8f)).Tube([new(0, 0, -0.45f), new(0, 0, 0.35f)], [0.028f, 0.028f])
        .Use(Paint.Light("#5CF0B8", 0.8f))
        .Add(Solid.Lathe([new(0, 0), new(0.11f, 0.04f), new(0, 0.30f)], 5, 1), new(0, 0, 0.32f), Vector3.One, new(90, 0, 0), flatShade: true)
        .Plate([new(-0.12f, -0.05f), new(0, 0.10f), new(0.12f, -0.05f), new(0.10f, -0.18f), new(0, -0.06f), new(-0.10f, -0.18f)], 0.02f,
            new(0, 0, -0.36f), new(90, 0, 0));

    /// <summary>The shot of all monsters: pink with a pale centre, so that danger always has the same colour.</summary>
    private static Sculpt Spit() => new Sculpt(1)
        .Use(Paint.Light(Palette.EnemyShot, 0.95f)).Ball(default, new(0.17f))
        .Use(Paint.Light("#FFE3EE"), outline: 0).Ball(new(0, 0.055f, 0), new(0.145f));

    /// <summary>A thick heart with a highlight.</summary>
    private static Sculpt Heart() => new Sculpt(1)
        .Use(Paint.Light("#FF4F86", 0.7f)).Plate(Parts.Heart(0.5f, 16), 0.24f, default)
        .Use(Paint.Light("#FFE3EC"), outline: 0).Ball(new(-0.2f, 0.2f, 0.2f), new(0.1f, 0.07f, 0.06f), new(0, 0, 35), steps: 3);

    /// <summary>A petal of a cherry blossom, bent like a bowl.</summary>
    private static Sculpt CherryPetal() => new Sculpt(1, ink: 0).Use(Paint.Fade("#FFF0F3", "#FF9DBB", glow: 0.5f))
        .Cloth((u, v) => new Vector3(u * 0.42f * MathF.Sin(MathF.PI * (0.1f + 0.8f * v)), v - 0.5f, 0.22f * (u * u + (2 * v - 1) * (2 * v - 1))), 0.01f, 3, 4);
}
