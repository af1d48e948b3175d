using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Battles of heroes against heroes, from the window that starts them to the result and back.</summary>
public sealed class TeamFlowTests : IDisposable
{
    private readonly BattleRun game = new();

    public TeamFlowTests() => BattleRun.ChangeBoth(static player =>
    {
        player.UserAttributes.Level = 40;
        player.PveRecords.MarkWon(StageIds.Map);
    });

    private static GameTeamLevel Level => GameTeamLevel.Instance!;

    private static TeamBattleResultWnd? Result => WindowManager.OpenWindows.OfType<TeamBattleResultWnd>().SingleOrDefault();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_brawl_ranks_six_heroes_and_adds_its_score_to_the_week()
    {
        game.OpenMode(ModeDoor.Team, () => Window<TeamModeWnd>.Instance?.TextCount.Text.Contains('/') == true);
        game.Click("ButtonChallenge");
        AwaitFight();
        Assert.Equal(6, Level.Heroes.Count);
        Assert.Equal(1, Level.Heroes.Count(hero => hero.IsOwn));

        Defeat(BattleRun.Hero, UnitOf(3));
        game.RunUntil(() => Level.Ranking is [{ IsOwn: true, Fraction: >= 500 }, ..], "the score");

        game.KillHero();
        game.RunUntil(() => !BattleRun.Hero.IsDead, "the hero on his feet");
        Level.Win();
        var record = BattleRun.Hero.KillRecord!;
        var defeated = record.Victories + (record.Score - 500 * record.Victories); // heroes and monsters
        Finish<TeamResultWnd>(ELevelResult.Win);
        game.RunUntil(() => BattleRun.IsHome && Window<TeamModeWnd>.Exist, "the window of the mode", 40);
        game.Run(1);
        Assert.NotEqual("0", Window<TeamModeWnd>.Instance!.TextFraction.Text);
        // One or two more monsters may fall in the step that ends the battle.
        Assert.InRange(GameRun.Account.Today[TaskConditionType.TCT_Total_KillerMonster], defeated, defeated + 2);
        GameRun.AssertAgreement();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_heroes_who_have_met_also_stand_in_the_picture_while_their_battle_loads(bool isArena)
    {
        if (isArena) game.OpenMode(ModeDoor.Arena, () => Window<TeamPeakArenaWnd>.Instance?.TextCount.Text.Contains('/') == true);
        else game.OpenMode(ModeDoor.Team, () => Window<TeamModeWnd>.Instance?.TextCount.Text.Contains('/') == true);
        game.Click("ButtonChallenge");
        TeamMatchWnd? match = null;
        game.RunUntil(() => (match = WindowManager.OpenWindows.OfType<TeamMatchWnd>().SingleOrDefault())?.Red.Object.Active == true, "the rivals");
        var heroes = (PictureOf(match!.ImageBlue), PictureOf(match.ImageRed));
        game.RunUntil(() => Window<LoadingTeamWnd>.Exist, "the loading window");
        Assert.Equal(heroes, (PictureOf(Window<LoadingTeamWnd>.Instance!.ImageBlue), PictureOf(Window<LoadingTeamWnd>.Instance.ImageRed)));

        static string? PictureOf(UIImage figure) => figure.Get<PictureLoader>()!.Address;
    }

    [Fact]
    public void A_player_who_leaves_the_queue_or_the_brawl_is_warned_and_returns_to_the_mode()
    {
        game.OpenMode(ModeDoor.Team, () => Window<TeamModeWnd>.Instance?.TextCount.Text.Contains('/') == true);
        game.Click("ButtonChallenge");
        game.RunUntil(() => Window<TeamModeMatchWnd>.Exist, "the search");
        game.Run(0.5f);
        // Escape does the same as the button.
        game.PressEscape();
        game.Click("ButtonConfirm");
        game.RunUntil(() => !Window<TeamModeMatchWnd>.Exist, "the window of the mode");
        game.Run(8);
        Assert.True(BattleRun.IsHome);
        Assert.StartsWith("4/5", Window<TeamModeWnd>.Instance!.TextCount.Text);

        game.Click("ButtonChallenge");
        game.Click("ButtonExit");
        game.RunUntil(() => Window<TeamModeMatchWnd>.Instance?.Red.Object.Active == true, "the others");
        Assert.False(Window<MessageWnd>.Exist);
        AwaitFight();
        game.Click("ButtonPause");
        game.Click("ButtonExit");
        game.Click("ButtonConfirm");
        game.RunUntil(() => BattleRun.IsHome && Window<TeamModeWnd>.Exist, "the window of the mode again", 40);
    }

    /// <summary>Its large numbers would cover the buttons of the pause window, and the fight would begin without a warning when the player goes on.</summary>
    [Fact]
    public void The_countdown_to_a_fight_waits_unseen_while_the_player_has_paused()
    {
        BattleEntry.Start(StageIds.Brawl);
        game.RunUntil(() => Window<FightTeamStartWnd>.Instance?.TextGoal.Object.Active == true, "the first number", 60);
        game.Click("ButtonPause");
        game.Run(5);
        Assert.Equal(0, Window<FightTeamStartWnd>.Instance?.Get<UIGroup>()?.Alpha);
        game.Click("ButtonContinue");
        Assert.Equal((1f, true), (Window<FightTeamStartWnd>.Instance?.Get<UIGroup>()?.Alpha, Level.IsPaused));
        game.RunUntil(() => !Window<FightTeamStartWnd>.Exist && !Level.IsPaused, "the fight");
    }

    /// <summary>
    /// A direction key that is held to the end of a battle must not take away the first push of the stick in the next one, nor decide where the first dash
    /// goes.
    /// </summary>
    [Fact]
    public void Keys_that_were_held_at_the_end_of_the_last_battle_do_not_steer_in_the_next_one()
    {
        Device.ReportKey(Key.Left, true);
        game.Run(0.1f);
        BattleInputState.Instance.ReadKeys();
        Device.ReportKey(Key.Left, false);
        BattleEntry.Start(StageIds.Brawl);
        game.RunUntil(static () => Window<FightTeamStartWnd>.Exist, "the countdown", 60);
        Assert.Equal(default, BattleInputState.Instance.DashDirection);

        BattleInputState.Instance.SetMove(Vector2.UnitY);
        var start = BattleRun.Hero.Transform.Position;
        AwaitFight();
        game.Run(0.5f);
        Assert.True(Vector3.Distance(start, BattleRun.Hero.Transform.Position) > 1);
    }

    /// <summary>Otherwise he would freeze in the first moment of his dash, or turn into the called hero, whose picture is gone when the fight begins.</summary>
    [Theory]
    [InlineData(EActionStatus.Roll)]
    [InlineData(EActionStatus.Skill)]
    public void What_the_player_wants_during_the_countdown_happens_when_the_fight_begins(EActionStatus wanted)
    {
        BattleEntry.Start(StageIds.Brawl);
        game.RunUntil(static () => Window<FightTeamStartWnd>.Exist, "the countdown", 60);
        var hero = BattleRun.Hero;
        game.Press(wanted == EActionStatus.Roll
            ? Window<FightControlWnd>.Instance!.InputDash.Get<InputJoystickDash>()!
            : Window<FightControlWnd>.Instance!.Object.GetAll<CharacterItem>().First(static item => item.Object.ActiveInTree));
        game.RunUntil(() => !Level.IsPaused || hero.ActionControl!.ActionStatus == wanted, "the fight");
        Assert.False(Level.IsPaused);
        game.RunUntil(() => hero.ActionControl!.ActionStatus == wanted, "what he wants", 0.2f);
        // As later in the fight, he has to wait for the next dash, or for another hero.
        var heroes = hero.HeroSwitch!;
        Assert.True(wanted == EActionStatus.Roll
            ? hero.Sprint!.GetCooldownLeft() > 0
            : heroes.ActiveHeroes.Exists(other => heroes.GetCooldownLeft(other.ConfigId) > 0));
    }

    /// <summary>The player would miss it, and hear it behind the pause window. The hero may also fall in the moment in which that window opens.</summary>
    [Fact]
    public void The_news_of_a_streak_waits_behind_the_pause_window_and_so_does_a_revival()
    {
        BattleEntry.Start(StageIds.Brawl);
        AwaitFight();
        var news = Window<FightContinuousKillerWnd>.Instance!;
        foreach (var count in new[] { 3, 4 }) news.BindContinuousKiller(new ContinuousKillerData("Cid", "Bob", count, IsOver: false, IsOwn: false));
        var first = news.TextDesc.Text;
        Window<FightPauseWnd>.OpenAsync();
        CombatRules.KillUnit(BattleRun.Hero.ServerIdent);
        game.Run(5);
        Assert.Equal((first, true), (news.TextDesc.Text, news.Line.Object.Active));
        Assert.True(Window<FightReviveWnd>.Instance!.OrderLayer < Window<FightPauseWnd>.Instance!.OrderLayer);
        game.Click("ButtonContinue");
        game.RunUntil(() => news.TextDesc.Text != first, "the next line", 4);
        game.RunUntil(() => !BattleRun.Hero.IsDead, "the hero on his feet");
    }

    [Fact]
    public void A_video_gives_another_attempt_at_the_brawl()
    {
        GameRun.Account[ActivityType.TeamMode].Value = 0;
        game.OpenMode(ModeDoor.Team, () => Window<TeamModeWnd>.Instance?.TextCount.Text.StartsWith("0/") == true);
        game.Click("ButtonChallenge");
        game.Click("ButtonAd");
        game.RunUntil(() => Window<TeamModeWnd>.Instance!.TextCount.Text.StartsWith("1/"), "another attempt", 60);
        GameRun.AssertAgreement();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_team_with_the_last_hero_alive_wins_the_arena(bool isWon)
    {
        game.OpenMode(ModeDoor.Arena, () => Window<TeamPeakArenaWnd>.Instance?.TextCount.Text.StartsWith($"{PeakArenaData.ChallengesPerDay}/") == true);
        var arenaWindow = Window<TeamPeakArenaWnd>.Instance!;
        while (arenaWindow.Arena.HeroIds.Count > 0) Tap(arenaWindow.Arena.HeroIds[0]);
        game.Click("ButtonChallenge");
        Assert.False(Window<TeamPeakArenaMatchWnd>.Exist);
        var heroes = BattleRun.Player.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.ConfigId).Take(4).ToArray();
        foreach (var hero in heroes) Tap(hero);
        Assert.Equal(heroes.Take(3), arenaWindow.Arena.HeroIds);
        Assert.Equal(heroes.Take(3), arenaWindow.PreviewCtrls.Select(preview => preview.ConfigIdent));

        game.Click("ButtonChallenge");
        AwaitFight();
        Assert.Null(LocalPlayerManager.Instance.LocalPlayer);
        var strength = Level.Heroes.Select((_, i) => UnitOf(i).GetAttribute(EPA.Health)).ToArray();
        Assert.InRange(strength.Min(), strength.Max() * 3 / 4, strength.Max());

        // Minimising the game pauses the fight.
        foreach (var isMinimised in new[] { true, false }) MainScript.Instance!.SetPaused(isMinimised);
        game.Click("ButtonContinue");
        foreach (var loser in Level.Heroes.Where(hero => hero.Team == (isWon ? ETeam.Red : ETeam.Blue))) CombatRules.KillUnit(loser.ServerIdent);
        Finish<FightTeamPeakArenaResultWnd>(isWon ? ELevelResult.Win : ELevelResult.Lose);
        game.RunUntil(
            () => BattleRun.IsHome && Window<TeamPeakArenaWnd>.Instance?.TextCount.Text.StartsWith($"{PeakArenaData.ChallengesPerDay - 1}/") == true, "the window of the mode", 40);
        GameRun.AssertAgreement();

        void Tap(int hero)
        {
            var cell = arenaWindow.HeroItem.Transform.Parent!.Children.First(cell => cell.Get<HeroItem>()!.ItemConfig?.Id == hero);
            cell.Get<HeroItem>()!.PointerClick.Raise(cell.Object);
        }
    }

    /// <summary>Victories over heroes, or crystals that heroes carry, count for their side when the time is up.</summary>
    [Theory]
    [InlineData(StageIds.Bounty, 1)]
    [InlineData(StageIds.CrystalRush, 5)]
    public void The_side_with_more_points_wins(int stage, int points)
    {
        game.RunUntil(() => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        BattleEntry.Start(stage);
        AwaitFight();
        var hero = BattleRun.Hero;
        var rival = UnitOf(1);
        if (stage == StageIds.Bounty) Defeat(hero, rival);
        else
        {
            rival.KillRecord!.AddStat(ItemIds.Crystal, 1);
            CombatRules.KillUnit(rival.ServerIdent);
            Assert.Equal(0, rival.KillRecord.Crystals);
            // Another hero may pick up the rival's crystal, so the player gets more than one.
            for (var i = 0; i < points; i++) hero.KillRecord!.AddStat(ItemIds.Crystal, 1);
        }
        game.RunUntil(() => Level.SumOf(ETeam.Blue) > 0, "the score");
        Assert.Equal(points, Level.Heroes[0].Fraction);
        Assert.InRange(Level.SumOf(ETeam.Red), 0, points - 1);
        LevelContext.StageConfig = new LevelStageConfig { Id = stage, TimeLimit = Level.ElapsedSeconds + 1 };
        game.RunUntil(() => Level.IsGameOver, "the end of the time");
        // A shot that is still in the air must not take away what has just won the battle.
        CombatRules.KillUnit(hero.ServerIdent);
        game.RunUntil(static () => Result is not null, "the result");
        Assert.Equal($"{points}", Result!.TextBlueFraction.Text);
        if (stage == StageIds.Bounty) Finish<FightChristmasChallengeResultWnd>(ELevelResult.Win);
        else Finish<FightChristmasEndlessResultWnd>(ELevelResult.Win);
        game.ExpectHome();
    }

    private static BattleEntity UnitOf(int index) => EntityManager.Instance.GetEntity(Level.Heroes[index].ServerIdent)!;

    private static void Defeat(BattleEntity winner, BattleEntity loser)
    {
        winner.SetKiller(loser, EAttackType.Attack, 0);
        winner.AddKiller(loser.ServerIdent);
        CombatRules.KillUnit(loser.ServerIdent);
    }

    /// <summary>Waits until the countdown is over and the heroes may move.</summary>
    private void AwaitFight()
    {
        game.RunUntil(() => Window<FightTeamStartWnd>.Exist, "the countdown", 60);
        // The countdown must last as long when battles are sped up.
        Level.SetSpeedUp(true);
        game.Run(3);
        Assert.True(Level.IsPaused);
        Level.SetSpeedUp(false);
        game.RunUntil(() => !Window<FightTeamStartWnd>.Exist && !Level.IsPaused, "the fight");
        // Switches off the choice of cards, which would pause the fight.
        BattleUI.ChooseCards = null;
    }

    /// <summary>Closes both pages of the result.</summary>
    private void Finish<T>(ELevelResult result) where T : TeamBattleResultWnd, new()
    {
        game.RunUntil(() =>
        {
            Window<LevelUpWnd>.Close();
            return Window<T>.Instance?.Buttons.Object.Active == true;
        }, "the result", 30);
        Assert.Equal(result, LevelContext.Result);
        if (Window<T>.Instance!.ButtonContinue.Object.Active) game.Click("ButtonContinue");
        game.RunUntil(() => Window<T>.Instance?.ButtonClose.Object.ActiveInTree == true, "the total");
        game.Click("ButtonClose");
    }
}
