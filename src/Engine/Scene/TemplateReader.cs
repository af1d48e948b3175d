using System.Reflection;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Creates inactive objects from template files. An XML element stands for an object, or for a component of the object around it; attributes set
/// members. Unknown names are left out and reported with file and line.
/// </summary>
public sealed class TemplateReader
{
    private static readonly Dictionary<string, Type> ComponentTypes = [];
    private static readonly HashSet<Assembly> KnownAssemblies = [];

    private readonly string file;
    private readonly List<TemplateFault> faults = [];
    private readonly Dictionary<string, SceneObject> byName = [];

    /// <summary>Attributes that refer to other objects ("@name"). They are set when the whole file has been read.</summary>
    private readonly List<Action> references = [];
    private readonly Binding binding = new();

    static TemplateReader()
    {
        Register(typeof(TemplateReader).Assembly);
        UINodes.AddTo(Nodes);
    }

    private TemplateReader(string file) => this.file = file;

    /// <summary>Returns the template for a <c>Use</c> element by its address.</summary>
    public static Func<string, SceneObject?> FindCell { get; set; } = ContentStore.CellOf;

    /// <summary>XML elements that stand for objects. Each function creates the object, with its transform and its first components.</summary>
    public static Dictionary<string, Func<string, SceneObject>> Nodes { get; } = new()
    {
        ["Scene"] = name =>
        {
            var scene = new SceneObject(name, new Transform(), inScene: false);
            scene.Add<Surroundings>();
            return scene;
        },
        ["Object"] = name => new SceneObject(name, new Transform(), inScene: false),
    };

    /// <summary>Lets templates use the components of another assembly.</summary>
    public static void Register(Assembly assembly)
    {
        if (!KnownAssemblies.Add(assembly)) return;
        foreach (var type in assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract))
            ComponentTypes[type.GetCustomAttribute<TemplateNameAttribute>()?.Name ?? type.Name] = type;
    }

    /// <summary>Reads a whole file. Errors are returned, and the rest of the template can be used.</summary>
    /// <param name="file">File name for messages. Without folder and extension, it is the name of the template.</param>
    /// <param name="text">Content of the file.</param>
    /// <param name="owner">Class of the window or cell, if it is not named like the file: several classes may share one layout.</param>
    public static (SceneObject? Template, IReadOnlyList<TemplateFault> Faults) Read(string file, string text, string? owner = null)
    {
        var reader = new TemplateReader(file);
        try
        {
            var root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;
            if (!Nodes.ContainsKey(root.Name.LocalName))
            {
                reader.Fault(root, $"Unknown element '{root.Name.LocalName}'");
                return (null, reader.faults);
            }
            var name = owner ?? Path.GetFileNameWithoutExtension(file);
            var template = reader.ReadNode(root, name)!;
            if (root.Name.LocalName is "Window" or "Cell") reader.AddOwner(template, name);
            foreach (var reference in reader.references) reference();
            reader.binding.Run(reader.Fault);
            return (template, reader.faults);
        }
        catch (XmlException exception)
        {
            reader.faults.Add(new TemplateFault(file, exception.LineNumber, exception.Message));
            return (null, reader.faults);
        }
    }

    /// <summary>Returns the fields of windows and cells for which the template has no element, except nullable ones.</summary>
    public static List<string> Unbound(SceneObject template) => [.. Binding.Unbound(template)];

    /// <summary>Returns a class of components by its name in templates, or null.</summary>
    internal static Type? TypeOf(string name) => ComponentTypes.GetValueOrDefault(name);

    /// <summary>Adds a part that all controls of a kind have, as if it were written in the file.</summary>
    internal SceneObject AddPart(SceneObject to, string element, string name, string? style = null)
    {
        var part = ReadNode(new XElement(element, new XAttribute("name", name), style is null ? null : new XAttribute("style", style)), name)!;
        part.Transform.SetParent(to.Transform, keepWorldPose: false);
        return part;
    }

    private SceneObject? ReadNode(XElement element, string defaultName)
    {
        var name = (string?)element.Attribute("name") ?? defaultName;
        var isCell = element.Name.LocalName == "Use";
        SceneObject node;
        if (isCell)
        {
            var address = (string?)element.Attribute("cell") ?? "";
            if (FindCell(address) is not { } cell)
            {
                Fault(element, $"There is no cell '{address}'");
                return null;
            }
            node = Templates.CopyInactive(cell);
            node.Name = (string?)element.Attribute("name") ?? cell.Name;
        }
        else
        {
            node = Nodes[element.Name.LocalName](name);
        }
        byName[node.Name] = node;
        binding.Add(node, element);

        foreach (var (member, value) in Styles.MembersOf((string?)element.Attribute("style") ?? "")) SetOnNode(node, element, member, value);

        // "value" is set last, because it is clamped to a range that other attributes set.
        foreach (var attribute in element.Attributes().OrderBy(attribute => attribute.Name == "value"))
            SetOnNode(node, element, attribute.Name.LocalName, attribute.Value);
        foreach (var child in element.Elements())
        {
            if (child.Name.LocalName == "Use" || Nodes.ContainsKey(child.Name.LocalName))
                ReadNode(child, child.Name.LocalName)?.Transform.SetParent(node.Transform, keepWorldPose: false);
            else ReadComponent(node, child);
        }
        // The components of a cell were called when its own file was read.
        if (isCell) return node;
        foreach (var component in node.Components.ToArray()) component.WhenRead(this);
        return node;
    }

    /// <summary>Adds the component whose class is named like the layout, if there is one. A window may consist of its layout alone.</summary>
    private void AddOwner(SceneObject template, string name)
    {
        if (TypeOf(name) is { } type && !template.Components.Any(type.IsInstanceOfType)) template.Add((Component)Activator.CreateInstance(type)!);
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
            // ReadNode and Binding read these attributes.
            case "name" or "cell" or "bind" or "click" or "change" or "end" or "submit" or "release":
                return;
            case "style":
                SetStyle(node, element, value);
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
            case "picture" when !value.Contains('/') && Sprite.IconError(value) is { } error:
                Fault(element, error);
                return;
        }
        if (node.Transform is UIElement ui && LookReader.Knows(name))
        {
            if (Styles.ErrorIn(name, value) is { } error) Fault(element, error);
            else ui.OwnLook += $"{name}={value};";
            return;
        }
        foreach (var component in node.Components)
        {
            if (SetMember(component, element, name, value)) return;
        }
        Fault(element, $"'{element.Name.LocalName}' has no '{name}'");
    }

    private void SetStyle(SceneObject node, XElement element, string styles)
    {
        foreach (var style in styles.Split(' '))
        {
            if (!Styles.Has(style)) Fault(element, $"There is no style '{style}'");
        }
        if (node.Transform is UIElement ui) ui.Style = $"{ui.Style} {styles}".Trim();
    }

    /// <summary>Sets a member of a component. False if the component has none of that name.</summary>
    private bool SetMember(Component component, XElement element, string name, string value)
    {
        if (TemplateMember.Find(component.GetType(), name) is not { } member) return false;
        if (value.StartsWith('@'))
        {
            references.Add(() =>
            {
                var target = byName.GetValueOrDefault(value[1..]);
                if (target is null || !member.SetReference(component, target))
                    Fault(element, $"'{name}' refers to '{value[1..]}', which is missing or of the wrong type");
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
