using System.Globalization;

namespace Client;

/// <summary>Shows the cooldown of a button: a dark part that shrinks, and the seconds that are left.</summary>
public static class CooldownText
{
    private const int MillisecondsPerSecond = 1000;

    /// <param name="cover">Covers the button during the cooldown.</param>
    /// <param name="shade">Dark part of the cover, which shrinks.</param>
    /// <param name="text">Shows the seconds.</param>
    /// <param name="timeLeft">Milliseconds that are left.</param>
    /// <param name="cooldown">Milliseconds of the whole cooldown.</param>
    public static void Show(UIElement cover, UIImage shade, UIText text, int timeLeft, int cooldown)
    {
        cover.SetActive(timeLeft > 0);
        if (timeLeft <= 0) return;
        shade.FillAmount = (float)timeLeft / Math.Max(1, cooldown);
        text.Text = timeLeft < MillisecondsPerSecond
            ? (timeLeft / (float)MillisecondsPerSecond).ToString("0.0", CultureInfo.InvariantCulture)
            : ((timeLeft + MillisecondsPerSecond - 1) / MillisecondsPerSecond).ToString(CultureInfo.InvariantCulture);
    }
}
