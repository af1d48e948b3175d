namespace Engine;

/// <summary>Everybody who is on his way.</summary>
internal static class NavigationAgents
{
    public static readonly List<NavigationAgent> All = [];

    public static void Update()
    {
        foreach (var agent in All) agent.Update();
    }
}
