/*
 * Shows how a world boss fight ended and reports it. Init fills in what the level already knows,
 * and base.Init starts the reconnection, after which MakeReport sends time, outcome and damage.
 * Once the server has answered, ApplyOtherChanges takes the price and ShowInfo fills the hints.
 * IsWon, read from LevelContext, selects the visible parts, the party's pose and the payment.
 */
namespace Client;

/// <summary>The result of a battle against a world boss. The hero's damage counts whether he has won or lost.</summary>
public sealed class FightPveWorldBossResultWnd() : BattleResultWnd(EOpCode.RequestFinishPveWorldBossLevelCmd)
{
    private const float CountTime = 1;

    public UIElement[] Lights = null!;
    public UIElement RootWin = null!, RootLose = null!, Prizes = null!, Hints = null!;
    public UIText TextTotalDamage = null!, TextTime = null!, TextStage = null!;
    public UIImage[] ImageHeroes = null!;
    public GrowthHintItem GrowthHintItem = null!;

    private static bool IsWon => LevelContext.Result == ELevelResult.Win;

    private static int Seconds => BaseLevel.Instance?.ElapsedSeconds ?? 0;

    /// <summary>
    /// Falls back to 0 if there is no PvE level.
    /// </summary>
    private static long Damage => GamePveLevel.Instance?.TotalDamage ?? 0;

    public override void Init()
    {
        foreach (var light in Lights) light.Tone = IsWon ? "gold" : "steel";
        RootWin.SetActive(IsWon);
        RootLose.SetActive(!IsWon);
        Prizes.SetActive(IsWon);
        Hints.SetActive(!IsWon);
        TextStage.Key = LevelContext.StageConfig?.Name;
        TextTime.Text = TimeHelper.ConvertSecondsToMS(Seconds);
        // Read once, so that the number climbs to a fixed total: with 2000 damage, a part of 0.5
        // gives 1000.
        var damage = Damage;
        Tweens.Value(0f, 1f, CountTime, part => TextTotalDamage.Text = UIHelper.FormatShortNumber((long)(part * damage)))
            .On(TweenClock.Unscaled).Ease(Ease.OutQuad).Id(this);
        base.Init();
        ShowParty(ImageHeroes, IsWon ? "cheer" : "mourn", GamePveLevel.Instance?.Companions ?? []);
        AudioPoolManager.Instance.PlaySound(IsWon ? "snd/victory" : "snd/defeat");
    }

    protected override RequestMessage MakeReport() => new FinishPveWorldBossLevelRequest(
        LevelContext.StageId, Seconds, IsWon, Damage, LevelContext.ItemReviveCount, Protocol.ClientStamp, Power);

    /// <summary>A lost battle does not have to be paid for.</summary>
    protected override void ApplyOtherChanges(PlayerData player)
    {
        if (IsWon) Pay(player);
    }

    protected override void ShowInfo()
    {
        // The rewards are applied by now, so the hints reckon with what the player owns after the
        // battle.
        if (!IsWon) GrowthHintItem.Fill(GrowthHint.Find(Player), static (cell, hint) => cell.Bind(hint));
    }

    private void OnClickButtonContinue() => GoHome();
}
