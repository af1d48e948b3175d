using System.Globalization;
using System.Reflection;

namespace Engine;

/// <summary>A public field or property that templates can set, by its name in lower case with hyphens.</summary>
internal sealed class TemplateMember
{
    /// <summary>
    /// One table of names per class, built at the first lookup and then kept.
    /// </summary>
    private static readonly Dictionary<Type, Dictionary<string, TemplateMember>> Known = [];

    /// <summary>
    /// Exactly one of these two is set, because Find passes only fields and properties.
    /// </summary>
    private readonly FieldInfo? asField;
    private readonly PropertyInfo? asProperty;

    private TemplateMember(MemberInfo member)
    {
        asField = member as FieldInfo;
        asProperty = member as PropertyInfo;
    }

    private Type Type => asField?.FieldType ?? asProperty!.PropertyType;

    /// <summary>
    /// Returns null for an unknown name. The reader then tries the next component of the object, or
    /// reports a fault.
    /// </summary>
    public static TemplateMember? Find(Type type, string name)
    {
        if (!Known.TryGetValue(type, out var members))
        {
            members = Known[type] = [];
            const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public;
            foreach (var member in type.GetMembers(flags))
            {
                // Leaves out readonly fields and properties without a public setter. If two
                // members result in the same name, the first one keeps it.
                if (member is FieldInfo { IsInitOnly: false } or PropertyInfo { SetMethod.IsPublic: true })
                    members.TryAdd(member.GetCustomAttribute<TemplateNameAttribute>()?.Name ?? Hyphened(member.Name), new TemplateMember(member));
            }
        }
        return members.GetValueOrDefault(name);
    }

    public bool SetText(Component component, string text)
    {
        // Null stands for unreadable text, so the member keeps its value, and a nullable member
        // cannot be set to null this way.
        if (Parse(Type, text) is not { } value) return false;
        Set(component, value);
        return true;
    }

    /// <summary>Sets the member to the object, or to the object's component of the right type. False if there is none.</summary>
    public bool SetReference(Component component, SceneObject target)
    {
        // Subclasses and interfaces match too, and the first fitting component wins. A member of
        // type Transform gets the target's own transform, which is in the list as well.
        var value = Type == typeof(SceneObject) ? (object)target : target.Components.FirstOrDefault(Type.IsInstanceOfType);
        if (value is null) return false;
        Set(component, value);
        return true;
    }

    /// <summary>
    /// FontSize becomes "font-size". Each later capital gets its own hyphen, so UIText becomes
    /// "u-i-text".
    /// </summary>
    private static string Hyphened(string name) =>
        string.Concat(name.Select((letter, i) => char.IsUpper(letter) && i > 0 ? $"-{char.ToLowerInvariant(letter)}" : $"{char.ToLowerInvariant(letter)}"));

    private static object? Parse(Type type, string text)
    {
        // An int? is read like an int; reflection accepts the plain value for both.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return text;
        if (type == typeof(bool)) return text is "true" or "false" ? text == "true" : null;
        // Without hyphens and case, "top-left" matches TopLeft.
        if (type.IsEnum) return Enum.TryParse(type, text.Replace("-", ""), ignoreCase: true, out var value) ? value : null;
        // Accepts digits and a sign only: "-5" is read, but " 5" and "1,000" are not.
        if (type == typeof(int)) return int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole) ? whole : null;
        // Without the '#', a Vector4 is read as numbers further below.
        if (type == typeof(Vector4) && text.StartsWith('#')) return Colours.TryParse(text, out var colour) ? colour : null;
        if (type == typeof(Vector4[])) return ParseColours(text.Split(','));
        if (type == typeof(Material)) return ContentStore.LoadNow<Material>(text).Result;
        if (type == typeof(string[])) return text.Split(',', StringSplitOptions.TrimEntries);

        // What is left is read as numbers between commas. One unreadable part makes the whole text
        // invalid.
        var numbers = new List<float>();
        foreach (var part in text.Split(','))
        {
            if (!float.TryParse(part, CultureInfo.InvariantCulture, out var number)) return null;
            numbers.Add(number);
        }
        // A single number fills all parts: "2" gives a Vector3 of (2, 2, 2), while "2,3" gives (2,
        // 3, 0). Counts that do not fit, such as three for a Vector4, give null. Arrays take any
        // count, and int[] cuts off fractions, so 2.7 becomes 2.
        return (numbers.Count, type) switch
        {
            (1, _) when type == typeof(float) => numbers[0],
            (1, _) when type == typeof(Vector2) => new Vector2(numbers[0]),
            (1, _) when type == typeof(Vector3) => new Vector3(numbers[0]),
            (1, _) when type == typeof(Vector4) => new Vector4(numbers[0]),
            (2, _) when type == typeof(Vector2) => new Vector2(numbers[0], numbers[1]),
            (2, _) when type == typeof(Vector3) => new Vector3(numbers[0], numbers[1], 0),
            // Two numbers for the four sides of a padding: the first for left and right, the second for top and bottom.
            (2, _) when type == typeof(Vector4) => new Vector4(numbers[0], numbers[1], numbers[0], numbers[1]),
            (3, _) when type == typeof(Vector3) => new Vector3(numbers[0], numbers[1], numbers[2]),
            (4, _) when type == typeof(Vector4) => new Vector4(numbers[0], numbers[1], numbers[2], numbers[3]),
            _ when type == typeof(float[]) => numbers.ToArray(),
            _ when type == typeof(int[]) => numbers.ConvertAll(number => (int)number).ToArray(),
            _ => null,
        };
    }

    private static Vector4[]? ParseColours(string[] texts)
    {
        var colours = new Vector4[texts.Length];
        for (var i = 0; i < texts.Length; i++)
        {
            // Spaces around the commas are allowed, but one wrong colour rejects the whole list.
            if (!Colours.TryParse(texts[i].Trim(), out colours[i])) return null;
        }
        return colours;
    }

    /// <summary>
    /// A property runs its setter, so the order of attributes can matter. This is why the reader
    /// sets "value" last.
    /// </summary>
    private void Set(Component component, object value)
    {
        if (asField is not null) asField.SetValue(component, value);
        else asProperty!.SetValue(component, value);
    }
}
