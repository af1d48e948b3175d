/*
 * Runs small physics scenes for a set time and then checks where bodies ended up and which events
 * they received. Block builds a scene object with a box collider, a ContactRecorder and a body, in
 * that order, and Run steps the host by 0.02 s at a time. The recorder collects the names of
 * partners in order of arrival, so comparing a whole list checks both the order and that nothing
 * was reported twice. Its OnTouch hook lets a test react in the middle of a collision.
 */
using Engine;
using Xunit;

namespace Tests;

/// <summary>Physics bodies of the mini-games: they fall, stack, stick together and break off.</summary>
public sealed class GameBodyTests
{
    public GameBodyTests()
    {
        Host.Reset();
        // Equal to the time that Run passes to Host.Step, so frames and physics steps keep the
        // same pace.
        Clock.FixedStep = 0.02f;
    }

    [Fact]
    public void Blocks_come_to_rest_on_each_other_and_report_each_contact_once()
    {
        // The centre is at -1 and the height is 2, which puts the top of the floor at y = 0. The
        // lower block then rests at 1 and the upper one at 3.
        var floor = Block("Floor", new Vector3(0, -1, 0), new Vector3(20, 2, 20));
        floor.Kinematic = true;
        var lower = Block("Lower", new Vector3(0, 1, 0), Vector3.One * 2);
        var upper = Block("Upper", new Vector3(0.2f, 5, 0), Vector3.One * 2);
        upper.Object.Transform.EulerAngles = new Vector3(0, 30, 0);

        Run(3);

        Assert.Equal(1, lower.Transform.Position.Y, 1);
        Assert.Equal(3, upper.Transform.Position.Y, 1);
        Assert.Equal(30, upper.Transform.EulerAngles.Y, 0);
        // The blocks touch for many of the 150 steps, yet a name may appear once. The lower block
        // starts on the floor and the upper one falls from y = 5, hence the order Floor, Upper.
        Assert.Equal(["Lower"], floor.Get<ContactRecorder>()!.Touched);
        Assert.Equal(["Floor", "Upper"], lower.Get<ContactRecorder>()!.Touched);
        // The normal points from the other body towards the one that receives the event, so for
        // the upper block it points up.
        Assert.Equal(1, upper.Get<ContactRecorder>()!.LastNormal.Y, 2);

        // At 20 units per second the block rises about 2 units in 0.1 s, enough to end the
        // contact.
        upper.Velocity = new Vector3(0, 20, 0);
        Run(0.1f);
        Assert.Equal(["Lower"], upper.Get<ContactRecorder>()!.Separated);
    }

    [Fact]
    public void A_weld_holds_until_its_torque_is_exceeded_and_breaks_once()
    {
        var wall = Block("Wall", default, Vector3.One);
        wall.Kinematic = true;
        var arm = Block("Arm", new Vector3(2, 0, 0), new Vector3(3, 1, 1));
        // The arm is 3 long and centred at x = 2, so the anchor at -1.5 is its left end, on the
        // face of the wall at 0.5.
        var weld = (WeldJoint)arm.Object.Add(new WeldJoint { Connected = wall, Anchor = new Vector3(-1.5f, 0, 0), BreakTorque = 100 });
        Run(1);
        Assert.Equal(0, arm.Transform.Position.Y, 1);
        Assert.Equal(0, arm.Get<ContactRecorder>()!.Breaks);

        // The weight pulls 1.5 units from the anchor. With mass 10 and a gravity of 9.81 the
        // torque is 10 * 9.81 * 1.5 = 147, above the limit of 100.
        arm.Mass = 10;
        Run(1);
        Assert.Equal(1, arm.Get<ContactRecorder>()!.Breaks);
        Assert.True(weld.IsDestroyed);
        Assert.True(arm.Transform.Position.Y < -1);
    }

    [Fact]
    public void A_weld_between_kinematic_bodies_never_breaks_and_forgets_a_destroyed_partner()
    {
        var lower = Block("Lower", default, Vector3.One);
        var upper = Block("Upper", new Vector3(0, 1, 0), Vector3.One);
        lower.Kinematic = true;
        upper.Kinematic = true;
        // With limits of 0 the slightest load would break the weld, so its survival shows that a
        // pair of kinematic bodies is exempt.
        var weld = (WeldJoint)upper.Object.Add(new WeldJoint { Connected = lower, BreakForce = 0, BreakTorque = 0 });
        upper.Transform.SetParent(lower.Transform);
        Run(0.2f);
        // Turning the parent by 90 degrees about z carries the child from (0, 1, 0) to (-1, 0, 0).
        lower.Transform.EulerAngles = new Vector3(0, 0, 90);
        Run(0.2f);
        Assert.False(weld.IsDestroyed);
        Assert.Equal(-1, upper.Transform.Position.X, 3);

        // Detached first, so that the upper body is no longer a child of the object being
        // destroyed.
        upper.Transform.SetParent(null);
        lower.Object.Destroy();
        Run(0.1f);
        Assert.Null(weld.Connected);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_trigger_reports_each_body_once_whether_physics_or_code_moves_it(bool kinematic)
    {
        var star = new SceneObject("Star");
        star.Add(new Collider { Shape = ColliderShape.Sphere, Trigger = true });
        var recorder = star.Add<ContactRecorder>();
        var body = Block("Guest", new Vector3(0, 0, -3), Vector3.One);
        // A second collider on the same body also passes through the star. The body must still be
        // reported once, not once per collider.
        body.Object.Add(new Collider { Size = new Vector3(2, 0.2f, 0.2f) });
        body.Kinematic = kinematic;
        body.GravityScale = 0;
        body.Velocity = new Vector3(0, 0, 5);

        for (var i = 0; i < 60; i++)
        {
            // Both cases cover 60 * 0.1 = 6 units, from -3 to 3: by velocity as 5 * 0.02 per step,
            // or by this line. The velocity is set in the kinematic case too, and must not move
            // the body there.
            if (kinematic) body.Transform.Position += new Vector3(0, 0, 0.1f);
            Host.Step(0.02f);
        }

        Assert.Equal(3, body.Transform.Position.Z, 1);
        Assert.Equal(["Guest"], recorder.Entered);
        Assert.Equal(["Star"], body.Get<ContactRecorder>()!.Entered);
    }

    [Fact]
    public void A_knife_sticks_in_the_turning_target_and_then_stops_the_next_one()
    {
        var target = new SceneObject("Target");
        target.Transform.Position = new Vector3(0, 3, 0);
        target.Add(new Collider { Shape = ColliderShape.Sphere, Size = new Vector3(2) });
        var first = Throw("First");
        // Changes the body and its parent while the collision is being reported, which the engine
        // has to tolerate.
        first.Get<ContactRecorder>()!.OnTouch = contact =>
        {
            first.Kinematic = true;
            first.Transform.SetParent(contact.Other.Transform);
        };
        Run(0.5f);
        Assert.Equal(["Target"], first.Get<ContactRecorder>()!.Touched);
        var depth = Vector3.Distance(first.Transform.Position, target.Transform.Position);

        // The knife hangs below the target at (0, -depth). A quarter turn about z brings it to
        // (depth, 0) from the target's centre.
        target.Transform.EulerAngles = new Vector3(0, 0, 90);
        Assert.Equal(new Vector3(depth, 3, 0), first.Transform.Position, (a, b) => Vector3.Distance(a, b) < 0.05f);
        // No step has run since the turn, so picking must use the current transform of the child.
        Assert.Same(first.Object, Physics.Pick(first.Transform.Position)?.Object);
        // Turns the first knife back down into the path of the second.
        target.Transform.EulerAngles = default;

        var second = Throw("Second");
        // Switches off the collider of the second knife on its first contact. It can then fly on
        // without a Target entry in its list.
        second.Get<ContactRecorder>()!.OnTouch = contact => contact.Own.Enabled = false;
        Run(0.5f);
        Assert.Equal(["First"], second.Get<ContactRecorder>()!.Touched);
        Assert.Equal(["Target", "Second"], first.Get<ContactRecorder>()!.Touched);
        Assert.Equal(0, second.Transform.Position.Z);

        static Body Throw(string name)
        {
            var knife = Block(name, default, new Vector3(0.2f, 1, 1));
            knife.Plane = true;
            knife.GravityScale = 0;
            knife.FrozenRotation = true;
            knife.AddImpulse(new Vector3(0, 20, 0));
            return knife;
        }
    }

    [Fact]
    public void A_spinning_body_in_the_plane_falls_by_its_share_of_gravity()
    {
        // Set explicitly because the expected distance depends on it. Half of 9.81 * 2.5 over 1 s
        // is 12.26, and 50 discrete steps that update the speed first give about 12.51. Both lie
        // in the range.
        Physics.Gravity = new Vector3(0, -9.81f, 0);
        var apple = Block("Apple", default, Vector3.One);
        apple.Plane = true;
        apple.GravityScale = 2.5f;
        // Movement in the plane allows a turn about z alone, so the 50 about x must vanish while
        // the 90 degrees per second add up to 90.
        apple.AngularVelocity = new Vector3(50, 0, 90);
        apple.AngularDrag = 0;
        Run(1);
        Assert.InRange(apple.Transform.Position.Y, -12.6f, -12.2f);
        Assert.Equal(new Vector3(0, 0, 90), apple.Transform.EulerAngles, (a, b) => Vector3.Distance(a, b) < 1);
    }

    private static void Run(float seconds)
    {
        // Rounds the number of steps, since a quotient such as 0.1 / 0.02 may come out just beside
        // 5 in floating point.
        for (var i = 0; i < MathF.Round(seconds / 0.02f); i++) Host.Step(0.02f);
    }

    private static Body Block(string name, Vector3 position, Vector3 size)
    {
        var block = new SceneObject(name);
        block.Transform.Position = position;
        block.Add(new Collider { Size = size });
        block.Add<ContactRecorder>();
        return block.Add<Body>();
    }

    private sealed class ContactRecorder : Component
    {
        public readonly List<string> Touched = [], Separated = [], Entered = [];
        public Action<Contact>? OnTouch;
        public Vector3 LastNormal;
        public int Breaks;

        protected override void WhenCollisionBegan(Contact contact)
        {
            Touched.Add(contact.Other.Object.Name);
            LastNormal = contact.Normal;
            // Called after the name is stored, so the contact stays on record whatever the handler
            // does to the body.
            OnTouch?.Invoke(contact);
        }

        protected override void WhenCollisionEnded(Contact contact) => Separated.Add(contact.Other.Object.Name);

        protected override void WhenTriggerEntered(Collider other) => Entered.Add(other.Object.Name);

        protected override void WhenJointBroke(WeldJoint joint) => Breaks++;
    }
}
