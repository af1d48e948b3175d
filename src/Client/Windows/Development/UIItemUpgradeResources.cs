namespace Client;

/// <summary>A line that shows one value, such as an attribute, now and after the next level.</summary>
public sealed class UIItemUpgradeResources : UIView
{
    public UIImage ImageIcon = null!, ImageArrow = null!;
    public UIText TextName = null!, TextPrevious = null!, TextNext = null!;

    /// <param name="picture">Icon of the value: an address such as "icon/attr/Health", or a symbol with its tone, such as "anvil:steel".</param>
    /// <param name="name">Name of the value, in the player's language.</param>
    /// <param name="previous">Formatted current value.</param>
    /// <param name="next">Formatted next value; empty if it does not change.</param>
    public void Bind(string? picture, string name, string previous, string next)
    {
        ImageIcon.Picture = picture;
        TextName.Text = name;
        TextPrevious.Text = previous;
        TextNext.Text = next;
        ImageArrow.SetActive(next != "");
    }

    /// <summary>Like <see cref="Bind"/>, but shows the gain instead of the next value, without an arrow.</summary>
    public void BindGain(string? picture, string name, string value, string gain)
    {
        Bind(picture, name, value, gain);
        ImageArrow.SetActive(false);
    }
}
