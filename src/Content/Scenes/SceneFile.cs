using System.Globalization;
using System.Xml.Linq;

namespace Content;

/// <summary>Builds the XML of a scene. Positions on the ground are {x, z}; yaw is in degrees from +z towards +x.</summary>
internal sealed class SceneFile
{
    public XElement Root { get; } = new("Scene");

    public XElement Scenery { get; } = new("Object", new XAttribute("name", "Scenery"));

    /// <summary>Adds an object with its components.</summary>
    public SceneFile Add(string name, Vector3 position, float yaw = 0, params XElement[] components)
    {
        AddObject(name, position, yaw, pitch: 0, components);
        return this;
    }

    /// <summary>Adds positions that the game finds by their tag, in this order.</summary>
    public SceneFile Tagged(string tag, params ReadOnlySpan<(float X, float Z, float Yaw)> positions)
    {
        foreach (var (x, z, yaw) in positions) AddObject(tag, new Vector3(x, 0, z), yaw).SetAttributeValue("tag", tag);
        return this;
    }

    /// <summary>Adds a mark that lies flat on the ground.</summary>
    public SceneFile Mark(string name, Vector2 position, Vector2 size, float yaw, params XAttribute[] attributes)
    {
        var mark = AddObject(name, new Vector3(position.X, 0.01f, position.Y), yaw, pitch: 90, new XElement("DiscMark", attributes));
        mark.SetAttributeValue("scale", Text(size.X, size.Y, 1));
        return this;
    }

    /// <summary>Adds a packed model. All models are children of one object, <see cref="Scenery"/>.</summary>
    public SceneFile Use(string model, Vector3 position, float yaw = 0)
    {
        // "cell" is what scenes and layouts call everything that they take from another file.
        var use = new XElement("Use", new XAttribute("cell", model), new XAttribute("at", Text(position.X, position.Y, position.Z)));
        if (yaw != 0) use.SetAttributeValue("turn", Text(0, yaw, 0));
        if (Scenery.Parent is null) Root.Add(Scenery);
        Scenery.Add(use);
        return this;
    }

    /// <summary>Adds a collider. Its size is along x, y and z.</summary>
    public SceneFile Solid(string name, string layer, Vector3 position, Vector3 size, float yaw = 0, bool walkable = false, string shape = "box")
    {
        var collider = new XElement("Collider", new XAttribute("shape", shape), new XAttribute("size", Text(size.X, size.Y, size.Z)));
        if (walkable) collider.SetAttributeValue("walkable", "true");
        AddObject(name, position, yaw, pitch: 0, collider).SetAttributeValue("layer", layer);
        return this;
    }

    private XElement AddObject(string name, Vector3 position, float yaw, float pitch = 0, params XElement[] components)
    {
        var element = new XElement("Object", new XAttribute("name", name));
        if (position != default) element.SetAttributeValue("at", Text(position.X, position.Y, position.Z));
        if (yaw != 0 || pitch != 0) element.SetAttributeValue("turn", Text(pitch, yaw, 0));
        element.Add(components);
        Root.Add(element);
        return element;
    }

    public static string Text(params ReadOnlySpan<float> numbers)
    {
        var parts = new string[numbers.Length];
        for (var i = 0; i < parts.Length; i++) parts[i] = MathF.Round(numbers[i], 3).ToString(CultureInfo.InvariantCulture);
        return string.Join(',', parts);
    }
}
