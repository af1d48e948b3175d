using Data;
using static Content.BuffPart;

namespace Content;

/// <summary>
/// Writes the rules of buffs: what they do besides changing attributes, which the table of buffs lists. The buff of a card has the card's id, and its rules use
/// the same value as the card's text.
/// </summary>
/// <remarks>GIVE is the unit that the hero has hit, TAKE or ATTACKER the one that hits him, and KILLER the one that he has killed.</remarks>
internal sealed class BuffRules(BattleBook book)
{
    /// <summary>Ids of the bullets of buffs begin here, above those of units.</summary>
    private const int FirstBulletId = 2_000_001;

    private static readonly AttackTraits Traits = new(EAttackType.NONE, BreakLevels.Normal);

    /// <summary>
    /// Functions that make the rules of a buff, by buff id. Each gets the value of the buff's card at that level, or the level itself when the buff belongs to
    /// no card.
    /// </summary>
    private readonly Dictionary<int, Func<int, LogicGroup[]>> rules = [];

    public void Add()
    {
        WriteStates();
        WriteElements();
        WritePickups();
        WriteCards();
        foreach (var row in book.Tables.Rows<BuffConfig>().Values)
        {
            var value = Cards.All.FirstOrDefault(card => card.Id == row.Id)?.Values[row.Level - 1] ?? row.Level;
            var groups = rules.GetValueOrDefault(row.Id)?.Invoke(value) ?? [];
            var logic = new LogicDefinition { BuffIdent = row.Id, Level = row.Level, Groups = [.. groups] };

            // Only half of the attempts to make a unit dizzy succeed.
            if (row.Id == BuffIds.Dizzy) logic.TriggerConditions.Add(new ProbabilityTriggerCondition { Value = 500 });
            book.Rules[(row.Id, row.Level)] = logic;
        }
    }

    /// <summary>States that show an effect on the unit, such as burning.</summary>
    private void WriteStates()
    {
        rules[BuffIds.Burning] = _ => [On(new BuffCreateTrigger(), Wear("fx/burn"))];
        rules[BuffIds.Poisoned] = _ => [On(new BuffCreateTrigger(), Wear("fx/poison"))];
        rules[BuffIds.Frozen] = _ => [On(new BuffCreateTrigger(), Wear("fx/freeze"))];
        rules[BuffIds.Shield] = rules[BuffIds.ThinShield] = _ => [On(new BuffCreateTrigger(), Show("fx/cast/steel"), Play("snd/shield"))];
        rules[BuffIds.Healing] = _ => [On(new BuffTriggerTrigger(), Show("fx/cast/wind"))];
    }

    /// <summary>What normal attacks can set off, one buff for each element. The chance grows with the number of cards of that element.</summary>
    private void WriteElements()
    {
        rules[(int)EElementType.FIRE] = cards => [Sometimes(7 + 2 * cards, Give(BuffIds.Burning, EBuffOwnerType.GIVE))];
        var ice = AddBullet((int)EElementType.ICE, Strike.Pool("ice", radius: 2, seconds: 1).Harmless().Gives(BuffIds.Slow).Gives(BuffIds.Frozen, 100));
        rules[(int)EElementType.ICE] = cards => [Sometimes(6 + cards, Send(ice, EBuffOwnerType.GIVE))];
        rules[(int)EElementType.LIGHTNING] = cards =>
            [Sometimes(4 + 2 * cards, Give(BuffIds.Lightning)), Sometimes(2 + cards, Give(BuffIds.Dizzy, EBuffOwnerType.GIVE))];
        rules[(int)EElementType.POISON] = cards => [Sometimes(12 + 2 * cards, Give(BuffIds.Poisoned, EBuffOwnerType.GIVE))];
        var gust = AddBullet(
            (int)EElementType.WIND, Strike.Sweep("wind", radius: 2.5f, angle: 180, "ring").Sounds("wind").Harmless().Pushes(1.5f).Gives(BuffIds.Slow));
        rules[(int)EElementType.WIND] = cards => [Sometimes(1 + 3 * cards, Send(gust, EBuffOwnerType.GIVE))];

        static LogicGroup Sometimes(int chance, params ReadOnlySpan<BuffPart> parts) =>
            On(new BuffAfterGiveDamageTrigger(), [WithNormalAttack, Chance(chance), .. parts]);
    }

    /// <summary>Items that heroes pick up on the battlefield, and the shock wave around a revived hero.</summary>
    private void WritePickups()
    {
        var bomb = AddBullet(BuffIds.Bomb, Strike.Blast("fire", 8).Hurts(5000));
        rules[BuffIds.Bomb] = _ => [On(new BuffCreateTrigger(), Send(bomb))];
        rules[BuffIds.HealingHeart] = _ => [On(new BuffCreateTrigger(), Show("fx/revive"), Play("snd/heal"))];
        var ring = AddBullet(BuffIds.ReviveRing, Strike.Ring("wind", 5).Hurts(500).Pushes(3));
        rules[BuffIds.ReviveRing] = _ => [On(new BuffCreateTrigger(), Send(ring))];

        // Flames circle around the hero until the buff ends, and flare up with every further flask.
        var flames = AddBullet(BuffIds.FlaskOfFury, Strike.Satellite("fire", yaw: 0).Hurts(500).Lasts(60).Sounds("fire"));
        rules[BuffIds.FlaskOfFury] = _ =>
        [
            On(new BuffCreateTrigger(), Send(flames)),
            On(new BuffLayerChangeTrigger(), Show("fx/cast/fire")),
            On(new BuffDestroyTrigger(), new RemoveBulletActionParams { BulletIdent = flames }),
        ];
    }

    private void WriteCards()
    {
        // Fire.
        rules[CardIds.Sparks] = chance => [On(new BuffAfterGiveDamageTrigger(), WithNormalAttack, Chance(chance), Give(BuffIds.Burning, EBuffOwnerType.GIVE))];
        var explosion = AddBullet(CardIds.PowderKeg, Strike.Blast("fire", 2.5f));
        rules[CardIds.PowderKeg] = chance =>
            [
                On(
                    new BuffKillerTrigger(), Suffers(EBuffOwnerType.KILLER, EBuffEffectType.Burn), Chance(chance),
                    Send(explosion, EBuffOwnerType.KILLER)),
            ];
        rules[CardIds.FallingEmber] = share =>
        [
            On(
                new BuffTimerTrigger { Interval = 6000, Loops = -1 },
                Send(AddBullet(CardIds.FallingEmber, Strike.Hail("fire", maxDelay: 0.1f).Leaves(Strike.Blast("fire", 2.5f).Hurts(10 * share))))),
        ];

        // Ice.
        rules[CardIds.Brittle] = rules[CardIds.ColdBones] = _ =>
            [On(new BuffAfterGiveDamageTrigger(), WithNormalAttack, Chance(6), Give(BuffIds.Frozen, EBuffOwnerType.GIVE))];
        rules[CardIds.ColdShoulder] = chance => [On(new BuffAfterTakeDamageTrigger(), Chance(chance), Give(BuffIds.Frozen, EBuffOwnerType.ATTACKER))];
        var frost = AddBullet(CardIds.FrozenSteps, Strike.Ring("ice", 3).Hurts(1500).Gives(BuffIds.Slow));
        rules[CardIds.FrozenSteps] = chance => [On(new BuffSprintTrigger(), Chance(chance), Send(frost))];
        rules[CardIds.CoatOfIce] = _ =>
            [On(new BuffChangeLevelTrigger(), Give(BuffIds.ThinShield)), On(new BuffAddShieldTrigger(), RaiseEvent(HeroActions.ShieldEvent))];

        // Lightning.
        rules[CardIds.SkyCall] = chance => [On(new BuffAfterGiveDamageCriticalTrigger(), Chance(chance), Give(BuffIds.Lightning))];
        var spark = AddBullet(CardIds.SteadyCurrent, Strike.Orb("lightning").Hurts(800).Sounds("lightning"));
        rules[CardIds.SteadyCurrent] = hits =>
        [
            On(new BuffBeforeGiveDamageTrigger(), Every(hits), Send(spark)),
            On(new BuffAfterGiveDamageTrigger(), WithBullet(spark), Play("snd/lightning-hit")),
        ];
        rules[CardIds.FreshBattery] = _ => [On(new BuffUseSkillTrigger(), Give(BuffIds.SwitchSooner), Give(BuffIds.DashSooner), Play("snd/lightning-cast"))];

        // Poison.
        const float reach = 4;
        var marker = AddBullet(CardIds.StickyFingers, Strike.RangeMarker("poison", reach));
        rules[CardIds.StickyFingers] = chance => [On(new BuffPickupTrigger(), Chance(chance), GiveFoesAround(BuffIds.Poisoned, reach), Send(marker))];
        rules[CardIds.BitterTaste] = chance =>
        [
            On(new BuffAfterTakeDamageTrigger(), Chance(chance), Give(BuffIds.Poisoned, EBuffOwnerType.TAKE)),
            On(new BuffAfterTakeDamageCriticalTrigger(), Give(BuffIds.HitBack, EBuffOwnerType.TAKE)),
        ];
        var lastBreath = AddBullet(CardIds.LastLaugh, Strike.Blast("poison", 4).Hurts(3000).Gives(BuffIds.Poisoned));
        var burst = AddBullet(CardIds.LastLaugh, Strike.Blast("poison", 2).Hurts(500));
        rules[CardIds.LastLaugh] = _ =>
        [
            On(new BuffKillerTrigger(), Suffers(EBuffOwnerType.KILLER, EBuffEffectType.Poison), Send(burst, EBuffOwnerType.KILLER)),
            On(new BuffDeadTrigger(), Send(lastBreath)),
            On(new BuffReviveTrigger(), Give(BuffIds.Strong)),
        ];

        // Wind.
        rules[CardIds.LightFeet] = _ => [On(new BuffDodgeTrigger(), Give(BuffIds.Swift))];
        rules[CardIds.NeverStill] = _ => [On(new BuffChangeActionStateTrigger(), IsMoving, Remove(BuffIds.Slow), Remove(BuffIds.Blizzard))];
        rules[CardIds.SmallFriend] = _ =>
        [
            On(new BuffCreateTrigger(), Summon(UnitIds.Wick, max: 1)),
            On(new BuffTimerTrigger { Interval = 10_000, Loops = -1 }, Summon(UnitIds.Wick, max: 1)),
            // The wick has died together with the hero.
            On(new BuffReviveTrigger(), Summon(UnitIds.Wick, max: 1)),
        ];
        rules[CardIds.SecondWind] = share =>
        [
            On(new BuffTriggerTrigger(), HealthBelow(share), Give(BuffIds.Healing)),
            On(new BuffBeforeTakeDamageTrigger(), Has(BuffIds.Healing), Chance(5), Give(BuffIds.ElementShield)),
        ];

        // Passive cards.
        rules[CardIds.CardChests] = _ => [On(new BuffChangeLevelTrigger(), Every(5), Give(BuffIds.CardChest))];
        rules[CardIds.FinishingBlows] = chance =>
            [On(new BuffAfterGiveDamageTrigger(), Chance(chance), Give(BuffIds.FinishingBlow, EBuffOwnerType.GIVE))];
    }

    private int AddBullet(int buff, Strike strike) => book.Add(strike, firstId: FirstBulletId + buff * 100, Traits);

    private static LogicGroup On(BuffTrigger trigger, params ReadOnlySpan<BuffPart> parts)
    {
        var group = new LogicGroup { Triggers = [trigger] };
        foreach (var part in parts)
        {
            if (part.Condition is { } condition) group.Conditions.Add(condition);
            if (part.Action is { } action) group.Actions.Add(action);
        }
        return group;
    }
}
