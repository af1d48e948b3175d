namespace Client;

/// <summary>One value of a hero, or what something adds to it.</summary>
public sealed class AttribCard : UIView
{
    public UIImage ImageIcon = null!;
    public UIText TextAttribName = null!, TextValue = null!;

    public EPA Attribute
    {
        set
        {
            ImageIcon.Picture = $"icon/attr/{value}";
            TextAttribName.Key = $"attr.{value}";
        }
    }

    /// <summary>The key of another name.</summary>
    public string Caption
    {
        set => TextAttribName.Key = value;
    }

    /// <summary>As it is written.</summary>
    public string Value
    {
        set => TextValue.Text = value;
    }

    /// <param name="attribute">Decides how it is written.</param>
    /// <param name="value">As it is now.</param>
    /// <param name="gain">What the next step adds.</param>
    public void Show(EPA attribute, int value, int gain) =>
        Value = UIHelper.FormatAttribute(attribute, value) + (gain > 0 ? $" <color=#B6F06A>+{UIHelper.FormatAttribute(attribute, gain)}</color>" : "");
}
