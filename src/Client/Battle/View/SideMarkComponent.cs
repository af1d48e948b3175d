namespace Client;

/// <summary>Decides on which side a unit fights when it joins.</summary>
public sealed class SideMarkComponent : EntityComponent
{
    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        ApplyCamp();
    }

    public void ApplyCamp()
    {
        if (Owner is not { } owner) return;
        var traits = LevelTraits.Now;
        if (traits.IsFreeForAll)
        {
            // Everybody against everybody: only the player's own stand by him.
            var players = LocalPlayerManager.Instance;
            var isOwn = players.IsLocalPlayerUnit(owner) || players.IsLocalPlayerUnit(owner.GetParent());
            owner.SetCamp(isOwn ? EUnitCamp.FRIEND : EUnitCamp.BOTH);
            return;
        }
        owner.SetCamp(owner.GetTeam() switch
        {
            ETeam.Blue => EUnitCamp.FRIEND,
            ETeam.Red => EUnitCamp.ENEMY,
            _ => traits.HasSides ? EUnitCamp.BOTH : EUnitCamp.FRIEND,
        });
    }
}
