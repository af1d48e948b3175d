namespace Client;

/// <summary>The dash of a hero and the time until the next one.</summary>
public sealed class SprintComponent : EntityComponent, IUpdatable
{
    /// <summary>Time of the last dash, in milliseconds since the level started.</summary>
    private int lastSprintTime;
    private bool isRequested;

    public bool CanSprint => Owner is { IsDead: false, ActionControl.CanDash: true } && IsReady;

    private bool IsReady => RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, lastSprintTime, GameConstants.SprintInterval);

    /// <summary>Milliseconds until the hero can dash again.</summary>
    public int GetCooldownLeft() => IsReady ? 0 : lastSprintTime + GameConstants.SprintInterval - NetworkFacade.NowMs;

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        lastSprintTime = NetworkFacade.NowMs;
    }

    public override void Detach()
    {
        lastSprintTime = 0;
        isRequested = false;
        base.Detach();
    }

    /// <summary>Dashes as soon as no hit throws the hero about and his main skill has struck. The request of a dead hero, or during the cooldown, is ignored.</summary>
    public void SprintSoon()
    {
        isRequested = IsReady && Owner is { IsDead: false };
        Tick(step: 0); // tries at once
    }

    public void Tick(float step)
    {
        if (!isRequested || BaseLevel.Instance is not { IsClockRunning: true }) return;
        // The request waits until the dash starts. A dead hero forgets it.
        isRequested = Owner is { IsDead: false } && !TrySprintForward();
    }

    /// <summary>Dashes in the direction in which the player aims or walks, or else straight ahead.</summary>
    public bool TrySprintForward()
    {
        if (!CanSprint) return false;
        lastSprintTime = NetworkFacade.NowMs;
        Owner!.ActionControl!.SetHitStun(seconds: 0, scaled: false);
        Owner.RaiseSprint();
        // Lets the hero move with the next step. Otherwise he would move one step later, because the motor is ticked before the actions.
        Owner.ActionControl.BeginNow();
        return true;
    }

    /// <summary>Delays the next dash, unless it is ready.</summary>
    /// <param name="change">Milliseconds; below 0 the dash is ready sooner.</param>
    public void ShiftSprintTime(int change)
    {
        // At the start of a battle the dash is ready, because a cooldown that began at time 0 counts as over. Another time would start it.
        if (!IsReady) lastSprintTime += change;
    }
}
