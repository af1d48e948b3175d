namespace Client;

/// <summary>The result of a battle of an event: the one number that counts there, and the rewards.</summary>
/// <param name="code">Request that reports the result.</param>
/// <param name="title">Language key of the title; null for the name of the stage.</param>
public abstract class EventResultWnd(EOpCode code, string? title = null) : BattleResultWnd(code)
{
    public UIText TextTitle = null!, TextResult = null!, TextTime = null!, TextKillerCount = null!;
    public UIImage ImageHero = null!;
    public UIElement Stand = null!, Root = null!, NewBest = null!;

    public override void Init()
    {
        this.Tone = Stand.Tone = TextTitle.Tone = EventGame.Of(LevelContext.StageId)?.Event.Tone;
        TextTitle.Key = title ?? LevelContext.StageConfig?.Name ?? "";
        base.Init();
        ImageHero.Load(GetFigure("cheer", Player.UserAttributes.HeroId));
        AudioPoolManager.Instance.PlaySound("snd/victory");
    }

    protected override RequestMessage MakeReport() => Report(GamePveLevel.Instance!, CollectDrops());

    protected abstract RequestMessage Report(GamePveLevel level, OrderedDictionary<int, int> drops);

    protected abstract string FormatResult(GamePveLevel level);

    /// <summary>Whether the number of defeated foes is shown as well, where something else counts.</summary>
    protected virtual bool ShowsKills => false;

    /// <summary>Number that is compared with the player's best; 0 where there is no best.</summary>
    protected virtual long Score(GamePveLevel level) => 0;

    protected override void ApplyOtherChanges(PlayerData player) => Pay(player);

    protected override void ShowInfo()
    {
        var level = GamePveLevel.Instance!;
        TextResult.Text = FormatResult(level);
        TextTime.Text = TimeHelper.ConvertSecondsToMS(level.ElapsedSeconds - level.SkippedSeconds);
        TextKillerCount.Text = UIHelper.FormatNumber(level.KillCount);
        TextKillerCount.SetActive(ShowsKills);
        NewBest.SetActive(EventGame.Of(LevelContext.StageId) is { } game && Score(level) > game.ReadResult(game.Record).Value);
        Root.SetActive(true);
    }

    protected static string FormatDamage(GamePveLevel level) =>
        LanguageManager.Instance.LanguageFormat("game.damage", UIHelper.FormatShortNumber(level.TotalDamage));

    private void OnClickButtonContinue() => GoHome();
}
