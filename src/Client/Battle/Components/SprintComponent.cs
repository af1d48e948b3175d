namespace Client;

/// <summary>The dash of a hero and the time until the next one.</summary>
public sealed class SprintComponent : EntityComponent
{
    private int lastSprintTime;

    public bool CanSprint =>
        Owner is { IsDead: false, ActionControl.CanDash: true }
        && RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, lastSprintTime, GameConstants.SprintInterval);

    /// <summary>Milliseconds until the next dash.</summary>
    public int GetWait() => Math.Max(0, lastSprintTime + GameConstants.SprintInterval - NetworkFacade.NowMs);

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        lastSprintTime = NetworkFacade.NowMs;
    }

    public override void Detach()
    {
        lastSprintTime = 0;
        base.Detach();
    }

    /// <summary>Dashes to where the player aims or goes, else ahead.</summary>
    public bool TrySprintForward()
    {
        if (!CanSprint) return false;
        lastSprintTime = NetworkFacade.NowMs;
        Owner!.ActionControl!.SetHitStun(0, scaled: false);
        Owner.RaiseSprint();
        // He is off with the next step: actions come after the motor, and would move him only with the one after it.
        Owner.ActionControl.BeginNow();
        return true;
    }

    /// <summary>Makes the next dash come later; below 0 sooner.</summary>
    /// <param name="change">Milliseconds.</param>
    public void ShiftSprintTime(int change) => lastSprintTime += change;
}
