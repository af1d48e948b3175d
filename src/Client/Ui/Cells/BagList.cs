namespace Client;

/// <summary>A scrollable list of items of the bag, divided into sections.</summary>
public sealed class BagList : UIView
{
    /// <summary>Tone of a section whose items have different qualities.</summary>
    public const string Plain = "snow";

    /// <summary>The <see cref="ItemConfig.SubType"/> of fragments of heroes and pets.</summary>
    private const int FragmentType = 1;

    public UIScroll ScrollRect = null!;
    public BagSection BagSection = null!;
    public UIElement TextEmpty = null!;
    public UIImage ImageFigure = null!;

    /// <summary>Whether each section has a tick that selects all its items.</summary>
    public bool HasTicks;

    /// <summary>Space below the last item, for buttons that lie over the list.</summary>
    public float Foot = 16;

    /// <summary>Picture that is shown below the list where there is room for it.</summary>
    public string Figure
    {
        set => ImageFigure.Picture = value;
    }

    /// <summary>PointerClick is raised when an item is tapped, Change when the tick of a section is tapped.</summary>
    public UIEvent PointerClick = new(), Change = new();

    /// <summary>All visible items.</summary>
    public IEnumerable<PackageMainItem> Cells => BagSection.ShownCells().SelectMany(section => section.Cells);

    /// <summary>Shows the sections. Empty ones are left out.</summary>
    public void Show(IEnumerable<(string Title, string Tone, List<PackageItemData> Items)> sections)
    {
        BagSection.Fill(sections.Where(part => part.Items.Count > 0), (section, part) =>
        {
            section.Bind(part.Title, part.Tone, part.Items);
            section.ToggleAll.SetActive(HasTicks);
        });
        TextEmpty.SetActive(!Cells.Any());
        // In the next frame the cells have their positions. Raising the scroll's event makes those in view load their content.
        TaskManager.RunNextFrame(() =>
        {
            if (IsDestroyed) return;
            ScrollRect.ValueChanged?.Invoke(ScrollRect.NormalizedPosition);
            var freeHeight = ScrollRect.Viewport.Size.Y - ScrollRect.Content!.Size.Y;
            ImageFigure.SetActive(!TextEmpty.Object.Active && freeHeight > ImageFigure.Element.Size.Y);
        });
    }

    /// <summary>Shows a section for each quality, with the best items first.</summary>
    /// <param name="items">Items of any quality.</param>
    /// <param name="lowestFirst">Starts with the lowest quality, for windows where the player picks what he does not need.</param>
    public void ShowByQuality(IEnumerable<PackageItemData> items, bool lowestFirst = false) => Show(
        from item in items
        where item.Config is not null
        orderby item.SortKey descending
        group item by (EItemQuality)item.Config!.Quality into same
        orderby (int)same.Key * (lowestFirst ? 1 : -1)
        select (UIHelper.GetQualityName(same.Key), QualityColors.GetTone(same.Key), same.ToList()));

    /// <summary>Divides items that are no equipment into materials, and fragments of heroes and pets.</summary>
    public static IEnumerable<(string Title, string Tone, List<PackageItemData> Items)> InSections(IEnumerable<PackageItemData> materials)
    {
        var byIsFragment = materials.OrderByDescending(item => item.ConfigId).ToLookup(item => item.Config!.SubType == FragmentType);
        return [(Titled("bag.materials"), Plain, [.. byIsFragment[false]]), (Titled("bag.shards"), Plain, [.. byIsFragment[true]])];
    }

    protected override void WhenCreated()
    {
        var flow = ScrollRect.Content!.Get<UIFlow>()!;
        flow.Padding = flow.Padding with { W = Foot };
    }

    private static string Titled(string key) => LanguageManager.Instance.GetValue(key);

    private void OnClickThing(PackageMainItem cell) => PointerClick.Raise(cell.Object);

    private void OnChangeSection(BagSection section) => Change.Raise(section.Object);
}
