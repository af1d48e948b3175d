using Data;
using Microsoft.Data.Sqlite;
using Server;
using Xunit;
using static Data.EOpCode;

namespace Tests;

public sealed class StorageTests : IDisposable
{
    /// <summary>A name with characters that have a meaning in connection strings and addresses.</summary>
    private readonly string folder = Path.Combine(Directory.CreateTempSubdirectory("fivefold").FullName, "Ann's; 100% = all");

    private string PlayersFile => Path.Combine(folder, "players.db");

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(folder)!, true);

    [Fact]
    public void A_killed_server_has_stored_all_changes_that_it_has_confirmed()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        for (var guide = 1; guide < 20; guide++) Assert.Equal(Refusal.None, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(guide)));

        // The files as a killed process leaves them.
        var copyFolder = Directory.CreateDirectory(Path.Combine(folder, "left")).FullName;
        foreach (var file in new[] { "players.db", "players.db-wal" }) File.Copy(Path.Combine(folder, file), Path.Combine(copyFolder, file));
        using (var players = PlayerFile.Open(copyFolder)) Assert.Equal((1 << 20) - 2, new Accounts(players).Find(ann.Profile)!.Player.GuideProgress.Flags);

        // Even without the journal the player is there.
        Directory.Delete(copyFolder, true);
        Directory.CreateDirectory(copyFolder);
        File.Copy(PlayersFile, Path.Combine(copyFolder, "players.db"));
        using (var players = PlayerFile.Open(copyFolder)) Assert.NotNull(new Accounts(players).Find(ann.Profile));

        // A second server cannot open the file while the first one runs.
        Assert.Equal(Refusal.Running, StorageFault.RefusalOf(Assert.Throws<SqliteException>(() => PlayerFile.Open(folder))));
        if (!OperatingSystem.IsWindows()) Assert.Equal("rwx------", Mode(File.GetUnixFileMode(folder)));
    }

    /// <summary>
    /// Both players finish guide 1 and Ann pays for gems, then the hourly copy is made, then both finish guide 2. The numbers are the guides that survive
    /// the damage.
    /// </summary>
    [Theory]
    [InlineData("noise", 1, 1)]
    [InlineData("missing", 1, 1)]
    [InlineData("cut off", 1, 1)]
    [InlineData("index", 2, 2)]
    [InlineData("column", 2, 2)]
    [InlineData("record", 2, 1)]
    [InlineData("record and copy", 2, 0)]
    [InlineData("record before the next copies", 2, 1)]
    public void Damaged_files_cost_no_player_his_progress(string damage, int guidesOfAnn, int guidesOfBea)
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        var bea = game.Join("Bea");
        var order = game.Server.Orders.Add(1, OfferIds.ProductOf(OfferIds.GemPacks[0]));
        game.Server.Orders.MarkPaid(order);
        foreach (var guide in new[] { 1, 2 })
        {
            foreach (var player in new[] { ann, bea }) Assert.Equal(Refusal.None, player.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(guide)));
            // The server copies its file every hour.
            if (guide > 1) continue;
            game.Time.Now = game.Time.Now.AddHours(1);
            game.Server.Poll();
        }
        var index = Convert.ToInt32(game.Server.File.Read("SELECT rootpage FROM sqlite_master WHERE type = 'index' AND tbl_name = 'players'"));
        if (damage.EndsWith("copies"))
        {
            game.Server.File.Run("UPDATE players SET record = x'FFFF' WHERE id = 2");
            for (var hours = 0; hours < 2; hours++) game.Server.File.MakeBackup();
        }
        game.Server.Dispose();
        var bytes = File.ReadAllBytes(PlayersFile);
        if (damage == "noise") File.WriteAllBytes(PlayersFile, new byte[5000]);
        if (damage == "missing") File.Delete(PlayersFile);
        if (damage == "cut off") File.WriteAllBytes(PlayersFile, bytes[..4096]);
        if (damage == "index") File.WriteAllBytes(PlayersFile, [.. bytes[..((index - 1) * 4096)], .. new byte[4096], .. bytes[(index * 4096)..]]);
        if (damage == "column") Replace(PlayersFile, "product TEXT", "produkt TEXT");
        if (damage is "record" or "record and copy") Replace(PlayersFile, "Bea", "Cea");
        if (damage.EndsWith("copy")) Replace($"{PlayersFile}.copy", "Bea", "Cea");

        // Starts twice: the first start must not have written the damage into the copies.
        for (var starts = 0; starts < 2; starts++)
        {
            game.Restart();
            Assert.Equal($"{ann.Profile}\tAnn\n{bea.Profile}\tBea", ann.AskProfiles(Engine.ProfileCode.List).GetText(Engine.ProfileKey.List));
            Assert.Equal((guidesOfAnn, guidesOfBea), (GuidesOf(1), GuidesOf(2)));
            Assert.NotNull(game.Server.Orders.FindPaid(1, order));
        }

        int GuidesOf(int player) => int.PopCount(game.Server.Accounts.Get(player)!.Player.GuideProgress.Flags);

        // Changes a single letter: the file can still be read, and only a checksum or a missing column shows the damage.
        static void Replace(string file, string text, string other) => File.WriteAllBytes(file, System.Text.Encoding.Latin1.GetBytes(
            System.Text.Encoding.Latin1.GetString(File.ReadAllBytes(file)).Replace(text, other)));
    }

    /// <summary>The new copies have as many undamaged players as the old ones, but not the same.</summary>
    [Fact]
    public void Copies_keep_a_damaged_player_although_a_new_one_has_come()
    {
        using var game = new ServerFixture(folder: folder);
        game.Join();
        game.Server.File.Run("UPDATE players SET record = x'FFFF'");
        game.Join("Bea");
        game.Server.File.MakeBackup();
        game.Restart();
        Assert.Equal(["Ann", "Bea"], game.Server.Accounts.GetAll().Select(player => player.Account.ProfileName));
    }

    /// <summary>The first start has put the damaged file aside, and then fails or is killed. The newest progress is in no other file.</summary>
    [Fact]
    public void A_repair_that_was_interrupted_goes_on_at_the_next_start()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        Assert.Equal(Refusal.None, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1)));
        game.Server.File.Run("ALTER TABLE orders RENAME COLUMN product TO produkt");
        game.Server.Dispose();
        // A folder in the place of a file that has to be deleted stands for any fault at this moment.
        var obstacle = Directory.CreateDirectory($"{PlayersFile}-shm");
        Assert.ThrowsAny<Exception>(game.Restart);
        obstacle.Delete();
        game.Restart();
        Assert.Equal(2, game.Server.Accounts.Get(1)!.Player.GuideProgress.Flags);
    }

    /// <summary>Copying the file halts the game for a moment.</summary>
    [Fact]
    public void The_hourly_copy_waits_for_the_end_of_a_battle()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        Assert.Equal(Refusal.None, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1)));
        var before = File.ReadAllBytes($"{PlayersFile}.copy");
        ann.Connection!.Close();
        game.Server.Poll();
        game.Time.Now = game.Time.Now.AddHours(2);
        game.Server.Poll();
        Assert.Equal(before, File.ReadAllBytes($"{PlayersFile}.copy"));

        ann.Reconnect();
        game.Time.Now = game.Time.Now.AddSeconds(1);
        game.Server.Poll();
        Assert.NotEqual(before, File.ReadAllBytes($"{PlayersFile}.copy"));
    }

    [Fact]
    public void Players_without_a_checksum_can_be_read_and_a_damaged_one_does_not_affect_the_others()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        var bea = game.Join("Bea");
        game.Server.File.Run("ALTER TABLE players DROP COLUMN checksum");
        game.Server.File.Run("UPDATE players SET record = x'FFFF' WHERE id = 2");
        game.Server.Dispose();
        foreach (var copy in Directory.GetFiles(folder, "*.copy*")) File.Delete(copy);
        game.Restart();
        Assert.Equal($"{ann.Profile}\tAnn", ann.AskProfiles(Engine.ProfileCode.List).GetText(Engine.ProfileKey.List));
        ann.Choose(ann.Profile);
        ann.Connect();
        ann.LogIn();
        Assert.Equal(5000, ann.Player.UserAttributes.Gold);
        Assert.Equal("Cid", game.Join("Cid").Player.UserAttributes.Name);
    }

    /// <summary>An older version of the game would overwrite what it does not know, or take the file for damaged.</summary>
    [Fact]
    public void Players_stored_by_a_newer_version_of_the_game_are_not_changed()
    {
        using var game = new ServerFixture(folder: folder);
        game.Join();
        game.Server.File.Run("UPDATE players SET version = version + 1");
        game.Server.File.Run("ALTER TABLE players ADD COLUMN wishes TEXT");
        game.Server.Dispose();
        var before = File.ReadAllBytes(PlayersFile);
        Assert.Equal(Refusal.Version, StorageFault.RefusalOf(Assert.ThrowsAny<Exception>(game.Restart)));
        Assert.Equal(before, File.ReadAllBytes(PlayersFile));
    }

    /// <summary>An earlier start, at which the disk was full, has left half a copy.</summary>
    [Fact]
    public void Players_in_an_older_format_are_copied_before_they_are_converted()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        game.Server.File.Run("UPDATE players SET version = 0");
        game.Server.Dispose();
        var backup = $"{PlayersFile}.format-0";
        File.WriteAllBytes($"{backup}.new", File.ReadAllBytes(PlayersFile)[..4096]);
        game.Restart();
        Directory.CreateDirectory(Path.Combine(folder, "old"));
        File.Copy(backup, Path.Combine(folder, "old", "players.db"));
        using var old = PlayerFile.Open(Path.Combine(folder, "old"));
        Assert.Equal(1, old.FindPlayer(ann.Profile));
    }

    [Fact]
    public void A_full_disk_refuses_changes_and_nothing_else()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        game.Server.File.Run("CREATE TRIGGER full BEFORE UPDATE ON players BEGIN SELECT RAISE(FAIL, 'disk full'); END");
        Assert.Equal(Refusal.Storage, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1)));
        Assert.Equal(Refusal.None, ann.Try(RequestRedPointCmd, new RedPointRequest()));
        ann.Reconnect();
        Assert.Equal(0, ann.Player.GuideProgress.Flags);
        game.Server.File.Run("DROP TRIGGER full");
        Assert.Equal(Refusal.None, ann.Try(RequestCompletedGuideCmd, new CompletedGuideRequest(1)));

        // Without free space no new player can begin, and the refusal says why. As soon as there is room he can.
        game.Server.File.Run("PRAGMA max_page_count = 1");
        var refusal = "";
        var bea = ann;
        for (var count = 0; refusal == "" && count < 20; count++)
        {
            bea = new TestClient(game);
            bea.Choose("", $"Bea{count}", isAdvanced: true);
            bea.Connect();
            refusal = bea.Try(RequestLoginCmd, Login(bea));
        }
        Assert.Equal(Refusal.DiskFull, refusal);
        game.Server.File.Run("PRAGMA max_page_count = 100000");
        Assert.Equal(Refusal.None, bea.Try(RequestLoginCmd, Login(bea)));

        static LoginRequest Login(TestClient client) => new(client.Profile, client.Token, Protocol.Channel, Protocol.ClientStamp);
    }

    [Fact]
    public void A_purchase_arrives_once_although_the_disk_was_full_at_first()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        Pay(game, ann);
        game.Server.File.Run("CREATE TRIGGER full BEFORE UPDATE ON players BEGIN SELECT RAISE(FAIL, 'disk full'); END");
        ann.Connect();
        Assert.Equal(Refusal.Storage, ann.Try(RequestLoginCmd, new LoginRequest(ann.Profile, ann.Token, Protocol.Channel, Protocol.ClientStamp)));
        game.Server.File.Run("DROP TRIGGER full");
        ann.LogIn();
        Assert.Single(ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails);
    }

    [Fact]
    public void A_purchase_waits_until_its_offer_is_back()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        Pay(game, ann);
        var product = game.Server.File.Read("SELECT product FROM orders");
        foreach (var (offer, mails) in new[] { ("gone", 0), (product, 1), (product, 1) })
        {
            game.Server.File.Run("UPDATE orders SET product = $1", offer);
            ann.LogIn();
            Assert.Equal(mails, ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Count);
        }
    }

    /// <summary>The clock was years ahead when the player paid, and the game was closed before it could collect the goods.</summary>
    [Fact]
    public void A_purchase_arrives_although_the_clock_was_set_back()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        Pay(game, ann);
        game.Time.Now = game.Time.Now.AddYears(-3);
        ann.LogIn();
        Assert.Single(ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails);
    }

    /// <summary>The game was closed right after the payment, and at the next start the player does not have the card yet.</summary>
    [Fact]
    public void What_was_paid_for_but_has_not_arrived_yet_is_not_sold_again()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        string Buy(int offer)
        {
            var order = ann.Send(RequestCheckOrderCmd, new CheckOrderRequest(OfferIds.ProductOf(offer), ann.Profile, Protocol.Channel));
            if (order.Text != "") return order.Text;
            var id = SerializeHelper.Deserialize<string>((byte[])order.Values[(byte)EOpCodeKey.Data]);
            ann.AskProfiles(Engine.ProfileCode.OrderPaid, new() { [Engine.ProfileKey.Order] = id });
            return "";
        }

        foreach (var offer in new[] { OfferIds.PermanentMonthCard, OfferIds.HighMonthCard, OfferIds.Gifts[0].ForMoney })
            Assert.Equal((offer, "", Refusal.OnItsWay), (offer, Buy(offer), Buy(offer)));
        Assert.Equal(["", ""], new[] { Buy(OfferIds.GemPacks[0]), Buy(OfferIds.GemPacks[0]) });
    }

    /// <summary>The copy from which the player is restored was made after the first of two purchases, so only the goods of the second one are missing.</summary>
    [Fact]
    public void Goods_come_again_if_the_player_is_restored_from_an_older_copy()
    {
        using var game = new ServerFixture(folder: folder);
        var ann = game.Join();
        foreach (var pack in new[] { 0, 1 })
        {
            var product = OfferIds.ProductOf(OfferIds.GemPacks[pack]);
            var order = ann.Ask<string>(RequestCheckOrderCmd, new CheckOrderRequest(product, ann.Profile, Protocol.Channel));
            ann.AskProfiles(Engine.ProfileCode.OrderPaid, new() { [Engine.ProfileKey.Order] = order });
            ann.Ask<PurchaseResult>(RequestOrderCmd, new OrderRequest(product, ann.Profile, Protocol.Channel, order, ""));
            if (pack == 0) game.Server.File.MakeBackup();
        }
        game.Server.File.Run("UPDATE players SET record = x'FFFF'");
        game.Restart();
        game.Time.Now = game.Time.Now.AddMinutes(61);
        ann.Choose(ann.Profile);
        ann.Connect();
        ann.LogIn();
        var mail = Assert.Single(ann.Ask<MailBox>(RequestMailBoxCmd, new MailBoxRequest()).Mails.Values);
        Assert.Equal((500 + 2 * 60, 320), (ann.Player.UserAttributes.Gem, mail.Attachments[0].Number));
    }

    /// <summary>The newest copy was made before the payment, so the order is only in the damaged file.</summary>
    [Fact]
    public void A_purchase_arrives_although_the_file_was_damaged_where_it_stores_the_players()
    {
        using var game = new ServerFixture(folder: folder);
        Pay(game, game.Join());
        var page = Convert.ToInt32(game.Server.File.Read("SELECT rootpage FROM sqlite_master WHERE name = 'players'"));
        game.Server.Dispose();
        var bytes = File.ReadAllBytes(PlayersFile);
        Array.Clear(bytes, (page - 1) * 4096, 4096);
        File.WriteAllBytes(PlayersFile, bytes);
        game.Restart();
        Assert.Single(game.Server.Orders.FindForgotten(1));
    }

    [Fact]
    public void An_order_with_a_damaged_id_does_not_come_twice()
    {
        using var game = new ServerFixture(folder: folder);
        Pay(game, game.Join());
        game.Server.File.MakeBackup();
        game.Server.File.Run("UPDATE orders SET id = 'x' || id");
        game.Restart();
        Assert.Single(game.Server.Orders.FindForgotten(1));
    }

    [Fact]
    public void Unused_profiles_do_not_prevent_new_players()
    {
        using var game = new ServerFixture();
        for (var i = 0; i < 150; i++) Assert.Equal(Refusal.None, new TestClient(game).Choose("", $"N{i}"));
        Assert.Equal("Ann", game.Join().Player.UserAttributes.Name);
    }

    /// <summary>Pays for gems and lets an hour pass in which the client does not collect them.</summary>
    private static void Pay(ServerFixture game, TestClient client)
    {
        var product = OfferIds.ProductOf(OfferIds.GemPacks[0]);
        var order = client.Ask<string>(RequestCheckOrderCmd, new CheckOrderRequest(product, client.Profile, Protocol.Channel));
        client.AskProfiles(Engine.ProfileCode.OrderPaid, new() { [Engine.ProfileKey.Order] = order });
        game.Time.Now = game.Time.Now.AddMinutes(61);
    }

    private static string Mode(UnixFileMode mode) =>
        string.Concat("rwxrwxrwx".Select((sign, i) => ((int)mode >> (8 - i) & 1) == 1 ? sign : '-'));
}
