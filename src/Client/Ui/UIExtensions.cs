namespace Client;

/// <summary>Shorthands to show, hide, copy and find objects of the interface.</summary>
public static class UIExtensions
{
    extension(Component target)
    {
        /// <summary>The transform as an element of the interface.</summary>
        public UIElement Element => (UIElement)target.Transform;

        public string? Tone
        {
            get => target.Element.Tone;
            set => target.Element.Tone = value;
        }

        public string Style
        {
            get => target.Element.Style;
            set => target.Element.Style = value;
        }
    }

    /// <summary>Switches the object on or off. Does nothing for null.</summary>
    public static void SetActive(this Component? target, bool active) => SetActive(target?.Object, active);

    public static void SetActive(this SceneObject? target, bool active)
    {
        if (target is not null) target.Active = active;
    }

    /// <summary>Copies a template below a parent, with no offset, rotation or scale of its own.</summary>
    public static Transform InstantiateLocal(SceneObject template, SceneObject parent) => AtOrigin(Templates.Copy(template, parent.Transform));

    public static Transform InstantiateLocal(SceneObject template, Component parent) => InstantiateLocal(template, parent.Object);

    public static Transform InstantiateLocal(Component template, Component parent) => InstantiateLocal(template.Object, parent.Object);

    public static SceneObject InstantiateLocal(SceneObject template) => AtOrigin(Templates.Copy(template, parent: null)).Object;

    public static void DestroyObject(Component target) => target.Object.Destroy();

    public static void DestroyObject(SceneObject target) => target.Destroy();

    /// <summary>Makes the element invisible and lets touches through. Unlike an inactive object it still updates.</summary>
    public static void HideCanvasGroup(this Component? target) => SetGroup(target?.Object.GetOrAdd<UIGroup>(), isShown: false);

    public static void ShowCanvasGroup(this Component? target) => SetGroup(target?.Get<UIGroup>(), isShown: true);

    /// <summary>Hides the element by moving it far off the screen. It stays active.</summary>
    public static void MoveOffscreen(this Component? target) => target?.Transform.LocalPosition = Parking.Position;

    public static void MoveOffscreen(this SceneObject? target) => target?.Transform.MoveOffscreen();

    public static void MoveToOrigin(this Component? target) => target?.Transform.LocalPosition = Vector3.Zero;

    public static void MoveToOrigin(this SceneObject? target) => target?.Transform.MoveToOrigin();

    public static void SetLayerRecursive(this Component target, int layer) => target.Object.SetLayerBelow(layer);

    /// <summary>Plays all tweens of the layout again, each from its start value or, without one, from the current state.</summary>
    public static void RestartTweens(this Component target) => UITween.PlayAll(target.Object);

    /// <summary>
    /// Shows a cell for each item, as a copy of the template: the first, hidden child of the list. Cells that are left over are switched off.
    /// </summary>
    public static void Fill<TCell, TItem>(this TCell template, IEnumerable<TItem> items, Action<TCell, TItem> bind) where TCell : Component
    {
        var list = template.Transform.Parent!;
        var count = 1;
        foreach (var item in items)
        {
            var cell = (count < list.ChildCount ? list.Child(count) : InstantiateLocal(template, list)).Get<TCell>()!;
            bind(cell, item);
            cell.SetActive(true);
            count++;
        }
        for (; count < list.ChildCount; count++) list.Child(count).SetActive(false);
    }

    /// <summary>Returns the cells that the list shows now, without their template.</summary>
    public static IEnumerable<TCell> ShownCells<TCell>(this TCell template) where TCell : Component =>
        template.Transform.Parent!.Children.Skip(1).Where(cell => cell.Object.Active).Select(cell => cell.Get<TCell>()!);

    /// <summary>Returns the cell with that name from the template's list, and creates it when there is none. The cells keep their order.</summary>
    public static TCell CellOf<TCell>(this TCell template, string name) where TCell : Component
    {
        var list = template.Transform.Parent!;
        if (list.Find(name)?.Get<TCell>() is { } existing) return existing;
        var cell = InstantiateLocal(template, list);
        cell.Object.Name = name;
        return cell.Get<TCell>()!;
    }

    /// <summary>Loads a picture in the background and shows it when it is there.</summary>
    public static void Load(this UIImage image, string address) => image.Object.GetOrAdd<PictureLoader>().Show(address);

    public static T AddComponent<T>(this Component target) where T : Component, new() => target.Object.Add<T>();

    /// <summary>Finds a component by the path of its object below the target, such as "Root/Title".</summary>
    public static T? FindChildComponent<T>(SceneObject target, string path) where T : class => target.Transform.Find(path)?.Get<T>();

    public static T? FindChildComponent<T>(Component target, string path) where T : class => FindChildComponent<T>(target.Object, path);

    private static Transform AtOrigin(SceneObject copy)
    {
        copy.ResetTransform();
        return copy.Transform;
    }

    private static void SetGroup(UIGroup? group, bool isShown)
    {
        if (group is null) return;
        group.Alpha = isShown ? 1 : 0;
        group.Interactable = isShown;
        group.BlocksHits = isShown;
    }
}
