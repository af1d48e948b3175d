namespace Client;

/// <summary>Reads and writes the properties of a battle's room: stage, level and result.</summary>
public static class RoomProps
{
    public const string Result = "result", StageId = "stage", LevelId = "level";

    /// <summary>Ends the battle, or clears the last result. The level reacts when the room reports the change.</summary>
    /// <param name="room">Room of the battle.</param>
    /// <param name="result">Value of <see cref="ELevelResult"/>; None clears the last result.</param>
    public static void SetResult(Room? room, byte result) => room?.SetProperties(new Dictionary<string, object> { [Result] = result });

    public static int GetResult(Room? room) => Value(room, Result) is byte result ? result : 0;

    public static int GetStageId(Room? room) => Value(room, StageId) is int id ? id : 0;

    public static int GetLevelId(Room? room) => Value(room, LevelId) is int id ? id : 0;

    private static object? Value(Room? room, string key) => room?.Properties.GetValueOrDefault(key);
}
