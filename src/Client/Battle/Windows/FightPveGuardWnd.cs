namespace Client;

/// <summary>Shows the number of the current wave, and the health of the crystal heart.</summary>
public sealed class FightPveGuardWnd : FightClockWnd
{
    protected override string Note => $"{(BaseLevel.Instance as GamePveGuardLevel)?.HeartHealth}%";

    protected override string Read(int seconds) => LanguageManager.Instance.LanguageFormat("guard.wave", (BaseLevel.Instance?.Wave ?? 0) + 1);
}
