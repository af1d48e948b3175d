namespace Engine;

/// <summary>An error in the file of a template or a behaviour tree, and where it is.</summary>
public sealed record TemplateFault(string File, int Line, string Text)
{
    public override string ToString() => $"{File}({Line}): {Text}";
}
