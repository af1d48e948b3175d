using System.Xml.Linq;
using Client;
using Data;

namespace Content;

/// <summary>Packs the definitions of the battle: the actions of units, the bullets that they send out, and the rules of buffs.</summary>
public static class BattleDefinitions
{
    public static void Pack(PackOutput output)
    {
        var book = Write(output.Source);
        new BattleChecks(book, output).Run();
        foreach (var set in book.ActionSets.Values) Add($"battle/actions/{set.Ident}", set, BattleDataLoader.ActionSetLabel);
        foreach (var bullet in book.Bullets.Values) Add($"battle/bullet/{bullet.Ident}", bullet, BattleDataLoader.BulletLabel);
        foreach (var logic in book.Rules.Values) Add($"battle/rules/{logic.BuffIdent}-{logic.Level}", logic, BattleDataLoader.LogicLabel);
        foreach (var (address, (effect, size)) in book.ResizedEffects)
            output.AddTemplate(address, new XElement("Object", new XElement("Use", new XAttribute("cell", effect), new XAttribute("scale", size / 100f))));
        foreach (var curve in Directory.EnumerateFiles(Path.Combine(output.Source, "Curves")))
            output.Add($"curve/{Path.GetFileNameWithoutExtension(curve)}", "curve", "json", File.ReadAllBytes(curve));

        void Add<T>(string address, T record, string label) => output.Add(address, "data", "bytes", SerializeHelper.Serialize(record), label);
    }

    /// <summary>Writes all definitions into a new book, without checking them.</summary>
    /// <param name="source">Path of the folder Content/Battle.</param>
    internal static BattleBook Write(string source)
    {
        // Faults in the tables are ignored here: they are reported when the tables themselves are packed.
        var tables = new TableBook(new Texts(Path.Combine(source, "../Texts"), (_, _) => { }), (_, _) => { });
        Tables.AddAll(tables);
        var book = new BattleBook(tables);
        new HeroActions(book).Add();
        new CreatureActions(book).Add();
        new BuffRules(book).Add();
        return book;
    }
}
