namespace Engine;

/// <summary>
/// Base class of windows, list rows and cells. Its public fields get the elements of the same names in its layout, and a press on ButtonX calls
/// OnClickButtonX.
/// </summary>
public abstract class UIView : Component;
