namespace Client;

/// <summary>Layers of the interface, the lowest first. Each window lies on one of them.</summary>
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
