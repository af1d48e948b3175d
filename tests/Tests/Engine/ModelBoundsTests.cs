/*
 * Checks the screen box computed for a model from the meshes and effects in a view. The view is
 * filled by hand with one mesh on two bones, then with loose triangles, and the box is compared as
 * fractions of the screen after each step.
 */
using Engine;
using Xunit;

namespace Tests;

public sealed class ModelBoundsTests
{
    /// <summary>One part of the model is visible. The other is hidden, which means that its bone is far away.</summary>
    [Fact]
    public void The_bounds_of_a_model_contain_only_its_visible_parts()
    {
        var view = new FrameView { View = Matrix4x4.Identity, Projection = Matrix4x4.CreateOrthographicOffCenterLeftHanded(-5, 5, -10, 10, -10, 10) };
        Assert.Equal(default, ModelBounds.Of(view));
        var vertices = new[] { 0, 1 }.SelectMany(bone => new[] { -1, 1 }.Select(x => new MeshVertex(new Vector3(x, 0, 0), default, 0, bone, 0))).ToArray();
        var mesh = new Mesh { Vertices = vertices, Indices = [], PlainIndices = 0, BoneCount = 2, Bounds = default };
        var bones = view.AddMesh(mesh, ModelRenderer.DefaultMaterial, null);
        // The vertices at x = -1 and 1 move to 0 and 2, which is 0.5 and 0.7 of the range -5 to 5.
        // The height y = 2 is 0.6, and this flat box is widened to 0.55 and 0.65.
        bones[0] = Matrix4x4.CreateTranslation(1, 2, 0);
        bones[1] = Matrix4x4.CreateTranslation(5000, 5000, 0);
        Assert.Equal([0.5, 0.55, 0.7, 0.65], Edges(ModelBounds.Of(view)));

        // With effects, x = -3 moves the left edge to 0.2, and y = 20 lies off the screen and is
        // cut to 1.
        view.AddTriangles(3, ModelRenderer.DefaultMaterial, null).Fill(new Vertex(new Vector3(-3, 20, 0), default, 0));
        Assert.Equal([0.5, 0.55, 0.7, 0.65], Edges(ModelBounds.Of(view)));
        Assert.Equal([0.2, 0.55, 0.7, 1], Edges(ModelBounds.Of(view, withEffects: true)));
    }

    private static IEnumerable<double> Edges(Vector4 box) => new[] { box.X, box.Y, box.Z, box.W }.Select(edge => Math.Round(edge, 3));
}
