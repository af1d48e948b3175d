namespace Content;

public static partial class FriendRecipes
{
    /// <summary>Adds large eyes with narrow pupils, for fox and cat.</summary>
    private static Sculpt CatEyes(this Sculpt s, Vector3 head, Vector3 headSize, string iris, float yaw = 25, float slit = 0.034f) =>
        s.ForEachSide(side => s.Use("#2A1636", outline: 0).Spot(head, headSize, Toward(left: side * yaw, down: 4), width: 0.184f, height: 0.248f,
        thickness: 0.06f, steps: 5)
        .Use(Paint.Fade(top: iris, bottom: "#FFF3C0"), outline: 0).Spot(head, headSize, Toward(left: side * yaw, down: 5), width: 0.148f, height: 0.2f,
            thickness: 0.04f, lift: 0.016f, steps: 4)
        .Use("#2A1636", outline: 0).Spot(head, headSize, Toward(left: side * yaw, down: 4), width: 2 * slit, height: 0.148f, thickness: 0.028f, lift: 0.030f)
        .Use(Paint.Light("#FFFFFF"), outline: 0).Spot(head, headSize, Toward(left: side * yaw - 4, up: 3), width: 0.054f, height: 0.066f, thickness: 0.02f,
            lift: 0.038f));

    /// <summary>The fox: a pathfinder with goggles, a scarf in the wind, a map case and a lantern.</summary>
    public static Sculpt Russet(float detail)
    {
        Paint fur = Paint.Fade(top: "#FFA050", bottom: "#E0602E"), cream = "#FFF1DC", sock = "#5E2A34", teal = Paint.Fade(top: "#3FC8B4", bottom: "#1F7F86"),
            leather = Paint.Fade(top: "#A8683E", bottom: "#6E3A2C"), brass = Paint.Metal("#FFC64B");
        var s = new Sculpt(detail)
            .HeroPivots()
            .Legs(trousers: fur, boots: sock, cuffs: sock)
            .Arms(sleeve: fur, glove: sock, cuff: sock)
            .Pivot(Bone.Tail, Up(0.46f).Back(0.18f))
            .Pivot(Bone.TailEnd, Up(0.60f).Back(0.60f));
        s.On(Bone.Body).Use(fur).Ball(Up(0.58f), width: 0.49f, height: 0.50f, depth: 0.40f, taper: -0.1f)
            .Use(cream).Ball(Up(0.60f).Ahead(0.07f), width: 0.33f, height: 0.38f, depth: 0.30f);
        // Waistcoat, strap, map case.
        s.Use(leather).BothSides(() => s.Cloth((u, v) =>
        {
            var (sin, cos) = MathF.SinCos(1.70f + u * 1.15f);
            return new(sin * (0.225f + 0.05f * v), 0.80f - 0.40f * v, -cos * -(0.20f + 0.04f * v) * 1.05f);
        }, 0.02f, 7, 4));
        s.Use("#4A2A34").Tube([
            (Left(0.20f).Up(0.80f).Ahead(0.06f), radius: 0.026f),
            (Left(0.02f).Up(0.62f).Ahead(0.235f), 0.026f),
            (Right(0.20f).Up(0.44f).Ahead(0.16f), 0.026f),
        ], thickness: 0.6f)
            .Use(Paint.Fade(top: "#FFE9B8", bottom: "#D9A86A")).Tube([
                (Right(0.24f).Up(0.84f).Back(0.26f), radius: 0.085f),
                (Left(0.20f).Up(0.56f).Back(0.30f), 0.085f),
            ], steps: 2)
            .Use(leather).Tube([(Right(0.26f).Up(0.85f).Back(0.26f), radius: 0.10f), (Right(0.20f).Up(0.815f).Back(0.265f), 0.10f)])
            .Tube([(Left(0.16f).Up(0.585f).Back(0.295f), radius: 0.10f), (Left(0.22f).Up(0.55f).Back(0.30f), 0.10f)]);

        Vector3 head = Up(1.13f).Ahead(0.02f), headSize = Size(width: 0.84f, height: 0.72f, depth: 0.74f);
        s.On(Bone.Head).Use(fur).Ball(head, headSize, taper: -0.06f, steps: 7);
        s.Use(cream).BothSides(() => s.Ball(head.Left(0.20f).Down(0.14f).Ahead(0.13f), width: 0.47f, height: 0.31f, depth: 0.43f, Turned(leanRight: 20),
            steps: 6)
            .Tube([
                (head.Left(0.30f).Down(0.14f).Ahead(0.06f), radius: 0.11f),
                (head.Left(0.46f).Down(0.18f).Ahead(0.02f), 0.08f),
                (head.Left(0.60f).Down(0.12f).Back(0.04f), 0.008f),
            ], thickness: 0.6f))
            .Ball(head.Down(0.13f).Ahead(0.32f), width: 0.25f, height: 0.19f, depth: 0.30f);
        s.Use("#3F1C2C", outline: 0).Ball(head.Down(0.065f).Ahead(0.455f), width: 0.136f, height: 0.10f, depth: 0.09f)
            .CatEyes(head, headSize.Ahead(0.012f), "#3FAF6A", yaw: 26, slit: 0.040f);
        s.Use("#7A2F2A", outline: 0).BothSides(() =>
            s.Spot(head, headSize, Toward(left: 25, up: 18), width: 0.15f, height: 0.044f, thickness: 0.048f, roll: 10, lift: 0.006f));
        s.ForEachSide(side => s.Use(Paint.Fade(top: "#5E2A34", bottom: "#F58A40")).Plate([new(-0.17f, -0.03f), new(-0.13f, 0.22f), new(0.03f, 0.50f),
            new(0.15f, 0.22f), new(0.16f, -0.03f)], halfThickness: 0.085f, position: head.Left(side * 0.25f).Up(0.24f).Back(0.04f),
            Turned(back: 12, leanRight: side * -20))
            .Use(cream, outline: 0).Plate([new(-0.08f, 0.03f), new(-0.05f, 0.20f), new(0.02f, 0.34f), new(0.08f, 0.18f), new(0.08f, 0.03f)],
                halfThickness: 0.04f, position: head.Left(side * 0.25f).Up(0.25f).Ahead(0.025f), Turned(back: 12, leanRight: side * -20)));
        // Goggles, pushed up.
        s.Use(leather).Lathe([(radius: 0.385f, height: -0.03f), (0.415f, -0.03f), (0.415f, 0.03f), (0.385f, 0.03f)], head.Up(0.15f).Back(0.03f),
            Turned(back: 20), sides: 20, steps: 1, size: new(1, 1, 0.92f));
        s.BothSides(() => s.Use(brass).Ring(head.Left(0.13f).Up(0.285f).Ahead(0.285f), radius: 0.095f, tubeRadius: 0.034f, Left(0.2f).Up(0.75f).Ahead(1),
            sides: 14)
            .Use(Paint.Light("#BFF4FF", glow: 0.4f)).Ball(head.Left(0.13f).Up(0.285f).Ahead(0.285f), width: 0.17f, height: 0.17f, depth: 0.08f,
                Turned(back: 37, left: 10)));

        // A scarf with two long ends (Cape), and the bushy tail.
        s.On(Bone.Body).Use(teal).Lathe([(radius: 0.15f, height: 0.72f), (0.275f, 0.74f), (0.285f, 0.81f), (0.19f, 0.86f)], sides: 16);
        s.On(Bone.Cape, p => (-p.Z - 0.30f) / 0.35f).ForEachSide(side =>
            s.Cloth((u, v) => new(side * (0.08f + 0.26f * v) + u * (0.085f + 0.05f * v), 0.80f - 0.30f * v + 0.05f * MathF.Sin(v * 6),
            -0.18f - (0.62f + side * 0.10f) * v), halfThickness: 0.024f, columns: 4, rows: 8));
        s.On(Bone.Tail, p => (-p.Z - 0.45f) / 0.25f).Use(fur).Tube([
            (Up(0.46f).Back(0.16f), radius: 0.08f),
            (Right(0.10f).Up(0.40f).Back(0.42f), 0.17f),
            (Right(0.28f).Up(0.52f).Back(0.66f), 0.225f),
            (Right(0.34f).Up(0.76f).Back(0.76f), 0.19f),
        ], sides: 9);
        s.Use(cream).Tube([
            (Right(0.335f).Up(0.74f).Back(0.755f), radius: 0.195f),
            (Right(0.33f).Up(0.92f).Back(0.78f), 0.14f),
            (Right(0.25f).Up(1.08f).Back(0.74f), 0.01f),
        ], sides: 9, steps: 3);

        // The lantern hangs from a short stick.
        Vector3 grip = Body.GripR, lamp = grip.Down(0.06f).Ahead(0.62f);
        s.On(Bone.Tool).Use(leather).Tube([
            (grip - Vector3.UnitZ * 0.20f, radius: 0.032f),
            (grip.Up(0.03f).Ahead(0.36f), 0.03f),
            (grip.Up(0.12f).Ahead(0.62f), 0.025f),
        ], steps: 2);
        return s.Use(brass).Lathe([(radius: 0, height: 0.14f), (0.07f, 0.12f), (0.135f, 0.06f), (0.05f, 0.06f)], lamp, sides: 10, steps: 1)
            .Lathe([(radius: 0.05f, height: -0.14f), (0.12f, -0.14f), (0.13f, -0.09f), (0.05f, -0.09f)], lamp, sides: 10, steps: 1)
            .Use(Paint.Light("#FFD24A", glow: 0.95f)).Ball(lamp.Down(0.015f), width: 0.21f, height: 0.20f, depth: 0.21f)
            .Use(brass).Ring(lamp.Up(0.16f), radius: 0.04f, tubeRadius: 0.014f, Left(1), sides: 8);
    }
}
