namespace Client;

/// <summary>Colours the model: hits, frost, poison.</summary>
public sealed class MaterialTintComponent : EntityComponent;
