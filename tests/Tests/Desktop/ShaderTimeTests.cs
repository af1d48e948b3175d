using Desktop;
using Engine;
using Xunit;

namespace Tests;

public sealed class ShaderTimeTests
{
    /// <summary>A laptop that sleeps with the game open: on Windows these hours count, too.</summary>
    [Fact]
    public void Shimmer_and_fog_still_move_in_every_frame_after_the_game_has_been_open_for_two_weeks()
    {
        Host.Reset();
        Host.Step(14 * 86_400);
        for (var frame = 0; frame < 60; frame++)
        {
            var before = ShaderProgram.Time;
            Host.Step(1 / 60f);
            Assert.Equal(1 / 60f, ShaderProgram.Time - before, 0.001f);
        }
        Host.Reset();
    }
}
