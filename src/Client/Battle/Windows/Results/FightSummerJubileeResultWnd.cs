/*
 * Reports a guard battle by its wave, kills and collected items, and shows the figures once the
 * server has answered. There is no losing variant: the hero cheers and the victory sound plays
 * however far the watch got.
 */
namespace Client;

/// <summary>The watch at the crystal heart is over: how long it has stood, and against how many.</summary>
public sealed class FightSummerJubileeResultWnd() : ReportWnd(EOpCode.RequestFinishPveGuardLevelCmd)
{
    private const int Minute = 60;

    public UIText TextStageLayer = null!, TextTime = null!, TextKillerCount = null!;
    public UIImage ImageHero = null!;

    public override void Init()
    {
        base.Init();
        ImageHero.Load($"icon/cheer/{Player.UserAttributes.HeroId}");
        AudioPoolManager.Instance.PlaySound("snd/victory");
    }

    /// <summary>
    /// CollectDrops gets no groups here, so only what the hero has picked up is reported and
    /// nothing is rolled.
    /// </summary>
    protected override RequestMessage MakeReport() => new FinishPveGuardLevelRequest(
        LevelContext.StageId, BaseLevel.Instance?.Wave ?? 0, CollectDrops(), GamePveLevel.Instance?.KillCount ?? 0, LevelContext.ItemReviveCount,
        Protocol.ClientStamp);

    protected override void Settle() => Pay();

    protected override void ShowInfo()
    {
        if (GamePveLevel.Instance is not { } level) return;
        // Wave counts from 0 and is reported that way; wave 0 is shown as 1.
        TextStageLayer.Text = LanguageManager.Instance.LanguageFormat("guard.wave", level.Wave + 1);
        TextTime.Text = $"{level.ElapsedSeconds / Minute % Minute:00}:{level.ElapsedSeconds % Minute:00}";
        TextKillerCount.Text = UIHelper.FormatNumber(level.KillCount);
    }

    private void OnClickButtonContinue() => GoHome();
}
