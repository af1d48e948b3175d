namespace Client;

/// <summary>What stands above the unit.</summary>
public sealed class NameBoxComponent : EntityComponent
{
    public EElementType Element { get; private set; }

    /// <summary>What its death is worth.</summary>
    public int Bounty { get; private set; }

    /// <summary>Crystals that it carries.</summary>
    public int Crystals { get; private set; }

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        SetElementType(owner.UnitConfig?.Element ?? 0);
    }

    public override void Detach()
    {
        (Element, Bounty, Crystals) = (EElementType.NONE, 0, 0);
        base.Detach();
    }

    public void SetElementType(int element) => Element = (EElementType)element;

    public void SetBounty(int bounty) => Bounty = bounty;

    public void SetCrystal(int count) => Crystals = count;
}
