namespace Client;

/// <summary>The page from which a battle or a mini-game of an event is started. Shows the hero, the player's best or total result, and the next task.</summary>
public abstract class EventGameWnd(EventGame game) : EventFigureWnd(game.Event, game.Page)
{
    public UIText TextName = null!, TextFraction = null!;
    public HeroTitle HeroTitle = null!;
    public UIElement ButtonRank = null!, ButtonChest = null!, ButtonInfo = null!, Nofify_Chest = null!;

    /// <summary>The next task and its reward, which these names call a chest.</summary>
    public UIElement RootChest = null!;
    public UIText TextChest = null!, TextChestCount = null!, TextReceived = null!;
    public UISlider SliderChest = null!;
    public UIButton ButtonReward = null!, ButtonStart = null!;
    public RewardItem RewardItem = null!;

    private EventTaskConfig? task;

    public override void Init()
    {
        TextName.Key = LevelStageConfigTable.Instance.Get(game.Stage)!.Name;
        base.Init();
        HeroTitle.SetActive(game.IsBattle);
        if (game.IsBattle) HeroTitle.Show(Player);
        ButtonStart.Get<UIText>()!.Key = game.IsBattle ? "stage.challenge" : "channel.play";
        ButtonRank.SetActive(game.Ranking is not null);
        ButtonChest.SetActive(game.IsBattle);
        ButtonInfo.SetActive(game.IsBattle);
        if (game.HostHero > 0) PreviewCtrl.SpawnPreviewEntity(game.HostHero, player: null);
        else PreviewCtrl.SpawnPreviewEntity(Player.UserAttributes.HeroId, Player); // as the player has dressed him
        PreviewCtrl.OnUpdatePos();
        // The start button lies where the buttons of the entrance were: a double tap must not start the game.
        UIHelper.BlockTouches(UIHelper.TouchBlockTime);
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        var (text, value) = game.ReadResult(Record);
        TextFraction.Text = LanguageManager.Instance.LanguageFormat(text, Format(value));
        Nofify_Chest.SetActive(game.HasGift);
        task = game.NextTask;
        RootChest.SetActive(task is not null);
        if (task is not null) ShowTask(task);
    }

    protected virtual void Begin() => BattleEntry.Start(game.Stage);

    /// <summary>Writes a number: in full in mini-games, where each point counts, and in short in battles, where it goes into millions.</summary>
    private string Format(long value) => game.IsBattle ? UIHelper.FormatCount(value) : UIHelper.FormatNumber(value);

    private void ShowTask(EventTaskConfig row)
    {
        var state = Record.Tasks.Find(entry => entry.Id == row.Id);
        var progress = state?.Progress ?? 0;
        var isReceived = state?.State == AchievementState.Received;
        TextChest.Text = LanguageManager.Instance.LanguageFormat(row.Text, Format(row.Target));
        TextChestCount.Text = $"{Format(progress)}/{Format(row.Target)}";
        SliderChest.Value = row.Target > 0 ? (float)progress / row.Target : 1;
        RewardItem.Fill(row.Rewards);
        ButtonReward.SetActive(!isReceived);
        ButtonReward.Interactable = EventRules.CheckClaim(Event, Record, EventClaim.Task, row.Id) == Refusal.None;
        TextReceived.SetActive(isReceived);
    }

    private void OnClickButtonReward()
    {
        if (task is not null) Claim(EventClaim.Task, task.Id);
    }

    private void OnClickButtonStart()
    {
        if (Event.IsOpen) Begin();
        else Tip(Refusal.Closed);
    }

    // Each event has its own windows for rankings and chests, which are named after it.

    private void OnClickButtonRank() => NamedWindow.OpenInPlaceOf(this, $"{Event.Id}RankWnd", nameof(EventRankWnd.InitRank), game.Ranking!, RankLevelType.None);

    private void OnClickButtonChest() => NamedWindow.Open($"{Event.Id}ChestWnd", nameof(EventChestWnd.BindType), game.Part);

    private void OnClickButtonInfo() => Window<RuleWnd>.OpenAsync(window => window.BindRule($"event.rules.{game.Stage}"));
}
