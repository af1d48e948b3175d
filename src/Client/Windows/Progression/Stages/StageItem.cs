namespace Client;

/// <summary>A stage on the map of its chapter, with the stars that the player has won there.</summary>
public sealed class StageItem : UIView
{
    public UIElement ImageEnable = null!, ImageDisable = null!, ImageFocus = null!, Stars = null!;
    public UIImage ImageHero = null!;
    public UIText TextNumber = null!, TextName = null!;

    public UIEvent PointerClick = new();

    public LevelStageConfig? LevelStageConfig { get; private set; }

    /// <summary>The player's hero stands on it.</summary>
    public bool IsFocused
    {
        set
        {
            ImageFocus.SetActive(value);
            TextNumber.SetActive(!value && ImageEnable.Object.Active);
        }
    }

    /// <param name="stage">Its row.</param>
    /// <param name="number">Its place in the chapter, from 1.</param>
    public void Bind(LevelStageConfig stage, int number)
    {
        LevelStageConfig = stage;
        // By its name guides find it.
        Object.Name = $"{stage.Id}";
        var isUnlocked = StageStars.IsUnlocked(stage);
        ImageEnable.SetActive(isUnlocked);
        ImageDisable.SetActive(!isUnlocked);
        Stars.SetActive(isUnlocked);
        TextNumber.Text = $"{number}";
        TextName.Text = LanguageManager.Instance.GetValue(stage.Name);
        ImageHero.Load($"icon/show/{PlayerManager.Instance.GetUserAttributes().HeroId}");
        for (var i = 0; i < Stars.ChildCount; i++) Stars.Child(i).Find("Won").SetActive(StageStars.IsWon(stage.Id, i + 1));
        IsFocused = false;
        this.SetActive(true);
    }

    protected override void WhenClicked(PointerEvent press) => PointerClick.Raise(Object);
}
