namespace Content;

/// <summary>Takes what a folder of the sources makes. Each thing has an address, by which the game asks for it.</summary>
public sealed class PackOutput
{
    private readonly List<(string Address, string Kind, string Extension, byte[] Bytes)> entries = [];

    /// <param name="address">Such as "model/hero/1000".</param>
    /// <param name="kind">One of the manifest's kinds: template, scene, model, sprite, texture, icon, sound, data, tree, curve, material, font.</param>
    /// <param name="extension">Of the file: "glb", "png".</param>
    /// <param name="bytes">What the game will read.</param>
    public void Add(string address, string kind, string extension, byte[] bytes) => entries.Add((address, kind, extension, bytes));
}
