namespace Engine;

/// <summary>
/// Position, rotation and scale of an object, relative to its parent. Angles are degrees {pitch, yaw, roll}: a yaw of 0 looks along +z, one of 90
/// along +x.
/// </summary>
public class Transform : Component
{
    private readonly List<Transform> children = [];

    [Copied]
    private Vector3 localPosition, localScale = Vector3.One;

    [Copied]
    private Quaternion localRotation = Quaternion.Identity;

    private Vector3 position, scale;
    private Quaternion rotation;

    /// <summary>Whether position, rotation and scale have to be calculated again.</summary>
    private bool isOutdated = true;

    public Transform? Parent { get; private set; }

    /// <summary>Called once when the pose has changed. It is called again only after the new pose has been read.</summary>
    internal Action<Transform>? Moved { get; set; }

    /// <summary>Data for smooth movement between fixed steps; null if the object has none.</summary>
    internal StepSmoothing.Pose? Smoothed { get; set; }

    public IReadOnlyList<Transform> Children => children;

    public int ChildCount => children.Count;

    [TemplateName("at")]
    public virtual Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            MarkChanged();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            value = Valid(value);
            if (localRotation == value) return;
            localRotation = value;
            MarkChanged();
        }
    }

    [TemplateName("turn")]
    public Vector3 LocalEulerAngles
    {
        get => ToAngles(localRotation);
        set => LocalRotation = ToRotation(value);
    }

    [TemplateName("scale")]
    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkChanged();
        }
    }

    public Vector3 Position
    {
        get
        {
            UpdatePose();
            return position;
        }
        set => LocalPosition = Parent is null ? value : Parent.InverseTransformPoint(value);
    }

    public Quaternion Rotation
    {
        get
        {
            UpdatePose();
            return rotation;
        }
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * Valid(value);
    }

    public Vector3 EulerAngles
    {
        get => ToAngles(Rotation);
        set => Rotation = ToRotation(value);
    }

    public Vector3 Scale
    {
        get
        {
            UpdatePose();
            return scale;
        }
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// <summary>Transforms points from the object's own space to the world.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            UpdatePose();
            var matrix = Matrix4x4.CreateFromQuaternion(rotation);
            matrix.M11 = matrix.M11 * scale.X;
            matrix.M12 = matrix.M12 * scale.X;
            matrix.M13 = matrix.M13 * scale.X;
            matrix.M21 = matrix.M21 * scale.Y;
            matrix.M22 = matrix.M22 * scale.Y;
            matrix.M23 = matrix.M23 * scale.Y;
            matrix.M31 = matrix.M31 * scale.Z;
            matrix.M32 = matrix.M32 * scale.Z;
            matrix.M33 = matrix.M33 * scale.Z;
            matrix.Translation = position;
            return matrix;
        }
    }

    /// <summary>Converts angles to a rotation: roll first, then pitch, then yaw.</summary>
    public static Quaternion ToRotation(Vector3 degrees)
    {
        var radians = degrees * (MathF.PI / 180);
        return Quaternion.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z);
    }

    /// <summary>Converts a rotation to angles from 0 to 360.</summary>
    public static Vector3 ToAngles(Quaternion q)
    {
        var sine = 2 * (q.W * q.X - q.Y * q.Z);
        float pitch, yaw, roll;
        if (MathF.Abs(sine) > 0.99999f)
        {
            // Straight up or down, yaw and roll turn about the same axis: all of it counts as yaw.
            pitch = MathF.CopySign(MathF.PI / 2, sine);
            yaw = 2 * MathF.Atan2(q.Y, q.W);
            roll = 0;
        }
        else
        {
            pitch = MathF.Asin(sine);
            yaw = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y));
            roll = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z));
        }
        const float degrees = 180 / MathF.PI;
        return new Vector3(Num.WrapAngle(pitch * degrees), Num.WrapAngle(yaw * degrees), Num.WrapAngle(roll * degrees));
    }

    /// <summary>Returns the rotation that looks along a direction.</summary>
    public static Quaternion LookRotation(Vector3 direction)
    {
        var horizontal = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        if (horizontal < Num.Epsilon && MathF.Abs(direction.Y) < Num.Epsilon) return Quaternion.Identity;
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), MathF.Atan2(-direction.Y, horizontal), 0);
    }

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        Rotation = rotation;
        Position = position;
    }

    public Vector3 TransformPoint(Vector3 local)
    {
        UpdatePose();
        return position + Vector3.Transform(local * scale, rotation);
    }

    public Vector3 InverseTransformPoint(Vector3 world)
    {
        UpdatePose();
        var offset = Vector3.Transform(world - position, Quaternion.Inverse(rotation));
        return new Vector3(Divide(offset.X, scale.X), Divide(offset.Y, scale.Y), Divide(offset.Z, scale.Z));
    }

    public Vector3 TransformDirection(Vector3 local) => Vector3.Transform(local, Rotation);

    public Vector3 InverseTransformDirection(Vector3 world) => Vector3.Transform(world, Quaternion.Inverse(Rotation));

    public void RotateAround(Vector3 point, Vector3 axis, float degrees)
    {
        var addedRotation = Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), degrees * (MathF.PI / 180));
        SetPose(point + Vector3.Transform(Position - point, addedRotation), addedRotation * Rotation);
    }

    public void LookAt(Vector3 point) => Rotation = LookRotation(point - Position);

    public Transform Child(int index) => children[index];

    /// <summary>Returns a child by its path ("Root/ButtonBuy"), or null. Inactive ones are included.</summary>
    public Transform? Find(string path)
    {
        var current = this;
        foreach (var name in path.Split('/'))
        {
            current = current.children.Find(child => child.Object.Name == name);
            if (current is null) return null;
        }
        return current;
    }

    /// <summary>Position among the children of the same parent, which is the order of drawing and layout.</summary>
    public int SiblingIndex
    {
        get => Parent is null ? Scenes.IndexOf(Object) : Parent.children.IndexOf(this);
        set
        {
            if (Parent is null)
            {
                Scenes.Move(Object, value);
                return;
            }
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Parent.ChildrenChanged();
        }
    }

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    /// <summary>Moves the object below another parent, or to the top of the scene.</summary>
    /// <param name="parent">The new parent; null for the top of the scene.</param>
    /// <param name="keepWorldPose">Whether position, rotation and size in the world stay the same. Otherwise those relative to the parent do.</param>
    public void SetParent(Transform? parent, bool keepWorldPose = true)
    {
        if (Object.IsDestroyed || (parent == Parent && (parent is not null || Object.IsSceneRoot))) return;
        for (var ancestor = parent; ancestor is not null; ancestor = ancestor.Parent)
        {
            if (ancestor == this) return;
        }
        var (worldPosition, worldRotation, worldScale) = keepWorldPose ? (Position, Rotation, Scale) : default;
        if (Parent is not null) LeaveParent();
        else Scenes.RemoveRoot(Object);
        Parent = parent;
        if (parent is null)
        {
            Scenes.AddRoot(Object);
        }
        else
        {
            parent.children.Add(this);
            parent.ChildrenChanged();
        }
        MarkChanged();
        if (keepWorldPose)
        {
            var parentScale = parent?.Scale ?? Vector3.One;
            LocalScale = new Vector3(Divide(worldScale.X, parentScale.X), Divide(worldScale.Y, parentScale.Y), Divide(worldScale.Z, parentScale.Z));
            SetPose(worldPosition, worldRotation);
        }
        ParentChanged();
        Object.Refresh();
    }

    internal void LeaveParent()
    {
        if (Parent is null) return;
        Parent.children.Remove(this);
        Parent.ChildrenChanged();
        Parent = null;
    }

    /// <summary>Marks the pose as changed, also for everything below.</summary>
    protected void MarkChanged()
    {
        if (isOutdated) return;
        isOutdated = true;
        Moved?.Invoke(this);
        foreach (var child in children) child.MarkChanged();
    }

    /// <summary>Called before the pose is read. Elements of the interface then lay themselves out.</summary>
    protected virtual void UpdateLayout() { }

    /// <summary>Called when the object gets a component.</summary>
    protected internal virtual void ComponentAdded(Component component) { }

    /// <summary>Called when a child is added, removed or moved among its siblings.</summary>
    protected virtual void ChildrenChanged() { }

    protected virtual void ParentChanged() { }

    /// <summary>Called when the object becomes active or inactive.</summary>
    protected internal virtual void ActiveChanged() { }

    private static float Divide(float value, float divisor) => MathF.Abs(divisor) < 1e-9f ? 0 : value / divisor;

    /// <summary>Returns the identity for four zeros, which stand for a rotation that was never set.</summary>
    private static Quaternion Valid(Quaternion q) => q == default ? Quaternion.Identity : q;

    private void UpdatePose()
    {
        UpdateLayout();
        if (!isOutdated) return;
        if (Parent is null)
        {
            position = localPosition;
            rotation = localRotation;
            scale = localScale;
        }
        else
        {
            Parent.UpdatePose();
            position = Parent.position + Vector3.Transform(localPosition * Parent.scale, Parent.rotation);
            rotation = Quaternion.Normalize(Parent.rotation * localRotation);
            scale = Parent.scale * localScale;
        }
        isOutdated = false;
    }
}
