namespace Client;

/// <summary>A lucky draw of an event, for tickets or a video. A number of draws earns a chest. The server draws before the animation starts.</summary>
public abstract class EventDrawWnd(GameEvent gameEvent) : EventWnd(gameEvent)
{
    public UIImage ImageBoard = null!;
    public UIElement Lamps = null!, Nofify_Ad = null!, RootChest = null!;

    /// <summary>Number of draws that are left for a video.</summary>
    public UIText TextCount = null!;
    public UIText TextChest = null!, TextChestCount = null!;
    public UIButton ButtonAd = null!, ButtonRewardChest = null!;
    public UISlider SliderChest = null!;
    public PriceItem PriceItem = null!;
    public RewardItem RewardItemChest = null!;

    protected DrawChestConfig? Chest { get; private set; }

    /// <summary>Whether a draw is still being shown. Until it ends, no other can be started and no chest claimed.</summary>
    protected abstract bool IsBusy { get; }

    /// <summary>Number of draws that the player pays for at once.</summary>
    protected abstract int Count { get; }

    /// <summary>Number of draws for which the player has tickets, up to a limit. Without a ticket it is 1, so that the price of a draw is shown.</summary>
    protected int MaxCount => Math.Max(1, EventRules.DrawsFor(Player, Event));

    protected GoodsEntry Ticket => Event.DrawCost()!;

    protected bool IsChestClaimed => Chest is { } chest && RandomUtil.HasBit(Record.DrawChestMask, chest.Id);

    /// <summary>Shows with an animation what was drawn, and then the rewards.</summary>
    protected abstract void Play(List<int> prizeIds, List<Reward> rewards);

    public override void Init()
    {
        base.Init();
        ImageBoard.Load($"bg/event/board/{Event.Name}");
        // The picture lights every other lamp. Turned by 90 degrees, it lights the others.
        Tweens.Call(0.5f, () => Lamps.LocalEulerAngles += new Vector3(0, 0, 90)).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    public override void OnRefresh()
    {
        PropItem.ShowOwned(Ticket.SubType);
        TextCount.Text = $"{Record.AdDrawsLeft}";
        ButtonAd.Interactable = Record.AdDrawsLeft > 0;
        Nofify_Ad.SetActive(Record.AdDrawsLeft > 0);
        PriceItem.Bind(new GoodsEntry { MainType = Ticket.MainType, SubType = Ticket.SubType, Number = Ticket.Number * Count });
        ShowChest();
    }

    /// <summary>Shows the first chest that has not been claimed, or else the last one.</summary>
    private void ShowChest()
    {
        var chests = Event.DrawChests();
        Chest = chests.FirstOrDefault(row => !RandomUtil.HasBit(Record.DrawChestMask, row.Id)) ?? chests.LastOrDefault();
        if (Chest is not { } chest) return;
        TextChest.Text = LanguageManager.Instance.LanguageFormat("draw.chest", chest.Draws);
        TextChestCount.Text = $"{Record.DrawCount}/{chest.Draws}";
        SliderChest.Value = chest.Draws < 1 ? 1 : (float)Record.DrawCount / chest.Draws;
        ButtonRewardChest.SetActive(!IsChestClaimed);
        ButtonRewardChest.Interactable = Record.DrawCount >= chest.Draws;
        RewardItemChest.Fill(chest.Rewards);
    }

    private void OnClickButtonSpin()
    {
        if (!IsBusy && CanPay([Ticket])) Draw(DrawRequest.WithTickets, Count);
    }

    /// <summary>Draws for a video. After the event has ended, nobody has to watch one for a draw that the server refuses.</summary>
    private void OnClickButtonAd()
    {
        if (IsBusy) return;
        if (Event.IsOpen) AdManager.Instance.ShowRewardedAd(() => Draw(DrawRequest.WithVideo, count: 1));
        else Tip(Refusal.Closed);
    }

    private void Draw(int type, int count)
    {
        var record = Record;
        List<Reward> rewards = [];
        ChangePlayer<LuckySpinReply>(Event.DrawCode, Protocol.Request(Event.DrawCode, type, count), (player, drawn) =>
        {
            rewards = EventRules.DoDraw(player, Event, record, type == DrawRequest.WithVideo, count, drawn.IDs);
            return Refusal.None;
        }, drawn =>
        {
            if (IsDestroyed) UIHelper.ShowRewards(rewards);
            else Play(drawn.IDs, rewards);
        });
    }

    private void OnClickButtonRewardChest()
    {
        if (!IsBusy && Chest is { } chest) Claim(EventClaim.DrawChest, chest.Id);
    }
}
