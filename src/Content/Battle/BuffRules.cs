using Data;
using static Content.BuffPart;

namespace Content;

/// <summary>
/// What buffs do besides their numbers, which stand in the table of buffs. A card's buff has the card's id, and its rules use the same value
/// as its text.
/// </summary>
internal sealed class BuffRules(BattleBook book)
{
    private static readonly Nature Magic = new(EAttackType.NONE, 10);

    /// <summary>The rules of a buff, from the value of its card; those without a card get their level.</summary>
    private readonly Dictionary<int, Func<int, LogicGroup[]>> rules = [];

    public void Add()
    {
        WriteStates();
        WriteElements();
        WriteFinds();
        WriteCards();
        foreach (var row in book.Tables.Rows<BuffConfig>().Values)
        {
            var value = Cards.All.FirstOrDefault(card => card.Id == row.Id)?.Values[row.Level - 1] ?? row.Level;
            var groups = rules.GetValueOrDefault(row.Id)?.Invoke(value) ?? [];
            var logic = new LogicDefinition { BuffIdent = row.Id, Level = row.Level, Groups = [.. groups] };

            // Half of them keep their heads.
            if (row.Id == Buffs.Dizzy) logic.TriggerConditions.Add(new ProbabilityTriggerCondition { Value = 500 });
            book.Rules[(row.Id, row.Level)] = logic;
        }
    }

    /// <summary>States that one sees on the unit.</summary>
    private void WriteStates()
    {
        rules[Buffs.Burning] = _ => [On(new BuffCreateTrigger(), Wear("fx/burn"))];
        rules[Buffs.Poisoned] = _ => [On(new BuffCreateTrigger(), Wear("fx/poison"))];
        rules[Buffs.Frozen] = _ => [On(new BuffCreateTrigger(), Wear("fx/freeze"))];
        rules[Buffs.Shield] = rules[Buffs.ThinShield] = _ => [On(new BuffCreateTrigger(), Show("fx/cast/steel"), Play("snd/shield"))];
        rules[Buffs.Healing] = _ => [On(new BuffTriggerTrigger(), Show("fx/cast/wind"))];
    }

    /// <summary>What comes of normal attacks, the likelier the more cards of an element the hero has.</summary>
    private void WriteElements()
    {
        rules[(int)EElementType.FIRE] = cards => [Sometimes(7 + 2 * cards, Give(Buffs.Burning, EBuffOwnerType.GIVE))];
        var ice = Number((int)EElementType.ICE, Strike.Pool("ice", 2, 1).Harmless().Gives(Buffs.Slow).Gives(Buffs.Frozen, 100));
        rules[(int)EElementType.ICE] = cards => [Sometimes(6 + cards, Send(ice, EBuffOwnerType.GIVE))];
        rules[(int)EElementType.LIGHTNING] = cards =>
            [Sometimes(4 + 2 * cards, Give(Buffs.Lightning)), Sometimes(2 + cards, Give(Buffs.Dizzy, EBuffOwnerType.GIVE))];
        rules[(int)EElementType.POISON] = cards => [Sometimes(12 + 2 * cards, Give(Buffs.Poisoned, EBuffOwnerType.GIVE))];
        var gust = Number((int)EElementType.WIND, Strike.Sweep("wind", 2.5f, 180).Harmless().Pushes(1.5f).Gives(Buffs.Slow));
        rules[(int)EElementType.WIND] = cards => [Sometimes(1 + 3 * cards, Send(gust, EBuffOwnerType.GIVE))];

        static LogicGroup Sometimes(int chance, params ReadOnlySpan<BuffPart> parts) =>
            On(new BuffAfterGiveDamageTrigger(), [WithNormalAttack, Chance(chance), .. parts]);
    }

    /// <summary>What lies on the battlefield, and what happens round a hero who rises again.</summary>
    private void WriteFinds()
    {
        var bomb = Number(Buffs.Bomb, Strike.Blast("fire", 8).Hurts(5000));
        rules[Buffs.Bomb] = _ => [On(new BuffCreateTrigger(), Send(bomb))];
        rules[Buffs.HealingHeart] = _ => [On(new BuffCreateTrigger(), Show("fx/revive"), Play("snd/heal"))];
        var ring = Number(Buffs.ReviveRing, Strike.Ring("wind", 5).Hurts(500).Pushes(3));
        rules[Buffs.ReviveRing] = _ => [On(new BuffCreateTrigger(), Send(ring))];

        // Fury burns round the hero, and flares up with every further flask.
        var flames = Number(Buffs.FlaskOfFury, Strike.Satellite("fire", 0).Hurts(500).Lasts(60));
        rules[Buffs.FlaskOfFury] = _ =>
        [
            On(new BuffCreateTrigger(), Send(flames)),
            On(new BuffLayerChangeTrigger(), Show("fx/cast/fire")),
            On(new BuffDestroyTrigger(), new RemoveBulletActionParams { BulletIdent = flames }),
        ];
    }

    private void WriteCards()
    {
        // Fire.
        rules[6100] = chance => [On(new BuffAfterGiveDamageTrigger(), WithNormalAttack, Chance(chance), Give(Buffs.Burning, EBuffOwnerType.GIVE))];
        var explosion = Number(6110, Strike.Blast("fire", 2.5f));
        rules[6110] = chance =>
            [
                On(
                    new BuffKillerTrigger(), Suffers(EBuffOwnerType.KILLER, EBuffEffectType.Burn), Chance(chance),
                    Send(explosion, EBuffOwnerType.KILLER)),
            ];
        rules[6120] = share =>
        [
            On(
                new BuffTimerTrigger { Interval = 6000, Loops = -1 },
                Send(Number(6120, Strike.Hail("fire", 10, 0.1f).Leaves(Strike.Blast("fire", 2.5f).Hurts(10 * share))))),
        ];

        // Ice.
        rules[4001] = rules[4014] = _ => [On(new BuffAfterGiveDamageTrigger(), WithNormalAttack, Chance(6), Give(Buffs.Frozen, EBuffOwnerType.GIVE))];
        rules[6200] = chance => [On(new BuffAfterTakeDamageTrigger(), Chance(chance), Give(Buffs.Frozen, EBuffOwnerType.ATTACKER))];
        var frost = Number(6210, Strike.Ring("ice", 3).Hurts(1500).Gives(Buffs.Slow));
        rules[6210] = chance => [On(new BuffSprintTrigger(), Chance(chance), Send(frost))];
        rules[6220] = _ => [On(new BuffChangeLevelTrigger(), Give(Buffs.ThinShield)), On(new BuffAddShieldTrigger(), Shout(HeroActions.ShieldCall))];

        // Lightning.
        rules[6300] = chance => [On(new BuffAfterGiveDamageCriticalTrigger(), Chance(chance), Give(Buffs.Lightning))];
        var spark = Number(6310, Strike.Orb("lightning").Hurts(800));
        rules[6310] = times =>
        [
            On(new BuffBeforeGiveDamageTrigger(), Every(times), Send(spark)),
            On(new BuffAfterGiveDamageTrigger(), WithBullet(spark), Play("snd/lightning-hit")),
        ];
        rules[6320] = _ => [On(new BuffUseSkillTrigger(), Give(Buffs.SwitchSooner), Give(Buffs.DashSooner), Play("snd/lightning-cast"))];

        // Poison.
        rules[6400] = chance => [On(new BuffPickupTrigger(), Chance(chance), GiveFoesAround(Buffs.Poisoned, 4))];
        rules[6410] = chance =>
        [
            On(new BuffAfterTakeDamageTrigger(), Chance(chance), Give(Buffs.Poisoned, EBuffOwnerType.TAKE)),
            On(new BuffAfterTakeDamageCriticalTrigger(), Give(Buffs.HitBack, EBuffOwnerType.TAKE)),
        ];
        var lastBreath = Number(6420, Strike.Blast("poison", 4).Hurts(3000).Gives(Buffs.Poisoned));
        var burst = Number(6420, Strike.Blast("poison", 2).Hurts(500));
        rules[6420] = _ =>
        [
            On(new BuffKillerTrigger(), Suffers(EBuffOwnerType.KILLER, EBuffEffectType.Poison), Send(burst, EBuffOwnerType.KILLER)),
            On(new BuffDeadTrigger(), Send(lastBreath)),
            On(new BuffReviveTrigger(), Give(Buffs.Strong)),
        ];

        // Wind.
        rules[Cards.LightFeet] = _ => [On(new BuffDodgeTrigger(), Give(Buffs.Swift))];
        rules[Cards.NeverStill] = _ => [On(new BuffChangeActionStateTrigger(), IsMoving, Take(Buffs.Slow), Take(Buffs.Blizzard))];
        rules[6520] = _ =>
        [
            On(new BuffCreateTrigger(), Call(Monsters.Wick, most: 1)),
            On(new BuffTimerTrigger { Interval = 10_000, Loops = -1 }, Call(Monsters.Wick, most: 1)),
        ];
        rules[Cards.SecondWind] = share =>
        [
            On(new BuffTriggerTrigger(), HealthBelow(share), Give(Buffs.Healing)),
            On(new BuffBeforeTakeDamageTrigger(), Has(Buffs.Healing), Chance(5), Give(Buffs.ElementShield)),
        ];

        // Passive ones.
        rules[Cards.CardChests] = _ => [On(new BuffChangeLevelTrigger(), Every(5), Give(Buffs.CardChest))];
        rules[Cards.FinishingBlows] = chance =>
            [On(new BuffAfterGiveDamageTrigger(), Chance(chance), Give(Buffs.FinishingBlow, EBuffOwnerType.GIVE))];
    }

    private int Number(int buff, Strike strike) => book.Add(strike, 2_000_000 + buff * 100, Magic);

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
