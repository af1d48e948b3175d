namespace Client;

/// <summary>One of the foes that wait in a stage.</summary>
public sealed class StageFoeItem : UIView
{
    public UIImage ImageIcon = null!, ImageElement = null!;

    public void Bind(UnitConfig foe)
    {
        ImageIcon.Load($"icon/unit/{foe.Id}");
        ImageElement.Load(foe.Element > 0 ? $"icon/element/{foe.Element}" : "");
    }
}
