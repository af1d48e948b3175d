using Engine;

namespace Content;

/// <summary>Takes pictures of whole groups of figures, for the title and the loading screen. They have perspective, and each figure has its own pose.</summary>
internal sealed class GroupPictures(Photographer photographer)
{
    /// <summary>Factor for the number of triangles of the models, which are seen from close up.</summary>
    private const float Detail = 1.4f;

    private readonly Dictionary<string, Sculpt> sculpts = [];

    public IEnumerable<(string Name, FigurePicture Picture)> TakeAll()
    {
        yield return ("title", Take(
            Title, width: 1560, height: 1400, pixelsPerMetre: 250, new Vector3(0, 1.9f, 9.4f), lookHeight: 1.5f, fieldOfView: 27.5f));
        yield return ("chase", Take(
            Chase, width: 1500, height: 1500, pixelsPerMetre: 200, new Vector3(0, 2.6f, 8.7f), lookHeight: 1.16f, fieldOfView: 34));
    }

    /// <param name="addFigures">Places the figures in the scene.</param>
    /// <param name="width">Width in pixels.</param>
    /// <param name="height">Height in pixels.</param>
    /// <param name="pixelsPerMetre">Pixels per metre at the distance of the figures in front.</param>
    /// <param name="cameraPosition">Position of the camera.</param>
    /// <param name="lookHeight">Height of the point at which the camera looks, in metres.</param>
    /// <param name="fieldOfView">Vertical field of view of the camera, in degrees.</param>
    private FigurePicture Take(Action addFigures, int width, int height, float pixelsPerMetre, Vector3 cameraPosition, float lookHeight, float fieldOfView)
    {
        Scenes.Load(null); // removes the figures of the last picture
        addFigures();
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.Position = cameraPosition;
        camera.Transform.LookAt(new Vector3(0, lookHeight, 0));
        camera.FieldOfView = fieldOfView;
        var image = photographer.Take(width, height);
        var feet = camera.WorldToViewport(default);
        return new FigurePicture(image, pixelsPerMetre, new Vector2(feet.X * width, (1 - feet.Y) * height));
    }

    /// <summary>Adds a figure in a pose. As in model recipes, x points to the figure's left, which is right in the picture when it faces the camera.</summary>
    /// <param name="movement">Name of the movement from which the pose is taken, at this <paramref name="time"/>.</param>
    /// <param name="adjust">Rotations that replace those of the movement.</param>
    private void Add(string name, Vector3 position, float yaw, float size, string movement, float time, KeyPose? adjust = null)
    {
        var figure = Roster.Find(name);
        if (!sculpts.TryGetValue(name, out var sculpt))
        {
            sculpts[name] = sculpt = figure.Recipe(Detail);
            AmbientOcclusion.Bake(sculpt);
        }
        var writer = new ModelWriter(sculpt);
        writer.AddClip(new State("Pose", PoseFigure, Length: 0.1f)); // any length will do, since the pose stays the same
        var transform = Templates.Copy(ModelReader.MakeTemplate(name, ModelReader.Read(writer.Finish())), parent: null).Transform;
        transform.Position = position with { X = -position.X };
        transform.EulerAngles = new Vector3(0, -yaw, 0);
        transform.LocalScale = new Vector3(size);

        Pose PoseFigure(Pose pose, float _)
        {
            figure.Movements[movement](pose, time);
            return adjust == null ? pose : pose.Combine((adjust, 1));
        }
    }

    /// <summary>Five heroes, one of each element, with three small animals in front of them.</summary>
    private void Title()
    {
        Add("Ember", new(0, 0, 1.0f), yaw: -4, size: 1.08f, "Portrait", time: 0.3f, SwordRaised);
        Add("Frost", new(-1.36f, 0, 0.35f), yaw: 10, size: 1.04f, "Portrait", time: 0.3f, LegsApart);
        Add("Volt", new(1.36f, 0, 0.35f), yaw: -14, size: 1.04f, "Portrait", time: 0.3f, LightningRaised);

        // The heroes behind are higher, so that they look over the heads of the others.
        Add("Thistle", new(-1.02f, 1.10f, -0.9f), yaw: 12, size: 1.05f, "Portrait", time: 0.3f);
        Add("Gale", new(1.02f, 1.10f, -0.9f), yaw: -12, size: 1.05f, "Portrait", time: 0.3f, new() { ArmL = Swung(forward: 20, left: 24) });

        Add("Fox", new(-0.80f, 0, 1.75f), yaw: 18, size: 0.9f, "Run", time: 0.05f);
        Add("Chick", new(0.78f, 0, 1.75f), yaw: -16, size: 0.9f, "Run", time: 0.1f);
        Add("Frog", new(1.72f, 0, 1.3f), yaw: -22, size: 0.85f, "Idle", time: 0);
    }

    private static readonly KeyPose LegsApart = new() { LegL = Swung(forward: 6, left: 12), LegR = Swung(back: 6, right: 12) };

    /// <summary>The right hand holds the sword upright, and the cape blows to the side.</summary>
    private static readonly KeyPose SwordRaised = LegsApart with
    {
        Head = Turned(back: 4, left: 4, leanRight: 4),
        ArmL = Swung(back: 14, left: 26),
        ArmR = Swung(forward: 52, right: 44),
        HandR = Swung(forward: 14),
        Tool = Turned(forward: 10, left: 4),
        Cape = Turned(forward: 34, left: 12),
    };

    /// <summary>Both hands hold up bolts of lightning, the left one higher.</summary>
    private static readonly KeyPose LightningRaised = LegsApart with
    {
        ArmL = Swung(forward: 110, left: 40),
        HandL = Swung(forward: 10),
        ArmR = Swung(forward: 20, right: 24),
        HandR = Swung(forward: 30, left: 20),
    };

    /// <summary>Volt and the fox run towards the camera, followed by a horde of monsters.</summary>
    private void Chase()
    {
        Add("Volt", new(0.25f, 0.08f, 3.0f), yaw: -8, size: 1.12f, "Run", time: 0.14f, ArmsRaised);
        Add("Fox", new(-1.0f, 0.05f, 3.3f), yaw: 10, size: 1.0f, "Run", time: 0.12f);
        Add("Brute", new(0, 0, -0.9f), yaw: 0, size: 1.25f, "Attack1", time: 0.42f);
        Horde();

        // Bats, from the nearest to the furthest.
        AddBat(x: -2.1f, y: 2.2f, z: 0.4f);
        AddBat(x: 2.2f, y: 2.0f, z: 0.6f);
        AddBat(x: -1.3f, y: 2.9f, z: -2);
        AddBat(x: 1.5f, y: 3.1f, z: -2.4f);
        AddBat(x: -3.4f, y: 2.6f, z: -3);
        AddBat(x: 3.3f, y: 2.9f, z: -3.4f);
        AddBat(x: 0.2f, y: 3.6f, z: -4);
    }

    private static readonly KeyPose ArmsRaised = new()
    {
        Body = Turned(forward: 10),
        Head = Turned(back: 8, left: 6, leanRight: 6),
        ArmL = Swung(forward: 120, left: 46),
        HandL = Swung(forward: 10),
        ArmR = Swung(forward: 120, right: 46),
        HandR = Swung(forward: 10),
    };

    /// <summary>Six rows of small monsters, each a monster longer than the one in front of it. They fill the view, which widens with the distance.</summary>
    private void Horde()
    {
        const float sideDistance = 1.12f, rowDistance = 1.35f;
        const float bruteX = 0.1f, bruteHalfWidth = 1.3f;
        var random = new Random(8);
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 5 + row; i++)
            {
                float x = (i - (4 + row) / 2f) * sideDistance + (random.NextSingle() - 0.5f) * 0.4f, time = random.NextSingle();
                var isWhereBruteStands = row is 1 or 2 && MathF.Abs(x - bruteX) < bruteHalfWidth;
                if (isWhereBruteStands) continue;
                Add((i + row) % 2 == 0 ? "Sporeling" : "Imp", new(x, 0, 1.1f - row * rowDistance), yaw: -x * 4, size: 1.05f, "Run", time);
            }
    }

    /// <summary>Adds a bat that dives towards the middle. Its position is that of its head; a figure's own position is at its feet.</summary>
    private void AddBat(float x, float y, float z) =>
        Add("Flit", new(x, y - 0.9f, z), yaw: -x * 6, size: 1.15f, "Run", time: x, new() { Body = Turned(forward: 48) });
}
