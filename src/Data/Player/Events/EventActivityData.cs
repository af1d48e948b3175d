namespace Data;

/// <summary>
/// The player's progress in an event. Each event stores only the fields that it needs, under its own numbers from 3 on.
/// Masks have one bit for each claimed reward, by its day or id.
/// </summary>
public abstract class EventActivityData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(2)] public long ServerStamp { get; set; }

    public virtual List<EventTaskData> Tasks { get; set; } = [];

    /// <summary>Current day of the event. The sign-in rewards up to this day can be claimed.</summary>
    public virtual int SignDay { get; set; }
    public virtual int SignMask { get; set; }
    public virtual int SignChestMask { get; set; }

    /// <summary>Number of draws that the player can still pay by watching a video.</summary>
    public virtual int AdDrawsLeft { get; set; }
    public virtual int DrawCount { get; set; }
    public virtual int DrawChestMask { get; set; }

    public virtual int TotalScore { get; set; }
    public virtual int BestScore { get; set; }
    public virtual long TotalDamage { get; set; }

    /// <summary>Most kills in one endless battle. For Christmas the best score in Crystal Rush.</summary>
    public virtual int EndlessBest { get; set; }
    /// <summary>Highest wave of endless battles, at which the next one of the Summer Jubilee begins. For Christmas the total score in Crystal Rush.</summary>
    public virtual int EndlessWave { get; set; }

    /// <summary>Takes over all values of a newer record of the same event.</summary>
    public void CopyFrom(EventActivityData newer)
    {
        foreach (var property in GetType().GetProperties()) property.SetValue(this, property.GetValue(newer));
    }
}
