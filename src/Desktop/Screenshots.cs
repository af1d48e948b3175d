using System.Diagnostics;
using Client;
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>A screenshot: its name, and a coroutine that leads to the screen. The picture is taken when the coroutine has ended.</summary>
public sealed record Screenshot(string Name, Func<IEnumerator<WaitFor?>> Prepare)
{
    /// <summary>Number of pictures. Several are a film with 10 for each second; a higher <see cref="Screenshots.Rate"/> makes more of them.</summary>
    public int Pictures { get; init; } = 1;
}

/// <summary>Goes through the screens of the game and saves a picture of each.</summary>
public static class Screenshots
{
    /// <summary>Seconds of a frame. They are fixed, so that pictures show the same moment on fast and slow machines.</summary>
    private const float Frame = 1 / 30f;

    /// <summary>Pictures of a film for each second, unless <see cref="Rate"/> is set.</summary>
    private const int DefaultRate = 10;

    /// <summary>
    /// A screen that is not ready is taken all the same when both have passed: these seconds of the game's time, and these real seconds, which loading takes.
    /// </summary>
    private const float MaxWait = 60, MaxLoadTime = 10;

    /// <summary>Name of an element that a gallery itself adds to the interface, without a window. It is removed before the next picture.</summary>
    internal const string Exhibit = "Exhibit";

    /// <summary>All screens, in the order in which they are taken.</summary>
    public static readonly List<Screenshot> All =
    [
        .. Gallery.Screens,
        .. IconGallery.Pages,
        // These come before all screens that connect to the server: once connected, a battle would wait for its player.
        .. StageGallery.Pages,
        .. CakeGallery.Pages,
        .. ConnectGallery.Pages,
        .. BounceGallery.Pages,
        .. EffectGallery.Pages,
        .. ModelGallery.Pages,
        .. BattleGallery.Pages,
        .. RunnerGallery.Pages,
        .. ArenaGallery.Pages,
        .. BladeTossGallery.Pages,
        .. WindowGallery.Pages,
        .. AdventureGallery.Pages,
        .. GrowthGallery.Pages,
        .. GearGallery.Pages,
        .. HeroGallery.Pages,
        .. FightGallery.Pages,
        .. ModeGallery.Pages,
        .. CampGallery.Pages,
        .. StartGallery.Pages,
        .. HubGallery.Pages,
        .. BagGallery.Pages,
        .. TalentGallery.Pages,
        .. ServedGallery.Pages,
        .. EventGameGallery.Pages,
    ];

    /// <summary>Pictures of a film for each second. A higher rate makes more pictures, not a longer film.</summary>
    public static int Rate { get; set; } = DefaultRate;

    /// <summary>Saves these screens, or all of them; "cast" means all whose names begin like that. Returns how many were not ready in time.</summary>
    public static int Save(GameWindow window, string folder, IReadOnlyCollection<string> names)
    {
        if (names.FirstOrDefault(name => !All.Exists(shot => shot.Name.StartsWith(name))) is { } unknown)
        {
            Console.Error.WriteLine($"There is no screen '{unknown}'. There are: {string.Join(", ", All.Select(shot => shot.Name))}");
            return 1;
        }
        Directory.CreateDirectory(folder);
        var number = 0;
        var failed = 0;
        foreach (var shot in All.Where(shot => names.Count == 0 || names.Any(name => shot.Name.StartsWith(name))))
        {
            var file = Path.Combine(folder, $"{++number:00}-{shot.Name}");
            if (!Reach(window, shot))
            {
                Console.Error.WriteLine($"{shot.Name} was not ready after {MaxWait} s");
                failed++;
            }
            if (shot.Pictures == 1) Save(window, $"{file}.png");
            else Film(window, file, (shot.Pictures - 1) * Rate / DefaultRate + 1);
        }
        Host.Quit();
        return failed;
    }

    /// <summary>Whether an answer of the server is missing. In offline mode none would come.</summary>
    private static bool IsAwaitingAnswer => ClientNetworkManager.Instance.IsWaiting && !NetworkFacade.IsOfflineMode();

    /// <summary>Saves the pictures of a film. Below each file name it prints the sounds that begin with that picture.</summary>
    private static void Film(GameWindow window, string file, int pictures)
    {
        var framesPerPicture = Math.Max(1, (int)MathF.Round(1 / (Frame * Rate)));
        var lastSound = 0;
        for (var i = 0; i < pictures; i++)
        {
            var sounds = "";
            for (var frame = 0; frame < framesPerPicture; frame++)
            {
                // The first picture shows the screen as it was reached.
                if (i > 0) window.StepWithoutDrawing(1f / (Rate * framesPerPicture));
                foreach (var voice in SoundMixer.Main.Voices.Where(voice => voice.Number > lastSound))
                    sounds += $" {Path.GetFileNameWithoutExtension(voice.Clip.File)}";
                lastSound = SoundMixer.Main.Voices.Select(voice => voice.Number).Append(lastSound).Max();
            }
            Save(window, $"{file}-{i:000}.png");
            if (sounds != "") Console.WriteLine($"  sounds:{sounds}");
        }
    }

    private static void Save(GameWindow window, string file)
    {
        var picture = window.TakePicture();
        Raylib.ExportImage(picture, file);
        Raylib.UnloadImage(picture);
        Console.WriteLine(file);
        foreach (var text in WindowManager.UIRoot.OrNull()?.GetAll<UIText>() ?? [])
            if (text is { IsCut: true, Object.ActiveInTree: true }) Console.WriteLine($"  has no room for all of '{text.Text}'");
    }

    /// <summary>Runs the game until the screen is ready. Returns false if that took too long.</summary>
    private static bool Reach(GameWindow window, Screenshot shot)
    {
        ClearStage();
        // The same random numbers for each picture, so that two pictures of a fight can be compared.
        Rand.Seed(1);
        var runner = SceneObject.CreateWith<CoroutineRunner>(shot.Name);
        runner.Object.Persist();
        var routine = runner.Start(shot.Prepare());
        var watch = Stopwatch.StartNew();
        var loading = new Stopwatch();
        for (var waited = 0f; !routine.IsDone && (waited < MaxWait || watch.Elapsed.TotalSeconds < MaxLoadTime); waited += Frame)
        {
            window.StepWithoutDrawing(Frame);
            WaitForLoading(window, loading);
        }
        var done = routine.IsDone;
        runner.Object.Destroy();
        window.Step(Frame);
        return done;
    }

    /// <summary>Removes what the last picture has left: running animations, opening windows, fog, dialogs, and a finger on the screen.</summary>
    private static void ClearStage()
    {
        Device.ReportPointer(Pointer.Mouse, default, pressed: false);
        ChannelSdk.Dialog?.Dismiss();
        ScenePools.Clear();
        CameraManager.Instance.SetVignette(false);
        // The arrow of this display disappears only when it has finished counting.
        foreach (var power in WindowManager.UIRoot.OrNull()?.GetAll<PowerItem>() ?? []) Tweens.Kill(power, complete: true);
        Tweens.KillAll(complete: false);
        if (WindowManager.UIRoot is not null) WindowManager.RootUI1.Transform.Find(Exhibit)?.Object.Destroy();
    }

    /// <summary>Waits for files and answers of the server while the game's time stands still: hardly any real time passes between two pictures.</summary>
    /// <param name="loading">Measures how long this picture has waited for them.</param>
    private static void WaitForLoading(GameWindow window, Stopwatch loading)
    {
        loading.Start();
        while ((ContentStore.IsBusy || IsAwaitingAnswer) && loading.Elapsed.TotalSeconds < MaxLoadTime) window.StepWithoutDrawing(seconds: 0);
        loading.Stop();
    }

    /// <summary>Runs the coroutine that leads to a screen.</summary>
    private sealed class CoroutineRunner : Component;
}
