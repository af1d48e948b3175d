namespace Client;

/// <summary>The player has won: his heroes cheer, and the stars of the stage land one after the other.</summary>
public sealed class PveWinResultWnd() : PveResultWnd(true, StageIds.OnMap(1, 5))
{
    /// <summary>What goals take from the rewards below them.</summary>
    private const float GoalsHigh = 152;

    public UIElement[] Stars = null!;
    public StageTargetItem[] Targets = null!;
    public UIElement Goals = null!, View = null!;

    /// <summary>Two who have fought beside his own, which stands in front and is the last.</summary>
    public UIImage[] ImageHeroes = null!;

    public override void Init()
    {
        base.Init();
        var own = Player.UserAttributes.HeroId;
        var friends = LocalPlayerManager.Instance.LocalPlayer?.HeroSwitch?.ActiveHeroes.Select(hero => hero.ConfigId).Where(hero => hero != own) ?? [];
        ShowParty(ImageHeroes, "cheer", friends);
    }

    protected override void ShowInfo()
    {
        var hasGoals = ChapterChestConfigTable.Instance.Get(LevelContext.StageId, 1) is not null;
        Goals.SetActive(hasGoals);
        if (hasGoals) View.SizeDelta -= new Vector2(0, GoalsHigh);
        for (var i = 0; i < Targets.Length; i++)
        {
            var star = ChapterChestConfigTable.Instance.Get(LevelContext.StageId, i + 1);
            Targets[i].SetActive(star is not null);
            if (star is not null) Targets[i].Bind(star);
            Stars[i].SetActive(star is null || StageStars.IsWon(star.StageId, star.ChestIndex));
        }
    }
}
