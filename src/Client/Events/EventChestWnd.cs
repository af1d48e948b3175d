namespace Client;

/// <summary>Shows the chests that the player earns in the battles of an event.</summary>
public abstract class EventChestWnd(GameEvent gameEvent) : ChestLadderWnd
{
    public UIText TextTitle = null!;
    public UISummerJubileeItem UISummerJubileeItem = null!;

    private int part;
    private UISummerJubileeItem? current;

    public override void Init()
    {
        TextTitle.Key = gameEvent.Title;
        TextTitle.Picture = gameEvent.Symbol;
        TextTitle.Tone = gameEvent.Tone;
        base.Init();
    }

    /// <summary>Chooses the battle whose chests are shown, for events with two battles.</summary>
    /// <param name="part">Number of the battle within the event, see <see cref="GameEvent.PartOf"/>.</param>
    public void BindType(int part)
    {
        this.part = part;
        OnRefresh();
    }

    public override void OnRefresh()
    {
        var record = ActivityDataManager.Instance.RecordOf(gameEvent)!;
        var chests = new List<UISummerJubileeItem>();
        UISummerJubileeItem.Fill(gameEvent.TasksOf(part), (chest, row) =>
        {
            chest.Bind(row, record);
            chests.Add(chest);
        });
        current = ShowNext(chests);
    }

    private void OnClickButtonReward()
    {
        if (current is not null) EventBaseWnd.Claim(gameEvent, EventClaim.Task, current.Row.Id);
    }
}
