namespace Client;

/// <summary>A skill of a hero: its level as stars or, if it is locked, the hero level that unlocks it.</summary>
public class UISkillItem : TapCell
{
    public UIImage ImageIcon = null!;
    public UIElement RootLock = null!, RootStar = null!;
    public UIElement[] ImagesStar = null!;
    public UIText TextLockLv = null!;

    /// <summary>The hero in the player's bag; null if the player does not own him.</summary>
    [NotCopied] public PackageItemData? Item { get; set; }

    [NotCopied] public virtual SkillConfig? SkillConfig { get; set; }

    public string Icon
    {
        set => ImageIcon.Load(value);
    }

    /// <summary>Level of the skill, shown as 1 to 3 stars; 0 hides them.</summary>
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

    /// <summary>Hero level that unlocks the skill; 0 if it is unlocked.</summary>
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
        Icon = "";
        Item = null;
        SkillConfig = null;
        StarLv = 0;
        LockLv = 0;
    }
}
