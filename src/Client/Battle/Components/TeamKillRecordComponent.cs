namespace Client;

/// <summary>Counts kills, deaths and what they bring in team modes.</summary>
public sealed class TeamKillRecordComponent : EntityComponent;
