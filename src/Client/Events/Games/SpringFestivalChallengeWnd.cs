namespace Client;

/// <summary>A boss that can be fought only so often a day.</summary>
public sealed class SpringFestivalChallengeWnd() : EventGameWnd(EventGame.SoloBoss)
{
    public UIText TextCount = null!;

    private int Left => ((SpringFestivalActivityData)Record).ChallengeTimesLeft;

    public override void OnRefresh()
    {
        base.OnRefresh();
        TextCount.SetActive(true);
        TextCount.Text = LanguageManager.Instance.LanguageFormat("mode.attempts", Left, Event.Row?.MaxCount);
        TextCount.Style = Left > 0 ? "label" : "label dear";
    }

    /// <summary>The server takes the attempt when the battle is over.</summary>
    protected override void Begin()
    {
        if (Left > 0) base.Begin();
        else Tip(Refusal.Limit);
    }
}
