/*
 * Joins the results of all packed folders and reports, as lines of text, what no folder can see
 * alone: shared addresses, missing ones, templates that contain themselves and entries that cannot
 * be read. Two lookups are filled on construction, so the folders must be complete by then.
 * FindFaults searches for recursion first, because that result decides whether the templates are
 * read at all. The remaining checks are mostly lazy and do their work while the caller goes
 * through the result.
 */
using System.Text.RegularExpressions;
using Engine;

namespace Content;

/// <summary>Checks the content as a whole after every run, also the parts that were not packed again.</summary>
internal sealed partial class ContentChecks(string src, string content, PackedFolder[] packed)
{
    private readonly ContentEntry[] entries = [.. packed.SelectMany(folder => folder.Entries)];
    private readonly HashSet<string> addresses = [.. packed.SelectMany(folder => folder.Entries).Select(entry => entry.Address)];

    public IEnumerable<string> FindFaults()
    {
        var recursion = NoTemplateContainsItself().ToArray();
        var otherFaults = recursion is [] ? EverythingIsReadable() : recursion; // reading a template that contains itself would never end
        return NothingIsPackedTwice().Concat(NeededAddressesExist()).Concat(AddressesInSourcesExist()).Concat(otherFaults);
    }

    /// <summary>
    /// PackOutput refuses an address only if it knows the earlier entry, so two folders that did
    /// not see each other's entries can still share one.
    /// </summary>
    private IEnumerable<string> NothingIsPackedTwice() =>
        entries.CountBy(entry => entry.Address).Where(count => count.Value > 1).Select(count => $"{count.Key}: is packed twice");

    /// <summary>Reports missing addresses that other content needs: at most three of each folder by name, the others as a number.</summary>
    private IEnumerable<string> NeededAddressesExist()
    {
        const int shown = 3;
        var missing = packed.SelectMany(folder => folder.Needs).Where(need => IsMissing(need.Address));
        // The key keeps its last slash: 'model/hero/1000' falls under 'model/hero/'.
        foreach (var folder in missing.GroupBy(need => need.Address[..(need.Address.LastIndexOf('/') + 1)]))
        {
            foreach (var need in folder.Take(shown)) yield return $"{need.Place}: There is no '{need.Address}'";
            // Counts needs, not distinct addresses: with five in the group, three are named and
            // this line says 2 more.
            if (folder.Skip(shown).Any()) yield return $"'{folder.Key}' lacks {folder.Count() - shown} more that are named";
        }
    }

    /// <summary>Reports addresses that are written in code and layouts but do not exist.</summary>
    private IEnumerable<string> AddressesInSourcesExist()
    {
        var files = new[] { "Client", "Content" }.Select(folder => Path.Combine(src, folder)).Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            .Where(file => Path.GetExtension(file) is ".cs" or ".xml" or ".json");
        foreach (var file in files.Order(StringComparer.Ordinal))
        {
            var number = 0;
            foreach (var line in File.ReadLines(file))
            {
                number++;
                // Skips whole comment lines only; an address in a comment behind code is still
                // checked.
                if (line.AsSpan().TrimStart().StartsWith("//")) continue;
                foreach (Match match in AddressPattern().Matches(line))
                {
                    if (IsMissing(match.Groups[1].Value))
                        yield return $"{file}({number}): There is no '{match.Groups[1].Value}'";
                }
            }
        }
    }

    private bool IsMissing(string address) => !addresses.Contains(address);

    private IEnumerable<string> NoTemplateContainsItself()
    {
        // ToDictionary throws on a repeated key, and duplicates are already reported by
        // NothingIsPackedTwice, so the first entry stands for them here.
        var uses = entries.Where(entry => entry.Uses is not null).DistinctBy(entry => entry.Address).ToDictionary(entry => entry.Address, entry => entry.Uses!);
        return uses.Keys.Where(address => IsUsedBy(address, address, [])).Select(address => $"{SourceOf(address)}: '{address}' is a cell of itself");

        // The visited set ends the walk in loops that do not include the searched address. If A
        // uses B, and B and C use each other, the search for A stops at the second B; only B and C
        // are reported.
        bool IsUsedBy(string outer, string searched, HashSet<string> visited) =>
            uses.TryGetValue(outer, out var cells) && cells.Any(cell => cell == searched || (visited.Add(cell) && IsUsedBy(cell, searched, visited)));
    }

    /// <summary>Reads icons, templates and behaviour trees as the game does, and reports everything that the game would skip.</summary>
    private IEnumerable<string> EverythingIsReadable()
    {
        ContentStore.Folder = content;
        ContentStore.Open();
        var wrongIcons = from entry in entries
                         let error = entry.Icon is { } icon ? Sprite.IconError(icon) : null
                         where error is not null
                         select $"{entry.Address}: {error}";
        // The text comes from the packed file, but the fault names the source, where it can be
        // corrected.
        var wrongTemplates = from address in packed.SelectMany(folder => folder.Sources.Keys)
                             let entry = ContentStore.Find(address)
                             from fault in FaultsOf(entry.Kind, SourceOf(address), File.ReadAllText(Path.Combine(content, entry.File)))
                             select fault.ToString();
        return wrongIcons.Concat(wrongTemplates);
    }

    private static IReadOnlyList<TemplateFault> FaultsOf(string kind, string file, string text) => kind switch
    {
        "material" => [],
        "tree" => TreeAsset.Read(file, text).Faults,
        _ => TemplateReader.Read(file, text, Layouts.ClassOf(Path.GetFileNameWithoutExtension(file))).Faults,
    };

    /// <summary>
    /// Templates made by code have no source file, so their address is the location.
    /// </summary>
    private string SourceOf(string address) =>
        packed.Select(folder => folder.Sources.GetValueOrDefault(address)).FirstOrDefault(source => source is not null) ?? address;

    /// <summary>
    /// The closing quote must follow a word character, so "snd/click" matches, but a prefix such as
    /// "icon/" or an interpolated "model/hero/{id}" does not.
    /// </summary>
    [GeneratedRegex("""["']((?:model|fx|snd|music|voice|bg|icon|scene|tree|curve|material|font)/[\w/-]*\w)["']""")]
    private static partial Regex AddressPattern();
}
