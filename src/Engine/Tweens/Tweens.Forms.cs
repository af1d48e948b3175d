namespace Engine;

// Short forms for the most common changes. Each starts at the current value, and ends when its object is destroyed.
public static partial class Tweens
{
    public static Tween Move(Transform transform, Vector3 to, float seconds) =>
        To(transform, to, seconds, static (target, _) => new Vector4(((Transform)target).Position, 0),
            static (target, _, value) => ((Transform)target).Position = value.AsVector3());

    public static Tween MoveLocal(Transform transform, Vector3 to, float seconds) =>
        To(transform, to, seconds, static (target, _) => new Vector4(((Transform)target).LocalPosition, 0),
            static (target, _, value) => ((Transform)target).LocalPosition = value.AsVector3());

    public static Tween MoveLocalX(Transform transform, float to, float seconds) => MoveAxis(transform, axis: 0, to, seconds);

    public static Tween MoveLocalY(Transform transform, float to, float seconds) => MoveAxis(transform, axis: 1, to, seconds);

    public static Tween MoveLocalZ(Transform transform, float to, float seconds) => MoveAxis(transform, axis: 2, to, seconds);

    public static Tween Scale(Transform transform, float to, float seconds) => Scale(transform, new Vector3(to), seconds);

    public static Tween Scale(Transform transform, Vector3 to, float seconds) =>
        To(transform, to, seconds, static (target, _) => new Vector4(((Transform)target).LocalScale, 0),
            static (target, _, value) => ((Transform)target).LocalScale = value.AsVector3());

    /// <summary>Rotates to these local angles, in degrees: the shortest way, or with all full turns that the angles contain.</summary>
    public static Tween Rotate(Transform transform, Vector3 to, float seconds, bool fullTurns = false)
    {
        var tween = New(transform, to, seconds, static (target, _) => new Vector4(((Transform)target).LocalEulerAngles, 0),
            static (target, _, value) => ((Transform)target).LocalEulerAngles = value.AsVector3(), detail: 0);
        tween.AreAngles = !fullTurns;
        return new Tween(tween);
    }

    public static Tween Volume(SoundSource source, float to, float seconds) =>
        To(source, new Vector3(to), seconds, static (target, _) => new Vector4(((SoundSource)target).Volume),
            static (target, _, value) => ((SoundSource)target).Volume = value.X);

    /// <summary>Changes one value of a material, given by the hash of its name.</summary>
    public static Tween Value(Material material, int name, float to, float seconds) =>
        To(material, new Vector3(to), seconds, static (target, name) => ((Material)target).Values[name],
            static (target, name, value) => ((Material)target).Values[name] = value, detail: name);

    private static Tween MoveAxis(Transform transform, int axis, float to, float seconds) =>
        To(transform, new Vector3(to), seconds, static (target, axis) => new Vector4(((Transform)target).LocalPosition[axis]), static (target, axis, value) =>
        {
            var position = ((Transform)target).LocalPosition;
            position[axis] = value.X;
            ((Transform)target).LocalPosition = position;
        }, detail: axis);

    /// <param name="subject">Object that changes.</param>
    /// <param name="to">Value at the end. Where only one number changes, it is the first.</param>
    /// <param name="seconds">Duration.</param>
    /// <param name="read">Reads the value. Like the next parameter it gets the subject, so that no tween needs a closure.</param>
    /// <param name="write">Changes the value.</param>
    /// <param name="detail">Number that both also get, for example the axis that changes.</param>
    private static Tween To(object subject, Vector3 to, float seconds, TweenRead read, TweenWrite write, int detail = 0) =>
        new(New(subject, to, seconds, read, write, detail));

    private static TweenState New(object subject, Vector3 to, float seconds, TweenRead read, TweenWrite write, int detail)
    {
        var tween = New(TweenKind.Value, subject);
        tween.Detail = detail;
        // Where one number fills all four, as for a material's value, the last one has to be the same.
        tween.To = new Vector4(to, to.X);
        tween.Seconds = seconds;
        tween.Read = read;
        tween.Write = write;
        tween.Target = subject;
        return tween;
    }
}
