using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Passes keys, mouse and touches on to the game. Called several times in each frame, it reports what has happened since the last call.</summary>
internal static class WindowInput
{
    private static readonly (KeyboardKey From, Key To)[] Keys =
    [
        (KeyboardKey.W, Key.W), (KeyboardKey.A, Key.A), (KeyboardKey.S, Key.S), (KeyboardKey.D, Key.D),
        (KeyboardKey.Up, Key.Up), (KeyboardKey.Left, Key.Left), (KeyboardKey.Down, Key.Down), (KeyboardKey.Right, Key.Right),
        (KeyboardKey.Space, Key.Space), (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete), (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
    ];

    private static readonly MouseButton[] OtherButtons = [.. Enum.GetValues<MouseButton>().Except([MouseButton.Left])];

    /// <summary>Stored as the last gesture after each call. No mouse can make it, so when it is gone a button was pressed or released in between.</summary>
    private const Gesture NoTouch = Gesture.PinchOut;

    private static readonly HashSet<KeyboardKey> Pressed = [];

    /// <summary>Whether the left mouse button was down at the last call; null before the first.</summary>
    private static bool? wasDown;

    public static void Report(PictureArea area)
    {
        // Checked in every call, because raylib forgets it when it reads the next events.
        if (Raylib.WindowShouldClose()) Device.Quit();
        Device.IsMinimised = Raylib.IsWindowMinimized();
        Device.IsFocused = Raylib.IsWindowFocused();
        InputMethod.EnableForTyping();
        ReportKeys();
        ReportText();
        // A minimised window may have no size.
        var position = Raylib.GetMousePosition() / Vector2.Max(Vector2.One, new Vector2(Raylib.GetScreenWidth(), Raylib.GetScreenHeight()));
        var pixel = new Vector2(position.X * Raylib.GetRenderWidth() - area.Left, (1 - position.Y) * Raylib.GetRenderHeight() - area.Bottom);
        ReportPresses(pixel);
        if (Raylib.GetMouseWheelMove() is not 0 and var notches) Device.ReportWheel(notches);
    }

    /// <summary>Reports the left mouse button. A tap may have begun and ended since the last call, above all while a frame takes long.</summary>
    private static void ReportPresses(Vector2 position)
    {
        var isDown = Raylib.IsMouseButtonDown(MouseButton.Left);
        var hasClicked = Raylib.GetGestureDetected() != NoTouch
            && !Array.Exists(OtherButtons, static other => Raylib.IsMouseButtonPressed(other) || Raylib.IsMouseButtonReleased(other));
        if (hasClicked && isDown == wasDown) Device.ReportPointer(Pointer.Mouse, position, !isDown);
        Device.ReportPointer(Pointer.Mouse, position, isDown);
        wasDown = isDown;

        // raylib's numbers for two kinds of events.
        const uint MouseDownEvent = 6, GestureEvent = 17;
        Simulate(GestureEvent, (int)NoTouch);
        // The other buttons are set to "down": one that is tapped before the next call is then seen as released, and not taken for the left one.
        foreach (var other in OtherButtons) Simulate(MouseDownEvent, (int)other);
    }

    /// <summary>Changes raylib's own input state, as if the player had caused this event.</summary>
    private static unsafe void Simulate(uint kind, int value)
    {
        var simulated = new AutomationEvent { Type = kind };
        simulated.Params[0] = value;
        Raylib.PlayAutomationEvent(simulated);
    }

    private static void ReportKeys()
    {
        Pressed.Clear();
        while (Raylib.GetKeyPressed() is not 0 and var key) Pressed.Add((KeyboardKey)key);
        foreach (var (from, to) in Keys)
        {
            if (Pressed.Contains(from) && Raylib.IsKeyUp(from))
            {
                // The key was pressed and released since the last call.
                Press(to);
                Device.ReportKey(to, down: false);
            }
            // Before the repeats: since the last call a held key may have repeated and then been released.
            else if (Raylib.IsKeyReleased(from)) Device.ReportKey(to, down: false);
            else if (Raylib.IsKeyPressed(from) || Raylib.IsKeyPressedRepeat(from)) Press(to);
        }
    }

    private static void Press(Key key)
    {
        if (!InputMethod.Consumes(key)) Device.ReportKey(key, down: true);
    }

    private static void ReportText()
    {
        var isWritten = false;
        while (Raylib.GetCharPressed() is not 0 and var letter)
        {
            Device.ReportText(char.ConvertFromUtf32(letter));
            isWritten = true;
        }
        var isCommand = IsHeld(KeyboardKey.LeftControl) || IsHeld(KeyboardKey.RightControl) || IsHeld(KeyboardKey.LeftSuper) || IsHeld(KeyboardKey.RightSuper);
        if (isCommand && Pressed.Contains(KeyboardKey.V)) Device.ReportText(Raylib.GetClipboardText_());
        InputMethod.CountHeldBack(Pressed, isWritten || isCommand || IsHeld(KeyboardKey.LeftAlt) || IsHeld(KeyboardKey.RightAlt), Environment.TickCount64);
    }

    /// <summary>Whether the key was down at any time since the last call.</summary>
    private static bool IsHeld(KeyboardKey key) => Raylib.IsKeyDown(key) || Raylib.IsKeyReleased(key) || Pressed.Contains(key);
}
