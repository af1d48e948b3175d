namespace Client;

/// <summary>A card that gives rewards at once and every day.</summary>
public sealed class MonthCardItem : UIView
{
    /// <summary>Tone and emblem of each card, and its benefits besides the rewards.</summary>
    private static readonly Dictionary<ActivityType, (string Tone, string Emblem, (string Picture, string Text)[] Gains)> Looks = new()
    {
        [ActivityType.MonthCard] = ("rare", "calendar:gold",
        [
            ("fast-forward-button:green", "card.sweep"), ("anvil:steel", "card.workshop"),
            ("power-lightning:lightning", "card.energy.20"), ("anvil-impact:fire", "card.break.2"),
        ]),
        [ActivityType.HighMonthCard] = ("epic", "queen-crown:gold",
        [
            ("film-projector:steel", "card.videos"), ("camping-tent:leather", "card.camp"),
            ("card-draw:epic", "card.magic"), ("power-lightning:lightning", "card.energy.80"),
        ]),
        [ActivityType.PermanentMonthCard] = ("legendary", "infinity:gold",
        [
            ("crossed-swords:steel", "card.attempts"), ("power-lightning:lightning", "card.energy.100"), ("anvil-impact:fire", "card.break.3"),
        ]),
    };

    public UIImage ImageEmblem = null!;
    public UIText TextName = null!, TextReceived = null!, ButtonBuy = null!, TextGain = null!;

    /// <summary>The line that says how long the card is active.</summary>
    public UIText State = null!;
    public UIElement ButtonReward = null!;
    public RewardItem First = null!, Daily = null!;

    /// <summary>Raised when the player buys the card or claims its rewards of the day.</summary>
    public UIEvent PointerClick = new();

    [NotCopied] public ActivityType Activity { get; private set; }

    public RechargeConfig Row => RechargeConfigTable.Instance.Get(ActivityConfigTable.Instance.Get((int)Activity)!.RechargeId)!;

    [NotCopied] public bool IsBought { get; private set; }

    /// <param name="activity">Activity that stands for the card.</param>
    /// <param name="isBought">Whether the card is active.</param>
    /// <param name="state">State of today's rewards.</param>
    /// <param name="left">Time until the card expires; null if it never does.</param>
    public void Bind(ActivityType activity, bool isBought, ActivityState state, TimeSpan? left)
    {
        Activity = activity;
        IsBought = isBought;
        var texts = LanguageManager.Instance;
        var look = Looks[activity];
        ((UIElement)Transform).Tone = look.Tone;
        ImageEmblem.Picture = look.Emblem;
        TextGain.Fill(look.Gains, static (line, gain) => (line.Picture, line.Key) = gain);
        TextName.Text = texts.GetValue(Row.ProductName);
        // Only this card expires, after 30 days.
        var offer = activity == ActivityType.HighMonthCard ? "card.idle.month" : "card.idle";
        State.Text = !isBought ? texts.GetValue(offer)
            : left is { } time ? TimeHelper.ConvertToShortDHMS((int)time.TotalSeconds) : texts.GetValue("card.active");
        ButtonBuy.Text = PurchaseManager.Instance.GetPriceText(Row.ProductId);
        ButtonBuy.SetActive(!isBought);
        ButtonReward.SetActive(isBought && state == ActivityState.Finished);
        TextReceived.SetActive(isBought && state == ActivityState.Received);
        TextReceived.Text = texts.LanguageFormat("offer.next", TimeHelper.ConvertToShortDHMS((int)TimeHelper.UntilTomorrow.TotalSeconds));
        First.Fill(Row.FirstRewards);
        Daily.Fill(Row.DailyRewards);
    }

    private void OnClickButton() => PointerClick.Raise(Object);
}
