namespace Client;

/// <summary>Shows the chests that the player earns in the battles of an event.</summary>
public abstract class EventChestWnd(GameEvent one) : ChestLadderWnd
{
    public UIText TextTitle = null!;
    public UISummerJubileeItem UISummerJubileeItem = null!;

    private int part;
    private UISummerJubileeItem? current;

    public override void Init()
    {
        TextTitle.Key = one.Title;
        TextTitle.Picture = one.Symbol;
        TextTitle.Tone = one.Tone;
        base.Init();
    }

    /// <summary>Chooses the battle whose chests are shown, for events with two battles.</summary>
    public void BindType(int type)
    {
        part = type;
        OnRefresh();
    }

    public override void OnRefresh()
    {
        var record = ActivityDataManager.Instance.RecordOf(one)!;
        var chests = new List<UISummerJubileeItem>();
        UISummerJubileeItem.Fill(one.TasksOf(part), (chest, row) =>
        {
            chest.Bind(row, record);
            chests.Add(chest);
        });
        current = (UISummerJubileeItem?)ShowNext(chests);
    }

    private void OnClickButtonReward()
    {
        if (current is not null) EventBaseWnd.Claim(one, EventClaim.Task, current.Row.Id);
    }
}
