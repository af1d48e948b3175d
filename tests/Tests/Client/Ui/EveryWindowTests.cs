using Client;
using Engine;
using Xunit;

namespace Tests;

public sealed class EveryWindowTests : IDisposable
{
    /// <summary>Windows that do their work and close by themselves. Playthroughs test them.</summary>
    private static readonly Type[] SelfClosing = [typeof(UpdateWnd), typeof(ReconnectionWnd)];

    private readonly GameScreen game = new();
    private readonly Action<LogLevel, string> sink = Log.Sink;

    public static TheoryData<Type> Windows => [.. typeof(WindowComponent).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(WindowComponent)) && !type.IsAbstract)];

    public void Dispose()
    {
        Log.Sink = sink;
        game.Dispose();
    }

    /// <summary>Opens each window for a new player, and checks that its layout has everything that its class binds.</summary>
    [Theory]
    [MemberData(nameof(Windows))]
    public void Every_window_opens(Type type)
    {
        var layout = ContentStore.LoadNow<SceneObject>(type.Name).Result;
        Assert.True(layout is not null, $"There is no layout {type.Name}.xml.");
        var unbound = TemplateReader.Unbound(layout);
        Assert.True(unbound.Count == 0, $"The layout has no elements for these fields: {string.Join(", ", unbound)}");
        if (SelfClosing.Contains(type)) return;

        var faults = new List<string>();
        Log.Sink = (level, text) =>
        {
            // There is no server, so this message is expected.
            var isKnown = TestContent.IsLeftOut(text) || text.StartsWith("The connection is gone");
            if (level == LogLevel.Error && !isKnown) faults.Add(text);
        };
        var window = typeof(Window<>).MakeGenericType(type);
        window.GetMethod("OpenAsync", [])!.Invoke(null, null);
        game.Run(0.2f);
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        var opened = Assert.IsAssignableFrom<WindowComponent>(window.GetProperty("Instance")!.GetValue(null));

        // Without a server no page gets the answer that it waits for. Its close button must still work.
        var element = opened.Object.GetAll<UIButton>().Find(button => button.Object.Name == "ButtonClose")?.Transform;
        for (; element is not null && element != opened.Transform; element = element.Parent) Assert.True(element.Get<UIGroup>() is null or { Interactable: true });
    }
}
