namespace Client;

/// <summary>An element with the points that the player has in it, and the stars that they are worth.</summary>
public sealed class UIFormationItem : UIView
{
    public UIText TextValue = null!;
    public UIElement[] Stars = null!;

    public string Value
    {
        set => TextValue.Text = value;
    }

    public int Star
    {
        set
        {
            for (var i = 0; i < Stars.Length; i++) Stars[i].SetActive(i < value);
        }
    }
}
