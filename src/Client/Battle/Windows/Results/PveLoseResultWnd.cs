namespace Client;

/// <summary>The result of a lost battle: which part of the stage the hero has survived, and hints on how to make him stronger.</summary>
public sealed class PveLoseResultWnd() : PveResultWnd(isWin: false, lastStageWithoutRestart: StageIds.OnMap(1, 10))
{
    public UIImage ImageHero = null!;
    public UISlider SliderProgress = null!;
    public UIText TextProgress = null!;
    public UIElement Hints = null!;
    public GrowthHintItem GrowthHintItem = null!;

    public override void Init()
    {
        base.Init();
        ImageHero.Load(GetFigure("mourn", Player.UserAttributes.HeroId));
        var progress = MathF.Min(1, (float)Seconds / Math.Max(1, LevelContext.StageConfig?.TimeLimit ?? 0));
        SliderProgress.Value = progress;
        TextProgress.Text = $"{(int)(progress * 100)}%";
    }

    protected override void ShowInfo()
    {
        var hints = GrowthHint.Find(Player);
        Hints.SetActive(hints.Count > 0);
        GrowthHintItem.Fill(hints, static (cell, hint) => cell.Bind(hint));
    }
}
