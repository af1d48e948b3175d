namespace Client;

/// <summary>The model that the unit wears.</summary>
public sealed class ModelComponent : EntityComponent
{
    /// <summary>A part of the model by its path, or where the model hangs.</summary>
    public Transform FindModelChild(string path) => Owner!.Root;

    /// <summary>Thrown up by a hit, the model rises and falls while the unit stays on the ground.</summary>
    public void PlayRiseTween() { }
}
