/*
 * Checks the navigation map directly and through units that walk on it. The constructor lays a 48
 * by 48 floor and builds the map. Boxes added later count after another call to
 * NavigationMap.Build, so tests place their walls first, build, and then send walkers off. A
 * walker sets the destination of its agent and in each fixed step steers its body towards the
 * agent's next position. Assertions look at where units end up, how far they strayed or where a
 * path stops.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class NavigationTests
{
    private readonly List<Vector3> path = [];

    public NavigationTests()
    {
        Host.Reset();
        // The top of the floor is at y = 0 and its edges are at -24 and 24, numbers on which the
        // expected points below depend.
        AddBox(Layers.Ground, new Vector3(0, -1, 0), new Vector3(48, 2, 48)).Walkable = true;
        NavigationMap.Build();
    }

    [Fact]
    public void The_nearest_walkable_point_is_outside_walls_and_null_when_too_far_away()
    {
        AddBox(Layers.Obstacle, new Vector3(4, 1, 4), new Vector3(4, 2, 4));
        NavigationMap.Build();

        Assert.Equal(new Vector3(1, 0, 1), NavigationMap.Nearest(new Vector3(1, 0.5f, 1), 1));
        // The obstacle covers x from 2 to 6, so the point lies inside it. The answer is about 0.5
        // in front of the wall, not on its face.
        Assert.Equal(new Vector3(1.5f, 0, 4), NavigationMap.Nearest(new Vector3(2.5f, 0, 4), 1000)!.Value, Near(0.3f));
        // The point is 0.8 beyond the edge and within the allowed distance of 1. The next one is
        // 1.2 beyond it and finds nothing.
        Assert.Equal(new Vector3(24, 0, 0), NavigationMap.Nearest(new Vector3(24.8f, 0, 0), 1)!.Value, Near(0.01f));
        Assert.Null(NavigationMap.Nearest(new Vector3(25.2f, 0, 0), 1));
        Assert.Null(NavigationMap.Nearest(new Vector3(2024, 0, 0), 1000));
    }

    [Theory]
    [InlineData(0.5f, false)]
    [InlineData(1.5f, false)]
    [InlineData(0.5f, true)]
    public void A_unit_walks_a_straight_path_at_full_speed(float radius, bool isShown)
    {
        var walker = AddWalker(new Vector3(-10, 0, 0), radius, 5);
        // The goal is 25.2 units away, but 300 steps of 1/75 s last 4 s, which is 20 units at
        // speed 5. The unit is still walking at the end, so any loss of speed shows in the
        // distance.
        walker.WalkTo(new Vector3(15, 0, 3));
        Host.Headless = !isShown;
        try
        {
            for (var i = 0; i < 300; i++)
            {
                // Rotates the walker in every frame, as a hero is turned to his target.
                if (isShown) walker.Transform.EulerAngles = new Vector3(0, i * 7 % 360, 0);
                Host.Step(1 / 75f);
            }
        }
        finally
        {
            // The setting is static, so it is put back even if a step throws.
            Host.Headless = true;
        }
        Assert.InRange(Vector3.Distance(new Vector3(-10, 0, 0), walker.Transform.Position), 19.7f, 20.2f);
    }

    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(1.5f, 7)]
    public void A_large_unit_goes_around_a_gap_that_is_too_narrow_for_it(float radius, float minOffset)
    {
        // The boxes leave a gap from x = -1 to 1. A unit of radius 0.5 fits through, while one of
        // radius 1.5 has to pass the outer end at 6 and so strays about 7.5 to the side.
        AddBox(Layers.Obstacle, new Vector3(-3.5f, 1, 0), new Vector3(5, 2, 1));
        AddBox(Layers.Obstacle, new Vector3(3.5f, 1, 0), new Vector3(5, 2, 1));
        NavigationMap.Build();
        var walker = AddWalker(new Vector3(0, 0, -5), radius, 5);
        var offset = 0f;
        walker.WalkTo(new Vector3(0, 0, 5));
        for (var i = 0; i < 150; i++)
        {
            Host.Step(0.04f);
            offset = MathF.Max(offset, MathF.Abs(walker.Transform.Position.X));
        }
        Assert.InRange(walker.Transform.Position.Z, 4, 5.1f);
        Assert.InRange(offset, minOffset, minOffset + 2);
    }

    [Fact]
    public void A_crowd_finds_its_way_round_a_wall_with_two_corners()
    {
        // The three walls form a pocket that is open towards negative z. The crowd starts inside
        // it and the goal lies behind its back wall, so the units must first walk away from the
        // goal.
        AddBox(Layers.Wall, new Vector3(0, 1, 0), new Vector3(12, 2, 1));
        AddBox(Layers.Wall, new Vector3(6, 1, -3), new Vector3(1, 2, 7));
        AddBox(Layers.Wall, new Vector3(-6, 1, -3), new Vector3(1, 2, 7));
        NavigationMap.Build();
        var goal = new Vector3(0, 0, 6);
        var crowd = new Walker[40];
        // Five rows of eight: x runs from -4 to 3 and z from -5 to -1.
        for (var i = 0; i < crowd.Length; i++) crowd[i] = AddWalker(new Vector3(i % 8 - 4, 0, -5 + i / 8), 0.4f, 5);

        for (var i = 0; i < 300; i++)
        {
            // Gives the order again every 25 steps, which is once a second, so a repeated order
            // must not hold the units up.
            if (i % 25 == 0) Array.ForEach(crowd, walker => walker.WalkTo(goal));
            Host.Step(0.04f);
        }

        // Forty units cannot stand on one point, hence the wide tolerance of 5.
        Assert.All(crowd, walker => Assert.InRange(Vector3.Distance(walker.Transform.Position, goal), 0, 5));
    }

    [Fact]
    public void Units_do_not_stop_half_way_round_a_corner()
    {
        const int perSide = 4, spacing = 11, rounds = 10;
        // A fixed seed keeps the random points the same in every run, so a failure can be
        // repeated.
        var random = new Rand(1);
        // A grid of four by four ruins, 11 apart and centred on the map: -16.5, -5.5, 5.5 and 16.5
        // on both axes.
        var ruins = Enumerable.Range(0, perSide * perSide).Select(i => new Vector3(i % perSide * spacing - 16.5f, 0, i / perSide * spacing - 16.5f)).ToArray();
        foreach (var ruin in ruins)
            AddBox(Layers.Obstacle, ruin + Vector3.UnitY, new Vector3(3.7f, 2, 0.9f)).Transform.EulerAngles = new Vector3(0, -45, 0);
        NavigationMap.Build();
        for (var round = 0; round < rounds; round++)
        {
            // Each walker goes to a point behind his own ruin.
            var walkers = Array.ConvertAll(ruins, ruin => (Walker: AddWalker(RandomPoint(ruin, 3, 2), 0.5f, 5), Goal: NavigationMap.Nearest(RandomPoint(ruin, 2, -1), 5)!.Value));
            foreach (var (walker, goal) in walkers) walker.WalkTo(goal);
            for (var i = 0; i < 150; i++) Host.Step(0.04f);
            Assert.All(walkers, unit => Assert.InRange(Vector3.Distance(unit.Walker.Transform.Position, unit.Goal), 0, 0.5f));
            // Clears the field, or the walkers of earlier rounds would stand in the way of the
            // next ones.
            foreach (var (walker, _) in walkers) walker.Object.Destroy();
        }

        // Walkers start 2 to 3 in front of the ruin, and goals lie up to 1 behind its centre. Such
        // a goal may fall inside the ruin, which is why it goes through Nearest.
        Vector3 RandomPoint(Vector3 ruin, float halfWidth, float distance) => ruin + new Vector3(random.Range(-halfWidth, halfWidth), 0, distance + random.Range(0f, 1f));
    }

    [Fact]
    public void A_scene_file_brings_its_ground_its_gravity_and_its_navigation_map()
    {
        var (scene, faults) = TemplateReader.Read("arena.xml", """
            <Scene gravity="0,-9.81,0">
              <Object name="Floor" layer="ground" at="0,-1,0"><Collider size="20,2,20" walkable="true"/></Object>
              <Object name="Pillar" layer="obstacle" at="5,1,0"><Collider shape="capsule" size="2,4,2"/></Object>
              <Object name="Monster" layer="monster" at="0,3,0"><Collider shape="capsule" size="1,2,1" centre="0,1,0"/><Body upright="true"/></Object>
            </Scene>
            """);
        Assert.Empty(faults);

        // Build is not called here, so loading the scene must replace the map made by the
        // constructor. The last assertion shows it: x = 20 was on the old floor but is far from
        // the new one, which ends at 10.
        Scenes.Load(scene);
        for (var i = 0; i < 25; i++) Host.Step(0.04f);

        Assert.Equal(-9.81f, Physics.Gravity.Y);
        // A fall of 3 units takes about 0.8 s, so the monster has landed after 1 s. Its capsule is
        // 2 high and centred at 1, which puts the position at its feet.
        Assert.Equal(0, Scenes.First<Body>()!.Transform.Position.Y, 3);
        Assert.True(NavigationMap.CanWalkStraight(default, new Vector3(3, 0, 0)));
        Assert.False(NavigationMap.CanWalkStraight(default, new Vector3(8, 0, 0)));
        Assert.Null(NavigationMap.Nearest(new Vector3(20, 0, 0), 1));
    }

    /// <summary>A monster that is thrown out of the arena must not end the whole game.</summary>
    [Theory]
    [InlineData(1e11f)]
    [InlineData(-1e11f)]
    public void Nobody_finds_a_way_from_or_to_a_place_far_outside_the_map(float distance)
    {
        NavigationMap.Build();
        // 1e11 is far beyond the range of an int, so a cell index cannot hold it. The queries must
        // answer with false or null instead of throwing.
        var outside = new Vector3(distance, 0, distance);
        Assert.False(NavigationMap.CanWalkStraight(outside, default));
        Assert.False(NavigationMap.CanWalkStraight(default, outside));
        Assert.Null(NavigationMap.Nearest(outside, 1));
        Assert.False(NavigationMap.Path(outside, default, path));
    }

    [Fact]
    public void A_path_to_an_unreachable_goal_ends_as_near_as_possible()
    {
        // Four walls close off a room whose inner faces are 3.5 from the middle.
        foreach (var side in new[] { -4, 4 })
        {
            AddBox(Layers.Wall, new Vector3(side, 1, 0), new Vector3(1, 2, 9));
            AddBox(Layers.Wall, new Vector3(0, 1, side), new Vector3(9, 2, 1));
        }
        NavigationMap.Build();
        // The result is true although the goal cannot be reached: the path ends near the wall
        // facing it. It is false below, where the start lies off the map.
        Assert.True(NavigationMap.Path(default, new Vector3(10, 0, 0), path));
        Assert.Equal(new Vector3(2.75f, 0, 0), path[^1], Near(0.6f));
        Assert.False(NavigationMap.Path(new Vector3(0, 0, 40), default, path));
    }

    private static Collider AddBox(int layer, Vector3 position, Vector3 size)
    {
        var box = new SceneObject("Box") { Layer = layer };
        box.Transform.Position = position;
        return (Collider)box.Add(new Collider { Size = size });
    }

    private static Walker AddWalker(Vector3 position, float radius, float speed)
    {
        var unit = new SceneObject("Walker") { Layer = Layers.Monster, Smooth = true };
        unit.Transform.Position = position;
        // The centre is raised by 1, half the height, so the unit's position is at its feet on the
        // ground.
        unit.Add(new Collider { Shape = ColliderShape.Capsule, Size = new Vector3(2 * radius, 2, 2 * radius), Centre = Vector3.UnitY });
        unit.Add(new Body { Upright = true });
        unit.Add(new NavigationAgent { Radius = radius });
        return (Walker)unit.Add(new Walker { Speed = speed });
    }

    private static IEqualityComparer<Vector3> Near(float tolerance) => EqualityComparer<Vector3>.Create((a, b) => Vector3.Distance(a, b) < tolerance);

    /// <summary>Walks as units do: towards the agent's next position, at full speed if that is at least one unit away.</summary>
    private sealed class Walker : Component
    {
        public float Speed;

        public void WalkTo(Vector3 goal) => Get<NavigationAgent>()!.Destination = goal;

        protected override void WhenFixed(float step)
        {
            var agent = Get<NavigationAgent>()!;
            // Height is left out, since a difference in y would otherwise count as distance and
            // turn into vertical speed.
            var offset = (agent.NextPosition - Transform.Position) with { Y = 0 };
            // Pulls the agent back when it gets further ahead than its radius. At an offset of 2
            // it is placed 1.8 ahead, so it waits for the body instead of running away from it.
            if (offset.Length() > agent.Radius) agent.NextPosition = Transform.Position + 0.9f * offset;
            // Within one unit the speed shrinks with the distance: 0.4 away at speed 5 gives 2.
            // That also avoids normalizing a zero vector, which would give NaN.
            Get<Body>()!.Velocity = (offset.Length() > 1 ? Vector3.Normalize(offset) : offset) * Speed;
        }
    }
}
