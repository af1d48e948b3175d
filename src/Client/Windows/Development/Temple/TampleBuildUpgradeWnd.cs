/*
 * Fills the window of one hall with its level and attribute lines from the reached row and the
 * next one.
 */
namespace Client;

/// <summary>Upgrades a hall of the temple. Its level unlocks skills.</summary>
public sealed class TampleBuildUpgradeWnd : TempleUpgradeWnd
{
    private static readonly (EPA Attribute, string Picture)[] ListedAttributes =
    [
        .. Elements,
        .. Enumerable.Range(0, AttributeMath.ElementCount).Select(element => EPA.FireResistance + element)
            .Select(attribute => (attribute, $"icon/attr/{attribute}")),
    ];

    public TempleHallItem Hall = null!;
    public LevelStep LevelStep = null!;
    public UIItemUpgradeResources UIItemUpgradeResources = null!;

    protected override void Show(TampleConfig row, TampleConfig? next)
    {
        Hall.Node = row.Id;
        LevelStep.Show(row.Level, next is not null);
        // The next level decides which lines appear, so an attribute that it brings in is already
        // listed; at the highest level the reached row decides.
        ShowValues(UIItemUpgradeResources, ListedAttributes.Where(shown => (next ?? row)[shown.Attribute] > 0), row, next);
    }
}
