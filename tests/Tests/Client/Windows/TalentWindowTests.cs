/*
 * Plays the talent tree, the artifacts and the temple through clicks on their windows and compares
 * texts, badges and buttons with the player's data. The constructor opens TalentWnd, from which
 * the tests move on to the other pages. Give sets the stage by changing client and server alike
 * and then refreshing the open windows. RaiseHall and Learn go through the upgrade sheets of the
 * temple, one level for each call. Tests that buy something also call AssertAgreement, so a level
 * that only one side has counted does not go unnoticed.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>The windows of talents, artifacts and the temple, with the game's own server.</summary>
public sealed class TalentWindowTests : HubTestBase
{
    /// <summary>
    /// Skill ids follow directly on the id of their hall, so the second skill is FirstSkill + 1.
    /// </summary>
    private const int Leaf = ItemIds.LeafOfLife, Shard = ItemIds.TempleShard, FireHall = NodeIds.FireHall, FirstSkill = FireHall + 1, ThirdSkill = FireHall + 3;

    /// <summary>
    /// xUnit creates the class anew for every test case, so each one starts with TalentWnd open and
    /// may read its Instance without a check for null.
    /// </summary>
    public TalentWindowTests()
    {
        CameraManager.Instance.Init();
        CameraPreviewManager.Instance.Init();
        Game.Open<TalentWnd>();
    }

    /// <summary>First skill of the hall that is open.</summary>
    private static UITampleElementsItem FirstCell => Window<TampleSkillWnd>.Instance!.UITampleElementsItem[0].Transform.Parent!.Child(1).Get<UITampleElementsItem>()!;

    [Fact]
    public void Talents_are_unlocked_by_the_level_of_the_player()
    {
        var page = Window<TalentWnd>.Instance!;
        Assert.Equal(("Reach level 5", true), (page.TextTreeLife.Text, page.LockTreeLife.Object.Active));
        // A locked button answers with the same text that stands on its lock, and must not open
        // the tree.
        Game.Click<TalentWnd>("ButtonTreeLife");
        Assert.Equal(("Reach level 5", false), (Window<MessageTipWnd>.Instance!.TextTip.Text, Window<TalentTreeLifeWnd>.Exist));

        // Level 9 is enough for the tree and the temple, but not for the artifacts. Both materials
        // are handed out, so a badge is missing only where the lock remains: the two tuples below
        // are exact opposites.
        Give(level: 9, gold: 10_000, Leaf, Shard);
        Assert.Equal((false, true, false), (page.LockTreeLife.Object.Active, page.LockTimeArtifact.Object.Active, page.LockTempleofElements.Object.Active));
        Assert.Equal((true, false, true), (page.NofifyTreeLife.Object.Active, page.NofifyTimeArtifact.Object.Active, page.NofifyTempleofElements.Object.Active));
    }

    [Fact]
    public void A_talent_grows_by_a_level_or_as_far_as_the_money_and_the_players_level_go()
    {
        Give(level: 9, gold: 100_000, Leaf);
        Game.Click<TalentWnd>("ButtonTreeLife");
        var tree = Window<TalentTreeLifeWnd>.Instance!;
        Assert.False(Window<TalentWnd>.Instance!.Object.Active);
        // The second cell is the talent with id 200. Tests that press unlock without choosing a
        // cell work on talent 100 instead.
        Game.Touch(tree.UITalentItems[1]);
        Assert.Equal((true, false, false), VisibleButtons(tree));
        Assert.Equal("0", Value());

        Game.Click<TalentTreeLifeWnd>("ButtonUnlock");
        Assert.Equal(("Thorns", "Lv.1", true), (tree.TextName.Text, tree.UITalentItems[1].TextLevel.Text, tree.Veins[1].Object.Active));
        Assert.Equal((false, true, true), VisibleButtons(tree));
        Game.Click<TalentTreeLifeWnd>("ButtonUpgrade");
        // The range leaves out 30, the final value, so a number that jumped there at once would
        // fail. After the next run it must have arrived.
        Assert.InRange(int.Parse(Value()), 16, 29); // still counting up
        Game.Run(1);
        Assert.Equal("30", Value());

        // Gold and price are read before the click, because the purchase changes both.
        var (gold, price) = (Player.UserAttributes.Gold, tree.PriceAuto.ShownCells().First().TextPrice.Text);
        Game.Click<TalentTreeLifeWnd>("ButtonAutoUpgrade");
        // One press goes from level 2 to 5 and stops there, since a player of level 9 would have
        // to reach 11 for the next step.
        Assert.Equal((5, "Reach level 11"), (Player.DevelopmentData.TalentData.GetLevel(200), tree.TextLock.Text));
        // The label must show the sum for all levels that the press buys, not just the price of
        // the next one. The gold spent is therefore formatted in the same way and compared as
        // text.
        Assert.Equal(UIHelper.FormatCount(gold - Player.UserAttributes.Gold), price);
        // Gold is set back to 100,000 and another 200 leaves are added, so now the talent's own
        // limit of 12 ends the upgrade, and not the player's level.
        Give(level: 30, gold: 100_000, Leaf);
        Game.Click<TalentTreeLifeWnd>("ButtonAutoUpgrade");
        Assert.Equal((12, "Highest level"), (Player.DevelopmentData.TalentData.GetLevel(200), tree.TextLock.Text));
        Assert.Equal((false, false, false), VisibleButtons(tree));
        AssertAgreement();

        Game.Click<TalentTreeLifeWnd>("ButtonClose");
        Assert.True(Window<TalentWnd>.Instance!.Object.Active);

        // Reads the first row beside the template, which is child 1 of their common parent. It
        // looks the row up on each call, so it also works after the rows have been rebuilt.
        string Value() => tree.UIItemUpgradeResources.Transform.Parent!.Child(1).Get<UIItemUpgradeResources>()!.TextPrevious.Text;

        static (bool, bool, bool) VisibleButtons(TalentTreeLifeWnd tree) =>
            (tree.ButtonUnlock.Object.Active, tree.ButtonUpgrade.Object.Active, tree.ButtonAutoUpgrade.Object.Active);
    }

    /// <summary>Answers to other requests arrive meanwhile. They must not let him pay for the next level before he has seen this one.</summary>
    [Fact]
    public void Several_taps_on_a_slow_connection_buy_one_level()
    {
        Give(level: 30, gold: 100_000, Leaf);
        Game.Click<TalentWnd>("ButtonTreeLife");
        var tree = Window<TalentTreeLifeWnd>.Instance!;
        Game.Click<TalentTreeLifeWnd>("ButtonUnlock");
        // The unlocking has to be finished before the connection is slowed down, or the level
        // counts below would start from a purchase still under way.
        Game.Run(1);
        ((MemoryTransport)Transport.Current).Delay = 0.5f;
        // Puts requests on the way that have nothing to do with the purchase, so that their
        // answers come in while the upgrade is waiting for its own.
        ClientNetworkManager.Instance.ReloadPlayer();
        Game.Touch(tree.ButtonUpgrade);
        Game.Run(1.2f);
        Assert.Equal(2, Player.DevelopmentData.TalentData.GetLevel(100));

        // The records of the day are still on their way: they were requested when the player had been loaded.
        for (var tap = 0; tap < 4; tap++) Game.Touch(tree.ButtonUpgrade);
        // Long enough for the outstanding answers. If all four taps had counted, the talent would
        // have gone from 2 to 6; level 3 shows that one did.
        Game.Run(2);
        Assert.Equal(3, Player.DevelopmentData.TalentData.GetLevel(100));
        AssertAgreement();
    }

    [Fact]
    public void A_talent_without_enough_material_sends_no_request()
    {
        // No items are passed: the level opens the tree and the gold is there, so the missing
        // leaves are what stops the purchase. The click then leads to the window that tells where
        // to find them, and the level stays at 0.
        Give(level: 9, gold: 10_000);
        Game.Click<TalentWnd>("ButtonTreeLife");
        Game.Click<TalentTreeLifeWnd>("ButtonUnlock");
        Assert.Equal(("Leaf of Life", 0), (Window<ItemAccessWnd>.Instance!.TextName.Text, Player.DevelopmentData.TalentData.GetLevel(100)));
        AssertAgreement();
    }

    /// <summary>The temple and the artifacts hide the menu. It must come back no matter how the player leaves them.</summary>
    [Theory]
    [InlineData("ButtonTampleElements")]
    [InlineData("ButtonTimeArtifact")]
    public void The_menu_comes_back_when_the_player_leaves_for_another_page(string button)
    {
        // Level 12 opens both pages, including the artifacts, which are still locked at level 9.
        Give(level: 12, gold: 0);
        Game.Click<TalentWnd>(button);
        // The menu is hidden by its transparency and its window still exists, so a check with
        // Exist would not notice a menu that stays invisible.
        Assert.Equal(0, Window<MenuWnd>.Instance!.Get<UIGroup>()!.Alpha);
        // Leaves by a jump to another page instead of ButtonClose, so the menu has to return
        // without the close button's help.
        UIHelper.GoTo(AccessTypes.Growth);
        Game.Run(0.5f);
        Assert.Equal((1f, true, true), (Window<MenuWnd>.Instance!.Get<UIGroup>()!.Alpha, WindowManager.RootUI1.Object.Active, Window<TalentWnd>.Instance!.Object.Active));
        Assert.False(Window<TampleElementsWnd>.Exist || Window<TalentTimeArtifactWnd>.Exist || Window<BackgroundWnd>.Exist);
    }

    [Fact]
    public void Artifacts_can_be_browsed_and_upgraded()
    {
        Give(level: 12, gold: 0, Leaf);
        // The artifact starts at level 6 on both sides, so the single click below makes it 7.
        // BindRows comes after AddNode, because the row has to be there before it can be bound.
        ChangeBoth(player =>
        {
            player.DevelopmentData.TalentData.AddNode(NodeIds.FirstHourglass).Level = 6;
            player.DevelopmentData.BindRows();
        });
        Game.Click<TalentWnd>("ButtonTimeArtifact");
        var page = Window<TalentTimeArtifactWnd>.Instance!;
        Game.Run(0.2f);
        Assert.Equal((false, true), (page.NofifyLeft.Object.Active, page.NofifyRight.Object.Active));
        Game.Click<TalentTimeArtifactWnd>("ButtonUpgrade");
        Assert.Equal(
            (7, "icon/star/2", "icon/star/2", "icon/star/none"),
            (Player.DevelopmentData.TalentData.GetLevel(NodeIds.FirstHourglass),
                page.CurImagesStar.ImagesStar[0].Picture, page.CurImagesStar.ImagesStar[1].Picture, page.CurImagesStar.ImagesStar[2].Picture));

        Game.Click<TalentTimeArtifactWnd>("ButtonArrowLeft");
        // The badges belong to the arrows and not to the artifact on show: one step to the left
        // turns (false, true) into (true, false).
        Assert.Equal(("Music Box of Tomorrow", true, false), (page.TextName.Text, page.NofifyLeft.Object.Active, page.NofifyRight.Object.Active));
        Game.Click<TalentTimeArtifactWnd>("ButtonArrowRight");
        Assert.Equal("Hourglass of the First Hour", page.TextName.Text);
        AssertAgreement();
        Game.Click<TalentTimeArtifactWnd>("ButtonClose");
        // Closing must also remove the background that came with the page, and show the talents
        // again.
        Assert.Equal((false, true), (Window<BackgroundWnd>.Exist, Window<TalentWnd>.Instance!.Object.Active));
    }

    [Fact]
    public void The_statue_and_the_halls_of_the_temple_can_be_upgraded()
    {
        Give(level: 12, gold: 100_000, Shard);
        Game.Click<TalentWnd>("ButtonTampleElements");
        var temple = Window<TampleElementsWnd>.Instance!;
        Game.Touch(temple.Statue);
        Game.Click<TampleStatueWnd>("ButtonUnlock");
        Game.Click<TampleStatueWnd>("ButtonUpgrade");
        // Unlocking gives level 1 and the upgrade level 2, so the sheet now compares 2 with 3.
        Assert.Equal(("Level 2", "Level 3"), (Window<TampleStatueWnd>.Instance!.LevelStep.TextCurLevel.Text, Window<TampleStatueWnd>.Instance!.LevelStep.TextNextLevel.Text));
        Game.Click<TampleStatueWnd>("ButtonClose");
        Assert.Equal(("2", true), (temple.Statue.TextLevel.Text, temple.Root.Object.Active));
        Game.Touch(temple.Halls[0]);
        // The way to a hall's upgrade leads through its skills: touching the hall opens
        // TampleSkillWnd, and the button there opens the sheet.
        Game.Touch(Window<TampleSkillWnd>.Instance!.ButtomTampleBuild);
        Assert.Equal("Hall of Fire", Window<TampleBuildUpgradeWnd>.Instance!.TextName.Text);

        // The first round unlocks the hall and the other five upgrade it. The lock text may appear
        // only in the last round, when level 6 is reached; the upgrade button must then be gone.
        for (var level = 0; level < 6; level++)
        {
            var sheet = Game.Open<TampleBuildUpgradeWnd>(window => window.Bind(FireHall));
            // This sheet spells its button with a capital L, unlike ButtonUnlock of the statue and
            // the talent tree. The text has to match the window that is clicked.
            Game.Click<TampleBuildUpgradeWnd>(level == 0 ? "ButtonUnLock" : "ButtonUpgrade");
            Assert.Equal((level + 1, level == 5), (Player.DevelopmentData.TampleData.GetLevel(FireHall), sheet.TextLock.Object.Active));
        }
        Assert.False(Window<TampleBuildUpgradeWnd>.Instance!.ButtonUpgrade.Object.Active);
        AssertAgreement();
    }

    /// <summary>
    /// Follows one hall from level 0 to 4. The first skill takes one level at hall level 1, a
    /// second at 2 and its third and last at 4. Those three points and one for the third skill use
    /// up the four that the hall has given, so the second skill is refused for want of a point.
    /// </summary>
    [Fact]
    public void Skills_wait_for_their_hall_and_for_points()
    {
        Give(level: 4, gold: 100_000, Shard);
        Assert.Equal("The hall must reach level 1", Learn(FirstSkill));
        RaiseHall();
        Assert.Equal("", Learn(FirstSkill));
        RaiseHall();
        Assert.Equal("", Learn(FirstSkill));
        Assert.Equal("The hall must reach level 4", Learn(FirstSkill));
        // This window stays open under the sheets that RaiseHall and Learn open, and its texts are
        // read again further down. At this moment the skill waits for hall level 4, so its cell
        // must not carry a badge.
        Game.Open<TampleSkillWnd>(window => window.Bind(FireHall));
        Assert.False(FirstCell.ImageNofify.Object.Active);
        RaiseHall();
        RaiseHall();
        Assert.Equal("", Learn(FirstSkill));
        Assert.Equal("Highest level", Learn(FirstSkill));
        Assert.Equal("", Learn(ThirdSkill));
        Assert.Equal("Free points needed: 1", Learn(FirstSkill + 1));

        Assert.Equal("Free points: 0", Window<TampleSkillWnd>.Instance!.TextPoint.Text);
        Game.Click<TampleSkillWnd>("ButtonReset");
        Game.Click<MessageWnd>("ButtonConfirm");
        // All four points are back. The skill is locked at level 0 again, and has a badge because
        // it could be learnt at once.
        Assert.Equal(("Free points: 4", "0/3", true, true), (
            Window<TampleSkillWnd>.Instance!.TextPoint.Text, FirstCell.TextLevel.Text, FirstCell.ImageLock.Object.Active, FirstCell.ImageNofify.Object.Active));
        AssertAgreement();
    }

    /// <summary>
    /// Raises the hall by one level. It checks nothing itself; if a step fails, the next call of
    /// Learn shows it.
    /// </summary>
    private void RaiseHall()
    {
        Game.Open<TampleBuildUpgradeWnd>(window => window.Bind(FireHall));
        Game.Click<TampleBuildUpgradeWnd>(Player.DevelopmentData.TampleData.GetLevel(FireHall) == 0 ? "ButtonUnLock" : "ButtonUpgrade");
    }

    /// <summary>Learns a skill or raises it by a level. Returns why that is not possible, or an empty text.</summary>
    private string Learn(int skill)
    {
        var sheet = Game.Open<TampleSkillUpgradeWnd>(window => window.Bind(skill));
        // A refusal is read from the sheet before anything is clicked, so the player's data stays
        // as it was.
        if (sheet.TextLock.Object.Active) return sheet.TextLock.Text;
        var level = Player.DevelopmentData.TampleData.GetLevel(skill);
        Game.Click<TampleSkillUpgradeWnd>(level == 0 ? "ButtonUnLock" : "ButtonUpgrade");
        // Checked here, so an empty result proves that the skill rose by exactly one level.
        Assert.Equal(level + 1, Player.DevelopmentData.TampleData.GetLevel(skill));
        return "";
    }

    /// <summary>Sets the player's level and gold and adds 200 of each item, on client and server.</summary>
    private void Give(int level, int gold, params int[] items)
    {
        // The same change runs once for each side, so it may only touch the player it is given. A
        // second call replaces level and gold, but adds its items to those already there.
        ChangeBoth(player =>
        {
            player.UserAttributes.Level = level;
            player.UserAttributes.Gold = gold;
            foreach (var item in items) ResourceRules.AddItem(player, item, 200);
        });
        // The data was changed past the windows; without this the open ones would still show old
        // locks and prices.
        WindowManager.RefreshAll();
    }
}
