namespace Client;

/// <summary>The model that the unit wears.</summary>
public sealed class ModelComponent : EntityComponent
{
    /// <summary>Thrown up by a hit, the model rises and falls while the unit stays on the ground.</summary>
    public void PlayRiseTween() { }
}
