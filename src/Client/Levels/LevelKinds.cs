using System.Reflection;

namespace Client;

/// <summary>Says which kind of level a class plays; the loader finds it by this.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class LevelKindAttribute(ELevelType type) : Attribute
{
    public ELevelType Type { get; } = type;
}

/// <summary>All levels that can be played.</summary>
public static class LevelKinds
{
    private static readonly Dictionary<ELevelType, Type> Known = (
        from level in typeof(BaseLevel).Assembly.GetTypes()
        where level.IsSubclassOf(typeof(BaseLevel))
        let kind = level.GetCustomAttribute<LevelKindAttribute>(false)
        where kind is not null
        select (kind.Type, level)).ToDictionary();

    public static bool Exists(ELevelType type) => Known.ContainsKey(type);

    /// <summary>Puts the level's own object into the open scene; some scenes need none.</summary>
    public static void Create(ELevelType type)
    {
        if (Known.TryGetValue(type, out var level)) new SceneObject(level.Name).Add((BaseLevel)Activator.CreateInstance(level)!);
    }
}
