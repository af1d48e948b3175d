namespace Engine;

/// <summary>Settings for an element and everything in it.</summary>
public sealed class UIGroup : Component
{
    /// <summary>Opacity, 0 to 1. Groups within groups multiply. At 0 the elements are not drawn, but stay active.</summary>
    public float Alpha = 1;

    /// <summary>Whether buttons and other controls can be used.</summary>
    public bool Interactable = true;

    /// <summary>Whether presses can hit the elements. Otherwise they go to what lies behind.</summary>
    public bool BlocksHits = true;
}
