namespace Engine;

/// <summary>
/// A window, a list row, a cell: its public fields are the elements of the same names in its layout, and a press on ButtonX calls its
/// OnClickButtonX.
/// </summary>
public abstract class UIView : Component;
