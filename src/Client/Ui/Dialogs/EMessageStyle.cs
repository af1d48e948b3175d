namespace Client;

/// <summary>Which answers a message has.</summary>
public enum EMessageStyle
{
    OK,
    CANCLE,
    OK_CANCEL,
}
