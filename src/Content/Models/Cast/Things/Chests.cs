namespace Content;

public static partial class ThingRecipes
{
    public static Sculpt OakChest(float detail) => Chest(detail, Paint.Fade(top: "#C98A54", bottom: "#8E5638"), Paint.Metal("#B9C6E6"), "#5A2C3A");

    public static Sculpt RoyalChest(float detail) => Chest(detail, Paint.Fade(top: "#5FA6FF", bottom: "#2A55C8"), Gold, "#1C2A6E");

    public static Sculpt DragonChest(float detail) => Chest(detail, Paint.Fade(top: "#B45AE0", bottom: "#6A2CA8"), Gold, "#3A1460");

    public static Sculpt LeafyChest(float detail) => Chest(detail, Paint.Fade(top: "#8FD65A", bottom: "#3E8F4A"), Paint.Metal("#F3E7DC"), "#1F4A34");

    public static Sculpt RuneChest(float detail) => Chest(detail, Paint.Fade(top: "#5FE0D0", bottom: "#1F7F96"), Gold, "#123C52");

    public static Sculpt BattleChest(float detail) => Chest(detail, Paint.Fade(top: "#F0654A", bottom: "#A82A3E"), Gold, "#4A1428");

    /// <summary>A chest of planks with metal bands and a lock. The lid is on the bone Head; the treasure (Tail) rises when it opens.</summary>
    private static Sculpt Chest(float detail, Paint wood, Paint metal, Paint dark)
    {
        const float rim = 0.42f;
        var s = new Sculpt(detail).Pivot(Bone.Head, Up(0.40f).Back(0.27f)).Pivot(Bone.Tail, Up(0.30f));
        void Board(float x, float y, float z, float halfWidth, float halfHeight, float halfDepth) =>
            s.Ball(Left(x).Up(y).Ahead(z), width: 2 * halfWidth, height: 2 * halfHeight, depth: 2 * halfDepth, box: 1, steps: 4);

        s.On(Bone.Body).Use(wood, outline: 0.65f);
        for (var i = 0; i < 3; i++) Board(0, 0.10f + i * 0.118f, 0.27f, halfWidth: 0.44f, halfHeight: 0.064f, halfDepth: 0.032f);
        Board(0, 0.21f, -0.27f, halfWidth: 0.44f, halfHeight: 0.186f, halfDepth: 0.032f);
        s.BothSides(() => Board(0.435f, 0.21f, 0, halfWidth: 0.032f, halfHeight: 0.186f, halfDepth: 0.275f));
        s.Use(dark, outline: 0.65f);
        Board(0, 0.21f, 0, halfWidth: 0.41f, halfHeight: 0.16f, halfDepth: 0.25f);
        s.Use(metal, outline: 0.65f);
        Board(0, 0.032f, 0, halfWidth: 0.486f, halfHeight: 0.042f, halfDepth: 0.32f);
        Board(0, 0.384f, 0.282f, halfWidth: 0.48f, halfHeight: 0.035f, halfDepth: 0.042f);
        s.BothSides(() =>
        {
            Board(0.454f, 0.384f, 0, halfWidth: 0.038f, halfHeight: 0.035f, halfDepth: 0.307f);
            Board(0.422f, 0.205f, 0.27f, halfWidth: 0.054f, halfHeight: 0.192f, halfDepth: 0.054f);
            Board(0.422f, 0.205f, -0.27f, halfWidth: 0.054f, halfHeight: 0.192f, halfDepth: 0.054f);
        });
        s.Ball(Up(0.32f).Ahead(0.32f), width: 0.186f, height: 0.166f, depth: 0.064f, box: 0.5f, steps: 5);

        // The lid: half a barrel, golden light under it, three bands and the lock.
        Vector3 Arch(float x, float v, float r) => new(x, rim + MathF.Sin(v * MathF.PI) * r * 0.92f, MathF.Cos(v * MathF.PI) * r);
        Vector2[] endOutline = [.. Enumerable.Range(0, 13).Select(i => Arch(0, i / 12f, 0.28f)).Select(p => new Vector2(p.Z, p.Y - rim))];
        s.On(Bone.Head).Use(wood, outline: 0.65f).Cloth((u, v) => Arch(u * 0.44f, v, 0.282f), halfThickness: 0.032f, columns: 6, rows: 12);
        s.ForEachSide(side => s.Plate(endOutline, halfThickness: 0.032f, Left(side * 0.43f).Up(rim), Turned(left: 90), ridgeStart: new(-0.13f, 0.06f),
            ridgeEnd: new(0.13f, 0.06f)));
        s.Use(Paint.Light("#FFC04A", glow: 0.55f), outline: 0.65f).Cloth((u, v) => Arch(u * 0.41f, v, 0.246f), halfThickness: 0.013f, columns: 6, rows: 12)
            .Use(metal, outline: 0.65f);
        foreach (var (x, radius) in new[] { (-0.42f, 0.054f), (0f, 0.064f), (0.42f, 0.054f) })
            s.Tube([.. Enumerable.Range(0, 9).Select(i => Arch(x, i / 8f, 0.304f))], [.. Enumerable.Repeat(radius, 9)], thickness: 0.5f, up: Left(1), steps: 1);
        s.ForEachSide(side => Board(0, rim, side * 0.288f, halfWidth: 0.474f, halfHeight: 0.032f, halfDepth: 0.035f))
            .BothSides(() => Board(0.448f, rim, 0, halfWidth: 0.032f, halfHeight: 0.032f, halfDepth: 0.30f));
        s.Ball(Up(rim - 0.04f).Ahead(0.333f), width: 0.20f, height: 0.22f, depth: 0.076f, box: 0.5f, steps: 5)
            .Use(dark, outline: 0.6f).Ball(Up(rim - 0.02f).Ahead(0.368f), width: 0.058f, height: 0.058f, depth: 0.026f, steps: 4)
            .Ball(Up(rim - 0.065f).Ahead(0.368f), width: 0.026f, height: 0.076f, depth: 0.026f, box: 0.6f, steps: 4);
        return s.TreasureHeap(halfWidth: 0.33f, halfDepth: 0.18f, floor: 0.40f);
    }

    /// <summary>Adds the gold in a chest: three rings of coins around its middle, one coin on top, three gems.</summary>
    private static Sculpt TreasureHeap(this Sculpt s, float halfWidth, float halfDepth, float floor)
    {
        s.On(Bone.Tail)
            .Use(Paint.Light("#FFD24A", glow: 0.55f), outline: 0).Ball(Up(floor - 0.09f), width: halfWidth * 2.38f, height: 0.154f, depth: halfDepth * 2.72f,
                box: 0.6f);
        var random = new Random(4);
        foreach (var (ring, count, height) in new[] { (1f, 15, 0f), (0.66f, 11, 0.05f), (0.32f, 6, 0.096f), (0f, 1, 0.128f) })
            for (var i = 0; i < count; i++)
            {
                var yaw = (i + ring) * 360f / count;
                var position = Compass.Direction(yaw) * new Vector3(halfWidth, 1, halfDepth) * ring + Vector3.UnitY
                    * (floor + height + random.NextSingle() * 0.02f);
                s.LooseCoin(position, 0.10f, new(24 * ring + random.Next(-15, 15), yaw + random.Next(-20, 20), random.Next(-12, 12)),
                    isBright: random.Next(3) == 0);
            }
        Vector2[] cut = [new(0, -1), new(0.92f, 0.12f), new(0.90f, 0.26f), new(0.55f, 0.62f), new(0, 0.62f)];
        foreach (var (x, y, z, colour, size) in new[]
        {
            (-0.69f, 0.15f, 0.57f, "#FF5DB8", 0.096f),
            (0.62f, 0.17f, 0.5f, "#59C8FF", 0.11f),
            (0f, 0.24f, 0f, "#8DE05A", 0.096f),
        })
            s.Use(Paint.Light(colour, glow: 0.31f), outline: 0.7f).Faceted(Solid.Lathe(cut, 8, 1), Left(x * halfWidth).Up(floor + y).Ahead(z * halfDepth),
                size: new(size), Turned(forward: 28 + random.Next(20), left: random.Next(40), leanRight: random.Next(-25, 25)), outline: 0.7f);
        return s;
    }

    /// <summary>A single coin of a heap. A slightly wider dark disc draws the line around it.</summary>
    private static Sculpt LooseCoin(this Sculpt s, Vector3 position, float size, Vector3 rotation, bool isBright)
    {
        void Disc(Paint paint, float radius, float edgeY, float middleY, int sides = 14) =>
            s.Use(paint, outline: 0).Lathe([(radius: 0, height: middleY), (radius, edgeY)], position, rotation, sides, steps: 1, size: new Vector3(size));
        s.Use("#7A3410", outline: 0).Lathe([(radius: 0, height: -0.12f), (1.13f, -0.15f), (1.13f, 0.08f), (0, 0.11f)], position, rotation, sides: 14, steps: 1,
            size: new Vector3(size));
        s.Use(Paint.Light(isBright ? "#FFB838" : "#F59A22", glow: 0.31f), outline: 0).Lathe([(radius: 1, height: 0.16f), (1, -0.16f)], position, rotation,
            sides: 14, steps: 1, size: new Vector3(size));
        Disc(Paint.Light(isBright ? "#FFD052" : "#FFBC36", glow: 0.31f), 1, 0.16f, 0.18f);
        Disc(Paint.Light(isBright ? "#FFF0A0" : "#FFDF70", glow: 0.31f), 0.66f, 0.21f, 0.24f, 12);
        return s;
    }

    /// <summary>The finest chest: violet lacquer, wings, a crown on the lid and a gem for a lock.</summary>
    public static Sculpt WingedChest(float detail)
    {
        Paint lacquer = Paint.Fade(top: "#A46AF0", bottom: "#4E2A9E", shine: 0.7f), white = Paint.Grow(root: "#E8D0F4", tip: "#FFFFFF");
        var s = new Sculpt(detail)
            .Pivot(Bone.Body, Up(0))
            .Pivot(Bone.Head, Up(0.52f).Back(0.32f))
            .Pivot(Bone.Tail, Up(0.48f))
            .Pivot(Bone.WingL, Left(0.46f).Up(0.40f).Back(0.05f))
            .Pivot(Bone.WingR, Right(0.46f).Up(0.40f).Back(0.05f));
        s.On(Bone.Body).Use(lacquer).Ball(Up(0.31f), width: 1.00f, height: 0.42f, depth: 0.66f, box: 0.7f, taper: 0.10f, steps: 6);
        s.Use(Gold).Ball(Up(0.51f), width: 1.13f, height: 0.084f, depth: 0.78f, box: 0.75f)
            .Ball(Up(0.12f), width: 0.96f, height: 0.10f, depth: 0.64f, box: 0.75f);
        foreach (var (x, z) in new[] { (0.40f, 0.26f), (-0.40f, 0.26f), (0.40f, -0.24f), (-0.40f, -0.24f) })
            s.Tube([(Left(x).Up(0.14f).Ahead(z), radius: 0.075f), (Left(x * 1.12f).Up(0.06f).Ahead(z * 1.15f), 0.085f)], steps: 2)
                .Tube([
                    (Left(x * 1.14f).Up(0.14f).Ahead(z * 1.18f), radius: 0.05f),
                    (Left(x * 1.24f).Up(0.30f).Ahead(z * 1.28f), 0.045f),
                    (Left(x * 1.27f).Up(0.50f).Ahead(z * 1.34f), 0.05f),
                ], steps: 2);
        s.Use(Pale, outline: 0).Plate(Parts.Star(4, 0.13f, 0.045f), halfThickness: 0.03f, Left(0.27f).Up(0.30f).Ahead(0.34f), Turned(back: 6, left: 8))
            .Plate(Parts.Star(4, 0.13f, 0.045f), halfThickness: 0.03f, Right(0.27f).Up(0.30f).Ahead(0.34f), Turned(back: 6, right: 8));
        s.On(Bone.Body).Use("#3A1530", outline: 0).Ball(Up(0.555f), width: 0.90f, height: 0.024f, depth: 0.60f, box: 0.8f, steps: 4)
            .TreasureHeap(halfWidth: 0.38f, halfDepth: 0.21f, floor: 0.55f)
            .On(Bone.Head);
        Vector3 At(float u, float v, float r = 1)
        {
            var (sin, cos) = MathF.SinCos(v * MathF.PI - MathF.PI / 2);
            return new(u * 0.53f * (0.92f + 0.08f * r), 0.55f + 0.30f * MathF.Pow(MathF.Max(cos, 0), 0.8f) * r, 0.37f * sin * r);
        }
        s.Use(lacquer).Cloth((u, v) => At(u, v), halfThickness: 0.04f, columns: 5, rows: 9)
            .ForEachSide(side => s.Plate([.. Enumerable.Range(0, 9).Select(i => At(0, i / 8f, 0.96f)).Select(p => new Vector2(p.Z, p.Y))],
                halfThickness: 0.035f, Left(side * 0.49f), Turned(right: 90), ridgeStart: new(-0.18f, 0.62f), ridgeEnd: new(0.18f, 0.62f)));
        foreach (var u in new[] { -0.98f, 0f, 0.98f })
            s.Use(Gold).Tube([.. Enumerable.Range(0, 9).Select(i => At(u, i / 8f, 1.07f))], [.. Enumerable.Repeat(u == 0 ? 0.085f : 0.05f, 9)],
                thickness: 0.55f, up: Left(1), sides: 7, steps: 1);
        // A crown on the lid.
        Vector3 crown = Up(0.90f);
        s.Use(Gold).Lathe([(radius: 0.10f, height: 0), (0.145f, 0), (0.165f, 0.09f), (0.13f, 0.09f)], crown, sides: 14, steps: 1);
        foreach (var spoke in Compass.Spokes(count: 5))
            s.Use(Gold).Tube([
                (crown + spoke.At(radius: 0.15f, height: 0.07f), radius: 0.045f),
                (crown + spoke.At(radius: 0.19f, height: 0.21f), 0.01f),
            ], sides: 6)
                .Use(Paint.Light("#FF9AC8", glow: 0.6f)).Ball(crown + spoke.At(radius: 0.19f, height: 0.22f), radius: 0.03f);
        s.Use(Gold).Ball(Up(0.54f).Ahead(0.40f), width: 0.28f, height: 0.30f, depth: 0.11f)
            .Shard(Paint.Metal("#3FD0F0"), Paint.Metal("#D9FBFF"), Up(0.54f).Ahead(0.40f), Up(0.25f).Ahead(1), length: 0.12f, width: 0.095f, sides: 8);
        return s.BothSides(() =>
        {
            s.On(Bone.WingL).Use(white);
            foreach (var (length, rise, z) in new[] { (0.34f, 0.06f, 0.02f), (0.44f, 0.22f, -0.02f), (0.46f, 0.42f, -0.06f) })
                s.Tube([
                    (Left(0.48f).Up(0.38f + rise * 0.3f).Ahead(z), radius: 0.05f),
                    (Left(0.50f + length * 0.6f).Up(0.40f + rise * 0.8f).Ahead(z - 0.04f), 0.085f),
                    (Left(0.50f + length).Up(0.42f + rise * 1.3f).Ahead(z - 0.12f), 0.012f),
                ], thickness: 0.45f, up: Ahead(1), steps: 3);
        });
    }
}
