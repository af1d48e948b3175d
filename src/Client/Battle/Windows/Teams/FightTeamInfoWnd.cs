namespace Client;

/// <summary>Shows the scores of a battle between heroes beside its clock. All windows of this kind use one layout.</summary>
public abstract class FightTeamInfoWnd : FightClockWnd
{
    public UIElement Sides = null!;

    /// <summary>The scores of the two teams.</summary>
    public UIText TextBlueFraction = null!, TextRedFraction = null!;
    public UITeamRankItem UITeamRankItemLocal = null!;
    public UITeamRankItem[] UITeamRankItemArray = null!;

    protected override bool CountsDown => true;

    protected override void RefreshTexts()
    {
        base.RefreshTexts();
        if (GameTeamLevel.Instance is { } level) Show(level);
    }

    protected virtual void Show(GameTeamLevel level)
    {
        Sides.SetActive(true);
        TextBlueFraction.Text = $"{level.SumOf(ETeam.Blue)}";
        TextRedFraction.Text = $"{level.SumOf(ETeam.Red)}";
    }
}

public sealed class FightTeamBountyInfoWnd : FightTeamInfoWnd;

public sealed class FightTeamCrystalInfoWnd : FightTeamInfoWnd;
