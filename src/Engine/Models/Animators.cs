namespace Engine;

/// <summary>Advances all active animators once in each frame.</summary>
public static class Animators
{
    private static readonly List<Animator> Running = [];

    internal static void Add(Animator animator) => Running.Add(animator);

    internal static void Remove(Animator animator) => Running.Remove(animator);

    /// <summary>Advances the clips. Poses are computed only when they are needed: to draw the model, or for an object at a moving node.</summary>
    internal static void Update()
    {
        foreach (var animator in Running) animator.Advance(Clock.Delta);
        ModelRenderer.MoveNodes();
    }
}
