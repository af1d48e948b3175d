using Engine;

namespace Core;

/// <summary>Short forms to move, turn and scale objects of the scene.</summary>
public static class ZExtensions
{
    public static void SetLocalPos(this Transform trans, Vector3 pos) => trans.LocalPosition = pos;

    public static void SetLocalPos(this Transform trans, float x = 0, float y = 0, float z = 0) => trans.LocalPosition = new Vector3(x, y, z);

    public static void SetLocalPos(this SceneObject go, Vector3 pos) => go.Transform.LocalPosition = pos;

    public static void SetLocalPos(this SceneObject go, float x = 0, float y = 0, float z = 0) => go.Transform.LocalPosition = new Vector3(x, y, z);

    public static void SetPos(this Transform trans, Vector3 pos) => trans.Position = pos;

    public static void SetPos(this Transform trans, float x = 0, float y = 0, float z = 0) => trans.Position = new Vector3(x, y, z);

    public static void SetPos(this SceneObject go, Vector3 pos) => go.Transform.Position = pos;

    public static void SetPos(this SceneObject go, float x = 0, float y = 0, float z = 0) => go.Transform.Position = new Vector3(x, y, z);

    public static void SetLocalEuler(this Transform trans, Vector3 euler) => trans.LocalEulerAngles = euler;

    public static void SetLocalEuler(this Transform trans, float x = 0, float y = 0, float z = 0) => trans.LocalEulerAngles = new Vector3(x, y, z);

    public static void SetLocalEuler(this SceneObject go, Vector3 euler) => go.Transform.LocalEulerAngles = euler;

    public static void SetLocalEuler(this SceneObject go, float x = 0, float y = 0, float z = 0) =>
        go.Transform.LocalEulerAngles = new Vector3(x, y, z);

    public static void SetEuler(this Transform trans, Vector3 euler) => trans.EulerAngles = euler;

    public static void SetEuler(this Transform trans, float x = 0, float y = 0, float z = 0) => trans.EulerAngles = new Vector3(x, y, z);

    public static void SetEuler(this SceneObject go, Vector3 euler) => go.Transform.EulerAngles = euler;

    public static void SetEuler(this SceneObject go, float x = 0, float y = 0, float z = 0) => go.Transform.EulerAngles = new Vector3(x, y, z);

    public static void SetScale(this Transform trans, Vector3 scale) => trans.LocalScale = scale;

    public static void SetScale(this Transform trans, float x = 0, float y = 0, float z = 0) => trans.LocalScale = new Vector3(x, y, z);

    public static void SetScale(this SceneObject go, Vector3 scale) => go.Transform.LocalScale = scale;

    public static void SetScale(this SceneObject go, float x = 0, float y = 0, float z = 0) => go.Transform.LocalScale = new Vector3(x, y, z);

    public static void SetLocalRot(this Transform trans, Quaternion rot) => trans.LocalRotation = rot;

    public static void SetLocalRot(this Transform trans, float x = 0, float y = 0, float z = 0, float w = 0) =>
        trans.LocalRotation = new Quaternion(x, y, z, w);

    public static void SetLocalRot(this SceneObject go, Quaternion rot) => go.Transform.LocalRotation = rot;

    public static void SetLocalRot(this SceneObject go, float x = 0, float y = 0, float z = 0, float w = 0) =>
        go.Transform.LocalRotation = new Quaternion(x, y, z, w);

    public static void SetRot(this Transform trans, Quaternion rot) => trans.Rotation = rot;

    public static void SetRot(this Transform trans, float x = 0, float y = 0, float z = 0, float w = 0) =>
        trans.Rotation = new Quaternion(x, y, z, w);

    public static void SetRot(this SceneObject go, Quaternion rot) => go.Transform.Rotation = rot;

    public static void SetRot(this SceneObject go, float x = 0, float y = 0, float z = 0, float w = 0) =>
        go.Transform.Rotation = new Quaternion(x, y, z, w);

    public static void SetScaleOne(this Transform trans) => trans.LocalScale = Vector3.One;

    public static void SetScaleOne(this SceneObject go) => go.Transform.SetScaleOne();

    /// <summary>Resets the local position, rotation and scale.</summary>
    public static void ResetTransform(this Transform trans)
    {
        trans.LocalScale = Vector3.One;
        trans.LocalRotation = Quaternion.Identity;
        trans.LocalPosition = Vector3.Zero;
    }

    public static void ResetTransform(this SceneObject go) => go.Transform.ResetTransform();

    public static void SetParent(this Transform trans, Transform? parent, bool worldPositionStays = true, bool resetTrans = false)
    {
        trans.SetParent(parent, worldPositionStays);
        if (resetTrans) trans.ResetTransform();
    }

    /// <summary>Does nothing when the new parent is null or destroyed.</summary>
    public static void SetParent(this Transform trans, SceneObject? parent, bool worldPositionStays = true, bool resetTrans = false)
    {
        if (parent.OrNull() is { } alive) trans.SetParent(alive.Transform, worldPositionStays, resetTrans);
    }

    public static void SetParent(this SceneObject go, Transform? parent, bool worldPositionStays = true, bool resetTrans = false) =>
        go.Transform.SetParent(parent, worldPositionStays, resetTrans);

    public static void SetParent(this SceneObject go, SceneObject? parent, bool worldPositionStays = true, bool resetTrans = false) =>
        go.Transform.SetParent(parent, worldPositionStays, resetTrans);

    public static void SetLayerRecursive(this SceneObject go, int layer) => go.SetLayerBelow(layer);

    public static void SetActiveEx(this SceneObject go, bool active) => go.Active = active;
}
