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
        var hasGoals = GoalOf(0) is not null;
        Goals.SetActive(hasGoals);
        if (hasGoals) View.SizeDelta -= new Vector2(0, GoalsHigh);
        ShowGoals();
    }

    protected override void ShowInfo()
    {
        ShowGoals();
        for (var i = 0; i < Stars.Length; i++) Stars[i].SetActive(GoalOf(i) is not { } goal || StageStars.IsWon(goal.StageId, goal.ChestIndex));
    }

    private static ChapterChestConfig? GoalOf(int star) => ChapterChestConfigTable.Instance.Get(LevelContext.StageId, star + 1);

    /// <summary>Until the server knows of the victory, only the stars of earlier ones shine there.</summary>
    private void ShowGoals()
    {
        for (var i = 0; i < Targets.Length; i++)
        {
            var goal = GoalOf(i);
            Targets[i].SetActive(goal is not null);
            if (goal is not null) Targets[i].Bind(goal);
        }
    }
}
