namespace Engine;

/// <summary>The name of a member in template files, where it is not the member's own in lower case with hyphens.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class AuthoredAttribute(string name) : Attribute
{
    public string Name => name;
}
