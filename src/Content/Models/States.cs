namespace Content;

/// <summary>A clip of a model file: the name of the state for which the game plays it, and its movement.</summary>
/// <param name="Length">Seconds, or null for a movement that repeats: its clip ends when the movement comes back to the first pose.</param>
public sealed record State(string Name, Movement Movement, float? Length)
{
    /// <summary>Length of the clip in seconds. An action in battle lasts as long as its clip.</summary>
    public float Seconds => Length ?? Loop.LengthOf(Movement);
}

/// <summary>Lists the clips of each figure. The game shows the first clip until it plays another.</summary>
public static class States
{
    /// <summary>States of all figures that fight. The length is in seconds, or null for a movement that repeats.</summary>
    private static readonly (string State, string Movement, float? Length)[] FighterStates =
    [
        ("Locomotion", "Idle", null),
        ("Run", "Run", null),
        ("Dizzy", "Dizzy", null),
        ("Jump", "Run", null),
        ("Fall", "Run", null),
        ("Slide", "Run", null),
        ("Skill1", "Skill1", 1),
        ("Rush", "Rush", 0.4f),
        ("LightHit", "Hurt", 0.4f),
        ("GroundHurt", "Hurt", 0.4f),
        ("Hurt", "Hurt", 0.4f),
        ("KnockBack", "Hurt", 0.4f),
        ("KnockUp", "Hurt", 1),
        ("Death", "Death", 1),
    ];

    private static readonly (string State, string Movement, float? Length)[] ThingStates =
    [
        ("Idle", "Idle", null),
        ("Open", "Open", 1),
        ("FirstOpen", "Open", 1.4f),
        ("RepeatOpen", "Open", 0.7f),
        ("Interact", "Cheer", null),
    ];

    /// <summary>Additional states of heroes and pets, for pictures and windows.</summary>
    public static IEnumerable<State> ForPictures(Figure figure) =>
        new[] { "Face", "Cheer", "Mourn", "Point" }.Where(figure.Movements.Has).Select(movement => Make(figure.Movements, (movement, movement, null)));

    public static IEnumerable<State> Of(Figure figure)
    {
        var movements = figure.Movements;
        if (movements == MovementSets.Still) return [];
        if (!Fights(figure)) return OfThing(movements);
        var attacks = Enumerable.Range(1, 3).Select(i => (State: $"Attack{i}", Movement: $"Attack{i}", Length: (float?)AttackLength(figure)));
        var portrait = (State: "Portrait", Movement: movements.Has("Portrait") ? "Portrait" : "Idle", Length: (float?)null);
        return FighterStates.Concat(attacks).Append(portrait).Where(state => movements.Has(state.Movement)).Select(state => Make(movements, state));
    }

    private static IEnumerable<State> OfThing(MovementSet movements)
    {
        var states = ThingStates.Where(state => movements.Has(state.Movement)).Select(state => Make(movements, state));
        if (!movements.Has("Open")) return states;
        var opened = new State("Opened", (pose, _) => movements["Open"](pose, 1), Length: 1); // stays in the last pose of "Open"
        return states.Append(opened);
    }

    private static State Make(MovementSet movements, (string Name, string Movement, float? Length) state) =>
        new(state.Name, movements[state.Movement], state.Length);

    private static bool Fights(Figure figure) => figure.Address.Split('/')[1] is "hero" or "skin" or "unit" or "pet";

    /// <summary>Seconds of an attack. Heroes strike fast; elites and bosses (ids that begin with 3 and 4) leave the player time to step aside.</summary>
    private static float AttackLength(Figure figure) => figure.Address.Split('/') switch
    {
        [_, "hero" or "skin", _] => 0.6f,
        [_, "unit", ['3' or '4', ..]] => 1.5f,
        _ => 1,
    };
}
