using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>The system's input method for Chinese, Japanese and Korean. It holds back typed letters until the player has chosen a word for them.</summary>
internal static partial class InputMethod
{
    private const uint Usual = 0x10, Word = 0x15, Drop = 4;

    /// <summary>Milliseconds after a key within which its letter arrives, unless the input method holds it back.</summary>
    private const int LongestWay = 100;

    private static readonly bool IsOfWindows = OperatingSystem.IsWindows() && NativeLibrary.TryLoad("imm32.dll", out _);

    private static bool isCalled = true;

    /// <summary>How many letters it keeps, and how many were pressed just now: their text may be on its way.</summary>
    private static int kept, pressed;

    /// <summary>When the first of these were pressed.</summary>
    private static long pressedAt;

    /// <summary>Switches it on only while a text is typed. On Windows it would otherwise also swallow the keys that steer the hero.</summary>
    public static unsafe void Call()
    {
        if (!IsOfWindows || isCalled == UIInput.IsTyping) return;
        isCalled = !isCalled;
        var window = (nint)Raylib.GetWindowHandle();
        if (!isCalled)
        {
            // Drops a word that was not finished: it would appear in the next text field.
            var context = ImmGetContext(window);
            ImmNotifyIME(context, Word, Drop, 0);
            ImmReleaseContext(window, context);
        }
        ImmAssociateContextEx(window, 0, isCalled ? Usual : 0);
    }

    /// <summary>Elsewhere the game hears as well of keys that change or end a word. They are not meant for it.</summary>
    public static bool Takes(Key key)
    {
        if (kept == 0) return false;
        if (key is Key.Enter or Key.Escape) kept = 0;
        else if (key == Key.Backspace) kept--;
        return true;
    }

    /// <param name="keys">Pressed since the last look.</param>
    /// <param name="isWritten">A text has come, or they were a command.</param>
    public static void Follow(HashSet<KeyboardKey> keys, bool isWritten)
    {
        if (isWritten || !UIInput.IsTyping)
        {
            kept = pressed = 0;
            return;
        }
        var now = Environment.TickCount64;
        if (now > pressedAt + LongestWay) (kept, pressed) = (kept + pressed, 0);
        // A word begins with a letter: other keys may only be an accent, which waits without any method.
        var own = keys.Count(static key => key is >= KeyboardKey.A and <= KeyboardKey.Z || kept + pressed > 0 && key is > KeyboardKey.Space and <= KeyboardKey.Grave);
        if (pressed == 0) pressedAt = now;
        pressed += own;
    }

    [LibraryImport("imm32.dll")]
    private static partial int ImmAssociateContextEx(nint window, nint context, uint kind);

    [LibraryImport("imm32.dll")]
    private static partial nint ImmGetContext(nint window);

    [LibraryImport("imm32.dll")]
    private static partial int ImmNotifyIME(nint context, uint what, uint how, uint value);

    [LibraryImport("imm32.dll")]
    private static partial int ImmReleaseContext(nint window, nint context);
}
