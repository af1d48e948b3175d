namespace Client;

/// <summary>A line in the profile of a player, such as his level.</summary>
public sealed class ProfileLine : UIView
{
    public UIText TextName = null!, TextValue = null!;

    /// <param name="key">Key of the name.</param>
    /// <param name="picture">Icon in front of the name.</param>
    /// <param name="value">Formatted value.</param>
    public void Bind(string key, string picture, string value)
    {
        TextName.Key = key;
        TextName.Picture = picture;
        TextValue.Text = value;
    }
}
