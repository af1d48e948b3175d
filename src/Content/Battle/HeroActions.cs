using Data;
using static Content.BulletPart;
using static Content.Moment;

namespace Content;

/// <summary>Writes the attacks of heroes: six ways of fighting, and the main skills.</summary>
internal sealed class HeroActions(BattleBook book)
{
    /// <summary>Id of the event for the bullets that circle around a hero. Heroes with the card Coat of Ice raise it when they get a shield.</summary>
    public const int ShieldEvent = 1;

    /// <summary>Name of the event that a guardian's totem sends to the behaviour trees of its victims. Bosses then attack at once.</summary>
    private const string Provocation = "totem";

    /// <summary>Seconds by which main skills delay their push. Until the skill ends, all other units are in slow motion and would hardly move.</summary>
    private const float PushDelay = 0.4f;

    public void Add()
    {
        // Heroes without a model are left out here, and reported by the checks.
        var heroes = Heroes.All.Where(hero => Roster.Has(book.UnitOf(hero).ModelAsset)).ToArray();

        // Each hero gets two groups of actions: first the one against monsters, then the one against other heroes, see Heroes.TeamGroup.
        Array.ForEach(heroes, AddNextGroup);
        Array.ForEach(heroes, AddNextGroup);

        var effectOnly = new AttackTraits(EAttackType.NONE, BreakLevels.None);
        book.Add(Strike.EffectOnly("fx/level-up", "snd/upgrade"), BulletIds.LevelUp, effectOnly);
        book.Add(Strike.EffectOnly("fx/revive", "snd/revive"), BulletIds.Revive, effectOnly);
    }

    /// <summary>Adds the next group of a hero's actions. His attacks depend on his way of fighting.</summary>
    private void AddNextGroup(int id)
    {
        var actions = new ActionSetBuilder(book, id)
        {
            AttacksWhileMoving = Heroes.StyleOf(id) is FightingStyle.Gunner or FightingStyle.Caster || id == HeroIds.Floe,
            AttacksWithElement = Heroes.StyleOf(id) is FightingStyle.Caster or FightingStyle.Thrower or FightingStyle.Artillery,
        };
        Action<ActionSetBuilder> addAttacks = Heroes.StyleOf(id) switch
        {
            FightingStyle.Gunner => Gunner,
            FightingStyle.Thrower => Thrower,
            FightingStyle.Fighter => Fighter,
            FightingStyle.Artillery => Artillery,
            FightingStyle.Guardian => Guardian,
            _ => Caster,
        };
        addAttacks(actions);
    }

    /// <summary>The main skill of gunners, casters and the artillery. Heroes without a special one hit everybody around them and push them back.</summary>
    private static IEnumerable<Moment> MainSkill(ActionSetBuilder actions) => actions.Id switch
    {
        HeroIds.Frost => [Strike.Row(actions.Look, width: 2, length: 6).Hurts(3000).Gives(BuffIds.Frozen, 500)],
        HeroIds.Volt => Burst(Strike.Curve(actions.Look).Hurts(1500), 6, from: 0.6f, step: 0.03f),
        // The first shot flies at the target, so that they cannot all miss it.
        HeroIds.Blaze =>
        [
            new Moment(FromMiddle(actions), Event: null, Time: 0.4f),
            .. Burst(FromMiddle(actions).When(new BulletInitEvent(), new BulletRandomRotationParams()), 13, from: 0.42f, step: 0.02f),
        ],
        HeroIds.Coil => Burst(Falling(actions, radius: 3, share: 3000), 3, from: 0.6f, step: 0.1f),
        HeroIds.Gale => Burst(Flying(actions).When(new BulletInitEvent(), new BulletFaceRandomTargetParams { Range = 10 }), 7, from: 0.4f, step: 0.04f),
        HeroIds.Boreal => [Falling(actions, radius: 4.5f, share: 4000)],
        _ => Ring(actions),
    };

    /// <summary>A gunner shoots while he walks. Sometimes a second shot follows, and the third attack bounces off walls and enemies.</summary>
    private static void Gunner(ActionSetBuilder actions)
    {
        // Ember and Volt throw crescents off their blades, Gale arrows.
        var (sound, body) = actions.Id switch
        {
            HeroIds.Ember or HeroIds.Volt => ("slash", "crescent"),
            HeroIds.Gale => ("arrow", "shot"),
            _ => ("orb", "shot"),
        };
        var shot = Afflicting(actions, Skinned(actions.Id, Strike.Shot(actions.Look, body: body)), 100);

        // Coins fly off a thief that is hit.
        shot.When(new BulletHitEvent(), IsUnit(UnitIds.GoldThief), Show("fx/chest/3", ELogicEffectBindMode.TARGET));

        // The second shot needs a hero with at least one star.
        var second = Strike.Shot(actions.Look, body: body).Needs(new RefineCondition { ItemIdent = actions.Id, MinRefine = 1 }, Sometimes(300));

        // The second attack has this further shot only while the hero has the buff Strong.
        var third = Strike.Shot(actions.Look, body: body).Needs(new TriggerBuffCondition { BuffIdent = BuffIds.Strong, Level = 1 });
        var ricochet = Strike.Shot(actions.Look, seconds: 1.5f, body: body).Hurts(2500)
            .With(bullet => (bullet.BounceCount, bullet.ReboundCount) = (3, 2));
        var swing = body == "crescent" ? Effect($"fx/slash/{actions.Look}") : Effect($"fx/muzzle/{actions.Look}", EEffectBindMode.FIRE);
        Moment[] effects = [swing, Sound($"snd/{sound}")];
        actions.Attack([shot, new Moment(second, Event: null, Yaw: 12), .. effects])
            .Attack([shot, new Moment(third, Event: null, Yaw: -12), .. effects])
            .Attack([ricochet, .. effects])
            .Skill(MainSkill(actions));
    }

    /// <summary>
    /// A caster attacks while he walks, by turns with an orb that homes in on an enemy, one that flies in a wavy line, and one that bounces off the edges of
    /// the screen. All of them may leave their victims burning, frozen and so on.
    /// </summary>
    private static void Caster(ActionSetBuilder actions)
    {
        Moment[] effects = [Effect($"fx/muzzle/{actions.Look}", EEffectBindMode.FIRE), Sound("snd/orb")];
        actions.Attack([Afflicting(actions, Skinned(actions.Id, Strike.Orb(actions.Look)), 250), .. effects])
            .Attack([Afflicting(actions, Strike.Wisp(actions.Look).Hurts(600), 250), .. effects])
            .Attack([Afflicting(actions, Strike.Spark(actions.Look).Hurts(600), 250), .. effects])
            .Skill(MainSkill(actions));
    }

    /// <summary>A thrower stands still and throws flasks that burst among the enemies.</summary>
    private static void Thrower(ActionSetBuilder actions)
    {
        // Floe can also throw while walking, so each flask does less damage.
        var (sound, share) = actions.Id == HeroIds.Floe ? ("hit-heavy", 600) : ("arrow", 900);
        var flask = Strike.Flask(actions.Look).Leaves(Afflicting(actions, Strike.Blast(actions.Look, 2).Hurts(share), 100));
        var large = Strike.Flask(actions.Look).Leaves(Strike.Blast(actions.Look, 3).Hurts(share).ThrowsUp());
        // Heroes fight in small numbers, so that all drops may fall onto the same one.
        var drop = Strike.Hail(actions.Look, maxDelay: 0.8f)
            .Leaves(Afflicting(actions, Strike.Blast(actions.Look, 1.5f).Hurts(actions.IsAmongHeroes ? 500 : 900), 250));
        actions.Attack(flask, Sound($"snd/{sound}")).Attack(flask, Sound($"snd/{sound}")).Attack(large, Sound($"snd/{sound}"))
            .Skill(Burst(drop, 12, from: 0.6f, step: 0));
    }

    /// <summary>A fighter leaps at nearby enemies and cuts them.</summary>
    private static void Fighter(ActionSetBuilder actions)
    {
        var slash = Strike.Slash(actions.Look).MovesCaster(2).Hurts(950);
        actions.Attack(slash, Sound("snd/slash"))
            .Attack(slash, Sound("snd/slash"))
            .Attack(Strike.Sweep(actions.Look, radius: 3.5f, angle: 100, "slash").MovesCaster(1).Hurts(1300), Sound("snd/slash"))
            .Skill(Spread(Strike.Boomerang(actions.Look).Hurts(1200), 3, angle: 25));
    }

    /// <summary>The artillery stands still and fires beams that go through everybody in the way.</summary>
    private static void Artillery(ActionSetBuilder actions)
    {
        var sound = actions.Id == HeroIds.Boreal ? "mortar" : "beam";
        var beam = Afflicting(actions, Skinned(actions.Id, Strike.Beam(actions.Look).Hurts(450)), 60);
        for (var i = 0; i < 3; i++) actions.Attack(beam, Sound($"snd/{sound}"));
        actions.Skill(MainSkill(actions));
    }

    /// <summary>A guardian strikes hard at close range. His main skill shields all friends nearby.</summary>
    private static void Guardian(ActionSetBuilder actions)
    {
        Func<string, float, Strike> satellite = actions.Id == HeroIds.Bolt ? Strike.Swarm : Strike.Satellite;
        var third = actions.Id switch
        {
            HeroIds.Bolt => Strike.Hound(actions.Look).Hurts(600),
            HeroIds.Morel => Strike.Spirit(actions.Look).Hurts(600),
            _ => Provoke(actions),
        };

        // While the hero cannot be pushed back, his cuts can make their victims dizzy.
        var slash = Strike.Slash(actions.Look).MovesCaster(2).Hurts(1000)
            .When(new BulletHitEvent(), CasterIs(EBuffEffectType.IgnoreKnockBack), Chance(300), Give(BuffIds.Dizzy));
        var blessing = Strike.Ring(actions.Look, 5).Harmless().For(ERace.FRIEND)
            .When(new BulletHitEvent(), CasterLacks(BuffIds.Poisoned), Give(BuffIds.Healing));
        actions.Attack(slash, Sound("snd/slash")).Attack(slash, Sound("snd/slash")).Attack(third, Sound("snd/hit-heavy"))
            .Skill(
            [
                .. new[] { 0, 120, 240 }.Select(yaw =>
                    (Moment)satellite(actions.Look, yaw).Hurts(700).TurnsInto(Strike.Swarm(actions.Look, yaw).Hurts(900), ShieldEvent)),
                // Heroes do not heal each other when they fight heroes: they have ten times the health there, and would regain more than the attacks take.
                .. actions.IsAmongHeroes ? Array.Empty<Moment>() : [blessing],
                BuffFriends(BuffIds.Shield, radius: 5), Moment.Buff(BuffIds.Steady), Sound("snd/shield"),
                Forbid(EStatusName.CanHurt).At(0.2f), Permit(EStatusName.CanHurt).At(0.5f),
            ]);
    }

    /// <summary>
    /// A ring that hits everybody around and pushes them back. At the highest level of the skill it also leaves a pool of the hero's element on the ground.
    /// </summary>
    private static IEnumerable<Moment> Ring(ActionSetBuilder actions) =>
    [
        Afflicting(actions, Strike.Ring(actions.Look), 500).Hurts(2500)
            .Sends(
                new BulletCreateEvent(), Strike.Pool(actions.Look, radius: 2.5f, seconds: 3).Hurts(300),
                HasLearnt(actions.Id, Skills.MainOf(actions.Id), level: 3)),
        Strike.Shove().Pushes(2.5f).Waits(PushDelay),
    ];

    /// <summary>A shot of a main skill that goes through everybody.</summary>
    private static Strike Flying(ActionSetBuilder actions) => Strike.Shot(actions.Look).With(bullet => bullet.HitCount = -1).Hurts(1200).Sounds(actions.Look);

    /// <summary>The same from the middle of the hero instead of his weapon, for heroes who turn round while they shoot.</summary>
    private static Strike FromMiddle(ActionSetBuilder actions) => Flying(actions).When(new BulletInitEvent(), new BulletRelativePositionParams())
        .With(bullet => bullet.Offsets = [new BulletOffset { Position = new(0, 0.7f, 0) }]);

    /// <summary>An explosion that a main skill calls down onto the target.</summary>
    private static Strike Falling(ActionSetBuilder actions, float radius, int share) =>
        Strike.Lob(actions.Look, 0.6f).Leaves(Afflicting(actions, Strike.Blast(actions.Look, radius), 500).Hurts(share));

    /// <summary>A totem that stands for five seconds, hurts enemies around it, provokes bosses to attack at once, and summons a wick.</summary>
    private static Strike Provoke(ActionSetBuilder actions) => Strike.Pool(actions.Look, radius: 3, seconds: 5).Hurts(300).MovesCaster(0.5f, seconds: 0.1f)
        .When(new BulletHitEvent(), new BulletSendEventParams { EventName = Provocation })
        .When(new BulletCreateEvent(), new BulletSummonEntityParams { UnitIdent = UnitIds.Wick, MaxCount = 2 })
        .Sends(new BulletTimerEvent { Interval = 1000, Loops = 4 }, Strike.Ring(actions.Look, 3).Hurts(500));

    /// <summary>Makes a strike give its victims the states of the hero's element, with this chance per mille.</summary>
    private static Strike Afflicting(ActionSetBuilder actions, Strike strike, int chance) => actions.Element switch
    {
        EElementType.FIRE => strike.Gives(BuffIds.Burning, chance),
        EElementType.ICE => strike.Gives(BuffIds.Slow, chance).Gives(BuffIds.Frozen, chance / 2),
        EElementType.LIGHTNING => strike.Gives(BuffIds.Dizzy, chance).Gives(BuffIds.Blind, chance),
        EElementType.POISON => strike.Gives(BuffIds.Poisoned, chance),
        _ => strike.Pushes(1).Gives(BuffIds.Slow, chance),
    };

    /// <summary>Adds a trail to a hero's strike, which is seen when he wears his festive skin.</summary>
    private static Strike Skinned(int hero, Strike strike) => Heroes.Skins.Contains(HeroIds.SkinOf(hero))
        ? strike.When(new BulletCreateEvent(), WearsSkin(HeroIds.SkinOf(hero)), Carry($"fx/trail/{Heroes.ElementOf(hero).ToString().ToLowerInvariant()}"))
        : strike;

    private static TriggerProbabilityCondition Sometimes(int perMille) => new() { Value = perMille };
}
