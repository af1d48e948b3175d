namespace Engine;

/// <summary>Something in a template file that cannot be read, and where.</summary>
public sealed record TemplateFault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}({Line}): {Text}";
}
