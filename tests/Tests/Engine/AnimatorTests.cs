/*
 * Steps the engine host through short clips and compares the node positions it yields with values
 * worked out by hand. The constructor builds one figure from the small GLB file that ForeignFile
 * writes in memory, and keeps its Animator and ModelRenderer for the tests. A test starts clips on
 * the animator, lets time go by with Pass, then reads nodes through FindNode. The expected numbers
 * rest on the keys in ForeignFile, so a change to a clip or node there shifts results throughout
 * the class. The hair test uses a model built from the game's own roster instead.
 */
using Engine;
using SharpGLTF.Schema2;
using SharpGLTF.Transforms;
using Xunit;

namespace Tests;

public sealed class AnimatorTests
{
    /// <summary>
    /// Seconds per host step. The durations used in the tests are multiples of it, so clip times
    /// come out exact enough to compare to three decimals.
    /// </summary>
    private const float Frame = 0.05f;

    /// <summary>
    /// These names must match the clips that ForeignFile creates, because the animator is asked for
    /// clips by hash.
    /// </summary>
    private static readonly int Raise = NameHash.Of("Raise"), Run = NameHash.Of("Run"), Strike = NameHash.Of("Strike");

    private readonly Animator animator;
    private readonly ModelRenderer renderer;

    public AnimatorTests()
    {
        Host.Reset();
        // Run alone gets a state entry here: it loops, and its pace follows the movement values.
        // Raise and Strike have none and stop at their last key.
        AnimationStates.Read("<States><State name='Run' loop='true' ratio='move'/></States>");
        var figure = Templates.Copy(ModelReader.MakeTemplate("Figure", ModelReader.Read(ForeignFile())), null);
        animator = figure.Get<Animator>()!;
        renderer = figure.Get<ModelRenderer>()!;
    }

    [Fact]
    public void A_file_of_another_tool_brings_its_mesh_colours_and_attachment_points()
    {
        var mesh = renderer.Model.Mesh;
        // The mesh holds two sets of three vertices. The first three indices are the plain ones,
        // and the other three point at vertices 3 to 5, hence the subtraction of 3 below.
        Assert.Equal(3 + 3, mesh.Vertices.Length);
        Assert.Equal((3, 6), (mesh.PlainIndices, mesh.Indices.Length));
        Assert.Equal(new Vector3(-1, 3, 0), mesh.Vertices[1].Position); // with the node's position, and mirrored: the file is right-handed
        // The file has no normals, so they are derived from the triangle: its edges X and -Z have
        // the cross product +Y.
        Assert.Equal(Vector3.UnitY, mesh.Vertices[2].Normal);
        // Red sits in the lowest byte of the colour. The mask leaves out the top byte.
        Assert.Equal(0x0000FFu, mesh.Vertices[0].Colour & 0xFFFFFF);
        Assert.Equal([0, 2, 1], mesh.Indices[3..].Select(index => index - 3));
        Assert.Equal(new Vector3(-0.5f, 1, 0), renderer.FindNode("DummySlot_Head")!.Position);
        Assert.Null(renderer.FindNode("DummySlot_Tail"));
        Assert.Equal(Vector4.One, renderer.Material!.Values[RenderValues.Tint]);
    }

    [Fact]
    public void A_disabled_animator_keeps_its_pose_and_goes_on_from_it()
    {
        var hand = renderer.FindNode("Arm/Hand")!;
        animator.Play(Raise);
        Pass(0.5f);
        // Arm is at height 2 and Raise lifts the hand from 1 to 2 above it in one second, so its
        // world height is 3 + t.
        Assert.Equal(0.5f, hand.Position.Y - 3, 3);

        animator.Enabled = false;
        Pass(0.3f);
        Assert.Equal(0.5f, hand.Position.Y - 3, 3);

        animator.Enabled = true;
        animator.Speed = 0.5f;
        Pass(0.4f);
        // The 0.3 s spent disabled do not count: 0.5 + 0.4 s at half speed = 0.7.
        Assert.Equal(0.7f, hand.Position.Y - 3, 3);
    }

    [Fact]
    public void A_cross_fade_leads_from_what_was_shown_within_its_time()
    {
        var hand = renderer.FindNode("Hand")!;
        // Starts at the end of the one-second clip, so the hand is at 4 at once.
        animator.Play(Raise, start: 1);
        Pass(Frame);
        Assert.Equal(4, hand.Position.Y, 3);

        animator.CrossFade(Strike, 0.1f);
        Pass(0.05f);
        // Half of the fade is over: midway between 4, the end of Raise, and 3, the height in
        // Strike.
        Assert.Equal(3.5f, hand.Position.Y, 3);
        Pass(0.05f);
        Assert.Equal(3, hand.Position.Y, 3);
    }

    [Fact]
    public void A_looped_clip_plays_at_the_speed_of_the_run_and_other_clips_stay_at_their_end()
    {
        var foot = renderer.FindNode("LegL")!;
        animator.SetFloat(NameHash.Of("MoveSpeed"), 2);
        animator.Play(Run);
        Pass(0.6f);
        // Speed 2 for 0.6 s gives a clip time of 1.2 s, which wraps to 0.2.
        Assert.Equal(0.2f, foot.Position.Y, 3);

        animator.Play(Raise);
        Pass(3);
        Assert.Equal(4, renderer.FindNode("Hand")!.Position.Y, 3);
    }

    [Fact]
    public void The_legs_of_a_figure_run_sideways_while_it_attacks_forwards()
    {
        var hand = renderer.FindNode("Hand")!;
        var foot = renderer.FindNode("LegL")!;
        animator.Play(Run);
        // The blow runs on layer 1, above Run on layer 0.
        animator.Play(Strike, 1);
        Pass(0.5f);
        Assert.Equal(0, foot.Position.Y, 3); // a figure that stands still shows the legs of the blow

        animator.SetFloat(NameHash.Of("MoveX"), 1);
        Pass(0.25f);
        // Run went on underneath while its legs were not shown: 0.5 s + 0.25 s gives 0.75, not
        // 0.25.
        Assert.Equal(0.75f, foot.Position.Y, 3);
        Assert.Equal(90, foot.EulerAngles.Y, 2);
        Assert.Equal(0, Num.AngleBetween(0, hand.EulerAngles.Y), 2);

        // Playing Empty on layer 1 ends the blow there, so the run has the whole figure again.
        animator.Play(NameHash.Of("Empty"), 1);
        animator.SetFloat(NameHash.Of("MoveX"), 0);
        animator.SetFloat(NameHash.Of("MoveY"), -1);
        Pass(0.25f);
        Assert.Equal(0.5f, foot.Position.Y, 3); // the clip runs backwards
    }

    [Fact]
    public void A_trigger_plays_its_clip_once_over_the_current_one()
    {
        var hand = renderer.FindNode("Hand")!;
        animator.Play(Strike);
        animator.SetTrigger(Raise);
        Pass(0.9f);
        // Raise has run for 0.9 s over Strike. By 1.2 s it is over and the hand is back at 3, its
        // height in Strike.
        Assert.Equal(3.9f, hand.Position.Y, 3);
        Pass(0.3f);
        Assert.Equal(3, hand.Position.Y, 3);
    }

    [Fact]
    public void Vertices_follow_their_node_and_are_hidden_when_it_is_inactive()
    {
        SceneObject.CreateWith<SceneCamera>("Camera").Transform.Position = new Vector3(0, 0, -10);
        var hand = renderer.FindNode("Hand")!;
        animator.Play(Raise, start: 1);
        // Vertex 0 lies at the hand's rest position (0, 3, 0). The bone matrix carries it one up
        // with the raised hand.
        Assert.Equal(new Vector3(0, 4, 0), Shown());

        hand.Object.Active = false;
        // An inactive node throws its vertices far out of view; they stay in the mesh.
        Assert.True(Shown().Length() > 1000);

        // Drawing is switched on for a single step of zero seconds, which fills Host.Frame without
        // moving any clip on, and off again so that other steps stay headless.
        Vector3 Shown()
        {
            Host.Headless = false;
            Host.Step(0);
            Host.Headless = true;
            return Vector3.Transform(renderer.Model.Mesh.Vertices[0].Position, Host.Frame[0].Bones[0]);
        }
    }

    [Fact]
    public void Hair_swings_when_its_figure_turns_and_comes_to_rest()
    {
        var model = ModelReader.Read(Content.Models.Build(Content.Roster.Find("Frost"), 0.3f));
        var frost = Templates.Copy(ModelReader.MakeTemplate("Frost", model), null);
        var swings = frost.Get<ModelRenderer>()!.SwingBones;
        var hair = frost.Get<ModelRenderer>()!.FindNode("Swing_Hair")!;
        // With the clips stopped, a change of the hair's rotation comes from the swing bones.
        frost.Get<Animator>()!.Speed = 0;
        Swing(0.1f);
        var rest = hair.LocalRotation;

        frost.Transform.EulerAngles = new Vector3(0, 120, 0);
        Swing(0.1f);
        // Shortly after the sudden turn the hair must lag behind visibly without flying about.
        // Three seconds later it must be back within half a degree.
        Assert.InRange(AngleFromRest(), 2, 60);
        Swing(3);
        Assert.InRange(AngleFromRest(), 0, 0.5f);

        float AngleFromRest()
        {
            // A quaternion and its negative are the same rotation, hence Abs. Rounding can lift
            // the dot product just above 1, where Acos gives NaN, hence the clamp below. A cosine
            // of 0.966 means about 30 degrees.
            var cosine = MathF.Abs(Quaternion.Dot(Quaternion.Normalize(rest), Quaternion.Normalize(hair.LocalRotation)));
            return 2 * MathF.Acos(Math.Clamp(cosine, 0, 1)) * (180 / MathF.PI);
        }

        void Swing(float seconds)
        {
            for (var time = Frame / 2; time < seconds; time += Frame)
            {
                // The swing bones are stepped by hand before each host step, so both advance at
                // the same rate.
                foreach (var swing in swings) swing.Step();
                Host.Step(Frame);
            }
        }
    }

    [Fact]
    public void Posing_a_crowd_allocates_nothing()
    {
        for (var i = 0; i < 50; i++)
        {
            var other = Templates.Copy(renderer.Object, null);
            // From now on this object follows the pose.
            other.Get<ModelRenderer>()!.FindNode("Hand");
        }
        // Buffers and caches that are filled on first use must be paid for before the count
        // starts. The counter covers this thread alone.
        Pass(0.2f);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Pass(5);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static void Pass(float seconds)
    {
        // Starting half a frame in keeps float rounding from adding or losing a step: 0.5 s gives
        // times from 0.025 to 0.475, which is 10 steps.
        for (var time = Frame / 2; time < seconds; time += Frame) Host.Step(Frame);
    }

    /// <summary>
    /// Returns a model as another tool writes it: a plain red triangle on a hand, without skinning or a material of this game, and three clips with one key a
    /// second.
    /// </summary>
    internal static ArraySegment<byte> ForeignFile()
    {
        var file = ModelRoot.CreateModel();
        var root = file.UseScene(0).CreateNode("Root");
        // The hand ends up at 2 + 1 = 3 above the ground, the base of the heights expected in the
        // tests.
        var hand = AddChild(AddChild(root, "Arm", new Vector3(0, 2, 0)), "Hand", Vector3.UnitY);
        var leg = AddChild(root, "LegL", default);
        AddChild(root, "DummySlot_Head", new Vector3(0.5f, 1, 0));

        var triangle = file.CreateMesh("Triangle").CreatePrimitive();
        Vector3[] corners = [default, Vector3.UnitX, -Vector3.UnitZ];
        var positions = file.CreateAccessor();
        positions.SetVertexData(file.UseBufferView(System.Runtime.InteropServices.MemoryMarshal.AsBytes(corners.AsSpan()).ToArray()), 0, 3,
            (DimensionType.VEC3, EncodingType.FLOAT, false));
        triangle.SetVertexAccessor("POSITION", positions);
        triangle.Material = file.CreateMaterial("Red");
        triangle.Material.InitializePBRMetallicRoughness();
        var paint = triangle.Material.FindChannel("BaseColor")!.Value;
        paint.Color = new Vector4(1, 0, 0, 1);
        hand.Mesh = triangle.LogicalParent;

        Lift("Raise", hand, 1, 2);
        Lift("Run", leg, 0, 1);
        // A clip leaves out nodes that never leave their rest pose, so the hand and the leg move a tiny bit.
        var strike = Lift("Strike", hand, 1, 1.0001f);
        // The leg stays at height 0 through the whole blow, which is how the tests tell the legs
        // of Strike from those of Run.
        strike.CreateTranslationChannel(leg, new Dictionary<float, Vector3> { [0] = new(0, 0, 0.001f), [1] = new(0, 0, 0.001f) });
        return file.WriteGLB();

        Animation Lift(string name, Node node, float from, float to)
        {
            var clip = file.CreateAnimation(name);
            // Two keys one second apart, so halfway between them the height is the mean of from
            // and to.
            clip.CreateTranslationChannel(node, new Dictionary<float, Vector3> { [0] = Vector3.UnitY * from, [1] = Vector3.UnitY * to });
            return clip;
        }

        static Node AddChild(Node parent, string name, Vector3 position)
        {
            var node = parent.CreateNode(name);
            node.LocalTransform = new AffineTransform(null, null, position);
            return node;
        }
    }
}
