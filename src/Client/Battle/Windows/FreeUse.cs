namespace Client;

/// <summary>Lets the player use something that helps him in battles. The first use on this device is free; later uses require a video.</summary>
/// <param name="IsLeft">Whether the free use is still available.</param>
/// <param name="MarkUsed">Stores that the free use is gone.</param>
public sealed record FreeUse(Func<bool> IsLeft, Action MarkUsed)
{
    public void Use(Action takeEffect)
    {
        if (IsLeft())
        {
            MarkUsed();
            takeEffect();
        }
        else AdManager.Instance.ShowRewardedAd(takeEffect);
    }
}
