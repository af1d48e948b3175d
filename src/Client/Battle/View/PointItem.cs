namespace Client;

/// <summary>A spark where the player touched the screen.</summary>
public sealed class PointItem : PoolItemBase
{
    private List<ParticleEmitter> emitters = [];
    private float timeLeft;

    public override void OnSpawned()
    {
        foreach (var emitter in emitters) emitter.Play();
    }

    public override void OnDespawned()
    {
        foreach (var emitter in emitters) emitter.Stop();
    }

    /// <summary>Sets for how many seconds the spark is shown.</summary>
    public void SetDelay(float seconds) => timeLeft = seconds;

    public override bool OnUpdate(float delta) => (timeLeft -= delta) > 0;

    protected override void WhenCreated() => emitters = Object.GetAll<ParticleEmitter>();
}
