/*
 * Checks particles, ribbons and trails by stepping the engine and counting vertices or live
 * particles. The constructor resets the static host, turns drawing on and places a camera, and
 * Dispose sets the host back to headless for whichever test comes next. Make turns attributes into
 * a live emitter by way of the template reader, Run advances time in 60ths of a second, and
 * DrawnParticles reads the result from view 0 of the last frame. Expected counts are ranges where
 * a particle may fall on either side of a step.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class EffectTests : IDisposable
{
    private const float Frame = 1 / 60f;

    public EffectTests()
    {
        Host.Reset();
        Host.Headless = false;
        var camera = SceneObject.CreateWith<SceneCamera>("Camera");
        camera.Transform.Position = new Vector3(0, 10, -10);
        camera.Transform.EulerAngles = new Vector3(45, 0, 0);
    }

    /// <summary>Number of particles that were drawn, with six vertices each.</summary>
    private static int DrawnParticles => Host.Frame[0].VertexCount / 6;

    private static ParticleEmitter Make(string attributes)
    {
        // The attributes go through the same reader as layout files, so a misspelled value shows
        // up in the faults instead of as a wrong count later.
        var (template, faults) = TemplateReader.Read("effect.xml", $"<Object><ParticleEmitter {attributes}/></Object>");
        Assert.Empty(faults);
        return Templates.Copy(template!, null).Get<ParticleEmitter>()!;
    }

    private static void Run(float seconds)
    {
        // The margin of 0.001 absorbs the rounding error of the summed steps. Run(0.5f) thus makes
        // 30 steps and not an occasional 31st.
        for (var time = 0f; time < seconds - 0.001f; time += Frame) Host.Step(Frame);
    }

    public void Dispose() => Host.Headless = true;

    [Fact]
    public void An_emitter_that_was_simulated_by_hand_stands_still_until_it_is_played_again()
    {
        var emitter = Make("rate='10' life='1' mark='star' colour='#FF0000,#FF000000'");
        Run(0.5f);
        var before = DrawnParticles;
        Assert.InRange(before, 5, 6);

        // At rate 10, simulating 0.2 s adds two particles. The 2 s that follow are twice the
        // particles' life, so an unchanged count proves that time no longer reaches the emitter.
        emitter.Simulate(0.2f);
        Run(2);
        Assert.Equal(before + 2, DrawnParticles);
        // Of these two seconds just the last one counts, because particles live for 1 s: 10 per
        // second leaves 10 or 11.
        emitter.Simulate(2);
        Assert.InRange(emitter.Count, 10, 11);

        // Playing starts afresh. If the simulated particles were kept, more than ten would be
        // drawn here instead of 3 or 4.
        emitter.Play();
        Run(0.25f);
        Assert.InRange(DrawnParticles, 3, 4);
        emitter.Stop();
        Run(0.1f);
        Assert.Equal(0, DrawnParticles);
    }

    [Fact]
    public void The_particles_of_a_burst_are_spread_evenly_over_its_time()
    {
        // Eight particles over 0.4 s come 0.05 s apart, beginning after the delay at 0.2 s. At 0.4
        // s half of them are out, at 0.9 s the full eight are alive, and by 1.9 s the last, born
        // before 0.6 s, has expired.
        var emitter = Make("burst='8' span='0.4' delay='0.2' life='1' ring='2' local='true'");
        Run(0.15f);
        Assert.Equal(0, emitter.Count);
        Run(0.25f);
        Assert.InRange(emitter.Count, 4, 5);
        Run(0.5f);
        Assert.Equal(8, emitter.Count);
        Run(1);
        Assert.Equal(0, emitter.Count);
    }

    [Fact]
    public void A_fast_emitter_leaves_no_gaps_between_its_particles()
    {
        var emitter = Make("rate='120' life='1'");
        Host.Step(Frame);
        emitter.Transform.Position = new Vector3(6, 0, 0);
        // One long step of 0.1 s at rate 120 makes about 12 particles over a move of 6 units, so
        // they should lie 0.5 apart. Placing them at the emitter's final position would leave one
        // gap of nearly 6.
        Host.Step(0.1f);
        // Averaging vertices 0 and 2, opposite corners of the quad, gives the particle's centre.
        // Sorting makes neighbours adjacent, whatever the drawing order.
        var positions = Host.Frame[0].Vertices.ToArray().Chunk(6).Select(quad => (quad[0].Position.X + quad[2].Position.X) / 2).Order().ToArray();
        var gaps = positions.Zip(positions.Skip(1), (left, right) => right - left).ToArray();
        Assert.True(gaps.Max() < 0.6f, $"{gaps.Max()}");
    }

    [Fact]
    public void A_ribbon_without_points_and_a_trail_at_rest_draw_nothing()
    {
        var ribbon = SceneObject.CreateWith<Ribbon>("Beam");
        var trail = SceneObject.CreateWith<Trail>("Trail");
        Run(0.5f);
        Assert.Equal(0, DrawnParticles);

        // Three points give two segments with one quad each, hence 2.
        ribbon.SetPoints([default, new(0, 0, 4), new(1, 0, 6)]);
        Host.Step(Frame);
        Assert.Equal(2, DrawnParticles);
        // Empties the ribbon so that the counts below come from the trail alone.
        ribbon.PointCount = 0;

        for (var i = 1; i <= 30; i++)
        {
            trail.Transform.Position = new Vector3(i * 0.2f, 0, 0);
            Host.Step(Frame);
        }
        Assert.True(DrawnParticles > 5);
        Run(0.5f);
        Assert.Equal(0, DrawnParticles);
    }

    [Fact]
    public void An_effect_inside_an_element_is_drawn_with_the_interface_and_keeps_its_size()
    {
        var canvas = UIElement.New("Canvas");
        canvas.Object.Add(new UICanvas());
        // The particle has a life of 0 and is still expected after 0.1 s, so 0 must not mean that
        // it expires at once.
        var (template, _) = TemplateReader.Read("effect.xml", "<Object><ParticleEmitter burst='1' life='0' size='1'/></Object>");
        Templates.Copy(template!, canvas).Transform.Position = new Vector3(2, 0, 0);
        Run(0.1f);

        Assert.Equal(0, DrawnParticles);
        // View 0 is the world, which must stay empty. The effect has to appear in one of the views
        // after it.
        var vertices = Enumerable.Range(1, Host.Frame.ViewCount - 1).SelectMany(i => Host.Frame[i].Vertices.ToArray()).ToArray();
        // Ten units fill the screen height. The effect sits at x = 2 and its size of 1 reaches one
        // unit to either side, so its edges are 1 and 3 units right of the middle.
        var pixelsPerUnit = Device.ScreenSize.Y / 10;
        Assert.Equal(Device.ScreenSize.X / 2 + pixelsPerUnit * 1, vertices.Min(vertex => vertex.Position.X), 0.1f);
        Assert.Equal(Device.ScreenSize.X / 2 + pixelsPerUnit * 3, vertices.Max(vertex => vertex.Position.X), 0.1f);
        Assert.Equal(Device.ScreenSize.Y / 2 + pixelsPerUnit * 1, vertices.Max(vertex => vertex.Position.Y), 0.1f);
    }

    [Fact]
    public void Two_hundred_moving_effects_allocate_nothing()
    {
        var effects = Enumerable.Range(0, 200).Select(i => Make("rate='20' life='0.5' speed='3' spread='60' drag='2' gravity='4' size='0.2,0'")).ToArray();
        // One second is two particle lives, so buffers can reach their full size before the
        // measurement starts.
        Run(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < 60; frame++)
        {
            // A plain loop, since LINQ or a closure here would allocate and be counted as the
            // engine's.
            for (var i = 0; i < effects.Length; i++) effects[i].Transform.Position = new Vector3(i % 20 - 10, 0, frame * 0.1f);
            Host.Step(Frame);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
