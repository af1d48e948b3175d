using System.Runtime.InteropServices;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>The system's input method for Chinese, Japanese and Korean. It holds back typed letters until the player has chosen a word for them.</summary>
internal static partial class InputMethod
{
    /// <summary>IACE_DEFAULT, NI_COMPOSITIONSTR, CPS_CANCEL and GCS_COMPSTR of the Windows interface.</summary>
    private const uint DefaultContext = 0x10, CompositionString = 0x15, CancelComposition = 4, ComposedText = 8;

    /// <summary>Milliseconds after a key within which its letter arrives, unless the input method holds it back.</summary>
    private const int MaxLetterDelay = 100;

    private static readonly bool IsWindows = OperatingSystem.IsWindows() && NativeLibrary.TryLoad("imm32.dll", out _);

    private static bool isEnabled = true;

    /// <summary>Number of letters that the input method holds back, and number of letters that were pressed just now and whose text may still arrive.</summary>
    private static int heldBack, justPressed;

    /// <summary>Time at which the first of the letters in <see cref="justPressed"/> was pressed, in milliseconds.</summary>
    private static long firstPressTime;

    /// <summary>Switches the input method on only while the player types. On Windows it would otherwise also swallow the keys that steer the hero.</summary>
    public static unsafe void EnableForTyping()
    {
        if (!IsWindows) return;
        var window = (nint)Raylib.GetWindowHandle();
        var isTyping = UIInput.IsTyping;
        if (isEnabled && (!isTyping || Raylib.IsMouseButtonPressed(MouseButton.Left))) EndWord(window);
        if (isEnabled == isTyping) return;
        isEnabled = isTyping;
        ImmAssociateContextEx(window, 0, isEnabled ? DefaultContext : 0);
    }

    /// <summary>Whether a key changes or ends a word that is held back, and is not meant for the game. On Windows such keys never arrive here.</summary>
    public static bool Consumes(Key key)
    {
        if (heldBack == 0) return false;
        if (key is Key.Enter or Key.Escape) heldBack = 0;
        else if (key == Key.Backspace) heldBack--;
        return true;
    }

    /// <summary>Counts the letters that the input method holds back: those that were pressed, but whose text has not arrived in time.</summary>
    /// <param name="keys">Keys that were pressed since the last call.</param>
    /// <param name="isWritten">Whether a text has arrived, or the keys were a command.</param>
    /// <param name="now">Time of the call, in milliseconds.</param>
    public static void CountHeldBack(HashSet<KeyboardKey> keys, bool isWritten, long now)
    {
        if (isWritten || !UIInput.IsTyping)
        {
            heldBack = justPressed = 0;
            return;
        }
        if (now > firstPressTime + MaxLetterDelay)
        {
            heldBack += justPressed;
            justPressed = 0;
        }
        // A word begins with a letter. Any other key may be an accent, which waits for its letter even without an input method.
        var letterCount = keys.Count(static key =>
            key is >= KeyboardKey.A and <= KeyboardKey.Z || heldBack + justPressed > 0 && key is > KeyboardKey.Space and <= KeyboardKey.Grave);
        if (justPressed == 0) firstPressTime = now;
        justPressed += letterCount;
    }

    /// <summary>
    /// Ends an unfinished word, which would otherwise appear in the next text field. A Korean syllable is complete already, so it is added to the field.
    /// </summary>
    private static unsafe void EndWord(nint window)
    {
        const int maxLength = 64;
        var letters = stackalloc char[maxLength];
        var context = ImmGetContext(window);
        var bytes = ImmGetCompositionStringW(context, ComposedText, letters, maxLength * sizeof(char));
        var word = new string(letters, 0, Math.Max(0, bytes) / sizeof(char));
        // Other unfinished words still contain Latin letters.
        if (!word.Any(char.IsAscii)) UIInput.Finish(word);
        ImmNotifyIME(context, CompositionString, CancelComposition, 0);
        ImmReleaseContext(window, context);
    }

    [LibraryImport("imm32.dll")]
    private static partial int ImmAssociateContextEx(nint window, nint context, uint flags);

    [LibraryImport("imm32.dll")]
    private static partial nint ImmGetContext(nint window);

    [LibraryImport("imm32.dll")]
    private static unsafe partial int ImmGetCompositionStringW(nint context, uint index, char* text, uint bytes);

    [LibraryImport("imm32.dll")]
    private static partial int ImmNotifyIME(nint context, uint action, uint index, uint value);

    [LibraryImport("imm32.dll")]
    private static partial int ImmReleaseContext(nint window, nint context);
}
