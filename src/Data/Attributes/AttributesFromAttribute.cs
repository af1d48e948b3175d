namespace Data;

/// <summary>Sets the field number under which a row stores its first attribute. The others follow in order.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AttributesFromAttribute(int first) : Attribute
{
    /// <summary>Whether the element shield is stored before the defence, as in the affixes of equipment.</summary>
    public bool ShieldBeforeDefense { get; init; }

    public IEnumerable<(int Number, string Name)> Columns
    {
        get
        {
            for (var attribute = AttributeBlock.First; attribute <= AttributeBlock.Last; attribute++)
                yield return (first + (UsualOwner(attribute) - AttributeBlock.First), attribute.ToString());
        }
    }

    /// <summary>Returns the attribute that usually has the field in which this one is stored.</summary>
    private EPA UsualOwner(EPA attribute) => attribute switch
    {
        EPA.Defense when ShieldBeforeDefense => EPA.ElementShield,
        EPA.ElementShield when ShieldBeforeDefense => EPA.Defense,
        _ => attribute,
    };
}
