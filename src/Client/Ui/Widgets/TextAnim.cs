namespace Client;

/// <summary>Writes a text letter by letter, as if somebody spoke it.</summary>
public sealed class TextAnim : Component
{
    private const float Pause = 0.05f;

    private Routine? typing;

    public bool IsTyping => typing is { IsDone: false };

    private UIText Text => Get<UIText>()!;

    public void OnStart(string text)
    {
        Stop();
        Text.Text = text;
        typing = Start(Type());
    }

    /// <summary>All of it is there at once.</summary>
    public void Stop()
    {
        typing?.Stop();
        Text.VisibleCharacters = int.MaxValue;
    }

    private IEnumerator<WaitFor?> Type()
    {
        var (count, begun) = (Text.CharacterCount, Clock.Game);
        // Slow frames bring several letters: somebody who speaks has the same speed on every machine.
        for (var shown = 0; shown < count; shown = Math.Max(shown + 1, (int)((Clock.Game - begun) / Pause)))
        {
            Text.VisibleCharacters = shown;
            AudioPoolManager.Instance.PlaySound("snd/typing");
            yield return WaitFor.Seconds(begun + (shown + 1) * Pause - Clock.Game);
        }
        Text.VisibleCharacters = int.MaxValue;
    }
}
