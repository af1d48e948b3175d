using Grow = System.Action<Data.PlayerData, Data.PackageItemData>;

namespace Client;

/// <summary>Suggests how the player can make his hero stronger at once, with what he already owns.</summary>
/// <param name="Name">Part of the language keys of its texts.</param>
/// <param name="Icon">Symbol of the suggestion.</param>
/// <param name="Go">Opens the page where the player can follow the suggestion. Runs after the return to the hub.</param>
/// <param name="Gain">Combat power that the hero would gain; 0 if that cannot be known.</param>
public sealed record GrowthHint(string Name, string Icon, Action Go, int Gain)
{
    private const int MaxHints = 3;

    private static readonly (string Name, string Icon, Action Go, Grow Grow)[] Suggestions =
    [
        ("hero", "visored-helm:steel", GoToHero, (player, hero) => DevelopmentRules.Upgrade(player, [hero.Id], isAuto: true)),
        ("star", "round-star:gold", GoToHero, (player, hero) => DevelopmentRules.AddStar(player, hero.Id)),
        ("wear", "winged-sword:gold", GoToBag, (player, _) => WearBest(player)),
        ("gear", "anvil-impact:fire", GoToBag, (player, _) => DevelopmentRules.Upgrade(player, [.. Worn(player).Select(piece => piece.Id)], isAuto: true)),
        ("rune", "fire-gem:red", GoToBag, (player, _) => FillSockets(player)),
        ("pet", "paw-print:leather", GoToPets, (player, _) => FeedPets(player)),
        ("talent", "sprout:green", GoToTalents, (player, _) => LearnTalents(player)),
        ("temple", "greek-temple:ice", GoToTalents, (player, _) => RaiseTemple(player)),
    ];

    /// <summary>
    /// Returns suggestions, the most useful first: each is tried out on a copy of the player. Chests come last, if he has keys for them. If he can afford
    /// nothing of all this, the only suggestion is to earn gold, if the gold mode is open to him.
    /// </summary>
    public static List<GrowthHint> Find(PlayerData player)
    {
        var now = HeroPower.Of(player);
        var tried = Suggestions.Select(suggestion =>
            new GrowthHint(suggestion.Name, suggestion.Icon, suggestion.Go, PowerAfter(player, suggestion.Grow) - now));
        List<GrowthHint> hints = [.. tried.Where(hint => hint.Gain > 0).OrderByDescending(hint => hint.Gain).Take(MaxHints)];
        // The gain is 0, because nobody knows yet what is in the chests.
        if (hints.Count < MaxHints && HasKeys()) hints.Add(new GrowthHint("chest", "locked-chest:gold", GoToChests, Gain: 0));
        if (hints.Count == 0 && ModeDoor.Gold.RefusalFor(player) == Refusal.None)
            hints.Add(new GrowthHint("earn", "two-coins:gold", GoToModes, Gain: 0));
        return hints;
    }

    private static void GoToBag() => MenuWnd.Enter(MenuWnd.Bag);

    private static void GoToHero() => MenuWnd.Enter(MenuWnd.Bag, () => Window<PackageWnd>.Instance?.OpenHero());

    private static void GoToPets() => MenuWnd.Enter(MenuWnd.Bag, () => Window<PackageWnd>.Instance?.OpenPets());

    private static void GoToChests() => MenuWnd.Enter(MenuWnd.Shop, () => Window<ShopWnd>.Instance?.FocusKeys());

    private static void GoToModes() => MenuWnd.Enter(MenuWnd.Modes);

    private static void GoToTalents() => MenuWnd.Enter(MenuWnd.Talents);

    private static bool HasKeys() => ShopConfigTable.Instance.GetAll().Exists(row => row.ShopType == ShopTypes.Chests && ChestDraw.KeysFor(row) is not null);

    private static int PowerAfter(PlayerData player, Grow grow)
    {
        var copy = SerializeHelper.DeepCopy(player);
        if (copy.DevelopmentData.PackageData.GetItemByConfigId(copy.UserAttributes.HeroId) is { } hero) grow(copy, hero);
        return HeroPower.Of(copy);
    }

    private static List<PackageItemData> Worn(PlayerData player) => player.DevelopmentData.PackageData.GetEquippedEquipment();

    private static void WearBest(PlayerData player) =>
        DevelopmentRules.Wear(player, DevelopmentRules.ChooseBestEquipment(player.DevelopmentData.PackageData), isWorn: true);

    private static void FillSockets(PlayerData player)
    {
        foreach (var rune in player.DevelopmentData.PackageData.GetFreeRunes().OrderByDescending(rune => rune.Config!.Quality))
        {
            foreach (var piece in Worn(player)) DevelopmentRules.Socket(player, piece.Id, rune.ConfigId, isPutIn: true);
        }
    }

    private static void FeedPets(PlayerData player)
    {
        foreach (var pet in player.DevelopmentData.PackageData.GetPets()) DevelopmentRules.Upgrade(player, [pet.Id], isAuto: true);
    }

    private static void RaiseTemple(PlayerData player)
    {
        if (!FeatureUnlock.IsOpen(FeatureIds.Temple, player)) return;
        foreach (var hall in NodeIds.Halls.Prepend(NodeIds.Statue))
            while (DevelopmentRules.UpgradeTemple(player, hall) == Refusal.None) { }
    }

    private static void LearnTalents(PlayerData player)
    {
        foreach (var (feature, talents) in new[] { (FeatureIds.TreeOfLife, NodeIds.TreeOfLife), (FeatureIds.TimeArtifacts, NodeIds.TimeArtifacts) })
        {
            if (!FeatureUnlock.IsOpen(feature, player)) continue;
            foreach (var talent in talents) DevelopmentRules.UpgradeTalent(player, talent, isAuto: true);
        }
    }
}
