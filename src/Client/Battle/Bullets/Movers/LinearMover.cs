/*
 * Fixes the velocity at launch and moves by it, unless the definition ties the bullet to its
 * caster: then the pose is recomputed from the caster in each step and the speed moves nothing.
 */
namespace Client;

/// <summary>Flies straight ahead, or stays with the caster.</summary>
public sealed class LinearMover : BulletMover
{
    public override void Recycle() => ZObjectPool<LinearMover>.Shared.Recycle(this);

    public override void Init(Bullet bullet)
    {
        base.Init(bullet);
        if (Definition.Speed != 0) bullet.Velocity = Transform.Forward * Definition.Speed;
    }

    public override void Tick(float step)
    {
        if (Definition.FollowPosition || Definition.FollowRotation) Follow(Caster.Transform);
        else if (Definition.Speed != 0) Move(Bullet.Velocity * step);
    }

    private void Follow(Transform caster)
    {
        var position = caster.Position;
        var rotation = caster.Rotation;
        if (Definition.Offsets is [var offset, ..])
        {
            rotation = Definition.WorldRotation ? Transform.ToRotation(offset.Rotation) : rotation * Transform.ToRotation(offset.Rotation);
            // Uses the combined rotation, so without WorldRotation a yaw of 90 degrees puts offset
            // (0, 0, 2) two units to the caster's right.
            position += Vector3.Transform(offset.Position, rotation);
        }
        if (Definition.FollowPosition) Transform.Position = position;
        // With this flag alone, the bullet turns but stays in place.
        if (Definition.FollowRotation) Transform.Rotation = rotation;
    }
}
