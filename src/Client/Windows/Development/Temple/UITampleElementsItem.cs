namespace Client;

/// <summary>A skill of the temple and its level.</summary>
public sealed class UITampleElementsItem : TapCell
{
    private const float GrowTime = 0.5f;

    public UIImage ImageIcon = null!;
    public UIElement ImageNofify = null!, ImageLock = null!, Glow = null!;
    public UIText TextLevel = null!, TextGain = null!;

    private int shownLevel = -1;

    /// <summary>Row of the skill.</summary>
    [NotCopied] public TampleConfig? TalentConfig { get; set; }

    public string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>Level of the skill, shown together with the highest one: "3/5".</summary>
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

    /// <summary>Shows the skill and what it gives at this level; at level 0, what the first level will give.</summary>
    public void Bind(TampleConfig row, int level)
    {
        TalentConfig = row;
        Icon = row.Icon;
        Level = level;
        Locked = level == 0;
        Nofify = false;
        TextGain.Key = TampleConfigTable.Instance.Get(row.Id, Math.Max(level, 1))!.Desc;
    }

    /// <summary>Marks the skill if the player has the points and the hall for its next level. Its price in gold is not checked.</summary>
    public void InitNofify()
    {
        var player = PlayerManager.Instance.PlayerData;
        var id = TalentConfig!.Id;
        var table = TampleConfigTable.Instance;
        var level = player.DevelopmentData.TampleData.GetLevel(id);
        Nofify = table.Get(id, level + 1) is not null && DevelopmentRules.GetTempleNeed(player, table.Get(id, level)!) == ETempleNeed.None;
    }
}
