/*
 * Checks how magic points turn into stars and how magic cards are drawn in two windows. The first
 * test calls MagicPointHelper alone, and the others open a window and read the UIMagicItem cells
 * found in its tree.
 */
using Client;
using Data;
using Xunit;

namespace Tests;

public sealed class MagicPointTests : IDisposable
{
    private readonly GameScreen game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Elements_win_their_stars_at_their_thresholds()
    {
        var thresholds = GameConstants.MagicElementThresholds;
        for (var i = 0; i < thresholds.Count; i++)
        {
            // A threshold belongs to the higher star: one point less gives i stars, the threshold
            // itself gives i + 1.
            Assert.Equal((i, i + 1), (MagicPointHelper.GetMagicStars(thresholds[i] - 1), MagicPointHelper.GetMagicStars(thresholds[i])));
            Assert.Equal($"{thresholds[i] - 1}/{thresholds[i]}", MagicPointHelper.GetMagicProgressText(thresholds[i] - 1));
        }
        // Past the last threshold there is no next goal, so the text keeps naming the last one.
        Assert.EndsWith($"/{thresholds[^1]}", MagicPointHelper.GetMagicProgressText(thresholds[^1] + 5));
    }

    [Fact]
    public void A_card_chosen_twice_is_shown_once_with_its_higher_level()
    {
        var cards = game.Open<InGameMagicDetailWnd>(window => window.InitMagicItem([CardIds.FallingEmber, CardIds.FallingEmber, CardIds.FrozenSteps])).Object.GetAll<UIMagicItem>();
        // Two copies of one card add up to level 2. The first cell in the tree is left out of the
        // comparison.
        Assert.Equal([(CardIds.FallingEmber, 2), (CardIds.FrozenSteps, 1)], cards.Skip(1).Select(card => (card.Config!.Id, card.Config.Level)));
    }

    [Theory]
    [InlineData(3, "round-star:gold", new[] { 2 })]
    [InlineData(6, "round-star:epic", new[] { 0, 1, 2, 3, 4 })]
    public void The_newest_star_of_a_card_pulses_and_beyond_the_fifth_level_all_of_them(int level, string star, int[] pulsing)
    {
        var card = game.Open<RuleWnd>(window => window.BindMagic()).Object.GetAll<UIMagicItem>().First(cell => cell.Object.ActiveInTree);
        card.Config = MagicConfigTable.Instance.Get(CardIds.Breather, level);
        game.Run(0.1f);
        // A pulsing star is recognised by an alpha below 1. Level 3 pulses at index 2, level 6 at
        // all five.
        Assert.Equal(pulsing, card.ImagesStar.Index().Where(star => star.Item.Colour.W < 1).Select(star => star.Index));
        Assert.All(card.ImagesStar, image => Assert.Equal(star, image.Picture));
    }
}
