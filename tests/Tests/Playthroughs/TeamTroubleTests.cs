/*
 * Takes battles of heroes through lost connections, refusals and early exits, and checks on the
 * server that attempts and scores were counted once. A test opens a mode, starts the battle and
 * calls Break at the moments where its Trouble may strike; Break does nothing for other troubles.
 * AwaitFight then waits for the countdown to end, and ReadResult closes the result after the
 * battle was won or lost. Client and server are compared at the end of the longer tests. The tests
 * share the static network and server state, so delays and opened events have to be taken back.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>
/// What can go wrong before, during and after a battle of heroes. The player must read the reason, lose nothing, and get back to where he came from.
/// </summary>
public sealed class TeamTroubleTests : IDisposable
{
    private readonly BattleRun game = new();

    /// <summary>
    /// Runs before each test case, since xUnit makes a new instance for every one. The field game
    /// is already set up by then, because field initialisers run before the constructor body.
    /// </summary>
    public TeamTroubleTests() => BattleRun.ChangeBoth(static player =>
    {
        player.UserAttributes.Level = 40;
        player.PveRecords.MarkWon(StageIds.Map);
    });

    /// <summary>
    /// The order matters: the brawl test picks the troubles of paying by comparing with
    /// LostWhileMatching, so both have to stay in front of it.
    /// </summary>
    public enum Trouble
    {
        LostWhilePaying,
        AnswerLostWhilePaying,
        LostWhileMatching,
        AnswerLostWhileMatching,
        LostWhileReporting,
        AnswerLostWhileReporting,
        Escape,
        GivenUp,
        NoRivals,
        Refused,
    }

    private static Server.Account ServerAccount => GameRun.Account;

    private static MemoryTransport Net => BattleRun.Net;

    public void Dispose()
    {
        // The names are static and would keep an event open for the tests that follow.
        Opened.Names = [];
        game.Dispose();
    }

    /// <summary>Whatever happens to the connection, a fight costs one attempt and counts once.</summary>
    [Theory]
    [InlineData(Trouble.LostWhileMatching)]
    [InlineData(Trouble.AnswerLostWhileMatching)]
    [InlineData(Trouble.LostWhileReporting)]
    [InlineData(Trouble.AnswerLostWhileReporting)]
    [InlineData(Trouble.Escape)]
    [InlineData(Trouble.GivenUp)]
    [InlineData(Trouble.NoRivals)]
    public void An_arena_fight_costs_one_attempt_and_counts_once(Trouble trouble)
    {
        game.OpenMode(ModeDoor.Arena, static () => Window<TeamPeakArenaWnd>.Instance?.TextCount.Text.StartsWith($"{PeakArenaData.ChallengesPerDay}/") == true);
        var arenaWindow = Window<TeamPeakArenaWnd>.Instance!;
        // A fight needs at least one chosen hero, or the button would not start the search.
        if (arenaWindow.Arena.HeroIds.Count == 0) arenaWindow.Arena.HeroIds.Add(BattleRun.Player.UserAttributes.HeroId);
        // The false answer has to be in place before the click that sends the request.
        if (trouble == Trouble.NoRivals) SendHerolessRivals();
        game.Click("ButtonChallenge");
        game.RunUntil(static () => Window<TeamPeakArenaMatchWnd>.Exist, "the search");
        // One attempt fewer on the server proves that it has carried out the request, so a drop at
        // this point loses only the answer.
        Break(trouble, Trouble.LostWhileMatching, Trouble.AnswerLostWhileMatching, static () => ServerAccount.Arena.ChallengesLeft == PeakArenaData.ChallengesPerDay - 1);
        game.RunUntil(static () => Window<TeamPeakArenaMatchWnd>.Instance?.Red.Object.Active == true, "the other side", 40);
        if (trouble == Trouble.Escape) game.PressEscape();
        AwaitFight(trouble == Trouble.Escape);
        // This must hold for NoRivals too, where the answer named no heroes for the other side.
        Assert.Contains(GameTeamLevel.Instance!.Heroes, static hero => hero.Team == ETeam.Red);

        if (trouble == Trouble.GivenUp)
        {
            game.Click("ButtonPause");
            game.Click("ButtonExit");
            game.Click("ButtonConfirm");
        }
        else
        {
            GameLevel.Instance!.Win();
            // Winning makes the client report the result. A score above 0 shows that the server
            // has stored it, even if the client never hears of it.
            Break(trouble, Trouble.LostWhileReporting, Trouble.AnswerLostWhileReporting,
                static () => Server.Rankings.ScoreRecord(ServerAccount, RankType.PeakArena).Score > 0);
            ReadResult(trouble == Trouble.Escape);
        }
        game.RunUntil(
            static () => BattleRun.IsHome && Window<TeamPeakArenaWnd>.Instance?.TextCount.Text.StartsWith($"{PeakArenaData.ChallengesPerDay - 1}/") == true,
            "the window of the mode", 40);
        game.Run(1);
        // The first score is 1000, and a victory adds 25. A player who gives up has no score yet.
        Assert.Equal(trouble == Trouble.GivenUp ? 0 : 1025, Server.Rankings.ScoreRecord(ServerAccount, RankType.PeakArena).Score);
        GameRun.AssertAgreement();
    }

    /// <summary>The connection may break again before any answer has arrived.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_battle_whose_payment_was_lost_is_paid_once_although_all_open_pages_send_their_requests_again(int losses)
    {
        game.OpenMode(ModeDoor.Gold, static () => Window<GoldModeWnd>.Exist);
        Server.PostOffice.Send(ServerAccount, "mail.companion", "mail.companion.d", []);
        // The mailbox is a second open page beside the mode, so more than the payment may be sent
        // again after the loss.
        Window<MailBoxWnd>.OpenAsync();
        game.Run(1);
        // The delay keeps the answer to the payment on its way, so that the drop below can catch
        // it.
        Net.Delay = 0.3f;
        var attempts = ServerAccount[ActivityType.GoldMode];
        var stage = Window<GoldModeWnd>.Instance!.GoldModeItems[0];
        var before = attempts.Value;
        stage.PointerClick.Raise(stage.Object);
        game.RunUntil(() => attempts.Value < before, "the payment");
        // With 1 loss the connection drops once and the loop ends. With 3, the first two drops are
        // each followed by a reconnection and 0.2 seconds of play, less than the delay of 0.3, so
        // the next drop comes before the answers.
        for (var loss = 1; loss <= losses; loss++)
        {
            Net.Drop();
            if (loss == losses) break;
            game.RunUntil(static () => Window<ReconnectionWnd>.Exist, "the loss");
            game.RunUntil(NetworkFacade.IsConnectedAndReady, "the connection");
            game.Run(0.2f);
        }
        game.RunUntil(static () => GameLevel.Instance is { State: ELevelState.Gameing }, "the battle", 40);
        // Three losses must still cost a single attempt, and the window for running requests must
        // not be left on the screen.
        Assert.Equal((before - 1, false), (ServerAccount[ActivityType.GoldMode].Value, Window<RequestWnd>.Instance!.IsShown));
    }

    /// <summary>The attempts may have been used up on another machine. The window must then show the right number at once.</summary>
    [Fact]
    public void After_a_refused_arena_fight_the_window_shows_the_right_number_of_attempts()
    {
        game.OpenMode(ModeDoor.Arena, static () => Window<TeamPeakArenaWnd>.Instance?.TextCount.Text.StartsWith($"{PeakArenaData.ChallengesPerDay}/") == true);
        var account = ServerAccount;
        // Only the server's account changes. The client still shows all attempts, so its button
        // sends a request that the server has to refuse.
        account.Arena.ChallengesLeft = 0;
        Server.LocalServer.Running!.Accounts.Save(account);
        game.Click("ButtonChallenge");
        game.RunUntil(static () => Window<ErrorWnd>.Exist, "the reason");
        game.Click("ButtonConfirm");
        game.RunUntil(static () => Window<TeamPeakArenaWnd>.Instance is { } arenaWindow && arenaWindow.TextCount.Text.StartsWith("0/"), "the window of the mode");
    }

    /// <summary>A brawl is paid for when the search for rivals starts, and begins later.</summary>
    [Theory]
    [InlineData(Trouble.LostWhilePaying)]
    [InlineData(Trouble.AnswerLostWhilePaying)]
    [InlineData(Trouble.LostWhileMatching)]
    [InlineData(Trouble.Refused)]
    public void A_brawl_is_paid_once_and_begins_or_says_why_not(Trouble trouble)
    {
        game.OpenMode(ModeDoor.Team, static () => Window<TeamModeWnd>.Instance?.TextCount.Text.StartsWith("5/") == true);
        // The click already sends the payment, so the delay has to be set before it. Break alone
        // would set it too late.
        if (trouble < Trouble.LostWhileMatching) Net.Delay = 0.3f;
        game.Click("ButtonChallenge");
        Break(trouble, Trouble.LostWhilePaying, Trouble.AnswerLostWhilePaying, static () => ServerAccount.PaidAttempts.Count > 0);
        game.RunUntil(static () => Window<TeamModeMatchWnd>.Exist, "the search");
        // 5 attempts become 4, also when the payment had to be sent twice.
        Assert.Equal(4, ServerAccount[ActivityType.TeamMode].Value);
        if (trouble == Trouble.Refused)
        {
            // Taking away the paid attempt during the search makes the server refuse the start
            // that follows, although the payment itself went well.
            ServerAccount.PaidAttempts.Clear();
            game.RunUntil(static () => Window<ErrorWnd>.Exist, "the reason");
            Assert.Equal(LanguageManager.Instance.GetValue(Refusal.Limit), Window<ErrorWnd>.Instance!.TextContent.Text);
            game.Click("ButtonConfirm");
            game.RunUntil(static () => !Window<TeamModeMatchWnd>.Exist, "the window of the mode");
        }
        else
        {
            // Without a second trouble and a condition, only LostWhileMatching acts here. The two
            // troubles of paying have already struck and return at once.
            Break(trouble, Trouble.LostWhileMatching);
            AwaitFight(false);
            GameLevel.Instance!.Win();
            ReadResult(false);
        }
        game.RunUntil(static () => BattleRun.IsHome && Window<TeamModeWnd>.Instance?.TextCount.Text.StartsWith("4/") == true, "the window of the mode", 40);
        game.Run(1);
        GameRun.AssertAgreement();
    }

    [Theory]
    [InlineData(StageIds.Bounty, true)]
    [InlineData(StageIds.Bounty, false)]
    [InlineData(StageIds.CrystalRush, true)]
    [InlineData(StageIds.CrystalRush, false)]
    public void The_teams_of_an_event_fight_and_come_back_to_its_page(int stage, bool isWon)
    {
        var miniGame = EventGame.Of(stage)!;
        Opened.Names = [miniGame.Event.Name];
        // The client has to read the open events again after the name was set, before the page is
        // opened.
        ActivityDataManager.Instance.RefreshOpenFlags();
        game.RunUntil(static () => BattleRun.IsHome && Window<MainWnd>.Exist, "the hub");
        miniGame.Open();
        // In its first moment the page ignores presses.
        game.Run(0.5f);
        game.Click("ButtonStart");
        AwaitFight(false);
        // Two heroes with the same name would bring the count below 6.
        Assert.Equal(6, GameTeamLevel.Instance!.Heroes.Select(static hero => hero.Name).Distinct().Count());
        var record = BattleRun.Hero.KillRecord!;
        record.AddStat(ItemIds.Crystal, 3);
        if (isWon) GameLevel.Instance!.Win();
        else GameLevel.Instance!.Lose();
        // The score is taken after the battle has ended but before the result is closed, because
        // closing it leaves the level.
        var score = GameTeamLevel.Instance!.Rank().Single(static hero => hero.IsOwn).Fraction;
        ReadResult(false);
        game.RunUntil(() => BattleRun.IsHome && NamedWindow.IsOpen(miniGame.Page.WindowOf(miniGame.Event)), "the page", 40);
        game.Run(1);
        // A bounty battle adds to a total, while a crystal battle is kept as a best value. After a
        // single battle both equal its score.
        Assert.Equal(score, stage == StageIds.Bounty ? miniGame.Record.TotalScore : miniGame.Record.EndlessBest);
        GameRun.AssertAgreement();
    }

    /// <summary>Drops the connection while a request is on its way, or after the server has carried it out.</summary>
    private void Break(Trouble trouble, Trouble before, Trouble? after = null, Func<bool>? isStored = null)
    {
        // Callers may pass any trouble; one that matches neither moment leaves the connection
        // alone.
        if (trouble != before && trouble != after) return;
        Net.Delay = 0.3f;
        // For a lost answer the wait ends when the server's data has changed, for a lost request
        // as soon as the client is waiting. The delay leaves time to drop the connection in
        // between.
        if (trouble == after) game.RunUntil(isStored!, "the server");
        else game.RunUntil(static () => ClientNetworkManager.Instance.IsWaiting, "the request");
        Net.Drop();
        // The window must be seen first. Otherwise the next wait could end before the client has
        // noticed the loss.
        game.RunUntil(static () => Window<ReconnectionWnd>.Exist, "the reconnection");
        game.RunUntil(static () => !Window<ReconnectionWnd>.Exist && NetworkFacade.IsConnectedAndReady(), "the connection");
        Net.Delay = 0;
    }

    /// <summary>Replaces the server's answer by a rival who has no heroes.</summary>
    private static void SendHerolessRivals()
    {
        // The handler that was set before is kept and called for every answer, so the client still
        // receives all of them and only the one for the arena is altered.
        var receive = RealtimeClient.OperationResponse!;
        RealtimeClient.OperationResponse = answer =>
        {
            if (answer.Code == (byte)EOpCode.RequestIntoTeamPeakArenaLevelCmd)
                answer.Values[(byte)EOpCodeKey.Data] = SerializeHelper.Serialize(new IntoTeamPeakArenaLevelReply { PlayerData = new PlayerData() });
            receive(answer);
        };
    }

    private void AwaitFight(bool escapes)
    {
        game.RunUntil(static () => Window<FightTeamStartWnd>.Exist, "the countdown", 60);
        if (escapes) game.PressEscape();
        // Escape must not open a warning while the countdown runs, nor start the fight early.
        Assert.False(Window<MessageWnd>.Exist);
        Assert.True(GameLevel.Instance!.IsPaused);
        game.RunUntil(static () => !Window<FightTeamStartWnd>.Exist && !GameLevel.Instance!.IsPaused, "the fight");
        // The choice of cards would pause the fight again.
        BattleUI.ChooseCards = null;
        game.Run(0.5f);
    }

    /// <summary>Closes the result, which has one or two pages.</summary>
    private void ReadResult(bool escapes)
    {
        // SingleOrDefault throws if two results are open at once, so a doubled result fails the
        // test.
        static TeamBattleResultWnd? Find() => WindowManager.OpenWindows.OfType<TeamBattleResultWnd>().SingleOrDefault();
        game.RunUntil(static () =>
        {
            // A level gained in the battle may open its own window, so it is closed in each step
            // until the buttons of the result appear.
            Window<LevelUpWnd>.Close();
            return Find()?.Buttons.Object.Active == true;
        }, "the result", 30);
        // A result with one page has no active button to continue, and goes straight to its total.
        if (Find()!.ButtonContinue.Object.Active) GoOn("ButtonContinue");
        game.RunUntil(static () => Find()!.ButtonClose.Object.ActiveInTree, "the total");
        GoOn("ButtonClose");

        // Escape does the same as the button.
        void GoOn(string button)
        {
            if (escapes) game.PressEscape();
            else game.Click(button);
        }
    }
}
