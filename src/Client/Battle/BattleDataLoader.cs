namespace Client;

/// <summary>Loads the definitions of the battle once and keeps them: actions of units, bullets, and the rules of buffs.</summary>
public sealed class BattleDataLoader : Singleton<BattleDataLoader>
{
    public const string ActionSetLabel = "action-set", BulletLabel = "bullet", LogicLabel = "logic";

    private const int LevelsPerBuff = 100;

    private readonly Dictionary<int, ActionSetConfig> actionSets = [];
    private readonly Dictionary<int, BulletConfig> bulletConfigs = [];
    private readonly Dictionary<int, LogicDefinition> logicDefinitions = [];
    private readonly Dictionary<string, AnimCurve> animCurves = [];

    private Task reading = Task.CompletedTask;

    private Dictionary<int, ActionSetConfig> ActionSets => Wait(actionSets);

    private Dictionary<int, BulletConfig> BulletConfigs => Wait(bulletConfigs);

    private Dictionary<int, LogicDefinition> LogicDefinitions => Wait(logicDefinitions);

    /// <summary>Loads the files now, and decodes them in the background, long before the first battle. Callers that need the data earlier wait for it.</summary>
    public void Init() => reading = Task.WhenAll(
        Read<ActionSetConfig>(ActionSetLabel, set => actionSets[set.Ident] = set),
        Read<BulletConfig>(BulletLabel, bullet => bulletConfigs[bullet.Ident] = bullet),
        Read<LogicDefinition>(LogicLabel, logic => logicDefinitions[KeyOf(logic.BuffIdent, logic.Level)] = logic));

    public void AddActionSet(ActionSetConfig set) => ActionSets[set.Ident] = set;

    public void AddBulletConfig(BulletConfig bullet) => BulletConfigs[bullet.Ident] = bullet;

    public void AddLogicDefinition(LogicDefinition logic) => LogicDefinitions[KeyOf(logic.BuffIdent, logic.Level)] = logic;

    public void AddAnimCurve(string address, AnimCurve curve) => animCurves[address] = curve;

    public ActionSetConfig? GetActionSet(int ident) => ActionSets.GetValueOrDefault(ident);

    public BulletConfig? GetBulletConfig(int ident) => BulletConfigs.GetValueOrDefault(ident);

    public LogicDefinition? GetLogicDefinition(int buffIdent, int level) =>
        LogicDefinitions.GetValueOrDefault(KeyOf(buffIdent, level));

    /// <summary>Returns a curve by its address, loading it if necessary. A curve that failed to load is tried again at the next call.</summary>
    public AnimCurve? GetAnimCurve(string address)
    {
        if (animCurves.TryGetValue(address, out var curve)) return curve;
        var handle = AssetLoader.Instance.LoadAssetSync<AnimCurve>(address);
        if (handle.Result is not null) AddAnimCurve(address, handle.Result);
        return handle.Result;
    }

    private static Task Read<T>(string label, Action<T> add)
    {
        List<byte[]> files = [];
        AssetLoader.Instance.LoadAllByLabel<byte[]>(label, files.Add);
        return Task.Run(() => files.ForEach(bytes => add(SerializeHelper.Deserialize<T>(bytes))));
    }

    private static int KeyOf(int buffIdent, int level) => buffIdent * LevelsPerBuff + level;

    private T Wait<T>(T definitions)
    {
        reading.Wait();
        return definitions;
    }
}
