namespace Client;

/// <summary>The five stages of a mode that can be played a few times a day. A hero needs more power for each than for the one before.</summary>
/// <param name="mode">Its stages follow each other by tens.</param>
/// <param name="name">Of its texts and its picture.</param>
/// <param name="tone">Colours its stages.</param>
public abstract class ModeStagesWnd(BattleMode mode, string name, string tone) : ActivityPageWnd
{
    private const int Step = 10;
    private static readonly Vector4 Dear = new(1, 0.56f, 0.46f, 1);

    public UIScroll ScrollRect = null!;
    public UIImage ImageMode = null!;
    public UIText TextName = null!, TextDesc = null!, TextCount = null!;
    public UIGoldModeItem[] GoldModeItems = null!;

    public override bool HasHalfScreen => true;

    private ActivityStateData Attempts => StateOf(mode.Attempts);

    public override void Init()
    {
        base.Init();
        Root.Tone = tone;
        ImageMode.Load($"bg/mode/{name}");
        (TextName.Key, TextDesc.Key) = ($"mode.{name}", $"mode.{name}.d");
        var power = HeroPower.Of(Player);
        foreach (var (i, stage) in GoldModeItems.Index())
        {
            stage.Object.Name = $"{mode.Stages.First + Step * i}";
            stage.LockPower = power;
            stage.Sweep.Add(() => OnClickButtonSweep(stage));
        }
        if (Array.FindLast(GoldModeItems, stage => !stage.Locked) is { } last) UIHelper.ScrollToRow(ScrollRect, last);
    }

    public override void OnRefresh() => ShowStates();

    protected override void ShowStates()
    {
        var perDay = (ActivityConfigTable.Instance.Get((int)mode.Attempts)?.MaxCount ?? 0) + (Player.RechargeRecords.HasPermanentMonthCard ? 1 : 0);
        TextCount.Text = LanguageManager.Instance.LanguageFormat("mode.attempts", Attempts.Value, perDay);
        TextCount.Colour = Attempts.Value < 1 ? Dear : QualityColors.DefaultWhite;
    }

    private void OnClickButtonChallenge(UIGoldModeItem stage)
    {
        if (!HasAttempt()) return;
        Ask(EOpCode.RequestRewardActivityCmd, new RewardActivityRequest(mode.Attempts, 1, []), _ =>
        {
            if (!IsDestroyed) BattleEntry.Start(stage.StageIdent);
        });
    }

    private void OnClickButtonSweep(UIGoldModeItem stage)
    {
        if (!HasAttempt()) return;
        if (!Player.RechargeRecords.CanSweep)
        {
            Window<VIPCardWnd>.OpenAsync();
            return;
        }
        Ask(EOpCode.RequestSweepCmd, new SweepRequest(stage.StageIdent, mode.Sweep), reply =>
        {
            Attempts.Value--;
            UIHelper.TakeRewards(reply.Get<List<Reward>>() ?? []);
            RedPointManager.Instance.Request();
        });
    }

    /// <summary>Whoever has none left can get another one.</summary>
    private bool HasAttempt()
    {
        if (Attempts.Value > 0) return true;
        Window<TimeCostWnd>.OpenAsync(window => window.BindTimeCostType(mode.Sweep, Attempts));
        return false;
    }
}
