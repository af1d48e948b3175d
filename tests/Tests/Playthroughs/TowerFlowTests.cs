/*
 * Plays the tower mode through its windows and compares the tower data that the client and the
 * server each keep. A test enters by Open, moves time on with Run and RunUntil, and acts through
 * Click and Press; ClearFloor and GiveUp end a battle, and ExpectTower waits until the tower
 * window can be used again. The two copies are read directly, so a test can tell what the server
 * has stored from what the client knows. AssertAgreement finally checks that both hold the same.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The trial tower, from its window through cards and floors and back.</summary>
public sealed class TowerFlowTests : IDisposable
{
    private const int FirstFloor = StageIds.FirstFloor;

    private readonly BattleRun game = new();

    /// <summary>
    /// Runs before each test case, since xUnit makes a new instance for each, and after the
    /// initializer of the game field. Both sides get the same change, because AssertAgreement would
    /// otherwise report this preparation as a difference.
    /// </summary>
    public TowerFlowTests() => BattleRun.ChangeBoth(static player =>
    {
        player.UserAttributes.Level = 40;
        player.PveRecords.MarkWon(StageIds.Map);
    });

    private static ChallengeMagicData ClientTower => ActivityDataManager.Instance.ChallengeMagic;

    /// <summary>
    /// Read without a request, so a test can see that a report has been stored before the client
    /// has its answer.
    /// </summary>
    private static ChallengeMagicData ServerTower => GameRun.Account.Tower;

    public void Dispose() => game.Dispose();

    /// <summary>Otherwise the player would have to choose all of them again, and first to watch another video.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Chosen_cards_are_kept_if_the_connection_breaks(bool isStored)
    {
        Open();
        game.Click("ButtonMagic");
        game.Click("ButtonUnlock");
        game.RunUntil(() => Window<ChallengeMagicWnd>.Exist, "the choice");
        var net = (MemoryTransport)Transport.Current;
        // The delay keeps messages on their way long enough for the connection to break in
        // between. The loop below then takes the first offered card until the choice closes,
        // without running any game time.
        net.Delay = 0.3f;
        while (Window<ChallengeMagicWnd>.Instance is { } choice) choice.MagicItems[0].PointerClick.Raise(choice.MagicItems[0].Object);
        // If isStored is true, the server has counted the choice before the connection breaks, and
        // the client only lacks the answer. If it is false, the break follows the last click at
        // once, and the request itself is still on its way.
        if (isStored) game.RunUntil(() => ServerTower.MagicCount == 1, "the server");
        net.Drop();
        // The limit of 40 leaves room for the client to connect again.
        game.RunUntil(() => ClientTower.MagicCount == 1, "the cards", 40);
        game.Run(1);
        // A choice that is sent again after the break must not be counted twice, so both sides
        // have to stand at exactly one.
        Assert.Equal((1, 1), (ClientTower.MagicCount, ServerTower.MagicCount));
        Assert.Equal(ServerTower.MagicIds, ClientTower.MagicIds);
    }

    [Fact]
    public void Chosen_cards_fight_on_every_floor_and_a_victory_leads_to_the_next()
    {
        Open();
        game.Click("ButtonMagic");
        game.Click("ButtonUnlock");

        // The player cancels the choice, which must change nothing.
        game.RunUntil(() => Window<ChallengeMagicWnd>.Exist, "the choice");
        game.Run(0.5f);
        // One card is picked before the window is closed, so that the cancelled choice has
        // something to discard.
        game.Press(Window<ChallengeMagicWnd>.Instance!.MagicItems[0]);
        game.Run(0.5f);
        game.Press(UIExtensions.FindChildComponent<UIButton>(Window<ChallengeMagicWnd>.Instance!, "ButtonClose")!);
        game.Click("ButtonConfirm");
        game.RunUntil(() => !Window<ChallengeMagicWnd>.Exist, "the cards");
        Assert.Equal(0, ClientTower.MagicCount);
        game.Run(0.5f);
        game.Click("ButtonUnlock");
        for (var i = 0; i < TowerRules.CardsPerChoice; i++)
        {
            game.RunUntil(() => Window<ChallengeMagicWnd>.Exist, "the choice");
            game.Run(0.5f);
            // The picks stay out of the tower data until the last one is made, which is why this
            // is checked before each press. The index i % 3 takes the offered cards in turn: 0, 1,
            // 2 and then 0 again.
            Assert.Empty(ClientTower.MagicIds);
            game.Press(Window<ChallengeMagicWnd>.Instance!.MagicItems[i % 3]);
        }
        game.RunUntil(() => ClientTower.MagicCount == 1, "the cards");
        // MagicCount counts completed choices and MagicIds the single cards, so one choice adds
        // CardsPerChoice ids.
        Assert.Equal(TowerRules.CardsPerChoice, ClientTower.MagicIds.Count);
        game.Run(0.5f);
        Window<ChallengeMagicDetailWnd>.Close();

        game.Click("ButtonChallenge");
        game.AwaitBattle();
        // The hero may hold a card at a higher level than the tower gives him, but not at a lower
        // one.
        Assert.All(ClientTower.GetMagicRows(), card => Assert.True(BattleRun.Hero.BattleCards!.GetCardLevel(card.Id) >= card.Level));

        // Each condition of the floor is a buff for the hero or for his enemies.
        Assert.NotEmpty(GamePveTowerLevel.Instance!.Conditions);
        // Comparing the two truth values checks both directions: a condition with Side 0 must give
        // its buff to the hero, and one with another Side must leave him without it.
        Assert.All(GamePveTowerLevel.Instance.Conditions, rule => Assert.Equal(rule.Side == 0, BattleLogic.GetBuffLevel(BattleRun.Hero, rule.BuffId) > 0));

        // Cards are still offered when no further enemy will come, as long as one is alive.
        for (var i = GamePveTowerLevel.Instance.Quota; i > 0; i--) CombatRules.SpawnUnit(UnitIds.GoldThief, 0, new Vector3(i % 5, 0, 9), 0, ETeam.Red, 0, null);
        game.Run(1.2f);
        game.EarnCards(1);
        game.Run(0.5f);
        game.Press(Window<MagicSelectWnd>.Instance!.MagicItems[0]);
        ClearFloor();
        // ClearFloor returns as soon as the window exists. Its buttons become active later, and
        // nothing can be clicked before that.
        game.RunUntil(() => Window<FightPveTowerWinWnd>.Instance?.Buttons.Object.Active == true, "the result", 30);
        Assert.Equal([FirstFloor], ClientTower.ClearedStages);

        // The next floor must start by itself, but not while the player reads what he has won.
        game.Run(0.5f);
        // The reward cells are siblings of RewardItem under one parent, and cells that are not
        // active cannot be pressed.
        game.Press(Window<FightPveTowerWinWnd>.Instance!.RewardItem!.Transform.Parent!.Children.First(cell => cell.Object.Active));
        game.Run(6);
        game.PressEscape();
        // The stage number alone is not enough, as the floor may still be loading when it changes.
        game.RunUntil(() => LevelContext.StageId == FirstFloor + 1 && !LoadingHelper.IsLoading, "the next floor", 30);
        game.AwaitBattle();
        GiveUp();
        AssertAgreement();
    }

    [Fact]
    public void A_second_fall_or_the_end_of_the_time_loses_the_floor_which_can_be_tried_again()
    {
        Open();
        game.Click("ButtonChallenge");
        game.AwaitBattle();
        game.KillHero();
        // This costs a feather and brings the hero back into the same battle, so the next fall is
        // his second.
        game.Click("ButtonItem");
        game.Run(1);
        game.KillHero();
        game.RunUntil(() => Window<FightPveTowerLoseWnd>.Instance?.Buttons.Object.Active == true, "the result", 30);
        // Two falls have cost one feather only, because the second one ends the floor.
        Assert.Equal(BattleRun.Feathers - 1, BattleRun.FeathersLeft);

        game.Click("ButtonRestart");
        // Waiting for the loading to begin keeps AwaitBattle from taking the lost battle for the
        // new one.
        game.RunUntil(() => LoadingHelper.IsLoading, "the same floor");
        game.AwaitBattle();
        BattleUI.ChooseCards = null;
        var seconds = LevelContext.StageConfig!.TimeLimit;
        game.RunUntil(() =>
        {
            // The buff is given again at every check, so that enemies who arrive later get it too.
            // With nobody able to die, only the clock can end the floor.
            foreach (var unit in EntityManager.Instance.Entities)
            {
                if (unit.IsMonster || unit.IsPlayerUnit) unit.GiveBuff(BuffIds.Untouchable);
            }
            return Window<FightPveTowerLoseWnd>.Instance?.Buttons.Object.Active == true;
        }, "the end of the time", seconds + 30);
        Assert.Empty(ClientTower.ClearedStages);
        game.Click("ButtonBack");
        ExpectTower();
        AssertAgreement();
    }

    [Fact]
    public void The_camera_shows_a_boss_below_his_bar_and_comes_back_after_his_fall()
    {
        Open();
        game.Click("ButtonChallenge");
        game.AwaitBattle();
        var hero = BattleRun.Hero;
        hero.GiveBuff(BuffIds.Untouchable);
        // The camera's up vector without its height is the direction on the ground that leads up
        // the screen. Nine units that way put the boss above the hero in the picture.
        var bossPosition = hero.Transform.Position + Num.Direction(SceneCamera.Main!.Transform.Up with { Y = 0 }) * 9;
        var boss = CombatRules.SpawnUnit(UnitIds.Drake, 0, bossPosition, 0, ETeam.Red, 0, null)!;
        game.Run(1);
        // The boss has to stand in the upper half of the view, but not in its top fifth, where his
        // bar needs room.
        Assert.InRange(SceneCamera.Main.WorldToViewport(bossPosition).Y, 0.5f, 0.8f);
        Assert.Equal(ECameraType.NormalBoss, CameraManager.Instance.CameraType);
        CombatRules.KillUnit(boss.ServerIdent);
        game.RunUntil(() =>
        {
            // Monsters of the floor might kill the hero meanwhile, and the camera would show his death.
            hero.SetCurrentHealth(hero.GetAttribute(EPA.Health));
            return CameraManager.Instance.CameraType == ECameraType.Normal;
        }, "the usual view", 4);
        // The fall of this boss must not end the floor, which is still being played.
        Assert.Equal(ELevelState.Gameing, GameLevel.Instance!.State);
    }

    /// <summary>On the way back from the tower the client does not fetch the player again, so it has to apply the rewards itself.</summary>
    [Fact]
    public void The_client_applies_the_rewards_of_a_floor_even_if_the_answer_was_lost()
    {
        Open();
        game.Click("ButtonChallenge");
        game.AwaitBattle();
        BattleRun.Net.Delay = 0.3f;
        ClearFloor();
        // The server has stored the victory at this point, while its answer is held back by the
        // delay and gets lost when the connection drops.
        game.RunUntil(() => ServerTower.ClearedStages.Count > 0, "the report");
        BattleRun.Net.Drop();
        game.RunUntil(() => Window<FightPveTowerWinWnd>.Instance?.Buttons.Object.Active == true, "the result", 30);
        game.Click("ButtonBack");
        ExpectTower();
        AssertAgreement();
    }

    [Fact]
    public void The_tower_can_be_reset_once_and_then_swept()
    {
        // Only the server's tower is prepared, so the client has to learn from it how far the
        // player has come.
        foreach (var floor in StageIds.Tower.Take(3)) TowerRules.Clear(ServerTower, floor);
        BattleRun.ChangeBoth(static player => player.RechargeRecords.Records.Add(
            new RechargeRecord { ProductId = RechargeConfigTable.Instance.Get(OfferIds.MonthCard)!.ProductId }));
        var window = Open();
        // Before the reset there is no cleared floor left to repeat, so no sweep is offered.
        Assert.False(window.ButtonSweep.Object.Active);
        game.Click("ButtonReset");
        game.Click("ButtonConfirm");
        game.RunUntil(() => ClientTower.ResetCount == 1, "the first floor");
        Assert.Empty(ClientTower.ClearedStages);
        game.Run(0.5f);
        game.Click("ButtonChest");
        game.RunUntil(() => Window<ItemToolTipWnd>.Exist, "the content of the chest");
        // Cells without a reward yield null, which OfType removes. The chest must then show
        // exactly one reward, whose number is needed below.
        var reward = Assert.Single(Window<ItemToolTipWnd>.Instance!.RewardItem.Transform.Parent!.Children.Select(cell => cell.Get<RewardItem>()?.Reward).OfType<Reward>());
        Window<ItemToolTipWnd>.Close();
        // The player clears the first floor again, and then sweeps the other two.
        foreach (var tower in new[] { ServerTower, ClientTower }) TowerRules.Clear(tower, StageIds.FirstFloor);
        game.Click("ButtonSweep");
        game.RunUntil(static () => Window<MessageWnd>.Exist, "the question");
        Assert.Contains("from floor 2 to floor 3", Window<MessageWnd>.Instance!.TextContent.Text);
        game.Click("ButtonConfirm");
        game.RunUntil(() => Window<RewardWnd>.Exist, "the rewards");
        Assert.Equal(3, ClientTower.ClearedStages.Count);
        // Floors 2 and 3 were swept, and each gives what the chest showed: a chest of 10 would
        // make 20. The floor cleared directly through TowerRules adds nothing to the package.
        Assert.Equal(2 * reward.Number, GameRun.ServerPlayer.DevelopmentData.PackageData.GetItemCount(reward.SubType));
        Assert.False(window.ButtonSweep.Object.Active || window.ButtonReset.Object.Active);
        AssertAgreement();
    }

    [Fact]
    public void No_sweep_is_offered_when_the_player_has_cleared_all_floors_again()
    {
        foreach (var floor in StageIds.Tower.Take(3)) TowerRules.Clear(ServerTower, floor);
        // The one reset counts as used while all three floors are cleared again, so neither a
        // sweep nor a repetition is left.
        ServerTower.ResetCount = 1;
        Assert.False(Open().ButtonSweep.Object.Active);
    }

    private static void AssertAgreement()
    {
        GameRun.AssertAgreement();
        // The serialized texts are compared, so a difference in any serialized value of the tower
        // makes the test fail.
        Assert.Equal(SerializeHelper.Serialize(ServerTower), SerializeHelper.Serialize(ClientTower));
    }

    private ChallengeModeWnd Open()
    {
        game.OpenMode(ModeDoor.Tower, IsTowerOpen);
        return Window<ChallengeModeWnd>.Instance!;
    }

    /// <summary>
    /// The window may exist before it can be used, so its button must also be active together with
    /// everything above it.
    /// </summary>
    private static bool IsTowerOpen() => BattleRun.IsHome && Window<ChallengeModeWnd>.Instance?.ButtonChallenge.Object.ActiveInTree == true;

    private void ExpectTower()
    {
        game.RunUntil(IsTowerOpen, "the tower", 40);
        game.Run(0.5f);
    }

    private void GiveUp()
    {
        game.Click("ButtonPause");
        game.Click("ButtonExit");
        game.Click("ButtonConfirm");
        ExpectTower();
    }

    /// <summary>Kills every enemy as soon as it comes, until the floor is won.</summary>
    private void ClearFloor()
    {
        BattleUI.ChooseCards = null;
        game.RunUntil(() =>
        {
            if (BattleRun.Hero is { IsAlive: true } hero) hero.SetCurrentHealth(hero.GetAttribute(EPA.Health));
            // Going from the end to the start keeps the remaining indexes valid if a killed unit
            // leaves the list.
            for (var i = EntityManager.Instance.Entities.Count - 1; i >= 0; i--)
            {
                if (EntityManager.Instance.Entities[i] is { IsMonster: true, IsDead: false, Camp: EUnitCamp.ENEMY } foe) CombatRules.KillUnit(foe.ServerIdent);
            }
            return Window<FightPveTowerWinWnd>.Exist;
        }, "the victory", 90);
    }
}
