namespace Client;

/// <summary>A unit that reads its attributes from a table: monsters and pets. The later a monster appears, the stronger it is.</summary>
public abstract class CreatureUnit : CombatUnit
{
    protected CreatureUnit() => ActorState = AddComponent<MonsterActorStateComponent>();

    public override void Bind(SceneUnit unit)
    {
        BaseAttributes = UnitLevelTable.Instance.GetFirst(unit.EntityIdent);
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

    /// <summary>Raises or replaces the attributes that were read from the table.</summary>
    protected virtual void Strengthen(UnitLevelConfig row)
    {
        Grow(EPA.Health, row.HealthGrowth);
        Grow(EPA.Damage, row.DamageGrowth);
        Grow(EPA.Defense, row.DefenseGrowth);
    }

    /// <summary>Raises an attribute by <paramref name="growth"/> for each level that the unit had when it was spawned.</summary>
    protected void Grow(EPA attribute, float growth) => Attributes[attribute] += Num.Round(growth * SceneUnit!.Index);
}
