/*
 * Builds one table of named movements for each kind of figure, when the class is initialized.
 * Monster and Pet start from Creature and add attacks to what it returns, while things fill their
 * sets directly. A name that a set lacks gives its "Idle", so each set needs that entry, or the
 * lookup throws. Creature's Hurt, Dizzy and Death first pose the figure with its own idle movement
 * and then change that pose; Hurt and Death freeze it at time 0, since they receive progress
 * instead of seconds. Figures of one kind share a set, so an entry replaced later changes for all
 * of them.
 */
namespace Content;

/// <summary>The movements of all monsters, pets and things. Each hero has a class of its own, such as <see cref="Swordfighter"/>.</summary>
public static class MovementSets
{
    /// <summary>Monsters: how each kind stands, runs and attacks.</summary>
    public static readonly MovementSet
        Hopper = Monster(MonsterMoves.Idle, MonsterMoves.Hop, PetMoves.Pounce),
        Spitter = Monster(MonsterMoves.Idle, MonsterMoves.Waddle, MonsterBlows.ShootBlowpipe),
        Flier = Monster(MonsterMoves.Flap, MonsterMoves.Flap, MonsterBlows.Swoop),
        Archer = Monster(MonsterMoves.Idle, MonsterMoves.March, MonsterBlows.ShootArrow),
        Blowpipe = Monster(MonsterMoves.Idle, MonsterMoves.March, MonsterBlows.ShootBlowpipe),
        Charger = Monster(MonsterMoves.Idle, MonsterMoves.Gallop, MonsterBlows.Ram),
        Summoner = Monster(MonsterMoves.Float, MonsterMoves.Float, MonsterBlows.Summon),
        Drummer = Monster(MonsterMoves.Idle, MonsterMoves.March, MonsterBlows.BeatDrum),
        Bomber = Monster(MonsterMoves.Idle, MonsterMoves.March, MonsterBlows.LeapWithBomb),
        LivingBomb = Monster(MonsterMoves.Idle, MonsterMoves.March, MonsterBlows.Explode),
        FloatingBomb = Monster(MonsterMoves.Float, MonsterMoves.Float, MonsterBlows.Explode),
        Thief = Monster(MonsterMoves.Idle, MonsterMoves.March, MonsterBlows.Grab),
        Crab = Monster(MonsterMoves.Idle, MonsterMoves.CrabWalk, MonsterBlows.Grab),
        ToyArcher = Monster(MonsterMoves.WithKey(MonsterMoves.Idle), MonsterMoves.WithKey(MonsterMoves.March), MonsterBlows.ShootArrow),
        SpinningTop = Monster(MonsterMoves.Spin, MonsterMoves.Spin, MonsterBlows.SpinAttack),
        BoxedJester = Monster(MonsterMoves.Idle, MonsterMoves.Bounce, MonsterBlows.PopUp);

    /// <summary>Elites and bosses: the first blow is a slam, the second a sweep, the third a charge.</summary>
    public static readonly MovementSet
        Armed = WithPortrait(GiantMoves.ShowWeapon, Monster(GiantMoves.WithWeapon(GiantMoves.Idle), GiantMoves.WithWeapon(GiantMoves.Walk),
            GiantMoves.SlamWithWeapon, GiantMoves.SweepWithWeapon, GiantMoves.ChargeWithWeapon)),
        Giant = Monster(GiantMoves.Idle, GiantMoves.Walk, GiantMoves.Slam, GiantMoves.Sweep, GiantMoves.Charge),
        Drake = Monster(GiantMoves.DrakeIdle, GiantMoves.Walk, GiantMoves.Slam, GiantMoves.Sweep, GiantMoves.Charge),
        Spider = Monster(SpiderMoves.Idle, SpiderMoves.Walk, SpiderMoves.Slam, SpiderMoves.Sweep, SpiderMoves.Charge),
        Owl = Monster(OwlMoves.Hover, OwlMoves.Hover, OwlMoves.Slam, OwlMoves.Sweep, OwlMoves.Charge);

    /// <summary>Pets: all of them leap at the enemy, but each kind runs in its own way.</summary>
    public static readonly MovementSet
        Trotter = Pet(PetMoves.Trot), Bounder = Pet(PetMoves.Bound), Floater = Pet(MonsterMoves.Float), Slitherer = Pet(PetMoves.Slither);

    /// <summary>Things, which have only the movements that they need.</summary>
    public static readonly MovementSet
        CrystalHeart = new() { ["Idle"] = ThingMoves.HeartIdle, ["Hurt"] = ThingMoves.HeartHurt, ["Death"] = ThingMoves.HeartDeath },
        Chest = new() { ["Idle"] = ThingMoves.ChestIdle, ["Open"] = ThingMoves.ChestOpen },
        Hourglass = new() { ["Idle"] = ThingMoves.HourglassIdle },
        Astrolabe = new() { ["Idle"] = ThingMoves.ArtifactIdle },
        MusicBox = new() { ["Idle"] = ThingMoves.MusicBoxIdle },
        Drop = new() { ["Idle"] = ThingMoves.DropIdle },
        Bud = new() { ["Idle"] = BrookMoves.BudIdle, ["Cheer"] = BrookMoves.BudLaugh, ["Open"] = BrookMoves.BudFall },
        Lily = new() { ["Idle"] = BrookMoves.LilyIdle, ["Open"] = BrookMoves.LilyOpen },
        Still = new() { ["Idle"] = (p, _) => p };

    /// <summary>
    /// The order of the attacks matters, because their position becomes their name: for Giant, the
    /// slam is "Attack1", the sweep "Attack2" and the charge "Attack3". A monster with a single
    /// blow, such as Charger, has no "Attack2"; asking for it gives the idle movement, and only Has
    /// tells the difference.
    /// </summary>
    private static MovementSet Monster(Movement idle, Movement run, params Movement[] attacks)
    {
        var movements = Creature(idle, run);
        // Names count from 1 but the array from 0, so attacks[0] becomes "Attack1". Without
        // attacks the loop adds nothing.
        for (var i = 0; i < attacks.Length; i++) movements[$"Attack{i + 1}"] = attacks[i];
        return movements;
    }

    /// <summary>
    /// Adds to the given set and returns that same object, not a copy. Pass a newly built set, as
    /// Armed does: passing Giant would give Giant the portrait too.
    /// </summary>
    private static MovementSet WithPortrait(Movement portrait, MovementSet movements)
    {
        movements["Portrait"] = portrait;
        return movements;
    }

    /// <summary>
    /// Pets differ only in how they run. They share one idle movement, so their Hurt, Dizzy and
    /// Death also start from the same pose.
    /// </summary>
    private static MovementSet Pet(Movement run)
    {
        // Creature makes a new set on each call, so the entries added below stay with this pet.
        var movements = Creature(PetMoves.Idle, run);
        movements["Attack1"] = PetMoves.Pounce;
        movements["Cheer"] = PetMoves.Cheer;
        return movements;
    }

    /// <summary>The movements that all monsters and pets have: standing, running, being hurt, being dizzy and dying.</summary>
    private static MovementSet Creature(Movement idle, Movement run) => new()
    {
        ["Idle"] = idle,
        ["Run"] = run,
        ["Hurt"] = (p, progress) => MonsterMoves.Hurt(idle(p, 0), progress),
        ["Dizzy"] = (p, t) => MonsterMoves.Dizzy(idle(p, t), t),
        ["Death"] = (p, progress) => MonsterMoves.Death(idle(p, 0), progress),
    };
}
