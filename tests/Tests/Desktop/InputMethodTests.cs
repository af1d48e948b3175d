using Desktop;
using Engine;
using Raylib_cs;
using Xunit;

namespace Tests;

public sealed class InputMethodTests
{
    private const int Moment = 150;

    public InputMethodTests()
    {
        Host.Reset();
        var line = new UIInput();
        UIElement.New("Name").Object.Add(line);
        line.Focus();
        InputMethod.Follow([], isWritten: true);
    }

    [Fact]
    public void An_input_method_gets_the_keys_until_its_word_is_finished()
    {
        Press(KeyboardKey.N);
        Press(KeyboardKey.I);
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(static _ => InputMethod.Takes(Key.Backspace)));
        Press(KeyboardKey.N);
        Assert.Equal((true, false), (InputMethod.Takes(Key.Enter), InputMethod.Takes(Key.Enter)));
        Press(KeyboardKey.N);
        InputMethod.Follow([KeyboardKey.Space], isWritten: true);
        Assert.False(InputMethod.Takes(Key.Enter));
    }

    /// <summary>Two cases in which no input method is at work: the text of a letter comes after the next key, and an accent waits for its letter.</summary>
    [Fact]
    public void No_key_is_lost_without_an_input_method()
    {
        InputMethod.Follow([KeyboardKey.N], isWritten: false);
        InputMethod.Follow([], isWritten: false);
        Assert.False(InputMethod.Takes(Key.Enter));
        InputMethod.Follow([], isWritten: true);
        Press(KeyboardKey.Apostrophe);
        Assert.False(InputMethod.Takes(Key.Backspace));
    }

    private static void Press(KeyboardKey key)
    {
        InputMethod.Follow([key], isWritten: false);
        Thread.Sleep(Moment);
        InputMethod.Follow([], isWritten: false);
    }
}
