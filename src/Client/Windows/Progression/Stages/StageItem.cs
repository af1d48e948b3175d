namespace Client;

/// <summary>A stage on the map of its chapter, with the stars that the player has won there.</summary>
public sealed class StageItem : TapCell
{
    /// <summary>Scale of a stage that shows its boss.</summary>
    private const float BossScale = 1.3f;

    /// <summary>Vertical position of the stage's number: below a hero or boss, and when nobody stands there.</summary>
    private const float NumberBelow = -36, NumberAlone = 4;

    /// <summary>Distance of the hero and the boss from the middle, when both stand on the stage.</summary>
    private static readonly Vector2 Apart = new(60, 0);

    public UIElement ImageEnable = null!, ImageDisable = null!, ImageLock = null!, ImageFocus = null!, Hero = null!, Boss = null!, Stars = null!;
    public UIImage ImageBoss = null!, ImageHero = null!;
    public UIText TextName = null!;

    private bool isUnlocked, hasBoss;

    public LevelStageConfig? LevelStageConfig { get; private set; }

    /// <summary>Selects the stage. If it is unlocked, the player's hero stands on it.</summary>
    public bool IsFocused
    {
        set
        {
            ImageFocus.SetActive(value);
            Hero.SetActive(value && isUnlocked);
            TextName.Element.At = new Vector2(0, hasBoss || Hero.Object.Active ? NumberBelow : NumberAlone);
            Boss.At = Hero.Object.Active ? Apart : default;
            Hero.At = hasBoss ? -Apart : default;
        }
    }

    /// <param name="stage">The stage to show.</param>
    /// <param name="number">Number of the chapter and of the stage in it, such as "1-4".</param>
    /// <param name="showsBoss">Whether the boss of the stage is shown on the map.</param>
    public void Bind(LevelStageConfig stage, string number, bool showsBoss)
    {
        LevelStageConfig = stage;
        // Guides find the stage by this name.
        Object.Name = $"{stage.Id}";
        isUnlocked = StageStars.IsUnlocked(stage);
        ImageEnable.SetActive(isUnlocked);
        ImageDisable.SetActive(!isUnlocked);
        Stars.SetActive(isUnlocked);
        TextName.Text = number;
        ImageHero.Load(UIHelper.GetFigure("show", PlayerManager.Instance.GetUserAttributes().HeroId));
        for (var i = 0; i < Stars.ChildCount; i++) Stars.Child(i).Find("Won").SetActive(StageStars.IsWon(stage.Id, i + 1));
        ShowBoss(showsBoss ? StageFoeItem.FoesOf(stage.Id).FirstOrDefault() : null);
        IsFocused = false;
        this.SetActive(true);
    }

    private void ShowBoss(UnitConfig? boss)
    {
        hasBoss = boss is not null;
        Boss.SetActive(hasBoss);
        ImageLock.SetActive(!hasBoss);
        TextName.SetActive(isUnlocked || hasBoss);
        if (boss is null) return;
        Transform.LocalScale = new Vector3(BossScale);
        ImageBoss.Load($"icon/unit/{boss.Id}");
        ImageBoss.Material = isUnlocked ? null : UIMaterials.GreyMaterial;
        ImageBoss.Colour = isUnlocked ? Colours.White : UIMaterials.LockedColour;
    }
}
