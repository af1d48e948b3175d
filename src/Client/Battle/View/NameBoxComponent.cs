namespace Client;

/// <summary>Name and health above the unit.</summary>
public sealed class NameBoxComponent : EntityComponent;
