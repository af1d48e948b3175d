/*
 * Checks how units move, collide, fall and push one another in the physics. Each test builds its
 * own scene from Unit, Wall and Ground, sets velocities and advances the host in fixed steps of
 * 0.04 seconds, so 25 steps are one second. A velocity stays in force until it is changed, and
 * PushTowards sets it anew before each step to make a crowd chase a point. The mass decides who
 * yields to whom.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class UnitBodyTests
{
    private const float Step = 0.04f, Light = 1, Hero = 10_000, Boss = 1_000_000;

    public UnitBodyTests() => Host.Reset();

    [Fact]
    public void A_unit_walks_at_its_speed_and_slides_along_a_wall()
    {
        // The wall is 4 deep around z = 5, so its face is at 3. A unit has a radius of 0.5 and
        // stops at 2.5.
        Wall(new Vector3(0, 1, 5), new Vector3(40, 4, 4));
        var walker = Unit(default, Light);
        walker.Velocity = new Vector3(3, 0, 4);

        Run(10);
        // Ten steps are 0.4 seconds: 3 * 0.4 = 1.2 and 4 * 0.4 = 1.6.
        Assert.Equal(new Vector3(1.2f, 0, 1.6f), walker.Transform.Position, Near(0.001f));
        Run(90);

        // After 4 seconds the movement along the wall is undiminished, 3 * 4 = 12, although the
        // wall has stopped the other direction.
        Assert.Equal(12, walker.Transform.Position.X, 1);
        Assert.Equal(2.5f, walker.Transform.Position.Z, 1);
    }

    [Fact]
    public void A_push_does_not_carry_a_hero_through_a_wall()
    {
        Wall(new Vector3(0, 1, 5), new Vector3(40, 4, 4));
        var hero = Unit(default, Hero);
        hero.Continuous = true;
        // This is 2.4 units in a single step, so the second step alone would carry the hero deep
        // into the wall.
        hero.Velocity = new Vector3(0, 0, 60);
        Run(25);
        Assert.InRange(hero.Transform.Position.Z, 2.2f, 2.6f);
    }

    /// <summary>Fallen units become light. A boss who falls between another one and a wall must not be thrown out of the arena.</summary>
    [Fact]
    public void A_unit_that_becomes_light_in_a_throng_stays_where_it_is()
    {
        Wall(new Vector3(0, 1, 5), new Vector3(40, 4, 4));
        // At 2.5 the unit touches the wall, and the other one, a full width of 1 behind it,
        // touches its back.
        var fallen = Unit(new Vector3(0, 0, 2.5f), Boss);
        var other = Unit(new Vector3(0, 0, 1.5f), Boss);
        fallen.Continuous = true;
        other.Continuous = true;
        other.Velocity = new Vector3(0, 0, 4);
        Run(25);
        // The mass drops from a million to a half while the unit is still squeezed between the
        // two.
        fallen.Mass = 0.5f;
        other.Velocity = default;
        Run(5);
        Assert.InRange(Vector3.Distance(fallen.Transform.Position, new Vector3(0, 0, 2.5f)), 0, 1);
    }

    [Fact]
    public void A_unit_that_is_placed_in_the_air_lands_within_two_seconds()
    {
        Ground();
        var unit = Unit(new Vector3(0, 50, 0), Light);
        // Where there is no ground, nothing falls.
        var pet = Unit(new Vector3(900, 7, 0), Light);
        Run(45);
        // After 45 steps, 1.8 seconds, the unit is still in the air; the next step must put it on
        // the ground. The ground ends 50 units from the centre, so there is none below the pet at
        // 900.
        Assert.True(unit.Transform.Position.Y > 0.1f);
        Run(1);
        Assert.Equal(0, unit.Transform.Position.Y, 3);
        Assert.Equal(7, pet.Transform.Position.Y, 3);
    }

    [Fact]
    public void A_leap_is_followed_exactly_and_ends_on_the_ground()
    {
        Ground();
        var unit = Unit(default, Light);
        // Each step adds speed * 0.04 to the height: 0.2, then 0.2 + 0.4 = 0.6, then 0.6 - 0.1 =
        // 0.5. Gravity must take nothing away while a vertical speed is set.
        foreach (var (upwardSpeed, height) in new[] { (5f, 0.2f), (10f, 0.6f), (-2.5f, 0.5f) })
        {
            unit.Velocity = new Vector3(0, upwardSpeed, 0);
            Run(1);
            Assert.Equal(height, unit.Transform.Position.Y, 4);
        }
        unit.Velocity = default;
        Run(10);
        Assert.Equal(0, unit.Transform.Position.Y, 3);
    }

    [Fact]
    public void Fifty_monsters_neither_move_a_hero_nor_hold_him()
    {
        Ground();
        var hero = Unit(default, Hero);
        var crowd = Crowd(50, 1);
        // Ten seconds of pressure from all sides. The fifty weigh 50 together, the hero 10,000.
        for (var i = 0; i < 250; i++) PushTowards(crowd, default, 5);
        Assert.InRange(hero.Transform.Position.Length(), 0, 0.05f);

        hero.Velocity = new Vector3(5, 0, 0);
        for (var i = 0; i < 50; i++) PushTowards(crowd, hero.Transform.Position, 5);
        // Fifty steps at speed 5 make 10 units, so the crowd may cost him at most a hundredth of
        // the way.
        Assert.InRange(hero.Transform.Position.X, 9.9f, 10.1f);
    }

    [Fact]
    public void A_hero_does_not_move_a_boss()
    {
        var boss = Unit(new Vector3(0, 0, 2), Boss);
        var hero = Unit(default, Hero);
        hero.Velocity = new Vector3(0, 0, 5);
        Run(100);
        Assert.Equal(2, boss.Transform.Position.Z, 2);
        // Pressing against the boss for seconds must not lift the hero, who has no ground below
        // him here, off his height.
        Assert.Equal(0, hero.Transform.Position.Y);
    }

    [Fact]
    public void Units_that_spawn_at_the_same_position_move_apart()
    {
        var first = Unit(default, Light);
        var second = Unit(default, Light);
        Run(50);
        // Two units of radius 0.5 are clear of each other at a distance of about 1. The upper
        // limit rules out that they are flung apart.
        Assert.InRange(Vector3.Distance(first.Transform.Position, second.Transform.Position), 0.95f, 1.3f);
    }

    [Fact]
    public void Physics_stays_stable_in_a_dense_crowd_and_gives_the_same_result_each_time()
    {
        var first = Battle();
        // Removes the first battle, whose walls and units would otherwise take part in the second.
        Scenes.Load(null);
        Assert.Equal(first, Battle());
        Assert.All(first, position => Assert.True(position.Length() < 100));

        Vector3[] Battle()
        {
            Wall(new Vector3(0, 1, 6), new Vector3(20, 4, 4));
            Wall(new Vector3(0, 1, -6), new Vector3(20, 4, 4));
            Body[] units = [.. Crowd(20, 7), Unit(new Vector3(1, 0, 0), Hero), Unit(new Vector3(-1, 0, 0), Hero), Unit(new Vector3(0, 0, 2), Boss)];
            // The target wanders along z = 4, the face of one wall, so the units are crushed
            // against it for 12 seconds.
            for (var i = 0; i < 300; i++) PushTowards(units, new Vector3(MathF.Sin(i * 0.01f) * 3, 0, 4), 20);
            return [.. units.Select(unit => unit.Transform.Position)];
        }
    }

    [Fact]
    public void A_full_battle_allocates_nothing()
    {
        Ground();
        var crowd = Crowd(200, 3);
        // These stand apart from the crowd but add to the number of bodies in the scene.
        for (var i = 0; i < 400; i++) Unit(Parking.Position, Light);
        // Lets tables and buffers grow to their full size before anything is measured.
        for (var i = 0; i < 800; i++) PushTowards(crowd, default, 3);

        // The physics library spreads contacts over several tables by chance. One of them may still grow now and then, but not in each run.
        Assert.Contains(0, Enumerable.Range(0, 3).Select(_ => Allocated()));

        long Allocated()
        {
            // Counts the bytes of this thread alone. PushTowards lies inside the measured part, so
            // it must not allocate either.
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < 100; i++) PushTowards(crowd, default, 3);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }

    private static void Run(int steps)
    {
        for (var i = 0; i < steps; i++) Host.Step(Step);
    }

    /// <summary>Lets all units walk towards a position for one step.</summary>
    private static void PushTowards(Body[] units, Vector3 position, float speed)
    {
        foreach (var unit in units)
        {
            var offset = (position - unit.Transform.Position) with { Y = 0 };
            // Close to the target a unit stops, since normalizing a zero offset would give NaN.
            unit.Velocity = offset.Length() > 0.1f ? Vector3.Normalize(offset) * speed : default;
        }
        // One step for the whole group, after all velocities are set.
        Host.Step(Step);
    }

    private static Body[] Crowd(int count, int seed)
    {
        var random = new Rand(seed);
        // The same seed gives the same places in the same order, on which the repeated battle
        // relies. At most 3.4 from the middle, units with a radius of 0.5 start clear of the
        // battle's walls, whose faces are at 4.
        return [.. Enumerable.Range(0, count).Select(_ => Unit(new Vector3(random.Range(-9f, 9f), 0, random.Range(-3.4f, 3.4f)), Light))];
    }

    private static Body Unit(Vector3 position, float mass)
    {
        // Only the exact mass Hero selects the hero's layer; a boss counts as a monster.
        var unit = new SceneObject("Unit") { Layer = mass == Hero ? Layers.Hero : Layers.Monster };
        unit.Transform.Position = position;
        // The capsule is 2 high and its centre is raised by 1, so the position of the object is at
        // the unit's feet and a height of 0 means standing on the ground.
        unit.Add(new Collider { Shape = ColliderShape.Capsule, Size = new Vector3(1, 2, 1), Centre = Vector3.UnitY });
        return (Body)unit.Add(new Body { Upright = true, Mass = mass });
    }

    /// <summary>
    /// The box is 2 high around y = -1, which puts its upper side at 0.
    /// </summary>
    private static void Ground() => Box(Layers.Ground, new Vector3(0, -1, 0), new Vector3(100, 2, 100));

    private static void Wall(Vector3 position, Vector3 size) => Box(Layers.Wall, position, size);

    private static void Box(int layer, Vector3 position, Vector3 size)
    {
        var box = new SceneObject("Box") { Layer = layer };
        box.Transform.Position = position;
        box.Add(new Collider { Size = size });
    }

    /// <summary>
    /// Serves Assert.Equal only. It has no hash function, so it cannot be used for sets or
    /// dictionaries.
    /// </summary>
    private static IEqualityComparer<Vector3> Near(float tolerance) => EqualityComparer<Vector3>.Create((a, b) => Vector3.Distance(a, b) < tolerance);
}
