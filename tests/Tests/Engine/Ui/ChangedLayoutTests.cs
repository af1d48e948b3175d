/*
 * Compares layouts that are updated in place with layouts computed from nothing. Each round builds
 * a random tree of elements, then changes one element per step, lets the screen settle, copies the
 * whole tree and compares both recursively. The seeds make a failure repeatable, and the message
 * names the round, the step and the index of the change in Changes.
 */
using Engine;
using Xunit;

namespace Tests;

/// <summary>Only the changed part of a layout is computed again. Whatever has changed, the result must be that of a new layout.</summary>
public sealed class ChangedLayoutTests : IDisposable
{
    /// <summary>Changes that code makes to visible elements. The number lies between 0 and 4.</summary>
    private static readonly Action<UIElement, int>[] Changes =
    [
        (element, number) => element.SizeDelta = new Vector2(number * 60, number * 40),
        (element, number) => element.At = new Vector2(number * 10, number * -20),
        (element, number) => element.Anchor = (Anchor)(3 * number),
        (element, number) => element.Pivot = new Vector2(number / 4f, 1 - number / 4f),
        (element, number) => element.Fit = (Fit)(number % 4),
        (element, number) => element.Floats = number > 2,
        (element, number) => element.SiblingIndex = number,
        (element, number) => element.Object.Active = number > 1,
        (element, number) => element.Style = number > 2 ? "title" : "body",
        (element, number) => element.Object.Get<UIText>()?.Text = new string('x', 3 * number),
        (element, number) => element.Object.Get<UIText>()?.FontSize = 20 + 10 * number,
        (element, number) => element.Object.Get<UIFlow>()?.Gap = new Vector2(number * 8),
    ];

    /// <summary>
    /// Headless is static. It is switched off for these tests alone, and xUnit calls Dispose after
    /// a failed case too, so the other tests find it switched on again.
    /// </summary>
    public ChangedLayoutTests() => Host.Headless = false;

    public void Dispose() => Host.Headless = true;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_changed_layout_is_the_same_as_a_new_one(int seed)
    {
        // All choices come from this one generator, so an added or removed draw changes everything
        // after it for the same seed.
        var random = new Random(seed);
        for (var round = 0; round < 20; round++)
        {
            var screen = new TestScreen();
            List<UIElement> all = [UIElement.New("Root", screen.Canvas)];
            all[0].SizeDelta = new Vector2(1000);
            // The parent is drawn from all elements made so far, so trees can be deep as well as
            // flat.
            for (var i = 0; i < 8; i++) all.Add(Make(random, all[random.Next(all.Count)]));
            for (var step = 0; step < 12; step++)
            {
                var change = random.Next(Changes.Length);
                // Starts at 1 because the root, the fixed frame for both layouts, is not changed.
                var element = all[random.Next(1, all.Count)];
                // Draws 0 to 4. For the pivot, 4 gives (1, 0). Changes to a text or a flow do
                // nothing on elements without one.
                Changes[change](element, random.Next(5));
                if (random.Next(4) == 0) element.SetParent(all[random.Next(all.Count)], false);
                // Enlarged letters are drawn again only once their size has stopped changing.
                screen.Run(4);
                var fresh = Templates.Copy(all[0].Object, screen.Canvas);
                screen.Run(4);
                AssertSame(all[0], (UIElement)fresh.Transform, $"round {round}, step {step}, change {change} of {element.Object}");
                // Leaves the original alone on the canvas for the next step.
                fresh.Destroy();
            }
        }
    }

    private static UIElement Make(Random random, UIElement parent)
    {
        var element = UIElement.New($"{parent.Object}{parent.ChildCount}", parent);
        // Uses the size and anchor changes by index, so reordering the array alters what is built
        // here.
        Changes[0](element, random.Next(5));
        Changes[2](element, random.Next(5));
        var kind = random.Next(5);
        // Kinds 0 to 2 become a flow of that number, 3 a text, and 4 stays a plain element. Only
        // kind 2 gets a cell size.
        if (kind < 3) element.Object.Add(new UIFlow { Kind = (FlowKind)kind, CellSize = new Vector2(kind == 2 ? 50 : 0), Padding = new Vector4(1, 2, 3, 4) });
        else if (kind == 3) element.Object.Add<UIText>();
        return element;
    }

    private static void AssertSame(UIElement element, UIElement fresh, string context)
    {
        // Hidden elements are skipped together with everything below them.
        if (!element.Object.Active) return;
        Assert.True(Vector2.Distance(element.Size, fresh.Size) < 1.1f, $"{context}: {element.Object} is {element.Size}, not {fresh.Size}");
        for (var i = 0; i < element.ChildCount; i++)
        {
            var child = (UIElement)element.Child(i);
            var twin = (UIElement)fresh.Child(i);
            // Positions are compared from the parent, before the child's own check for being
            // hidden. The tolerance of 1.1 allows for a rounding difference of one unit.
            Assert.True(Vector3.Distance(child.LocalPosition, twin.LocalPosition) < 1.1f, $"{context}: {child.Object} is at {child.LocalPosition}, not {twin.LocalPosition}");
            AssertSame(child, twin, context);
        }
    }
}
