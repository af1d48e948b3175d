namespace Engine;

// Draws the particles.
public sealed partial class ParticleEmitter
{
    private static readonly Material Pictures = new(Shader.Flat), AdditivePictures = new(Shader.Flat) { Additive = true };

    /// <summary>Shape of a particle, unless it is a picture or a model.</summary>
    public Mark Mark;

    /// <summary>Form of that shape over a particle's life, see <see cref="Engine.Mark"/>.</summary>
    public float[] Form = [0];

    /// <summary>Address of a picture that is shown instead of a mark.</summary>
    public string Picture = "";

    /// <summary>Model that is shown instead of a mark. It belongs to an inactive object of the same template.</summary>
    public ModelRenderer? Model;

    /// <summary>Half the width of a particle over its life, or the scale of a model.</summary>
    public float[] Size = [1];

    /// <summary>Colour over a particle's life, with its strength as alpha. A model is only tinted with the first colour.</summary>
    public Vector4[] Colour = [Vector4.One];

    /// <summary>Whether particles lie flat on the ground instead of facing the camera.</summary>
    public bool Floor;

    /// <summary>Whether particles are added as light to what is behind them, instead of covering it.</summary>
    public bool Additive;

    /// <summary>Stretches a particle along the path that it covers in this number of seconds, for sparks and arrows. 0 for none.</summary>
    public float Stretch;

    /// <summary>Draws a stretched particle as lightning that strays from its path by this number of units. 0 for none.</summary>
    public float Jag;

    /// <summary>Colour of the halo around such lightning.</summary>
    public Vector4 Halo;

    /// <summary>Whether models turn their front to the camera, apart from their <see cref="Turn"/> and <see cref="Spin"/>.</summary>
    public bool Facing;

    /// <summary>A new particle is turned by a random angle: at most this number of degrees, to either side.</summary>
    public float Turn;

    /// <summary>Degrees per second by which a particle turns.</summary>
    public float Spin;

    private ContentHandle<Picture>? loaded;
    private Picture? picture;
    private RenderValues? tint;

    protected internal override (Vector3 Centre, float Radius) BoundingSphere
    {
        get
        {
            var distance = (Speed + MathF.Abs(Out)) * (Drag > 0 ? MathF.Min(Life, 1 / Drag) : Life) + MathF.Abs(Gravity) * Life * Life / 2;
            var reach = MathF.Max(From.Length(), To?.Length() ?? 0) + Ring + distance + Largest(Size);
            var oldest = Local || count == 0 ? Position : particles[0].Origin;
            return ((Position + oldest) / 2, reach * Transform.Scale.X * StartSize + (Position - oldest).Length() / 2);
        }
    }

    protected override void DrawParts(FrameView view)
    {
        if (count == 0) return;
        if (Model is not null)
        {
            if (view.IsWorld) DrawModels(view, Model);
            return;
        }
        var (right, up) = Floor ? (Vector3.Normalize(Row(Matrix, 0)), Vector3.Normalize(Row(Matrix, 2))) : view.BillboardAxes(Position);
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            var age = time - particle.Born;
            var share = particle.Life > 0 ? age / particle.Life : 0;
            var size = Evaluate(Size, share) * particle.Size * StartSize * Scale;
            var colour = Evaluate(Colour, share);
            if (size <= 0 || colour.W <= 0) continue;

            var position = PositionOf(particle, age);
            var packedColour = Additive ? Colours.PackLight(colour) : Colours.Pack(colour);
            if (Stretch > 0)
            {
                var end = PositionOf(particle, MathF.Max(0, age - Stretch));
                if (Jag > 0) Lightning.Add(view, end, position, size * 2, Jag, Lightning.CurrentSeed + i * 31, colour, Halo);
                else Marks.AddBand(view, Mark, Evaluate(Form, share), end, position, size * 2, packedColour);
                continue;
            }
            var (sin, cos) = MathF.SinCos((particle.Turn + Spin * age) * (MathF.PI / 180));
            Vector3 x = (right * cos + up * sin) * size, y = (up * cos - right * sin) * size;
            if (picture is null) Marks.Add(view, Mark, Evaluate(Form, share), position, x, y, packedColour);
            else AddPicture(view, picture, position, x, y, packedColour);
        }
    }

    private static Vector3 Row(in Matrix4x4 matrix, int row) => new(matrix[row, 0], matrix[row, 1], matrix[row, 2]);

    private static float Largest(float[] numbers)
    {
        var largest = 0f;
        foreach (var number in numbers) largest = MathF.Max(largest, number);
        return largest;
    }

    /// <summary>Returns the value at this share of a particle's life, 0 to 1.</summary>
    private static float Evaluate(float[] keys, float share)
    {
        var position = share * (keys.Length - 1);
        var i = Math.Clamp((int)position, 0, Math.Max(0, keys.Length - 2));
        return keys.Length == 1 ? keys[0] : keys[i] + (keys[i + 1] - keys[i]) * (position - i);
    }

    private static Vector4 Evaluate(Vector4[] keys, float share)
    {
        var position = share * (keys.Length - 1);
        var i = Math.Clamp((int)position, 0, Math.Max(0, keys.Length - 2));
        return keys.Length == 1 ? keys[0] : Vector4.Lerp(keys[i], keys[i + 1], position - i);
    }

    private Vector3 PositionOf(in Particle particle, float age)
    {
        var offset = particle.Offset + particle.Velocity * (Drag > 0 ? (1 - MathF.Exp(-Drag * age)) / Drag : age);
        if (Orbit != 0)
        {
            var (sin, cos) = MathF.SinCos(Orbit * (MathF.PI / 180) * age);
            offset = new Vector3(offset.X * cos + offset.Z * sin, offset.Y, offset.Z * cos - offset.X * sin);
        }
        var position = Local ? Vector3.Transform(offset, Matrix) : particle.Origin + offset;
        position.Y -= Gravity * age * age / 2;
        return position;
    }

    private void DrawModels(FrameView view, ModelRenderer renderer)
    {
        var rotation = Facing ? Quaternion.CreateFromYawPitchRoll(MathF.Atan2(-view.Ahead.X, -view.Ahead.Z), 0, 0) : Transform.Rotation;
        var model = renderer.Model;
        var rest = renderer.Model.Rest;
        if (Colour[0] != Vector4.One) (tint ??= new RenderValues())[RenderValues.Tint] = Colour[0];
        for (var i = 0; i < count; i++)
        {
            ref readonly var particle = ref particles[i];
            var age = time - particle.Born;
            var size = Evaluate(Size, particle.Life > 0 ? age / particle.Life : 0) * particle.Size * StartSize * Scale;
            if (size <= 0.001f) continue;
            var matrix = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY((particle.Turn + Spin * age) * (MathF.PI / 180))
                * Matrix4x4.CreateFromQuaternion(rotation);
            matrix.Translation = PositionOf(particle, age);
            var bones = view.AddMesh(model.Mesh, renderer.Material!, tint);
            for (var bone = 0; bone < bones.Length; bone++) bones[bone] = model.Bones[bone].Offset * rest[model.Bones[bone].Node] * matrix;
        }
    }

    private void AddPicture(FrameView view, Picture texture, Vector3 centre, Vector3 x, Vector3 y, uint packedColour) => view.AddRectangle(
        Additive ? AdditivePictures : Pictures, texture,
        new Vertex(centre - x - y, new Vector2(0, 1), packedColour),
        new Vertex(centre - x + y, new Vector2(0, 0), packedColour),
        new Vertex(centre + x + y, new Vector2(1, 0), packedColour),
        new Vertex(centre + x - y, new Vector2(1, 1), packedColour));
}
