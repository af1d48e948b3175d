namespace Client;

/// <summary>The dash of a hero.</summary>
public sealed class SprintComponent : EntityComponent;
