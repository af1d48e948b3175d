namespace Client;

/// <summary>Shows the knives for this wheel side by side on the counter. Thrown ones become dark shapes.</summary>
public sealed class KnifeCounter(ModelTemplates templates, Transform rack)
{
    private const float Gap = 0.36f, Size = 0.4f, SpentSize = 0.34f, HopTime = 0.14f, Delay = 0.025f;

    private readonly List<SceneObject> icons = [];
    private readonly RenderValues spent = new();
    private int left;
    private float age, shown;

    public void SetUpCounter(int count)
    {
        foreach (var icon in icons) icon.Destroy();
        icons.Clear();
        for (var i = 0; i < count; i++)
        {
            icons.Add(templates.Take("Icon", rack));
            icons[i].Transform.LocalPosition = new Vector3((i - (count - 1) / 2f) * Gap, 0, 0);
        }
        SetThrown(0);
        shown = 0;
    }

    /// <param name="thrown">Number of thrown knives. They are taken from the right.</param>
    public void SetThrown(int thrown)
    {
        left = icons.Count - thrown;
        age = 0;
        for (var i = 0; i < icons.Count; i++)
        {
            spent[RenderValues.Tint] = i < left ? Vector4.One : new Vector4(0, 0, 0.1f, 1);
            icons[i].Get<ModelRenderer>()?.Apply(spent);
        }
    }

    /// <summary>Animates the row. New knives appear one after the other.</summary>
    public void Update(float delta)
    {
        age += delta;
        shown += delta;
        var share = MathF.Min(1, age / HopTime);
        for (var i = 0; i < icons.Count; i++)
            icons[i].Transform.LocalScale = new Vector3(SizeOf(i - left, share) * Num.Clamp01((shown - i * Delay) / HopTime));
    }

    /// <summary>Returns the size of a knife. The one that was thrown last shrinks, and the next one grows a little.</summary>
    private static float SizeOf(int index, float share) => index switch
    {
        > 0 => SpentSize,
        0 => float.Lerp(Size * 1.4f, SpentSize, share),
        -1 => float.Lerp(Size, Size * 1.15f, share),
        _ => Size,
    };
}
