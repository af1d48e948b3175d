namespace Data;

/// <summary>What is open out of its time and without its conditions, because whoever started the program wished so.</summary>
public static class Opened
{
    public const string IdleBattle = "idle-battle";

    /// <summary>All that can be opened that way.</summary>
    public static readonly string[] Choices = [.. GameEvents.All.Select(one => one.Name), IdleBattle];

    public static string[] Names { get; set; } = [];

    public static bool Has(string name) => Names.Contains(name);
}
