using System.Linq.Expressions;
using System.Reflection;

namespace Engine;

/// <summary>Copies objects with everything below them.</summary>
public static class Templates
{
    private static readonly Dictionary<Type, Member[]> MembersOf = [];

    /// <summary>
    /// A deep copy with the same name. References inside the original point into the copy, handlers included.
    /// All fields are set before anything of the copy wakes up.
    /// </summary>
    public static SceneObject Copy(SceneObject template, Transform? parent)
    {
        var copy = CopyAsleep(template);
        copy.Transform.SetParent(parent, false);
        return copy;
    }

    /// <summary>A copy that is not placed in any scene: a template itself.</summary>
    internal static SceneObject CopyAsleep(SceneObject template)
    {
        var twins = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = Shape(template, twins);
        foreach (var (from, to) in twins)
        {
            if (from is Component component) Fill(component, (Component)to, twins);
        }
        return copy;
    }

    /// <summary>The copied objects and components, still without their values.</summary>
    private static SceneObject Shape(SceneObject from, Dictionary<object, object> twins)
    {
        var to = new SceneObject(from.Name, (Transform)Activator.CreateInstance(from.Transform.GetType())!, false)
        {
            Tag = from.Tag,
            Layer = from.Layer,
            Active = from.Active,
        };
        twins[from] = to;
        twins[from.Transform] = to.Transform;
        foreach (var component in from.Components)
        {
            if (component != from.Transform) twins[component] = to.Add((Component)Activator.CreateInstance(component.GetType())!);
        }
        foreach (var child in from.Transform.Children) Shape(child.Object, twins).Transform.SetParent(to.Transform, false);
        return to;
    }

    private static void Fill(Component from, Component to, Dictionary<object, object> twins)
    {
        foreach (var member in Members(from.GetType()))
        {
            var value = member.Get(from);
            member.Set(to, member.MayPointInside ? Turned(value, twins) : value);
        }
    }

    /// <summary>The same value, or its twin where it points into the original.</summary>
    private static object? Turned(object? value, Dictionary<object, object> twins) => value switch
    {
        null => null,
        Delegate handler when handler.Target is { } target && twins.TryGetValue(target, out var twin) =>
            Delegate.CreateDelegate(handler.GetType(), twin, handler.Method),
        UIEvent happening => happening.CopyFor(twins),
        Array array when !array.GetType().GetElementType()!.IsValueType => TurnedArray(array, twins),
        _ => twins.GetValueOrDefault(value, value),
    };

    private static Array TurnedArray(Array from, Dictionary<object, object> twins)
    {
        var to = Array.CreateInstance(from.GetType().GetElementType()!, from.Length);
        for (var i = 0; i < from.Length; i++) to.SetValue(Turned(from.GetValue(i), twins), i);
        return to;
    }

    /// <summary>Of each class of the family the fields that it marks as copied, or else its public fields and properties that can be read and written.</summary>
    private static Member[] Members(Type type)
    {
        if (MembersOf.TryGetValue(type, out var known)) return known;
        var members = new List<MemberInfo>();
        for (var part = type; part != typeof(object); part = part.BaseType!)
        {
            const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            var fields = part.GetFields(own);
            var marked = fields.Where(field => field.IsDefined(typeof(CopiedAttribute))).ToArray();
            members.AddRange(marked);
            if (marked.Length > 0) continue;
            members.AddRange(fields.Where(field => field is { IsPublic: true, IsInitOnly: false }));
            members.AddRange(part.GetProperties(own)
                .Where(property => property.GetIndexParameters().Length == 0 && property.GetMethod is { IsPublic: true } && property.SetMethod is { IsPublic: true }));
        }
        return MembersOf[type] = [.. members.Where(one => !one.IsDefined(typeof(NotCopiedAttribute))).Select(one => new Member(one))];
    }

    /// <summary>Compiled access: lists copy hundreds of cells.</summary>
    private sealed class Member
    {
        public readonly Func<Component, object?> Get;
        public readonly Action<Component, object?> Set;
        public readonly bool MayPointInside;

        public Member(MemberInfo info)
        {
            var owner = info.DeclaringType!;
            var type = info is FieldInfo field ? field.FieldType : ((PropertyInfo)info).PropertyType;
            var component = Expression.Parameter(typeof(Component));
            var value = Expression.Parameter(typeof(object));
            var place = Expression.MakeMemberAccess(Expression.Convert(component, owner), info);
            Get = Expression.Lambda<Func<Component, object?>>(Expression.Convert(place, typeof(object)), component).Compile();
            Set = Expression.Lambda<Action<Component, object?>>(Expression.Assign(place, Expression.Convert(value, type)), component, value).Compile();
            MayPointInside = !type.IsValueType && type != typeof(string);
        }
    }
}
