using Core;

namespace Data;

/// <summary>The attributes of a unit in a battle, without its buffs.</summary>
public sealed class UnitAttributeBlock : AttributeBlock, IObjPooled
{
    /// <summary>Not read by the game, which takes it from the row of the level.</summary>
    public int ExpToNextLevel { get; set; }

    /// <summary>Gold or gems that a kill of the unit gives.</summary>
    public int RewardValue { get; set; }

    public void OnRent() { }

    public void OnRecycle()
    {
        ExpToNextLevel = 0;
        RewardValue = 0;
        Values.Clear();
    }

    public void Recycle() => ZObjectPool<UnitAttributeBlock>.Shared.Recycle(this);
}
