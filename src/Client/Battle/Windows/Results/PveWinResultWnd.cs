namespace Client;

/// <summary>The result of a won battle: the heroes cheer, and the stars of the stage appear one after another.</summary>
public sealed class PveWinResultWnd() : PveResultWnd(isWin: true, lastStageWithoutRestart: StageIds.OnMap(1, 5))
{
    /// <summary>Canvas units by which the list of rewards is lower when there are goals above it.</summary>
    private const float GoalsHeight = 152;

    public UIElement[] Stars = null!;
    public StageTargetItem[] Targets = null!;
    public UIElement Goals = null!, View = null!;

    /// <summary>Pictures of two other heroes whom the player could call, and last of his own hero, who stands in front.</summary>
    public UIImage[] ImageHeroes = null!;

    public override void Init()
    {
        base.Init();
        var own = Player.UserAttributes.HeroId;
        var friends = LocalPlayerManager.Instance.LocalPlayer?.HeroSwitch?.ActiveHeroes.Select(hero => hero.ConfigId).Where(hero => hero != own) ?? [];
        ShowParty(ImageHeroes, "cheer", friends);
        var hasGoals = GoalOf(0) is not null;
        Goals.SetActive(hasGoals);
        if (hasGoals) View.SizeDelta -= new Vector2(0, GoalsHeight);
        ShowGoals();
    }

    protected override void ShowInfo()
    {
        ShowGoals();
        for (var i = 0; i < Stars.Length; i++) Stars[i].SetActive(GoalOf(i) is not { } goal || StageStars.IsWon(goal.StageId, goal.ChestIndex));
    }

    private static ChapterChestConfig? GoalOf(int star) => ChapterChestConfigTable.Instance.Get(LevelContext.StageId, star + 1);

    /// <summary>Shows the goals of the stage. Stars that this battle has brought light up only after the server has confirmed it.</summary>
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
