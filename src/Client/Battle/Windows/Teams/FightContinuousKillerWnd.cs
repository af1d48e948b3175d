namespace Client;

/// <summary>Announces heroes who have defeated several others in a row, and those who end such a streak, one line after another.</summary>
public sealed class FightContinuousKillerWnd : WindowComponent
{
    /// <summary>Smallest number of victories in a row that is announced as a streak; the longest streak with a text of its own; and number of sounds.</summary>
    private const int MinStreak = 3, MaxStreak = 10, SoundCount = 9;
    private const float DisplayTime = 3.5f;

    private readonly Queue<ContinuousKillerData> waiting = [];

    public UIElement Line = null!;
    public UIText TextDesc = null!;

    public void BindContinuousKiller(ContinuousKillerData news)
    {
        if (news.Count < MinStreak) return;
        waiting.Enqueue(news);
        if (waiting.Count == 1) ShowNext();
    }

    private void ShowNext()
    {
        Line.SetActive(waiting.Count > 0);
        if (!waiting.TryPeek(out var news)) return;
        var key = news.IsOver ? "streak.over" : $"streak.{Math.Min(news.Count, MaxStreak)}";
        TextDesc.Literal(LanguageManager.Instance.LanguageFormat(key, news.AttackerName, news.DeadName));
        Line.Tone = news.IsOver ? "steel" : "gold";
        Line.RestartTweens();
        AudioPoolManager.Instance.PlaySound(news.IsOver ? "snd/shatter" : $"snd/streak-{Math.Min(news.Count, SoundCount)}");
        Tweens.Call(DisplayTime, () =>
        {
            waiting.Dequeue();
            ShowNext();
        }).Id(this);
    }
}
