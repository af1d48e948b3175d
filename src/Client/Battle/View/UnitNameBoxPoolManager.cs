namespace Client;

/// <summary>Lends the boxes over the heads of units: large ones for heroes, small ones for all others.</summary>
public sealed class UnitNameBoxPoolManager : ScenePool<UnitNameBoxPoolManager, UnitNameBox>, IScenePool
{
    /// <summary>Canvas units by which the bars of common enemies are shorter.</summary>
    private const float CommonBarCut = 50;

    private readonly Pool players = new("pool/name-box-player"), others = new("pool/name-box");

    public UnitNameBox? Spawn(BattleEntity owner)
    {
        if (Host.Headless || WindowManager.RootHUD is null || (owner.IsPlayerUnit ? players : others).Spawn() is not { } box) return null;
        box.Init(owner);
        box.SetShowTime(owner.UnitConfig?.NameBoxTime ?? 0);
        // Common enemies get a shorter bar, because there are so many of them.
        var isCommon = owner.UnitConfig is { NameBoxTime: > 0 };
        box.Root.Element.SizeDelta = new Vector2(isCommon ? -CommonBarCut : 0, 0);
        box.SetElementType(isCommon ? 0 : owner.UnitConfig?.Element ?? 0);
        Live.Add(box);
        return box;
    }

    public void Despawn(UnitNameBox box)
    {
        if (Live.Remove(box)) ReturnToPool(box);
    }

    public void LateUpdate() => UpdateLive(Clock.Delta);

    protected override void ReturnToPool(UnitNameBox box) => (box.IsOfPlayer ? players : others).Despawn(box, keepActive: true, setParent: false, park: false);

    protected override void ClearIdle()
    {
        players.Clear(destroyRoot: false);
        others.Clear(destroyRoot: false);
    }

    private sealed class Pool(string address) : PoolBase<UnitNameBox>(address)
    {
        protected override Transform ItemParent => WindowManager.RootHUD;
    }
}
