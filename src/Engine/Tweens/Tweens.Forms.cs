namespace Engine;

// Short forms for the most common changes. Each starts at the current value, and ends when its object is destroyed.
public static partial class Tweens
{
    public static Tween Move(Transform one, Vector3 to, float seconds) =>
        To(one, 0, to, seconds, static (one, _) => new Vector4(((Transform)one).Position, 0),
            static (one, _, value) => ((Transform)one).Position = value.AsVector3());

    public static Tween MoveLocal(Transform one, Vector3 to, float seconds) =>
        To(one, 0, to, seconds, static (one, _) => new Vector4(((Transform)one).LocalPosition, 0),
            static (one, _, value) => ((Transform)one).LocalPosition = value.AsVector3());

    public static Tween MoveLocalX(Transform one, float to, float seconds) => MoveAxis(one, 0, to, seconds);

    public static Tween MoveLocalY(Transform one, float to, float seconds) => MoveAxis(one, 1, to, seconds);

    public static Tween MoveLocalZ(Transform one, float to, float seconds) => MoveAxis(one, 2, to, seconds);

    public static Tween Scale(Transform one, float to, float seconds) => Scale(one, new Vector3(to), seconds);

    public static Tween Scale(Transform one, Vector3 to, float seconds) =>
        To(one, 0, to, seconds, static (one, _) => new Vector4(((Transform)one).LocalScale, 0),
            static (one, _, value) => ((Transform)one).LocalScale = value.AsVector3());

    /// <summary>Rotates to these local angles, in degrees: the shortest way, or with all full turns that the angles contain.</summary>
    public static Tween Rotate(Transform one, Vector3 to, float seconds, bool fullTurns = false)
    {
        var tween = New(one, 0, to, seconds, static (one, _) => new Vector4(((Transform)one).LocalEulerAngles, 0),
            static (one, _, value) => ((Transform)one).LocalEulerAngles = value.AsVector3());
        tween.IsTurn = !fullTurns;
        return new Tween(tween);
    }

    public static Tween Volume(SoundSource one, float to, float seconds) =>
        To(one, 0, new Vector3(to), seconds, static (one, _) => new Vector4(((SoundSource)one).Volume),
            static (one, _, value) => ((SoundSource)one).Volume = value.X);

    /// <summary>Changes one value of a material, given by the hash of its name.</summary>
    public static Tween Value(Material material, int name, float to, float seconds) =>
        To(material, name, new Vector3(to), seconds, static (one, name) => ((Material)one).Values[name],
            static (one, name, value) => ((Material)one).Values[name] = value);

    private static Tween MoveAxis(Transform one, int axis, float to, float seconds) =>
        To(one, axis, new Vector3(to), seconds, static (one, axis) => new Vector4(((Transform)one).LocalPosition[axis]), static (one, axis, value) =>
        {
            var position = ((Transform)one).LocalPosition;
            position[axis] = value.X;
            ((Transform)one).LocalPosition = position;
        });

    private static Tween To(object subject, int detail, Vector3 to, float seconds, TweenRead read, TweenWrite write) =>
        new(New(subject, detail, to, seconds, read, write));

    private static TweenState New(object subject, int detail, Vector3 to, float seconds, TweenRead read, TweenWrite write)
    {
        var tween = New(TweenKind.Value, subject);
        tween.Detail = detail;
        tween.To = new Vector4(to, to.X);
        tween.Seconds = seconds;
        tween.Read = read;
        tween.Write = write;
        tween.Target = subject;
        return tween;
    }
}
