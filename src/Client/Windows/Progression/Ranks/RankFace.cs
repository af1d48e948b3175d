namespace Client;

/// <summary>
/// A player in a ranking: one of the best, whose place the window shows, or a whole <see cref="RankItem"/>. In a list it shows what it was told
/// as soon as it is scrolled to; elsewhere when <see cref="UpdateInfo"/> is called.
/// </summary>
public abstract class RankFace : LazyRow
{
    public UIText TextName = null!;

    /// <summary>A tap.</summary>
    public UIEvent PointerClick = new();

    public string Name { get; set; } = "";

    public int Avatar { get; set; }

    public int AvatarFrame { get; set; }

    /// <summary>0 for a row that leads nowhere.</summary>
    public int UserId { get; set; }

    /// <summary>Who it is.</summary>
    public void Bind(RankEntry entry)
    {
        (Name, Avatar, AvatarFrame, UserId) = (entry.Name, entry.AvatarId, entry.AvatarFrameId, entry.UserId);
        if (IsSeen) UpdateInfo();
    }

    /// <summary>One of the best, at once. Nobody is there as long as the place is free.</summary>
    public void Show(RankEntry? entry)
    {
        this.SetActive(entry is not null);
        if (entry is null) return;
        Bind(entry);
        UpdateInfo();
    }

    public virtual void UpdateInfo() => TextName.Literal(Name);

    protected override void WhenSeen() => UpdateInfo();

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}

/// <summary>With his face in its frame.</summary>
public abstract class RankPortrait : RankFace
{
    public PortraitItem PortraitItem = null!;

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        PortraitItem.Show(Avatar, AvatarFrame);
    }
}

/// <summary>One of the three best above a ranking, as large as life.</summary>
public sealed class RankPodiumItem : RankFace
{
    public UIImage ImageFigure = null!;
    public UIText TextScore = null!;

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        ImageFigure.Load(AvatarConfigTable.Instance.Get(Avatar) is { } avatar ? $"{avatar.Icon}/figure" : "");
    }
}

/// <summary>One of the three best on the card of a ranking.</summary>
public sealed class RankCardItem : RankPortrait;

/// <summary>One of the three best at the door of a mode.</summary>
public sealed class RankBestItem : RankPortrait;
