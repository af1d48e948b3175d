using System.Net.Sockets;
using System.Reflection;
using Data;
using Engine;
using Xunit;
using static Data.EOpCode;

namespace Tests;

public sealed class LoginTests
{
    private static readonly FinishPveLevelRequest FirstBattle =
        new(StageIds.FirstStage, 1, 70, new() { [1] = 50, [3] = 200 }, [], true, 30, 1, 0, 1, Protocol.ClientStamp, 0);

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void A_new_player_fights_the_first_battle(string transport)
    {
        using var game = new ServerFixture(TestServer.CreateTransport(transport));
        var ben = new TestClient(game);
        ben.Choose("", "ann");
        var ann = game.Join();
        Assert.Equal((1, "Ann", 1, 5000, 500), (ann.Player.UserId, ann.Player.UserAttributes.Name, ann.Player.UserAttributes.Level,
            ann.Player.UserAttributes.Gold, ann.Player.UserAttributes.Gem));
        ben.LogIn();
        Assert.Equal("Player2", ben.Player.UserAttributes.Name);
        Assert.Equal($"{ann.Profile}\tAnn\n{ben.Profile}\tPlayer2", ben.AskProfiles(ProfileCode.List).GetText(ProfileKey.List));
        Assert.Equal(Refusal.NameUsed, new TestClient(game).Choose("", "ann"));
        Assert.Equal(3, ann.Player.DevelopmentData.PackageData.GetEquippedEquipment().Count);
        Assert.Equal(Refusal.None, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(GuideIds.TownHall)));

        // The client reconnects before it reports a battle, so it gets the player as he was. It adds the rewards itself when the report is answered.
        ann.Reconnect();
        Assert.Equal((8, 5000), (ann.Player.GuideProgress.Flags, ann.Player.UserAttributes.Gold));
        game.RunUntil(() => ann.Received.Count == 2, "what the hub does not take from the answer", ann.Connection!);
        Assert.Equal([PushBackPackageCmd, PushPveRecordsCmd], ann.Received.Select(push => (EOpCode)push.Code));
        var rewards = ann.Ask<List<Reward>>(RequestFinishPveLevelCmd, FirstBattle);
        Assert.Equal(["1, 1, 50", "2, 1, 200"], rewards.Select(reward => reward.ToString()));
        Assert.Empty(ann.Ask<List<Reward>>(RequestFinishPveLevelCmd, FirstBattle));

        ann.Reconnect();
        Assert.Equal((5050, 3, 0), (ann.Player.UserAttributes.Gold, ann.Player.UserAttributes.Level, ann.Player.UserAttributes.Exp));
        Assert.Equal([StageIds.FirstStage], ann.Player.PveRecords.Stages.Keys);
        Assert.Equal(1, ann.Player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather));
        Assert.Equal(3, ann.Player.PveRecords.ChapterChests.Count(star => star.State == AchievementState.Finished));
    }

    [Fact]
    public void A_second_login_disconnects_only_the_first_client()
    {
        using var game = new ServerFixture();
        var first = game.Join();
        var second = new TestClient(game);
        second.Choose(first.Profile);
        second.LogIn();
        game.RunUntil(() => first.ClosedWith is not null, "the end of the first client", first.Connection!);
        Assert.Equal(PushKicked, (EOpCode)first.Received.Single().Code);
        Assert.Equal((null, 0), (second.ClosedWith, second.Received.Count));

        // The first client's ticket and token are no longer valid.
        first.Connect();
        Assert.Equal(Refusal.Login, first.Try(RequestRedPointCmd, new RedPointRequest()));
        Assert.Equal(Refusal.Login, first.Try(RequestReconnectionCmd, new ReconnectionRequest(first.Profile, first.Token, Protocol.Channel, Protocol.ClientStamp)));

        // When the first client logs out, the second stays logged in.
        first.AskProfiles(ProfileCode.LogOut, new() { [ProfileKey.Id] = first.Profile, [ProfileKey.Token] = first.Token });

        // When a client reconnects with its ticket, its old connection is closed without a message.
        var oldConnection = second.Connection!;
        string? cause = null;
        oldConnection.Closed = reason => cause = reason;
        oldConnection.Received = message => Assert.Fail($"{message.Code}");
        second.Connect();
        game.RunUntil(() => cause is not null, "the end of the old connection", oldConnection);
        Assert.Equal(Refusal.None, second.Try(RequestRedPointCmd, new RedPointRequest()));
    }

    [Fact]
    public void Requests_without_a_valid_login_are_refused()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        var thief = new TestClient(game);
        thief.Connect();
        (string Case, RequestMessage Request, EOpCode Code, string Refusal)[] cases =
        [
            ("no login", new RedPointRequest(), RequestRedPointCmd, Refusal.Login),
            ("no token", new LoginRequest(ann.Profile, "", Protocol.Channel, Protocol.ClientStamp), RequestLoginCmd, Refusal.Login),
            ("wrong token", new LoginRequest(ann.Profile, new string('0', 64), Protocol.Channel, Protocol.ClientStamp), RequestLoginCmd, Refusal.Login),
            ("unknown profile", new LoginRequest("0123456789abcdef", ann.Token, Protocol.Channel, Protocol.ClientStamp), RequestLoginCmd, Refusal.Login),
            ("other channel", new LoginRequest(ann.Profile, ann.Token, 1, 1), RequestLoginCmd, Refusal.Login),
            ("old client", new LoginRequest(ann.Profile, ann.Token, Protocol.Channel, 0), RequestLoginCmd, Refusal.Version),
        ];
        foreach (var (name, request, code, refusal) in cases) Assert.Equal((name, refusal), (name, thief.Try(code, request)));

        // Requests in another player's name are refused.
        ann.Player.UserId = 2;
        Assert.Equal(Refusal.Login, ann.Try(RequestRedPointCmd, new RedPointRequest()));
        ann.AskProfiles(ProfileCode.LogOut, new() { [ProfileKey.Id] = ann.Profile, [ProfileKey.Token] = ann.Token });
        ann.Connect();
        ann.Player.UserId = 1;
        Assert.Equal(Refusal.Login, ann.Try(RequestRedPointCmd, new RedPointRequest()));
        Assert.Equal(Refusal.Login, ann.Try(RequestLoginCmd, new LoginRequest(ann.Profile, ann.Token, Protocol.Channel, Protocol.ClientStamp)));
        Assert.DoesNotContain(game.LogLines, line => line.Contains(ann.Token));
    }

    /// <summary>The server recognises a repeated request by its number, because another one with the same content may be meant as a new request.</summary>
    [Fact]
    public void A_repeated_request_is_recognised_by_its_number()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        var bea = game.Join("Bea");
        (TestClient Client, ActivityType Gift, int? Number, bool IsRepeated, string Refusal)[] cases =
        [
            (ann, ActivityType.SevenSign, 7, false, ""), (ann, ActivityType.SevenSign, 7, true, ""), (ann, ActivityType.SevenSign, 8, false, Refusal.Claimed),
            (ann, ActivityType.SevenSign, null, false, Refusal.Claimed), (ann, ActivityType.DailySign, null, false, ""), (ann, ActivityType.SevenSign, 7, true, ""),
            (bea, ActivityType.SevenSign, 7, false, ""),
        ];
        foreach (var (index, test) in cases.Index())
            Assert.Equal((index, test.IsRepeated, test.Refusal), (index, IsRepeated(test.Client, test.Gift, test.Number, out var refusal), refusal));

        // The server keeps only the last answer of each player: a newer request replaces his own, never those of other players.
        foreach (var (client, isRepeated, reason) in new[] { (bea, true, ""), (ann, false, Refusal.Claimed) })
        {
            client.Send(RequestCompletedGuideCmd, new CompletedGuideRequest(1), number: 100);
            Assert.Equal((isRepeated, reason), (IsRepeated(ann, ActivityType.SevenSign, 7, out var last), last));
        }

        static bool IsRepeated(TestClient client, ActivityType gift, int? number, out string refusal)
        {
            var answer = client.Send(RequestRewardActivityCmd, new RewardActivityRequest(gift, 1, []), number);
            refusal = answer.Text;
            return answer.Values.ContainsKey((byte)EOpCodeKey.Again);
        }
    }

    [Fact]
    public void Broken_requests_change_nothing_and_the_server_goes_on()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        byte[] huge = new byte[(64 << 10) + 1], garbage = [0xFF, 0xFF, 0xFF];
        foreach (var (code, body) in new[] { (103, garbage), (150, huge), (42, []), (119, []), (133, []), (0, []), (255, garbage) })
        {
            var answer = ann.Send(new NetMessage((byte)code) { Values = { [(byte)EOpCodeKey.UserID] = 1, [(byte)EOpCodeKey.Data] = body } });
            Assert.Equal((code, Refusal.BadRequest), (code, answer.Text));
        }

        // Empty, too long, rude, with markup, half a character or an invisible one, or with a letter that the fonts may lack.
        foreach (var name in new[]
        {
            "", " ", "Ann ", "<b>Ann", "Ann\n", "123456789", "Sc.Oun-Drel", "\uD83D", "A\u200Bnn", "A\u00ADnn", "\u3164", "\u2800",
            "\u202EnnA", "\u0391nn", "\uF900", "A\u0301",
        }) Assert.Equal((name, Refusal.NameBad), (name, ann.Try(RequestRenameCmd, new RenameRequest(name))));
        Assert.True(NameRules.HasBlockedWord("ＳＣＯＵＮ-drel"));
        Assert.All(["Zoë", "O'Neil 2", "Łukasz", "Çağlar", "Ștefan", "Nguyễn", "Иван", "ДимON", "王小明", "陳大文", "𠮷野家", "김철수", "佐々木", "アンナ・リー", "ゆうこ１"], name => Assert.True(NameRules.IsValid(name), name));
        Assert.Equal(Refusal.NameUsed, ann.Try(RequestRenameCmd, new RenameRequest(BotNameConfigTable.Instance.GetAll()[0].Name)));
        Assert.Equal(Refusal.NameUsed, game.Join("Bea").Try(RequestRenameCmd, new RenameRequest("ａｎｎ")));
        Assert.Equal(Refusal.NameBad, new TestClient(game).Choose("", "a\tb"));
        Assert.Equal(Refusal.BadRequest, ann.Try(RequestRewardActivityCmd, new RewardActivityRequest(ActivityType.DailySign, 32, [])));
        Assert.Equal(Refusal.BadRequest, ann.Try(RequestUpgradeItemCmd, new UpgradeItemRequest([.. Enumerable.Repeat(1, 10_001)], false)));
        Assert.Equal(Refusal.BadRequest, new TestClient(game).Choose("0123456789abcdef"));
        Assert.Equal(Refusal.BadRequest, ann.AskProfiles((ProfileCode)9).Text);

        var before = ann.Player;
        ann.Reconnect();
        Assert.Equal(SerializeHelper.Serialize(before), SerializeHelper.Serialize(ann.Player));
    }

    [Theory]
    [InlineData("memory")]
    [InlineData("udp")]
    public void Damaged_messages_close_only_the_connection_that_sent_them(string transport)
    {
        using var game = new ServerFixture(TestServer.CreateTransport(transport));
        var ann = game.Join();
        var send = typeof(Connection).GetMethod("SendBytes", BindingFlags.Instance | BindingFlags.NonPublic)!;
        var random = new Random(1);
        var message = new NetMessage((byte)RequestRedPointCmd) { Values = { [(byte)EOpCodeKey.UserID] = 1, [(byte)EOpCodeKey.Data] = new byte[100] } }.Write();
        foreach (var bytes in new[] { [7], message[..^1], [.. message, 0], RandomBytes(3), RandomBytes(1000), RandomBytes(100_000) })
        {
            var stranger = new TestClient(game);
            stranger.Connect();
            send.Invoke(stranger.Connection, [bytes]);
            game.RunUntil(() => stranger.ClosedWith is not null, $"the end after {bytes.Length} bytes", stranger.Connection!);
        }
        // Packets that do not follow the protocol at all.
        using var socket = new UdpClient();
        for (var i = 0; i < 200; i++) socket.Send(RandomBytes(random.Next(1, 1400)), "127.0.0.1", transport == "udp" ? game.Server.Port : 9);
        Assert.Equal(Refusal.None, ann.Try(RequestRedPointCmd, new RedPointRequest()));

        byte[] RandomBytes(int length)
        {
            var bytes = new byte[length];
            random.NextBytes(bytes);
            return bytes;
        }
    }

    [Fact]
    public void Impossible_numbers_in_a_battles_report_are_limited_and_never_refused()
    {
        using var game = new ServerFixture();
        var ann = game.Join();
        ann.Reconnect();
        var rewards = ann.Ask<List<Reward>>(RequestFinishPveLevelCmd, new FinishPveLevelRequest(
            StageIds.FirstStage, -1, int.MaxValue, new() { [1] = 2_000_000_000, [3] = -5, [ItemIds.PhoenixFeather] = 1000, [-1] = 1 }, [],
            false, -9, int.MinValue, 0, 99, Protocol.ClientStamp, 0));
        var gold = Assert.Single(rewards);
        Assert.InRange(gold.Number, 1, 200_000_000);
        ann.Reconnect();
        Assert.Equal((0, 0), (ann.Player.DevelopmentData.PackageData.GetItemCount(ItemIds.PhoenixFeather), ann.Player.PveRecords.Stages.Count));
        Assert.Equal(Refusal.BadRequest, ann.Try(RequestFinishPveLevelCmd, FirstBattle with { StageIdent = StageIds.Brawl }));
        Assert.Equal(Refusal.Version, ann.Try(RequestFinishPveLevelCmd, FirstBattle with { ClientStamp = 7 }));
    }
}
