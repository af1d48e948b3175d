namespace Engine;

/// <summary>Name in template files. Without it, members are written in lower case with hyphens, and components like their class.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class TemplateNameAttribute(string name) : Attribute
{
    public string Name => name;
}
