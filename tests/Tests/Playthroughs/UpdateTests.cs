/*
 * Starts the game on its own copy of the content while a second folder offers an update, and
 * checks which version of the announcement it ends up with. Start prepares both folders below root
 * and points the content store at them; Offer writes each new file and describes it by size and
 * hash for the manifest. A test then disturbs the network, the folders or the files before it lets
 * the game run. Faults have to be set after Start, which would otherwise overwrite them.
 */
using System.Security.Cryptography;
using System.Text;
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The game starts while an update of its content is available.</summary>
public sealed class UpdateTests : IDisposable
{
    /// <summary>
    /// Address names the entry in the content store, File its path below the content folder. The
    /// constant hides the class of the same name, so that one is written as System.IO.File here.
    /// </summary>
    private const string Address = "data/announcement", File = "data/new.json";

    private readonly string root = Directory.CreateTempSubdirectory("fivefold").FullName;

    /// <summary>
    /// The games are closed by then, because each test disposes of its own before it returns.
    /// </summary>
    public void Dispose() => Directory.Delete(root, true);

    private string GameFolder => Path.Combine(root, "own");

    private string UpdateFolder => Path.Combine(root, "offered");

    private static string? Question => Window<UpdateConfirmWnd>.Instance?.TextContent.Text;

    /// <summary>
    /// Goes through the content store, so it tells what the game would read and not merely which
    /// files lie in a folder.
    /// </summary>
    private static string Announcement => Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>(Address).Result!);

    [Fact]
    public void New_content_is_there_before_the_title_page()
    {
        using var game = Start("new");
        Device.Reachability = Reachability.MobileData;
        LocalStore.Set("settings.language", (int)EnLanguageType.KR);
        game.RunUntil(() => Window<UpdateConfirmWnd>.Exist, "the question");
        Assert.Equal("모바일 데이터로 새 콘텐츠 0.01 MB를 받습니다.", Question);
        game.PressEscape();
        game.RunUntil(() => Window<MessageWnd>.Exist, "the question whether to leave");
        Assert.Equal("Fivefold를 닫을까요?", Window<MessageWnd>.Instance!.TextContent.Text);
        game.Click("ButtonCancel");
        game.Run(1);
        // A second has passed after the cancelled exit, and without the player's consent nothing
        // may have been replaced.
        Assert.NotEqual("new", Announcement);
        game.Click("ButtonUpdate");
        game.RunUntil(() => Window<TitleWnd>.Exist, "the title page");
        Assert.Equal("new", Announcement);
        // The pages before the update were drawn with the old styles.
        Assert.True(Styles.Has("new"));
    }

    [Fact]
    public void An_update_that_arrived_just_before_the_game_was_closed_is_used_after_the_next_start()
    {
        using var game = Start("new");
        // A complete file with this ending is what a finished download leaves behind before it is
        // put in place.
        SafeFile.Write(Path.Combine(GameFolder, File + ".update"), System.IO.File.ReadAllBytes(Path.Combine(UpdateFolder, File)));
        game.RunUntil(() => Window<TitleWnd>.Exist, "the title page");
        Assert.Equal("new", Announcement);
    }

    [Fact]
    public void A_second_start_does_not_replace_the_content_that_the_running_game_still_reads()
    {
        using var game = Start("new");
        Device.DataFolder = Directory.CreateDirectory(Path.Combine(root, "data")).FullName;
        // FileShare.None keeps the file closed to others, as a second running game would, so
        // taking the lock must fail.
        using var running = new FileStream(Path.Combine(Device.DataFolder, "in-use"), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        Assert.False(FolderLock.Take());
        game.RunUntil(() => Window<TitleWnd>.Exist, "the title page");
        Assert.NotEqual("new", Announcement);
    }

    [Theory]
    [InlineData("no source", "look for updates")]
    [InlineData("no network", "no network")]
    [InlineData("cut off", "did not arrive")]
    [InlineData("full disk", "did not arrive")]
    public void An_update_that_fails_says_why_and_leaves_the_game_as_it_was(string fault, string message)
    {
        using (var game = Start("new"))
        {
            switch (fault)
            {
                case "no source":
                    // The longer path leads to a folder that does not exist.
                    ContentStore.UpdateSource += "/nowhere";
                    break;
                case "no network":
                    Device.Reachability = Reachability.None;
                    break;
                case "cut off":
                    // The manifest promises the three bytes of "new", but only two arrive, so
                    // neither size nor hash fits.
                    System.IO.File.WriteAllText(Path.Combine(UpdateFolder, File), "ne");
                    break;
                case "full disk":
                    // A folder with the name of the temporary file makes writing fail, as a full disk would.
                    Directory.CreateDirectory(Path.Combine(GameFolder, File + ".update.new"));
                    break;
            }
            game.RunUntil(() => Window<UpdateConfirmWnd>.Exist, "the message");
            Assert.Contains(message, Question);
            game.Run(0.5f);
            // After a failure the same button closes the game instead of loading anything.
            game.Click("ButtonUpdate");
            Assert.True(Device.IsQuitting);
        }
        // Without an announcement Start names no update source. It also keeps the existing copy,
        // so this start sees whatever the failed update left there.
        using (var game = Start(null))
        {
            game.RunUntil(() => Window<TitleWnd>.Exist, "the title page");
            Assert.NotEqual("new", Announcement);
        }
    }

    /// <summary>Starts the game with its own copy of the content and, if a text is given, with an update that brings it as the new announcement.</summary>
    private GameRun Start(string? announcement)
    {
        var game = new GameRun();
        if (!Directory.Exists(GameFolder)) Copy(ContentStore.Folder, GameFolder);
        // The folder is changed only after the copy, which still needs the old value as its
        // source.
        ContentStore.Folder = GameFolder;
        if (announcement is null) return game;
        var styles = Encoding.UTF8.GetString(ContentStore.LoadNow<byte[]>("styles").Result!).Replace("</Styles>", "<Style name=\"new\"/></Styles>");
        // The arguments are evaluated first, so both files are written before the manifest that
        // lists them.
        ContentManifest.Write(Path.Combine(UpdateFolder, ContentManifest.FileName), [Offer(Address, File, announcement), Offer("styles", "styles.xml", styles)]);
        ContentStore.UpdateSource = UpdateFolder;
        return game;
    }

    private ContentEntry Offer(string address, string file, string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        SafeFile.Write(Path.Combine(UpdateFolder, file), bytes);
        // Size and hash come from the same bytes that were written. The size counts bytes, which
        // differ from characters outside ASCII.
        return new ContentEntry { Address = address, Kind = "data", File = file, Size = bytes.Length, Sha256 = Convert.ToHexStringLower(SHA256.HashData(bytes)) };
    }

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            // Copying fails if the target exists, so the target folder must be new.
            System.IO.File.Copy(file, copy);
        }
    }
}
