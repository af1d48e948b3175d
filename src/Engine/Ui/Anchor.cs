namespace Engine;

/// <summary>Where in its parent an element is attached. The Fill values also stretch it with the parent, in one direction or in both.</summary>
public enum Anchor
{
    Centre,
    Left,
    Right,
    Top,
    TopLeft,
    TopRight,
    Bottom,
    BottomLeft,
    BottomRight,
    Fill,
    FillX,
    FillY,
    FillTop,
    FillBottom,
    FillLeft,
    FillRight,
}

internal static class Anchors
{
    /// <summary>Point at which element and parent are attached to each other, as a share of their sizes. {0, 0} is the lower left corner.</summary>
    public static Vector2 AttachmentPoint(this Anchor anchor) => anchor switch
    {
        Anchor.Left or Anchor.FillLeft => new(0, 0.5f),
        Anchor.Right or Anchor.FillRight => new(1, 0.5f),
        Anchor.Top or Anchor.FillTop => new(0.5f, 1),
        Anchor.TopLeft => new(0, 1),
        Anchor.TopRight => new(1, 1),
        Anchor.Bottom or Anchor.FillBottom => new(0.5f, 0),
        Anchor.BottomLeft => new(0, 0),
        Anchor.BottomRight => new(1, 0),
        _ => new(0.5f, 0.5f),
    };

    public static bool FillsWidth(this Anchor anchor) => anchor is Anchor.Fill or Anchor.FillX or Anchor.FillTop or Anchor.FillBottom;

    public static bool FillsHeight(this Anchor anchor) => anchor is Anchor.Fill or Anchor.FillY or Anchor.FillLeft or Anchor.FillRight;
}
