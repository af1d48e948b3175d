using System.Text;

namespace Engine;

/// <summary>Writes files so that a crash never leaves half of one: into a new file first, which then replaces the old one.</summary>
public static class SafeFile
{
    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var newPath = path + ".new";
        File.WriteAllBytes(newPath, bytes);
        File.Move(newPath, path, overwrite: true);
    }
}
