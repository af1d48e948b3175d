namespace Engine;

/// <summary>Runs the game, one frame with each call of <see cref="Step"/>, with or without a window.</summary>
public static class Host
{
    /// <summary>Whether the game runs without window and sound. Nothing is prepared for drawing then.</summary>
    public static bool Headless { get; set; } = true;

    /// <summary>Called once in each frame, before messages are read. The game server uses it when it runs inside this program.</summary>
    public static Action? BeforeMessages { get; set; }

    /// <summary>Everything that has to be drawn after the last step.</summary>
    public static Frame Frame { get; } = new();

    /// <summary>Runs one frame.</summary>
    public static void Step(float realSeconds)
    {
        Clock.Advance(realSeconds);

        Device.Update();
        ContentStore.Deliver();
        Device.DeliverAnswers();
        ChannelSdk.Deliver();
        RunSafely(BeforeMessages, nameof(BeforeMessages));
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
        Renderer.NotifyVisibility();
        Lifecycle.RunLate();
        Layout.Update();

        if (!Headless) Frame.Gather();
        Routine.RunDue(atEnd: true);
        Lifecycle.FinishDestroyed();
        LocalStore.WriteChanges();
    }

    /// <summary>Notifies all active components that the program ends, and saves the settings.</summary>
    public static void Quit()
    {
        Lifecycle.Quit();
        LocalStore.WriteLastChanges();
    }

    /// <summary>Puts everything back to how it is at the start of the program. Each test begins with this.</summary>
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
        BeforeMessages = null;
        UI.PlaySound = null;
    }

    /// <summary>Runs a callback of the game. An exception in it is logged, and the frame goes on.</summary>
    internal static void RunSafely(Action? callback, string location)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Fault(exception, location);
        }
    }

    private static void RunFixedSteps()
    {
        // While physics is paused, units stay at the smoothed position at which they are drawn, and so do their shadows.
        var isSmoothed = !Headless && Physics.Running;
        if (isSmoothed) StepSmoothing.RestoreExact();
        while (Clock.BeginStep())
        {
            if (isSmoothed) StepSmoothing.BeforeStep();
            Lifecycle.RunFixed();
            if (Physics.Running)
            {
                NavigationAgents.Update();
                Physics.Step(Clock.FixedStep);
            }
            Clock.EndStep();
        }
        if (isSmoothed) StepSmoothing.Show(Clock.StepProgress);
    }
}
