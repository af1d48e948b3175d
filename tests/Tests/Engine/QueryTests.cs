/*
 * Checks the physics queries and the unit grid against small scenes with known distances. Most of
 * the queries fill a caller's array and return how many entries are valid, so tests look at that
 * many and ignore the rest. Most scenes are queried without stepping the host, which means that
 * moves, switches and destruction must take effect at once. AddCollider gives a collider of
 * default size, one unit wide, on a chosen layer.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class QueryTests
{
    private readonly Hit[] hits = new Hit[8];
    private readonly Collider[] colliders = new Collider[8];

    public QueryTests() => Host.Reset();

    [Fact]
    public void A_ray_finds_colliders_in_order_but_not_the_one_in_which_it_starts()
    {
        // Added before the near one, so the expected order can come from the distance alone and
        // not from the order of creation.
        var far = AddCollider("Far", Layers.Wall, new Vector3(0, 0, 9));
        var near = AddCollider("Near", Layers.Wall, new Vector3(0, 0, 4));
        AddCollider("Around", Layers.Wall, default);
        AddCollider("Other layer", Layers.Obstacle, new Vector3(0, 0, 2));
        AddCollider("Trigger", Layers.Wall, new Vector3(0, 0, 3)).Trigger = true;

        // The direction has length 7, yet the distance must come out as 3.5 units: the near box is
        // centred at 4 and its face is half a unit closer. The mask takes the obstacle layer out,
        // which excludes the box at 2.
        var count = Physics.RaycastAll(default, Vector3.UnitZ * 7, 20, LayerMasks.Walls & ~LayerMasks.ObstacleOnly, hits);

        Assert.Equal([near, far], hits[..count].Select(hit => hit.Collider));
        Assert.Equal(3.5f, hits[0].Distance, 3);
        Assert.True(Physics.Raycast(default, Vector3.UnitZ, 20, LayerMasks.Walls & ~LayerMasks.ObstacleOnly, out var nearest));
        Assert.Equal(hits[0], nearest);
        Assert.Equal(-Vector3.UnitZ, nearest.Normal);
        Assert.False(Physics.Raycast(default, Vector3.UnitZ, 1e-6f, LayerMasks.Everything, out _));
        // There is room for one hit. Further hits are dropped and the count stays within the span.
        Assert.Equal(1, Physics.RaycastAll(default, Vector3.UnitZ, 20, LayerMasks.Everything, hits.AsSpan(0, 1)));
    }

    [Fact]
    public void A_capsule_hits_what_it_already_overlaps_at_distance_0()
    {
        var ahead = AddCollider("Ahead", Layers.Monster, new Vector3(0, 1, 3));
        var touched = AddCollider("Touched", Layers.Monster, new Vector3(0, 1, 0.9f));

        // The capsule stands from y = 0 to 2 with radius 0.5. The face of the touched box at z =
        // 0.4 is already inside it, while the other face at 2.5 is reached after 2 units.
        var count = Physics.CapsuleCastAll(Vector3.UnitY * 1.5f, Vector3.UnitY * 0.5f, 0.5f, Vector3.UnitZ, 5, LayerMasks.UnitProbe, hits);

        Assert.Equal([touched, ahead], hits[..count].Select(hit => hit.Collider));
        // An overlap at the start has no surface that was struck, so the normal is the reverse of
        // the cast direction.
        Assert.Equal((0, -Vector3.UnitZ), (hits[0].Distance, hits[0].Normal));
        Assert.Equal(2, hits[1].Distance, 2);
    }

    [Fact]
    public void Queries_know_at_once_when_a_collider_was_moved_disabled_or_destroyed()
    {
        var collider = AddCollider("Drop", Layers.Drop, default);
        Assert.Equal(1, Overlap(default));

        collider.Transform.Position = new Vector3(5, 0, 0);
        Assert.Equal(0, Overlap(default));
        Assert.Equal(1, Overlap(new Vector3(5, 0, 0)));
        Assert.Same(collider, colliders[0]);

        // An object at the parking position is not found, even by a query at that very place.
        collider.Transform.Position = Parking.Position;
        Assert.Equal(0, Overlap(Parking.Position));
        collider.Transform.Position = default;
        // Scaled by 6, the box reaches 3 units from its centre, so a query at x = 3 touches it.
        collider.Transform.LocalScale = new Vector3(6);
        Assert.Equal(1, Overlap(new Vector3(3, 0, 0)));

        collider.Enabled = false;
        Assert.Equal(0, Overlap(default));
        collider.Enabled = true;
        Assert.Equal(1, Overlap(default));
        collider.Object.Destroy();
        Assert.Equal(0, Overlap(default));

        int Overlap(Vector3 position) => Physics.OverlapSphere(position, 0.5f, LayerMasks.Pickup, colliders);
    }

    [Fact]
    public void A_mesh_is_one_collider_however_many_triangles_are_hit()
    {
        var ground = new SceneObject("Ground") { Layer = Layers.Ground };
        // A square that rises from y = 0 on the left to 1 on the right. Its two triangles share
        // the diagonal through the middle, where the ray comes down, so both may be hit at height
        // 0.5.
        var vertices = new Vector3[] { new(-5, 0, -5), new(5, 1, -5), new(-5, 0, 5), new(5, 1, 5) };
        ground.Add(new Collider
        {
            Shape = ColliderShape.Mesh,
            Mesh = new Mesh
            {
                Vertices = Array.ConvertAll(vertices, vertex => new MeshVertex(vertex, Vector3.UnitY, 0, 0, 0)),
                Indices = [0, 2, 1, 1, 2, 3],
                PlainIndices = 6,
                BoneCount = 0,
                Bounds = (vertices[0], vertices[3]),
            },
        });

        Assert.Equal(1, Physics.RaycastAll(new Vector3(0, 5, 0), -Vector3.UnitY, 20, LayerMasks.GroundOnly, hits));
        Assert.Equal(0.5f, hits[0].Point.Y, 3);
        Assert.Equal(1, Physics.OverlapSphere(new Vector3(0, 0.5f, 0), 2, LayerMasks.GroundOnly, colliders));
    }

    [Fact]
    public void The_grid_finds_near_units_in_the_order_in_which_they_were_added()
    {
        var random = new Rand(5);
        var grid = new UnitGrid<SceneObject>();
        var units = new List<SceneObject>();
        var near = new List<SceneObject>();
        for (var i = 0; i < 100; i++)
        {
            units.Add(new SceneObject($"{i}"));
            grid.Add(units[i], units[i].Transform);
        }
        // Taking out a unit from the middle must not disturb the order of the others.
        grid.Remove(units[7]);
        units.RemoveAt(7);
        for (var round = 0; round < 20; round++)
        {
            // The units move without telling the grid, so Find has to work from their current
            // positions.
            foreach (var unit in units) unit.Transform.Position = new Vector3(random.Range(-30f, 30f), random.Range(0f, 9f), random.Range(-30f, 30f));
            var centre = new Vector3(random.Range(-20f, 20f), 0, random.Range(-20f, 20f));
            grid.Find(centre, 9, near);
            // A plain search serves as the reference. It ignores the height of a unit, and Equal
            // compares the order as well. The same list is used in each round, so Find must empty
            // it first.
            Assert.Equal(units.Where(unit => Vector3.Distance(unit.Transform.Position with { Y = 0 }, centre) <= 9), near);
        }
        // A radius far larger than the area must still work and return the remaining 99 units.
        grid.Find(default, 1e9f, near);
        Assert.Equal(units, near);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_collider_stays_when_its_body_is_removed(bool bodyFirst)
    {
        var sceneObject = new SceneObject("One") { Layer = Layers.Monster };
        if (bodyFirst) sceneObject.Add<Body>();
        sceneObject.Add<Collider>();
        if (!bodyFirst) sceneObject.Add<Body>();
        Host.Step(0.04f);
        // The fall proves that the body was active before it is removed, whichever component came
        // first.
        Assert.True(sceneObject.Transform.Position.Y < 0);

        sceneObject.Get<Body>()!.Destroy();
        sceneObject.Transform.Position = default;
        // If the body lived on in the physics world, gravity would pull the collider away from the
        // origin during these steps, and the small query sphere would miss it.
        for (var i = 0; i < 5; i++) Host.Step(0.04f);

        Assert.Equal(1, Physics.OverlapSphere(default, 0.1f, LayerMasks.UnitProbe, colliders));
        sceneObject.Destroy();
        Host.Step(0.04f);
        Assert.Equal(0, Physics.OverlapSphere(default, 0.1f, LayerMasks.UnitProbe, colliders));
    }

    private static Collider AddCollider(string name, int layer, Vector3 position)
    {
        var sceneObject = new SceneObject(name) { Layer = layer };
        sceneObject.Transform.Position = position;
        return sceneObject.Add<Collider>();
    }
}
