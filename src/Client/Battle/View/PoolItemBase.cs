namespace Client;

/// <summary>A scene object that goes back to its pool instead of being destroyed.</summary>
public abstract class PoolItemBase : Component
{
    /// <summary>Called when the item leaves its pool, before it is moved to its position.</summary>
    public virtual void OnSpawned() { }

    /// <summary>Resets everything from the last use. Called when the item goes back to its pool, and when the pool is cleared.</summary>
    public virtual void OnDespawned() { }

    /// <summary>Returns false when the item is finished and can go back to its pool.</summary>
    public virtual bool OnUpdate(float delta) => true;

    /// <summary>Whether the item has been idle for so long that its pool may destroy it.</summary>
    public virtual bool Peek() => false;

    public void SetPositionAndRotation(Vector3 position, Quaternion rotation) => Transform.SetPose(position, rotation);
}
