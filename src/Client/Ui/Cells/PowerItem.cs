namespace Client;

/// <summary>How strong the hero is. Another power is counted up or down before the player's eyes.</summary>
public sealed class PowerItem : UIView
{
    private const float CountTime = 2;

    public UIText TextPower = null!, RectPowerUp = null!;
    public UIElement RectPowerDown = null!;

    private int shown, lastDamage;

    /// <summary>0 until it was first shown.</summary>
    public int Power { get; private set; }

    /// <summary>While an arrow says that it rises or falls.</summary>
    public bool IsCounting => RectPowerUp.Object.Active || RectPowerDown.Object.Active;

    /// <param name="power">Of the hero.</param>
    /// <param name="damage">What he has gained of it stands beside the arrow.</param>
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
