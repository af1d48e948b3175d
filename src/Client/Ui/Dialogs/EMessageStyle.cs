namespace Client;

/// <summary>The buttons of a <see cref="MessageWnd"/>.</summary>
public enum EMessageStyle
{
    OK,
    CANCLE,
    OK_CANCEL,
}
