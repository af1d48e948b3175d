using Data;
using Engine;

namespace Desktop;

/// <summary>Overviews of all models: figures in rows, each at several moments of its animations.</summary>
public static class ModelGallery
{
    /// <summary>Height of the window divided by its width.</summary>
    private const float HeightRatio = 16 / 9f;

    /// <summary>Dusty blue, like the floor of the arena.</summary>
    private static readonly Vector4 Floor = Colours.Hex("#5F7F8A");

    private static readonly Moment[]
        Heroes = [new("Portrait"), new("Locomotion"), new("Run", 0.25f), new("Attack1", 0.52f), new("Attack3", 0.52f), new("Skill1", 0.62f),
            new("Rush", 0.45f), new("Hurt", 0.2f), new("Death", 0.7f)],
        Foes = [new("Locomotion"), new("Run", 0.25f), new("Attack1", 0.4f), new("Attack1", 0.62f), new("Hurt", 0.2f), new("Death", 0.4f)],
        Giants = [new("Locomotion"), new("Run", 0.25f), new("Attack1", 0.4f), new("Attack1", 0.62f), new("Attack2", 0.62f), new("Attack3", 0.62f)],
        Chests = [new("Idle"), new("Open", 0.3f), new("Opened")],
        Blossoms = [new("Idle"), new("Open", 0.08f), new("Opened"), new("Interact")],
        Still = [new(State: "")];

    public static IEnumerable<Screenshot> Pages =>
    [
        new("cast-battle", ShowBattle),
        .. Sheets("heroes", Heroes, columns: 9, width: 2.1f, height: 2.7f, Ids("model/hero/", first: 1000, last: 1990)),
        .. Sheets("skins", Heroes, columns: 9, width: 2.1f, height: 2.7f, Ids("model/skin/", first: 1000, last: 1991)),
        .. Sheets("foes", Foes, columns: 6, width: 1.7f, height: 1.9f, Ids("model/unit/", first: 2000, last: 2990)),
        .. Sheets("giants", Giants, columns: 6, width: 4.8f, height: 4.6f, Ids("model/unit/", first: 3000, last: 4990)),
        .. Sheets("friends", Foes, columns: 6, width: 2.1f, height: 2.7f, Ids("model/unit/", first: 5000, last: 7000)),
        .. Sheets("pets", Foes, columns: 6, width: 1.7f, height: 1.7f, [.. Ids("model/pet/", first: 10000, last: 10990), "model/fox", "model/cat"]),
        .. Sheets("chests", Chests, columns: 6, width: 1.7f, height: 1.9f, Ids("model/chest/", first: 1, last: 6, step: 1)),
        .. Sheets("town", Still, columns: 3, width: 5.4f, height: 5.6f, All("town",
            "hall inn smithy mill tannery workshop market temple lifetree tower arena gate camp vault site scaffold")),
        .. Sheets("nature", Still, columns: 5, width: 2.4f, height: 2.8f, All("nature",
            "oak blossom autumn pine snowpine palm bush flowers toadstool bluecap rock icerock crystal icecrystal")),
        .. Sheets("brook", Blossoms, columns: 4, width: 3.3f, height: 3, All("brook", "bud lily-1 lily-2 lily-3 boat star")),
        .. Sheets("things", Still, columns: 5, width: 1.7f, height: 2.2f, [.. All("thing", "lamp signpost stand hoard glove parasol sandcastle beachball"),
            .. All("drop", "coin gem star life magnet bomb flask"), .. All("artifact", "1 2 3")]),
    ];

    /// <summary>Returns the addresses for all multiples of the step, and for those plus 1, which are the ids of skins.</summary>
    private static string[] Ids(string address, int first, int last, int step = 10) =>
        [.. Enumerable.Range(0, last - first + 1).Where(i => i % step is 0 or 1).Select(i => $"{address}{first + i}")];

    private static string[] All(string kind, string names) => [.. names.Split(' ').Select(name => $"model/{kind}/{name}")];

    /// <param name="name">Name of the pictures, to which the number of the page is added.</param>
    /// <param name="moments">Moments at which each figure is shown.</param>
    /// <param name="columns">Number of columns on a page.</param>
    /// <param name="width">Width of a column, in metres.</param>
    /// <param name="height">Height of a row, in metres.</param>
    /// <param name="addresses">Models to show. Those that do not exist are left out.</param>
    private static IEnumerable<Screenshot> Sheets(string name, Moment[] moments, int columns, float width, float height, string[] addresses)
    {
        var rows = (int)(columns * width * HeightRatio / height);
        var cells = addresses.Where(address => ContentStore.Find(address) is not null)
            .SelectMany(address => moments, (address, moment) => (address, moment));
        return cells.Chunk(rows * columns).Select((page, number) => new Screenshot($"cast-{name}-{number + 1}", () => Show(page, columns, width, height)));
    }

    private static IEnumerator<WaitFor?> Show((string Address, Moment Moment)[] cells, int columns, float width, float height)
    {
        Scenes.Load(null);
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.EulerAngles = new Vector3(24, 0, 0);
        camera.Transform.Position = camera.Transform.Forward * -60;
        camera.ViewHeight = columns * width * HeightRatio;
        camera.Background = Floor;
        for (var i = 0; i < cells.Length; i++)
        {
            var figure = ContentStore.Instantiate(cells[i].Address, parent: null)!;
            var right = (i % columns - (columns - 1) / 2f) * width;
            var up = camera.ViewHeight / 2 - (i / columns + 0.85f) * height;
            figure.Transform.Position = camera.Transform.Right * right + camera.Transform.Up * up;
            figure.Transform.EulerAngles = new Vector3(0, 180, 0);
            if (figure.Get<Animator>() is not { } animator) continue;
            animator.Play(NameHash.Of(cells[i].Moment.State), layer: 0, cells[i].Moment.Share);
            animator.Speed = 0;
        }
        yield return null;
    }

    /// <summary>Shows heroes among a crowd of enemies, as the steep camera of battles sees them.</summary>
    private static IEnumerator<WaitFor?> ShowBattle()
    {
        Scenes.Load(null);
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.EulerAngles = new Vector3(67, 0, 0);
        camera.Transform.Position = camera.Transform.Forward * -19;
        camera.Leans = true;
        camera.Background = Floor;
        Place($"model/unit/{UnitIds.Drake}", x: 0, z: 5, yaw: 180, new("Locomotion"));
        Place($"model/unit/{UnitIds.Brute}", x: -2.7f, z: 2.7f, yaw: 160, new("Attack1", 0.45f));
        Place($"model/hero/{HeroIds.Ember}", x: 0.5f, z: -3.1f, yaw: 150, new("Attack1", 0.5f));
        Place($"model/hero/{HeroIds.Frost}", x: -3, z: -5.2f, yaw: 8, new("Attack1", 0.5f));
        Place($"model/hero/{HeroIds.Volt}", x: 2.9f, z: -4.8f, yaw: -25, new("Attack1", 0.5f));
        Place($"model/hero/{HeroIds.Gale}", x: -0.5f, z: -5.9f, yaw: 142, new("Attack1", 0.5f));
        Place($"model/pet/{PetIds.Chick}", x: -1.8f, z: -6.6f, yaw: 155, new("Run"));
        var foes = Ids("model/unit/", first: 2000, last: 2990).Where(address => ContentStore.Find(address) is not null).ToArray();
        for (var i = 0; i < foes.Length; i++)
            Place(foes[i], i % 6 * 1.45f - 3.6f, i / 6 * 1.2f - 1.5f + MathF.Abs(i % 6 - 3) * 0.5f, 140 + i % 5 * 20, new("Run", i * 0.13f % 1));
        yield return null;
    }

    private static void Place(string address, float x, float z, float yaw, Moment moment)
    {
        var figure = ContentStore.Instantiate(address, parent: null)!;
        figure.Transform.SetPose(new Vector3(x, 0, z), Transform.ToRotation(new Vector3(0, yaw, 0)));
        figure.Get<Animator>()!.Play(NameHash.Of(moment.State), layer: 0, moment.Share);
        figure.Get<Animator>()!.Speed = 0;
        // As in battles, where this hero only holds the staff during a skill.
        if (address == $"model/hero/{HeroIds.Frost}") figure.Get<ModelRenderer>()!.FindNode("EquipSlot_R_Weapon")!.Object.Active = false;
    }

    /// <summary>A state of the animator, and the share of it that has passed, from 0 to 1.</summary>
    private sealed record Moment(string State, float Share = 0);
}
