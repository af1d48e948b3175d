namespace Client;

/// <summary>The attributes of a unit: current values such as its health, and all others with the changes made by its buffs.</summary>
public abstract partial class CombatUnit
{
    private readonly int[] currentValues = new int[(int)EPA.CurrentExp + 1];
    private UnitAttributeBlock? attributes;
    private bool isKillClaimed, isRewardClaimed;

    public override void OnRent()
    {
        attributes = ZObjectPool<UnitAttributeBlock>.Shared.Rent();
        base.OnRent();
    }

    /// <summary>Attributes without the changes made by buffs.</summary>
    protected UnitAttributeBlock Attributes => attributes!;

    /// <summary>Attributes of this kind of unit at level 1, with which its speed is compared.</summary>
    protected AttributeBlock? BaseAttributes { get; set; }

    public override int GetAttribute(EPA attribute) => attribute switch
    {
        <= EPA.CurrentExp => currentValues[(int)attribute],
        < EPA.MAX => Buffs!.ModifyAttribute(attribute, attributes![attribute]),
        _ => 0,
    };

    public override void SetCurrentHealth(int health)
    {
        currentValues[(int)EPA.CurrentHealth] = health;
        base.SetCurrentHealth(health);
    }

    public override void SetCurrentShield(int shield)
    {
        currentValues[(int)EPA.CurrentShield] = shield;
        base.SetCurrentShield(shield);
    }

    public override void SetCurrentElementShield(int shield)
    {
        currentValues[(int)EPA.CurrentElementShield] = shield;
        base.SetCurrentElementShield(shield);
    }

    public override void SetExp(int exp)
    {
        currentValues[(int)EPA.CurrentExp] = exp;
        base.SetExp(exp);
    }

    public override void RefreshAttributes()
    {
        UpdateSpeedRatios();
        base.RefreshAttributes();
    }

    public override void OnBuffsChanged()
    {
        UpdateSpeedRatios();
        base.OnBuffsChanged();
    }

    public override void Revive()
    {
        isKillClaimed = false;
        isRewardClaimed = false;
        base.Revive();
    }

    /// <summary>Returns true once for each death: the first caller counts as the killer.</summary>
    public bool ClaimKill() => !isKillClaimed && (isKillClaimed = true);

    /// <summary>Returns true once for each death: the first caller gives out the rewards.</summary>
    public bool ClaimRewards() => !isRewardClaimed && (isRewardClaimed = true);

    private void UpdateSpeedRatios()
    {
        MoveSpeedRatio = BaseAttributes is { MoveSpeed: > 0 } ? (float)GetAttribute(EPA.MoveSpeed) / BaseAttributes.MoveSpeed : 1;
        AttackSpeedRatio = GetAttribute(EPA.AttackSpeed) * 0.001f;
    }

    private void ForgetAttributes()
    {
        Array.Clear(currentValues);
        BaseAttributes = null;
        isKillClaimed = false;
        isRewardClaimed = false;
        ZObjectPool<UnitAttributeBlock>.Shared.Return(ref attributes);
    }
}
