namespace Client;

/// <summary>Applies the attributes that a buff names. Most are modified while the buff lasts; some stand for something that happens at once.</summary>
public sealed partial class BuffComponent
{
    private const float LightningRange = 15;

    /// <param name="attribute">Attribute to change, or what is to happen.</param>
    /// <param name="ratio">Relative change, per mille.</param>
    /// <param name="value">Absolute change.</param>
    /// <param name="result">Kind of number to show for a change of health.</param>
    /// <param name="casterIdent">Unit that gave the buff.</param>
    /// <param name="removing">Whether this takes back an earlier change.</param>
    public void ApplyAttributeEffect(EPA attribute, int ratio, int value, ECombatResult result, int casterIdent, bool removing)
    {
        if (Owner is not { } owner) return;
        BattleLogic.ReportToTests?.Invoke(attribute);
        switch (attribute)
        {
            // Damage below 0 heals the unit, or adds to its shield.
            case EPA.CurrentHealth:
                CombatRules.ApplyDamage(owner.ServerIdent, casterIdent, -value - ShareOf(owner, EPA.Health, ratio), result);
                break;
            case EPA.CurrentShield:
                CombatRules.ApplyDamage(owner.ServerIdent, casterIdent, -value - ShareOf(owner, EPA.Health, ratio), ECombatResult.SHIELD);
                break;
            case EPA.CurrentElementShield:
                CombatRules.AddElementShield(owner, value + ShareOf(owner, EPA.ElementShield, ratio));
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
                KillIfWeak(owner, value, casterIdent);
                break;
            case EPA.Lightning:
                StrikeNearest(owner, value, ShareOf(owner, EPA.Damage, ratio));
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
                var usualWeather = LevelContext.SetupConfig?.CameraSettingId ?? LevelSetupConfig.NoWeather;
                CameraManager.Instance.ApplyCameraSetting(removing ? usualWeather : LevelSetupConfig.Snowfall);
                break;
            case EPA.BaseDamage when EntityManager.Instance.GetEntity(casterIdent) is { } caster:
                CombatRules.ApplyDamage(owner.ServerIdent, casterIdent, value + ShareOf(caster, EPA.Damage, ratio), result);
                break;
            case >= EPA.BaseFireDamage and <= EPA.BaseWindDamage when EntityManager.Instance.GetEntity(casterIdent) is { } caster:
                var kind = attribute - EPA.BaseFireDamage;
                CombatRules.ApplyElementDamage(
                    owner.ServerIdent, casterIdent, value + ShareOf(caster, EPA.FireDamage + kind, ratio), EElementType.FIRE + kind);
                break;
        }
    }

    /// <summary>Returns a part of an attribute's value, given per mille.</summary>
    private static int ShareOf(BattleEntity unit, EPA attribute, int ratio) => (int)((long)unit.GetAttribute(attribute) * ratio / 1000);

    private void Modify(EPA attribute, int ratio, int value)
    {
        ratios[(int)attribute] += ratio;
        values[(int)attribute] += value;
    }

    /// <summary>Changes the maximum of health, and health itself by the same share, so that the bar stays as full as it was. At least 1 is left.</summary>
    private void ChangeMaximum(BattleEntity owner, int ratio, int value)
    {
        var current = owner.GetAttribute(EPA.CurrentHealth);
        var max = owner.GetAttribute(EPA.Health);
        Modify(EPA.Health, ratio, value);
        if (current < 1 || max <= 0) return;
        var share = (long)current * 1000 / max;
        CombatRules.ChangeHealth(owner.ServerIdent, Math.Max(1, (int)(share * owner.GetAttribute(EPA.Health) / 1000)) - current);
    }

    /// <summary>Kills a unit whose health is not above the threshold, per mille of its maximum. A shield does not help.</summary>
    private static void KillIfWeak(BattleEntity owner, int threshold, int casterIdent)
    {
        var health = owner.GetAttribute(EPA.CurrentHealth);
        if (threshold < (long)health * 1000 / Math.Max(1, owner.GetAttribute(EPA.Health))) return;
        // The caster may have left the scene meanwhile.
        var killer = EntityManager.Instance.GetEntity(casterIdent) ?? owner;
        CombatRules.ApplyDamage(owner.ServerIdent, killer.ServerIdent, health + owner.GetAttribute(EPA.CurrentShield), ECombatResult.NONE);
    }

    /// <summary>Strikes the nearest enemies with lightning, each enemy once.</summary>
    private static void StrikeNearest(BattleEntity owner, int count, int damage)
    {
        var struck = ZList<BattleEntity>.Rent();
        while (struck.Count < count
            && EntityManager.Instance.FindTarget(owner, EAITraget.EATT_ENEMY, LightningRange, onlyInView: false, struck) is { } enemy)
        {
            struck.Add(enemy);
            LightningPoolManager.Instance.Spawn(owner, enemy);
            CombatRules.ApplyDamage(enemy.ServerIdent, owner.ServerIdent, damage, ECombatResult.LIGHTNING);
        }
        struck.Recycle();
    }
}
