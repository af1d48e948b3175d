namespace Client;

/// <summary>The runner is steered by a stick over the lower half, which also tells how far it is pulled.</summary>
public sealed class FightMiniValentinesDayWnd() : MiniGameWnd(learnt: 30)
{
    public UIElement InputMove = null!;

    protected override void Follow(MiniGameLevel played)
    {
        base.Follow(played);
        InputMove.SetActive(true);
        MoveHint(Anchor.Top, -560);
    }
}

/// <summary>The bud waits for a press: at the start, and when it has been fished out.</summary>
public sealed class FightMiniSpringDayWnd : MiniGameWnd
{
    private BlossomBounce? game;

    protected override void Follow(MiniGameLevel played)
    {
        base.Follow(played);
        game = played.Game<BlossomBounce>();
    }

    protected override void WhenFrame(float delta) => TextStart.SetActive(game is { IsWaiting: true });
}

/// <summary>Blade toss goes from wheel to wheel.</summary>
public sealed class FightMiniAnniversaryBladeTossWnd : MiniGameWnd
{
    public UIText TextLevel = null!;

    protected override void Follow(MiniGameLevel played)
    {
        base.Follow(played);
        TextLevel.SetActive(true);
        MoveHint(Anchor.Bottom, 704);
        CheckLevel(1);
        played.Game<BladeTossGame>().StageChanged += CheckLevel;
    }

    private void CheckLevel(int level) => TextLevel.Text = LanguageManager.Instance.LanguageFormat("game.wheel", level);
}

/// <summary>Three layers of the cake may fall.</summary>
public sealed class FightMiniAnniversaryStackTumbleWnd : MiniGameWnd
{
    public UIElement Lives = null!;
    public UIElement[] RebornCoins = null!;

    protected override void Follow(MiniGameLevel played)
    {
        base.Follow(played);
        Lives.SetActive(true);
        played.Game<CakeTower>().LivesChanged += CheckRebornCoin;
    }

    private void CheckRebornCoin(int count)
    {
        for (var i = 0; i < RebornCoins.Length; i++) RebornCoins[i].SetActive(i < count);
    }
}
