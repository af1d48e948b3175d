namespace Engine;

/// <summary>Moves all figures of a frame on.</summary>
public static class Animators
{
    private static readonly List<Animator> Running = [];

    internal static void Add(Animator animator) => Running.Add(animator);

    internal static void Remove(Animator animator) => Running.Remove(animator);

    /// <summary>Poses are solved when somebody needs them: the drawing, or an object that hangs on a moving node.</summary>
    internal static void Update()
    {
        foreach (var animator in Running) animator.Advance(Clock.Delta);
        ModelRenderer.MoveNodes();
    }
}
