namespace Data;

/// <summary>The player's talents: the tree of life and the time artifacts.</summary>
[ProtoContract]
public sealed class TalentData : DevelopmentTree<TalentNodeData>;

[ProtoContract]
public sealed class TalentNodeData : DevelopmentNode
{
    public TalentTreeLifeConfig? Config { get; private set; }

    public override void BindRow() => Config = TalentTreeLifeConfigTable.Instance.Get(ConfigId, Level);
}
