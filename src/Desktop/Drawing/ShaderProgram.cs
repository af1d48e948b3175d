using System.Text;
using Raylib_cs;

namespace Desktop;

/// <summary>One shader on the graphics card, made from the files that stand beside this one.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private const int VertexKind = 0x8B31, FragmentKind = 0x8B30;

    private readonly uint id;

    /// <param name="vertex">The files that make its first half, joined.</param>
    /// <param name="fragment">The files that make its second half.</param>
    /// <param name="define">Lines that this half begins with, for files that make several programs.</param>
    public ShaderProgram(string[] vertex, string[] fragment, string define = "")
    {
        id = Rlgl.LoadShaderProgram(Compile(vertex, VertexKind), Compile(fragment, FragmentKind, define));
        if (id == 0) throw new InvalidOperationException($"{vertex[^1]} and {fragment[^1]} do not fit together");
    }

    public void Use() => Rlgl.EnableShader(id);

    /// <summary>The number of a value; -1 for one that the shader does not use, which may be set all the same.</summary>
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
        var second = text.IndexOf('\n') + 1; // the first names the version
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
