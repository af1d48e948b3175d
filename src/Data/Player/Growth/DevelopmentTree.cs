namespace Data;

/// <summary>Nodes that the player unlocks and upgrades, such as talents. Each has an id in this tree, besides that of its table row.</summary>
public abstract class DevelopmentTree<TNode> where TNode : DevelopmentNode, new()
{
    [ProtoMember(1)] public OrderedDictionary<int, TNode> Items { get; set; } = [];
    /// <summary>The id that was given to the newest node.</summary>
    [ProtoMember(2)] public int NextId { get; set; }

    public void BindRows()
    {
        foreach (var node in Items.Values) node.BindRow();
    }

    /// <summary>Unlocks a node, at level 1.</summary>
    public TNode AddNode(int configId)
    {
        var node = new TNode { Id = ++NextId, ConfigId = configId, Level = 1 };
        node.BindRow();
        Items[node.Id] = node;
        return node;
    }

    public TNode? GetNodeByConfigId(int configId)
    {
        foreach (var node in Items.Values)
        {
            if (node.ConfigId == configId) return node;
        }
        return null;
    }

    public int GetLevel(int configId) => GetNodeByConfigId(configId)?.Level ?? 0;
}

public abstract class DevelopmentNode
{
    [ProtoMember(1)] public int Id { get; set; }
    [ProtoMember(2)] public int ConfigId { get; set; }
    [ProtoMember(3)] public int Level { get; set; }

    /// <summary>Finds the table row of the node's level. Has to be called after every change of the level.</summary>
    public abstract void BindRow();
}
