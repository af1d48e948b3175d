namespace Client;

/// <summary>Shows an attribute of a hero, or a bonus to it.</summary>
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

    /// <summary>Language key of another name for the attribute.</summary>
    public string Caption
    {
        set => TextAttribName.Key = value;
    }

    /// <summary>The formatted value.</summary>
    public string Value
    {
        set => TextValue.Text = value;
    }

    /// <param name="attribute">Attribute, which decides on the unit.</param>
    /// <param name="value">Current value.</param>
    /// <param name="gain">How much the next level adds; 0 shows nothing.</param>
    public void Show(EPA attribute, int value, int gain) =>
        Value = UIHelper.FormatAttribute(attribute, value) + (gain > 0 ? " " + UIHelper.InGreen($"+{UIHelper.FormatAttribute(attribute, gain)}") : "");
}
