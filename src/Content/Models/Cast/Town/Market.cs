using static Content.Masonry;

namespace Content;

/// <summary>The market: a red stall and a blue one, with striped awnings and heaps of fruit. Crates and a barrel stand around them.</summary>
public static class MarketRecipe
{
    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Stall(s, Right(0.75f).Back(0.45f), width: 1.5f, height: 1.7f, "#FF6B5A"); // higher, because it stands behind the other
        Stall(s, Left(0.8f).Ahead(0.45f), width: 1.6f, height: 1.45f, "#3E8CF0");
        return s.Crate(Right(1.2f).Ahead(0.95f), size: 0.40f)
            .Barrel(Right(0.75f).Ahead(1.15f), size: 0.2f)
            .Crate(Left(1.85f).Ahead(1.05f), size: 0.34f, yaw: -15);
    }

    private static void Stall(Sculpt s, Vector3 position, float width, float height, string colour)
    {
        Posts(s, position, width, height);

        // The counter: a box with a slab on top.
        s.Use(FreshWood).Box(position.Ahead(0.25f), width: width * 0.98f, height: 0.62f, depth: 0.6f)
            .Use(Slab).Box(position.Up(0.58f).Ahead(0.27f), width: width * 1.06f, height: 0.10f, depth: 0.74f);

        Fruit(s, position.Up(0.74f).Ahead(0.28f), width);
        Awning(s, position, width, height, colour);
    }

    /// <summary>A post stands at each corner. The two behind are higher, so that the awning slopes to the front.</summary>
    private static void Posts(Sculpt s, Vector3 position, float width, float height)
    {
        s.Use(Timber);
        foreach (var side in new[] { position.Right(0.5f * width), position.Left(0.5f * width) })
        {
            s.Tube([(side.Ahead(0.42f), radius: 0.055f), (side.Up(height - 0.2f).Ahead(0.42f), 0.05f)]);
            s.Tube([(side.Back(0.45f), radius: 0.055f), (side.Up(height + 0.2f).Back(0.45f), 0.05f)]);
        }
    }

    /// <summary>Four heaps: apples, oranges, limes and plums. Each has three fruits in a diagonal row, and the middle one lies higher.</summary>
    private static void Fruit(Sculpt s, Vector3 position, float width)
    {
        string[] colours = ["#FF5D5D", "#FFC23E", "#8DD64A", "#B26BF0"];
        for (var heap = 0; heap < 4; heap++)
        {
            var middle = position.Left((heap - 1.5f) * width * 0.235f); // the heaps are spread over the counter
            for (var i = 0; i < 3; i++)
                s.Use(colours[heap]).Ball(middle.Left((i - 1) * 0.08f).Up(i == 1 ? 0.07f : 0).Ahead(i * 0.09f), radius: 0.085f, steps: 3);
        }
    }

    /// <summary>Seven strips of cloth, coloured and white in turn, which hang down a bit at the front.</summary>
    private static void Awning(Sculpt s, Vector3 position, float width, float height, string colour)
    {
        const int strips = 7;
        for (var i = 0; i < strips; i++)
        {
            // The right upper corner of the strip.
            var corner = position.Right(width * 0.6f).Left(i * width * 1.2f / strips).Up(height + 0.32f).Back(0.62f);
            s.Use(i % 2 == 0 ? colour : "#FFF8EA").Cloth((across, down) =>
            {
                var fromCorner = (across + 1) / 2 * (width * 1.2f / strips);
                var roundedEnd = down > 0.86f ? 0.05f * (1 - across * across) : 0;
                return corner.Left(fromCorner).Down(0.55f * down * down).Down(0.12f * down).Down(roundedEnd).Ahead(1.35f * down);
            }, halfThickness: 0.035f, columns: 4, rows: 7);
        }
    }
}
