namespace Client;

/// <summary>A scene object that goes back to its pool instead of being destroyed.</summary>
public abstract class PoolItemBase : Component
{
    /// <summary>It left its pool and is not placed yet.</summary>
    public virtual void OnSpawned() { }

    /// <summary>It goes back, or an idle one is thrown away: everything of its last use is reset here.</summary>
    public virtual void OnDespawned() { }

    /// <summary>False when it is over and may go back.</summary>
    public virtual bool OnUpdate(float delta) => true;

    /// <summary>Whether an idle one may be thrown away by now.</summary>
    public virtual bool Peek() => false;

    public void SetPositionAndRotation(Vector3 position, Quaternion rotation) => Transform.SetPose(position, rotation);
}
