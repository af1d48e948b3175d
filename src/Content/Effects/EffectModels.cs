namespace Content;

/// <summary>The models of the effects: small glowing things that particle emitters send out. Shots fly ahead, and the camera looks down on them.</summary>
public static class EffectModels
{
    public static readonly Dictionary<string, Func<Sculpt>> All = new()
    {
        ["flame"] = Flame,
        ["shards"] = Shards,
        ["shard"] = () => Shard(new Sculpt(detail: 1), position: default, height: 0.55f, Turned(forward: 90)),
        ["fireball"] = Fireball,
        ["spark"] = Spark,
        ["drop"] = Drop,
        ["arrow"] = Arrow,
        ["bullet"] = Bullet,
        ["spit"] = Spit,
        ["heart"] = Heart,
        ["petal"] = Petal,
        ["crescent-fire"] = () => Crescent(edge: "#FF5A1E", core: "#FFC23E"),
        ["crescent-lightning"] = () => Crescent(edge: "#FFCB2E", core: "#FFFBE0"),
        ["crescent-wind"] = () => Crescent(edge: "#5CF0B8", core: "#E8FFF6"),
        ["cherry-petal"] = CherryPetal,
    };

    /// <summary>A tongue of flame: red outside, with a yellow heart in front.</summary>
    private static Sculpt Flame() => new Sculpt(detail: 1)
        .Use(Paint.Fade(top: "#F0361C", bottom: "#FF7A22", glow: 0.9f)).Tube([
            (Up(0), radius: 0.25f),
            (Left(0.04f).Up(0.34f), 0.28f),
            (Right(0.07f).Up(0.72f), 0.15f),
            (Left(0.07f).Up(1.12f), 0.008f),
        ], steps: 3)
        .Use(Paint.Fade(top: "#FFB52E", bottom: "#FFF0A0", glow: 1), outline: 0).Tube([
            (Ahead(0.10f), radius: 0.19f),
            (Left(0.02f).Up(0.28f).Ahead(0.17f), 0.19f),
            (Right(0.03f).Up(0.66f).Ahead(0.08f), 0.008f),
        ], steps: 3);

    /// <summary>A cluster of ice crystals on the ground: a tall one, and four smaller ones that lean outwards.</summary>
    private static Sculpt Shards()
    {
        var s = new Sculpt(detail: 1);
        var ground = Down(0.05f); // their feet are below it
        Shard(s, ground, height: 1.15f, Turned(forward: 6));
        Shard(s, ground.Left(0.22f).Ahead(0.08f), height: 0.75f, Turned(forward: 26, left: 70));
        Shard(s, ground.Right(0.22f).Ahead(0.06f), height: 0.80f, Turned(forward: 24, right: 80));
        Shard(s, ground.Left(0.05f).Ahead(0.24f), height: 0.60f, Turned(forward: 30, left: 10));
        Shard(s, ground.Right(0.02f).Back(0.2f), height: 0.7f, Turned(forward: 22, left: 170));
        return s;
    }

    /// <summary>An ice crystal with flat faces, which reflect the light.</summary>
    private static Sculpt Shard(Sculpt s, Vector3 position, float height, Vector3 rotation) => s
        .Use(Paint.Metal("#9BE2FF", shine: 0.7f))
        .Add(Solid.Lathe([new(0.09f, 0), new(0.155f, height * 0.55f), new(0, height)], sides: 5, steps: 1), position, size: Vector3.One, rotation,
            flatShade: true);

    /// <summary>A ball of fire with a tail behind it. It is brighter towards the camera.</summary>
    private static Sculpt Fireball() => new Sculpt(detail: 1)
        .Use(Paint.Light("#FF5A1E", glow: 0.9f)).Ball(default, radius: 0.24f).Tube([
            (Ahead(0.05f), radius: 0.225f),
            (Left(0.06f).Back(0.36f), 0.13f),
            (Right(0.04f).Back(0.72f), 0.006f),
        ], steps: 4)
        .Use(Paint.Light("#FFC23E"), outline: 0).Ball(Up(0.08f).Ahead(0.02f), radius: 0.19f).Tube([
            (Up(0.09f), radius: 0.17f),
            (Left(0.02f).Up(0.09f).Back(0.42f), 0.006f),
        ], steps: 3)
        .Use(Paint.Light("#FFF6C8"), outline: 0).Ball(Up(0.17f).Ahead(0.05f), radius: 0.12f, steps: 5);

    /// <summary>A star with six sharp points, and a brighter one on it.</summary>
    private static Sculpt Spark() => new Sculpt(detail: 1)
        .Use(Paint.Light("#FFCB2E", glow: 0.95f))
        .Plate(Parts.Star(points: 6, radius: 0.27f, innerRadius: 0.11f), halfThickness: 0.10f, position: default, Turned(back: 90))
        .Use(Paint.Light("#FFFBE0"), outline: 0)
        .Plate(Parts.Star(points: 6, radius: 0.17f, innerRadius: 0.08f), halfThickness: 0.06f, Up(0.08f), Turned(back: 90));

    /// <summary>A drop of poison with a tail behind it, and a reflection.</summary>
    private static Sculpt Drop() => new Sculpt(detail: 1)
        .Use(Paint.Light("#7FC22A", glow: 0.8f)).Ball(default, radius: 0.22f)
        .Tube([(Ahead(0.02f), radius: 0.2f), (Back(0.26f), 0.1f), (Back(0.5f), 0.006f)], steps: 4)
        .Use(Paint.Light("#C4F05A"), outline: 0).Ball(Up(0.07f).Ahead(0.03f), radius: 0.175f)
        .Use(Paint.Light("#F8FFDC"), outline: 0).Ball(Right(0.06f).Up(0.2f).Ahead(0.08f), width: 0.11f, height: 0.08f, depth: 0.14f, steps: 5);

    /// <summary>The crescent that flies off a blade: thick in the middle, sharp at both ends, bent forward.</summary>
    private static Sculpt Crescent(string edge, string core) => new Sculpt(detail: 1)
        .Use(Paint.Light(edge, glow: 0.9f)).Tube(Arc(height: 0), [0.006f, 0.12f, 0.17f, 0.2f, 0.17f, 0.12f, 0.006f])
        .Use(Paint.Light(core), outline: 0).Tube(Arc(height: 0.12f), [0.004f, 0.06f, 0.1f, 0.12f, 0.1f, 0.06f, 0.004f]);

    /// <summary>Seven points from right to left on a part of a circle. The middle one is furthest ahead.</summary>
    private static Vector3[] Arc(float height) =>
        [.. Enumerable.Range(-3, 7).Select(i => Left(MathF.Sin(i * 0.4f) * 0.6f).Up(height).Ahead(MathF.Cos(i * 0.4f) * 0.6f - 0.4f))];

    /// <summary>The bullet of guns and cannons.</summary>
    private static Sculpt Bullet() => new Sculpt(detail: 1)
        .Use(Paint.Light("#FF9420", glow: 0.9f)).Tube([(Back(0.2f), radius: 0.1f), (Ahead(0.1f), 0.11f), (Ahead(0.26f), 0.02f)], steps: 3)
        .Use(Paint.Light("#FFF0A0"), outline: 0).Tube([
            (Up(0.05f).Back(0.16f), radius: 0.07f),
            (Up(0.06f).Ahead(0.1f), 0.08f),
            (Up(0.03f).Ahead(0.22f), 0.01f),
        ], steps: 3);

    /// <summary>A petal from a tree, bent like a boat.</summary>
    private static Sculpt Petal() => new Sculpt(detail: 1, ink: 0.5f).Use(Paint.Fade(top: "#FFE3EC", bottom: "#FF9CBD", glow: 0.2f))
        .Cloth((across, along) =>
        {
            var fromMiddle = along - 0.5f;
            return Left(across * 0.13f * MathF.Sin(MathF.PI * (0.08f + 0.84f * along)))
                .Up(0.07f * across * across + 0.1f * fromMiddle * fromMiddle).Ahead(0.36f * fromMiddle);
        }, halfThickness: 0.012f, columns: 2, rows: 4);

    /// <summary>A white shaft with a green head and green feathers.</summary>
    private static Sculpt Arrow()
    {
        Vector2[] feathers = [new(-0.12f, -0.05f), new(0, 0.10f), new(0.12f, -0.05f), new(0.10f, -0.18f), new(0, -0.06f), new(-0.10f, -0.18f)];
        return new Sculpt(detail: 1)
            .Use(Paint.Light("#E8FFF6", glow: 0.8f)).Tube([(Back(0.45f), radius: 0.028f), (Ahead(0.35f), 0.028f)])
            .Use(Paint.Light("#5CF0B8", glow: 0.8f))
            .Add(Solid.Lathe([new(0, 0), new(0.11f, 0.04f), new(0, 0.30f)], sides: 5, steps: 1), Ahead(0.32f), size: Vector3.One, Turned(forward: 90),
                flatShade: true)
            .Plate(feathers, halfThickness: 0.02f, Back(0.36f), Turned(forward: 90));
    }

    /// <summary>The shot of all monsters: pink with a pale centre, so that danger always has the same colour.</summary>
    private static Sculpt Spit() => new Sculpt(detail: 1)
        .Use(Paint.Light(Palette.EnemyShot, glow: 0.95f)).Ball(default, radius: 0.17f)
        .Use(Paint.Light("#FFE3EE"), outline: 0).Ball(Up(0.055f), radius: 0.145f);

    /// <summary>A thick heart with a reflection.</summary>
    private static Sculpt Heart() => new Sculpt(detail: 1)
        .Use(Paint.Light("#FF4F86", glow: 0.7f)).Plate(Parts.Heart(size: 0.5f, points: 16), halfThickness: 0.24f, position: default)
        .Use(Paint.Light("#FFE3EC"), outline: 0)
        .Ball(Right(0.2f).Up(0.2f).Ahead(0.2f), width: 0.2f, height: 0.14f, depth: 0.12f, Turned(leanRight: 35), steps: 3);

    /// <summary>A petal of a cherry blossom, bent like a bowl.</summary>
    private static Sculpt CherryPetal() => new Sculpt(detail: 1, ink: 0).Use(Paint.Fade(top: "#FFF0F3", bottom: "#FF9DBB", glow: 0.5f))
        .Cloth((across, along) =>
        {
            var fromMiddle = 2 * along - 1;
            return Left(across * 0.42f * MathF.Sin(MathF.PI * (0.1f + 0.8f * along)))
                .Up(along - 0.5f).Ahead(0.22f * (across * across + fromMiddle * fromMiddle));
        }, halfThickness: 0.01f, columns: 3, rows: 4);
}
