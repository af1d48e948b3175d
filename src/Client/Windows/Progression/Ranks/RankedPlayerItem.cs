namespace Client;

/// <summary>
/// A player in a ranking: one of the three best, or a whole <see cref="RankItem"/>. In a list, the data is shown
/// as soon as the row is scrolled into view; elsewhere when <see cref="UpdateInfo"/> is called.
/// </summary>
public abstract class RankedPlayerItem : LazyRow
{
    public UIText TextName = null!;

    /// <summary>Raised by a tap.</summary>
    public UIEvent PointerClick = new();

    public string Name { get; set; } = "";

    public int Avatar { get; set; }

    public int AvatarFrame { get; set; }

    /// <summary>Id of the player, whose profile a tap opens; 0 for none.</summary>
    public int UserId { get; set; }

    /// <summary>Sets the player, and shows him if the row is in view.</summary>
    public void Bind(RankEntry entry)
    {
        (Name, Avatar, AvatarFrame, UserId) = (entry.Name, entry.AvatarId, entry.AvatarFrameId, entry.UserId);
        if (IsSeen) UpdateInfo();
    }

    /// <summary>Shows one of the best players at once. Hides the view while the place is free.</summary>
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

/// <summary>A player in a ranking, with his avatar.</summary>
public abstract class RankPortrait : RankedPlayerItem
{
    public PortraitItem PortraitItem = null!;

    public override void UpdateInfo()
    {
        base.UpdateInfo();
        PortraitItem.Show(Avatar, AvatarFrame);
    }
}

/// <summary>One of the three best above a ranking, shown as a full figure.</summary>
public sealed class RankPodiumItem : RankedPlayerItem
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

/// <summary>One of the three best on the start page of a mode.</summary>
public sealed class RankBestItem : RankPortrait;
