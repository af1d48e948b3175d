namespace Client;

/// <summary>Opens the web page of a link in the text when it is tapped.</summary>
public sealed class UILinkOpener : Component
{
    protected override void WhenClicked(PointerEvent press)
    {
        if (Get<UIText>()!.LinkAt(press.Position, WindowManager.UICamera) is { } address) Device.OpenPage(address);
    }
}
