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

    /// <summary>Moves all pieces. Column, speed and spin follow from its index: fractions of multiples of the golden ratio are spread evenly.</summary>
    protected override void WhenFrame(float delta)
    {
        age += Clock.UnscaledDelta;
        var size = this.Element.Rect.Size;
        for (var i = 1; i < Transform.ChildCount; i++)
        {
            var piece = (UIElement)Transform.Child(i);
            var random = i * GoldenRatio % 1;
            var speed = 300 + 260 * random;
            // The pieces do not all start at once. Until then they wait above the upper edge.
            var fallen = age * speed - i * 37 % 900;
            var angle = age * (2 + 3 * random) + i;
            var column = (i * 7 * GoldenRatio % 1 - 0.5f) * size.X;
            piece.At = new Vector2(column + MathF.Sin(angle * 0.6f) * SwayDistance, fallen < 0 ? WaitingHeight : -fallen % size.Y);
            piece.LocalEulerAngles = new Vector3(0, 0, angle * 40);
            piece.LocalScale = new Vector3(1, MathF.Cos(angle), 1);
        }
    }
}
