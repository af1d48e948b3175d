using Engine;
using Xunit;

namespace Tests;

/// <summary>Only the changed part of a layout is computed again. Whatever has changed, the result must be that of a new layout.</summary>
public sealed class ChangedLayoutTests : IDisposable
{
    /// <summary>Changes that code makes to visible elements. The number lies between 0 and 4.</summary>
    private static readonly Action<UIElement, int>[] Changes =
    [
        (one, number) => one.SizeDelta = new Vector2(number * 60, number * 40),
        (one, number) => one.At = new Vector2(number * 10, number * -20),
        (one, number) => one.Anchor = (Anchor)(3 * number),
        (one, number) => one.Pivot = new Vector2(number / 4f, 1 - number / 4f),
        (one, number) => one.Fit = (Fit)(number % 4),
        (one, number) => one.Floats = number > 2,
        (one, number) => one.SiblingIndex = number,
        (one, number) => one.Object.Active = number > 1,
        (one, number) => one.Style = number > 2 ? "title" : "body",
        (one, number) => one.Object.Get<UIText>()?.Text = new string('x', 3 * number),
        (one, number) => one.Object.Get<UIText>()?.FontSize = 20 + 10 * number,
        (one, number) => one.Object.Get<UIFlow>()?.Gap = new Vector2(number * 8),
    ];

    public ChangedLayoutTests() => Host.Headless = false;

    public void Dispose() => Host.Headless = true;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_changed_interface_lies_like_a_new_one(int seed)
    {
        var chance = new Random(seed);
        for (var round = 0; round < 20; round++)
        {
            var screen = new TestScreen();
            List<UIElement> all = [UIElement.New("Root", screen.Canvas)];
            all[0].SizeDelta = new Vector2(1000);
            for (var i = 0; i < 8; i++) all.Add(Make(chance, all[chance.Next(all.Count)]));
            for (var step = 0; step < 12; step++)
            {
                var change = chance.Next(Changes.Length);
                var one = all[chance.Next(1, all.Count)];
                Changes[change](one, chance.Next(5));
                if (chance.Next(4) == 0) one.SetParent(all[chance.Next(all.Count)], false);
                // Enlarged letters are drawn again only once their size has stopped changing.
                screen.Run(4);
                var fresh = Templates.Copy(all[0].Object, screen.Canvas);
                screen.Run(4);
                AssertSame(all[0], (UIElement)fresh.Transform, $"round {round}, step {step}, change {change} of {one.Object}");
                fresh.Destroy();
            }
        }
    }

    private static UIElement Make(Random chance, UIElement parent)
    {
        var one = UIElement.New($"{parent.Object}{parent.ChildCount}", parent);
        Changes[0](one, chance.Next(5));
        Changes[2](one, chance.Next(5));
        var kind = chance.Next(5);
        if (kind < 3) one.Object.Add(new UIFlow { Kind = (FlowKind)kind, CellSize = new Vector2(kind == 2 ? 50 : 0), Padding = new Vector4(1, 2, 3, 4) });
        else if (kind == 3) one.Object.Add<UIText>();
        return one;
    }

    private static void AssertSame(UIElement one, UIElement fresh, string when)
    {
        if (!one.Object.Active) return;
        Assert.True(Vector2.Distance(one.Size, fresh.Size) < 1.1f, $"{when}: {one.Object} is {one.Size}, not {fresh.Size}");
        for (var i = 0; i < one.ChildCount; i++)
        {
            var child = (UIElement)one.Child(i);
            var twin = (UIElement)fresh.Child(i);
            Assert.True(Vector3.Distance(child.LocalPosition, twin.LocalPosition) < 1.1f, $"{when}: {child.Object} is at {child.LocalPosition}, not {twin.LocalPosition}");
            AssertSame(child, twin, when);
        }
    }
}
