namespace Engine;

/// <summary>
/// The time of the year and of the day for all models below its object. Whoever comes to them later keeps his own colours: in a dark night
/// one still sees who fights.
/// </summary>
public sealed class Season : Component
{
    /// <summary>Added to a colour for each part of green in it: leaves turn, stones stay as they are.</summary>
    public Vector3 Leaves;

    /// <summary>What every colour is multiplied with.</summary>
    public Vector3 Light = Vector3.One;

    /// <summary>A colour as it looks then.</summary>
    public static Vector3 Show(Vector3 colour, Vector3 leaves, Vector3 light)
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
