namespace Client;

/// <summary>The magic cards picked in this fight.</summary>
public sealed class BattleCardComponent : EntityComponent
{
    /// <summary>0 for a card that the unit does not have.</summary>
    public int GetCardLevel(int cardId) => 0;

    public void ApplyCard(int cardId, bool fromPick) { }

    public void AddChest() { }
}
