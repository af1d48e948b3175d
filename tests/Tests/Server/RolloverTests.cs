using Data;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

public sealed class RolloverTests
{
    [Fact]
    public void Days_weeks_and_months_begin_anew()
    {
        using var game = new ServedGame();
        Move(game, "2024-01-27 12:00:00");
        var ann = game.Join(isAdvanced: true);
        Rankings.Improve(game.Server.Accounts.Get(1)!, RankType.Fraction, 5000);
        (int Day, int Sign, int Tasks, int Week, int Season, RankLevelType League) State()
        {
            var account = game.Server.Accounts.Get(1)!;
            var (today, week) = (account.Today[TaskConditionType.TCT_Total_Login], account.ThisWeek[TaskConditionType.TCT_Total_Login]);
            return (account.Player.UserAttributes.DayCount, account[ActivityType.DailySign].Value, (int)today, (int)week,
                account.Pass.SeasonId, account.League.RankLevel);
        }

        (string Now, int Day, int Sign, int Week, int Season, RankLevelType League)[] cases =
        [
            ("2024-01-27 23:59:59", 1, 1, 1, 1, 0),
            ("2024-01-28 00:00:00", 2, 2, 2, 1, 0),
            ("2024-01-28 22:59:59", 2, 2, 2, 1, 0),

            // The best place of the week was the first, in the brawl.
            ("2024-01-28 23:00:00", 2, 2, 2, 1, RankLevelType.LevelI),
            ("2024-01-29 00:00:00", 3, 3, 1, 1, RankLevelType.LevelI),

            // A clock that was set back changes nothing, and a long absence counts as one day.
            ("2024-01-20 00:00:00", 3, 3, 1, 1, RankLevelType.LevelI),
            ("2024-01-30 00:00:00", 4, 4, 2, 1, RankLevelType.LevelI),
            ("2024-02-03 00:00:00", 5, 5, 3, 0, RankLevelType.LevelI),
        ];
        foreach (var (now, day, sign, week, season, league) in cases)
        {
            Move(game, now);
            ann.Try(RequestRedPointCmd, new RedPointRequest());
            Assert.Equal((now, (day, sign, 1, week, season, league)), (now, State()));
        }
        Assert.Contains("mail.rank", ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values.Select(mail => mail.Title));
    }

    [Fact]
    public void What_time_brings_is_told_to_those_who_wait()
    {
        using var game = new ServedGame();
        var ann = game.Join();
        ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1));
        Move(game, "2024-05-02 00:00:01");
        game.RunUntil(() => ann.Heard.Count > 0, "the new day", ann.Connection!);
        Assert.Equal(PushUserAttribCmd, (EOpCode)ann.Heard.Single().Code);
        Assert.Equal(2, SerializeHelper.Deserialize<UserAttributes>((byte[])ann.Heard.Single().Values[1]).DayCount);
    }

    [Theory]
    [InlineData("2024-01-01 12:00:00", RequestSummerJubileeDataCmd, RequestRewardSummerJubileeSignCmd, RequestRewardSummerJubileeLuckySpinCmd)]
    [InlineData("2024-01-08 12:00:00", RequestHalloweenDataCmd, RequestRewardHalloweenSignCmd, RequestRewardHalloweenLuckySpinCmd)]
    [InlineData("2024-01-15 12:00:00", RequestChristmasDataCmd, RequestRewardChristmasSignCmd, RequestRewardChristmasLuckySpinCmd)]
    public void Events_open_with_their_week(string time, EOpCode data, EOpCode sign, EOpCode draw)
    {
        using var game = new ServedGame();
        Move(game, time);
        game.Restart();
        var ann = game.Join(isAdvanced: true);
        T Make<T>(EOpCode code, params object[] values) => (T)Activator.CreateInstance(Protocol.Operations[code].Request!, values)!;

        Assert.Equal("", ann.Try(data, Make<RequestMessage>(data)));
        Assert.Equal("", ann.Try(sign, Make<RequestMessage>(sign, 1)));
        Assert.Equal(Refusal.Claimed, ann.Try(sign, Make<RequestMessage>(sign, 1)));
        Assert.Equal(Refusal.Locked, ann.Try(sign, Make<RequestMessage>(sign, 2)));
        Assert.Equal("", ann.Try(draw, Make<RequestMessage>(draw, 0, 10)));
        Assert.Equal(Refusal.BadRequest, ann.Try(draw, Make<RequestMessage>(draw, 0, 11)));

        // Days go on counting; after the week nothing more can be drawn, but what was reached is given.
        game.Time.Now = game.Time.Now.AddDays(6);
        Assert.Equal("", ann.Try(sign, Make<RequestMessage>(sign, 7)));
        game.Time.Now = game.Time.Now.AddDays(1);
        Assert.Equal(Refusal.Closed, ann.Try(draw, Make<RequestMessage>(draw, 0, 1)));
        Assert.Equal("", ann.Try(sign, Make<RequestMessage>(sign, 6)));
    }

    private static void Move(ServedGame game, string time) => game.Time.Now = DateTime.Parse(time, System.Globalization.CultureInfo.InvariantCulture);
}
