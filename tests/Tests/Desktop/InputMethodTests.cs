using Desktop;
using Engine;
using Raylib_cs;
using Xunit;

namespace Tests;

public sealed class InputMethodTests
{
    private long now;

    public InputMethodTests()
    {
        Host.Reset();
        var input = new UIInput();
        UIElement.New("Name").Object.Add(input);
        input.Focus();
        // A written text ends the word that an earlier test may have begun.
        CountHeldBack(isWritten: true);
    }

    [Fact]
    public void An_input_method_gets_the_keys_until_its_word_is_finished()
    {
        Press(KeyboardKey.N);
        Press(KeyboardKey.I);
        Assert.Equal([true, true, false], Enumerable.Range(0, 3).Select(static _ => InputMethod.Consumes(Key.Backspace)));
        Press(KeyboardKey.N);
        Assert.Equal((true, false), (InputMethod.Consumes(Key.Enter), InputMethod.Consumes(Key.Enter)));
        Press(KeyboardKey.N);
        CountHeldBack(isWritten: true, KeyboardKey.Space);
        Assert.False(InputMethod.Consumes(Key.Enter));
    }

    /// <summary>Two cases in which no input method is at work: the text of a letter comes after the next key, and an accent waits for its letter.</summary>
    [Fact]
    public void No_key_is_lost_without_an_input_method()
    {
        CountHeldBack(isWritten: false, KeyboardKey.N);
        CountHeldBack(isWritten: false);
        Assert.False(InputMethod.Consumes(Key.Enter));
        CountHeldBack(isWritten: true);
        Press(KeyboardKey.Apostrophe);
        Assert.False(InputMethod.Consumes(Key.Backspace));
    }

    /// <summary>Presses a key, and waits for longer than its text may take.</summary>
    private void Press(KeyboardKey key)
    {
        CountHeldBack(isWritten: false, key);
        now += 150;
        CountHeldBack(isWritten: false);
    }

    private void CountHeldBack(bool isWritten, params HashSet<KeyboardKey> keys) => InputMethod.CountHeldBack(keys, isWritten, now);
}
