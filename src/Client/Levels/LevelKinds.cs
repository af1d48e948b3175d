using System.Reflection;

namespace Client;

/// <summary>Names the level type that a class plays. The loader finds the class by this attribute.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class LevelKindAttribute(ELevelType type) : Attribute
{
    public ELevelType Type { get; } = type;
}

/// <summary>Finds the class of each level type, and creates its levels.</summary>
public static class LevelKinds
{
    private static readonly Dictionary<ELevelType, Type> Classes = (
        from level in typeof(BaseLevel).Assembly.GetTypes()
        where level.IsSubclassOf(typeof(BaseLevel))
        let kind = level.GetCustomAttribute<LevelKindAttribute>(inherit: false)
        where kind is not null
        select (kind.Type, level)).ToDictionary();

    public static bool Exists(ELevelType type) => Classes.ContainsKey(type);

    /// <summary>Adds the level to the open scene. Does nothing for types without a class.</summary>
    public static void Create(ELevelType type)
    {
        if (Classes.TryGetValue(type, out var level)) new SceneObject(level.Name).Add((BaseLevel)Activator.CreateInstance(level)!);
    }
}
