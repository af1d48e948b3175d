namespace Engine;

/// <summary>Keys that the game reads.</summary>
public enum Key
{
    W,
    A,
    S,
    D,
    Up,
    Left,
    Down,
    Right,
    Space,
    Escape,
    Enter,
    Backspace,
    Delete,
    Home,
    End,
}

/// <summary>A finger on the screen, or the mouse. Its position is in pixels from the bottom left.</summary>
public readonly record struct Pointer(int Id, Vector2 Position, bool IsPressed, bool WasPressed)
{
    /// <summary>The id of the mouse; fingers count from 0.</summary>
    public const int Mouse = -1;

    public bool Began => IsPressed && !WasPressed;

    public bool Ended => !IsPressed && WasPressed;
}

// Input. The window, or a test, reports it with the Report... methods between two frames, and the next frame takes it over.
public static partial class Device
{
    private static readonly List<Pointer> ReportedPointers = [];
    private static readonly List<(Key Key, bool Down)> ReportedKeys = [];
    private static readonly HashSet<Key> HeldKeys = [], PressedKeys = [], TypedKeys = [];
    private static readonly HashSet<int> TakenPointers = [];
    private static readonly Pointer[] PointerSlots = new Pointer[16];

    private static string reportedText = "";
    private static float reportedWheel;
    private static int pointerCount;

    /// <summary>All fingers on the screen, and the mouse. A finger is still listed in the frame in which it leaves the screen.</summary>
    public static ReadOnlySpan<Pointer> Pointers => PointerSlots.AsSpan(0, pointerCount);

    /// <summary>The first pointer that is pressed on the scene and not on the interface, up to the frame in which it is released; or null.</summary>
    public static Pointer? ScenePointer
    {
        get
        {
            if (SceneIsCovered) return null;
            foreach (var pointer in Pointers)
            {
                if ((pointer.IsPressed || pointer.WasPressed) && !TakenPointers.Contains(pointer.Id)) return pointer;
            }
            return null;
        }
    }

    /// <summary>Whether a loading window covers the scene. No press reaches the scene then.</summary>
    public static bool SceneIsCovered { get; set; }

    /// <summary>Text that was typed or pasted since the last frame.</summary>
    public static string TypedText { get; private set; } = "";

    /// <summary>Notches by which the mouse wheel has turned since the last frame. Up is positive.</summary>
    public static float Wheel { get; private set; }

    public static bool IsHeld(Key key) => HeldKeys.Contains(key);

    /// <summary>Whether the key went down in this frame.</summary>
    public static bool IsPressed(Key key) => PressedKeys.Contains(key);

    /// <summary>Whether the key went down in this frame, or repeats because it is held. For text fields.</summary>
    public static bool IsTyped(Key key) => TypedKeys.Contains(key);

    /// <summary>Marks the press of this pointer as used by the interface. <see cref="ScenePointer"/> then ignores it until it is released.</summary>
    public static void TakePointer(int id) => TakenPointers.Add(id);

    /// <summary>Reports where a pointer is now, and whether it is pressed.</summary>
    public static void ReportPointer(int id, Vector2 position, bool pressed) => ReportedPointers.Add(new Pointer(id, position, pressed, WasPressed: false));

    /// <summary>Reports that a key went down or up. A key that is reported as down again repeats.</summary>
    public static void ReportKey(Key key, bool down) => ReportedKeys.Add((key, down));

    public static void ReportText(string text) => reportedText += text;

    public static void ReportWheel(float notches) => reportedWheel += notches;

    private static void UpdateInput()
    {
        TypedText = reportedText;
        reportedText = "";
        Wheel = reportedWheel;
        reportedWheel = 0;
        UpdateKeys();
        UpdatePointers();
    }

    private static void UpdateKeys()
    {
        PressedKeys.Clear();
        TypedKeys.Clear();
        foreach (var (key, down) in ReportedKeys)
        {
            if (!down)
            {
                HeldKeys.Remove(key);
                continue;
            }
            TypedKeys.Add(key);
            if (HeldKeys.Add(key)) PressedKeys.Add(key);
        }
        ReportedKeys.Clear();
    }

    private static void UpdatePointers()
    {
        for (var i = pointerCount - 1; i >= 0; i--)
        {
            var pointer = PointerSlots[i];
            if (!pointer.IsPressed) TakenPointers.Remove(pointer.Id);
            if (pointer.Ended && pointer.Id != Pointer.Mouse) PointerSlots[i] = PointerSlots[--pointerCount];
            else PointerSlots[i] = pointer with { WasPressed = pointer.IsPressed };
        }

        // A press and its release never count in the same frame: after a quick tap, the report of the release waits for the next one.
        var waitingCount = 0;
        for (var i = 0; i < ReportedPointers.Count; i++)
        {
            var reported = ReportedPointers[i];
            if (IsWaiting(reported.Id, waitingCount) || !UpdatePointer(reported)) ReportedPointers[waitingCount++] = reported;
        }
        ReportedPointers.RemoveRange(waitingCount, ReportedPointers.Count - waitingCount);
    }

    /// <summary>Whether an earlier report of this pointer has to wait for the next frame.</summary>
    private static bool IsWaiting(int id, int waitingCount)
    {
        for (var i = 0; i < waitingCount; i++)
        {
            if (ReportedPointers[i].Id == id) return true;
        }
        return false;
    }

    /// <summary>Takes over a report. Returns false when it has to wait for the next frame.</summary>
    private static bool UpdatePointer(Pointer reported)
    {
        for (var i = 0; i < pointerCount; i++)
        {
            var pointer = PointerSlots[i];
            if (pointer.Id != reported.Id) continue;
            if (pointer.IsPressed != pointer.WasPressed && reported.IsPressed != pointer.IsPressed) return false;
            PointerSlots[i] = reported with { WasPressed = pointer.WasPressed };
            return true;
        }
        if (pointerCount < PointerSlots.Length) PointerSlots[pointerCount++] = reported;
        return true;
    }

    private static void ResetInput()
    {
        ReportedPointers.Clear();
        ReportedKeys.Clear();
        HeldKeys.Clear();
        PressedKeys.Clear();
        TypedKeys.Clear();
        TakenPointers.Clear();
        pointerCount = 0;
        reportedText = "";
        reportedWheel = 0;
        TypedText = "";
        Wheel = 0;
        SceneIsCovered = false;
    }
}
