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

    /// <summary>The record is there, perhaps anew.</summary>
    protected virtual void WhenArrived() => OnRefresh();

    /// <summary>Takes what the event gives for a day, a task or draws. All windows are up to date afterwards.</summary>
    protected void Claim(EventClaim claim, int id) => Ask(one.Claims[claim], Protocol.Request(one.Claims[claim], id), _ =>
    {
        EventRules.DoClaim(Player, one, Record, claim, id);
        UIHelper.ShowRewards([.. EventRules.GiftsOf(one, claim).First(gift => gift.Id == id).Rewards.Select(goods => new Reward(goods))]);
    });

    private void WhenEventChanged(GameEvent changed)
    {
        if (changed == one) WhenArrived();
    }
}
