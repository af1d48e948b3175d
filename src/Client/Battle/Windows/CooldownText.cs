using System.Globalization;

namespace Client;

/// <summary>Shows the cooldown of a button: a dark part that shrinks, and the seconds that are left.</summary>
public static class CooldownText
{
    private const int Second = 1000;

    /// <param name="cover">Covers the button during the cooldown.</param>
    /// <param name="dark">Its dark part, which shrinks.</param>
    /// <param name="text">Shows the seconds.</param>
    /// <param name="wait">Milliseconds that are left.</param>
    /// <param name="whole">Milliseconds of the whole cooldown.</param>
    public static void Show(UIElement cover, UIImage dark, UIText text, int wait, int whole)
    {
        cover.SetActive(wait > 0);
        if (wait <= 0) return;
        dark.FillAmount = (float)wait / Math.Max(1, whole);
        text.Text = wait < Second
            ? (wait / (float)Second).ToString("0.0", CultureInfo.InvariantCulture)
            : ((wait + Second - 1) / Second).ToString(CultureInfo.InvariantCulture);
    }
}
