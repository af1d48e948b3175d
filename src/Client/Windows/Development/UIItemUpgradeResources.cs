namespace Client;

/// <summary>A value as it is now, and as it will be.</summary>
public sealed class UIItemUpgradeResources : UIView
{
    public UIImage ImageIcon = null!, ImageArrow = null!;
    public UIText TextName = null!, TextPrevious = null!, TextNext = null!;

    /// <param name="picture">An icon item or a symbol.</param>
    /// <param name="name">Of the value, in the player's language.</param>
    /// <param name="previous">As it is written now.</param>
    /// <param name="next">As it will be written; empty when it stays.</param>
    public void Bind(string? picture, string name, string previous, string next)
    {
        ImageIcon.Picture = picture;
        (TextName.Text, TextPrevious.Text, TextNext.Text) = (name, previous, next);
        ImageArrow.SetActive(next != "");
    }

    /// <summary>The same with only what is added, if anything is.</summary>
    public void BindGain(string? picture, string name, string value, string gain)
    {
        Bind(picture, name, value, gain);
        ImageArrow.SetActive(false);
    }
}
