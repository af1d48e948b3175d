namespace Content;

/// <summary>The ways of moving and fighting of all foes, pets and things. Heroes have a class each, such as <see cref="Swordfighter"/>.</summary>
public static class MovementSets
{
    public static readonly MovementSet
        Hopper = Foe(FoeMoves.Lurk, FoeMoves.Hop, PetMoves.Pounce),
        Spitter = Foe(FoeMoves.Lurk, FoeMoves.Waddle, FoeMoves.Blowpipe),
        Flier = Foe(FoeMoves.Flap, FoeMoves.Flap, FoeMoves.Swoop),
        Archer = Foe(FoeMoves.Lurk, FoeMoves.March, FoeMoves.Shoot),
        Blowpipe = Foe(FoeMoves.Lurk, FoeMoves.March, FoeMoves.Blowpipe),
        Charger = Foe(FoeMoves.Lurk, FoeMoves.Gallop, FoeMoves.Ram),
        Summoner = Foe(FoeMoves.Drift, FoeMoves.Drift, FoeMoves.Conjure),
        Drummer = Foe(FoeMoves.Lurk, FoeMoves.March, FoeMoves.Drum),
        Bomber = Foe(FoeMoves.Lurk, FoeMoves.March, FoeMoves.Burst),
        LivingBomb = Foe(FoeMoves.Lurk, FoeMoves.March, FoeMoves.Swell),
        FloatingBomb = Foe(FoeMoves.Drift, FoeMoves.Drift, FoeMoves.Swell),
        Thief = Foe(FoeMoves.Lurk, FoeMoves.March, FoeMoves.Snatch),
        Crab = Foe(FoeMoves.Lurk, FoeMoves.Scuttle, FoeMoves.Snatch),
        ToyArcher = Foe(FoeMoves.WithKey(FoeMoves.Lurk), FoeMoves.WithKey(FoeMoves.March), FoeMoves.Shoot),
        SpinningTop = Foe(FoeMoves.Whirl, FoeMoves.Whirl, FoeMoves.Drill),
        BoxedJester = Foe(FoeMoves.Lurk, FoeMoves.Bounce, FoeMoves.Pop);

    /// <summary>Elites and bosses: the first blow is a slam, the second a sweep, the third a charge.</summary>
    public static readonly MovementSet
        Armed = Foe(GiantMoves.WithWeapon(GiantMoves.Loom), GiantMoves.WithWeapon(GiantMoves.Stomp),
            GiantMoves.WithWeapon(GiantMoves.Slam), GiantMoves.WithWeapon(GiantMoves.Sweep), GiantMoves.WithWeapon(GiantMoves.Charge)),
        Giant = Foe(GiantMoves.Loom, GiantMoves.Stomp, GiantMoves.Slam, GiantMoves.Sweep, GiantMoves.Charge),
        Drake = Foe(GiantMoves.Roar, GiantMoves.Stomp, GiantMoves.Slam, GiantMoves.Sweep, GiantMoves.Charge),
        Spider = Foe(SpiderMoves.Weave, SpiderMoves.Crawl, SpiderMoves.Slam, SpiderMoves.Sweep, SpiderMoves.Charge),
        Owl = Foe(OwlMoves.Hover, OwlMoves.Hover, OwlMoves.Slam, OwlMoves.Sweep, OwlMoves.Charge);

    /// <summary>Pets: all of them leap at the foe, but they run in different ways.</summary>
    public static readonly MovementSet
        Trotter = Pet(PetMoves.Trot), Bounder = Pet(PetMoves.Bound), Floater = Pet(FoeMoves.Drift), Slitherer = Pet(PetMoves.Slither);

    public static readonly MovementSet
        CrystalHeart = new() { ["Idle"] = ThingMoves.Beat, ["Hurt"] = ThingMoves.Struck, ["Death"] = ThingMoves.Fade },
        Chest = new() { ["Idle"] = ThingMoves.Rattle, ["Open"] = ThingMoves.Open },
        Hourglass = new() { ["Idle"] = ThingMoves.Flip },
        Astrolabe = new() { ["Idle"] = ThingMoves.Tick },
        MusicBox = new() { ["Idle"] = ThingMoves.Play },
        Drop = new() { ["Idle"] = ThingMoves.Bob },
        Bud = new() { ["Idle"] = BrookMoves.Look, ["Cheer"] = BrookMoves.Laugh, ["Open"] = BrookMoves.Gasp },
        Lily = new() { ["Idle"] = BrookMoves.Doze, ["Open"] = BrookMoves.Bloom },
        Still = new() { ["Idle"] = (p, _) => p };

    private static MovementSet Foe(Movement idle, Movement run, params Movement[] attacks)
    {
        var movements = Mortal(idle, run);
        for (var i = 0; i < attacks.Length; i++) movements[$"Attack{i + 1}"] = attacks[i];
        return movements;
    }

    private static MovementSet Pet(Movement run)
    {
        var movements = Mortal(PetMoves.Perk, run);
        movements["Attack1"] = PetMoves.Pounce;
        movements["Cheer"] = PetMoves.Cheer;
        return movements;
    }

    /// <summary>The movements that all foes and pets have: standing, running, being hurt, being dizzy and dying.</summary>
    private static MovementSet Mortal(Movement idle, Movement run) => new()
    {
        ["Idle"] = idle,
        ["Run"] = run,
        ["Hurt"] = (p, progress) => FoeMoves.Flinch(idle(p, 0), progress),
        ["Dizzy"] = (p, t) => FoeMoves.Daze(idle(p, t), t),
        ["Death"] = (p, progress) => FoeMoves.Perish(idle(p, 0), progress),
    };
}
