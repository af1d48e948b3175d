namespace Client;

/// <summary>A unit whose strength stands in a table, and grows with the time at which it comes: monsters and pets.</summary>
public abstract class CreatureUnit : CombatUnit
{
    protected CreatureUnit() => ActorState = AddComponent<MonsterActorStateComponent>();

    public override void Bind(SceneUnit unit)
    {
        Usual = UnitLevelTable.Instance.Get(unit.EntityIdent, 1);
        base.Bind(unit);
    }

    public override void RefreshAttributes()
    {
        if (UnitLevelTable.Instance.Get(SceneUnit!.EntityIdent, Level) is { } row)
        {
            AttributeMath.CopyToUnitBlock(Attributes, row);
            Strengthen(row);
        }
        base.RefreshAttributes();
    }

    /// <summary>What makes this one stronger than its row.</summary>
    protected virtual void Strengthen(UnitLevelConfig row)
    {
        Grow(EPA.Health, row.HealthGrowth);
        Grow(EPA.Damage, row.DamageGrowth);
        Grow(EPA.Defense, row.DefenseGrowth);
    }

    /// <summary>The later it comes, the more it has.</summary>
    protected void Grow(EPA attribute, float growth) => Attributes[attribute] += Num.Round(growth * SceneUnit!.Index);
}
