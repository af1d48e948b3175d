namespace Client;

/// <summary>Lends the boxes over the heads of units: large ones for players, small ones for all others.</summary>
public sealed class UnitNameBoxPoolManager : Singleton<UnitNameBoxPoolManager>
{
    private readonly Pool players = new("pool/name-box-player"), others = new("pool/name-box");
    private readonly List<UnitNameBox> live = [];

    public UnitNameBox? Spawn(BattleEntity owner)
    {
        if (Host.Headless || WindowManager.RootHUD is null || PoolOf(owner).Spawn() is not { } box) return null;
        box.Init(owner);
        box.SetShowTime(owner.UnitConfig?.NameBoxTime ?? 0);
        box.SetElementType(owner.UnitConfig?.Element ?? 0);
        live.Add(box);
        return box;
    }

    public void Despawn(BattleEntity owner, UnitNameBox box)
    {
        if (live.Remove(box)) PoolOf(owner).Despawn(box, keepActive: true, setParent: false, park: false);
    }

    public void OnUpdate()
    {
        for (var i = 0; i < live.Count; i++) live[i].OnUpdate();
    }

    /// <summary>After the units, which give back what they wear.</summary>
    public void Clear()
    {
        players.Clear(destroyRoot: false);
        others.Clear(destroyRoot: false);
    }

    private Pool PoolOf(BattleEntity owner) => owner.IsPlayerUnit ? players : others;

    private sealed class Pool(string address) : PoolBase<UnitNameBox>(address)
    {
        protected override Transform Home => WindowManager.RootHUD;
    }
}
