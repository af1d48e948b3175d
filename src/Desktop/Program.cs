/*
 * Reads the options, checks what is left of the command line, and then either plays the game or
 * saves pictures and ends. Both ways go through StartUp.Prepare, start the local server, run a
 * GameWindow, and stop the server once that window is disposed. Wrong arguments, a missing display
 * or invalid data end the program before that, with the result of StartFault.Report as exit code.
 * After pictures the exit code is what Screenshots.Save returned.
 */
using Client;
using Core;
using Data;
using Desktop;
using Engine;
using Server;

const string usage = """
    Without arguments the game starts. With --shots it saves pictures instead, and ends:
      --shots DIR [NAME ...]        saves all screens, or those whose names begin with NAME; a wrong name lists them
    Options stand before --shots:
      --data DIR                    folder for settings and players
      --updates SOURCE              folder or web address from which new content is taken
      --size WIDTHxHEIGHT           size of the window in pixels
      --open NAME,NAME ...          opens events outside their weeks; a wrong name lists them
      --rate 60                     pictures per second in films; the default is 10
      --languages EN,ZH,HK,KR,JP    languages of the pictures; the default is EN,ZH
    """;

FreedMemory.ReturnAtOnce();
StartFault.ReportCrashes();
(int Width, int Height)? size = null;

// Each round takes one option and its value from the front, so "--rate 30 --shots out" leaves
// "--shots out". The loop stops at the first word that is no option or lacks a value, and the
// check after it judges the rest.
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
            return StartFault.Report(usage);
        case "--rate" when int.TryParse(value, out var rate) && rate > 0:
            Screenshots.Rate = rate;
            break;
        case "--rate":
            return StartFault.Report(usage);
        case "--languages":
            var languages = value.Split(',');
            WindowGallery.Languages = [.. Enum.GetValues<EnLanguageType>().Where(language => languages.Contains($"{language}"))];
            // The list has the order of the enum and holds each language once, so an unknown or
            // repeated name makes it shorter: "EN,XX" gives 1 language for 2 names and is refused.
            if (WindowGallery.Languages.Length < languages.Length) return StartFault.Report(usage);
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

var takesPictures = args is not [];
LocalServer.Use(isAlone: takesPictures);
if (args is ["--shots", var folder, .. var names])
{
    // Pictures show a new player. Unless --data is given this player is not saved, and the players of this machine are not touched.
    int failed;
    using (var window = new GameWindow("Fivefold", size, isSilent: true)) failed = Screenshots.Save(window, folder, names);
    LocalServer.Stop();
    return failed;
}
// Only playing falls back to the user's folder. It has to be settled before the next line, where
// the log is put into it.
Device.DataFolder ??= Device.UserFolder;
// Without the lock no log is written here, but the window still opens, because the error is shown
// inside the game.
if (FolderLock.Take()) LogFile.Use(Device.DataFolder);
else LoginLevel.PendingAction = static () => UIHelper.ShowError(Refusal.Running, Device.Quit);
using (var window = new GameWindow("Fivefold", size))
{
    MainScript.Run();
    window.Run();
}
LocalServer.Stop();
return 0;
