namespace Client;

/// <summary>Shows the number of the current wave, and the health of the crystal heart.</summary>
public sealed class FightPveGuardWnd : FightClockWnd
{
    private int shownHealth;

    protected override string Note => $"{HeartHealth}%";

    private static int HeartHealth => (BaseLevel.Instance as GamePveGuardLevel)?.HeartHealth ?? 0;

    /// <summary>Also shows the health between two seconds of the clock, which stops for good when the heart breaks.</summary>
    protected override void WhenFrame(float delta)
    {
        base.WhenFrame(delta);
        if (HeartHealth == shownHealth) return;
        shownHealth = HeartHealth;
        RefreshTexts();
    }

    protected override string GetClockText(int seconds) => LanguageManager.Instance.LanguageFormat("guard.wave", (BaseLevel.Instance?.Wave ?? 0) + 1);
}
