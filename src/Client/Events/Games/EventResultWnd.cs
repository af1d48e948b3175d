namespace Client;

/// <summary>A battle of an event is over: the one number that counts there, and what was found.</summary>
/// <param name="code">Reports it.</param>
/// <param name="praise">A language key; without it the name of the stage stands there.</param>
public abstract class EventResultWnd(EOpCode code, string? praise = null) : ReportWnd(code)
{
    public UIText TextTitle = null!, TextResult = null!, TextTime = null!, TextKillerCount = null!;
    public UIImage ImageHero = null!;
    public UIElement Stand = null!, Root = null!, NewBest = null!;

    public override void Init()
    {
        this.Tone = Stand.Tone = TextTitle.Tone = EventGame.Of(LevelContext.StageId)?.Event.Tone;
        TextTitle.Key = praise ?? LevelContext.StageConfig?.Name ?? "";
        base.Init();
        ImageHero.Load(GetFigure("cheer", Player.UserAttributes.HeroId));
        AudioPoolManager.Instance.PlaySound("snd/victory");
    }

    protected override RequestMessage MakeReport() => Report(GamePveLevel.Instance!, CollectDrops());

    protected abstract RequestMessage Report(GamePveLevel level, OrderedDictionary<int, int> drops);

    protected abstract string Tell(GamePveLevel level);

    /// <summary>Foes are told besides, where they are not what counts.</summary>
    protected virtual bool ShowsKills => false;

    /// <summary>What is compared with the player's best, where there is one.</summary>
    protected virtual long Score(GamePveLevel level) => 0;

    protected override void Settle()
    {
        Pay();
        NewBest.SetActive(EventGame.Of(LevelContext.StageId) is { } game && Score(GamePveLevel.Instance!) > game.ReadBest(game.Record).Value);
    }

    protected override void ShowInfo()
    {
        var level = GamePveLevel.Instance!;
        TextResult.Text = Tell(level);
        TextTime.Text = TimeHelper.ConvertSecondsToMS(level.ElapsedSeconds - level.SkippedSeconds);
        TextKillerCount.Text = UIHelper.FormatNumber(level.KillCount);
        TextKillerCount.SetActive(ShowsKills);
        Root.SetActive(true);
    }

    protected static string TellDamage(GamePveLevel level) =>
        LanguageManager.Instance.LanguageFormat("game.damage", UIHelper.FormatShortNumber(level.TotalDamage));

    private void OnClickButtonContinue() => GoHome();
}
