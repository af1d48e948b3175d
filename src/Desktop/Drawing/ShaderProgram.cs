using System.Text;
using Raylib_cs;

namespace Desktop;

/// <summary>A shader on the graphics card, compiled from files of the folder Shaders.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    /// <summary>GL_VERTEX_SHADER and GL_FRAGMENT_SHADER.</summary>
    private const int VertexKind = 0x8B31, FragmentKind = 0x8B30;

    /// <summary>Seconds after which <see cref="Time"/> begins at 0 again.</summary>
    private const float TimeLoop = 1000;

    private readonly uint id;

    /// <param name="vertex">Files that are joined to the vertex shader.</param>
    /// <param name="fragment">Files that are joined to the fragment shader.</param>
    /// <param name="define">Lines at the beginning of the fragment shader, for files from which several programs are made.</param>
    public ShaderProgram(string[] vertex, string[] fragment, string define = "")
    {
        id = Rlgl.LoadShaderProgram(Compile(vertex, VertexKind), Compile(fragment, FragmentKind, define));
        if (id == 0) throw new InvalidOperationException($"{vertex[^1]} and {fragment[^1]} do not fit together");
    }

    /// <summary>Seconds for patterns that move. They begin again after a while, because large numbers are too rough for a smooth movement.</summary>
    public static float Time => Engine.Clock.UnscaledWithin(TimeLoop);

    public void Use() => Rlgl.EnableShader(id);

    /// <summary>Returns the location of a uniform, or -1 if the shader does not use it. Setting -1 is allowed and does nothing.</summary>
    public int Slot(string name)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(name + '\0')) return Rlgl.GetLocationUniform(id, (sbyte*)text);
    }

    public static void Set(int slot, int value) => Rlgl.SetUniform(slot, &value, (int)ShaderUniformDataType.Int, 1);

    public static void Set(int slot, float value) => Rlgl.SetUniform(slot, &value, (int)ShaderUniformDataType.Float, 1);

    public static void Set(int slot, Vector2 value) => Rlgl.SetUniform(slot, &value, (int)ShaderUniformDataType.Vec2, 1);

    public static void Set(int slot, Vector3 value) => Rlgl.SetUniform(slot, &value, (int)ShaderUniformDataType.Vec3, 1);

    public static void Set(int slot, Vector4 value) => Rlgl.SetUniform(slot, &value, (int)ShaderUniformDataType.Vec4, 1);

    public void Dispose() => Rlgl.UnloadShaderProgram(id);

    private static uint Compile(string[] files, int kind, string define = "")
    {
        var text = string.Concat(files.Select(Source));
        var second = text.IndexOf('\n') + 1; // the first line has to stay the first: it is the #version
        fixed (byte* code = Encoding.UTF8.GetBytes($"{text[..second]}{define}\n{text[second..]}\0"))
        {
            var shader = Rlgl.CompileShader((sbyte*)code, kind);
            return shader == 0 ? throw new InvalidOperationException($"The shader {files[^1]} does not compile") : shader;
        }
    }

    private static string Source(string file)
    {
        using var stream = typeof(ShaderProgram).Assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"There is no shader {file}");
        return new StreamReader(stream).ReadToEnd();
    }
}
