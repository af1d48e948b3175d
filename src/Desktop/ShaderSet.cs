/*
 * Compiles and links GPU programs and makes one current, with its values filled in, for the
 * triangles drawn next. Use looks up the program for the material's shader, builds it if it is
 * new, then sends the matrix, the cover and the shader's properties. Building joins the shared
 * vertex source with a fragment source named after the shader, both read from the assembly's
 * resources. Programs stay in the dictionary until Dispose unloads them.
 */
using System.Text;
using Engine;
using Raylib_cs;
using Material = Engine.Material;
using Shader = Engine.Shader;

namespace Desktop;

/// <summary>The shaders of all runs of triangles, made on first use. Each is a file of its own name.</summary>
internal sealed unsafe class ShaderSet : IDisposable
{
    private const int VertexKind = 0x8B31, FragmentKind = 0x8B30;

    private readonly Dictionary<Shader, Program> programs = [];

    /// <summary>The next triangles are drawn with this material.</summary>
    /// <param name="material">Names the shader.</param>
    /// <param name="values">What its renderer shows instead of the material's own values.</param>
    /// <param name="seen">From the world to the picture, transposed.</param>
    public void Use(Material material, RenderValues? values, in Matrix4x4 seen)
    {
        // A program is stored only once it has been built, so after a failed build the next use
        // tries again.
        if (!programs.TryGetValue(material.Shader, out var program))
            programs[material.Shader] = program = new Program(material.Shader);
        // Comes before the uniforms, because OpenGL sets them on the program that is current.
        Rlgl.EnableShader(program.Id);
        Rlgl.SetUniformMatrix(program.Seen, seen);
        var cover = material.Additive ? 0f : 1f;
        Rlgl.SetUniform(program.Cover, &cover, (int)ShaderUniformDataType.Float, 1);
        foreach (var (name, slot, start) in program.Properties)
        {
            // The renderer's values replace the material's as a whole: a property missing from
            // them takes its start value, not the material's. Each one is sent every time, since a
            // program keeps what the previous material set.
            if (!(values ?? material.Values).TryGet(name, out var value)) value = start;
            Rlgl.SetUniform(slot, &value, (int)ShaderUniformDataType.Vec4, 1);
        }
    }

    public void Dispose()
    {
        foreach (var program in programs.Values) Rlgl.UnloadShaderProgram(program.Id);
    }

    private static string Source(string file)
    {
        using var stream = typeof(ShaderSet).Assembly.GetManifestResourceStream(file) ?? throw new FileNotFoundException($"There is no shader {file}");
        return new StreamReader(stream).ReadToEnd();
    }

    public static uint Load(string vertex, string fragment)
    {
        var id = Rlgl.LoadShaderProgram(Compile(vertex, VertexKind), Compile(fragment, FragmentKind));
        return id == 0 ? throw new InvalidOperationException($"{vertex} and {fragment} do not fit together") : id;
    }

    private static uint Compile(string file, int kind)
    {
        // The native compiler reads up to the zero byte, and the array must not move meanwhile.
        fixed (byte* code = Encoding.UTF8.GetBytes(Source(file) + '\0'))
        {
            var id = Rlgl.CompileShader((sbyte*)code, kind);
            return id == 0 ? throw new InvalidOperationException($"The shader {file} does not compile") : id;
        }
    }

    private sealed class Program
    {
        public readonly uint Id;
        public readonly int Seen, Cover;
        public readonly (int Name, int Slot, Vector4 Start)[] Properties;

        public Program(Shader shader)
        {
            // Comes first, because Slot asks the program with this Id.
            Id = Load("corner.vs", FileOf(shader));
            Seen = Slot("seen");
            Cover = Slot("cover");
            Properties = [.. StartOf(shader).Select(one => (one.Name, Slot(NameHash.NameOf(one.Name)), one.Value))];
        }

        /// <summary>What a property is when nobody has set it.</summary>
        private static (int Name, Vector4 Value)[] StartOf(Shader shader) => shader switch
        {
            Shader.Flat => [(RenderValues.Colour, Vector4.One)],
            _ => [],
        };

        private static string FileOf(Shader shader)
        {
            var name = new StringBuilder();
            foreach (var letter in shader.ToString())
            {
                // The first capital gets no hyphen: Flat gives "flat.fs", while a name like AbCd
                // would give "ab-cd.fs".
                if (char.IsUpper(letter) && name.Length > 0) name.Append('-');
                name.Append(char.ToLowerInvariant(letter));
            }
            return name.Append(".fs").ToString();
        }

        /// <summary>
        /// Gives -1 for a name the linked program does not use; OpenGL ignores values sent there.
        /// </summary>
        private int Slot(string name)
        {
            var bytes = Encoding.UTF8.GetBytes(name + '\0');
            fixed (byte* text = bytes) return Rlgl.GetLocationUniform(Id, (sbyte*)text);
        }
    }
}
