namespace Engine;

/// <summary>An error in a template file, and where it is.</summary>
public sealed record TemplateFault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}({Line}): {Text}";
}
