/*
 * Checks the engine's scene objects: templates, activation, routines, destruction, scenes, fixed
 * steps and interpolation. Small components at the end do the watching: Recorder adds words to the
 * static Events list and counts its fixed steps, while others destroy themselves, walk or throw. A
 * test builds objects, advances time with Host.Step and compares words or counts. The expected
 * numbers follow from a fixed step of 0.04 s of game time, with leftover time carried over to the
 * next frame.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class SceneTests
{
    private const float Frame = 1 / 60f;

    private static readonly List<string> Events = [];

    public SceneTests()
    {
        Host.Reset();
        TemplateReader.Register(typeof(SceneTests).Assembly);
        // The list is static because the nested components have no reference to the test, so it
        // has to be emptied here. Doing so after the reset also drops words added during it.
        Events.Clear();
    }

    [Fact]
    public void A_copy_of_a_template_has_its_fields_set_and_refers_to_its_own_objects()
    {
        var (template, faults) = TemplateReader.Read("box.xml", """
            <Object name="Box" hidden="true">
              <Recorder word="hello" friend="@Friend"/>
              <Object name="Friend" at="1,2,3" turn="0,90,0"><Recorder word="friend"/></Object>
            </Object>
            """);
        Assert.Empty(faults);
        var copy = Templates.Copy(template!, null);
        // A hidden template gives an inactive copy, whose creation callbacks wait until it becomes
        // active.
        Assert.Empty(Events);

        copy.Active = true;

        Assert.Equal(["hello created", "friend created"], Events);
        Assert.Equal("Box", copy.Name);
        Assert.Same(copy.Transform.Find("Friend")!.Object, copy.Get<Recorder>()!.Friend);
        Assert.Equal(new Vector3(1, 2, 3), copy.Get<Recorder>()!.Friend!.Transform.Position);
        Assert.Equal(1, copy.Get<Recorder>()!.Friend!.Transform.Forward.X, 4);
    }

    [Theory]
    [InlineData("<Object>\n<Recoder/></Object>", "Unknown element 'Recoder'")]
    [InlineData("<Object>\n<Recorder wrod='x'/></Object>", "Recorder has no 'wrod'")]
    [InlineData("<Object>\n<Object at='1;2'/></Object>", "'1;2' is no value for 'at'")]
    [InlineData("<Object>\n<Use cell='Nowhere'/></Object>", "There is no cell 'Nowhere'")]
    [InlineData("<Object>\n<Recorder friend='@Nobody'/></Object>", "'friend' refers to 'Nobody', which is missing or of the wrong type")]
    public void Mistakes_in_a_template_are_reported_with_their_line(string text, string fault) =>
        Assert.Equal([$"wrong.xml(2): {fault}"], TemplateReader.Read("wrong.xml", text).Faults.Select(found => found.ToString()));

    [Fact]
    public void An_object_created_by_a_routine_starts_before_the_late_phase_of_the_same_frame()
    {
        var host = SceneObject.CreateWith<Recorder>("Host");
        Host.Step(Frame);
        Events.Clear();
        var frames = 0;
        host.Start(Make());
        for (; !Events.Contains("done"); frames++) Host.Step(Frame);

        // In the first frame the routine resumes after its null and makes the object, which is
        // started and gets its late call before the end of that frame resumes the routine. Two
        // more ends of frame bring the other late calls, so "done" comes in frame 3.
        Assert.Equal(["made created", "made started", "made late", "made late", "made late", "done"], Events);
        Assert.Equal(3, frames);

        static IEnumerator<WaitFor?> Make()
        {
            yield return null;
            var made = new SceneObject("Made");
            made.Add(new Recorder { Word = "made", RecordsLate = true });
            for (var i = 0; i < 3; i++) yield return WaitFor.EndOfFrame;
            Events.Add("done");
        }
    }

    [Fact]
    public void Destroyed_objects_are_gone_at_once_and_get_their_callback_at_the_end_of_the_frame()
    {
        var list = new SceneObject("List");
        for (var i = 0; i < 5; i++) SceneObject.CreateWith<Recorder>($"{i}", list.Transform);
        var secondChild = list.Transform.Child(1).Object;
        Events.Clear();

        while (list.Transform.ChildCount > 1) list.Transform.Child(0).Object.Destroy();

        // The loop ends only because Destroy takes a child out of its parent at once. Each removal
        // moves the rest up, so the last one, "4", is now at index 0.
        Assert.Equal("4", list.Transform.Child(0).Object.Name);
        Assert.Equal(0, list.Transform.Child(0).SiblingIndex);
        Assert.Null(secondChild.OrNull());
        Assert.Empty(Events);
        Host.Step(Frame);
        Assert.Equal(4, Events.Count(word => word.EndsWith("destroyed")));
    }

    [Fact]
    public void A_component_that_destroys_itself_when_created_does_not_stop_the_others()
    {
        // An inactive parent holds back the creation callbacks, so they run together on
        // activation, while the children and components being visited change.
        var parent = new SceneObject("Top") { Active = false };
        var shy = SceneObject.CreateWith<SelfDestroying>("Shy", parent.Transform);
        var next = SceneObject.CreateWith<Recorder>("Next", parent.Transform);
        next.Object.Add(new SelfDestroying { OnlyItself = true });
        next.Object.Add(new Recorder { Word = "last" });

        parent.Active = true;
        // Moving a destroyed object out of its parent must not bring it back into the scene.
        shy.Transform.SetParent(null);

        Assert.Equal([" created", "last created"], Events);
        Assert.Null(Scenes.Named("Shy"));
    }

    [Fact]
    public void A_new_scene_destroys_the_old_one_except_for_persistent_objects()
    {
        var gone = SceneObject.CreateWith<Recorder>("Gone").Get<Recorder>();
        var lasting = SceneObject.CreateWith<Recorder>("Lasting");
        lasting.Object.Persist();

        Scenes.Load(null);

        Assert.Null(gone.OrNull());
        Assert.Same(lasting, Scenes.First<Recorder>());
        // Load runs these callbacks itself, with no frame in between, and IsClosing is set while
        // it does. The words start with a space because Word is empty.
        Assert.Equal([" closing", " destroyed"], Events[^2..]);
    }

    [Fact]
    public void A_second_at_battle_speed_has_27_steps_and_one_at_scale_0_has_none()
    {
        var counter = SceneObject.CreateWith<Recorder>("Counter");
        Clock.TimeScale = 1.1f;
        for (var i = 0; i < 60; i++) Host.Step(Frame);
        // 60 frames of 1/60 s at scale 1.1 give 1.1 s of game time, and 1.1 / 0.04 = 27.5, so 27
        // whole steps.
        Assert.Equal(27, counter.Steps);

        Clock.TimeScale = 0;
        var waited = false;
        counter.Start(Wait());
        for (var i = 0; i < 60; i++) Host.Step(Frame);
        Assert.Equal(27, counter.Steps);
        // RealSeconds ignores the time scale: the 60 frames are one real second, more than the 0.5
        // waited for.
        Assert.True(waited);

        IEnumerator<WaitFor?> Wait()
        {
            yield return WaitFor.RealSeconds(0.5f);
            waited = true;
        }
    }

    [Fact]
    public void After_a_long_frame_the_game_does_not_catch_up_on_all_steps()
    {
        var counter = SceneObject.CreateWith<Recorder>("Counter");
        Host.Step(60);
        // 60 s would hold 1500 steps, so nearly the whole backlog has to be dropped.
        Assert.InRange(counter.Steps, 1, 3);
    }

    [Fact]
    public void A_routine_can_restart_itself_and_ends_only_with_its_owner()
    {
        var owner = SceneObject.CreateWith<Recorder>("Owner");
        var runs = 0;
        Routine? running = null;
        running = owner.Start(Run());
        // Inactivity does not end a routine, so it still reaches its third run; destroying the
        // owner does, before the first resume.
        owner.Object.Active = false;
        for (var i = 0; i < 5; i++) Host.Step(Frame);
        Assert.Equal(3, runs);

        runs = 0;
        running = owner.Start(Run());
        owner.Object.Destroy();
        for (var i = 0; i < 5; i++) Host.Step(Frame);
        Assert.Equal(0, runs);

        IEnumerator<WaitFor?> Run()
        {
            // The variable running is assigned only when Start returns, so it must not be read
            // before this yield.
            yield return null;
            if (++runs == 3) yield break;
            // Stops the routine from inside itself; the body still runs on to start its successor.
            running!.Stop();
            running = owner.Start(Run());
        }
    }

    [Fact]
    public void A_fault_in_one_component_leaves_the_others_running()
    {
        var faults = new List<string>();
        var sink = Log.Sink;
        Log.Sink = (_, text) => faults.Add(text);
        SceneObject.CreateWith<Faulty>("Faulty").Start(Wait());
        var counter = SceneObject.CreateWith<Recorder>("Counter");
        Host.Step(0.04f);
        Host.Step(0.04f);
        Log.Sink = sink;

        Assert.Equal(2, counter.Steps);
        // Two steps make the component throw twice, since it stays in use after a fault; the
        // routine throws once and is not resumed.
        Assert.Equal(3, faults.Count);
        Assert.All(faults, fault => Assert.Contains("Faulty of Faulty", fault));

        static IEnumerator<WaitFor?> Wait()
        {
            yield return WaitFor.Until(() => throw new InvalidOperationException());
        }
    }

    [Fact]
    public void Between_steps_a_walking_object_is_interpolated_and_a_teleported_one_is_not()
    {
        var walker = SceneObject.CreateWith<Walker>("Walker");
        walker.Object.Smooth = true;
        Host.Headless = false;
        try
        {
            Host.Step(0.06f);
            // One step of 0.04 s moves the walker from 0 to 1, and the remaining 0.02 s is half a
            // step, so 0.5 is shown.
            Assert.Equal(0.5f, walker.Transform.Position.X, 3);
            walker.Transform.EulerAngles = new Vector3(0, 90, 0);
            Host.Step(0.02f);
            // The second step falls due at 0.08 s with nothing left over, so the position of the
            // step before is shown. It is 1, so turning the object did not make the interpolated
            // 0.5 its real position.
            Assert.Equal(1, walker.Transform.Position.X, 3);
            Assert.Equal(90, walker.Transform.EulerAngles.Y, 3);
            walker.Transform.Position = new Vector3(50, 0, 0);
            Host.Step(0.01f);
            Assert.Equal(50, walker.Transform.Position.X, 3);
        }
        finally
        {
            Host.Headless = true;
        }
    }

    [Fact]
    public void Idle_frames_allocate_nothing()
    {
        for (var i = 0; i < 50; i++) SceneObject.CreateWith<Recorder>($"{i}");
        for (var i = 0; i < 100; i++) Host.Step(Frame);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++) Host.Step(Frame);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private sealed class Recorder : Component
    {
        public string Word = "";
        public SceneObject? Friend = null;
        public bool RecordsLate;

        public int Steps { get; private set; }

        protected override void WhenCreated() => Events.Add($"{Word} created");

        protected override void WhenStarted()
        {
            if (Word != "") Events.Add($"{Word} started");
        }

        protected override void WhenFixed(float step) => Steps++;

        protected override void WhenLate(float delta)
        {
            // Off by default, so idle frames build no strings, which the allocation test depends
            // on.
            if (RecordsLate) Events.Add($"{Word} late");
        }

        protected override void WhenDestroyed()
        {
            // Comes before the word for the destruction, so a test can tell a closing scene from a
            // plain Destroy.
            if (Scenes.IsClosing) Events.Add($"{Word} closing");
            Events.Add($"{Word} destroyed");
        }
    }

    private sealed class SelfDestroying : Component
    {
        public bool OnlyItself;

        protected override void WhenCreated()
        {
            if (OnlyItself) Destroy();
            else Object.Destroy();
        }
    }

    private sealed class Walker : Component
    {
        protected override void WhenFixed(float step) => Transform.Position += Vector3.UnitX;
    }

    private sealed class Faulty : Component
    {
        protected override void WhenFixed(float step) => throw new InvalidOperationException();
    }
}
