namespace Client;

/// <summary>An enemy, a summoned helper, or something that the player defends.</summary>
public sealed class MonsterUnit : CreatureUnit
{
    /// <summary>A double gets this share of some attributes of the unit that has summoned it.</summary>
    private const float DoubleShare = 0.3f;

    private static readonly EPA[] CopiedByDouble =
        [EPA.Health, EPA.Damage, EPA.Defense, EPA.ElementShield, EPA.CriticalResistanceProbability, EPA.Tenacity];

    /// <summary>Attributes that some monsters copy from the player's hero.</summary>
    private static readonly EPA[] CopiedFromHero =
    [
        EPA.Health, EPA.Damage, EPA.Defense, EPA.ElementShield, EPA.Dodge, EPA.CriticalProbability, EPA.CriticalDamage, EPA.ReductionCoefficient,
    ];

    /// <summary>Amount of gold that the monster's death brings in this level, or of gems for a gem thief.</summary>
    public float RewardAmount { get; private set; }

    public override void RefreshAttributes()
    {
        base.RefreshAttributes();
        RewardAmount = (BaseLevel.Instance?.GetLevelScale() ?? 1) * Attributes.RewardValue;
    }

    public override void Revive()
    {
        base.Revive();
        if (IsBoss && LevelTraits.Now is { IsPve: true, StrengthensBosses: true })
            CombatRules.AddBuff(ServerIdent, BuffIds.BossStrength, level: 1, ServerIdent, skipDead: true);
    }

    public override void OnRecycle()
    {
        base.OnRecycle();
        RewardAmount = 0;
    }

    public override void Recycle() => ZObjectPool<MonsterUnit>.Shared.Recycle(this);

    protected override void Strengthen(UnitLevelConfig row)
    {
        if (UnitConfig?.Id == UnitIds.Double && GetParent() is { } original)
        {
            foreach (var attribute in CopiedByDouble) Attributes[attribute] = (int)MathF.Floor(original.GetAttribute(attribute) * DoubleShare);
        }
        else if (UnitConfig?.Id is UnitIds.FallenGiant or UnitIds.Mirrored && LocalPlayerManager.Instance.LocalPlayer is { IsAlive: true } hero)
        {
            foreach (var attribute in CopiedFromHero) Attributes[attribute] = hero.GetAttribute(attribute);
        }
        else
        {
            base.Strengthen(row);
            Grow(EPA.FireDamage, row.FireDamageGrowth);
            Grow(EPA.ElementShield, row.ElementShieldGrowth);
        }
    }
}
