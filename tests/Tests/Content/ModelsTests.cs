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
    public void A_model_file_has_a_clip_for_each_state_and_the_places_of_its_figure(string name, string states)
    {
        var figure = Roster.Find(name);
        var model = ModelReader.Read(Models.Build(figure, 0.4f));

        Assert.Equal(states.Split(' ').Order(), model.Clips.Values.Select(clip => clip.Name).Order());
        Assert.Equal(States.Of(figure).First().Name, model.RestingClip!.Name);
        foreach (var clip in model.Clips.Values) Assert.Equal(States.Of(figure).First(state => state.Name == clip.Name).Seconds, clip.Length, 3);
        foreach (var place in "Origin Head Spine Fire Case".Split(' ')) Assert.True(model.IndexOf($"DummySlot_{place}") >= model.LiveNodes);
    }

    [Fact]
    public void What_goes_on_ends_where_it_began()
    {
        foreach (var figure in Roster.Figures)
        {
            foreach (var state in States.Of(figure).Where(state => state.Length is null))
            {
                var length = Loop.LengthOf(state.Act);
                var act = Loop.Close(state.Act, length);
                var miss = act(new Pose(), 0).DistanceTo(act(new Pose(), length));
                Assert.True(miss < 0.5f, $"{figure.Name}'s {state.Name} jumps by {miss:0.0} after {length:0.00} s");
            }
        }
    }
}
