namespace Client;

/// <summary>A small panel beside a chest that shows what is in it.</summary>
public sealed class ItemToolTipWnd : WindowComponent
{
    /// <summary>Sides of the chest on which the panel can be.</summary>
    public const int Above = 0, Right = 1, Left = 2;

    /// <summary>Pivot of the panel and offset of its arrow, for each side.</summary>
    private static readonly (float Pivot, float Arrow)[] Sides = [(0.5f, 0), (0, -100), (1, 100)];

    private const float Margin = 16;

    /// <summary>The panel together with its arrow, and the arrow alone.</summary>
    public UIElement ToolTip = null!, Image = null!;
    public UIFlow Grid = null!;
    public RewardItem RewardItem = null!;

    private SceneObject? target;

    public override EWindowOrder OrderLayer => EWindowOrder.Message;

    public override void Init()
    {
        base.Init();
        ToolTip.MoveOffscreen();
    }

    public void BindReward(Reward reward, SceneObject target, int side) => BindReward([reward], target, side);

    /// <param name="rewards">Contents of the chest; null leaves the panel hidden.</param>
    /// <param name="target">The chest, which the panel follows.</param>
    /// <param name="side"><see cref="Above"/>, <see cref="Right"/> or <see cref="Left"/>. Other values leave the panel where it is.</param>
    public void BindReward(IReadOnlyList<Reward>? rewards, SceneObject target, int side)
    {
        if (side >= 0 && side < Sides.Length)
        {
            var (pivot, arrow) = Sides[side];
            var panel = Grid.Element;
            Image.Pivot = new Vector2(pivot, 0.5f);
            Image.AnchoredPosition = new Vector2(arrow, 0);
            panel.Pivot = new Vector2(pivot, 0.5f);
            panel.AnchoredPosition = new Vector2(arrow / 2, 0);
        }
        if (rewards is null) return;
        RewardItem.Fill(rewards);
        this.target = target;
    }

    protected override void WhenLate(float delta)
    {
        if (target is not { IsDestroyed: false })
        {
            ToolTip.MoveOffscreen();
            return;
        }
        ToolTip.Position = target.Transform.Position;
        KeepInWindow();
    }

    /// <summary>Moves the panel inwards where it would reach over the edge of the window.</summary>
    private void KeepInWindow()
    {
        var panel = Grid.Element;
        var offset = panel.AnchoredPosition.X + panel.Rect.Centre.X; // of the panel's middle from the position of the chest
        var maxX = Math.Max(0, (this.Element.Size.X - panel.Size.X) / 2 - Margin); // of the panel's middle from that of the window
        var position = ToolTip.AnchoredPosition;
        ToolTip.AnchoredPosition = position with { X = Math.Clamp(position.X + offset, -maxX, maxX) - offset };
    }
}
