namespace Content;

/// <summary>Loose gold coins, and the heap of them that lies in a chest.</summary>
public static class Treasure
{
    /// <summary>Glow of coins and gems. Above 0.3, no shadows are baked into them, which would be dark inside a chest.</summary>
    private const float Glow = 0.31f;

    /// <summary>Adds the gold in a chest: three rings of coins around its middle, one coin on top, and three gems.</summary>
    /// <param name="halfWidth">Distance of the outermost coins from the middle of the chest, to the left and right.</param>
    /// <param name="halfDepth">The same ahead and back.</param>
    /// <param name="floor">Height of the lowest coins.</param>
    public static Sculpt TreasureHeap(this Sculpt s, float halfWidth, float halfDepth, float floor)
    {
        // A golden mound, on which the coins lie.
        s.On(ThingMoves.Treasure).Use(Paint.Light("#FFD24A", glow: 0.55f), outline: 0)
            .Ball(Up(floor - 0.09f), width: halfWidth * 2.38f, height: 0.154f, depth: halfDepth * 2.72f, box: 0.6f);

        var random = new Random(4);
        CoinRing(count: 15, size: 1, height: 0);
        CoinRing(count: 11, size: 0.66f, height: 0.05f);
        CoinRing(count: 6, size: 0.32f, height: 0.096f);
        CoinRing(count: 1, size: 0, height: 0.128f);

        Gem("#FF5DB8", left: -0.69f, up: 0.15f, ahead: 0.57f, size: 0.096f);
        Gem("#59C8FF", left: 0.62f, up: 0.17f, ahead: 0.5f, size: 0.11f);
        Gem("#8DE05A", left: 0, up: 0.24f, ahead: 0, size: 0.096f);
        return s;

        // Size is a share of the whole heap. The further out, the more the coins lean.
        void CoinRing(int count, float size, float height)
        {
            for (var i = 0; i < count; i++)
            {
                var yaw = (i + size) * 360f / count;
                var position = Compass.Direction(yaw) * new Vector3(halfWidth, 1, halfDepth) * size + Up(floor + height + random.NextSingle() * 0.02f);
                s.LooseCoin(position, radius: 0.10f, rotation: new(24 * size + random.Next(-15, 15), yaw + random.Next(-20, 20), random.Next(-12, 12)),
                    isBright: random.Next(3) == 0);
            }
        }

        // Left and ahead are shares of the heap's half width and half depth.
        void Gem(string colour, float left, float up, float ahead, float size)
        {
            Vector2[] cut = [new(0, -1), new(0.92f, 0.12f), new(0.90f, 0.26f), new(0.55f, 0.62f), new(0, 0.62f)];
            s.Use(Paint.Light(colour, Glow), outline: 0.7f).Faceted(Solid.Lathe(cut, sides: 8, steps: 1),
                Left(left * halfWidth).Up(floor + up).Ahead(ahead * halfDepth), size: new(size),
                Turned(forward: 28 + random.Next(20), left: random.Next(40), leanRight: random.Next(-25, 25)), outline: 0.7f);
        }
    }

    /// <summary>Adds a single coin of a heap. It has no ink line: a dark disc, a little wider than the coin, takes its place.</summary>
    public static Sculpt LooseCoin(this Sculpt s, Vector3 position, float radius, Vector3 rotation, bool isBright)
    {
        Disc("#7A3410", [(radius: 0, height: -0.12f), (1.13f, -0.15f), (1.13f, 0.08f), (0, 0.11f)]);
        Disc(Metal(isBright ? "#FFB838" : "#F59A22"), [(radius: 1, height: 0.16f), (1, -0.16f)]); // edge
        Disc(Metal(isBright ? "#FFD052" : "#FFBC36"), [(radius: 0, height: 0.18f), (1, 0.16f)]); // upper side
        Disc(Metal(isBright ? "#FFF0A0" : "#FFDF70"), [(radius: 0, height: 0.24f), (0.66f, 0.21f)], sides: 12); // raised middle
        return s;

        // The profile is measured in radii of the coin.
        void Disc(Paint paint, (float radius, float height)[] profile, int sides = 14) =>
            s.Use(paint, outline: 0).Lathe(profile, position, rotation, sides, steps: 1, size: new Vector3(radius));

        static Paint Metal(string colour) => Paint.Light(colour, Glow);
    }
}
