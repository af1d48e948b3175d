namespace Client;

/// <summary>The dash of a hero and the time until the next one.</summary>
public sealed class SprintComponent : EntityComponent, IUpdatable
{
    private int lastSprintTime;
    private bool isWanted;

    public bool CanSprint => Owner is { IsDead: false, ActionControl.CanDash: true } && IsRested;

    private bool IsRested => RandomUtil.IsIntervalElapsed(NetworkFacade.NowMs, lastSprintTime, GameConstants.SprintInterval);

    /// <summary>Milliseconds until the next dash.</summary>
    public int GetWait() => Math.Max(0, lastSprintTime + GameConstants.SprintInterval - NetworkFacade.NowMs);

    public override void Attach(BattleEntity owner)
    {
        base.Attach(owner);
        lastSprintTime = NetworkFacade.NowMs;
    }

    public override void Detach()
    {
        (lastSprintTime, isWanted) = (0, false);
        base.Detach();
    }

    /// <summary>The player wants a dash. It waits for a blow that throws the hero about, and for a main skill that has not struck yet.</summary>
    public void SprintSoon()
    {
        isWanted = IsRested;
        Tick(0);
    }

    public void Tick(float step) => isWanted = isWanted && Owner is { IsDead: false } && !TrySprintForward();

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
