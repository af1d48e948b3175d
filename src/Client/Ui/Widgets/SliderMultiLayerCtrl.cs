namespace Client;

/// <summary>The health of a boss: several full bars, one on the other, each in a tone of its own. What a blow took away goes after it.</summary>
public sealed class SliderMultiLayerCtrl : UIView
{
    private float trail;
    private bool startDamage;

    public UIImage ImageFlash = null!, ImageBackground = null!, ImageForeground = null!;
    public UIText TextCurrentLayer = null!;

    /// <summary>Health of one bar.</summary>
    public int SingleLayerHP = 10_000;

    /// <summary>Seconds after which the trail is gone.</summary>
    public float FadeTime = 0.35f;

    /// <summary>Of the bars, the last one first.</summary>
    public string Tones = "red,legendary,green,rare,epic";

    /// <param name="minHealth">What is left.</param>
    /// <param name="maxHealth">Of the whole boss.</param>
    public void ShowHPLayer(int minHealth, int maxHealth)
    {
        if (maxHealth > 0 && maxHealth < SingleLayerHP) SingleLayerHP = maxHealth;
        if (minHealth < 1)
        {
            ImageForeground.FillAmount = 0;
            TextCurrentLayer.Text = "";
            return;
        }
        var layers = 1 + (minHealth - 1) / SingleLayerHP;
        TextCurrentLayer.Text = $"x{layers}";
        var tones = Tones.Split(',');
        ImageForeground.Tone = tones[(layers - 1) % tones.Length];
        ImageBackground.SetActive(layers > 1);
        if (layers > 1) ImageBackground.Tone = tones[(layers - 2) % tones.Length];
        var rest = minHealth % SingleLayerHP;
        TakeDamage(rest == 0 ? 1 : (float)rest / SingleLayerHP);
    }

    public void TakeDamage(float value)
    {
        ImageForeground.FillAmount = value;
        ImageFlash.FillAmount = MathF.Max(ImageFlash.FillAmount, value);
        trail = ImageFlash.FillAmount - value;
        startDamage = true;
    }

    protected override void WhenFrame(float delta)
    {
        if (!startDamage) return;
        ImageFlash.FillAmount -= trail / FadeTime * Clock.UnscaledDelta;
        startDamage = ImageForeground.FillAmount < ImageFlash.FillAmount;
    }
}
