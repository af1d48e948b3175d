/*
 * Displays one picture with the marks for focus, lock and badge, none of which it works out
 * itself: UserInfoWnd assigns the row and sets the marks.
 */
namespace Client;

/// <summary>An avatar, or a frame for it, that the player can choose.</summary>
public sealed class UIFlagItem : TapCell
{
    public UIImage ImageIcon = null!;
    public UIElement ImageFocus = null!, ImageLock = null!, ImageNofify = null!;

    private AvatarPictureConfig? config;

    public AvatarPictureConfig? Config
    {
        get => config;
        set
        {
            config = value;
            ImageIcon.Load(value?.Icon ?? "");
        }
    }

    public bool Focus
    {
        set => ImageFocus.SetActive(value);
    }

    public bool Locked
    {
        set
        {
            ImageLock.SetActive(value);
            // Both values are set in either case, so a picture that gets unlocked loses its grey
            // look.
            ImageIcon.Material = value ? UIMaterials.GreyMaterial : null;
            ImageIcon.Colour = value ? UIMaterials.LockedColour : Colours.White;
        }
    }

    public bool Nofify
    {
        set => ImageNofify.SetActive(value);
    }
}
