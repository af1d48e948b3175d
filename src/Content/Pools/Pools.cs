using Client;

namespace Content;

/// <summary>Packs the templates of objects that battles add to the scene. Most of them are kept in object pools.</summary>
public static class Pools
{
    public static void Pack(PackOutput output)
    {
        foreach (var file in Directory.EnumerateFiles(Project.FullPath("src/Content/Pools"), "*.xml"))
            output.AddTemplate("pool/" + Path.GetFileNameWithoutExtension(file), file, BattlePreloader.PoolLabel);
    }
}
