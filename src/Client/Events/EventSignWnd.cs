namespace Client;

/// <summary>The calendar of an event, with a gift for every day. Some events also have chests for a certain number of days.</summary>
public abstract class EventSignWnd(GameEvent gameEvent) : EventWnd(gameEvent)
{
    public UIElement RootChest = null!;
    public UISlider SliderExp = null!;
    public UIText TextExp = null!;
    public UIDailyChestItem UIDailyChestItem = null!;
    public SevenSignItem[] SevenSignItems = null!;

    /// <summary>The day that the player has reached, and the gifts that he has claimed.</summary>
    protected virtual ActivityStateData Days => new() { Value = Record.SignDay, ClaimedMask = Record.SignMask };

    public override void OnRefresh()
    {
        base.OnRefresh();
        var days = Days;
        foreach (var (cell, row) in SevenSignItems.Zip(Event.Signs())) cell.Bind(row, days);
        RootChest.SetActive(Event.SignChests().Count > 0);
        if (Event.SignChests().Count > 0) ShowChests(days.Value);
    }

    protected virtual void Claim(int day) => Claim(EventClaim.Sign, day);

    private void ShowChests(int today)
    {
        TextExp.Text = LanguageManager.Instance.LanguageFormat("sign.day", today);
        SliderExp.Value = today;
        UIDailyChestItem.Fill(Event.SignChests(), (chest, row) =>
        {
            chest.Bind(id: row.Day, row.Rewards, need: row.Day, have: today, Record.SignChestMask);
            chest.StandOver(SliderExp, row.Day);
        });
    }

    private void OnClickButtonReward(SevenSignItem day)
    {
        if (day.IsReady) Claim(day.Config.Day);
    }

    private void OnClickButtonChest(UIDailyChestItem chest)
    {
        if (chest.IsReady) Claim(EventClaim.SignChest, chest.Id);
        else if (!chest.IsClaimed) chest.Explain();
    }
}
