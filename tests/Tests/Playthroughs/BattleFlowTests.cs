using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Starts, plays and leaves battles in many ways. Each must end in the hub, with the same player on client and server.</summary>
public sealed class BattleFlowTests : IDisposable
{
    private readonly BattleRun game = new();

    private static GoodsEntry Cost => LevelStageConfigTable.Instance.Get(BattleRun.Stage)!.Cost!;

    public void Dispose() => game.Dispose();

    /// <summary>Timers of the battle must not go off while the hub is loading.</summary>
    [Fact]
    public void No_further_enemy_comes_while_the_player_leaves_a_battle()
    {
        game.Enter();
        var count = EntityManager.Instance.Entities.Count;
        // This ends all timers of the battle at once. The one for the next enemy must not bring him.
        LoadingHelper.LoadLevel(ELevelID.MAIN);
        Assert.Equal(count, EntityManager.Instance.Entities.Count);
        // The loading window must not show the stage's name either.
        Assert.Null(LevelContext.StageConfig);
        // A hero who falls now must not open the offer to revive him.
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        game.RunUntil(() => BaseLevel.Instance is MainLevel && !LoadingHelper.IsLoading, "the hub");
        game.Run(1);
        Assert.False(Window<ReviveOfferWnd>.Exist);
    }

    /// <summary>A slow disk needs more time for the hub than the game for the fall of a hero.</summary>
    [Fact]
    public void A_hero_who_falls_while_the_hub_is_loading_is_not_offered_to_be_revived()
    {
        game.Enter();
        GameLevel.Instance!.Clear();
        game.KillHero();
        game.Run(1);
        Assert.False(Window<ReviveOfferWnd>.Exist);
    }

    /// <summary>
    /// A hero can be revived once, with a phoenix feather or by a video. The feather is taken at the end, together with the price of the battle.
    /// </summary>
    [Theory]
    [InlineData("ButtonItem", 1)]
    [InlineData("ButtonAd", 0)]
    public void A_hero_can_be_revived_once(string button, int feathers)
    {
        game.Enter();
        game.Click("ButtonItemHealth");
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        game.Click("ButtonPause");
        game.Run(3);
        Assert.False(Window<ReviveOfferWnd>.Exist);
        game.Click("ButtonContinue");
        game.Click(button);
        game.RunUntil(() => !BattleRun.Hero.IsDead, "the hero");
        game.RunUntil(() => GameLevel.Instance is { IsPaused: false, IsGameOver: false }, "the battle");
        Assert.Equal((ECameraType.Normal, 1.1f), (CameraManager.Instance.CameraType, Clock.TimeScale));
        // The potion can be used again, and shows that it now costs a video.
        var fightWindow = Window<FightMainWnd>.Instance!;
        Assert.Equal((false, true), (fightWindow.ImageItemFrees[0].Object.Active, fightWindow.ImageItemAds[0].Object.Active));
        game.KillHero();
        Assert.False(Window<ReviveOfferWnd>.Exist);
        game.Finish(ELevelResult.Lose);
        Assert.Equal(BattleRun.Feathers - feathers, BattleRun.FeathersLeft);
        Assert.False(StageStars.IsCleared(BattleRun.Stage));
    }

    /// <summary>The reward for a video comes a moment after it. Until then a hero with little health could die.</summary>
    [Fact]
    public void A_heart_for_a_video_heals_the_hero_before_the_battle_goes_on()
    {
        game.Enter();
        PromptFlags.MarkFreeHealthUsed();
        game.Click("ButtonItemHealth");
        BattleRun.Hero.SetCurrentHealth(1);
        var time = GameLevel.Instance!.GetElapsedTime();
        game.RunUntil(static () => BattleRun.Hero.GetAttribute(EPA.CurrentHealth) > 1, "the heart");
        Assert.Equal(time, GameLevel.Instance.GetElapsedTime());
        game.Run(0.1f);
        Assert.False(GameLevel.Instance.IsPaused);
    }

    [Fact]
    public void Nobody_watches_a_video_for_an_item_after_the_time_is_up()
    {
        game.Enter();
        PromptFlags.MarkFreeHealthUsed();
        LevelContext.StageConfig = new LevelStageConfig { Id = BattleRun.Stage, TimeLimit = GameLevel.Instance!.ElapsedSeconds + 1 };
        game.RunUntil(static () => GameLevel.Instance!.IsGameOver, "the end of the time");
        game.Press(Window<FightMainWnd>.Instance!.ButtonItems[0]);
        Assert.False(AdManager.Instance.IsRewardPending);
        game.AwaitResult(isWon: true);
    }

    [Fact]
    public void A_skipped_video_does_not_revive_the_hero()
    {
        game.Enter();
        PromptFlags.MarkFreeHealthUsed();
        game.Click("ButtonItemHealth");
        // A game that is minimised during a video must not open the pause window behind it.
        Device.IsFocused = false;
        Device.IsMinimised = true;
        game.Run(0.5f);
        Device.IsFocused = true;
        Device.IsMinimised = false;
        game.Run(0.1f);
        Assert.Equal((false, 0), (Window<FightPauseWnd>.Exist, Clock.TimeScale));
        ChannelSdk.Dialog!.Dismiss();
        game.Run(1);
        // After the skipped video the battle can be paused as before.
        game.PressEscape();
        game.Click("ButtonContinue");
        game.KillHero();
        game.Click("ButtonAd");
        ChannelSdk.Dialog!.Dismiss();
        game.Run(1);
        Assert.True(BattleRun.Hero.IsDead && GameLevel.Instance!.IsPaused);
        game.Click("ButtonCancle");
        game.Finish(ELevelResult.Lose);
    }

    [Fact]
    public void A_battle_that_is_given_up_costs_nothing()
    {
        game.Enter();
        var before = GameRun.StateOf(GameRun.ServerPlayer);
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        game.Click("ButtonPause");
        game.Run(0.5f);
        Assert.True(GameLevel.Instance!.IsPaused);
        game.Click("ButtonExit");
        game.Click("ButtonConfirm");
        // The slow motion of the hero's fall must end with the battle.
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub", 1.5f);
        game.ExpectHome();
        Assert.Equal(before, GameRun.StateOf(GameRun.ServerPlayer));
    }

    /// <summary>The hero cannot be revived again, so the defeat is decided two seconds later: while the player is leaving.</summary>
    [Fact]
    public void A_battle_that_is_left_as_the_hero_falls_does_not_become_a_defeat()
    {
        game.Enter();
        var before = GameRun.StateOf(GameRun.ServerPlayer);
        LevelContext.ReviveCount = 1;
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        BattleRun.Net.Delay = 0.3f;
        game.Click("ButtonPause");
        game.Click("ButtonExit");
        game.Click("ButtonConfirm");
        game.ExpectHome();
        Assert.Equal(before, GameRun.StateOf(GameRun.ServerPlayer));
    }

    [Fact]
    public void A_battle_that_is_won_gives_what_it_shows_and_opens_the_next_stage()
    {
        game.Enter();
        var gold = BattleRun.Player.UserAttributes.Gold;
        var energy = BattleRun.Player.UserAttributes.Energy;
        BattleRun.Hero.KillRecord!.Stats[ItemIds.Gold] = 30;
        GameLevel.Instance!.Win();
        // A battle is decided once: a later result changes nothing.
        GameLevel.Instance.Lose();
        game.AwaitResult(isWon: true);
        Assert.Equal(BattleRun.ShownGold, BattleRun.Player.UserAttributes.Gold - gold);
        Assert.True(BattleRun.Player.UserAttributes.Gold >= gold + 30);
        Assert.Equal(energy - Cost.Number, BattleRun.Player.UserAttributes.Energy);
        game.Finish(ELevelResult.Win);
        Assert.True(StageStars.IsCleared(BattleRun.Stage));
        Assert.True(StageStars.IsWon(BattleRun.Stage, 3));
    }

    [Fact]
    public void Cards_and_chests_pause_the_battle_until_the_player_has_chosen()
    {
        game.Enter();
        var cards = BattleRun.Hero.BattleCards!;
        game.EarnCards(2);
        Assert.True(GameLevel.Instance!.IsPaused);
        IEnumerable<int> OfferedCards() => Window<MagicSelectWnd>.Instance!.MagicItems.Select(item => item.Config!.Id);
        var reselectsLeft = LevelContext.ReselectLeft;
        var first = OfferedCards().ToArray();
        // In its first moment the window ignores presses: players who steer with the mouse are still pressing there.
        game.Click("ButtonReselect");
        Assert.Equal(reselectsLeft, LevelContext.ReselectLeft);
        game.Run(0.5f);
        game.Click("ButtonReselect");
        game.Run(1);
        Assert.Equal(reselectsLeft - 1, LevelContext.ReselectLeft);
        Assert.Empty(OfferedCards().Intersect(first));

        // Another window that ends its pause must not let the battle go on behind the cards.
        BattlePause.Hold(Window<FightMainWnd>.Instance!);
        BattlePause.Release(Window<FightMainWnd>.Instance!);
        Assert.True(GameLevel.Instance.IsPaused);
        foreach (var picksLeft in new[] { 1, 0 })
        {
            game.Run(0.5f);
            game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[1]);
            Assert.Equal(picksLeft, cards.PendingPicks);
            game.Run(0.5f);
            Assert.Equal(picksLeft > 0, GameLevel.Instance.IsPaused);
        }
        cards.AddChest();
        BattleRun.Hero.SetLevel(BattleRun.Hero.Level + 1);
        game.Run(2);
        // The cards wait until the chest is open, because its content may change them.
        Assert.False(Window<MagicSelectWnd>.Instance!.IsShow);
        game.Click("ButtonOpen");
        game.Click("ButtonClose");
        game.RunUntil(() => Window<MagicSelectWnd>.Instance!.IsShow, "the cards after the chest");
        game.Run(0.5f);
        game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[1]);
        game.RunUntil(() => !GameLevel.Instance.IsPaused, "the battle");
        Assert.Equal(4, cards.Cards.Cards.Values.Sum(card => card.Level));

        // Once the battle is decided no further choice is offered.
        game.EarnCards(2);
        game.Run(0.5f);
        GameLevel.Instance.IsGameOver = true;
        game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[1]);
        game.Run(2);
        Assert.Equal((1, false), (cards.PendingPicks, Window<MagicSelectWnd>.Instance!.IsShow));
        GameLevel.Instance.Win();
        game.Finish(ELevelResult.Win);
    }

    /// <summary>The player pauses in each of the frames around the moment in which the cards or the revival are due.</summary>
    [Fact]
    public void Neither_cards_nor_a_revival_are_offered_during_a_pause()
    {
        game.Enter();
        for (var frame = 0; frame < 6; frame++)
        {
            BattleRun.Hero.SetLevel(BattleRun.Hero.Level + 1);
            PauseAfter(56 + frame);
            Assert.NotEqual(Window<FightPauseWnd>.Exist, Window<MagicSelectWnd>.Instance!.IsShow);
            if (Window<FightPauseWnd>.Exist) game.Click("ButtonContinue");
            game.RunUntil(() => Window<MagicSelectWnd>.Instance!.IsShow, "the cards");
            game.Run(0.5f);
            game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[1]);
            game.RunUntil(() => !GameLevel.Instance!.IsPaused, "the battle");

            LevelContext.ReviveCount = 0;
            CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
            PauseAfter(116 + frame);
            Assert.NotEqual(Window<FightPauseWnd>.Exist, Window<ReviveOfferWnd>.Exist);
            if (Window<FightPauseWnd>.Exist) game.Click("ButtonContinue");
            game.Click("ButtonAd");
            game.RunUntil(() => !GameLevel.Instance!.IsPaused, "the battle");
        }

        void PauseAfter(int frames)
        {
            for (var i = 0; i < frames; i++) game.Run(1 / 60f);
            game.PressEscape();
            game.Run(0.5f);
        }
    }

    /// <summary>A player who lets cards be chosen at random can still watch a video to get all of them. The random choice must wait for it.</summary>
    [Fact]
    public void No_card_is_chosen_at_random_during_a_video()
    {
        game.Enter();
        PromptFlags.SetAutoMagicSelect(true);
        PromptFlags.SetAutoChestMagic(true);
        PromptFlags.MarkFreeAllRequiredUsed();
        var cards = BattleRun.Hero.BattleCards!;
        game.EarnCards(1);
        game.Run(3);
        game.Click("ButtonAllRequired");
        game.Run(VideoDialog.Length + 1);
        Assert.Equal((0, 3), (cards.PendingPicks, cards.Cards.Cards.Values.Sum(card => card.Level)));
        cards.AddChest();
        game.RunUntil(() => Window<ChestMagicWnd>.Instance is { RootButton.Object.Active: true }, "the chest");
        game.Run(3);
        game.Click("ButtonAd");
        game.Run(VideoDialog.Length + 1);
        Assert.Equal(6, cards.Cards.Cards.Values.Sum(card => card.Level));
    }

    /// <summary>The battle would go on behind the rules.</summary>
    [Fact]
    public void No_card_is_chosen_at_random_while_the_player_reads_the_rules()
    {
        game.Enter();
        PromptFlags.SetAutoMagicSelect(true);
        game.EarnCards(1);
        game.Run(4);
        game.Click("ButtonInfo");
        game.Run(8);
        Assert.Equal((1, true), (BattleRun.Hero.BattleCards!.PendingPicks, GameLevel.Instance!.IsPaused));
        game.Click("ButtonClose");
        game.Run(4);
        Assert.True(GameLevel.Instance.IsPaused);
        game.RunUntil(() => !GameLevel.Instance.IsPaused, "the battle", 3);
    }

    /// <summary>Damage that arrives after the time is up, such as poison, must not turn the victory into a defeat.</summary>
    [Fact]
    public void A_hero_who_survives_until_the_time_is_up_has_won()
    {
        game.Enter();
        LevelContext.ReviveCount = 1;
        var hero = BattleRun.Hero;
        LevelContext.StageConfig = new LevelStageConfig { Id = BattleRun.Stage, TimeLimit = GameLevel.Instance!.ElapsedSeconds + 8 };
        game.RunUntil(() => GameLevel.Instance.GetRemainingSeconds() == 0, "the end of the time");
        CombatRules.ApplyDamage(hero.ServerIdent, hero.ServerIdent, 1_000_000, ECombatResult.POISON);
        game.AwaitResult(isWon: true);
    }

    /// <summary>The client cannot know whether a lost report has arrived. It sends the report again, and the server counts it once.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 0.2f)]
    public void A_report_that_is_lost_on_its_way_counts_once(bool isStored, float delay)
    {
        game.Enter();
        var before = GameRun.ServerPlayer.UserAttributes.Gold;
        BattleRun.Hero.KillRecord!.Stats[ItemIds.Gold] = 30;
        GameLevel.Instance!.Win();
        BattleRun.Net.Delay = 0.3f;
        game.RunUntil(() => Window<PveWinResultWnd>.Exist && !Window<ReconnectionWnd>.Exist && NetworkFacade.IsConnectedAndReady(), "the server");
        if (isStored) game.RunUntil(() => GameRun.ServerPlayer.PveRecords.Stages.ContainsKey(BattleRun.Stage), "the report");
        game.Run(delay);
        BattleRun.Net.Drop();
        game.AwaitResult(isWon: true);
        Assert.Equal(before + BattleRun.ShownGold, GameRun.ServerPlayer.UserAttributes.Gold);
        game.Finish(ELevelResult.Win);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_connection_that_breaks_on_the_way_to_the_hub_is_restored(bool isWon)
    {
        game.Enter();
        if (isWon)
        {
            GameLevel.Instance!.Win();
            game.AwaitResult(isWon: true);
            BattleRun.Net.Drop();
            game.Click("ButtonContinue");
        }
        else
        {
            BattleRun.Net.Delay = 0.3f;
            game.Click("ButtonPause");
            game.Click("ButtonExit");
            game.Click("ButtonConfirm");
            BattleRun.Net.Drop();
        }
        game.ExpectHome();
    }

    /// <summary>The first stage costs energy only here. Its battle is free.</summary>
    [Theory]
    [InlineData(BattleRun.WonStage)]
    [InlineData(BattleRun.Stage)]
    public void A_sweep_costs_energy_and_gives_rewards_without_a_battle(int stage)
    {
        BattleRun.ChangeBoth(player =>
        {
            player.PveRecords.MarkWon(BattleRun.Stage);
            player.RechargeRecords.Records.Add(new RechargeRecord { ProductId = RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId });
        });
        game.OpenStage(stage);
        var energy = BattleRun.Player.UserAttributes.Energy;
        game.Click("ButtonSweep");
        game.RunUntil(() => Window<RewardWnd>.Exist, "the rewards");
        game.Run(0.5f);
        Assert.Equal(energy - Cost.Number, BattleRun.Player.UserAttributes.Energy);
        game.ExpectHome();
    }

    [Fact]
    public void A_star_chest_opens_once()
    {
        var chest = ChapterChestConfigTable.Instance.GetAll().First(row => row is { Kind: 0, Rewards.Count: > 0 });
        BattleRun.ChangeBoth(player => HeroAttributeCalc.UpdateChapterChestProgress(player, (TaskConditionType)chest.TaskType, chest.StageId, 1));
        game.RunUntil(() => BattleRun.IsHome, "the hub");
        Window<ChapterChestWnd>.OpenAsync();
        var gems = BattleRun.Player.UserAttributes.Gem;
        game.Click("ButtonReward");
        game.RunUntil(() => Window<RewardWnd>.Exist, "the rewards");
        Assert.Equal(AchievementState.Received, StageStars.Find(chest.StageId, chest.ChestIndex)!.State);
        Assert.Equal(gems + chest.Rewards.Where(goods => goods is { MainType: 1, SubType: 2 }).Sum(goods => goods.Number), BattleRun.Player.UserAttributes.Gem);
        game.ExpectHome();
    }

    [Fact]
    public void A_refused_entry_leaves_the_player_where_he_is()
    {
        GameRun.ServerPlayer.PveRecords.Stages.Clear();
        game.OpenStage();
        game.Click("ButtonChallenge");
        game.RunUntil(() => Window<ErrorWnd>.Exist, "the refusal");
        game.Click("ButtonConfirm");
        Assert.True(BattleRun.IsHome && Window<StageInfoWnd>.Exist);
    }

    [Fact]
    public void A_stage_that_does_not_exist_leads_back_to_the_server()
    {
        game.RunUntil(() => BattleRun.IsHome, "the hub");
        BattleEntry.Start(1);
        game.Run(0.5f);
        game.ExpectHome();
    }

    /// <summary>A player who has closed the window must not be sent into a battle later. What the server has granted stays his.</summary>
    [Fact]
    public void A_window_that_closes_before_its_answer_starts_no_battle()
    {
        game.OpenStage();
        BattleRun.Net.Delay = 0.3f;
        game.Click("ButtonChallenge");
        Window<StageInfoWnd>.Close();
        game.Run(2);
        Assert.False(NetworkFacade.IsOfflineMode());
        game.ExpectHome();
    }

    /// <summary>Later stages can be restarted from the result without returning to the hub. Each battle is paid for.</summary>
    [Fact]
    public void A_stage_can_be_fought_again_at_once()
    {
        var stage = StageIds.OnMap(2, 1);
        game.RunUntil(() => BattleRun.IsHome, "the hub");
        var price = LevelStageConfigTable.Instance.Get(stage)!.Cost!.Number;
        BattleRun.ChangeBoth(player => player.UserAttributes.Energy = 2 * price);
        BattleEntry.Start(stage);
        game.AwaitBattle();
        GameLevel.Instance!.Lose();
        game.Click("ButtonRestart");
        game.RunUntil(() => LoadingHelper.IsLoading, "the loading");
        game.AwaitBattle();
        Assert.Equal(price, BattleRun.Player.UserAttributes.Energy);
        GameLevel.Instance!.Lose();
        game.Finish(ELevelResult.Lose);
        Assert.InRange(GameRun.ServerPlayer.UserAttributes.Energy, 0, 1);
    }

    [Fact]
    public void After_a_defeat_hints_lead_to_what_makes_the_hero_stronger()
    {
        game.Enter();
        // No revival is offered to a hero who falls as the battle ends.
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        GameLevel.Instance!.Lose();
        // The player is still tapping where his items were, when the first arrow appears there.
        game.RunUntil(static () => GameRun.Controls.Exists(static control => control.Object.Name == "ButtonGo"), "the hints");
        game.Run(0.15f);
        game.Press(GameRun.Controls.First(static control => control.Object.Name == "ButtonGo"));
        game.Run(2.2f);
        Assert.False(Window<ReviveOfferWnd>.Exist);
        game.AwaitResult(isWon: false);
        var power = HeroPower.Of(BattleRun.Player);
        Assert.All(GrowthHint.Find(BattleRun.Player), hint => Assert.True(hint.Gain > 0 || hint.Name == "chest"));
        Assert.Equal(power, HeroPower.Of(BattleRun.Player));
        game.Run(1);
        // The last hint leads to the chests, for which every new player has keys.
        game.Click("ButtonGo");
        game.RunUntil(() => BattleRun.IsHome && Window<ShopWnd>.Exist, "the chests", 40);
    }

    [Fact]
    public void Memory_does_not_grow_from_battle_to_battle()
    {
        var memory = new List<long>();
        for (var battle = 0; battle < 10; battle++)
        {
            BattleRun.ChangeBoth(player => player.UserAttributes.Energy = 50);
            game.Enter();
            var scene = LevelContext.SetupConfig!.SceneAddress;
            BattleRun.Hero.SetLevel(BattleRun.Hero.Level + 1);
            game.Run(5);
            GameLevel.Instance!.Win();
            game.AwaitResult(isWon: true);
            // Only the first victory gives gems.
            Assert.Equal(battle == 0, BattleRun.ShownGems > 0);
            game.Finish(ELevelResult.Win);
            Assert.False(ContentStore.IsLoaded(scene));
            Assert.Empty(EntityManager.Instance.Entities);
            memory.Add(GC.GetTotalMemory(forceFullCollection: true));
        }
        Assert.True(memory[^1] < memory[1] * 1.05f, $"MB after each battle: {string.Join(", ", memory.Select(bytes => bytes / 1e6f))}");
    }

    /// <summary>Minimises the game or presses Escape at every step of a battle. The battle must wait, and go on as before afterwards.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_battle_waits_while_the_game_is_minimised_or_Escape_was_pressed(bool isEscape)
    {
        game.OpenStage();
        Interrupt(isEscape);
        // Escape has closed the window of the stage.
        if (isEscape) game.OpenStage();
        game.Click("ButtonChallenge");
        game.RunUntil(() => Window<LoadingSingleWnd>.Exist, "the loading");
        Interrupt(isEscape);
        game.AwaitBattle();
        Interrupt(isEscape);
        game.Click("ButtonContinue");
        game.Run(0.1f);
        Assert.False(GameLevel.Instance!.IsPaused);

        game.EarnCards(1);
        Interrupt(isEscape);
        game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[0]);
        game.RunUntil(() => !GameLevel.Instance.IsPaused, "the battle");
        game.KillHero();
        Interrupt(isEscape);
        game.Click("ButtonCancle");
        game.RunUntil(() => Window<PveLoseResultWnd>.Exist, "the result");
        Interrupt(isEscape);
        game.Finish(ELevelResult.Lose);
    }

    /// <summary>Another player of this machine has switched on fast battles, which a new player has not unlocked yet.</summary>
    [Fact]
    public void New_cards_are_shown_before_the_first_one_is_chosen_and_at_the_usual_speed()
    {
        PromptFlags.SetSpeedUp(true);
        game.OpenStage();
        BattleRun.Player.PveRecords.Stages.Remove(BattleRun.WonStage);
        game.Click("ButtonChallenge");
        game.RunUntil(static () => Window<FightNewMagicWnd>.Exist, "the new cards");
        Assert.False(GameLevel.Instance!.IsSpeedUp);
        BattleRun.Hero.SetLevel(BattleRun.Hero.Level + 1);
        game.Run(2);
        Assert.False(Window<MagicSelectWnd>.Instance!.IsShow);
        game.Click("ButtonClose");
        game.RunUntil(static () => Window<MagicSelectWnd>.Instance!.IsShow, "the choice", 3);
    }

    [Fact]
    public void Escape_closes_the_uppermost_window_and_asks_on_the_last_page()
    {
        game.OpenStage();
        foreach (var (isStage, isMap, isAsked) in new[] { (false, true, false), (false, false, false), (false, false, true), (false, false, false) })
        {
            game.PressEscape();
            game.Run(0.5f);
            Assert.Equal((isStage, isMap, isAsked), (Window<StageInfoWnd>.Exist, Window<StageWnd>.Exist, Window<MessageWnd>.Exist));
        }
        foreach (var show in new Action[]
        {
            static () => UIHelper.ShowError(Refusal.Limit),
            static () => UIHelper.ShowMessageBox("So it is", EMessageStyle.OK),
            static () => UIHelper.BlockTouches(0.5f),
        })
        {
            show();
            game.Run(0.2f);
            game.PressEscape();
            game.Run(0.5f);
            Assert.Equal((false, false), (Window<ErrorWnd>.Exist, Window<MessageWnd>.Exist));
        }

        game.Enter();
        foreach (var isPaused in new[] { true, false })
        {
            game.PressEscape();
            game.Run(0.5f);
            Assert.Equal((isPaused, isPaused, false), (Window<FightPauseWnd>.Exist, GameLevel.Instance!.IsPaused, Window<MessageWnd>.Exist));
        }
        Device.IsFocused = false;
        game.RunUntil(static () => Window<FightPauseWnd>.Exist, "the pause, since another window is in front");
    }

    /// <summary>Touches are blocked for a moment when a reward appears, and as long as the game has no connection.</summary>
    [Fact]
    public void Escape_never_asks_whether_to_leave_while_touches_are_blocked()
    {
        var firstFrame = (int)(UIHelper.TouchBlockTime * 60) - 2;
        for (var frames = firstFrame; frames < firstFrame + 5; frames++)
        {
            UIHelper.ShowRewards([new Reward((int)ERewardMainType.Money, (int)EMoneySubType.Gold, 1)]);
            game.Run(frames / 60f);
            game.PressEscape();
            game.Run(0.5f);
            Assert.False(Window<MessageWnd>.Exist);
        }

        BattleRun.Net.Refuses = true;
        BattleRun.Net.Drop();
        RedPointManager.Instance.Request();
        game.RunUntil(static () => Window<ReconnectionWnd>.Exist, "the reconnection");
        game.Run(0.5f);
        game.PressEscape();
        game.Run(0.5f);
        Assert.False(Window<MessageWnd>.Exist);
    }

    /// <summary>Presses Escape, or minimises and restores the game.</summary>
    private void Interrupt(bool isEscape)
    {
        if (isEscape) game.PressEscape();
        else
        {
            var size = Device.ScreenSize;
            // Some systems report a size of zero for a minimised window.
            Device.IsMinimised = true;
            Device.ScreenSize = default;
            game.Run(0.5f);
            Device.IsMinimised = false;
            Device.ScreenSize = size;
        }
        game.Run(0.3f);
        Assert.True(GameLevel.Instance is not { State: ELevelState.Gameing, IsPaused: false });
        if (Window<MessageWnd>.Exist) game.Click("ButtonCancel");
        game.Run(0.5f);
    }
}
