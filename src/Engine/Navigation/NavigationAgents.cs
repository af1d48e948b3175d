namespace Engine;

/// <summary>All active agents. Their paths are updated before each step of the physics.</summary>
internal static class NavigationAgents
{
    public static readonly List<NavigationAgent> All = [];

    public static void Update()
    {
        foreach (var agent in All) agent.Update();
    }
}
