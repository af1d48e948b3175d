namespace Content;

/// <summary>The rocks and crystals of arenas and maps.</summary>
public static class RockRecipes
{
    /// <summary>Brown stones with green moss.</summary>
    public static Sculpt Rock(float detail) =>
        Boulders(detail, Paint.Fade(top: "#B79F90", bottom: "#7C6A7C"), cover: Paint.Fade(top: "#83BC78", bottom: "#56966F"));

    /// <summary>Light blue stones with snow.</summary>
    public static Sculpt IceRock(float detail) =>
        Boulders(detail, Paint.Fade(top: "#DDF3FF", bottom: "#7FB0E0"), cover: Paint.Fade(top: "#FFFFFF", bottom: "#D9F0FF"));

    /// <summary>One great stone and three smaller ones. Moss or snow covers their tops.</summary>
    private static Sculpt Boulders(float detail, Paint stone, Paint cover) => new Sculpt(detail)
        .Use(stone)
        .Ball(Right(0.08f).Up(0.30f).Back(0.04f), width: 0.92f, height: 0.88f, depth: 0.80f, Turned(left: 20, leanRight: 10), box: 0.15f)
        .Ball(Left(0.42f).Up(0.19f).Ahead(0.14f), width: 0.60f, height: 0.54f, depth: 0.56f, Turned(left: 40, leanLeft: 12), box: 0.15f)
        .Ball(Right(0.38f).Up(0.13f).Ahead(0.32f), width: 0.42f, height: 0.36f, depth: 0.38f, box: 0.1f)
        .Ball(Left(0.12f).Up(0.09f).Ahead(0.42f), width: 0.28f, height: 0.24f, depth: 0.26f)
        .Use(cover)
        .Ball(Right(0.12f).Up(0.66f).Back(0.06f), width: 0.62f, height: 0.24f, depth: 0.54f, Turned(left: 20, leanRight: 10)) // on the great stone
        .Ball(Left(0.03f).Up(0.56f).Ahead(0.20f), width: 0.24f, height: 0.24f, depth: 0.16f, steps: 5) // hangs down its front
        .Ball(Left(0.42f).Up(0.43f).Ahead(0.12f), width: 0.34f, height: 0.14f, depth: 0.30f); // on the second stone

    public static Sculpt Crystal(float detail) => Crystals(detail, "#B98CFF");

    public static Sculpt IceCrystal(float detail) => Crystals(detail, "#7FE0FF");

    /// <summary>Five crystals, the highest in the middle. The others lean away from it.</summary>
    private static Sculpt Crystals(float detail, string colour)
    {
        var s = new Sculpt(detail).Use(Paint.Light(colour, glow: 0.3f));
        Shard(Back(0.1f), height: 1.25f, radius: 0.24f, leanLeft: 4);
        Shard(Left(0.34f).Ahead(0.05f), height: 0.85f, radius: 0.19f, leanLeft: 20);
        Shard(Right(0.34f).Ahead(0.02f), height: 0.95f, radius: 0.20f, leanLeft: -16);
        Shard(Left(0.12f).Ahead(0.26f), height: 0.55f, radius: 0.16f, leanLeft: 10);
        Shard(Right(0.18f).Ahead(0.28f), height: 0.45f, radius: 0.14f, leanLeft: -14);
        return s;

        void Shard(Vector3 position, float height, float radius, float leanLeft) => s.Faceted(
            Solid.Lathe([new(0, -0.1f), new(radius, 0.08f), new(radius * 0.88f, height * 0.72f), new(0, height)], sides: 6, steps: 1),
            position, rotation: Turned(left: 20, leanLeft: leanLeft));
    }
}
