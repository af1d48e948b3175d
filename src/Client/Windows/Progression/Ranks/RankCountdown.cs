namespace Client;

/// <summary>Tells in its text how long it lasts until the places of a ranking are rewarded.</summary>
public sealed class RankCountdown : Component
{
    /// <summary>Every night; else at the end of the week.</summary>
    public bool IsDaily;

    protected override void WhenEnabled()
    {
        Show();
        Tweens.Call(1, Show).Loops(-1).On(TweenClock.Unscaled).Id(this);
    }

    protected override void WhenDisabled() => Tweens.Kill(this);

    private void Show()
    {
        var now = TimeHelper.ServerDateTime;
        var left = IsDaily ? TimeHelper.UntilTomorrow : TimeHelper.GetNextWeekday(now, DayOfWeek.Sunday) - now;
        Get<UIText>()!.Text = LanguageManager.Instance.LanguageFormat("rank.time", TimeHelper.ConvertSecondsToDHMS((int)left.TotalSeconds));
    }
}
