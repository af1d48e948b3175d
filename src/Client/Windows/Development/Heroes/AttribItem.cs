namespace Client;

/// <summary>A row with the name and the value of an attribute.</summary>
public sealed class AttribItem : UIView
{
    public UIElement ImageEnable = null!;
    public UIText TextName = null!, TextValue = null!;

    /// <param name="name">Name of the attribute, in the player's language.</param>
    /// <param name="value">Formatted value.</param>
    /// <param name="hasBackground">Whether the row has a background, as every second row does.</param>
    public void Bind(string name, string value, bool hasBackground)
    {
        TextName.Text = name;
        TextValue.Text = value;
        ImageEnable.SetActive(hasBackground);
    }
}
