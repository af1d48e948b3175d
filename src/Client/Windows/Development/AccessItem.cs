namespace Client;

/// <summary>One of the places where a thing is found.</summary>
public sealed class AccessItem : UIView
{
    public UIText TextName = null!;
    public UIButton ButtonGo = null!;

    private int accessType;

    /// <param name="accessType">Where <see cref="UIHelper.GoTo"/> leads.</param>
    public void Bind(int accessType)
    {
        this.accessType = accessType;
        TextName.Key = $"access.{accessType}";
    }

    /// <summary>For what cannot be looked for.</summary>
    public void BindText(string text)
    {
        TextName.Text = text;
        TextName.Element.Size += new Vector2(ButtonGo.Element.Size.X, 0);
        ButtonGo.SetActive(false);
    }

    private void OnClickButtonGo()
    {
        UIHelper.GoTo(accessType);
        Window<ItemAccessWnd>.Close(true);
    }
}
