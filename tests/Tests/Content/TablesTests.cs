/*
 * Checks the game's tables and texts and the messages given for mistakes in them. MakeBook loads
 * the texts and adds the tables, and Report collects what the loading and the checks complain
 * about in faults, so a test compares that list with what it expects. One test reads the finished
 * files back through TableFiles.Read, a static delegate that must be put back afterwards; others
 * add wrong rows, write a wrong text file or build wrong action sets.
 */
using Content;
using Data;
using Xunit;

namespace Tests;

public sealed class TablesTests : IDisposable
{
    /// <summary>
    /// Taken when xUnit creates the instance, before the test body replaces the static delegate, so
    /// Dispose can put it back even when an assertion fails.
    /// </summary>
    private readonly Func<string, byte[]?> read = TableFiles.Read;
    private readonly List<string> faults = [];

    public void Dispose() => TableFiles.Read = read;

    [Fact]
    public void All_tables_of_the_game_pass_their_checks_and_can_be_read()
    {
        // Loading reports to the same list as the checks, so the empty list below also covers
        // mistakes found in the texts.
        var book = MakeBook();
        new TableChecks(book, Report).Run();
        Assert.Empty(faults);

        var files = book.Files.ToDictionary();
        // An unknown table name gives null here instead of an exception.
        TableFiles.Read = files.GetValueOrDefault;
        Assert.Null(TableFiles.FindDamaged());
        // The tables are found by reflection, so a new class whose name ends in Table is covered
        // at once. It needs a public GetAll and a constructor without parameters.
        var tables = typeof(ItemConfigTable).Assembly.GetTypes().Where(type => !type.IsAbstract && type.Name.EndsWith("Table")
            && type.GetMethod("GetAll") is not null);
        Assert.NotEmpty(tables);
        Assert.All(tables, table =>
            Assert.NotEmpty((System.Collections.IList)table.GetMethod("GetAll")!.Invoke(Activator.CreateInstance(table), null)!));

        // Hides a single table: a null from Read must make FindDamaged give that table's name.
        TableFiles.Read = table => table == nameof(ChapterChestConfig) ? null : files[table];
        Assert.Equal(nameof(ChapterChestConfig), TableFiles.FindDamaged());
    }

    /// <summary>Each of these rows would make something in the game fail without a message.</summary>
    [Fact]
    public void Mistakes_in_a_table_are_reported_with_row_and_column()
    {
        // The rows are added to the complete book, so they can clash with real ones: Id 1 is given
        // once here and still stands twice.
        var book = MakeBook();
        book.Add(ItemConfigTable.Instance,
            new ItemConfig { Id = 1 },
            new ItemConfig
            {
                Id = 60000, Name = "item.nobody", AccessTypes = [7], SocketCount = 5, Merge = new() { ItemId = 7 },
                DecomposeReturns = [new() { MainType = 3, SubType = 8, Number = 1 }]
            });
        book.Add(SkillConfigTable.Instance, new SkillConfig { Id = 10009, Level = 1, OwnerId = 1000, NextSkillId = 10100 });
        // Level 61 makes level 60 no longer the last, so the existing row 60 is reported for its
        // missing cost. Level 61 has a cost, but 62 brings no other attributes. Level 62 has no
        // next level and needs no cost.
        book.Add(EquipAttribConfigTable.Instance,
            new EquipAttribConfig { Id = 1000, Level = 61, UpgradeCost = [new() { MainType = 1, SubType = 1, Number = 1 }] },
            new EquipAttribConfig { Id = 1000, Level = 62 });
        // One row causes four messages: three about itself, and one about chapter 10010, which now
        // has 11 stages for 10 places.
        book.Add(LevelStageConfigTable.Instance, new LevelStageConfig { Id = 7200, ChapterId = 10010, PreStageId = 7000, WinDrops = [77] });
        book.Add(MagicConfigTable.Instance, new MagicConfig { Id = 4070, Level = 4, Kind = 1, Weight = 100, Element = 2, BuffIds = [4070] });
        book.Add(ChristmasSignConfigTable.Instance, new ChristmasSignConfig { Day = 32 });
        book.Add(DailyPurchaseGiftSignConfigTable.Instance, new DailyPurchaseGiftSignConfig { Id = 5, Day = 35 });
        // LevelGenId below equals this Id, so the stage is not reported as having no monsters,
        // unlike 7200.
        book.Add(LevelStageConfigTable.Instance, new LevelStageConfig { Id = 9050, BossDrops = [3020] });
        book.Add(LevelGenConfigTable.Instance, new LevelGenConfig
        {
            LevelGenId = 9050, RoomLevelIds = [9000], WaveSeconds = [20], EliteList = [new() { Time = 15, UnitId = 3000 }], BossList = [new() { Time = 40, UnitId = 2990 }],
        });
        book.Add(ItemConfigTable.Instance, new ItemConfig { Id = 60010, MainType = (int)EItemMain.MATERIAL });
        // The three rows share Id 99000, so the stage has its level and monsters, and only the
        // missing battle mode and the unknown LevelType 150 are left to report.
        book.Add(LevelStageConfigTable.Instance, new LevelStageConfig { Id = 99000 });
        book.Add(LevelGenConfigTable.Instance, new LevelGenConfig { LevelGenId = 99000, RoomLevelIds = [99000] });
        book.Add(LevelSetupConfigTable.Instance, new LevelSetupConfig { Id = 99000, LevelType = 150 });
        new TableChecks(book, Report).Run();

        string[] expected =
        [
            "ItemConfig 60010: Id is given and asked for nowhere",
            "LevelStageConfig 99000: Id belongs to no row of BattleMode.All",
            "LevelSetupConfig 99000: LevelType has no class with this LevelKind",
            "LevelSetupConfig 99000: LevelType has no row in LevelTraits",
            "ItemConfig 1: stands twice",
            "ItemConfig 60000: Name names the text 'item.nobody', which does not exist",
            "ItemConfig 60000: DecomposeReturns has (3, 8, 1), which names no item",
            "ItemConfig 60000: AccessTypes leads to the map, which never gives it",
            "ItemConfig 60000: SocketCount is more than windows have places for: a rune would vanish there",
            "ItemConfig 60000: Merge becomes or costs an item that does not exist",
            "SkillConfig (10009, 1): NextSkillId is no skill of the same owner",
            "EquipAttribConfig (1000, 60): UpgradeCost is empty, although there is a next level",
            "EquipAttribConfig (1000, 61): UpgradeCost buys nothing: the next level has the same attributes",
            "LevelStageConfig 7200: Id has no row of monsters, so its button would do nothing",
            "LevelStageConfig 7200: WinDrops or another list of drops names no group",
            "LevelStageConfig 7200: PreStageId is not the stage before",
            "LevelStageConfig 9050: BossDrops would come from a sweep alone: there is no boss",
            "LevelGenConfig 9050: MonsterList is empty, and the battle would never begin",
            "LevelGenConfig 9050: MonsterList or another list names the unit 2990, which does not exist",
            "ChapterConfig: Chapter 10010 has 11 stages, and its map places for 10: the others could never be played",
            "MagicConfig: The levels of card 4070 have different conditions: level 2 would be offered to players without level 1",
            "MagicConfig (4070, 4): BuffIds names no buff of this level",
            "ChristmasSignConfig: Ids must lie between 1 and 31",
            "DailyPurchaseGiftSignConfig 5: Day is above 31: it would count as claimed with an earlier one",
        ];
        // Both sides are sorted, so the order of the checks does not matter, but a missing,
        // additional or repeated message still fails the test.
        Assert.Equal(expected.Order(), faults.Order());
    }

    [Fact]
    public void Mistakes_in_a_text_are_reported_with_file_and_line()
    {
        var folder = Directory.CreateTempSubdirectory("fivefold").FullName;
        try
        {
            var file = Path.Combine(folder, "Hub.txt");
            File.WriteAllText(file, """
                good
                  EN {0} of {1}
                  ZH {1} {0}
                  HK {1} {0}
                  KR {1} {0} {1}
                  JP {1} {0}

                bad
                  EN {0} of {1}
                  ZH {1}
                  HK {1} {0}
                  JP {1} {0}
                good
                  EN a
                  ZH a
                  HK a
                  KR a
                  JP a
                """);
            // The constructor itself reads the folder and reports, so the object is not needed.
            _ = new Texts(folder, Report);
            Assert.Equal(
            [
                $"{file}(8): 'bad' has no KR", $"{file}(8): 'bad' has other placeholders in some languages than in others", $"{file}(13): 'good' stands twice",
            ], faults);
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    [Theory]
    [InlineData(UnitIds.Sporeling, "model/unit/2000 has no movement for 'Attack2'")]
    [InlineData(2990, "The actions 2990 belong to no unit")]
    public void Actions_without_a_movement_or_a_unit_are_reported(int actionSet, string message)
    {
        // The whole chain stands inside the lambda, so the fault may come from the constructor or
        // from either Attack. For the Sporeling, it is the second Attack that asks for 'Attack2'.
        var fault = Assert.Throws<InvalidDataException>(() => new ActionSetBuilder(new BattleBook(MakeBook()), actionSet).Attack().Attack());
        Assert.StartsWith(message, fault.Message);
    }

    /// <summary>
    /// Builds a new book on each call. Texts come first because the book takes them in its
    /// constructor.
    /// </summary>
    private TableBook MakeBook()
    {
        var book = new TableBook(new Texts(Project.FullPath("src/Content/Texts"), Report), Report);
        Tables.AddAll(book);
        return book;
    }

    /// <summary>
    /// The expected messages in the tests rely on this joining by a colon and a space.
    /// </summary>
    private void Report(string location, string text) => faults.Add($"{location}: {text}");
}
