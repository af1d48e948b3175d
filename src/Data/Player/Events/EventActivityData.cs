namespace Data;

/// <summary>How the player stands with an event. Each event has some of these fields, under numbers of its own from 3 on. Masks: bit = day or row.</summary>
public abstract class EventActivityData
{
    [ProtoMember(1)] public int UserId { get; set; }
    /// <summary>Not read by the game.</summary>
    [ProtoMember(2)] public long ServerStamp { get; set; }

    public virtual List<EventTaskData> Tasks { get; set; } = [];

    /// <summary>Sign-in rows up to this day are open.</summary>
    public virtual int SignDay { get; set; }
    public virtual int SignMask { get; set; }
    public virtual int SignChestMask { get; set; }

    /// <summary>Lucky draws for an advertisement.</summary>
    public virtual int AdDrawsLeft { get; set; }
    public virtual int DrawCount { get; set; }
    public virtual int DrawChestMask { get; set; }

    public virtual int TotalScore { get; set; }
    public virtual int BestScore { get; set; }
    public virtual long TotalDamage { get; set; }

    public virtual int EndlessBest { get; set; }
    /// <summary>Where the next endless run begins.</summary>
    public virtual int EndlessWave { get; set; }
}
