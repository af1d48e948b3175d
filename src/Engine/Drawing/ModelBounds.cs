namespace Engine;

/// <summary>Finds the part of a picture that is covered by models.</summary>
public static class ModelBounds
{
    /// <summary>Returns {left, bottom, right, top} as shares of the picture. The box may be a little too large; without models it is all 0.</summary>
    /// <param name="view">The view that shows the models.</param>
    /// <param name="withEffects">Whether everything else in the view counts too, such as effects.</param>
    public static Vector4 Of(FrameView view, bool withEffects = false)
    {
        var min = Vector2.One;
        var max = Vector2.Zero;
        var viewProjection = view.View * view.Projection;
        foreach (ref readonly var item in view.Items)
        {
            for (var i = 0; i < item.Mesh?.BoneCount; i++)
            {
                var sphere = item.Mesh.BoundingSpheres[i];
                var bone = view.Bones[item.First + i];
                var projected = Vector4.Transform(Vector3.Transform(sphere.AsVector3(), bone), viewProjection);
                var size = sphere.W * MathF.Max(AxisLength(bone, 0), MathF.Max(AxisLength(bone, 1), AxisLength(bone, 2)));
                var middle = new Vector2(projected.X, projected.Y) / projected.W / 2 + new Vector2(0.5f);
                var reach = new Vector2(view.Projection.M11, view.Projection.M22) * size / projected.W / 2;
                var lowerLeft = Vector2.Max(middle - reach, Vector2.Zero);
                var upperRight = Vector2.Min(middle + reach, Vector2.One);
                // Hidden parts of a model are moved far away, and so outside the picture.
                if (lowerLeft.X < upperRight.X && lowerLeft.Y < upperRight.Y)
                {
                    min = Vector2.Min(min, lowerLeft);
                    max = Vector2.Max(max, upperRight);
                }
            }
        }
        foreach (ref readonly var vertex in withEffects ? view.Vertices : default)
        {
            var projected = Vector4.Transform(vertex.Position, viewProjection);
            var position = Vector2.Clamp(new Vector2(projected.X, projected.Y) / projected.W / 2 + new Vector2(0.5f), Vector2.Zero, Vector2.One);
            min = Vector2.Min(min, position);
            max = Vector2.Max(max, position);
        }
        return max.X > min.X ? new Vector4(min, max.X, max.Y) : default;
    }

    private static float AxisLength(in Matrix4x4 bone, int row) => new Vector3(bone[row, 0], bone[row, 1], bone[row, 2]).Length();
}
