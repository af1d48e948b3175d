using System.Globalization;

namespace Client;

/// <summary>The dark part of a button that rests, and its seconds.</summary>
public static class CooldownText
{
    private const int Second = 1000;

    /// <param name="cover">Lies over the button while it rests.</param>
    /// <param name="dark">Its dark part, which shrinks.</param>
    /// <param name="text">Gets the seconds.</param>
    /// <param name="wait">Milliseconds that are left.</param>
    /// <param name="whole">Milliseconds in all.</param>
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
