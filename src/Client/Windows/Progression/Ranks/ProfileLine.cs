namespace Client;

/// <summary>Something that others may know about a player.</summary>
public sealed class ProfileLine : UIView
{
    public UIText TextName = null!, TextValue = null!;

    /// <param name="key">Of its name.</param>
    /// <param name="picture">Its sign.</param>
    /// <param name="value">As it is written.</param>
    public void Bind(string key, string picture, string value)
    {
        (TextName.Key, TextName.Picture, TextValue.Text) = (key, picture, value);
    }
}
