namespace Client;

/// <summary>A help whose first use on this device is free. Every other one costs a video.</summary>
/// <param name="IsLeft">Whether the free one is still to come.</param>
/// <param name="MarkUsed">Remembers that it is gone.</param>
public sealed record FreeUse(Func<bool> IsLeft, Action MarkUsed)
{
    public void Use(Action help)
    {
        if (IsLeft())
        {
            MarkUsed();
            help();
        }
        else AdManager.Instance.ShowRewardedAd(help);
    }
}
