namespace Content;

public static partial class ThingRecipes
{
    public static Sculpt OakChest(float detail) => Chest(detail, Paint.Fade("#C98A54", "#8E5638"), Paint.Metal("#B9C6E6"), "#5A2C3A");

    public static Sculpt RoyalChest(float detail) => Chest(detail, Paint.Fade("#5FA6FF", "#2A55C8"), Gold, "#1C2A6E");

    public static Sculpt DragonChest(float detail) => Chest(detail, Paint.Fade("#B45AE0", "#6A2CA8"), Gold, "#3A1460");

    public static Sculpt LeafyChest(float detail) => Chest(detail, Paint.Fade("#8FD65A", "#3E8F4A"), Paint.Metal("#F3E7DC"), "#1F4A34");

    public static Sculpt RuneChest(float detail) => Chest(detail, Paint.Fade("#5FE0D0", "#1F7F96"), Gold, "#123C52");

    public static Sculpt BattleChest(float detail) => Chest(detail, Paint.Fade("#F0654A", "#A82A3E"), Gold, "#4A1428");

    /// <summary>A chest of planks with metal bands and a lock. The lid is on the bone Head; the treasure (Tail) rises when it opens.</summary>
    private static Sculpt Chest(float detail, Paint wood, Paint metal, Paint dark)
    {
        const float rim = 0.42f;
        var s = new Sculpt(detail).Pivot(Bone.Head, 0, 0.40f, -0.27f).Pivot(Bone.Tail, 0, 0.30f, 0);
        void Board(float x, float y, float z, float halfWidth, float halfHeight, float halfDepth) => s.Ball(new(x, y, z), new(halfWidth, halfHeight, halfDepth), box: 1, steps: 4);

        s.On(Bone.Body).Line(0.65f).Use(wood);
        for (var i = 0; i < 3; i++) Board(0, 0.10f + i * 0.118f, 0.27f, 0.44f, 0.064f, 0.032f);
        Board(0, 0.21f, -0.27f, 0.44f, 0.186f, 0.032f);
        s.ForEachSide(side => Board(side * 0.435f, 0.21f, 0, 0.032f, 0.186f, 0.275f));
        s.Use(dark);
        Board(0, 0.21f, 0, 0.41f, 0.16f, 0.25f);
        s.Use(metal);
        Board(0, 0.032f, 0, 0.486f, 0.042f, 0.32f);
        Board(0, 0.384f, 0.282f, 0.48f, 0.035f, 0.042f);
        s.ForEachSide(side =>
        {
            Board(side * 0.454f, 0.384f, 0, 0.038f, 0.035f, 0.307f);
            Board(side * 0.422f, 0.205f, 0.27f, 0.054f, 0.192f, 0.054f);
            Board(side * 0.422f, 0.205f, -0.27f, 0.054f, 0.192f, 0.054f);
        });
        s.Ball(new(0, 0.32f, 0.32f), new(0.093f, 0.083f, 0.032f), box: 0.5f, steps: 5);

        // The lid: half a barrel, golden light under it, three bands and the lock.
        Vector3 Arch(float x, float v, float r) => new(x, rim + MathF.Sin(v * MathF.PI) * r * 0.92f, MathF.Cos(v * MathF.PI) * r);
        Vector2[] endOutline = [.. Enumerable.Range(0, 13).Select(i => Arch(0, i / 12f, 0.28f)).Select(p => new Vector2(p.Z, p.Y - rim))];
        s.On(Bone.Head).Use(wood).Cloth((u, v) => Arch(u * 0.44f, v, 0.282f), 0.032f, 6, 12);
        s.ForEachSide(side => s.Plate(endOutline, 0.032f, new(side * 0.43f, rim, 0), new(0, 90, 0), new(-0.13f, 0.06f), new(0.13f, 0.06f)));
        s.Use(Paint.Light("#FFC04A", 0.55f)).Cloth((u, v) => Arch(u * 0.41f, v, 0.246f), 0.013f, 6, 12).Use(metal);
        foreach (var (x, radius) in new[] { (-0.42f, 0.054f), (0f, 0.064f), (0.42f, 0.054f) })
            s.Tube([.. Enumerable.Range(0, 9).Select(i => Arch(x, i / 8f, 0.304f))], [.. Enumerable.Repeat(radius, 9)], 0.5f, Vector3.UnitX, steps: 1);
        s.ForEachSide(side => Board(0, rim, side * 0.288f, 0.474f, 0.032f, 0.035f)).ForEachSide(side => Board(side * 0.448f, rim, 0, 0.032f, 0.032f, 0.30f));
        s.Ball(new(0, rim - 0.04f, 0.333f), new(0.10f, 0.11f, 0.038f), box: 0.5f, steps: 5)
            .Line(0.6f).Use(dark).Ball(new(0, rim - 0.02f, 0.368f), new(0.029f, 0.029f, 0.013f), steps: 4)
            .Ball(new(0, rim - 0.065f, 0.368f), new(0.013f, 0.038f, 0.013f), box: 0.6f, steps: 4);
        return s.Line(1).TreasureHeap(0.33f, 0.18f, 0.40f);
    }

    /// <summary>Adds the gold in a chest: three rings of coins around its middle, one coin on top, three gems.</summary>
    private static Sculpt TreasureHeap(this Sculpt s, float halfWidth, float halfDepth, float floor)
    {
        s.On(Bone.Tail).Use(Paint.Light("#FFD24A", 0.55f)).Line(0).Ball(new(0, floor - 0.09f, 0), new(halfWidth * 1.19f, 0.077f, halfDepth * 1.36f), box: 0.6f)
            .Line(0.7f);
        var random = new Random(4);
        foreach (var (ring, count, height) in new[] { (1f, 15, 0f), (0.66f, 11, 0.05f), (0.32f, 6, 0.096f), (0f, 1, 0.128f) })
            for (var i = 0; i < count; i++)
            {
                var yaw = (i + ring) * 360f / count;
                var position = Compass.Direction(yaw) * new Vector3(halfWidth, 1, halfDepth) * ring + Vector3.UnitY * (floor + height + random.NextSingle() * 0.02f);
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
            s.Use(Paint.Light(colour, 0.31f)).Faceted(Solid.Lathe(cut, 8, 1), new(x * halfWidth, floor + y, z * halfDepth), new(size),
                new(28 + random.Next(20), random.Next(40), random.Next(-25, 25)), line: 0.7f);
        return s.Line(1);
    }

    /// <summary>A single coin of a heap. A slightly wider dark disc draws the line around it.</summary>
    private static Sculpt LooseCoin(this Sculpt s, Vector3 position, float size, Vector3 rotation, bool isBright)
    {
        void Disc(Paint paint, float radius, float edgeY, float middleY, int sides = 14) =>
            s.Use(paint).Lathe([new(0, middleY), new(radius, edgeY)], position, rotation, sides, 1, new Vector3(size));
        s.Line(0).Use("#7A3410").Lathe([new(0, -0.12f), new(1.13f, -0.15f), new(1.13f, 0.08f), new(0, 0.11f)], position, rotation, 14, 1, new Vector3(size));
        s.Use(Paint.Light(isBright ? "#FFB838" : "#F59A22", 0.31f)).Lathe([new(1, 0.16f), new(1, -0.16f)], position, rotation, 14, 1, new Vector3(size));
        Disc(Paint.Light(isBright ? "#FFD052" : "#FFBC36", 0.31f), 1, 0.16f, 0.18f);
        Disc(Paint.Light(isBright ? "#FFF0A0" : "#FFDF70", 0.31f), 0.66f, 0.21f, 0.24f, 12);
        return s.Line(1);
    }

    /// <summary>The finest chest: violet lacquer, wings, a crown on the lid and a gem for a lock.</summary>
    public static Sculpt WingedChest(float detail)
    {
        Paint lacquer = Paint.Fade("#A46AF0", "#4E2A9E", shine: 0.7f), white = Paint.Grow("#E8D0F4", "#FFFFFF");
        var s = new Sculpt(detail).Pivot(Bone.Body, 0, 0, 0).Pivot(Bone.Head, 0, 0.52f, -0.32f).Pivot(Bone.Tail, 0, 0.48f, 0)
            .Pivot(Bone.WingL, 0.46f, 0.40f, -0.05f).Pivot(Bone.WingR, -0.46f, 0.40f, -0.05f);
        s.On(Bone.Body).Use(lacquer).Ball(new(0, 0.31f, 0), new(0.50f, 0.21f, 0.33f), box: 0.7f, taper: 0.10f, steps: 6);
        s.Use(Gold).Ball(new(0, 0.51f, 0), new(0.565f, 0.042f, 0.39f), box: 0.75f)
            .Ball(new(0, 0.12f, 0), new(0.48f, 0.05f, 0.32f), box: 0.75f);
        foreach (var (x, z) in new[] { (0.40f, 0.26f), (-0.40f, 0.26f), (0.40f, -0.24f), (-0.40f, -0.24f) })
            s.Tube([new(x, 0.14f, z), new(x * 1.12f, 0.06f, z * 1.15f)], [0.075f, 0.085f], steps: 2)
                .Tube([new(x * 1.14f, 0.14f, z * 1.18f), new(x * 1.24f, 0.30f, z * 1.28f), new(x * 1.27f, 0.50f, z * 1.34f)], [0.05f, 0.045f, 0.05f],
                    steps: 2);
        s.Line(0).Use(Pale).Plate(Parts.Star(4, 0.13f, 0.045f), 0.03f, new(0.27f, 0.30f, 0.34f), new(-6, 8, 0))
            .Plate(Parts.Star(4, 0.13f, 0.045f), 0.03f, new(-0.27f, 0.30f, 0.34f), new(-6, -8, 0)).Line(1);
        s.On(Bone.Body).Line(0).Use("#3A1530").Ball(new(0, 0.555f, 0), new(0.45f, 0.012f, 0.30f), box: 0.8f, steps: 4)
            .Line(1).TreasureHeap(0.38f, 0.21f, 0.55f).On(Bone.Head);
        Vector3 At(float u, float v, float r = 1)
        {
            var (sin, cos) = MathF.SinCos(v * MathF.PI - MathF.PI / 2);
            return new(u * 0.53f * (0.92f + 0.08f * r), 0.55f + 0.30f * MathF.Pow(MathF.Max(cos, 0), 0.8f) * r, 0.37f * sin * r);
        }
        s.Use(lacquer).Cloth((u, v) => At(u, v), 0.04f, 5, 9)
            .ForEachSide(side => s.Plate([.. Enumerable.Range(0, 9).Select(i => At(0, i / 8f, 0.96f)).Select(p => new Vector2(p.Z, p.Y))], 0.035f,
                new(side * 0.49f, 0, 0), new(0, -90, 0), new(-0.18f, 0.62f), new(0.18f, 0.62f)));
        foreach (var u in new[] { -0.98f, 0f, 0.98f })
            s.Use(Gold).Tube([.. Enumerable.Range(0, 9).Select(i => At(u, i / 8f, 1.07f))], [.. Enumerable.Repeat(u == 0 ? 0.085f : 0.05f, 9)],
                0.55f, Vector3.UnitX, sides: 7, steps: 1);
        // A crown on the lid.
        Vector3 crown = new(0, 0.90f, 0);
        s.Use(Gold).Lathe([new(0.10f, 0), new(0.145f, 0), new(0.165f, 0.09f), new(0.13f, 0.09f)], crown, sides: 14, steps: 1);
        foreach (var spoke in Compass.Spokes(5))
            s.Use(Gold).Tube([crown + spoke.At(0.15f, 0.07f), crown + spoke.At(0.19f, 0.21f)], [0.045f, 0.01f], sides: 6)
                .Use(Paint.Light("#FF9AC8", 0.6f)).Ball(crown + spoke.At(0.19f, 0.22f), new(0.03f));
        s.Use(Gold).Ball(new(0, 0.54f, 0.40f), new(0.14f, 0.15f, 0.055f))
            .Shard(Paint.Metal("#3FD0F0"), Paint.Metal("#D9FBFF"), new(0, 0.54f, 0.40f), new(0, 0.25f, 1), 0.12f, 0.095f, 8);
        return s.ForEachSide(side =>
        {
            s.On(side > 0 ? Bone.WingL : Bone.WingR).Use(white);
            foreach (var (length, rise, z) in new[] { (0.34f, 0.06f, 0.02f), (0.44f, 0.22f, -0.02f), (0.46f, 0.42f, -0.06f) })
                s.Tube([new(side * 0.48f, 0.38f + rise * 0.3f, z), new(side * (0.50f + length * 0.6f), 0.40f + rise * 0.8f, z - 0.04f),
                    new(side * (0.50f + length), 0.42f + rise * 1.3f, z - 0.12f)], [0.05f, 0.085f, 0.012f], 0.45f, Vector3.UnitZ, steps: 3);
        });
    }
}
