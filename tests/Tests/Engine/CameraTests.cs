/*
 * Loads the game's real camera rig and checks what the main camera shows, mostly by turning world
 * positions into viewport positions from 0 to 1. The constructor copies the rig from its file and
 * adds a hero. SelectCamera then raises the priority of one virtual camera and aims it at the
 * hero, and the main camera takes up that view during the following Host.Step calls. Snap makes it
 * jump there, otherwise it glides, so tests either snap or step long enough for it to settle.
 * Positions and angles in the assertions depend on the values in the rig file.
 */
using Content;
using Engine;
using Xunit;

namespace Tests;

public sealed class CameraTests : IDisposable
{
    /// <summary>
    /// 0.02 s, so the loops of 150 steps below last 3 s.
    /// </summary>
    private const float Frame = 1 / 50f;

    /// <summary>
    /// Taken before the constructor replaces the static hook, so that Dispose can put it back for
    /// other tests.
    /// </summary>
    private readonly Func<string, SceneObject?> cells = TemplateReader.FindCell;
    private readonly SceneObject rig;
    private readonly SceneObject hero;

    public CameraTests()
    {
        Host.Reset();
        // Any cell the rig refers to becomes an empty object, so the rig can be read without the
        // content those cells come from.
        TemplateReader.FindCell = _ => TemplateReader.Read("cell.xml", "<Object/>").Template;
        var file = Project.FullPath("src/Content/Rigs/camera.xml");
        var (template, faults) = TemplateReader.Read(file, File.ReadAllText(file));
        // A rig file with faults fails here, in the constructor, and with it every test of the
        // class.
        Assert.Empty(faults);
        rig = Templates.Copy(template!, null);
        hero = new SceneObject("Hero");
        Host.Step(Frame);
    }

    /// <summary>
    /// xUnit makes a new instance for each test case and disposes it afterwards, so the hook is
    /// restored even after a failed assertion.
    /// </summary>
    public void Dispose() => TemplateReader.FindCell = cells;

    private static SceneCamera Main => SceneCamera.Main!;

    [Fact]
    public void The_battle_camera_keeps_its_target_in_the_centre_at_any_yaw()
    {
        hero.Transform.Position = new Vector3(12, 0, -5);
        var camera = SelectCamera("Normal", 90);
        camera.Snap();
        Host.Step(Frame);

        var position = Main.WorldToViewport(hero.Transform.Position);
        Assert.InRange(position.X, 0.49f, 0.51f);
        Assert.InRange(position.Y, 0.49f, 0.51f);
        // A point behind the camera has a negative depth.
        Assert.True(Main.WorldToViewport(Main.Transform.Position - Main.Transform.Forward).Z < 0);

        // A point ahead of the hero is shown above him, and the ray through it leads back to the same point on the ground.
        var pointAhead = hero.Transform.Position + new Vector3(4, 0, 1);
        var shown = Main.WorldToScreen(pointAhead);
        var (from, offset) = Main.ScreenRay(new Vector2(shown.X, shown.Y));
        // At yaw 90 the camera looks along +X, so 4 along X is higher on the screen and 1 along Z
        // is further left. Screen Y grows upwards.
        Assert.True(shown.Y > Device.ScreenSize.Y / 2 && shown.X < Device.ScreenSize.X / 2);
        // Follows the ray to the ground, where Y is 0. From height 10 with a Y offset of -2, the
        // factor is -5, and subtracting it moves five offsets forward.
        Assert.True(Vector3.Distance(pointAhead, from - offset * (from.Y / offset.Y)) < 0.01f);
    }

    /// <summary>The camera moves to show a boss at the edge of the screen. One that is far away must not push the hero under the portraits.</summary>
    [Theory]
    [InlineData(6, 90, true)]
    [InlineData(30, 0, false)]
    public void The_battle_camera_also_shows_a_boss_that_is_not_too_far_away(float distance, float yaw, bool isSeen)
    {
        var boss = new SceneObject("Boss").Transform;
        var camera = SelectCamera("NormalBoss", yaw);
        // Right lies level whatever the yaw, so the boss stands on the ground beside the hero, who
        // is at the origin.
        boss.Position = camera.Transform.Right * distance;
        camera.SecondTarget = boss;
        for (var i = 0; i < 150; i++) Host.Step(Frame);

        // The hero gives way to the left by the same limited amount in both cases, so a boss 30
        // away does not push him further out.
        Assert.InRange(Main.WorldToViewport(hero.Transform.Position).X, 0.3f, 0.4f);
        Assert.Equal(isSeen, Main.WorldToViewport(boss.Position).X < 0.87f);
    }

    /// <summary>The camera moves away when the group spreads, and comes back when it gathers.</summary>
    [Fact]
    public void The_battle_camera_draws_back_to_show_a_whole_group()
    {
        var group = SceneObject.CreateWith<TargetGroup>("Group");
        Transform[] members = [new SceneObject("One").Transform, new SceneObject("Other").Transform];
        // Both members start at the origin, so the height measured below is that of a group
        // without any spread.
        foreach (var member in members) group.Add(member);
        var camera = SelectCamera("WorldBoss", 90);
        camera.SecondTarget = group.Transform;
        for (var i = 0; i < 150; i++) Host.Step(Frame);
        var startHeight = Main.Transform.Position.Y;

        // With yaw 90 the Z axis runs across the screen, so the pair is spread 15 units from side
        // to side.
        members[0].Position = new Vector3(0, 0, 8);
        members[1].Position = new Vector3(0, 0, -7);
        for (var i = 0; i < 150; i++) Host.Step(Frame);
        Assert.All(members, static member => Assert.InRange(Main.WorldToViewport(member.Position).X, 0.02f, 0.98f));

        members[0].Position = members[1].Position = default;
        // Coming back gets 5 s instead of 3, as the height must then match to 0.01.
        for (var i = 0; i < 250; i++) Host.Step(Frame);
        Assert.Equal(startHeight, Main.Transform.Position.Y, 0.01f);
    }

    /// <summary>The boss appears beside, above or below the hero, who runs away from it meanwhile.</summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(-10, 0)]
    [InlineData(-12, 11)]
    [InlineData(7, -13)]
    [InlineData(1, 12)]
    public void The_camera_for_a_new_boss_shows_where_he_lands_and_always_the_hero(float right, float up)
    {
        var boss = new SceneObject("Boss").Transform;
        boss.Position = new Vector3(right, 0, up);
        // Starts from a settled battle view, so the loop below covers the whole glide to the other
        // camera.
        SelectCamera("Normal", 0).Snap();
        Host.Step(Frame);
        var camera = SelectCamera("LookBoss", 0);
        camera.SecondTarget = boss;
        camera.Priority = 2;
        for (var time = 0f; time < 1.2f; time += Frame)
        {
            Host.Step(Frame);
            var position = Main.WorldToViewport(hero.Transform.Position);
            // Checked after each step, not just at the end: the hero must not leave this area even
            // in the middle of the glide. The upper limit of 0.72 is tighter than the others.
            Assert.True(position is { X: > 0.2f and < 0.8f, Y: > 0.2f and < 0.72f }, $"The hero is at {position} after {time} s");
            if (time is > 0.5f and < 0.6f) Assert.True(Main.WorldToViewport(boss.Position) is { X: > 0 and < 1, Y: > 0 and < 0.8f }, "The boss is not seen");
            // Moves him away from the boss along the line through the origin, at 5 units a second
            // or 0.1 a step.
            hero.Transform.Position -= Num.Direction(boss.Position) * (5 * Frame);
        }
    }

    [Fact]
    public void The_main_camera_glides_to_another_camera_or_target_unless_it_snaps()
    {
        SelectCamera("Normal", 0).Snap();
        Host.Step(Frame);
        var start = Main.Transform.Position;
        // The offset of the next camera from the hero, who stands at the origin.
        var end = new Vector3(0, 19.4f, -8.245f);

        var boss = SelectCamera("NormalBoss", 0);
        // 12 steps are 0.24 s, in the middle of the glide. After 14 more, at 0.52 s, it must have
        // arrived.
        for (var i = 0; i < 12; i++) Host.Step(Frame);
        Assert.InRange(Vector3.Distance(Main.Transform.Position, start), 1, 2);
        for (var i = 0; i < 14; i++) Host.Step(Frame);
        Assert.True(Vector3.Distance(Main.Transform.Position, end) < 0.001f);

        // Follows a unit that has fallen beside the last target.
        boss.Follow = new SceneObject("Fallen") { Transform = { Position = Vector3.UnitX * 8 } }.Transform;
        Host.Step(Frame);
        // A new target of the same camera starts a glide as well: after one step the view is still
        // within 1 of the old place, though the target is 8 away.
        Assert.True(Vector3.Distance(Main.Transform.Position, end) < 1);
        for (var i = 0; i < 26; i++) Host.Step(Frame);
        Assert.True(Vector3.Distance(Main.Transform.Position, end + Vector3.UnitX * 8) < 0.001f);

        boss.Priority = 0;
        // Snap brings the camera back in a single step, where the change without it took about
        // half a second.
        SelectCamera("Normal", 0).Snap();
        Host.Step(Frame);
        Assert.True(Vector3.Distance(Main.Transform.Position, start) < 0.001f);
    }

    [Fact]
    public void The_main_camera_shakes_only_with_noise_and_stands_still_while_the_director_is_off()
    {
        var camera = SelectCamera("Normal", 0);
        camera.Snap();
        Host.Step(Frame);
        var restPosition = Main.Transform.Position;
        camera.Noise = 2;
        Host.Step(Frame);
        Assert.InRange(Vector3.Distance(Main.Transform.Position, restPosition), 0.001f, 0.5f);
        camera.Noise = 0;
        Host.Step(Frame);
        // Compared without a tolerance: the shake is added to the resting place for the moment and
        // must not build up in it.
        Assert.Equal(restPosition, Main.Transform.Position);

        Main.Get<CameraDirector>()!.Enabled = false;
        hero.Transform.Position = new Vector3(5, 0, 5);
        Host.Step(Frame);
        // With its director disabled the main camera ignores that the hero has moved.
        Assert.Equal(restPosition, Main.Transform.Position);
    }

    [Fact]
    public void A_target_group_ignores_destroyed_members()
    {
        var group = SceneObject.CreateWith<TargetGroup>("Group");
        var first = new SceneObject("One");
        var second = new SceneObject("Other");
        var destroyed = new SceneObject("Dead");
        second.Transform.Position = new Vector3(4, 0, 0);
        destroyed.Transform.Position = new Vector3(0, 0, 90);
        group.Add(first.Transform);
        group.Add(second.Transform, 3);
        group.Add(destroyed.Transform);
        // Destroyed while still listed in the group, before the step in which the group works out
        // its place.
        destroyed.Destroy();
        Host.Step(Frame);
        // The mean by weight: (0 × 1 + 4 × 3) / 4 = 3. Had the destroyed member counted, Z would
        // not be 0.
        Assert.Equal(new Vector3(3, 0, 0), group.Transform.Position);
    }

    /// <summary>
    /// Makes the named camera of the rig the one in charge, following the hero. Name must be a
    /// child of the rig that has a VirtualCamera.
    /// </summary>
    private VirtualCamera SelectCamera(string name, float yaw)
    {
        // Also clears priorities that earlier calls or tests raised, so that no other camera of
        // the rig can win.
        foreach (var other in rig.GetAll<VirtualCamera>()) other.Priority = 0;
        var camera = rig.Transform.Find(name)!.Object.Get<VirtualCamera>()!;
        camera.Follow = hero.Transform;
        camera.Yaw = yaw;
        camera.Priority = 1;
        // Sets the rotation directly so that callers can use Transform.Right before the next step.
        // The pitch fits an offset of 19.4 up and 8.245 back, as atan(19.4 / 8.245) is 66.975
        // degrees.
        camera.Transform.LocalEulerAngles = new Vector3(66.975f, yaw, 0);
        return camera;
    }
}
