namespace Client;

/// <summary>Simple physics for small objects: lets them fly, bounce and come to rest. One short ray along each axis replaces a rigid body.</summary>
public sealed class SimplePhysicSimulate : Component
{
    /// <summary>Speed in units a second below which the object comes to rest.</summary>
    private const float RestSpeed = 5 * Physics.SleepThreshold;

    private Vector3 position, velocity, halfSize;

    /// <summary>Layers whose colliders stop the object.</summary>
    public int CollidedLayerMask = LayerMasks.DropStop;

    public Vector3 ColliderSize = Vector3.One;

    public bool UseGravity = true;

    /// <summary>Whether the object passes through everything along an axis.</summary>
    public bool IgnoreCollideX, IgnoreCollideY, IgnoreCollideZ;

    /// <summary>Speed that the object loses in the air in each second.</summary>
    public float AirFriction = 0.3f;

    /// <summary>Speed lost with every bounce. While the object slides on the ground, it also loses Friction × Mass in each second.</summary>
    public float Friction = 0.7f, Mass = 10;

    /// <summary>Share of the speed that is left after a bounce.</summary>
    public float Bounciness = 0.7f;

    /// <summary>Units a second. Setting it starts the movement at the object's current position.</summary>
    public Vector3 Velocity
    {
        get => velocity;
        set
        {
            velocity = value;
            position = Transform.Position;
        }
    }

    public void OnUpdate(float seconds)
    {
        for (var axis = 0; axis < 3; axis++)
        {
            if (MathF.Abs(velocity[axis]) <= RestSpeed) velocity[axis] = 0;
        }
        var acceleration = UseGravity ? Physics.Gravity : default;
        var next = position + velocity * seconds + acceleration * (seconds * seconds / 2);
        var speed = Slowed(velocity + acceleration * seconds, AirFriction * seconds);
        if (!IgnoreCollideX) Stop(axis: 0, seconds, ref next, ref speed);
        if (!IgnoreCollideY) Stop(axis: 1, seconds, ref next, ref speed);
        if (!IgnoreCollideZ) Stop(axis: 2, seconds, ref next, ref speed);
        // Adds only the movement of this step, since other code may have moved the object meanwhile.
        position = Transform.Position + next - position;
        velocity = speed;
        Transform.Position = position;
    }

    protected override void WhenCreated() => halfSize = Transform.Scale * ColliderSize / 2;

    private static Vector3 Slowed(Vector3 speed, float loss)
    {
        for (var axis = 0; axis < 3; axis++) speed[axis] = MathF.CopySign(MathF.Max(MathF.Abs(speed[axis]) - loss, 0), speed[axis]);
        return speed;
    }

    /// <summary>Stops the object at the next collider ahead on one axis, and lets it bounce off.</summary>
    private void Stop(int axis, float seconds, ref Vector3 next, ref Vector3 speed)
    {
        var distance = next[axis] - position[axis];
        if (distance == 0) return;
        var direction = Vector3.Zero;
        direction[axis] = MathF.Sign(distance);
        var rayLength = halfSize[axis] + MathF.Abs(distance) + Physics.ContactOffset;
        if (!Physics.Raycast(position, direction, rayLength, CollidedLayerMask, out var hit)) return;

        next[axis] = hit.Point[axis] - halfSize[axis] * direction[axis] + Physics.ContactOffset;
        var side = position[axis] >= hit.Point[axis] ? 1 : -1;
        if (side * speed[axis] >= 0) return;
        var bounced = side * MathF.Max(MathF.Abs(speed[axis]) * Bounciness - Friction, 0);
        var isFloor = direction[axis] * Physics.Gravity[axis] > 0;
        // On the floor, friction slows the object instead of the air. It therefore starts from the speed before this step.
        if (isFloor) speed = Slowed(velocity, Friction * seconds * Mass);
        speed[axis] = bounced;
    }
}
