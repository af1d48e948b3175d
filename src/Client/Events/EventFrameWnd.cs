namespace Client;

/// <summary>Belongs to an event of the year and knows how the player stands there. A frame over other windows needs no more than this.</summary>
public abstract class EventFrameWnd(GameEvent one) : WindowComponent
{
    protected GameEvent Event => one;

    /// <summary>Empty until the event's entrance has asked for it. The Moon Festival has none.</summary>
    protected EventActivityData Record => ActivityDataManager.Instance.RecordOf(one)!;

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

    /// <summary>Leads on to one of its pages, for somebody who comes back from there. Only entrances have pages.</summary>
    public virtual void Enter(EventPage page) { }

    /// <summary>The record is there, perhaps anew.</summary>
    protected virtual void WhenArrived() => OnRefresh();

    /// <summary>Takes what an event gives for a day, a task or draws. All windows are up to date afterwards.</summary>
    public static void Claim(GameEvent one, EventClaim claim, int id) => Ask(one.Claims[claim], Protocol.Request(one.Claims[claim], id), _ =>
    {
        UIHelper.ShowRewards(EventRules.GiftsOf(one, claim).First(gift => gift.Id == id).Rewards);
        Follow(EventRules.DoClaim(Player, one, ActivityDataManager.Instance.RecordOf(one)!, claim, id));
    });

    protected void Claim(EventClaim claim, int id) => Claim(one, claim, id);

    private void WhenEventChanged(GameEvent changed)
    {
        if (changed == one) WhenArrived();
    }
}
