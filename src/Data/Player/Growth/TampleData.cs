namespace Data;

/// <summary>The temple: its statue, its halls and its skills. Every player level gives a point for the skills.</summary>
[ProtoContract]
public sealed class TampleData : DevelopmentTree<TampleNodeData>
{
    /// <summary>Returns how many points are not spent yet.</summary>
    public int GetFreePoints(int playerLevel) =>
        playerLevel - Items.Values.Where(node => node.Config is not null).Sum(node => PointsUpTo(node, node.Level - 1));

    /// <summary>Returns the points with which a group meets the conditions of its skills. Each skill counts as if its next level were paid already.</summary>
    public int GetSpentPointsInGroup(int group)
    {
        var points = 0;
        foreach (var node in Items.Values)
        {
            if (node.Config?.Group == group && node.Level >= 1) points += PointsUpTo(node, node.Level);
        }
        return points;
    }

    /// <summary>Sets all skills back to level 0, so that their points are free again.</summary>
    public void ResetSkills()
    {
        foreach (var node in Items.Values)
        {
            if (node.Config is { IsSkill: true }) node.Level = 0;
        }
        BindRows();
    }

    /// <summary>Returns the sum of the prices in the rows of a node up to a level. Each row has the price of the level after it.</summary>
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
