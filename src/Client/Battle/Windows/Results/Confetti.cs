namespace Client;

/// <summary>Confetti that rains down on a winner. Its first child is the template of a piece.</summary>
public sealed class Confetti : UIView
{
    private const int PieceCount = 56;
    private const float GoldenRatio = 0.618034f, SwayDistance = 44, WaitingHeight = 100;

    private static readonly string[] Tones = ["gold", "red", "blue", "green", "epic", "divine"];

    private float age;

    protected override void WhenStarted()
    {
        for (var i = 0; i < PieceCount; i++)
        {
            var piece = (UIElement)UIExtensions.InstantiateLocal(Transform.Child(0).Object, Object);
            piece.Tone = Tones[i % Tones.Length];
            piece.SetActive(true);
        }
    }

    /// <summary>Moves all pieces. Column and speed of each follow from its index. The numbers were chosen by eye.</summary>
    protected override void WhenFrame(float delta)
    {
        age += Clock.UnscaledDelta;
        var size = this.Element.Rect.Size;
        for (var i = 1; i < Transform.ChildCount; i++)
        {
            var piece = (UIElement)Transform.Child(i);
            // Fractions of multiples of the golden ratio look random, and are spread evenly from 0 to 1.
            var quickness = i * GoldenRatio % 1;
            var column = i * 7 * GoldenRatio % 1;
            var fallSpeed = 300 + 260 * quickness;
            var turnSpeed = 2 + 3 * quickness;
            // The pieces do not all start at once. Until then they wait above the upper edge.
            var delayDistance = i * 37 % 900;
            var fallen = age * fallSpeed - delayDistance;
            var turn = age * turnSpeed + i;
            var x = (column - 0.5f) * size.X + MathF.Sin(turn * 0.6f) * SwayDistance;
            piece.At = new Vector2(x, fallen < 0 ? WaitingHeight : -fallen % size.Y);
            piece.LocalEulerAngles = new Vector3(0, 0, turn * 40);
            piece.LocalScale = new Vector3(1, MathF.Cos(turn), 1);
        }
    }
}
