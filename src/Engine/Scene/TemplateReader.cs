using System.Reflection;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Makes sleeping objects from template files. An element is a node or a component of the node around it; attributes set members.
/// Whatever is unknown is a fault with file and line, and is left out.
/// </summary>
public sealed class TemplateReader
{
    private static readonly Dictionary<string, Type> ComponentTypes = [];
    private static readonly HashSet<Assembly> KnownAssemblies = [];

    private readonly string file;
    private readonly List<TemplateFault> faults = [];
    private readonly Dictionary<string, SceneObject> byName = [];
    private readonly List<Action> references = [];

    static TemplateReader() => Know(typeof(TemplateReader).Assembly);

    private TemplateReader(string file) => this.file = file;

    /// <summary>Finds the template of a <c>Use</c> element by its address.</summary>
    public static Func<string, SceneObject?> FindCell { get; set; } = ContentStore.CellOf;

    /// <summary>The node elements: what makes the object, with its transform and its first component.</summary>
    public static Dictionary<string, Func<string, SceneObject>> Nodes { get; } = new()
    {
        ["Scene"] = name =>
        {
            var scene = new SceneObject(name, new Transform(), false);
            scene.Add<Surroundings>();
            return scene;
        },
        ["Object"] = name => new SceneObject(name, new Transform(), false),
    };

    /// <summary>Lets templates name the components of a program's own.</summary>
    public static void Know(Assembly assembly)
    {
        if (!KnownAssemblies.Add(assembly)) return;
        foreach (var type in assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract))
            ComponentTypes[type.GetCustomAttribute<AuthoredAttribute>()?.Name ?? type.Name] = type;
    }

    /// <summary>Reads a whole file. What is wrong in it is told, the rest is there.</summary>
    public static (SceneObject? Template, IReadOnlyList<TemplateFault> Faults) Read(string file, string text)
    {
        var reader = new TemplateReader(file);
        try
        {
            var root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;
            var template = reader.ReadNode(root, Path.GetFileNameWithoutExtension(file));
            foreach (var reference in reader.references) reference();
            return (template, reader.faults);
        }
        catch (XmlException exception)
        {
            reader.faults.Add(new TemplateFault(file, exception.LineNumber, exception.Message));
            return (null, reader.faults);
        }
    }

    private SceneObject? ReadNode(XElement element, string defaultName)
    {
        var name = (string?)element.Attribute("name") ?? defaultName;
        SceneObject node;
        if (element.Name.LocalName == "Use")
        {
            var address = (string?)element.Attribute("cell") ?? "";
            if (FindCell(address) is not { } cell)
            {
                Fault(element, $"There is no cell '{address}'");
                return null;
            }
            node = Templates.CopyAsleep(cell);
            node.Name = (string?)element.Attribute("name") ?? cell.Name;
        }
        else
        {
            node = Nodes[element.Name.LocalName](name);
        }
        byName[node.Name] = node;

        foreach (var attribute in Styles.Expand(element, this)) SetOnNode(node, element, attribute.Name, attribute.Value);
        foreach (var child in element.Elements())
        {
            if (child.Name.LocalName == "Use" || Nodes.ContainsKey(child.Name.LocalName))
                ReadNode(child, child.Name.LocalName)?.Transform.SetParent(node.Transform, false);
            else ReadComponent(node, child);
        }
        return node;
    }

    private void ReadComponent(SceneObject node, XElement element)
    {
        if (!ComponentTypes.TryGetValue(element.Name.LocalName, out var type))
        {
            Fault(element, $"Unknown element '{element.Name.LocalName}'");
            return;
        }
        var component = node.Add((Component)Activator.CreateInstance(type)!);
        foreach (var attribute in element.Attributes())
        {
            if (!SetMember(component, element, attribute.Name.LocalName, attribute.Value))
                Fault(element, $"{type.Name} has no '{attribute.Name.LocalName}'");
        }
    }

    private void SetOnNode(SceneObject node, XElement element, string name, string value)
    {
        switch (name)
        {
            case "name" or "style" or "cell":
                return;
            case "tag":
                node.Tag = value;
                return;
            case "layer":
                node.Layer = Layers.Named(value);
                if (node.Layer < 0) Fault(element, $"Unknown layer '{value}'");
                return;
            case "hidden":
                node.Active = value != "true";
                return;
        }
        foreach (var component in node.Components)
        {
            if (SetMember(component, element, name, value)) return;
        }
        Fault(element, $"'{element.Name.LocalName}' has no '{name}'");
    }

    /// <summary>False where the component has no member of that name.</summary>
    private bool SetMember(Component component, XElement element, string name, string value)
    {
        if (TemplateMember.Find(component.GetType(), name) is not { } member) return false;
        if (value.StartsWith('@'))
        {
            references.Add(() =>
            {
                var target = byName.GetValueOrDefault(value[1..]);
                if (target is null || !member.SetReference(component, target)) Fault(element, $"'{name}' finds no '{value[1..]}'");
            });
        }
        else if (!member.SetText(component, value))
        {
            Fault(element, $"'{value}' is no value for '{name}'");
        }
        return true;
    }

    internal void Fault(XElement element, string text) => faults.Add(new TemplateFault(file, ((IXmlLineInfo)element).LineNumber, text));
}
