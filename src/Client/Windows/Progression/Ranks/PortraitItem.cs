namespace Client;

/// <summary>The face of a player in its frame.</summary>
public sealed class PortraitItem : UIView
{
    public UIImage ImageAvatar = null!, ImageAvatarFrame = null!;

    /// <summary>Pictures that do not exist leave their place empty.</summary>
    public void Show(int avatar, int frame)
    {
        ImageAvatar.Load(AvatarConfigTable.Instance.Get(avatar)?.Icon ?? "");
        ImageAvatarFrame.Load(AvatarFrameConfigTable.Instance.Get(frame)?.Icon ?? "");
    }
}
