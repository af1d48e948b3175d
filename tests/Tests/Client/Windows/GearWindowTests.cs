/*
 * Plays the windows for equipment, shards and runes by taps and button clicks, and checks both
 * what they show and what becomes of the player's data. A test stocks the player with Give,
 * GiveAll and SetGold, which go through ChangeBoth so that client and server start alike, then
 * opens a window and presses its buttons. Game.Run lets game time pass where something has to
 * finish before the next step. A change to the client's copy alone has to come after
 * AssertAgreement, or in a test that does without it.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The windows in which equipment is upgraded, with the game's own server.</summary>
public sealed class GearWindowTests : HubTestBase
{
    private const int Stone = ItemIds.StrengtheningStone, BreakStone = ItemIds.BreakthroughStone, Dust = ItemIds.RefiningDust, Rune = 11000;

    [Fact]
    public void A_piece_is_strengthened_as_far_as_the_money_goes()
    {
        var piece = Give(EItemEquipSub.MainWeapon, EItemQuality.WHITE);
        GiveAll(Stone, 3);
        // The first level costs exactly these 27 gold, so the first click ends at level 2 with
        // nothing left. The second cannot pay: it opens the window of sources and leaves the level
        // alone.
        SetGold(27);
        var window = Game.Open<EquipUpgradeWnd>(opened => opened.Bind(piece));
        Game.Click<EquipUpgradeWnd>("ButtonUpgrade");
        Assert.Equal((2, 0), (piece.EquipExt.Level, Player.UserAttributes.Gold));
        Game.Click<EquipUpgradeWnd>("ButtonUpgrade");
        Assert.Equal((2, true), (piece.EquipExt.Level, Window<ItemAccessWnd>.Exist));

        SetGold(330);
        // SetGold changes the data behind the open window, so the prices have to be drawn anew
        // before they are read.
        WindowManager.RefreshAll();
        // Both are read before the click, because the purchase changes them. ToList matters here,
        // as a lazy Select would read the texts only after the click.
        var (gold, price) = (Player.UserAttributes.Gold, window.PriceAuto.ShownCells().Select(static cell => cell.TextPrice.Text).ToList());
        Game.Click<EquipUpgradeWnd>("ButtonAuto");
        Assert.Equal((4, "Level 4 / 60"), (piece.EquipExt.Level, window.Sheet.TextLevel.Text));
        // The button has said what all levels together cost.
        Assert.Equal($"{gold - Player.UserAttributes.Gold}", price[0]);
        AssertAgreement();

        // At the highest level no request is sent.
        piece.EquipExt.Level = 60;
        // The level was set on the client's piece alone, so the two sides differ from here on and
        // AssertAgreement has to stand before this.
        Game.Click<EquipUpgradeWnd>("ButtonUpgrade");
        Assert.Equal("This is its highest level", Window<MessageTipWnd>.Instance!.TextTip.Text);
    }

    [Fact]
    public void Wearing_a_piece_takes_off_the_last_one_and_a_locked_piece_shows_it()
    {
        var old = Give(EItemEquipSub.Hat, EItemQuality.WHITE);
        var piece = Give(EItemEquipSub.Hat, EItemQuality.BLUE);
        var window = Game.Open<EquipUpgradeWnd>(opened => opened.Bind(old));
        Game.Click<EquipUpgradeWnd>("ButtonLocked");
        Assert.Equal((true, true, false), (old.EquipExt.Locked, window.ButtonUnlock.Object.Active, window.ButtonLocked.Object.Active));
        Game.Click<EquipUpgradeWnd>("ButtonEquiped");
        Assert.Equal((true, false), (old.EquipExt.IsEquipped, Window<EquipUpgradeWnd>.Exist));

        var closed = 0;
        // Putting the first hat on has closed the window, so it is opened again for the second.
        Game.Open<EquipUpgradeWnd>(opened => opened.Bind(piece));
        Window<EquipUpgradeWnd>.OnClose = () => closed++;
        Game.Click<EquipUpgradeWnd>("ButtonEquiped");
        // A slot holds one worn piece, so the white hat comes off without a click of its own. The
        // window reports its closing exactly once.
        Assert.Equal((false, true, 1), (old.EquipExt.IsEquipped, piece.EquipExt.IsEquipped, closed));
        AssertAgreement();
    }

    /// <summary>An affix adds to the values only from a certain level of the piece on.</summary>
    [Theory]
    [InlineData(9, "540  <color=#B6F06A>+60</color>", "Level 10: Level stats +4%")]
    [InlineData(10, "<color=#B6F06A>(+4%)</color>  624  <color=#B6F06A>+62</color>", "Level stats +4%")]
    public void Affixes_are_unlocked_by_the_level_of_the_equipment(int level, string health, string affix)
    {
        // At level 9 the piece has 540 health and the next level adds 60. At level 10 that makes
        // 600, which the affix raises by 4 percent to 624, and the next gain of 60 becomes 62.4,
        // shown as 62.
        var piece = Give(EItemEquipSub.Hat, EItemQuality.GREEN);
        piece.EquipExt.Level = level;
        // The second affix no longer exists in the tables.
        piece.EquipExt.Affixes = [102, 9999, 101];
        piece.EquipExt.RefinementId = 0;
        var sheet = Game.Open<EquipUpgradeWnd>(window => window.Bind(piece)).Sheet;
        // Three affixes are set but two lines remain, because the unknown id 9999 is passed over.
        // Without a refinement id the section of additional attributes stays hidden.
        Assert.Equal(
            (health, affix, 2, false),
            (Lines(sheet.UIQualityItemBasicAttrib)[0].TextAttribValue.Text, Lines(sheet.UIQualityItemAffixAttrib)[0].TextAttribValue.Text,
                Lines(sheet.UIQualityItemAffixAttrib).Length, sheet.GridAdditionalAttrib.Object.Active));
        // A green hat has one open socket of four. The test of the runes relies on this, too.
        Assert.Equal([false, true, true, true], sheet.SocketItems.Select(socket => socket.ImageLock.Object.Active));
    }

    /// <summary>Attributes that exist for every element are shown in one line.</summary>
    [Fact]
    public void A_piece_of_equipment_lists_all_its_attributes()
    {
        foreach (var slot in ItemIds.GearSlots)
        {
            var piece = Give(slot, EItemQuality.PURPLE);
            var values = EquipAttribConfigTable.Instance.GetFirst(piece.ConfigId)!;
            // Four of the elements are taken out of the expected list, so that damage which exists
            // for every element counts as one line. Attributes that are zero get no line.
            var expectedLines = UIHelper.ListedAttributes.Except([EPA.IceDamage, EPA.LightningDamage, EPA.PoisonDamage, EPA.WindDamage]).Count(attribute => values[attribute] > 0);
            // The slot stands on both sides so that a failure names the piece it happened with.
            Assert.Equal((slot, expectedLines), (slot, Lines(Game.Open<EquipUpgradeWnd>(window => window.Bind(piece)).Sheet.UIQualityItemBasicAttrib).Length));
        }
    }

    /// <summary>The price rises with each time, unmarked affixes stay, and the new texts appear in the order in which they were marked.</summary>
    [Fact]
    public void Only_the_selected_affixes_are_refined()
    {
        var piece = Give(EItemEquipSub.Hat, EItemQuality.RED);
        // All rows start with the same affix and thus the same tone, so that a new affix can be
        // told by its tone in Seen.
        ChangeBoth(player => player.DevelopmentData.PackageData.GetItem(piece.Id)!.EquipExt.Affixes = [101, 101, 101]);
        GiveAll(Dust, 3);
        SetGold(5000);
        var window = Game.Open<EquipRefinementWnd>(opened => opened.Bind(piece));
        var rows = Lines(window.UIQualityItemAffixAttrib);
        // A second tap takes the mark away again. Row 1 is marked and unmarked, which leaves row 2
        // and then row 0.
        foreach (var index in new[] { 1, 2, 1, 0 }) GameScreen.Tap(rows[index].Object);
        Game.Click<EquipRefinementWnd>("ButtonRefinement");
        Assert.Equal((101, "Refined 1 time", 1, 4500), (piece.EquipExt.Affixes[1], window.TextCount.Text, piece.EquipExt.RefineCount, Player.UserAttributes.Gold));
        // The data has changed already, but the texts follow one by one: row 2 was marked first
        // and is new, while row 0 still shows its old affix.
        Assert.Equal(["old", "old", "red"], Seen());
        // This touch comes while the texts are still changing, and must not start a second
        // refinement.
        Game.Touch(window.ButtonRefinement);
        Assert.Equal(1, piece.EquipExt.RefineCount);
        Game.Run(0.4f);
        Assert.Equal(["red", "old", "red"], Seen());
        Game.Click<EquipRefinementWnd>("ButtonRefinement");
        // Two attempts at a rising price use up the three dust, so the next click opens the window
        // of sources and refines nothing.
        Assert.Equal((0, 2), (Player.DevelopmentData.PackageData.GetItemCount(Dust), piece.EquipExt.RefineCount));
        AssertAgreement();

        Game.Click<EquipRefinementWnd>("ButtonRefinement");
        Assert.Equal((true, 2), (Window<ItemAccessWnd>.Exist, piece.EquipExt.RefineCount));

        string[] Seen() => [.. rows.Select(row => ((UIElement)row.Transform).Tone == "fine" ? "old" : "red")];
    }

    /// <summary>Opens the window as a player does, by a tap on the empty socket.</summary>
    [Fact]
    public void Runes_go_into_sockets_and_come_out_again()
    {
        var piece = Give(EItemEquipSub.Hat, EItemQuality.GREEN);
        GiveAll(Rune, 2);
        var sheet = Game.Open<EquipUpgradeWnd>(opened => opened.Bind(piece)).Sheet;
        GameScreen.Tap(sheet.SocketItems[0].Object);
        Game.Run(0.2f);
        var window = Window<RuneSocketWnd>.Instance!;
        Choose(window.BagList.Cells.Single());
        Game.Click<RuneTipWnd>("ButtonEquiped");
        Assert.Equal((Rune, Rune, 1, false),
            (piece.EquipExt.Runes.Single(), window.SocketItems[0].Rune, Player.DevelopmentData.PackageData.GetItemCount(Rune), Window<RuneTipWnd>.Exist));

        Game.Click<RuneDevelopWnd>("ButtonClose");
        // The sheet is the one opened at the start, and has to show the new rune without being
        // bound again.
        Assert.Equal((false, Rune), (Window<RuneSocketWnd>.Exist, sheet.SocketItems[0].Rune));

        Game.Click<EquipUpgradeWnd>("ButtonSoket");
        Game.Run(0.2f);
        // The first socket window was closed, so the instance has to be fetched again.
        window = Window<RuneSocketWnd>.Instance!;
        Choose(window.BagList.Cells.Single());
        Game.Click<RuneTipWnd>("ButtonEquiped");
        Assert.Equal(("It has no free socket", 1), (Window<MessageTipWnd>.Instance!.TextTip.Text, piece.EquipExt.Runes.Count));

        // A tap on the filled socket opens the tip with the button that takes the rune out, after
        // which both runes are back in the bag.
        GameScreen.Tap(window.SocketItems[0].RewardItem.Object);
        Game.Run(0.1f);
        Game.Click<RuneTipWnd>("ButtonUnEquiped");
        Assert.Equal((0, 2), (piece.EquipExt.Runes.Count, Player.DevelopmentData.PackageData.GetItemCount(Rune)));
        AssertAgreement();
    }

    [Fact]
    public void Materials_are_merged_once_or_as_often_as_the_stack_allows()
    {
        // Three shards make one of the next quality. One merge turns 10 into 7 and 1, and the
        // automatic one then uses six of the seven for two more, which leaves 1 and 3.
        GiveAll(ItemIds.Shard(EItemQuality.WHITE), 10);
        // Nothing comes after the finest shard, so it cannot be merged.
        GiveAll(ItemIds.Shard(EItemQuality.PHANTOM), 1);
        var window = Game.Open<EquipMergeWnd>();
        Assert.Equal([true, false], window.BagList.Cells.Select(cell => cell.Locked));
        // The finest shard comes first and is locked, so the white stack is the last cell.
        Choose(window.BagList.Cells.Last());
        Game.Click<EquipMergeWnd>("ButtonMerge");
        Game.Run(1);
        Assert.Equal((7, 1), Count());
        Game.Click<EquipMergeWnd>("ButtonMergeAuto");
        Game.Run(1);
        Assert.Equal((1, 3), Count());
        AssertAgreement();

        foreach (var button in new[] { "ButtonMerge", "ButtonMergeAuto" })
        {
            Game.Click<EquipMergeWnd>(button);
            Assert.True(Window<ItemAccessWnd>.Exist);
            // If it stayed open, the check for the second button would pass without that button
            // doing anything.
            Game.Click<ItemAccessWnd>("ButtonClose");
        }

        static (int, int) Count() => (ShardsOf(EItemQuality.WHITE), ShardsOf(EItemQuality.GREEN));

        static int ShardsOf(EItemQuality quality) => Player.DevelopmentData.PackageData.GetItemCount(ItemIds.Shard(quality));
    }

    /// <summary>Client and server agree whether the merging succeeds or not. A stack that is used up is no longer selected.</summary>
    [Fact]
    public void Merging_runes_can_fail()
    {
        // Nine runes are three merges of three: one by hand, which leaves six, and two by the
        // automatic button. The runes are spent whether a merge succeeds or not.
        GiveAll(Rune, 9);
        var window = Game.Open<RuneMergeWnd>();
        Choose(window.BagList.Cells.Single());
        Assert.Equal("Success 60%", window.ForgeWork.TextSuccessRate.Text);
        Game.Click<RuneMergeWnd>("ButtonMerge");
        Game.Run(1);
        Assert.Equal(6, Player.DevelopmentData.PackageData.GetItemCount(Rune));
        Game.Click<RuneMergeWnd>("ButtonAutoMerge");
        Game.Run(1);
        Assert.Equal((0, false, true), (Player.DevelopmentData.PackageData.GetItemCount(Rune), window.Answers.Object.Active, Window<RewardWnd>.Exist));
        AssertAgreement();
    }

    [Theory]
    [InlineData("ButtonMerge")]
    [InlineData("ButtonAutoMerge")]
    public void A_player_whose_runes_fall_apart_is_told(string button)
    {
        GiveAll(Rune, 3);
        Choose(Game.Open<RuneMergeWnd>().BagList.Cells.Single());
        // Six of ten merges succeed.
        Server.Random = new Rand(Enumerable.Range(1, 100).First(static seed => new Rand(seed).Range(0, 1000) >= 600));
        // Three runes allow one merge, so with either button a single draw decides: 599 would
        // succeed, 600 fails. The server gets a fresh generator, as the one used in the search has
        // already made its first draw.
        Game.Click<RuneMergeWnd>(button);
        Game.Run(1);
        Assert.Equal((0, "The runes fell apart"), (Player.DevelopmentData.PackageData.GetItemCount(Rune + 1), Window<MessageTipWnd>.Instance?.TextTip.Text));
    }

    /// <summary>Each failure raises the chance until it is certain. The gold that the earlier levels have cost comes back.</summary>
    [Fact]
    public void A_breakthrough_of_worn_equipment_succeeds_after_enough_attempts()
    {
        var piece = Give(EItemEquipSub.Hat, EItemQuality.RED);
        var id = piece.ConfigId;
        // The breakthrough changes the piece in place, so this object can be read before and after
        // it.
        var state = piece.EquipExt;
        ChangeBoth(player =>
        {
            var pieceState = player.DevelopmentData.PackageData.GetItem(piece.Id)!.EquipExt;
            pieceState.Level = 3;
            pieceState.EquipState = 1;
        });
        GiveAll(BreakStone, 1000);
        SetGold(0);
        var cell = Game.Open<EquipBreakWnd>().BagList.Cells.Single(cell => cell.Item == piece);
        Choose(cell);
        var attempts = 0;
        // Luck must be 0 at first, 5 after one failure and 10 after two. An attempt that did not
        // go through would leave it unchanged and fail the check, which keeps the loop from
        // running for ever.
        while (piece.ConfigId == id)
        {
            Assert.Equal(5 * attempts, state.Luck);
            Game.Click<EquipBreakWnd>("ButtonMerge");
            Game.Run(3.1f);
            attempts++;
        }
        var levels = EquipAttribConfigTable.Instance;
        // Each attempt takes 7 stones. The piece was at level 3 and the gold at 0, so the refund
        // is the price of the steps from 1 to 2 and from 2 to 3.
        Assert.Equal(
            (id + 1, 1, true, 0, 1000 - 7 * attempts, levels.Get(id, 1)!.UpgradeCost[0].Number + levels.Get(id, 2)!.UpgradeCost[0].Number),
            (piece.ConfigId, state.Level, state.IsEquipped, state.Luck, Player.DevelopmentData.PackageData.GetItemCount(BreakStone), Player.UserAttributes.Gold));
        var window = Window<EquipBreakWnd>.Instance!;
        Assert.Equal((true, false), (window.BagList.Cells.Single(cell => cell.Item == piece).Locked, window.Answers.Object.Active));
        AssertAgreement();
    }

    [Fact]
    public void Refined_extras_are_lost_in_a_breakthrough_only_if_the_player_agrees()
    {
        var piece = Give(EItemEquipSub.Hat, EItemQuality.WHITE);
        ChangeBoth(player =>
        {
            // The refinement makes the window ask first, and the highest luck makes the first
            // breakthrough certain.
            var state = player.DevelopmentData.PackageData.GetItem(piece.Id)!.EquipExt;
            (state.RefineCount, state.Luck) = (1, DevelopmentRules.MaxLuck);
        });
        GiveAll(BreakStone, 100);
        Choose(Game.Open<EquipBreakWnd>().BagList.Cells.Single(cell => cell.Item == piece));
        Game.Click<EquipBreakWnd>("ButtonMerge");
        Game.Click<MessageWnd>("ButtonCancel");
        Assert.Equal(100, Stones());

        Game.Click<EquipBreakWnd>("ButtonMerge");
        Game.Click<MessageWnd>("ButtonConfirm");
        Game.Run(3.1f);
        // An attempt costs 2 stones for the white piece and 3 for the next quality, hence 100, 98
        // and 95.
        Assert.Equal(98, Stones());
        // Further attempts need no further answer.
        Window<RewardWnd>.Close();
        Game.Click<EquipBreakWnd>("ButtonMerge");
        Game.Run(3.1f);
        Assert.Equal((95, false), (Stones(), Window<MessageWnd>.Exist));

        int Stones() => Player.DevelopmentData.PackageData.GetItemCount(BreakStone);
    }

    /// <summary>
    /// Raises the click on the cell itself instead of tapping the screen, then lets time pass so
    /// that whatever the click opens is there for the next step.
    /// </summary>
    private void Choose(PackageMainItem cell)
    {
        cell.PointerClick.Raise(cell.Object);
        Game.Run(0.1f);
    }

    /// <summary>
    /// Returns the rows made from a template. The template must be the first child of its parent,
    /// where it is skipped, and rows that are switched off are left out.
    /// </summary>
    private static UIQualityItem[] Lines(UIQualityItem template) =>
        [.. template.Transform.Parent!.Children.Skip(1).Where(row => row.Object.Active).Select(row => row.Get<UIQualityItem>()!)];

    /// <summary>Gives a piece of equipment to the player on client and server, and returns the client's.</summary>
    private PackageItemData Give(EItemEquipSub slot, EItemQuality quality)
    {
        var id = ItemConfigTable.Instance.GetAll().First(row => (row.MainType, row.SubType, row.Quality) == ((int)EItemMain.EQUIP, (int)slot, (int)quality)).Id;
        GiveAll(id, 1);
        // Relies on the piece just added being the last entry of the bag.
        return Player.DevelopmentData.PackageData.Items.Values.Last();
    }

    private void GiveAll(int item, int count) => ChangeBoth(player => ResourceRules.AddItem(player, item, count));

    /// <summary>
    /// Replaces the gold instead of adding to it. Open windows are not refreshed.
    /// </summary>
    private void SetGold(int gold) => ChangeBoth(player => player.UserAttributes.Gold = gold);
}
