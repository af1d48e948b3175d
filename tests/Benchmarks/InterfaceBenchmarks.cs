/*
 * Builds four interface scenes and measures one repeated action on each. A setup method prepares
 * its scene once and returns the action, so reading layouts and filling the scene stay out of the
 * result. Canvas resets the host for each scene, and Read turns layout text into a template that
 * is then copied. The canvas and the battle display also serve the benchmark of a whole frame.
 */
using Client;
using Content;
using Desktop;
using Engine;

namespace Benchmarks;

/// <summary>Measures windows that open, a long list that scrolls, and the display of a battle, which must not allocate memory.</summary>
public static class InterfaceBenchmarks
{
    private const float Frame = 1 / 60f;

    public static Benchmark[] All =>
    [
        new("Window-of-200-nodes", "ms", 3, () => Measure.Milliseconds(OpeningWindow())),
        new("List-of-1000-cells-scrolling", "ms", 1, () => Measure.Milliseconds(ScrollingList())),
        new("Refresh-of-the-hub's-windows", "ms", 1, () => Measure.Milliseconds(RefreshingHub())),
        new("Battle-display-allocation", "B", 0, () => Measure.Bytes(BattleDisplay())),
    ];

    /// <summary>The returned action creates a dialog with 22 rows of icon, texts, bars and button, runs a frame with it and closes it.</summary>
    private static Action OpeningWindow()
    {
        var canvas = Canvas();
        var row = """
            <Row gap="16" style="card" size="1152,120">
              <Image picture="katana:gold" size="72,72"/><Text style="body" text="Attack"/><Text style="label" text="1,240"/>
              <Slider style="bar" value="0.4"/><Text style="number gain" text="+62"/><Button style="small" text="Go"/><Text style="badge" text="3"/>
            </Row>
            """;
        // Each row is eight elements, counting itself, so 22 rows with window and column make 178.
        var template = Read($"<Window><Column style='dialog' size='1248,0'>{string.Concat(Enumerable.Repeat(row, 22))}</Column></Window>");
        return () =>
        {
            var window = Templates.Copy(template, canvas);
            Host.Step(Frame);
            // Without this, windows would pile up on the canvas and each run would be slower than
            // the last.
            window.DestroyNow();
        };
    }

    private static Action ScrollingList()
    {
        var list = Templates.Copy(Read("""
            <Scroll size="1300,2000"><Grid cell-size="200,200" gap="16">
              <Element style="cell"><Image picture="katana:red" size="132,132"/><Text style="tiny" text="x17"/></Element>
            </Grid></Scroll>
            """), Canvas());
        // The one cell in the layout is the model for the other 999, so the grid must never start
        // empty.
        var grid = list.Get<UIScroll>()!.Content!;
        while (grid.ChildCount < 1000) Templates.Copy(grid.Child(0).Object, grid);
        var offset = 0f;
        return () =>
        {
            // Moves 40 per run and starts over at 30000, after 750 runs. Cells repeat every 216,
            // gap included, so a new row comes up about every fifth run.
            grid.LocalPosition = new Vector3(0, offset = (offset + 40) % 30000, 0);
            Host.Step(Frame);
        };
    }

    private static Action RefreshingHub()
    {
        // Only the reset and the content folder matter here. The hub's windows appear over several
        // frames, so the host runs until both exist; the measured action is the refresh alone,
        // without a frame.
        Canvas();
        HubGallery.OpenHub();
        while (!Window<MainWnd>.Exist || !Window<ResourcesWnd>.Exist) Host.Step(Frame);
        return WindowManager.RefreshAll;
    }

    private static Action BattleDisplay()
    {
        var change = AddBattleDisplay(Canvas());
        return () =>
        {
            change();
            Host.Step(Frame);
        };
    }

    /// <summary>Adds the clock, bars, cooldowns and damage numbers of a battle. The returned action changes all of them.</summary>
    internal static Action AddBattleDisplay(UIElement canvas)
    {
        // The clock and the boss bar are found by position, as the first text and the first
        // slider, so their order in this layout matters. The cooldown and the hit are found by
        // name.
        var display = Templates.Copy(Read("""
            <Window>
              <Text name="Clock" style="chip" anchor="top" text="01:47" picture="stopwatch:snow"/>
              <Slider name="Boss" style="bar" tone="red" size="1208,64" anchor="top"><Text style="number" text="63%"/></Slider>
              <Element style="medal" tone="ice"><Image name="Cooldown" style="cooldown" fill-amount="0.5"/></Element>
              <Group name="Damage"><Text name="Hit" style="hit" text="1,284"/></Group>
            </Window>
            """), canvas);
        // Made in advance, because formatting a string in each frame would count as allocation.
        string[] clocks = [.. Enumerable.Range(0, 60).Select(second => $"01:{second:00}")];
        var texts = display.GetAll<UIText>();
        var boss = display.GetAll<UISlider>()[0];
        var cooldown = display.GetAll<UIImage>().Find(image => image.Object.Name == "Cooldown")!;
        var damage = display.GetAll<UIGroup>()[0];
        var hit = texts.Find(text => text.Object.Name == "Hit")!;
        var frame = 0;
        // Does not run a frame itself; the caller does. Each value differs from that of the call
        // before, so nothing can be skipped as unchanged. Frame 61 gives clock 01:01, boss 0.61,
        // cooldown 0.22, alpha 0.05, font size 61 and position (21, 1).
        return () =>
        {
            frame++;
            texts[0].Text = clocks[frame % 60];
            boss.Value = frame % 100 / 100f;
            cooldown.FillAmount = frame % 50 / 50f;
            damage.Alpha = frame % 20 / 20f;
            hit.FontSize = 40 + frame % 40;
            damage.Transform.LocalPosition = new Vector3(frame % 40, frame % 30, 0);
        };
    }

    internal static UIElement Canvas()
    {
        Host.Reset();
        ContentStore.Folder = Project.FullPath("content");
        Host.Headless = false;
        var canvas = UIElement.New("Canvas");
        canvas.Object.Add(new UICanvas());
        return canvas;
    }

    /// <summary>
    /// Throws on any fault, listing them all, so that an incomplete layout is never measured.
    /// </summary>
    private static SceneObject Read(string layout)
    {
        var (template, faults) = TemplateReader.Read("benchmark.xml", layout);
        return faults.Count == 0 ? template! : throw new InvalidDataException(string.Join("\n", faults));
    }
}
