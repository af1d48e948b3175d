using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Opens the sound card. Where there is none, Linux's sound library would fill the console with errors; they go to the log instead.</summary>
internal static unsafe partial class SoundCard
{
    public static bool Open()
    {
        if (OperatingSystem.IsLinux()) ListenToLibrary();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        var isReady = Raylib.IsAudioDeviceReady();
        if (!isReady) Engine.Log.Warning("The game is silent: it finds no sound card.");
        return isReady;
    }

    private static void ListenToLibrary()
    {
        try
        {
            SetErrorHandler(&OnError);
        }
        catch (TypeLoadException)
        {
            // The library is missing, or does not pass its errors on. The game still starts.
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void OnError(sbyte* file, int line, sbyte* function, int error, sbyte* text, nint values) =>
        Engine.Log.Debug($"Sound: {Logging.GetLogMessage((nint)text, values)}");

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_local")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<sbyte*, int, sbyte*, int, sbyte*, nint, void> handler);
}
