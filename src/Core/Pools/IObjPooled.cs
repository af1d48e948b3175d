namespace Core;

/// <summary>An object that a pool hands out again and again.</summary>
public interface IObjPooled
{
    /// <summary>Called when the pool hands the object out: the object rents what it needs.</summary>
    void OnRent();

    /// <summary>Called when the pool takes the object back: the object gives back what it owns and clears the rest.</summary>
    void OnRecycle();

    /// <summary>Returns the object to its pool. Only its user may call this, and only once.</summary>
    void Recycle();
}
