namespace Data;

/// <summary>The temple: its statue, its buildings, and skills for which every player level gives a point.</summary>
[ProtoContract]
public sealed class TampleData : DevelopmentTree<TampleNodeData>
{
    /// <summary>What is left of so many points.</summary>
    public int GetFreePoints(int total)
    {
        foreach (var node in Items.Values)
        {
            if (node.Config is not null) total -= PointsUpTo(node, node.Level - 1);
        }
        return total;
    }

    /// <summary>What counts towards the skills that ask for points in their group: the next step of each skill included.</summary>
    public int GetSpentPointsInGroup(int group)
    {
        var points = 0;
        foreach (var node in Items.Values)
        {
            if (node.Config?.Group == group && node.Level >= 1) points += PointsUpTo(node, node.Level);
        }
        return points;
    }

    /// <summary>Gives back the points of all skills.</summary>
    public void ResetSkills()
    {
        foreach (var node in Items.Values)
        {
            if (node.Config?.Group > 0) node.Level = 0;
        }
        BindRows();
    }

    private static int PointsUpTo(TampleNodeData node, int lastLevel)
    {
        var points = 0;
        for (var level = 0; level <= lastLevel; level++) points += TampleConfigTable.Instance.Get(node.ConfigId, level)?.PointCost ?? 0;
        return points;
    }
}

[ProtoContract]
public sealed class TampleNodeData : DevelopmentNode
{
    public TampleConfig? Config { get; private set; }

    public override void BindRow() => Config = TampleConfigTable.Instance.Get(ConfigId, Level);
}
