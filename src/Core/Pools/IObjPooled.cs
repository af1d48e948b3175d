namespace Core;

/// <summary>An object that is used again and again.</summary>
public interface IObjPooled
{
    /// <summary>The pool hands it out: take what it needs.</summary>
    void OnRent();

    /// <summary>The pool takes it back: give away what it owns, forget the rest.</summary>
    void OnRecycle();

    /// <summary>Gives itself back to its pool: once, and by its user.</summary>
    void Recycle();
}
