namespace Client;

/// <summary>Plays the unit's actions by their definitions: what it may do, and when what happens.</summary>
public sealed class ActionControl : EntityComponent, IUpdatable
{
    public bool CanMove { get; private set; } = true;

    public bool CanHurt { get; private set; } = true;

    public EHitResult HitResult { get; private set; }

    public EActionStatus Status { get; private set; }

    public void Play(int animation, int layer, float start = 0, float blend = 0, bool force = false) { }

    public void Tick(float step) { }
}
