namespace Content;

/// <summary>A clip of a model file: the name of the state for which the game plays it, and its movement.</summary>
/// <param name="Length">Seconds, or null for a movement that repeats: its clip is as long as it takes to come back to the first pose.</param>
public sealed record State(string Name, Movement Movement, float? Length)
{
    /// <summary>Length of the clip in seconds. An action in battle lasts as long as its clip.</summary>
    public float Seconds => Length ?? Loop.LengthOf(Movement);
}

/// <summary>Lists the clips of each figure, by the state names that the game uses. The first clip is shown until the game plays another.</summary>
public static class States
{
    private const float Flinch = 0.4f, Tumble = 1;

    /// <summary>States of all figures that fight, each with its movement (see <see cref="MovementSet"/>) and its length in seconds, or null if it repeats.</summary>
    private static readonly (string State, string Movement, float? Length)[] Fighting =
    [
        ("Locomotion", "Idle", null),
        ("Run", "Run", null),
        ("Dizzy", "Dizzy", null),
        ("Jump", "Run", null),
        ("Fall", "Run", null),
        ("Slide", "Run", null),
        ("Skill1", "Skill1", 1),
        ("Rush", "Rush", Flinch),
        ("LightHit", "Hurt", Flinch),
        ("GroundHurt", "Hurt", Flinch),
        ("Hurt", "Hurt", Flinch),
        ("KnockBack", "Hurt", Flinch),
        ("KnockUp", "Hurt", Tumble),
        ("Death", "Death", 1),
    ];

    private static readonly (string State, string Movement, float? Length)[] Things =
    [
        ("Idle", "Idle", null),
        ("Open", "Open", 1),
        ("FirstOpen", "Open", 1.4f),
        ("RepeatOpen", "Open", 0.7f),
        ("Interact", "Cheer", null),
    ];

    /// <summary>Poses in which heroes and pets appear in pictures and windows.</summary>
    public static IEnumerable<State> ForPictures(Figure figure) =>
        new[] { "Face", "Cheer", "Mourn", "Point" }.Where(figure.Movements.Has).Select(movement => Make(figure.Movements, (movement, movement, null)));

    public static IEnumerable<State> Of(Figure figure)
    {
        var movements = figure.Movements;
        if (movements == MovementSets.Still) return [];
        if (!Fights(figure)) return OfThing(movements);
        var attacks = Enumerable.Range(1, 3).Select(i => ($"Attack{i}", $"Attack{i}", (float?)AttackLength(figure)));
        var portrait = ("Portrait", movements.Has("Portrait") ? "Portrait" : "Idle", (float?)null);
        return Fighting.Concat(attacks).Append(portrait).Where(state => movements.Has(state.Item2)).Select(state => Make(movements, state));
    }

    private static IEnumerable<State> OfThing(MovementSet movements)
    {
        var states = Things.Where(state => movements.Has(state.Movement)).Select(state => Make(movements, state));
        return movements.Has("Open") ? states.Append(new State("Opened", (pose, _) => movements["Open"](pose, 1), 1)) : states;
    }

    private static State Make(MovementSet movements, (string Name, string Movement, float? Length) state) =>
        new(state.Name, movements[state.Movement], state.Length);

    private static bool Fights(Figure figure) => figure.Address.Split('/')[1] is "hero" or "skin" or "unit" or "pet";

    /// <summary>Seconds of an attack. Heroes strike fast; elites and bosses (units 3... and 4...) leave the player time to step aside.</summary>
    private static float AttackLength(Figure figure) => figure.Address.Split('/') switch
    {
        [_, "hero" or "skin", _] => 0.6f,
        [_, "unit", ['3' or '4', ..]] => 1.5f,
        _ => 1,
    };
}
