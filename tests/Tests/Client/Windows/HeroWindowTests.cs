/*
 * Checks the windows that present a hero: the reveal of a newly won one, the list of his values
 * and the levels of his skills. The tests run on a GameScreen of their own, without the server of
 * the hub tests, and hand the windows their data directly. Each test gets a fresh screen, which
 * Dispose takes down again.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class HeroWindowTests : IDisposable
{
    private const int Hero = HeroIds.Thistle;

    /// <summary>
    /// Field initialisers run before the body of the constructor, so the screen exists when the
    /// camera managers are set up.
    /// </summary>
    private readonly GameScreen game = new();

    public HeroWindowTests()
    {
        CameraManager.Instance.Init();
        CameraPreviewManager.Instance.Init();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_hero_is_seen_before_everything_else_that_was_won()
    {
        var rewards = game.Open<RewardWnd>(window => window.BindReward([RewardOf.Gold(100), RewardOf.Item(Hero), RewardOf.Item(HeroIds.Ember)]));
        game.Run(0.2f);
        var reveal = Window<RewardHeroWnd>.Instance!;
        // The rewards are hidden while the hero is revealed, and his details appear some time
        // later.
        Assert.Equal(("Thistle", false, 0f), (reveal.TextName.Text, reveal.RootInfo.Object.Active, rewards.Get<UIGroup>()!.Alpha));
        Assert.True(Window<BackgroundWnd>.Exist);
        game.Run(2.5f);
        Assert.True(reveal.RootInfo.Object.Active);

        game.Click<RewardHeroWnd>("ButtonHeroInfo");
        Assert.Equal("Spilled Brew", Window<HeroInfoWnd>.Instance!.TextSkillBName.Text);
        game.Click<RewardHeroWnd>("ButtonClose");
        // One click ends the reveal although Ember was among the rewards, too: she gets no window
        // of her own here.
        Assert.Equal((false, false, 1f), (Window<RewardHeroWnd>.Exist, Window<BackgroundWnd>.Exist, rewards.Get<UIGroup>()!.Alpha));

        // Escape closes the new hero's window, too.
        Window<HeroInfoWnd>.Close();
        rewards = game.Open<RewardWnd>(window => window.BindReward([RewardOf.Item(Hero)]));
        game.Run(0.2f);
        Assert.True(WindowManager.CloseUppermost());
        Assert.Equal((false, 1f), (Window<RewardHeroWnd>.Exist, rewards.Get<UIGroup>()!.Alpha));
    }

    [Fact]
    public void The_details_of_a_hero_show_the_values_of_his_own_player()
    {
        // A player apart from the one on the screen. The window must calculate with the data it is
        // given.
        var other = new PlayerData();
        ResourceRules.AddItem(other, Hero, 1);
        var hero = other.DevelopmentData.PackageData.GetItemByConfigId(Hero)!;
        var attributes = HeroAttributeCalc.ComputeHeroAttributes(other, Hero, hero.EquipExt.Level, hero.EquipExt.Star);
        // The first item is the template. ToDictionary throws if two rows have the same name.
        var rows = game.Open<AttribDetailWnd>(window => window.Bind(other, hero)).Object.GetAll<AttribItem>().Skip(1)
            .ToDictionary(row => row.TextName.Text, row => row.TextValue.Text);
        Assert.Equal(35, rows.Count);
        // Critical damage is kept in thousandths, so 1500 reads 150%, and a speed of 4250 reads
        // 4.25 m/s.
        Assert.Equal(
            (UIHelper.FormatNumber(attributes.Health), $"{attributes.CriticalDamage / 10}%", string.Create(null, $"{attributes.MoveSpeed * 0.001f:0.0#} m/s")),
            (rows["Health"], rows["Critical damage"], rows["Speed"]));
    }

    [Theory]
    [InlineData(0, 0, 2)]
    [InlineData(20, 1, 1)]
    public void The_details_of_a_skill_show_its_known_and_its_locked_levels(int level, int known, int locked)
    {
        var cell = ContentStore.Instantiate(nameof(UISkillItem), WindowManager.RootUI1)!.Get<UISkillItem>()!;
        cell.SkillConfig = SkillConfigTable.Instance.GetAll().First(skill => skill is { OwnerId: Hero, SlotGroup: SkillConfig.MainSkill });
        // Made by hand, so that the level can be set freely without a player who owns the hero.
        cell.Item = new PackageItemData { ConfigId = Hero, EquipExt = new EquipExtData { Level = level } };
        var lines = game.Open<SkillDetailWnd>(window => window.Bind(cell)).AttribItem.Transform.Parent!.Children.Skip(1).Select(line => line.Get<UIText>()!.Picture);
        Assert.Equal((known, locked), (lines.Count(picture => picture == "check:green"), lines.Count(picture => picture == "plain-padlock:steel")));
    }
}
