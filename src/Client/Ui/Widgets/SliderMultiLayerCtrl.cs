namespace Client;

/// <summary>The health of a boss as several bars, one on top of the other, each in its own tone. Lost health stays visible for a moment.</summary>
public sealed class SliderMultiLayerCtrl : UIView
{
    private float lostShare;
    private bool isShrinking;

    public UIImage ImageFlash = null!, ImageBackground = null!, ImageForeground = null!;
    public UIText TextCurrentLayer = null!;

    /// <summary>Health that one bar stands for.</summary>
    public int SingleLayerHP = 10_000;

    /// <summary>Seconds in which lost health shrinks away.</summary>
    public float FadeTime = 0.35f;

    /// <summary>Tones of the bars, beginning with the last one to be emptied. They repeat when there are more bars.</summary>
    public string Tones = "red,legendary,green,rare,epic";

    /// <param name="minHealth">Health that is left.</param>
    /// <param name="maxHealth">Full health of the boss.</param>
    public void ShowHPLayer(int minHealth, int maxHealth)
    {
        // A boss with less health than one bar stands for also begins with a full one.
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

    /// <param name="value">Share of the uppermost bar that is left, from 0 to 1.</param>
    public void TakeDamage(float value)
    {
        ImageForeground.FillAmount = value;
        ImageFlash.FillAmount = MathF.Max(ImageFlash.FillAmount, value);
        lostShare = ImageFlash.FillAmount - value;
        isShrinking = true;
    }

    protected override void WhenFrame(float delta)
    {
        if (!isShrinking) return;
        ImageFlash.FillAmount -= lostShare / FadeTime * Clock.UnscaledDelta;
        isShrinking = ImageForeground.FillAmount < ImageFlash.FillAmount;
    }
}
