namespace Client;

/// <summary>What the attributes named by a buff mean: most are modified while it lasts, others are something that happens at once.</summary>
public sealed partial class BuffComponent
{
    private const float LightningRange = 15;

    /// <param name="attribute">What is changed.</param>
    /// <param name="ratio">Per mille.</param>
    /// <param name="value">Flat.</param>
    /// <param name="result">What is shown for a change of health.</param>
    /// <param name="casterIdent">Who gave the buff.</param>
    /// <param name="removing">The change is taken back.</param>
    public void ApplyAttributeEffect(EPA attribute, int ratio, int value, ECombatResult result, int casterIdent, bool removing)
    {
        if (Owner is not { } owner) return;
        BattleLogic.Used?.Invoke(attribute);
        switch (attribute)
        {
            case EPA.CurrentHealth:
                CombatRules.ApplyDamage(owner.ServerIdent, casterIdent, -value - Part(owner, EPA.Health, ratio), result);
                break;
            case EPA.CurrentShield:
                CombatRules.ApplyDamage(owner.ServerIdent, casterIdent, -value - Part(owner, EPA.Health, ratio), ECombatResult.SHIELD);
                break;
            case EPA.CurrentElementShield:
                CombatRules.AddElementShield(owner, value + Part(owner, EPA.ElementShield, ratio));
                break;
            case EPA.Health:
                ChangeMaximum(owner, ratio, value);
                break;
            case < EPA.MAX:
                Modify(attribute, ratio, value);
                break;
            case EPA.SkillCoolDown:
                owner.HeroSwitch?.ShiftSwitchTimes(value);
                break;
            case EPA.DashCoolDown:
                owner.Sprint?.ShiftSprintTime(value);
                break;
            case EPA.Kill:
                Execute(owner, value, casterIdent);
                break;
            case EPA.Lightning:
                StrikeNearest(owner, value, Part(owner, EPA.Damage, ratio));
                break;
            case EPA.Magnet:
                owner.Pickup?.CollectAllDrops();
                break;
            case EPA.Chest:
                owner.BattleCards?.AddChest();
                break;
            case EPA.Fog:
                CameraManager.Instance.SetVignette(!removing);
                break;
            case EPA.Snow:
                CameraManager.Instance.ApplyCameraSetting(removing ? LevelContext.SetupConfig?.CameraSettingId ?? -1 : 1);
                break;
            case EPA.BaseDamage when EntityManager.Instance.GetEntity(casterIdent) is { } caster:
                CombatRules.ApplyDamage(owner.ServerIdent, casterIdent, value + Part(caster, EPA.Damage, ratio), result);
                break;
            case >= EPA.BaseFireDamage and <= EPA.BaseWindDamage when EntityManager.Instance.GetEntity(casterIdent) is { } caster:
                var kind = attribute - EPA.BaseFireDamage;
                CombatRules.ApplyElementDamage(
                    owner.ServerIdent, casterIdent, value + Part(caster, EPA.FireDamage + kind, ratio), EElementType.FIRE + kind);
                break;
        }
    }

    private static int Part(BattleEntity unit, EPA attribute, int ratio) => (int)((long)unit.GetAttribute(attribute) * ratio / 1000);

    private void Modify(EPA attribute, int ratio, int value)
    {
        ratios[(int)attribute] += ratio;
        values[(int)attribute] += value;
    }

    /// <summary>Health grows and shrinks with its maximum, so that the bar stays as full as it was. Nobody dies of that.</summary>
    private void ChangeMaximum(BattleEntity owner, int ratio, int value)
    {
        var (current, most) = (owner.GetAttribute(EPA.CurrentHealth), owner.GetAttribute(EPA.Health));
        Modify(EPA.Health, ratio, value);
        if (current < 1 || most <= 0) return;
        var share = (long)current * 1000 / most;
        CombatRules.ChangeHealth(owner.ServerIdent, Math.Max(1, (int)(share * owner.GetAttribute(EPA.Health) / 1000)) - current);
    }

    /// <summary>Ends a unit that has no more than so much per mille of its health.</summary>
    private static void Execute(BattleEntity owner, int threshold, int casterIdent)
    {
        if (owner.IsDead) return;
        var health = owner.GetAttribute(EPA.Health);
        if (health > 0 && threshold < (long)owner.GetAttribute(EPA.CurrentHealth) * 1000 / health) return;
        owner.SetCurrentHealth(0);
        owner.SetCurrentShield(0);
        if (EntityManager.Instance.GetEntity(casterIdent) is { } caster) CombatRules.AbsorbDamage(owner, caster, ref health);
        CombatRules.KillUnit(owner.ServerIdent);
        CombatRules.GrantDeathRewards(owner);
    }

    /// <summary>Lightning leaps from the unit to its nearest enemies, to each once.</summary>
    private static void StrikeNearest(BattleEntity owner, int count, int damage)
    {
        var struck = ZList<BattleEntity>.Rent();
        while (struck.Count < count
            && EntityManager.Instance.FindTarget(owner, EAITraget.EATT_ENEMY, LightningRange, false, struck) is { } enemy)
        {
            struck.Add(enemy);
            LightningPoolManager.Instance.Spawn(owner, enemy);
            CombatRules.ApplyDamage(enemy.ServerIdent, owner.ServerIdent, damage, ECombatResult.LIGHTNING);
        }
        struck.Recycle();
    }
}
