namespace Client;

/// <summary>Shows the player's level and experience. After a battle the bar grows, and stops at each new level until the player has seen its rewards.</summary>
public sealed class ExperienceBar : UIView
{
    /// <summary>Speed at which the bar grows, in full bars a second.</summary>
    private const float FillSpeed = 1.4f;

    public UIText TextLevel = null!, TextExp = null!;
    public UISlider SliderExp = null!;

    private int shownLevel;
    private bool skipsAnimation;

    private static UserAttributes Own => PlayerManager.Instance.GetUserAttributes();

    /// <summary>Shows the current values. Call it before the rewards of the battle are applied, so that the bar can grow from there.</summary>
    public void Bind()
    {
        shownLevel = Own.Level;
        ShowNumbers();
        SliderExp.Value = ShareOf(Own);
    }

    /// <summary>Fills the bar at once, because the player does not want to wait.</summary>
    public void SkipAnimation() => skipsAnimation = true;

    /// <summary>Lets the bar grow from the values that <see cref="Bind"/> has shown to the current ones.</summary>
    public void StartAnimation(Action whenDone) => Start(Grow(whenDone));

    /// <summary>Returns how full the bar is, from 0 to 1. On the highest level it is always full: further experience brings nothing.</summary>
    public static float ShareOf(UserAttributes own) => IsHighest(own.Level) ? 1 : MathF.Min(1, own.Exp / ExpToNextLevel(own.Level));

    private static bool IsHighest(int level) => PlayerLevelConfigTable.Instance.Get(level + 1) is null;

    private static float ExpToNextLevel(int level) => Math.Max(1, PlayerLevelConfigTable.Instance.Get(level)?.Exp ?? 1);

    private IEnumerator<WaitFor?> Grow(Action whenDone)
    {
        while (shownLevel < Own.Level)
        {
            for (; SliderExp.Value < 1 && !skipsAnimation; SliderExp.Value += FillSpeed * Clock.UnscaledDelta) yield return null;
            shownLevel++;
            yield return Window<LevelUpWnd>.OpenAsync(window => window.Bind(shownLevel));
            yield return WaitFor.Until(() => !Window<LevelUpWnd>.Exist);
            ShowNumbers();
            SliderExp.Value = 0;
        }
        for (; SliderExp.Value < ShareOf(Own) && !skipsAnimation; SliderExp.Value += FillSpeed * Clock.UnscaledDelta) yield return null;
        SliderExp.Value = ShareOf(Own);
        ShowNumbers();
        whenDone();
    }

    private void ShowNumbers()
    {
        var texts = LanguageManager.Instance;
        TextLevel.Text = texts.LanguageFormat("fight.level", shownLevel);
        TextExp.Text = IsHighest(shownLevel)
            ? texts.GetValue("build.highest")
            : $"{UIHelper.FormatNumber(Own.Exp)}/{UIHelper.FormatNumber((int)ExpToNextLevel(Own.Level))}";
    }
}
