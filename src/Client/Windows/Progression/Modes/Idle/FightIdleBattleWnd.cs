namespace Client;

/// <summary>The camp of the idle battle: the team, a journal of the days, and what can be done today. It stays open while the heroes fight above it.</summary>
public sealed class FightIdleBattleWnd : WindowComponent
{
    /// <summary>Number of latest days that the journal shows.</summary>
    private const int ShownDays = 30;

    private const float RevealTime = 0.5f;

    /// <summary>Height of the journal, and its height during a battle, when the heroes need the room.</summary>
    private const float Height = 1100, HeightInFight = 612;

    public UIElement RootCharacter = null!, RootBattle = null!, RootTeam = null!;
    public UIElement ButtonTeam = null!, ButtonNextDay = null!, ButtonBattle = null!, ButtonReward = null!, ButtonBattleing = null!;

    /// <summary>A hero of the team, and a hero who can be chosen for it.</summary>
    public TeamHeroItem CharacterItem = null!, HeroItem = null!;
    public UIIdleBattleItem DayItem = null!;
    public ElementsPanel ElementsPanel = null!;

    private readonly List<int> choice = [];

    /// <summary>Number of journal lines that the player has seen; -1 until they are first shown.</summary>
    private int shownLines = -1;

    private static IdleBattleData IdleBattle
    {
        get => ActivityDataManager.Instance.IdleBattle;
        set => ActivityDataManager.Instance.IdleBattle = value;
    }

    private static GamePveIdleBattlerLevel? Level => GamePveIdleBattlerLevel.Instance;

    private static IEnumerable<ItemConfig> Heroes => AnimHashes.HeroItemIds.Select(id => ItemConfigTable.Instance.Get(id)).OfType<ItemConfig>()
        .Where(static hero => Player.DevelopmentData.PackageData.GetItemByConfigId(hero.Id) is not null);

    public override void Init()
    {
        base.Init();
        // Fetches the record from the server, as the heroes may have healed at midnight. This does not end an unfinished day.
        if (IdleBattle.Days.Count == 0 || !IdleBattleRules.CanStartDay(IdleBattle)) OnClickButtonNextDay();
    }

    public override void OnRefresh()
    {
        var isFighting = Level is { IsFighting: true };
        RootBattle.Size = RootBattle.Size with { Y = isFighting ? HeightInFight : Height };
        RootCharacter.SetActive(!isFighting && RootBattle.Object.Active);
        CharacterItem.Fill(IdleBattle.HeroIds.Select(id => ItemConfigTable.Instance.Get(id)).OfType<ItemConfig>(), static (cell, hero) =>
            cell.Bind(hero, IdleBattleRules.HealthOf(IdleBattle, hero.Id)));
        ShowDays();
        ButtonBattleing.SetActive(isFighting);
        ButtonTeam.SetActive(!isFighting && !IdleBattleRules.CanTakePresent(IdleBattle) && !IdleBattleRules.CanPickCard(IdleBattle));
        ButtonNextDay.SetActive(!isFighting && IdleBattleRules.CanStartDay(IdleBattle));
        ButtonBattle.SetActive(!isFighting && IdleBattleRules.CanFight(IdleBattle));
        ButtonReward.SetActive(!isFighting && IdleBattleRules.CanTakePresent(IdleBattle));
        if (IdleBattleRules.CanPickCard(IdleBattle) && !Window<FightIdleBattleMagicWnd>.Exist) Window<FightIdleBattleMagicWnd>.OpenAsync();
        if (!isFighting) Window<BossHudWnd>.Close();
    }

    /// <summary>Returns the lines for a day: what happened and, after its end, how it ended.</summary>
    private static IEnumerable<(int Day, string Text)> GetLines(IdleBattleDayRecord day)
    {
        if (IdleBattleRules.TargetOf(day) is not { } target) yield break;
        yield return (day.Day, target.Name);
        if (day.State == ActivityState.Finished) yield return (UIIdleBattleItem.NoDay, target.Desc);
    }

    /// <summary>Lists the journal with the newest line first. Lines that the player has not seen yet appear one after the other.</summary>
    private void ShowDays()
    {
        var lines = IdleBattle.Days.TakeLast(ShownDays).SelectMany(GetLines).Reverse().ToList();
        // Each day has a line, and a second one after its end. Those of earlier days are counted, too, though they are not listed.
        var allLines = IdleBattle.Days.Count + IdleBattle.Days.Count(static day => day.State == ActivityState.Finished);
        var newLines = shownLines < 0 ? 0 : allLines - shownLines;
        shownLines = allLines;
        DayItem.Fill(lines, static (row, line) => (row.Day, row.Desc) = line);
        foreach (var (i, line) in DayItem.ShownCells().Take(newLines).Index()) Reveal(line, (newLines - 1 - i) * RevealTime);
    }

    private void Reveal(UIIdleBattleItem row, float delay)
    {
        row.CanvasGroup.Alpha = 0;
        Tweens.Value(0f, 1f, RevealTime, value => row.CanvasGroup.Alpha = value).Delay(delay).On(TweenClock.Unscaled).Id(this);
    }

    private void OnClickButtonNextDay() => ChangePlayer<IdleBattleData>(
        EOpCode.RequestIdleBattleNextDayCmd, new IdleBattleNextDayRequest(), static (_, _) => Refusal.None, ShowDay);

    private void ShowDay(IdleBattleData march)
    {
        IdleBattle = march;
        if (IsDestroyed) return;
        Level?.ShowTeam();
        if (IdleBattle.HeroIds.Count == 0 && IdleBattleRules.CanFight(IdleBattle)) OnClickButtonTeam();
    }

    private void OnClickButtonBattle()
    {
        if (IdleBattle.HeroIds.TrueForAll(static hero => IdleBattleRules.HealthOf(IdleBattle, hero) == 0)) Tip("idle.nobody");
        else if (IdleBattleRules.TargetOf(IdleBattle) is { } target)
        {
            Level?.StartStage(target.StageId);
            Window<BossHudWnd>.OpenAsync();
            OnRefresh();
        }
    }

    private void OnClickButtonReward()
    {
        var march = IdleBattle;
        ChangePlayer(
            EOpCode.RequestIdleBattleRewardCmd, new IdleBattleRewardRequest(), player => IdleBattleRules.DoTakePresent(player, march),
            rewards: IdleBattleRules.TargetOf(march)?.Rewards);
    }

    private void OnClickButtonTeam()
    {
        choice.Clear();
        choice.AddRange(IdleBattle.HeroIds.Where(static hero => IdleBattleRules.HealthOf(IdleBattle, hero) > 0));
        ShowChoice(isOpen: true);
    }

    private void OnClickButtonHero(TeamHeroItem cell)
    {
        if (!choice.Remove(cell.HeroId))
        {
            if (choice.Count == IdleBattleRules.MaxHeroes || IdleBattleRules.HealthOf(IdleBattle, cell.HeroId) == 0) return;
            choice.Add(cell.HeroId);
        }
        ShowChoice(isOpen: true);
    }

    private void OnClickButtonConfirm()
    {
        var (march, heroes) = (IdleBattle, choice.ToList());
        ChangePlayer(
            EOpCode.RequestIdleBattleUpdateIndexsCmd, new IdleBattleUpdateIndexsRequest(heroes),
            player => IdleBattleRules.DoChooseHeroes(player, march, heroes),
            () =>
            {
                if (IsDestroyed) return;
                ShowChoice(isOpen: false);
                Level?.ShowTeam();
            });
    }

    private void ShowChoice(bool isOpen)
    {
        RootTeam.SetActive(isOpen);
        RootBattle.SetActive(!isOpen);
        RootCharacter.SetActive(!isOpen);
        if (!isOpen) return;
        HeroItem.Fill(Heroes, (cell, hero) => cell.Bind(hero, IdleBattleRules.HealthOf(IdleBattle, hero.Id), choice.Contains(hero.Id)));
        ElementsPanel.BindTeam(choice);
    }

    private void OnClickButtonPause() => Window<FightPauseWnd>.OpenAsync();
}
