namespace Client;

/// <summary>A skill of the temple and its level.</summary>
public sealed class UITampleElementsItem : UIView
{
    private const float GrowTime = 0.5f;

    public UIImage ImageIcon = null!;
    public UIElement ImageNofify = null!, ImageLock = null!, Glow = null!;
    public UIText TextLevel = null!;

    public UIEvent PointerClick = new();

    private int shownLevel = -1;

    /// <summary>The row that the cell stands for.</summary>
    [NotCopied] public TampleConfig? TalentConfig { get; set; }

    public string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>Shown together with the highest one.</summary>
    public int Level
    {
        set
        {
            var highest = TampleConfigTable.Instance.GetGroup(TalentConfig!.Id)[^1].Level;
            TextLevel.Text = $"{value}/{highest}";
            Glow.SetActive(value > 0);
            if (shownLevel >= 0 && value > shownLevel) Tweens.Scale(Transform, 1, GrowTime).From(1.4f).Ease(Ease.OutBack).On(TweenClock.Unscaled);
            shownLevel = value;
        }
    }

    public bool Locked
    {
        set => ImageLock.SetActive(value);
    }

    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }

    /// <summary>Tells whether there are points for another level; what it costs besides does not count.</summary>
    public void InitNofify()
    {
        var player = PlayerManager.Instance.PlayerData;
        var row = TalentConfig!;
        Nofify = DevelopmentRules.GetTempleNeed(player, row) == ETempleNeed.None
            && TampleConfigTable.Instance.Get(row.Id, player.DevelopmentData.TampleData.GetLevel(row.Id) + 1) is not null;
    }

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}
