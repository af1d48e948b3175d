namespace Engine;

/// <summary>
/// Colours all models below its object for a time of year and day. Models that are added later, such as fighters, keep their own colours and stay
/// visible in a dark night.
/// </summary>
public sealed class Season : Component
{
    /// <summary>Added to a colour in proportion to the green in it: leaves change, stones stay as they are.</summary>
    public Vector3 Leaves;

    /// <summary>Light by which every colour is multiplied.</summary>
    public Vector3 Light = Vector3.One;

    /// <summary>Returns a colour as it looks in this season and light. The shader unit.vs does the same to models.</summary>
    public static Vector3 Apply(Vector3 colour, Vector3 leaves, Vector3 light)
    {
        var green = colour.Y - (colour.X + colour.Z) / 2;
        return Vector3.Clamp((colour + leaves * green) * light, Vector3.Zero, Vector3.One);
    }

    protected internal override void WhenStarted()
    {
        var values = new RenderValues();
        values[RenderValues.Tint] = new Vector4(Light, 1);
        values[RenderValues.Leaves] = new Vector4(Leaves, 1);
        foreach (var model in Object.GetAll<ModelRenderer>()) model.Apply(values);
    }
}
