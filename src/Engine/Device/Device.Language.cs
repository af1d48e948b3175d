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
                string?[] settings = [.. new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable)];
                return (settings.FirstOrDefault(language => !string.IsNullOrEmpty(language)) ?? "").Split('.')[0].Replace('_', '-');
            }
            unsafe
            {
                const int maxLength = 85;
                var name = stackalloc char[maxLength];
                return LCIDToLocaleName(GetUserDefaultUILanguage(), name, maxLength, flags: 0) > 0 ? new string(name) : "";
            }
        }
    }

    // .NET cannot tell the language here, because the program is built without cultures (InvariantGlobalization).
    // Returns the display language of Windows. The format of dates and numbers may belong to another country.
    [LibraryImport("kernel32.dll")]
    private static partial ushort GetUserDefaultUILanguage();

    [LibraryImport("kernel32.dll")]
    private static unsafe partial int LCIDToLocaleName(uint language, char* name, int length, uint flags);
}
