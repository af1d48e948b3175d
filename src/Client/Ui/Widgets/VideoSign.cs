namespace Client;

/// <summary>On what asks for a video: who has paid for a life without videos sees a present there instead of the camera.</summary>
public sealed class VideoSign : Component
{
    private const string Present = "present:gold";

    /// <summary>The words speak of the video, too: they say then that it is free.</summary>
    public bool IsTold;

    protected override void WhenEnabled()
    {
        if (!AdManager.IsSpared) return;
        if (Get<UIText>() is not { } text)
        {
            Get<UIImage>()!.Picture = Present;
            return;
        }
        if (text.Picture is not null) text.Picture = Present;
        if (IsTold) text.Key = "gifts.free";
    }
}
