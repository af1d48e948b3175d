using System.Text.Json;

namespace Engine;

/// <summary>Where an action takes its unit in the course of its time. A direction without a curve stays 0.</summary>
public sealed class AnimCurve
{
    private static readonly JsonSerializerOptions Options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public float Length { get; init; }

    public Curve? CurveX { get; init; }

    public Curve? CurveY { get; init; }

    public Curve? CurveZ { get; init; }

    /// <summary>Such as {"length": 0.6, "z": [[0, 0], [0.6, 8]]}: pairs of time and value.</summary>
    public static AnimCurve Parse(byte[] json)
    {
        var text = JsonSerializer.Deserialize<Written>(json, Options)!;
        return new AnimCurve { Length = text.Length, CurveX = CurveOf(text.X), CurveY = CurveOf(text.Y), CurveZ = CurveOf(text.Z) };
    }

    public Vector3 Evaluate(float time) => new(CurveX?.At(time) ?? 0, CurveY?.At(time) ?? 0, CurveZ?.At(time) ?? 0);

    /// <summary>The way between two times.</summary>
    public Vector3 EvaluateDelta(float time, float lastTime) => Evaluate(time) - Evaluate(lastTime);

    private static Curve? CurveOf(float[][]? keys) =>
        keys is null ? null : new Curve([.. keys.Select(key => new CurveKey(key[0], key[1], key.Length > 2 ? key[2] : 0))]);

    private sealed record Written(float Length, float[][]? X, float[][]? Y, float[][]? Z);
}
