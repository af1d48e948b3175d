namespace Data;

/// <summary>Everything that makes the player's heroes stronger: the bag, the talents and the temple.</summary>
[ProtoContract]
public sealed class DevelopmentData
{
    [ProtoMember(1)] public PackageData PackageData { get; set; } = new();
    [ProtoMember(2)] public TalentData TalentData { get; set; } = new();
    [ProtoMember(3)] public TampleData TampleData { get; set; } = new();

    public void BindRows()
    {
        PackageData.BindRows();
        TalentData.BindRows();
        TampleData.BindRows();
    }
}
