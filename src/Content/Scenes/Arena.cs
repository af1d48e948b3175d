using System.Xml.Linq;

namespace Content;

/// <summary>Builds the scene of a battle: ground, walls, lights, obstacles. Game modes can add more objects to its <see cref="File"/>.</summary>
internal sealed class Arena
{
    private const float WallWidth = 4, WallHeight = 8;

    /// <summary>In which order the pictures and marks on the ground cover each other, from the lowest up.</summary>
    private const int WildsOrder = -310, FloorOrder = -305, GrowthOrder = -303, StripOrder = -302, EmblemOrder = -300, SunbeamOrder = -250, ShadeOrder = -200;

    /// <summary>Colour of the strips of light on the ground on a sunny evening.</summary>
    public const string DefaultBeamColour = "#FFE2A033";

    private static readonly XElement Flames = XElement.Parse("""
        <ParticleEmitter mark="glow" rate="7" life="0.9" vary="0.4" ring="0.14" speed="1.1" spread="14" size="0.16,0.1,0.02"
            colour="#FFC24AB0,#FF6A1E00" additive="true"/>
        """);

    private readonly Land land;
    private readonly string beamColour;
    private readonly SeededRandom random;
    private readonly List<(Vector2 Position, float Radius)> taken = [];

    private Arena(Land land, float coveredHalfSide, IEnumerable<string> scenery, int seed, string beamColour = DefaultBeamColour)
    {
        this.land = land;
        this.beamColour = beamColour;
        random = new SeededRandom(seed);
        File.Add("Sky", default, components: new XElement("Sky", new XAttribute("picture", land.SkyPicture), new XAttribute("covered", coveredHalfSide)));
        foreach (var model in scenery) File.Use(model, default);
    }

    public SceneFile File { get; } = new();

    /// <param name="land">Gives the floor, the ruins and the sky.</param>
    /// <param name="scenery">Addresses of the models around the arena.</param>
    /// <param name="seed">Seed of the random positions of obstacles.</param>
    public static Arena OnTerrace(Land land, IEnumerable<string> scenery, int seed) => AddTerrace(new Arena(land, Terrace.OuterHalfSide, scenery, seed));

    /// <summary>Builds a terrace in another season and at another time of day.</summary>
    public static Arena OnTerrace(LandVariant variant, IEnumerable<string> scenery, int seed)
    {
        var arena = AddTerrace(new Arena(variant.Ground, Terrace.OuterHalfSide, scenery, seed, variant.BeamColour));
        arena.File.Scenery.AddFirst(new XElement("Season",
            new XAttribute("leaves", SceneFile.Text(variant.Leaves.X, variant.Leaves.Y, variant.Leaves.Z)),
            new XAttribute("light", SceneFile.Text(variant.Light.X, variant.Light.Y, variant.Light.Z))));
        return arena;
    }

    private static Arena AddTerrace(Arena arena)
    {
        const float side = Terrace.HalfSide * 2;
        arena.Ground("floor", default, side, side, tileWidth: FloorPainter.Side, tileDepth: FloorPainter.Side, FloorOrder);
        arena.File.Solid("Ground", "ground", new Vector3(0, -1, 0), new Vector3(side, 2, side), walkable: true);
        for (var i = 0; i < 4; i++) arena.AddSide(i);
        arena.Sunbeams(count: 28, reach: 21);
        return arena;
    }

    public static Arena InRotunda(Land land, IEnumerable<string> scenery)
    {
        var arena = new Arena(land, coveredHalfSide: 0, scenery, seed: 0);
        const float side = Rotunda.Radius * 2 + 1, outerSide = Rotunda.OuterRadius * 2;
        arena.Ground("round", default, outerSide, outerSide, tileWidth: outerSide, tileDepth: outerSide, FloorOrder);
        arena.File.Solid("Ground", "ground", new Vector3(0, -1, 0), new Vector3(side, 2, side), walkable: true);
        for (var yaw = 0f; yaw < 360; yaw += Rotunda.FireStep)
        {
            arena.Fire(Compass.Direction(yaw) * Rotunda.Radius);
            foreach (var wallYaw in new[] { yaw, yaw + Rotunda.FireStep / 2 })
                arena.WallCollider(Compass.Direction(wallYaw) * (Rotunda.Radius - 0.2f + WallWidth / 2), width: 6, wallYaw);
        }
        arena.Sunbeams(count: 8, reach: 7);
        return arena;
    }

    /// <summary>Keeps a circle free of obstacles.</summary>
    public Arena KeepFree(float x, float z, float radius)
    {
        taken.Add((new Vector2(x, z), radius));
        return this;
    }

    /// <summary>Adds positions that the game finds by their tag, and keeps them free of obstacles.</summary>
    public Arena Tagged(string tag, params ReadOnlySpan<(float X, float Z, float Yaw)> positions)
    {
        foreach (var (x, z, _) in positions) KeepFree(x, z, radius: 2);
        File.Tagged(tag, positions);
        return this;
    }

    public Arena Emblem()
    {
        Ground("emblem", default, width: 6, depth: 6, tileWidth: 6, tileDepth: 6, EmblemOrder);
        return this;
    }

    /// <summary>Adds a ring of ruins around the middle, the remains of an old hall. A ruin is left out where a landmark stands already.</summary>
    public Arena Hall()
    {
        for (var i = 0; i < 6; i++)
        {
            var yaw = i * 60 + 30;
            var position = Compass.Direction(yaw) * 7.4f;
            if (IsTaken(position, width: 1)) continue;
            KeepFree(position.X, position.Z, radius: 5);
            Ruin(ObstacleRecipe.Kinds[i % 2], position, yaw);
        }
        return this;
    }

    /// <summary>Adds landmarks in two rings around the middle, so that a few are near wherever the hero is.</summary>
    public Arena Landmarks(IReadOnlyList<Landmark> kinds)
    {
        const int innerCount = 4, outerCount = 9;
        const float innerDistance = 6.4f, outerDistance = 15.5f, innerYaw = 28, outerYaw = 31;
        for (var i = 0; i < innerCount + outerCount && kinds.Count > 0; i++)
        {
            var (yaw, distance) = i < innerCount
                ? (innerYaw + i * 360f / innerCount, innerDistance)
                : (outerYaw + (i - innerCount) * 360f / outerCount, outerDistance);
            var kind = kinds[i % kinds.Count];
            while (IsTaken(Compass.Direction(yaw) * distance, kind.Width)) distance += 0.5f; // further out
            PlaceLandmark(kind, Compass.Direction(yaw) * distance, random.Range(-30, 30));
        }
        return this;
    }

    public Arena PlaceLandmark(Landmark kind, Vector3 position, float yaw)
    {
        KeepFree(position.X, position.Z, radius: 2.5f + kind.Width / 2);
        Overgrow(position, new Vector2(kind.Width), yaw);
        File.Use(kind.Model, position, yaw);
        RoundCollider("Landmark", position, kind.Width);
        if (kind.Light > 0) File.Add("Light", position with { Y = 1.6f }, components: new XElement("Lamp", new XAttribute("radius", kind.Light)));
        return this;
    }

    /// <summary>Adds this number of ruins at random positions. They block movement and shots.</summary>
    public Arena Obstacles(int count)
    {
        const float reach = Terrace.HalfSide - 4.5f;
        for (var tries = 0; count > 0 && tries < 5000; tries++)
        {
            var position = new Vector2(random.Range(-reach, reach), random.Range(-reach, reach));
            var obstacle = ObstacleRecipe.Kinds[count % ObstacleRecipe.Kinds.Length];
            if (IsTaken(new Vector3(position.X, 0, position.Y), obstacle.Width)) continue;
            KeepFree(position.X, position.Y, radius: 5.2f - tries * 0.001f); // the more tries were needed, the closer together ruins may stand
            count--;
            Ruin(obstacle, new Vector3(position.X, 0, position.Y), MathF.Floor(random.Range(0, 8)) * 45);
        }
        return this;
    }

    private bool IsTaken(Vector3 position, float width) =>
        taken.Exists(other => Vector2.Distance(other.Position, new Vector2(position.X, position.Z)) < other.Radius + width / 2);

    private void Ruin(ObstacleRecipe obstacle, Vector3 position, float yaw)
    {
        Overgrow(position, new Vector2(obstacle.Width, obstacle.Depth) * 0.8f, yaw);
        File.Use(land.Model(obstacle.Name), position, yaw);
        if (obstacle.IsRound) RoundCollider("Obstacle", position, obstacle.Width);
        else File.Solid("Obstacle", "obstacle", position with { Y = 1 }, new Vector3(obstacle.Width, 2, obstacle.Depth), yaw);
        if (obstacle.Burns) Fire(position, light: 3);
    }

    /// <summary>Adds a capsule, around which units slide. Its lower half is below the ground, because its ends are hemispheres.</summary>
    private void RoundCollider(string name, Vector3 position, float width) =>
        File.Solid(name, "obstacle", position, new Vector3(width, 4, width), shape: "capsule");

    /// <summary>Adds the grass or snow around an object on the ground, and its shadow.</summary>
    private void Overgrow(Vector3 position, Vector2 shade, float yaw)
    {
        const float width = FloorPainter.GrowthWidth, depth = FloorPainter.GrowthDepth;
        Ground("growth", position, width, depth, tileWidth: width, tileDepth: depth, GrowthOrder, yaw);
        File.Mark("Shade", new Vector2(position.X, position.Z), shade, yaw, new("shape", "shadow"), new("colour", "#1A23428C"), new("sorting-order", ShadeOrder));
    }

    /// <summary>Adds what is along one side of a terrace: plants, the ground outside, an invisible wall, and the light of the fires.</summary>
    private void AddSide(int side)
    {
        var yaw = Terrace.PositionAlong(side, offset: 0, distance: 0).Yaw;

        const float stripWidth = EdgePainter.StripWidth - 0.06f; // a little narrower than its picture, which would otherwise start to repeat at the edge
        Ground("strip", PositionAt(Terrace.HalfSide - stripWidth / 2), Terrace.HalfSide * 2, stripWidth,
            tileWidth: FloorPainter.Side, tileDepth: EdgePainter.StripWidth, StripOrder, yaw);

        // This ground lies only beside the floor. Below the floor it would be hidden, but take as long to draw.
        const float wildsWidth = Terrace.OuterHalfSide - Terrace.HalfSide;
        Ground("wilds", PositionAt(Terrace.HalfSide + wildsWidth / 2), Terrace.OuterHalfSide * 2, wildsWidth,
            tileWidth: EdgePainter.WildsSide, tileDepth: EdgePainter.WildsSide, WildsOrder, yaw);

        WallCollider(PositionAt(Terrace.HalfSide - 0.6f + WallWidth / 2), Terrace.HalfSide * 2 + 2 * WallWidth, yaw);
        foreach (var offset in Terrace.Fires) Fire(PositionAt(Terrace.HalfSide - 0.45f, offset));

        Vector3 PositionAt(float distance, float offset = 0)
        {
            var (x, z, _) = Terrace.PositionAlong(side, offset, distance);
            return new(x, 0, z);
        }
    }

    private void WallCollider(Vector3 position, float width, float yaw) =>
        File.Solid("Wall", "wall", position with { Y = WallHeight / 2 - 1 }, new Vector3(width, WallHeight, WallWidth), yaw);

    /// <param name="position">Position of the bowl.</param>
    /// <param name="light">Radius of its light on the ground.</param>
    private void Fire(Vector3 position, float light = 2.3f) =>
        File.Add("Fire", position with { Y = 1.15f }, components: [new XElement("Lamp", new XAttribute("radius", light)), new XElement(Flames)]);

    /// <summary>Adds long soft strips of light on the ground, all in the same direction.</summary>
    private void Sunbeams(int count, float reach)
    {
        for (var i = 0; i < count; i++)
        {
            var position = new Vector2(random.Range(-reach, reach), random.Range(-reach, reach));
            File.Mark("Sunbeam", position, new Vector2(random.Range(0.9f, 1.6f), random.Range(5, 8)), yaw: 196,
                new("shape", "glow"), new("additive", "true"), new("colour", beamColour), new("sorting-order", SunbeamOrder));
        }
    }

    /// <summary>Adds a picture that lies on the ground. Pictures with a higher order cover those with a lower one.</summary>
    /// <param name="picture">Which of the land's pictures is shown.</param>
    /// <param name="width">Width of the ground that it covers. The picture repeats when a tile is smaller.</param>
    /// <param name="tileWidth">Width of the picture itself, in units.</param>
    private void Ground(string picture, Vector3 position, float width, float depth, float tileWidth, float tileDepth, int order, float yaw = 0) =>
        File.Add($"Ground_{picture}", position, yaw, components: new XElement("Ground",
            new XAttribute("picture", land.Picture(picture)), new XAttribute("size", SceneFile.Text(width, depth)),
            new XAttribute("tile", SceneFile.Text(tileWidth, tileDepth)), new XAttribute("sorting-order", order)));
}
