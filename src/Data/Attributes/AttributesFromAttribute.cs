namespace Data;

/// <summary>Says under which number a row stores its first attribute; the others follow.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AttributesFromAttribute(int first) : Attribute
{
    /// <summary>Equipment affixes store the element shield before the defence.</summary>
    public bool ShieldBeforeDefense { get; init; }

    public IEnumerable<(int Number, string Name)> Columns
    {
        get
        {
            for (var attribute = AttributeBlock.First; attribute <= AttributeBlock.Last; attribute++)
                yield return (first + (Stored(attribute) - AttributeBlock.First), attribute.ToString());
        }
    }

    private EPA Stored(EPA attribute) => attribute switch
    {
        EPA.Defense when ShieldBeforeDefense => EPA.ElementShield,
        EPA.ElementShield when ShieldBeforeDefense => EPA.Defense,
        _ => attribute,
    };
}
