using System.Text;
using Engine;
using Material = Engine.Material;
using Shader = Engine.Shader;

namespace Desktop;

/// <summary>The shaders for everything but models, compiled before the first frame. Each has a file of its own name.</summary>
internal sealed class ShaderSet : IDisposable
{
    /// <summary>Marks share one file, from which each gets a program of its own.</summary>
    private readonly Dictionary<(Shader, Mark), Entry> entries = [];
    private FrameView? view;
    private Entry? current;

    /// <summary>Rises with each view. A shader with a lower number does not know the camera of this view yet.</summary>
    private int viewNumber;

    public ShaderSet()
    {
        foreach (var shader in Enum.GetValues<Shader>())
        {
            if (shader is not (Shader.Unit or Shader.Mark)) entries[(shader, default)] = new Entry(shader);
        }
        foreach (var mark in Enum.GetValues<Mark>()) entries[(Shader.Mark, mark)] = new Entry(Shader.Mark, $"#define MARK {(int)mark}");
    }

    /// <summary>Sets the view to which the next triangles belong.</summary>
    public void Begin(FrameView next)
    {
        view = next;
        current = null;
        viewNumber++;
    }

    /// <summary>Must be called when another shader has been used in between.</summary>
    public void Forget() => current = null;

    /// <summary>Sets shader and material for the next triangles.</summary>
    /// <param name="material">Decides which shader is used.</param>
    /// <param name="values">Values of the renderer, which replace those of the material.</param>
    public void Use(Material material, RenderValues? values)
    {
        var entry = entries[(material.Shader, material.Mark)];
        if (entry != current)
        {
            entry.Program.Use();
            current = entry;
        }
        if (entry.ViewNumber != viewNumber)
        {
            entry.ViewNumber = viewNumber;
            entry.Slots.Set(view!);
            ShaderProgram.Set(entry.Time, ShaderProgram.Time);
        }
        ShaderProgram.Set(entry.Cover, material.Additive ? 0f : 1f);
        foreach (var (name, slot, defaultValue) in entry.Properties)
            ShaderProgram.Set(slot, (values ?? material.Values).TryGet(name, out var value) ? value : defaultValue);
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values) entry.Program.Dispose();
    }

    private sealed class Entry
    {
        public readonly ShaderProgram Program;
        public readonly ViewUniforms Slots;
        public readonly int Cover, Time;
        public readonly (int Name, int Slot, Vector4 Default)[] Properties;
        public int ViewNumber;

        public Entry(Shader shader, string define = "")
        {
            Program = new ShaderProgram(["world.glsl", "triangle.vs"], ["triangle.glsl", FileOf(shader)], define);
            Slots = new ViewUniforms(Program);
            Cover = Program.Slot("cover");
            Time = Program.Slot("time");
            Properties = [.. DefaultsOf(shader).Select(property => (property.Name, Program.Slot(NameHash.NameOf(property.Name)), property.Value))];
        }

        /// <summary>Returns the properties of a shader with their default values.</summary>
        private static (int Name, Vector4 Value)[] DefaultsOf(Shader shader) => shader switch
        {
            Shader.Flat => [(RenderValues.Colour, Vector4.One)],
            Shader.Ribbon => [(RenderValues.TexScale, Vector4.One), (RenderValues.TexOffset, default)],
            Shader.UiFade => [(RenderValues.Fade, new Vector4(-0.1f))],
            Shader.UiHole => [(RenderValues.Radius, new Vector4(3000)), (RenderValues.Centre, default)],
            Shader.UiWipe => [(RenderValues.WipeA, default), (RenderValues.WipeB, default)],
            Shader.UiShine => [(RenderValues.Shine, Vector4.One)],
            _ => [],
        };

        /// <summary>Returns the file of a shader, for example ui-grey.fs for UiGrey.</summary>
        private static string FileOf(Shader shader)
        {
            var name = new StringBuilder();
            foreach (var letter in shader.ToString())
            {
                if (char.IsUpper(letter) && name.Length > 0) name.Append('-');
                name.Append(char.ToLowerInvariant(letter));
            }
            return name.Append(".fs").ToString();
        }
    }
}
