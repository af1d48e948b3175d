namespace Client;

/// <summary>
/// Loads what a battle will show before it appears: units with their behaviour, their shots, the units that they summon, and windows. On a slow disk an enemy
/// would otherwise strike before the player can see him. The hub loads its pages in the same way. Everything stays in memory until the scene changes.
/// </summary>
public sealed class BattlePreloader : Singleton<BattlePreloader>, IScenePool
{
    /// <summary>Label of the templates from which the object pools make health bars, drops, warning marks and the like.</summary>
    public const string PoolLabel = "pool";

    private readonly Dictionary<string, LoadTask> tasks = [];

    /// <summary>Rows of units, and definitions of bullets, that have been added.</summary>
    private readonly HashSet<object> added = [];

    private ContentHandle? poolTemplates;

    public bool IsLoading => poolTemplates is { IsDone: false } || tasks.Values.Any(static task => !task.IsDone);

    /// <summary>Adds all enemies of a stage, and the templates of the pools: the game would stop for a moment whenever one of them is loaded.</summary>
    public void Add(LevelGenConfig stage)
    {
        poolTemplates ??= ContentStore.LoadAll<SceneObject>(PoolLabel);
        foreach (var unit in stage.Units) Add(UnitConfigTable.Instance.Get(unit));
        // A random event of the stage can bring this giant.
        if (stage.EventDelays.Count > 0) Add(UnitConfigTable.Instance.Get(UnitIds.FallenGiant));
    }

    public void Add(UnitConfig? unit)
    {
        if (unit is null || !added.Add(unit)) return;
        Load(unit.ModelAsset);
        Load(unit.TreePath);
        foreach (var action in BattleDataLoader.Instance.GetActionSet(unit.ActionSetId)?.Clips.SelectMany(static group => group.Actions) ?? [])
        {
            Load(action.PositionCurveName);
            foreach (var emission in action.BulletEmissions) AddBullet(emission.BulletIdent);
            foreach (var summon in action.Events.Select(static entry => entry.Params).OfType<SummonEntityEventParams>())
                Add(UnitConfigTable.Instance.Get(summon.UnitIdent));
        }
    }

    /// <summary>Loads a single file, such as the layout of a window.</summary>
    public void Load(string address)
    {
        if (address.Length > 0 && !tasks.ContainsKey(address)) tasks[address] = AssetLoader.Instance.LoadAssetAsync<object>(address, whenLoaded: null);
    }

    public void Clear()
    {
        foreach (var task in tasks.Values) task.Cancel();
        tasks.Clear();
        added.Clear();
        poolTemplates?.Release();
        poolTemplates = null;
    }

    private void AddBullet(int ident)
    {
        if (BattleDataLoader.Instance.GetBulletConfig(ident) is not { } bullet || !added.Add(bullet)) return;
        foreach (var action in bullet.LogicItems.SelectMany(static rule => rule.Actions))
        {
            switch (action)
            {
                case BulletPlayEffectParams { IsShot: true } shot:
                    LoadEffect(shot.EffectName);
                    break;
                case BulletPlayLaserEffectParams beam:
                    LoadEffect(beam.StartEffect);
                    LoadEffect(beam.LineEffect);
                    LoadEffect(beam.EndEffect);
                    break;
                case BulletSummonBulletParams next:
                    AddBullet(next.BulletIdent);
                    break;
                case BulletChangeBulletParams next:
                    AddBullet(next.BulletIdent);
                    break;
                case BulletSummonEntityParams summon:
                    Add(UnitConfigTable.Instance.Get(summon.UnitIdent));
                    break;
            }
        }
    }

    private void LoadEffect(string address)
    {
        if (!Host.Headless) Load(address);
    }
}
