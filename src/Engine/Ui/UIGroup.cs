namespace Engine;

/// <summary>What all elements below it have in common.</summary>
public sealed class UIGroup : Component
{
    /// <summary>1 where everything can be seen; groups in groups multiply. At 0 everything goes on, unseen.</summary>
    public float Alpha = 1;

    /// <summary>Whether its buttons and other controls can be used.</summary>
    public bool Interactable = true;

    /// <summary>Whether presses reach it at all; otherwise they go to what lies below.</summary>
    public bool BlocksHits = true;
}
