/*
 * Builds behavior trees from JSON text, ticks them by hand and compares what their tasks wrote.
 * The nested task classes at the end append words to the static Events list. Tick clears that
 * list, runs one tick and joins the words with spaces, so an expected string gives the exact order
 * of the tasks in one tick, and '|' separates ticks. The constructor has to register this assembly
 * before a tree is loaded, because the JSON names the task classes.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class TreeTests
{
    /// <summary>
    /// Static because the tasks are created from JSON and hold no reference to the test. xUnit
    /// makes a new instance for every case and runs the cases of one class one after another, so
    /// clearing the list in the constructor is enough.
    /// </summary>
    private static readonly List<string> Events = [];

    private readonly SceneObject holder;

    public TreeTests()
    {
        Host.Reset();
        TreeAsset.Register(typeof(TreeTests).Assembly);
        Events.Clear();
        holder = new SceneObject("Holder");
    }

    /// <summary>
    /// In the first case r3 needs three ticks: the first tick runs s1 s2 r3, the second r3 alone,
    /// and in the third r3 succeeds, so s4 follows at once. The fourth tick starts over. A Parallel
    /// does go on past a running child, but skips finished ones until all are done. A failure ends
    /// it before the children behind, so r3 is not reached after f2.
    /// </summary>
    [Theory]
    [InlineData("Sequence", "s1 s2 r3 s4", "s1 s2 r3|r3|r3 s4|s1 s2 r3")]
    [InlineData("Sequence", "s1 f2 s3", "s1 f2|s1 f2")]
    [InlineData("Selector", "f1 r2 s3", "f1 r2|r2|r2|f1 r2")]
    [InlineData("Parallel", "s1 r2 r3", "s1 r2 r3|r2 r3|r2 r3|s1 r2 r3")]
    [InlineData("Parallel", "r1 f2 r3", "r1 f2|r1 f2")]
    [InlineData("Parallel\", \"until\": \"first", "r1 s2 r3", "r1 s2|r1 s2")]
    public void A_tick_runs_all_tasks_up_to_the_first_one_that_is_still_running(string type, string tasks, string ticks)
    {
        // The type is put into the JSON unescaped. That lets the last case close the quote itself
        // and add the property "until" with the value "first", with which the success of s2
        // already ends the Parallel.
        var tree = Tree($$"""{ "type": "{{type}}", "children": [ {{string.Join(',', tasks.Split(' ').Select(Task))}} ] }""");
        foreach (var expected in ticks.Split('|')) Assert.Equal(expected, Tick(tree));
    }

    /// <summary>
    /// The Inverter turns CheckTired into "not tired". In the third tick the test fails before the
    /// child is updated, so "work" is not written, but the End of the running task still is.
    /// </summary>
    [Fact]
    public void A_failed_test_ends_the_child_and_lets_the_selector_go_on_in_the_same_tick()
    {
        var tree = Tree($$"""
            { "type": "Selector", "children": [
              { "type": "While", "test": { "type": "Inverter", "child": { "type": "CheckTired" } },
                "child": { "type": "TestTask", "Word": "work", "Rounds": 9, "RecordsEnd": true } },
              {{Task("s1")}} ] }
            """);
        // CheckTired reads the unit without a null check, so the variable must be set before the
        // first tick.
        tree.SetVariable("OwnerEntity", new Unit());
        Assert.Equal("work", Tick(tree));
        Assert.Equal("work", Tick(tree));
        tree.SetVariable("OwnerEntity", new Unit { IsTired = true });
        Assert.Equal("ends s1", Tick(tree));
    }

    [Fact]
    public void Each_repetition_takes_one_tick()
    {
        // Repeat stays running between its rounds and succeeds in the third, so s2 follows in that
        // same tick and the fourth tick begins anew.
        Assert.Equal("s1|s1|s1 s2|s1", Ticks(4, $$"""
            { "type": "Sequence", "children": [ { "type": "Repeat", "times": 3, "child": {{Task("s1")}} }, {{Task("s2")}} ] }
            """));
        // The inner sequence fails at f2 in its first round. That ends UntilFailure with success,
        // so s3 still runs in the same tick.
        Assert.Equal("s1 f2 s3|s1 f2 s3", Ticks(2, $$"""
            { "type": "Sequence", "children": [
              { "type": "UntilFailure", "child": { "type": "Sequence", "children": [ {{Task("s1")}}, {{Task("f2")}} ] } },
              { "type": "Succeed", "child": { "type": "Inverter", "child": {{Task("s3")}} } } ] }
            """));
    }

    [Fact]
    public void A_random_selector_tries_all_in_every_order()
    {
        var tree = Tree($$"""{ "type": "RandomSelector", "children": [ {{Task("f1")}}, {{Task("f2")}}, {{Task("f3")}} ] }""");
        // Three children have 3! = 6 orders. With 200 fair draws the chance that one of them does
        // not turn up is about one in 10^15, so the test may rely on chance.
        var orders = Enumerable.Range(0, 200).Select(_ => Tick(tree)).ToHashSet();
        Assert.Equal(6, orders.Count);
        // All three children fail, so the selector must try them all. The sorted words show that
        // none was left out or run twice.
        Assert.All(orders, order => Assert.Equal("f1 f2 f3", string.Join(' ', order.Split(' ').Order())));
    }

    [Fact]
    public void An_event_is_received_only_in_the_next_tick()
    {
        var tree = Tree($$"""{ "type": "Sequence", "children": [ { "type": "ReceivedEvent", "name": "Hit" }, {{Task("s1")}} ] }""");
        Assert.Equal("", Tick(tree));
        // The event is used up by the tick that follows: the next tick runs s1, and the one after
        // stops at ReceivedEvent again.
        tree.SendEvent("Hit");
        Assert.Equal("s1", Tick(tree));
        Assert.Equal("", Tick(tree));
    }

    /// <summary>
    /// The three counters cover the three sources of a value: a tree variable (3), a number in the
    /// JSON (5) and the default of the field (1). Each tick raises them, so seeing 3 5 1 again
    /// proves that all were set back.
    /// </summary>
    [Fact]
    public void A_tree_that_is_reused_for_the_next_unit_has_its_initial_values()
    {
        var tree = Tree("""
            { "type": "Sequence", "children": [
              { "type": "CountTask", "Count": { "var": "Shots" } }, { "type": "CountTask", "Count": 5 }, { "type": "CountTask" },
              { "type": "TestTask", "Word": "aim", "Rounds": 9, "RecordsEnd": true } ] }
            """, """[ { "name": "Shots", "type": "int", "value": 3 } ]""");
        tree.SetVariable("OwnerEntity", new Unit());
        Assert.Equal("3 5 1 aim", Tick(tree));
        Assert.Equal(4, tree.GetVariable<int>("Shots"));

        // The last task has nine rounds and is still running, so switching the tree off must call
        // its End. Events is read directly here, because Tick would clear it first.
        tree.Enabled = false;
        Assert.Equal("ends", Events[^1]);
        tree.SetVariable("OwnerEntity", null);
        Assert.Equal("", Tick(tree));

        tree.Enabled = true;
        Assert.Equal("3 5 1 aim", Tick(tree));
    }

    /// <summary>
    /// The task switches its tree off during its own Update. Although it returns success, neither
    /// s1 in its sequence nor s2 in the Parallel may run after that, and its End is called once.
    /// </summary>
    [Fact]
    public void A_unit_that_removes_itself_stops_its_own_tree()
    {
        var tree = Tree($$"""
            { "type": "Parallel", "children": [
              { "type": "Sequence", "children": [ { "type": "SwitchOffTask" }, {{Task("s1")}} ] },
              {{Task("s2")}} ] }
            """);
        tree.SetVariable("OwnerEntity", new Unit { Tree = tree });
        Assert.Equal("off ends", Tick(tree));
        // This unit has no tree, so the task leaves the tree on and the whole Parallel runs.
        tree.SetVariable("OwnerEntity", new Unit());
        tree.Enabled = true;
        Assert.Equal("off ends s1 s2", Tick(tree));
    }

    [Theory]
    [InlineData("{ \"type\": \"Sequence\",\n\"children\": [] }", 2, "'children' needs a list")]
    [InlineData("{ \"type\": \"Inverter\" }", 1, "'child' is missing")]
    [InlineData("{ \"type\": \"Inverter\", \"child\":\n{ \"type\": \"TestTsak\" } }", 2, "Unknown type 'TestTsak'")]
    [InlineData("{ \"type\": \"TestTask\",\n\"Wrod\": \"x\" }", 2, "TestTask has no 'Wrod'")]
    [InlineData("{ \"type\": \"TestTask\",\n\"Rounds\": 1.5 }", 2, "This is no value for 'Rounds'")]
    [InlineData("{ \"type\": \"CountTask\",\n\"Count\": \"many\" }", 2, "This is no value for 'Count'")]
    [InlineData("{ \"type\": \"CountTask\", \"Count\": { \"var\": \"None\" } }", 1, "There is no variable 'None'")]
    [InlineData("{ \"type\": \"CountTask\", \"Count\": { \"var\": \"Name\" } }", 1, "'Name' is of another type than 'Count'")]
    [InlineData("{ \"type\": \"While\", \"child\": { \"type\": \"TestTask\" },\n\"test\": { \"type\": \"TestTask\" } }", 2,
        "'TestTask' is an action, but a test may only contain conditions")]
    [InlineData("{ \"type\": \"TestTask\" ", 1, null)]
    public void A_tree_with_a_fault_is_refused_with_its_line(string root, int line, string? text)
    {
        const string variables = "[ { \"name\": \"Name\", \"type\": \"text\", \"value\": \"x\" } ]";
        // Everything before the root stays on one line, otherwise the expected line numbers would
        // shift.
        var (tree, faults) = TreeAsset.Read("wrong.json", $$"""{ "variables": {{variables}}, "root": {{root}} }""");
        Assert.Null(tree);
        Assert.Equal(line, Assert.Single(faults).Line);
        if (text is not null) Assert.Equal(text, faults[0].Text);
    }

    /// <summary>
    /// The tree uses no task that writes to Events, since their strings would count as allocations.
    /// </summary>
    [Fact]
    public void Ticks_of_a_tree_allocate_nothing()
    {
        var tree = Tree("""
            { "type": "Selector", "children": [
              { "type": "While", "test": { "type": "CheckTired" }, "child": { "type": "CheckTired" } },
              { "type": "RandomSelector", "children": [ { "type": "ReceivedEvent", "name": "Hit" }, { "type": "CheckTired" } ] } ] }
            """);
        tree.SetVariable("OwnerEntity", new Unit());
        // Two ticks and an event go first, so that one-time costs of the first run are not
        // measured.
        tree.Tick();
        tree.SendEvent("Hit");
        tree.Tick();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
        {
            tree.SendEvent("Hit");
            tree.Tick();
        }
        // One object per tick would already come to more than 20,000 bytes in 1000 ticks, so the
        // margin of 100 cannot hide one.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100);
    }

    /// <summary>Returns a task by its name: "s1" succeeds at once, "f2" fails at once, "r3" succeeds in its third tick.</summary>
    private static string Task(string word) =>
        $$"""{ "type": "TestTask", "Word": "{{word}}", "Rounds": {{(word[0] == 'r' ? 3 : 1)}}, "Fails": {{(word[0] == 'f' ? "true" : "false")}} }""";

    private BehaviorTree Tree(string root, string variables = "[]")
    {
        var tree = holder.Add<BehaviorTree>();
        tree.Load(TreeAsset.Load("test.json", $$"""{ "name": "test", "variables": {{variables}}, "root": {{root}} }"""));
        return tree;
    }

    /// <summary>
    /// Words written between two ticks, such as an "ends" from switching the tree off, are lost
    /// here.
    /// </summary>
    private static string Tick(BehaviorTree tree)
    {
        Events.Clear();
        tree.Tick();
        return string.Join(' ', Events);
    }

    private string Ticks(int count, string root)
    {
        var tree = Tree(root);
        return string.Join('|', Enumerable.Range(0, count).Select(_ => Tick(tree)));
    }

    public sealed class Unit
    {
        public bool IsTired;
        public BehaviorTree? Tree;
    }

    public sealed class SharedUnit : SharedVariable<Unit>;

    public sealed class TestTask : TreeAction
    {
        /// <summary>
        /// The JSON sets public fields by their exact names, so renaming one breaks the trees in
        /// the tests above.
        /// </summary>
        public string Word = "";
        public int Rounds = 1;
        public bool Fails, RecordsEnd;

        private int left;

        /// <summary>
        /// Start runs again whenever the task begins anew, so a repeated task gets its full number
        /// of rounds.
        /// </summary>
        protected override void Start() => left = Rounds;

        protected override TreeResult Update()
        {
            Events.Add(Word);
            // With three rounds, left goes 2, 1, 0: running, running, result. Fails matters only
            // in the last round.
            return --left > 0 ? TreeResult.Running : Fails ? TreeResult.Failure : TreeResult.Success;
        }

        protected override void End()
        {
            if (RecordsEnd) Events.Add("ends");
        }
    }

    public sealed class CheckTired : TreeConditional
    {
        /// <summary>
        /// The trees do not mention this field. It receives the tree variable of the same name,
        /// which the tests set with SetVariable.
        /// </summary>
        public SharedUnit OwnerEntity = null!;

        protected override TreeResult Update() => SuccessIf(OwnerEntity.Value.IsTired);
    }

    public sealed class CountTask : TreeAction
    {
        public SharedVariable<int> Count = 1;

        protected override TreeResult Update()
        {
            // Writes the old value and stores the raised one in the variable itself, so Shots
            // reads 4 after a tick that wrote 3.
            Events.Add($"{Count.Value++}");
            return TreeResult.Success;
        }
    }

    public sealed class SwitchOffTask : TreeAction
    {
        public SharedUnit OwnerEntity = null!;

        protected override TreeResult Update()
        {
            Events.Add("off");
            if (OwnerEntity.Value.Tree is { } tree) tree.Enabled = false;
            return TreeResult.Success;
        }

        protected override void End() => Events.Add("ends");
    }
}
