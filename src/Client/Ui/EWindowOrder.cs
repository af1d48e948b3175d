namespace Client;

/// <summary>The sheets of the interface on which windows lie, the lowest first.</summary>
public enum EWindowOrder
{
    HUD,
    DamagePopup,
    Background,
    UI1,
    UI2,
    Message,
    Error,
    Indicator,
    Loading,
}
