namespace Engine;

/// <summary>Draws a model. Its nodes have no scene objects until <see cref="FindNode"/> creates them.</summary>
public sealed class ModelRenderer : Renderer
{
    /// <summary>Factor for the bounding sphere of animated models: blows and leaps reach further than the model at rest.</summary>
    private const float BoundsFactor = 1.4f;

    /// <summary>Matrix for the bones of hidden nodes: tiny, and far outside the view.</summary>
    private static readonly Matrix4x4 HiddenMatrix = Matrix4x4.CreateScale(0.001f) * Matrix4x4.CreateTranslation(Parking.Position);

    private static readonly List<ModelRenderer> WithMovingNodes = [];

    private readonly List<(int Node, Transform Transform)> nodes = [];
    private Animator? animator;

    public ModelRenderer() => Material = DefaultMaterial;

    /// <summary>The material that all figures share at first. It shows the colours of the model unchanged.</summary>
    public static Material DefaultMaterial { get; } = MakeDefaultMaterial();

    public Model Model { get; set; } = null!;

    /// <summary>Degrees by which the model is drawn turned around its vertical axis. The objects of its nodes do not turn.</summary>
    public float Twist { get; set; }

    /// <summary>Bones that swing when the figure moves. The game has to call <see cref="SwingBone.Step"/> for each of them.</summary>
    public IReadOnlyList<SwingBone> SwingBones { get; private set; } = [];

    protected internal override (Vector3 Centre, float Radius) BoundingSphere
    {
        get
        {
            var (min, max) = Model.Mesh.Bounds;
            var size = Transform.Scale;
            var radius = (max - min).Length() / 2 * (animator is null ? 1 : BoundsFactor);
            return (Transform.TransformPoint((min + max) / 2), radius * MathF.Max(size.X, MathF.Max(size.Y, size.Z)));
        }
    }

    private Matrix4x4[] Matrices => animator?.Solve() ?? Model.Rest;

    /// <summary>Returns the object of a node, by its name or a path that ends with it. When that object is inactive, its part of the model is hidden.</summary>
    public Transform? FindNode(string path)
    {
        var name = path[(path.LastIndexOf('/') + 1)..];
        if (nodes.Find(entry => entry.Transform.Object.Name == name) is { Transform: { IsDestroyed: false } holder }) return holder;
        var node = Model.IndexOf(name);
        if (node < 0) return null;
        holder = Transform.Find(name) ?? new SceneObject(name, Transform).Transform;
        holder.Object.Layer = Object.Layer;
        nodes.Add((node, holder));
        if (node < Model.LiveNodes && IsRunning && !WithMovingNodes.Contains(this)) WithMovingNodes.Add(this);
        MoveNode(holder, Matrices[node]);
        return holder;
    }

    protected internal override void WhenCreated()
    {
        animator = Get<Animator>();
        if (animator is null) return;
        SwingBones = SwingBone.CreateAll(Model, Transform);
        animator.Pose.Swings = [.. SwingBones];
    }

    protected internal override void WhenEnabled()
    {
        base.WhenEnabled();
        if (nodes.Exists(entry => entry.Node < Model.LiveNodes)) WithMovingNodes.Add(this);
    }

    protected internal override void WhenDisabled()
    {
        base.WhenDisabled();
        WithMovingNodes.Remove(this);
    }

    protected internal override void Draw(FrameView view)
    {
        var matrices = Matrices;
        var world = Twist == 0 ? Transform.Matrix : Matrix4x4.CreateRotationY(Twist * (MathF.PI / 180)) * Transform.Matrix;
        var bones = view.AddMesh(Model.Mesh, Material!, Applied);
        for (var i = 0; i < bones.Length; i++)
        {
            ref readonly var bone = ref Model.Bones[i];
            bones[i] = bone.Offset * matrices[bone.Node] * world;
        }
        foreach (var (node, transform) in nodes)
        {
            if (!transform.Object.Active) Hide(node, bones);
        }
    }

    internal static void MoveNodes()
    {
        foreach (var renderer in WithMovingNodes)
        {
            if (renderer.animator is not { Enabled: true }) continue;
            var matrices = renderer.Matrices;
            foreach (var (node, transform) in renderer.nodes)
            {
                if (node < renderer.Model.LiveNodes) MoveNode(transform, matrices[node]);
            }
        }
    }

    private static void MoveNode(Transform transform, in Matrix4x4 matrix)
    {
        transform.LocalPosition = matrix.Translation;
        transform.LocalRotation = Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            matrix.M11, matrix.M12, matrix.M13, 0, matrix.M21, matrix.M22, matrix.M23, 0, matrix.M31, matrix.M32, matrix.M33, 0, 0, 0, 0, 1));
    }

    private void Hide(int hiddenNode, Span<Matrix4x4> bones)
    {
        for (var i = 0; i < bones.Length; i++)
        {
            // Goes up to the hidden node or past it: parents come before their children.
            var node = Model.Bones[i].Node;
            while (node > hiddenNode) node = Model.Nodes[node].Parent;
            if (node == hiddenNode) bones[i] = HiddenMatrix;
        }
    }

    private static Material MakeDefaultMaterial()
    {
        var material = new Material(Shader.Unit);
        material.Values[RenderValues.Tint] = Vector4.One;
        material.Values[RenderValues.Flash] = new Vector4(0, 0, 0, 1);
        return material;
    }
}
