/*
 * Fills a table that maps the name of a layout element to a function building it. Each call
 * creates a new object outside the scene, with a UIElement as its transform and then the
 * components of that element, added in the order listed.
 */
namespace Engine;

/// <summary>The XML elements of layouts, and what each of them creates.</summary>
internal static class UINodes
{
    /// <summary>
    /// Assigning through the indexer replaces an entry that already has the same name, where Add
    /// would throw.
    /// </summary>
    public static void AddTo(Dictionary<string, Func<string, SceneObject>> nodes)
    {
        nodes["Window"] = static name => Node(name, Anchor.Fill);
        nodes["Cell"] = static name => Node(name);
        nodes["Element"] = static name => Node(name);
        nodes["Group"] = static name => Node(name, Anchor.Centre, new UIGroup());
        nodes["Canvas"] = static name => Node(name, Anchor.Centre, new UICanvas());
        nodes["Row"] = static name => Node(name, Anchor.Centre, new UIFlow { Kind = FlowKind.Row });
        nodes["Column"] = static name => Node(name, Anchor.Centre, new UIFlow { Kind = FlowKind.Column });
        nodes["Grid"] = static name => Node(name, Anchor.Centre, new UIFlow { Kind = FlowKind.Grid });
        nodes["Image"] = static name => Node(name, Anchor.Centre, new UIImage());
        nodes["Text"] = static name => Node(name, Anchor.Centre, new UIText());

        // The text comes first: an attribute that text and image both have, such as "picture", is meant for the text.
        nodes["Button"] = static name => Node(name, Anchor.Centre, new UIText(), new UIImage(), new UIButton());
        nodes["Toggle"] = static name => Node(name, Anchor.Centre, new UIText(), new UIImage(), new UIToggle());
        nodes["Input"] = static name => Node(name, Anchor.Centre, new UIText(), new UIImage(), new UIInput());
        // This image never becomes the fill: UISlider.WhenRead skips images on its own object, and
        // takes one from another object or adds a part from the style.
        nodes["Slider"] = static name => Node(name, Anchor.Centre, new UIImage(), new UISlider());
        // Starts without a viewport; UIScroll.WhenRead adds it and moves the children into it.
        nodes["Scroll"] = static name => Node(name, Anchor.Centre, new UIScroll());
    }

    /// <summary>
    /// The default anchor matters inside a Scroll, which replaces Centre on its content, for
    /// example by FillTop when scrolling along Y, but keeps any other anchor, such as Fill.
    /// </summary>
    private static SceneObject Node(string name, Anchor anchor = Anchor.Centre, params ReadOnlySpan<Component> components)
    {
        // Components such as UIText and UIScroll cast Transform to UIElement, so it has to be
        // given here.
        var node = new SceneObject(name, new UIElement { Anchor = anchor }, inScene: false);
        foreach (var component in components) node.Add(component);
        return node;
    }
}
