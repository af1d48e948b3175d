using static Client.EventPage;

namespace Client;

/// <summary>The entrance of the event around the lunar new year: a boss, gifts for signing in, cards to turn over, a shop and outfits.</summary>
public sealed class SpringFestivalWnd() : EventHubWnd(GameEvents.SpringFestival, SoloBoss, Sign, Cards, PackShop, Skin);

public sealed class SpringFestivalBackgroundWnd() : EventBackdropWnd(GameEvents.SpringFestival);

public sealed class SpringFestivalSignWnd() : EventSignWnd(GameEvents.SpringFestival);

/// <summary>The page of a boss who can be fought only a few times a day.</summary>
public sealed class SpringFestivalChallengeWnd() : EventGameWnd(EventGame.SoloBoss)
{
    public UIText TextCount = null!;

    private int AttemptsLeft => ((SpringFestivalActivityData)Record).ChallengeTimesLeft;

    public override void OnRefresh()
    {
        base.OnRefresh();
        TextCount.SetActive(true);
        TextCount.Text = LanguageManager.Instance.LanguageFormat("mode.attempts", AttemptsLeft, Event.Row?.MaxCount);
        // "dear" is the red of prices that the player cannot pay.
        TextCount.Style = AttemptsLeft > 0 ? "label" : "label dear";
    }

    /// <summary>Starts the battle if an attempt is left. The server takes it only when the battle is over.</summary>
    protected override void Begin()
    {
        if (AttemptsLeft > 0) base.Begin();
        else Tip(Refusal.Limit);
    }
}

public sealed class SpringFestivalShopWnd() : EventPackShopWnd(GameEvents.SpringFestival);

public sealed class SpringFestivalSkinWnd() : EventSkinWnd(GameEvents.SpringFestival);

public sealed class SpringFestivalChestWnd() : EventChestWnd(GameEvents.SpringFestival);

public sealed class SpringFestivalRankWnd() : EventRankWnd(
    GameEvents.SpringFestival,
    static (row, score) => row.TotalDamage(score));

public sealed class FightSpringFestivalResultWnd() : EventResultWnd(EOpCode.RequestFinishSpringFestivalLevelCmd)
{
    protected override RequestMessage Report(GamePveLevel level, OrderedDictionary<int, int> drops) => new FinishSpringFestivalLevelRequest(
        LevelContext.StageId, level.Wave, drops, level.TotalDamage, LevelContext.ItemReviveCount, Protocol.ClientStamp);

    protected override string FormatResult(GamePveLevel level) => FormatDamage(level);
}
