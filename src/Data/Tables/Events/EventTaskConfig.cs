namespace Data;

/// <summary>A task of an event, or a chest for points in its mini-game.</summary>
public abstract class EventTaskConfig
{
    public abstract int Id { get; init; }

    /// <summary>Part of the event that the task belongs to; 0 if the event has only one part.</summary>
    public virtual int Group { get; init; }

    public abstract string Text { get; init; }

    /// <summary><see cref="TaskConditionType"/>.</summary>
    public abstract int Condition { get; init; }

    public abstract long Target { get; init; }
    public abstract List<GoodsEntry> Rewards { get; init; }
}
