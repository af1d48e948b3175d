namespace Client;

/// <summary>A slider with which the player chooses an amount of at least 1.</summary>
public sealed class CountSlider : UIView
{
    public UISlider SliderCount = null!;
    public UIText TextCount = null!;

    /// <summary>Raised while the player drags, whenever the amount changes.</summary>
    public UIEvent Change = new();

    /// <summary>Raised when the player lets go of the slider.</summary>
    public UIEvent End = new();

    private int max;

    public int Count { get; private set; }

    public void Bind(int count, int max)
    {
        Count = count;
        this.max = max;
        SliderCount.Max = max;
        SliderCount.Value = count;
        TextCount.Text = $"{UIHelper.FormatNumber(count)}/{UIHelper.FormatNumber(max)}";
    }

    private void OnChangeValue()
    {
        var count = Math.Max(1, (int)MathF.Round(SliderCount.Value));
        if (count == Count) return;
        Bind(count, max);
        AudioPoolManager.Instance.PlaySound("snd/slider");
        Change.Raise(Object);
    }

    /// <summary>Called when the player lets go: moves the handle to the whole number that he has chosen.</summary>
    private void OnRelease()
    {
        SliderCount.Value = Count;
        End.Raise(Object);
    }
}
