using Client;
using Core;
using Data;
using Desktop;
using Engine;
using Server;

const string usage = """
    (nothing)                     plays the game
    --shots DIR [SCREEN ...]      saves pictures of all screens, or of these, and ends; a wrong name lists them
    before these:
    --data DIR                    keeps settings and players there
    --updates PLACE               takes new content from this folder or web address
    --size WIDTHxHEIGHT           of the window, in pixels
    --rate 60                     pictures of a film for each second; 10 without it
    --languages EN,ZH,HK,KR,JP    of the pictures; English and Chinese without it
    --open THING,THING ...        opens them whatever the day is
    """;

FreedMemory.GiveBack();
StartFault.ReportCrashes();
(int Width, int Height)? size = null;

while (args is [("--data" or "--updates" or "--size" or "--rate" or "--languages" or "--open") and var option, var value, .. var others])
{
    switch (option)
    {
        case "--data":
            Device.DataFolder = Path.GetFullPath(value);
            break;
        case "--updates":
            ContentStore.UpdateSource = value;
            break;
        case "--size" when value.Split('x') is [var x, var y] && int.TryParse(x, out var width) && int.TryParse(y, out var height):
            size = (width, height);
            break;
        case "--size":
            others = ["--help"];
            break;
        case "--rate" when int.TryParse(value, out var rate) && rate > 0:
            Screenshots.Rate = rate;
            break;
        case "--rate":
            others = ["--help"];
            break;
        case "--languages":
            var languages = value.Split(',');
            WindowGallery.Languages = [.. Enum.GetValues<EnLanguageType>().Where(language => languages.Contains($"{language}"))];
            if (WindowGallery.Languages.Length < languages.Length) others = ["--help"];
            break;
        case "--open":
            Opened.Names = value.Split(',');
            if (Opened.Names.Except(Opened.Choices).ToList() is not { Count: > 0 } unknown) break;
            return StartFault.Report($"Unknown: {string.Join(", ", unknown)}. These can be opened: {string.Join(", ", Opened.Choices)}");
    }
    args = others;
}
if (args is not ([] or ["--shots", _, ..])) return StartFault.Report(usage);
if (!Display.Exists) return StartFault.Report(Display.Missing);
try
{
    StartUp.Prepare();
}
catch (InvalidDataException fault)
{
    return StartFault.Report(fault.Message);
}

LocalServer.Use(isAlone: args is not []);
if (args is ["--shots", var folder, .. var names])
{
    // Pictures show a new player. Unless --data is given he is kept nowhere, and the players of this machine are not touched.
    int failed;
    using (var window = new GameWindow("Fivefold", size, isSilent: true)) failed = Screenshots.Save(window, folder, names);
    LocalServer.Stop();
    return failed;
}
Device.DataFolder ??= Device.UserFolder;
if (FolderLock.Take()) LogFile.Use(Device.DataFolder);
else LoginLevel.PendingAction = static () => UIHelper.ShowError(Refusal.Running, Device.Quit);
using (var window = new GameWindow("Fivefold", size))
{
    MainScript.Run();
    window.Run();
}
LocalServer.Stop();
return 0;
