namespace Client;

/// <summary>Announces heroes who have defeated several others in a row, and those who end such a streak, one line after another.</summary>
public sealed class FightContinuousKillerWnd : WindowComponent
{
    /// <summary>Smallest number of victories in a row that is announced. The longest streaks with a text and with a sound of their own.</summary>
    private const int MinStreak = 3, LastText = 10, LastSound = 9;
    private const float DisplayTime = 3.5f;

    /// <summary>The first line is on the screen, the others wait for it to leave.</summary>
    private readonly Queue<ContinuousKillerData> lines = [];

    public UIElement Line = null!;
    public UIText TextDesc = null!;

    public void BindContinuousKiller(ContinuousKillerData news)
    {
        if (news.Count < MinStreak) return;
        lines.Enqueue(news);
        if (lines.Count == 1) ShowFirst();
    }

    private void ShowFirst()
    {
        Line.SetActive(lines.Count > 0);
        if (!lines.TryPeek(out var news)) return;
        var key = news.IsOver ? "streak.over" : $"streak.{Math.Min(news.Count, LastText)}";
        TextDesc.Literal(LanguageManager.Instance.LanguageFormat(key, news.AttackerName, news.DeadName));
        Line.Tone = news.IsOver ? "steel" : "gold";
        Line.RestartTweens();
        AudioPoolManager.Instance.PlaySound(news.IsOver ? "snd/shatter" : $"snd/streak-{Math.Min(news.Count, LastSound)}");
        Tweens.Call(DisplayTime, () =>
        {
            lines.Dequeue();
            ShowFirst();
        }).On(TweenClock.Manual).Id(this);
    }
}
