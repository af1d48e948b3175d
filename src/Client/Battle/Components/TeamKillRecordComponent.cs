namespace Client;

/// <summary>Counts kills, deaths and what they bring in team modes.</summary>
public sealed class TeamKillRecordComponent : EntityComponent
{
    /// <summary>Something that the unit got; counted by item.</summary>
    public void AddStat(int itemId, float value) { }
}
