/*
 * Follows the tweens of one layout through showing, playing, restarting and hiding. The layout has
 * a scale and an endless turn that start by themselves, and a move that waits to be asked. Values
 * are read after fixed spans of time, so each expected number tells how long a tween has been
 * running.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class LayoutTweenTests
{
    public LayoutTweenTests() => Host.Reset();

    [Fact]
    public void Tweens_of_a_layout_play_when_shown_when_asked_and_again()
    {
        var (template, faults) = TemplateReader.Read("Chest.xml", """
            <Object hidden="true">
              <Tween kind="scale" from="0.5" to="1" time="1" auto="true"/>
              <Object name="Lid"><Tween kind="move" to="4,0,0" time="1"/></Object>
              <Object name="Star"><Tween kind="turn" to="360" time="1" loops="-1" auto="true"/></Object>
            </Object>
            """);
        Assert.Empty(faults);
        var chest = Templates.Copy(template!, null).Transform;
        var (lid, star) = (chest.Find("Lid")!, chest.Find("Star")!);
        chest.Object.Active = true;
        // No step has run yet: showing the object must apply the start value at once.
        Assert.Equal(0.5f, chest.LocalScale.X);

        Run(0.5f);
        Assert.Equal((0.75f, 0f, 180f), (Round(chest.LocalScale.X), Round(lid.LocalPosition.X), Round(star.LocalEulerAngles.Z)));
        // Starts the waiting lid but leaves running tweens alone. After 1.75 s the star has turned
        // 630 degrees, which is 270. A restart here would give 450, which is 90.
        Tweens.PlayBelow(chest.Object);
        Run(1.25f);
        Assert.Equal((1f, 4f, 270f), (Round(chest.LocalScale.X), Round(lid.LocalPosition.X), Round(star.LocalEulerAngles.Z)));

        lid.LocalPosition = default;
        // The lid's tween has finished, and PlayBelow does not repeat it, so the lid stays where
        // it was put. RestartBelow does.
        Tweens.PlayBelow(chest.Object);
        Run(0.5f);
        Assert.Equal(0, lid.LocalPosition.X);
        Tweens.RestartBelow(chest.Object);
        Run(0.5f);
        Assert.Equal((0.75f, 2f), (Round(chest.LocalScale.X), Round(lid.LocalPosition.X)));

        chest.Object.Active = false;
        Run(0.5f);
        Assert.Equal(0.75f, Round(chest.LocalScale.X));
        // Showing the object again starts the automatic tween from its beginning, not from the
        // 0.75 at which hiding stopped it.
        chest.Object.Active = true;
        Assert.Equal(0.5f, chest.LocalScale.X);
    }

    private static float Round(float value) => MathF.Round(value, 2);

    private static void Run(float seconds)
    {
        for (var passed = 0f; passed < seconds - 0.001f; passed += 0.025f) Host.Step(0.025f);
    }
}
