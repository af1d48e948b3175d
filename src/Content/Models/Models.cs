namespace Content;

/// <summary>Builds the model files of all figures, buildings and things.</summary>
public static class Models
{
    /// <summary>Factor for the number of triangles of models that windows show.</summary>
    private const float ShowDetail = 1.4f;

    public static void Pack(PackOutput output)
    {
        output.Add("model/states", "data", "xml", File.ReadAllBytes(Path.Combine(output.Source, "states.xml")));
        Parallel.ForEach(Roster.Groups.SelectMany(group => group.Figures, (group, figure) => (figure, group.Detail)), job =>
        {
            var (figure, detail) = job;
            Add(output, figure.Address, () => Build(figure, detail));
            if (ShowAddress(figure) is { } show) Add(output, show, () => Build(figure, ShowDetail, isForWindows: true));
        });
    }

    /// <summary>Adds a model. An artist's file such as "Files/model/hero/1000.glb" replaces its recipe; it needs the same names of nodes and clips.</summary>
    private static void Add(PackOutput output, string address, Func<byte[]> build)
    {
        var file = Path.Combine(output.Source, "Files", $"{address}.glb");
        output.Add(address, "model", "glb", File.Exists(file) ? File.ReadAllBytes(file) : build());
    }

    /// <summary>Address of the finer model that windows show, or null: only heroes, skins and pets have one.</summary>
    public static string? ShowAddress(Figure figure) =>
        figure.Address.Split('/') is [_, "hero" or "skin" or "pet", var id] ? $"model/show/{id}" : null;

    /// <param name="figure">The figure to build.</param>
    /// <param name="detail">Factor for the number of triangles: 1.4 for close-ups, less for battle.</param>
    /// <param name="isForWindows">Whether the model is for windows: without <see cref="BattleGear"/>, but with the poses for pictures.</param>
    public static byte[] Build(Figure figure, float detail, bool isForWindows = false)
    {
        var sculpt = figure.Recipe(detail);
        AmbientOcclusion.Bake(sculpt);
        if (!isForWindows && figure.Address.Split('/')[1] is "hero" or "skin")
        {
            sculpt.FeetRing(figure.Colour);
            if (figure.Movements is Mage) sculpt.StaffFrost();
        }
        var writer = new ModelWriter(sculpt);
        AddAttachmentPoints(writer, sculpt);
        foreach (var state in isForWindows ? States.Of(figure).Concat(States.ForPictures(figure)) : States.Of(figure)) writer.AddClip(state);
        return writer.Finish();
    }

    /// <summary>Adds the points at which the game shows effects, shots and damage numbers. They do not move with the body.</summary>
    private static void AddAttachmentPoints(ModelWriter writer, Sculpt sculpt)
    {
        var trunk = sculpt.Vertices.Where(vertex => vertex.MainBone is Bone.Root or Bone.Body or Bone.Head)
            .Select(vertex => vertex.Position).ToList();
        if (trunk.Count == 0) return;
        float top = trunk.Max(position => position.Y), front = trunk.Max(position => position.Z);
        const float shotHeight = 0.7f;
        writer.AddEmptyNode("DummySlot_Origin", default);
        writer.AddEmptyNode("DummySlot_Head", new Vector3(0, top, 0));
        writer.AddEmptyNode("DummySlot_Spine", new Vector3(0, top / 2, 0));
        writer.AddEmptyNode("DummySlot_Fire", new Vector3(0, shotHeight, front + 0.1f));
        writer.AddEmptyNode("DummySlot_Case", new Vector3(-0.3f, shotHeight, 0));
    }
}
