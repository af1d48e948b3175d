using Data;

namespace Content;

/// <summary>Packs the tables of the game. Most files in this folder add the rows of one subject.</summary>
public static class Tables
{
    public static void Pack(PackOutput output)
    {
        var book = new TableBook(new Texts(Path.Combine(output.Source, "../Texts"), output.Fault), output.Fault);
        AddAll(book);
        var checks = new TableChecks(book, output.Fault);
        checks.Run();
        foreach (var (address, location) in checks.Addresses()) output.RequireAddress(address, location);
        foreach (var (name, bytes) in book.Files) output.Add(TableFiles.AddressOf(name), kind: "data", extension: "bytes", bytes);
    }

    /// <summary>The order matters: later subjects read the rows of earlier ones.</summary>
    internal static void AddAll(TableBook book)
    {
        Heroes.AddTo(book);
        Pets.AddTo(book);
        Monsters.AddTo(book);
        Buffs.AddTo(book);
        Cards.AddTo(book);
        Skills.AddTo(book);
        Materials.AddTo(book);
        Equipment.AddTo(book);
        Drops.AddTo(book);
        PlayerGrowth.AddTo(book);
        Talents.AddTo(book);
        Places.AddTo(book);
        Stages.AddTo(book);
        Waves.AddTo(book);
        IdleRewards.AddTo(book);
        Town.AddTo(book);
        Shops.AddTo(book);
        Offers.AddTo(book);
        Tasks.AddTo(book);
        Ranks.AddTo(book);
        Events.AddTo(book);
        Guides.AddTo(book);
        Globals.AddTo(book);
        Activities.AddTo(book);
        Features.AddTo(book);
        book.Add(LanguageConfigTable.Instance, book.Texts.Rows());

        // Some texts are also in a small file of their own, because the game needs them before it has loaded the tables.
        book.AddFile(LanguageManager.FirstTextsFile, book.Texts.Rows().Where(
            row => Array.Exists(LanguageManager.FirstKeyPrefixes, start => row.Key.StartsWith(start, StringComparison.Ordinal))));
    }
}
