namespace Client;

/// <summary>The definitions of the battle: actions of units, bullets, and the rules of buffs. Read once, kept for the whole program.</summary>
public sealed class BattleDataLoader : Singleton<BattleDataLoader>
{
    public const string ActionSetLabel = "action-set", BulletLabel = "bullet", LogicLabel = "logic";

    private const int LevelsPerBuff = 100;

    private readonly Dictionary<int, ActionSetConfig> actionSets = [];
    private readonly Dictionary<int, BulletConfig> bulletConfigs = [];
    private readonly Dictionary<int, LogicDefinition> logicDefinitions = [];
    private readonly Dictionary<string, AnimCurve> animCurves = [];

    public void Init()
    {
        AssetLoader.Instance.LoadAllByLabel<byte[]>(ActionSetLabel, bytes => AddActionSet(SerializeHelper.Deserialize<ActionSetConfig>(bytes)));
        AssetLoader.Instance.LoadAllByLabel<byte[]>(BulletLabel, bytes => AddBulletConfig(SerializeHelper.Deserialize<BulletConfig>(bytes)));
        AssetLoader.Instance.LoadAllByLabel<byte[]>(LogicLabel, bytes => AddLogicDefinition(SerializeHelper.Deserialize<LogicDefinition>(bytes)));
    }

    public void AddActionSet(ActionSetConfig set) => actionSets[set.Ident] = set;

    public void AddBulletConfig(BulletConfig bullet) => bulletConfigs[bullet.Ident] = bullet;

    public void AddLogicDefinition(LogicDefinition logic) => logicDefinitions[logic.BuffIdent * LevelsPerBuff + logic.Level] = logic;

    public void AddAnimCurve(string address, AnimCurve curve) => animCurves[address] = curve;

    public ActionSetConfig? GetActionSet(int ident) => actionSets.GetValueOrDefault(ident);

    public BulletConfig? GetBulletConfig(int ident) => bulletConfigs.GetValueOrDefault(ident);

    public LogicDefinition? GetLogicDefinition(int buffIdent, int level) => logicDefinitions.GetValueOrDefault(buffIdent * LevelsPerBuff + level);

    /// <summary>A curve by its address; one that could not be read is tried again the next time.</summary>
    public AnimCurve? GetAnimCurve(string address)
    {
        if (animCurves.TryGetValue(address, out var curve)) return curve;
        var handle = AssetLoader.Instance.LoadAssetSync<AnimCurve>(address);
        if (handle.Result is not null) AddAnimCurve(address, handle.Result);
        return handle.Result;
    }
}
