namespace Client;

/// <summary>Knows which unit the player at this device controls.</summary>
public sealed class LocalPlayerManager : Singleton<LocalPlayerManager>
{
    public PlayerUnit? LocalPlayer { get; private set; }

    /// <summary>
    /// Whether the player aims a dash that is ready. Meanwhile the whole battle is in slow motion, unless it is decided: the result must not wait for him.
    /// </summary>
    public bool IsAimingDash =>
        BattleInputState.Instance.IsAiming && LocalPlayer is { IsAlive: true, Sprint.CanSprint: true } && GameLevel.Instance is not { IsGameOver: true };

    public void SetLocalPlayer(BattleEntity? entity)
    {
        LocalPlayer = entity as PlayerUnit;
        if (LocalPlayer is not { ControlView: null } unit) return;
        unit.ControlView = unit.AddComponent<PlayerControlViewComponent>();
        unit.ControlView.Attach(unit);
    }

    public void ClearLocalPlayer()
    {
        if (LocalPlayer is not { } unit) return;
        unit.RemoveComponent<PlayerControlViewComponent>();
        unit.ControlView = null;
        LocalPlayer = null;
    }

    /// <summary>Whether the player controls this unit, or owns it.</summary>
    public bool IsLocalPlayerUnit(BattleEntity? entity)
    {
        if (entity is not { IsAlive: true }) return false;
        if (LocalPlayer is { IsAlive: true } && LocalPlayer == entity) return true;
        return PlayerManager.Instance is { HasPlayer: true } player && entity.GetOwnerPlayerId() == player.PlayerData.UserId;
    }
}
