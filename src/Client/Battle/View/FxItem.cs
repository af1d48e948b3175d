namespace Client;

/// <summary>One effect in the scene.</summary>
public sealed class FxItem : PoolItemBase;
