namespace Client;

/// <summary>A place where an item can be found, with a button that leads there.</summary>
public sealed class AccessItem : UIView
{
    public UIText TextName = null!;
    public UIButton ButtonGo = null!;

    private int accessType;

    /// <param name="accessType">One of <see cref="AccessTypes"/>.</param>
    public void Bind(int accessType)
    {
        this.accessType = accessType;
        TextName.Key = $"access.{accessType}";
    }

    /// <summary>Shows a text without a button, for items to which no page leads.</summary>
    public void BindText(string text)
    {
        TextName.Text = text;
        TextName.Element.Size += new Vector2(ButtonGo.Element.Size.X, 0);
        ButtonGo.SetActive(false);
    }

    private void OnClickButtonGo()
    {
        UIHelper.GoTo(accessType);
        Window<ItemAccessWnd>.Close();
    }
}
