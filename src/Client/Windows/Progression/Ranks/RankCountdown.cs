namespace Client;

/// <summary>Counts down to the rewards of a ranking, in the text on the same object.</summary>
public sealed class RankCountdown : Component
{
    /// <summary>Whether there are rewards every night. Otherwise they come at the end of the week.</summary>
    public bool IsDaily;

    protected override void WhenEnabled()
    {
        Show();
        Tweens.Call(1, Show).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDisabled() => Tweens.Kill(this);

    private void Show()
    {
        var left = IsDaily ? TimeHelper.UntilTomorrow : TimeHelper.NextRankingsEnd - TimeHelper.ServerDateTime;
        Get<UIText>()!.Text = LanguageManager.Instance.LanguageFormat("rank.time", TimeHelper.ConvertSecondsToDHMS((int)left.TotalSeconds));
    }
}
