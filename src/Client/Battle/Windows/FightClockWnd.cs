namespace Client;

/// <summary>The clock of a battle. Each mode chooses the text beside it.</summary>
public abstract class FightClockWnd : WindowComponent
{
    private const int LastSeconds = 10;

    public UIText TextTime = null!, TextPre = null!;

    private int shownSeconds = -1;

    public override EWindowOrder OrderLayer => EWindowOrder.UI1;

    /// <summary>Whether the clock counts down to the end of the battle, instead of up from its start.</summary>
    protected virtual bool CountsDown => false;

    /// <summary>Whether a sound is played in each of the last seconds.</summary>
    protected virtual bool PlaysTickSound => CountsDown;

    /// <summary>Text beside the clock.</summary>
    protected virtual string Note => "";

    public override void Init()
    {
        base.Init();
        RefreshTexts();
    }

    /// <summary>Updates the texts beside the clock. Called every second.</summary>
    protected virtual void RefreshTexts() => TextPre.Text = Note;

    protected override void WhenFrame(float delta)
    {
        if (BaseLevel.Instance is not { } level) return;
        var seconds = CountsDown ? level.GetRemainingSeconds() : level.ElapsedSeconds;
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        TextTime.Text = GetClockText(seconds);
        RefreshTexts();
        if (PlaysTickSound && seconds is >= 1 and <= LastSeconds && !level.IsPaused) AudioPoolManager.Instance.PlaySound("snd/countdown");
    }

    /// <summary>Returns the text of the clock. Modes without a time limit may show something else, such as the wave.</summary>
    protected virtual string GetClockText(int seconds) => TimeHelper.ConvertSecondsToMS(seconds);
}
