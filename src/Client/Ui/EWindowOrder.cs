namespace Client;

/// <summary>Layers of the interface, the lowest first. Each window lies on one of them.</summary>
public enum EWindowOrder
{
    /// <summary>Boxes over the heads of units.</summary>
    HUD,

    /// <summary>Numbers that rise from units that are hit.</summary>
    DamagePopup,

    /// <summary>Pictures behind the windows.</summary>
    Background,

    /// <summary>Pages that fill the screen, such as those of the hub, and the controls of a battle.</summary>
    UI1,

    /// <summary>Windows over the pages. Most windows lie here.</summary>
    UI2,

    /// <summary>Questions, rewards and details, which can open over any other window.</summary>
    Message,

    /// <summary>Errors, guides and short tips.</summary>
    Error,

    /// <summary>Signs that the player has to wait.</summary>
    Indicator,

    /// <summary>The loading screens.</summary>
    Loading,
}
