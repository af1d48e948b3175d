using Data;
using static Content.Goods;
using static Data.PetIds;

namespace Content;

/// <summary>The pets that follow the hero.</summary>
internal static class Pets
{
    /// <summary>Highest level, at which a pet gets its third star.</summary>
    private const int MaxLevel = 150;

    /// <summary>Number of levels that raise the attributes by the full step.</summary>
    private const int FastLevels = 30;

    /// <summary>Levels above <see cref="FastLevels"/> raise the attributes only by the step divided by this number.</summary>
    private const int SlowStepDivisor = 4;

    /// <summary>The pet that only appears in stories: players cannot win it.</summary>
    private const int StoryPet = Glimmer;

    public static readonly (int Id, EElementType Element)[] All =
    [
        (Kindle, EElementType.FIRE), (Chick, EElementType.ICE), (Grumble, EElementType.LIGHTNING), (Frog, EElementType.POISON),
        (Hoo, EElementType.WIND), (Magma, EElementType.FIRE), (Sleet, EElementType.ICE), (Jolt, EElementType.LIGHTNING),
        (Whiff, EElementType.POISON), (Swirl, EElementType.WIND), (Flurry, EElementType.ICE), (Static, EElementType.LIGHTNING),
        (Truffle, EElementType.POISON), (Wisp, EElementType.WIND), (Nari, EElementType.ICE), (Glimmer, EElementType.LIGHTNING),
    ];

    public static void AddTo(TableBook book)
    {
        foreach (var (pet, element) in All)
        {
            book.Add(ItemConfigTable.Instance, new ItemConfig
            {
                Id = pet,
                Name = $"item.{pet}",
                Desc = $"item.{pet}.d",
                Icon = $"icon/pet/{pet}",
                Portrait = $"icon/pet/{pet}",
                MainType = (int)EItemMain.PET,

                // In the order of the ids, qualities rise from green to red and then begin again.
                Quality = (int)EItemQuality.GREEN + (pet - Kindle) / 10 % 5,
                StackLimit = 1,
                AccessTypes = [AccessTypes.PetShop],
                Merge = pet != StoryPet ? new() { Count = 10, ItemId = ItemIds.Fragment(pet) } : null,
            });
            book.Add(UnitConfigTable.Instance, new UnitConfig
            {
                Id = pet,
                Name = $"item.{pet}",
                Desc = $"item.{pet}.d",
                Icon = $"icon/pet/{pet}",
                IsStoryOnly = pet == StoryPet,
                ModelAsset = $"model/pet/{pet}",
                PreviewModelAsset = $"model/show/{pet}",
                Height = 2,
                Radius = 0.5f,
                ModelScale = 1,
                ActionSetId = pet,
                ActionGroup = 1,
                TeamActionGroup = 1,
                Element = (int)element,
                UnitType = (int)EUnitType.PET,
                BuffImmunity = UnitConfig.ImmuneToAll,
                NameBoxHeight = 2.4f,
                TreePath = "tree/pet",
            });
            book.Add(HeroLevelAttribTable.Instance, Heroes.BaseAttributes(pet, 1, element));
            book.Add(UnitLevelTable.Instance, Enumerable.Range(1, MaxLevel).Select(level =>
                new UnitLevelConfig
                {
                    Id = pet, Level = level, Damage = Grown(20, level), MoveSpeed = 6000, RotationSpeed = 8000, AttackSpeed = 1000,
                    AttackRange = 600
                }));
            book.Add(EquipAttribConfigTable.Instance, Enumerable.Range(1, MaxLevel).Select(level => new EquipAttribConfig
            {
                Id = pet,
                Level = level,
                Health = Grown(40, level),
                Damage = Grown(2, level),

                // The fragments must come first: the bar of the pet's cell shows the first price.
                UpgradeCost = level < MaxLevel ? [Item(ItemIds.Fragment(pet), level <= FastLevels ? 1 : 2), Item(ItemIds.PetFood, 4 * level)] : [],
            }));
        }
    }

    private static int Grown(int step, int level) => level <= FastLevels ? step * level : step * FastLevels + step * (level - FastLevels) / SlowStepDivisor;
}
