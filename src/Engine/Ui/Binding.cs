using System.Reflection;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// Connects a layout with the classes of its windows and cells: fields get the elements of the same names, and buttons call their methods. This is
/// done once for a template; copies take it over.
/// </summary>
internal sealed class Binding
{
    private static readonly Dictionary<Type, FieldInfo[]> Fields = [];
    private static readonly NullabilityInfoContext Nullability = new();

    /// <summary>Attributes of a layout that name a handler, each with the members that may hold the event. Cells use PointerClick.</summary>
    private static readonly (string Attribute, string[] Members)[] Events =
        [("click", ["Click", "PointerClick"]), ("change", ["Change"]), ("end", ["End"]), ("submit", ["Submit"]), ("release", ["Release"])];

    /// <summary>All objects of the layout in the order of its file, each with its XML element.</summary>
    private readonly List<(SceneObject Node, XElement Element)> nodes = [];

    public void Add(SceneObject node, XElement element) => nodes.Add((node, element));

    public void Run(Action<XElement, string> fault)
    {
        foreach (var (node, element) in nodes)
        {
            if (element.Name.LocalName != "Use")
            {
                foreach (var view in node.Components.OfType<UIView>()) BindFields(view, element, fault);
            }
            foreach (var (attribute, members) in Events) BindHandler(node, element, attribute, members, fault);
        }
    }

    /// <summary>Returns the fields of windows and cells for which the template has no element, except nullable ones.</summary>
    public static IEnumerable<string> Unbound(SceneObject template) =>
        from view in template.GetAll<UIView>()
        from field in FieldsOf(view.GetType())
        where field.GetValue(view) is null or Array { Length: 0 } && Nullability.Create(field).ReadState == NullabilityState.NotNull
        select $"{view.GetType().Name}.{field.Name}";

    private static FieldInfo[] FieldsOf(Type type) => Fields.TryGetValue(type, out var known)
        ? known
        : Fields[type] =
        [
            .. type.GetFields(BindingFlags.Instance | BindingFlags.Public)
                .Where(field => !field.IsInitOnly && IsNode(field.FieldType.GetElementType() ?? field.FieldType)),
        ];

    private static bool IsNode(Type type) => type == typeof(SceneObject) || type.IsSubclassOf(typeof(Component));

    private void BindFields(UIView view, XElement element, Action<XElement, string> fault)
    {
        foreach (var field in FieldsOf(view.GetType()))
        {
            if (field.GetValue(view) is not (null or Array { Length: 0 })) continue;
            var type = field.FieldType.GetElementType() ?? field.FieldType;
            var named = nodes.Where(pair => NameOf(pair.Node, pair.Element) == field.Name && IsIn(pair.Node, view.Object));
            var matches = named.Select(pair => pair.Node).ToArray();
            if (matches.Length == 0) continue;
            var parts = matches.Select(node => type == typeof(SceneObject) ? node : (object?)node.Components.FirstOrDefault(type.IsInstanceOfType)).ToArray();
            if (parts.Contains(null))
            {
                fault(element, $"'{field.Name}' has no {type.Name}, which {view.GetType().Name} expects");
            }
            else if (field.FieldType.IsArray)
            {
                var array = Array.CreateInstance(type, parts.Length);
                parts.CopyTo((object[])array, 0);
                field.SetValue(view, array);
            }
            else
            {
                field.SetValue(view, parts[0]);
            }
        }
    }

    private static string NameOf(SceneObject node, XElement element) => (string?)element.Attribute("bind") ?? node.Name;

    /// <summary>Whether the node lies below the view, and not inside another window or cell in between.</summary>
    private static bool IsIn(SceneObject node, SceneObject view)
    {
        for (var ancestor = node.Transform.Parent; ancestor is not null; ancestor = ancestor.Parent)
        {
            if (ancestor.Object == view) return true;
            if (ancestor.Object.Has<UIView>()) return false;
        }
        return false;
    }

    /// <summary>
    /// Connects an event of a control with the method that the layout names. Without one, clicks call OnClick followed by the control's name. The
    /// nearest window or cell above the control that has the method gets the call.
    /// </summary>
    private void BindHandler(SceneObject node, XElement element, string attribute, string[] members, Action<XElement, string> fault)
    {
        var named = (string?)element.Attribute(attribute);
        if (EventOf(node, members) is not { } uiEvent)
        {
            if (named is not null) fault(element, $"'{element.Name.LocalName}' has no '{attribute}'");
            return;
        }
        if (named is null && attribute != "click") return;
        var method = named ?? $"OnClick{NameOf(node, element)}";
        var hasView = false;
        for (var ancestor = node.Transform.Parent ?? node.Transform; ancestor is not null; ancestor = ancestor.Parent)
        {
            foreach (var view in ancestor.Object.Components.OfType<UIView>())
            {
                hasView = true;
                if (UIHandler.Find(view.GetType(), method) is not { } handler) continue;
                uiEvent.Bind(view, handler);
                return;
            }
        }
        if (named is not null || (hasView && element.Name.LocalName == "Button")) fault(element, $"There is no method '{method}' for '{attribute}'");
    }

    private static UIEvent? EventOf(SceneObject node, string[] members)
    {
        foreach (var component in node.Components)
        {
            foreach (var name in members)
            {
                var type = component.GetType();
                if (type.GetField(name)?.GetValue(component) is UIEvent field) return field;
                if (type.GetProperty(name)?.GetValue(component) is UIEvent property) return property;
            }
        }
        return null;
    }
}
