namespace Client;

/// <summary>A skill of a hero: how far it has grown, or the level from which he has it.</summary>
public class UISkillItem : TapCell
{
    public UIImage ImageIcon = null!;
    public UIElement RootLock = null!, RootStar = null!;
    public UIElement[] ImagesStar = null!;
    public UIText TextLockLv = null!;

    /// <summary>The hero as the player owns him, if he does.</summary>
    [NotCopied] public PackageItemData? Item { get; set; }

    [NotCopied] public virtual SkillConfig? SkillConfig { get; set; }

    public string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>1 to 3; below that there are none.</summary>
    [NotCopied]
    public int StarLv
    {
        get;
        set
        {
            field = value;
            RootStar.SetActive(value > 0);
            for (var i = 0; i < ImagesStar.Length; i++) ImagesStar[i].SetActive(i < value);
        }
    }

    /// <summary>The level that the hero still has to reach, or 0.</summary>
    [NotCopied]
    public int LockLv
    {
        get;
        set
        {
            field = value;
            RootLock.SetActive(value > 0);
            TextLockLv.Text = LanguageManager.Instance.LanguageFormat("skill.lock", value);
        }
    }

    public void OnReset()
    {
        (Icon, Item, SkillConfig, StarLv, LockLv) = ("", null, null, 0, 0);
    }
}
