using Data;

namespace Content;

/// <summary>What monsters, stages, chests and reward packs give.</summary>
internal static class Drops
{
    /// <summary>The chance of a drop that always comes, in 10,000.</summary>
    public const int Always = 10_000;

    /// <summary>Reward packs.</summary>
    public const int IdlePack = IdleRules.Pack, Surprise = 1010, IdleChest = IdleRules.Chest;

    /// <summary>The groups from this id on are those that battles roll, which read only the first entry of each.</summary>
    public const int FirstOfBattles = 3000;

    /// <summary>Drop groups of monsters.</summary>
    public const int SomeExperience = 3000, SomePickup = 3001, SomeMaterial = 3002, SomeGold = 3003, ManyMaterials = 3004, LittleExperience = 3005;
    public const int EliteExperience = 3010, EliteGold = 3011, EliteShard = 3012, BossExperience = 3020, BossKey = 3021;

    /// <summary>Drop groups with the tokens of modes and events.</summary>
    public const int Halloween = 5010, Christmas = 5020, SpringFestival = 5060, Hoard = 5061;
    public const int WorldBoss = 5080, Tower = 5090, TowerKey = 5091, NewFloor = 5092, Team = 5100, Arena = 5110;

    /// <summary>Ids that stand for money among the candidates of a drop group.</summary>
    private const int Gold = 1, Gems = 2, Experience = ItemIds.Experience;

    /// <summary>Drop groups of the map. The experience in them raises the level of the player, not that of the hero in the battle.</summary>
    public const int FirstWinGems = 4000, FirstWinStones = 4001, FirstWinManyGems = 4002, Loss = 4200;

    public static int WinExperience(int stageIndex) => 4100 + stageIndex;

    public static int WinGold(int stageIndex) => 4150 + stageIndex;

    /// <summary>Drop group with fragments of a hero. On average every second victory in a stage of the difficulty map gives them.</summary>
    public static int Fragments(int stageIndex) => 4300 + stageIndex;

    public static int GoldMode(int stageIndex) => 4140 + stageIndex;

    /// <summary>Drop group with the gems of the gold mode. Only sweeps roll it: in a battle every thief drops what he carries.</summary>
    public static int GemsOfThieves(int stageIndex) => 4145 + stageIndex;

    public static int Endless(int stageIndex) => 5070 + stageIndex;

    public static int WorldBossGems(int stageIndex) => 5081 + stageIndex;

    /// <summary>Number of stages on both maps together.</summary>
    private static readonly int StageCount = StageIds.Map.Length + StageIds.DifficultMap.Length;

    private static readonly int[] IdleMaterials =
    [
        ItemIds.HeroStone, ItemIds.StrengtheningStone, ItemIds.LeafOfLife, ItemIds.PetFood,
        ItemIds.StarStone, ItemIds.TempleShard, ItemIds.BreakthroughStone, ItemIds.RefiningDust, ItemIds.CompanionTreat,
    ];

    public static void AddTo(TableBook book)
    {
        book.Add(RandomDropGroupConfigTable.Instance, Single());

        // Drop groups of the reward packs. No pack rolls the last one of the idle chest.
        int[] idleGroups = [1000, 1001], chestGroups = [1010, 1011, 1012], surpriseGroups = [1020];
        book.Add(RandomDropGroupConfigTable.Instance, idleGroups.Concat(chestGroups).Concat(surpriseGroups).SelectMany(
            group => Weighted(group, weights: [60, 30, 10], minCount: 2, maxCount: 5, IdleMaterials[..4], IdleMaterials[4..8], IdleMaterials[8..])));
        book.Add(RewardPackConfigTable.Instance, Pack(IdlePack, EItemQuality.BLUE, idleGroups), Pack(IdleChest, EItemQuality.PURPLE, chestGroups[..2]),
            Pack(Surprise, EItemQuality.BLUE, surpriseGroups));
        AddChests(book);
    }

    /// <summary>Groups with one entry, whose weight is a chance in 10,000.</summary>
    private static IEnumerable<RandomDropGroupConfig> Single() =>
    [
        // In the boss modes every hit on the boss can drop experience: there are no other monsters to get it from. The boss of the spring festival also drops
        // tokens.
        Entry(BattleMode.BossHitDrops, chance: 3000, count: 1, Experience),
        Entry(BattleMode.SoloBossHitDrops, chance: 3000, count: 1, ItemIds.SpringFestivalToken),

        Entry(SomeExperience, chance: 8000, count: 1, Experience),
        Entry(LittleExperience, chance: 3000, count: 1, Experience),
        Entry(SomePickup, chance: 300, count: 1, ItemIds.Bomb, ItemIds.Magnet, ItemIds.HealingHeart, ItemIds.FlaskOfFury),
        Entry(SomeMaterial, chance: 300, count: 1, ItemIds.HeroStone, ItemIds.StrengtheningStone, ItemIds.LeafOfLife),
        Entry(SomeGold, chance: 5000, count: 10, Gold),
        Entry(ManyMaterials, chance: 1000, count: 1, IdleMaterials),
        Entry(EliteExperience, Always, count: 3, Experience),
        Entry(EliteGold, chance: 5000, count: 50, Gold),
        Entry(EliteShard, chance: 5000, count: 3, ItemIds.Shard(EItemQuality.WHITE)),
        Entry(BossExperience, Always, count: 10, Experience),
        Entry(BossKey, chance: 5000, count: 1, ItemIds.OakKey, ItemIds.RoyalKey),

        Entry(FirstWinGems, Always, count: 50, Gems),
        Entry(FirstWinStones, Always, count: 5, ItemIds.HeroStone),
        Entry(FirstWinManyGems, Always, count: 100, Gems),
        Entry(Loss, Always, count: 5, Experience),
        .. Enumerable.Range(0, StageCount).Select(stageIndex => Entry(WinExperience(stageIndex), Always, 60 + 12 * stageIndex, Experience)),
        .. Enumerable.Range(0, 5).Select(stageIndex => Entry(GoldMode(stageIndex), Always, 1500 << stageIndex, Gold)),
        .. Enumerable.Range(0, 5).Select(stageIndex => Entry(GemsOfThieves(stageIndex), chance: 2000, 1 + stageIndex, Gems)),
        .. Enumerable.Range(0, StageCount).Select(stageIndex => Entry(WinGold(stageIndex), Always, 300 + 200 * stageIndex, Gold)),

        .. Enumerable.Range(0, StageIds.DifficultMap.Length).Select(stageIndex =>
            Entry(Fragments(stageIndex), Always / 2, count: 2, ItemIds.Fragment(Heroes.Winnable[stageIndex % Heroes.Winnable.Length]))),

        Entry(Halloween, Always, count: 10, ItemIds.HalloweenToken),
        Entry(Christmas, Always, count: 10, ItemIds.ChristmasToken),
        Entry(SpringFestival, Always, count: 10, ItemIds.SpringFestivalToken),

        // Dropped when the boss dies. A player who needs the whole time for him gets as much from the single hits.
        Entry(Hoard, Always, count: 60, ItemIds.SpringFestivalToken),
        .. Enumerable.Range(0, 5).Select(stageIndex => Entry(Endless(stageIndex), Always, 10 + 2 * stageIndex, ItemIds.EndlessToken)),
        Entry(WorldBoss, Always, count: 10, ItemIds.BossToken),
        .. Enumerable.Range(0, 5).Select(stageIndex => Entry(WorldBossGems(stageIndex), Always, 10 + 10 * stageIndex, Gems)),

        // The tokens of one week, with a victory on every floor, buy all that the tower's shop sells in a week. Those for floors that are cleared for the first
        // time pay for the goods that it sells only once.
        Entry(Tower, Always, count: 5, ItemIds.TowerToken),
        Entry(NewFloor, Always, count: 15, ItemIds.TowerToken),
        Entry(TowerKey, Always, count: 1, ItemIds.RuneKey),
        Entry(Team, Always, count: 10, ItemIds.TeamToken),
        Entry(Arena, Always, count: 10, ItemIds.ArenaToken),
    ];

    /// <summary>Adds six chests: three with equipment of rising quality, and one each for heroes, pets and runes. Every tenth draw is a good one.</summary>
    private static void AddChests(TableBook book)
    {
        var heroes = Heroes.All.Where(CanBeWon).ToArray();
        var pets = Pets.All.Select(pet => pet.Id).Where(CanBeWon).ToArray();
        int[][] runes =
        [
            .. Enumerable.Range(0, ItemIds.RuneTiers).Select(tier => Enumerable.Range(0, ItemIds.RuneKinds).Select(kind => ItemIds.Rune(kind, tier)).ToArray()),
        ];

        AddChest(ShopIds.OakChest, [GearOf(0), GearOf(1), GearOf(2)], best: GearOf(2));
        AddChest(ShopIds.RoyalChest, [GearOf(1), GearOf(2), GearOf(3)], best: GearOf(3));
        AddChest(ShopIds.DragonChest, [GearOf(2), GearOf(3), GearOf(4), GearOf(5)], best: GearOf(4));
        AddChest(ShopIds.RuneChest, runes, best: runes[2]);
        AddLuckyChest(ShopIds.HeroChest, heroes);
        AddLuckyChest(ShopIds.PetChest, pets);

        bool CanBeWon(int item) => book.Rows<ItemConfig>()[item].Merge is not null;

        void AddChest(int chest, int[][] ordinary, int[] best)
        {
            book.Add(RandomDropGroupConfigTable.Instance, Weighted(UsualDraw(chest), weights: [60, 30, 8, 2], minCount: 1, maxCount: 1, ordinary));
            book.Add(RandomDropGroupConfigTable.Instance, Entry(TenthDraw(chest), Always, count: 1, best));
            AddDraws(book, chest);
        }

        // Mostly gives fragments, and with a chance of 5 per cent a whole hero or pet.
        void AddLuckyChest(int chest, int[] heroesOrPets)
        {
            var fragments = Entry(UsualDraw(chest), chance: 95, count: 5, [.. heroesOrPets.Select(ItemIds.Fragment)]);
            book.Add(RandomDropGroupConfigTable.Instance, fragments, Entry(UsualDraw(chest), weight: 5, count: 1, index: 2, heroesOrPets));
            book.Add(RandomDropGroupConfigTable.Instance, Entry(TenthDraw(chest), Always, count: 1, heroesOrPets));
            AddDraws(book, chest);
        }
    }

    private static int[] GearOf(int quality) => [.. ItemIds.GearSlots.Select(slot => ItemIds.Gear(slot, (EItemQuality)quality))];

    /// <summary>Drop groups of a chest: that of every tenth draw, and that of all others.</summary>
    private static int UsualDraw(int chest) => 2000 + 10 * chest;

    private static int TenthDraw(int chest) => UsualDraw(chest) + 1;

    private static void AddDraws(TableBook book, int chest)
    {
        const int tenth = RandomDropConfig.DrawsPerRound - 1;
        book.Add(RandomDropConfigTable.Instance, Enumerable.Range(0, RandomDropConfig.DrawsPerRound).Select(draw => new RandomDropConfig
        {
            Id = chest,
            Count = draw,
            Tip = $"chest.tip.{chest}.{(draw == tenth ? tenth : 0)}",
            DropGroupIds = [draw == tenth ? TenthDraw(chest) : UsualDraw(chest)],
            RollCounts = [1],
        }));
    }

    private static RewardPackConfig Pack(int id, EItemQuality quality, int[] groups) => new()
    {
        Id = id,
        Name = $"pack.{id}",
        Desc = $"pack.{id}.d",
        Icon = $"icon/item/{ItemIds.SupplyChest}",
        Quality = (int)quality,
        DropGroupIds = [.. groups],
        RollCounts = [.. groups.Select(_ => 1)],
    };

    /// <summary>Makes a drop group from common to rare entries. One of them is drawn by the weights, and then one of its items.</summary>
    private static IEnumerable<RandomDropGroupConfig> Weighted(int group, int[] weights, int minCount, int maxCount, params int[][] entries) =>
        entries.Select((candidates, i) => new RandomDropGroupConfig
        {
            Id = group,
            EntryIndex = i + 1,
            Weight = weights[i],
            Candidates = [.. candidates],
            MinCount = minCount,
            MaxCount = maxCount,
        });

    private static RandomDropGroupConfig Entry(int group, int chance, int count, params int[] candidates) =>
        Entry(group, chance, count, index: 1, candidates);

    private static RandomDropGroupConfig Entry(int group, int weight, int count, int index, int[] candidates) =>
        new() { Id = group, EntryIndex = index, Weight = weight, Candidates = [.. candidates], MinCount = count, MaxCount = count };
}
