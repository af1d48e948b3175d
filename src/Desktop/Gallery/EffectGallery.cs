using Data;
using Engine;

namespace Desktop;

/// <summary>Overviews of all effects, as the camera of battles sees them, each at several moments.</summary>
public static class EffectGallery
{
    /// <summary>Seconds of a frame, and seconds of the two frames that pass until the picture is taken.</summary>
    private const float Frame = 1 / 30f, PictureDelay = 2 * Frame;

    /// <summary>Pitch of the camera of battles, in degrees.</summary>
    private const float CameraPitch = 67;

    /// <summary>Speed of arrows and other shots in units per second, their height above the ground, and how far beyond the middle of a cell they get.</summary>
    private const float ShotSpeed = 12, ShotHeight = 0.6f, ShotOvershoot = 0.84f;

    /// <summary>Height of the window divided by its width.</summary>
    private const float HeightRatio = 16 / 9f;

    /// <summary>Dusty blue, like the floor of the arena.</summary>
    private static readonly Vector4 Floor = Colours.Hex("#5F7F8A");

    private static readonly string[] Elements = ["fire", "ice", "lightning", "poison", "wind"], AllKinds = [.. Elements, "steel", "foe"];

    public static IEnumerable<Screenshot> Pages =>
    [
        Sheet("hit", cell: 2, [0.07f, 0.12f, 0.2f, 0.3f], [.. All("hit", AllKinds), "wall-hit"]),
        Sheet("cast", cell: 3.2f, [0.08f, 0.2f, 0.4f], All("cast", AllKinds)),
        Sheet("muzzle", cell: 1.8f, [0.07f, 0.12f], All("muzzle", AllKinds)),
        Sheet("shot", cell: 3, [0.5f], [.. All("shot", AllKinds), .. All("crescent", ["fire", "lightning", "wind"])]),
        Sheet("trail", cell: 3.6f, [0.5f], All("trail", AllKinds)),
        Sheet("slash", cell: 4, [0.07f, 0.12f, 0.18f], All("slash", AllKinds)),
        Sheet("breath", cell: 6, [0.2f, 0.5f], All("breath", AllKinds)),
        Sheet("ring", cell: 9, [0.1f, 0.35f], [.. All("ring", AllKinds), .. All("reach", ["poison", "steel"])]),
        Sheet("pool", cell: 4.2f, [1, 2], All("pool", AllKinds)),
        Sheet("blast", cell: 7.5f, [0.1f, 0.3f, 0.6f], [.. All("blast", [.. Elements, "foe"]), "row/ice"]),
        Sheet("beam", cell: 5, [0.5f], All("beam/line", AllKinds)),
        Sheet("beam-end", cell: 2.4f, [0.5f], [.. All("beam/start", AllKinds), .. All("beam/end", AllKinds)]),
        Sheet("state", cell: 3, [0.4f, 0.8f, 1.1f], ["burn", "freeze", "poison", "level-up", "revive"]),
        Sheet("aura", cell: 3, [1.5f, 2], [.. All("aura", "23456"), .. All("drop", "1234")]),
        Sheet("preview", cell: 4.2f, [2, 2.5f], All("preview", Elements)),
        new("effects-fight", ShowFight),
        new("effects-ground", ShowGround),
        new("effects-windows", ShowWindows),
    ];

    private static string[] All(string shape, IEnumerable<string> kinds) => [.. kinds.Select(kind => $"{shape}/{kind}")];

    /// <summary>Returns the addresses of numbered effects: "123" stands for three of them.</summary>
    private static string[] All(string shape, string numbers) => All(shape, numbers.Select(number => $"{number}"));

    /// <summary>Shows the most striking effects among many figures, all of which must still be visible.</summary>
    private static IEnumerator<WaitFor?> ShowFight()
    {
        var camera = OpenField();
        Put($"model/hero/{HeroIds.Ember}", new(0.5f, 0, 0), yaw: 200);
        Put($"model/hero/{HeroIds.Frost}", new(-3, 0, -4), yaw: -8);
        Put($"model/hero/{HeroIds.Volt}", new(2.9f, 0, -3.6f), yaw: 0);
        Put($"model/hero/{HeroIds.Gale}", new(-0.5f, 0, -5), yaw: 40);
        int[] foes = [UnitIds.Sporeling, UnitIds.Twang, UnitIds.Tusker, UnitIds.Waxwell];
        for (var i = 0; i < 40; i++)
        {
            var position = new Vector3(i % 7 * 1.3f - 3.9f + i / 7 % 2 * 0.4f, 0, i / 7 * 1.6f - 4);
            Put($"model/unit/{foes[i % foes.Length]}", position, 180 + i * 37 % 60);
        }
        Put("fx/snow", default).Transform.SetParent(camera.Transform, keepWorldPose: false);
        Put("fx/aura/4", new(0.5f, 0, 0));
        Put("fx/pool/poison", new(3.1f, 0, 3));
        Put("fx/freeze", new(-3.2f, 0, 4));
        Put("fx/burn", new(0.2f, 0, 4.2f));
        yield return WaitFor.Seconds(2);
        Put("fx/blast/fire", new(0.5f, 0, 0));
        Put("fx/blast/ice", new(-2.9f, 0, -0.6f)).Transform.LocalScale = new Vector3(0.6f);
        yield return WaitFor.Seconds(0.1f);
        var arrows = new[] { Put("fx/shot/wind", new(0, 0.6f, -4.5f), yaw: 40), Put("fx/shot/steel", new(0, 0.6f, -4.5f), yaw: 75),
            Put("fx/shot/foe", new(-1, 0.6f, 2), yaw: 200) };
        for (var i = 0; i < 4; i++)
        {
            foreach (var arrow in arrows) arrow.Transform.Position += arrow.Transform.Forward * 0.45f;
            yield return null;
        }
        Put("fx/hit/steel", new(1.9f, 0.5f, -1.8f));
        Put("fx/slash/fire", new(0.5f, 0, 0), yaw: 200);
        yield return null;
    }

    /// <summary>Shows what marks the ground for the player: his aim, his target and the arena of a boss fight.</summary>
    private static IEnumerator<WaitFor?> ShowGround()
    {
        TemplateReader.Register(typeof(Client.SelectionControl).Assembly);
        OpenField();
        Put($"model/hero/{HeroIds.Volt}", default, yaw: 40);
        Put($"model/unit/{UnitIds.Tusker}", new(-2.4f, 0, 1.8f), yaw: 150);
        Put($"model/unit/{UnitIds.Drake}", new(1, 0, 6), yaw: 180);
        Put("pool/boss-arena", default);
        Put("pool/target-ring", new(-2.4f, 0, 1.8f)).Get<Client.SelectionControl>()!.Radius = 0.75f;
        Put("pool/aim-arrow", default).Get<Client.SkillControl>()!.AngRadians = Transform.ToRotation(new Vector3(0, 40, 0));
        yield return WaitFor.Seconds(2);
    }

    /// <summary>Shows the effects of the user interface, on a dark background.</summary>
    private static IEnumerator<WaitFor?> ShowWindows()
    {
        Scenes.Load(null);
        var canvas = UIElement.New("Effects");
        canvas.Object.Add(new UICanvas());
        string[] names = ["upgrade", "refine", "merge", "break", "reset-temple", "reset-tower", "pass-level", "kill", "companion-1", "companion-2",
            "companion-3", "job-ready", "draw-win"];
        string[] all = [.. All("window", names), .. All("chest", "123")];
        foreach (var moment in new[] { 0, 1 })
        {
            for (var i = 0; i < all.Length; i++)
            {
                if (ContentStore.Instantiate($"fx/{all[i]}", canvas) is not { } effect) continue;
                effect.Transform.Position = new Vector3(i % 4 * 1.35f - 2.05f, 4.2f - i / 4 * 1.2f - moment * 4.9f, 0);
                effect.Transform.LocalScale = new Vector3(0.4f);
            }
            yield return WaitFor.Seconds(0.2f);
        }
    }

    /// <summary>Opens an empty scene with the steep camera of battles.</summary>
    private static SceneCamera OpenField()
    {
        Scenes.Load(null);
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.Position = new Vector3(0, 17.5f, -7.4f);
        camera.Transform.EulerAngles = new Vector3(CameraPitch, 0, 0);
        camera.Background = Floor;
        camera.Leans = true;
        return camera;
    }

    private static SceneObject Put(string address, Vector3 position, float yaw = 0)
    {
        var instance = ContentStore.Instantiate(address, parent: null)!;
        instance.Transform.Position = position;
        instance.Transform.EulerAngles = new Vector3(0, yaw, 0);
        return instance;
    }

    /// <summary>Returns the number of columns with which the cells are largest. All moments of an effect stay side by side.</summary>
    private static int ColumnsFor(int cells, int moments) =>
        Enumerable.Range(1, cells / moments).Select(times => times * moments).MinBy(columns =>
            MathF.Max(MathF.Ceiling((float)cells / columns), columns * HeightRatio));

    /// <param name="cell">Width and height of a cell, in metres.</param>
    /// <param name="moments">Seconds after the start of an effect.</param>
    /// <param name="effects">Addresses of the effects, without "fx/".</param>
    private static Screenshot Sheet(string name, float cell, float[] moments, string[] effects) =>
        new($"effects-{name}", () => Show(cell, moments, effects));

    private static IEnumerator<WaitFor?> Show(float cell, float[] moments, string[] effects)
    {
        Scenes.Load(null);
        var cells = effects.SelectMany(effect => moments, (effect, moment) => (effect, moment)).ToArray();
        var columns = ColumnsFor(cells.Length, moments.Length);
        var rows = (cells.Length + columns - 1) / columns;

        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.EulerAngles = new Vector3(CameraPitch, 0, 0);
        camera.Transform.Position = camera.Transform.Forward * -60;
        camera.ViewHeight = MathF.Max(rows, columns * HeightRatio) * cell;
        camera.Background = Floor;
        camera.Leans = true;

        // Each effect starts so early that it has the wanted age when the picture is taken.
        var longest = moments.Max() - PictureDelay;
        var running = new List<(SceneObject Effect, Vector3 Position, bool IsShot)>();
        for (var time = 0f; time <= longest; time += Frame)
        {
            for (var i = 0; i < cells.Length; i++)
            {
                var start = longest - cells[i].moment + PictureDelay;
                if (start < time - Frame / 2 || start >= time + Frame / 2) continue;
                if (ContentStore.Instantiate($"fx/{cells[i].effect}", parent: null) is not { } effect) continue;
                // The steep camera makes the ground look shorter, so the rows are farther apart than the columns.
                var position = new Vector3((i % columns - (columns - 1) / 2f) * cell, 0,
                    ((rows - 1) / 2f - i / columns) * cell / MathF.Sin(CameraPitch * MathF.PI / 180));
                var isShot = cells[i].effect.Split('/')[0] is "shot" or "crescent" or "trail";
                running.Add((effect, position, isShot));
                foreach (var ribbon in effect.GetAll<Ribbon>()) ribbon.SetPoints([position - new Vector3(2, -0.5f, 0),
                    position + new Vector3(2, 0.5f, 0.5f)]);
                if (isShot) effect.Transform.EulerAngles = new Vector3(0, 90, 0);
            }
            var shotOffset = new Vector3(ShotSpeed * (time - longest) + ShotOvershoot, ShotHeight, 0);
            foreach (var (effect, position, isShot) in running) effect.Transform.Position = isShot ? position + shotOffset : position;
            yield return null;
        }
    }
}
