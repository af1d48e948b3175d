namespace Client;

/// <summary>A skill of the temple and its level.</summary>
public sealed class UITampleElementsItem : TapCell
{
    private const float GrowTime = 0.5f;

    public UIImage ImageIcon = null!;
    public UIElement ImageNofify = null!, ImageLock = null!, Glow = null!;
    public UIText TextLevel = null!, TextGain = null!;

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

    /// <summary>With what it gives at this level; before the first one, what it will give.</summary>
    public void Bind(TampleConfig row, int level)
    {
        TalentConfig = row;
        (Icon, Level, Locked, Nofify) = (row.Icon, level, level == 0, false);
        TextGain.Key = TampleConfigTable.Instance.Get(row.Id, Math.Max(level, 1))!.Desc;
    }

    /// <summary>Tells whether nothing but its cost stands before the next level.</summary>
    public void InitNofify()
    {
        var (player, id, table) = (PlayerManager.Instance.PlayerData, TalentConfig!.Id, TampleConfigTable.Instance);
        var level = player.DevelopmentData.TampleData.GetLevel(id);
        Nofify = table.Get(id, level + 1) is not null && DevelopmentRules.GetTempleNeed(player, table.Get(id, level)!) == ETempleNeed.None;
    }
}
