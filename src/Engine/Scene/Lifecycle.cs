/*
 * Decides when the callbacks of a component run, and in which order. SceneObject calls Activate
 * when an object becomes active; the first such call creates the component and enters it in the
 * lists of the callbacks its class overrides. The Run methods then go through these lists, after
 * starting the components that still wait for WhenStarted. Destroyed objects and components wait
 * in a queue until FinishDestroyed ends them. The flags WasCreated and WasEnabled record what has
 * been called, so that a repeated call does nothing.
 */
using System.Reflection;

namespace Engine;

/// <summary>Calls the callbacks of components from their creation to their end. Components that were created first are called first.</summary>
internal static class Lifecycle
{
    /// <summary>
    /// Filled by OverriddenBy, so that the slow lookup of overrides runs once per class and not
    /// once per component.
    /// </summary>
    private static readonly Dictionary<Type, Overridden> OverriddenByType = [];
    private static readonly CallList Fixed = new(), Frames = new(), Late = new(), Quitting = new();
    /// <summary>
    /// Created components whose WhenStarted is still to come. They stay here while they are not
    /// running.
    /// </summary>
    private static readonly List<Component> Starting = [];
    /// <summary>
    /// Holds both SceneObject and Component entries, in the order of their destruction.
    /// </summary>
    private static readonly List<object> Destroyed = [];

    /// <summary>Enables a component whose object became active, or that was added to an active object. Creates it first if needed.</summary>
    public static void Activate(Component component)
    {
        if (component.IsDestroyed) return;
        if (!component.WasCreated)
        {
            // Set before any callback: WhenCreated may switch its object off and on, and that
            // nested call must not enter the component in the lists again.
            component.WasCreated = true;
            var overridden = OverriddenBy(component.GetType());
            if (overridden.Fixed) Fixed.Add(component);
            if (overridden.Frame) Frames.Add(component);
            if (overridden.Late) Late.Add(component);
            if (overridden.Quitting) Quitting.Add(component);
            if (overridden.Started) Starting.Add(component);
            // These flags belong to the object, so they are combined with what its other
            // components have already set.
            component.Object.HandlesCollisions |= overridden.Collisions;
            component.Object.HandlesTriggers |= overridden.Triggers;
            component.Object.HandlesVisibility |= overridden.Visibility;
            Call(component, static target => target.WhenCreated());
        }
        // Checked after WhenCreated, which may have disabled the component or switched off its
        // object.
        if (component.Enabled && component.Object.ActiveInTree) Enable(component);
    }

    public static void Enable(Component component)
    {
        if (component.WasEnabled || component.IsDestroyed) return;
        component.WasEnabled = true;
        Call(component, static target => target.WhenEnabled());
    }

    public static void Disable(Component component)
    {
        // Destroyed components are let through here, unlike in Enable, because End relies on this
        // method for their WhenDisabled.
        if (!component.WasEnabled) return;
        component.WasEnabled = false;
        Call(component, static target => target.WhenDisabled());
    }

    /// <summary>
    /// Calls WhenStarted and closes the gaps in the same pass. With A not running, B running and C
    /// destroyed, A moves to index 0, B is called, C is skipped, and the last two entries are
    /// removed.
    /// </summary>
    public static void RunStarts()
    {
        if (Starting.Count == 0) return;
        var kept = 0;
        // Count is read anew each time, so components that a WhenStarted callback creates are
        // reached in this same pass.
        for (var i = 0; i < Starting.Count; i++)
        {
            var component = Starting[i];
            if (component.IsDestroyed) continue;
            if (!component.IsRunning)
            {
                Starting[kept++] = component;
                continue;
            }
            Call(component, static target => target.WhenStarted());
        }
        Starting.RemoveRange(kept, Starting.Count - kept);
    }

    public static void RunFixed()
    {
        // Comes first, so that a component that is running now gets WhenStarted before its first
        // WhenFixed.
        RunStarts();
        Fixed.Call(Clock.FixedStep, static (component, step) => component.WhenFixed(step));
    }

    public static void RunFrame()
    {
        RunStarts();
        Frames.Call(Clock.Delta, static (component, delta) => component.WhenFrame(delta));
    }

    public static void RunLate()
    {
        RunStarts();
        Late.Call(Clock.Delta, static (component, delta) => component.WhenLate(delta));
    }

    /// <summary>
    /// The list needs a time, but WhenQuitting takes none, so 0 is passed and ignored.
    /// </summary>
    public static void Quit() => Quitting.Call(0, static (component, _) => component.WhenQuitting());

    /// <summary>Remembers a destroyed object, whose last callbacks are called at the end of the frame.</summary>
    public static void QueueDestroyed(SceneObject sceneObject) => Destroyed.Add(sceneObject);

    public static void QueueDestroyed(Component component) => Destroyed.Add(component);

    /// <summary>Calls the last callbacks of everything that was destroyed during the frame.</summary>
    public static void FinishDestroyed()
    {
        // A last callback may destroy more objects. They are added at the end of the list and
        // finished in this loop, before the list is cleared.
        for (var i = 0; i < Destroyed.Count; i++)
        {
            if (Destroyed[i] is SceneObject sceneObject) End(sceneObject);
            else End((Component)Destroyed[i]);
        }
        Destroyed.Clear();
    }

    public static void FinishDestroyedNow(SceneObject sceneObject)
    {
        // The object may be queued already, if Destroy was called before DestroyNow. Otherwise
        // this does nothing.
        Destroyed.Remove(sceneObject);
        End(sceneObject);
    }

    /// <summary>Runs one callback. Exceptions are logged, and the frame goes on.</summary>
    public static void Call(Component component, Action<Component> callback)
    {
        try
        {
            callback(component);
        }
        catch (Exception exception)
        {
            Log.Fault(exception, component.ToString());
        }
    }

    private static void End(SceneObject sceneObject)
    {
        for (var i = 0; i < sceneObject.Components.Count; i++) End(sceneObject.Components[i]);
        // Children end after the components of their parent. The loop uses a copy, because a last
        // callback may change the list of children.
        foreach (var child in sceneObject.Transform.Children.ToArray()) End(child.Object);
    }

    private static void End(Component component)
    {
        // A component whose object was never active gets no last callbacks. The same check stops a
        // second End, for example when an object and its child were queued separately.
        if (!component.WasCreated) return;
        // Destroying an object only marks its components, so one that was enabled gets
        // WhenDisabled here, ahead of WhenDestroyed.
        Disable(component);
        component.WasCreated = false;
        component.StopAllRoutines();
        Call(component, static target => target.WhenDestroyed());
    }

    /// <summary>Whether a class of components overrides a callback. This takes time, so code that needs it often should keep the result.</summary>
    public static bool Overrides(Type type, string callback) =>
        type.GetMethod(callback, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    private static Overridden OverriddenBy(Type type)
    {
        if (OverriddenByType.TryGetValue(type, out var overridden)) return overridden;
        // Paired callbacks share one flag: a class that overrides only WhenCollisionEnded still
        // counts as handling collisions.
        return OverriddenByType[type] = new Overridden(Has(nameof(Component.WhenFixed)), Has(nameof(Component.WhenFrame)), Has(nameof(Component.WhenLate)),
            Has(nameof(Component.WhenQuitting)), Has(nameof(Component.WhenStarted)),
            Has(nameof(Component.WhenCollisionBegan)) || Has(nameof(Component.WhenCollisionEnded)), Has(nameof(Component.WhenTriggerEntered)),
            Has(nameof(Component.WhenVisible)) || Has(nameof(Component.WhenInvisible)));

        bool Has(string callback) => Overrides(type, callback);
    }

    /// <summary>Callbacks that a class of components overrides.</summary>
    private readonly record struct Overridden(bool Fixed, bool Frame, bool Late, bool Quitting, bool Started, bool Collisions, bool Triggers, bool Visibility);

    /// <summary>Components in the order of their creation. Those that are added during a call wait for the next one.</summary>
    private sealed class CallList
    {
        private readonly List<Component> components = [];

        public void Add(Component component) => components.Add(component);

        public void Call(float time, Action<Component, float> callback)
        {
            // The count is fixed before the loop, and the loop uses an index, because a callback
            // may add components while it runs.
            var count = components.Count;
            var destroyedCount = 0;
            for (var i = 0; i < count; i++)
            {
                var component = components[i];
                if (component.IsDestroyed)
                {
                    destroyedCount++;
                    continue;
                }
                // Stays in the list, so that it is called again once it is running.
                if (!component.IsRunning) continue;
                // Caught for each component, so that a fault in one does not keep the rest from
                // their call.
                try
                {
                    callback(component, time);
                }
                catch (Exception exception)
                {
                    Log.Fault(exception, component.ToString());
                }
            }
            // Removed only after the loop, so that the indices stay valid during it. RemoveAll
            // keeps the order of the others.
            if (destroyedCount > 0) components.RemoveAll(static target => target.IsDestroyed);
        }
    }
}
