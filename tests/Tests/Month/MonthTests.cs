using Xunit;

namespace Tests;

public sealed class MonthTests
{
    /// <summary>The weeks after that are told by ./bench month.</summary>
    [Fact]
    public void The_first_days_are_full()
    {
        Assert.Empty(Month.Play(Life.All[0], days: 2, seed: 1, static _ => { }));
    }
}
