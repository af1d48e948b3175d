using System.Text.Json;

namespace Engine;

/// <summary>The path on which an action moves its unit, as one curve over time for each axis. Along an axis without a curve the unit does not move.</summary>
public sealed class AnimCurve
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    /// <summary>Length of the movement in seconds.</summary>
    public float Length { get; init; }

    public Curve? CurveX { get; init; }

    public Curve? CurveY { get; init; }

    public Curve? CurveZ { get; init; }

    /// <summary>Reads JSON such as {"length": 0.6, "z": [[0, 0], [0.6, 8]]}. Each key is a time, a value and, if it is given, the slope at this time.</summary>
    public static AnimCurve Parse(byte[] json)
    {
        var file = JsonSerializer.Deserialize<CurveFile>(json, Options)!;
        return new AnimCurve { Length = file.Length, CurveX = CurveOf(file.X), CurveY = CurveOf(file.Y), CurveZ = CurveOf(file.Z) };
    }

    public Vector3 Evaluate(float time) => new(CurveX?.At(time) ?? 0, CurveY?.At(time) ?? 0, CurveZ?.At(time) ?? 0);

    /// <summary>Returns the movement between two times.</summary>
    public Vector3 EvaluateDelta(float time, float lastTime) => Evaluate(time) - Evaluate(lastTime);

    private static Curve? CurveOf(float[][]? keys) =>
        keys is null ? null : new Curve([.. keys.Select(key => new CurveKey(key[0], key[1], key.Length > 2 ? key[2] : 0))]);

    private sealed record CurveFile(float Length, float[][]? X, float[][]? Y, float[][]? Z);
}
