namespace Client;

/// <summary>The avatar of a player in its frame.</summary>
public sealed class PortraitItem : UIView
{
    public UIImage ImageAvatar = null!, ImageAvatarFrame = null!;

    /// <summary>Shows both pictures. One that does not exist stays empty.</summary>
    public void Show(int avatar, int frame)
    {
        ImageAvatar.Load(AvatarConfigTable.Instance.Get(avatar)?.Icon ?? "");
        ImageAvatarFrame.Load(AvatarFrameConfigTable.Instance.Get(frame)?.Icon ?? "");
    }
}
