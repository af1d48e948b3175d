namespace Client;

/// <summary>The magic cards picked in this fight.</summary>
public sealed class BattleCardComponent : EntityComponent;
