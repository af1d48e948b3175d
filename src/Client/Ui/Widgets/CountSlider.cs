namespace Client;

/// <summary>Lets the player choose how many of something: at least one.</summary>
public sealed class CountSlider : UIView
{
    public UISlider SliderCount = null!;
    public UIText TextCount = null!;

    /// <summary>Another count is chosen.</summary>
    public UIEvent Change = new();

    /// <summary>The player let go.</summary>
    public UIEvent End = new();

    private int most;

    public int Count { get; private set; }

    public void Bind(int count, int most)
    {
        (Count, this.most) = (count, most);
        SliderCount.Max = most;
        SliderCount.Value = count;
        TextCount.Text = $"{UIHelper.FormatNumber(count)}/{UIHelper.FormatNumber(most)}";
    }

    /// <summary>Halves go to the even neighbour.</summary>
    private void OnChangeValue()
    {
        var count = Math.Max(1, (int)MathF.Round(SliderCount.Value));
        if (count == Count) return;
        Bind(count, most);
        AudioPoolManager.Instance.PlaySound("snd/slider");
        Change.Raise(Object);
    }

    private void OnChangeCount()
    {
        SliderCount.Value = Count;
        End.Raise(Object);
    }
}
