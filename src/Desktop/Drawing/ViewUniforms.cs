using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Passes the camera on to a shader.</summary>
internal readonly struct ViewUniforms(ShaderProgram program)
{
    private readonly int seen = program.Slot("seen"), eye = program.Slot("eye"), ahead = program.Slot("ahead");

    public void Set(FrameView view)
    {
        Rlgl.SetUniformMatrix(seen, Matrix4x4.Transpose(view.View * view.Projection));
        ShaderProgram.Set(eye, view.Eye);
        ShaderProgram.Set(ahead, new Vector3(view.Ahead.X, view.Ahead.Z, view.Lean));
    }
}
