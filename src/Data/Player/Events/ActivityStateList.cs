namespace Data;

/// <summary>The player's progress in all activities: daily offers, cards, events and so on.</summary>
[ProtoContract]
public sealed class ActivityStateList
{
    [ProtoMember(1)] public int UserId { get; set; }
    [ProtoMember(2)] public OrderedDictionary<ActivityType, ActivityStateData> States { get; set; } = [];

    /// <summary>
    /// Goes on using the objects of earlier states, with their new values: open windows, and changes that wait for an answer, hold references to them.
    /// </summary>
    public void ReuseStatesOf(ActivityStateList earlier)
    {
        for (var i = 0; i < States.Count; i++)
        {
            var (id, state) = States.GetAt(i);
            if (earlier.States.GetValueOrDefault(id) is not { } existing) continue;
            existing.CopyFrom(state);
            States.SetAt(i, existing);
        }
    }
}

[ProtoContract]
public sealed class ActivityStateData
{
    [ProtoMember(1)] public ActivityType Id { get; set; }
    [ProtoMember(2)] public ActivityState State { get; set; }
    /// <summary>Days signed in, attempts left (see <see cref="Left"/>) or other progress, depending on the activity.</summary>
    [ProtoMember(3)] public int Value { get; set; }
    /// <summary>One bit for each claimed reward, by its number. For chests of the shop it is the number of draws.</summary>
    [ProtoMember(4)] public int ClaimedMask { get; set; }
    /// <summary>The same for the second reward, where an activity has two with the same number. For the chapter investment that is the free one.</summary>
    [ProtoMember(5)] public int ExtraClaimedMask { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(6)] public long Time { get; set; }
    /// <summary>Number of attempts or meals that were bought today. For the lucky wheel the number of turns that are left.</summary>
    [ProtoMember(7)] public int BuyCount { get; set; }

    /// <summary>How often the player can still do this today. Modes, companions and quick idle rewards store it as their <see cref="Value"/>.</summary>
    public int Left
    {
        get => Value;
        set => Value = value;
    }

    public void CopyFrom(ActivityStateData other)
    {
        State = other.State;
        Value = other.Value;
        ClaimedMask = other.ClaimedMask;
        ExtraClaimedMask = other.ExtraClaimedMask;
        Time = other.Time;
        BuyCount = other.BuyCount;
    }
}
