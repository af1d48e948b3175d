namespace Client;

/// <summary>Decides on which side a new unit fights.</summary>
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
            // Everybody fights everybody: only units that the player's hero has summoned are his friends.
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
