/*
 * Checks the helpers that turn numbers, rewards and attributes into short texts, and those that
 * scroll a list to a row. The text tests compare results directly. The scroll test lays out five
 * rows in a small view and measures where a row lies after each call, so each step starts from the
 * position the last one left.
 */
using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

public sealed class UIHelperTests
{
    /// <summary>
    /// Digits are cut off, not rounded: 1299 gives 1.2K, and 999,999 stays 999K instead of becoming
    /// 1M.
    /// </summary>
    [Theory]
    [InlineData(-5, "-5")]
    [InlineData(999, "999")]
    [InlineData(1000, "1K")]
    [InlineData(1299, "1.2K")]
    [InlineData(999_999, "999K")]
    [InlineData(1_000_000, "1M")]
    [InlineData(2_147_483_647, "2.1B")]
    public void Large_numbers_are_short_and_never_too_high(long value, string text) => Assert.Equal(text, UIHelper.FormatShortNumber(value));

    [Fact]
    public void Rewards_and_attributes_have_readable_names()
    {
        using var game = new GameScreen();
        Assert.Equal(("Gold", ""), (UIHelper.GetRewardName(1, 1), UIHelper.GetRewardName(1, 4)));
        Assert.Equal(UIHelper.GetRewardName(3, 3), UIHelper.GetRewardName(2, 77));
        // Values are tenths of a percent, so 35 reads 3.5%. Health goes before dodge, and five
        // equal elements become one text.
        Assert.Equal(("Health +2%", "Dodge +3.5%", "Fire damage +1%", "Elemental damage +1%", ""), (
            UIHelper.GetAttributeText(new EquipAttribConfig { Health = 20, Dodge = 35 }),
            UIHelper.GetAttributeText(new EquipAttribConfig { Dodge = 35 }),
            UIHelper.GetAttributeText(new EquipAttribConfig { FireDamage = 10 }),
            UIHelper.GetAttributeText(new EquipAttribConfig { FireDamage = 10, IceDamage = 10, LightningDamage = 10, PoisonDamage = 10, WindDamage = 10 }),
            UIHelper.GetAttributeText(new EquipAttribConfig { RotationSpeed = 5 })));
        // A limit of 0 leaves the text whole.
        Assert.Equal(("Mir", "Mirelle"), (UIHelper.TruncateText("Mirelle", 3), UIHelper.TruncateText("Mirelle", 0)));
    }

    [Fact]
    public void Lists_move_to_a_row_without_gaps()
    {
        var screen = new TestScreen();
        var view = screen.Show("""
            <Scroll size="400,500"><Column>
              <Element size="400,200"/><Element size="400,200"/><Element size="400,200"/><Element size="400,200"/><Element size="400,200"/>
            </Column></Scroll>
            """).Get<UIScroll>()!;
        screen.Run();

        UIHelper.ScrollToItem(view, Row(1), false, true);
        Assert.Equal(0, Gap(Row(1)), 0.01f);
        // Row 4 starts at 800, but 1000 of content in a view of 500 scrolls by 500 at most, which
        // leaves 300.
        UIHelper.ScrollToItem(view, Row(4), false, true);
        Assert.Equal(300, Gap(Row(4)), 0.01f);

        // Scrolls only as far as needed, from below and from above.
        UIHelper.ScrollIntoView(view, Row(1), new Vector2(0, 50));
        Assert.Equal(50, Gap(Row(1)), 0.01f);
        UIHelper.ScrollIntoView(view, Row(2), default);
        // Row 2 was already in view, so nothing moved.
        Assert.Equal(50, Gap(Row(1)), 0.01f);
        UIHelper.ScrollIntoView(view, Row(4), default);
        Assert.Equal(300, Gap(Row(4)), 0.01f);

        UIElement Row(int index) => (UIElement)view.Content!.Child(index);
        float Gap(UIElement row) => view.Viewport.Rect.Top - UIHelper.GetLocalRect(row, view.Viewport).Top;
    }
}
