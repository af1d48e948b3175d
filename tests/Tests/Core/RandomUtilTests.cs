using Core;
using Xunit;

namespace Tests;

public sealed class RandomUtilTests
{
    [Fact]
    public void A_seed_always_gives_the_same_numbers()
    {
        // Client and server each draw the same rewards from a seed, also when they are different versions of the game.
        var random = RandomUtil.CreateRandom(0);
        Assert.Equal([72, 81, 76, 55, 20], Enumerable.Range(0, 5).Select(_ => RandomUtil.Next(random, 0, 100)));
        Assert.Equal(RandomUtil.Next(RandomUtil.CreateRandom(7), 0, 1000), RandomUtil.Next(RandomUtil.CreateRandom(-7), 0, 1000));
    }

    [Fact]
    public void Masks_wrap_after_32_bits()
    {
        Assert.True(RandomUtil.HasBit(0b10, 33));
        Assert.Equal(int.MinValue, RandomUtil.SetBit(0, 31));
    }

    [Theory]
    [InlineData(0.5f, 4, 2)]
    [InlineData(0.5f, 40, 10)]
    [InlineData(0.5f, -4, -2)]
    public void A_step_never_goes_beyond_its_end(float seconds, float speed, float reached) =>
        Assert.Equal(new Vector3(reached, 0, 0), RandomUtil.MoveTowards(default, speed, seconds, new Vector3(10, 0, 0)));
}
