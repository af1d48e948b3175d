/*
 * Lays out icons from the tables and from a fixed list in a labelled grid. Each page supplies a
 * sequence of Cell records with an icon, a frame style and a tone. Show opens the Icons layout
 * through Gallery.Show, copies its template once per record and waits briefly for the pictures. A
 * page holds a limited number of cells, so the items are spread over several.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Overviews of all icons, in the frames that windows give them.</summary>
internal static class IconGallery
{
    /// <summary>
    /// Show stops after IconsPerPage cells, and the item pages skip the same number per page. The
    /// second page therefore starts with item 78, and three pages have room for 231.
    /// </summary>
    private const int IconsPerPage = 77, ItemPages = 3;

    /// <summary>
    /// Paths below "icon/", which is put in front when the page is built. These signs are listed by
    /// hand instead of being read from a table.
    /// </summary>
    private static readonly string[] Signs =
    [
        .. Numbered("element", 1, 5), "star/none", .. Numbered("star", 1, 4), .. Numbered("medal", 1, 3), .. Numbered("league", 0, 5),
        .. Numbered("streak", 1, 6), "arrow/red", "arrow/blue", "arrow/boss", .. Numbered("frame", 1, 4), .. Numbered("avatar", 1, 4),
        .. Numbered("build", 1000, 9000, 1000), "companion/fox", "companion/cat", .. Numbered("chest", 1, 6),
    ];

    /// <summary>
    /// Rows can share a picture, so most pages keep only the first cell for each icon. The item
    /// pages keep repeats.
    /// </summary>
    public static IEnumerable<Screenshot> Pages =>
    [
        .. Enumerable.Range(0, ItemPages).Select(page => new Screenshot($"icons-items-{page + 1}", () => Show(Items().Skip(page * IconsPerPage)))),
        new("icons-skills", () => Show(Skills().DistinctBy(cell => cell.Icon))),
        new("icons-cards", () => Show(Cards().DistinctBy(cell => cell.Icon))),
        new("icons-temple", () => Show(TampleConfigTable.Instance.GetAll().Select(row => new Cell(row.Icon, "medal", "steel")).DistinctBy(cell => cell.Icon))),
        new("icons-signs", () => Show(Signs.Select(sign => new Cell($"icon/{sign}")))),
    ];

    /// <summary>
    /// Includes both ends: from 1000 to 9000 in steps of 1000 it gives nine paths, build/1000 to
    /// build/9000.
    /// </summary>
    private static IEnumerable<string> Numbered(string kind, int first, int last, int step = 1)
    {
        for (var i = first; i <= last; i += step) yield return $"{kind}/{i}";
    }

    private static IEnumerable<Cell> Items() =>
        ItemConfigTable.Instance.GetAll().Select(item => new Cell(item.Icon, "cell", QualityColors.GetTone((EItemQuality)item.Quality)));

    /// <summary>
    /// A skill has its tone from the element of the unit that owns it, so each owner with an icon
    /// must be in the unit table. Skills without an icon are left out.
    /// </summary>
    private static IEnumerable<Cell> Skills() =>
        from skill in SkillConfigTable.Instance.GetAll()
        where skill.Icon != ""
        select new Cell(skill.Icon, "medal", QualityColors.GetElementTone(UnitConfigTable.Instance.Get(skill.OwnerId)!.Element));

    private static IEnumerable<Cell> Cards() =>
        MagicConfigTable.Instance.GetAll().Select(card => new Cell(card.Icon, "medal", QualityColors.GetElementTone(card.Element)));

    private static IEnumerator<WaitFor?> Show(IEnumerable<Cell> cells)
    {
        // The page consists of a single grid, whose first child is the hidden template of its cells.
        var grid = Gallery.Show("Icons").GetAll<UIFlow>()[0].Transform;
        foreach (var (icon, style, tone) in cells.Take(IconsPerPage))
        {
            var cell = Templates.Copy(grid.Child(0).Object, grid);
            cell.Active = true;
            var frame = (UIElement)cell.Transform.Child(0);
            frame.Style = style;
            frame.Tone = tone;
            cell.GetAll<UIImage>()[0].Picture = icon;
            // Labels the cell with the last part of the path: "icon/star/3" becomes "3". Without a
            // slash, LastIndexOf gives -1 and the whole text stays.
            cell.GetAll<UIText>()[0].Text = icon[(icon.LastIndexOf('/') + 1)..];
        }
        // The icons are loaded in the background.
        yield return WaitFor.Seconds(0.1f);
    }

    /// <summary>
    /// The defaults serve the signs, which name only an icon and so get an empty style.
    /// </summary>
    private sealed record Cell(string Icon, string Style = "", string Tone = "steel");
}
