/*
 * Finds the three camera uniforms of a shader program once, at construction, so that Set only has
 * to write values.
 */
using Engine;
using Raylib_cs;

namespace Desktop;

/// <summary>Passes the camera on to a shader.</summary>
internal readonly struct ViewUniforms(ShaderProgram program)
{
    private readonly int viewProjection = program.Slot("viewProjection"), eye = program.Slot("eye"), look = program.Slot("look");

    /// <summary>
    /// The program must already be in use, because the matrix goes to the current one.
    /// </summary>
    public void Set(FrameView view)
    {
        Rlgl.SetUniformMatrix(viewProjection, Matrix4x4.Transpose(view.View * view.Projection));
        ShaderProgram.Set(eye, view.Eye);
        ShaderProgram.Set(look, new Vector3(view.Ahead.X, view.Ahead.Z, view.Lean));
    }
}
