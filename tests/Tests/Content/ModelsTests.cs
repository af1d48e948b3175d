/*
 * Checks the models and animations that are built from the figures in the roster. Models are built
 * to a file and read back, so their clips and attachment points are seen as the engine's reader
 * delivers them, and compared with the states of the figure. The other tests work on the parts
 * before that step: the movement of looped states, and the removal of triangles that nobody can
 * see.
 */
using Content;
using Engine;
using Xunit;

namespace Tests;

public sealed class ModelsTests
{
    public ModelsTests() => Host.Reset();

    [Theory]
    [InlineData("Ember", "Locomotion Run Dizzy Jump Fall Slide Skill1 Rush LightHit GroundHurt Hurt KnockBack KnockUp Death Attack1 Attack2 Attack3 Portrait")]
    [InlineData("Sporeling", "Locomotion Run Dizzy Jump Fall Slide LightHit GroundHurt Hurt KnockBack KnockUp Death Attack1 Portrait")]
    [InlineData("Oak chest", "Idle Open FirstOpen RepeatOpen Opened")]
    public void A_model_file_has_a_clip_for_each_state_and_the_attachment_points_of_its_figure(string name, string states)
    {
        var figure = Roster.Find(name);
        var model = ModelReader.Read(Models.Build(figure, 0.4f));

        // Both sides are sorted, so the order of clips does not matter, but a missing, extra or
        // doubled clip fails.
        Assert.Equal(states.Split(' ').Order(), model.Clips.Values.Select(clip => clip.Name).Order());
        // The first state of a figure is the one its model rests in.
        Assert.Equal(States.Of(figure).First().Name, model.RestingClip!.Name);
        foreach (var clip in model.Clips.Values) Assert.Equal(States.Of(figure).First(state => state.Name == clip.Name).Seconds, clip.Length, 3);
        // Attachment points must be numbered from LiveNodes upwards, after the live nodes.
        foreach (var location in "Origin Head Spine Fire Case".Split(' ')) Assert.True(model.IndexOf($"DummySlot_{location}") >= model.LiveNodes);
    }

    [Fact]
    public void Looped_animations_end_where_they_begin()
    {
        foreach (var figure in Roster.Figures)
        {
            // A state without a length of its own is a loop, and its length is worked out from the
            // movement.
            foreach (var state in States.Of(figure).Where(state => state.Length is null))
            {
                var length = Loop.LengthOf(state.Movement);
                var movement = Loop.Close(state.Movement, length);
                // The poses at time 0 and at the full length are each made from a new Pose, so
                // neither carries over into the other.
                var gap = movement(new Pose(), 0).DistanceTo(movement(new Pose(), length));
                Assert.True(gap < 0.5f, $"{figure.Name}'s {state.Name} jumps by {gap:0.0} after {length:0.00} s");
            }
        }
    }

    [Fact]
    public void Only_triangles_inside_other_parts_are_removed()
    {
        var ball = new Sculpt(1).Ball(default, radius: 1);
        // The small ball reaches at most 0.2 + 0.3 = 0.5 from the centre, deep inside the radius
        // of 1. Dropping what is hidden must therefore leave as many indices as the large ball has
        // alone.
        var withHorn = new Sculpt(1).Ball(default, radius: 1).Ball(new(0, 0.2f, 0), radius: 0.3f);
        HiddenTriangles.Drop(withHorn);
        Assert.Equal(ball.Indices.Count, withHorn.Indices.Count);

        // These stay: a part on another bone, which may move out, one inside a shape that is open below, and one so close under the surface that its outline
        // shows.
        Sculpt[] seen =
        [
            new Sculpt(1).Ball(default, radius: 1).On(Bone.Head).Ball(default, radius: 0.3f),
            new Sculpt(1).Lathe([new(1, 0), new(0.8f, 0.8f), new(0, 1)]).Ball(new(0, 0.3f, 0), radius: 0.2f),
            new Sculpt(1).Ball(default, radius: 1).Ball(default, radius: 0.985f),
        ];
        foreach (var sculpt in seen)
        {
            var before = sculpt.Indices.Count;
            HiddenTriangles.Drop(sculpt);
            Assert.Equal(before, sculpt.Indices.Count);
        }
    }
}
