/*
 * Places the same heroes, monsters, effects and warnings in one arena after another, with a page
 * for each. Show is an iterator that loads the arena and waits for it, sets up a camera, puts
 * large figures at fixed places and lets PlaceCrowd fill the gaps between them. Figures and
 * warnings get flat marks on the ground through PlaceMark. The last step waits a moment, so that
 * animations and effects are under way in the picture.
 */
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of a crowded battle in every arena, seen by the camera of battles. They show whether everything fits together.</summary>
public static class ArenaGallery
{
    private static readonly int[] Crowd = [UnitIds.Sporeling, UnitIds.Imp, UnitIds.Flit];

    private static readonly string[] Arenas =
    [
        "arena_a", "arena_blossom", "arena_autumn", "arena_hollow", "arena_night",
        "arena_b", "arena_dawn", "arena_storm", "arena_crystal", "arena_aurora", "team", "team_snow", "peak",
    ];

    public static IEnumerable<Screenshot> Pages =>
        Arenas.Select(name => new Screenshot($"battle-{name}", () => Show($"scene/{name}")));

    private static IEnumerator<WaitFor?> Show(string scene)
    {
        yield return ContentStore.LoadScene(scene);
        var rig = ContentStore.Instantiate("rig/camera", parent: null)!;
        var view = rig.Transform.Find("Normal")!.Object.Get<VirtualCamera>()!;
        // The camera follows an empty object instead of a hero, so moving a figure does not move
        // the view.
        view.Follow = new SceneObject("Middle").Transform;
        view.Priority = 2;
        view.Follow.Position = new Vector3(0, 0, 1.2f);

        Fighter($"model/hero/{HeroIds.Ember}", x: 0.55f, z: -0.7f, yaw: 150, "Attack1", size: 1.1f);
        Fighter($"model/hero/{HeroIds.Frost}", x: -3, z: -4, yaw: 8, "Attack1", size: 1.1f);
        Fighter($"model/hero/{HeroIds.Volt}", x: 2.9f, z: -3.6f, yaw: -25, "Attack1", size: 1.1f);
        Fighter($"model/hero/{HeroIds.Gale}", x: -0.5f, z: -4.7f, yaw: 142, "Attack1", size: 1.1f);
        Fighter($"model/unit/{UnitIds.Brute}", x: -2.7f, z: 3.9f, yaw: 170, "Attack1", size: 1.15f);
        Fighter($"model/unit/{UnitIds.Drake}", x: 0, z: 6.2f, yaw: 180, "Locomotion", size: 1.05f);
        PlaceCrowd(36);

        Effect("fx/blast/fire", x: 0.55f, z: -0.7f);
        Effect("fx/breath/ice", x: -3, z: -3.4f, yaw: 8);
        Effect("fx/pool/poison", x: 3.1f, z: 3);
        Effect("fx/ring/steel", x: -2.7f, z: 3.9f);
        Effect("fx/slash/fire", x: 0.55f, z: -0.7f, yaw: 150);
        Warning(x: -2.9f, z: -6.5f);
        Warning(x: -0.4f, z: -5);
        yield return WaitFor.Seconds(0.35f);
    }

    /// <summary>Places small monsters at random, but never inside each other or a large figure.</summary>
    private static void PlaceCrowd(int count)
    {
        // The fixed seed gives the same crowd in each arena and on each run.
        var random = new Random(5);
        // The first six points repeat the places of the fighters in Show, so a figure moved there
        // must be moved here too. The extra point at (0, 5) widens the free space in front of the
        // drake at (0, 6.2), which looks that way.
        Vector2[] large = [new(0.55f, -0.7f), new(-3, -4), new(2.9f, -3.6f), new(-0.5f, -4.7f), new(-2.7f, 3.9f), new(0, 6.2f), new(0, 5)];
        var small = new List<Vector2>();
        // Gives up after 4000 tries, even with fewer monsters than asked for, because the free
        // space may run out.
        for (var tries = 0; count > 0 && tries < 4000; tries++)
        {
            // X lies between -4.2 and 4.2, and Z between -5 and 7.
            var position = new Vector2(random.NextSingle() * 8.4f - 4.2f, random.NextSingle() * 12 - 5);
            if (large.Any(other => Vector2.Distance(other, position) < 1.7f) || small.Exists(other => Vector2.Distance(other, position) < 0.95f)) continue;
            small.Add(position);
            // All of them run towards the first hero.
            var yaw = MathF.Atan2(0.5f - position.X, -0.7f - position.Y) * (180 / MathF.PI);
            // Yaw is measured from +Z towards +X, so a monster at (0.5, 5) gets 180 degrees and
            // looks along -Z. The kind follows from the count before it is lowered: 36, 35 and 34
            // give the indexes 0, 2 and 1.
            Fighter($"model/unit/{Crowd[count-- % Crowd.Length]}", position.X, position.Y, yaw, "Run", 0.88f + random.NextSingle() * 0.14f);
        }
    }

    private static void Fighter(string address, float x, float z, float yaw, string state, float size)
    {
        var fighter = ContentStore.Instantiate(address, parent: null)!;
        fighter.Transform.Position = new Vector3(x, 0, z);
        fighter.Transform.EulerAngles = new Vector3(0, yaw, 0);
        fighter.Transform.LocalScale = new Vector3(size);
        // Each figure begins elsewhere in its animation, so that no two look alike.
        var start = MathF.Abs(x * 0.37f + z * 0.21f) % 1;
        // The start depends on the place and not on chance: at (0.55, -0.7) it is 0.2035 - 0.147,
        // about 0.06.
        fighter.Get<Animator>()!.Play(NameHash.Of(state), layer: 0, start);
        // The bounds are those of the unscaled mesh, which is why the radius of the shadow is also
        // multiplied by the size.
        var width = fighter.Get<ModelRenderer>()!.Model.Mesh.Bounds.Max.X;
        PlaceMark(x, z, width * size * 0.8f, Mark.Shadow, "#141B3C8C", DrawOrder.Shadows);
    }

    private static void Effect(string address, float x, float z, float yaw = 0)
    {
        var effect = ContentStore.Instantiate(address, parent: null)!;
        effect.Transform.Position = new Vector3(x, 0, z);
        effect.Transform.EulerAngles = new Vector3(0, yaw, 0);
    }

    private static void Warning(float x, float z)
    {
        PlaceMark(x, z, radius: 1.25f, Mark.DiscOutline, "#FF1F4B", DrawOrder.Marks);
        PlaceMark(x, z, radius: 0.8f, Mark.Disc, "#FF1F4B50", DrawOrder.Marks);
    }

    private static void PlaceMark(float x, float z, float radius, Mark shape, string colour, int order)
    {
        var mark = SceneObject.CreateWith<DiscMark>(shape.ToString());
        // Slightly above height 0, where the figures stand, because surfaces in the same plane
        // flicker against each other.
        mark.Transform.Position = new Vector3(x, 0.02f, z);
        mark.Transform.EulerAngles = new Vector3(90, 0, 0);
        mark.Radius = radius;
        mark.Shape = shape;
        mark.Colour = Colours.Hex(colour);
        mark.SortingOrder = order;
    }
}
