using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>Copies objects, with everything below them.</summary>
public static class Templates
{
    private static readonly Dictionary<Type, Copier> Copiers = [];

    /// <summary>
    /// Returns a deep copy with the same name. References within the original, also those of event handlers, lead to the copied objects. All fields
    /// are set before anything in the copy becomes active.
    /// </summary>
    public static SceneObject Copy(SceneObject template, Transform? parent)
    {
        var copy = CopyInactive(template);
        copy.Transform.SetParent(parent, keepWorldPose: false);
        return copy;
    }

    /// <summary>Returns a copy that belongs to no scene and is inactive, like a template.</summary>
    internal static SceneObject CopyInactive(SceneObject template)
    {
        var copies = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CreateCopies(template, copies);
        foreach (var (from, to) in copies)
        {
            if (from is Component component) CopierOf(component).Fill(component, (Component)to, copies);
        }
        return copy;
    }

    /// <summary>Creates the copied objects and components, still without their values, and adds each original with its copy to the dictionary.</summary>
    private static SceneObject CreateCopies(SceneObject from, Dictionary<object, object> copies)
    {
        var to = new SceneObject(from.Name, (Transform)CopierOf(from.Transform).Make(), inScene: false)
        {
            Tag = from.Tag,
            Layer = from.Layer,
            Active = from.Active,
        };
        copies[from] = to;
        copies[from.Transform] = to.Transform;
        for (var i = 0; i < from.Components.Count; i++)
        {
            var component = from.Components[i];
            if (component != from.Transform) copies[component] = to.Add(CopierOf(component).Make());
        }
        for (var i = 0; i < from.Transform.ChildCount; i++)
        {
            var child = CreateCopies(from.Transform.Child(i).Object, copies);
            child.Transform.SetParent(to.Transform, keepWorldPose: false);
        }
        return to;
    }

    private static Copier CopierOf(Component component)
    {
        var type = component.GetType();
        return Copiers.TryGetValue(type, out var known) ? known : Copiers[type] = new Copier(type);
    }

    /// <summary>Returns the same value, or its copy if it belongs to the original.</summary>
    private static object? Remap(object? value, Dictionary<object, object> copies) => value switch
    {
        null => null,
        Delegate handler when handler.Target is { } target && copies.TryGetValue(target, out var copy) =>
            Delegate.CreateDelegate(handler.GetType(), copy, handler.Method),
        UIEvent uiEvent => uiEvent.CopyFor(copies),
        Array array when !array.GetType().GetElementType()!.IsValueType => RemapArray(array, copies),
        _ => copies.GetValueOrDefault(value, value),
    };

    private static Array RemapArray(Array from, Dictionary<object, object> copies)
    {
        var to = Array.CreateInstance(from.GetType().GetElementType()!, from.Length);
        for (var i = 0; i < from.Length; i++) to.SetValue(Remap(from.GetValue(i), copies), i);
        return to;
    }

    /// <summary>
    /// Returns the members that copies take over. For each class in the hierarchy these are the fields marked as copied, or else its public fields
    /// and properties that can be read and written.
    /// </summary>
    private static IEnumerable<MemberInfo> MembersOf(Type type)
    {
        var members = new List<MemberInfo>();
        for (var declaringType = type; declaringType != typeof(object); declaringType = declaringType.BaseType!)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            var fields = declaringType.GetFields(own);
            var marked = fields.Where(field => field.IsDefined(typeof(CopiedAttribute))).ToArray();
            members.AddRange(marked);
            if (marked.Length > 0) continue;
            members.AddRange(fields.Where(field => field is { IsPublic: true, IsInitOnly: false }));
            // Properties of windows and cells are left out: they change what the elements show, and are set by code.
            if (declaringType.IsSubclassOf(typeof(UIView))) continue;
            members.AddRange(declaringType.GetProperties(own).Where(property =>
                property.GetIndexParameters().Length == 0 && property.GetMethod is { IsPublic: true } && property.SetMethod is { IsPublic: true }));
        }
        return members.Where(member => !member.IsDefined(typeof(NotCopiedAttribute)));
    }

    /// <summary>Creates components of a class and copies their values. It is compiled, because lists copy hundreds of cells.</summary>
    private sealed class Copier
    {
        public readonly Func<Component> Make;
        public readonly Action<Component, Component, Dictionary<object, object>> Fill;

        public Copier(Type type)
        {
            Make = Expression.Lambda<Func<Component>>(Expression.New(type)).Compile();
            ParameterExpression from = Expression.Parameter(typeof(Component)), to = Expression.Parameter(typeof(Component));
            var copies = Expression.Parameter(typeof(Dictionary<object, object>));
            var steps = MembersOf(type).Select(member => (Expression)Expression.Assign(MemberOf(to, member), CopiedValue(MemberOf(from, member), copies)));
            var body = Expression.Block(steps.Append(Expression.Empty()));
            Fill = Expression.Lambda<Action<Component, Component, Dictionary<object, object>>>(body, from, to, copies).Compile();
        }

        private static MemberExpression MemberOf(Expression owner, MemberInfo member) =>
            Expression.MakeMemberAccess(Expression.Convert(owner, member.DeclaringType!), member);

        private static Expression CopiedValue(Expression from, Expression copies) => from.Type.IsValueType || from.Type == typeof(string)
            ? from
            : Expression.Convert(Expression.Call(typeof(Templates), nameof(Remap), null, from, copies), from.Type);
    }
}
