/*
 * Stages two scenes in a real level and lets the game's own rules run them until the picture is
 * taken. Both begin with Open, which loads the data and the arena and starts the level, since
 * units can only be spawned after that. ShowFight then surrounds three heroes with enemies and
 * lets them fight for a few seconds. ShowSigns instead arranges frozen units in columns and sets
 * off warnings, lightning, drops and a touch effect shortly before the end, while they are still
 * visible.
 */
using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of a fight by the real rules, and of the signs that a battle shows to the player.</summary>
public static class BattleGallery
{
    private const int Stage = StageIds.FirstStage;

    private static readonly int[] Crowd = [UnitIds.Sporeling, UnitIds.Imp, UnitIds.Flit, UnitIds.Tusker];

    public static IEnumerable<Screenshot> Pages => [new("battle", ShowFight), new("battle-signs", ShowSigns)];

    /// <summary>Shows three heroes who fight by themselves in the middle of a crowd.</summary>
    private static IEnumerator<WaitFor?> ShowFight()
    {
        Open();
        var first = Spawn(HeroIds.Ember, x: 0.5f, z: -0.5f, ETeam.Blue);
        Spawn(HeroIds.Frost, x: -2.5f, z: -3, ETeam.Blue);
        Spawn(HeroIds.Volt, x: 2.5f, z: -3, ETeam.Blue);
        AimCamera(first.Transform);
        // Takes the four kinds in turn, which makes 11 of each.
        for (var i = 0; i < 44; i++) Spawn(Crowd[i % Crowd.Length], distance: Rand.Shared.Range(4f, 10f));
        Spawn(UnitIds.Brute, distance: 5);
        Spawn(UnitIds.Drake, distance: 7);
        yield return WaitFor.Seconds(4);
    }

    /// <summary>Shows conditions, warnings, drops, and the spark under the player's finger.</summary>
    private static IEnumerator<WaitFor?> ShowSigns()
    {
        Open();
        AimCamera(new SceneObject("Middle").Transform);
        // None comes first, so that the column at x = -3.6 shows units without a condition for
        // comparison.
        EBuffEffectType[] conditions = [EBuffEffectType.None, EBuffEffectType.Freeze, EBuffEffectType.Burn, EBuffEffectType.Poison, EBuffEffectType.SlowDown];
        var units = new List<BattleEntity>();
        for (var i = 0; i < conditions.Length; i++)
        {
            units.Add(Spawn(Crowd[i % 3], i * 1.8f - 3.6f, z: 6, ETeam.Red));
            // The shift by 1 gives this row another kind than the one behind it, and brings in the
            // fourth kind, which i % 3 does not reach.
            units.Add(Spawn(Crowd[1 + i % 3], i * 1.8f - 3.6f, z: 4.4f, ETeam.Red));
            foreach (var unit in units[^2..]) GiveCondition(unit, conditions[i]);
        }
        var brute = Spawn(UnitIds.Brute, x: 0, z: 0.5f, ETeam.Red);
        // The brute is not in this list and so is not frozen with the others.
        foreach (var unit in units) unit.SetSimulateFrozen();
        yield return WaitFor.Seconds(0.4f);

        var warnings = WarningPoolManager.Instance;
        var ident = brute.ServerIdent;
        // Turned before the warnings appear, because the pie and the line follow its rotation as
        // well as its position.
        brute.SetRotation(Transform.LookRotation(-Vector3.UnitZ));
        warnings.SpawnPie(ident, radius: 3.5f, startAngle: 45, endAngle: 135, default, duration: 1, EEffectFollowType.PosAndRot);
        warnings.SpawnLine(ident, distance: 4, width: 1, new Vector3(2, 0, 0), new Vector3(0, -30, 0), duration: 1, EWarningFollowType.PosAndRot);
        warnings.SpawnSphere(ident, radius: 1.3f, new Vector3(3, 0, 0), duration: 1, EEffectFollowType.Once);
        // Units were added in pairs, so even indexes stand at z = 6 and odd ones at z = 4.4. The
        // lightning joins the first column at the back to the third in front.
        LightningPoolManager.Instance.Spawn(units[0], units[5]);
        units[4].RaiseHurt();
        int[] goods =
        [
            ItemIds.Gold, ItemIds.Gem, ItemIds.Experience, ItemIds.Magnet,
            .. Enumerable.Range(1, 4).Select(quality => ItemIds.Gear(EItemEquipSub.MainWeapon, (EItemQuality)quality)),
        ];
        // Eight drops lie in a row, from x = -3.4 to 7 * 1.05 - 3.4 = 3.95.
        for (var i = 0; i < goods.Length; i++) DropItemPoolManager.Instance.Spawn(goods[i], 1, new Vector3(i * 1.05f - 3.4f, 0.3f, -5));
        // This wait and the next add up to 0.3 seconds, well within the 1 second that the warnings
        // last.
        yield return WaitFor.Seconds(0.2f);
        PointPoolManager.Instance.SpawnPointEffect(new Vector2(0.5f, 0.08f) * Device.ScreenSize);
        yield return WaitFor.Seconds(0.1f);
    }

    private static void Open()
    {
        GameConstants.Load();
        // The action set of one hero serves as the sign that battle data is loaded, so a second
        // page does not load it again.
        if (BattleDataLoader.Instance.GetActionSet(HeroIds.Ember) is null) BattleDataLoader.Instance.Init();
        Rand.Seed(3);
        // Waits on the spot, as this method is no iterator and the level below needs the scene.
        ContentStore.LoadScene("scene/arena_a").WaitNow();
        LevelContext.Open(Stage, LevelGenConfigTable.Instance.Get(Stage)!.RoomLevelIds[0]);
        SceneObject.CreateWith<GamePveLevel>("Level").StartGame();
    }

    private static void AimCamera(Transform target)
    {
        var view = ContentStore.Instantiate("rig/camera", parent: null)!.Transform.Find("Normal")!.Object.Get<VirtualCamera>()!;
        view.Follow = target;
        view.Priority = 2;
    }

    /// <summary>Spawns an enemy at this distance from the middle, in a random direction.</summary>
    private static void Spawn(int id, float distance)
    {
        // The random value is a share of a full turn: 0.25 gives sin 1 and cos 0, so the enemy
        // stands at (distance, 0).
        var (sin, cos) = MathF.SinCos(Rand.Shared.Value * MathF.Tau);
        Spawn(id, sin * distance, cos * distance, ETeam.Red);
    }

    private static BattleEntity Spawn(int id, float x, float z, ETeam team)
    {
        PlayerData? player = null;
        // A hero needs a player who owns it, so each blue unit gets its own, with the hero's ID as
        // user ID. Enemies have none.
        if (team == ETeam.Blue)
        {
            player = new PlayerData { UserId = id, UserAttributes = new UserAttributes { HeroId = id } };
            ResourceRules.AddItem(player, id, 1);
        }
        // The unit stands where the navigation mesh is sampled, which may differ a little from the
        // place asked for.
        return CombatRules.SpawnUnit(id, parentIdent: 0, NavMeshUtil.SamplePosition(new Vector3(x, 0, z)), yaw: 180, team, index: 0, player)!.Entity!;
    }

    private static void GiveCondition(BattleEntity unit, EBuffEffectType condition)
    {
        // None matches no row, and neither does a condition that the table lacks. In both cases
        // the unit stays as it is.
        var buff = BuffConfigTable.Instance.GetAll().FirstOrDefault(row => row.EffectType == (int)condition && condition != EBuffEffectType.None);
        if (buff is not null) unit.Buffs!.AddBuff(buff.Id, buff.Level, unit.ServerIdent);
    }
}
