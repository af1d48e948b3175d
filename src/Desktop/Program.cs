using Desktop;

const string usage = """
    (nothing)                     plays the game
    --shots DIR [SCREEN ...]      saves pictures of all screens, or of these, and ends
    """;

switch (args)
{
    case []:
        using (var window = new GameWindow("Fivefold")) window.Run();
        return 0;
    case ["--shots", var folder, .. var names]:
        using (var window = new GameWindow("Fivefold")) return Shots.Save(window, folder, names);
    default:
        Console.WriteLine(usage);
        return 1;
}
