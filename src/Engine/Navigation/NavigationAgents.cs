namespace Engine;

/// <summary>Plans the ways of all agents.</summary>
public static class NavigationAgents
{
    internal static void Update() { }
}
