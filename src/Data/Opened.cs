namespace Data;

/// <summary>Events and modes that the option --open has opened, whatever their dates and conditions say.</summary>
public static class Opened
{
    public const string IdleBattle = "idle-battle";

    /// <summary>All names that can be opened this way.</summary>
    public static readonly string[] Choices = [.. GameEvents.All.Select(gameEvent => gameEvent.Name), IdleBattle];

    public static string[] Names { get; set; } = [];

    public static bool Has(string name) => Names.Contains(name);
}
