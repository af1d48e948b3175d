namespace Data;

/// <summary>A task of an event, or a chest for the scores of its mini-game.</summary>
public abstract class EventTaskConfig
{
    public abstract int Id { get; init; }

    /// <summary>The part of the event that the task belongs to; 0 where the event has one alone.</summary>
    public virtual int Group { get; init; }

    public abstract string Text { get; init; }

    /// <summary><see cref="TaskConditionType"/>.</summary>
    public abstract int Condition { get; init; }

    public abstract long Target { get; init; }
    public abstract List<GoodsEntry> Rewards { get; init; }
}
