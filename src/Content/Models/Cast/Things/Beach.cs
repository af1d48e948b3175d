using static Content.ThingPaints;

namespace Content;

/// <summary>Things for the summer event.</summary>
public static class BeachRecipes
{
    /// <summary>A leaning parasol with ten panels, red and white in turn.</summary>
    public static Sculpt Parasol(float detail)
    {
        const int panels = 10;
        const float panelAngle = 360f / panels;
        var top = Left(0.2f).Up(2.05f);
        var s = new Sculpt(detail).Use(Paint.Fade(top: "#FFFBF2", bottom: "#DCCDE6")).Tube([(Up(0), radius: 0.05f), (top, 0.045f)]);
        for (var i = 0; i < panels; i++)
            s.Use(i % 2 == 0 ? "#FF6B5A" : "#FFF8EA").Cloth((across, down) => PanelPoint(i, across, down), halfThickness: 0.03f, columns: 4, rows: 6);
        return s.Use(Gold).Ball(top.Up(0.05f), radius: 0.08f);

        Vector3 PanelPoint(int panel, float across, float down)
        {
            var outwards = Compass.Direction((panel + (across + 1) / 2) * panelAngle);
            var scallop = down > 0.9f ? 0.05f * (1 - across * across) : 0; // the edge hangs down in the middle of each panel
            return (top + outwards * (1.15f * down)).Down(0.55f * down * down + scallop);
        }
    }

    /// <summary>A keep with a red flag and two lower towers in front, on a heap of sand.</summary>
    public static Sculpt Sandcastle(float detail)
    {
        var s = new Sculpt(detail);
        s.Use(Paint.Fade(top: "#FFE2A0", bottom: "#E0A868"))
            .Lathe([(radius: 0.1f, height: 0.2f), (0.7f, 0.18f), (1.1f, 0.0f), (0.1f, 0)], sides: 18)
            .Box(Up(0.1f), width: 0.85f, height: 0.55f, depth: 0.7f);
        Tower(Right(0.48f).Up(0.1f).Ahead(0.35f), height: 0.72f);
        Tower(Left(0.48f).Up(0.1f).Ahead(0.35f), height: 0.72f);
        Tower(Up(0.1f).Back(0.1f), height: 1.1f);

        Vector2[] door = [new(-0.12f, 0), new(0.12f, 0), new(0.12f, 0.2f), new(0, 0.32f), new(-0.12f, 0.2f)];
        s.Use("#8A5A48", outline: 0).Add(Solid.Prism(door, halfDepth: 0.04f, bevel: 0.02f), Up(0.14f).Ahead(0.36f), size: Vector3.One);
        return s.Flag(Up(1.3f).Back(0.1f), height: 0.55f, "#FF5D5D", size: 0.36f);

        void Tower(Vector3 position, float height) => s.Lathe(
            [(radius: 0.05f, height: 0), (0.26f, 0), (0.20f, height), (0.27f, height + 0.04f), (0.25f, height + 0.16f), (0, height + 0.12f)],
            position, sides: 12, steps: 1);
    }

    /// <summary>Six slices: red, blue and yellow, with white between them.</summary>
    public static Sculpt BeachBall(float detail)
    {
        const float radius = 0.42f;
        string[] colours = ["#FF5D5D", "#FFF8EA", "#3E9CF0", "#FFF8EA", "#FFC23E", "#FFF8EA"];
        var s = new Sculpt(detail);
        for (var i = 0; i < colours.Length; i++)
            s.Use(colours[i]).Cloth((across, up) =>
            {
                float yaw = (i + (across + 1) / 2) * 60, pitch = (up - 0.5f) * 178; // almost from pole to pole
                return Up(radius) + Compass.Direction(yaw, pitch) * radius;
            }, halfThickness: 0.012f, columns: 5, rows: 10);
        return s;
    }
}
