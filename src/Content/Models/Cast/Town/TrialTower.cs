using static Content.Masonry;

namespace Content;

/// <summary>The tower of trials: four crooked storeys with a round roof each, violet and pink in turn. A blue crystal shines above the top.</summary>
public static class TrialTowerRecipe
{
    private const string Violet = "#7C68F0";

    private static readonly Paint Stone = Paint.Fade(top: "#C8BDEB", bottom: "#8A7CBE");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail, ink: Ink);
        s.Use(Stone).Lathe([(radius: 0.1f, height: 0), (1.12f, 0), (1.05f, 0.35f), (0.1f, 0.4f)]); // the base

        // Each storey is narrower and lower than the one below it, and a little to its left or right.
        var floor = Up(0.3f);
        for (var storey = 0; storey < 4; storey++)
        {
            float radius = 0.84f - storey * 0.12f, height = 0.92f - storey * 0.06f;
            Storey(s, floor, radius, height, storey % 2 == 0 ? Paint.Fade(top: Violet, bottom: "#5844C0") : Paint.Fade(top: "#FF7F9E", bottom: "#D9487A"));
            var window = floor.Left(0.16f).Right(storey * 0.1f).Up(height * 0.42f).Ahead(radius * 0.94f);
            s.Window(window, size: 0.20f - storey * 0.012f, yaw: 8, isRound: true, frame: Gold);
            floor = floor.Left(storey % 2 == 0 ? 0.05f : -0.05f).Up(height);
        }

        s.RoundRoof(floor.Down(0.02f), radius: 0.72f, height: 1.0f, Violet, ball: false)
            .Use(Paint.Light("#8CF0FF", glow: 0.55f)).Gem([(radius: 0, height: -0.25f), (0.19f, 0), (0, 0.36f)], floor.Up(1.32f))
            .Door(Up(0.04f).Ahead(1.02f), width: 0.50f, height: 0.90f);
        return s.Flag(Right(0.62f).Up(1.2f).Ahead(0.45f), height: 0.75f, "#FFC23E", size: 0.4f);
    }

    /// <summary>A round wall, and a roof that projects far over it.</summary>
    private static void Storey(Sculpt s, Vector3 position, float radius, float height, Paint roof) => s
        .Use(Stone)
        .Lathe([(radius: 0.1f, height: 0), (radius, 0), (radius * 0.92f, height * 0.5f), (radius * 0.95f, height * 0.88f), (0.1f, height)], position)
        .Use(roof).Lathe([
            (radius: radius * 0.6f, height: height + 0.08f),
            (radius * 1.05f, height - 0.02f),
            (radius * 1.28f, height - 0.15f), // the edge of the roof
            (radius * 1.2f, height - 0.2f),
            (radius * 0.6f, height - 0.1f),
        ], position);
}
