namespace Client;

/// <summary>Describes the wheel of a stage: what it is made of, how many knives burst it, what is on it from the start and how it turns.</summary>
/// <param name="Look">Models and effects of the wheel.</param>
/// <param name="TotalKnife">Number of thrown knives that burst the wheel.</param>
/// <param name="Obstacles">Number of knives that stick in the wheel from the start.</param>
/// <param name="Apples">Number of apples on the rim.</param>
/// <param name="Rotation">Steps of the rotation, which are repeated over and over.</param>
public sealed record CircleTemplate(CircleLook Look, int TotalKnife, int Obstacles, int Apples, RotationVariation[] Rotation)
{
    /// <summary>Number of stages from one boss to the next, and number of stages after which the two kinds of wood repeat.</summary>
    private const int BossInterval = 5, WoodInterval = 10;

    /// <summary>Greatest number of knives that stick in a wheel from the start, and of those that the player has to throw.</summary>
    private const int MaxObstacles = 4, MaxKnives = 9;

    /// <summary>Factors on the speed of the rotations: the smallest, the greatest, and the stage at which the greatest one is reached.</summary>
    private const float MinSpeed = 0.85f, MaxSpeed = 1.35f, MaxSpeedStage = 25;

    private static readonly CircleLook Honey = new("honey", "Honey", "Toffee"), Sky = new("sky", "Sky", "Navy");

    private static readonly CircleLook[] Bosses = [new("cake", "Cake"), new("melon", "Melon"), new("cheese", "Cheese")];

    /// <summary>Four ways to turn: evenly; from rest to rest; from full speed to a stop; from rest to full speed.</summary>
    private static readonly Curve Even = new(new CurveKey(0, 0, 1), new CurveKey(1, 1, 1)), Swing = new(new CurveKey(0, 0), new CurveKey(1, 1)),
        Brake = new(new CurveKey(0, 0, 1.7f), new CurveKey(1, 1)), Start = new(new CurveKey(0, 0), new CurveKey(1, 1, 1.7f));

    /// <summary>Rotations, as lists of steps. Each of the first stages has a new one; later stages draw any but the first.</summary>
    private static readonly RotationVariation[][] Rotations =
    [
        [new(3.2f, 360, Even)],
        [new(2.2f, 290, Brake), new(1.5f, 150, Start)],
        [new(2.6f, 320, Swing), new(1.6f, -130, Swing)],
        [new(1.2f, 120, Swing), new(1.2f, 120, Swing), new(2.4f, 290, Swing)],
        [new(2.2f, 270, Brake), new(1.6f, 200, Start), new(2, 240, Even)],
        [new(2.4f, 260, Swing), new(2.2f, -150, Swing)],
        [new(1.8f, 250, Brake), new(0.8f, -40, Swing), new(1.4f, 190, Start)],
    ];

    public static bool IsBoss(int stage) => stage % BossInterval == 0;

    public static CircleTemplate Of(int stage)
    {
        if (IsBoss(stage))
        {
            var boss = stage / BossInterval;
            var look = Bosses[(boss - 1) % Bosses.Length];
            return new CircleTemplate(look, TotalKnife: Math.Min(MaxKnives, 7 + boss), Obstacles: Math.Min(2, boss - 1), Apples: 3, GetRotation(stage));
        }
        var wood = stage % WoodInterval < BossInterval ? Honey : Sky;
        // Every third stage has one more knife to throw, and one more that is in the way.
        var extra = stage / 3;
        var knives = Math.Min(MaxKnives, 5 + extra);
        return new CircleTemplate(wood, knives, Obstacles: Math.Min(MaxObstacles, extra), Apples: 1 + stage % 3, GetRotation(stage));
    }

    private static RotationVariation[] GetRotation(int stage)
    {
        var steps = Rotations[stage <= Rotations.Length ? stage - 1 : Rand.Shared.Range(1, Rotations.Length)];
        var speed = float.Lerp(MinSpeed, MaxSpeed, MathF.Min(1, stage / MaxSpeedStage));
        return Array.ConvertAll(steps, step => new RotationVariation(step.Time / speed, stage % 2 == 0 ? -step.Z : step.Z, step.Curve));
    }
}

/// <summary>Models and effects of a wheel.</summary>
/// <param name="Crumbs">Last part of the addresses of the effects.</param>
/// <param name="Slices">Names of the models for the slices, which alternate around the wheel. See <see cref="ModelTemplates"/>.</param>
public sealed record CircleLook(string Crumbs, params string[] Slices)
{
    public string Hit { get; } = $"fx/crumbs/{Crumbs}";

    public string Burst { get; } = $"fx/shatter/{Crumbs}";
}
