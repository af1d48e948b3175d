namespace Client;

/// <summary>The face of a hero who takes part in a team battle.</summary>
public sealed class HeroFaceItem : UIView
{
    public UIImage ImageIcon = null!;

    public int Hero
    {
        set => ImageIcon.Load(ItemConfigTable.Instance.Get(value)?.Portrait ?? "");
    }
}
