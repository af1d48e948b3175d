using static Client.EventPage;

namespace Client;

public sealed class AnniversaryWnd() : EventHubWnd(GameEvents.Anniversary, CakeGame, BladeGame, Draw, Shop);

public sealed class AnniversaryBackgroundWnd() : EventBackdropWnd(GameEvents.Anniversary);

/// <summary>The page of the cake tower, which the names of its windows call "stack tumble".</summary>
public sealed class AnniversaryMiniGameStackTumbleWnd() : EventGameWnd(EventGame.CakeTower);

public sealed class AnniversaryMiniGameBladeTossWnd() : EventGameWnd(EventGame.BladeToss);

public sealed class AnniversaryLuckySpinWnd() : ReelDrawWnd(GameEvents.Anniversary);

public sealed class AnniversaryShopWnd() : EventPackShopWnd(GameEvents.Anniversary, isNewDaily: false);

public sealed class AnniversaryRankWnd() : EventRankWnd(
    GameEvents.Anniversary,
    static (row, score) => row.Fraction(score), // best score in the cake tower
    static (row, score) => row.Fraction(score)); // best score in blade toss

/// <summary>Blade toss: also shows the number of the wheel that the player has reached.</summary>
public sealed class FightMiniAnniversaryBladeTossWnd : MiniGameWnd
{
    public UIText TextLevel = null!;

    private int wheel = 1;

    public override void OnRefresh() => TextLevel.Text = LanguageManager.Instance.LanguageFormat("game.wheel", wheel);

    protected override void ListenTo(MiniGameLevel played)
    {
        base.ListenTo(played);
        TextLevel.SetActive(true);
        MoveHint(Anchor.Bottom, y: 704);
        played.Game<BladeTossGame>().StageChanged += CheckLevel;
    }

    private void CheckLevel(int level)
    {
        wheel = level;
        OnRefresh();
    }
}

/// <summary>The cake tower: also shows the player's three lives. Each new layer that falls off the tower costs one.</summary>
public sealed class FightMiniAnniversaryStackTumbleWnd : MiniGameWnd
{
    private const float LossTime = 0.35f;

    public UIElement Lives = null!;

    /// <summary>A heart for each life.</summary>
    public UIElement[] RebornCoins = null!;

    protected override void ListenTo(MiniGameLevel played)
    {
        base.ListenTo(played);
        Lives.SetActive(true);
        played.Game<CakeTower>().LivesChanged += CheckRebornCoin;
    }

    /// <summary>Lets the heart of the life that was lost shrink away.</summary>
    private void CheckRebornCoin(int livesLeft) =>
        Tweens.Scale(RebornCoins[livesLeft].Transform, 0, LossTime).Ease(Ease.InBack).On(TweenClock.Unscaled).Id(this);
}

public sealed class FightMiniAnniversaryResultWnd() : MiniGameResultWnd(
    EOpCode.RequestFinishAnniversaryLevelCmd,
    static (stage, score) => new FinishAnniversaryLevelRequest(
        stage, stage == StageIds.CakeTower ? score : 0, stage == StageIds.BladeToss ? score : 0, Protocol.ClientStamp));
