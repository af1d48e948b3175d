namespace Client;

/// <summary>How many waves the crystal heart has stood.</summary>
public sealed class FightPveGuardWnd : FightClockWnd
{
    protected override string Read(int seconds) => LanguageManager.Instance.LanguageFormat("guard.wave", (BaseLevel.Instance?.Wave ?? 0) + 1);
}
