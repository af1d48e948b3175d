namespace Client;

/// <summary>The camera icon on a button that starts a video. Players who get the reward without a video see a present instead.</summary>
public sealed class VideoSign : Component
{
    private const string Present = "present:gold";

    /// <summary>Whether the text of the button mentions the video. It is then replaced by one that says that the reward is free.</summary>
    public bool MentionsVideo;

    protected override void WhenEnabled()
    {
        if (!AdManager.IsAdFree) return;
        if (Get<UIText>() is not { } text)
        {
            Get<UIImage>()!.Picture = Present;
            return;
        }
        if (text.Picture is not null) text.Picture = Present;
        if (MentionsVideo) text.Key = "gifts.free";
    }
}
