namespace Client;

/// <summary>Base class of windows that need the player's record in an event. <see cref="EventWnd"/> adds picture, time and tokens.</summary>
public abstract class EventBaseWnd(GameEvent gameEvent) : WindowComponent
{
    protected GameEvent Event => gameEvent;

    /// <summary>The player's record in the event. It is empty until the event's entrance has requested it. The Moon Festival has none.</summary>
    protected EventActivityData Record => ActivityDataManager.Instance.RecordOf(gameEvent)!;

    public override void Init()
    {
        base.Init();
        ActivityDataManager.Instance.EventChanged += WhenEventChanged;
    }

    public override void UnInit()
    {
        ActivityDataManager.Instance.EventChanged -= WhenEventChanged;
        RedPointManager.Instance.Request();
        base.UnInit();
    }

    /// <summary>Opens one of the event's pages, such as the one from which a battle was started. Only entrances have pages.</summary>
    public virtual void Enter(EventPage page) { }

    /// <summary>Called whenever the player's record has arrived from the server.</summary>
    protected virtual void WhenRecordArrived() => OnRefresh();

    /// <summary>Claims what an event gives for a day, a task or a number of draws, and updates all windows.</summary>
    public static void Claim(GameEvent gameEvent, EventClaim claim, int id)
    {
        var code = gameEvent.Claims[claim];
        var record = ActivityDataManager.Instance.RecordOf(gameEvent)!;
        ChangePlayer(code, Protocol.Request(code, id), player => EventRules.DoClaim(player, gameEvent, record, claim, id),
            rewards: EventRules.GiftsOf(gameEvent, claim).First(gift => gift.Id == id).Rewards);
    }

    protected void Claim(EventClaim claim, int id) => Claim(gameEvent, claim, id);

    private void WhenEventChanged(GameEvent changed)
    {
        if (changed == gameEvent) WhenRecordArrived();
    }
}
