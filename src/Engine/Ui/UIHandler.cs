using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>A method of a window or cell that a layout names. The layout may give it a constant as its argument: "OnClickTab(2)".</summary>
internal sealed class UIHandler
{
    /// <summary>Placeholders for arguments that are found when the event happens: the object itself, or the nearest component of a type.</summary>
    private static readonly object Source = new(), Nearest = new();

    private readonly MethodInfo method;
    private readonly object? argument;

    private UIHandler(MethodInfo method, object? argument) => (this.method, this.argument) = (method, argument);

    /// <summary>Returns the method, or null if the class has none of that name which can take the argument.</summary>
    public static UIHandler? Find(Type type, string text)
    {
        var bracket = text.IndexOf('(');
        var name = bracket < 0 ? text : text[..bracket];
        var constant = bracket < 0 ? null : text[(bracket + 1)..].TrimEnd(')');
        const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        for (var current = type; current != typeof(Component) && current is not null; current = current.BaseType)
        {
            foreach (var method in current.GetMethods(flags).Where(method => method.Name == name))
            {
                var parameters = method.GetParameters();
                if (parameters is [] && string.IsNullOrEmpty(constant)) return new UIHandler(method, argument: null);
                if (parameters is [var parameter] && ArgumentFor(parameter.ParameterType, constant) is { } argument) return new UIHandler(method, argument);
            }
        }
        return null;
    }

    public void Call(Component owner, SceneObject source)
    {
        var value = argument == Source ? source : argument == Nearest ? ComponentFor(source) : argument;
        method.Invoke(owner, BindingFlags.DoNotWrapExceptions, null, method.GetParameters().Length == 0 ? null : [value], null);
    }

    public override string ToString() => method.Name;

    private static object? ArgumentFor(Type type, string? constant)
    {
        if (constant is null) return type == typeof(SceneObject) ? Source : type.IsSubclassOf(typeof(Component)) ? Nearest : null;
        if (type == typeof(string)) return constant;
        if (type == typeof(int)) return int.TryParse(constant, CultureInfo.InvariantCulture, out var whole) ? whole : null;
        if (type == typeof(bool)) return bool.TryParse(constant, out var yes) ? yes : null;
        return type.IsEnum && Enum.TryParse(type, constant, ignoreCase: true, out var member) ? member : null;
    }

    /// <summary>Finds the component that the method takes: on the object where the event happened, or the nearest one above it.</summary>
    private Component? ComponentFor(SceneObject source)
    {
        var type = method.GetParameters()[0].ParameterType;
        for (var ancestor = source.Transform; ancestor is not null; ancestor = ancestor.Parent)
        {
            foreach (var component in ancestor.Object.Components)
            {
                if (type.IsInstanceOfType(component)) return component;
            }
        }
        return null;
    }
}
