using static Content.Masonry;

namespace Content;

/// <summary>The mill, which makes cloth: a windmill with striped sails, and three rolls of cloth before it.</summary>
public static class ClothMillRecipe
{
    private const string White = "#FFF6E4";

    /// <summary>The middle of the sails.</summary>
    private static readonly Vector3 Hub = Up(2.02f).Ahead(0.98f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        Tower(s);

        s.Use(Timber).Tube([(Up(2.02f).Ahead(0.5f), radius: 0.08f), (Hub.Ahead(0.08f), 0.08f)]); // the axle
        for (var i = 0; i < 4; i++) Sail(s, angle: i * 90 + 28);
        s.Use(Gold).Ball(Hub.Ahead(0.08f), width: 0.22f, height: 0.22f, depth: 0.16f);

        RollOfCloth(s, Left(1.0f).Up(0.13f), "#4FB6F0");
        RollOfCloth(s, Left(1.26f).Up(0.13f), "#FFC23E");
        RollOfCloth(s, Left(1.13f).Up(0.35f), "#E858A6"); // on top of the others
        return s;
    }

    /// <summary>The plastered tower stands on a round stone base. It has a ring of timber under its pink roof.</summary>
    private static void Tower(Sculpt s) => s
        .Use(Stone).Lathe([(radius: 0.1f, height: 0), (1.0f, 0), (0.97f, 0.42f), (0.1f, 0.45f)], sides: 18)
        .Use(Plaster).Lathe([(radius: 0.1f, height: 0.3f), (0.92f, 0.36f), (0.74f, 1.4f), (0.64f, 2.25f), (0.1f, 2.3f)], sides: 18)
        .Use(Timber).Lathe([(radius: 0.6f, height: 2.16f), (0.73f, 2.18f), (0.73f, 2.30f), (0.6f, 2.32f)], sides: 18, steps: 1)
        .RoundRoof(Up(2.25f), radius: 0.92f, height: 1.0f, "#E858A6")
        .Door(Up(0.02f).Ahead(0.92f), width: 0.48f, height: 0.88f)
        .Window(Left(0.42f).Up(1.35f).Ahead(0.60f), size: 0.25f, yaw: 34, isRound: true);

    /// <summary>A pole, with four pieces of cloth along one side of it that are white and pink in turn.</summary>
    /// <param name="angle">Its direction in degrees, like the hand of a clock: 0 is up, 90 to the left.</param>
    private static void Sail(Sculpt s, float angle)
    {
        Vector3 outwards = Compass.ClockDirection(angle), aside = Compass.ClockDirection(angle + 90);
        s.Use(Timber).Tube([(Hub, radius: 0.045f), (Hub + outwards * 1.42f, 0.035f)]);
        for (var stripe = 0; stripe < 4; stripe++)
        {
            s.Use(stripe % 2 == 0 ? Paint.Fade(top: White, bottom: "#F2DCC4") : Paint.Fade(top: "#FF7FB4", bottom: "#E0508E"));
            s.Cloth((across, along) =>
            {
                var bulge = 0.03f + 0.05f * MathF.Cos(across * MathF.PI / 2); // the wind fills the cloth
                var fromHub = 0.36f + 0.26f * (stripe + along);
                return Hub + Ahead(bulge) + outwards * fromHub + aside * (0.24f + 0.20f * across);
            }, halfThickness: 0.018f, columns: 4, rows: 2);
        }
    }

    /// <summary>A roll of cloth that lies on its side. The white spot is the end of its wooden core.</summary>
    private static void RollOfCloth(Sculpt s, Vector3 position, string colour) => s
        .Use(colour).Tube([(position.Ahead(0.45f), radius: 0.125f), (position.Ahead(1.05f), 0.125f)], sides: 12)
        .Use(White, outline: 0).Ball(position.Ahead(1.13f), width: 0.12f, height: 0.12f, depth: 0.09f, steps: 3);
}
