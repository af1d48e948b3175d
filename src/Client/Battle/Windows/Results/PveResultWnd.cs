namespace Client;

/// <summary>The result of a battle of a single player, won or lost: its time, its kills, and the experience that it brings.</summary>
/// <param name="isWin">Whether the battle was won.</param>
/// <param name="lastStageWithoutRestart">Stages up to this id cannot be played again from the window.</param>
public abstract class PveResultWnd(bool isWin, int lastStageWithoutRestart) : BattleResultWnd(EOpCode.RequestFinishPveLevelCmd)
{
    public UIElement ButtonRestart = null!;
    public UIText TextTime = null!, TextKillerCount = null!, TextStage = null!;
    public PriceItem PriceItem = null!;
    public ExperienceBar ExperienceBar = null!;

    /// <summary>Seconds that the battle took.</summary>
    protected int Seconds { get; private set; }

    public override void Init()
    {
        Seconds = BaseLevel.Instance?.ElapsedSeconds ?? 0;
        TextTime.Text = TimeHelper.ConvertSecondsToMS(Seconds);
        TextKillerCount.Text = UIHelper.FormatNumber(GamePveLevel.Instance?.KillCount ?? 0);
        TextStage.Key = LevelContext.StageConfig?.Name;
        ExperienceBar.Bind();
        base.Init();
        AudioPoolManager.Instance.PlaySound(isWin ? "snd/victory" : "snd/defeat");
    }

    /// <summary>A tap anywhere ends all animations at once.</summary>
    protected override void WhenClicked(PointerEvent press)
    {
        ExperienceBar.SkipAnimation();
        UITween.FinishAll(Object);
    }

    protected override RequestMessage MakeReport()
    {
        var stage = LevelContext.StageConfig;
        var level = GamePveLevel.Instance;
        var isFirst = isWin && !StageStars.IsCleared(LevelContext.StageId);
        var drops = CollectDrops(isWin ? stage?.WinDrops : stage?.LoseDrops, isFirst ? stage?.DropIds : null);
        return new FinishPveLevelRequest(
            LevelContext.StageId, BattleLevel: 1, Seconds, drops, ExtraIds: [], isWin,
            KillerCount: level?.KillCount ?? 0, EliteKillerCount: level?.EliteKillCount ?? 0, BossKillerCount: level?.BossKillCount ?? 0,
            LevelContext.ItemReviveCount, Protocol.ClientStamp, Power: isWin ? Power : 0);
    }

    protected override void ApplyOtherChanges(PlayerData player) =>
        BattleRules.DoFinish(player, LevelContext.StageId, Seconds, isWin, LevelContext.ItemReviveCount);

    protected override void OnShown() => ExperienceBar.StartAnimation(OnComplete);

    /// <summary>Offers to play the stage again if it is on the map, is not one of the first stages, and the player can pay for it.</summary>
    protected override void OnComplete()
    {
        var stage = LevelContext.StageConfig;
        ButtonRestart.SetActive(
            LevelTraits.Now.CanRestart && stage?.Cost is { } cost && stage.Id > lastStageWithoutRestart
            && ResourceRules.CheckAfford(Player, [cost]) == Refusal.None);
        PriceItem.Show(stage?.Cost is { } price ? [price] : []);
        base.OnComplete();
    }

    private void OnClickButtonRestart() => BattleEntry.Start(LevelContext.StageId);

    private void OnClickButtonContinue() => GoHome();
}
