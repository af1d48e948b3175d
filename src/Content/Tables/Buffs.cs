using Data;
using static Data.BuffIds;
using static Data.CardIds;

namespace Content;

/// <summary>The table of buffs, which change the attributes of a unit at once or for a while. Their further rules are in <see cref="BuffRules"/>.</summary>
internal static class Buffs
{
    public static void AddTo(TableBook book)
    {
        book.Add(BuffConfigTable.Instance, Simple());
        foreach (var level in Enumerable.Range(1, 20))
        {
            // Buffs 1 to 5 belong to the elements. Their level is the number of cards of that element that the hero holds.
            for (var element = 0; element < AttributeMath.ElementCount; element++)
                book.Add(BuffConfigTable.Instance, Lasts(1 + element, duration: 0, OfElement(element, level), level: level));
            book.Add(BuffConfigTable.Instance, Once(Breather, [PerMille(EPA.CurrentHealth, 100)], ECombatResult.RECOVERY, level));
        }
        book.Add(BuffConfigTable.Instance, Cards.All.SelectMany(card => card.Values.Select((value, i) => OfCard(card.Id, i + 1, value))));
        var sharperEdge = Cards.All.First(card => card.Id == SharperEdge).Values;
        book.Add(BuffConfigTable.Instance, sharperEdge.Select((value, i) => SharperEdgeBuff(EdgeAmongHeroes, i + 1, value, isAmongHeroes: true)));
    }

    /// <summary>
    /// Attributes that the number of cards of an element changes. Ice and wind keep enemies away, so they add more damage to make up for attacks that miss;
    /// fire and poison go on hurting without hits.
    /// </summary>
    private static Change[] OfElement(int element, int cards)
    {
        var elementDamage = EPA.FireDamage + element;
        var damage = PerMille(elementDamage, 100 * cards);
        return elementDamage switch
        {
            EPA.FireDamage => [PerMille(elementDamage, 30 * cards)],
            EPA.PoisonDamage => [PerMille(elementDamage, 30 * cards)],
            EPA.IceDamage => [damage, PerMille(EPA.Damage, 180 * cards)],
            EPA.WindDamage => [damage, PerMille(EPA.Damage, 90 * cards), PerMille(EPA.MoveSpeed, 20 * cards), PerMille(EPA.AttackSpeed, 50 * cards)],
            _ => [damage],
        };
    }

    private static IEnumerable<BuffConfig> Simple() =>
    [
        // States that hits cause. Burning and poison do their damage by the attributes, not by the type of effect: fire hurts everybody alike, poison also
        // takes a share of the victim's health.
        Lasts(Slow, duration: 3000, [PerMille(EPA.MoveSpeed, -400)], EBuffEffectType.SlowDown),
        Lasts(Burning, duration: 3000, [PerMille(EPA.BaseDamage, 300), PerMille(EPA.BaseFireDamage, 500)], EBuffEffectType.Burn, interval: 1000,
            report: ECombatResult.BURN),
        Lasts(Poisoned, duration: 5000, [PerMille(EPA.CurrentHealth, -10), PerMille(EPA.BaseDamage, 200)], EBuffEffectType.Poison, interval: 1000,
            report: ECombatResult.POISON),
        Lasts(Blind, duration: 3000, [Flat(EPA.Hit, -20_000)], EBuffEffectType.Blind),
        Lasts(Weak, duration: 5000, [Flat(EPA.DamageReductionCoefficient, 300)], EBuffEffectType.Weak),
        Lasts(Steady, duration: 5000, [], EBuffEffectType.IgnoreKnockBack),
        Lasts(Invulnerable, duration: 2000, [], EBuffEffectType.God),
        Lasts(Dizzy, duration: 2000, [], EBuffEffectType.Dizzy),
        Lasts(Frozen, duration: 2000, [], EBuffEffectType.Freeze),

        // Buffs that cards, skills and behaviour trees give.
        Once(Shield, [PerMille(EPA.CurrentShield, 60)], ECombatResult.SHIELD),
        Once(ThinShield, [PerMille(EPA.CurrentShield, 40)], ECombatResult.SHIELD),
        Once(ElementShield, [PerMille(EPA.CurrentElementShield, 500)]),
        Lasts(Healing, duration: 5000, [PerMille(EPA.CurrentHealth, 20)], interval: 1000, report: ECombatResult.RECOVERY),
        Lasts(Swift, duration: 4000, [PerMille(EPA.MoveSpeed, 200), PerMille(EPA.AttackSpeed, 200)]),
        Lasts(Strong, duration: 4000, [PerMille(EPA.Damage, 200)]),
        Lasts(Healthy, duration: 0, [PerMille(EPA.Health, 100)]),
        Once(Lightning, [new(EPA.Lightning, Ratio: 1000, Value: 3)]), // strikes three enemies with the hero's whole damage
        Once(SwitchSooner, [Flat(EPA.SkillCoolDown, -1000)]),
        Once(DashSooner, [Flat(EPA.DashCoolDown, -2000)]),
        Once(FinishingBlow, [Flat(EPA.Kill, 150)]),
        Once(CardChest, [Flat(EPA.Chest, 1)]),
        Once(Attraction, [Flat(EPA.Magnet, 1)]),
        Once(HitBack, [PerMille(EPA.BaseDamage, 1000)], ECombatResult.DAMAGE),
        .. Enumerable.Range(0, AttributeMath.ElementCount).Select(element => Once(HitBack + 1 + element, [PerMille(EPA.BaseFireDamage + element, 1000)])),

        // Items on the battlefield. The explosion of the bomb is in its rules.
        Once(Bomb, []),
        Once(Magnet, [Flat(EPA.Magnet, 1)]),
        Once(HealingHeart, [PerMille(EPA.CurrentHealth, 500)], ECombatResult.RECOVERY),
        Lasts(FlaskOfFury, duration: 10000, [PerMille(EPA.Damage, 500), PerMille(EPA.AttackSpeed, 300)]),

        // Buffs that levels give.
        Lasts(Fog, duration: 15000, [Flat(EPA.Fog, 1)]),
        Lasts(Snow, duration: 15000, [Flat(EPA.Snow, 1)]),
        Lasts(Blizzard, duration: 15000, [PerMille(EPA.MoveSpeed, -200)], EBuffEffectType.SlowDown),
        Once(ReviveRing, []),
        Lasts(Untouchable, duration: 3000, [], EBuffEffectType.God),
        Lasts(ReviveSpeed, duration: 5000, [PerMille(EPA.AttackSpeed, 300)]),
        Lasts(BossStrength, duration: 0, [PerMille(EPA.Damage, 200)]),
        Lasts(EventStrength, duration: 15000, [PerMille(EPA.Damage, 300)]),

        // Conditions of stages and of the tower.
        Lasts(Encouraged, duration: 0, [PerMille(EPA.Damage, 100)]),
        Lasts(Sturdy, duration: 0, [PerMille(EPA.Health, 300)]),
        Lasts(Hasty, duration: 0, [PerMille(EPA.MoveSpeed, 200)]),
        Lasts(QuickHands, duration: 0, [PerMille(EPA.AttackSpeed, 200)]),
        Lasts(SharpEyes, duration: 0, [Flat(EPA.CriticalProbability, 100)]),
        Lasts(Angry, duration: 0, [PerMille(EPA.Damage, 300)]),
        Lasts(ThickSkin, duration: 0, [Flat(EPA.Defense, 20)]),
        Lasts(LightShoes, duration: 0, [PerMille(EPA.MoveSpeed, 200)]),
        Lasts(Shielded, duration: 0, [PerMille(EPA.ElementShield, 500)]),
        Lasts(Tough, duration: 0, [PerMille(EPA.Health, 500)]),
        Lasts(BuffIds.Giant, duration: 0, [PerMille(EPA.Health, 2000)]),
        Lasts(Rusty, duration: 0, [PerMille(EPA.Health, -500)]),
    ];

    /// <summary>The buff of a card has the card's id. The value is in per cent. Cards without attributes here act only by their rules.</summary>
    private static BuffConfig OfCard(int card, int level, int value) => card switch
    {
        // The code knows these cards by id and reads their numbers from AttributeRatios or AttributeValues, so they name no attribute.
        Heat or Venom or SaltInTheWound or Brittle => Rule(card, level, ratio: 10 * value),
        GiantHunter or FirstBite => Rule(card, level, ratio: 200), // the code multiplies this by the level
        KeenEye or QuickWit => Rule(card, level, values: 10 * value),
        Thunderstroke => Rule(card, level, values: [10 * value, 3]), // a chance, and the factor for the damage
        SavedByTheWind => Rule(card, level, values: [Invulnerable, 1]),
        Tailwind => Rule(card, level, values: [Swift, 1]),
        ColdBones => Rule(card, level, values: [Weak, 1]),
        CausticSmoke => Rule(card, level, values: [Poisoned, 1]),
        WarmHands => Rule(card, level, values: [Strong, 1]),

        // Damage bonuses: of normal attacks, of main skills, of Ember's first shot.
        StrongerShots => Bonus(card, level, [BuffConfig.OfAttacks, 10 * value, 0]),
        StrongerSkills => Bonus(card, level, [BuffConfig.OfSkills, 10 * value, 0]),
        SharperEdge => SharperEdgeBuff(card, level, value),

        LightFeet => Lasts(card, duration: 0, [Flat(EPA.Dodge, 10 * value)], level: level),
        NeverStill => Lasts(card, duration: 0, [PerMille(EPA.MoveSpeed, 10 * value)], level: level),
        MoreHealth => Lasts(card, duration: 0, [PerMille(EPA.Health, 10 * value)], level: level),
        IdleStrength => Lasts(card, duration: 0, [PerMille(EPA.Damage, 10 * value)], level: level),
        SecondWind => Lasts(card, duration: 0, [], interval: 3000, level: level),
        _ => Lasts(card, duration: 0, [], level: level),
    };

    private readonly record struct Change(EPA Attribute, int Ratio, int Value);

    private static Change PerMille(EPA attribute, int perMille) => new(attribute, perMille, 0);

    private static Change Flat(EPA attribute, int value) => new(attribute, 0, value);

    private static BuffConfig Once(int id, Change[] changes, ECombatResult report = 0, int level = 1) =>
        Row(id, level, EBuffType.Once, duration: 0, changes, effect: 0, interval: 0, report);

    /// <param name="id">Id of the buff.</param>
    /// <param name="duration">Milliseconds; 0 for ever.</param>
    /// <param name="changes">Attributes that it changes while it lasts, or at every tick.</param>
    /// <param name="effect">What it does besides changing attributes.</param>
    /// <param name="interval">Milliseconds between ticks.</param>
    /// <param name="report">The kind of number that appears over the unit at every tick.</param>
    /// <param name="level">Level of the buff.</param>
    private static BuffConfig Lasts(int id, int duration, Change[] changes, EBuffEffectType effect = 0, int interval = 0, ECombatResult report = 0,
        int level = 1) =>
        Row(id, level, EBuffType.Keep, duration, changes, effect, interval, report);

    private static BuffConfig Row(
        int id, int level, EBuffType type, int duration, Change[] changes, EBuffEffectType effect, int interval, ECombatResult report) => new()
        {
            Id = id,
            Level = level,
            BuffType = (int)type,
            Duration = duration,
            Interval = interval,
            EffectType = (int)effect,
            ResultType = (int)report,
            AttributeNames = [.. changes.Select(change => change.Attribute.ToString())],
            AttributeRatios = [.. changes.Select(change => change.Ratio)],
            AttributeValues = [.. changes.Select(change => change.Value)],
        };

    private static BuffConfig Rule(int id, int level, int ratio = 0, params int[] values) =>
        new() { Id = id, Level = level, BuffType = (int)EBuffType.Keep, AttributeRatios = ratio == 0 ? [] : [ratio], AttributeValues = [.. values] };

    /// <summary>Strengthens only the first bullet of Ember's attacks.</summary>
    private static BuffConfig SharperEdgeBuff(int id, int level, int value, bool isAmongHeroes = false)
    {
        const int extraDamage = 5;
        return Bonus(id, level, [BuffConfig.OfBullet, ActionSetBuilder.FirstBulletOf(HeroIds.Ember, isAmongHeroes), 10 * value, extraDamage]);
    }

    private static BuffConfig Bonus(int id, int level, List<int> rule) =>
        new() { Id = id, Level = level, BuffType = (int)EBuffType.Keep, DamageBonusRule = rule };
}
