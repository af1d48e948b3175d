namespace Engine;

/// <summary>The running program: one call is one frame, with or without a window.</summary>
public static class Host
{
    /// <summary>No window and no loudspeaker: nothing is gathered for drawing.</summary>
    public static bool Headless { get; set; } = true;

    /// <summary>Polled with everything else that comes from outside: the game server, when it runs inside the program.</summary>
    public static Action? Inbox { get; set; }

    /// <summary>What the last step left behind to be drawn.</summary>
    public static Frame Frame { get; } = new();

    /// <summary>Runs one frame.</summary>
    public static void Step(float realSeconds)
    {
        Clock.Advance(realSeconds);

        Device.Update();
        ContentStore.Deliver();
        Device.DeliverAnswers();
        ChannelSdk.Deliver();
        Guard(Inbox, "Inbox");
        RealtimeClient.Pump();
        Pointers.Update();

        RunFixedSteps();
        Lifecycle.RunFrame();
        Routine.RunDue(atEnd: false);
        Tweens.Update(Clock.Delta, Clock.UnscaledDelta);
        SoundMixer.Main.Advance(Clock.UnscaledDelta);

        Animators.Update();
        Emitters.Update();
        CameraDirector.Update();
        Renderer.TellWhatIsSeen();
        Lifecycle.RunLate();
        Layout.Update();

        if (!Headless) Frame.Gather();
        Routine.RunDue(atEnd: true);
        Lifecycle.BuryDead();
        LocalStore.WriteChanges();
    }

    /// <summary>Tells everybody that the program ends, and saves.</summary>
    public static void Quit()
    {
        Lifecycle.Quit();
        LocalStore.WriteLastChanges();
    }

    /// <summary>Everything as it is at the start of the program; each test begins here.</summary>
    public static void Reset()
    {
        Routine.Reset();
        Tweens.Reset();
        Scenes.Reset();
        StepSmoothing.Reset();
        Physics.Reset();
        Pointers.Reset();
        Layout.Reset();
        RealtimeClient.Reset();
        ChannelSdk.Reset();
        ContentStore.Reset();
        SoundMixer.Main.Reset();
        Device.Reset();
        LocalStore.Reset();
        FolderLock.Reset();
        Clock.Reset();
        Inbox = null;
        UI.PlaySound = null;
    }

    /// <summary>Runs a callback of the game; what it throws is reported, and the frame goes on.</summary>
    internal static void Guard(Action? callback, string place)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Fault(exception, place);
        }
    }

    private static void RunFixedSteps()
    {
        // While physics is paused, units stay in the smoothed place where they are shown, and so do their shadows.
        var glides = !Headless && Physics.Running;
        if (glides) StepSmoothing.PutBack();
        while (Clock.BeginStep())
        {
            if (glides) StepSmoothing.BeforeStep();
            Lifecycle.RunFixed();
            if (Physics.Running)
            {
                NavigationAgents.Update();
                Physics.Step(Clock.FixedStep);
            }
            Clock.EndStep();
        }
        if (glides) StepSmoothing.Show(Clock.StepShare);
    }
}
