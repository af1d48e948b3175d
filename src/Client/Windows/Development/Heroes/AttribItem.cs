namespace Client;

/// <summary>A value of a hero with its name.</summary>
public sealed class AttribItem : UIView
{
    public UIElement ImageEnable = null!;
    public UIText TextName = null!, TextValue = null!;

    /// <param name="name">Of the value, in the player's language.</param>
    /// <param name="value">As it is written.</param>
    /// <param name="hasGround">Every other row lies on one.</param>
    public void Bind(string name, string value, bool hasGround)
    {
        (TextName.Text, TextValue.Text) = (name, value);
        ImageEnable.SetActive(hasGround);
    }
}
