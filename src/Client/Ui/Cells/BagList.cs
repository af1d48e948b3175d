namespace Client;

/// <summary>Things of the bag in a scroll, section by section.</summary>
public sealed class BagList : UIView
{
    /// <summary>The tone of a section whose things have many qualities.</summary>
    public const string Plain = "snow";

    private const int Shard = 1;

    public UIScroll ScrollRect = null!;
    public BagSection BagSection = null!;
    public UIElement TextEmpty = null!;
    public UIImage ImageFigure = null!;

    /// <summary>Whole sections can be chosen at once.</summary>
    public bool HasTicks;

    /// <summary>Room after the last thing, for buttons that lie over the list.</summary>
    public float Foot = 16;

    /// <summary>A picture that stands below a short list.</summary>
    public string Figure
    {
        set => ImageFigure.Picture = value;
    }

    /// <summary>A tap on a thing; on the tick of a section.</summary>
    public UIEvent PointerClick = new(), Change = new();

    /// <summary>All that it shows.</summary>
    public IEnumerable<PackageMainItem> Cells =>
        BagSection.Transform.Parent!.Children.Skip(1).Where(section => section.Object.Active).SelectMany(section => section.Get<BagSection>()!.Cells);

    /// <summary>Sections without things are left out.</summary>
    public void Show(IEnumerable<(string Title, string Tone, List<PackageItemData> Things)> sections)
    {
        BagSection.Fill(sections.Where(one => one.Things.Count > 0), (section, one) =>
        {
            section.Bind(one.Title, one.Tone, one.Things);
            section.ToggleAll.SetActive(HasTicks);
        });
        TextEmpty.SetActive(!Cells.Any());
        // Rows look whether they can be seen, once they have their places.
        TaskManager.RunNextFrame(() =>
        {
            if (IsDestroyed) return;
            ScrollRect.ValueChanged?.Invoke(ScrollRect.NormalizedPosition);
            var room = ScrollRect.Viewport.Size.Y - ScrollRect.Content!.Size.Y;
            ImageFigure.SetActive(!TextEmpty.Object.Active && room > ImageFigure.Element.Size.Y);
        });
    }

    /// <summary>A section for each quality; in each the best first.</summary>
    /// <param name="things">Of any qualities.</param>
    /// <param name="lowestFirst">Where the player looks for what he can do without.</param>
    public void ShowByQuality(IEnumerable<PackageItemData> things, bool lowestFirst = false) => Show(
        from thing in things
        where thing.Config is not null
        orderby thing.SortKey descending
        group thing by (EItemQuality)thing.Config!.Quality into same
        orderby (int)same.Key * (lowestFirst ? 1 : -1)
        select (UIHelper.GetQualityName(same.Key), QualityColors.GetTone(same.Key), same.ToList()));

    /// <summary>What is no equipment, in two sections: shards of heroes and pets come last.</summary>
    public static IEnumerable<(string Title, string Tone, List<PackageItemData> Things)> InSections(IEnumerable<PackageItemData> materials)
    {
        var shards = materials.OrderByDescending(thing => thing.ConfigId).ToLookup(thing => thing.Config!.SubType == Shard);
        return [(Titled("bag.materials"), Plain, [.. shards[false]]), (Titled("bag.shards"), Plain, [.. shards[true]])];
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
