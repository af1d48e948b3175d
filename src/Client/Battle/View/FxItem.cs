namespace Client;

/// <summary>One effect in the scene.</summary>
public sealed class FxItem : PoolItemBase
{
    /// <summary>Seconds that it still has once its end is asked for.</summary>
    public void DoDelay(float seconds) { }

    /// <summary>Asks for its end; until then it goes on following.</summary>
    public void DespawnDontClearFollow() { }

    /// <summary>Where its lines lead.</summary>
    public void SetLinePosition(params ReadOnlySpan<Vector3> places) { }
}
