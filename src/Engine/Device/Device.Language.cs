using System.Runtime.InteropServices;

namespace Engine;

public static partial class Device
{
    /// <summary>Language of the user's system, such as "zh-TW"; empty when it is unknown.</summary>
    public static string Language
    {
        get
        {
            if (!OperatingSystem.IsWindows())
            {
                string?[] told = [.. new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable)];
                return (told.FirstOrDefault(one => !string.IsNullOrEmpty(one)) ?? "").Split('.')[0].Replace('_', '-');
            }
            unsafe
            {
                const int longest = 85;
                var name = stackalloc char[longest];
                return GetUserDefaultLocaleName(name, longest) > 0 ? new string(name) : "";
            }
        }
    }

    // .NET cannot tell the language here, because the program is built without cultures (InvariantGlobalization).
    [LibraryImport("kernel32.dll")]
    private static unsafe partial int GetUserDefaultLocaleName(char* name, int length);
}
