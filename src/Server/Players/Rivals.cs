namespace Server;

/// <summary>
/// Ten computer-controlled players who fill rankings and arenas. Each has his own name and avatar; heroes and levels depend on the player who meets them.
/// </summary>
internal static class Rivals
{
    /// <summary>Id of the first rival, and number of rivals.</summary>
    public const int First = 1001, Count = 10;

    /// <summary>Whether a rival has this name. Players cannot be renamed to it. A new player can start with it: the rival then gets another name.</summary>
    public static bool IsNameTaken(string name) => Enumerable.Range(First, Count).Any(id => NameRules.IsSame(NameAt(id), name));

    public static bool IsRival(int id) => id is >= First and < First + Count;

    /// <summary>Creates a rival with as many heroes as the player, and the same levels. For half of the rivals the heroes are drawn at random.</summary>
    public static PlayerData Make(PlayerData player, int id)
    {
        var random = new Rand(id);
        var rival = HeroAttributeCalc.MakeMirrorBot(player, random);
        var attributes = rival.UserAttributes;
        // Not for all rivals: a player's first heroes are weak against most others, so that a beginner would hardly ever win.
        if (id % 2 == 0) ExchangeHeroes(rival, random);
        rival.UserId = id;
        rival.PveRecords = player.PveRecords;
        attributes.FoxId = player.UserAttributes.FoxId;
        attributes.CatId = player.UserAttributes.CatId;
        attributes.Name = NameOf(id, player);
        attributes.Level = player.UserAttributes.Level;
        attributes.AvatarId = AvatarOf(id, player);
        attributes.AvatarFrameId = 1;
        return rival;
    }

    /// <summary>Creates a rival with the given power. If higher levels are not enough for it, the rival also gets better equipment than the player.</summary>
    public static PlayerData Make(PlayerData player, int id, long power)
    {
        var rival = Make(player, id);
        var quality = EItemQuality.WHITE;
        while (!RaiseToPower(rival, power) && quality < EItemQuality.MAX) Equip(rival, quality++);
        return rival;
    }

    /// <summary>
    /// Draws different rivals with the progress of the player, who lead with a hero as developed as the player's leading one. No two of them lead with the same
    /// hero, nor with that of the player.
    /// </summary>
    public static IEnumerable<PlayerData> Draw(PlayerData player, int count, Rand random)
    {
        var ids = Enumerable.Range(First, Count).ToList();
        var heroes = Playable();
        heroes.Remove(player.UserAttributes.HeroId);
        while (count-- > 0)
        {
            var index = random.Range(0, ids.Count);
            var rival = Make(player, ids[index]);
            ids.RemoveAt(index);
            ChooseLeader(heroes, rival, random);
            DistributeLevels(rival, [rival.UserAttributes.HeroId], player, [player.UserAttributes.HeroId]);
            yield return rival;
        }
    }

    /// <summary>Draws a rival for the peak arena, and those of his heroes who fight. They are as developed as the heroes whom the player sends.</summary>
    public static (PlayerData Rival, List<int> Heroes) DrawTeam(PlayerData player, IReadOnlyList<int> ownHeroes, Rand random)
    {
        var rival = Draw(player, count: 1, random).Single();
        var heroes = rival.DevelopmentData.PackageData.GetHeroes().Select(hero => hero.ConfigId).ToList();
        while (heroes.Count > PeakArenaData.MaxHeroes) heroes.RemoveAt(random.Range(0, heroes.Count));
        DistributeLevels(rival, heroes, player, ownHeroes);
        return (rival, heroes);
    }

    public static RankEntry MakeEntry(PlayerData player, int id, long score, RankType ranking, RankLevelType league) => new()
    {
        UserId = id,
        Name = NameOf(id, player),
        AvatarId = AvatarOf(id, player),
        AvatarFrameId = 1,
        Score = score,
        RankType = ranking,
        RankLevelType = league,
        // No battle of these two modes lasts longer than 90 seconds.
        Time = ranking is RankType.Tower or RankType.WorldBossTotalDamage ? new Rand(id).Range(60, 90) : 0,
    };

    private static List<int> Playable() => [.. HeroAttributeCalc.HeroItemIds.Where(hero => !DevelopmentRules.IsStoryOnly(hero))];

    /// <summary>Lets the rival lead with a hero who is still free: another of the rival's heroes, or else a free hero who replaces the leading one.</summary>
    private static void ChooseLeader(List<int> free, PlayerData rival, Rand random)
    {
        var attributes = rival.UserAttributes;
        var bag = rival.DevelopmentData.PackageData;
        if (!free.Contains(attributes.HeroId))
        {
            var leader = bag.GetHeroes().Find(hero => free.Contains(hero.ConfigId));
            if (leader is null)
            {
                leader = bag.GetItemByConfigId(attributes.HeroId)!;
                leader.ConfigId = random.PickAny(free);
                rival.ResolveRows();
            }
            attributes.HeroId = leader.ConfigId;
        }
        free.Remove(attributes.HeroId);
    }

    /// <summary>Gives the rival's heroes the levels and stars of the player's heroes. Those who fight get those of the player's fighters.</summary>
    private static void DistributeLevels(PlayerData rival, IReadOnlyList<int> fighters, PlayerData player, IReadOnlyList<int> ownFighters)
    {
        var heroes = FightersFirst(rival, fighters);
        var ownHeroes = FightersFirst(player, ownFighters);
        foreach (var (hero, own) in heroes.Zip(ownHeroes)) hero.EquipExt = SerializeHelper.DeepCopy(own.EquipExt);

        static IEnumerable<PackageItemData> FightersFirst(PlayerData owner, IReadOnlyList<int> fighters) =>
            owner.DevelopmentData.PackageData.GetHeroes().OrderByDescending(hero => fighters.Contains(hero.ConfigId));
    }

    /// <summary>Sets the levels of the rival's heroes and equipment, so that they reach the power.</summary>
    /// <returns>Whether levels are enough to reach the power.</returns>
    private static bool RaiseToPower(PlayerData rival, long power)
    {
        var bag = rival.DevelopmentData.PackageData;
        var items = bag.GetHeroes().Concat(bag.GetEquippedEquipment()).Select(item => (item.EquipExt, MaxLevel: DevelopmentRules.GetMaxLevel(item))).ToList();
        var low = 0;
        var high = items.Count * items.Select(item => item.MaxLevel).DefaultIfEmpty().Max();
        while (low < high)
        {
            var middle = (low + high) / 2;
            SpreadLevels(middle);
            if (HeroPower.Of(rival) < power) low = middle + 1;
            else high = middle;
        }
        SpreadLevels(low);
        return HeroPower.Of(rival) >= power;

        void SpreadLevels(int levels)
        {
            foreach (var (i, (state, maxLevel)) in items.Index()) state.Level = Math.Min(maxLevel, 1 + (levels + i) / items.Count);
        }
    }

    /// <summary>Gives the rival new equipment in each slot where the present piece is worse than this quality.</summary>
    private static void Equip(PlayerData rival, EItemQuality quality)
    {
        foreach (var slot in ItemIds.GearSlots)
        {
            var wornPiece = rival.DevelopmentData.PackageData.GetEquippedInSlot(slot);
            if (wornPiece?.Config!.Quality >= (int)quality) continue;
            wornPiece?.EquipExt.IsEquipped = false;
            ResourceRules.AddItem(rival, ItemIds.Gear(slot, quality), 1, isEquipped: true);
        }
    }

    private static void ExchangeHeroes(PlayerData rival, Rand random)
    {
        var heroes = Playable();
        foreach (var hero in rival.DevelopmentData.PackageData.GetHeroes())
        {
            rival.UserAttributes.HeroId = hero.ConfigId = random.PickAny(heroes);
            heroes.Remove(hero.ConfigId);
        }
        rival.ResolveRows();
    }

    private static string NameOf(int id, PlayerData player) => ChooseUnlikePlayer(id, NameAt, name => NameRules.IsSame(name, player.UserAttributes.Name));

    private static int AvatarOf(int id, PlayerData player) => ChooseUnlikePlayer(id, AvatarAt, avatar => avatar == player.UserAttributes.AvatarId);

    /// <summary>Returns the name or avatar of a rival. If the player has the same one, the rival takes the first that no rival uses.</summary>
    private static T ChooseUnlikePlayer<T>(int id, Func<int, T> choose, Func<T, bool> isUsedByPlayer) =>
        isUsedByPlayer(choose(id)) ? choose(First + Count) : choose(id);

    /// <summary>Names and avatars are taken in the order of their tables, so that no two rivals share one.</summary>
    private static string NameAt(int id)
    {
        var names = BotNameConfigTable.Instance.GetAll();
        return names.Count == 0 ? $"Rival{id - First}" : names[(id - First) % names.Count].Name;
    }

    private static int AvatarAt(int id) =>
        AvatarConfigTable.Instance.GetAll() is { Count: > 0 } avatars ? avatars[(id - First) % avatars.Count].Id : 1;
}
