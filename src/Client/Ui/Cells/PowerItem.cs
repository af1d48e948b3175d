namespace Client;

/// <summary>Shows the hero's power. When it changes, the number counts up or down to the new value.</summary>
public sealed class PowerItem : UIView
{
    /// <summary>Seconds in which the number counts to its new value.</summary>
    private const float CountTime = 2;

    public UIText TextPower = null!, RectPowerUp = null!;
    public UIElement RectPowerDown = null!;

    private int shown, lastDamage;

    /// <summary>The power last passed to <see cref="Show"/>; 0 before that.</summary>
    public int Power { get; private set; }

    /// <summary>Whether the number is counting, which an arrow shows.</summary>
    public bool IsCounting => RectPowerUp.Object.Active || RectPowerDown.Object.Active;

    /// <param name="power">Power of the hero.</param>
    /// <param name="damage">Damage of the hero. Its gain since the last call is written beside the arrow.</param>
    public void Show(int power, int damage = 0)
    {
        var gain = damage - lastDamage;
        lastDamage = damage;
        if (power == Power) return;
        Power = power;
        Tweens.Kill(this);
        RectPowerUp.Text = gain > 0 ? $"{LanguageManager.Instance.GetValue("attr.Damage")} +{UIHelper.FormatNumber(gain)}" : "";
        RectPowerUp.SetActive(shown > 0 && power > shown);
        RectPowerDown.SetActive(power < shown);
        if (shown == 0) Write(power);
        else Tweens.Value(shown, power, CountTime, Write).Id(this).OnDone(HideArrows);
    }

    protected override void WhenDestroyed() => Tweens.Kill(this);

    private void Write(int power)
    {
        shown = power;
        TextPower.Text = $"{power:#,0}";
    }

    private void HideArrows()
    {
        RectPowerUp.SetActive(false);
        RectPowerDown.SetActive(false);
    }
}
