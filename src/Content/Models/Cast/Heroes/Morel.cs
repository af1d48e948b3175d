namespace Content;

/// <summary>
/// Morel, the old knight of poison: a tall morel for a hat, a long white beard, a slab of bark for a shield, and a flail whose ball is a spiky puffball.
/// </summary>
public static class MorelRecipe
{
    private const string Skin = "#F2D2AE", Leather = "#6B4A3A";

    private static readonly Paint Stalk = Paint.Fade(top: "#FFF0D2", bottom: "#DDB98E"), Bark = Paint.Fade(top: "#A06E48", bottom: "#5E3B34"),
        Moss = Paint.Fade(top: "#A9C94A", bottom: "#4F7F34"), WhiteHair = Paint.Grow(root: "#FFFFFF", tip: "#C9DDB4"),
        Violet = Paint.Fade(top: "#8E6BC9", bottom: "#54388A"), Spore = Paint.Light("#C6FF45", glow: 0.85f);

    /// <summary>The end of the flail's handle, where its chain begins.</summary>
    private static readonly Vector3 HandleEnd = Body.GripR.Ahead(0.50f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: "#5E3B34", boots: Bark, cuffs: Moss)
            .Arms(sleeve: Violet, glove: Leather, cuff: Leather);

        Armour(s.On(Bone.Body));
        s.Cape(Moss, length: 0.52f, spread: 0.42f, cut: 0.10f);

        s.Face(Skin, iris: "#7FAE2E", brow: "#FFFFFF", tilt: -16);
        BrowsAndBeard(s);
        MorelHat(s);

        Shield(s.On(Bone.HandL));
        // The hand turns about the grip, and the chain about the end of the handle.
        Handle(s.On(Bone.HandR, pivot: Body.GripR));
        ChainAndBall(s.On(Bone.Tool, pivot: HandleEnd));
        return s;
    }

    /// <summary>A violet robe, a breastplate of bark, and mossy pieces of bark on the shoulders.</summary>
    private static void Armour(Sculpt s) => s
        .Use(Violet).Lathe([(radius: 0.13f, height: 0.82f), (0.26f, 0.70f), (0.27f, 0.52f), (0.35f, 0.28f), (0.29f, 0.27f)])
        .Use(Bark).Ball(Up(0.62f), width: 0.56f, height: 0.40f, depth: 0.46f, box: 0.2f, steps: 4)
        .BothSides(() => s.On(Bone.ArmL)
            .Use(Bark).Ball(Left(0.30f).Up(0.73f), width: 0.38f, height: 0.24f, depth: 0.38f, Turned(leanLeft: 28), box: 0.15f, steps: 4)
            .Use(Moss).Ball(Left(0.31f).Up(0.79f).Back(0.01f), width: 0.30f, height: 0.16f, depth: 0.30f, Turned(leanLeft: 24), steps: 4));

    /// <summary>Bushy white brows, a moustache, long hair at the back, and a beard down to the belt.</summary>
    private static void BrowsAndBeard(Sculpt s)
    {
        s.Use(WhiteHair).BothSides(() =>
        {
            s.Tube([ // brow
                (Body.Head.Left(0.10f).Up(0.095f).Ahead(0.39f), radius: 0.035f),
                (Body.Head.Left(0.20f).Up(0.12f).Ahead(0.375f), 0.05f),
                (Body.Head.Left(0.34f).Up(0.05f).Ahead(0.31f), 0.008f),
            ], steps: 3);
            s.Tube([ // half of the moustache, which curls up at its end
                (Body.Head.Left(0.01f).Down(0.19f).Ahead(0.375f), radius: 0.04f),
                (Body.Head.Left(0.12f).Down(0.225f).Ahead(0.385f), 0.055f),
                (Body.Head.Left(0.23f).Down(0.26f).Ahead(0.345f), 0.045f),
                (Body.Head.Left(0.33f).Down(0.17f).Ahead(0.28f), 0.006f),
            ], steps: 2);
            s.Tube([ // side of the beard, from the ear to the chest
                (Body.Head.Left(0.36f).Down(0.18f).Ahead(0.14f), radius: 0.07f),
                (Body.Head.Left(0.26f).Down(0.34f).Ahead(0.25f), 0.11f),
                (Body.Head.Left(0.17f).Down(0.52f).Ahead(0.32f), 0.09f),
                (Body.Head.Left(0.14f).Down(0.68f).Ahead(0.32f), 0.006f),
            ], steps: 2);
            s.Strand(from: Toward(left: 106), to: Toward(left: 116, down: 50), width: 0.36f)
                .Strand(from: Toward(left: 146), to: Toward(left: 151, down: 54), width: 0.38f, flick: 0.13f);
        });
        s.Strand(from: Toward(left: 180), to: Toward(left: 180, down: 58), width: 0.30f, flick: 0.15f);
        s.Tube([ // middle of the beard
            (Up(0.83f).Ahead(0.30f), radius: 0.10f),
            (Up(0.71f).Ahead(0.34f), 0.14f),
            (Left(0.02f).Up(0.52f).Ahead(0.37f), 0.11f),
            (Right(0.01f).Up(0.32f).Ahead(0.36f), 0.006f),
        ], steps: 3);
    }

    /// <summary>A tall cap that nods back. Pale ridges surround its dark pits, and some of the pits glow. Its rim is smooth.</summary>
    private static void MorelHat(Sculpt s)
    {
        const int pitsPerRow = 10;
        const float rows = 3.4f; // the uppermost row is cut off by the top of the cap
        s.On(Bone.Head).Use(Paint.Grow(root: "#6B3B3A", tip: "#EBBB7C"))
            .Shell((around, up) => Cap(around, up, lift: 0.07f * Ridge(around, up) - 0.04f), rootToTip: Ridge, sides: 56, steps: 20);

        s.Use(Spore, outline: 0);
        GlowInPit(pit: 1, row: 0);
        GlowInPit(pit: 8, row: 1);
        GlowInPit(pit: 5, row: 1);
        GlowInPit(pit: 2, row: 2);
        GlowInPit(pit: 6, row: 2);
        GlowInPit(pit: 0, row: 1);
        GlowInPit(pit: 4, row: 0);

        s.Use(Stalk).Lathe([(radius: 0.34f, height: 1.26f), (0.49f, 1.27f), (0.53f, 1.32f), (0.42f, 1.37f)], Up(0.02f).Back(0.10f), Turned(back: 6));

        // Pits are counted from the front to the left. Row 0 is the lowest. Every other row is shifted by half a pit.
        void GlowInPit(int pit, int row)
        {
            var middle = row % 2 == 0 ? pit + 0.5f : pit;
            s.Ball(Cap(middle / pitsPerRow, (row + 0.5f) / rows, lift: -0.03f), radius: 0.05f, steps: 2);
        }

        // A point of the cap: "around" goes once around it, "up" from its rim (0) to its top (1).
        static Vector3 Cap(float around, float up, float lift)
        {
            var (sin, cos) = MathF.SinCos(around * MathF.Tau);
            var dome = MathF.Pow(1 - MathF.Pow(up, 2.6f), 0.55f); // 1 at the rim, 0 at the top
            var radius = (0.52f + lift) * dome * (1 - 0.30f * up) + 0.001f;
            var nod = 0.07f + 0.16f * up + 0.18f * up * up; // distance by which the cap is behind the middle
            return new(sin * radius, 1.31f + 0.80f * up, cos * radius * 0.95f - nod);
        }

        // 0 in the middle of a pit, 1 on the ridges between them.
        static float Ridge(float around, float up)
        {
            var row = up * rows;
            var column = around * pitsPerRow + ((int)row % 2 == 0 ? 0 : 0.5f);
            float x = column % 1 * 2 - 1, y = row % 1 * 2 - 1; // position in the pit: 0 is its middle, -1 and 1 are its edges
            var fromMiddle = MathF.Sqrt(x * x * 0.9f + y * y);
            return Math.Clamp((fromMiddle - 0.55f) * 2.6f, 0, 1);
        }
    }

    /// <summary>A slab of bark with a pale edge. Two shelves of fungus and a small violet mushroom grow on it.</summary>
    private static void Shield(Sculpt s)
    {
        var shield = Body.GripL.Left(0.07f).Up(0.08f).Ahead(0.13f);
        s.Use(Paint.Fade(top: "#F2CE96", bottom: "#C98F5E")).Cloth((across, down) => Slab(across, down, size: 1.13f).Back(0.05f), halfThickness: 0.04f,
                columns: 7, rows: 6)
            .Use(Bark).Cloth((across, down) => Slab(across, down, size: 1), halfThickness: 0.05f, columns: 9, rows: 7);

        s.Use(Paint.Fade(top: "#FFE9C4", bottom: "#E08A4A"))
            .Ball(shield.Left(0.13f).Up(0.20f).Ahead(0.05f), width: 0.30f, height: 0.08f, depth: 0.26f, steps: 4)
            .Ball(shield.Left(0.07f).Up(0.08f).Ahead(0.06f), width: 0.22f, height: 0.07f, depth: 0.22f);

        s.Use(Stalk).Ball(shield.Right(0.11f).Down(0.22f).Ahead(0.08f), width: 0.09f, height: 0.16f, depth: 0.08f, steps: 3)
            .Use(Violet).Ball(shield.Right(0.11f).Down(0.13f).Ahead(0.10f), width: 0.26f, height: 0.15f, depth: 0.16f)
            .Use(Spore, outline: 0).Ball(shield.Right(0.15f).Down(0.12f).Ahead(0.165f), radius: 0.03f, steps: 2)
            .Ball(shield.Right(0.07f).Down(0.10f).Ahead(0.165f), radius: 0.025f, steps: 2);

        // A wavy board that bends away at both sides.
        Vector3 Slab(float across, float down, float size)
        {
            var halfWidth = 0.31f + 0.05f * MathF.Sin(down * 5 + 1);
            var height = 0.48f - 0.96f * down - 0.07f * MathF.Cos(across * 5 + 1);
            float waves = 0.016f * MathF.Sin(across * 10 + down * 3), bend = 0.14f * across * across;
            return shield + new Vector3(across * size * halfWidth, height * size, waves - bend);
        }
    }

    private static void Handle(Sculpt s) => s
        .Use(Bark).Tube([(Body.GripR.Back(0.20f), radius: 0.042f), (HandleEnd, 0.050f)])
        .Use(Paint.Metal("#E0A94A")).Ball(HandleEnd, radius: 0.065f);

    /// <summary>Three iron links, and a violet puffball with nine pale spikes.</summary>
    private static void ChainAndBall(Sculpt s)
    {
        s.Use(Paint.Metal("#8C86A6"));
        for (var i = 0; i < 3; i++)
        {
            var (width, height) = i % 2 == 0 ? (0.10f, 0.05f) : (0.05f, 0.10f);
            s.Ball(HandleEnd.Ahead(0.09f + i * 0.085f), width, height, depth: 0.11f, steps: 2);
        }

        var ball = HandleEnd.Ahead(0.46f);
        s.Use(Paint.Fade(top: "#A97BE0", bottom: "#5F3A9A")).Ball(ball, radius: 0.185f, steps: 4).Use(Stalk);
        for (var i = 0; i < 9; i++)
        {
            // The spikes lie on a spiral from the top to the bottom, which spreads them evenly. Its angle is in radians.
            float y = 1 - 2 * (i + 0.5f) / 9, radius = MathF.Sqrt(1 - y * y), angle = i * 2.4f;
            var direction = new Vector3(radius * MathF.Sin(angle), y, radius * MathF.Cos(angle));
            s.Tube([(ball + direction * 0.15f, radius: 0.065f), (ball + direction * 0.30f, 0.006f)], sides: 6);
        }
    }
}
