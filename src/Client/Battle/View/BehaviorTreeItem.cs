namespace Client;

/// <summary>A pooled behaviour tree, which controls one unit after another.</summary>
public sealed class BehaviorTreeItem : KeyedItem
{
    private ContentHandle<TreeAsset>? asset;

    public BehaviorTree BehaviorTree { get; private set; } = null!;

    public override void Load(string address)
    {
        base.Load(address);
        asset = AssetLoader.Instance.LoadAssetSync<TreeAsset>(address);
        BehaviorTree = Object.Add<BehaviorTree>();
        BehaviorTree.Load(asset.Result);
    }

    public override void OnSpawned() => BehaviorTree.Enabled = true;

    /// <summary>Switches the tree off before its owner is removed: tasks that are still running end then, and need their unit for that.</summary>
    public override void OnDespawned()
    {
        base.OnDespawned();
        BehaviorTree.Enabled = false;
        SetOwner(null);
    }

    public void SetOwner(BattleEntity? owner) => BehaviorTree.SetVariable(TreeAsset.Owner, owner);

    protected override void WhenDestroyed() => AssetLoader.Release(asset);
}
