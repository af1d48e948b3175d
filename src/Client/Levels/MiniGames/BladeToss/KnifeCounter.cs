namespace Client;

/// <summary>Shows the knives for this wheel side by side on the counter. Thrown knives become dark shapes.</summary>
public sealed class KnifeCounter(ModelTemplates templates, Transform rack)
{
    /// <summary>Units between two knives; size of a knife, and of a knife that was thrown.</summary>
    private const float Distance = 0.36f, Size = 0.4f, SpentSize = 0.34f;

    /// <summary>Seconds in which a knife appears or shrinks, and seconds between the appearance of two knives.</summary>
    private const float HopTime = 0.14f, RowDelay = 0.025f;

    private readonly List<SceneObject> icons = [];
    private readonly RenderValues renderValues = new();
    private int knivesLeft;

    /// <summary>Seconds since the last throw, and since the row appeared.</summary>
    private float age, rowAge;

    public void SetUpCounter(int count)
    {
        foreach (var icon in icons) icon.Destroy();
        icons.Clear();
        for (var i = 0; i < count; i++)
        {
            icons.Add(templates.Take("Icon", rack));
            icons[i].Transform.LocalPosition = new Vector3((i - (count - 1) / 2f) * Distance, 0, 0);
        }
        SetThrown(thrown: 0);
        rowAge = 0;
    }

    /// <param name="thrown">Number of thrown knives: as many at the right end of the row become dark.</param>
    public void SetThrown(int thrown)
    {
        knivesLeft = icons.Count - thrown;
        age = 0;
        for (var i = 0; i < icons.Count; i++)
        {
            renderValues[RenderValues.Tint] = i < knivesLeft ? Vector4.One : new Vector4(0, 0, 0.1f, 1);
            icons[i].Get<ModelRenderer>()?.Apply(renderValues);
        }
    }

    /// <summary>Animates the row. New knives appear one after the other.</summary>
    public void Update(float delta)
    {
        age += delta;
        rowAge += delta;
        var progress = MathF.Min(1, age / HopTime);
        for (var i = 0; i < icons.Count; i++)
            icons[i].Transform.LocalScale = new Vector3(SizeOf(i - knivesLeft, progress) * Num.Clamp01((rowAge - i * RowDelay) / HopTime));
    }

    /// <summary>Returns the size of a knife. The one that was thrown last shrinks, and the next one grows a little.</summary>
    /// <param name="offset">Position in the row, counted from the knife that was thrown last: below 0 for knives that are left.</param>
    /// <param name="progress">Share of the animation that is over.</param>
    private static float SizeOf(int offset, float progress) => offset switch
    {
        > 0 => SpentSize,
        0 => float.Lerp(Size * 1.4f, SpentSize, progress),
        -1 => float.Lerp(Size, Size * 1.15f, progress),
        _ => Size,
    };
}
