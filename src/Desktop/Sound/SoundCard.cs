using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>What plays the sounds. Where there is none, Linux's sound library fills the console with complaints: they belong in the log.</summary>
internal static unsafe partial class SoundCard
{
    public static bool Open()
    {
        if (OperatingSystem.IsLinux()) ListenToLibrary();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        var isThere = Raylib.IsAudioDeviceReady();
        if (!isThere) Engine.Log.Warning("The game is silent: it finds no sound card.");
        return isThere;
    }

    private static void ListenToLibrary()
    {
        try
        {
            HandErrorsTo(&Hear);
        }
        catch (TypeLoadException)
        {
            // There is no such library, or it tells its errors to nobody else: the game starts all the same.
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(sbyte* file, int line, sbyte* function, int error, sbyte* text, nint values) =>
        Engine.Log.Debug($"Sound: {Logging.GetLogMessage((nint)text, values)}");

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_local")]
    private static partial nint HandErrorsTo(delegate* unmanaged[Cdecl]<sbyte*, int, sbyte*, int, sbyte*, nint, void> hear);
}
