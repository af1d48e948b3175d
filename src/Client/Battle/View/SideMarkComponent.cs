namespace Client;

/// <summary>Decides on which side the unit fights, and marks it.</summary>
public sealed class SideMarkComponent : EntityComponent;
