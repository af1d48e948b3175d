using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The modes besides the map, from their window to the result and back.</summary>
public sealed class ModeFlowTests : IDisposable
{
    private const int Gold = StageIds.FirstGold, Hunt = StageIds.FirstHunt, Endless = StageIds.FirstEndless;

    private readonly BattleRun game = new();

    public ModeFlowTests() => BattleRun.ChangeBoth(player =>
    {
        player.UserAttributes.Level = 20;
        player.PveRecords.MarkWon(StageIds.SecondStage);
        var bag = player.DevelopmentData.PackageData;
        foreach (var slot in ItemIds.GearSlots) ResourceRules.AddItem(player, ItemIds.Gear(slot, EItemQuality.BLUE), 1);
        DevelopmentRules.Wear(player, DevelopmentRules.ChooseBestEquipment(bag), isWorn: true);
        foreach (var item in bag.GetHeroes().Concat(bag.GetEquippedEquipment()))
        {
            item.EquipExt.Level = 60;
            item.EquipExt.Star = 5;
        }
    });

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The player must not have to pay for a revival to keep what lies on the ground: in the gold mode that is a third of everything, though the battle counts
    /// as won.
    /// </summary>
    [Theory]
    [InlineData(Gold, ELevelType.PveGold)]
    [InlineData(Hunt, ELevelType.PveChallenge)]
    [InlineData(Endless, ELevelType.PveEndless)]
    public void The_gold_hunt_and_endless_modes_are_won_with_everything_that_was_dropped_even_if_the_hero_falls(int stage, ELevelType type)
    {
        Enter(stage);
        Assert.Equal(type, GameLevel.Instance!.Type);
        game.RunUntil(() => GamePveLevel.Instance!.AliveMonsters > 0, "the enemies");
        CombatRules.SpawnDrop(ItemIds.TeamToken, amount: 7, BattleRun.Hero.Transform.Position + Vector3.UnitX * 8);
        game.KillHero();
        game.Click("ButtonCancle");
        game.RunUntil(static () => Window<PveWinResultWnd>.Exist, "the result");
        Assert.Equal(7, BattleRun.Hero.KillRecord!.Stats.GetValueOrDefault(ItemIds.TeamToken));
        ReadResult();
        Assert.StartsWith("2/3", Open(stage).TextCount.Text);
    }

    /// <summary>On a slow disk, enemies whose figures are loaded only when they appear would strike before the player can see them.</summary>
    [Fact]
    public void All_enemies_and_their_helpers_are_loaded_before_the_battle_begins()
    {
        Enter(Hunt);
        Assert.All(LevelContext.GenConfig!.Units.Append(UnitIds.Wick), static id =>
        {
            var unit = UnitConfigTable.Instance.Get(id)!;
            Assert.True(ContentStore.IsLoaded(unit.ModelAsset) && ContentStore.IsLoaded(unit.TreePath), $"Unit {id} is not loaded");
        });
    }

    /// <summary>On a slow disk the fight would go on until they have loaded, and a revival could be bought for a battle that is lost meanwhile.</summary>
    [Fact]
    public void Windows_that_must_open_at_once_are_loaded_before_the_battle_begins()
    {
        Enter(Hunt);
        Assert.All([nameof(FightPauseWnd), nameof(ReviveOfferWnd), nameof(PveWinResultWnd)], static window => Assert.True(ContentStore.IsLoaded(window)));
    }

    [Fact]
    public void At_the_end_of_the_gold_mode_the_hero_gets_everything_that_was_dropped()
    {
        Enter(Gold);
        BattleUI.ChooseCards = null;
        var before = BattleRun.Player.UserAttributes.Gold;
        game.RunUntil(() =>
        {
            if (BattleRun.Hero is { IsAlive: true } hero) hero.SetCurrentHealth(hero.GetAttribute(EPA.Health));
            return GameLevel.Instance!.IsGameOver;
        }, "the end of the time", 90);

        // A thief who appears after the end still drops his gems, and the battle waits until the hero has them.
        game.Run(1);
        float Gems() => BattleRun.Hero.KillRecord!.Stats.GetValueOrDefault(ItemIds.Gem);
        var gems = Gems();
        CombatRules.SpawnUnit(UnitIds.GemThief, 0, BattleRun.Hero.Transform.Position + new Vector3(0, 0, 9), 0, ETeam.Red, 1, null);
        game.RunUntil(() => Window<PveWinResultWnd>.Exist, "the end");
        Assert.True(Gems() > gems);
        Assert.Equal(LevelContext.StageConfig!.TimeLimit, BaseLevel.Instance!.ElapsedSeconds);
        Assert.Empty(DropItemPoolManager.Instance.Items);
        ReadResult();
        Assert.True(BattleRun.Player.UserAttributes.Gold > before);
    }

    /// <summary>The button says "Finish and Collect". That includes what lies on the ground or is flying to the hero.</summary>
    [Fact]
    public void A_player_who_ends_a_battle_early_also_gets_what_lies_on_the_ground()
    {
        Enter(Endless);
        BattleUI.ChooseCards = null;
        CombatRules.SpawnDrop(ItemIds.Gem, amount: 7, BattleRun.Hero.Transform.Position + new Vector3(0, 0, 9));
        game.Click("ButtonPause");
        game.Click("ButtonReset");
        game.RunUntil(static () => Window<PveWinResultWnd>.Exist, "the result");
        Assert.Equal(7, BattleRun.Hero.KillRecord!.Stats.GetValueOrDefault(ItemIds.Gem));
        ReadResult();
    }

    /// <summary>The body is removed about three seconds after the fall, and a weekly task counts defeated bosses.</summary>
    [Fact]
    public void A_boss_counts_as_defeated_when_the_player_ends_the_battle_right_after_his_fall()
    {
        Enter(Hunt);
        BattleUI.ChooseCards = null;
        var boss = CombatRules.SpawnUnit(UnitIds.Drake, 0, BattleRun.Hero.Transform.Position + new Vector3(3, 0, 6), 180, ETeam.Red, 20, null)!;
        CombatRules.KillUnit(boss.ServerIdent);
        game.Click("ButtonPause");
        game.Click("ButtonReset");
        game.RunUntil(static () => Window<PveWinResultWnd>.Exist, "the result");
        ReadResult();
        Assert.Equal(1, GameRun.Account.AllTime[TaskConditionType.TCT_Total_KillerBoss]);
    }

    /// <summary>
    /// The time runs out while his fall is shown. The player must not be asked to help him up when nobody is left to fight, nor lose what lies on the ground.
    /// </summary>
    [Fact]
    public void A_hero_who_falls_in_the_last_second_needs_no_help_and_gets_everything_that_was_dropped()
    {
        Enter(Endless);
        var level = GameLevel.Instance!;
        LevelContext.StageConfig = new LevelStageConfig { Id = Endless, TimeLimit = level.ElapsedSeconds + 2 };
        game.RunUntil(() => level.GetRemainingSeconds() == 1, "the last second");
        var before = BattleRun.Hero.KillRecord!.Stats.GetValueOrDefault(ItemIds.Gold);
        CombatRules.SpawnDrop(ItemIds.Gold, amount: 500, BattleRun.Hero.Transform.Position + Vector3.UnitX * 8);
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        game.RunUntil(static () => Window<PveWinResultWnd>.Exist || Window<ReviveOfferWnd>.Exist, "the result");
        Assert.True(Window<PveWinResultWnd>.Exist);
        Assert.InRange(BattleRun.Hero.KillRecord.Stats[ItemIds.Gold], before + 500, before + 1000);
    }

    /// <summary>On a slow machine the second half of a double click arrives between the server's answer and the loading of the battle.</summary>
    [Fact]
    public void A_double_click_pays_for_one_battle()
    {
        var stage = Open(Gold).GoldModeItems[0];
        while (!LoadingHelper.IsLoading)
        {
            if (!Window<RequestWnd>.Instance!.IsShown) stage.PointerClick.Raise(stage.Object);
            game.Run(1 / 60f);
        }
        game.AwaitBattle();
        GameLevel.Instance!.Win();
        ReadResult();
        Assert.StartsWith("2/3", Open(Gold).TextCount.Text);
    }

    [Fact]
    public void A_player_who_leaves_is_warned_that_the_attempt_is_used_up()
    {
        Enter(Gold);
        game.Click("ButtonPause");
        game.Run(0.5f);
        game.Click("ButtonExit");
        Assert.EndsWith("the attempt is used up.", Window<MessageWnd>.Instance!.TextContent.Text);
        game.Click("ButtonConfirm");
        game.RunUntil(() => BattleRun.IsHome && Window<GoldModeWnd>.Exist, "the mode", 40);
        Assert.StartsWith("2/3", Open(Gold).TextCount.Text);
    }

    /// <summary>In the hunt a boss drives away all other enemies, and the clock stops until it has fallen.</summary>
    [Theory]
    [InlineData(Hunt, true)]
    [InlineData(Endless, false)]
    public void Only_in_the_hunt_a_boss_removes_the_other_enemies(int stage, bool isAlone)
    {
        Enter(stage);
        BattleUI.ChooseCards = null;
        game.RunUntil(() => GamePveLevel.Instance!.AliveMonsters > 2, "the enemies");
        var level = GamePveLevel.Instance!;
        var bosses = new[] { -3, 3 }.Select(x =>
            CombatRules.SpawnUnit(UnitIds.Drake, 0, BattleRun.Hero.Transform.Position + new Vector3(x, 0, 6), 180, ETeam.Red, 20, null)!.ServerIdent).ToArray();
        game.Run(1);
        var seconds = level.ElapsedSeconds;
        Assert.Equal(isAlone, level.AliveMonsters == 2);
        CombatRules.KillUnit(bosses[0]);
        game.RunUntil(() => level.BossKillCount == 1, "the end of the first");
        game.Run(3);
        Assert.Equal(isAlone, level.ElapsedSeconds == seconds);
        CombatRules.KillUnit(bosses[1]);
        game.RunUntil(() => level.AliveBosses == 0 && level.ElapsedSeconds > seconds + 2, "the next enemies");
        Assert.Equal(2, level.BossKillCount);
    }

    [Fact]
    public void The_next_battle_can_start_with_a_later_wave()
    {
        game.RunUntil(() => BattleRun.IsHome, "the hub");
        LevelContext.StartWave = 2;
        BattleEntry.Start(Endless);
        game.AwaitBattle();
        Assert.InRange(BaseLevel.Instance!.ElapsedSeconds, 40, 42);
        Assert.Equal(2, BaseLevel.Instance.Wave);
        // The battle has just begun, but enemies are as strong as in a later wave.
        Assert.True(BaseLevel.Instance.GetGrowthFactor() > 1.15f);
        GameLevel.Instance!.Win();
        ReadResult();
        Assert.Equal(0, LevelContext.StartWave);
    }

    [Fact]
    public void Attempts_are_used_up_and_a_video_gives_another_one()
    {
        BattleRun.ChangeBoth(player => player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId }));
        var window = Open(Gold);
        for (var left = 2; left >= 0; left--)
        {
            game.Press(window.GoldModeItems[0].ButtonSweep);
            game.RunUntil(() => Window<RewardWnd>.Exist, "the rewards");
            game.Run(0.5f);
            Window<RewardWnd>.Close();
            Assert.StartsWith($"{left}/3", window.TextCount.Text);
        }
        game.Press(window.GoldModeItems[0].ButtonChallenge);
        game.Click("ButtonAd");
        game.RunUntil(() => window.TextCount.Text.StartsWith("1/3"), "another attempt", 60);
        GameRun.AssertAgreement();
    }

    [Fact]
    public void A_sweep_needs_a_card_and_locked_modes_give_the_reason()
    {
        var window = Open(Gold);
        // He is not offered another attempt first, which would not help him.
        ActivityPageWnd.StateOf(ActivityType.GoldMode).Value = 0;
        game.Press(window.GoldModeItems[0].ButtonSweep);
        game.RunUntil(() => Window<VIPCardWnd>.Exist, "the card");
        Window<VIPCardWnd>.Close();
        game.Press(window.GoldModeItems[4].ButtonChallenge);
        Assert.True(window.GoldModeItems[4].Locked && BattleRun.IsHome);
        game.Click("ButtonClose");
        game.RunUntil(() => !Window<GoldModeWnd>.Exist, "the modes");
        game.Press(Window<ChallengeWnd>.Instance!.ModeItems[^1]);
        game.Run(0.5f);
        Assert.Equal(ELevelState.Gameing, MainLevel.Instance!.State);
        Assert.Contains(WindowManager.UIRoot.GetAll<UIText>(), text => text.Object.ActiveInTree && text.Text == LanguageManager.Instance.GetValue(Refusal.NotOpen));
    }

    /// <summary>The heroes protect a crystal heart in the middle of the map. The battle ends when the heart breaks, or when the player ends it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_guard_mode_ends_when_the_heart_breaks_or_the_player_ends_it(bool isBroken)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        LevelContext.StartWave = 5;
        BattleEntry.Start(StageIds.Guard);
        game.AwaitBattle();
        var level = GamePveLevel.Instance!;
        var heart = EntityManager.Instance.Entities.Single(unit => unit.UnitConfig!.Id == UnitIds.CrystalHeart);
        Assert.Equal((EUnitCamp.FRIEND, 2), (heart.Camp, EntityManager.Instance.Entities.Count(unit => unit.IsPlayerUnit)));
        Assert.Equal(1, level.AliveMonsters);
        BattleUI.ChooseCards = null;
        game.RunUntil(() => level.AliveMonsters > 2, "the first wave");
        // Nothing can push the heart away.
        heart.ActionControl!.AddDisplacement(new Vector3(20, 0, 0), 0.5f, scaled: true);
        game.Run(1);
        Assert.InRange(heart.Transform.Position.Length(), 0, 0.1f);
        if (isBroken)
        {
            heart.SetCurrentHealth(0);
            CombatRules.KillUnit(heart.ServerIdent);
            game.Click("ButtonPause");
            Assert.Equal("0%", Window<FightPveGuardWnd>.Instance!.TextPre.Text);
            // It would give the hero everything on the ground, as after a victory.
            Assert.False(Window<FightPauseWnd>.Instance!.ButtonReset.Object.Active);
            game.Click("ButtonContinue");
        }
        else
        {
            game.Click("ButtonPause");
            game.Click("ButtonReset");
        }
        game.RunUntil(() => Window<FightSummerJubileeResultWnd>.Instance?.Buttons.Object.Active == true, "the result", 30);
        Assert.Equal(isBroken ? ELevelResult.Lose : ELevelResult.Win, LevelContext.Result);
        // The waves that were skipped do not count as time.
        Assert.StartsWith("00:", Window<FightSummerJubileeResultWnd>.Instance!.TextTime.Text);
        game.Click("ButtonContinue");
        game.ExpectHome();
    }

    /// <summary>The second level must cancel the first one, and must not leave the player with an empty scene.</summary>
    [Fact]
    public void A_new_level_replaces_one_that_still_loads()
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        LoadingHelper.LoadLevel(StageIds.Brawl);
        game.RunUntil(() => BaseLevel.Instance is GameTeamLevel, "the brawl");
        game.Run(0.9f);
        Assert.True(LoadingHelper.IsLoading);
        LoadingHelper.LoadLevel(ELevelID.MAIN);
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist && !LoadingHelper.IsLoading, "the hub again");
        game.Run(3);
        Assert.True(BattleRun.IsHome);
    }

    /// <summary>Opens the stages of a mode from anywhere in the hub.</summary>
    private ModeStagesWnd Open(int stage)
    {
        ModeStagesWnd? Find() => stage == Gold ? Window<GoldModeWnd>.Instance : Window<EndlessModeWnd>.Instance;
        if (Find() is null)
        {
            game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
            game.Run(0.5f);
            game.Press(Window<MenuWnd>.Instance!.MenuItems[MenuWnd.Modes]);
            game.RunUntil(() => Window<ChallengeWnd>.Exist, "the modes");
            game.Run(0.5f);
            game.Press(Window<ChallengeWnd>.Instance!.ModeItems[stage == Gold ? 0 : 1]);
        }
        game.RunUntil(() => Find()?.TextCount.Text.Contains("/3") == true, "the stages");
        game.Run(0.5f);
        return Find()!;
    }

    private void Enter(int stage)
    {
        var row = Array.Find(Open(stage).GoldModeItems, item => item.StageIdent == stage)!;
        Assert.False(row.Locked);
        game.Press(row.ButtonChallenge);
        game.AwaitBattle();
    }

    /// <summary>Waits for the result and returns to the window of the mode.</summary>
    private void ReadResult()
    {
        game.RunUntil(() =>
        {
            Window<LevelUpWnd>.Close();
            return Window<PveWinResultWnd>.Instance?.Buttons.Object.Active == true;
        }, "the result", 60);
        game.Click("ButtonContinue");
        game.RunUntil(() => BattleRun.IsHome && (Window<GoldModeWnd>.Exist || Window<EndlessModeWnd>.Exist), "the mode", 40);
        game.Run(0.5f);
        GameRun.AssertAgreement();
    }
}
