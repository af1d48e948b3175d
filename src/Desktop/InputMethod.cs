using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Stands between the keyboard and whoever writes Chinese, Japanese or Korean: it keeps letters to itself until their word is chosen.</summary>
internal static partial class InputMethod
{
    private const uint Usual = 0x10;

    private static bool isCalled = true;

    /// <summary>How many letters it keeps.</summary>
    private static int kept;

    /// <summary>On Windows it would keep those that steer the hero, too: it is there only while somebody writes.</summary>
    public static unsafe void Call()
    {
        if (!OperatingSystem.IsWindows() || isCalled == UIInput.IsTyping) return;
        isCalled = !isCalled;
        ImmAssociateContextEx((nint)Raylib.GetWindowHandle(), 0, isCalled ? Usual : 0);
    }

    /// <summary>Elsewhere the game hears as well of keys that change or end a word. They are not meant for it.</summary>
    public static bool Takes(Key key)
    {
        if (kept == 0) return false;
        if (key is Key.Enter or Key.Escape) kept = 0;
        else if (key == Key.Backspace) kept--;
        return true;
    }

    /// <param name="pressed">Since the last look.</param>
    /// <param name="isWritten">They have brought a text, or were a command.</param>
    public static void Follow(HashSet<KeyboardKey> pressed, bool isWritten)
    {
        foreach (var key in pressed)
        {
            if (key is > KeyboardKey.Space and <= KeyboardKey.Grave) kept++;
        }
        if (isWritten || !UIInput.IsTyping) kept = 0;
    }

    [LibraryImport("imm32.dll")]
    private static partial int ImmAssociateContextEx(nint window, nint context, uint kind);
}
