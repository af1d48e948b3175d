namespace Client;

/// <summary>Shows a text letter by letter, at the speed of speech.</summary>
public sealed class TextAnim : Component
{
    /// <summary>Seconds from one letter to the next.</summary>
    private const float LetterTime = 0.05f;

    private Routine? typing;

    public bool IsTyping => typing is { IsDone: false };

    private UIText Text => Get<UIText>()!;

    public void OnStart(string text)
    {
        Stop();
        Text.Text = text;
        typing = Start(Type());
    }

    /// <summary>Shows the rest of the text at once.</summary>
    public void Stop()
    {
        typing?.Stop();
        Text.VisibleCharacters = int.MaxValue;
    }

    private IEnumerator<WaitFor?> Type()
    {
        var count = Text.CharacterCount;
        var begun = Clock.Game;
        // After a slow frame several letters appear at once, so that the text takes equally long on every machine.
        for (var shown = 0; shown < count; shown = Math.Max(shown + 1, (int)((Clock.Game - begun) / LetterTime)))
        {
            Text.VisibleCharacters = shown;
            AudioPoolManager.Instance.PlaySound("snd/typing");
            yield return WaitFor.Seconds(begun + (shown + 1) * LetterTime - Clock.Game);
        }
        Text.VisibleCharacters = int.MaxValue;
    }
}
