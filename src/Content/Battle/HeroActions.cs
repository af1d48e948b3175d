using Data;
using static Content.BulletPart;
using static Content.Moment;

namespace Content;

/// <summary>Writes the attacks of heroes: six ways of fighting, and the main skills.</summary>
internal sealed class HeroActions(BattleBook book)
{
    /// <summary>Id of the event for the bullets that circle around a hero, raised when he gets a shield.</summary>
    public const int ShieldCall = 1;

    /// <summary>Name of the event that a guardian's totem sends to the behaviour trees of its victims. Bosses then attack at once.</summary>
    private const string Provocation = "totem";

    /// <summary>Seconds by which main skills delay their push. Until the skill ends everybody else is in slow motion, and would hardly move.</summary>
    private const float UntilSkillEnds = 0.4f;

    public void Add()
    {
        // Heroes without a model are left out here, and reported by the checks.
        var heroes = Heroes.All.Where(hero => Roster.Has(book.UnitOf(hero).ModelAsset)).ToArray();

        // The first group of actions is for fights against monsters, the second for fights against heroes.
        for (var group = 1; group <= Heroes.TeamGroup; group++) Array.ForEach(heroes, AddHero);

        book.Add(Strike.EffectOnly("fx/level-up", "snd/upgrade"), BulletIds.LevelUp - 1, new BulletDefaults(EAttackType.NONE, 0));
        book.Add(Strike.EffectOnly("fx/revive", "snd/revive"), BulletIds.Revive - 1, new BulletDefaults(EAttackType.NONE, 0));
    }

    /// <summary>Adds the attacks of a hero, which depend on his way of fighting.</summary>
    private void AddHero(int id)
    {
        var hero = new ActionSetBuilder(book, id)
        {
            AttacksOnTheRun = Heroes.StyleOf(id) is FightingStyle.Gunner or FightingStyle.Caster || id == HeroIds.Floe,
            AttacksWithElement = Heroes.StyleOf(id) is FightingStyle.Caster or FightingStyle.Thrower or FightingStyle.Artillery,
        };
        Action<ActionSetBuilder> learn = Heroes.StyleOf(id) switch
        {
            FightingStyle.Gunner => Gunner,
            FightingStyle.Thrower => Thrower,
            FightingStyle.Fighter => Fighter,
            FightingStyle.Artillery => Artillery,
            FightingStyle.Guardian => Guardian,
            _ => Caster,
        };
        learn(hero);
    }

    /// <summary>The main skill of gunners, casters and the artillery. Heroes without one of their own hit everybody around them and push them back.</summary>
    private static IEnumerable<Moment> MainSkill(ActionSetBuilder hero) => hero.Id switch
    {
        HeroIds.Frost => [Strike.Row(hero.Look, 2, 6).Hurts(3000).Gives(BuffIds.Frozen, 500)],
        HeroIds.Volt => Burst(Strike.Curve(hero.Look).Hurts(1500), 6, 0.6f, 0.03f),
        HeroIds.Blaze => Burst(
            Flying(hero).When(new BulletInitEvent(), new BulletRelativePositionParams(), new BulletRandomRotationParams())
                .With(bullet => bullet.Offsets = [new BulletOffset { Position = new(0, 0.7f, 0) }]),
            14, 0.4f, 0.02f),
        HeroIds.Coil => Burst(Falling(hero, 3, 3000), 3, 0.6f, 0.1f),
        HeroIds.Gale => Burst(Flying(hero).When(new BulletInitEvent(), new BulletFaceRandomTargetParams { Range = 10 }), 7, 0.4f, 0.04f),
        HeroIds.Boreal => [Falling(hero, 4.5f, 4000)],
        _ => Ring(hero),
    };

    /// <summary>Shoots while walking. Sometimes a second shot follows, and the third attack bounces off walls and enemies.</summary>
    private void Gunner(ActionSetBuilder hero)
    {
        // Ember and Volt throw crescents off their blades, Gale arrows.
        var (sound, body) = hero.Id switch { HeroIds.Ember or HeroIds.Volt => ("slash", "crescent"), HeroIds.Gale => ("arrow", "shot"), _ => ("orb", "shot") };
        var shot = Afflicting(hero, Skinned(hero.Id, Strike.Shot(hero.Look, body: body)), 100);

        // Coins fly off a thief that is hit.
        shot.When(new BulletHitEvent(), IsUnit(UnitIds.GoldThief), Show("fx/chest/3", ELogicEffectBindMode.TARGET));
        var second = Strike.Shot(hero.Look, body: body).Needs(new RefineCondition { ItemIdent = hero.Id, MinRefine = 1 }, Sometimes(300));
        var third = Strike.Shot(hero.Look, body: body).Needs(new TriggerBuffCondition { BuffIdent = BuffIds.Strong, Level = 1 });
        var ricochet = Strike.Shot(hero.Look, seconds: 1.5f, body: body).Hurts(2500)
            .With(bullet => (bullet.BounceCount, bullet.ReboundCount) = (3, 2));
        var swing = body == "crescent" ? Effect($"fx/slash/{hero.Look}") : Effect($"fx/muzzle/{hero.Look}", EEffectBindMode.FIRE);
        Moment[] looks = [swing, Sound($"snd/{sound}")];
        hero.Attack([shot, new Moment(second, null, Turn: 12), .. looks])
            .Attack([shot, new Moment(third, null, Turn: -12), .. looks])
            .Attack([ricochet, .. looks])
            .Skill(MainSkill(hero));
    }

    /// <summary>Attacks while walking, with orbs that home in on enemies and may leave them burning, frozen and so on.</summary>
    private static void Caster(ActionSetBuilder hero)
    {
        Moment[] looks = [Effect($"fx/muzzle/{hero.Look}", EEffectBindMode.FIRE), Sound("snd/orb")];
        hero.Attack([Afflicting(hero, Skinned(hero.Id, Strike.Orb(hero.Look)), 250), .. looks])
            .Attack([Afflicting(hero, Strike.Wisp(hero.Look).Hurts(600), 250), .. looks])
            .Attack([Afflicting(hero, Strike.Spark(hero.Look).Hurts(600), 250), .. looks])
            .Skill(MainSkill(hero));
    }

    /// <summary>Stands still and throws flasks that burst among the enemies.</summary>
    private static void Thrower(ActionSetBuilder hero)
    {
        // Floe throws without stopping to walk, so each flask does less damage.
        var (sound, share) = hero.Id == HeroIds.Floe ? ("hit-heavy", 600) : ("arrow", 900);
        var flask = Strike.Flask(hero.Look).Leaves(Afflicting(hero, Strike.Blast(hero.Look, 2).Hurts(share), 100));
        var large = Strike.Flask(hero.Look).Leaves(Strike.Blast(hero.Look, 3).Hurts(share).ThrowsUp());
        // Heroes fight in small numbers, so that all drops may fall onto the same one.
        var drop = Strike.Hail(hero.Look, within: 0.8f)
            .Leaves(Afflicting(hero, Strike.Blast(hero.Look, 1.5f).Hurts(hero.IsAmongHeroes ? 500 : 900), 250));
        hero.Attack(flask, Sound($"snd/{sound}")).Attack(flask, Sound($"snd/{sound}")).Attack(large, Sound($"snd/{sound}"))
            .Skill(Burst(drop, 12, 0.6f, 0));
    }

    /// <summary>Leaps at nearby enemies and cuts them.</summary>
    private static void Fighter(ActionSetBuilder hero)
    {
        var slash = Strike.Slash(hero.Look).Leaps(2).Hurts(950);
        hero.Attack(slash, Sound("snd/slash"))
            .Attack(slash, Sound("snd/slash"))
            .Attack(Strike.Sweep(hero.Look, 3.5f, 100, "slash").Leaps(1).Hurts(1300), Sound("snd/slash"))
            .Skill(Spread(Strike.Boomerang(hero.Look).Hurts(1200), 3, 25));
    }

    /// <summary>Stands still and fires beams that go through everybody in the way.</summary>
    private static void Artillery(ActionSetBuilder hero)
    {
        var sound = hero.Id == HeroIds.Boreal ? "mortar" : "beam";
        var beam = Afflicting(hero, Skinned(hero.Id, Strike.Beam(hero.Look).Hurts(450)), 60);
        for (var i = 0; i < 3; i++) hero.Attack(beam, Sound($"snd/{sound}"));
        hero.Skill(MainSkill(hero));
    }

    /// <summary>Strikes hard at close range. The main skill shields all friends nearby.</summary>
    private static void Guardian(ActionSetBuilder hero)
    {
        Func<string, float, Strike> satellite = hero.Id == HeroIds.Bolt ? Strike.Swarm : Strike.Satellite;
        var third = hero.Id switch
        {
            HeroIds.Bolt => Strike.Hound(hero.Look).Hurts(600),
            HeroIds.Morel => Strike.Spirit(hero.Look).Hurts(600),
            _ => Provoke(hero),
        };

        // While the hero cannot be pushed back, his cuts can make their victims dizzy.
        var slash = Strike.Slash(hero.Look).Leaps(2).Hurts(1000)
            .When(new BulletHitEvent(), CasterIs(EBuffEffectType.IgnoreKnockBack), Chance(300), Give(BuffIds.Dizzy));
        var blessing = Strike.Ring(hero.Look, 5).Harmless().For(ERace.FRIEND)
            .When(new BulletHitEvent(), CasterLacks(BuffIds.Poisoned), Give(BuffIds.Healing));
        hero.Attack(slash, Sound("snd/slash")).Attack(slash, Sound("snd/slash")).Attack(third, Sound("snd/hit-heavy"))
            .Skill(
            [
                .. new[] { 0, 120, 240 }.Select(yaw =>
                    (Moment)satellite(hero.Look, yaw).Hurts(700).TurnsInto(Strike.Swarm(hero.Look, yaw).Hurts(900), ShieldCall)),
                // Heroes do not heal each other when they fight heroes: they have ten times the health there, and would regain more than the attacks take.
                .. hero.IsAmongHeroes ? Array.Empty<Moment>() : [blessing],
                BuffFriends(BuffIds.Shield, 5), Moment.Buff(BuffIds.Steady), Sound("snd/shield"),
                Forbid(EStatusName.CanHurt).At(0.2f), Permit(EStatusName.CanHurt).At(0.5f),
            ]);
    }

    /// <summary>
    /// Hits everybody around and pushes them back. At the highest level of the skill it also leaves a pool of the hero's element on the ground.
    /// </summary>
    private static IEnumerable<Moment> Ring(ActionSetBuilder hero) =>
    [
        Afflicting(hero, Strike.Ring(hero.Look), 500).Hurts(2500)
            .Sends(new BulletCreateEvent(), Strike.Pool(hero.Look, 2.5f, 3).Hurts(300), HasLearnt(hero.Id, Skills.MainOf(hero.Id), 3)),
        Strike.Shove().Pushes(2.5f).Waits(UntilSkillEnds),
    ];

    /// <summary>A shot of a main skill that goes through everybody.</summary>
    private static Strike Flying(ActionSetBuilder hero) => Strike.Shot(hero.Look).With(bullet => bullet.HitCount = -1).Hurts(1200).Sounds(hero.Look);

    /// <summary>An explosion that a main skill calls down onto the target.</summary>
    private static Strike Falling(ActionSetBuilder hero, float radius, int share) =>
        Strike.Lob(hero.Look, 0.6f).Leaves(Afflicting(hero, Strike.Blast(hero.Look, radius), 500).Hurts(share));

    /// <summary>A totem that stands for five seconds, hurts enemies around it, provokes bosses to attack at once, and summons a wick.</summary>
    private static Strike Provoke(ActionSetBuilder hero) => Strike.Pool(hero.Look, 3, 5).Hurts(300).Leaps(0.5f, 0.1f)
        .When(new BulletHitEvent(), new BulletSendEventParams { EventName = Provocation })
        .When(new BulletCreateEvent(), new BulletSummonEntityParams { UnitIdent = UnitIds.Wick, MaxCount = 2 })
        .Sends(new BulletTimerEvent { Interval = 1000, Loops = 4 }, Strike.Ring(hero.Look, 3).Hurts(500));

    /// <summary>Makes a strike give its victims the states of the hero's element, with this chance per mille.</summary>
    private static Strike Afflicting(ActionSetBuilder hero, Strike strike, int chance) => hero.Element switch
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
