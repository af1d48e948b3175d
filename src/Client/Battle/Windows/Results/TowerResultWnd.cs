/*
 * Fills the closing window of a tower floor and builds the report about it. The constructor's
 * isWin decides the figure, the sound, the power that is reported and whether the floor gets
 * cleared. Init only displays; MakeReport and ApplyOtherChanges are overrides that supply the
 * report and change the player's data.
 */
namespace Client;

/// <summary>The result of a floor of the tower, won or lost.</summary>
public abstract class TowerResultWnd(bool isWin) : BattleResultWnd(EOpCode.RequestFinishPveTowerLevelCmd)
{
    public UIText TextTime = null!, TextLayer = null!, TextKillerCount = null!;
    public UIImage ImageHero = null!;

    private readonly ChallengeMagicData tower = ActivityDataManager.Instance.ChallengeMagic;

    /// <summary>
    /// Read anew at each use, so the time shown and the time reported agree only while the level's
    /// clock stands still; 0 without a level.
    /// </summary>
    private static int Seconds => BaseLevel.Instance?.ElapsedSeconds ?? 0;

    public override void Init()
    {
        base.Init();
        TextTime.Text = TimeHelper.ConvertSecondsToMS(Seconds);
        TextKillerCount.Text = UIHelper.FormatNumber(GamePveLevel.Instance?.KillCount ?? 0);
        TextLayer.Text = LanguageManager.Instance.LanguageFormat("tower.floor", TowerRules.FloorOf(LevelContext.StageId));
        ImageHero.Load(GetFigure(isWin ? "cheer" : "mourn", Player.UserAttributes.HeroId));
        AudioPoolManager.Instance.PlaySound(isWin ? "snd/victory" : "snd/defeat");
    }

    protected override RequestMessage MakeReport()
    {
        var level = GamePveLevel.Instance;
        // Kill counts fall back to 0 without a PvE level, and a defeat reports a power of 0.
        return new FinishPveTowerLevelRequest(
            LevelContext.StageId, Seconds, isWin,
            KillerCount: level?.KillCount ?? 0, EliteKillerCount: level?.EliteKillCount ?? 0, BossKillerCount: level?.BossKillCount ?? 0,
            LevelContext.ItemReviveCount, Protocol.ClientStamp, Power: isWin ? Power : 0);
    }

    protected override void ApplyOtherChanges(PlayerData player)
    {
        // Runs after a defeat too; only clearing the floor depends on a win.
        Pay(player);
        if (isWin) TowerRules.Clear(tower, LevelContext.StageId);
    }

    protected virtual void OnClickButtonBack() => GoHome();
}
