namespace Client;

/// <summary>How many waves the crystal heart has stood, and how well it is.</summary>
public sealed class FightPveGuardWnd : FightClockWnd
{
    protected override string Note => $"{(BaseLevel.Instance as GamePveGuardLevel)?.HeartHealth}%";

    protected override string Read(int seconds) => LanguageManager.Instance.LanguageFormat("guard.wave", (BaseLevel.Instance?.Wave ?? 0) + 1);
}
