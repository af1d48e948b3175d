using Data;
using static Content.Moment;
using static Data.UnitIds;

namespace Content;

/// <summary>
/// Writes the attacks of monsters and pets. Players can see every blow of a monster coming: it winds up, and large ones mark where they will hit.
/// </summary>
internal sealed class CreatureActions(BattleBook book)
{
    /// <summary>The effects of all monsters look alike.</summary>
    private const string Look = Strike.FoeLook;

    /// <summary>Seconds that giants wind up before a blow.</summary>
    private const float WindUpTime = 0.9f;

    public void Add()
    {
        AddFoes();
        AddGiants();
        foreach (var (pet, _) in Pets.All)
        {
            // The pet jumps at the enemy and strikes in a way of its own.
            var actions = new ActionSetBuilder(book, pet) { AttacksWithElement = true };
            actions.Attack([Jump(8), Sound("snd/pet"), .. StrikesOf(pet, actions.Look)]);
        }
    }

    private void AddFoes()
    {
        var bite = Strike.Slash(Look).MovesCaster(1);
        foreach (var biter in new[] { Sporeling, GoldThief, GemThief, UnitIds.Double }) new ActionSetBuilder(book, biter).Attack(bite, Sound("snd/snap"));
        new ActionSetBuilder(book, Flit).Attack(Strike.Slash(Look).MovesCaster(2.5f), Sound("snd/snap"));

        // Every fourth time on average, a homing missile follows the shot.
        new ActionSetBuilder(book, Twang)
            .Attack(
                Strike.Shot(Look, speed: 8, seconds: 1.6f), Strike.Missile(Look).Needs(new TriggerProbabilityCondition { Value = 250 }),
                Sound("snd/arrow"));

        // Huffle's breath slows the hero down, so that other monsters catch up with him.
        new ActionSetBuilder(book, Huffle).Attack(Strike.Shot(Look, speed: 9, seconds: 1.3f).Gives(BuffIds.Slow), Sound("snd/arrow"));

        // The imp's spit goes on burning on the ground.
        new ActionSetBuilder(book, Imp).Attack(Lob(radius: 1.5f, seconds: 1.1f, Strike.Pool(Look, radius: 1.5f, seconds: 4).Hurts(500)));

        // The tusker lowers its head and charges straight ahead. The hero has time to step aside.
        const float width = 1.4f;
        new ActionSetBuilder(book, Tusker)
            .Attack(ActionLevel(BreakLevels.Strong), WarnLine(distance: 6, width), Strike.Ram(Look, width, seconds: 0.35f).Pushes(1.5f).Sounds(Look))
            .Charging("curve/ram");

        // Waxwell summons wicks and makes them stronger. When he dies, a smaller monster appears in his place.
        new ActionSetBuilder(book, Waxwell)
            .Attack(
                Summon(Wick, max: 3), Strike.Ring("steel", 6, effectRadius: 2).Harmless().Gives(BuffIds.Strong).For(ERace.SUMMON),
                Lob(radius: 1.2f, seconds: 1))
            .Dying(Summon(UnitIds.Double, max: 0, free: true));

        // Tomtom's drums make all monsters in reach faster and stronger, and the ground bursts under the hero.
        const float drumRadius = 7;
        new ActionSetBuilder(book, Tomtom)
            .Attack(
                BuffFriends(BuffIds.Swift, drumRadius), BuffFriends(BuffIds.Strong, drumRadius), Strike.RangeMarker("steel", drumRadius),
                Lob(radius: 1.3f, seconds: 1));

        // Fizzle blows itself up, which hurts everybody, also other monsters.
        new ActionSetBuilder(book, Fizzle)
            .Attack(ActionLevel(BreakLevels.Strong), WarnDisc(2.5f), Strike.Blast(Look, 2.5f).For(ERace.BOTH), Die().At(0.65f));

        // Prickle blows itself up, and shoots spikes in all directions wherever it dies.
        new ActionSetBuilder(book, Prickle)
            .Attack(ActionLevel(BreakLevels.Strong), WarnDisc(2.5f), Strike.Blast(Look, 2.5f).Hurts(500), Die().At(0.65f))
            .Dying(Spread(Strike.Shot(Look, speed: 5, seconds: 0.6f).Hurts(250), 8, angle: 45).Select(spike => spike.At(0.1f)));

        new ActionSetBuilder(book, Wick).Attack(Strike.Slash("fire").MovesCaster(1.5f), Sound("snd/snap"), BuffParent(BuffIds.Strong));

        // The crystal does not attack. The builder alone adds its reactions to hits and its death.
        _ = new ActionSetBuilder(book, CrystalHeart);
    }

    private void AddGiants()
    {
        Giant(Brute, 2.5f);

        // The admiral is revived once, and then uses his second group of actions.
        Giant(Blubbard, 2.5f).KeepBody();
        Giant(Blubbard, 3);

        // In their second phase, these bosses jump at the hero, and every attack also sends out shots, missiles or the like.
        Giant(Drake, 3.5f);
        Giant(
            Drake, 3.5f, [.. Leap(10), .. Spread(Strike.Shot(Look, speed: 7, seconds: 2), 12, angle: 30)],
            Burst(Strike.Missile(Look), 3, from: 0.6f, step: 0.05f), [Lob(radius: 2, seconds: 0.9f)]);
        Giant(Geode, 3.5f);
        Giant(
            Geode, 3.5f, [.. Leap(6), Strike.Ring(Look, 3.5f).Hurts(700).WaitsAndWarns(4, WindUpTime)],
            Spread(Strike.Shot(Look, speed: 9, seconds: 1.5f), 5, angle: 20), [Strike.Missile(Look)]);

        AddQueen();
        AddStorm();

        // These units have only one attack.
        new ActionSetBuilder(book, Mirrored).Attack(Slam(2));

        // Weak hits do not interrupt this giant. Its first group of actions is for the map, the second for fights between heroes, who have far more health.
        foreach (var share in new[] { 600, 10_000 }) new ActionSetBuilder(book, FallenGiant, isGiant: true).Attack(Slam(2.5f, share));
    }

    /// <summary>Silka takes away more and more room: her webs slow down everybody who steps into them, and she jumps to where the hero stands.</summary>
    private void AddQueen()
    {
        const float legReach = 5;
        var web = Lob(radius: 1.8f, WindUpTime, Strike.Pool(Look, radius: 1.8f, seconds: 6).Hurts(150).Gives(BuffIds.Slow));
        Moment[] sweep = [WarnSweep(legReach, angle: 75), Strike.Sweep(Look, legReach, angle: 75, "sweep/wide").Hurts(1500).Pushes(2), Sound("snd/slash")];
        var leap = Leap(10);
        new ActionSetBuilder(book, Silka).Attack([.. Slam(2.5f), web]).Attack(sweep).Attack(leap);
        new ActionSetBuilder(book, Silka).Attack([.. Slam(2.5f), web]).Attack([.. sweep, web])
            .Attack([.. leap, .. Spread(Strike.Shot(Look, speed: 6, seconds: 1.5f), 8, angle: 45)]);
    }

    /// <summary>Tempest keeps the hero moving: lightning strikes where he stood a moment ago, and gusts throw him across the arena.</summary>
    private void AddStorm()
    {
        const float wingReach = 6;
        for (var phase = 1; phase <= 2; phase++)
        {
            new ActionSetBuilder(book, Tempest)
                .Attack([WarnDisc(2.5f), Strike.Blast(Look, 2.5f).Hurts(1500), .. Burst(Lob(radius: 1.4f, seconds: 0.9f), 3 + phase, from: 0.3f, step: 0.15f)])
                .Attack(
                    WarnSweep(wingReach, angle: 80), Strike.Sweep(Look, wingReach, angle: 80, "sweep/wide").Hurts(800).Pushes(5, seconds: 0.4f),
                    Sound("snd/slash"))
                .Attack([WarnLine(distance: 8, width: 2.5f), Strike.Ram(Look, width: 2.5f, seconds: 0.4f).Hurts(1500).Pushes(3), Sound("snd/roar"),
                    EndBullets().At(0.9f)])
                .Charging("curve/charge");
        }
    }

    /// <summary>
    /// Adds a giant with a slam, a sweep and a charge. The player can tell these attacks apart before the blow: the giant's body goes up, turns away or goes
    /// down. A second call for the same giant adds its next phase.
    /// </summary>
    /// <param name="id">Id of the unit.</param>
    /// <param name="size">Radius of the slam, in units.</param>
    /// <param name="slam">Replaces the usual slam.</param>
    /// <param name="sweep">Moments that are added to the sweep.</param>
    /// <param name="charge">Moments that are added to the end of the charge.</param>
    private ActionSetBuilder Giant(int id, float size, IEnumerable<Moment>? slam = null, IEnumerable<Moment>? sweep = null, IEnumerable<Moment>? charge = null)
    {
        var reach = size * 1.6f;
        var width = size * 0.8f;
        return new ActionSetBuilder(book, id)
            .Attack(slam ?? Slam(size))
            .Attack([WarnSweep(reach, angle: 60), Strike.Sweep(Look, reach, angle: 60, "sweep").Hurts(1500).Pushes(2), Sound("snd/slash"), .. sweep ?? []])
            .Attack(
            [
                WarnLine(distance: 8, width), Strike.Ram(Look, width, seconds: 0.4f).Hurts(1500).Pushes(3), Sound("snd/roar"),
                EndBullets().At(0.9f), .. (charge ?? []).Select(blow => blow.At(0.95f)),
            ])
            .Charging("curve/charge");
    }

    private static Moment[] Slam(float size, int share = 1500) =>
        [WarnDisc(size, size * 0.7f), Strike.Blast(Look, size, size * 0.7f).Hurts(share).ThrowsUp()];

    /// <summary>A jump to where the hero stands now. The place is marked from the moment of the jump.</summary>
    private static Moment[] Leap(float distance) =>
        [Jump(distance), new(Lob(radius: 2.5f, WindUpTime, Strike.Blast(Look, 2.5f).Hurts(1500).ThrowsUp()), Event: null, Time: 0), Sound("snd/roar")];

    /// <summary>A strike that is thrown to where the hero stands now, and marks the place. It leaves an explosion there, or another strike.</summary>
    private static Strike Lob(float radius, float seconds, Strike? leaves = null) =>
        Strike.Lob(Look, seconds).Warns(radius, seconds).Leaves(leaves ?? Strike.Blast(Look, radius));

    private static IEnumerable<Moment> StrikesOf(int pet, string look) => pet switch
    {
        PetIds.Kindle => Spread(Strike.Shot(look), 3, angle: 25), // burning streaks
        PetIds.Chick => [Strike.Row(look, width: 1.5f, length: 4)], // a slide of ice
        PetIds.Grumble => [Strike.Beam(look, length: 6).Hurts(400)], // a small bolt
        PetIds.Frog => [Strike.Pool(look, radius: 1.5f, seconds: 3).Hurts(400)], // a puddle
        PetIds.Hoo => [Strike.Sweep(look, radius: 4).Pushes(2)], // a gust
        PetIds.Magma => [Strike.Blast(look, 1.5f).Hurts(1500)], // a lump of lava
        PetIds.Sleet => [Strike.Blast(look, 1.5f).Gives(BuffIds.Frozen, 250)], // frost
        PetIds.Jolt => [Strike.Ring(look, 2.5f).Gives(BuffIds.Blind, 500)], // a crackle
        PetIds.Whiff => [Strike.Pool(look, radius: 2.5f, seconds: 2).Hurts(300).Gives(BuffIds.Weak, 250)], // a cloud
        PetIds.Swirl => [Strike.Slash(look, reach: 3).Hurts(1300)], // a lash of the tail
        PetIds.Flurry => [Strike.Ring(look, 3).Gives(BuffIds.Slow, 500)], // a ring of snow
        PetIds.Static => Spread(Strike.Shot(look, seconds: 0.4f), 8, angle: 45), // spines
        PetIds.Truffle => [Strike.Blast(look, 2).Hurts(700).Gives(BuffIds.Poisoned, 500)], // spores
        PetIds.Wisp => [Strike.Pool(look, radius: 1.5f, seconds: 2).Hurts(500).Pushes(0.5f)], // a whirl
        PetIds.Nari => [Strike.Blast(look, 2)], // a splash
        _ => [Strike.Orb(look).Hurts(1300)], // a spark that finds its way
    };
}
