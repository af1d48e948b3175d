namespace Engine;

// What a particle looks like.
public sealed partial class ParticleEmitter
{
    private static readonly Material Pictures = new(Shader.Flat), Light = new(Shader.Flat) { Additive = true };

    /// <summary>Its shape, unless it is a picture or a model.</summary>
    public Mark Mark;

    /// <summary>The free number of the shape, over its life.</summary>
    public float[] Form = [0];

    /// <summary>The address of a texture that it shows instead of a mark.</summary>
    public string Picture = "";

    /// <summary>The model that it shows instead of a mark: a sleeping node of the same template.</summary>
    public ModelRenderer? Model;

    /// <summary>Half its width, over its life; for a model its scale.</summary>
    public float[] Size = [1];

    /// <summary>Over its life; alpha is its strength. A model takes the hue of the first.</summary>
    public Vector4[] Colour = [Vector4.One];

    /// <summary>It lies on the ground instead of facing the viewer.</summary>
    public bool Floor;

    /// <summary>It only adds light.</summary>
    public bool Additive;

    /// <summary>It is drawn as long as its way in this many seconds: sparks, arrows.</summary>
    public float Stretch;

    /// <summary>A line as long as its way strays so far, as lightning does, over a halo.</summary>
    public float Jag;

    public Vector4 Halo;

    /// <summary>A model turns its front to the viewer, give or take its <see cref="Turn"/>.</summary>
    public bool Facing;

    /// <summary>Degrees to either side that it may be turned by at birth.</summary>
    public float Turn;

    /// <summary>Degrees a second that it turns.</summary>
    public float Spin;

    private ContentHandle<Picture>? loaded;
    private Picture? picture;
    private RenderValues? tint;

    protected internal override (Vector3 Centre, float Radius) Ball
    {
        get
        {
            var way = (Speed + MathF.Abs(Out)) * (Drag > 0 ? MathF.Min(Life, 1 / Drag) : Life) + MathF.Abs(Gravity) * Life * Life / 2;
            var reach = MathF.Max(From.Length(), To?.Length() ?? 0) + Ring + way + Largest(Size);
            var oldest = Local || count == 0 ? Place : particles[0].Origin;
            return ((Place + oldest) / 2, reach * Transform.Scale.X * StartSize + (Place - oldest).Length() / 2);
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
        var (right, up) = Floor ? (Vector3.Normalize(Row(Matrix, 0)), Vector3.Normalize(Row(Matrix, 2))) : view.Facing(Place);
        for (var i = 0; i < count; i++)
        {
            ref readonly var one = ref particles[i];
            var age = time - one.Born;
            var part = one.Life > 0 ? age / one.Life : 0;
            var size = At(Size, part) * one.Size * StartSize * Scale;
            var colour = At(Colour, part);
            if (size <= 0 || colour.W <= 0) continue;

            var place = PlaceOf(one, age);
            var paint = Additive ? Colours.PackLight(colour) : Colours.Pack(colour);
            if (Stretch > 0)
            {
                var end = PlaceOf(one, MathF.Max(0, age - Stretch));
                if (Jag > 0) Lightning.Add(view, end, place, size * 2, Jag, Lightning.Now + i * 31, colour, Halo);
                else Marks.AddBand(view, Mark, At(Form, part), end, place, size * 2, paint);
                continue;
            }
            var (sin, cos) = MathF.SinCos((one.Turn + Spin * age) * (MathF.PI / 180));
            Vector3 x = (right * cos + up * sin) * size, y = (up * cos - right * sin) * size;
            if (picture is null) Marks.Add(view, Mark, At(Form, part), place, x, y, paint);
            else AddPicture(view, picture, place, x, y, paint);
        }
    }

    private static Vector3 Row(in Matrix4x4 matrix, int row) => new(matrix[row, 0], matrix[row, 1], matrix[row, 2]);

    private static float Largest(float[] numbers)
    {
        var largest = 0f;
        foreach (var number in numbers) largest = MathF.Max(largest, number);
        return largest;
    }

    private static float At(float[] keys, float part)
    {
        var at = part * (keys.Length - 1);
        var i = Math.Clamp((int)at, 0, Math.Max(0, keys.Length - 2));
        return keys.Length == 1 ? keys[0] : keys[i] + (keys[i + 1] - keys[i]) * (at - i);
    }

    private static Vector4 At(Vector4[] keys, float part)
    {
        var at = part * (keys.Length - 1);
        var i = Math.Clamp((int)at, 0, Math.Max(0, keys.Length - 2));
        return keys.Length == 1 ? keys[0] : Vector4.Lerp(keys[i], keys[i + 1], at - i);
    }

    private Vector3 PlaceOf(in Particle one, float age)
    {
        var way = one.Offset + one.Velocity * (Drag > 0 ? (1 - MathF.Exp(-Drag * age)) / Drag : age);
        if (Orbit != 0)
        {
            var (sin, cos) = MathF.SinCos(Orbit * (MathF.PI / 180) * age);
            way = new Vector3(way.X * cos + way.Z * sin, way.Y, way.Z * cos - way.X * sin);
        }
        var place = Local ? Vector3.Transform(way, Matrix) : one.Origin + way;
        place.Y -= Gravity * age * age / 2;
        return place;
    }

    private void DrawModels(FrameView view, ModelRenderer shown)
    {
        var turn = Facing ? Quaternion.CreateFromYawPitchRoll(MathF.Atan2(-view.Ahead.X, -view.Ahead.Z), 0, 0) : Transform.Rotation;
        var (model, rest) = (shown.Model, shown.Model.Rest);
        if (Colour[0] != Vector4.One) (tint ??= new RenderValues())[RenderValues.Tint] = Colour[0];
        for (var i = 0; i < count; i++)
        {
            ref readonly var one = ref particles[i];
            var age = time - one.Born;
            var size = At(Size, one.Life > 0 ? age / one.Life : 0) * one.Size * StartSize * Scale;
            if (size <= 0.001f) continue;
            var place = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationY((one.Turn + Spin * age) * (MathF.PI / 180))
                * Matrix4x4.CreateFromQuaternion(turn);
            place.Translation = PlaceOf(one, age);
            var bones = view.AddMesh(model.Mesh, shown.Material!, tint);
            for (var bone = 0; bone < bones.Length; bone++) bones[bone] = model.Bones[bone].Offset * rest[model.Bones[bone].Node] * place;
        }
    }

    private void AddPicture(FrameView view, Picture shown, Vector3 at, Vector3 x, Vector3 y, uint paint)
    {
        var corners = view.AddTriangles(6, Additive ? Light : Pictures, shown);
        corners[0] = new Corner(at - x - y, new Vector2(0, 1), paint);
        corners[1] = new Corner(at - x + y, new Vector2(0, 0), paint);
        corners[2] = new Corner(at + x + y, new Vector2(1, 0), paint);
        (corners[3], corners[4]) = (corners[0], corners[2]);
        corners[5] = new Corner(at + x - y, new Vector2(1, 1), paint);
    }
}
