namespace Client;

/// <summary>A foe of a stage.</summary>
public sealed class StageFoeItem : UIView
{
    public UIImage ImageIcon = null!, ImageElement = null!;

    /// <summary>Returns the foes of a stage, the strongest first.</summary>
    public static IEnumerable<UnitConfig> FoesOf(int stageId) => LevelGenConfigTable.Instance.Get(stageId) is { } gen
        ? gen.BossList.Concat(gen.EliteList).Select(spawn => spawn.UnitId).Concat(gen.MonsterList.Select(entry => entry.UnitId))
            .Distinct().Select(id => UnitConfigTable.Instance.Get(id)).OfType<UnitConfig>()
        : [];

    public void Bind(UnitConfig foe)
    {
        ImageIcon.Load($"icon/unit/{foe.Id}");
        ImageElement.Load(foe.Element > 0 ? $"icon/element/{foe.Element}" : "");
    }
}
