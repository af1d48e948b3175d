namespace Client;

/// <summary>An order of the workshop: shows how long it still takes, or that it can be collected.</summary>
public sealed class UIItemGenCooldown : TapCell
{
    public UIElement Frame = null!;
    public UIImage ImageIcon = null!, SliderCooldown = null!;
    public UIText TextNum = null!, TextCooldown = null!;

    /// <summary>Sparks around an order that is ready.</summary>
    public UIElement Fx = null!;

    public ShopMakeData? ItemShop { get; private set; }

    /// <summary>Shows an order. After the player was loaded again, the same order is another object, which then replaces the old one.</summary>
    public void Show(ShopMakeData job)
    {
        if (ItemShop != job)
        {
            ItemShop = job;
            ImageIcon.Load(job.Config!.Icon);
            Frame.Tone = QualityColors.GetTone((EItemQuality)job.Config.Quality);
            TextNum.Text = job.Count > 1 ? $"x{job.Count}" : "";
        }
        var millisecondsLeft = job.StartTime + job.Duration - TimeHelper.ServerTime;
        SliderCooldown.FillAmount = Num.Clamp01((float)((double)millisecondsLeft / job.Duration));
        TextCooldown.Text = millisecondsLeft > 0
            ? TimeHelper.ConvertToShortDHMS((int)Math.Ceiling(millisecondsLeft * 0.001))
            : LanguageManager.Instance.GetValue("town.finished");
        Fx.SetActive(millisecondsLeft <= 0);
    }
}
